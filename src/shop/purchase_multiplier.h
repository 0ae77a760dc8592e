#pragma once

#include "accounts/game_state.h"
#include "core/config/ab_tests.h"
#include "core/storage/storage_file.h"

// For some new players, each product of the shop gives several times as much, until they have bought it once.

struct VO_Purchase_Multiplier
{
	int currentMultiplier = 1;
	Stored_Date multiplierActivated;

	static void Fields(auto&& field, auto& record)
	{
		field("currentMultiplier", record.currentMultiplier);
		field("_multiplierActivatedTicks", record.multiplierActivated);
	}
};

// Chooses these players and their multiplier.
class Test_First_Purchase_Amount_Multiplier_Ab : public ABTest
{
public:
	explicit Test_First_Purchase_Amount_Multiplier_Ab(Facade& facade);
	const int multiplier;
};

class Proxy_Purchase_Multiplier : public Proxy_Storage_File<VO_Purchase_Multiplier>, public New_With_Each_State
{
public:
	static constexpr char Name[] = "Proxy_Purchase_Multiplier";
	explicit Proxy_Purchase_Multiplier(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "prchsmltplr"}) {}

	// When the lobby is loaded.
	void Initialize();
	int GetItemMultiplier(std::string_view sku) const;

private:
	void SetMultiplier(int multiplier);
};
