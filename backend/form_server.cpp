/*
 * Answers form requests with JSON, from files in the data folder and from the accounts of the game
 * server. Post finds the handler by path and hands it the parsed form; a handler returns just the
 * body of a success, and refuses by throwing, which Post turns into a status, a code and a
 * message. Each handler calls Sender, which gets the account from the game server's sessions. Used
 * support codes are kept in a state file of their own, apart from the accounts.
 */
#include "form_server.h"

#include "broadcasts.h"
#include "requests.h"

#include <algorithm>
#include <cctype>

namespace
{

// Why a request is refused, as the game reads it.
struct Refusal
{
	http::status status;
	const char* code;
	const char* why;
};

} // namespace

const std::map<std::string_view, Form_Server::Handler> Form_Server::handlers = {
	{"getPersonalizedMessages", &Form_Server::GetPersonalizedMessages},
	{"consumeMessageOrBroadcastId", &Form_Server::ConsumeMessages},
	{"recommend/recommendBooks", &Form_Server::RecommendBooks},
	{"prm/consumePromoCode", &Form_Server::ConsumePromoCode},
};

Form_Server::Form_Server(const std::filesystem::path& data, const std::filesystem::path& state, Game_Server& game)
	: messages(data / "personal_messages.json", ReadBroadcasts),
	  recommendedBooks(data / "recommended_books.json", ReadObject),
	  supportCodes(data / "support_codes.json", ReadObject),
	  usedCodes(state / "support_codes.json",
		  [](const json::object& codes) {
			  // Called for its check alone: as_string throws for a value that isn't a string.
			  for (const auto& code : codes)
				  code.value().as_string();
		  }),
	  game(game)
{}

Answer Form_Server::Post(std::string_view path, const Request& request)
{
	const auto answer = [](http::status status, const json::object& body) {
		return MakeAnswer(status, json::serialize(body), "application/json");
	};
	const auto refuse = [&](http::status status, const char* code, const char* why) {
		return answer(status, {{"httpCode", int(status)}, {"code", code}, {"debugMessage", why}});
	};
	try
	{
		const auto handler = handlers.find(path);
		if (handler == handlers.end())
			throw Refusal{http::status::not_found, "UNKNOWN_REQUEST", "There is no such request."};
		return answer(http::status::ok, (this->*handler->second)(ReadForm(request)));
	}
	catch (const Refusal& refusal)
	{
		return refuse(refusal.status, refusal.code, refusal.why);
	}
	catch (const Bad_Request& error)
	{
		return refuse(http::status::bad_request, "BAD_REQUEST", error.what());
	}
}

Account Form_Server::Sender(const json::object& form) const
{
	const std::optional<Account> account = game.AccountOf(Member(form, "braskToken", std::string()));
	if (!account)
		throw Refusal{http::status::unauthorized, "WRONG_TOKEN", "The token is of no session."};
	return *account;
}

json::object Form_Server::GetPersonalizedMessages(const json::object& form)
{
	const Account account = Sender(form);
	json::array open;
	// The account's features decide which messages can run for the player at all; the loop then
	// drops those that he has consumed.
	for (const json::value& message : RunningBroadcasts(messages.Get(), game.accounts.FeaturesOf(account.id)))
		if (!account.consumedMessages.contains(Member(message.as_object(), "id", std::string())))
			open.push_back(message);
	return {{"broadcasts", open}};
}

json::object Form_Server::ConsumeMessages(const json::object& form)
{
	const auto ids = Member(form, "consumedIds", std::vector<std::string>());
	game.accounts.Change(Sender(form).id, [&](Account& changed) {
		// Unknown ids are ignored, or they could fill the account.
		for (const json::value& message : messages.Get())
			if (const std::string id = Member(message.as_object(), "id", std::string());
				std::ranges::count(ids, id) > 0)
				changed.consumedMessages.insert(id);
	});
	return {};
}

json::object Form_Server::RecommendBooks(const json::object& form)
{
	// The account isn't needed, but without this call a request with a wrong token would get an
	// answer.
	Sender(form);
	json::object results;
	for (const std::string& purpose : Member(form, "purposes", std::vector<std::string>()))
	{
		// A copy, because each purpose writes its own "type" into it. The books are the same for
		// all purposes.
		json::object list = recommendedBooks.Get();
		list["type"] = purpose;
		results[purpose] = list;
	}
	return {{"results", results}};
}

json::object Form_Server::ConsumePromoCode(const json::object& form)
{
	std::string code = Needed(form, "promoCode");
	const std::string request = Needed(form, "_reqId");
	Sender(form);
	// The codes in the file have to be in upper case to be found: "ab1" is looked up as "AB1". The
	// letter is unsigned because toupper is undefined for negative values.
	std::ranges::transform(code, code.begin(), [](unsigned char letter) { return char(std::toupper(letter)); });
	const json::value* worth = supportCodes.Get().if_contains(code);
	// Comes before the code is noted, so that unknown codes don't get into the state file.
	if (!worth)
		throw Refusal{http::status::bad_request, "PRM_UNKNOWN_CODE", "There is no such code."};
	// A request that comes again with the same id has lost its answer, and gets it once more. The account isn't
	// compared: the player may have signed out since, and have another one.
	usedCodes.Change([&](json::object& used) {
		// emplace keeps an entry that is there already. If request "r1" used the code, "r1" finds
		// its own id again and passes, while "r2" finds "r1" and is refused.
		if (used.emplace(code, request).first->value() != json::value(request))
			throw Refusal{http::status::bad_request, "PRM_CODE_IS_CONSUMED", "Somebody has used the code."};
	});
	return {{"payload", json::serialize(*worth)}};
}
