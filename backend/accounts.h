#pragma once

#include "state_file.h"

#include <cstdint>
#include <map>
#include <optional>
#include <set>
#include <string>

// A player, whatever phone he plays on.
struct Account
{
	std::string id;
	std::set<std::string> devices;
	// His id with each service that he signs in with: "facebook", "google" or "apple".
	std::map<std::string, std::string> links;
	// The messages to him that he has seen.
	std::set<std::string> consumedMessages;
	// What other players may see of him.
	json::object profile;
	// When it was made, and when all this last changed.
	std::int64_t created = 0;
	std::int64_t updated = 0;
	// It couldn't be written yet.
	bool isGuest = false;
};

// What a phone keeps on the server, as the phone has packed it. Its number names it: no two saves have the same.
struct Cloud_Save
{
	std::string text;
	std::int64_t timestamp = 0;
};

// The save that a new one comes after, as the phone knows it.
struct Save_Before
{
	std::int64_t timestamp = 0;
	// The phone couldn't read it. It is kept.
	bool isDamaged = false;
};

// The accounts stand in one file, and each cloud save in one of its own. A device, and a player of a service, belongs
// to one account at most. An account that nobody can get into any more is deleted.
class Accounts
{
public:
	explicit Accounts(const std::filesystem::path& folder);

	std::optional<Account> Find(const std::string& id) const;
	std::optional<Account> OfDevice(const std::string& device) const;
	std::optional<Account> OfLink(const std::string& service, const std::string& player) const;

	// Those from a place in the list on.
	std::vector<Account> List(std::size_t offset, std::size_t limit) const;

	// While it can't be written, the player is let in all the same, and his next login tries again.
	Account Create(const std::string& device);
	// Fails when nobody could get into the account any more.
	void Change(const std::string& id, const std::function<void(Account&)>& change);
	// These take the device or the player away from another account. The result names accounts that are gone with it.
	// The save of one that has lost its player stays: it may have been somebody else who signed in with his name.
	std::vector<std::string> MoveDevice(const std::string& device, const std::string& id);
	std::vector<std::string> MoveLink(const std::string& service, const std::string& player, const std::string& id);
	void Delete(const std::string& id);

	Cloud_Save ReadSave(const std::string& id) const;
	// What his last save tells the makers of him, and for how many "days" he has been here. Empty before the first one.
	json::object FeaturesOf(const std::string& id) const;
	// Gives the number of the new save. Fails when it comes after another one than the latest: two phones have saved.
	// Without the save before, it replaces any.
	std::int64_t WriteSave(const std::string& id, const std::string& text, const std::optional<Save_Before>& before);

private:
	using Condition = std::function<bool(const Account&)>;
	std::optional<Account> FindIf(const Condition& condition) const;
	std::vector<std::string> Move(
		const std::string& id, const std::function<void(Account&)>& leave, const std::function<void(Account&)>& join);
	std::filesystem::path SaveFile(const std::string& id) const { return folder / "saves" / (id + ".json"); }
	// With those that were damaged.
	std::vector<std::filesystem::path> SavesOf(const std::string& id) const;
	void DeleteSaves(const std::string& id) const;
	void KeepDamagedSave(const std::string& id, std::int64_t timestamp) const;
	json::object ReadFeatures(const std::string& id) const;

	std::filesystem::path folder;
	State_File file;
	// By device.
	std::map<std::string, Account> guests;

	// A save is unpacked once, not at each question.
	struct Features
	{
		std::filesystem::file_time_type written;
		json::object content;
	};
	mutable std::map<std::string, Features> features;
};
