#pragma once

#include "core/storage/storage_file.h"
#include "shop/pack_content.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// What a player gets after staying away for this many days.
struct Welcome_Back_Tier : Pack_Content
{
	// A part of a day counts too.
	double days = 0;

	// Tickets come first, diamonds last.
	std::vector<VO_Purchase_Item> GetRewards() const;
	static void Fields(auto&& field, auto& tier)
	{
		Pack_Content::Fields(field, tier);
		field("days", tier.days);
	}
};

struct Config_Welcome_Back_Gift
{
	std::vector<Welcome_Back_Tier> tiers;

	static void Fields(auto&& field, auto& config) { field("tiers", config.tiers); }
};

struct VO_Welcome_Back_Gift
{
	// When each tier is due, in their order. Empty when nothing is scheduled.
	std::vector<Stored_Date> scheduledTiersDateTicks;
	std::optional<Config_Welcome_Back_Gift> config;

	static void Fields(auto&& field, auto& record)
	{
		field("scheduledTiersDateTicks", record.scheduledTiersDateTicks,
			in_snapshot_as("welcomeBackGiftScheduledTiersDateTicks"));
		field("config", record.config, in_snapshot_as("welcomeBackGiftConfig"));
	}
};

// A player who comes back after some days gets a gift: that of the last tier whose time has come. Each visit
// reschedules the tiers, once the player is logged in to the game service.
class Proxy_Welcome_Back_Gift : public Proxy_Storage_File<VO_Welcome_Back_Gift>
{
public:
	static constexpr char Name[] = "Proxy_Welcome_Back_Gift";
	// With the number of the tier, counted from 1.
	static constexpr Topic<int> WelcomeBackBonusReceived{"WelcomeBackBonusReceived"};
	explicit Proxy_Welcome_Back_Gift(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "wbg"}) {}

	// The gift that is due, once. Empty when there is none.
	std::vector<VO_Purchase_Item> ReceiveGift();
	// A new schedule needs both, in any order.
	void OnDravoLoggedIn();
	void OnRewardChecked();

private:
	std::optional<std::size_t> FindDueTier() const;
	void Refresh();
	void FillSchedule();

	bool isLoggedIn = false;
	bool isChecked = false;
};

class Mediator_UI_Welcome_Back_Gift_Window;

class Window_UI_Welcome_Back_Gift
	: public Window_View<Window_UI_Welcome_Back_Gift, Mediator_UI_Welcome_Back_Gift_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void SetRewards(const std::vector<VO_Purchase_Item>& rewards) const;

private:
	Node topLine;
	Template topGift;
	Node bottomLine;
	Template bottomGift;
};

class Mediator_UI_Welcome_Back_Gift_Window
	: public Window_Mediator<Mediator_UI_Welcome_Back_Gift_Window, Window_UI_Welcome_Back_Gift>
{
public:
	static constexpr char Name[] = "Mediator_UI_Welcome_Back_Gift_Window";
	static constexpr Window_Source source{"Window_UI_Welcome_Back_Gift"};
	using Window_Mediator::Window_Mediator;

	void Show(const std::vector<VO_Purchase_Item>& rewards)
	{
		_window->SetRewards(rewards);
		Open();
	}
};
