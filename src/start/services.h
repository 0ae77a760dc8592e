#pragma once

#include "core/facade.h"

// Starts what lives as long as the game runs: the services outside of it and the clock that ticks every second. Later
// runs of the start-up find them running.
class Command_Initialize_Services : public Command<>
{
public:
	static constexpr Topic<> InitializeServices{"InitializeServices"};
	static constexpr Topic<> OnServicesInitialized{"OnServicesInitialized"};
	explicit Command_Initialize_Services(Facade& facade) : Command(InitializeServices, facade) {}

	void Execute() override;

private:
	bool servicesInitialized = false;
};
