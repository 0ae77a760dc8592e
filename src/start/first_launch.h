#pragma once

#include "platform/app/async.h"
#include "reports/launch.h"

// Follows the first launch: for ten minutes, it reports repeatedly what has been loaded so far, and each error at once.
// Registered until the player has reached his first chapter.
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

// Notes what has been loaded.
class Mediator_First_Launch_Loading_Progress : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_First_Launch_Loading_Progress";
	explicit Mediator_First_Launch_Loading_Progress(Facade& facade);
};
