/*
 * Supplies settings from Firebase Remote Config, with built-in values to fall back on. A request
 * for a key goes through the controller, which looks at its overrides first and then asks the
 * proxy; the proxy takes Firebase's value or, if there is none, the built-in one. The typed
 * getters hand a parser to a shared function. The controller also starts Firebase, fetches the
 * values and provides the installation id, mostly as tasks that the caller has to await.
 */
#include "core/config/remote_config.h"

#include "core/debug_controls.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "platform/app/device.h"
#include "platform/data/text.h"

using namespace std::chrono_literals;

static const Made_At_Start<Proxy_Environment> environment;
static const Made_At_Start<Proxy_Firebase_Remote_Config> remoteConfig;
static const Made_At_Start<Mediator_Firebase_Controller> firebaseController;

namespace
{
constexpr char channel[] = "Firebase";

// The pieces join into one JSON array, so each entry but the last needs the comma inside its
// literal.
constexpr char promotions[] = R"([{"priority":1,"promotions":["Mediator_Calendar_Promo_Icon"]},)"
							  R"({"priority":2,"promotions":["Mediator_UI_Weekly_Calendar_Icon"]},)"
							  R"({"priority":3,"promotions":["Mediator_UI_Piggy_Bank_Button"]},)"
							  R"({"priority":4,"promotions":["Mediator_UI_Progress_Offer_Icon"]},)"
							  R"({"priority":5,"promotions":["Mediator_UI_Starter_Pack_Button"]},)"
							  R"({"priority":6,"promotions":["Mediator_UI_Three_Day_Starter_Pack_Button"]},)"
							  R"({"priority":7,"promotions":["Mediator_UI_Seven_Day_Starter_Pack_Button"]}])";

// Gives ParseNumber the float result that GetFloatFromRemoteConfig needs, so it can be passed on
// like ParseBool and ParseInt.
std::optional<float> ParseFloat(std::string_view text)
{
	return ParseNumber(text);
}

// The id arrives later, so the button runs this as a coroutine. When GetID fails, its error text
// is what ends up in the clipboard.
Task<> CopyInstallationId(Facade& facade)
{
	device::CopyToClipboard(co_await Get<Mediator_Firebase_Controller>(facade).GetID());
}
const Debug_Text abValue("Remote values", [](const Facade& facade) {
	return "test_ab: " + Get<Mediator_Firebase_Controller>(facade).GetAbIntegrationValue().value_or("");
});
const Debug_Button installationId(
	"Remote values", "Copy installation id", [](Facade& facade) { RunInScene(facade, CopyInstallationId(facade)); });
}

// All values are text, as in Remote Config, and are parsed only when a typed getter asks: "24" for
// "day_pass_duration" becomes 24 through GetIntFromRemoteConfig. A key that neither this map nor
// Firebase knows is logged as an error and gives none, so a new setting should get its entry here.
Proxy_Firebase_Remote_Config::Proxy_Firebase_Remote_Config(Facade& facade)
	: Proxy(Name, facade),
	  defaultValues{
		  {"test_ab", "defaultValue"},
		  {"ink_chapter_dialogs", "[]"},
		  {"ink_outfits_and_hairs", "[]"},
		  {"ui_exclusive_collection_group", ""},
		  {"ui_time_restore_key", "2"},
		  {"balance_v4_ads", ""},
		  {"promotional_events_priorities", promotions},
		  {"first_books_config", R"({"config":[],"defaultBook":"ym1"})"},
		  {"starter_pack_is_enabled", "false"},
		  {"interstitial_ads", ""},
		  {"shop_v2", ""},
		  {"shop_v2_offers", ""},
		  {"hour_pass_duration", "1"},
		  {"day_pass_duration", "24"},
		  {"local_notifications_enabled", "false"},
		  {"server_recommendations", "false"},
		  {"soft_start", ""},
		  {"banner_enabled", "false"},
		  {"new_players_shop_multiplier", ""},
		  {"quick_time_ads_event", ""},
		  {"piggy_bank", ""},
		  {"special_analytics_config", R"({"diamonds":[50,75],"chapters":[1,2,3]})"},
		  {"conversion_packs_promo_config", ""},
		  {"long_term_offer", ""},
		  {"wheel_of_fortune_config", ""},
		  {"target_bundles", ""},
		  {"high_priced_purchases_are_allowed", "false"},
		  {"bind_reward", ""},
		  {"golden_pass", ""},
		  {"halvetta_cross_promo", ""},
		  {"premium_subscription", ""},
		  {"welcome_back_gift", ""},
		  {"weekly_calendar", ""},
		  {"ad_segments_config", ""},
	  }
{}

remote_config::Value Proxy_Firebase_Remote_Config::GetValue(std::string_view key) const
{
	remote_config::Value value = remote_config::GetValue(key);
	const auto builtIn = defaultValues.find(key);
	// StaticValue is Firebase's mark for a key that has neither a remote nor a default value, as
	// before SetDefaultsAsync has done its work. The built-in text is returned as DefaultValue,
	// because GetValueFromRemoteConfig treats StaticValue as not found.
	if (value.source == remote_config::Source::StaticValue && builtIn != defaultValues.end())
		return {builtIn->second, remote_config::Source::DefaultValue};
	return value;
}

Task<> Mediator_Firebase_Controller::SetDefaultsAsync()
{
	// Gives Firebase the same map that GetValue falls back on, so both agree on the defaults.
	return remote_config::SetDefaults(Get<Proxy_Firebase_Remote_Config>(facade).defaultValues);
}

Task<> Mediator_Firebase_Controller::InitializeAsync()
{
	const auto status = co_await remote_config::Check();
	if (status != remote_config::Status::Available)
		Logger_Orvane::LogError("Could not resolve all Firebase dependencies: " + EnumName(status), channel);
	// This and the notification follow whatever the status is; a status other than Available is
	// only logged. The flag is set first, so that it already holds while listeners run.
	initialized = true;
	SendNotification(OnFirebaseInitializedIfSuccessful);
}

Task<> Mediator_Firebase_Controller::InitializeRemoteConfig()
{
	// In Firebase this is the age up to which fetched values are used again. Production accepts
	// two hours; with zero, other environments see a changed setting at the next fetch.
	return remote_config::Fetch(Get<Proxy_Environment>(facade).isProd() ? 2h : 0h);
}

std::optional<std::string> Mediator_Firebase_Controller::GetValueFromRemoteConfig(std::string_view key) const
{
	// An override wins over everything else and is returned even for a key that Firebase and the
	// defaults don't know.
	if (const auto chosen = overrides.find(key); chosen != overrides.end())
		return chosen->second;
	auto value = Get<Proxy_Firebase_Remote_Config>(facade).GetValue(key);
	if (value.source != remote_config::Source::StaticValue)
		return std::move(value.text);
	Logger_Orvane::LogError(Format("Key \"{0}\" not found in FirebaseRemoteConfig", key), channel);
	return std::nullopt;
}

std::optional<bool> Mediator_Firebase_Controller::GetBoolFromRemoteConfig(std::string_view key) const
{
	return GetTypedValueFromRemoteConfig(key, ParseBool);
}

std::optional<int> Mediator_Firebase_Controller::GetIntFromRemoteConfig(std::string_view key) const
{
	return GetTypedValueFromRemoteConfig(key, ParseInt);
}

std::optional<float> Mediator_Firebase_Controller::GetFloatFromRemoteConfig(std::string_view key) const
{
	return GetTypedValueFromRemoteConfig(key, ParseFloat);
}

// Failures don't reach the caller as a std::exception: an empty token and a caught error are both
// logged and lead to the fixed text at the end. Callers that need a real id must tell that text
// apart.
Task<std::string> Mediator_Firebase_Controller::GetID()
{
	try
	{
		const std::string token = co_await remote_config::InstallationToken();
		if (!token.empty())
			co_return token;
		Logger_Orvane::LogError("Getting instance id resulted in an empty string", channel);
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Getting instance id failed with:\n", channel);
	}
	co_return "Error when getting InstanceID";
}

std::string Mediator_Firebase_Controller::GetRemoteConfigValuesText() const
{
	std::string text = "Current config values:\n";
	// Asks Firebase directly, so overrides don't appear here, and built-in values do only once
	// they have been set as Firebase's defaults.
	for (const auto& key : remote_config::Keys())
		text += Format("Key = {0}, value = {1}\n", key, remote_config::GetValue(key).text);
	return text;
}

void Mediator_Firebase_Controller::LogUnreadable(std::string_view pattern, std::string_view text, std::string_view key,
	const std::type_info& type, std::string_view reason)
{
	// The pattern can use {0} for the text, {1} for the key, {2} for the type's name and {3} for
	// the reason.
	Logger_Orvane::LogError(Format(pattern, text, key, TypeName(type), reason), channel);
}
