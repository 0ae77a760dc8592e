#include "requests.h"

#include <cstdint>
#include <limits>
#include <map>
#include <optional>

namespace
{

// The longest text in bytes, the longest list, or the largest number.
struct Limit
{
	json::kind kind;
	std::int64_t most;
	std::int64_t least = 0;
};

constexpr Limit Text(std::int64_t most)
{
	return {json::kind::string, most};
}
constexpr Limit List(std::int64_t most)
{
	return {json::kind::array, most};
}
constexpr Limit Number(std::int64_t least, std::int64_t most)
{
	return {json::kind::int64, most, least};
}

constexpr std::int64_t usual_text = 1000;
constexpr std::int64_t usual_list = 100;
constexpr std::size_t longest_name = 100;
constexpr std::int64_t end_of_time = 253'402'300'799'000; // the year 9999, in milliseconds

// All that is read from requests, wherever it is in them. What isn't here has the usual limits and may be of any kind.
const std::map<std::string_view, Limit> limits = {
	// Who asks.
	{"device_id", Text(100)},
	{"userId", Text(100)},
	{"token", Text(300)},
	{"refresh_token", Text(300)},
	{"braskToken", Text(300)},
	{"_reqId", Text(100)},
	{"provider", Text(100)},
	{"fb_token", Text(300)},
	{"google_token", Text(300)},
	{"apple_token", Text(300)},
	{"plinthor_id", Text(100)},

	// His profile. The game's fields take 20 letters for the name and 60 for the description.
	{"user_name", Text(100)},
	{"user_description", Text(300)},
	{"user_region", Text(200)},
	{"profile_image", Number(0, 10'000)},
	{"profile_frame", Number(0, 10'000)},

	// His cloud save.
	{"save_player_data", Text(longest_save)},
	{"save_metadata", Text(longest_body)},
	{"reg_date", Number(0, end_of_time)},
	{"keys", List(10)},

	// Other players: the rankings show a hundred.
	{"ids", List(100)},
	{"offset", Number(0, std::numeric_limits<int>::max())},
	{"limit", Number(0, 100)},

	// Books, mails and codes. The game's field takes six digits for a gift of flowers.
	{"bookId", Text(100)},
	{"amount", Number(1, 999'999)},
	{"umid", Number(0, std::numeric_limits<int>::max())},
	{"group", Number(0, std::numeric_limits<int>::max())},
	{"consumedIds", List(100)},
	{"purposes", List(10)},
	{"promoCode", Text(100)},
	{"giftId", Text(100)},
};

std::optional<Limit> LimitOf(std::string_view name)
{
	const auto limit = limits.find(name);
	return limit == limits.end() ? std::nullopt : std::optional(limit->second);
}

void Check(std::string_view name, const json::value& value)
{
	if (value.is_null())
		return;
	const std::optional<Limit> limit = LimitOf(name);
	const auto refuseIf = [&](bool isWrong, const char* why) {
		if (isWrong)
			throw Bad_Request('"' + std::string(name) + "\" " + why);
	};
	const auto refuseLonger = [&](std::size_t size, std::int64_t usual) {
		refuseIf(size > std::size_t(limit ? limit->most : usual), "is too long");
	};
	// It doesn't matter how a number is written.
	refuseIf(limit && limit->kind != (value.is_number() ? json::kind::int64 : value.kind()), "has the wrong type");

	if (const json::string* text = value.if_string())
		refuseLonger(text->size(), usual_text);
	else if (const json::array* list = value.if_array())
	{
		refuseLonger(list->size(), usual_list);
		for (const json::value& item : *list)
		{
			refuseIf(limit && !item.is_string(), "has the wrong type");
			Check("", item);
		}
	}
	else if (const json::object* object = value.if_object())
	{
		refuseLonger(object->size(), usual_list);
		for (const auto& [key, member] : *object)
		{
			refuseIf(key.size() > longest_name, "has a member whose name is too long");
			Check(key, member);
		}
	}
	else if (limit)
	{
		boost::system::error_code error;
		const auto number = value.to_number<std::int64_t>(error);
		refuseIf(error.failed() || number < limit->least || number > limit->most, "is out of range");
	}
}

json::object Checked(const json::value& request)
{
	if (!request.is_object())
		throw Bad_Request("the request is no object");
	Check("request", request);
	return request.as_object();
}

// With well-chosen names, a sender could make the library compare each member with all others, which takes long. No
// real request has so many members.
void RefuseManyMembers(std::string_view text)
{
	constexpr int most = 2000;
	bool isInText = false;
	int members = 0;
	for (std::size_t i = 0; i < text.size(); ++i)
		if (isInText && text[i] == '\\')
			++i;
		else if (text[i] == '"')
			isInText = !isInText;
		else if (!isInText && text[i] == ':' && ++members > most)
			throw Bad_Request("the request has too many members");
}

json::value Parse(std::string_view text)
try
{
	RefuseManyMembers(text);
	return ParseJson(text);
}
catch (const std::runtime_error& error)
{
	throw Bad_Request(error.what());
}

} // namespace

json::object ReadRequest(std::string_view text)
{
	return text.empty() ? json::object() : Checked(Parse(text));
}

json::object ReadForm(const Request& request)
{
	constexpr std::string_view boundary_mark = "boundary=";
	constexpr std::string_view name_mark = "name=\"";
	constexpr std::string_view end_of_header = "\r\n\r\n";
	const std::string_view type = request[http::field::content_type];
	const std::size_t mark = type.find(boundary_mark);
	if (mark == type.npos)
		throw Bad_Request("the request has no form");
	const std::string border = "\r\n--" + std::string(type.substr(mark + boundary_mark.size()));

	json::object form;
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
			std::string_view key = section.substr(name + name_mark.size());
			key = key.substr(0, key.find('"'));
			const std::string_view content = section.substr(header + end_of_header.size());
			const std::optional<Limit> limit = LimitOf(key);
			const bool isText = !limit || limit->kind == json::kind::string;
			form[key] = isText ? json::value(content) : Parse(content);
		}
		begin = end;
	}
	// Refuses what isn't UTF-8: a file that holds it can't be read again.
	return Parse(json::serialize(Checked(form))).as_object();
}

std::string Needed(const json::object& request, std::string_view name)
{
	std::string text = Member(request, name, std::string());
	if (text.empty())
		throw Bad_Request("the request lacks \"" + std::string(name) + "\"");
	return text;
}
