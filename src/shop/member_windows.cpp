/*
 * Sells the membership through a popup, a settings window, a story window, a shop card and an
 * entry in the shop. Throughout, index 0 is the week and index 1 the month; the index picks the
 * purchase record, whose sku leads to the store's price. Every purchase goes through BuyMembership
 * and every report of a view through ReportView. Both mediators that show prices redraw in Renew,
 * and their isOffered flag keeps repeated redraws from repeating the report.
 */
#include "shop/member_windows.h"

#include "assets/localization.h"
#include "net/environment.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "shop/instant_offer.h"
#include "shop/offer_action.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"

static const Component_Class<Perk_UI_Subscription> perk;
static const Component_Class<Widget_UI_Subscription> widget;
static const Component_Class<Member_Door> door;
static const Window_Class<Popup_UI_Subscription_Offer, Mediator_UI_Subscription_Offer_Popup> offer;
static const Window_Class<Window_UI_Subscription_Settings, Mediator_UI_Subscription_Settings_Window> settings;
static const Window_Class<Window_UI_Subscription_Plot, Mediator_UI_Subscription_Plot_Window> plot;
static const Window_Class<Window_UI_Subscription_Terms, Mediator_UI_Subscription_Terms> terms;
static const Window_Class<Window_UI_Subscription_UnableToSubscribe, Mediator_UI_Subscription_UnableToSubscribe> unable;

namespace
{
void OpenOffer(Facade& facade, OfferWindow from)
{
	// When the window can't be had, the tap does nothing.
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Subscription_Offer_Popup>(facade))
		window->Show(from);
}

// Serves both the shop and the offer made at a shortage, so one condition governs the card in
// both. The open callback passes on the place it is given, which lets the reports tell the two
// apart.
std::vector<Shop_Card> GetCards(Facade& facade)
{
	if (!Get<Proxy_Premium_Subscription>(facade).ShouldShowWidgets())
		return {};
	return {{
		.id = "membership",
		.place = Shop_Place::Foot,
		.section = ShopItemType::VIP,
		.view = "UISubscriptionShopWidget",
		.open = [&facade](OfferWindow place) { OpenOffer(facade, place); },
	}};
}
const Shop_Cards inShop(GetCards);
const Instant_Pack atShortage(PackType::Subscribe, GetCards);

const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	if (!Get<Proxy_Premium_Subscription>(facade).ShouldShowWidgets())
		return std::nullopt;
	return Shop_Entry{.id = "vipGift",
		.picture = "shop/opera_glasses",
		.title = "#member_title",
		.open = [&facade] { OpenOffer(facade, OfferWindow::Shop); },
		.priority = 1};
});

// Empty until the store has sent the price.
std::string GetPrice(int index)
{
	const Facade& facade = Facade::GetInstance();
	// Only the sku is read from this record, so the window can stay Undefined: nothing is bought
	// or reported with it.
	const std::string sku =
		Get<Proxy_Premium_Subscription>(facade).CreateExecutor_Purchase(OfferWindow::Undefined, index).originalSku;
	const Store_Product* product = FindProduct(sku, facade);
	return product ? product->price : "";
}

// As in "$4.99 a week".
std::string GetPriceText(int index)
{
	// Without a price the whole text stays empty, rather than a sentence with a gap in it.
	const std::string price = GetPrice(index);
	return price.empty() ? "" : Format(ToLocalized(index == 0 ? "#VIP_M_PT_W_D" : "#VIP_M_PT_M_D"), price);
}

std::string GetEnd()
{
	const Facade& facade = Facade::GetInstance();
	return Format(ToLocalized("#VIP_M_ED_D", facade), Get<Proxy_Premium_Subscription>(facade).GetDaysLeftLocalized());
}

// Reports both cards, because all places show both.
void ReportView(OfferWindow from, Facade& facade)
{
	const auto& subscription = Get<Proxy_Premium_Subscription>(facade);
	// Members are filtered out here, and callers rely on it: the Renew methods call this on each
	// redraw for a member.
	if (subscription.HasActiveSubscription())
		return;
	for (const int index : {0, 1})
		facade.SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{subscription.CreateExecutor_Purchase(from, index), ActionType::View});
}

void BuyMembership(OfferWindow from, int index, Facade& facade)
{
	// An empty price means that the store hasn't sent this product, so the player gets an
	// explanation instead of a payment that has nothing to charge for.
	if (GetPrice(index).empty())
		return OpenWindow<Mediator_UI_Subscription_UnableToSubscribe>(facade);
	Get<Proxy_Premium_Subscription>(facade).BuySubscription(from, index);
}
}

void Perk_UI_Subscription::Parts(View_Parts& parts)
{
	parts.Value("modifierType", modifierType);
	parts("perkValue", perkValue);
}

void Perk_UI_Subscription::Enabled()
{
	using Type = Proxy_Premium_Subscription::ModifierType;
	// Uses Find, so that a view enabled while there is no subscription proxy keeps the text it
	// already has.
	if (const auto* subscription = Find<Proxy_Premium_Subscription>(Facade::GetInstance()))
		perkValue.SetText(subscription->UpdateVipDescValue(Type(modifierType)));
}

void Widget_UI_Subscription::Parts(View_Parts& parts)
{
	parts("monthPrice", monthPrice);
	parts("weekPrice", weekPrice);
}

void Widget_UI_Subscription::Enabled()
{
	Facade& facade = Facade::GetInstance();
	// The price and report helpers below fetch this proxy without checking for it, so the check
	// has to come first.
	if (!facade.HasProxy(Proxy_Premium_Subscription::Name))
		return;
	monthPrice.SetText(GetPriceText(1));
	weekPrice.SetText(GetPriceText(0));
	// The same view is used in two places. Only its ancestors tell which one this is, and the
	// report needs to know.
	ReportView(GetNode().GetUp<Panel_Instant_Purchase_Offer>() ? OfferWindow::InstantOffer : OfferWindow::Shop, facade);
}

void Member_Door::Parts(View_Parts& parts)
{
	parts("memberButton", button);
	parts.Value("isInStory", isInStory);
}

void Member_Door::Created()
{
	button.OnTap([this] {
		if (isInStory)
			OpenWindow<Mediator_UI_Subscription_Plot_Window>(Facade::GetInstance());
		else
			OpenOffer(Facade::GetInstance(), OfferWindow::SubscriptionOfferPopup);
	});
}

void Member_Door::Update()
{
	// Outside a story, a member keeps the button even when the widgets are hidden, because the
	// popup also shows how long the membership lasts. In a story, ShouldShowWidgets alone decides.
	// Checked on each update, so the button follows a purchase or an expiry without any
	// notification.
	if (const auto* subscription = Find<Proxy_Premium_Subscription>(Facade::GetInstance()))
		button.SetActive(subscription->ShouldShowWidgets() || (!isInStory && subscription->HasActiveSubscription()));
}

void Popup_UI_Subscription_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("WeekCardPrice", WeekCardPrice);
	parts("MonthCardPrice", MonthCardPrice);
	parts("CardContent", CardContent);
	parts("CardActivated", CardActivated);
	parts("TimerText", TimerText);
	parts.Call("OnWeeklyPressed", [this] { mediator->Buy(0); });
	parts.Call("OnMonthlyPressed", [this] { mediator->Buy(1); });
	parts.Call("OnTermsPressed", [] { OpenWindow<Mediator_UI_Subscription_Terms>(Facade::GetInstance()); });
}

Mediator_UI_Subscription_Offer_Popup::Mediator_UI_Subscription_Offer_Popup(
	Popup_UI_Subscription_Offer& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// Closes the popup once the purchase has gone through, and does nothing if it isn't open at
	// that moment.
	Hear(Proxy_Premium_Subscription::OnSubscriptionActivated, WhileOpen([this] { Close({}); }));
}

void Mediator_UI_Subscription_Offer_Popup::Show(OfferWindow from)
{
	// Both fields are set before Open because Renew reads them: offerWindow names the place in the
	// report, and a cleared isOffered makes each Show count as a new view.
	offerWindow = from;
	isOffered = false;
	Open();
	Get<Proxy_Premium_Subscription>(facade).SetOfferViewed();
}

void Mediator_UI_Subscription_Offer_Popup::Renew()
{
	// The exchange below stores whether the player is being offered the membership and returns the
	// previous value. For a player who isn't a member, the first Renew finds false and reports,
	// and the next finds true and stays silent. A member resets it to false each time, so an
	// expiry leads to a new report.
	const bool isMember = Get<Proxy_Premium_Subscription>(facade).HasActiveSubscription();
	// Also reported when the membership has ended while the window is open.
	if (!std::exchange(isOffered, !isMember))
		ReportView(offerWindow, facade);
	_window->CardActivated.SetActive(isMember);
	_window->CardContent.SetActive(!isMember);
	_window->TimerText.SetText(GetEnd());
	_window->WeekCardPrice.SetText(GetPriceText(0));
	_window->MonthCardPrice.SetText(GetPriceText(1));
}

void Mediator_UI_Subscription_Offer_Popup::Buy(int index) const
{
	BuyMembership(offerWindow, index, facade);
}

void Window_UI_Subscription_Settings::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("weekCard", weekCard);
	parts("monthCard", monthCard);
	parts("WeekCardPrice", WeekCardPrice);
	parts("MonthCardPrice", MonthCardPrice);
	parts("BtnContentPanel", BtnContentPanel);
	parts("InSubscriptionPanel", InSubscriptionPanel);
	parts("SubscriptionTimer", SubscriptionTimer);
	parts.Call("OnBuyPressed", [this] { mediator->Buy(); });
	parts.Call("OnTermsPressed", [] { OpenWindow<Mediator_UI_Subscription_Terms>(Facade::GetInstance()); });
	parts.Call("OnPrivacyPressed", [] { device::OpenAddress(Defines::Environment().privacyPoliceURL); });
}

Mediator_UI_Subscription_Settings_Window::Mediator_UI_Subscription_Settings_Window(
	Window_UI_Subscription_Settings& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// Switching cards changes which one is compared with the player's membership, so the panels
	// must be redrawn at once.
	window.monthCard.OnChange([this](bool) { Renew(); });
}

void Mediator_UI_Subscription_Settings_Window::Show()
{
	const auto& subscription = Get<Proxy_Premium_Subscription>(facade);
	const std::string monthly = subscription.CreateExecutor_Purchase(OfferWindow::Settings, 1).originalSku;
	// The membership's name only has to contain the monthly sku. Anything else, including no
	// membership at all, starts on the weekly card.
	const bool isMonthly = subscription.GetSubscriptionName().find(monthly) != std::string::npos;
	(isMonthly ? _window->monthCard : _window->weekCard).SetOn(true);
	isOffered = false;
	Open();
}

void Mediator_UI_Subscription_Settings_Window::Renew()
{
	// These cards take the bare price, unlike the popup, which puts it into a sentence with the
	// period.
	_window->WeekCardPrice.SetText(GetPrice(0));
	_window->MonthCardPrice.SetText(GetPrice(1));
	_window->SubscriptionTimer.SetText(GetEnd());
	const auto& subscription = Get<Proxy_Premium_Subscription>(facade);
	if (!std::exchange(isOffered, !subscription.HasActiveSubscription()))
		ReportView(OfferWindow::Settings, facade);
	// Compares the chosen card, not just any membership. A player with the weekly one sees
	// InSubscriptionPanel on that card, but gets the buy button back on turning to the monthly
	// card.
	const std::string chosen = subscription.CreateExecutor_Purchase(OfferWindow::Settings, ChosenCard()).originalSku;
	const bool hasIt = subscription.GetSubscriptionName().find(chosen) != std::string::npos;
	_window->InSubscriptionPanel.SetActive(hasIt);
	_window->BtnContentPanel.SetActive(!hasIt);
}

void Mediator_UI_Subscription_Settings_Window::Buy() const
{
	// The card is read at the moment of the tap, so the purchase matches the toggle as the player
	// sees it.
	BuyMembership(OfferWindow::Settings, ChosenCard(), facade);
}

void Window_UI_Subscription_Plot::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnSubscriptionPressed", [this] { mediator->OpenSettings(); });
}

void Mediator_UI_Subscription_Plot_Window::OpenSettings()
{
	// Closes this window first, so that the settings replace it instead of lying on top of it.
	Close({});
	OpenWindow<Mediator_UI_Subscription_Settings_Window>(facade);
}

void Window_UI_Subscription_UnableToSubscribe::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnFanPagePressed", [] { device::OpenAddress(Defines::Environment().facebookFanPageURL); });
}
