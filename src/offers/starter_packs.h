#pragma once

#include "accounts/game_state.h"
#include "broadcasts/broadcast_reader.h"
#include "broadcasts/broadcasts.h"
#include "offers/offer_window.h"
#include "offers/timed_activity.h"

// What a pack holds, and who gets it. What a broadcast leaves out has the default value.
struct Config_Starter_Pack
{
	// For how many hours the pack is on sale.
	int duration = 24;
	// How many hours ago the player may have started to play, at most and at least.
	int maxHoursAfterRegistration = 24;
	int minHoursAfterRegistration = 0;
	int minSpentDiamonds = 1;
	int maxDiamonds = 24;
	int diamonds = 0;
	int keys = 0;
	std::string sku;
	// A product whose price is what the contents usually cost.
	std::string fullPriceSku;
	// In percent.
	float discount = 0;

	static void Fields(auto&& field, auto& config)
	{
		field("duration", config.duration);
		field("maxHoursAfterRegistration", config.maxHoursAfterRegistration);
		field("minHoursAfterRegistration", config.minHoursAfterRegistration);
		field("minSpentDiamonds", config.minSpentDiamonds);
		field("maxDiamonds", config.maxDiamonds);
		field("diamonds", config.diamonds);
		field("keys", config.keys);
		field("sku", config.sku);
		field("fullPriceSku", config.fullPriceSku);
		field("discount", config.discount);
	}
};

// The record of the first pack is part of the cloud save. The records of the later packs stay on the phone.
struct VO_Starter_Pack
{
	enum class Status
	{
		None,
		Started,
		// The pack has expired, a later one has taken its place, or the player was no longer new enough for it.
		Finished,
		Bought
	};

	Config_Starter_Pack config;
	Status status = Status::None;
	Stored_Date startDate;

	static void Fields(auto&& field, auto& record)
	{
		field("config", record.config, in_snapshot_as("starter_pack_config"));
		field("status", record.status, in_snapshot_as("starter_pack_status"));
		field("_startDateTicks", record.startDate, in_snapshot_as("starer_pack_start_ticks"));
	}
};

// Diamonds and keys at a discount, once, for new players: a bag on the first day, a larger one on the third, a trunk on
// the seventh. Only one pack is on sale at a time. A later pack takes the place of the earlier ones, and whoever has
// bought the first one gets no other.
class Starter_Pack : public Timed_Activity<VO_Starter_Pack>, public Broadcast_Reader
{
public:
	using Status = VO_Starter_Pack::Status;

	// What tells the packs apart.
	struct Kind
	{
		const char* file;
		std::string_view broadcast;
		std::optional<Config_Starter_Pack> (*read)(const Broadcast_Vopa_Dto_Client_Side& broadcast);
		// A drawing, and the key of a text.
		const char* picture;
		const char* title;
		// The id by which the makers rank the icon.
		const char* icon;
		const Product_Kind& product;
	};
	Starter_Pack(const char* name, const Kind& kind, Facade& facade)
		: Timed_Activity(name, facade, {.file = kind.file}), kind(kind)
	{}
	const Kind& kind;

	// Null when no pack is on sale.
	static Starter_Pack* FindActive(const Facade& facade);
	// Starts the latest pack whose time has come, or the earliest one with earliestFirst. Returns false when there is
	// none.
	static bool TryToStartOne(const Facade& facade, bool earliestFirst = false);

	bool IsActive() const override { return data.status == Status::Started; }
	bool IsFinished() const { return data.status == Status::Finished || WasBought(); }
	bool WasBought() const { return data.status == Status::Bought; }
	bool WasActivated() const { return data.status != Status::None; }
	Date GetEnd() const override { return data.startDate + Hours(data.config.duration); }
	Time_Span GetTimeSinceStarted() const;
	// Whether the lobby is to open the pack's window by itself. After it returns true, it returns false for some
	// minutes.
	bool ShouldShowAgain();
	std::optional<Offer> GetOffer() const;
	void OnBought();
	// The broadcast is read anew when the pack may next start.
	void ReadBroadcasts() override { isRead = false; }

private:
	void End() override;
	bool CanStart() const;
	bool TryToStart();
	bool IsAnnounced();
	Executor_Purchase CreateExecutor_Purchase(const Config_Starter_Pack& config) const;

	std::optional<Config_Starter_Pack> announced;
	bool isRead = false;
	Date lastShown;
};

class Proxy_Starter_Pack : public Starter_Pack
{
public:
	static constexpr char Name[] = "Proxy_Starter_Pack";
	static constexpr Topic<> OnStarterPackStarted{"OnStarterPackStarted"};
	static constexpr Topic<> OnStarterPackBought{"OnStarterPackBought"};
	explicit Proxy_Starter_Pack(Facade& facade);
};

class Proxy_Three_Day_Starter_Pack : public Starter_Pack, public Stays_On_Phone
{
public:
	static constexpr char Name[] = "Proxy_Three_Day_Starter_Pack";
	explicit Proxy_Three_Day_Starter_Pack(Facade& facade);
};

class Proxy_Seven_Day_Starter_Pack : public Starter_Pack, public Stays_On_Phone
{
public:
	static constexpr char Name[] = "Proxy_Seven_Day_Starter_Pack";
	explicit Proxy_Seven_Day_Starter_Pack(Facade& facade);
};

// While the first pack is on sale, its window opens instead of the first thing that costs diamonds, once a day in each
// book. Returns true when it has opened.
bool ShowStarterPackFirst(Facade& facade);

class Mediator_UI_Starter_Pack_Promo_Window;

class Window_UI_Starter_Pack_Promo
	: public Window_View<Window_UI_Starter_Pack_Promo, Mediator_UI_Starter_Pack_Promo_Window>
{};

// Shows the pack that is on sale.
class Mediator_UI_Starter_Pack_Promo_Window
	: public Offer_Window<Mediator_UI_Starter_Pack_Promo_Window, Window_UI_Starter_Pack_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Starter_Pack_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Starter_Pack_Promo"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Shop_Card> FindCard() const override;
};
