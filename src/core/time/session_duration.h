#pragma once

#include "core/storage/storage_file.h"
#include "platform/data/date.h"

// The current session, as it is stored.
struct VO_Session_Duration_Proxy
{
	std::int64_t _sessionDurationTicks = 0;
	// When the game last lost the focus, in UTC.
	Stored_Date _focusLossTicks;

	static void Fields(auto&& field, auto& record)
	{
		field("_sessionDurationTicks", record._sessionDurationTicks);
		field("_focusLossTicks", record._focusLossTicks);
	}
};

// Adds up the time that the player spends in the game. A session is over when he stays away for more than five minutes;
// it may span several runs of the program. Analytics hears of it when he comes back.
class Proxy_Session_Duration : public Proxy_Storage_File<VO_Session_Duration_Proxy>
{
public:
	static constexpr char Name[] = "Proxy_Session_Duration";
	// Sent when a session is over, with its length.
	static constexpr Topic<Time_Span> SessionDuration{"SessionDuration"};
	explicit Proxy_Session_Duration(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "sedu"}) {}

	// Call this after the server's clock has started. Later calls do nothing.
	void Initialize();
	void SetFocus(bool active);

private:
	void EndStretch(const Date& now);
	void BeginStretch(const Date& now);

	// When the current stretch of time with the focus began.
	std::optional<Date> sessionStart;
};
