#pragma once

#include "offers/offer_window.h"
#include "offers/timed_activity.h"

struct VO_Seasonal_Offer_Resources
{
	int diamondsNum = 0;
	int keysNum = 0;
	int haircutTicketsNum = 0;
	int outfitTicketsNum = 0;
	int choiceTicketsNum = 0;
	int hourPassesNum = 0;

	std::vector<VO_Purchase_Item> GetItems() const;
	static void Fields(auto&& field, auto& resources)
	{
		field("diamondsNum", resources.diamondsNum);
		field("keysNum", resources.keysNum);
		field("haircutTicketsNum", resources.haircutTicketsNum);
		field("outfitTicketsNum", resources.outfitTicketsNum);
		field("choiceTicketsNum", resources.choiceTicketsNum);
		field("hourPassesNum", resources.hourPassesNum);
	}
};

struct VO_Seasonal_Offer_For_Payment_Group
{
	std::string sku;
	VO_Seasonal_Offer_Resources resources;
	// What comes on top of it.
	VO_Seasonal_Offer_Resources freeResources;

	static void Fields(auto&& field, auto& offer)
	{
		field("sku", offer.sku);
		field("resources", offer.resources);
		field("freeResources", offer.freeResources);
	}
};

struct VO_Seasonal_Offer_Config
{
	// The name of the product.
	std::string seasonType;
	float durationHours = 0;
	// In the order of the groups.
	std::vector<VO_Seasonal_Offer_For_Payment_Group> offersForPaymentGroups;

	static void Fields(auto&& field, auto& config)
	{
		field("seasonType", config.seasonType);
		field("durationHours", config.durationHours);
		field("offersForPaymentGroups", config.offersForPaymentGroups);
	}
};

struct VO_Seasonal_Offer
{
	bool isSeasonalOfferActive = false;
	VO_Seasonal_Offer_Config seasonalOfferConfig;
	// The broadcasts that have started an offer so far. The last one belongs to the current offer.
	std::vector<std::string> seasonalOfferBroadcastIds;
	Stored_Date activationDate;
	Stored_Date deactivationDate;
	int seasonalActivationPaymentGroup = 0;
	bool startWindowIsShown = false;

	static void Fields(auto&& field, auto& record)
	{
		field("isSeasonalOfferActive", record.isSeasonalOfferActive, in_snapshot);
		field("seasonalOfferConfig", record.seasonalOfferConfig, in_snapshot);
		field("seasonalOfferBroadcastIds", record.seasonalOfferBroadcastIds, in_snapshot);
		field("_seasonalOfferActivationDateTicks", record.activationDate, in_snapshot);
		field("_seasonalOfferDeactivationDateTicks", record.deactivationDate, in_snapshot);
		field("seasonalActivationPaymentGroup", record.seasonalActivationPaymentGroup, in_snapshot);
		field("startWindowIsShown", record.startWindowIsShown);
	}
};

// A bundle that is offered for some hours at Christmas or on St Valentine's Day, only to players who get a broadcast of
// their own.
class Proxy_Seasonal_Offer : public Timed_Activity<VO_Seasonal_Offer>
{
public:
	static constexpr char Name[] = "Proxy_Seasonal_Offer";
	// With the name of the event.
	static constexpr Topic<std::string> AnalyticsSeasonalOfferBuy{"AnalyticsSeasonalOfferBuy"};
	explicit Proxy_Seasonal_Offer(Facade& facade) : Timed_Activity(Name, facade, {.file = "co"}) {}

	bool IsActive() const override { return data.isSeasonalOfferActive && !data.seasonalOfferBroadcastIds.empty(); }
	Date GetEnd() const override { return data.deactivationDate; }
	// Starts the next offer for this player, unless one is running.
	void Refresh();
	// Unknown while there is none.
	PurchasedProductType GetOfferSeason() const;
	// Null while there is none.
	const VO_Seasonal_Offer_For_Payment_Group* GetBundle() const;
	std::optional<Offer> GetOffer() const;
	void OnOfferBought(const Executor_Purchase& purchase);

private:
	void End() override;
	void TryToActivateFromBroadcast();
};

class Mediator_UI_Seasonal_Offer_Window;

class Window_UI_Seasonal_Offer : public Window_View<Window_UI_Seasonal_Offer, Mediator_UI_Seasonal_Offer_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const VO_Seasonal_Offer_For_Payment_Group& bundle, PurchasedProductType product) const;

private:
	// Not visible. The view chooses its look by this text.
	Text season;
	Text heading;
	Text words;
	Node santa;
	Node offerRewards;
	Template offerReward;
	Node bonus;
	Node bonusRewards;
	Template bonusReward;
};

class Mediator_UI_Seasonal_Offer_Window
	: public Offer_Window<Mediator_UI_Seasonal_Offer_Window, Window_UI_Seasonal_Offer>
{
public:
	static constexpr char Name[] = "Mediator_UI_Seasonal_Offer_Window";
	static constexpr Window_Source source{"Window_UI_Seasonal_Offer"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Seasonal_Offer>(facade).GetOffer(); }
	void Fill(const Offer& offer) override;
	void Shown(const Offer&) override;
};

extern const Product_Kind christmas_product;
extern const Product_Kind valentines_product;
