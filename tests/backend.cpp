/*
 * Drives a running back end from outside, through its HTTP answers and the files in its folders.
 * Most tests start a Local_Backend of their own, write data files, log in a device and look for
 * pieces of JSON in the answers. Packets go through Post, which encrypts the text and expects
 * status 200, so a refused packet shows as "status":"error" in the answer's text. Calls that need
 * a session or the server key go through PostWith. Where a test stops the back end and starts it
 * again, what it reads afterwards must come from the files.
 */
#include "back_end_client.h"

#include <atomic>
#include <chrono>
#include <future>

using namespace std::chrono_literals;
using testing::AllOf;
using testing::HasSubstr;
using testing::Not;

TEST(Backend, KeepsWhatPlayersChange)
{
	Local_Backend backend;
	backend.Write("data/books.json", R"([
		{"bookId": "waltz1", "likes": 5, "flowers": 10, "givers": [{"userId": "other", "flowers": 4}]},
		{"bookId": "starlight1", "flowers": 11, "weeklyFlowers": 2, "previousRank": 1}
	])");
	backend.Write("data/mails.json", R"([{"id": 1, "payload": [{"id": "Keys", "amount": 2}]},
		{"id": 2, "product": "Token", "amount": 7}])");
	const std::string me = LogIn(backend, "phone").userId;
	// The second like of waltz1 must not count, nor the second gift with the giftId "a", which is
	// the same gift sent again. The gift without a giftId counts by itself. So waltz1 gains one
	// like and 2 + 1 = 3 flowers, and starlight1 ends with no like.
	for (const auto& [packet, text] : std::initializer_list<std::pair<const char*, const char*>>{
			 {"books/like", R"({"device_id": "phone", "bookId": "waltz1"})"},
			 {"books/like", R"({"device_id": "phone", "bookId": "waltz1"})"},
			 {"books/like", R"({"device_id": "phone", "bookId": "starlight1"})"},
			 {"books/removeLike", R"({"device_id": "phone", "bookId": "starlight1"})"},
			 {"books/rewardedBook", R"({"device_id": "phone", "bookId": "waltz1", "amount": 2, "giftId": "a"})"},
			 {"books/rewardedBook", R"({"device_id": "phone", "bookId": "waltz1", "amount": 2, "giftId": "a"})"},
			 {"books/rewardedBook", R"({"device_id": "phone", "bookId": "waltz1", "amount": 1})"},
		 })
		EXPECT_THAT(Post(backend, packet, text), HasSubstr(R"("status":"ok")")) << packet;
	// Mail 2 has a product and an amount where mail 1 has a payload. The answer still gives the
	// reward as a list of id and cnt.
	EXPECT_THAT(Post(backend, "message/reward", R"({"device_id": "phone", "umid": 2})"),
		HasSubstr(R"("rewardInfo":[{"id":"Token","cnt":7}])"));
	// From here on, all that the player did must come back from the saved state.
	backend.Stop();
	backend.Start();

	// waltz1 had 5 likes and got 1. starlight1 has no "likes" in its data, so it counts from 0.
	EXPECT_THAT(Post(backend, "books/getBooksInfo", R"({"device_id": "phone"})"),
		HasSubstr(R"("likeBooksInfo":{"starlight1":0,"waltz1":6},"userLikeds":["waltz1"])"));
	// 10 + 3 = 13 flowers put waltz1 ahead of the 11 of starlight1. A book without a previousRank
	// gets -1.
	EXPECT_THAT(Post(backend, "books/bookLeaderboards", "{}"),
		HasSubstr(R"([{"BookId":"waltz1","Amount":13,"Rank":1,"PreviousRank":-1},)"
				  R"({"BookId":"starlight1","Amount":11,"Rank":2,"PreviousRank":1}])"));
	// The data gives waltz1 no weekly flowers, so its 3 are the new ones alone, and they beat the
	// 2 of starlight1.
	EXPECT_THAT(
		Post(backend, "books/weeklyBookLeaderboards", "{}"), HasSubstr(R"([{"BookId":"waltz1","Amount":3,"Rank":1,)"));
	// The giver "other" stands in the data with 4 flowers, so the player's 3 make rank 2.
	EXPECT_THAT(Post(backend, "books/userLeaderboards", R"({"device_id": "phone", "bookId": "waltz1"})"),
		HasSubstr(R"("UserRank":{"UserId":")" + me + R"(","BookId":"waltz1","Amount":3,"Rank":2})"));
	// A device that never logged in gets an empty entry with rank -1, not an error.
	EXPECT_THAT(Post(backend, "books/weeklyUserLeaderboards", R"({"device_id": "new", "bookId": "waltz1"})"),
		HasSubstr(R"("UserRank":{"UserId":"","BookId":"waltz1","Amount":0,"Rank":-1})"));
	// A mail whose reward was taken is no longer listed, and taking it a second time is refused.
	EXPECT_THAT(Post(backend, "redeem/mail", R"({"device_id": "phone"})"), Not(HasSubstr(R"("id":2)")));
	EXPECT_THAT(
		Post(backend, "message/reward", R"({"device_id": "phone", "umid": 2})"), HasSubstr(R"("status":"error")"));

	// A new week begins.
	backend.Write(
		"state/players.json", R"({")" + me + R"(": {"week": "2020-01-06T00:00:00Z", "weeklyFlowers": {"waltz1": 3}}})");
	// The 3 flowers in the file belong to a week of 2020, so the count begins again and this gift
	// makes 1. An answer of 4 would mean that the old week was carried on, or that the file was
	// not read.
	Post(backend, "books/rewardedBook", R"({"device_id": "phone", "bookId": "waltz1", "amount": 1})");
	EXPECT_THAT(Post(backend, "books/weeklyUserLeaderboards", R"({"device_id": "phone", "bookId": "waltz1"})"),
		HasSubstr(R"("BookId":"waltz1","Amount":1,"Rank":1)"));
}

// Two back ends change the same player at the same time, and neither may overwrite what the other
// one saved. Each likes 20 books of its own, so a lost change shows as a missing like.
TEST(Backend, SharesItsPlayersWithAnotherOne)
{
	const Local_Backend first;
	// Takes the address of the first one, which must therefore be declared before it: locals are
	// destroyed in reverse order, so the first outlives it.
	const Local_Backend second(&first);
	constexpr int count = 20;
	std::string books;
	// Builds [{"bookId": "waltz0"}, {"bookId": "starlight0"}, ... with 40 books. The closing
	// bracket is added when the files are written.
	for (int i = 0; i < count; ++i)
		for (const char* name : {"waltz", "starlight"})
			books += (books.empty() ? R"([{"bookId": ")" : R"(, {"bookId": ")") + std::string(name) +
					 std::to_string(i) + "\"}";
	first.Write("data/books.json", books + "]");
	second.Write("data/books.json", books + "]");
	// The token comes from the first back end, and the second must accept it too.
	const std::string session = "Authorization: Session " + LogIn(first, "phone").token;
	const auto like = [&](const Local_Backend& backend, const std::string& book) {
		for (int i = 0; i < count; ++i)
		{
			// A save of 100,000 characters goes before each like, so large and small changes to
			// one player come from both sides at once.
			const std::string save = R"({"data": {"save_player_data": ")" + std::string(100'000, 'x') + "\"}}";
			EXPECT_THAT(PostWith(session, backend, "/game/rpc/set_user_data", save).body, HasSubstr("timestamp"));
			Post(backend, "books/like", R"({"device_id": "phone", "bookId": ")" + book + std::to_string(i) + R"("})");
		}
	};
	const auto other = std::async(std::launch::async, [&] { like(second, "waltz"); });
	like(first, "starlight");
	// Without this wait the likes would be counted while the other thread still adds some.
	other.wait();
	const std::string info = Post(first, "books/getBooksInfo", R"({"device_id": "phone"})");
	const std::string likes = info.substr(info.find("userLikeds"));
	// 40 liked books have 39 commas between them, and what follows the list in the answer adds 3,
	// which makes 42. Another field after the list would change the 3.
	EXPECT_EQ(std::count(likes.begin(), likes.end(), ','), 2 * count - 1 + 3) << likes;
}

TEST(Backend, AnswersFromFilesThatADeveloperEdits)
{
	const Local_Backend backend;
	EXPECT_THAT(
		Post(backend, "version", "{}"), AllOf(HasSubstr(R"("specVersion":)"), HasSubstr(R"("UrlAos":"/pages/store")")));
	// The file begins with a byte order mark and has Windows line ends, as some editors write it.
	// It is used without a restart.
	backend.Write("data/version.json", "\xEF\xBB\xBF{\"specVersion\": 9,\r\n\"timestamp\": 0}\r\n");
	EXPECT_THAT(Post(backend, "version", "{}"), HasSubstr(R"({"specVersion":9,"timestamp":0,)"));
	// A file that ends halfway can't be parsed, so the last good one goes on answering.
	backend.Write("data/version.json", R"({"specVersion": 10,)");
	EXPECT_THAT(Post(backend, "version", "{}"), HasSubstr(R"({"specVersion":9,"timestamp":0,)"));

	// The payload is written as an object but goes out as a string of JSON. Dates become
	// milliseconds since 1970: 1970-01-02 is one day, 86,400,000, and the minute in the finish
	// date adds 60,000 to its whole days.
	backend.Write("data/broadcasts.json",
		R"([{"type": "easter", "payload": {"a": [1]}, "startDate": "1970-01-02", "finishDate": "2970-01-02 00:01"}])");
	EXPECT_THAT(Post(backend, "broadcasts/getBroadcasts", "{}"),
		HasSubstr(R"("payload":"{\"a\":[1]}","startDate":"86400000","finishDate":"31557081660000")"));
	backend.Write(
		"data/broadcasts.json", R"([{"type": "easter", "startDate": "3 days ago", "finishDate": "in 1 day"}])");
	const std::string relative = Post(backend, "broadcasts/getBroadcasts", "{}");
	// Skips the name and the three characters ":" after it, reads the milliseconds up to the
	// closing quote, and rounds down to whole days.
	const auto dayOf = [&](const std::string& name) {
		return std::stoll(relative.substr(relative.find(name) + name.size() + 3)) / 86'400'000;
	};
	// From 3 days ago to 1 day ahead are 4 days, whatever today is.
	EXPECT_EQ(dayOf("finishDate") - dayOf("startDate"), 4);
	// These days count from when the player came. The packet names no player, and is answered as
	// for one on his first day: day 1 has begun, day 2 has not.
	backend.Write(
		"data/broadcasts.json", R"([{"id": "for who has just come", "startDate": "day 1", "finishDate": "day 4"},
		{"id": "for later", "startDate": "day 2"}])");
	const std::string first = Post(backend, "broadcasts/getBroadcasts", "{}");
	EXPECT_THAT(first, AllOf(HasSubstr("for who has just come"), Not(HasSubstr("for later"))));
	// This type gets its dates as text with a T, not as milliseconds. The start is today, so the
	// pattern leaves all but the century open.
	backend.Write("data/broadcasts.json",
		R"([{"type": "limited_exemption", "startDate": "in 0 days", "finishDate": "2970-01-02 18:05"}])");
	EXPECT_THAT(Post(backend, "broadcasts/getBroadcasts", "{}"),
		testing::ContainsRegex("\"startDate\":\"20..-..-..T00:00:00\",\"finishDate\":\"2970-01-02T18:05:00\""));

	// YEAR is replaced in the id as well as in the date, and 1 January of the current year has
	// begun on any day. What has ended or not yet begun is left out.
	backend.Write("data/broadcasts.json", R"([{"id": "spring-YEAR", "startDate": "YEAR-01-01"},
		{"id": "over", "finishDate": "1 day ago"}, {"id": "to come", "startDate": "in 2 days"}])");
	EXPECT_THAT(Post(backend, "broadcasts/getBroadcasts", "{}"),
		AllOf(testing::ContainsRegex("\"id\":\"spring-20..\""), Not(HasSubstr("over")), Not(HasSubstr("to come"))));

	// The date has a T where the others have a space, so the whole file is refused and the list
	// from before stays in use.
	backend.Write("data/broadcasts.json", R"([{"type": "easter", "startDate": "1970-01-03T18:00"}])");
	EXPECT_THAT(Post(backend, "broadcasts/getBroadcasts", "{}"), HasSubstr("spring")) << "a date with a mistake";
}

// There are two kinds of refusal. A body that can't be decrypted gets an HTTP error, while a
// decrypted one with useless content gets status 200 and an error in its text.
TEST(Backend, RefusesWhatIsNoPacket)
{
	const Local_Backend backend;
	// As long as the right key, 16 characters, so that only its value is wrong.
	const std::string otherKey = "another-key-0000";
	for (const std::string& body : {std::string(), std::string("{}"), std::string("garbage!"), ToBase64("short"),
			 ToBase64(EncryptAes("{}", otherKey, otherKey))})
		EXPECT_EQ(backend.Send("POST", "/command/version", body).status, 400) << body;
	// The size alone decides here, hence 413 and not the 400 of the other bad bodies.
	EXPECT_EQ(backend.Send("POST", "/command/version", std::string(9'000'000, 'A')).status, 413);
	// In turn: no object, broken JSON, a bookId of the wrong type, no bookId, and no device. Post
	// itself checks that the status is still 200.
	for (const char* text : {"[]", "{", R"({"bookId": 5})", R"({"device_id": "phone"})", R"({"bookId": "waltz1"})"})
		EXPECT_THAT(Post(backend, "books/like", text), HasSubstr(R"("status":"error")")) << text;
}

TEST(Backend, OutlivesGarbage)
{
	const Local_Backend backend;
	const std::string request = "POST /command/version HTTP/1.1\r\n";
	// The length 5 is given because the text has a zero byte in it, at which a plain literal would
	// end.
	for (const std::string& garbage : {std::string("\x16\x03\x01\0\xff", 5), std::string(100'000, 'A'),
			 request + "Content-Length: -5\r\n\r\n", request + "Transfer-Encoding: chunked\r\n\r\nxyz\r\n"})
	{
		// The garbage stands where the method belongs, at the start of the request. Its own answer
		// doesn't matter, only that the next packet is answered as usual.
		backend.Send(garbage, "/");
		EXPECT_THAT(Post(backend, "version", "{}"), HasSubstr(R"("status":"ok")"));
	}
	// Deep nesting must end in an error. A parser that calls itself for each bracket without a
	// limit could run out of stack.
	EXPECT_THAT(Post(backend, "books/like", std::string(20'000, '[')), HasSubstr(R"("status":"error")"));
}

// A gift that was answered must be on disk already, since SIGKILL leaves the process no moment to
// save anything.
TEST(Backend, KeepsEveryGiftWhenItIsKilled)
{
	Local_Backend backend;
	backend.Write("data/books.json", R"([{"bookId": "waltz1"}])");
	LogIn(backend, "phone");
	// Without a giftId each sending counts as a new gift, so one encrypted text can be sent again
	// and again.
	const std::string gift = Encrypted(R"({"device_id": "phone", "bookId": "waltz1", "amount": 1})");
	int given = 0;
	for (int round = 0; round < 5; ++round)
	{
		std::atomic<int> answers = 0;
		// Counts only the gifts that were answered, and ends with the first that gets no 200,
		// which is when the back end dies.
		const auto player = std::async(std::launch::async, [&] {
			while (backend.Send("POST", "/command/books/rewardedBook", gift).status == 200)
				++answers;
		});
		// Also ends when the player has stopped early, or a back end that refuses gifts would keep
		// this loop going forever.
		while (answers < 20 && player.wait_for(0s) != std::future_status::ready)
			;
		backend.Stop(SIGKILL);
		// Must come before the start: a player still sending would reach the new process and go
		// on, and the count would change while it is read.
		player.wait();
		backend.Start();

		const std::string ranking = Post(backend, "books/bookLeaderboards", "{}");
		// 9 is the length of "Amount": with its quotes and colon.
		const int kept = std::stoi(ranking.substr(ranking.find("\"Amount\":") + 9));
		given += answers;
		// The last gift may have been saved although its answer never arrived. Only one is under
		// way at a time, so after 20 answers 20 or 21 are right, and 19 would be a lost gift.
		EXPECT_TRUE(kept == given || kept == given + 1) << kept << " of " << given;
		// Goes on from what was really kept, else the unanswered gifts of several rounds would add
		// up.
		given = kept;
	}
}

// Damages each state file in five ways, one at a time, and expects the back end to lose nothing,
// as it can fall back on a copy. Only when the copy is damaged too may something be lost.
TEST(Backend, StartsWithDamagedFiles)
{
	Local_Backend backend;
	const std::string packet = R"({"device_id": "phone", "bookId": "waltz1"})";
	const std::string player = LogIn(backend, "phone").userId;
	Post(backend, "books/like", packet);
	Post(backend, "books/rewardedBook", R"({"device_id": "phone", "bookId": "waltz1", "amount": 5})");
	// Logs in anew for each call, so the token is fresh even after the sessions file was damaged.
	const auto useCode = [&](const std::string& request) {
		return PostForm(backend, "/forms/prm/consumePromoCode",
			{{"promoCode", "LOST-KEYS"}, {"_reqId", request}, {"braskToken", LogIn(backend, "phone").token}})
			.status;
	};
	EXPECT_EQ(useCode("first"), 200);
	constexpr const char* gone = "gone";
	for (const char* file : {"accounts", "players", "gifts", "sessions", "support_codes"})
		for (const char* damage : {"", "{\"half\": ", "\xff garbage", R"({"gifts": 5, "key": 5})", gone})
		{
			// Stopped before the file is touched, so that the running process can't write over the
			// damage and the next start finds it.
			backend.Stop();
			const std::string name = std::string(file) + ".json";
			backend.Write("state/" + name, damage);
			// Compares pointers, not text, which works because the list holds the pointer `gone`
			// itself. The file is written first in this case too, then removed.
			if (damage == gone)
				std::filesystem::remove(backend.StateFolder() / name);
			backend.Start();
			// The code was used up by the request "first". A new request id must not make it valid
			// again, whichever file was damaged.
			EXPECT_EQ(useCode("second"), 400) << file << damage;
			EXPECT_EQ(LogIn(backend, "phone").userId, player) << file << damage;
			EXPECT_THAT(Post(backend, "books/getBooksInfo", packet), HasSubstr(R"("userLikeds":["waltz1"])"))
				<< file << damage;
			EXPECT_THAT(Post(backend, "version", "{}"), Not(HasSubstr("messageToClient"))) << file << damage;
		}

	// When the copy is damaged too, the back end tells the players.
	backend.Stop();
	for (const char* file : {"state/players.json", "state/players.json.copy"})
		backend.Write(file, "");
	backend.Start();
	EXPECT_THAT(Post(backend, "version", "{}"), HasSubstr("#server_file_damaged players.json"));
	// The account is still found, although the player's own record and its copy are lost.
	EXPECT_EQ(LogIn(backend, "phone").userId, player);
	EXPECT_THAT(Post(backend, "books/like", packet), HasSubstr(R"("status":"ok")"));
}

TEST(Backend, RenewsNoSessionOfAPhoneThatWasUnlinked)
{
	const Local_Backend backend;
	const std::string key = "Authorization: " + std::string(server_key);
	// The answer is kept as text because the refresh call takes it back unchanged.
	const std::string login = PostWith(key, backend, "/game/login", R"({"device_id": "lost phone"})").body;
	const json::Value session = json::Parse(login);
	const std::string owner = "Authorization: Session " + session["token"].To<std::string>();
	const auto renew = [&] { return PostWith(key, backend, "/game/refresh", login).status; };
	// Shows that the session can be renewed at all, so the 401 at the end comes from the
	// unlinking.
	EXPECT_EQ(renew(), 200);
	// The account is linked to Google first, which leaves it another way in once the phone is
	// gone.
	PostWith(owner, backend, "/game/rpc/hijack_google_link", R"({"google_token": "sandbox/google/Ada"})");
	PostWith(owner, backend, "/game/unlink_device", R"({"device_id": "lost phone"})");
	EXPECT_EQ(renew(), 401);
}

// Else another phone would find no save, and begin the account anew.
TEST(Backend, KeepsADamagedSaveInItsPlaceUntilTheNextOneIsWritten)
{
	const Local_Backend backend;
	const auto [player, token] = LogIn(backend, "phone");
	const auto call = [&, session = "Authorization: Session " + token](
						  const std::string& name, const std::string& text) {
		return json::Parse(PostWith(session, backend, "/game/rpc/" + name, text).body);
	};
	// The timestamp in the answer names this save. The next one sends it back as "replaces".
	const auto damaged = call("set_user_data", R"({"data": {"save_player_data": "damaged"}})")["payload"]["timestamp"]
							 .To<std::int64_t>();
	// Makes a folder with the name of the new file, so the back end can't write that file. The
	// call must then fail and leave the older save in place.
	backend.Write("state/saves/" + player + ".json.new/in_the_way", "");
	const std::string next = R"({"data": {"save_player_data": "next"}, "replaces": )" + std::to_string(damaged) + "}";
	EXPECT_EQ(call("set_user_data", next)["status_code"].To<int>(), -1);
	EXPECT_EQ(
		call("save_download", R"({"keys": ["save_player_data"]})")["payload"]["save_player_data"].To<std::string>(),
		"damaged");

	const auto saves = backend.StateFolder() / "saves";
	const auto countSaves = [&] { return std::distance(std::filesystem::directory_iterator(saves), {}); };
	std::filesystem::remove_all(saves / (player + ".json.new"));
	// The same request, with the same timestamp, now succeeds: the failed try has changed nothing.
	EXPECT_EQ(call("set_user_data", next)["status_code"].To<int>(), 1);
	EXPECT_EQ(countSaves(), 2) << "the damaged one may still be of use";
	call("account_delete", "{}");
	// Deleting the account removes the save and also the damaged one that was set aside.
	EXPECT_EQ(countSaves(), 0);
}

TEST(Backend, GivesOutContentAndNothingElse)
{
	const Local_Backend backend;
	backend.Write("content/bundles/android/2/bundlesHashMap", "a:1\n");

	EXPECT_EQ(backend.Send("GET", "/content/bundles/android/2/bundlesHashMap").body, "a:1\n");
	EXPECT_EQ(backend.Send("HEAD", "/content/bundles/android/2/bundlesHashMap").body, "");
	EXPECT_EQ(backend.Send("HEAD", "/pages/online-1").status, 200);
	// A missing file, folders, ways out of the content folder by .. or by a second slash, and a
	// packet's path asked for with GET: all look the same from outside, a plain 404.
	for (const char* path : {"/content/missing", "/content/bundles", "/content/", "/content/../data/version.json",
			 "/content/bundles/../../data/version.json", "/content//etc/passwd", "/", "/command/version"})
		EXPECT_EQ(backend.Send("GET", path).status, 404) << path;
}

TEST(Backend, FailsAsATestAsks)
{
	const Local_Backend backend;
	const std::string text(10'000, 'x');
	backend.Write("content/file", text);
	// Both of the first two entries fit /content/file. The one for the exact file answers first,
	// but only once, and after that the entry for the folder applies.
	backend.SetFaults(R"({
		"/content/": {"cutAfter": 5000},
		"/content/file": {"status": 503, "body": "later", "times": 1},
		"/pages/": {"bytesPerSecond": 1000}
	})");

	const auto unavailable = backend.Send("GET", "/content/file");
	EXPECT_EQ(unavailable.status, 503);
	EXPECT_EQ(unavailable.body, "later");
	const auto cut = backend.Send("GET", "/content/file");
	EXPECT_EQ(cut.status, 200);
	// The body stays below 5000 since the answer's headers count towards cutAfter too.
	EXPECT_GT(cut.body.size(), 4000u);
	EXPECT_LT(cut.body.size(), 5000u);
	const auto begin = std::chrono::steady_clock::now();
	EXPECT_EQ(backend.Send("GET", "/pages/online-1").status, 200);
	EXPECT_GE(std::chrono::steady_clock::now() - begin, 100ms); // for more than a hundred bytes

	backend.SetFaults("{}");
	EXPECT_EQ(backend.Send("GET", "/content/file").body, text);
	// A fault of an unknown kind is refused, so a misspelt one can't pass unnoticed.
	EXPECT_EQ(backend.Send("PUT", "/control/faults", R"({"/": {"freeze": true}})").status, 400);
	// Requests that a fault answered are listed too, in their order. Those to /control/ are not.
	EXPECT_EQ(backend.Send("GET", "/control/requests").body,
		R"(["GET /content/file","GET /content/file","GET /pages/online-1","GET /content/file"])");
}

TEST(Backend, EndsWhenItsGameWasClosedMeanwhile)
{
	// Starts the program through a shell instead of Local_Backend, because its output and its exit
	// code are what matters here.
	const Temporary_Folder state;
	const std::string program = " '" BACKEND_PROGRAM "' --port 0 --state " + state.string();
	// `timeout` ends the program after the given seconds and then returns 124. So 1 means that the
	// program gave up by itself within 20 seconds, and 124 that it was still running after one
	// second.
	const auto start = [&](const std::string& how) { return "cd '" PROJECT_FOLDER "' && timeout " + how; };
	// pclose() closes the pipe before it waits, so the program can't write its output.
	EXPECT_EQ(WEXITSTATUS(pclose(popen(start("20" + program + " 2>/dev/null").c_str(), "r"))), 1);
	// A service goes on when only its log has no room.
	EXPECT_EQ(WEXITSTATUS(std::system(start("1" + program + " >/dev/full 2>&1").c_str())), 124);
}
