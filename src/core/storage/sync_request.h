#pragma once

#include "core/notification.h"

// Asks for the player's state to be saved in the cloud. Send it after each change of that state.
struct Config_Synchronization_Request
{
	static constexpr Topic<Config_Synchronization_Request> SynchronizeGameState{"Command_Synchronize_Game_State"};

	// Saves in the next frame, instead of with the next periodic save.
	bool important = false;
	// The book whose progress has changed; empty for none.
	std::string bookIdToSynchronize;

	static Config_Synchronization_Request Important(std::string bookFullId = {})
	{
		return {true, std::move(bookFullId)};
	}
	static Config_Synchronization_Request NotImportant(std::string bookFullId = {})
	{
		return {false, std::move(bookFullId)};
	}
};
