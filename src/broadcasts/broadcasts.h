#pragma once

#include "core/storage/storage_file.h"
#include "net/broadcast_packets.h"

// The types of the broadcasts. Each one is for one feature, which reads its payload as a record of its own.
namespace Names_Broadcast
{
constexpr char Sale3XOffer[] = "sale_3x_offer";
constexpr char PreviewNotOpen[] = "preview_not_open";
constexpr char AdBannerConfig[] = "ad_banner_config";
constexpr char NeverendingSale[] = "neverending_sale";
constexpr char OfferwallPromo[] = "offerwall_promo";
constexpr char PiggyBank[] = "piggy_bank";
constexpr char StarterPack[] = "starter_pack";
constexpr char ExclusiveCollectionEvent[] = "exclusive_collection_event";
constexpr char AdsConfig[] = "ads_config";
constexpr char ClearBundlesCache[] = "clear_bundles_cache";
constexpr char ForceUpdate[] = "force_update";
constexpr char PersonalizedMessage[] = "personalized_message";
constexpr char Halloween[] = "halloween";
constexpr char SeasonalOffer[] = "seasonal_offer";
constexpr char BookPass[] = "book_pass";
constexpr char NovelFestival[] = "novel_festival";
constexpr char SaleBookPrice[] = "sale_book_price";
constexpr char InstantAdsOfferConfig[] = "instant_ads_offer_config";
constexpr char PaymentGroupsConfig[] = "payment_groups_config";
constexpr char AdInterstitialConfig[] = "ad_interstitial_config";
constexpr char PurchaseMultiplier[] = "purchase_amount_multiplier";
constexpr char Easter[] = "easter";
constexpr char Calendar[] = "calendar";
constexpr char SoftStart[] = "soft_start_v2";
constexpr char ProgressOffer[] = "progress_offer";
constexpr char HalvettaPromo[] = "halvetta_cross_promo";
constexpr char LuckyOffer[] = "lucky_offer";
constexpr char BindReward[] = "bind_reward";
constexpr char GoldenPass[] = "golden_pass";
constexpr char SpecialOffer[] = "special_offer";
constexpr char WeeklyCalendar[] = "weekly_calendar";
constexpr char SplashLoading[] = "splash_loading";
constexpr char CarouselBanner[] = "carousel_banner";
constexpr char CumulativeSignin[] = "cumulative_signin";
constexpr char DailyTask[] = "DailyTask";
constexpr char DailyFreeKey[] = "daily_free_key";
constexpr char StandbyModeRecommendbook[] = "standby_mode_recommend_book";
constexpr char FreeDayKeyBooks[] = "free_day_key_books";
constexpr char LimitedExemption[] = "limited_exemption";
constexpr char ThemePack[] = "theme_pack";
constexpr char EndChapterRecommendedBooks[] = "end_chapter_recommended_books";
constexpr char ThreeDayStarterPack[] = "three_day_starter_pack";
constexpr char SevenDayStarterPack[] = "seven_day_starter_pack";
constexpr char FirstPurchaseActivity[] = "first_purchase_activity";
constexpr char SalesPromotionActivity[] = "sales_promotion_activity";
}

// When a broadcast is valid, in UTC.
struct VO_Broadcast_Data
{
	Date startDate;
	Date endDate;
};

// A possible fault of a payload, and whether the payload has it.
struct Payload_Fault
{
	bool isThere = false;
	std::string text;
};

// Reads a broadcast's texts as typed values. Unreadable ones are logged and give no value.
namespace Extensions_Broadcasts
{
// Logs each fault, and returns false when there is one.
bool IsSound(const std::vector<Payload_Fault>& faults, std::string_view channel);
void LogUnreadablePayload(const Broadcast_Vopa_Dto_Client_Side& broadcast);

template <typename T>
std::optional<T> TryParsePayload(const Broadcast_Vopa_Dto_Client_Side& broadcast)
{
	try
	{
		if (auto payload = json::ReadRecord<T>(broadcast.payload))
			return payload;
	}
	catch (const std::exception&)
	{}
	LogUnreadablePayload(broadcast);
	return std::nullopt;
}

std::optional<VO_Broadcast_Data> TryToGetData(const Broadcast_Vopa_Dto_Client_Side& broadcast);
// For types whose dates are text instead of milliseconds. A date without a time zone is in the player's local time.
std::optional<VO_Broadcast_Data> TryToGetTimerData(const Broadcast_Vopa_Dto_Client_Side& broadcast);
inline bool HasAction(const Broadcast_Vopa_Dto_Message& message)
{
	return !message.action_name.empty();
}
}

// A message to this player that he has seen, though the server may not know it yet.
struct VO_Cached_Personalized_Message
{
	std::string userId;
	std::string messageId;

	bool operator==(const VO_Cached_Personalized_Message&) const = default;
	static void Fields(auto&& field, auto& message)
	{
		field("userId", message.userId);
		field("messageId", message.messageId);
	}
};

struct VO_Broadcasts
{
	std::vector<std::string> consumedBroadcasts;
	std::vector<VO_Cached_Personalized_Message> cachedPersonalizedMessages;

	static void Fields(auto&& field, auto& record)
	{
		field("consumedBroadcasts", record.consumedBroadcasts);
		field("cachedPersonalizedMessages", record.cachedPersonalizedMessages);
	}
};

// Data about the player in the cloud save, by which the makers choose who gets a broadcast.
struct VO_Broadcast_Features
{
	// Milliseconds since 1970.
	std::int64_t reg_date = 0;
	int chapters_played = 0;
	int payed_actions = 0;
	std::string language_code;
	int resource_keys = 0;
	int resource_diamonds = 0;
	bool second_book_open = false;
	std::string last_engaged_book;
	std::string last_finished_book;
	std::string payment_group;
	// These are no longer filled.
	int pig_diamonds = 0;
	std::int64_t pig_last_full_date = 0;
	Ordered_Map<std::string, std::string> nullifyFields;

	// For the log.
	std::string ToString() const;

	static void Fields(auto&& field, auto& features)
	{
		field("reg_date", features.reg_date);
		field("chapters_played", features.chapters_played);
		field("payed_actions", features.payed_actions);
		field("language_code", features.language_code);
		field("resource_keys", features.resource_keys);
		field("resource_diamonds", features.resource_diamonds);
		field("second_book_open", features.second_book_open);
		field("last_engaged_book", features.last_engaged_book);
		field("last_finished_book", features.last_finished_book);
		field("payment_group", features.payment_group);
		field("pig_diamonds", features.pig_diamonds);
		field("pig_last_full_date", features.pig_last_full_date);
		field("nullifyFields", features.nullifyFields);
	}
};

// What the makers announce, give away or switch on for a while. The list comes once per run, at the start of the game
// or later. Each feature picks its broadcasts by their type, checks their dates if they matter, and consumes one that
// is used up. A model that keeps data from broadcasts is a Broadcast_Reader.
//
//	for (const auto& broadcast : broadcasts.GetBroadcasts(Names_Broadcast::PreviewNotOpen))
//	const auto config = broadcasts.GetBestMatchPayload<Config_Rotating_Broadcast>(Names_Broadcast::CarouselBanner);
class Proxy_Broadcasts : public Proxy_Storage_File<VO_Broadcasts>
{
public:
	using Broadcast = Broadcast_Vopa_Dto_Client_Side;
	static constexpr char Name[] = "Proxy_Broadcasts";
	static constexpr char LogsChannel[] = "Broadcasts";
	// Sent when the list has come, or when the request for it has failed.
	static constexpr Topic<> Broadcast_Data_Changed{"Broadcast_Data_Changed"};

	explicit Proxy_Broadcasts(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "bro"}) {}

	// Fetches the list, unless it is there or on its way.
	Task<> Initialize();
	bool IsLoading() const { return !loading.IsDone(); }

	// Those of the type that are not consumed, in the server's order.
	std::vector<Broadcast> GetBroadcasts(std::string_view type) const;
	// The first one of the type whose id isn't among usedIds.
	std::optional<Broadcast> GetFirstUnused(std::string_view type, const std::vector<std::string>& usedIds) const;
	// The payload of the first one of the type.
	template <typename T>
	std::optional<T> GetFirstPayload(std::string_view type) const
	{
		const auto found = GetBroadcasts(type);
		return found.empty() ? std::nullopt : Extensions_Broadcasts::TryParsePayload<T>(found.front());
	}
	// The one for the newest app version that isn't newer than this app.
	std::optional<Broadcast> GetBestMatchBroadcastsByVersion(std::string_view type) const;
	template <typename T>
	std::optional<T> GetBestMatchPayload(std::string_view type) const
	{
		const auto broadcast = GetBestMatchBroadcastsByVersion(type);
		return broadcast ? Extensions_Broadcasts::TryParsePayload<T>(*broadcast) : std::nullopt;
	}
	bool IsBroadcastConsumed(std::string_view broadcastId) const;
	void ConsumeBroadcast(std::string_view broadcastId);

	// Loads the messages that are for this player alone. He has to be logged in.
	Task<> LoadPersonalizedMessages();
	// The task of LoadPersonalizedMessages, which starts after the login. None when that or the request has failed: the
	// next lobby then asks. It waits for the answer briefly.
	Task<> messagesOnTheirWay;
	// Marks the messages as seen. If the server can't be told now, it is told when the messages come again.
	Task<> ConsumePersonalizedMessages(std::vector<std::string> messageIds);
	const std::vector<Broadcast>& GetPersonalizedMessages() const { return personalizedMessages; }
	std::vector<Broadcast> GetPersonalizedBroadcasts(std::string_view type) const;
	bool HasCachedPersonalizedMessage(std::string_view userId, std::string_view messageId) const;
	void CachePersonalizedMessages(std::string_view userId, const std::vector<std::string>& messageIds);
	void RemovePersonalizedMessagesFromCache(std::string_view userId, const std::vector<std::string>& messageIds);
	void ClearCachedPersonalizedMessages(std::string_view userId);

protected:
	std::vector<Broadcast> broadcasts;
	std::vector<Broadcast> personalizedMessages;

private:
	Task<> Load();

	Task<> loading;
	bool hasList = false;
};
