#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"

#include <algorithm>

// An offer or an event that is switched on, runs until a time, and keeps its record in a file. The model says when it
// begins and when it is to end; it is ended in that second, or in the first one of the next run, if it is a
// Made_At_Start.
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
	// The time is up.
	virtual void End() = 0;
};
