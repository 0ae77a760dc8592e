#pragma once

#include "platform/net/assets.h"
#include "platform/scene/ease.h"

// How fast and how far things move in the story and in the windows around it. Times are seconds, lengths are units of
// the canvas, and scales are factors.
struct Settings_Animation
{
	// The values that all animations share. Each animation reads them anew.
	static const Settings_Animation& Shared() { return *LoadRecord<Settings_Animation>("animation"); }

	// Backgrounds of the story fade and pan.
	float bgFadeDuration = 1;
	float bgFadeDelay = 0.1f;
	float bgSmallPanDuration = 0.5f;
	float bgSmallPanDelay = 0.25f;
	float bgSmallPanDistance = 0.25f;

	// Portraits, their faces and their speech bubbles.
	float tapFadeDuration = 0.5f;
	float portraitAnimationDuration = 0.25f;
	float portraitStartScale = 0.7f;
	float portraitSpringScale = 1.01f;
	float expressionFadeDuration = 0.3f;
	float dialogStartHeight = 155;
	float minDialogHeight = 185;
	float dialogPadding = 155;
	float springDialogHeight = 20;
	float springDialogDuration = 0.12f;
	float unfoldingDialogDuration = 0.2f;
	float outlineDialogDuration = 0.05f;

	// Characters written per second, and the pause between sentences.
	float textWriterSpeed = 60;
	float textWriterSeparatorsDelay = 0.1f;

	// Notices that slide in and stay for a while.
	float notificationFadeDuration = 0.3f;
	float notificationShowTime = 4;

	// Choices, and what every pressed button does.
	float buttonFadeDuration = 0.3f;
	float buttonFadeInDelay = 0.05f;
	float buttonFadeOutDelay = 0.2f;
	float buttonFadeOutScale = 0.5f;
	float buttonPressScale = 0.96f;
	float buttonScaleDuration = 0.2f;
	float buttonEaseValue = 2;

	// The restart button turns, and the buttons beside it move.
	float rpMoveDuration = 0.4f;
	float rpButtonAngle = 90;
	float rpPanelMove = -100;

	// Items, names and calls that appear in the story.
	float checkItemAnimDuration = 0.3f;
	float checkItemFadeOutDelay = 0.3f;
	float nameInpFadeDuration = 0.3f;
	float nameInpFadeOutDelay = 0.1f;
	float pccMessageFadeDuration = 0.3f;

	// The ring that counts down beside a choice.
	float timerStartScale = 0.5f;
	float timerFadeDuration = 0.3f;
	float timerWarningScale = 1.1f;
	float timerWarningPulseDuration = 2.5f;
	Curve timerWarningPulseCurve;

	// Rewards fly to their counter.
	float gbRewardFadeDuration = 0.4f;
	float gbStepDuration = 0.5f;
	float gbVibrationDelta1 = 10;
	int gbVibrationPower1 = 10;
	float gbVibrationDelta2 = 20;
	int gbVibrationPower2 = 15;
	float gbVibrationDelta3 = 30;
	int gbVibrationPower3 = 20;
	float rewardMoveDuration = 0.4f;
	float rewardJumpForce = 5;
	float rewardFadeDuration = 0.2f;
	float rewardFadeOutDelay = 0.1f;
	float diamondSatrtScale = 0.5f;
	float diamondMaxScale = 0.8f;
	float randomRewardInitialBurstRadius = 0.1f;

	// Offers, the closet and messages about errors.
	float offerScreenFadeDuration = 0.3f;
	float lcWindowFadeDuration = 0.25f;
	float lcFullbodyFadeDuration = 0.4f;
	float lcIconFadeDelay = 0.1f;
	float epFadeDuration = 0.3f;

	static void Fields(auto&& field, auto& record)
	{
		field("bgFadeDuration", record.bgFadeDuration);
		field("bgFadeDelay", record.bgFadeDelay);
		field("bgSmallPanDuration", record.bgSmallPanDuration);
		field("bgSmallPanDelay", record.bgSmallPanDelay);
		field("bgSmallPanDistance", record.bgSmallPanDistance);
		field("tapFadeDuration", record.tapFadeDuration);
		field("portraitAnimationDuration", record.portraitAnimationDuration);
		field("portraitStartScale", record.portraitStartScale);
		field("portraitSpringScale", record.portraitSpringScale);
		field("expressionFadeDuration", record.expressionFadeDuration);
		field("dialogStartHeight", record.dialogStartHeight);
		field("minDialogHeight", record.minDialogHeight);
		field("dialogPadding", record.dialogPadding);
		field("springDialogHeight", record.springDialogHeight);
		field("springDialogDuration", record.springDialogDuration);
		field("unfoldingDialogDuration", record.unfoldingDialogDuration);
		field("outlineDialogDuration", record.outlineDialogDuration);
		field("textWriterSpeed", record.textWriterSpeed);
		field("textWriterSeparatorsDelay", record.textWriterSeparatorsDelay);
		field("notificationFadeDuration", record.notificationFadeDuration);
		field("notificationShowTime", record.notificationShowTime);
		field("buttonFadeDuration", record.buttonFadeDuration);
		field("buttonFadeInDelay", record.buttonFadeInDelay);
		field("buttonFadeOutDelay", record.buttonFadeOutDelay);
		field("buttonFadeOutScale", record.buttonFadeOutScale);
		field("buttonPressScale", record.buttonPressScale);
		field("buttonScaleDuration", record.buttonScaleDuration);
		field("buttonEaseValue", record.buttonEaseValue);
		field("rpMoveDuration", record.rpMoveDuration);
		field("rpButtonAngle", record.rpButtonAngle);
		field("rpPanelMove", record.rpPanelMove);
		field("checkItemAnimDuration", record.checkItemAnimDuration);
		field("checkItemFadeOutDelay", record.checkItemFadeOutDelay);
		field("nameInpFadeDuration", record.nameInpFadeDuration);
		field("nameInpFadeOutDelay", record.nameInpFadeOutDelay);
		field("pccMessageFadeDuration", record.pccMessageFadeDuration);
		field("timerStartScale", record.timerStartScale);
		field("timerFadeDuration", record.timerFadeDuration);
		field("timerWarningScale", record.timerWarningScale);
		field("timerWarningPulseDuration", record.timerWarningPulseDuration);
		field("timerWarningPulseCurve", record.timerWarningPulseCurve);
		field("gbRewardFadeDuration", record.gbRewardFadeDuration);
		field("gbStepDuration", record.gbStepDuration);
		field("gbVibrationDelta1", record.gbVibrationDelta1);
		field("gbVibrationPower1", record.gbVibrationPower1);
		field("gbVibrationDelta2", record.gbVibrationDelta2);
		field("gbVibrationPower2", record.gbVibrationPower2);
		field("gbVibrationDelta3", record.gbVibrationDelta3);
		field("gbVibrationPower3", record.gbVibrationPower3);
		field("rewardMoveDuration", record.rewardMoveDuration);
		field("rewardJumpForce", record.rewardJumpForce);
		field("rewardFadeDuration", record.rewardFadeDuration);
		field("rewardFadeOutDelay", record.rewardFadeOutDelay);
		field("diamondSatrtScale", record.diamondSatrtScale);
		field("diamondMaxScale", record.diamondMaxScale);
		field("randomRewardInitialBurstRadius", record.randomRewardInitialBurstRadius);
		field("offerScreenFadeDuration", record.offerScreenFadeDuration);
		field("lcWindowFadeDuration", record.lcWindowFadeDuration);
		field("lcFullbodyFadeDuration", record.lcFullbodyFadeDuration);
		field("lcIconFadeDelay", record.lcIconFadeDelay);
		field("epFadeDuration", record.epFadeDuration);
	}
};
