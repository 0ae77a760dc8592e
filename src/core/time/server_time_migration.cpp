#include "core/time/server_time_migration.h"

#include "core/logger.h"
#include "core/time/time_texts.h"
#include "platform/data/text.h"

Date MoveToServerTime(const Date& stored, const Date& serverNow, const Date& deviceNow)
{
	if (stored == Date())
		return stored;
	const Time_Span offset = deviceNow - serverNow;
	if (stored - Date() < offset)
	{
		Logger_Orvane::LogError(Format(
			"Trying to substract {0} from non default date {1}", TimeUtil::ToTimeString(offset), stored.ToIso()));
		return stored;
	}
	const Date moved = stored - offset;
	if (moved >= serverNow)
		return serverNow;
	// When the phone's clock is behind the server's, the date stays as it is.
	return deviceNow > serverNow ? moved : stored;
}
