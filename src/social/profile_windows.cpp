/*
 * Runs the windows in which the player edits his profile, his picture and his region. The picture
 * and region windows hold a choice apart from the saved profile and write it with
 * ChangePlayerInfo. On success they send OnRefreshInf, and the profile and picture windows read
 * the saved profile again. The name and the description are saved when the profile window closes,
 * and a new name holds it open until its answer is there.
 */
#include "social/profile_windows.h"

#include "accounts/game_state.h"
#include "assets/localization.h"
#include "core/runner_coroutine.h"
#include "player/playthrough_profile.h"
#include "settings/settings_page.h"
#include "shop/currency_tip.h"
#include "wallet/wallet.h"

static const Window_Class<Window_UI_EditProfile, Mediator_Window_UI_EditProfile> editProfile;
static const Window_Class<Window_UI_EditAvatar, Mediator_Window_UI_EditAvatar> editAvatar;
static const Window_Class<Window_UI_SelectRegion, Mediator_Window_UI_SelectRegion> selectRegion;
static const Component_Class<Head_Item> headItem;
static const Component_Class<RegionItem> region;
static const Component_Class<Region_List> regionList;

void Window_UI_EditProfile::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("PlayerHeadIcon", PlayerHeadIcon);
	parts("PlayerHeadFrame", PlayerHeadFrame);
	parts("NameInputField", NameInputField);
	parts("PlayerNameCount", PlayerNameCount);
	parts("DesInputField", DesInputField);
	parts("PlayerDesCount", PlayerDesCount);
	parts("PlayerRegion", PlayerRegion);
	parts.Value("nameLimit", nameLimit);
	parts.Value("aboutLimit", aboutLimit);
	parts.Call("OnHeadClick", [] { OpenWindow<Mediator_Window_UI_EditAvatar>(Facade::GetInstance()); });
	parts.Call("OnRegionClick", [] { OpenWindow<Mediator_Window_UI_SelectRegion>(Facade::GetInstance()); });
	for (const Text_Field& field : {NameInputField, DesInputField})
		field.OnChange([this](const std::string&) { ShowCounts(); });
}

void Window_UI_EditProfile::ShowCounts() const
{
	// Spaces at the ends count here, though Close trims them: " Ann " counts as 5 and is saved as
	// "Ann".
	PlayerNameCount.SetText(Format("{0}/{1}", TextLength(NameInputField.GetText()), nameLimit));
	PlayerDesCount.SetText(Format("{0}/{1}", TextLength(DesInputField.GetText()), aboutLimit));
}

Mediator_Window_UI_EditProfile::Mediator_Window_UI_EditProfile(Window_UI_EditProfile& window, Facade& facade)
	: Screen_Mediator(window, facade)
{
	Hear(OnRefreshInf, [this] { Refresh(); });
	// The player may have signed in from the shop above this window, which saves its texts when it closes.
	Hear(Proxy_Game_State::OnStateChanged, [this] {
		// Cleared first, or ShowTexts would put the former player's unsent name into the field.
		lostName.clear();
		ShowTexts();
	});
}

void Mediator_Window_UI_EditProfile::Show()
{
	ShowTexts();
	Refresh();
	Open();
}

void Mediator_Window_UI_EditProfile::ShowTexts()
{
	const VO_PlayerInfo player = Get<Proxy_PlayerHead>(facade).GetPlayerInfo();
	// Taking lostName out also empties it, so the next Close no longer finds the name equal to
	// lostName and sends it again.
	_window->NameInputField.SetText(lostName.empty() ? player.PlayerName : std::exchange(lostName, {}));
	_window->DesInputField.SetText(player.PlayerDesInfo);
	_window->ShowCounts();
}

// What is typed stays.
void Mediator_Window_UI_EditProfile::Refresh() const
{
	const auto& pictures = Get<Proxy_PlayerHead>(facade);
	const VO_PlayerInfo player = pictures.GetPlayerInfo();
	_window->PlayerHeadIcon.SetPicture(pictures.GetHeadIcon(player.PlayerHeadIconIndex));
	_window->PlayerHeadFrame.SetPicture(pictures.GetFrameIcon(player.PlayerHeadFrameIndex));
	_window->PlayerRegion.SetText(pictures.GetRegionText(player));
}

void Mediator_Window_UI_EditProfile::Close(std::function<void()> onComplete)
{
	const VO_PlayerInfo player = Get<Proxy_PlayerHead>(facade).GetPlayerInfo();
	const std::string name = Trim(_window->NameInputField.GetText());
	const std::string about = Trim(_window->DesInputField.GetText());
	// Saved before the name is looked at, so it is kept even when the name holds the window open.
	// The description may be emptied; an empty name is ignored and the old one stays.
	if (about != player.PlayerDesInfo)
		KeepPlayerInfo([&](VO_PlayerInfo& changed) { changed.PlayerDesInfo = about; }, facade);
	// While a name is being sent, only the removal of the lobby closes this window, and that must not be held up.
	if (!name.empty() && name != player.PlayerName && name != lostName && !isChangingName)
	{
		// This ends the first attempt to close. ChangeNameAndClose calls Close again with an empty
		// callback, so onComplete isn't run on this path.
		Stay();
		return RunInScene(facade, ChangeNameAndClose(name));
	}
	SendNotification(Mediator_Window_UI_Settings::OnRefreshInfo);
	Screen_Mediator::Close(std::move(onComplete));
}

Task<> Mediator_Window_UI_EditProfile::ChangeNameAndClose(std::string name)
{
	// Set across the wait, so a Close in the meantime doesn't send the name a second time.
	isChangingName = true;
	const Name_Answer answer = co_await ChangePlayerName(name, facade);
	isChangingName = false;
	// If "Bo" didn't reach the server, the field keeps it and lostName notes it. The next Close
	// sees that both match and lets the window go instead of sending once more.
	lostName = answer == Name_Answer::lost ? name : "";
	if (answer != Name_Answer::lost)
		_window->NameInputField.SetText(Get<Proxy_PlayerHead>(facade).GetPlayerInfo().PlayerName);
	// Here taken means that the server accepted the name, not that somebody else has it.
	if (answer == Name_Answer::taken)
		Close({});
}

void Head_Item::Parts(View_Parts& parts)
{
	parts("Select", Select);
	parts("SelectedBackground", SelectedBackground);
	parts.Call("OnSelect", [this] { onSelect(); });
}

void Window_UI_EditAvatar::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("PlayerHeadIcon", PlayerHeadIcon);
	parts("PlayerHeadFrame", PlayerHeadFrame);
	parts("PlayerAvatarName", PlayerAvatarName);
	parts("AvatarSelect", AvatarSelect);
	parts("HeadItems", HeadItems);
	parts("FrameItems", FrameItems);
	parts("Btn_SaveInfo", Btn_SaveInfo);
	parts("DiamonsCount", DiamondsCount);
	parts.Call("OnTabClick", [this] { mediator->Refresh(); });
	parts.Call("OnSavaHeadChangeClick", [this] { mediator->OnSavaHeadChangeClick(); });
	parts.Call("OnDiamondsClick",
		[] { LoadWindow<Mediator_UI_Currency_Tip_Window>(Facade::GetInstance()).Show(Currency::Diamonds); });
}

Mediator_Window_UI_EditAvatar::Mediator_Window_UI_EditAvatar(Window_UI_EditAvatar& window, Facade& facade)
	: Screen_Mediator(window, facade)
{
	// A member pointer lets the same code serve pictures and frames. The position of an item in
	// its list is the index that is saved, so the order of the items matters.
	const auto listen = [this](const std::vector<Ref<Head_Item>>& items, int VO_PlayerInfo::* choice) {
		for (int i = 0; i < std::ssize(items); ++i)
			items[std::size_t(i)]->onSelect = [this, choice, i] { Choose(choice, i); };
	};
	listen(window.HeadItems, &VO_PlayerInfo::PlayerHeadIconIndex);
	listen(window.FrameItems, &VO_PlayerInfo::PlayerHeadFrameIndex);
	Hear(Mediator_Window_UI_EditProfile::OnRefreshInf, [this] { Refresh(); });
}

void Mediator_Window_UI_EditAvatar::Show()
{
	_window->AvatarSelect.SetOn(true);
	Refresh();
	Open();
}

void Mediator_Window_UI_EditAvatar::Refresh()
{
	// Also runs after a save: mine then equals chosen, and the save button goes away.
	chosen = mine = Get<Proxy_PlayerHead>(facade).GetPlayerInfo();
	ShowChoice();
}

void Mediator_Window_UI_EditAvatar::Renew()
{
	_window->DiamondsCount->amount.SetText(std::to_string(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds()));
}

void Mediator_Window_UI_EditAvatar::Choose(int VO_PlayerInfo::* choice, int index)
{
	chosen.*choice = index;
	ShowChoice();
}

// With picture 2 saved and 4 tapped, item 4 gets Select, item 2 keeps SelectedBackground and the
// save button appears. Tapping 2 again puts both marks on one item and, if the frame is unchanged,
// hides the button.
void Mediator_Window_UI_EditAvatar::ShowChoice() const
{
	const auto mark = [this](const std::vector<Ref<Head_Item>>& items, int VO_PlayerInfo::* choice) {
		for (int i = 0; i < std::ssize(items); ++i)
		{
			items[std::size_t(i)]->Select.SetActive(i == chosen.*choice);
			items[std::size_t(i)]->SelectedBackground.SetActive(i == mine.*choice);
		}
	};
	mark(_window->HeadItems, &VO_PlayerInfo::PlayerHeadIconIndex);
	mark(_window->FrameItems, &VO_PlayerInfo::PlayerHeadFrameIndex);

	const auto& pictures = Get<Proxy_PlayerHead>(facade);
	_window->PlayerHeadIcon.SetPicture(pictures.GetHeadIcon(chosen.PlayerHeadIconIndex));
	_window->PlayerHeadFrame.SetPicture(pictures.GetFrameIcon(chosen.PlayerHeadFrameIndex));
	// Their names are counted from 1.
	const std::string name = _window->AvatarSelect.IsOn()
								 ? Format("#Avator_Ui_profile_photo_{0}", chosen.PlayerHeadIconIndex + 1)
								 : Format("#AvatorFrame_ui_avatar_frame_{0}", chosen.PlayerHeadFrameIndex + 1);
	_window->PlayerAvatarName.SetText(ToLocalized(name, facade));
	_window->Btn_SaveInfo.SetActive(chosen.PlayerHeadIconIndex != mine.PlayerHeadIconIndex ||
									chosen.PlayerHeadFrameIndex != mine.PlayerHeadFrameIndex);
}

void Mediator_Window_UI_EditAvatar::OnSavaHeadChangeClick() const
{
	// The coroutine takes the choice as a parameter, which is copied into its frame. Captures
	// would belong to the lambda, which is gone when this function returns while the save may
	// still wait.
	const auto save = [](VO_PlayerInfo choice, Facade& game) -> Task<> {
		// Only these two fields are touched, so the rest of the profile isn't overwritten with the
		// older copy in choice.
		const auto change = [choice](VO_PlayerInfo& player) {
			player.PlayerHeadIconIndex = choice.PlayerHeadIconIndex;
			player.PlayerHeadFrameIndex = choice.PlayerHeadFrameIndex;
		};
		if (co_await ChangePlayerInfo(change, game))
			game.SendNotification(Mediator_Window_UI_EditProfile::OnRefreshInf);
	};
	RunInScene(facade, save(chosen, facade));
}

void RegionItem::Parts(View_Parts& parts)
{
	parts.Call("OnRegionClick", [this] { onSelect(); });
}

void Region_List::Parts(View_Parts& parts)
{
	Recycling_List::Parts(parts);
	parts("letter", letter);
	parts("region", row);
	parts.Value("letterLength", letterLength);
	parts.Value("rowLength", rowLength);
}

// A letter with two regions gives three lines. Lines and regions are therefore numbered
// differently, and each region line carries its own region index.
void Region_List::Show(const Proxy_PlayerHead& regions, std::function<void(int region)> onSelected)
{
	onSelect = std::move(onSelected);
	lines.clear();
	for (const Letter_Group& group : regions.GroupRegions())
	{
		lines.push_back({group.letter, std::nullopt});
		for (const int region : group.names)
			lines.push_back({regions.GetRegionText(region), region});
	}
	SetSource(this);
}

Node Region_List::FillCell(Recycling_List&, int index)
{
	const Line& line = lines[std::size_t(index)];
	// CellSize tells the two kinds of line apart by the same test, so both must change together.
	const Node cell = TakeCell(line.region ? row : letter);
	cell.GetDown<Text>(true).SetText(line.text);
	if (line.region)
		cell.Get<RegionItem>()->onSelect = [this, region = *line.region] { onSelect(region); };
	return cell;
}

void Window_UI_SelectRegion::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("currentRegionName", currentRegionName);
	parts("regions", regions);
	parts.Call("ChangeRegion", [this] { mediator->ChangeRegion(); });
}

void Mediator_Window_UI_SelectRegion::Show()
{
	const auto& regions = Get<Proxy_PlayerHead>(facade);
	// A choice left from an earlier visit mustn't be saved by the button.
	chosen.reset();
	_window->currentRegionName.SetText(regions.GetRegionText(regions.GetPlayerInfo()));
	const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	// The texts depend on the language, so the list is filled at the first visit and after a
	// change of language. Its callback stays in use in between, and so holds nothing local to this
	// call.
	if (std::exchange(shownLanguage, language) != language)
		_window->regions->Show(regions, [this](int region) {
			chosen = region;
			_window->currentRegionName.SetText(Get<Proxy_PlayerHead>(facade).GetRegionText(region));
		});
	Open();
}

void Mediator_Window_UI_SelectRegion::ChangeRegion()
{
	const VO_PlayerInfo player = Get<Proxy_PlayerHead>(facade).GetPlayerInfo();
	// Tapping the region that he already has saves nothing and just closes.
	if (chosen && Get<Proxy_PlayerHead>(facade).GetRegion(*chosen).regionName != player.PlayerRegion)
		RunInScene(facade, Save(*chosen));
	else
		Close({});
}

Task<> Mediator_Window_UI_SelectRegion::Save(int index)
{
	const PlayerRegionInfo choice = Get<Proxy_PlayerHead>(facade).GetRegion(index);
	const auto change = [choice](VO_PlayerInfo& player) {
		player.PlayerRegion = choice.regionName;
		player.PlayerRegionKeyIndex = choice.keyIndex;
	};
	if (co_await ChangePlayerInfo(change, facade))
		SendNotification(Mediator_Window_UI_EditProfile::OnRefreshInf);
	// Closes whether or not the save went through; the other windows are told only when it did.
	Close({});
}
