/*
 * Keeps the players' accounts as records of accounts.json, and their cloud saves as files in the
 * "saves" folder. Lookups rebuild an Account from its record with Read, and changes put it back
 * with Write inside file.Change(). An account whose first writing failed stays in `guests`, by
 * device, until a later Create gets it into the file. WriteSave and ReadSave share the timestamp
 * that tells one save from the next, and FeaturesOf builds on ReadSave with a cache that goes by
 * the save file's time.
 */
#include "accounts.h"

#include "packed_text.h"
#include "requests.h"

#include <algorithm>
#include <chrono>
#include <random>

namespace
{

json::object Write(const Account& account)
{
	return {
		{"devices", json::value_from(account.devices)},
		{"links", json::value_from(account.links)},
		{"consumedMessages", json::value_from(account.consumedMessages)},
		{"profile", account.profile},
		{"created", account.created},
		{"updated", account.updated},
	};
}

// The id comes from the record's key, because Write doesn't put it into the record. isGuest isn't
// written either: whatever is in the file has been written, so false is right for it.
Account Read(std::string_view id, const json::value& content)
{
	const json::object& record = content.as_object();
	Account account;
	account.id = id;
	account.devices = Member(record, "devices", account.devices);
	account.links = Member(record, "links", account.links);
	account.consumedMessages = Member(record, "consumedMessages", account.consumedMessages);
	account.profile = Member(record, "profile", account.profile);
	account.created = Member(record, "created", account.created);
	account.updated = Member(record, "updated", account.updated);
	return account;
}

// Reading the records is the whole test: as_object() throws for a record that is no object, and
// the accounts themselves are thrown away.
void Check(const json::object& accounts)
{
	for (const auto& [id, record] : accounts)
		Read(id, record);
}

std::string NewId()
{
	std::random_device chance;
	char id[33];
	// Four numbers of 8 hexadecimal digits make 32 characters. Each snprintf() also writes a zero
	// byte, which the next part overwrites; the last one lands in id[32], hence the 33 bytes.
	for (int part = 0; part < 4; ++part)
		std::snprintf(id + 8 * part, 9, "%08x", chance());
	return id;
}

std::int64_t Microseconds()
{
	using namespace std::chrono;
	return duration_cast<microseconds>(system_clock::now().time_since_epoch()).count();
}

} // namespace

Accounts::Accounts(const std::filesystem::path& folder) : folder(folder), file(folder / "accounts.json", Check)
{
	std::error_code ignored; // WriteSave tries again, and reports a failure.
	std::filesystem::create_directories(folder / "saves", ignored);
}

std::optional<Account> Accounts::FindIf(const Condition& condition) const
{
	for (const auto& [id, record] : file.Read())
		if (Account account = Read(id, record); condition(account))
			return account;
	return std::nullopt;
}

std::optional<Account> Accounts::Find(const std::string& id) const
{
	const json::object& accounts = file.Read();
	if (const json::value* record = accounts.if_contains(id))
		return Read(id, *record);
	// Guests are keyed by device, so finding one by its account id means going through them all.
	const auto guest = std::ranges::find(guests, id, [](const auto& each) { return each.second.id; });
	return guest == guests.end() ? std::nullopt : std::optional(guest->second);
}

std::optional<Account> Accounts::OfDevice(const std::string& device) const
{
	// A guest isn't in the file, so the guests have to be asked as well. Otherwise a player whose
	// account couldn't be written would be unknown right after his login.
	if (const auto guest = guests.find(device); guest != guests.end())
		return guest->second;
	return FindIf([&](const Account& account) { return account.devices.contains(device); });
}

std::optional<Account> Accounts::OfLink(const std::string& service, const std::string& player) const
{
	return FindIf([&](const Account& account) {
		const auto link = account.links.find(service);
		return link != account.links.end() && link->second == player;
	});
}

std::vector<Account> Accounts::List(std::size_t offset, std::size_t limit) const
{
	const json::object& accounts = file.Read();
	std::vector<Account> list;
	// The offset is counted down to zero before anything is taken: with offset 2 and limit 3,
	// records 0 and 1 are skipped and 2, 3 and 4 are listed. An offset past the end gives an empty
	// list. Guests aren't listed.
	for (const auto& [id, record] : accounts)
		if (offset > 0)
			--offset;
		else if (list.size() < limit)
			list.push_back(Read(id, record));
	return list;
}

Account Accounts::Create(const std::string& device)
{
	// On the first try this makes an empty entry, and after a failed one it finds the guest again.
	// The id and the creation time are set just for an empty entry, so they stay the same however
	// often the writing is tried.
	Account& account = guests[device];
	if (account.id.empty())
	{
		account.id = NewId();
		account.devices = {device};
		account.created = account.updated = Microseconds();
	}
	try
	{
		file.Change([&](json::object& accounts) {
			// Another back end may have created the device's account meanwhile.
			for (const auto& [id, record] : accounts)
				if (const Account other = Read(id, record); other.devices.contains(device))
				{
					account = other;
					return;
				}
			accounts[account.id] = Write(account);
		});
	}
	catch (const std::exception& error)
	{
		Log("a player without an account", error.what());
		account.isGuest = true;
		return account;
	}
	account.isGuest = false;
	// Taking the account out of the guests leaves the record in the file as its one home; a guest
	// left behind would hide later changes from OfDevice.
	return guests.extract(device).mapped();
}

void Accounts::Change(const std::string& id, const std::function<void(Account&)>& change)
{
	file.Change([&](json::object& accounts) {
		// at() throws for an unknown id, and for a guest too, since he has no record yet.
		Account account = Read(id, accounts.at(id));
		change(account);
		if (account.devices.empty() && account.links.empty())
			throw std::runtime_error("nothing would lead to the account any more");
		account.updated = Microseconds();
		accounts[id] = Write(account);
	});
}

std::vector<std::string> Accounts::MoveDevice(const std::string& device, const std::string& id)
{
	// The saves are deleted after Move has returned, so if it throws, no save is lost.
	const std::vector<std::string> gone = Move(
		id, [&](Account& other) { other.devices.erase(device); },
		[&](Account& account) { account.devices.insert(device); });
	std::ranges::for_each(gone, [this](const std::string& account) { DeleteSaves(account); });
	return gone;
}

std::vector<std::string> Accounts::MoveLink(
	const std::string& service, const std::string& player, const std::string& id)
{
	return Move(
		id,
		[&](Account& other) {
			if (const auto link = other.links.find(service); link != other.links.end() && link->second == player)
				other.links.erase(link);
		},
		[&](Account& account) { account.links[service] = player; });
}

std::vector<std::string> Accounts::Move(
	const std::string& id, const std::function<void(Account&)>& leave, const std::function<void(Account&)>& join)
{
	std::vector<std::string> gone;
	file.Change([&](json::object& accounts) {
		accounts.at(id); // Throws when the account is missing, so that no other one loses its device or link.
		// The records are rebuilt in a new object, because erasing from `accounts` while looping
		// over it would upset the loop. The account with the given id joins and all others leave;
		// whichever then has neither device nor link is left out and reported. For example, if A
		// has just the device d and d moves to B, B gains d and A is gone.
		json::object changed;
		for (const auto& [other, record] : accounts)
		{
			Account account = Read(other, record);
			account.id == id ? join(account) : leave(account);
			if (account.devices.empty() && account.links.empty())
				gone.push_back(account.id);
			else
				changed[other] = Write(account);
		}
		accounts = std::move(changed);
	});
	return gone;
}

void Accounts::Delete(const std::string& id)
{
	file.Change([&](json::object& accounts) { accounts.erase(id); });
	DeleteSaves(id);
}

std::vector<std::filesystem::path> Accounts::SavesOf(const std::string& id) const
{
	std::vector<std::filesystem::path> saves;
	// The dot after the id keeps an id that is the beginning of a longer one from matching that
	// one's files. It fits both the current save, "id.json", and the damaged ones,
	// "id.123.damaged".
	for (const auto& entry : std::filesystem::directory_iterator(folder / "saves"))
		if (entry.path().filename().string().starts_with(id + '.'))
			saves.push_back(entry.path());
	return saves;
}

void Accounts::DeleteSaves(const std::string& id) const
{
	for (const auto& save : SavesOf(id))
		std::filesystem::remove(save);
	features.erase(id);
}

// Keeps the first damaged save, which may hold all that the player had before something went wrong, and the latest one.
void Accounts::KeepDamagedSave(const std::string& id, std::int64_t timestamp) const
{
	std::filesystem::copy_file(SaveFile(id), folder / "saves" / (id + '.' + std::to_string(timestamp) + ".damaged"),
		std::filesystem::copy_options::overwrite_existing);
	std::vector<std::filesystem::path> damaged = SavesOf(id);
	std::erase_if(damaged, [](const auto& save) { return save.extension() != ".damaged"; });
	// The names differ in their timestamps alone, and present-day microseconds all have 16 digits,
	// so sorting by name is sorting by age. Of three damaged saves the loop removes index 1; of
	// one or two it removes none.
	std::ranges::sort(damaged);
	for (std::size_t i = 1; i + 1 < damaged.size(); ++i)
		std::filesystem::remove(damaged[i]);
}

Cloud_Save Accounts::ReadSave(const std::string& id) const
{
	const std::filesystem::path file = SaveFile(id);
	// Timestamp 0 stands for "no save", and WriteSave relies on that.
	if (!std::filesystem::exists(file))
		return {};
	try
	{
		const json::object save = ParseJson(ReadFile(file)).as_object();
		if (const auto timestamp = Member(save, "save_timestamp", std::int64_t(0)); timestamp != 0)
			return {Member(save, "save_player_data", std::string()), timestamp};
	}
	catch (const std::exception& error)
	{
		Log("a damaged save", file.string() + ": " + error.what());
	}
	// The phone sees that this save can't be read, and sends another one.
	const auto written = std::chrono::file_clock::to_sys(std::filesystem::last_write_time(file));
	// The file's own time serves as the timestamp, so that a damaged save differs from a missing
	// one and a phone can still name it as the save it knew.
	return {"", written.time_since_epoch() / std::chrono::microseconds(1)};
}

json::object Accounts::FeaturesOf(const std::string& id) const
{
	std::error_code none;
	const auto written = std::filesystem::last_write_time(SaveFile(id), none);
	if (none)
		return {};
	Features& known = features[id];
	// The time was taken before the save is read. If the save is replaced in between, the cache
	// holds the older time, and the next call reads again. An empty result is cached too, so an
	// unreadable save isn't unpacked for each request.
	if (known.written != written)
		known = {written, ReadFeatures(id)};
	// "days" goes into a copy, because it grows while the save stays the same. A player registered
	// 36 hours ago gets 1.
	json::object content = known.content;
	if (content.empty())
		return {};
	const std::chrono::microseconds since = std::chrono::milliseconds(Member(content, "reg_date", std::int64_t(0)));
	content["days"] = std::chrono::floor<std::chrono::days>(std::chrono::microseconds(Microseconds()) - since).count();
	return content;
}

json::object Accounts::ReadFeatures(const std::string& id) const
try
{
	// Only this member of the save is parsed, because a phone could send a save that takes seconds to parse.
	constexpr std::string_view name = R"("broadcast_features":)";
	const std::string text = Unpack(ReadSave(id).text).value_or("");
	const std::size_t place = text.find(name);
	// It must be a text: an object could have so many members that parsing takes as long.
	if (place == text.npos || !std::string_view(text).substr(place + name.size()).starts_with('"'))
		return {};
	json::stream_parser parser;
	// write_some() stops at the end of the first value, so the rest of the save after the closing
	// quote is neither parsed nor an error. The text it yields is JSON itself, which is why
	// ReadRequest follows.
	parser.write_some(std::string_view(text).substr(place + name.size()));
	return ReadRequest(parser.release().as_string());
}
catch (const std::exception& error)
{
	Log("what a save tells", id + ": " + error.what());
	return {};
}

std::int64_t Accounts::WriteSave(
	const std::string& id, const std::string& text, const std::optional<Save_Before>& before)
{
	std::int64_t timestamp = 0;
	file.Hold([&] {
		const std::int64_t latest = ReadSave(id).timestamp;
		// Without any save there is nothing to conflict with, so whatever the phone names is
		// accepted then.
		if (before && latest != 0 && before->timestamp != latest)
			throw std::runtime_error("another phone has saved meanwhile");
		// The copy must be made before ReplaceFile overwrites the damaged save.
		if (before && before->isDamaged && latest != 0)
			KeepDamagedSave(id, latest);
		// Timestamps grow even when the clock has been set back: with a latest save of 500 and a
		// clock at 400, the new one gets 501.
		timestamp = std::max(Microseconds(), latest + 1);
		std::filesystem::create_directories(folder / "saves"); // The disk may have been full when the back end started.
		ReplaceFile(
			SaveFile(id), json::serialize(json::object{{"save_player_data", text}, {"save_timestamp", timestamp}}));
	});
	return timestamp;
}
