#pragma once

#include "lobby/promotions/promotion.h"
#include "story/chapter/neighbours.h"
#include "ui/widgets/countdown.h"
#include "ui/window/loading_window.h"

#include <set>

class Promotion_Icon : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	void Update() override;
	void Show(const Promotion& promotion) const;
	void JumpAndShine() const;

private:
	Button button;
	// Comes and goes behind the icon while something is waiting to be taken.
	Node glow;
	Tween glowing;
	Image icon;
	Image shine;
	Ref<Countdown> countdown;
	Node news;
	Text tag;
};

class Mediator_Active_Promotions_Panel;

class Panel_Active_Promotions : public Mediated_View<Panel_Active_Promotions, Mediator_Active_Promotions_Panel>
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

	// Lists the icons from the top down: as many at the usual edge as fit there, the others at the other edge. With
	// isEdgeTaken, all stand at the other edge.
	void Show(const std::vector<Promotion>& promotions, bool isEdgeTaken);
	void AskForAttention(const std::string& id) const;
	Node FindIcon(const std::string& id) const;

private:
	// An icon that slides in from outside the screen, and out again when its promotion is over.
	struct Place
	{
		Node icon;
		std::optional<Vec2> goal;
		float outside = 0;

		void SlideTo(const Node& edge, float y, float newOutside);
		void Leave() const;
	};
	// Returns a new icon, or the old one if it is still sliding out.
	Node Make(const Promotion& promotion);

	Node list;
	Node otherEdge;
	Template iconTemplate;
	// Where an icon comes from and goes to, relative to its place.
	float outside = 0;
	std::map<std::string, Place> icons;
	std::map<std::string, Node> leaving;
};

// The column of the icons. Each window that comes to the front has its own choice of them.
class Mediator_Active_Promotions_Panel : public View_Mediator<Panel_Active_Promotions>
{
public:
	static constexpr char Name[] = "Mediator_Active_Promotions_PanelMain";
	static constexpr Window_Source source{.resource = "UIPanel_Active_Promotions", .isShown = true};
	static constexpr auto SetVisibility = Chapter_Icons::SetVisibility;
	// With the id of an icon, which is then the only visible one until the same id is sent with ResetLockStatus. Of
	// several ids, the latest counts. Changes that windows ask for meanwhile take effect afterwards. Loading screens
	// send names that no icon has, which hides them all.
	static constexpr auto ShowLockedSequence = Mediator_Common_Loading_Window::ShowLockedSequence;
	static constexpr auto ResetLockStatus = Mediator_Common_Loading_Window::ResetLockStatus;
	Mediator_Active_Promotions_Panel(Panel_Active_Promotions& view, Facade& facade);

	// The icon, for what flies there or points at it, at either edge. Null while it isn't seen or still moves.
	Node FindIcon(const std::string& id) const { return window ? window->FindIcon(id) : Node(); }
	bool IsBehindLoadingScreen() const;
	// Hides or shows the icons when the lobby no longer has room for them, or has it again.
	void LookForRoom();

private:
	void FollowTopWindow();
	void SetWindow(std::string_view name);
	void Refresh();
	bool HasRoom() const;
	bool IsSeen(const Promotion& promotion) const;

	std::string front = Mediator_Lobby_Window::Name;
	bool isVisible = true;
	bool hadRoom = true;
	// The ids from ShowLockedSequence that are not reset yet. While there are any, only the icon with the last one is
	// visible, or none if no icon has that id.
	std::vector<std::string> locks = {""};
	std::map<std::string, int> ranks;
	// Those that have asked for attention.
	std::set<std::string> noticed;
	// Promotions that began after this time don't ask for attention.
	Date newSince;
};

// Null when it isn't on the screen.
Node FindPromotionIcon(const std::string& id);
