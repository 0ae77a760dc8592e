#pragma once

#include "state_file.h"

#include <cstdint>
#include <map>
#include <set>
#include <string>
#include <vector>

// What one player changed.
struct Player
{
	std::set<std::string> likes;                       // book ids
	std::map<std::string, std::int64_t> flowers;       // given to each book, ever
	std::map<std::string, std::int64_t> weeklyFlowers; // given to each book in the week below
	std::string week;                                  // the start of the week of the last gift
	std::vector<std::string> gifts;                    // the ids of the latest ones
	std::set<int> redeemedMails;
	int group = 0;
};

// What the players changed, kept in one file across restarts.
class Player_State
{
public:
	explicit Player_State(const std::filesystem::path& folder);

	std::map<std::string, Player> Players() const;
	// A player who has changed nothing yet has an empty record.
	Player Find(const std::string& player) const;
	// Changes a player's record and saves it. When it can't be saved, nothing changes and an exception says so.
	void Change(const std::string& player, const std::function<void(Player&)>& change);
	// Called when a player gets an account, whose id takes the place of the device's id.
	void Rename(const std::string& device, const std::string& account);
	void Forget(const std::string& player);

private:
	State_File file;
};
