/*
 * Fetches two lists from the server, the general broadcasts and the messages for the signed-in
 * player, and hands them out by type without those already consumed. The first comes through
 * Initialize and Load, the second through LoadPersonalizedMessages, and a lobby step waits briefly
 * for both. The helpers turn the texts of a broadcast into dates and versions. Consumed ids live
 * in the stored record, so each change to them ends in Save.
 */
#include "broadcasts/broadcasts.h"

#include "accounts/token_errors.h"
#include "core/after_lobby.h"
#include "core/app/user_id.h"
#include "core/app/version.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/calendar.h"
#include "net/client_request_records.h"

static const Made_At_Start<Proxy_Broadcasts> broadcastStore;

namespace
{
using Broadcast = Broadcast_Vopa_Dto_Client_Side;

// Much of what follows in the lobby needs the broadcasts, but not all, so the wait is short. If the start has failed to
// get them, this asks again.
const After_Lobby announcements("broadcasts", [](Facade& facade, Lobby_Source) -> Task<> {
	constexpr double patience = 3;
	auto& broadcasts = Get<Proxy_Broadcasts>(facade);
	if (!broadcasts.messagesOnTheirWay && NakamaSessionApi::Instance()->IsAuthenticated())
		RunInScene(facade, broadcasts.messagesOnTheirWay = broadcasts.LoadPersonalizedMessages());
	// Whichever ends first lets the lobby go on: both tasks, or 3 seconds. Once the list is here,
	// Initialize returns the finished task, so later lobbies lose no time on it.
	co_await Any({All({broadcasts.Initialize(), broadcasts.messagesOnTheirWay}), WaitUnscaled(patience)});
});

std::optional<VO_Broadcast_Data> ReadDates(
	const Broadcast& broadcast, std::optional<Date> (*read)(const std::string& text))
{
	// Both dates are read before either is judged, so the log can show the two texts together. One
	// bad date is enough to give no value.
	const auto start = read(broadcast.startDate);
	const auto end = read(broadcast.finishDate);
	if (start && end)
		return VO_Broadcast_Data{*start, *end};
	Logger_Orvane::LogError(Format("Some of broadcast dates have bad format: '{0}'. Start date: {1} Finish date: {2}",
		broadcast.id, broadcast.startDate, broadcast.finishDate));
	return std::nullopt;
}

std::optional<Version> VersionOf(const Broadcast& broadcast)
{
	// A broadcast without a version counts as 0.0.1, so it still takes part in the choice by
	// version but gives way to one that names a higher version.
	const auto version = Version::FromString(broadcast.version.empty() ? "0.0.1" : broadcast.version);
	if (!version)
		Logger_Orvane::LogError(Format("Broadcast '{0}' has a bad version: {1}", broadcast.id, broadcast.version),
			Proxy_Broadcasts::LogsChannel);
	return version;
}
}

bool Extensions_Broadcasts::IsSound(const std::vector<Payload_Fault>& faults, std::string_view channel)
{
	// The loop goes on after a fault, so the log lists all that is wrong with a payload at once.
	// An empty list counts as sound.
	for (const Payload_Fault& fault : faults)
		if (fault.isThere)
			Logger_Orvane::LogError(fault.text, channel);
	return std::ranges::none_of(faults, &Payload_Fault::isThere);
}

void Extensions_Broadcasts::LogUnreadablePayload(const Broadcast& broadcast)
{
	Logger_Orvane::LogError("Cannot parse broadcast payload: " + broadcast.payload);
}

std::optional<VO_Broadcast_Data> Extensions_Broadcasts::TryToGetData(const Broadcast& broadcast)
{
	// The text is a count of milliseconds since 1970: "86400000" gives 2 January 1970, 00:00 UTC.
	// The lambda captures nothing, which lets it become the plain function pointer that ReadDates
	// takes.
	return ReadDates(broadcast, [](const std::string& text) -> std::optional<Date> {
		const auto milliseconds = ParseInteger(text);
		return milliseconds ? std::optional(TimeUtil::UnixMillisecondsToUtcDateTime(*milliseconds)) : std::nullopt;
	});
}

std::optional<VO_Broadcast_Data> Extensions_Broadcasts::TryToGetTimerData(const Broadcast& broadcast)
{
	return ReadDates(broadcast, [](const std::string& text) {
		// The conversion makes these dates comparable with those of TryToGetData, which are UTC
		// from the start.
		const auto date = Date::FromAnyText(text);
		return date ? std::optional(date->ToUtc()) : std::nullopt;
	});
}

std::string VO_Broadcast_Features::ToString() const
{
	std::string text;
	// Fields calls this once per field, and the type of the value picks the branch at compile
	// time. The map matches neither branch and is written entry by entry further down.
	const auto add = [&](std::string_view name, const auto& value) {
		using Value = std::decay_t<decltype(value)>;
		if constexpr (std::is_same_v<Value, bool>)
			text += Format("{0}: {1}\n", name, value ? "True" : "False");
		else if constexpr (!std::is_same_v<Value, decltype(nullifyFields)>)
			text += Format("{0}: {1}\n", name, value);
	};
	Fields(add, *this);
	text += nullifyFields.empty() ? "nullifyFields: EMPTY" : "nullifyFields:\n";
	for (const auto& [name, value] : nullifyFields)
		text += Format("* {0}: {1}", name, value);
	return text;
}

Task<> Proxy_Broadcasts::Initialize()
{
	// Callers during a load share its task instead of sending a second request. Offline nothing is
	// started, and a later call can try again.
	if (!hasList && !IsLoading() && device::IsNetworkReachable())
		loading = Load();
	return loading;
}

Task<> Proxy_Broadcasts::Load()
{
	auto answer = co_await NetWorkController::AsyncPost<GetBroadcastsResponse>(GetBroadcastsRequest());
	// A false result keeps hasList false, so the next Initialize asks again. The list is replaced
	// either way, and before the notification, so that listeners already read the new one.
	hasList = answer.result();
	broadcasts = std::move(answer.broadcasts);
	SendNotification(Broadcast_Data_Changed);
}

std::vector<Broadcast> Proxy_Broadcasts::GetBroadcasts(std::string_view type) const
{
	// The result holds copies, so a caller may keep it while it waits or consumes, even if Load
	// replaces the list meanwhile.
	std::vector<Broadcast> found;
	for (const Broadcast& broadcast : broadcasts)
		if (broadcast.type == type && !IsBroadcastConsumed(broadcast.id))
			found.push_back(broadcast);
	return found;
}

std::optional<Broadcast> Proxy_Broadcasts::GetFirstUnused(
	std::string_view type, const std::vector<std::string>& usedIds) const
{
	for (Broadcast& broadcast : GetBroadcasts(type))
		if (!Contains(usedIds, broadcast.id))
			return std::move(broadcast);
	return std::nullopt;
}

std::optional<Broadcast> Proxy_Broadcasts::GetBestMatchBroadcastsByVersion(std::string_view type) const
{
	const auto appVersion = Version::FromString(device::AppVersion());
	std::optional<Broadcast> best;
	std::optional<Version> bestVersion;
	// An empty optional is less than any value. So the first fitting version beats the empty
	// bestVersion, and nothing fits when the app's own version can't be read. With app 2.5.0 and
	// the versions "", "2.0.0" and "2.6.0", the first is taken as 0.0.1, the second replaces it
	// and the third is too new. Of equal versions the earlier one stays.
	for (Broadcast& broadcast : GetBroadcasts(type))
		if (const auto version = VersionOf(broadcast); version && version <= appVersion && version > bestVersion)
		{
			best = std::move(broadcast);
			bestVersion = version;
		}
	return best;
}

bool Proxy_Broadcasts::IsBroadcastConsumed(std::string_view broadcastId) const
{
	return Contains(data.consumedBroadcasts, broadcastId);
}

void Proxy_Broadcasts::ConsumeBroadcast(std::string_view broadcastId)
{
	// Consuming an id again changes nothing and doesn't write the file.
	if (AddIfNotPresent(data.consumedBroadcasts, std::string(broadcastId)))
		Save();
}

Task<> Proxy_Broadcasts::LoadPersonalizedMessages()
try
{
	// Those of another account may still be here.
	personalizedMessages.clear();
	// The id is taken before the wait, as the account can change during it. An answer that arrives
	// for a former account is dropped before it reaches the list.
	const std::string reader = UidController::Id();
	auto answer = co_await SendAndHandleTokenErrorsAsync(Request_Get_Personalized_Messages(), facade);
	// The player has signed in as somebody else meanwhile.
	if (UidController::Id() != reader)
		co_return;
	personalizedMessages = std::move(answer.broadcasts);
	// A message that comes again although it is in the cache was seen, but the report to the
	// server didn't get through. It is reported once more here instead of being shown again.
	std::vector<std::string> seen;
	for (const Broadcast& message : personalizedMessages)
		if (HasCachedPersonalizedMessage(reader, message.id))
			seen.push_back(message.id);
	if (seen.empty())
		co_return;
	Logger_Orvane::LogWarning("Loaded already consumed messages: " + json::Write(seen, json::Form::Full));
	co_await ConsumePersonalizedMessages(std::move(seen));
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError(error.what(), LogsChannel);
	messagesOnTheirWay = {};
}

Task<> Proxy_Broadcasts::ConsumePersonalizedMessages(std::vector<std::string> messageIds)
try
{
	// The order matters. The messages leave the list and enter the saved cache before the request,
	// so they are gone at once and a failure isn't forgotten. If the request throws, the removal
	// from the cache is skipped, and the next LoadPersonalizedMessages finds the ids there and
	// repeats the report.
	std::erase_if(personalizedMessages, [&](const Broadcast& message) { return Contains(messageIds, message.id); });
	// Kept for the removal after the wait, when another account may be signed in.
	const std::string userId = UidController::Id();
	CachePersonalizedMessages(userId, messageIds);
	Request_Consume_Message_Or_Broadcast_Id request;
	request.consumedIds = messageIds;
	co_await SendAndHandleTokenErrorsAsync(std::move(request), facade);
	RemovePersonalizedMessagesFromCache(userId, messageIds);
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError(Format("Error while consuming personalized message: {0}", error.what()), LogsChannel);
}

std::vector<Broadcast> Proxy_Broadcasts::GetPersonalizedBroadcasts(std::string_view type) const
{
	std::vector<Broadcast> found;
	// Messages have two marks: ConsumePersonalizedMessages takes them out of this list, while
	// ConsumeBroadcast leaves them in it and is respected by this filter.
	std::ranges::copy_if(personalizedMessages, std::back_inserter(found),
		[&](const Broadcast& message) { return message.type == type && !IsBroadcastConsumed(message.id); });
	return found;
}

bool Proxy_Broadcasts::HasCachedPersonalizedMessage(std::string_view userId, std::string_view messageId) const
{
	// User and message must both match, so what one account has seen on this device doesn't hide
	// it from another.
	return Contains(
		data.cachedPersonalizedMessages, VO_Cached_Personalized_Message{std::string(userId), std::string(messageId)});
}

void Proxy_Broadcasts::CachePersonalizedMessages(std::string_view userId, const std::vector<std::string>& messageIds)
{
	for (const std::string& id : messageIds)
		AddIfNotPresent(data.cachedPersonalizedMessages, {std::string(userId), id});
	Save();
}

void Proxy_Broadcasts::RemovePersonalizedMessagesFromCache(
	std::string_view userId, const std::vector<std::string>& messageIds)
{
	// Only this user's entries go. Their ids are matched without regard to upper and lower case,
	// unlike in the lookup.
	std::erase_if(data.cachedPersonalizedMessages, [&](const VO_Cached_Personalized_Message& message) {
		return message.userId == userId && ContainsIgnoreCase(messageIds, message.messageId);
	});
	Save();
}

void Proxy_Broadcasts::ClearCachedPersonalizedMessages(std::string_view userId)
{
	std::erase_if(data.cachedPersonalizedMessages,
		[&](const VO_Cached_Personalized_Message& message) { return message.userId == userId; });
	Save();
}
