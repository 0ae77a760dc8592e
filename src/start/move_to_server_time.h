#pragma once

#include "core/facade.h"

// Old versions of the game stored dates by the phone's clock, which the player can change. The first start of a newer
// one moves them to the server's clock. Execute lists the dates of all features.
class Command_Migrate_To_Server_Time : public Command<>
{
public:
	static constexpr Topic<> MigrateToServerTime{"MigrateToServerTime"};
	explicit Command_Migrate_To_Server_Time(Facade& facade) : Command(MigrateToServerTime, facade) {}

	void Execute() override;
};

// A new player has no such dates yet, so nothing is moved.
void MigrateToServerTimeIfNeeded(const Facade& facade);
