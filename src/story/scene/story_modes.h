#pragma once

#include "story/reader/playback.h"

// What changes how the next lines look: a memory, a talk on the phone, a thought. And what only passes by: a notice,
// and a mark for analytics.

// The veil of a memory comes or goes, as the story says.
void FadeRecallMode(const Facade& facade);

class Command_Change_Recall_Mode : public Story_Command<VO_Change_Recall_Mode_Cmd_Data>
{
public:
	static constexpr Topic<VO_Change_Recall_Mode_Cmd_Data> AnalyticsChangeRecallMode{"AnalyticsChangeRecallMode"};
	using Story_Command::Story_Command;
	void Execute(const VO_Change_Recall_Mode_Cmd_Data& data) override;
};

class Command_Change_Phone_Mode : public Story_Command<VO_Change_Phone_Mode_Cmd_Data>
{
public:
	static constexpr Topic<VO_Change_Phone_Mode_Cmd_Data> AnalyticsChangePhoneMode{"AnalyticsChangePhoneMode"};
	using Story_Command::Story_Command;
	void Execute(const VO_Change_Phone_Mode_Cmd_Data& data) override;
};

class Command_Change_Inner_Monologue_Mode : public Story_Command<VO_Change_Inner_Monologue_Mode_Cmd_Data>
{
public:
	static constexpr Topic<VO_Change_Inner_Monologue_Mode_Cmd_Data> AnalyticsChangeInnerMonologueMode{
		"AnalyticsChangeInnerMonologueMode"};
	using Story_Command::Story_Command;
	void Execute(const VO_Change_Inner_Monologue_Mode_Cmd_Data& data) override;
};

class Command_Breadcrumb : public Story_Command<VO_Breadcrumb_Cmd_Data>
{
public:
	static constexpr Topic<VO_Breadcrumb_Cmd_Data> AnalyticsBreadcrumb{"AnalyticsBreadcrumb"};
	using Story_Command::Story_Command;
	void Execute(const VO_Breadcrumb_Cmd_Data& data) override;
};

class Command_Show_Notice_Premium : public Story_Command<VO_Show_Notice_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Show_Notice_Cmd_Data& data) override;
};
