#pragma once

#include "platform/scene/recycling_list.h"
#include "player/public_profile.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/screen_window.h"

// Where the player writes what others see of him: his name and a few words, and from there his picture and his region.

class Mediator_Window_UI_EditProfile;

class Window_UI_EditProfile : public Window_View<Window_UI_EditProfile, Mediator_Window_UI_EditProfile>
{
public:
	void Parts(View_Parts& parts) override;
	void ShowCounts() const;

	Image PlayerHeadIcon;
	Image PlayerHeadFrame;
	Text_Field NameInputField;
	Text PlayerNameCount;
	Text_Field DesInputField;
	Text PlayerDesCount;
	Text PlayerRegion;

private:
	int nameLimit = 0;
	int aboutLimit = 0;
};

class Mediator_Window_UI_EditProfile : public Screen_Mediator<Mediator_Window_UI_EditProfile, Window_UI_EditProfile>
{
public:
	static constexpr char Name[] = "Mediator_Window_UI_EditProfile";
	static constexpr Window_Source source{"Window_UI_EditProfile"};
	// Sent when his picture or region has changed.
	static constexpr Topic<> OnRefreshInf{"OnRefreshInf"};
	Mediator_Window_UI_EditProfile(Window_UI_EditProfile& window, Facade& facade);

	void Show();
	// Saves what was typed. With a name that the server doesn't take, the window stays, with the old name. One that
	// didn't reach the server stays in its field, even when he leaves and comes back.
	void Close(std::function<void()> onComplete) override;

private:
	void ShowTexts();
	void Refresh() const;
	Task<> ChangeNameAndClose(std::string name);

	bool isChangingName = false;
	std::string lostName;
};

// A picture or a frame that he may choose.
class Head_Item : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// For the one that the player is looking at, and the one that he has.
	Node Select;
	Node SelectedBackground;
	std::function<void()> onSelect;
};

class Mediator_Window_UI_EditAvatar;

class Window_UI_EditAvatar : public Window_View<Window_UI_EditAvatar, Mediator_Window_UI_EditAvatar>
{
public:
	void Parts(View_Parts& parts) override;

	Image PlayerHeadIcon;
	Image PlayerHeadFrame;
	Text PlayerAvatarName;
	Toggle AvatarSelect;
	std::vector<Ref<Head_Item>> HeadItems;
	std::vector<Ref<Head_Item>> FrameItems;
	Node Btn_SaveInfo;
	Ref<Currency_Chip> DiamondsCount;
};

class Mediator_Window_UI_EditAvatar : public Screen_Mediator<Mediator_Window_UI_EditAvatar, Window_UI_EditAvatar>
{
public:
	static constexpr char Name[] = "Mediator_Window_UI_EditAvatar";
	static constexpr Window_Source source{"Window_UI_EditAvatar"};
	Mediator_Window_UI_EditAvatar(Window_UI_EditAvatar& window, Facade& facade);

	void Show();
	// What he hasn't saved is forgotten, here and with each change of the tab.
	void Refresh();
	void Renew() override;
	void OnSavaHeadChangeClick() const;

private:
	void Choose(int VO_PlayerInfo::* choice, int index);
	void ShowChoice() const;

	VO_PlayerInfo mine;
	VO_PlayerInfo chosen;
};

class RegionItem : public Component
{
public:
	void Parts(View_Parts& parts) override;

	std::function<void()> onSelect;
};

// All regions, each letter before those that begin with it. Only what is in sight exists.
class Region_List : public Recycling_List, private List_Source
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Proxy_PlayerHead& regions, std::function<void(int region)> onSelected);

private:
	struct Line
	{
		std::string text;
		// None for a letter.
		std::optional<int> region;
	};
	int CellCount() override { return int(lines.size()); }
	float CellSize(int index) override { return lines[std::size_t(index)].region ? rowLength : letterLength; }
	Node FillCell(Recycling_List& list, int index) override;

	std::vector<Line> lines;
	std::function<void(int region)> onSelect;
	Template letter;
	Template row;
	float letterLength = 0;
	float rowLength = 0;
};

class Mediator_Window_UI_SelectRegion;

class Window_UI_SelectRegion : public Window_View<Window_UI_SelectRegion, Mediator_Window_UI_SelectRegion>
{
public:
	void Parts(View_Parts& parts) override;

	Text currentRegionName;
	Ref<Region_List> regions;
};

class Mediator_Window_UI_SelectRegion : public Screen_Mediator<Mediator_Window_UI_SelectRegion, Window_UI_SelectRegion>
{
public:
	static constexpr char Name[] = "Mediator_Window_UI_SelectRegion";
	static constexpr Window_Source source{"Window_UI_SelectRegion"};
	using Screen_Mediator::Screen_Mediator;

	void Show();
	// The window's own button keeps what was chosen. The phone's back key doesn't.
	void ChangeRegion();

private:
	Task<> Save(int region);

	// The language in which the list was filled.
	std::string shownLanguage;
	std::optional<int> chosen;
};
