/*
 * Stores the account's id in the preferences and passes it on to crash reports and analytics.
 */
#include "core/app/user_id.h"

#include "platform/data/storage.h"
#include "platform/services/analytics.h"
#include "platform/services/crash_report.h"

namespace
{
constexpr char key[] = "UserId";
}

std::string UidController::Id()
{
	return preferences::GetText(key);
}

void UidController::SetId(const std::string& id)
{
	preferences::SetText(key, id);
	// An empty id replaces the stored one, but the services aren't told.
	if (id.empty())
		return;
	crash_report::SetUserId(id);
	mobile_analytics::SetUserProperty("user_id", id);
}
