/*
 * Carries out the story's commands that switch a mode, show a notice or leave a mark in analytics.
 * The three mode commands take the same path: they report to analytics, set a flag in
 * Proxy_Ink_Story and note it in the chapter's custom state. Each command ends with Continue,
 * which hands the story on.
 */
#include "story/scene/story_modes.h"

#include "core/made_at_start.h"
#include "story/chapter/chapter_state.h"
#include "story/scene/story_scene.h"
#include "ui/window/common_canvas.h"

static const Made_At_Start<Command_Change_Recall_Mode> recallMode;
static const Made_At_Start<Command_Change_Phone_Mode> phoneMode;
static const Made_At_Start<Command_Change_Inner_Monologue_Mode> innerMonologueMode;
static const Made_At_Start<Command_Breadcrumb> breadcrumb;
static const Made_At_Start<Command_Show_Notice_Premium> showNotice;

void FadeRecallMode(const Facade& facade)
{
	const Node& veil = Get<Mediator_Common_Canvas>(facade).recallMode;
	// A change back within the second would otherwise leave two fades pulling at the same veil.
	KillTweens(veil);
	FadeTo(veil, Get<Proxy_Ink_Story>(facade).IsRecallMode ? 1 : 0, 1);
}

void Command_Change_Recall_Mode::Execute(const VO_Change_Recall_Mode_Cmd_Data& data)
{
	SendNotification(AnalyticsChangeRecallMode, data);
	Get<Proxy_Ink_Story>(facade).IsRecallMode = data.IsOn();
	Get<Proxy_Current_Chapter_Custom_State>(facade).SetChangeRecallMode(data.IsOn());
	// The flag must be set by now, since the fade takes its target from it.
	FadeRecallMode(facade);
	Continue();
}

void Command_Change_Phone_Mode::Execute(const VO_Change_Phone_Mode_Cmd_Data& data)
{
	SendNotification(AnalyticsChangePhoneMode, data);
	Get<Proxy_Ink_Story>(facade).IsPhoneMode = data.IsOn();
	Get<Proxy_Current_Chapter_Custom_State>(facade).SetChangePhoneMode(data.IsOn());
	// The shade may still be there from the last line. Turning the mode on needs nothing here, as
	// the next line shows the shade itself.
	if (!data.IsOn())
		Get<Mediator_UI_Story>(facade).uiStory->HidePhoneShade();
	Continue();
}

void Command_Change_Inner_Monologue_Mode::Execute(const VO_Change_Inner_Monologue_Mode_Cmd_Data& data)
{
	SendNotification(AnalyticsChangeInnerMonologueMode, data);
	Get<Proxy_Ink_Story>(facade).IsInnerMonologueMode = data.IsOn();
	Get<Proxy_Current_Chapter_Custom_State>(facade).SetChangeInnerMonologueMode(data.IsOn());
	Continue();
}

void Command_Breadcrumb::Execute(const VO_Breadcrumb_Cmd_Data& data)
{
	SendNotification(AnalyticsBreadcrumb, data);
	Continue();
}

void Command_Show_Notice_Premium::Execute(const VO_Show_Notice_Cmd_Data& data)
{
	Get<Mediator_UI_Story>(facade).uiStory->ShowPremiumObj(data.noticeKey);
	Continue();
}
