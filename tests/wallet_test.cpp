#include "wallet_test.h"

#include "platform/app/frame.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "platform/scene/view.h"

#include <fcntl.h>
#include <sys/wait.h>
#include <unistd.h>

namespace
{
std::optional<int> savesLeft;
}

// Replaces the system's function, with which each save ends.
extern "C" int rename(const char* from, const char* to) noexcept
{
	if (savesLeft && (*savesLeft)-- == 0)
		_exit(EXIT_FAILURE);
	return renameat(AT_FDCWD, from, AT_FDCWD, to);
}

bool IsKilledAfter(int saves, const std::function<void()>& action)
{
	// Loads the views before the fork, because the copy has no thread that loads them.
	for (const char* reward :
		{"Currency", "Diamonds", "Keys", "Token", "Flowers", "Outfit_Tickets", "Haircut_Tickets", "Choice_Tickets"})
		LoadTemplate(Format("Window_UI_{0}_Reward_Animation", reward));
	LoadTemplate("Touch_Shield");
	const std::string folder = DataFolder();
	SetDataFolder(folder);
	// Finishes background work first, because the copy has no worker threads either.
	FinishWork();
	const pid_t game = fork();
	if (game == 0)
	{
		// Ends a copy that hangs.
		alarm(60);
		savesLeft = saves;
		action();
		_exit(EXIT_SUCCESS);
	}
	int status = 0;
	waitpid(game, &status, 0);
	// Makes the next run read the files that this one has left.
	SetDataFolder(folder);
	return status != 0;
}
