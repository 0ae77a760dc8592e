#pragma once

#include <ctime>

// The processor time of this thread in milliseconds, which other programs don't affect. With CLOCK_PROCESS_CPUTIME_ID,
// that of all threads.
inline double ProcessorTime(clockid_t clock = CLOCK_THREAD_CPUTIME_ID)
{
	timespec time = {};
	clock_gettime(clock, &time);
	return double(time.tv_sec) * 1e3 + double(time.tv_nsec) / 1e6;
}
