#pragma once

#include "platform/scene/scene.h"

// The parent of pages that the phone itself lays over the game: an advert, the store's sheet. While there is one, the
// game has no focus and stands still, with its tasks, clocks and sounds. Only the phone's own clock and the server's go
// on.
//	const Node page = Instantiate(LoadTemplate("UIStand_In_Advert"), PhoneRoot());
// Hooks and tweens of the page run. Its tasks wait with the game, and so do answers that it gives through PostToMain or
// a Completion. The page has to destroy itself.
Node PhoneRoot();
