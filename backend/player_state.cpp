#include "player_state.h"

#include "json_file.h"

#include <fstream>

namespace
{

json::object Write(const Player& player)
{
	return {
		{"likes", json::value_from(player.likes)},
		{"flowers", json::value_from(player.flowers)},
		{"weeklyFlowers", json::value_from(player.weeklyFlowers)},
		{"week", player.week},
		{"redeemedMails", json::value_from(player.redeemedMails)},
		{"group", player.group},
	};
}

Player Read(const json::object& record)
{
	Player player;
	player.likes = Member(record, "likes", player.likes);
	player.flowers = Member(record, "flowers", player.flowers);
	player.weeklyFlowers = Member(record, "weeklyFlowers", player.weeklyFlowers);
	player.week = Member(record, "week", player.week);
	player.redeemedMails = Member(record, "redeemedMails", player.redeemedMails);
	player.group = Member(record, "group", player.group);
	return player;
}

} // namespace

Player_State::Player_State(const std::filesystem::path& folder) : file(folder / "players.json")
{
	std::filesystem::create_directories(folder);
	if (!std::filesystem::exists(file))
		return;
	try
	{
		const json::object records = ParseJson(ReadFile(file)).as_object();
		for (const auto& [id, record] : records)
			players[id] = Read(record.as_object());
	}
	catch (const std::exception& error)
	{
		throw std::runtime_error(file.string() + " is damaged, repair or delete it: " + error.what());
	}
}

Player Player_State::Find(const std::string& player) const
{
	const auto found = players.find(player);
	return found == players.end() ? Player{} : found->second;
}

void Player_State::Change(const std::string& player, const std::function<void(Player&)>& change)
{
	auto changed = players;
	change(changed[player]);
	Replace(std::move(changed));
}

void Player_State::Forget(const std::string& player)
{
	auto changed = players;
	changed.erase(player);
	Replace(std::move(changed));
}

void Player_State::Replace(std::map<std::string, Player> changed)
{
	json::object records;
	for (const auto& [id, player] : changed)
		records[id] = Write(player);

	// The old file stays whole until the new one is.
	const std::filesystem::path written = file.string() + ".new";
	std::ofstream stream(written, std::ios::binary);
	stream << records << '\n';
	stream.close();
	if (!stream)
		throw std::runtime_error(written.string() + " can't be written");
	std::filesystem::rename(written, file);
	players = std::move(changed);
}
