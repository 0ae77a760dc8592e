/*
 * Collects the steps and windows that features add around the opening of the lobby, and runs them.
 * Static objects register their functions at program start. Before_Lobby steps run directly, each
 * guarded against failure, while After_Lobby steps are coroutines that run one after another, in
 * rounds, until none is waiting or the player has left.
 */
#include "core/after_lobby.h"

#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/notification_wait.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "platform/services/crash_report.h"

#include <map>

static const Made_At_Start<Command_Lobby_Shown_After_Launch_Or_Chapter> lobbyShown;

namespace
{
// How much of a frame, in seconds, may go into the steps.
constexpr double frame_share = 0.004;

struct Step
{
	After_Lobby::Run run;
	After_Lobby::Can_Run canRun;
};

// A static inside a function is created at its first use, so objects in other files can register
// whatever the order of their initialization. The keys don't own their text, so names must be
// literals or live as long.
std::map<std::string_view, Step>& Steps()
{
	static std::map<std::string_view, Step> steps;
	return steps;
}

std::map<std::string_view, Before_Lobby::Run>& Preparations()
{
	static std::map<std::string_view, Before_Lobby::Run> preparations;
	return preparations;
}

std::vector<First_In_Lobby::Open>& FirstWindows()
{
	static std::vector<First_In_Lobby::Open> windows;
	return windows;
}

const After_Lobby forgetSource("forget_source", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_Lobby_Source>(facade).currentSource.reset();
	co_return;
});
}

Before_Lobby::Before_Lobby(std::string_view name, Run run)
{
	Preparations().emplace(name, run);
}

void Before_Lobby::RunFirst(Facade& facade)
{
	// A listed name that nobody registered makes at() throw. Inside Guarded, that doesn't stop the
	// steps after it.
	for (const std::string_view name : before_lobby_layout)
		Guarded([&] { Preparations().at(name)(facade); });
}

void Before_Lobby::RunOthers(Facade& facade)
{
	for (const auto& [name, run] : Preparations())
		if (!Contains(before_lobby_layout, name))
			Guarded([&] { run(facade); });
}

First_In_Lobby::First_In_Lobby(Open open)
{
	FirstWindows().push_back(open);
}

bool First_In_Lobby::OpenOne(Facade& facade, const std::function<void()>& others)
{
	// Stops at the first function that returns true, so the remaining windows aren't tried.
	return std::ranges::any_of(FirstWindows(), [&](const Open open) { return open(facade, others); });
}

After_Lobby::After_Lobby(std::string_view name, Run run, Can_Run canRun)
{
	Steps().emplace(name, Step{run, canRun});
}

std::vector<std::string_view> After_Lobby::StepNames()
{
	std::vector<std::string_view> names = after_lobby;
	// The map is sorted, so steps that aren't listed follow in alphabetical order.
	for (const auto& [name, step] : Steps())
		if (!Contains(after_lobby, name))
			names.push_back(name);
	return names;
}

void Command_Lobby_Shown_After_Launch_Or_Chapter::Execute()
{
	// An earlier run ends at its next check of the token. The new source gives this visit a token
	// that isn't cancelled.
	visit.Cancel();
	visit = {};
	RunInScene(facade, Run(visit.Token()));
}

Task<> Command_Lobby_Shown_After_Launch_Or_Chapter::Run(Cancel_Token nextVisit)
{
	// A copy, because the step forget_source resets the original while later steps still need the
	// value.
	const Lobby_Source source = Get<Proxy_Lobby_Source>(facade).currentSource;
	if (!source)
		Logger_Orvane::LogError("Unknown lobby source", "Command_Lobby_Shown_After_Launch_Or_Chapter");
	// The game may restart from the lobby meanwhile, for example in another language.
	const Observer_Notification unloading(facade, {App::UnloadLobby}, [this](const Notification&) { visit.Cancel(); });
	std::vector<std::string_view> names = After_Lobby::StepNames();
	do
	{
		std::vector<std::string_view> waiting;
		double begin = RealTime();
		for (const std::string_view name : names)
		{
			const auto& [run, canRun] = Steps().at(name);
			if (canRun && !canRun(facade))
			{
				waiting.push_back(name);
				continue;
			}
			// So the last line in a crash report names the step that failed or never ended.
			crash_report::Log(Format("After the lobby ({0}): {1}", source ? EnumName(*source) : "unknown", name));
			co_await run(facade, source);
			// The player has left the lobby. All steps run again on his next visit, which may have begun already.
			if (nextVisit.IsCancelled() || !Get<Proxy_Current_Game_State>(facade).IsLobby())
				co_return;
			// Short steps share a frame: with steps of 1.5 ms, the run goes on after two (3 ms)
			// and waits for the next frame after the third (4.5 ms).
			if (RealTime() - begin < frame_share)
				continue;
			co_await NextFrame();
			begin = RealTime();
		}
		// The next round, after a pause, tries only the steps that couldn't run yet.
		names = std::move(waiting);
	} while (!names.empty() && co_await WaitUnscaled(1, nextVisit) && Get<Proxy_Current_Game_State>(facade).IsLobby());
}
