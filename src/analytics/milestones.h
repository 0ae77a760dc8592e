#pragma once

#include "analytics/reporter.h"
#include "platform/services/analytics.h"

// Tells the mobile analytics how far a new player gets. These events say nothing but what is their own; all others are
// in mobile_events.cpp.
class Mediator_Firebase : public Reporter
{
public:
	static constexpr char Name[] = "Mediator_Firebase";
	explicit Mediator_Firebase(Facade& facade);

	// The player is in the lobby for the first time on this day.
	void LogDay() const;

private:
	void LogWhetherHePays() const;
};

// The totals at which a player counts as won.
struct Map_Milestones
{
	std::vector<int> diamonds;
	std::vector<int> chapters;

	static void Fields(auto&& field, auto& milestones)
	{
		field("diamonds", milestones.diamonds);
		field("chapters", milestones.chapters);
	}
};

class Mediator_Milestones_Analytics : public Reporter
{
public:
	static constexpr char Name[] = "Mediator_Milestones_Analytics";
	// The type is the event's name.
	static constexpr Topic<mobile_analytics::Parameters> SendMilestoneAnalyticsEvent{"SendMilestoneAnalyticsEvent"};
	explicit Mediator_Milestones_Analytics(Facade& facade);

private:
	const Map_Milestones& Config();

	// As the makers say when the first one may be reached.
	std::optional<Map_Milestones> config;
};
