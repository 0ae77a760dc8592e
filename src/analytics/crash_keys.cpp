#include "accounts/save_metadata.h"
#include "core/made_at_start.h"
#include "platform/services/crash_report.h"

// Support finds a player's crashes and the log of his phone by his id.
class Command_Update_Crashlytics_Custom_Keys : public Command<>
{
public:
	explicit Command_Update_Crashlytics_Custom_Keys(Facade& facade)
		: Command(Proxy_Game_State_Metadata::UserUpdated, facade)
	{
		Execute();
	}

	void Execute() override
	{
		const std::string& known = Get<Proxy_Game_State_Metadata>(facade).GetUserId();
		const std::string id = known.empty() ? "UNKNOWN" : known;
		crash_report::SetKey("userId", id);
		remote_log::SetDeviceText("userId", id);
	}
};
static const Made_At_Start<Command_Update_Crashlytics_Custom_Keys> crashKeys;
