/*
 * Decides whether a player gets the banner at all, then keeps one flag that says whether it would
 * be on screen. The command registers the proxy only for a player who qualifies; registering it
 * brings in the mediator, whose handlers set the proxy's flag. A first purchase removes the proxy,
 * and the mediator leaves with it.
 */
#include "story/scene/ad_banner.h"

#include "broadcasts/broadcasts.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "net/config_server.h"
#include "platform/data/text.h"
#include "player/playthrough_profile.h"
#include "story/choices/random_reward.h"
#include "story/scene/story_menus.h"

static const Made_At_Start<Command_Initialize_Ad_Banner> initialize;

namespace
{
struct Config_Ad_Banner
{
	std::vector<std::string> countries;

	static void Fields(auto&& field, auto& config) { field("countries", config.countries); }
};

bool IsMeant(const std::string& country, const Facade& facade)
{
	const auto isNamed = [&country](const std::string& name) { return EqualsIgnoreCase(name, country); };
	return std::ranges::any_of(Get<Proxy_Broadcasts>(facade).GetPersonalizedBroadcasts(Names_Broadcast::AdBannerConfig),
		[&](const Broadcast_Vopa_Dto_Client_Side& broadcast) {
			// A payload that can't be parsed counts as naming no country, and the search goes on
			// with the next broadcast.
			const auto config = Extensions_Broadcasts::TryParsePayload<Config_Ad_Banner>(broadcast);
			return config && std::ranges::any_of(config->countries, isNamed);
		});
}
}

void Proxy_Ad_Banner::OnRegister()
{
	facade.RegisterMediator(std::make_shared<Mediator_Ad_Banner>(facade));
}

void Proxy_Ad_Banner::OnRemove()
{
	// The mediator's handlers fetch the proxy on each call, so it must not stay registered without
	// it.
	facade.RemoveMediator(Mediator_Ad_Banner::Name);
}

Mediator_Ad_Banner::Mediator_Ad_Banner(Facade& facade) : Mediator(Name, facade)
{
	Hear(Proxy_Ad_Banner::ShowAdBanner, [this] {
		if (!AreAnyTopScreenUIVisible())
			Get<Proxy_Ad_Banner>(this->facade).isShown = true;
	});
	// ShowAdBanner leaves the flag alone when the edge is taken. This sets it either way, so it
	// can also bring back a banner that HideAdBanner took away.
	Hear(Proxy_Ad_Banner::RefreshAdBannerVisibility,
		[this] { Get<Proxy_Ad_Banner>(this->facade).isShown = !AreAnyTopScreenUIVisible(); });
	Hear(Proxy_Ad_Banner::HideAdBanner, [this] { Get<Proxy_Ad_Banner>(this->facade).isShown = false; });
	// There are none for those who pay.
	Hear(Proxy_Player_Playthrough_Progress::FirstPurchase, [&facade] { facade.RemoveProxy(Proxy_Ad_Banner::Name); });
}

bool Mediator_Ad_Banner::AreAnyTopScreenUIVisible() const
{
	// Each of these three may be missing, which counts as not visible.
	const auto* bar = Find<Mediator_Story_Top_Menu_Panel>(facade);
	const auto* menus = Find<Mediator_Story_Menu_Hiding>(facade);
	const auto* reward = Find<Mediator_Random_Reward_Animation_Window>(facade);
	return (bar && bar->diamondsVisible) || (menus && menus->isVisible()) ||
		   (reward && reward->panel()->isAnimationRunning) ||
		   Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow();
}

void Command_Initialize_Ad_Banner::Execute()
{
	if (Get<Proxy_Player_Playthrough_Progress>(facade).HasBoughtSomething())
		return;
	// The remote value is read only when no broadcast names the country. A missing value counts as
	// false.
	if (IsMeant(Get<Proxy_Config_Server_Data>(facade).GetCountryCode(), facade) ||
		Get<Mediator_Firebase_Controller>(facade).GetBoolFromRemoteConfig("banner_enabled").value_or(false))
		facade.RegisterProxy(std::make_shared<Proxy_Ad_Banner>(facade));
}
