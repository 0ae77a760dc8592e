/*
 * Keeps remote values and defaults by key, and looks them up in that order. Fetch reads the
 * settings file into a waiting set, and only Activate puts that set in use, so values don't change
 * in between. All state is in one shared Service.
 */
#include "platform/services/remote_config.h"

#include "platform/app/clock.h"
#include "platform/net/assets.h"
#include "platform/services/analytics.h"

using namespace remote_config;

namespace
{
Values ReadSettings()
{
	Values values;
	// Without the settings file there are no remote values, which isn't an error.
	const json::Value settings = json::Parse(LoadSettings("remote_config").value_or("{}"));
	for (const auto& [key, value] : settings.Members())
		values[key] = TextOf(value);
	return values;
}

struct Service
{
	Sandbox sandbox;
	Values defaults;
	std::optional<Values> fetched;
	Date fetchTime;
};

Service& TheService()
{
	return SharedState<Service>("remote_config");
}

// The tasks come through here and so fail when the Sandbox says so. GetValue and Keys use
// TheService() and go on working.
Service& WorkingService()
{
	if (const auto failure = TheService().sandbox.failure)
		std::rethrow_exception(failure);
	return TheService();
}
}

std::string remote_config::TextOf(const json::Value& value)
{
	const auto* text = value.Get<std::string>();
	// A text comes without quotes, anything else as JSON: both "5" and 5 give 5.
	return text ? *text : json::Write(value, json::Form::Full);
}

Sandbox::Sandbox() : remoteValues(ReadSettings()), installationToken("sandbox-" + product_analytics::InstallationId())
{}

Sandbox& remote_config::GetSandbox()
{
	return TheService().sandbox;
}

Task<Status> remote_config::Check()
{
	co_return WorkingService().sandbox.status;
}

Value remote_config::GetValue(std::string_view key)
{
	const Service& service = TheService();
	if (const auto found = service.sandbox.remoteValues.find(key); found != service.sandbox.remoteValues.end())
		return {found->second, Source::RemoteValue};
	if (const auto found = service.defaults.find(key); found != service.defaults.end())
		return {found->second, Source::DefaultValue};
	// An unknown key gives an empty text with Source::StaticValue.
	return {};
}

std::vector<std::string> remote_config::Keys()
{
	Values all = TheService().defaults;
	for (const auto& [key, value] : TheService().sandbox.remoteValues)
		all[key];
	// Keys in both maps are listed once, since they were merged in one map first.
	std::vector<std::string> keys;
	for (const auto& [key, value] : all)
		keys.push_back(key);
	return keys;
}

Task<> remote_config::SetDefaults(Values defaults)
{
	// Replaces the whole set: earlier defaults that are missing from the new one are gone.
	WorkingService().defaults = std::move(defaults);
	co_return;
}

Task<> remote_config::Fetch(Time_Span cacheLifetime)
{
	Service& service = WorkingService();
	// After a fetch at 12:00 with a lifetime of an hour, a call at 12:59 does nothing and one at
	// 13:00 reads again.
	if (DeviceUtcNow() < service.fetchTime + cacheLifetime)
		co_return;
	service.fetched = ReadSettings();
	service.fetchTime = DeviceUtcNow();
}

Task<> remote_config::Activate()
{
	Service& service = WorkingService();
	// Each fetched set is used once. Another Activate without a Fetch leaves alone what a test has
	// put into the Sandbox.
	if (service.fetched)
		service.sandbox.remoteValues = *std::exchange(service.fetched, std::nullopt);
	co_return;
}

Task<std::string> remote_config::InstallationToken()
{
	co_return WorkingService().sandbox.installationToken;
}
