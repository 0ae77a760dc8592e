/*
 * Adds up the progress of a bar from items that each own a share of it. A phase adds its items,
 * reports set their current values, and a report on a tracked item sends the new sum to the
 * listeners. Since a phase starts where the shares so far end, phases must come in ascending order
 * of their targets, and Reset begins a new bar.
 */
#include "assets/loading_progress.h"

#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/data/text.h"

#include <algorithm>

static const Made_At_Start<Proxy_Loading_Progress_Tracker> progressTracker;

void Proxy_Loading_Progress_Tracker::StartLoadingTracking(float newMaxProgress, const std::vector<std::string>& ids)
{
	// Taken before the loop, since each added item raises the sum. With 0.25 reached, a target of
	// 0.75 and five new ids, each gets 0.1. An id that is already tracked keeps its old share.
	const float reached = GetMaxLoadingProgress();
	if (newMaxProgress < reached)
		return Logger_Orvane::LogWarning(
			Format("New max progress value is less than the value that is already there!\nCurrent: {0} Requested: {1}",
				reached, newMaxProgress));
	for (const auto& id : ids)
	{
		if (Find(id))
			Logger_Orvane::LogError("Loading of the `" + id + "` already tracked by Proxy_Loading_Progress_Tracker");
		else
			items.push_back({id, (newMaxProgress - reached) / float(ids.size())});
	}
}

void Proxy_Loading_Progress_Tracker::SetLoadingProgress(std::string_view id, float loadingProgress)
{
	Item* const item = Find(id);
	if (!item)
		return;
	// Replaces the earlier value, so reporting the same progress twice doesn't count twice.
	item->current = item->max * loadingProgress;
	SendNotification(ChangeLoadingProgress, GetCurrentLoadingProgress());
}

void Proxy_Loading_Progress_Tracker::FinishLoading()
{
	SendNotification(ChangeLoadingProgressImmediately, 1.f);
}

float Proxy_Loading_Progress_Tracker::GetMaxLoadingProgress() const
{
	float sum = 0;
	for (const auto& item : items)
		sum += item.max;
	return sum;
}

float Proxy_Loading_Progress_Tracker::GetCurrentLoadingProgress() const
{
	float sum = 0;
	for (const auto& item : items)
		sum += item.current;
	return sum;
}

Proxy_Loading_Progress_Tracker::Item* Proxy_Loading_Progress_Tracker::Find(std::string_view id)
{
	// The pointer holds only until items are added or cleared.
	const auto item = std::ranges::find(items, id, &Item::id);
	return item == items.end() ? nullptr : &*item;
}
