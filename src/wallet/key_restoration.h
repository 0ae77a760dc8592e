#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"

struct VO_Keys_Restoration_Data
{
	bool isRestoring = false;
	// The beginning of the present period, by the server's clock.
	Stored_Date startedRestoringTime;

	// For the log.
	std::string ToString() const;

	static void Fields(auto&& field, auto& record)
	{
		field("isRestoring", record.isRestoring, in_snapshot);
		field("_ticks", record.startedRestoringTime, in_snapshot_as("kr_ticks"));
	}
};

// Keys come back with time, up to a few. While the player has less, each full period gives him one, also when the game
// was closed meanwhile.
class Proxy_Keys_Restoration : public Proxy_Storage_File<VO_Keys_Restoration_Data>, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Keys_Restoration";
	// The keys have begun to come back, or no longer do.
	static constexpr Topic<> DataChanged{"Proxy_Keys_RestorationDataChanged"};

	explicit Proxy_Keys_Restoration(Facade& facade)
		: Proxy_Storage_File(Name, facade, {.file = "krd", .encoded = false})
	{}

	// How long a key takes, as the makers say now.
	void RefreshVariablesWithFirebase();
	Time_Span GetTimeToRestoreKey() const;
	// With as many keys none comes back.
	int GetMaxAutoRenewalKeys() const;

	// Begins or ends it, as the number of keys asks for.
	void UpdateIsRestoring();
	// Gives the keys that are due. True when something has changed.
	bool CheckIfKeyRestored();
	void OnOneSecondHasPassed() override;

	const VO_Keys_Restoration_Data& restorationData() const { return data; }
	// Until the next key, rounded up to a second.
	Time_Span GetDisplayedRestorationTimeLeft() const;
	// As a part of the period.
	double CalculateRestorationTimeLeftNormalized(Time_Span timeLeft) const;

private:
	bool CanTell() const;
	int CalculateKeysToRestore(const Date& now) const;

	Time_Span _timeToRestore = std::chrono::hours(2);
};

class Command_Check_If_Keys_Restored : public Command<>
{
public:
	static constexpr Topic<> CheckIfKeysRestored{"CheckIfKeysRestored"};
	explicit Command_Check_If_Keys_Restored(Facade& facade) : Command(CheckIfKeysRestored, facade) {}

	void Execute() override { Get<Proxy_Keys_Restoration>(facade).OnOneSecondHasPassed(); }
};

// After each change of the wallet.
class Command_Launch_Keys_Restoration_Process : public Command<>
{
public:
	explicit Command_Launch_Keys_Restoration_Process(Facade& facade);

	void Execute() override { Get<Proxy_Keys_Restoration>(facade).UpdateIsRestoring(); }
};
