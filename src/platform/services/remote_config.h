#pragma once

#include "platform/app/task.h"
#include "platform/data/date.h"
#include "platform/data/json.h"

#include <exception>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

// Values that the makers can change without an update of the game. The service behind it exists only on a phone:
// here the settings file "remote_config" names the remote values, by key.
namespace remote_config
{
using Values = Ordered_Map<std::string, std::string>;
// A value of a settings file. One that isn't text counts as its JSON.
std::string TextOf(const json::Value& value);

// An error that the service itself reports.
struct Error : std::runtime_error
{
	Error(int code, const std::string& message) : std::runtime_error(message), code(code) {}
	const int code;
};

// Whether the phone has what the service needs.
enum class Status
{
	Available,
	Missing,
	Outdated,
	Updating,
	Disabled
};
Task<Status> Check();

// Where a value comes from. StaticValue is the service's name for a key that it doesn't know.
enum class Source
{
	StaticValue,
	RemoteValue,
	DefaultValue
};
struct Value
{
	std::string text;
	Source source = Source::StaticValue;
};
Value GetValue(std::string_view key);
// All that have a remote or a default value.
std::vector<std::string> Keys();
// Sets the values of keys that have no remote value.
Task<> SetDefaults(Values defaults);

// Asks for new remote values, unless the last ones are younger than this. They take effect with Activate().
Task<> Fetch(Time_Span cacheLifetime);
Task<> Activate();

// The id by which the service knows this installation.
Task<std::string> InstallationToken();

// The behaviour of this stand-in, which tests change. It lasts until the engine ends.
struct Sandbox
{
	Sandbox();

	Values remoteValues;
	Status status = Status::Available;
	std::string installationToken;
	// When set, every task fails with it.
	std::exception_ptr failure;
};
Sandbox& GetSandbox();
}
