#pragma once

#include "platform/app/async.h"
#include "reports/launch.h"

// Follows the first launch: it reports what has come up so far again and again for ten minutes, and each error at once.
// It is there until the player has reached his first chapter.
class Proxy_First_Launch_Loading_Progress : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_First_Launch_Loading_Progress";
	explicit Proxy_First_Launch_Loading_Progress(Facade& facade);

	VO_First_Launch_Loading_Progress data;

	void Send();
	void OnRegister() override;
	void OnRemove() override;

private:
	Task<> SendAgainAndAgain();
	void OnError(const std::string& condition, const std::string& stackTrace);

	const double startTime;
	Any_Task reports;
	std::shared_ptr<void> logListener;
};

// Hears what has come up.
class Mediator_First_Launch_Loading_Progress : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_First_Launch_Loading_Progress";
	explicit Mediator_First_Launch_Loading_Progress(Facade& facade);
};
