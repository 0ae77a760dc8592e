#pragma once

#include "net/broadcast_packets.h"
#include "offers/offer_window.h"
#include "offers/timed_activity.h"
#include "reports/offers.h"

// What the players of one payment group are offered.
struct Config_Lucky_Offer
{
	int groupNumber = 0;
	std::string sku;
	// A product whose price is what these diamonds usually cost.
	std::string crossedSku;
	int discountPercent = 0;
	float minutesOfActivity = 0;
	int diamonds = 0;

	static void Fields(auto&& field, auto& config)
	{
		field("groupNumber", config.groupNumber);
		field("sku", config.sku);
		field("crossedSku", config.crossedSku);
		field("discountPercent", config.discountPercent);
		field("minutesOfActivity", config.minutesOfActivity);
		field("diamonds", config.diamonds);
	}
};

struct VO_Lucky_Offer
{
	bool isActive = false;
	Config_Lucky_Offer config;
	int paymentGroup = 0;
	Stored_Date activationDate;
	// The id of the message that started the offer. The server may send that message again.
	std::string messageId;

	static void Fields(auto&& field, auto& record)
	{
		field("isActive", record.isActive, in_snapshot_as("luckyOfferIsActive"));
		field("config", record.config, in_snapshot_as("luckyOfferConfig"));
		field("paymentGroup", record.paymentGroup, in_snapshot_as("luckyOfferPaymentGroup"));
		field("_activationDateTicks", record.activationDate, in_snapshot_as("luckyOfferActivationDate"));
		field("messageId", record.messageId, in_snapshot_as("luckyOfferMessageId"));
	}
};

// Diamonds at a discount, for some minutes. The makers send this offer to individual players. It starts when the player
// starts the game.
class Proxy_Lucky_Offer : public Timed_Activity<VO_Lucky_Offer>
{
public:
	static constexpr char Name[] = "Proxy_Lucky_Offer";
	explicit Proxy_Lucky_Offer(Facade& facade) : Timed_Activity(Name, facade, {.file = "lo"}) {}

	bool IsActive() const override { return data.isActive; }
	Date GetEnd() const override;
	// Starts the next lucky offer that the makers have sent to the player, unless one is running.
	void RefreshActivation();
	std::optional<Offer> GetOffer() const;
	void OnOfferBought(const Executor_Purchase& purchase);

private:
	bool TryToActivate(const Broadcast_Vopa_Dto_Client_Side& message);
	void End() override;
	void Report(VO_Analytics_Lucky_Offer::Report what, std::string_view sku, int diamonds) const;
};

class Mediator_UI_Lucky_Offer_Window;

class Window_UI_Lucky_Offer : public Window_View<Window_UI_Lucky_Offer, Mediator_UI_Lucky_Offer_Window>
{};

class Mediator_UI_Lucky_Offer_Window : public Offer_Window<Mediator_UI_Lucky_Offer_Window, Window_UI_Lucky_Offer>
{
public:
	static constexpr char Name[] = "Mediator_UI_Lucky_Offer_Window";
	static constexpr Window_Source source{"Window_UI_Lucky_Offer"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Lucky_Offer>(facade).GetOffer(); }
};
