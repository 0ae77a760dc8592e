/*
 * Runs the accounts of the game: login and renewal of sessions, remote calls on saves, links and
 * names, and a feed of new gifts. Post asks for the server key on "login" and "refresh" and for a
 * session token on all other paths, then loads the account and passes it on. Remote calls go
 * through a table to handlers that get this account. The account store, the sessions, the player
 * state and the gifts are separate, so whatever removes an account also has to call ForgetPlayers.
 * Refusals travel as exceptions, and where they are caught decides what the game sees.
 */
#include "game_server.h"

#include "requests.h"

#include <algorithm>
#include <cctype>
#include <regex>

namespace
{

// Why a request is refused, with the numbers that the game knows.
struct Refusal : std::runtime_error
{
	enum Code
	{
		InvalidArgument = 3,
		NotFound = 5,
		TooMany = 8,
		NotAuthenticated = 16,
	};
	Refusal(Code code, const std::string& message) : runtime_error(message), code(code) {}

	http::status Status() const
	{
		// InvalidArgument is what remains at the end, so a new code without a line here would also
		// go out as 400.
		return code == NotFound           ? http::status::not_found
			   : code == TooMany          ? http::status::too_many_requests
			   : code == NotAuthenticated ? http::status::unauthorized
										  : http::status::bad_request;
	}

	Code code;
};

// Who has signed in with a service. Only its token proves that, whatever id stands beside it. The sandbox of the game's
// sign-in makes tokens such as "sandbox/google/Ada".
std::string PlayerOf(std::string_view service, std::string_view token)
{
	// For "google", "sandbox/google/Ada" gives "Ada". "sandbox/apple/Ada" is refused because it
	// starts otherwise, and "sandbox/google/" because it names nobody.
	const std::string begin = "sandbox/" + std::string(service) + '/';
	if (!token.starts_with(begin) || token.size() == begin.size())
		throw Refusal(Refusal::NotAuthenticated, "this is no token of " + std::string(service));
	return std::string(token.substr(begin.size()));
}

// The members of a save that the game asks for.
json::object Asked(const json::object& request, const Account& account, const Cloud_Save& save)
{
	// A copy, so the two members added here reach the answer but not the stored profile.
	json::object metadata = account.profile;
	metadata["save_timestamp"] = save.timestamp;
	metadata["user_id"] = account.id;
	json::object answer;
	for (const std::string& key : Member(request, "keys", std::vector<std::string>()))
	{
		// A timestamp of 0 means that there is no save yet. The key is then left out, while the
		// metadata is still given.
		if (key == "save_player_data" && save.timestamp != 0)
			answer[key] = save.text;
		if (key == "save_metadata")
			answer[key] = json::serialize(metadata);
	}
	return answer;
}

// Where a word is in a text, in upper or lower case; npos when it isn't there.
std::size_t FindWord(std::string_view text, std::string_view word, std::size_t from = 0)
{
	const auto isSame = [](unsigned char a, unsigned char b) { return std::tolower(a) == std::tolower(b); };
	const auto found = std::ranges::search(text.substr(from), word, isSame);
	// The place is counted from the start of the whole text, not from where the search began: "b"
	// in "abcabc" from 2 is at 4. An empty word gives an empty range and so counts as not found,
	// which keeps Softened from looping on it.
	return found.empty() ? text.npos : std::size_t(found.begin() - text.begin());
}

// What follows a word in the request's "Authorization".
std::string_view Credential(const Request_Header& request, std::string_view word)
{
	// A request without the header gives an empty view here, and so does one whose header starts
	// with another word.
	const std::string_view header = request[http::field::authorization];
	return header.starts_with(word) ? header.substr(word.size()) : std::string_view();
}

} // namespace

// The number beside a handler is the "status_code" that Call sends when the handler succeeds, so
// it isn't the same for all calls. Two names may share a handler, as "set_user_data" and
// "save_upload" do.
const std::map<std::string_view, Game_Server::Remote_Call> Game_Server::remoteCalls = {
	{"set_user_data", {&Game_Server::SetUserData, 1}},
	{"save_upload", {&Game_Server::SetUserData, 1}},
	{"save_download", {&Game_Server::DownloadSave, 1}},
	{"sync_data_with_auth", {&Game_Server::DownloadLinkedSave, 1}},
	{"hijack_facebook_link", {TakeLink("facebook", "fb_token"), 0}},
	{"hijack_google_link", {TakeLink("google", "google_token"), 0}},
	{"hijack_apple_link", {TakeLink("apple", "apple_token"), 0}},
	{"unlink_facebook", {CutLink("facebook"), 0}},
	{"unlink_google", {CutLink("google"), 0}},
	{"unlink_apple", {CutLink("apple"), 0}},
	// This back end knows no friends, so there is nothing to do.
	{"update_social_map", {[](auto&...) { return json::value(); }, 0}},
	{"set_as_secondary_device", {&Game_Server::SetAsSecondaryDevice, 0}},
	{"account_delete", {&Game_Server::DeleteAccount, 1}},
	{"check_user_name", {&Game_Server::CheckUserName, 1}},
	{"update_user_info", {&Game_Server::UpdateUserInfo, 0}},
	{"set_plinthor_id", {&Game_Server::SetPlinthorId, 1}},
	{"filter_users", {&Game_Server::FilterUsers, 1}},
};

Game_Server::Game_Server(std::string serverKey, const std::filesystem::path& data, const std::filesystem::path& state)
	: accounts(state),
	  serverKey(std::move(serverKey)),
	  names(data / "names.json", ReadObject),
	  readers(data / "readers.json", ReadObject),
	  sessions(state),
	  players(state),
	  gifts(state)
{
	// Credential is empty for a request without "Authorization", and would equal an empty key.
	if (this->serverKey.empty())
		throw std::runtime_error("the settings have no \"ServerKey\", so everybody could log in");
}

Answer Game_Server::Post(std::string_view path, const Request& request)
{
	const auto refuse = [](const Refusal& refusal) {
		const json::object answer = {{"code", int(refusal.code)}, {"message", refusal.what()}};
		return MakeAnswer(refusal.Status(), json::serialize(answer), "application/json");
	};
	try
	{
		const json::object body = ReadRequest(request.body());
		json::object answer;
		if (path == "login" || path == "refresh")
		{
			// These two paths hand out the sessions, so they can't ask for one.
			if (Credential(request, "Key ") != serverKey)
				throw Refusal(Refusal::NotAuthenticated, "the request has another server key");
			answer = path == "login" ? Login(body, request.network) : Refresh(body);
		}
		else
		{
			const std::optional<std::string> id = sessions.AccountOf(Credential(request, "Session "));
			if (!id)
				throw Refusal(Refusal::NotAuthenticated, "the session is unknown or over");
			// The token only yields an id. The account is looked up afresh each time, as it may
			// have been deleted while the session still runs.
			const std::optional<Account> account = accounts.Find(*id);
			if (!account)
				throw Refusal(Refusal::NotFound, "the account is gone");

			constexpr std::string_view calls = "rpc/";
			// The times are sent as strings, and the profile as a string that holds JSON, not as a
			// nested object.
			if (path == "account")
				answer = {{"user_id", account->id}, {"links", json::value_from(account->links)},
					{"create_time", std::to_string(account->created)},
					{"update_time", std::to_string(account->updated)},
					{"user", {{"id", account->id}, {"metadata", json::serialize(account->profile)}}}};
			else if (path == "unlink_device")
				answer = UnlinkDevice(*account, body);
			else if (path == "users")
				answer = Users(body);
			else if (path.starts_with(calls))
				answer = Call(path.substr(calls.size()), *account, body);
			else
				throw Refusal(Refusal::NotFound, "there is no such request");
		}
		return MakeAnswer(http::status::ok, json::serialize(answer), "application/json");
	}
	catch (const Refusal& refusal)
	{
		return refuse(refusal);
	}
	catch (const Bad_Request& error)
	{
		// Unreadable requests and missing members get the same form of answer as a refusal, with
		// code 3 and status 400.
		return refuse({Refusal::InvalidArgument, error.what()});
	}
}

std::size_t Game_Server::LongestBody(const Request_Header& request) const
{
	// Needs just the header. Only a phone with a session may send a body as long as a save; login
	// and refresh have to do with the shorter limit.
	return sessions.AccountOf(Credential(request, "Session ")) ? longest_save : longest_body;
}

std::function<std::string()> Game_Server::Follow(const Request& request)
{
	// An empty function tells the caller that there is nothing to follow. The session is checked
	// here once, not again for each batch of lines.
	if (!sessions.AccountOf(Credential(request, "Session ")))
		return {};
	// Each follower has its own "last", which starts at the newest gift, so older gifts aren't
	// sent. It moves on with each gift, and a call without new gifts returns an empty string. The
	// function holds "this" and must not outlive the server.
	return [this, last = gifts.Last()]() mutable {
		std::string lines;
		for (const json::object& gift : gifts.After(last))
		{
			last = gift.at("number").to_number<std::int64_t>();
			json::object content = gift;
			content["metadata"] = ProfileOf(std::string(gift.at("userId").as_string()));
			// The content is serialized twice, because it is a string inside the outer object. The
			// line break ends one message.
			lines += json::serialize(json::object{{"code", 100}, {"content", json::serialize(content)}}) + '\n';
		}
		return lines;
	};
}

std::optional<Account> Game_Server::AccountOf(std::string_view sessionToken) const
{
	const std::optional<std::string> id = sessions.AccountOf(sessionToken);
	// Empty both for an unknown session and for an account that is gone; the caller can't tell
	// which.
	return id ? accounts.Find(*id) : std::nullopt;
}

json::object Game_Server::Login(const json::object& request, const std::string& network)
{
	const std::string device = Needed(request, "device_id");
	std::optional<Account> account = accounts.OfDevice(device);
	// Counted before anything is created, so a refusal leaves no account behind. A device with a
	// guest account is known already and doesn't count as new.
	if (!account)
		CountNewAccount(device, network);
	if (!account || account->isGuest)
	{
		account = accounts.Create(device);
		// What is stored under the device's id goes over to the id of the account.
		players.Rename(device, account->id);
	}
	return Session(account->id, device);
}

void Game_Server::CountNewAccount(const std::string& device, const std::string& network)
{
	// The new account would take over what this player has given and liked.
	if (!ProfileOf(device).empty())
		throw Refusal(Refusal::InvalidArgument, "this is the id of a player, not of a device");
	// The hour doesn't slide: it starts with the first new device after the last one ran out, and
	// then the counts of all networks start again together.
	if (const auto now = std::chrono::steady_clock::now(); now - hour > std::chrono::hours(1))
	{
		newAccounts.clear();
		hour = now;
	}
	// A network that isn't in the map yet starts at 0. The check comes before the increment, so
	// with a limit of 3 the counts 0, 1 and 2 pass, and the fourth device is refused.
	int& count = newAccounts[network];
	if (count == most_new_accounts)
		throw Refusal(Refusal::TooMany, "too many new players within an hour");
	++count;
}

json::object Game_Server::Refresh(const json::object& request) const
{
	const std::optional<std::string> phone = sessions.PhoneToRefresh(Needed(request, "refresh_token"));
	// The phone's text begins with the account's id, up to the first slash. The device isn't cut
	// out of the rest but compared with each device that the account has now, so a device that was
	// unlinked or moved away can't renew its session.
	if (const auto account = phone ? accounts.Find(phone->substr(0, phone->find('/'))) : std::nullopt)
		for (const std::string& device : account->devices)
			if (*phone == sessions.Phone(account->id, device))
				return Session(account->id, device);
	throw Refusal(Refusal::NotAuthenticated, "the session can't be renewed any more");
}

json::object Game_Server::Session(const std::string& account, const std::string& device) const
{
	// The token stands for the account alone, while the refresh token names the device too, which
	// Refresh needs for its comparison.
	return {
		{"user_id", account},
		{"token", sessions.NewToken(account)},
		{"refresh_token", sessions.NewRefreshToken(sessions.Phone(account, device))},
		{"lifetime", Sessions::lifetime.count()},
		{"refresh_lifetime", Sessions::refreshLifetime.count()},
	};
}

json::object Game_Server::UnlinkDevice(const Account& account, const json::object& request)
try
{
	const std::string device = Needed(request, "device_id");
	accounts.Change(account.id, [&](Account& changed) { changed.devices.erase(device); });
	return {};
}
catch (const std::runtime_error& error)
{
	// This path doesn't pass through Call, and Post catches only refusals and bad requests, so a
	// runtime_error from the change has to become a refusal here.
	throw Refusal(Refusal::InvalidArgument, error.what());
}

json::object Game_Server::Users(const json::object& request)
{
	json::array users;
	for (const std::string& id : Member(request, "ids", std::vector<std::string>()))
	{
		const std::string profile = ProfileOf(id);
		// Unknown ids are left out, so the answer can be shorter than the list in the request.
		if (!profile.empty())
			users.push_back({{"id", id}, {"metadata", profile}});
	}
	return {{"users", users}};
}

// Empty for an unknown player.
std::string Game_Server::ProfileOf(const std::string& player)
{
	// An account with a blank profile gives "{}", not an empty string, so callers can still tell
	// it from an unknown player. Accounts come before the readers of the data folder.
	if (const std::optional<Account> account = accounts.Find(player))
		return json::serialize(account->profile);
	const json::object& known = readers.Get();
	return known.contains(player) ? json::serialize(known.at(player)) : "";
}

json::object Game_Server::Call(std::string_view id, const Account& account, const json::object& request)
{
	const auto call = remoteCalls.find(id);
	if (call == remoteCalls.end())
		throw Refusal(Refusal::NotFound, "there is no such remote call");
	// Whatever a handler throws, even a Refusal, ends here and goes out as status 200 with
	// "status_code" -1 and the message as payload. Only an unknown name leaves this method as a
	// refusal.
	try
	{
		json::value payload = call->second.handler(*this, account, request);
		return {{"status_code", call->second.success}, {"payload", std::move(payload)}};
	}
	catch (const std::exception& error)
	{
		Log(std::string(id), error.what());
		return {{"status_code", -1}, {"payload", error.what()}};
	}
}

json::value Game_Server::SetUserData(const Account& account, const json::object& request)
{
	const std::string save = Needed(Member(request, "data", json::object()), "save_player_data");
	std::optional<Save_Before> before;
	// {"continues": 5} gives {5, false} and {"replaces": 5} gives {5, true}. If both are there,
	// "replaces" wins because it comes last. A missing or negative timestamp leaves the condition
	// unset.
	for (const std::string_view name : {"continues", "replaces"})
		if (const auto timestamp = Member(request, name, std::int64_t(-1)); timestamp >= 0)
			before = {timestamp, name == "replaces"};
	return json::object{{"optionData", json::object()}, {"timestamp", accounts.WriteSave(account.id, save, before)}};
}

json::value Game_Server::DownloadSave(const Account& account, const json::object& request)
{
	return Asked(request, account, accounts.ReadSave(account.id));
}

json::value Game_Server::DownloadLinkedSave(const Account&, const json::object& request)
{
	// The game's names for the providers differ from the names under which links are stored. An
	// unknown provider makes at() throw, which Call reports.
	static const std::map<std::string, std::string> services = {
		{"facebook", "facebook"}, {"googlesign", "google"}, {"applesign", "apple"}};
	const std::string service = services.at(Needed(request, "provider"));
	const std::optional<Account> owner = accounts.OfLink(service, PlayerOf(service, Needed(request, "token")));
	// The token alone decides whose save is read, not the account that asks. A link that no
	// account has gives an empty object, not an error.
	return owner ? Asked(request, *owner, accounts.ReadSave(owner->id)) : json::object();
}

Game_Server::Handler Game_Server::TakeLink(std::string service, std::string tokenName)
{
	// Captured by value, because the handler stays in the static table long after the parameters
	// are gone.
	return [=](Game_Server& server, const Account& account, const json::object& request) {
		const std::string player = PlayerOf(service, Needed(request, tokenName));
		// MoveLink returns the accounts whose gifts and player state have to go as well.
		server.ForgetPlayers(server.accounts.MoveLink(service, player, account.id));
		return json::value();
	};
}

Game_Server::Handler Game_Server::CutLink(std::string service)
{
	return [=](Game_Server& server, const Account& account, const json::object&) {
		// Erasing a link that the account doesn't have changes nothing, so the call may be
		// repeated.
		server.accounts.Change(account.id, [&](Account& changed) { changed.links.erase(service); });
		return json::value();
	};
}

json::value Game_Server::SetAsSecondaryDevice(const Account& account, const json::object& request)
{
	const std::string device = Needed(request, "device_id");
	if (!account.devices.contains(device))
		throw std::runtime_error("a device can move only itself");
	// The ids only show which service is meant, with "apple" when neither of the others is given.
	// Who the player is comes from the token, as PlayerOf checks it.
	const auto isOf = [&](const char* player) { return !Member(request, player, std::string()).empty(); };
	const std::string service = isOf("fb_user_id") ? "facebook" : isOf("google_user_id") ? "google" : "apple";
	const std::optional<Account> owner = accounts.OfLink(service, PlayerOf(service, Needed(request, "token")));
	if (!owner)
		throw std::runtime_error("no account has this link");
	ForgetPlayers(accounts.MoveDevice(device, owner->id));
	return {};
}

json::value Game_Server::DeleteAccount(const Account& account, const json::object&)
{
	accounts.Delete(account.id);
	ForgetPlayers({account.id});
	return {};
}

json::value Game_Server::CheckUserName(const Account&, const json::object& request)
{
	return json::object{{"clean_word", CleanName(Needed(request, "user_name"))}};
}

json::value Game_Server::UpdateUserInfo(const Account& account, const json::object& request)
{
	const std::string name = Member(request, "user_name", std::string());
	// Built before the account is touched, so a name that CleanName refuses changes nothing. An
	// empty name skips CleanName, which would throw, and clears the tag. Other missing members are
	// set to 0 or an empty text and don't keep their old value.
	const json::object profile = {
		{"tag", name.empty() ? name : CleanName(name)},
		{"profile_image", Member(request, "profile_image", 0)},
		{"profile_frame", Member(request, "profile_frame", 0)},
		{"user_description", Softened(Member(request, "user_description", std::string()))},
		{"user_region", Softened(Member(request, "user_region", std::string()))},
	};
	accounts.Change(account.id, [&](Account& changed) {
		// Written one by one, so that other members of the profile, such as "plinthor_id", stay.
		for (const auto& [key, value] : profile)
			changed.profile[key] = value;
	});
	return {};
}

json::value Game_Server::SetPlinthorId(const Account& account, const json::object& request)
{
	const std::string id = Needed(request, "plinthor_id");
	accounts.Change(account.id, [&](Account& changed) { changed.profile["plinthor_id"] = id; });
	return {};
}

json::value Game_Server::FilterUsers(const Account&, const json::object& request)
{
	// Unlike Users, this gives an object keyed by account id, with the profiles as nested objects.
	json::object users;
	for (const Account& account : accounts.List(Member(request, "offset", 0u), Member(request, "limit", 0u)))
		users[account.id] = account.profile;
	return users;
}

std::string Game_Server::CleanName(const std::string& name)
{
	// Invisible characters are removed, because they could make a blank name, or hide a refused one. The joiners stay,
	// because emoji and Persian names need them, but are left out when the name is checked.
	static const std::regex joiners("\xE2\x80[\x8C\x8D]");
	// The expressions work on bytes, so each character is written as its UTF-8 sequence, with
	// brackets around the choices for the last byte.
	static const std::regex hidden("\xC2\xAD|\xD8\x9C|\xE1\xA0\x8E|\xE2\x80[\x8B\x8E\x8F\xAA-\xAE]|\xE2\x81[\xA0-\xAF]|"
								   "\xE3\x85\xA4|\xEF\xBB\xBF");
	std::string clean;
	// Control characters go, and a run of spaces shrinks to one. As the test looks at what was
	// kept, a tab between two spaces doesn't save the second one.
	for (const char letter : std::regex_replace(name, hidden, ""))
		if (!std::iscntrl(static_cast<unsigned char>(letter)) && !(letter == ' ' && clean.ends_with(' ')))
			clean += letter;
	// Softening comes before the check, so a refused word that it replaces no longer counts
	// against the name.
	clean = Softened(std::move(clean));
	const std::string seen = std::regex_replace(clean, joiners, "");
	// A word is found inside longer ones too: "ann" would refuse "Joanna".
	for (const std::string& word : Member(names.Get(), "refused", std::vector<std::string>()))
		if (FindWord(seen, word) != seen.npos)
			throw std::runtime_error("no player may be called \"" + clean + '"');
	// Looks at the text without joiners, so a name of nothing but joiners and spaces counts as
	// empty.
	if (seen.find_first_not_of(' ') == seen.npos)
		throw std::runtime_error("the name is empty");
	return clean;
}

std::string Game_Server::Softened(std::string text)
{
	for (const auto& [word, softer] : Member(names.Get(), "softened", json::object()))
		for (auto place = FindWord(text, word); place != text.npos;)
		{
			text.replace(place, word.size(), softer.as_string());
			// The search goes on behind the replacement. If "bad" became "not bad", starting at 0
			// again would find the same "bad" forever; from 0 + 7 it finds only later ones. Words
			// further down the list do see what earlier ones put in.
			place = FindWord(text, word, place + softer.as_string().size());
		}
	return text;
}

void Game_Server::ForgetPlayers(const std::vector<std::string>& gone)
{
	// The player state and the gifts both use the account's id as the player's name. An empty list
	// does nothing, so callers needn't check whether an account went away.
	for (const std::string& account : gone)
	{
		players.Forget(account);
		gifts.Forget(account);
	}
}
