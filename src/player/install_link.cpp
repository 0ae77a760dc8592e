/*
 * Asks the social login once for the link that led the player here, logs it, and takes the first
 * book and the campaign's names from it. OnRegister() starts the request without waiting;
 * AskForLink() passes the link's target through ParseDeeplink() to Take(). DeeplinkDone tells that
 * the answer has been dealt with, whether or not there was a link.
 */
#include "player/install_link.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/app/async.h"
#include "platform/data/storage.h"
#include "platform/services/analytics.h"
#include "platform/services/social_login.h"

static const Made_At_Start<Mediator_Facebook> facebook;

namespace
{
constexpr char kInstallAttributionFirstBookKey[] = "install_attribution_first_book";

json::Value ToJson(const Mediator_Facebook::Values& values)
{
	json::Value::Object object;
	for (const auto& [key, value] : values)
		object[key] = value;
	return object;
}

json::Value ToJson(const std::optional<std::string>& text)
{
	return text ? json::Value(*text) : json::Value();
}
}

std::string Mediator_Facebook::FirstBook()
{
	return preferences::GetText(kInstallAttributionFirstBookKey);
}

void Mediator_Facebook::OnRegister()
{
	// This doesn't mean that the link has arrived; DeeplinkDone does.
	isInitialized = true;
	Forget(AskForLink());
}

Task<> Mediator_Facebook::AskForLink()
{
	// Keeps this object alive: the answer may come after the game has ended.
	const auto held = shared_from_this();
	try
	{
		const social_login::Link link = co_await social_login::FetchLink();
		product_analytics::LogEvent("facebook_deeplink",
			{{"fb_deeplink_url", ToJson(link.address)}, {"fb_deeplink_targetUrl", ToJson(link.target)},
				{"fb_deeplink_ref", ToJson(link.reference)}, {"fb_ddeplink_extras", ToJson(link.extras)}});
		// A link without a target is parsed as an empty text, which gives no values.
		if (const auto values = ParseDeeplink(link.target.value_or("")))
			Take(*values);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(Format("Troubles initializing Facebook: {0}", error.what()));
	}
	// Set after a failure too, so that the start doesn't wait any longer.
	DeeplinkDone = true;
}

void Mediator_Facebook::Take(const Values& link)
{
	// The book goes to the preferences, where FirstBook() reads it; a link without one leaves the
	// stored book alone. The names below are held only in this object.
	if (const auto book = link.find("_ddl"); book != link.end())
	{
		preferences::SetText(kInstallAttributionFirstBookKey, book->second);
		product_analytics::LogEvent("facebook_deeplink_book", ToJson(link).Members());
	}
	if (const auto name = link.find("campaign_name"); name != link.end())
		CampaignName = name->second;
	if (const auto name = link.find("creative_name"); name != link.end())
		CreativeName = name->second;
}

std::optional<Mediator_Facebook::Values> Mediator_Facebook::ParseDeeplink(std::string_view target)
{
	constexpr std::string_view scheme = "quorvix://";
	if (!target.starts_with(scheme) || target == scheme)
		return std::nullopt;
	Values values;
	for (const std::string& pair : Split(target.substr(scheme.size()), '&'))
	{
		const auto equals = pair.find('=');
		// After the scheme, "_ddl=b1&x=a=b" gives _ddl "b1" and x "a=b", as only the first equals
		// sign divides. A pair without a key or without an equals sign becomes a key with an empty
		// value. For a repeated key the last value wins.
		if (equals == 0 || equals == pair.npos)
			values[pair] = "";
		else
			values[pair.substr(0, equals)] = pair.substr(equals + 1);
	}
	return values;
}
