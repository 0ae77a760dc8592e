#pragma once

#include "offers/timed_activity.h"
#include "platform/scene/scroll.h"
#include "shop/offer.h"
#include "tasks/player_task.h"
#include "ui/window/window.h"

struct Config_Progress_Offer
{
	struct Checkpoint
	{
		// Chapters read since the purchase.
		int chaptersRequired = 0;
		int diamondsReward = 0;

		static void Fields(auto&& field, auto& checkpoint)
		{
			field("chaptersRequired", checkpoint.chaptersRequired);
			field("diamondsReward", checkpoint.diamondsReward);
		}
	};

	// How long the lobby waits before it opens the window again.
	float showWindowCooldownHours = 48;
	// What it is worth, compared with the shop.
	int valuePercent = 1000;
	int totalChaptersToActivate = 0;
	float hoursOfActivity = 0;
	int diamondsForBuying = 0;
	std::string sku;
	std::vector<Checkpoint> checkpoints;

	std::vector<::Checkpoint> GetCheckpoints() const;
	// Of all checkpoints together.
	int CountCheckpointDiamonds() const;

	static void Fields(auto&& field, auto& config)
	{
		field("showWindowCooldownHours", config.showWindowCooldownHours);
		field("valuePercent", config.valuePercent);
		field("totalChaptersToActivate", config.totalChaptersToActivate);
		field("hoursOfActivity", config.hoursOfActivity);
		field("diamondsForBuying", config.diamondsForBuying);
		field("sku", config.sku);
		field("checkpoints", config.checkpoints);
	}
};

struct VO_Progress_Offer
{
	// The last one is the broadcast of the current offer.
	std::vector<std::string> consumedBroadcastIds;
	bool isActive = false;
	Config_Progress_Offer config;
	std::vector<int> collectedCheckpointIndexes;
	bool isBought = false;
	// Chapters read since the purchase.
	int chaptersCounter = 0;
	Stored_Date lastWindowShowDate;
	Stored_Date activationDate;
	// The internalId of the purchase that the checkpoints belong to.
	int purchase = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("consumedBroadcastIds", record.consumedBroadcastIds, in_snapshot_as("progressOfferBroadcastIds"));
		field("isActive", record.isActive, in_snapshot_as("progressOfferIsActive"));
		field("config", record.config, in_snapshot_as("progressOfferConfig"));
		field("collectedCheckpointIndexes", record.collectedCheckpointIndexes,
			in_snapshot_as("progressOfferCollectedCheckpointIndexes"));
		field("isBought", record.isBought, in_snapshot_as("progressOfferIsBought"));
		field("chaptersCounter", record.chaptersCounter, in_snapshot_as("progressOfferChaptersCounter"));
		field("_lastWindowShowDateTicks", record.lastWindowShowDate, in_snapshot_as("progressOfferLastWindowShowDate"));
		field("_activationDateTicks", record.activationDate, in_snapshot_as("progressOfferActivationDate"));
		field("purchase", record.purchase, in_snapshot_as("progressOfferPurchase"));
	}
};

// Diamonds at once, and more for the chapters that the player reads afterwards. It is for sale for some hours. Once it
// is bought, it stays until he has fetched the last reward.
class Proxy_Progress_Offer : public Timed_Activity<VO_Progress_Offer>
{
public:
	static constexpr char Name[] = "Proxy_Progress_Offer";
	static constexpr Topic<> OfferBought{"Proxy_Progress_Offer.OnOfferBought"};
	// The body of both is the number of the checkpoint. The first one is 1.
	static constexpr Topic<int> CheckpointUnblocked{"Proxy_Progress_Offer.OnCheckpointUnblocked"};
	static constexpr Topic<int> CheckpointCollected{"Proxy_Progress_Offer.OnCheckpointCollected"};
	explicit Proxy_Progress_Offer(Facade& facade) : Timed_Activity(Name, facade, {.file = "pro"}) {}

	bool IsActive() const override { return data.isActive && !data.consumedBroadcastIds.empty(); }
	// An offer that is neither bought nor for sale isn't shown.
	bool IsSeen() const { return IsActive() && (data.isBought || GetOffer()); }
	Date GetEnd() const override;
	// Doesn't end the offer while its window is open.
	void OnOneSecondHasPassed() override;
	void RefreshActivation();
	// None when it is bought.
	std::optional<Offer> GetOffer() const;
	void OnOfferBought(const Executor_Purchase& purchase);

	void TryToIncreaseChaptersCounter();
	std::vector<Player_Task> GetCheckpoints() const;
	// False when there is nothing to collect.
	bool CollectCheckpoint(int index);
	int GetCollectedDiamonds() const;

	bool IsWindowCooldownInProgress() const;
	void OnWindowShown();

private:
	void End() override;
	void TryToActivate();
	void Give(const std::string& id, int diamonds) const;
};

// Shows what the offer is worth, both in its own window and in the one that confirms the purchase.
class Frame_UI_Progress_Offer : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// Shows the remaining time unless it is zero.
	void Show(const Config_Progress_Offer& offer, Time_Span timeLeft = {}) const;

private:
	Text valuePercentText;
	Text getUpValueText;
	Node activePanel;
	Text activeText;
};

class Mediator_UI_Progress_Offer_Window;

class Window_UI_Progress_Offer : public Window_View<Window_UI_Progress_Offer, Mediator_UI_Progress_Offer_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Frame_UI_Progress_Offer> frame;
	Node notBoughtStateElementsContainer;
	Text buyDescriptionText;
	Text buyButtonText;
	Node boughtStateElementsContainer;
	Text progressText;
	Text collectedDiamondsAmountText;
	Ref<Scroll_View> scrollRect;
	Node checkpointsLayout;
	Template checkpointTemplate;
};

// Sells the offer, and gives out its rewards afterwards.
class Mediator_UI_Progress_Offer_Window
	: public Window_Mediator<Mediator_UI_Progress_Offer_Window, Window_UI_Progress_Offer>
{
public:
	static constexpr char Name[] = "Mediator_UI_Progress_Offer_Window";
	static constexpr Window_Source source{"Window_UI_Progress_Offer"};
	Mediator_UI_Progress_Offer_Window(Window_UI_Progress_Offer& window, Facade& facade);

	void Show();
	void Renew() override;
	bool IsOpen() const { return _window->GetNode().IsActive(); }
	void Buy() const;

private:
	void ShowCheckpoints(const Proxy_Progress_Offer& offer);
	void Collect(int index, const Ref<Holder_Reward_UI>& seenAt);
};
