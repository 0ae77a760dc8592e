#include "back_end_client.h"

#include <boost/asio/awaitable.hpp>
#include <boost/asio/co_spawn.hpp>
#include <boost/asio/detached.hpp>
#include <boost/asio/io_context.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/read.hpp>
#include <boost/asio/use_awaitable.hpp>
#include <boost/asio/write.hpp>
#include <sys/resource.h>

#include <atomic>
#include <chrono>
#include <thread>

using namespace std::chrono_literals;
using testing::HasSubstr, testing::Not;

namespace
{

// A request as it should be, with the JSON of each field.
struct Sample
{
	std::string path;
	std::vector<std::pair<std::string, std::string>> fields;
};

const std::pair<std::string, std::string> phone{"device_id", R"("stranger's phone")"};
const std::pair<std::string, std::string> book{"bookId", R"("waltz1")"};
const std::pair<std::string, std::string> keys{"keys", R"(["save_player_data"])"};
const std::pair<std::string, std::string> token{"token", R"("sandbox/google/Eve")"};

const std::vector<Sample> samples = {
	{"/command/version", {phone}},
	{"/command/books/getBooksInfo", {phone, {"userId", R"("nobody")"}}},
	{"/command/books/like", {phone, book}},
	{"/command/books/removeLike", {phone, book}},
	{"/command/books/rewardedBook", {phone, book, {"amount", "5"}}},
	{"/command/books/rewardedBook", {phone, {"bookId", R"("none")"}, {"amount", "5"}, {"giftId", R"("first")"}}},
	{"/command/books/bookLeaderboards", {phone}},
	{"/command/books/userLeaderboards", {phone, book}},
	{"/command/books/weeklyUserLeaderboards", {phone, book}},
	{"/command/broadcasts/getBroadcasts", {{"userId", R"("nobody")"}}},
	{"/command/redeem/mail", {phone}},
	{"/command/message/reward", {phone, {"umid", "1"}}},
	{"/command/user/changeUserGroup", {phone, {"group", "1"}}},
	{"/game/login", {phone}},
	{"/game/refresh", {{"refresh_token", R"("refresh.x.1.x")"}}},
	{"/game/account", {{"none", "1"}}},
	{"/game/unlink_device", {phone}},
	{"/game/users", {{"ids", R"(["reader-1"])"}}},
	{"/game/rpc/set_user_data", {{"data", R"({"save_player_data": "{}"})"}, {"continues", "0"}}},
	{"/game/rpc/save_upload", {{"data", R"({"save_player_data": "{}"})"}, {"replaces", "0"}}},
	{"/game/rpc/save_download", {keys}},
	{"/game/rpc/sync_data_with_auth", {{"provider", R"("googlesign")"}, token, keys}},
	{"/game/rpc/hijack_google_link", {{"google_token", R"("sandbox/google/Eve")"}}},
	{"/game/rpc/unlink_google", {{"none", "1"}}},
	{"/game/rpc/set_as_secondary_device", {phone, {"google_user_id", R"("Eve")"}, token}},
	{"/game/rpc/check_user_name", {{"user_name", R"("Eve")"}}},
	{"/game/rpc/update_user_info", {{"user_name", R"("Eve")"}, {"profile_image", "1"}, {"profile_frame", "1"},
									   {"user_description", R"("Hi")"}, {"user_region", R"("Garden")"}}},
	{"/game/rpc/set_plinthor_id", {{"plinthor_id", R"("1")"}}},
	{"/game/rpc/filter_users", {{"offset", "0"}, {"limit", "10"}}},
	{"/forms/getPersonalizedMessages", {{"braskToken", "TOKEN"}}},
	{"/forms/consumeMessageOrBroadcastId", {{"consumedIds", R"(["welcome"])"}, {"braskToken", "TOKEN"}}},
	{"/forms/recommend/recommendBooks", {{"purposes", R"(["FIRST_BOOK"])"}, {"braskToken", "TOKEN"}}},
	{"/forms/prm/consumePromoCode", {{"promoCode", "X"}, {"_reqId", "1"}, {"braskToken", "TOKEN"}}},
};

std::string Text(std::size_t length)
{
	return '"' + std::string(length, 'x') + '"';
}

// Values that replace a field of a request. With the empty one, the field is left out.
std::vector<std::string> WrongValues()
{
	std::string list = "[" + Text(3);
	for (int i = 0; i < 50'000; ++i)
		list += "," + Text(3);
	std::string unpacksTo60Megabytes(60'000'000, ',');
	for (std::size_t i = 1; i < unpacksTo60Megabytes.size(); i += 2)
		unpacksTo60Megabytes[i] = '0';
	unpacksTo60Megabytes.front() = '[';
	return {"", "\"\xff\xfe\"", Text(2000), Text(30'000), Text(7'000'000), list + "]",
		R"({"save_player_data": )" + Text(2'000'000) + "}", "{}", "[[]]", "true", "-1", "2000000000", "1e300", "0.5",
		R"({"save_player_data": ")" + ToBase64(Gzip(unpacksTo60Megabytes)) + "\"}"};
}

struct Stranger
{
	const Local_Backend& backend;
	const std::string session = LogIn(backend, "stranger's phone").token;

	// Sends a request and decrypts the answer if it is a packet.
	Local_Backend::Answer Send(const Sample& request) const
	{
		if (request.path.starts_with("/forms/"))
		{
			auto fields = request.fields;
			for (auto& [name, value] : fields)
				if (value == "TOKEN")
					value = session;
			return PostForm(backend, request.path, fields);
		}
		std::string body;
		for (const auto& [name, value] : request.fields)
			body += (body.empty() ? "{\"" : ", \"") + name + "\": " + value;
		body += body.empty() ? "{}" : "}";
		const bool isLogin = request.path == "/game/login" || request.path == "/game/refresh";
		if (request.path.starts_with("/game/"))
			return PostWith(
				"Authorization: " + (isLogin ? server_key : "Session " + session), backend, request.path, body);
		auto answer = backend.Send("POST", request.path, Encrypted(body));
		if (answer.status == 200)
			answer.body = DecryptAes(FromBase64(answer.body), network_key, network_key);
		return answer;
	}
};

using boost::asio::ip::tcp;

constexpr unsigned stranger_address = 0x7f800001;

tcp::socket Connect(boost::asio::io_context& context, const Local_Backend& backend, unsigned from)
{
	const std::string& address = backend.Address();
	const std::size_t host = address.find("//") + 2, colon = address.rfind(':');
	tcp::socket socket(context, tcp::v4());
	socket.bind({boost::asio::ip::address_v4(from), 0});
	socket.connect({boost::asio::ip::make_address(address.substr(host, colon - host)),
		static_cast<unsigned short>(std::stoi(address.substr(colon + 1)))});
	return socket;
}

// The size of each file in which the back end keeps what players do.
std::map<std::string, std::size_t> StateFiles(const Local_Backend& backend)
{
	std::map<std::string, std::size_t> sizes;
	for (const auto& entry : std::filesystem::recursive_directory_iterator(backend.StateFolder()))
		if (entry.is_regular_file())
			sizes[entry.path().filename()] = entry.file_size();
	return sizes;
}

}

TEST(Strangers, HarmNobodyWithAnyRequest)
{
	const Local_Backend backend;
	const Stranger stranger{backend};
	for (const char* path : {"/command/books/like", "/command/books/rewardedBook", "/game/rpc/update_user_info"})
		EXPECT_EQ(stranger.Send(*std::ranges::find(samples, path, &Sample::path)).status, 200);

	const Logged_In player = LogIn(backend, "friend's phone");
	const auto whatOthersSee = [&] {
		const std::string packet = R"({"device_id": "friend's phone", "bookId": "waltz1"})";
		std::string all;
		for (const char* path : {"books/getBooksInfo", "books/bookLeaderboards", "books/userLeaderboards"})
		{
			const std::string answer = Post(backend, path, packet);
			all += answer.substr(0, answer.find("\"responseTimestamp\""));
		}
		return all;
	};
	const std::string before = whatOthersSee();
	const auto files = StateFiles(backend);
	ASSERT_TRUE(files.contains("accounts.json"));

	const std::vector<std::string> wrongValues = WrongValues();
	for (const Sample& sample : samples)
		for (std::size_t field = 0; field < sample.fields.size(); ++field)
			for (const std::string& value : wrongValues)
			{
				Sample request = sample;
				request.fields[field].second = value;
				if (value.empty())
					request.fields.erase(request.fields.begin() + std::ptrdiff_t(field));
				const auto before = backend.WorkingTime();
				const Local_Backend::Answer answer = stranger.Send(request);
				const std::string what = sample.path + ", " + sample.fields[field].first + ": " + value.substr(0, 30);
				EXPECT_LT(backend.WorkingTime() - before, 1s) << what;
				EXPECT_TRUE(answer.status >= 200 && answer.status < 500) << what << ": " << answer.status;
				EXPECT_FALSE(answer.body.empty()) << what;
				EXPECT_LT(answer.body.size(), 20'000u) << what;
			}

	EXPECT_EQ(whatOthersSee(), before);
	const auto users = PostWith(
		"Authorization: Session " + player.token, backend, "/game/rpc/filter_users", R"({"offset": 0, "limit": 100})");
	EXPECT_THAT(users.body, Not(HasSubstr("xxx")));
	for (const auto& [name, size] : StateFiles(backend))
		if (!files.contains(name))
			EXPECT_LT(size, 2u << 20) << name << " is a cloud save";
		else
			EXPECT_LT(size, files.at(name) + 1000) << name;

	stranger.Send({"/game/rpc/account_delete", {{"user_id", '"' + player.userId + '"'}}});
	EXPECT_EQ(LogIn(backend, "friend's phone").userId, player.userId);
}

TEST(Strangers, ComeIntoNoOtherAccount)
{
	const Local_Backend backend;
	const Stranger stranger{backend};
	const std::string player = LogIn(backend, "friend's phone").userId;
	const auto enter = [&](const std::string& key, const std::string& path) {
		return PostWith("Authorization: " + key, backend, path, R"({"device_id": "friend's phone"})").status;
	};
	EXPECT_EQ(enter("Session " + stranger.session, "/game/account"), 200);
	std::string forged = stranger.session;
	forged.replace(forged.find('.') + 1, player.size(), player);
	for (const std::string& session : {forged, forged.substr(0, forged.rfind('.') + 1)})
		EXPECT_EQ(enter("Session " + session, "/game/account"), 401) << session;
	EXPECT_EQ(enter("Key guessed", "/game/login"), 401);

	EXPECT_EQ(stranger.Send({"/game/rpc/hijack_google_link", {{"google_token", token.second}}}).status, 200);
	stranger.Send({"/game/rpc/set_as_secondary_device",
		{{"device_id", R"("friend's phone")"}, {"google_user_id", R"("Eve")"}, token}});
	EXPECT_EQ(LogIn(backend, "friend's phone").userId, player) << "his phone belongs to the stranger";
}

// All strangers come from one address, and the friend from another.
TEST(Strangers, KeepNobodyWaiting)
{
	const Local_Backend backend;
	const std::string text = R"({"data": {"save_player_data": "{}"}})";
	const std::string save = "POST /game/rpc/save_upload HTTP/1.1\r\nAuthorization: Session " +
							 LogIn(backend, "stranger's phone").token +
							 "\r\nContent-Length: " + std::to_string(text.size()) + "\r\n\r\n" + text;
	std::atomic<int> answers = 0;
	boost::asio::io_context context;
	const auto saveForEver = [&]() -> boost::asio::awaitable<void> {
		tcp::socket stranger = Connect(context, backend, stranger_address);
		char answer[1000];
		for (;; ++answers)
		{
			co_await boost::asio::async_write(stranger, boost::asio::buffer(save), boost::asio::use_awaitable);
			co_await stranger.async_read_some(boost::asio::buffer(answer), boost::asio::use_awaitable);
		}
	};
	for (int i = 0; i < 90; ++i)
		boost::asio::co_spawn(context, saveForEver, boost::asio::detached);
	const std::jthread strangers([&](const std::stop_token& end) {
		while (!end.stop_requested())
			context.run_for(10ms);
	});
	while (answers < 100)
		std::this_thread::sleep_for(1ms);

	// Repeated, because other programs may delay the friend.
	int fewest = answers;
	for (int i = 0; i < 10; ++i)
	{
		const int before = answers;
		LogIn(backend, "friend's phone");
		fewest = std::min(fewest, answers - before);
	}
	EXPECT_LT(fewest, 30);
}

TEST(Strangers, ShutNobodyOut)
{
	rlimit handles{};
	getrlimit(RLIMIT_NOFILE, &handles);
	handles.rlim_cur = handles.rlim_max;
	setrlimit(RLIMIT_NOFILE, &handles);

	const Local_Backend backend;
	const std::string bundle(3'000'000, 'x');
	backend.Write("content/bundle", bundle);
	std::string manyRequests;
	for (int i = 0; i < 500; ++i)
		manyRequests += "GET /pages/online HTTP/1.1\r\n\r\n";
	const std::string session = "Authorization: Session " + LogIn(backend, "stranger's phone").token + "\r\n";
	const std::string savesHeader =
		"POST /game/rpc/save_upload HTTP/1.1\r\n" + session + "Content-Length: 2000000\r\n\r\n";
	const std::string habits[] = {
		"",
		savesHeader,
		"POST /command/version HTTP/1.1\r\nContent-Length: 20000\r\n\r\nhalf",
		"GET /game/notices HTTP/1.1\r\n" + session + "\r\n",
		"GET /content/bundle HTTP/1.1\r\n\r\n",
		manyRequests,
	};
	boost::asio::io_context context;
	std::vector<tcp::socket> strangers;
	// A friend's phone with a slow network.
	tcp::socket slow = Connect(context, backend, 0x7f000001);
	boost::asio::write(slow, boost::asio::buffer(savesHeader));
	// Half of the strangers share one address. None of them reads an answer.
	for (unsigned i = 0; i < 1800; ++i)
	{
		tcp::socket& stranger = strangers.emplace_back(Connect(context, backend, stranger_address + (i / 6 % 2) * i));
		boost::system::error_code closed;
		boost::asio::write(stranger, boost::asio::buffer(habits[i % std::size(habits)]), closed);
		if (i % 90 == 0)
			boost::asio::write(slow, boost::asio::buffer(std::string(100'000, ' ')), closed);
	}
	std::string answer(12, ' ');
	boost::system::error_code closed;
	boost::asio::read(slow, boost::asio::buffer(answer), closed);
	EXPECT_EQ(answer, "HTTP/1.1 400");
	EXPECT_THAT(Post(backend, "version", "{}"), HasSubstr(R"("status":"ok")"));
	EXPECT_FALSE(LogIn(backend, "friend's phone").token.empty());
	EXPECT_EQ(backend.Send("GET", "/content/bundle").body, bundle);
}

TEST(Strangers, BringOnlySoManyPlayers)
{
	const Local_Backend backend;
	const Logged_In player = LogIn(backend, "friend's phone");
	const auto logIn = [&](int phone) {
		return PostWith("Authorization: " + std::string(server_key), backend, "/game/login",
			R"({"device_id": "phone )" + std::to_string(phone) + "\"}")
			.status;
	};
	// A player whose account couldn't be written must not count as new at each login.
	backend.Write("state/accounts.json.copy.new/in_the_way", "");
	for (int i = 0; i < 100; ++i)
		ASSERT_EQ(logIn(0), 200) << i;
	int phones = 0;
	while (phones < 200 && logIn(phones) == 200)
		++phones;
	EXPECT_LT(phones, 100);
	EXPECT_EQ(logIn(phones), 429);
	EXPECT_EQ(LogIn(backend, "friend's phone").userId, player.userId);
}
