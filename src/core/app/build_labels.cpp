#include "platform/app/device.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <algorithm>

// Small components of views that show the build, or depend on the platform.
namespace
{
struct Storage_Commit_Hash
{
	std::string gitCommitHash;

	static void Fields(auto&& field, auto& record) { field("gitCommitHash", record.gitCommitHash); }
};

// Shows the commit that the program was built from.
class Label_Git_Commit_Hash : public Component
{
	void Created() override
	{
		const auto storage = LoadRecord<Storage_Commit_Hash>("Storage_Commit_Hash");
		if (storage)
			GetNode().Get<Text>().SetText(storage->gitCommitHash);
		else
			GetNode().SetActive(false);
	}
};
const Component_Class<Label_Git_Commit_Hash> label;

class Caption_Version_Text : public Component
{
	void Enabled() override { GetNode().Get<Text>().SetText(device::AppVersion()); }
};
const Component_Class<Caption_Version_Text> caption;

// Leaves its node active only on one of the given platforms: enableOn: "Android, iPhone".
class Enabler_Runtime_Platforms : public Component
{
	void Parts(View_Parts& parts) override { parts.Value("enableOn", enableOn); }
	void Started() override
	{
		const auto matches = [](const std::string& name) { return Trim(name) == device::PlatformName(); };
		GetNode().SetActive(std::ranges::any_of(Split(enableOn, ','), matches));
	}

	std::string enableOn;
};
const Component_Class<Enabler_Runtime_Platforms> platforms;

// The same for a single platform.
class Enabler_Runtime_Platform : public Enabler_Runtime_Platforms
{};
const Component_Class<Enabler_Runtime_Platform> platform;
}
