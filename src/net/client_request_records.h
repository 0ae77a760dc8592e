/*
 * Declares for each request what SendAsync needs: the endpoint, the method, the fields and,
 * through the base template, the type of the answer. A request with fields of its own lists them
 * and then calls the base's Fields; one without them simply inherits it. The answers are records
 * that are filled from the server's JSON by their own Fields.
 */
#pragma once

#include "net/broadcast_packets.h"
#include "net/client_request.h"

// The requests of broadcasts, support codes, recommended books and prices, with their answers.

// An answer without content.
struct SwgOk
{
	// Lists no names, so success shows only in SendAsync returning instead of throwing. The server
	// still has to send some text, because ReadResponse takes an empty body for a failure.
	static void Fields(auto&&, auto&) {}
};

using BraskOk = SwgOk;

struct Info_Vopa_Dto_More
{
	bool personalMessagesEnabled = false;

	static void Fields(auto&& field, auto& info) { field("personalMessagesEnabled", info.personalMessagesEnabled); }
};

struct VopaDtoOk
{
	Info_Vopa_Dto_More moreInfo;

	static void Fields(auto&& field, auto& answer) { field("moreInfo", answer.moreInfo); }
};

struct List_Bro_Client_Broadcast
{
	std::vector<Broadcast_Vopa_Dto_Client_Side> broadcasts;

	static void Fields(auto&& field, auto& list) { field("broadcasts", list.broadcasts, leaves_out_unreadable); }
};

struct Request_Get_Broadcasts : Request_Client<List_Bro_Client_Broadcast>
{
	static constexpr Endpoint endpoint = Endpoint::Broadcasts;
	// SendForm puts a slash between the server's address and this, so it must not begin with one.
	static constexpr char method[] = "getBroadcasts";
};

// A missing token raises std::invalid_argument, not Exception_Network, so a caller that handles
// only network errors doesn't catch it.
struct Request_Get_Personalized_Messages : Token_Client_Request_With<List_Bro_Client_Broadcast>
{
	static constexpr Endpoint endpoint = Endpoint::Broadcasts;
	static constexpr char method[] = "getPersonalizedMessages";
};

// Tells the server that the player has seen these messages or broadcasts.
struct Request_Consume_Message_Or_Broadcast_Id : Token_Client_Request_With<SwgOk>
{
	static constexpr Endpoint endpoint = Endpoint::Broadcasts;
	static constexpr char method[] = "consumeMessageOrBroadcastId";

	// All ids travel together in one section, as a JSON list.
	std::vector<std::string> consumedIds;

	static void Fields(auto&& field, auto& request)
	{
		field("consumedIds", request.consumedIds);
		// Without this call neither the token nor the request's id would be sent, and a missing
		// token would go unnoticed.
		Token_Client_Request_With::Fields(field, request);
	}
};

struct Consumption_Prm_Dto_Code
{
	// The reward, as the JSON of a record that the support-code window knows.
	std::string payload;

	static void Fields(auto&& field, auto& consumption) { field("payload", consumption.payload); }
};

// Redeems a code that support gave the player.
struct Request_Consume_Promo_Code : Token_Client_Request_With<Consumption_Prm_Dto_Code>
{
	static constexpr Endpoint endpoint = Endpoint::Promocodes;
	static constexpr char method[] = "prm/consumePromoCode";

	// A string is sent as it is, without the quotes that JSON would put around it.
	std::string promoCode;

	static void Fields(auto&& field, auto& request)
	{
		field("promoCode", request.promoCode);
		Token_Client_Request_With::Fields(field, request);
	}
};

// The values of Exception_Network::code for a refused support code.
namespace Error_Promo_Codes
{
// Exception_Network::code can also hold "Empty response", "Parsing error" or the transfer's error,
// so a comparison with these two needs a branch for the rest.
constexpr char ErrorCodeUnknown[] = "PRM_UNKNOWN_CODE";
constexpr char ErrorCodeAlreadyConsumed[] = "PRM_CODE_IS_CONSUMED";
}

enum class RecListPurposeType
{
	FIRST_BOOK,
	RECOMMENDED_BOOKS
};
// With names in the JSON, renaming an enumerator changes what is exchanged with the server. The
// specialization has to stand before the first use that reads or writes the enum.
template <>
inline constexpr bool json::by_name<RecListPurposeType> = true;

struct Result_Rec_Book_List
{
	RecListPurposeType type = RecListPurposeType::FIRST_BOOK;
	std::vector<std::string> recommendedBooks;
	std::vector<std::string> booksForAdditionalSlots;
	std::vector<int> additionalSlotIndices;
	bool isTestShow = false;

	static void Fields(auto&& field, auto& list)
	{
		field("type", list.type);
		field("recommendedBooks", list.recommendedBooks);
		field("booksForAdditionalSlots", list.booksForAdditionalSlots);
		field("additionalSlotIndices", list.additionalSlotIndices);
		field("isTestShow", list.isTestShow);
	}
};

struct Result_Rec_Book_Lists
{
	// The key is a purpose, and each list names one again in its type. Nothing here checks that
	// all requested purposes got a list, so look one up before using it.
	Ordered_Map<RecListPurposeType, Result_Rec_Book_List> results;

	static void Fields(auto&& field, auto& lists) { field("results", lists.results); }
};

struct Request_Recommend_Books : Token_Client_Request_With<Result_Rec_Book_Lists>
{
	static constexpr Endpoint endpoint = Endpoint::Synchronization;
	static constexpr char method[] = "recommend/recommendBooks";

	// One request can ask for several lists; each purpose is an entry of the JSON list in this
	// section.
	std::vector<RecListPurposeType> purposes;

	static void Fields(auto&& field, auto& request)
	{
		field("purposes", request.purposes);
		Token_Client_Request_With::Fields(field, request);
	}
};

// The factor for the prices of this player.
struct Info_Brask_Qel_Recommendation
{
	// The values stay general JSON, so they may be of different kinds.
	Ordered_Map<std::string, json::Value> rawData;
	// Stays 0 unless the answer sets it. A price multiplied by that would be 0, so a caller has to
	// tell it from a real factor.
	double coefficient = 0;
	bool error = false;

	static void Fields(auto&& field, auto& recommendation)
	{
		field("rawData", recommendation.rawData);
		field("coefficient", recommendation.coefficient);
		field("error", recommendation.error);
	}
};

// Adds no fields, so the token is all that tells the server whose factor is wanted.
struct Request_Qel_Pricing_Coef_Recommendations : Token_Client_Request_With<Info_Brask_Qel_Recommendation>
{
	static constexpr Endpoint endpoint = Endpoint::Synchronization;
	static constexpr char method[] = "qelPricingCoefRecommendations";
};
