#include <gtest/gtest.h>

#include <filesystem>

// For a build with sanitizers: Qt keeps what it needs until the process ends, where the search for leaks doesn't see
// it.
extern "C" const char* __lsan_default_suppressions()
{
	return "leak:libQt6Core\nleak:libQt6Qml\nleak:libfontconfig\n";
}

int main(int argc, char** argv)
{
	std::filesystem::current_path(PROJECT_FOLDER); // Editors start it in the build folder.
	testing::InitGoogleTest(&argc, argv);
	return RUN_ALL_TESTS();
}
