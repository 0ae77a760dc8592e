#pragma once

#include "core/storage/storage_file.h"
#include "shop/offer.h"

struct WofSector
{
	VO_Purchase_Item prize;
	// How likely it is at the first spin, the second, and so on. The last one applies from then on.
	std::vector<float> successfulSpinChances = {12.5f, 12.5f, 12.5f, 12.5f};

	static void Fields(auto&& field, auto& sector)
	{
		field("prize", sector.prize);
		field("successfulSpinChances", sector.successfulSpinChances);
	}
};

struct WofWheel
{
	// For players who have read at most this many chapters.
	int levelsUpTo = 0;
	// What a spin costs, if it costs something.
	std::string spinProductId;
	std::vector<WofSector> sectors;

	static void Fields(auto&& field, auto& wheel)
	{
		field("levelsUpTo", wheel.levelsUpTo);
		field("spinProductId", wheel.spinProductId);
		field("sectors", wheel.sectors);
	}
};

struct WofConfig
{
	std::vector<WofWheel> freeWheels;
	std::vector<WofWheel> paidWheels;
	float freeWheelTimeoutHours = 24;

	static void Fields(auto&& field, auto& config)
	{
		field("freeWheels", config.freeWheels);
		field("paidWheels", config.paidWheels);
		field("freeWheelTimeoutHours", config.freeWheelTimeoutHours);
	}
};

// A spin that was bought, with the wheel as it was then and the sector where it will stop.
struct Spin_Wof_Prepaid
{
	WofWheel wheelCache;
	int prizeSector = -1;

	bool IsValid() const { return prizeSector >= 0 && prizeSector < std::ssize(wheelCache.sectors); }
	static void Fields(auto&& field, auto& spin)
	{
		field("wheelCache", spin.wheelCache);
		field("prizeSector", spin.prizeSector);
	}
};

// What was drawn and isn't given yet.
struct Won_Wof_Prize
{
	std::string id;
	VO_Purchase_Item prize;
	bool isPaid = false;

	static void Fields(auto&& field, auto& won)
	{
		field("id", won.id);
		field("prize", won.prize);
		field("isPaid", won.isPaid);
	}
};

struct Vo_Wheel_Of_Fortune
{
	// The _sessionKey of the first run of the game that has called TryActivate.
	std::string firstSession;
	std::optional<WofConfig> config;
	// Since the last free one.
	int paidSpinCount = 0;
	std::optional<Spin_Wof_Prepaid> prepaidSpin;
	// Spins that were bought while prepaidSpin was waiting.
	std::vector<Spin_Wof_Prepaid> furtherSpins;
	Stored_Date nextFreeSpin;
	// The latest purchases of spins.
	std::vector<std::string> purchases;
	std::optional<Won_Wof_Prize> won;

	static void Fields(auto&& field, auto& record)
	{
		field("firstSession", record.firstSession, in_snapshot_as("wheel_of_fortune_first_session"));
		field("config", record.config, in_snapshot_as("wheel_of_fortune_config"));
		field("paidSpinCount", record.paidSpinCount, in_snapshot_as("wheel_of_fortune_paid_spin_count"));
		field("prepaidSpin", record.prepaidSpin, in_snapshot_as("wheel_of_fortune_prepaid_spin"));
		field("furtherSpins", record.furtherSpins, in_snapshot_as("wheel_of_fortune_further_spins"));
		field("_nextFreeSpinTicks", record.nextFreeSpin, in_snapshot_as("wheel_of_fortune_next_free_spin"));
		field("purchases", record.purchases, in_snapshot_as("wheel_of_fortune_purchases"));
		field("won", record.won, in_snapshot_as("wheel_of_fortune_won"));
	}
};

// Two wheels with prizes: one turns for free once a day, the other one costs something. Everything is decided and saved
// before a wheel turns, so no second try brings a better prize.
class Proxy_Wheel_Of_Fortune : public Proxy_Storage_File<Vo_Wheel_Of_Fortune>
{
public:
	static constexpr char Name[] = "Proxy_Wheel_Of_Fortune";
	static constexpr char LogChannel[] = "Wheel Of Fortune";
	// With the number of the paid spin, or -1 for a free one.
	static constexpr Topic<std::pair<int, VO_Purchase_Item>> WheelOfFortuneSpinEvent{"WheelOfFortuneSpinEvent"};
	explicit Proxy_Wheel_Of_Fortune(Facade& facade);

	// Called in the lobby. Returns whether there is a wheel: never in the first run of the game that calls this.
	bool TryActivate();
	bool IsActive() const { return data.config || IsPaidSpinAvailable(); }
	bool IsFreeSpinAvailable() const;
	bool IsPaidSpinAvailable() const { return data.prepaidSpin && data.prepaidSpin->IsValid(); }
	bool IsAnySpinAvailable() const { return IsFreeSpinAvailable() || IsPaidSpinAvailable(); }
	// The player has made a free spin.
	bool IsPaidWheelUnlocked() const { return data.nextFreeSpin != Date(); }

	// The wheels for this player. Null while there is none.
	const WofWheel* GetFreeWheel() const;
	const WofWheel* GetPaidWheel() const;
	// One spin of the paid wheel. None while it has no price.
	std::optional<Offer> GetOffer() const;
	void OnSpinBought(const Executor_Purchase& purchase);

	struct Spin
	{
		int sector = 0;
		VO_Purchase_Item prize;
	};
	// Gives the prize too. None when there is nothing to spin.
	std::optional<Spin> SpinTheFreeWheelOfFortune();
	std::optional<Spin> SpinThePaidWheelOfFortune();
	// Draws the index of a sector. There must be at least one.
	static int SpinTheWheelOfFortune(const std::vector<WofSector>& sectors, int currentSpin);

private:
	const WofWheel* FindWheel(std::vector<WofWheel> WofConfig::* wheels) const;
	Spin Win(const WofWheel& wheel, int sector, bool isPaid);
	void GiveWonPrize();

	// Of this run.
	const std::string _sessionKey;
};

extern const Product_Kind wheel_product;
