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

	// Reads "[BuildInfo]" and one "Key: value" a line. Anything else is an error.
	static BuildInfoData Load(std::string_view text);
	std::string ToString() const;
};

// Read once in a run, at the first question. It also remembers the build of the run before.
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

	// The build of the run before; empty in the first run of all, and until the information is read.
	static inline std::string LastRunBuildNumber;
	// Whether development screens show the build.
	static inline bool ShowDebugText = true;

	void Created() override;

private:
	std::optional<BuildInfoData> data;
};
}

// As analytics and support know the platform.
std::string GetApplicationPlatformString();
