#pragma once

#include "core/facade.h"

// Starts what lives as long as the game runs: the services outside of it and the clock that ticks every second. Later
// runs of the start-up find them running.
class Command_Initialize_Services : public Command_Simple
{
public:
	static constexpr char InitializeServices[] = "InitializeServices";
	static constexpr char OnServicesInitialized[] = "OnServicesInitialized";
	explicit Command_Initialize_Services(Facade& facade) : Command_Simple(InitializeServices, facade) {}

	void Execute(const Notification&) override;

private:
	bool servicesInitialized = false;
};
