#pragma once

#include "broadcasts/broadcast_reader.h"
#include "core/app/starting_service.h"
#include "core/facade.h"
#include "platform/data/date.h"

#include <map>

// Divides the players into segments by what the adverts that they see pay, in dollars per thousand views.
struct Config_Ad_Segments
{
	struct Segment
	{
		std::string name;
		// The highest value that still belongs to the segment.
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
	// The segment of all higher values.
	std::string lastSegmentName = "Huge";

	// The segments may be in any order.
	std::string GetSegment(float value) const;
	static void Fields(auto&& field, auto& config)
	{
		field("enabled", config.enabled);
		field("segments", config.segments);
		field("lastSegmentName", config.lastSegmentName);
	}
};

// The result of the offerwall, which is a page of other makers' offers that pay in diamonds.
struct Result_Offerwall
{
	enum class OfferwallErrorSource
	{
		Show,
		GettingReward,
		None
	};

	// Made from the values that the ad network names.
	static Result_Offerwall Success(const std::map<std::string, std::string>& values);

	int credits = 0;
	OfferwallErrorSource errorSource = OfferwallErrorSource::None;
};

// Reports the player's segment at the start, if he has one. Notes when to ask the offerwall for rewards, but asks
// nobody: the ad network behind it exists only on a phone.
class Mediator_Iron_Source : public Mediator, public Starting_Service
{
public:
	static constexpr char Name[] = "Mediator_Iron_Source";
	static constexpr Topic<bool> OfferwallAvailableStatusChanged{"OfferwallAvailableStatusChanged"};
	static constexpr Topic<> OfferwallClosedEvent{"OfferwallClosedEvent"};
	// The game itself has asked for the reward, so the player isn't told of a failure.
	static constexpr char OfferwallTypeSilent[] = "silent";
	static constexpr char OfferwallTypeNormal[] = "normal";
	explicit Mediator_Iron_Source(Facade& facade);

	void StartService() override;
	// Callbacks for the ad network.
	void OnAvailable(bool isAvailable) const { SendNotification(OfferwallAvailableStatusChanged, isAvailable); }
	void OnClosed() const { SendNotification(OfferwallClosedEvent); }
	void OnCredited(const std::map<std::string, std::string>& values) const;

private:
	void TryToGetOfferwallReward(bool isSilent);
	void AskNowAndThen();

	std::string_view _rewardType = OfferwallTypeSilent;
	std::optional<Date> _lastDate;
};

// Shows the player a warning, unless the game itself has asked for the reward.
class Command_Handle_Iron_Source_Offerwall_Result : public Command_Simple
{
public:
	static constexpr Topic<Result_Offerwall> HandleResult{"Command_Handle_Iron_Source_Offerwall_Result"};
	explicit Command_Handle_Iron_Source_Offerwall_Result(Facade& facade) : Command_Simple(HandleResult.name, facade) {}

	void Handle(const Notification& notification) override;
};

// A promotion: for some days the offerwall pays several times as much. Nothing shows it yet, because the shop has no
// entry for the offerwall.
class Proxy_Offerwall_Promo : public Proxy, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Offerwall_Promo";
	explicit Proxy_Offerwall_Promo(Facade& facade) : Proxy(Name, facade) {}

	void ReadBroadcasts() override;
	bool IsPromoActive() const { return GetTimeLeft() > Time_Span(); }
	const std::string& GetMultiplier() const { return multiplier; }
	// Zero without a promotion, negative after its end.
	Time_Span GetTimeLeft() const;

private:
	std::string multiplier;
	std::optional<Date> endDate;
};
