/*
 * Runs the web client against a local back end that serves files, lists the requests it got and
 * fails on demand. A test writes content or sets faults, starts a request and runs frames until
 * its task ends. It then compares the result with the requests that the server saw and the
 * problems that were logged. One client serves a whole test, so its cache, its count of failures
 * and the first id of an address carry over from one request to the next.
 */
#include "net/web_client.h"

#include "back_end_test.h"
#include "core/notification_wait.h"
#include "platform/app/clock.h"
#include "platform/data/crypto.h"
#include "platform/data/json.h"
#include "platform/data/text.h"

#include <fstream>
#include <map>

using testing::AllOf;
using testing::Each;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::SizeIs;

namespace
{
struct Web_Client : Back_End_Test
{
	Web_Client()
	{
		// Set in the constructor's body, when `progress` exists already, although it is declared
		// after the client.
		client.SetDownloadProgressCallback(
			[this](const std::string& id, double share) { progress[id].push_back(share); });
	}

	int CountRequests(std::string_view request) const
	{
		// The server's list also holds what came earlier in the test, so whoever asks for the same
		// address again has to subtract an earlier count.
		const json::Value requests = json::Parse(backEnd.Send("GET", "/control/requests").body);
		return int(std::ranges::count(requests.Items(), json::Value(request)));
	}
	// Puts a bundle on the content server and gives its hash.
	std::string MakeBundle(const std::string& name, const std::string& text) const
	{
		const std::filesystem::path file = folder / "packed";
		WriteBundle(file, {{"story.txt", text}});
		std::stringstream bytes;
		// The next bundle is packed into the same path, so the bytes and the hash are both taken
		// before this call returns.
		bytes << std::ifstream(file, std::ios::binary).rdbuf();
		backEnd.Write("content/" + name, bytes.str());
		return BundleHash(file);
	}
	std::string ErrorOf(const Task<std::string>& task)
	{
		try
		{
			// A success becomes text as well, so that a comparison with the expected error fails
			// and shows what came instead.
			return "no error, but " + Await(task);
		}
		catch (const std::exception& error)
		{
			return error.what();
		}
	}

	const std::string content = Defines::Environment().CdnUrl;
	Facade facade;
	// Built from the facade, so it must stay below it: members are built in the order of their
	// declaration and destroyed in reverse.
	Client_Web_Request client{facade};
	std::map<std::string, std::vector<double>> progress;
};
}

TEST_F(Web_Client, DownloadsABundleOnce)
{
	const std::string hash = MakeBundle("covers/waltz1", "Once upon a time");
	const auto fetch = [&] {
		return Await(client.GetAssetBundleAsync("covers/waltz1", content + "covers/waltz1", hash));
	};
	const Result_Asset_Bundle_Request first = fetch();
	EXPECT_TRUE(first.IsSuccess);
	EXPECT_FALSE(first.IsLoadedFromCache);
	EXPECT_GT(first.DownloadedBytes, 0);
	ASSERT_TRUE(first.AssetBundle);
	EXPECT_EQ(first.AssetBundle.Load<std::string>("story"), "Once upon a time");

	const Result_Asset_Bundle_Request second = fetch();
	EXPECT_TRUE(second.IsSuccess && second.IsLoadedFromCache && second.AssetBundle);
	EXPECT_EQ(second.DownloadedBytes, 0);
	EXPECT_EQ(CountRequests("GET /content/covers/waltz1"), 1);
	EXPECT_EQ(progress["covers/waltz1"].back(), 1);

	// The same address and hash under a new id don't count as cached. The progress still goes to
	// "covers/waltz1", so the map keeps its single key.
	const auto renamed = Await(client.GetAssetBundleAsync("cover", content + "covers/waltz1", hash));
	EXPECT_FALSE(renamed.IsLoadedFromCache);
	EXPECT_THAT(progress, SizeIs(1)) << "an address keeps its first id";
}

TEST_F(Web_Client, GivesNoBundleForOtherBytes)
{
	MakeBundle("bundle", "Once upon a time");
	// The transfer succeeds and only the comparison with the hash fails. IsSuccess therefore
	// doesn't promise a bundle, and a caller has to look at AssetBundle too.
	const auto other = Await(client.GetAssetBundleAsync("bundle", content + "bundle", std::string(32, '0')));
	EXPECT_TRUE(other.IsSuccess);
	EXPECT_FALSE(other.AssetBundle);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("is not what was asked for")));

	// A missing file throws instead, and the single request below shows that it isn't asked for
	// again.
	EXPECT_THROW(
		Await(client.GetAssetBundleAsync("missing", content + "missing", std::string(32, '0'))), Exception_Web_Request);
	EXPECT_THAT(TakeProblems(), ElementsAre("Failed request url: " + content + "missing"));
	EXPECT_EQ(CountRequests("GET /content/missing"), 1);
}

TEST_F(Web_Client, RepeatsWhatTheServerFailsAt)
{
	backEnd.Write("content/text", "Hello");
	// These are the edges of what is repeated: 408 and everything from 500 to 599 get five
	// attempts, while 499 and 600, just outside, end after one.
	for (const auto& [status, attempts] :
		std::initializer_list<std::pair<int, int>>{{500, 5}, {599, 5}, {408, 5}, {404, 1}, {499, 1}, {600, 1}})
	{
		const int before = CountRequests("GET /content/text");
		backEnd.SetFaults(Format(R"({"/content/text": {"status": {0}, "body": "sorry"}})", status));
		EXPECT_EQ(ErrorOf(client.GetStringAsync(content + "text")),
			"Request failed to complete successfully. Server error message:\nsorry");
		EXPECT_EQ(CountRequests("GET /content/text") - before, attempts) << status;
		// A repeated status logs a problem for each attempt and one for the whole request, 5 + 1 =
		// 6. A final status logs only the last, 0 + 1 = 1.
		EXPECT_THAT(TakeProblems(), SizeIs((attempts == 1 ? 0 : attempts) + 1)) << status;
	}

	// Two failures are fewer than the five attempts, so the third attempt gets the text.
	backEnd.SetFaults(R"({"/content/text": {"status": 503, "times": 2}})");
	EXPECT_EQ(Await(client.GetStringAsync(content + "text", true)), "Hello");
}

TEST_F(Web_Client, WaitsLongerBeforeEachAttempt)
{
	// The pages that tell whether the device is online are silent, so that nothing ends a pause before its time.
	backEnd.SetFaults(R"({"/content/": {"status": 503}, "/pages/": {"freezeAfter": 0}})");
	// A failed attempt logs a problem. Taking the problems both notices its end and empties the
	// log, so that the next call waits for the next attempt.
	const auto finishAttempt = [this] { RunUntil([this] { return !TakeProblems().empty(); }); };
	const Task<std::string> text = client.GetStringAsync(content + "text");
	finishAttempt();
	for (const double pause : {2, 4})
	{
		// The first pause lasts 2 to 2.1 seconds. At 1.5 only the three silent pages are open, so
		// no attempt has begun too early; 0.7 more makes 2.2, when the next one must have started.
		Advance(pause - 0.5);
		EXPECT_EQ(http::CountOpenTransfers(), 3) << pause;
		Advance(0.7);
		finishAttempt();
	}
	// About 2.2 + 4.2 + 3.5 = 9.9 seconds have passed since the first failure. The next half
	// second crosses the limit of ten and ends the request within its third pause, which would
	// have lasted eight.
	Advance(3.5);
	EXPECT_FALSE(text.IsDone());
	Advance(0.5);
	ASSERT_TRUE(text.IsDone());
	EXPECT_EQ(ErrorOf(text), "No internet") << "after ten seconds of silence";
	EXPECT_EQ(http::CountOpenTransfers(), 0);

	// The delay in milliseconds doubles with each attempt, 2000, 4000, 8000, but the fourth gives
	// 10000 and not 16000. Less than 100 may come on top.
	for (const auto& [attempts, delay] : std::initializer_list<std::pair<int, int>>{{1, 2000}, {3, 8000}, {4, 10000}})
	{
		const int next = Client_Web_Request::CalculateNextRetryDelayTime(attempts);
		EXPECT_TRUE(next >= delay && next < delay + 100) << next;
	}
}

TEST_F(Web_Client, GivesUpAtOnceWithoutInternet)
{
	// The pages that tell whether the device is online are gone with the server. The request thus
	// ends before the first pause of two seconds is over, after a single attempt.
	backEnd.Stop();
	const double begin = UnscaledTime();
	EXPECT_EQ(ErrorOf(client.GetStringAsync(content + "text")), "No internet");
	EXPECT_LT(UnscaledTime() - begin, 1);
	EXPECT_THAT(TakeProblems(), ElementsAre(AllOf(HasSubstr("[Attempt 1]"), HasSubstr("Connection refused"))));
}

TEST_F(Web_Client, EndsWhateverTheServerDoes)
{
	const std::string hash(32, '0');
	backEnd.SetFaults(R"({"/content/frozen": {"freezeAfter": 0}, "/content/garbage": {"body": "]["}})");
	EXPECT_FALSE(Await(client.GetAssetBundleAsync("garbage", content + "garbage", hash)).AssetBundle);
	EXPECT_THAT(TakeProblems(), SizeIs(1));

	const auto frozen = client.GetAssetBundleAsync("frozen", content + "frozen", hash);
	// The limit of 1000 seconds only keeps the loop from running forever if the download never
	// ends.
	const double begin = UnscaledTime();
	// Game time stops while the game checks with other pages whether the device is online.
	while (!frozen.IsDone() && UnscaledTime() - begin < 1000)
		engine->Frame(http::CountOpenTransfers() > 1 ? 0 : 0.1);
	EXPECT_NEAR(UnscaledTime() - begin, 8 + 4, 3);
	EXPECT_THROW(frozen.Result(), Exception_Web_Request);
	EXPECT_THAT(TakeProblems(), SizeIs(2 + 1)) << "one for each attempt, and the address";
	EXPECT_EQ(http::CountOpenTransfers(), 0);
}

TEST_F(Web_Client, AsksTheOtherServer)
{
	const std::string hash = MakeBundle("other/bundle", "Once upon a time");
	backEnd.SetFaults(R"({"/content/main/": {"status": 503}})");
	std::size_t seen = 0;
	const auto servers = [&] {
		Await(client.GetAssetBundleAsync("bundle", content + "main/bundle", hash, content + "other/bundle"));
		// Without its files the next call can't be served from the disk and has to ask a server
		// again.
		std::filesystem::remove_all(folder / "bundles");
		std::string names;
		const json::Value requests = json::Parse(backEnd.Send("GET", "/control/requests").body);
		// `seen` lives outside the lambda, so each call names only the requests that came since
		// the last one.
		for (; seen < requests.Items().size(); ++seen)
		{
			if (const auto& request = *requests[seen].Get<std::string>(); request.starts_with("GET /content/"))
				names += request[13];
		}
		return names;
	};
	// Main is asked twice before the other server gets its turn. The next call adds a third
	// failure, and from then on the client begins with the other one.
	EXPECT_EQ(servers(), "mmo");
	EXPECT_EQ(servers(), "mo") << "the first server has failed three times more";
	EXPECT_EQ(servers(), "o");
	EXPECT_THAT(
		TakeProblems().back(), HasSubstr("forced alternative cdn mode. Defualt cdn fails = 3, alt cdn fails = 0"));
}

TEST_F(Web_Client, PostsForms)
{
	Content_Multipart_Form_Data form;
	form.RequestId("42").DeviceId("phone").ClientVersion().ClientBundles("[]").TextParameterEncoded("log", "long");
	form.Add(Content_Multipart_Form_Data().TextParameter("last", "one"));
	std::string sections;
	for (const http::Form_Section& section : form.multipartFormSections)
		sections += section.name + "=" + (section.isText ? section.content : Gunzip(section.content)) + " ";
	EXPECT_EQ(sections, "_reqId=42 deviceId=phone _clientVersion=Android|1.0.0 clientBundles=[] log=long last=one ");

	backEnd.SetFaults(R"({"/fine": {"body": "{\"a\": 5}"}, "/refused": {"status": 403, "body": "no"}})");
	const auto post = [&](const std::string& path) {
		return Await(client.PostFormDataAndReturnAsData<json::Value>(backEnd.Address() + path, form));
	};
	EXPECT_EQ(post("fine")["a"], json::Value(5));
	// Asked before the refused post, so that the body is surely that of the fine one.
	EXPECT_THAT(backEnd.Send("GET", "/control/body").body, HasSubstr("\"last\""));
	EXPECT_THROW(post("refused"), Exception_Web_Request);
	EXPECT_THAT(TakeProblems(), ElementsAre("Failed request url: " + backEnd.Address() + "refused"));
}

TEST_F(Web_Client, CancelsADownload)
{
	const std::string hash = MakeBundle("slow", std::string(9000, 'x'));
	backEnd.SetFaults(
		R"({"/content/slow": {"bytesPerSecond": 100}, "/content/busy": {"status": 503}, "/pages/": {"freezeAfter": 0}})");
	const auto slow = client.GetAssetBundleAsync("slow", content + "slow", hash);
	const auto busy = client.GetAssetBundleAsync("busy", content + "busy", hash);
	// The first problem is the failed attempt of "busy". A second later it is still in its pause
	// of at least two, so the cancellation meets one download in transfer and one that waits.
	RunUntil([this] { return !TakeProblems().empty(); });
	Advance(1);

	client.CancelBundleRequest("unknown");
	Advance(0.1);
	EXPECT_FALSE(slow.IsDone() || busy.IsDone());
	client.CancelBundleRequest("slow");
	client.CancelBundleRequest("busy");
	Advance(0.1);
	for (const auto& download : {slow, busy})
	{
		ASSERT_TRUE(download.IsDone());
		// A cancelled download ends with a result and doesn't throw, so callers must check
		// IsSuccess.
		EXPECT_FALSE(download.Result().IsSuccess || download.Result().AssetBundle);
	}
	EXPECT_EQ(http::CountOpenTransfers(), 3) << "only the pages that tell whether the device is online";
}

TEST_F(Web_Client, TellsHowFarADownloadIsAndWhenItHangs)
{
	const std::string hash = MakeBundle("bundle", "Once upon a time");
	backEnd.SetFaults(R"({"/content/bundle": {"freezeAfter": 200}, "/content/frozen": {"freezeAfter": 0}})");
	const auto bundle = client.GetAssetBundleAsync("bundle", content + "bundle", hash);
	// A std::map never moves its elements, so this reference stays valid and shows the shares that
	// are added later.
	const std::vector<double>& shares = progress["bundle"];
	EXPECT_THAT(shares, ElementsAre(0));
	RunUntil([&] {
		// So little that a busy computer causes no time-out.
		engine->Frame(0.0001);
		return shares.back() > 0;
	});
	EXPECT_LT(shares.back(), 1);
	client.CancelBundleRequest("bundle");
	Await(bundle);
	// A cancelled download reports 1 as well: that share means that it has ended, not that there
	// is a bundle.
	EXPECT_EQ(shares.back(), 1);

	std::vector<std::string> heard;
	const Observer_Notification observer(facade, {Client_Web_Request::RequestFreezeNotification},
		[&](const Notification& notification) { heard.push_back(notification.Body<std::string>()); });
	const auto frozen = client.GetStringAsync(content + "frozen", true);
	Advance(1);
	// The app comes back after a minute in the background.
	engine->Frame(60);
	Advance(0.1);
	// One frame of 60 seconds causes a single notification, with the address as its body.
	EXPECT_THAT(heard, ElementsAre(content + "frozen"));
	EXPECT_THAT(
		TakeProblems(), ElementsAre(HasSubstr("hanging after 60 seconds, sending analytics event; url = " + content)));
}
