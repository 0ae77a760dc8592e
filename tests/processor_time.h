#pragma once

#include <ctime>

// In milliseconds. Other programs on the machine don't count; CLOCK_PROCESS_CPUTIME_ID counts what is done beside the
// game too.
inline double ProcessorTime(clockid_t clock = CLOCK_THREAD_CPUTIME_ID)
{
	timespec time = {};
	clock_gettime(clock, &time);
	return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}
