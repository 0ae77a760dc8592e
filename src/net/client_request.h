#pragma once

#include "net/form_content.h"
#include "platform/data/json.h"
#include "platform/data/text.h"

// A second way to the back end, besides the packets: a request is posted as a form, with one section for each of its
// fields, and answered with JSON. Data_Config_Server names the server for each endpoint. As long as it names none,
// requests fail as if the server were offline.
//	const auto lists = co_await SendAsync(request);

enum class Endpoint
{
	Broadcasts,
	Bundles,
	Promocodes,
	Synchronization,
	TesterLogs
};

// The base of all requests. A request names its endpoint and method, and lists its own fields before those of the base.
// A field that may be left out is a std::optional.
template <typename T>
struct Request_Client
{
	using Answer = T;

	// A server that hears the same id twice knows that the request was repeated.
	std::string _reqId = device::NewGuid();
	void UpdateRequestId() { _reqId = device::NewGuid(); }

	static void Fields(auto&& field, auto& request) { field("_reqId", request._reqId); }
};

template <typename T>
struct Token_Client_Request_With : Request_Client<T>
{
	// The player's token from the game server. Without it nothing is sent, and SendAsync throws.
	std::optional<std::string> braskToken;

	static void Fields(auto&& field, auto& request)
	{
		field.Required("braskToken", request.braskToken);
		Request_Client<T>::Fields(field, request);
	}
};

// What a server says when it refuses a request.
struct Error_Vopa_Server
{
	int httpCode = 0;
	std::string code = {};
	std::string substatus = {};
	std::string debugMessage = {};
	std::string guiMessage = {};

	static void Fields(auto&& field, auto& error)
	{
		field("httpCode", error.httpCode);
		field("code", error.code);
		field("substatus", error.substatus);
		field("debugMessage", error.debugMessage);
		field("guiMessage", error.guiMessage);
	}
};

struct Exception_Network : std::runtime_error
{
	Exception_Network(std::string code, const std::string& description)
		: runtime_error("Exception_Network:\n" + description), code(std::move(code)), description(description)
	{}

	// The server's code, as in "PRM_UNKNOWN_CODE"; or "Empty response", "Parsing error", or the error of the transfer.
	std::string code;
	std::string description;
};

// Turns the fields of a request into the sections of a form.
class Form_Writer
{
public:
	template <typename T>
	void operator()(std::string_view name, const T& value)
	{
		if constexpr (std::is_same_v<T, std::string>)
			texts.TextParameter(std::string(name), value);
		else if constexpr (std::is_same_v<T, std::vector<char>>)
			bytes.ByteParameter(std::string(name), {value.begin(), value.end()});
		else if constexpr (std::is_same_v<T, bool>)
			(*this)(name, std::string(value ? "True" : "False"));
		else if constexpr (std::is_enum_v<T>)
			(*this)(name, EnumName(value));
		else if constexpr (std::is_arithmetic_v<T>)
			(*this)(name, Format("{0}", value));
		else
			(*this)(name, json::Write(value, json::Form::Full));
	}
	template <typename T>
	void operator()(std::string_view name, const std::optional<T>& value)
	{
		if (value)
			(*this)(name, *value);
	}
	void Required(std::string_view name, const std::optional<std::string>& value)
	{
		if (!value)
			throw std::invalid_argument(std::string(name) + " is missing");
		(*this)(name, *value);
	}

	// The texts are sent first.
	Content_Multipart_Form_Data texts;
	Content_Multipart_Form_Data bytes;
};

// Used by SendAsync.
Task<> SendForm(
	Endpoint endpoint, std::string method, Form_Writer form, std::function<void(std::string_view)> readAnswer);

// Sends a request and returns its answer. Throws Exception_Network when the server refuses or the transfer fails.
template <typename Request>
Task<typename Request::Answer> SendAsync(Request request)
{
	Form_Writer form;
	Request::Fields(form, request);
	typename Request::Answer answer;
	co_await SendForm(Request::endpoint, Request::method, std::move(form),
		[&](std::string_view text) { answer = json::Read<typename Request::Answer>(text); });
	co_return answer;
}
