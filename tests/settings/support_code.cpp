/*
 * Checks that a support code pays exactly once, even when an answer is lost or the game is killed
 * in between. Redeem types a code, taps the button and returns the message shown, and
 * LastRequestId reads from the back end which request id was sent. The tests rest on that id: a
 * repeated try must carry the same one until the code is settled.
 */
#include "settings/support_code.h"

#include "accounts/game_session.h"
#include "accounts/synchronization.h"
#include "assets/localization.h"
#include "back_end_client.h"
#include "core/time/time_server.h"
#include "game_test.h"
#include "start/services.h"
#include "ui/messages/message_panel.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

using testing::HasSubstr, testing::IsEmpty;

namespace
{
struct Support_Code : Game_Test
{
	Ref<Window_Support_Code> window;
	// Prevents cloud saves, so that the last request is the window's own.
	Mediator_Synchronization_Wrapper::Hold noSave;

	Support_Code()
	{
		StartGameAndGoToLobby();
		// Kept in a field, so that the hold lasts as long as the fixture.
		noSave = Get<Mediator_Synchronization_Wrapper>(facade).BlockSends();
		Advance(1);
		window = Instantiate(LoadTemplate("UISupportCode"), SceneRoot(), true).Get<Window_Support_Code>();
	}

	Text_Field Field() const { return Text_Field(Part("inputField", window->GetNode())); }
	// Types the code and gives the answer that the player reads.
	std::string Redeem(std::string_view code, int status, const std::string& body)
	{
		// Makes the back end answer requests under "/forms/" with this status and body. The
		// setting stays until SetFaults is called again.
		backEnd.SetFaults(json::Write(
			json::Value(json::Value::Object{{"/forms/", json::Value::Object{{"status", status}, {"body", body}}}}),
			json::Form::Full));
		return Redeem(code);
	}
	// Uses whatever answer the back end is set to give. The panel must refuse to close while the
	// request runs; it is ready to close once the answer is shown.
	std::string Redeem(std::string_view code)
	{
		Field().SetText(code);
		auto& panel = Get<Mediator_Common_Message_Panel>(facade);
		engine->Tap(Part("confirm", window->GetNode()).ToWorld({}));
		EXPECT_FALSE(panel.CanCloseNow()) << "the player waits";
		RunUntil([&] { return panel.CanCloseNow(); });
		Advance(1);
		const Node shown = scene.GetDown<Panel_Common_Message>(true)->GetNode();
		// The text is copied before the panel is closed.
		const std::string message = shown.Get<Panel_Common_Message>()->title.GetText();
		panel.ClosePressed();
		Advance(1);
		return message;
	}
	std::string LastRequestId() const
	{
		// The body is a multipart form: after the part's name come a blank line and then the
		// value. The 4 skips the two line ends, and 36 is the length of a GUID written with
		// hyphens.
		const std::string body = backEnd.Send("GET", "/control/body").body;
		const std::size_t name = body.find("\"_reqId\"");
		return body.substr(body.find("\r\n\r\n", name) + 4, 36);
	}
};
}

TEST_F(Support_Code, PaysOnceAlsoWhenTheAnswerWasLost)
{
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	auto& codes = Get<Proxy_Promo_Codes>(facade);
	const int diamonds = wallet.totalDiamonds();
	// Status 200 with an empty body counts as a lost answer, so the id is kept for the next try.
	// It is stored under the trimmed "MOON", while the field keeps what was typed.
	EXPECT_EQ(Redeem("  MOON ", 200, ""), ToLocalized("#notification_something_went_wrong1", facade));
	const std::string request = LastRequestId();
	EXPECT_EQ(codes.GetCachedGuidOrCreateNew("MOON"), request);
	EXPECT_EQ(Field().GetText(), "  MOON ");

	// The game was killed after the diamonds were added to the wallet.
	GiveItems({.id = "support_code/" + request, .reason = AddCurrencyObjectId::SupportCode, .isForGood = true},
		{{VO_Purchase_Item::Type::Diamonds, 50}}, facade);
	// The retry reports success but adds nothing, as the items for this request id were given
	// above. The total rises by 50, not 100.
	EXPECT_EQ(Redeem("MOON", 200, R"({"payload": "{\"diamonds\": 50}"})"),
		ToLocalized("#notification_promo_code_consumed", facade));
	EXPECT_EQ(LastRequestId(), request);
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 50);
	EXPECT_FALSE(codes.HasCachedGuid("MOON"));
	EXPECT_EQ(Field().GetText(), "");
}

TEST_F(Support_Code, SaysWhatIsWrongWithACode)
{
	auto& codes = Get<Proxy_Promo_Codes>(facade);
	EXPECT_EQ(Redeem("OLD", 400, R"({"code": "PRM_CODE_IS_CONSUMED"})"),
		ToLocalized("#error_promo_code_already_consumed", facade));
	EXPECT_EQ(Redeem("X", 400, R"({"code": "PRM_UNKNOWN_CODE"})"), ToLocalized("#error_promo_code_unknown", facade));
	// A clear refusal settles the matter, so no id is kept, unlike after a lost answer.
	EXPECT_THAT(codes.data.cachedGuidsMap, IsEmpty());
}

TEST_F(Support_Code, IsGoodForOneRequest)
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// From here on the back end's own rules decide, with one code for diamonds and one for keys.
	backEnd.Write("data/support_codes.json", R"({"MOON": {"diamonds": 50}, "STAR": {"keys": 3}})");
	const int diamonds = wallet.totalDiamonds();
	// The first answer is lost.
	backEnd.SetFaults(R"({"/forms/prm/consumePromoCode": {"cutAfter": 0}})");
	// "moon", "Moon" and "MOON" are the same code.
	EXPECT_EQ(Redeem("moon"), ToLocalized("#notification_something_went_wrong1", facade));
	backEnd.SetFaults("{}");
	// He tries again two days later.
	Get<Proxy_Promo_Codes>(facade).data.cachedGuidsMap.begin()->second.created -= Days(2);
	facade.SendNotification(Command_Initialize_Services::InitializeServices);
	// Success shows that the old id outlived two days and the new start of the services: with a
	// new id the code would count as consumed.
	EXPECT_EQ(Redeem("Moon"), ToLocalized("#notification_promo_code_consumed", facade));
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 50);
	// Posts straight to the back end, so that the token and the request id can be chosen freely.
	const auto redeemAs = [&](const std::string& token, const std::string& request) {
		return PostForm(
			backEnd, "/forms/prm/consumePromoCode", {{"promoCode", "MOON"}, {"_reqId", request}, {"braskToken", token}})
			.body;
	};
	const std::string request = LastRequestId();
	const std::string signedOut = LogIn(backEnd, "another phone").token;
	EXPECT_THAT(redeemAs(signedOut, request), HasSubstr("diamonds")) << "he has taken his stories along";
	// Dropping the first character makes it a different request, for which the code is already
	// consumed.
	EXPECT_THAT(redeemAs(signedOut, request.substr(1)), HasSubstr("PRM_CODE_IS_CONSUMED"));
	EXPECT_THAT(redeemAs("", request), HasSubstr("WRONG_TOKEN"));
	// The id was dropped after the success, so this try is a new request.
	EXPECT_EQ(Redeem("MOON"), ToLocalized("#error_promo_code_already_consumed", facade));
	EXPECT_EQ(Redeem("SUN"), ToLocalized("#error_promo_code_unknown", facade));
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 50);
	TakeProblems();
}
