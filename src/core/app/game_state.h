#pragma once

#include "core/facade.h"

// Where the player is: on the loading screen, in the lobby or in a chapter.
class Proxy_Current_Game_State : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Current_Game_State";
	static constexpr Topic<> GameStateChanged{"GameStateChanged"};
	static constexpr char Loading[] = "Loading";
	static constexpr char Lobby[] = "Lobby";
	static constexpr char Chapter[] = "Chapter";

	explicit Proxy_Current_Game_State(Facade& facade) : Proxy(Name, facade) {}

	const std::string& State() const { return state; }
	void SetState(std::string_view newState);
	bool CheckState(std::string_view other) const { return state == other; }
	bool IsChapter() const { return CheckState(Chapter); }
	bool IsLobby() const { return CheckState(Lobby); }
	// The state's name in analytics events.
	std::string GetAnalyticsState() const;

private:
	std::string state = Loading;
};
