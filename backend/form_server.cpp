#include "form_server.h"

#include "broadcasts.h"

#include <algorithm>
#include <cctype>

namespace
{

json::object ReadObject(const json::value& file)
{
	return file.as_object();
}

// The sections of a form, by their names.
std::map<std::string, std::string> ReadForm(const Request& request)
{
	constexpr std::string_view boundary_mark = "boundary=";
	constexpr std::string_view name_mark = "name=\"";
	constexpr std::string_view end_of_header = "\r\n\r\n";
	const std::string_view type = request[http::field::content_type];
	const std::size_t mark = type.find(boundary_mark);
	if (mark == type.npos)
		throw std::runtime_error("the request has no form");
	const std::string border = "\r\n--" + std::string(type.substr(mark + boundary_mark.size()));

	std::map<std::string, std::string> form;
	const std::string body = "\r\n" + request.body();
	for (std::size_t begin = body.find(border); begin != body.npos;)
	{
		begin += border.size();
		const std::size_t end = body.find(border, begin);
		const std::string_view section = std::string_view(body).substr(begin, end - begin);
		const std::size_t header = section.find(end_of_header);
		const std::size_t name = section.find(name_mark);
		if (end != body.npos && header != section.npos && name < header)
		{
			const std::string_view rest = section.substr(name + name_mark.size());
			form[std::string(rest.substr(0, rest.find('"')))] = section.substr(header + end_of_header.size());
		}
		begin = end;
	}
	return form;
}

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
	  usedCodes(state / "support_codes.json"),
	  game(game)
{}

Answer Form_Server::Post(std::string_view path, const Request& request)
{
	const auto answer = [](http::status status, const json::object& body) {
		return MakeAnswer(status, json::serialize(body), "application/json");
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
		return answer(
			refusal.status, {{"httpCode", int(refusal.status)}, {"code", refusal.code}, {"debugMessage", refusal.why}});
	}
}

Account Form_Server::Sender(const Form& form) const
{
	const auto token = form.find("braskToken");
	const std::optional<Account> account = token == form.end() ? std::nullopt : game.AccountOf(token->second);
	if (!account)
		throw Refusal{http::status::unauthorized, "WRONG_TOKEN", "The token is of no session."};
	return *account;
}

json::object Form_Server::GetPersonalizedMessages(const Form& form)
{
	const Account account = Sender(form);
	json::array open;
	for (const json::value& message : RunningBroadcasts(messages.Get(), game.accounts.FeaturesOf(account.id)))
		if (!account.consumedMessages.contains(Member(message.as_object(), "id", std::string())))
			open.push_back(message);
	return {{"broadcasts", open}};
}

json::object Form_Server::ConsumeMessages(const Form& form)
{
	const auto ids = json::value_to<std::vector<std::string>>(ParseJson(form.at("consumedIds")));
	game.accounts.Change(
		Sender(form).id, [&](Account& changed) { changed.consumedMessages.insert(ids.begin(), ids.end()); });
	return {};
}

json::object Form_Server::RecommendBooks(const Form& form)
{
	Sender(form);
	json::object results;
	const json::value purposes = ParseJson(form.at("purposes"));
	for (const json::value& purpose : purposes.as_array())
	{
		json::object list = recommendedBooks.Get();
		list["type"] = purpose;
		results[purpose.as_string()] = list;
	}
	return {{"results", results}};
}

json::object Form_Server::ConsumePromoCode(const Form& form)
{
	std::string code = form.at("promoCode");
	std::ranges::transform(code, code.begin(), [](unsigned char letter) { return char(std::toupper(letter)); });
	const json::value* worth = supportCodes.Get().if_contains(code);
	if (!worth)
		throw Refusal{http::status::bad_request, "PRM_UNKNOWN_CODE", "There is no such code."};
	// Who asks again under the same number has lost the answer.
	usedCodes.Change([&](json::object& used) {
		if (used.emplace(code, form.at("_reqId")).first->value() != json::value(form.at("_reqId")))
			throw Refusal{http::status::bad_request, "PRM_CODE_IS_CONSUMED", "Somebody has used the code."};
	});
	return {{"payload", json::serialize(*worth)}};
}
