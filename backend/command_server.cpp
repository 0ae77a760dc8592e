/*
 * Answers the game's encrypted packets. Post finds the handler by the path, decrypts and parses
 * the body, calls the handler and encrypts what it returns; a handler refuses a packet by
 * throwing. Handlers learn who is asking from the device id, through PhonesAccount, Sender or
 * SendersAccount, each stricter than the one before. They combine the files of the data folder
 * with the players' state, which they alter through state.Change().
 */
#include "command_server.h"

#include "broadcasts.h"
#include "requests.h"

#include <algorithm>
#include <ctime>
#include <random>

namespace
{

// What a mail gives: its payloads, or its product when it has none.
json::array Rewards(const json::object& mail)
{
	json::array rewards;
	for (const json::value& entry : Member(mail, "payload", json::array()))
	{
		const json::object& payload = entry.as_object();
		rewards.push_back({{"id", payload.at("id")}, {"cnt", payload.at("amount")}});
	}
	// A mail without payloads yields one reward, with amount 0 unless it names one. A payload that
	// lacks its id or amount makes at() throw.
	if (rewards.empty())
		rewards.push_back({{"id", Member(mail, "product", std::string())}, {"cnt", Member(mail, "amount", 0)}});
	return rewards;
}

json::array ReadArray(const json::value& file)
{
	return file.as_array();
}

} // namespace

// The whole path has to match a key. A new packet needs an entry here and a method that takes the
// parsed packet and returns the members of its answer.
const std::map<std::string_view, Command_Server::Handler> Command_Server::handlers = {
	{"version", &Command_Server::Version},
	{"books/getBooksInfo", &Command_Server::GetBooksInfo},
	{"books/like", &Command_Server::Like},
	{"books/removeLike", &Command_Server::RemoveLike},
	{"books/rewardedBook", &Command_Server::RewardedBook},
	{"books/bookLeaderboards", &Command_Server::BookLeaderboards},
	{"books/weeklyBookLeaderboards", &Command_Server::WeeklyBookLeaderboards},
	{"books/userLeaderboards", &Command_Server::UserLeaderboards},
	{"books/weeklyUserLeaderboards", &Command_Server::WeeklyUserLeaderboards},
	{"broadcasts/getBroadcasts", &Command_Server::GetBroadcasts},
	{"redeem/mail", &Command_Server::GetMails},
	{"message/reward", &Command_Server::RedeemMail},
	{"user/changeUserGroup", &Command_Server::ChangeUserGroup},
	{"user/deleteAccount", &Command_Server::DeleteAccount},
};

Command_Server::Command_Server(std::string networkKey, const std::filesystem::path& data,
	const std::filesystem::path& state, const Accounts& accounts)
	: cipher(std::move(networkKey)),
	  version(data / "version.json", ReadObject),
	  broadcasts(data / "broadcasts.json", ReadBroadcasts),
	  mails(data / "mails.json", ReadArray),
	  books(data / "books.json", ReadBooks),
	  folder(state),
	  state(state),
	  gifts(state),
	  accounts(accounts)
{}

std::string Command_Server::PhonesAccount(const json::object& packet) const
{
	const std::optional<Account> account = accounts.OfDevice(Member(packet, "device_id", std::string()));
	return account ? account->id : "";
}

std::string Command_Server::Sender(const json::object& packet) const
{
	// The device decides who the sender is, and the packet's "userId" is just compared with it. An
	// id that no account has is passed over, while that of another existing account is refused.
	// The result is empty for a phone without an account; a handler that needs one calls
	// SendersAccount.
	std::string sender = PhonesAccount(packet);
	// Everybody sees the ids of players, but only a player's own phone knows its device id.
	if (const std::string id = Member(packet, "userId", std::string()); id != sender && accounts.Find(id))
		throw Bad_Request("the packet names another one's player");
	return sender;
}

std::string Command_Server::SendersAccount(const json::object& packet) const
{
	std::string sender = Sender(packet);
	if (sender.empty())
		throw Bad_Request("the packet comes from a phone without an account");
	return sender;
}

std::string Command_Server::CatalogueBook(const json::object& packet)
{
	std::string id = Needed(packet, "bookId");
	// Keeps likes and gifts for books outside books.json from being stored with a player.
	if (!std::ranges::count(books.Get(), id, &Book::bookId))
		throw Bad_Request("there is no book \"" + id + '"');
	return id;
}

Answer Command_Server::Post(std::string_view path, std::string_view body)
{
	// An unknown path or an undecryptable body gets an HTTP error in plain text. From the handler
	// on, errors travel inside an encrypted answer with status 200, and so does a failure to parse
	// the packet, as ReadRequest is called within the try block.
	const auto handler = handlers.find(path);
	if (handler == handlers.end())
		return MakeAnswer(http::status::not_found, "There is no such packet.\n");
	const std::optional<std::string> text = cipher.Decrypt(body);
	if (!text)
		return MakeAnswer(http::status::bad_request, "The packet can't be decrypted with this server's network key.\n");

	json::object answer;
	try
	{
		answer = (this->*handler->second)(ReadRequest(*text));
		// emplace() leaves a member alone that the handler has set, so a handler can choose its
		// own "status" or "code".
		answer.emplace("status", "ok");
		answer.emplace("code", 0);
	}
	catch (const std::exception& error)
	{
		Log(std::string(path), error.what());
		// Replaces whatever the answer held, so a failed packet carries no half-made result.
		answer = {{"status", "error"}, {"code", 1}, {"msg", error.what()}};
	}
	answer["responseTimestamp"] = std::time(nullptr);
	return MakeAnswer(http::status::ok, cipher.Encrypt(json::serialize(answer)));
}

json::object Command_Server::Version(const json::object&)
{
	json::object answer = version.Get();
	answer.emplace("timestamp", std::time(nullptr)); // unless the file sets the clock itself
	// There is room for one message, and a damaged file goes before a full disk.
	if (const std::string lost = State_File::Lost(); !lost.empty())
		answer["messageToClient"] = {{"type", "trouble"}, {"message", "#server_file_damaged " + lost}};
	else if (!CanWriteFiles(folder))
		answer["messageToClient"] = {{"type", "trouble"}, {"message", "#server_full"}};
	return answer;
}

json::object Command_Server::GetBooksInfo(const json::object& packet)
{
	return {
		{"likeBooksInfo", LikeCounts(books.Get(), state.Players())},
		{"userLikeds", json::value_from(state.Find(Sender(packet)).likes)},
	};
}

json::object Command_Server::Like(const json::object& packet)
{
	// The book is checked while the lambda is being made, so an unknown one throws before Change()
	// is called.
	state.Change(SendersAccount(packet), [book = CatalogueBook(packet)](Player& player) { player.likes.insert(book); });
	return {};
}

json::object Command_Server::RemoveLike(const json::object& packet)
{
	// Asks for the book's id but doesn't look it up, so that a like can be taken back after the
	// book has left books.json.
	state.Change(
		SendersAccount(packet), [book = Needed(packet, "bookId")](Player& player) { player.likes.erase(book); });
	return {};
}

json::object Command_Server::RewardedBook(const json::object& packet)
{
	// A missing amount reads as 0 and is refused like a real 0.
	const int amount = Member(packet, "amount", 0);
	if (amount == 0)
		throw Bad_Request("the packet gives no flowers");
	Give(SendersAccount(packet), CatalogueBook(packet), amount, Member(packet, "giftId", std::string()));
	return {};
}

void Command_Server::GiveAsReader()
{
	// There is one entry for each giver of each book, so a reader who is listed with three books
	// is chosen three times as often as one with a single book. Without givers nothing happens.
	std::vector<std::pair<std::string, std::string>> choice;
	for (const Book& book : books.Get())
		for (const Giver& giver : book.givers)
			choice.emplace_back(giver.userId, book.bookId);
	if (choice.empty())
		return;
	std::random_device random;
	const auto& [reader, book] = choice[random() % choice.size()];
	// One gift in four is 500 flowers and the others are 100, which makes 200 on average. The
	// empty id means that no repetition is looked for.
	Give(reader, book, random() % 4 == 0 ? 500 : 100, {});
}

void Command_Server::Give(const std::string& player, const std::string& book, int amount, const std::string& id)
{
	constexpr std::size_t known_gifts = 20;
	const Week week = CurrentWeek();
	bool isNew = false;
	// A gift with a known id changes nothing, so a packet that the phone sends again isn't counted
	// twice. Its id is stored in the same change as the flowers, so the two go together.
	state.Change(player, [&](Player& giver) {
		if (!id.empty() && std::ranges::count(giver.gifts, id))
			return;
		if (!id.empty())
			giver.gifts.push_back(id);
		// At most one id is added per call, so removing the oldest keeps the list at 20. After
		// twenty newer gifts an id is forgotten, and would count as new again.
		if (giver.gifts.size() > known_gifts)
			giver.gifts.erase(giver.gifts.begin());
		// The old week's flowers must be cleared before the new week is noted, or they would pass
		// for this week's.
		if (giver.week != week.begin)
			giver.weeklyFlowers.clear();
		giver.week = week.begin;
		giver.weeklyFlowers[book] += amount;
		giver.flowers[book] += amount;
		isNew = true;
	});
	// Stays false for a repeated gift, so `gifts` gets each counted gift once, and after the
	// player's state has been changed.
	if (isNew)
		gifts.Add(player, book, amount);
}

json::object Command_Server::BookLeaderboards(const json::object&)
{
	return {{"Leaderboards", BookLeaderboard(books.Get(), state.Players(), Period::Ever)}};
}

json::object Command_Server::WeeklyBookLeaderboards(const json::object&)
{
	const Week week = CurrentWeek();
	return {
		{"Leaderboards", BookLeaderboard(books.Get(), state.Players(), Period::This_Week)},
		{"CurrentLoop", week.begin},
		{"NextLoop", week.end},
	};
}

json::object Command_Server::UserLeaderboards(const json::object& packet)
{
	return Givers(packet, Period::Ever);
}

json::object Command_Server::WeeklyUserLeaderboards(const json::object& packet)
{
	return Givers(packet, Period::This_Week);
}

json::object Command_Server::Givers(const json::object& packet, Period period)
{
	const std::string sender = Sender(packet);
	// The sender's own row is made even if he has no account or gave nothing; it then has amount 0
	// and rank -1.
	const auto [rows, ownRow] =
		GiverLeaderboard(books.Get(), state.Players(), period, Needed(packet, "bookId"), sender);
	const Week week = CurrentWeek();
	return {{"Leaderboards", rows}, {"UserRank", ownRow}, {"GiftIds", json::value_from(state.Find(sender).gifts)},
		{"CurrentLoop", week.begin}, {"NextLoop", week.end}};
}

json::object Command_Server::GetBroadcasts(const json::object& packet)
{
	// Takes the account from the device alone, so a "userId" in the packet has no influence here.
	return {{"broadcasts", RunningBroadcasts(broadcasts.Get(), accounts.FeaturesOf(PhonesAccount(packet)))}};
}

json::object Command_Server::GetMails(const json::object& packet)
{
	const Player player = state.Find(Sender(packet));
	json::array open;
	for (const json::value& mail : mails.Get())
	{
		// A mail without an "id" counts as number 0, here as in RedeemMail, so the mails need
		// different ids to be redeemed one by one.
		if (!player.redeemedMails.contains(Member(mail.as_object(), "id", 0)))
			open.push_back(mail);
	}
	return {{"mails", open}};
}

json::object Command_Server::RedeemMail(const json::object& packet)
{
	const int id = Member(packet, "umid", 0);
	// Searching the open mails instead of all of them is what refuses a mail that was redeemed
	// before.
	const json::object open = GetMails(packet);
	for (const json::value& mail : open.at("mails").as_array())
	{
		if (Member(mail.as_object(), "id", 0) != id)
			continue;
		// The rewards are worked out before the mail is marked, so a mail with a faulty payload
		// throws and stays open.
		json::array rewards = Rewards(mail.as_object());
		state.Change(SendersAccount(packet), [&](Player& player) { player.redeemedMails.insert(id); });
		return {{"data", {{"rewardInfo", rewards}}}};
	}
	throw std::runtime_error("there is no such mail, or it was redeemed before");
}

json::object Command_Server::ChangeUserGroup(const json::object& packet)
{
	// Without a "group" in the packet, the player goes into group 0.
	state.Change(SendersAccount(packet), [&](Player& player) { player.group = Member(packet, "group", 0); });
	return {{"error", 0}};
}

json::object Command_Server::DeleteAccount(const json::object& packet)
{
	// Works on `state` alone: the account and its saves are kept by Accounts and aren't touched
	// here.
	state.Forget(SendersAccount(packet));
	return {};
}
