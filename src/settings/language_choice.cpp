/*
 * Settles the language when the texts are loaded and changes it on request. Loading takes a wanted
 * language, checks it against the server's list and the phone's language, downloads its table and
 * hands the result to OnLocalizationInitialized, which also records it as the last opened one. A
 * change by the player runs through the command instead, which drops the old language's bundles,
 * stores the new choice and reloads the lobby. The player's profile links the two: it keeps the
 * choice and the last opened language.
 */
#include "settings/language_choice.h"

#include "assets/asset_helper.h"
#include "core/app/app_lifecycle.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "lobby/loading/cache_maintenance.h"
#include "player/playthrough_profile.h"

using namespace Utility_Localization;

static const Made_At_Start<Proxy_Localization_Helper> localizationHelper;
static const Made_At_Start<Command_Change_Language_And_Reload_Lobby> reloadLobby;

// A manual choice wins over the last opened language, and the phone decides only when there is
// neither. With no manual choice, "fr" opened last and a phone in "en", the result is "fr".
std::string Proxy_Localization_Helper::GetLanguageForLocalizationLoading() const
{
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	if (profile.WasLanguageChangedManually())
		return profile.GetCurrentLanguage();
	if (!profile.GetLastOpenedLanguage().empty())
		return profile.GetLastOpenedLanguage();
	return Get<Proxy_Localization>(facade).GetSystemLanguageCode();
}

void Proxy_Localization_Helper::RefreshResourcesLocalization()
{
	Get<Proxy_Resources_Localization>(facade).RefreshLocalization(GetLanguageForLocalizationLoading());
}

Task<> Proxy_Localization_Helper::InitializeLocalization(
	std::function<void(const std::string& language)> onCurrentLanguageSelected)
{
	// Declared outside the try so that the error text can name it. It is still empty there if the
	// list of languages couldn't be loaded.
	std::string language;
	try
	{
		const auto available = co_await Get<Proxy_Localization>(facade).LoadAvailableLanguages();
		language = ResolveLanguagesConflictsAndGetCurrentLanguage(available);
		if (onCurrentLanguageSelected)
			onCurrentLanguageSelected(language);
		auto table = co_await Get<Proxy_Runtime_Asset_Helper>(facade).LoadAndReturn<Asset_Localization_Language>(
			"localization/" + language, language);
		OnLocalizationInitialized(
			{language, available, std::make_shared<Asset_Localization_Language>(std::move(table))});
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError("Cannot initialized localization (" + language + ") from server:\n" + error.what());
		// The built-in data goes the same way as downloaded data, so its language also becomes the
		// last opened one.
		OnLocalizationInitialized(Get<Proxy_Resources_Localization>(facade).GetLocalizationData());
		throw;
	}
}

std::string Proxy_Localization_Helper::ResolveLanguagesConflictsAndGetCurrentLanguage(
	const std::vector<std::string>& availableLanguages)
{
	const std::string& phone = Get<Proxy_Localization>(facade).GetSystemLanguageCode();
	const std::string ofPhone = GetSuitableLanguageOrDefault(phone, availableLanguages);
	const std::string wanted = GetSuitableLanguageOrDefault(GetLanguageForLocalizationLoading(), availableLanguages);
	// The wanted language stays if it equals the phone's or the two can be switched between.
	// Otherwise the stored choice is cleared and the phone's language wins.
	if (wanted == ofPhone || AreLanguagesAvailableToSwitchingToEachOther(ofPhone, wanted))
		return wanted;

	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.SetCurrentLanguage("");
	// The profile still names the language of the previous run here, since
	// OnLocalizationInitialized overwrites it later.
	if (!profile.GetLastOpenedLanguage().empty())
		SendNotification(
			Command_Delete_Localized_Bundles_From_Cache::DeleteLocalizedBundles, profile.GetLastOpenedLanguage());
	return ofPhone;
}

void Proxy_Localization_Helper::OnLocalizationInitialized(Localization localization)
{
	// Copied first, because the next line moves the struct away.
	const std::string language = localization.currentLanguage;
	Get<Proxy_Localization>(facade).SetLocalizationData(std::move(localization));
	Get<Proxy_Player_Playthrough_Progress>(facade).SetLastOpenedLanguage(language);
	Get<Proxy_Resources_Localization>(facade).RefreshLocalization(language);
}

void Proxy_Localization_Helper::ChangeLanguage(std::string_view newLanguage)
{
	Get<Proxy_Player_Playthrough_Progress>(facade).SetCurrentLanguage(newLanguage);
	Get<Proxy_Resources_Localization>(facade).RefreshLocalization(newLanguage);
}

void Command_Change_Language_And_Reload_Lobby::Execute(const std::string& language)
{
	if (language != Get<Proxy_Localization>(facade).GetCurrentLanguageCode())
		RunInScene(facade, Change(language));
}

// Takes the code by value, since the coroutine can outlive the notification's argument.
Task<> Command_Change_Language_And_Reload_Lobby::Change(std::string language) const
{
	if (!co_await CanDownloadAnew(facade))
		co_return;
	// Read before anything changes, so that the old language's bundles are the ones deleted.
	const std::string present = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	SendNotification(LanguageChange, language);
	SendNotification(Command_Delete_Localized_Bundles_From_Cache::DeleteLocalizedBundles, present);
	Get<Proxy_Localization_Helper>(facade).ChangeLanguage(language);
	SendNotification(App::ReloadLobby, false);
}
