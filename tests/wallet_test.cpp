#include "wallet_test.h"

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
	const pid_t game = fork();
	if (game == 0)
	{
		savesLeft = saves;
		action();
		_exit(EXIT_SUCCESS);
	}
	int status = 0;
	waitpid(game, &status, 0);
	return status != 0;
}
