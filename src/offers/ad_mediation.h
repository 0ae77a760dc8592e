#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/app/starting_service.h"
#include "core/facade.h"
#include "platform/data/date.h"

#include <map>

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

// What the offerwall answers: a page of other makers' offers, which pay in diamonds.
struct Result_Offerwall
{
	enum class OfferwallErrorSource
	{
		Show,
		GettingReward,
		None
	};

	// From what the network names.
	static Result_Offerwall Success(const std::map<std::string, std::string>& values);

	int credits = 0;
	OfferwallErrorSource errorSource = OfferwallErrorSource::None;
};

// Reports the player's segment at the start, if he has one, and asks now and then whether the offerwall owes him
// something. The network behind it exists only on a phone: here nobody answers.
class Mediator_Iron_Source : public Mediator, public Starting_Service
{
public:
	static constexpr char Name[] = "Mediator_Iron_Source";
	static constexpr Topic<bool> OfferwallAvailableStatusChanged{"OfferwallAvailableStatusChanged"};
	static constexpr Topic<> OfferwallClosedEvent{"OfferwallClosedEvent"};
	// Nobody but the game has asked for the reward, so the player hears of no failure.
	static constexpr char OfferwallTypeSilent[] = "silent";
	static constexpr char OfferwallTypeNormal[] = "normal";
	explicit Mediator_Iron_Source(Facade& facade);

	void StartService() override;
	// What the network tells of the wall.
	void OnAvailable(bool isAvailable) const { SendNotification(OfferwallAvailableStatusChanged, isAvailable); }
	void OnClosed() const { SendNotification(OfferwallClosedEvent); }
	void OnCredited(const std::map<std::string, std::string>& values) const;

private:
	void TryToGetOfferwallReward(bool isSilent);
	void AskNowAndThen();

	std::string_view _rewardType = OfferwallTypeSilent;
	std::optional<Date> _lastDate;
};

// Says what went wrong when the player himself has opened the wall.
class Command_Handle_Iron_Source_Offerwall_Result : public Command_Simple
{
public:
	static constexpr Topic<Result_Offerwall> HandleResult{"Command_Handle_Iron_Source_Offerwall_Result"};
	explicit Command_Handle_Iron_Source_Offerwall_Result(Facade& facade) : Command_Simple(HandleResult.name, facade) {}

	void Handle(const Notification& notification) override;
};

// For some days the offerwall pays a multiple. The shop has no entry for the wall yet, which would show it.
class Proxy_Offerwall_Promo : public Proxy, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Offerwall_Promo";
	explicit Proxy_Offerwall_Promo(Facade& facade) : Proxy(Name, facade) {}

	void ReadBroadcasts() override;
	bool IsPromoActive() const { return GetTimeLeft() > Time_Span(); }
	const std::string& GetMultiplier() const { return multiplier; }
	// None left without a promotion, and less than none after its end.
	Time_Span GetTimeLeft() const;

private:
	std::string multiplier;
	std::optional<Date> endDate;
};
