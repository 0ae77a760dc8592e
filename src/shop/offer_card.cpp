#include "shop/offer_card.h"

#include "platform/scene/view.h"
#include "shop/offer_action.h"
#include "shop/pack_raises.h"
#include "shop/store_prices.h"
#include "ui/widgets/list_rows.h"
#include "wallet/piggy_bank.h"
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
}

void Offer_Card::Show(const Offer& offer, OfferWindow place) const
{
	Facade& facade = Facade::GetInstance();
	const auto& prices = Get<Proxy_Rec_Sys_Multiplier>(facade);
	Executor_Purchase purchase = offer.purchase;
	if (place != OfferWindow::Undefined)
		purchase.dravoRecommendationsOfferWindow = place;
	buyButton->price.SetText(prices.ApplyMultiplierAndReturnLocalizedPrice(purchase.originalSku));
	buyButton->oldPrice.SetText(
		offer.oldSku.empty() ? "" : prices.ApplyMultiplierAndReturnLocalizedPrice(offer.oldSku));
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
	const int inBank = Proxy_Piggy_Bank::GetDiamondsWith(purchase, facade);
	if (rewards)
	{
		// As many as he will get.
		Executor_Purchase raised = purchase;
		Pack_Raise::Apply(raised, facade);
		raised.diamonds += inBank;
		ShowRows<Reward_Tile>(rewards, reward, raised.GetItems(), ShowItem);
	}
	if (piggyIcon)
		piggyIcon.SetActive(inBank > 0 && purchase.product != piggy_bank_product);
	facade.SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
		VO_Dravo_Recommendations_Offer_Action{purchase, ActionType::View});
}

void Offer_Card::Show(const Shop_Card& card, OfferWindow place) const
{
	// A view of the feature has most of it itself.
	if (!card.picture.empty())
		picture.SetPicture(LoadPicture(card.picture));
	if (title)
		title->ShowKey(card.title);
	if (remark)
		remark->ShowKey(card.remark);
	openButton.RemoveListeners();
	openButton.OnTap([open = card.open, place] { open(place); });
	if (card.offer)
		Show(*card.offer, place);
}
