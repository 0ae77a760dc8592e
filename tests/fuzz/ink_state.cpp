#include "ink_input.h"

#include <fstream>

extern "C" int LLVMFuzzerTestOneInput(const char* data, std::size_t size)
{
	// The sample with a tunnel, a list and tags on its choices.
	static Ink_Story story = [] {
		std::ifstream file("tests/data/ink/saved.json");
		return Ink_Story(std::string(std::istreambuf_iterator<char>(file), {}));
	}();
	TryState(story, {data, size});
	return 0;
}
