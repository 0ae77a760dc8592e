#include "accounts.h"

#include "packed_text.h"
#include "requests.h"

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

std::string NewId()
{
	std::random_device chance;
	char id[33];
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

Accounts::Accounts(const std::filesystem::path& folder) : folder(folder), file(folder / "accounts.json")
{
	std::error_code ignored; // Who writes a save hears of it.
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
	const json::value* record = accounts.if_contains(id);
	return record ? std::optional(Read(id, *record)) : std::nullopt;
}

std::optional<Account> Accounts::OfDevice(const std::string& device) const
{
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
	for (const auto& [id, record] : accounts)
		if (offset > 0)
			--offset;
		else if (list.size() < limit)
			list.push_back(Read(id, record));
	return list;
}

Account Accounts::Create(const std::string& device)
{
	Account account;
	account.id = NewId();
	account.devices = {device};
	account.created = account.updated = Microseconds();
	file.Change([&](json::object& accounts) {
		// Another back end may have been faster.
		for (const auto& [id, record] : accounts)
			if (const Account other = Read(id, record); other.devices.contains(device))
			{
				account = other;
				return;
			}
		accounts[account.id] = Write(account);
	});
	return account;
}

void Accounts::Change(const std::string& id, const std::function<void(Account&)>& change)
{
	file.Change([&](json::object& accounts) {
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
	return Move(
		id, [&](Account& other) { other.devices.erase(device); },
		[&](Account& account) { account.devices.insert(device); });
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
		accounts.at(id); // An account that is missing takes nothing away.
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
	for (const std::string& account : gone)
		std::filesystem::remove(SaveFile(account));
	return gone;
}

void Accounts::Delete(const std::string& id)
{
	file.Change([&](json::object& accounts) { accounts.erase(id); });
	std::filesystem::remove(SaveFile(id));
}

Cloud_Save Accounts::ReadSave(const std::string& id) const
{
	if (!std::filesystem::exists(SaveFile(id)))
		return {};
	const json::object save = ParseJson(ReadFile(SaveFile(id))).as_object();
	return {Member(save, "save_player_data", std::string()), Member(save, "save_timestamp", std::int64_t(0))};
}

json::object Accounts::FeaturesOf(const std::string& id) const
{
	json::object features;
	try
	{
		const std::optional<std::string> text = Find(id) ? Unpack(ReadSave(id).text) : std::nullopt;
		if (text && !text->empty())
			features = ReadRequest(Member(ParseJson(*text).as_object(), "broadcast_features", std::string()));
	}
	catch (const std::exception& error)
	{
		std::clog << "the save of " << id << ": " << error.what() << '\n';
	}
	if (features.empty())
		return {};
	const std::chrono::microseconds since = std::chrono::milliseconds(Member(features, "reg_date", std::int64_t(0)));
	features["days"] = std::chrono::floor<std::chrono::days>(std::chrono::microseconds(Microseconds()) - since).count();
	return features;
}

std::int64_t Accounts::WriteSave(const std::string& id, const std::string& text)
{
	std::int64_t timestamp = 0;
	file.Hold([&] {
		timestamp = Microseconds();
		ReplaceFile(
			SaveFile(id), json::serialize(json::object{{"save_player_data", text}, {"save_timestamp", timestamp}}));
	});
	return timestamp;
}
