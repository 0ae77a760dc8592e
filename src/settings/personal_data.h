#pragma once

#include "core/facade.h"
#include "platform/app/task.h"
#include "platform/scene/ui.h"

// The player reads what the game knows about him, and has it deleted: on the game server, then on the phone.

class Command_Reset_User_Progress_GDPR : public Command<>
{
public:
	static constexpr Topic<> ResetUserProgress{"ResetUserProgressGDPR"};
	// For analytics.
	static constexpr Topic<> AnalyticsUserGDPRInfoDelete{"AnalyticsUserGDPRInfoDelete"};
	explicit Command_Reset_User_Progress_GDPR(Facade& facade) : Command(ResetUserProgress, facade) {}

	void Execute() override;

private:
	Task<> Reset();
	void ForgetPlayer(const std::string& userId) const;
	void TellFailure() const;
};

// Fills the text to which it is attached with the player's data.
class Text_GDPR_Data : public Component
{
public:
	// For analytics.
	static constexpr Topic<> AnalyticsGDPRShowData{"AnalyticsGDPRShowData"};

	void Enabled() override;
};
