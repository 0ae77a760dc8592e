#pragma once

#include "platform/data/enum_name.h"
#include "platform/data/json.h"
#include "platform/data/text.h"
#include "platform/services/store.h"

#include <functional>

// The three services that count what players do. They exist only on a phone: here each call is a line of
// logs/analytics.txt, with its values as JSON. Properties of the player, and those that come with every event, are
// written only when they change. Nothing here throws.

// How the game is used.
namespace mobile_analytics
{
// What the service takes: a number of 64 bits, a double, a text or nothing. All else becomes a text.
class Value
{
public:
	using Content = std::variant<std::monostate, std::int64_t, double, std::string>;

	template <typename T>
	Value(const T& value)
	{
		if constexpr (std::is_same_v<T, std::int64_t> || std::is_same_v<T, double>)
			content = value;
		else if constexpr (std::is_same_v<T, bool>)
			content = value ? "True" : "False";
		else if constexpr (std::is_enum_v<T>)
			content = EnumName(value);
		else if constexpr (std::is_arithmetic_v<T>)
			content = Format("{0}", value);
		else if constexpr (!std::is_same_v<T, std::nullptr_t>)
			content = std::string(value);
	}

	const Content& Get() const { return content; }

private:
	Content content;
};
using Parameters = std::vector<std::pair<std::string_view, Value>>;

// Texts of more than 99 letters are cut.
void LogEvent(std::string_view name, const Parameters& parameters);
// A property of the player from now on.
void SetUserProperty(std::string_view name, const Value& value);
}

// How players read and spend. Values keep their type; a date is a text in its ISO form.
namespace product_analytics
{
using Properties = json::Value::Object;

// Lets the service report by itself when the game begins and ends.
void ReportLaunches();
// An empty address leaves the phone's clock as it is.
void SetTimeServer(std::string_view address);
// The provider is called at every event, for the properties that are sent with it.
void SetCommonProperties(std::function<Properties()> provider);

void LogEvent(std::string_view name, const Properties& properties = {});
// Counts once for each id, even after a restart.
void LogFirstEvent(std::string_view name, std::string_view id, const Properties& properties = {});

// The player's account and its properties. SetUser replaces values, SetUserOnce keeps those that are known already, and
// AddToUser adds to numbers.
void LogIn(std::string_view account);
void SetUser(const Properties& properties);
void SetUserOnce(const Properties& properties);
void AddToUser(const Properties& numbers);

// What the service calls this installation. Reports, logs and messages to support may show it: unlike the device's id,
// it lets nobody into the player's account.
std::string InstallationId();
}

// Which advert brought the player, and how much money he brings.
namespace attribution
{
void Start(std::string_view userId);
void SetGlobalProperty(std::string_view name, std::string_view text);
void LogPurchase(const store::Purchase& purchase);
void LogAdvertRevenue(std::string_view platform, std::string_view currency, double amount);
}
