#pragma once

#include "core/facade.h"
#include "platform/data/date.h"

// "Now", for every feature of the game: the server's time, which the player can't change.
//	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
class Proxy_Time_Server : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Time_Server";
	// The time is known from now on.
	static constexpr Topic<> TimeServerInitializedEvent{"TimeServerInitializedEvent"};
	explicit Proxy_Time_Server(Facade& facade) : Proxy(Name, facade) {}

	// Sets the time and tells the others. The start of the game asks the command server for it.
	void Start(const Date& utcNow);
	bool isInitialized() const { return startupTimeUTC.has_value(); }

	// It stands still within a frame. Before the start, reading it is an error.
	Date GetUtcDateNow() const;
	Date GetLocalDateNow() const { return GetUtcDateNow().ToLocal(); }
	// Whether the wait for a stored time is over. One that lies more than two days ahead was written by a clock that
	// went wrong, and nobody waits for it.
	bool HasCome(const Date& stored) const;
	// By the phone's clock: how long a subscription still runs.
	Date GetSubscriptionUtcNow() const;

	// By how much the tools for development have moved the time.
	Time_Span debugTimeOffset{};

private:
	// The server's time when RealTime() was 0.
	std::optional<Date> startupTimeUTC;
};
