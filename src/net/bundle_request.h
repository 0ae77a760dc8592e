/*
 * Describes a question to the bundle server and its answer, and records of what was published
 * together. The caller fills clientBundles, SendAsync posts the request's fields as sections of a
 * form, and the JSON that comes back is read into a list that pairs each bundle with its address.
 * The publish sets keep their times as numbers and turn them into dates on demand.
 */
#pragma once

#include "core/time/calendar.h"
#include "net/client_request.h"
#include "net/environment.h"

// Which bundles a server has, and what has been published there. The game itself reads the list on the content server
// (assets/bundle_manager.h).

struct Info_Vopa_Dto_Client_Bundle
{
	std::string platform;
	std::string bundleId;
	std::string hash;

	static void Fields(auto&& field, auto& bundle)
	{
		field("platform", bundle.platform);
		field("bundleId", bundle.bundleId);
		field("hash", bundle.hash);
	}
};

struct Info_Vopa_Dto_Client_Bundles
{
	Info_Vopa_Dto_Client_Bundles() = default;
	// Gives all names the platform of the running app and leaves the hashes empty, so the list
	// says which bundles are meant but not which content the client has.
	explicit Info_Vopa_Dto_Client_Bundles(const std::vector<std::string>& names)
	{
		for (const std::string& name : names)
			bundles.push_back({Utils_Protocol::GetPlatform(), name, ""});
	}

	std::vector<Info_Vopa_Dto_Client_Bundle> bundles;

	static void Fields(auto&& field, auto& list) { field("bundles", list.bundles); }
};

struct Bundle_Vopa_Dto_Server_2_Client
{
	Info_Vopa_Dto_Client_Bundle bundle;
	// The bundle's whole address. Empty when the server lacks the bundle.
	std::string urlSuffix;

	// Refers to the string inside this record, so it mustn't be kept longer than the record.
	const std::string& id() const { return bundle.bundleId; }

	static void Fields(auto&& field, auto& answer)
	{
		field("bundle", answer.bundle);
		field("urlSuffix", answer.urlSuffix);
	}
};

struct Bundles_Vopa_Dto_Server_2_Client
{
	std::vector<Bundle_Vopa_Dto_Server_2_Client> bundleList;

	static void Fields(auto&& field, auto& answer) { field("bundleList", answer.bundleList); }
};

struct Request_Get_Changed_Published_Bundles : Request_Client<Bundles_Vopa_Dto_Server_2_Client>
{
	static constexpr Endpoint endpoint = Endpoint::Bundles;
	static constexpr char method[] = "public/getChangedPublishedBundles";

	Info_Vopa_Dto_Client_Bundles clientBundles;
	// Has three states: unset leaves the section out of the form, while true and false are sent as
	// "True" and "False".
	std::optional<bool> doNotFailOnMissingBundle;

	static void Fields(auto&& field, auto& request)
	{
		// Not a plain text or number, so Form_Writer sends the whole list as JSON in a single
		// section.
		field("clientBundles", request.clientBundles);
		field("doNotFailOnMissingBundle", request.doNotFailOnMissingBundle);
		Request_Client::Fields(field, request);
	}
};

struct Info_Vopa_Dto_Exist_Bundles
{
	std::vector<std::string> data;

	static void Fields(auto&& field, auto& bundles) { field("data", bundles.data); }
};

// Bundles that were published together.
struct Info_Vopa_Dto_Publish_Set
{
	std::string id;
	// In milliseconds since 1970. 0 while it isn't published.
	std::int64_t publishDate = 0;
	std::int64_t createDate = 0;
	bool manuallyPublished = false;

	Date createDateTime() const { return DateTimeAssistant::UnixTimeToDateTime(createDate); }
	std::optional<Date> publishDateTime() const
	{
		// 0 has to be caught before the conversion, which would otherwise give a believable date
		// in 1970.
		return publishDate == 0 ? std::nullopt : std::optional(DateTimeAssistant::UnixTimeToDateTime(publishDate));
	}
	// Use it within one run and don't store it: std::hash promises equal results only there.
	// Narrowing to int can make it negative, and two ids may share a number.
	int treeViewId() const { return int(std::hash<std::string>()(id)); }
	std::string ToString() const { return Format("{0} : {1}", id, createDateTime().ToText(date_pattern::general)); }

	static void Fields(auto&& field, auto& set)
	{
		field("id", set.id);
		field("publishDate", set.publishDate);
		field("createDate", set.createDate);
		field("manuallyPublished", set.manuallyPublished);
	}
};

struct List_Vopa_Dto_Publish_Set
{
	std::vector<Info_Vopa_Dto_Publish_Set> publishSets;

	static void Fields(auto&& field, auto& list) { field("publishSets", list.publishSets); }
};
