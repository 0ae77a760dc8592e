#pragma once

#include "core/facade.h"
#include "core/logger.h"
#include "platform/data/json.h"
#include "platform/services/remote_config.h"

// Whether this is the players' build, where fetched remote values are kept for two hours.
class Proxy_Environment : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Environment";
	explicit Proxy_Environment(Facade& facade) : Proxy(Name, facade) {}

	bool isProd() const { return true; }
};

// The remote settings of the features. Where the makers have set nothing, the defaults given here apply.
class Proxy_Firebase_Remote_Config : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Firebase_Remote_Config";
	explicit Proxy_Firebase_Remote_Config(Facade& facade);

	const remote_config::Values defaultValues;

	// Returns the default even when the service has not received the defaults.
	remote_config::Value GetValue(std::string_view key) const;
};

// The features read their settings here. Nothing throws: a value that can't be read is logged and counts as missing.
//	const int hours = firebase.GetIntFromRemoteConfig("ui_time_restore_key").value_or(2);
class Mediator_Firebase_Controller : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Firebase_Controller";
	// The service has started.
	static constexpr Topic<> OnFirebaseInitializedIfSuccessful{"OnFirebaseInitializedIfSuccessful"};
	explicit Mediator_Firebase_Controller(Facade& facade) : Mediator(Name, facade) {}

	// SetDefaultsAsync passes the built-in defaults to the service, InitializeAsync starts it. Both may throw.
	Task<> SetDefaultsAsync();
	Task<> InitializeAsync();
	bool isInitialized() const { return initialized; }
	// Fetches new values when the last ones are older than two hours; for developers, always. Activating them is up to
	// the caller.
	Task<> InitializeRemoteConfig();

	std::optional<std::string> GetValueFromRemoteConfig(std::string_view key) const;
	std::optional<bool> GetBoolFromRemoteConfig(std::string_view key) const;
	std::optional<int> GetIntFromRemoteConfig(std::string_view key) const;
	// With a decimal point, whatever the phone's language.
	std::optional<float> GetFloatFromRemoteConfig(std::string_view key) const;

	// Reads the value with the given function, which returns none for a text that it doesn't understand.
	template <typename T>
	std::optional<T> GetTypedValueFromRemoteConfig(
		std::string_view key, std::optional<T> (*tryParse)(std::string_view)) const;
	// Reads a value that is JSON. Returns the default when there is none or it can't be read. Use std::optional<T>
	// where there is no default.
	template <typename T>
	T GetObjectFromRemoteConfig(std::string_view key, T defaultValue = {}) const;

	// A test value that shows the developers whether remote values arrive.
	std::optional<std::string> GetAbIntegrationValue() const { return GetValueFromRemoteConfig("test_ab"); }
	// The id of this installation, or a text that says that there is none.
	Task<std::string> GetID();
	std::string GetRemoteConfigValuesText() const;

	// A value that a developer has chosen on the launch screen. It takes precedence over the remote value.
	void SetOverride(std::string_view name, std::string_view value) { overrides[name] = value; }
	void RemoveOverride(std::string_view name) { overrides.erase(name); }

private:
	static void LogUnreadable(std::string_view pattern, std::string_view text, std::string_view key,
		const std::type_info& type, std::string_view reason = {});

	remote_config::Values overrides;
	bool initialized = false;
};

template <typename T>
std::optional<T> Mediator_Firebase_Controller::GetTypedValueFromRemoteConfig(
	std::string_view key, std::optional<T> (*tryParse)(std::string_view)) const
{
	const auto text = GetValueFromRemoteConfig(key);
	if (!text)
		return std::nullopt;
	const auto value = tryParse(*text);
	if (!value)
		LogUnreadable("Can't extract value '{0}' for key '{1}' into type '{2}'", *text, key, typeid(T));
	return value;
}

template <typename T>
T Mediator_Firebase_Controller::GetObjectFromRemoteConfig(std::string_view key, T defaultValue) const
{
	const auto text = GetValueFromRemoteConfig(key);
	if (!text || text->empty())
		return defaultValue;
	try
	{
		return json::Read<T>(*text);
	}
	catch (const std::exception& error)
	{
		LogUnreadable("Can't parse value '{0}' for key '{1}' into type '{2}'. Error:\n{3}", *text, key, typeid(T),
			FullText(error));
		return defaultValue;
	}
}
