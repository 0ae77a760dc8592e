#pragma once

#include "core/storage/storage_file.h"
#include "offers/offer_window.h"

struct VO_Conversion_Pack
{
	std::string sku;
	std::vector<VO_Purchase_Item> contents;
	// How many times as much as usual: 3 is shown as 300%.
	int bonus = 0;
	float durationHrs = 0;

	static void Fields(auto&& field, auto& pack)
	{
		field("sku", pack.sku);
		field("contents", pack.contents);
		field("bonus", pack.bonus);
		field("durationHrs", pack.durationHrs);
	}
};

struct Config_Conversion_Promo
{
	std::vector<VO_Conversion_Pack> packs;

	static void Fields(auto&& field, auto& config) { field("packs", config.packs); }
};

struct VO_Conversion_Promo
{
	enum class Status
	{
		None,
		Started,
		Finished
	};

	Config_Conversion_Promo config;
	Status state = Status::None;
	int currentPack = -1;
	// The player had paid before, but so long ago that he counts as one who doesn't pay.
	bool reconversion = false;
	Stored_Date currentPackEndTime;

	static void Fields(auto&& field, auto& record)
	{
		field("config", record.config, in_snapshot_as("conversion_promo_config"));
		field("state", record.state, in_snapshot_as("conversion_promo_status"));
		field("currentPack", record.currentPack, in_snapshot_as("conversion_promo_current_pack"));
		field("reconversion", record.reconversion, in_snapshot_as("conversion_promo_reconversion"));
		field("_currentPackEndTime", record.currentPackEndTime, in_snapshot_as("conversion_promo_last_pack_end_ticks"));
	}
};

// The payload of a purchase. It says which pack was bought, because another one may be for sale when it is delivered.
struct VO_Sold_Conversion_Pack
{
	int pack = 0;
	bool reconversion = false;

	static void Fields(auto&& field, auto& sold)
	{
		field("pack", sold.pack);
		field("reconversion", sold.reconversion);
	}
};

// Small packs for players who don't pay, one after the other, once their starter pack is over. Each pack has its time;
// the next one starts when the player comes to the lobby after that, and the last one repeats. Any purchase ends the
// promotion.
class Proxy_Conversion_Promo : public Proxy_Storage_File<VO_Conversion_Promo>
{
public:
	using Status = VO_Conversion_Promo::Status;
	static constexpr char Name[] = "Proxy_Conversion_Promo";
	// The body is the pack's sku.
	static constexpr Topic<std::string> ConversionPromoWindowShown{"ConversionPromoWindowShown"};
	static constexpr Topic<VO_Sold_Conversion_Pack> ConversionPackBought{"Proxy_Conversion_Promo.ConversionPackBought"};
	explicit Proxy_Conversion_Promo(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "cnvrsnprm"}) {}

	// Returns true when another pack has started.
	bool TryActivate();
	std::optional<Offer> GetOffer() const;
	void OnPurchase(const Executor_Purchase& purchase);

private:
	bool IsForPlayer() const;
	void End();
};

class Mediator_UI_Conversion_Promo_Window;

class Window_UI_Conversion_Promo : public Window_View<Window_UI_Conversion_Promo, Mediator_UI_Conversion_Promo_Window>
{};

class Mediator_UI_Conversion_Promo_Window
	: public Offer_Window<Mediator_UI_Conversion_Promo_Window, Window_UI_Conversion_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Conversion_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Conversion_Promo"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Conversion_Promo>(facade).GetOffer(); }
	void Shown(const Offer& offer) override
	{
		SendNotification(Proxy_Conversion_Promo::ConversionPromoWindowShown, offer.purchase.originalSku);
	}
};
