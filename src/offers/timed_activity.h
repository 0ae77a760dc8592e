#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"

#include <algorithm>

// An offer or an event that starts, runs until GetEnd, and keeps its record in a file. The model decides when it
// starts. It is ended in the second in which its time is up or, if the game wasn't running then, in the first second of
// the next run. For that it has to be a Made_At_Start.
template <typename Record>
class Timed_Activity : public Proxy_Storage_File<Record>, public Each_Second
{
public:
	using Proxy_Storage_File<Record>::Proxy_Storage_File;

	virtual bool IsActive() const = 0;
	virtual Date GetEnd() const = 0;
	// Never below zero.
	Time_Span GetTimeLeft() const
	{
		return std::max(GetEnd() - Get<Proxy_Time_Server>(this->facade).GetUtcDateNow(), Time_Span());
	}
	void OnOneSecondHasPassed() override
	{
		if (IsActive() && GetTimeLeft() == Time_Span())
			End();
	}

protected:
	// Called when the time is up.
	virtual void End() = 0;
};
