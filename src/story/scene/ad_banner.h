#pragma once

#include "core/facade.h"

// The ad banner at the upper edge of a story, for players who have never bought anything. No ad network is connected:
// the game only tracks when there would be room for a banner.
class Proxy_Ad_Banner : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Ad_Banner";
	static constexpr Topic<> ShowAdBanner{"ShowAdBanner"};
	static constexpr Topic<> HideAdBanner{"HideAdBanner"};
	static constexpr Topic<> RefreshAdBannerVisibility{"RefreshAdBannerVisibility"};
	explicit Proxy_Ad_Banner(Facade& facade) : Proxy(Name, facade) {}

	void OnRegister() override;
	void OnRemove() override;

	bool isShown = false;
};

// Allows the banner only while nothing else is at the upper edge.
class Mediator_Ad_Banner : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Ad_Banner";
	explicit Mediator_Ad_Banner(Facade& facade);

private:
	bool AreAnyTopScreenUIVisible() const;
};

// Runs before each chapter. Broadcasts name the countries that get the banner; a remote value can enable it everywhere.
class Command_Initialize_Ad_Banner : public Command<>
{
public:
	static constexpr Topic<> InitializeAdBanner{"Command_Initialize_Ad_Banner"};
	explicit Command_Initialize_Ad_Banner(Facade& facade) : Command(InitializeAdBanner, facade) {}
	void Execute() override;
};
