#pragma once

#include "closet/closet_animation.h"
#include "closet/closet_figure.h"
#include "story/chapter/neighbours.h"
#include "story/choices/choice_panel.h"
#include "ui/effects/particle_effects.h"
#include "ui/widgets/pool_template.h"
#include "ui/window/window.h"

class Mediator_Look_Closet_Window;

// The closet: the player's character before a mirror, and below her the looks to try on. The story opens it on a set of
// things, of which the player takes one; or the player opens it, changes clothes as often as he likes, and closes it.
class Window_Look_Closet : public Mediated_View<Window_Look_Closet, Mediator_Look_Closet_Window>
{
public:
	static constexpr Topic<std::string> PhenotypeSelected{"PhenotypeSelected"};
	static constexpr auto OnClosetWindowShown = Closet_News::OnClosetWindowShown;
	static constexpr auto OnClosetWindowHidden = Closet_News::OnClosetWindowHidden;
	static constexpr auto OnLookStateChanged = Closet_News::OnLookStateChanged;

	void Parts(View_Parts& parts) override;
	void Init(Facade& facade) override;
	void Enabled() override;

	// The story has opened it, and goes on when the player has chosen.
	bool isProgramCloset = false;
	Ref<Behaviour_Common_Closet_Animation> animationBehaviour;

	void SetActive(bool isActive, std::function<void()> onComplete = {});
	// These fill the row. Nothing is selected yet.
	void SetPhenotypeOptions(std::vector<Look<Asset_Full_Player>> phenotypes);
	void SetOptions(const Closet_Kind& kind, const Closet_Items& items);
	// Selects the first thing when the row has none with this id.
	void SelectWithId(std::string_view id);
	void SelectFirstOption() { Select(0, true); }
	// Shows what the player can wear of one kind, with tabs for changing the kind. Opens the closet if it is closed.
	void SelectTab(const Closet_Kind& kind);
	// Shows the row as the story has filled it, without tabs.
	void SelectProgramTab() const { ShowTabs(false); }

	// Called when prices in the story have changed.
	void RefreshPrices() const;
	// The price of the selected thing, as the button shows it.
	int GetSaidPrice() const { return buyButton->linkedChoice.discountedPrice; }
	// Called when the player has taken the selected thing.
	void CheckPaidButtons() const;
	// Does nothing while the effect is still playing: onComplete isn't called then either.
	void PlayConfirmEffect(std::function<void()> onComplete) const;
	void SetButtonsRaycastTarget(bool blocksRaycasts) const { animationBehaviour->SetTouchable(blocksRaycasts); }

private:
	// Also shows for a moment what the player is to choose.
	void ShowTabs(bool areShown) const;
	// Releases the pictures until the closet opens again.
	void GivePicturesBack() const;

	void BeginRow(const Closet_Kind* kind, std::string_view question);
	Ref<Template_Toggle_Icon_Closet> AddIcon();
	void RefreshIcons() const;
	void Select(std::size_t index, bool moveToRight);
	void OnIconPressed(std::size_t index);
	// Starts over after the end of the row.
	void SwitchBy(std::size_t steps, bool moveToRight);
	void ScrollToSelected() const;

	// None while bodies are offered.
	Look<Player_Asset> Selected() const;
	void ShowSelected(bool moveToRight);
	void RefreshDescription();
	// Shows the buttons that fit the selected thing and its current price.
	void ShowButtons(bool isWorn = false) const;
	void SetPrice(const Player_Asset& item) const;

	void SetLookState(bool isOn) const;
	void OnConfirm();
	void ShowTips() const;

	Facade* _facade = nullptr;

	Ref<Template_Fullbody_Closet> fullbodyTemplate;
	// The background with the row and the buttons.
	Node disAbleItem;
	Toggle_Group toggles;
	Template toggleIconTemplate;
	Ref<Scroll_View> scrollRect;
	Pool_Template<Template_Toggle_Icon_Closet> templatePool;
	std::vector<Ref<Template_Toggle_Icon_Closet>> activeIcons;
	// 1 when the row begins on the left, else -1.
	float forward = 1;

	Node closetTabToggle;
	Toggle outfitsButton;
	Toggle haircutsButton;
	// Shown instead of the tabs when the story opens the closet: one panel for each of the closet_kinds. Bodies share
	// the one of the outfits.
	Node programTabPanel;
	std::vector<Node> programPanels;
	Node lookButtonOn;
	Text title;
	Text describeText;
	Node ItemTips;
	Text ItemName;
	Node particles;
	Ref<Helper_Particles> particlesPremium;

	Node confirmButton;
	Ref<Controller_Button> buyButton;
	Node alreadyPaidButton;
	Node blockedConfirmButton;
	Node tipObj;
	std::vector<Text> tips;

	// None while bodies are offered.
	const Closet_Kind* _currentlyChanging = nullptr;
	std::vector<Look<Asset_Full_Player>> _currentPhenotypes;
	Closet_Items _currentItems;
	std::string _selectedId;
	std::size_t _selectedIndex = 0;
	// The kinds whose question the player has seen already. Their things are described instead.
	std::vector<const Closet_Kind*> _asked;
};

class Mediator_Look_Closet_Window : public Mediator_UI_Window
{
public:
	static constexpr char Name[] = "Mediator_Look_Closet_Window";
	static constexpr Window_Source source{"UILookCloset"};
	static constexpr auto OnLookClosetClosed = Closet_News::OnLookClosetClosed;
	Mediator_Look_Closet_Window(Window_Look_Closet& lookCloset, Facade& facade);

	const Ref<Window_Look_Closet> lookCloset;

	void OnRemove() override;
	// Closes the player's own closet, and brings back the scene behind it.
	void Close(std::function<void()> onComplete) override;

private:
	void OnClosetClosed() const;
};
