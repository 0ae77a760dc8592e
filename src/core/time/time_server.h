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

	// Stays the same within a frame. Throws before Start().
	Date GetUtcDateNow() const;
	Date GetLocalDateNow() const { return GetUtcDateNow().ToLocal(); }
	// Whether a stored time has been reached. One that lies more than two days ahead was written by a wrong clock, and
	// counts as reached.
	bool HasCome(const Date& stored) const;
	// The phone's time, which decides whether a subscription still runs.
	Date GetSubscriptionUtcNow() const;

	// How far the development tools have moved the time.
	Time_Span debugTimeOffset{};

private:
	// The server's time when RealTime() was 0.
	std::optional<Date> startupTimeUTC;
};
