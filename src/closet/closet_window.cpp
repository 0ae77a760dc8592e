/*
 * Shows a row of looks as icons, tries the selected one on the figure, and sends its id when the
 * player confirms; nothing here stores the choice. SetOptions or SetPhenotypeOptions fills the row
 * and leaves it without a selection, so SelectWithId or SelectFirstOption has to follow. From
 * there Select updates the toggle, the scroll position and the buttons, and ShowSelected dresses
 * the figure and then refreshes the description. Looks, icons and _selectedIndex belong together
 * by their position in the row. The mediator refreshes prices and closes the window.
 */
#include "closet/closet_window.h"

#include "assets/localization.h"
#include "core/lists/chance.h"
#include "lobby/pages/lobby_window.h"
#include "passes/pass_icons.h"
#include "player/playthrough_profile.h"
#include "shop/price_converter.h"
#include "sound/game_sounds.h"
#include "story/choices/choose_item.h"
#include "story/scene/story_menus.h"
#include "story/scene/story_scene.h"
#include "ui/effects/interface_helpers.h"

static const Window_Class<Window_Look_Closet, Mediator_Look_Closet_Window> registered;

namespace
{
constexpr char bodies_question[] = "#dress_look_chooseyourlook";
constexpr int icons_at_first = 6;
constexpr double scroll_seconds = 0.3;

constexpr double question_seconds = 2;
constexpr double tip_seconds = 3;
constexpr double effect_seconds = 0.5;
}

void Window_Look_Closet::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	animationBehaviour = GetNode().Get<Behaviour_Common_Closet_Animation>();
	parts("fullbodyTemplate", fullbodyTemplate);
	parts("disAbleItem", disAbleItem);
	parts("toggles", toggles);
	parts("toggleIconTemplate", toggleIconTemplate);
	parts("scrollRect", scrollRect);
	parts.Value("forward", forward);
	parts("closetTabToggle", closetTabToggle);
	parts("outfitsButton", outfitsButton);
	parts("haircutsButton", haircutsButton);
	parts("programTabPanel", programTabPanel);
	programPanels.clear();
	// The order must be that of closet_kinds, because BeginRow pairs panels and kinds by index.
	for (const char* name : {"programLookPanelBg", "programHairPanelBg", "programDecorPanelBg", "programBagPanelBg"})
		parts(name, programPanels.emplace_back());
	parts("lookButtonOn", lookButtonOn);
	parts("title", title);
	parts("describeText", describeText);
	parts("ItemTips", ItemTips);
	parts("ItemName", ItemName);
	parts("particles", particles);
	parts("particlesPremium", particlesPremium);
	parts("confirmButton", confirmButton);
	parts("buyButton", buyButton);
	parts("alreadyPaidButton", alreadyPaidButton);
	parts("blockedqueren_anniu", blockedConfirmButton);
	parts("tipObj", tipObj);
	parts("tip", tips);
	// A step to the left is size - 1 steps to the right: with 5 icons, index 0 goes to (0 + 4) % 5
	// = 4. In an empty row the subtraction wraps around, but SwitchBy returns before it uses the
	// result.
	parts.Call("SwitchLeft", [this] { SwitchBy(activeIcons.size() - 1, false); });
	parts.Call("SwitchRight", [this] { SwitchBy(1, true); });
	// disAbleItem is active while the look state is off, so its activity is the state to change
	// to.
	parts.Call("ToggleLookState", [this] { SetLookState(disAbleItem.IsActive()); });
	parts.Call("OnConfirm", [this] { OnConfirm(); });
	parts.Call("CloseTips", [this] { tipObj.SetActive(false); });
	parts.Call("CloseItemTips", [this] { ItemTips.SetActive(false); });
}

void Window_Look_Closet::Init(Facade& facade)
{
	UIWindow::Init(facade);
	_facade = &facade;
	templatePool = {toggleIconTemplate, scrollRect->content, icons_at_first};
	// A tab fills the row only if the row shows a kind of the other tab. SelectTab changes
	// _currentlyChanging before it turns the toggle on, so a change reported from there doesn't
	// fill the row a second time.
	for (const auto& [tab, kind] : {std::pair(outfitsButton, &closet_outfits), {haircutsButton, &closet_haircuts}})
		tab.OnChange([this, kind](bool isOn) {
			// Jewels and bags belong to the tab of the haircuts.
			if (isOn && (kind == &closet_outfits) != (_currentlyChanging == &closet_outfits))
				SelectTab(*kind);
		});
}

void Window_Look_Closet::Enabled()
{
	if (_facade)
		_facade->SendNotification(
			Mediator_Lobby_Window::SetActivePromotionIconsLayout, Mediator_Look_Closet_Window::Name);
}

void Window_Look_Closet::SetActive(bool isActive, std::function<void()> onComplete)
{
	// Without this, Select would take a look with the same id for unchanged after reopening, and
	// return before it shows the figure.
	_selectedId.clear();
	SetButtonsRaycastTarget(isActive);
	if (isActive)
	{
		SetLookState(false);
		// The figure appears with the first selected look, and without a comment on it.
		fullbodyTemplate->GetNode().SetActive(false);
		tipObj.SetActive(false);
		_facade->SendNotification(OnClosetWindowShown);
	}
	else
	{
		if (const auto* story = Find<Mediator_UI_Story>(*_facade))
			story->RestoreTopBarState();
		_facade->SendNotification(OnClosetWindowHidden);
		// The pictures are given back only when the animation reports its end, since the figure
		// and the icons still need them while they disappear. The caller's function comes last and
		// may be empty.
		onComplete = [this, then = std::move(onComplete)] {
			GivePicturesBack();
			if (then)
				then();
		};
	}
	particlesPremium->Show(false);
	std::vector<Node> icons;
	for (const auto& icon : activeIcons)
		icons.push_back(icon->GetNode());
	animationBehaviour->SetActive(isActive, std::move(onComplete), fullbodyTemplate->GetNode(), std::move(icons));
	if (const auto* menu = Find<Mediator_Story_Top_Menu_Panel>(*_facade); menu && isActive)
		menu->PutOnTop();
}

void Window_Look_Closet::GivePicturesBack() const
{
	fullbodyTemplate->Clear();
	// Searches the nodes rather than activeIcons, which lists only the icons of the current row.
	for (const auto& icon : GetNode().GetAllDown<Template_Toggle_Icon_Closet>(true))
		icon->Clear();
}

// Empties the row for a new kind, or for bodies when kind is null. Both lists of looks must be
// cleared: ShowSelected takes the selection for a body when its id isn't among _currentItems.
// _selectedIndex keeps its old value until the next Select.
void Window_Look_Closet::BeginRow(const Closet_Kind* kind, std::string_view question)
{
	animationBehaviour->DestroyFadeOutTweenSequenceIfExists();
	_currentlyChanging = kind;
	_currentPhenotypes.clear();
	_currentItems.clear();
	_selectedId.clear();
	templatePool.ReleaseAll();
	activeIcons.clear();
	for (std::size_t i = 0; i < programPanels.size(); ++i)
		programPanels[i].SetActive(closet_kinds[i] == (kind ? kind : &closet_outfits));
	ItemName.SetText(ToLocalized(question, *_facade));
}

Ref<Template_Toggle_Icon_Closet> Window_Look_Closet::AddIcon()
{
	const auto icon = templatePool.GetFirstAvailable();
	// The icon's place in the row, fixed before it is added. Icons must therefore be added in the
	// order of the looks they show. The toggle, handler and scale are set anew because a pooled
	// icon may have served in an earlier row.
	const std::size_t index = activeIcons.size();
	icon->toggle.SetOn(false);
	icon->onSelected = [this, index] { OnIconPressed(index); };
	icon->GetNode().SetScale(1);
	icon->GetNode().SetActive(true);
	activeIcons.push_back(icon);
	return icon;
}

void Window_Look_Closet::SetPhenotypeOptions(std::vector<Look<Asset_Full_Player>> phenotypes)
{
	BeginRow(nullptr, bodies_question);
	_currentPhenotypes = std::move(phenotypes);
	// A chapter may have no haircuts.
	const Look<Player_Asset> haircut = closet_haircuts.Worn(*_facade);
	for (const auto& phenotype : _currentPhenotypes)
	{
		const auto icon = AddIcon();
		icon->Show(phenotype, haircut ? *haircut : Player_Asset());
		icon->RefreshToggle(false, {});
	}
}

void Window_Look_Closet::SetOptions(const Closet_Kind& kind, const Closet_Items& items)
{
	BeginRow(&kind, kind.question);
	_currentItems = kind.Sort(items, *_facade);
	// Sort may leave the empty look anywhere. It moves to the end while the others keep their
	// order: A, empty, B, C becomes A, B, C, empty.
	const auto nothing = std::ranges::find_if(_currentItems, [](const auto& item) { return IsEmptyLook(item->id()); });
	if (nothing != _currentItems.end())
		std::rotate(nothing, nothing + 1, _currentItems.end());
	for (const auto& item : _currentItems)
		AddIcon()->Show(*item);
	// Needs one icon for each item, in the same order, so it comes after the loop.
	RefreshIcons();
}

void Window_Look_Closet::SelectWithId(std::string_view id)
{
	const auto found = std::ranges::find_if(activeIcons, [id](const auto& icon) { return icon->toggleId == id; });
	if (found == activeIcons.end())
		return SelectFirstOption();
	Select(std::size_t(found - activeIcons.begin()), true);
}

void Window_Look_Closet::Select(std::size_t index, bool moveToRight)
{
	// Stored before the toggle is turned on, so that if the toggle reports a press, OnIconPressed
	// finds the index unchanged and does nothing.
	_selectedIndex = index;
	// A chapter may have nothing of a kind.
	if (activeIcons.empty())
	{
		RefreshDescription();
		return ShowButtons();
	}
	activeIcons[index]->toggle.SetOn(true);
	ScrollToSelected();
	// The exchange stores the new id and returns the old one. Selecting the same look again still
	// restores toggle and scroll position, but starts no animation and no sound.
	if (const std::string& id = activeIcons[index]->toggleId; std::exchange(_selectedId, id) == id)
		return;
	particlesPremium->Show(false);
	// The buttons change at once, while the description and the premium particles wait for finish
	// in ShowSelected.
	ShowButtons();
	ShowSelected(moveToRight);
	_facade->SendNotification(Mediator_AudioClip::RoleDecorationSelected);
}

void Window_Look_Closet::OnIconPressed(std::size_t index)
{
	if (index != _selectedIndex)
		Select(index, index > _selectedIndex);
}

void Window_Look_Closet::SwitchBy(std::size_t steps, bool moveToRight)
{
	if (!activeIcons.empty())
		Select((_selectedIndex + steps) % activeIcons.size(), moveToRight);
}

void Window_Look_Closet::ScrollToSelected() const
{
	// From 0 for the first icon to 1 for the last: index 1 of 5 gives 1 / 4 = 0.25. The maximum
	// keeps a single icon from dividing by zero. In a row that begins on the right, 0.25 becomes
	// 0.75.
	const float part = float(_selectedIndex) / std::max(1.f, float(activeIcons.size() - 1));
	const auto get = [row = scrollRect] { return row->NormalizedPosition().x; };
	const auto set = [row = scrollRect](float x) { row->SetNormalizedPosition({x, 0}); };
	// An earlier scroll that is still running would pull the row to another place.
	KillTweens(scrollRect->GetNode());
	TweenTo(scrollRect->GetNode(), get, set, forward > 0 ? part : 1 - part, scroll_seconds);
}

Look<Player_Asset> Window_Look_Closet::Selected() const
{
	return FindFirst(_currentItems, [this](const auto& item) { return item->id() == _selectedId; });
}

void Window_Look_Closet::ShowSelected(bool moveToRight)
{
	// Starts from what the character wears and replaces just the part being chosen, so things
	// tried on from other kinds don't add up.
	Closet_Look wanted = Closet_Look::Worn(*_facade);
	const Look<Player_Asset> item = Selected();
	if (item)
		wanted = wanted.With(*_currentlyChanging, item);
	else
		wanted.phenotype = _currentPhenotypes[_selectedIndex];

	const Node figure = fullbodyTemplate->GetNode();
	const bool isPremium = item && item->isPremium();
	// Keeps its own copy of the wanted look, because the animation may call it after this method
	// has returned.
	const auto dress = [this, wanted, isPremium] { fullbodyTemplate->Dress(wanted, isPremium); };
	const auto finish = [this, isPremium] {
		particlesPremium->Show(isPremium);
		RefreshDescription();
	};
	// A running change counts as a difference too. If the player goes from A to B and quickly back
	// to A, the figure may still report A, and B would then arrive although A is selected. The
	// direction is reversed when the row begins on the right.
	if (!figure.IsActive() || animationBehaviour->IsChanging() || fullbodyTemplate->GetLook() != wanted)
		return animationBehaviour->SetSomethingWithAnimation(
			{figure, dress, finish, wanted.Pictures()}, moveToRight == (forward > 0));
	// The figure shows this look already.
	dress();
	finish();
}

void Window_Look_Closet::RefreshDescription()
{
	// Counts from 1: index 2 of 5 shows 3/5. The minimum makes an empty row show 0/0.
	title.SetText(Format("{0} {1}/{2}", ToLocalized("#Book_cloth_choose", *_facade),
		std::min(_selectedIndex + 1, activeIcons.size()), activeIcons.size()));
	const Closet_Kind* kind = _currentlyChanging;
	// None when the figure came in for another row and the current one is empty.
	const Look<Player_Asset> item = Selected();
	// The first thing seen of a kind shows the kind's question, and later ones show their own
	// description. Without an item the kind isn't marked as asked.
	if (!item || AddIfNotPresent(_asked, kind))
		return describeText.SetText(ToLocalized(kind ? kind->question : bodies_question, *_facade));
	const std::string& key = item->describeKey;
	// Both a missing key and a key without a text end in the kind's general text.
	const std::string text = key.empty() ? key : Get<Proxy_Localization>(*_facade).FindLocalizedString(key);
	describeText.SetText(text.empty() ? ToLocalized(item->isPremium() ? kind->basic : kind->plain, *_facade) : text);
}

void Window_Look_Closet::ShowTabs(bool areShown) const
{
	closetTabToggle.SetActive(areShown);
	programTabPanel.SetActive(!areShown);
	ShowFor(ItemTips, question_seconds);
}

void Window_Look_Closet::SelectTab(const Closet_Kind& kind)
{
	Closet_Items items = kind.findAll(*_facade);
	// When there is nothing to choose from, the row shows what the story has put on the character.
	if (const auto worn = kind.Worn(*_facade); worn && items.empty())
		items = {worn};
	SetOptions(kind, items);
	// Only now that the row is full: its icons pop up with the closet.
	if (!GetNode().IsActive())
		SetActive(true);
	// Has to follow SetActive, which clears the selection and hides the figure.
	SelectWithId(kind.WornId(*_facade));
	(&kind == &closet_outfits ? outfitsButton : haircutsButton).SetOn(true);
	ShowTabs(true);
}

void Window_Look_Closet::RefreshIcons() const
{
	// While bodies are offered there are no items, so the missing kind isn't touched.
	for (std::size_t i = 0; i < _currentItems.size(); ++i)
	{
		const Player_Asset& item = *_currentItems[i];
		const int price = _currentlyChanging->PriceOf(item, *_facade);
		activeIcons[i]->RefreshToggle(item.isPremium(), GetStoryPrice(_currentlyChanging->content, price, *_facade));
	}
}

void Window_Look_Closet::RefreshPrices() const
{
	RefreshIcons();
	ShowButtons();
}

// A thing is marked as worn only in the player's own closet, or when it has just been chosen.
void Window_Look_Closet::ShowButtons(bool isWorn) const
{
	const Look<Player_Asset> item = Selected();
	const bool isPremium = item && item->isPremium();
	const bool isOwned = isPremium && _currentlyChanging->IsOwned(*item, *_facade);
	// An empty row counts as worn, as there is nothing to take. Exactly one of the four buttons
	// shows: blocked if worn, else confirm for a free thing or a body, already paid for an owned
	// premium thing, and buy for the rest.
	isWorn = isWorn || activeIcons.empty() ||
			 (item && !isProgramCloset && EqualsIgnoreCase(_currentlyChanging->WornId(*_facade), item->id()));
	const bool isForSale = !isWorn && isPremium && !isOwned;
	confirmButton.SetActive(!isWorn && !isPremium);
	alreadyPaidButton.SetActive(!isWorn && isPremium && isOwned);
	blockedConfirmButton.SetActive(isWorn);
	buyButton->GetNode().SetActive(isForSale);
	if (auto* menu = Find<Mediator_Story_Top_Menu_Panel>(*_facade))
		menu->SetCurrencyRemainderActive(isForSale);
	_facade->SendNotification(Mediator_UI_Golded_Pass_Button::GoldenPassButton, isPremium);
	if (isForSale)
		SetPrice(*item);
}

void Window_Look_Closet::SetPrice(const Player_Asset& item) const
{
	InkChoiceVO choice;
	choice.id = item.id();
	choice.priceTier = item.priceTier;
	// The cost before any discount. GetSaidPrice reads the discounted one from the button.
	choice.cost = _currentlyChanging->PriceOf(item, *_facade);
	buyButton->SetChoice(choice, ToLocalized("#closet_wear", *_facade), _currentlyChanging->content);
}

void Window_Look_Closet::OnConfirm()
{
	// Makes RefreshDescription ask the question of the outfits once more.
	std::erase(_asked, &closet_outfits);
	// If an offer opens, this press sends nothing.
	if (_currentlyChanging && Selected()->isPremium() && Offer_Before_Paying::OpenOne(*_facade))
		return;
	if (_currentlyChanging)
		_facade->SendNotification(_currentlyChanging->selected, _selectedId);
	else
		_facade->SendNotification(PhenotypeSelected, _selectedId);
}

void Window_Look_Closet::CheckPaidButtons() const
{
	ShowButtons(true);
	// The ticket that paid for one thing no longer pays for the others.
	RefreshIcons();
	if (Selected()->isPremium())
		ShowTips();
}

void Window_Look_Closet::ShowTips() const
{
	if (tips.empty())
		return;
	// The first tip is used only when there is no other.
	const std::size_t shown = tips.size() == 1 ? 0 : std::size_t(device::Random(1, int(tips.size())));
	for (std::size_t i = 0; i < tips.size(); ++i)
		tips[i].SetActive(i == shown);
	ShowFor(tipObj, tip_seconds);
}

void Window_Look_Closet::PlayConfirmEffect(std::function<void()> onComplete) const
{
	if (!particles.IsActive())
		ShowFor(particles, effect_seconds, std::move(onComplete));
}

void Window_Look_Closet::SetLookState(bool isOn) const
{
	disAbleItem.SetActive(!isOn);
	lookButtonOn.SetActive(isOn);
	_facade->SendNotification(OnLookStateChanged, isOn);
}

Mediator_Look_Closet_Window::Mediator_Look_Closet_Window(Window_Look_Closet& lookCloset, Facade& facade)
	: Mediator_UI_Window(Name, facade), lookCloset(&lookCloset)
{
	// A closed closet can skip this, because SetOptions and Select work out the prices anew when
	// it opens. Here this-> is needed, since the constructor's parameter hides the member.
	Hear(story_prices_changed, [this] {
		if (this->lookCloset->GetNode().IsActive())
			this->lookCloset->RefreshPrices();
	});
}

void Mediator_Look_Closet_Window::OnRemove()
{
	LeaveStack();
	facade.RemoveProxy(Proxy_User_Closet_Is_Opened_Meta::Name);
	if (lookCloset)
		lookCloset->GetNode().Destroy();
}

void Mediator_Look_Closet_Window::Close(std::function<void()> onComplete)
{
	// The scene returns only when the closet has reported that it is hidden, and the caller hears
	// of it after that. The lines below don't wait for it.
	lookCloset->SetActive(false, [this, onComplete] {
		OnClosetClosed();
		if (onComplete)
			onComplete();
	});
	facade.RemoveProxy(Proxy_User_Closet_Is_Opened_Meta::Name);
	LeaveStack();
	Get<Mediator_Story_Menu_Hiding>(facade).SetAllInactive();
}

void Mediator_Look_Closet_Window::OnClosetClosed() const
{
	// Brings back whichever was behind the closet: the window for choosing an item if it is
	// active, else the story.
	if (const auto* items = Find<Mediator_Choose_Item_Window>(facade); items && items->isCurrentlyActive())
		items->FadeInAfterTemporarilyFadedOut();
	else
	{
		const auto& story = Get<Mediator_UI_Story>(facade).uiStory;
		story->FadeInAfterTemporaryFadeOut([] {});
		story->FadeWholeWindow(true, true, {});
	}
	SendNotification(OnLookClosetClosed);
}
