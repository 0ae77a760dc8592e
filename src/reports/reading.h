#pragma once

#include "books/loaded_books.h"
#include "wallet/wallet.h"

// What story, closet and lobby report to analytics: what the player chooses and pays for while he reads. All of it
// happens in the chapter that is being played.

//	SendNotification(VO_Analytics_Diamonds_Spent::OnChoice,
//		{"choice", choice.id, wallet.ConsumeDiamonds(price, ConsumeCurrencyObjectId::Choice)});
struct VO_Analytics_Diamonds_Spent
{
	using Report = Topic<VO_Analytics_Diamonds_Spent>;
	static constexpr Report OnOutfit{"AnalyticsSpentDiamondsOnOutfit"};
	static constexpr Report OnHaircut{"AnalyticsSpentDiamondsOnHaircut"};
	static constexpr Report OnBag{"AnalyticsSpentDiamondsOnBag"};
	static constexpr Report OnDecorate{"AnalyticsSpentDiamondsOnDecorate"};
	static constexpr Report OnChoice{"AnalyticsSpentDiamondsOnChoice"};
	static constexpr Report OnAudioCall{"AnalyticsSpentDiamondsOnAudioCall"};
	static constexpr Report OnExclusiveBook{"AnalyticsDiamondsSpentOnExclusiveBook"};

	// The parameter names of the event "diamonds_spent".
	static constexpr char SpentOnTypeKey[] = "spent_On_Type";
	static constexpr char SpentOnIdKey[] = "spent_On_Id";
	static constexpr char CostKey[] = "cost";
	static constexpr char PurchasedDiamondsSpent[] = "cost_Purchase_Diamonds";
	static constexpr char FreeDiamondsSpent[] = "cost_Free_Diamonds";

	// "outfit", "haircut", "bag", "decorate", "choice", "audio_call" or "exclusive_collection_book".
	std::string type;
	std::string id;
	VO_Spent_Diamonds spent;
};

// A chapter was unlocked with a key.
struct VO_Analytics_Keys_Spent
{
	static constexpr Topic<VO_Analytics_Keys_Spent> OnChapter{"AnalyticsKeysSpentOnChapter"};

	// The full id.
	std::string bookName;
	int chapterNumber = 0;
	VO_Spent_Currency spent;
};

// A novel was bought as a whole, perhaps for less than usual.
struct VO_Analytics_Festivall_Novell_Book_Bought
{
	static constexpr Topic<VO_Analytics_Festivall_Novell_Book_Bought> DiamondsSpentOnNovel{
		"AnalyticsDiamondsSpentOnNovell"};

	// The full id.
	std::string bookId;
	bool specialPrice = false;
};

// A choice or a look, whatever it costs.
struct VO_Analytics_Choice_Chosen
{
	static constexpr Topic<VO_Analytics_Choice_Chosen> ChoiceChosen{"ChoiceChosen"};
	enum class Type
	{
		Outlook, // an outfit
		Hair,    // anything else from the closet
		Dialogue
	};
	enum class Source
	{
		Interactive,
		Closet,
		Program // The story gives the look itself.
	};

	Type type = {};
	Source source = {};
	int priceTier = 0;
	std::string id;

	// As the reports name them.
	std::string_view GetTypeString() const;
	std::string_view GetSourceString() const;
};

// A choice or a look that was paid for.
struct AnalyticsResourceSpentOnPremiumVO
{
	static constexpr Topic<AnalyticsResourceSpentOnPremiumVO> AnalyticsResourceSpentOnPremiumItem{
		"AnalyticsResourceSpentOnPremiumItem"};
	// The parameter names of events such as "resources_on_premium_choice_spent".
	static constexpr char ResourceId[] = "resource";
	static constexpr char PriceTierId[] = "price_Tier_Number";
	static constexpr char PremiumId[] = "premium_Name";

	int priceTier = 0;
	// The id of the choice or of the look.
	std::string outfit;
	// As in VO_Analytics_Diamonds_Spent.
	std::string type;
	// The full id.
	std::string bookId;
	std::string resource = "diamonds";
};

// A recording that the player can buy.
struct VO_Analytics_Voiceline
{
	static constexpr Topic<VO_Analytics_Voiceline> AnalyticsVoiceline{"AnalyticsVoiceline"};

	// "Voiceline_played" or "Voiceline_buy".
	std::string eventName;
	std::string bookname;
	int chapterNumber = 0;
	int price = 0;
	// As in "waltz1_ch3_ada_call".
	std::string id;
};

// Books that are sold as a whole.
struct VO_Analytics_Exclusive_Collection
{
	using Report = Topic<VO_Analytics_Exclusive_Collection>;
	static constexpr Report PopupShown{"ExclusiveCollectionPopupShown"};
	static constexpr Report BookBought{"ExclusiveCollectionBookBought"};
	static constexpr Report BookPressed{"ExclusiveCollectionBookPressed"};

	Lobby_Book bookData = std::make_shared<VO_Lobby_Book_Data>();
	// Where the player came from, as in "lobby".
	std::string source;
	// Whether the event that makes these books cheaper is active.
	bool eventIsActive = false;
	bool bookIsBought = false;
};
