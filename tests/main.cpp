#include <gtest/gtest.h>

#include <filesystem>

// For builds with sanitizers: Qt keeps some memory until the process ends, where the leak check doesn't find the
// pointers to it.
extern "C" const char* __lsan_default_suppressions()
{
	return "leak:libQt6Core\nleak:libQt6Qml\nleak:libfontconfig\n";
}

int main(int argc, char** argv)
{
	std::filesystem::current_path(PROJECT_FOLDER); // Editors start the tests in the build folder.
	testing::InitGoogleTest(&argc, argv);
	return RUN_ALL_TESTS();
}
