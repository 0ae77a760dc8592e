#pragma once

#include "core/storage/storage_file.h"
#include "shop/shop_places.h"
#include "ui/widgets/countdown.h"
#include "ui/window/window.h"

struct PackReward
{
	std::string sku;
	// As in "40%".
	std::string discount;
	std::vector<VO_Purchase_Item> rewards;

	static void Fields(auto&& field, auto& pack)
	{
		field("sku", pack.sku);
		field("discount", pack.discount);
		field("rewards", pack.rewards);
	}
};

struct Config_Theme_Pack
{
	int minHoursAfterRegistration = 24;
	// The name of its look.
	std::string lookName;
	std::vector<PackReward> packs;

	static void Fields(auto&& field, auto& config)
	{
		field("minHoursAfterRegistration", config.minHoursAfterRegistration);
		field("template", config.lookName);
		field("packs", config.packs);
	}
};

// An entry of resources/settings/theme_packs.json.
struct Theme_Look
{
	std::string name;
	std::string scene;
	std::string icon;
	// The pictures of the packs. They repeat when there are more packs.
	std::vector<std::string> packs;
	// The key of a text.
	std::string title;

	static void Fields(auto&& field, auto& look)
	{
		field("template", look.name);
		field("scene", look.scene);
		field("icon", look.icon);
		field("packs", look.packs);
		field("title", look.title);
	}
};

struct VO_Theme_Pack
{
	std::string themePackId;
	// What the player has bought of it, by the sku.
	std::vector<std::string> claimStateList;

	static void Fields(auto&& field, auto& record)
	{
		field("themePackId", record.themePackId);
		field("claimStateList", record.claimStateList);
	}
};

// Some packs under one theme, for some days. Each can be bought once.
class Proxy_Theme_Pack : public Proxy_Storage_File<VO_Theme_Pack>
{
public:
	static constexpr char Name[] = "Proxy_Theme_Pack";
	explicit Proxy_Theme_Pack(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "Themepack"}) {}

	// Reads the current theme from its broadcast, once per run of the game.
	void Initialize();
	bool IsActive() const;
	Date GetEnd() const { return endTime; }
	const Theme_Look& GetLook() const;
	// The cards of all packs that the store can sell, including those that the player has bought.
	std::vector<Shop_Card> GetCards() const;
	// The cards of the packs that the player can still buy.
	std::vector<Shop_Card> GetUsableCards() const;
	void OnBought(const Executor_Purchase& purchase);

private:
	bool HasBought(std::string_view sku) const;
	Offer GetOffer(std::size_t index) const;

	std::optional<Config_Theme_Pack> config;
	Date endTime;
};

class Mediator_Theme_Pack_Window;

class Window_Theme_Pack : public Window_View<Window_Theme_Pack, Mediator_Theme_Pack_Window>
{
public:
	void Parts(View_Parts& parts) override;

	// Not visible. It names the drawing that the view shows.
	Text scene;
	Text heading;
	Ref<Countdown> countdown;
	Node packs;
	Template pack;
};

class Mediator_Theme_Pack_Window : public Window_Mediator<Mediator_Theme_Pack_Window, Window_Theme_Pack>
{
public:
	static constexpr char Name[] = "Mediator_Theme_Pack_Window";
	static constexpr Window_Source source{"Window_Theme_Pack"};
	Mediator_Theme_Pack_Window(Window_Theme_Pack& window, Facade& facade);

	void Show();

private:
	void ShowPacks() const;
};
