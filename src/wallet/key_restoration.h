#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"

struct VO_Keys_Restoration_Data
{
	bool isRestoring = false;
	// When the waiting time for the next key began, by the server's clock.
	Stored_Date startedRestoringTime;

	// For the log.
	std::string ToString() const;

	static void Fields(auto&& field, auto& record)
	{
		field("isRestoring", record.isRestoring, in_snapshot);
		field("_ticks", record.startedRestoringTime, in_snapshot_as("kr_ticks"));
	}
};

// Gives the player keys as time passes, up to GetMaxAutoRenewalKeys(): one for each full GetTimeToRestoreKey(),
// including the time while the game was closed.
class Proxy_Keys_Restoration : public Proxy_Storage_File<VO_Keys_Restoration_Data>, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Keys_Restoration";
	// Sent when the restoration has begun or ended.
	static constexpr Topic<> DataChanged{"Proxy_Keys_RestorationDataChanged"};

	explicit Proxy_Keys_Restoration(Facade& facade)
		: Proxy_Storage_File(Name, facade, {.file = "krd", .encoded = false})
	{}

	// Reads from the remote config how long a key takes to come back.
	void RefreshVariablesWithFirebase();
	Time_Span GetTimeToRestoreKey() const;
	// A player who has this many keys gets none back.
	int GetMaxAutoRenewalKeys() const;

	// Starts or stops the restoration, depending on the number of keys.
	void UpdateIsRestoring();
	// Gives the keys that are due. Returns true when there were any.
	bool CheckIfKeyRestored();
	void OnOneSecondHasPassed() override;

	const VO_Keys_Restoration_Data& restorationData() const { return data; }
	// Until the next key, rounded up to a second.
	Time_Span GetDisplayedRestorationTimeLeft() const;
	// timeLeft as a fraction of GetTimeToRestoreKey().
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

// Runs after each change of the wallet.
class Command_Launch_Keys_Restoration_Process : public Command<>
{
public:
	explicit Command_Launch_Keys_Restoration_Process(Facade& facade);

	void Execute() override { Get<Proxy_Keys_Restoration>(facade).UpdateIsRestoring(); }
};
