/*
 * Writes each call to the three analytics services as one line of a log file: service, call, an
 * optional name and the values as JSON. Write is the common end of all paths. Player properties
 * and common properties pass through IsNew first, which remembers the last value of each, while
 * events are written every time. LogFirstEvent keeps its mark in the preferences instead, so it
 * holds across restarts.
 */
#include "platform/services/analytics.h"

#include "platform/app/device.h"
#include "platform/data/storage.h"
#include "platform/services/crash_report.h"
#include "platform/services/log_file.h"

#include <QCryptographicHash>

#include <map>

namespace
{
constexpr int longest_text = 99;

json::Value ToJson(const mobile_analytics::Value& value)
{
	const auto& content = value.Get();
	if (const auto* text = std::get_if<std::string>(&content))
	{
		if (TextLength(*text) <= longest_text)
			return *text;
		EngineLog("Too long analytics value was cropped");
		// Three letters are left for the dots: a text of 120 letters keeps its first 96 and ends
		// up with 99.
		return CutText(*text, 0, longest_text - 3) + "...";
	}
	if (const auto* number = std::get_if<std::int64_t>(&content))
		return *number;
	if (const auto* number = std::get_if<double>(&content))
		return *number;
	// A value without content is written as null.
	return nullptr;
}

void Write(std::string_view service, std::string_view call, std::string_view name, const json::Value& values)
{
	std::string line = Format("{0} {1} ", service, call);
	if (!name.empty())
		line += std::string(name) + " ";
	AddLogLine("analytics.txt", line + json::Write(values, json::Form::Full));
}

// Whether a service doesn't have this value yet. Each data folder counts by itself, as it has a log file of its own.
bool IsNew(std::string_view service, std::string_view name, const json::Value& value)
{
	// Kept in memory only, so after a restart each property counts as new once more.
	static std::map<std::string, json::Value> known;
	const auto [property, isFirst] = known.try_emplace(Format("{0}/{1}/{2}", DataFolder(), service, name), value);
	// For a known name try_emplace leaves the old value in place. The exchange then stores the new
	// one and compares it with the old in one step.
	return isFirst || std::exchange(property->second, value) != value;
}

void WriteNews(std::string_view call, const product_analytics::Properties& properties)
{
	product_analytics::Properties news;
	for (const auto& [name, value] : properties)
		if (IsNew(call, name, value))
			news[name] = value;
	// All changes go into one line, and without a change there is no line.
	if (!news.empty())
		Write("product", call, "", news);
}

std::function<product_analytics::Properties()> commonProperties;

void WriteEvent(std::string_view call, std::string_view name, const product_analytics::Properties& properties)
{
	// Changed common properties are written before the event, so a reader of the log knows those
	// that apply to it.
	if (commonProperties)
		WriteNews("common", commonProperties());
	Write("product", call, name, properties);
}
}

void mobile_analytics::LogEvent(std::string_view name, const Parameters& parameters)
{
	json::Value::Object values;
	for (const auto& [parameter, value] : parameters)
		values[std::string(parameter)] = ToJson(value);
	Write("mobile", "event", name, values);
}

void mobile_analytics::SetUserProperty(std::string_view name, const Value& value)
{
	// The comparison uses the converted value. Two overlong texts that differ only after their
	// first 96 letters therefore count as the same.
	if (const json::Value text = ToJson(value); IsNew("mobile", name, text))
		Write("mobile", "property", name, text);
}

void product_analytics::ReportLaunches()
{
	Write("product", "automatic_events", "", true);
}

void product_analytics::SetTimeServer(std::string_view address)
{
	if (!address.empty())
		Write("product", "time_server", "", address);
}

void product_analytics::SetCommonProperties(std::function<Properties()> provider)
{
	// Replaces an earlier provider. An empty function ends the common properties.
	commonProperties = std::move(provider);
}

void product_analytics::LogEvent(std::string_view name, const Properties& properties)
{
	WriteEvent("event", name, properties);
}

void product_analytics::LogFirstEvent(std::string_view name, std::string_view id, const Properties& properties)
{
	// The key holds the id alone, so a second event with the same id is dropped even under another
	// name.
	const std::string key = Format("first_event/{0}", id);
	if (preferences::Has(key))
		return;
	preferences::SetInt(key, 1);
	WriteEvent("first_event", name, properties);
}

void product_analytics::LogIn(std::string_view account)
{
	Write("product", "login", "", account);
}

void product_analytics::SetUser(const Properties& properties)
{
	WriteNews("user", properties);
}

void product_analytics::SetUserOnce(const Properties& properties)
{
	// Written at every call without a comparison, unlike SetUser.
	Write("product", "user_once", "", properties);
}

void product_analytics::AddToUser(const Properties& numbers)
{
	Write("product", "user_adds", "", numbers);
}

std::string product_analytics::InstallationId()
{
	// The same device id always gives the same result: the first 32 of the 64 hexadecimal digits
	// of its SHA-256 hash.
	return QCryptographicHash::hash(QByteArray::fromStdString(device::Id()), QCryptographicHash::Sha256)
		.toHex()
		.left(32)
		.toStdString();
}

void attribution::Start(std::string_view userId)
{
	Write("attribution", "start", "", userId);
}

void attribution::SetGlobalProperty(std::string_view name, std::string_view text)
{
	if (IsNew("attribution", name, text))
		Write("attribution", "property", name, text);
}

void attribution::LogPurchase(const store::Purchase& purchase)
{
	// The record is written as JSON text and parsed again, because Write takes a json::Value.
	Write("attribution", "purchase", "", json::Parse(json::WriteRecord(purchase)));
}

void attribution::LogAdvertRevenue(std::string_view platform, std::string_view currency, double amount)
{
	// The platform takes the place of the name, in front of the JSON object with currency and
	// revenue.
	Write("attribution", "advert", platform, json::Value::Object{{"currency", currency}, {"revenue", amount}});
}
