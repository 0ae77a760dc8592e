/*
 * Runs the window that offers the hour pass, the one that asks again after a refusal, and the
 * promotion of the day pass. Refusing the offer opens the second window, which either leads back
 * to the offer or reports the final rejection. The windows change no pass themselves: they send
 * topics to Proxy_Book_Pass, and its topics close the offer and the promotion.
 */
#include "passes/pass_windows.h"

#include "passes/hour_and_day_pass.h"
#include "shop/offer_action.h"

namespace
{
using Type = VO_Book_Pass_Storage::Type;

const Window_Class<Window_UI_Hourly_Pass_Info, Mediator_UI_Hourly_Pass_Info_Window> infoClass;
const Window_Class<Window_UI_Hourly_Pass_Confirm, Mediator_UI_Hourly_Pass_Confirm_Window> confirmClass;
const Window_Class<Window_UI_Daily_Pass_Promo, Mediator_UI_Daily_Pass_Promo_Window> promoClass;
}

void Window_UI_Hourly_Pass_Info::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("passButton", passButton);
	parts.Call("OnAccept", [this] { mediator->OnAccept(); });
	parts.Call("OnReject", [this] { mediator->OnReject(); });
}

Mediator_UI_Hourly_Pass_Info_Window::Mediator_UI_Hourly_Pass_Info_Window(
	Window_UI_Hourly_Pass_Info& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Proxy_Book_Pass::CloseHourPassInfoWindow, [this] { Close({}); });
}

void Mediator_UI_Hourly_Pass_Info_Window::Show(const std::string& bookId)
{
	const auto& pass = Get<Proxy_Book_Pass>(facade);
	// Set before Open, because Renew and both answers use it.
	_bookId = bookId;
	// The purchase is empty when the current terms have no sku.
	SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
		VO_Dravo_Recommendations_Offer_Action{
			pass.CreateExecutor_PurchaseOrNull(Type::Hour, bookId), ActionType::View});
	Open();
}

void Mediator_UI_Hourly_Pass_Info_Window::Renew()
{
	_window->passButton->price.SetText(Get<Proxy_Book_Pass>(facade).GetLocalizedPrice(Type::Hour));
	// Another pass for the book may arrive late.
	if (Get<Proxy_Book_Passes_Storage>(facade).PassIsActiveFor(_bookId))
		Close({});
}

// The window stays open until the player has the pass.
void Mediator_UI_Hourly_Pass_Info_Window::OnAccept() const
{
	SendNotification(Proxy_Book_Pass::BuyHourPass, _bookId);
}

void Mediator_UI_Hourly_Pass_Info_Window::OnReject()
{
	// Nothing is recorded yet. Only a refusal in the confirming window sends OnHourPassRejected,
	// so the player can still return to the offer.
	if (auto* confirm = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Hourly_Pass_Confirm_Window>(facade))
		confirm->Show(_bookId);
	Close({});
}

void Window_UI_Hourly_Pass_Confirm::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnAccept", [this] { mediator->OnAccept(); });
	parts.Call("OnReject", [this] { mediator->OnReject(); });
}

void Mediator_UI_Hourly_Pass_Confirm_Window::Show(const std::string& bookId)
{
	_bookId = bookId;
	Open();
}

void Mediator_UI_Hourly_Pass_Confirm_Window::OnAccept()
{
	// Accepting here buys nothing; it brings the offer back for the same book.
	SendNotification(Proxy_Book_Pass::ShowHourPassInfoWindow, _bookId);
	Close({});
}

void Mediator_UI_Hourly_Pass_Confirm_Window::OnReject()
{
	// From here on, IsHourPassAvailableFor refuses this book for the current broadcast.
	SendNotification(Proxy_Book_Pass::OnHourPassRejected, _bookId);
	Close({});
}

Mediator_UI_Daily_Pass_Promo_Window::Mediator_UI_Daily_Pass_Promo_Window(
	Window_UI_Daily_Pass_Promo& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Proxy_Book_Pass::CloseDailyPassPromoWindow, [this] { Close({}); });
}

void Mediator_UI_Daily_Pass_Promo_Window::Renew()
{
	// Looks at the broadcast's time alone, so the promotion goes when the offer runs out or its
	// terms are gone.
	if (!Get<Proxy_Book_Pass>(facade).IsOfferAvailable())
		Close({});
}
