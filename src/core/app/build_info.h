#pragma once

#include "platform/scene/scene.h"

// What the build wrote into the program about itself.
namespace Builder
{
struct BuildInfoData
{
	std::string AppVersion;
	std::string BuildNumber;
	std::string BuildDate;
	bool IsRetail = false;
	bool IsEngineDevelopment = false;
	std::string CompanyName;
	std::string ProductName;
	std::string BundleIdentifier;

	// Reads "[BuildInfo]" and one "Key: value" a line. Throws when the title is missing or a flag is neither True nor
	// False; unknown lines are ignored.
	static BuildInfoData Load(std::string_view text);
	std::string ToString() const;
};

// Reads the information once per run, when it is first asked for, and remembers the build number for the next run.
class BuildInfo : public Component
{
public:
	// Null when the program has no information, or when it is ending.
	static const BuildInfoData* Data();
	static std::string BuildNumber();
	static std::string AppVersion();
	static std::string BundleIdentifier();
	// True in the first run of a new build.
	static bool HasBuildNumberChanged();

	// The previous run's build; empty in the very first run, and until the information is read.
	static inline std::string LastRunBuildNumber;
	// Whether development screens show the build.
	static inline bool ShowDebugText = true;

	void Created() override;

private:
	std::optional<BuildInfoData> data;
};
}

// The platform's name for analytics and support.
std::string GetApplicationPlatformString();
