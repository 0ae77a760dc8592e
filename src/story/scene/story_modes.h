#pragma once

#include "story/reader/playback.h"

// Commands for the modes that change how the next lines look: a memory, a phone conversation, a thought. Also those for
// a short notice, and for a mark in analytics.

// Fades the overlay for memories in or out, depending on IsRecallMode.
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
