/*
 * Sends form requests to a test back end and checks the fields sent, the answers read and the
 * errors raised. The fixture registers a configuration whose servers point to the "forms" path,
 * and AnswerWith decides what that path returns next. SendAsync finds its server through this
 * configuration, so both must be set before a request is sent. Where the exact fields matter, a
 * test also calls the request's Fields with its own Form_Writer.
 */
#include "net/client_request_records.h"

#include "back_end_test.h"
#include "core/facade.h"
#include "net/bundle_request.h"
#include "net/config_server.h"
#include "net/mail_packets.h"
#include "shop/store_prices.h"

using testing::AllOf;
using testing::Each;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;
using testing::Pair;
using testing::SizeIs;

namespace
{
struct Client_Request : Back_End_Test
{
	Client_Request()
	{
		// The member "config" is declared further down but is already made here, because members
		// are initialized before the constructor's body runs.
		Facade::GetInstance().RegisterProxy(config);
		config->data.emplace();
		config->data->broApiServer = config->data->promoApiServer = config->data->syncApiServer =
			backEnd.Address() + "forms";
	}
	// The facade outlives the test, so the configuration has to be taken out again.
	~Client_Request() { Facade::GetInstance().RemoveProxy(config->proxyName); }

	void AnswerWith(int status, const std::string& body) const
	{
		// Holds for all paths below /forms/ until the next call. Writing it as JSON escapes the
		// quotes inside the body.
		backEnd.SetFaults(
			json::Write(json::Value::Object{{"/forms/", json::Value::Object{{"status", status}, {"body", body}}}},
				json::Form::Full));
	}
	// Turns a network error into a value that can be compared, and gives the code "none" when the
	// request succeeds. Other exceptions pass through to the test.
	template <typename Request>
	Exception_Network ErrorOf(const Request& request)
	{
		try
		{
			Await(SendAsync(request));
		}
		catch (const Exception_Network& error)
		{
			return error;
		}
		return {"none", ""};
	}

	const std::shared_ptr<Proxy_Config_Server_Data> config =
		std::make_shared<Proxy_Config_Server_Data>(Facade::GetInstance());
};

// Lists only the text sections. Byte fields are kept apart in form.bytes.
std::vector<std::pair<std::string, std::string>> Texts(const Form_Writer& form)
{
	std::vector<std::pair<std::string, std::string>> texts;
	for (const http::Form_Section& section : form.texts.multipartFormSections)
		texts.emplace_back(section.name, section.content);
	return texts;
}
}

TEST_F(Client_Request, SendsItsFieldsAndReadsTheAnswer)
{
	AnswerWith(
		200, R"({"results": {"RECOMMENDED_BOOKS": {"type": "RECOMMENDED_BOOKS", "recommendedBooks": ["waltz1"]}}})");
	Request_Recommend_Books request;
	request.braskToken = "secret";
	request.purposes = {RecListPurposeType::FIRST_BOOK, RecListPurposeType::RECOMMENDED_BOOKS};
	const Result_Rec_Book_Lists lists = Await(SendAsync(request));
	EXPECT_THAT(lists.results.at(RecListPurposeType::RECOMMENDED_BOOKS).recommendedBooks, ElementsAre("waltz1"));

	const json::Value requests = json::Parse(backEnd.Send("GET", "/control/requests").body);
	EXPECT_EQ(requests, json::Value(json::Value::List{"POST /forms/recommend/recommendBooks"}));
	// The client version is sent although Fields doesn't write it, as the exact list below shows.
	EXPECT_THAT(backEnd.Send("GET", "/control/body").body,
		AllOf(HasSubstr("\"_clientVersion\""), HasSubstr("Android|1.0.0"), HasSubstr("\"_reqId\"")));
	Form_Writer form;
	Request_Recommend_Books::Fields(form, request);
	EXPECT_THAT(Texts(form), ElementsAre(Pair("purposes", R"(["FIRST_BOOK","RECOMMENDED_BOOKS"])"),
								 Pair("braskToken", "secret"), Pair("_reqId", request._reqId)));
}

TEST_F(Client_Request, AsksWhichBundlesHaveChanged)
{
	// Bundles have a server of their own, which the fixture leaves unset.
	config->data->bundleApiServer = backEnd.Address() + "forms";
	AnswerWith(
		200, R"({"bundleList": [{"bundle": {"bundleId": "covers/waltz1", "hash": "1f"}, "urlSuffix": "here"}]})");
	Request_Get_Changed_Published_Bundles request;
	// Each id becomes a record with the platform and an empty hash.
	request.clientBundles = Info_Vopa_Dto_Client_Bundles({"covers/waltz1", "music/rain"});
	const auto bundles = Await(SendAsync(request)).bundleList;
	ASSERT_THAT(bundles, SizeIs(1));
	EXPECT_EQ(bundles[0].id() + " " + bundles[0].urlSuffix, "covers/waltz1 here");
	Form_Writer form;
	Request_Get_Changed_Published_Bundles::Fields(form, request);
	EXPECT_THAT(Texts(form),
		ElementsAre(Pair("clientBundles", R"({"bundles":[{"platform":"Android","bundleId":"covers/waltz1","hash":""},)"
										  R"({"platform":"Android","bundleId":"music/rain","hash":""}]})"),
			Pair("_reqId", request._reqId)));
}

TEST_F(Client_Request, WritesEachTypeOfField)
{
	Form_Writer form;
	form("number", std::int64_t(-5));
	form("share", 0.1f);
	form("flag", true);
	form("endpoint", Endpoint::Bundles);
	// An optional without a value writes no section at all, so "absent" is missing from the list
	// below.
	form("absent", std::optional<int>());
	form("present", std::optional<int>(3));
	form("record", MessageReward{"Keys", 2});
	form("bytes", std::vector<char>{'a', '\0'});
	EXPECT_THAT(Texts(form),
		ElementsAre(Pair("number", "-5"), Pair("share", "0.1"), Pair("flag", "True"), Pair("endpoint", "Bundles"),
			Pair("present", "3"), Pair("record", R"({"id":"Keys","cnt":2})")));
	// The length is given because the text would otherwise end at its zero byte, which must be
	// sent too.
	EXPECT_EQ(form.bytes.multipartFormSections.at(0).content, std::string("a\0", 2));
}

TEST_F(Client_Request, TellsWhyItWasRefused)
{
	Request_Consume_Promo_Code code;
	code.promoCode = "SPRING";
	code.braskToken = "";
	AnswerWith(400, R"({"code": "PRM_UNKNOWN_CODE"})");
	const Exception_Network refusal = ErrorOf(code);
	EXPECT_EQ(refusal.code, Error_Promo_Codes::ErrorCodeUnknown);
	// The description joins the path, the fields sent and the server's answer.
	EXPECT_THAT(
		refusal.description, AllOf(HasSubstr("forms/prm/consumePromoCode, {\"_clientVersion\":\"Android|1.0.0\","),
								 HasSubstr("\"promoCode\":\"SPRING\""), HasSubstr("\"code\": \"PRM_UNKNOWN_CODE\"")));

	// A status of 200 can still fail in three ways: without a body the code is "Empty response",
	// text that isn't JSON throws a Syntax_Error and logs nothing, and JSON of the wrong shape
	// gives "Parsing error" and logs the answer with its token masked.
	AnswerWith(200, "");
	EXPECT_EQ(ErrorOf(code).code, "Empty response");
	AnswerWith(200, "<html>");
	EXPECT_THROW(Await(SendAsync(code)), json::Syntax_Error);
	EXPECT_THAT(TakeProblems(), testing::IsEmpty());
	AnswerWith(200, R"([{"token": "secret"}])");
	EXPECT_EQ(ErrorOf(code).code, "Parsing error");
	EXPECT_THAT(TakeProblems(),
		ElementsAre(AllOf(HasSubstr(R"(Error when parsing response: [{"token":"***"}])"), Not(HasSubstr("secret")))));
}

TEST_F(Client_Request, KeepsTheTokenToItself)
{
	Request_Get_Personalized_Messages request;
	// Without a token the request throws before anything is sent, so the back end has seen no
	// request.
	EXPECT_THROW(Await(SendAsync(request)), std::invalid_argument);
	EXPECT_EQ(backEnd.Send("GET", "/control/requests").body, "[]");

	request.braskToken = "secret";
	AnswerWith(400, R"({"code": "OLD_TOKEN"})");
	const Exception_Network error = ErrorOf(request);
	EXPECT_EQ(error.code, "OLD_TOKEN");
	// The error text repeats the fields sent, but the token is replaced by stars.
	EXPECT_THAT(error.what(), AllOf(HasSubstr("\"braskToken\":\"***\""), Not(HasSubstr("secret"))));
}

TEST_F(Client_Request, FailsWhileNoServerIsNamed)
{
	config->data->broApiServer.clear();
	Request_Consume_Message_Or_Broadcast_Id request;
	request.braskToken = "secret";
	request.consumedIds = {"a", "b"};
	// With no server address the URL is just the path.
	EXPECT_THAT(ErrorOf(request).description, testing::StartsWith("/consumeMessageOrBroadcastId, "));
	EXPECT_EQ(TakeProblems().size(), 5u) << "one for each attempt";
}

TEST_F(Client_Request, GivesThePlayerPricesOfHisOwn)
{
	Proxy_Rec_Sys_Multiplier prices(Facade::GetInstance());
	// Sets the next answer, refreshes and returns the multiplier in force afterwards. A failed
	// refresh doesn't throw here.
	const auto refresh = [&](int status, const char* answer) {
		AnswerWith(status, answer);
		Await(prices.RefreshMultiplier("secret"));
		return prices.Multiplier();
	};
	// The coefficient is rounded to four decimal places.
	EXPECT_EQ(refresh(200, R"({"coefficient": 1.23456})"), 1.2346f);
	EXPECT_FALSE(prices.UsedFallback);
	// An answer marked as an error and a coefficient of zero are both refused: the last good value
	// stays and UsedFallback is set.
	for (const char* answer : {R"({"coefficient": 2, "error": true})", R"({"coefficient": 0})"})
	{
		EXPECT_EQ(refresh(200, answer), 1.2346f);
		EXPECT_TRUE(prices.UsedFallback);
	}
	EXPECT_EQ(refresh(400, R"({"code": "LOST"})"), 1.2346f);
	// Two problems come from the loop and one from the refused request.
	EXPECT_THAT(TakeProblems(), AllOf(SizeIs(3), Each(HasSubstr("Loading multiplier error"))));

	prices.OverrideMultiplierForTests(0.5);
	EXPECT_EQ(prices.Multiplier(), 1.2346f) << "only the next refresh takes it";
	// The override wins over the 2 in the answer until it is cleared.
	EXPECT_EQ(refresh(200, R"({"coefficient": 2})"), 0.5f);
	prices.ClearOverridedMultiplier();
	EXPECT_EQ(refresh(200, R"({"coefficient": 2})"), 2);
}
