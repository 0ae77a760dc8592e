#pragma once

#include "net/network_controller.h"

// The first packet of each run: the server's time, the version of the content, and which versions of the app must or
// may be updated.

// The last versions that must or may update, and the page of the store.
struct ResOptionData
{
	std::string VersionAosMin;
	std::string VersionAosMax;
	std::string UrlAos;

	static void Fields(auto&& field, auto& options)
	{
		field("VersionAosMin", options.VersionAosMin);
		field("VersionAosMax", options.VersionAosMax);
		field("UrlAos", options.UrlAos);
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
	// Where the player gets the update.
	std::string UpdateUrl() const { return optionData ? optionData->UrlAos : std::string(); }

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("specVersion", answer.specVersion);
		field("languageVersion", answer.languageVersion);
		field("optionData", answer.optionData);
		field("timestamp", answer.timestamp);
	}
};
