/*
 * Plays each input of the fuzzer as a compiled story, from its beginning.
 */
#include "ink_input.h"

extern "C" int LLVMFuzzerTestOneInput(const char* data, std::size_t size)
{
	TryStory({data, size});
	return 0;
}
