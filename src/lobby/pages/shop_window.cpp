/*
 * Runs the shop's page, from the request to open it to the story that goes on after it. A
 * Shop_Visit reaches Show, which notes the source and the section and has the navigation bar
 * change its tab; the bar then calls OpenTab. Refresh fills either the goods or the events,
 * whichever page is in front. Appear and Disappear put each slide between SetStandsStill(false)
 * and SetStandsStill(true), and without the second call the bar would go on holding back its
 * changes of tab.
 */
#include "lobby/pages/shop_window.h"

#include "assets/localization.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/app/async.h"
#include "platform/data/text.h"
#include "platform/scene/layout.h"
#include "platform/scene/touch.h"
#include "shop/piggy_bank.h"
#include "shop/product_grants.h"
#include "shop/store_bridge.h"
#include "story/reader/playback.h"
#include "story/reader/story_commands.h"
#include "ui/effects/interface_helpers.h"
#include "ui/window/window_synchronizer.h"

static const Window_Class<Window_UI_Shop, Mediator_UI_Shop_Window> registered;
static const Component_Class<Shop_Section> section;
static const Component_Class<Shop_Entry_Button> entryButton;

class Command_Open_Shop : public Command<Shop_Visit>
{
public:
	explicit Command_Open_Shop(Facade& facade) : Command(Shop_Visit::Begins, facade) {}

	void Execute(const Shop_Visit& visit) override
	{
		// The window is loaded on the first visit. If that fails, the visit comes to nothing.
		if (auto* shop = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Shop_Window>(facade))
			shop->Show(visit.source, visit.section);
	}
};
static const Made_At_Start<Command_Open_Shop> openShop;

namespace
{
constexpr double scroll_seconds = 0.5;
constexpr double page_seconds = 3;
// Events is left out because its cards lie on the other page, which Refresh fills separately.
constexpr Shop_Place goods_places[] = {
	Shop_Place::Carousel, Shop_Place::AbovePacks, Shop_Place::Foot, Shop_Place::Free};
}

void Shop_Entry_Button::Parts(View_Parts& parts)
{
	button = GetNode().Get<Button>();
	parts("picture", picture);
	parts("title", title);
	parts("countdown", countdown);
	parts("fresh", fresh);
	parts("news", news);
}

void Shop_Entry_Button::Show(const Shop_Entry& entry) const
{
	picture.SetPicture(LoadPicture(entry.picture));
	title.SetText(ToLocalized(entry.title));
	// Date::Forever stands for an entry without an end. Its countdown gets an empty date and is
	// hidden.
	const bool ends = entry.end != Date::Forever();
	countdown->Start(ends ? entry.end : Date());
	countdown->GetNode().SetActive(ends);
	fresh.SetActive(Shop_Entries::IsNew(entry.id));
	news.SetActive(entry.hasNews);
	// The same button is shown again at each refresh. Without this, one tap would run several
	// listeners.
	button.RemoveListeners();
	button.OnTap(entry.open);
}

void Window_UI_Shop::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("goodsToggle", goodsToggle);
	parts("eventToggle", eventToggle);
	parts("goods", goods);
	parts("pack", packs);
	parts("packSections", packSections);
	parts("noStore", noStore);
	parts("section", sections);
	parts("carousel", carousel);
	// These lines also create the entries of the map. Refresh uses at(), which throws for a place
	// that wasn't bound here.
	parts("carouselCards", shelves[Shop_Place::Carousel]);
	parts("cardsAbovePacks", shelves[Shop_Place::AbovePacks]);
	parts("cardsAtFoot", shelves[Shop_Place::Foot]);
	parts("freeCards", shelves[Shop_Place::Free]);
	parts("eventCards", shelves[Shop_Place::Events]);
	parts("entries", entryList);
	parts("entry", entryTemplate);
	parts.Value("topBgHeight", topBgHeight);
}

void Window_UI_Shop::Created()
{
	carousel->onUserInteractionStarted = [this] { isCarouselTouched = true; };
	eventToggle.OnChange([this](bool isOn) {
		if (isOn)
			mediator->OnEventsShown();
	});
}

void Window_UI_Shop::Enabled()
{
	// Each time the view is enabled, the carousel starts to turn by itself again.
	isCarouselTouched = false;
	StartRoutine(*this, TurnCarousel());
}

// Turns the pages of the carousel until the player does so himself.
Task<> Window_UI_Shop::TurnCarousel()
{
	while (!isCarouselTouched)
	{
		co_await WaitUnscaled(page_seconds);
		// The flag is checked again because the player may have touched the carousel during the
		// wait. With 3 panels, panel 2 is followed by (2 + 1) % 3 = 0; the check for more than one
		// also keeps the divisor from being 0.
		if (!isCarouselTouched && IsPlayerThere() && carousel->PanelsCount() > 1)
			carousel->MoveToPanel((carousel->targetPanelId() + 1) % carousel->PanelsCount(), false);
	}
}

Ref<Pack_Card> Window_UI_Shop::FindPack(std::string_view sku) const
{
	const auto pack = std::ranges::find(packs, sku, [](const auto& one) { return one->bundleId; });
	return pack == packs.end() ? Ref<Pack_Card>() : *pack;
}

void Window_UI_Shop::ShowEntries(const std::vector<Shop_Entry>& entries)
{
	// Buttons of entries that are over go first. The node has to be destroyed by hand before its
	// entry leaves the map.
	std::erase_if(entryButtons, [&](const auto& shown) {
		const bool isOver = std::ranges::count(entries, shown.first, &Shop_Entry::id) == 0;
		if (isOver)
			shown.second->GetNode().Destroy();
		return isOver;
	});
	for (int i = 0; i < int(entries.size()); ++i)
	{
		const Shop_Entry& entry = entries[std::size_t(i)];
		// An unknown id gets an empty reference here, which is filled below. Known ids keep their
		// button.
		Ref<Shop_Entry_Button>& shown = entryButtons[entry.id];
		if (!shown)
			shown = Instantiate(entryTemplate, entryList).Get<Shop_Entry_Button>();
		// The map is sorted by id, so the order on screen has to be set from the list.
		shown->GetNode().SetIndex(i);
		shown->Show(entry);
	}
}

void Window_UI_Shop::ScrollTo(ShopItemType type)
{
	if (type == ShopItemType::None)
		return;
	// Fixed sections take precedence over cards. If neither has the type, the page stays where it
	// is.
	for (const auto& one : sections)
		if (one->shopItemType == int(type))
			return ScrollTo(one->GetNode());
	for (const auto& [place, one] : shelves)
		if (const Node card = one->TurnTo(type))
		{
			// The carousel stays at the card to which the player was led.
			isCarouselTouched = true;
			return ScrollTo(card);
		}
}

void Window_UI_Shop::ScrollTo(const Node& item) const
{
	const Node& content = goods->content;
	// Cards may just have been added or hidden, and the measurements below need their final
	// places.
	LayoutNow(content);
	const float top = content.ToWorld({0, content.Size().y * (1 - content.Pivot().y)}).y;
	const float distance = (top - item.WorldCorners()[1].y) / content.WorldScale().y;
	const float way = std::max(1.f, content.Size().y - goods->GetNode().Size().y);
	// Position 1 is the top and 0 the foot. With content 2000 high in a view of 800, the way is
	// 1200; an item 700 below the top, less 100 for the bars, gives 600 / 1200 and so a goal of
	// 0.5. The minimum of 1 for the way avoids a division by zero when everything fits.
	const float goal = 1 - std::clamp((distance - topBgHeight) / way, 0.f, 1.f);
	TweenTo(
		content, [scroll = goods] { return scroll->NormalizedPosition().y; },
		[scroll = goods](float position) { scroll->SetNormalizedPosition({0, position}); }, goal, scroll_seconds);
}

void Mediator_UI_Shop_Window::Show(std::string_view openedFrom, ShopItemType section)
{
	if (IsOpen())
	{
		// A window that was opened from the shop may lead back to it. Then all windows over the shop close.
		bool isAbove = false;
		// The exchange returns the value from before the current window, so the shop itself stays
		// and only what comes after it closes. For lobby, shop, A, B the answers are false, false,
		// true, true. This relies on the stack being walked from the bottom up.
		Get<Proxy_Current_Closable_Window_Stack>(facade).CloseWindows(
			[&](const Mediator_UI_Window& one) { return std::exchange(isAbove, isAbove || &one == this); });
		window->ShowGoods();
		return window->ScrollTo(section);
	}
	// Both are stored before the tab changes, because OpenTab reads the section. If the bar makes
	// the change wait, they wait along with it.
	storeOpenedSource = openedFrom;
	wantedSection = section;
	if (auto* bar = Find<Mediator_Navigation_Bar>(facade))
		bar->OnTabChanged(tab);
	else
		OpenTab();
}

void Mediator_UI_Shop_Window::OpenTab()
{
	// The bar calls this for the current tab too. An open shop must not register its proxy or
	// announce itself twice.
	if (IsOpen())
		return;
	// Registered before the notification, so that those who hear StoreOpened can already find it.
	facade.RegisterProxy(std::make_shared<Proxy_Shop_Opened_Meta>(facade));
	SendNotification(StoreOpened);
	// Done before the tab opens, so that a refresh finds the goods page in front, whichever page
	// was left open last time.
	window->ShowGoods();
	for (const auto& pack : window->packs)
	{
		pack->Forget();
		pack->SetSelected(false);
	}
	for (const auto& [place, cards] : window->shelves)
		cards->Forget();
	Tab_Window::OpenTab();
	// The shop slides in with the card to which the player is led.
	if (wantedSection != ShopItemType::None)
		for (const auto& [place, cards] : window->shelves)
			cards->TurnTo(wantedSection);
}

void Mediator_UI_Shop_Window::CloseTab()
{
	// Read before the base class closes the window. The bar also calls this on a change between
	// two other tabs, and StoreClosed must not be sent then.
	const bool wasOpen = IsOpen();
	Tab_Window::CloseTab();
	if (!wasOpen)
		return;
	// The entries lose their mark as new only on closing, and only if the events were seen, so the
	// marks stay visible during the visit.
	if (std::exchange(hasSeenEvents, false))
		for (const Shop_Entry& entry : Shop_Entries::All(facade))
			Shop_Entries::SetNew(entry.id, false);
	storeOpenedSource = regular_source;
	facade.RemoveProxy(Proxy_Shop_Opened_Meta::Name);
	SendNotification(StoreClosed);
	// A background change that has ended while the shop was open could not continue the story, so do it now.
	const auto* story = Find<Proxy_Ink_Story_State>(facade);
	const auto command = story && story->state().currentStateData ? story->state().currentStateData->cmdName() : "";
	if (command == VO_Fade_To_Bg_Cmd_Data::CmdName || command == VO_Pan_To_Bg_Cmd_Data::CmdName)
		SendNotification(Command_Validate_And_Continue_Story::TryToContinueStory, false);
}

void Mediator_UI_Shop_Window::Appear()
{
	SetStandsStill(false);
	// Windows that open from now on lie over the shop. The lobby must be visible until the shop has covered it, but
	// TellFullScreenShown hides it.
	TellFullScreenShown();
	if (const auto* lobby = Find<Mediator_Lobby_Window>(facade))
		lobby->Show();
	window->MoveToFront();
	window->closableWindow->SlideIn(
		[this] {
			// Repeated after the slide to hide the lobby, which was shown again for its duration.
			TellFullScreenShown();
			SetStandsStill(true);
			SendNotification(AnalyticsStoreOpened);
			// Cleared as it is used, so the next ordinary opening doesn't scroll to an old
			// section.
			window->ScrollTo(std::exchange(wantedSection, ShopItemType::None));
		},
		{0, -1});
}

void Mediator_UI_Shop_Window::Disappear()
{
	SetStandsStill(false);
	window->closableWindow->SlideOut([this] { SetStandsStill(true); }, {0, 1});
}

// Until the shop stands still, back presses don't close it, and the navigation bar doesn't change its tab.
void Mediator_UI_Shop_Window::SetStandsStill(bool standsStill) const
{
	auto& locks = Get<Mediator_Window_Synchronizer>(facade);
	standsStill ? locks.UnLockMediator_UI_Window(*this) : locks.AddAndLock(*this);
	// Last, because the bar may open the shop anew.
	if (auto* bar = Find<Mediator_Navigation_Bar>(facade))
		bar->SetIsFinishOpenShop(standsStill);
}

void Mediator_UI_Shop_Window::OnEventsShown()
{
	hasSeenEvents = true;
	// The events were not filled while the goods were in front, so they have to be filled now.
	Refresh();
}

void Mediator_UI_Shop_Window::Refresh()
{
	const auto showCards = [this](Shop_Place place) {
		window->shelves.at(place)->Show(Shop_Cards::At(place, facade), OfferWindow::Shop);
	};
	if (window->ShowsGoods())
	{
		RefreshPacks();
		std::ranges::for_each(goods_places, showCards);
	}
	else
	{
		showCards(Shop_Place::Events);
		window->ShowEntries(Shop_Entries::All(facade));
	}
}

void Mediator_UI_Shop_Window::RefreshPacks() const
{
	bool isAnyForSale = false;
	for (const auto& card : window->packs)
	{
		auto pack = Get<Proxy_Purchase_Executors>(facade).GetExecutorForSkuOrNull(card->bundleId, true);
		// A pack without an executor keeps its card as it is and doesn't count as being for sale.
		if (!pack)
			continue;
		pack->dravoRecommendationsOfferWindow = OfferWindow::Shop;
		// A multiplier of 2 makes the pack an offer, and so do diamonds from the piggy bank at a
		// multiplier of 1. With neither, it is a plain product.
		const bool isMoreThanUsual = pack->multiplier > 1 || Proxy_Piggy_Bank::GetDiamondsWith(*pack) > 0;
		pack->dravoRecommendationsOfferType = isMoreThanUsual ? OfferType::Offer : OfferType::Product;
		pack->source = regular_source;
		card->Show(*pack);
		// Read after Show, so that the card's state after this refresh counts. One active card is
		// enough to show the packs instead of noStore.
		isAnyForSale |= card->GetNode().IsActive();
	}
	window->packSections.SetActive(isAnyForSale);
	window->noStore.SetActive(!isAnyForSale);
}

void Mediator_UI_Shop_Window::FocusProduct(std::string_view sku) const
{
	const auto pack = window->FindPack(sku);
	// An unknown product leaves the selection and the scroll position alone and only logs a
	// warning.
	if (!pack)
		return Logger_Orvane::LogWarning(Format("Product {0} does not exists in shop", sku));
	pack->SetSelected(true);
	window->ScrollTo(pack->GetNode());
}
