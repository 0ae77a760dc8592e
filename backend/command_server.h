#pragma once

#include "accounts.h"
#include "books.h"
#include "gifts.h"
#include "http.h"
#include "json_file.h"
#include "packet_cipher.h"
#include "player_state.h"

#include <filesystem>

// Answers the packets of the game. A packet is a JSON object, encrypted in both directions. The answers come from the
// files of the data folder and from what the players changed.
class Command_Server
{
public:
	Command_Server(std::string networkKey, const std::filesystem::path& data, const std::filesystem::path& state,
		const Accounts& accounts);

	// The path is what follows the server's base address, as in "books/like"; the body is the encrypted packet.
	Answer Post(std::string_view path, std::string_view body);

	// One of the readers in books.json gives a book many flowers.
	void GiveAsReader();

private:
	// The account of the phone that sends the packet; empty as long as it has none.
	std::string PhonesAccount(const json::object& packet) const;
	// The same, but a packet that names another player is refused.
	std::string Sender(const json::object& packet) const;
	// The same for packets that give or change something. A phone without an account is refused.
	std::string SendersAccount(const json::object& packet) const;
	// The book that the packet names. One that isn't in books.json is refused.
	std::string CatalogueBook(const json::object& packet);

	using Handler = json::object (Command_Server::*)(const json::object& packet);
	static const std::map<std::string_view, Handler> handlers;

	json::object Version(const json::object& packet);
	json::object GetBooksInfo(const json::object& packet);
	json::object Like(const json::object& packet);
	json::object RemoveLike(const json::object& packet);
	json::object RewardedBook(const json::object& packet);
	// Gives flowers to a book. A gift whose id is known already is ignored, unless the id is empty.
	void Give(const std::string& player, const std::string& book, int amount, const std::string& id);
	json::object BookLeaderboards(const json::object& packet);
	json::object WeeklyBookLeaderboards(const json::object& packet);
	json::object UserLeaderboards(const json::object& packet);
	json::object WeeklyUserLeaderboards(const json::object& packet);
	json::object GetBroadcasts(const json::object& packet);
	json::object GetMails(const json::object& packet);
	json::object RedeemMail(const json::object& packet);
	json::object ChangeUserGroup(const json::object& packet);
	json::object DeleteAccount(const json::object& packet);
	json::object Givers(const json::object& packet, Period period);

	Packet_Cipher cipher;
	Edited_File<json::object> version;
	Edited_File<json::array> broadcasts;
	Edited_File<json::array> mails;
	Edited_File<Books> books;
	const std::filesystem::path folder;
	Player_State state;
	Gifts gifts;
	const Accounts& accounts;
};
