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

// Takes the place of the system's own: each save ends with it.
extern "C" int rename(const char* from, const char* to) noexcept
{
	if (savesLeft && (*savesLeft)-- == 0)
		_exit(EXIT_FAILURE);
	return renameat(AT_FDCWD, from, AT_FDCWD, to);
}

bool IsKilledAfter(int saves, const std::function<void()>& action)
{
	// The game that is killed has no thread that loads views.
	for (const char* reward :
		{"Currency", "Diamonds", "Keys", "Token", "Flowers", "Outfit_Tickets", "Haircut_Tickets", "Choice_Tickets"})
		LoadTemplate(Format("Window_UI_{0}_Reward_Animation", reward));
	LoadTemplate("Touch_Shield");
	const std::string folder = DataFolder();
	SetDataFolder(folder);
	// Nor one that works for it.
	FinishWork();
	const pid_t game = fork();
	if (game == 0)
	{
		// One that hangs ends all the same.
		alarm(60);
		savesLeft = saves;
		action();
		_exit(EXIT_SUCCESS);
	}
	int status = 0;
	waitpid(game, &status, 0);
	// The next one looks for what that one has left.
	SetDataFolder(folder);
	return status != 0;
}
