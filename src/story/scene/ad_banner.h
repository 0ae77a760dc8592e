#pragma once

#include "core/facade.h"

// Where an advert could lie along the upper edge of a story, for who has never bought anything. No network serves one
// here: the game only knows when there would be room for it.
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

// Nothing else may be at the upper edge.
class Mediator_Ad_Banner : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Ad_Banner";
	explicit Mediator_Ad_Banner(Facade& facade);

private:
	bool AreAnyTopScreenUIVisible() const;
};

// Before each chapter. The makers name the countries.
class Command_Initialize_Ad_Banner : public Command<>
{
public:
	static constexpr Topic<> InitializeAdBanner{"Command_Initialize_Ad_Banner"};
	explicit Command_Initialize_Ad_Banner(Facade& facade) : Command(InitializeAdBanner, facade) {}
	void Execute() override;
};
