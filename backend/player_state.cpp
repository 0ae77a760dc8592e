/*
 * Keeps a record for each player id in players.json and converts between JSON and Player. Lookups
 * hand out copies, so an edit lasts only when made through Change(). Write() and Read() must name
 * the same members, because Change() replaces the whole record and would lose a field that either
 * leaves out.
 */
#include "player_state.h"

namespace
{

json::object Write(const Player& player)
{
	return {
		{"likes", json::value_from(player.likes)},
		{"flowers", json::value_from(player.flowers)},
		{"weeklyFlowers", json::value_from(player.weeklyFlowers)},
		{"week", player.week},
		{"gifts", json::value_from(player.gifts)},
		{"redeemedMails", json::value_from(player.redeemedMails)},
		{"group", player.group},
	};
}

Player Read(const json::object& record)
{
	// The defaults of a new Player serve as fallbacks, so an empty record, or one that lacks some
	// members, can be read too.
	Player player;
	player.likes = Member(record, "likes", player.likes);
	player.flowers = Member(record, "flowers", player.flowers);
	player.weeklyFlowers = Member(record, "weeklyFlowers", player.weeklyFlowers);
	player.week = Member(record, "week", player.week);
	player.gifts = Member(record, "gifts", player.gifts);
	player.redeemedMails = Member(record, "redeemedMails", player.redeemedMails);
	player.group = Member(record, "group", player.group);
	return player;
}

std::map<std::string, Player> ReadAll(const json::object& content)
{
	std::map<std::string, Player> players;
	for (const auto& [id, record] : content)
		players[id] = Read(record.as_object());
	return players;
}

} // namespace

Player_State::Player_State(const std::filesystem::path& folder) : file(folder / "players.json", ReadAll) {}

std::map<std::string, Player> Player_State::Players() const
{
	return ReadAll(file.Read());
}

Player Player_State::Find(const std::string& player) const
{
	return Read(Member(file.Read(), player, json::object()));
}

void Player_State::Change(const std::string& player, const std::function<void(Player&)>& change)
{
	file.Change([&](json::object& players) {
		// The callback works on a copy. If it throws, the assignment below is never reached and
		// the old record stays.
		Player changed = Read(Member(players, player, json::object()));
		change(changed);
		players[player] = Write(changed);
	});
}

void Player_State::Rename(const std::string& device, const std::string& account)
{
	// Without this, players[device] below would create a null record for a device that has none,
	// and the account would get it.
	if (!file.Read().contains(device))
		return;
	file.Change([&](json::object& players) {
		// A copy, because erase() destroys the original.
		const json::value record = players[device];
		players.erase(device);
		// emplace() doesn't overwrite: an account that already has a record keeps it, and the
		// device's record is dropped.
		players.emplace(account, record);
	});
}

void Player_State::Forget(const std::string& player)
{
	file.Change([&](json::object& players) { players.erase(player); });
}
