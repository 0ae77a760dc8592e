/*
 * Holds the current state as text and tells listeners when it changes; setting the same state
 * again sends nothing.
 */
#include "core/app/game_state.h"

#include "core/logger.h"
#include "core/made_at_start.h"

static const Made_At_Start<Proxy_Current_Game_State> gameState;

void Proxy_Current_Game_State::SetState(std::string_view newState)
{
	if (CheckState(newState))
		return;
	// Stored before sending, so that listeners who ask for the state get the new one.
	state = newState;
	SendNotification(GameStateChanged);
}

std::string Proxy_Current_Game_State::GetAnalyticsState() const
{
	if (CheckState(Loading))
		return "loading";
	if (CheckState(Lobby))
		return "lobby";
	if (CheckState(Chapter))
		return "story";
	// SetState accepts any text, so a state other than the three constants ends here.
	Logger_Orvane::LogError("Game state not determined");
	return "";
}
