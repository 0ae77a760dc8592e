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
	// When the account was created, and when Change() last changed it, in microseconds since 1970.
	std::int64_t created = 0;
	std::int64_t updated = 0;
	// Writing the account to the disk has failed. The next login tries again.
	bool isGuest = false;
};

// A cloud save, packed as the phone has sent it. The timestamp identifies it: no two saves of an account have the same.
struct Cloud_Save
{
	std::string text;
	std::int64_t timestamp = 0;
};

// The latest save that a phone knew when it made a new one.
struct Save_Before
{
	std::int64_t timestamp = 0;
	// The phone couldn't read that save, so the server keeps a copy of it.
	bool isDamaged = false;
};

// The accounts are kept in one file, and each cloud save in one of its own. A device, or a player of a service, belongs
// to at most one account. An account that nobody can get into any more is deleted.
class Accounts
{
public:
	explicit Accounts(const std::filesystem::path& folder);

	std::optional<Account> Find(const std::string& id) const;
	std::optional<Account> OfDevice(const std::string& device) const;
	std::optional<Account> OfLink(const std::string& service, const std::string& player) const;

	std::vector<Account> List(std::size_t offset, std::size_t limit) const;

	// If the account can't be written, the player is let in all the same, and his next login tries again.
	Account Create(const std::string& device);
	// Throws when no device and no link would lead to the account any more.
	void Change(const std::string& id, const std::function<void(Account&)>& change);
	// These take the device or the link away from the account that had it, and return the accounts that are deleted
	// because nothing leads to them any more. MoveLink leaves their saves: somebody else may have signed in with the
	// player's name.
	std::vector<std::string> MoveDevice(const std::string& device, const std::string& id);
	std::vector<std::string> MoveLink(const std::string& service, const std::string& player, const std::string& id);
	void Delete(const std::string& id);

	Cloud_Save ReadSave(const std::string& id) const;
	// What the player's last save tells the makers about him, and how many "days" ago he began to play. Empty before
	// the first save.
	json::object FeaturesOf(const std::string& id) const;
	// Returns the timestamp of the new save. Throws when `before` isn't the latest save, because another phone has
	// saved meanwhile. Without `before`, the new save replaces any.
	std::int64_t WriteSave(const std::string& id, const std::string& text, const std::optional<Save_Before>& before);

private:
	using Condition = std::function<bool(const Account&)>;
	std::optional<Account> FindIf(const Condition& condition) const;
	std::vector<std::string> Move(
		const std::string& id, const std::function<void(Account&)>& leave, const std::function<void(Account&)>& join);
	std::filesystem::path SaveFile(const std::string& id) const { return folder / "saves" / (id + ".json"); }
	// The files of all saves of an account, including the damaged ones.
	std::vector<std::filesystem::path> SavesOf(const std::string& id) const;
	void DeleteSaves(const std::string& id) const;
	void KeepDamagedSave(const std::string& id, std::int64_t timestamp) const;
	json::object ReadFeatures(const std::string& id) const;

	std::filesystem::path folder;
	State_File file;
	// The accounts that couldn't be written yet, by device.
	std::map<std::string, Account> guests;

	// A cache, so that a save isn't unpacked again for each request.
	struct Features
	{
		std::filesystem::file_time_type written;
		json::object content;
	};
	mutable std::map<std::string, Features> features;
};
