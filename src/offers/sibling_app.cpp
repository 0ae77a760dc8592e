/*
 * Advertises another game to players whose language it supports. After the lobby a step asks the
 * proxy whether an invitation is due and queues the window; the shop asks the same proxy whether
 * to add a row. Showing the window stores the date from which the next delay is counted, and both
 * the row's button and the window's confirm button end in OpenUrl.
 */
#include "offers/sibling_app.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/config/remote_config.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "net/environment.h"
#include "platform/app/device.h"
#include "player/playthrough_profile.h"
#include "shop/shop_places.h"

static const Made_At_Start<Proxy_Halvetta_Promo> promo;
static const Component_Class<Panel_UI_Halvetta_Promo_Shop> shopPanel;
static const Window_Class<Window_UI_Halvetta_Promo, Mediator_UI_Halvetta_Promo_Window> registered;

namespace
{
const After_Lobby step("halvetta_promo", [](Facade& facade, Lobby_Source) -> Task<> {
	if (Get<Proxy_Halvetta_Promo>(facade).IsTimeToShow())
		OpenWindowInTurn<Mediator_UI_Halvetta_Promo_Window>(facade);
	co_return;
});

const Shop_Cards row([](Facade& facade) -> std::vector<Shop_Card> {
	if (!Get<Proxy_Halvetta_Promo>(facade).IsForPlayer())
		return {};
	return {{.id = "halvetta_promo", .place = Shop_Place::Free, .view = "Panel_UI_Halvetta_Promo_Shop"}};
});
}

const std::optional<VO_Halvetta_Promo_Config>& Proxy_Halvetta_Promo::GetConfig()
{
	// The flag is set before reading, so absent or rejected settings count as read too and stay
	// none on later calls.
	if (std::exchange(isRead, true))
		return config;
	config =
		Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<std::optional<VO_Halvetta_Promo_Config>>(
			"halvetta_cross_promo");
	if (config && !Extensions_Broadcasts::IsSound({{config->storeLink.empty(), "Store link is not found"},
													  {config->languages.empty(), "Languages list is null or empty"}},
					  Name))
		config.reset();
	return config;
}

bool Proxy_Halvetta_Promo::IsForPlayer()
{
	// GetConfig must come first: it fills config, which the right-hand side dereferences.
	return GetConfig() &&
		   ContainsIgnoreCase(config->languages, Get<Proxy_Localization>(facade).GetCurrentLanguageCode());
}

bool Proxy_Halvetta_Promo::IsTimeToShow()
{
	// A new player isn't sent to another game.
	const Date last = std::max<Date>(
		data.halvettaPromoWindowLastSeenTime, Get<Proxy_Player_Playthrough_Progress>(facade).GetFirstOpenDate());
	// With a delay of 3 days and a last showing on the 1st at 10:00, the window is due after 10:00
	// on the 4th.
	return IsForPlayer() && last + Days(config->windowShowDelayDays) < Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

void Proxy_Halvetta_Promo::OnShown()
{
	// Stored whatever the player answers, so confirming and declining both restart the delay.
	data.halvettaPromoWindowLastSeenTime = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	Save();
}

void Proxy_Halvetta_Promo::OpenUrl()
{
	if (GetConfig())
		device::OpenAddress(Defines::AddressOf(config->storeLink));
}

void Panel_UI_Halvetta_Promo_Shop::Parts(View_Parts& parts)
{
	parts.Call("OnButtonClick", [] { Get<Proxy_Halvetta_Promo>(Facade::GetInstance()).OpenUrl(); });
}

void Window_UI_Halvetta_Promo::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts.Call("OnConfirmPressed", [this] { mediator->OnConfirmPressed(); });
}

void Mediator_UI_Halvetta_Promo_Window::Show()
{
	// Cleared for a repeated showing; a leftover true would suppress WindowDeclined in Close.
	confirmPressed = false;
	Open();
	Get<Proxy_Halvetta_Promo>(facade).OnShown();
	SendNotification(WindowShown);
}

void Mediator_UI_Halvetta_Promo_Window::OnConfirmPressed()
{
	// Must precede Close, which reads it.
	confirmPressed = true;
	Get<Proxy_Halvetta_Promo>(facade).OpenUrl();
	Close({});
	SendNotification(LinkOpened);
}

void Mediator_UI_Halvetta_Promo_Window::Close(std::function<void()> onComplete)
{
	Window_Mediator::Close(std::move(onComplete));
	if (!confirmPressed)
		SendNotification(WindowDeclined);
}
