/*
 * Shows the never-ending sale to the player: an icon in the lobby, a promo, the main window with
 * the next packs, an info window and a closing one. The packs live in Proxy_Neverending_Sale, and
 * the main window lays them out on a fixed set of cards that it reuses. A press on the first card
 * buys the pack, and the cards move up once Given_Items::Collected arrives and the pack is gone
 * from the proxy. Until that animation ends, isMoving holds back presses, price updates and the
 * message that the sale is over.
 */
#include "offers/neverending_sale_windows.h"

#include "assets/localization.h"
#include "lobby/loading/lobby_reload.h"
#include "lobby/promotions/promotion.h"
#include "offers/neverending_sale.h"
#include "player/playthrough_profile.h"
#include "shop/offer_action.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"
#include "ui/messages/tooltip.h"
#include "ui/widgets/list_rows.h"
#include "wallet/reward_items.h"

static const Component_Class<NesCard> card;
static const Window_Class<Window_UI_Nes_Main, Mediator_UI_Nes_Main_Window> mainWindow;
static const Window_Class<Window_UI_Nes_Promo, Mediator_UI_Nes_Promo_Window> promo;
static const Window_Class<Window_UI_Nes_Info, Mediator_UI_Nes_Info_Window> info;
static const Window_Class<Window_UI_Nes_Completion, Mediator_UI_Nes_Completion_Window> completion;
static const End_With_Lobby end({Mediator_UI_Nes_Promo_Window::Name});

namespace
{
constexpr char result_view[] = "Sale_UI_Purchase_Completed_Window_Never_Ending";

// The postscripts on the cards, in turn.
constexpr const char* postscripts[] = {"#nes_ps_1", "#nes_ps_2", "#nes_ps_3"};

// The status is refreshed first, because IsOnOffer is asked right after it. The promo marks the
// broadcast id as viewed when it opens, so the same sale doesn't announce itself again.
const After_Prices step("neverending_sale", [](Facade& facade, Lobby_Source) -> Task<> {
	auto& sale = Get<Proxy_Neverending_Sale>(facade);
	sale.RefreshNeverendingSaleStatus();
	if (sale.IsOnOffer() &&
		!Get<Proxy_Player_Playthrough_Progress>(facade).IsPromoWindowViewed(sale.data.neverendingSaleBroadcastId))
		OpenWindowInTurn<Mediator_UI_Nes_Promo_Window>(facade);
	co_return;
});

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& sale = Get<Proxy_Neverending_Sale>(facade);
	if (!sale.IsOnOffer())
		return {};
	return {{
		.id = "Mediator_UI_Nes_Button",
		.picture = "offers/letter",
		.open =
			[&facade] {
				OpenWindow<Mediator_UI_Nes_Main_Window>(facade);
				facade.SendNotification(Proxy_Neverending_Sale::IconClicked);
			},
		.start = sale.data.startDate,
		.end = sale.GetEnd(),
	}};
});

const Purchase_Result result({.view = result_view, .products = {&neverending_sale_product}});
}

void NesCard::Parts(View_Parts& parts)
{
	parts("postscript", postscript);
	parts("items", items);
	parts("itemTemplate", itemTemplate);
	parts("isFree", isFree);
	parts("availableButton", availableButton);
	parts("lockedButton", lockedButton);
	parts("lockedButtonText", lockedButtonText);
	parts("lockSpine", lockSpine);
	parts("shadow", shadow);
	// Looks up onPressed at the moment of the press, so the mediator can set it after the parts
	// are bound. It has to be set by then, since calling an empty std::function throws.
	parts.Call("OnButtonClick", [this] { onPressed(); });
}

void NesCard::Show(const VO_Neverending_Sale_Pack& pack, bool isLocked) const
{
	Facade& facade = Facade::GetInstance();
	const auto& sale = Get<Proxy_Neverending_Sale>(facade);
	// The remainder keeps the index inside the array however far the sale goes: pack 4 gets 4 % 3
	// = 1, which is "#nes_ps_2".
	postscript->ShowKey(postscripts[std::size_t(pack.imageId) % std::size(postscripts)]);
	isFree.SetActive(pack.isFree());
	ShowPrice(pack);
	ShowRows<Reward_Tile>(items, itemTemplate, sale.GetExecutor_Purchase(pack).GetItems(),
		[&facade](const Reward_Tile& tile, const VO_Purchase_Item& item) {
			ShowItem(tile, item);
			// The handler runs long after this loop, so it keeps its own copies of the node and
			// the type instead of the references to tile and item.
			tile.GetNode().GetDown<Button>(true).OnTap([&facade, node = tile.GetNode(), type = item.type] {
				facade.SendNotification(
					Mediator_Text_Tooltip_Panel::ShowTextPopupTooltip, VO_Text_Tooltip{{NameOf(type)}, node});
			});
		});
	lockSpine.Reset();
	availableButton->GetNode().SetActive(!isLocked);
	// Unlock leaves these two parts transparent and inactive. The card is used again for a later
	// pack, so their alpha has to be put back as well.
	for (const Node& part : {lockedButton, shadow})
	{
		part.SetActive(isLocked);
		part.SetAlpha(1);
	}
}

// Writes the price on both the open and the locked button, so that Unlock needn't know the pack.
// It leaves the lock alone, which lets Renew update prices on cards already shown.
void NesCard::ShowPrice(const VO_Neverending_Sale_Pack& pack) const
{
	const Facade& facade = Facade::GetInstance();
	const std::string price =
		pack.isFree() ? ToLocalized("#nes_free", facade) : Get<Proxy_Neverending_Sale>(facade).GetPriceText(pack);
	availableButton->price.SetText(price);
	lockedButtonText.SetText(price);
}

void NesCard::ShakeLock()
{
	constexpr double seconds = 0.8;
	if (shaking.IsPlaying())
		return;
	lockSpine.Play("idle", false);
	// This sequence does nothing but wait. It serves as a timer that makes further presses within
	// 0.8 seconds go unanswered.
	shaking = Sequence(lockSpine).AppendWait(seconds);
}

// Takes 0.9 seconds for the lock and 0.3 for the fade, 1.2 in all. The open button is switched on
// before the fade, so it is already there when the locked one vanishes.
Sequence NesCard::Unlock() const
{
	constexpr double opening = 0.9;
	constexpr double fading = 0.3;
	Sequence unlocking(GetNode());
	unlocking.AppendCall([lock = lockSpine] { lock.Play("lock_op", false); })
		.AppendWait(opening)
		.AppendCall([button = availableButton->GetNode()] { button.SetActive(true); })
		.Append(FadeTo(lockedButton, 0, fading))
		.Join(FadeTo(shadow, 0, fading))
		.AppendCall([button = lockedButton, shadow = shadow] {
			button.SetActive(false);
			shadow.SetActive(false);
		});
	return unlocking;
}

void Window_UI_Nes_Main::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("countdown", countdown);
	parts("card", cards);
	// The view lists the lowest card first, because it lies behind the others.
	std::ranges::reverse(cards);
	parts("timerArrow", timerArrow);
	parts("envelope", envelope);
	parts("envelopeZBack", envelopeZBack);
	parts("envelopeTopClosed", envelopeTopClosed);
	parts("envelopeTopOpened", envelopeTopOpened);
	parts("envelopeOutToPoint", envelopeOutToPoint);
	parts("envelopeInFromPoint", envelopeInFromPoint);
	parts.Call("OnEnvelopeClick", [] { OpenWindow<Mediator_UI_Nes_Info_Window>(Facade::GetInstance()); });
}

Mediator_UI_Nes_Main_Window::Mediator_UI_Nes_Main_Window(Window_UI_Nes_Main& window, Facade& facade)
	: Screen_Mediator(window, facade)
{
	for (const auto& card : window.cards)
	{
		// Read before anything has moved, so these are the resting places from the view. Later
		// code uses the number of slots as the number of cards.
		slots.push_back({card->GetNode().AnchoredPosition(), card->GetNode().Scale()});
		// Compares with the front card at the time of the press, not with an index, because MoveOn
		// rotates the list and another card becomes the first.
		card->onPressed = [this, card] {
			if (!isMoving)
				card == _window->cards.front() ? TakeFirst() : card->ShakeLock();
		};
	}
	// The items may have come from elsewhere, so MoveOn checks for itself whether the first pack
	// is gone.
	Hear(Given_Items::Collected, [this] { MoveOn(); });
	// TellWhenOver stays silent while another window is on top, so a change of the stack gives it
	// another chance.
	Hear({Proxy_Neverending_Sale::NeverendingSaleTimeIsOut,
			 Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged},
		[this] { TellWhenOver(); });
}

void Mediator_UI_Nes_Main_Window::Show()
{
	const auto& sale = Get<Proxy_Neverending_Sale>(facade);
	if (!sale.IsOnOffer())
		return;
	ShowCards();
	_window->countdown->Start(sale.GetEnd());
	Open();
}

void Mediator_UI_Nes_Main_Window::Renew()
{
	_window->timerArrow.SetRotation(_window->timerArrow.Rotation() - 45);
	const auto& packs = Get<Proxy_Neverending_Sale>(facade).GetPacks();
	// A pack that was taken stays on its card until the others move up.
	if (isMoving || packs.empty() || packs.front().imageId != firstPack)
		return;
	// Near the end of the sale there may be fewer packs than cards.
	for (std::size_t i = 0; i < std::min(packs.size(), slots.size()); ++i)
		_window->cards[i]->ShowPrice(packs[i]);
}

void Mediator_UI_Nes_Main_Window::Close(std::function<void()> onComplete)
{
	// Otherwise isMoving is cleared by the last step of this sequence. Left set after the kill, it
	// would block presses and MoveOn when the window is shown again.
	sequence.Kill();
	isMoving = false;
	Screen_Mediator::Close(std::move(onComplete));
}

void Mediator_UI_Nes_Main_Window::ShowCards()
{
	PutEnvelope({});
	const auto& packs = Get<Proxy_Neverending_Sale>(facade).GetPacks();
	for (std::size_t i = 0; i < slots.size(); ++i)
	{
		const Node card = _window->cards[i]->GetNode();
		card.SetActive(i < packs.size());
		card.SetAnchoredPosition(slots[i].position);
		card.SetScale(slots[i].scale);
		// With three cards the indices are 3, 2 and 1, so the first card lies on top.
		// PutIntoEnvelope gives the new card index 1 too.
		card.SetIndex(int(slots.size() - i));
		if (i < packs.size())
			_window->cards[i]->Show(packs[i], i > 0);
	}
	FirstIsSeen();
}

void Mediator_UI_Nes_Main_Window::FirstIsSeen()
{
	const auto& sale = Get<Proxy_Neverending_Sale>(facade);
	if (sale.GetPacks().empty())
		return;
	const VO_Neverending_Sale_Pack& pack = sale.GetPacks().front();
	// TakeFirst, MoveOn and Renew compare this number with the front of the proxy's list to learn
	// whether the card still shows the current pack.
	firstPack = pack.imageId;
	if (!pack.isFree())
		SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{sale.GetExecutor_Purchase(pack), ActionType::View});
}

void Mediator_UI_Nes_Main_Window::TakeFirst()
{
	auto& sale = Get<Proxy_Neverending_Sale>(facade);
	// The pack may be gone already, because a purchase was delivered late.
	if (!sale.IsOnOffer() || sale.GetPacks().front().imageId != firstPack)
		return;
	// Read before buying, because afterwards the front of the list may be another pack.
	const auto items = sale.GetExecutor_Purchase(sale.GetPacks().front()).GetItems();
	if (sale.TryBuyingNextPack())
		ShowGivenItems(items, facade, {}, result_view);
}

void Mediator_UI_Nes_Main_Window::MoveOn()
{
	const auto& packs = Get<Proxy_Neverending_Sale>(facade).GetPacks();
	// The player may have paid for a pack of an earlier sale.
	const bool isTaken = packs.empty() || packs.front().imageId != firstPack;
	// The exchange must stay last. If it ran before the other checks, a call that returns early
	// would set isMoving with no animation to clear it.
	if (!isTaken || !_window->GetNode().IsActive() || std::exchange(isMoving, true))
		return;
	auto& cards = _window->cards;
	// Cards A, B, C become B, C, A. B and C move to the first two slots, and A is reused for the
	// pack from the envelope.
	std::ranges::rotate(cards, cards.begin() + 1);
	sequence = Sequence(_window->GetNode());
	sequence.Unscaled();
	// The taken card shrinks from 0.2 to 0.6 seconds, then the others move up until 1.1. The steps
	// from TakeOutNext follow after that.
	sequence.Insert(0.2, ScaleTo(cards.back()->GetNode(), 0, 0.4).SetEase(Ease::in_back));
	for (std::size_t i = 0; i + 1 < cards.size(); ++i)
		sequence.Insert(0.6, MoveTo(cards[i]->GetNode(), slots[i].position, 0.5))
			.Insert(0.6, ScaleTo(cards[i]->GetNode(), slots[i].scale, 0.5));
	TakeOutNext();
	sequence.Append(cards.front()->Unlock()).AppendCall([this] {
		// Cleared before TellWhenOver, which does nothing while cards move. This call makes up for
		// a sale that ran out during the animation.
		isMoving = false;
		FirstIsSeen();
		TellWhenOver();
	});
}

// The envelope opens, lets the next card out and leaves. Then another envelope comes.
void Mediator_UI_Nes_Main_Window::TakeOutNext()
{
	const Ref<NesCard>& next = _window->cards.back();
	const auto moveEnvelope = [this](Vec2 position) {
		sequence.Append(MoveTo(_window->envelope, position, 0.3)).Join(MoveTo(_window->envelopeZBack, position, 0.3));
	};
	// Runs as a step of the sequence, not at once, because this same card is still seen shrinking
	// when the sequence starts.
	sequence.AppendCall([this, next] { PutIntoEnvelope(*next); })
		.Append(ScaleTo(_window->envelopeTopClosed, {1, 0}, 0.2).SetEase(Ease::in_quad))
		.Append(ScaleTo(_window->envelopeTopOpened, 1, 0.2))
		.Append(MoveTo(next->GetNode(), slots.back().position, 0.5))
		.Join(FadeTo(next->shadow, 1, 0.5).SetEase(Ease::in_expo));
	moveEnvelope(_window->envelopeOutToPoint.AnchoredPosition());
	sequence.AppendCall([this] { PutEnvelope(_window->envelopeInFromPoint.AnchoredPosition()); });
	moveEnvelope({});
}

// Shows the next pack on the card of the one that was taken, behind the others.
void Mediator_UI_Nes_Main_Window::PutIntoEnvelope(const NesCard& card) const
{
	const auto& packs = Get<Proxy_Neverending_Sale>(facade).GetPacks();
	// The taken pack has left the list by now, so with three slots the new card shows packs[2].
	// With only two packs left it stays hidden.
	card.GetNode().SetActive(packs.size() >= slots.size());
	if (packs.size() >= slots.size())
		card.Show(packs[slots.size() - 1], true);
	// After Show, which sets the alpha to 1. TakeOutNext fades the shadow in as the card comes
	// out.
	card.shadow.SetAlpha(0);
	card.GetNode().SetIndex(1);
	// MoveOn has shrunk this card to nothing.
	card.GetNode().SetScale(slots.back().scale);
	// Below the edge.
	card.GetNode().SetAnchoredPosition({0, -80});
}

// Shows the envelope closed.
void Mediator_UI_Nes_Main_Window::PutEnvelope(Vec2 position) const
{
	_window->envelope.SetAnchoredPosition(position);
	_window->envelopeZBack.SetAnchoredPosition(position);
	// The flattened open flap is where TakeOutNext starts: it folds the closed one to zero height,
	// then raises this one.
	_window->envelopeTopClosed.SetScale(1);
	_window->envelopeTopOpened.SetScale({1, 0});
}

// Tells the player that the sale is over, but not while another window lies over this one.
void Mediator_UI_Nes_Main_Window::TellWhenOver() const
{
	if (!isMoving && !Get<Proxy_Neverending_Sale>(facade).IsActive() &&
		Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(*this))
		OpenWindow<Mediator_UI_Nes_Completion_Window>(facade);
}

void Window_UI_Nes_Promo::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("spine", spine);
	parts.Call("OnButtonClick", [this] { mediator->OnButtonClick(); });
}

void Mediator_UI_Nes_Promo_Window::Show()
{
	const auto& sale = Get<Proxy_Neverending_Sale>(facade);
	if (!sale.IsOnOffer())
		return;
	Get<Proxy_Player_Playthrough_Progress>(facade).SetPromoWindowViewed(sale.data.neverendingSaleBroadcastId);
	_window->spine.Play("opening", false);
	_window->spine.Queue("loop", true);
	Open();
}

void Mediator_UI_Nes_Promo_Window::Close(std::function<void()> onComplete)
{
	SendNotification(NeverendingSalePromoWindowClosed);
	Window_Mediator::Close(std::move(onComplete));
}

void Mediator_UI_Nes_Promo_Window::OnButtonClick()
{
	Close({});
	OpenWindow<Mediator_UI_Nes_Main_Window>(facade);
}

void Window_UI_Nes_Info::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("countdown", countdown);
}

void Mediator_UI_Nes_Info_Window::Show()
{
	// Closes by itself when the countdown ends, whereas the main window waits for the proxy's
	// notification.
	_window->countdown->Start(Get<Proxy_Neverending_Sale>(facade).GetEnd(), [this] { Close({}); });
	Open();
}

void Window_UI_Nes_Completion::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("spine", spine);
}

void Mediator_UI_Nes_Completion_Window::Show()
{
	// The back key takes this window off the stack before it closes, so the sale's window asks for it once more.
	if (_window->GetNode().IsActive())
		return;
	// Close shrinks the figure to zero, so it has to be restored for another showing.
	_window->spine.SetScale(1);
	_window->spine.Play("closing", false);
	_window->spine.Queue("loop_final", true);
	Open();
}

void Mediator_UI_Nes_Completion_Window::Close(std::function<void()> onComplete)
{
	ScaleTo(_window->spine, 0, 0.15).Unscaled();
	// The main window goes first. If it were left on top of the stack with the sale over,
	// TellWhenOver would open this window again.
	CloseWindows(facade, {Mediator_UI_Nes_Main_Window::Name});
	Window_Mediator::Close(std::move(onComplete));
}
