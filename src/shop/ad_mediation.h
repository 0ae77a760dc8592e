#pragma once

#include "core/app/starting_service.h"
#include "core/facade.h"

// Players are grouped by what an advert that they see pays, in dollars for a thousand.
struct Config_Ad_Segments
{
	struct Segment
	{
		std::string name;
		// The highest one that still belongs to it.
		float maxValue = 0;

		static void Fields(auto&& field, auto& segment)
		{
			field("name", segment.name);
			field("maxValue", segment.maxValue);
		}
	};

	bool enabled = true;
	std::vector<Segment> segments = {{"Low1", 2.99f}, {"Low2", 4.99f}, {"Low3", 6.99f}, {"Med1", 10.99f},
		{"Med2", 15.99f}, {"Med3", 20.99f}, {"High1", 30.99f}, {"High2", 49.99f}, {"High3", 99.99f}};
	// Above all of them.
	std::string lastSegmentName = "Huge";

	// In any order.
	std::string GetSegment(float value) const;
	static void Fields(auto&& field, auto& config)
	{
		field("enabled", config.enabled);
		field("segments", config.segments);
		field("lastSegmentName", config.lastSegmentName);
	}
};

// Reports the player's segment at the start, if he has one.
class Mediator_Iron_Source : public Mediator, public Starting_Service
{
public:
	static constexpr char Name[] = "Mediator_Iron_Source";
	explicit Mediator_Iron_Source(Facade& facade) : Mediator(Name, facade) {}
	void StartService() override;
};
