#pragma once

#include "net/network_controller.h"

// The first packet of each run: the server's time, the version of the content, and which versions of the app must or
// may be updated.

// For Android ("Aos") and iOS: the newest version that must be updated (Min), the newest one that may be updated (Max),
// and the store's page (Url). The game doesn't read the other options.
struct ResOptionData
{
	std::string IosCouponInvisibleVersion = {};
	std::string chuxuezheRankView = {};
	std::string ReportSuspicious = {};
	std::string VersionAosMin = {};
	std::string VersionAosMax = {};
	std::string VersionIosMin = {};
	std::string VersionIosMax = {};
	std::string AppEventButtonEnabled = {};
	std::vector<std::string> BannedUserWhiteList = {};
	std::string UrlAos = {};
	std::string UrlIos = {};

	static void Fields(auto&& field, auto& options)
	{
		field("IosCouponInvisibleVersion", options.IosCouponInvisibleVersion);
		field("chuxuezheRankView", options.chuxuezheRankView);
		field("ReportSuspicious", options.ReportSuspicious);
		field("VersionAosMin", options.VersionAosMin);
		field("VersionAosMax", options.VersionAosMax);
		field("VersionIosMin", options.VersionIosMin);
		field("VersionIosMax", options.VersionIosMax);
		field("AppEventButtonEnabled", options.AppEventButtonEnabled);
		field("BannedUserWhiteList", options.BannedUserWhiteList);
		field("UrlAos", options.UrlAos);
		field("UrlIos", options.UrlIos);
	}
};

struct VersionRequest : IRequest
{
	explicit VersionRequest(std::string countryCode = {}) : IRequest("version"), country_code(std::move(countryCode)) {}

	std::string country_code;

	static void Fields(auto&& field, auto& request)
	{
		IRequest::Fields(field, request);
		field("country_code", request.country_code);
	}
};

struct VersionResponse : Recv
{
	enum class VersionCheckResult
	{
		None,
		OfferUpdate,
		ForceUpdate
	};

	int specVersion = 0;
	int languageVersion = 0;
	std::optional<ResOptionData> optionData;
	// The server's time in seconds since 1970.
	std::int64_t timestamp = 0;

	VersionCheckResult GetVersionCheckResult(std::string_view currentVersion) const;
	// The newest version that must be updated, and the newest one that may be.
	std::string optMinVersion() const { return optionData ? optionData->VersionAosMin : "0.0.1"; }
	std::string optMaxVersion() const { return optionData ? optionData->VersionAosMax : "0.0.1"; }
	// Where the player gets the update.
	std::string UpdateUrl() const { return optionData ? optionData->UrlAos : std::string(); }
	// Keeps both limits in the preferences.
	void SaveInfo_Version() const;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("specVersion", answer.specVersion);
		field("languageVersion", answer.languageVersion);
		field("optionData", answer.optionData);
		field("timestamp", answer.timestamp);
	}
};
