/*
 * Posts a form to one of the back end's servers and passes the text of the answer to a callback,
 * or throws. SendForm puts the sections in order, waits for the configuration, builds the address
 * and waits for the transfer. ReadResponse then tells a missing answer, a refusal and a readable
 * answer apart. The request's parameters go through WithoutSecrets on their way into the
 * exception.
 */
#include "net/client_request.h"

#include "core/logger.h"
#include "net/config_server.h"
#include "net/environment.h"
#include "net/web_client.h"

#include <algorithm>

namespace
{
std::string AddressOf(Endpoint endpoint, const Data_Config_Server& config)
{
	switch (endpoint)
	{
	case Endpoint::Broadcasts:
		return config.broApiServer;
	case Endpoint::Bundles:
		return config.bundleApiServer;
	case Endpoint::Promocodes:
		return config.promoApiServer;
	case Endpoint::Synchronization:
		return config.syncApiServer;
	case Endpoint::TesterLogs:
		return config.testerLogServer;
	}
	// Each enumerator returns above, so only a value outside the enum gets here. A new endpoint
	// needs a case of its own.
	throw std::logic_error("Unknown endpoint");
}

// Logs may be read by others, so "***" replaces values that give access to an account.
json::Value WithoutSecrets(const json::Value& value)
{
	constexpr std::string_view secrets[] = {"braskToken", "googleToken", "fbLoginParams", "iosLoginParams",
		"iosSignInParam", "token", "deviceId", "dravoPushInfo"};
	json::Value::Object object;
	for (const auto& [name, member] : value.Members())
	{
		// Names count at any depth and in any case: {"x": {"Token": "a"}} becomes {"x": {"Token":
		// "***"}}. A secret that is itself an object is replaced whole.
		const bool isSecret = std::ranges::any_of(secrets, [&](auto secret) { return EqualsIgnoreCase(name, secret); });
		object[name] = isSecret ? json::Value("***") : WithoutSecrets(member);
	}
	json::Value::List list;
	for (const json::Value& item : value.Items())
		list.push_back(WithoutSecrets(item));
	// A text, a number or an empty container leaves both copies empty and is returned as it is, so
	// an empty list stays a list.
	return !object.empty() ? json::Value(object) : !list.empty() ? json::Value(list) : value;
}

Error_Vopa_Server ParsingError(const http::Transfer& transfer, const std::exception& error)
{
	const std::string body = json::Write(WithoutSecrets(json::Parse(transfer.Text())), json::Form::Full);
	const std::string message = "Error when parsing response: " + body;
	Extensions_Firebase::LogException(error);
	Logger_Orvane::LogError(message + ":\n" + error.what());
	return {.httpCode = transfer.Status(), .code = "Parsing error", .debugMessage = message};
}

// Reads the answer. Returns the server's or the transfer's error, if there is one.
std::optional<Error_Vopa_Server> ReadResponse(
	const http::Transfer& transfer, const std::function<void(std::string_view)>& readAnswer)
{
	const std::string text = transfer.Text();
	const bool isAnswered = transfer.GetOutcome() != http::Outcome::connection_error;
	// Also catches a refusal without a body, so that the code below never has to read an empty
	// text.
	if (text.empty() || !isAnswered)
		return Error_Vopa_Server{
			.httpCode = transfer.Status(), .code = transfer.Error().empty() ? "Empty response" : transfer.Error()};
	try
	{
		if (transfer.GetOutcome() == http::Outcome::protocol_error)
			return json::Read<Error_Vopa_Server>(text);
		readAnswer(text);
		return std::nullopt;
	}
	catch (const json::Shape_Error& error)
	{
		// An answer of the wrong shape is reported like a refusal, so SendForm has one path for
		// both.
		return ParsingError(transfer, error);
	}
}
}

// The parameters are values because the coroutine suspends, and a reference could outlast a
// temporary. readAnswer may still refer to the caller's locals, as in SendAsync, because the
// caller awaits the task.
Task<> SendForm(
	Endpoint endpoint, std::string method, Form_Writer form, std::function<void(std::string_view)> readAnswer)
{
	Content_Multipart_Form_Data content;
	content.ClientVersion(Utils_Protocol::GetVersion()).Add(form.texts);
	// Copied before the bytes are added, which keeps binary content out of the error message, and
	// before the content is moved into the transfer.
	json::Value::Object parameters;
	for (const http::Form_Section& section : content.multipartFormSections)
		parameters[section.name] = section.content;
	content.Add(form.bytes);

	const auto config = co_await Get<Proxy_Config_Server_Data>(Facade::GetInstance()).GetServerData(true);
	const std::string url = AddressOf(endpoint, config) + "/" + method;
	static Client_Web_Request client;
	const http::Transfer transfer = co_await client.PostForm(url, std::move(content));
	if (const auto error = ReadResponse(transfer, readAnswer))
		throw Exception_Network(error->code, url + ", " + json::Write(WithoutSecrets(parameters), json::Form::Full) +
												 ", error: " + json::Write(*error, json::Form::Full, true));
}
