/*
 * Sends requests to a local server and checks what a transfer tells of its outcome, status, body,
 * error and progress. The server is given files and faults first, and then a transfer is sent and
 * awaited while the engine runs. Several tests ask the server afterwards what it received, since
 * the client alone can't show that. Others move time on to reach the timeouts, or count the open
 * transfers to see that nothing is left behind.
 */
#include "platform/net/http.h"

#include "back_end_test.h"
#include "platform/data/crypto.h"
#include "platform/data/json.h"

#include <gmock/gmock.h>

using namespace http;
using testing::HasSubstr;

namespace
{
struct Http : Back_End_Test
{
	Transfer Get(const std::string& path, double timeout = 10)
	{
		return Send({.url = backEnd.Address() + path, .timeout = timeout});
	}
	void Finish(const Transfer& transfer) { Await(transfer.Finished()); }
};
}

TEST_F(Http, GivesTheAnswer)
{
	backEnd.Write("content/text", "grüße");
	const Transfer text = Get("content/text");
	// The answer can't be there yet, as no frame has run since the request was sent.
	EXPECT_FALSE(text.IsDone());
	EXPECT_EQ(text.DownloadProgress(), 0);
	Finish(text);
	EXPECT_TRUE(text.IsSuccess());
	EXPECT_EQ(text.Status(), 200);
	EXPECT_EQ(text.Text(), "grüße");
	// Bytes are counted, not letters: "ü" and "ß" take two each in UTF-8, which makes 7 for five
	// letters.
	EXPECT_EQ(text.DownloadedBytes(), 7);
	EXPECT_EQ(text.DownloadProgress(), 1);
	EXPECT_EQ(text.Error(), "");

	// The length is given because the bytes end with a zero, which would otherwise be lost.
	const std::string bytes("\x89PNG\0", 5);
	backEnd.Write("content/picture", bytes);
	const Transfer picture = Get("content/picture");
	Finish(picture);
	EXPECT_EQ(picture.Body(), bytes);

	// The byte C3 begins a letter of two bytes, but a quotation mark follows. Only the broken
	// letter is replaced, and the mark behind it stays.
	backEnd.Write("content/text", "[\"gr\xC3\"]");
	const Transfer brokenLetter = Get("content/text");
	Finish(brokenLetter);
	EXPECT_EQ(brokenLetter.Text(), "[\"gr\uFFFD\"]");

	const std::string packed = Gzip(std::string(5000, 'x'));
	backEnd.Write("content/text", packed);
	backEnd.SetFaults(R"({"/content/text": {"contentEncoding": "gzip"}})");
	const Transfer unpacked = Get("content/text");
	Finish(unpacked);
	EXPECT_EQ(unpacked.Body().size(), 5000u);
	// Progress is counted in the bytes that were transferred, so it is the packed size and not the
	// 5000 of the body.
	EXPECT_EQ(unpacked.DownloadedBytes(), std::int64_t(packed.size()));

	const Transfer head = Send({.url = backEnd.Address() + "content/text", .method = Method::head});
	Finish(head);
	EXPECT_TRUE(head.IsSuccess());
	EXPECT_EQ(head.Status(), 200);
	EXPECT_EQ(head.Body(), "");
}

TEST_F(Http, TellsHowATransferFailed)
{
	// "cutAfter" counts from the start of the answer, header included: after 0 bytes there is not
	// even a status, after 84 there is a status but no body, and after 100 the body has begun. A
	// change to the server's header lines moves these limits.
	backEnd.SetFaults(R"({
		"/content/busy": {"status": 503, "body": "later"},
		"/content/refusedAndCut": {"status": 400, "body": "This answer is long enough to be cut", "cutAfter": 110},
		"/pages/cut": {"cutAfter": 100},
		"/pages/empty": {"cutAfter": 0},
		"/pages/headerOnly": {"cutAfter": 84},
		"/pages/garbage": {"body": "][", "contentType": "image/png"},
		"/pages/unpackable": {"contentEncoding": "gzip"},
		"/content/packed": {"contentEncoding": "gzip"},
		"/content/packedAndCut": {"contentEncoding": "gzip", "cutAfter": 150}
	})");
	const std::string packed = Gzip("This page is long enough to be cut in the middle of it");
	backEnd.Write("content/packed", packed);
	backEnd.Write("content/packedAndCut", packed);
	Local_Backend stopped;
	stopped.Stop();

	struct Case
	{
		std::string url;
		Outcome outcome;
		int status;
		std::string body;
	};
	const std::string& address = backEnd.Address();
	// A cut connection outweighs a status of 400, and what had arrived is kept. A body that can't
	// be unpacked, or was cut while packed, is given as it came. Addresses that can't be used fail
	// like a server that doesn't answer, with status 0, and don't throw.
	for (const Case& expected : std::initializer_list<Case>{
			 {address + "content/busy", Outcome::protocol_error, 503, "later"},
			 {address + "content/missing", Outcome::protocol_error, 404, "There is nothing here.\n"},
			 {address + "pages/cut", Outcome::connection_error, 200, "This page"},
			 {address + "content/refusedAndCut", Outcome::connection_error, 400, "This answ"},
			 {address + "pages/empty", Outcome::connection_error, 0, ""},
			 {address + "pages/headerOnly", Outcome::connection_error, 200, ""},
			 {address + "pages/garbage", Outcome::success, 200, "]["},
			 {address + "pages/unpackable", Outcome::unusable_data, 200, "This page"},
			 {address + "content/packed", Outcome::success, 200, "This page"},
			 {address + "content/packedAndCut", Outcome::connection_error, 200, packed},
			 {stopped.Address(), Outcome::connection_error, 0, ""},
			 {"/getPersonalizedMessages", Outcome::connection_error, 0, ""},
			 {"http:///page", Outcome::connection_error, 0, ""},
			 {"http://[broken", Outcome::connection_error, 0, ""},
			 {"file:///etc/hostname", Outcome::connection_error, 0, ""},
			 {"", Outcome::connection_error, 0, ""},
		 })
	{
		const Transfer transfer = Send({.url = expected.url, .timeout = 10});
		Finish(transfer);
		EXPECT_EQ(transfer.GetOutcome(), expected.outcome) << expected.url;
		EXPECT_EQ(transfer.Status(), expected.status) << expected.url;
		// Nine characters are enough to tell the bodies apart, and for cut answers the exact
		// length doesn't matter.
		EXPECT_EQ(transfer.Body().substr(0, 9), expected.body.substr(0, 9)) << expected.url;
		EXPECT_EQ(transfer.Error().empty(), transfer.IsSuccess()) << expected.url;
		EXPECT_FALSE(transfer.IsAborted()) << expected.url;
	}
	EXPECT_EQ(CountOpenTransfers(), 0);
}

TEST_F(Http, NeverPostsTwice)
{
	backEnd.SetFaults(R"({"/command/": {"cutAfter": 0}})");
	const Transfer gift = Send({.url = backEnd.Address() + "command/books/rewardedBook",
		.method = Method::post,
		.headers = {{"Content-Type", "text/plain"}},
		.body = "5 flowers"});
	Finish(gift);
	EXPECT_EQ(gift.GetOutcome(), Outcome::connection_error);
	EXPECT_THAT(gift.Error(), HasSubstr("closed"));
	// The server has seen the request although it gave no answer. A second attempt would appear
	// here as a second entry and could reward the player twice.
	EXPECT_EQ(backEnd.Send("GET", "/control/requests").body, R"(["POST /command/books/rewardedBook"])");
}

TEST_F(Http, EndsATransferThatFallsSilent)
{
	for (const char* file : {"content/bundle", "content/drops"})
		backEnd.Write(file, std::string(100'000, 'x'));
	backEnd.SetFaults(R"({"/pages/": {"freezeAfter": 0},
		"/content/bundle": {"bytesPerSecond": 20000}, "/content/drops": {"bytesPerSecond": 2000}})");
	const Transfer frozen = Get("pages/online-1");
	// A timeout of 0 means that there is none, so this one is still waiting at the end of the
	// test.
	const Transfer patient = Get("pages/online-1", 0);
	Advance(9.9);
	EXPECT_FALSE(frozen.IsDone());
	Advance(0.2);
	EXPECT_TRUE(frozen.IsDone());
	EXPECT_EQ(frozen.GetOutcome(), Outcome::connection_error);
	EXPECT_EQ(frozen.Error(), "Request timeout");

	const std::string& address = backEnd.Address();
	// The timeout is one of silence, so a steady download may last longer than 10 seconds. A short
	// request is limited as a whole, and one that merely trickles is given up as well.
	for (const auto& [request, isGivenUp] : std::initializer_list<std::pair<Request, bool>>{
			 {{.url = address + "content/bundle", .timeout = 10}, false},
			 {{.url = address + "content/bundle", .timeout = 10, .isShort = true}, true},
			 {{.url = address + "content/drops", .timeout = 10}, true},
		 })
	{
		const Transfer slow = Send(request);
		for (int pieces = 0; pieces < 3 && !slow.IsDone(); ++pieces)
		{
			// The count is taken once, when the lambda is made, so this waits for new bytes. A
			// pause of 9 seconds stays below the timeout, but the second one brings the total to
			// 18.
			RunUntil([&, known = slow.DownloadedBytes()] { return slow.DownloadedBytes() > known; });
			Advance(9);
		}
		EXPECT_EQ(slow.IsDone(), isGivenUp) << request.url;
	}
	EXPECT_FALSE(patient.IsDone());
}

TEST_F(Http, RefusesAnAnswerThatIsFarTooLong)
{
	// One byte more than 128 MiB. Spaces pack well, so the server sends little and the length
	// shows only while unpacking.
	constexpr std::size_t tooLong = (128 << 20) + 1;
	backEnd.Write("content/packed", Gzip(std::string(tooLong, ' ')));
	backEnd.SetFaults(R"({
		"/content/packed": {"contentEncoding": "gzip"},
		"/pages/endless": {"endless": true},
		"/pages/refusal": {"status": 400, "endless": true}
	})");
	for (const auto& [path, outcome] : std::initializer_list<std::pair<const char*, Outcome>>{
			 {"content/packed", Outcome::unusable_data},
			 {"pages/endless", Outcome::unusable_data},
			 {"pages/refusal", Outcome::protocol_error},
		 })
	{
		const Transfer transfer = Get(path);
		Finish(transfer);
		EXPECT_EQ(transfer.GetOutcome(), outcome) << path;
		// The transfer must stop early instead of gathering everything and refusing it afterwards.
		EXPECT_LT(transfer.Body().size(), tooLong / 2) << path;
		EXPECT_THAT(transfer.Error(), HasSubstr("too l")) << path;
	}
}

TEST_F(Http, CanBeAbortedAndReleasedAtAnyTime)
{
	backEnd.SetFaults(R"({"/pages/frozen": {"freezeAfter": 0}})");
	const Transfer transfer = Get("pages/frozen");
	Advance(0.1);
	transfer.Abort();
	transfer.Abort();
	Finish(transfer);
	EXPECT_EQ(transfer.GetOutcome(), Outcome::connection_error);
	EXPECT_EQ(transfer.Error(), "Request aborted");
	EXPECT_TRUE(transfer.IsAborted());

	const Transfer finished = Get("pages/online-1");
	Finish(finished);
	finished.Abort();
	EXPECT_TRUE(finished.IsSuccess());

	// The transfer itself is gone at the end of this statement and only the task is left. It
	// closes at once, and the task doesn't finish, not even after the timeout of 10 seconds.
	Task<> released = Get("pages/frozen").Finished();
	EXPECT_EQ(CountOpenTransfers(), 0);
	Advance(20);
	EXPECT_FALSE(released.IsDone());
}

TEST_F(Http, NoTransferWaitsForAnother)
{
	backEnd.SetFaults(R"({"/pages/frozen": {"freezeAfter": 0}})");
	std::vector<Transfer> frozen;
	for (int i = 0; i < 30; ++i)
		frozen.push_back(Get("pages/frozen", 0));
	const Transfer quick = Get("pages/online-1");
	while (!quick.IsDone())
		engine->Frame(0);
	EXPECT_TRUE(quick.IsSuccess());
	EXPECT_EQ(CountOpenTransfers(), 30);
}

TEST_F(Http, ATransferThatWasGivenUpHoldsNoConnection)
{
	backEnd.SetFaults(R"({"/pages/frozen": {"freezeAfter": 0}})");
	for (int i = 0; i < 7; ++i)
	{
		const Transfer transfer = Get("pages/frozen");
		// Waits until the server has the request of this round, so that a real connection is given
		// up. Even rounds abort it, odd ones just let go of it.
		RunUntil(
			[&] { return json::Parse(backEnd.Send("GET", "/control/requests").body).Items().size() > std::size_t(i); });
		if (i % 2 == 0)
			transfer.Abort();
	}
	const Transfer next = Get("pages/online-1");
	Finish(next);
	EXPECT_TRUE(next.IsSuccess());
}

TEST_F(Http, PostsTextsAndForms)
{
	backEnd.SetFaults(R"({"/forms": {"body": "thanks"}})");
	Finish(Send({.url = backEnd.Address() + "forms",
		.method = Method::post,
		.headers = {{"Content-Type", "text/plain"}},
		.body = "grüße"}));
	EXPECT_EQ(backEnd.Send("GET", "/control/body").body, "grüße");

	const std::string bytes("a\0b", 3);
	const Transfer form = Send({.url = backEnd.Address() + "forms",
		.method = Method::post,
		.form = {{"greeting", "grüße"}, {"empty", ""}, {"bytes", bytes, false}}});
	Finish(form);
	EXPECT_EQ(form.Text(), "thanks");
	EXPECT_EQ(form.UploadProgress(), 1);
	const std::string sent = backEnd.Send("GET", "/control/body").body;
	// The boundary is read from the body's first line, dashes included, so the test needn't know
	// how it is chosen.
	const std::string boundary = sent.substr(0, sent.find('\r'));
	const std::string text = "Content-Type: text/plain; charset=utf-8\r\n\r\n";
	const std::string next = "\r\n" + boundary;
	const std::string section = "\r\nContent-Disposition: form-data; name=";
	EXPECT_EQ(sent, boundary + section + "\"greeting\"\r\n" + text + "grüße" + next + section + "\"empty\"\r\n" + text +
						next + section + "\"bytes\"\r\nContent-Type: application/octet-stream\r\n\r\n" + bytes + next +
						"--\r\n");
}
