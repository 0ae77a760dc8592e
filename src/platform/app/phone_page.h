#pragma once

#include "platform/scene/scene.h"

// Where the phone lays pages of its own over the game: an advert, the store's sheet. While one is there, the game has
// no focus and stands still, with its tasks, clocks and sounds. Only the phone's own clock and the server's go on.
//	const Node page = Instantiate(LoadTemplate("UIStand_In_Advert"), PhoneRoot());
// The page has its hooks and tweens; tasks wait with the game, and so does what it answers through PostToMain or a
// Completion. It destroys itself.
Node PhoneRoot();
