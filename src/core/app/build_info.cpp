/*
 * Reads the build's description from the "BuildInfo" text and answers questions about it for the
 * rest of the run. The static getters go through Data(), which finds or creates one component
 * under the scene's root; its Created parses the text and swaps the stored build number for the
 * current one. Parsing and writing share ForAllValues, so both use the same keys.
 */
#include "core/app/build_info.h"

#include "platform/app/device.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"
#include "platform/services/crash_report.h"

using Builder::BuildInfo;
using Builder::BuildInfoData;

namespace
{
constexpr std::string_view title = "[BuildInfo]";
constexpr const char* lastRunBuildNumberKey = "LastRunBuildNumber";

// Calls `visit` with each key and the member that it stands for.
void ForAllValues(auto& data, auto&& visit)
{
	// The keys are part of the text format, and their order is the order of the lines that
	// ToString writes. A new member needs a line here to be read and written.
	visit("AppVersion", data.AppVersion);
	visit("BuildNumber", data.BuildNumber);
	visit("BuildDate", data.BuildDate);
	visit("IsRetail", data.IsRetail);
	visit("IsEngineDevelopment", data.IsEngineDevelopment);
	visit("CompanyName", data.CompanyName);
	visit("ProductName", data.ProductName);
	visit("BundleIdentifier", data.BundleIdentifier);
}

void Read(const std::string& text, std::string& value)
{
	value = text;
}

void Read(const std::string& text, bool& value)
{
	const auto flag = ParseBool(text);
	if (!flag)
		throw std::runtime_error("\"" + text + "\" is neither True nor False");
	value = *flag;
}

std::string ToText(const std::string& value)
{
	return value;
}

std::string ToText(bool value)
{
	return value ? "True" : "False";
}

// The node's name is what makes the component shared: later calls find the node that the first one
// created. Without a root nothing can be created, and the empty reference makes Data() return
// null.
Ref<BuildInfo> Instance()
{
	constexpr const char* name = "Builder.BuildInfo";
	const Node root = SceneRoot();
	if (const Node found = root.Find(name))
		return found.Get<BuildInfo>();
	return root ? NewNode(name, root).Add<BuildInfo>() : Ref<BuildInfo>();
}
}

BuildInfoData BuildInfoData::Load(std::string_view text)
{
	std::vector<std::string> lines;
	// Splitting at both characters accepts Windows line ends too. Empty parts do no harm below,
	// since they have no colon.
	for (const auto& line : Split(text, '\n'))
		for (auto& part : Split(line, '\r'))
			lines.push_back(std::move(part));
	if (lines[0] != title)
		throw std::runtime_error("Not a BuildInfo");

	BuildInfoData data;
	for (const std::string& line : lines)
		if (const auto colon = line.find(':'); colon != line.npos)
			ForAllValues(data, [&](std::string_view key, auto& value) {
				// Only the first colon separates, so "BuildDate: 10:30" gives the key "BuildDate"
				// and the value "10:30".
				if (key == std::string_view(line).substr(0, colon))
					Read(Trim(std::string_view(line).substr(colon + 1)), value);
			});
	return data;
}

std::string BuildInfoData::ToString() const
{
	std::string text = std::string(title) + "\n";
	ForAllValues(*this, [&](const std::string& key, const auto& value) { text += key + ": " + ToText(value) + "\n"; });
	return text;
}

const BuildInfoData* BuildInfo::Data()
{
	const auto info = Instance();
	return info && info->data ? &*info->data : nullptr;
}

std::string BuildInfo::BuildNumber()
{
	return Data() ? Data()->BuildNumber : "1";
}

std::string BuildInfo::AppVersion()
{
	return Data() ? Data()->AppVersion : "";
}

std::string BuildInfo::BundleIdentifier()
{
	return Data() ? Data()->BundleIdentifier : "";
}

bool BuildInfo::HasBuildNumberChanged()
{
	// Data() has to come first, because creating the component is what fills LastRunBuildNumber.
	return Data() && Data()->BuildNumber != LastRunBuildNumber;
}

void BuildInfo::Created()
{
	const auto text = LoadText("BuildInfo");
	if (!text)
		return;
	// If this throws, data stays empty and the stored build number is left as it was.
	data = BuildInfoData::Load(*text);
	EngineLog(data->ToString());

	// The old number must be read before it is overwritten. With "41" stored and build "42", this
	// run sees "41" and reports a change; the next run reads "42" and reports none.
	LastRunBuildNumber = preferences::GetText(lastRunBuildNumberKey);
	EngineLog("Last run build number: " + LastRunBuildNumber);
	preferences::SetText(lastRunBuildNumberKey, data->BuildNumber);
	preferences::Save();
}

std::string GetApplicationPlatformString()
{
	return device::GetPlatform() == device::Platform::iphone ? "iOS" : device::PlatformName();
}
