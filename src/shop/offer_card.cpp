/*
 * Draws one offer and connects its buttons. Show gathers what is visible into one string and stops
 * if that equals the last one; otherwise it redraws the general parts and leaves those of the sale
 * to ShowOffer, which also reports the view. Bought cards are drawn but not reported.
 */
#include "shop/offer_card.h"

#include "platform/scene/view.h"
#include "shop/offer_action.h"
#include "shop/piggy_bank.h"
#include "shop/store_prices.h"
#include "ui/widgets/list_rows.h"
#include "wallet/reward_items.h"

static const Component_Class<Offer_Card> registered;

void Offer_Card::Parts(View_Parts& parts)
{
	parts("buyButton", buyButton);
	parts.Optional("openButton", openButton);
	parts.Optional("picture", picture);
	parts.Optional("title", title);
	parts.Optional("remark", remark);
	parts.Optional("discount", discount);
	parts.Optional("countdown", countdown);
	parts.Optional("rewards", rewards);
	parts.Optional("reward", reward);
	parts.Optional("piggyIcon", piggyIcon);
	parts.Optional("bought", bought);
}

bool Offer_Card::Show(const Shop_Card& card, OfferWindow place)
{
	// Whatever the card displays must be part of this string, or a change to it won't reach the
	// screen. The place and the open callback aren't in it, so a change in them alone redraws
	// nothing.
	std::string price, oldPrice, content = card.picture + card.title + card.remark + (card.isBought ? "+" : "");
	if (card.offer)
	{
		const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(Facade::GetInstance());
		price = prices.ApplyMultiplierAndReturnLocalizedPrice(card.offer->purchase.originalSku);
		oldPrice = prices.ApplyMultiplierAndReturnLocalizedPrice(card.offer->oldSku);
		content += json::WriteRecord(card.offer->purchase) + price + oldPrice + card.offer->discount +
				   std::to_string(card.offer->end.Ticks());
	}
	// After Forget there is no earlier string, so even an empty card counts as changed.
	if (shown == content)
		return false;
	shown = std::move(content);
	// A feature's own view contains most of this already.
	if (!card.picture.empty())
		picture.SetPicture(LoadPicture(card.picture));
	if (title)
		title->ShowKey(card.title);
	if (!card.remark.empty())
		remark.SetText(card.remark);
	// Each redraw adds a listener, so the old one must go first, or one tap would open the window
	// several times.
	openButton.RemoveListeners();
	openButton.OnTap([open = card.open, place] { open(place); });
	if (card.offer)
	{
		buyButton->price.SetText(price);
		buyButton->oldPrice.SetText(oldPrice);
		ShowOffer(card, place);
	}
	return true;
}

void Offer_Card::ShowOffer(const Shop_Card& card, OfferWindow place) const
{
	Facade& facade = Facade::GetInstance();
	const Offer& offer = *card.offer;
	Executor_Purchase purchase = offer.purchase;
	// Undefined keeps the window that the feature itself put into the purchase. The copy carries
	// the place to both the payment and the report.
	if (place != OfferWindow::Undefined)
		purchase.dravoRecommendationsOfferWindow = place;
	buyButton->GetNode().SetActive(true);
	buyButton->button.RemoveListeners();
	buyButton->button.OnTap(
		[&facade, purchase] { facade.SendNotification(Executor_Purchase::InitializePayment, purchase); });
	if (discount)
		discount.SetText(offer.discount);
	if (countdown)
	{
		const bool ends = offer.end != Date::Forever();
		countdown->Start(ends ? offer.end : Date());
		countdown->GetNode().SetActive(ends);
	}
	const int inBank = Proxy_Piggy_Bank::GetDiamondsWith(purchase);
	if (rewards)
	{
		// The bank's diamonds are added only to the copy for the tiles. The report adds them
		// itself, so 100 with 40 in the bank would become 180 there if it were given this copy.
		Executor_Purchase withBank = purchase;
		withBank.diamonds += inBank;
		ShowRows<Reward_Tile>(rewards, reward, withBank.GetItems(), ShowItem);
	}
	if (piggyIcon)
		piggyIcon.SetActive(inBank > 0 && purchase.product != piggy_bank_product);
	if (bought)
		bought.SetActive(card.isBought);
	if (!card.isBought)
		facade.SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{purchase, ActionType::View});
}
