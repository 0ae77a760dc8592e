#pragma once

#include "platform/app/task.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "story/reader/playback.h"

// Some answers have to be given in time, or the story chooses. A line of the story announces the time; it begins to run
// when the answers are there.

// How the time that is left is shown.
class Timer_Base_Choice : public Component
{
public:
	virtual void PrepareAnimation() = 0;
	// Calls back when the time is over, unless InterruptAnimation is called before, because the player has chosen.
	virtual void StartAnimation(float duration, std::function<void()> callback) = 0;
	virtual void InterruptAnimation() = 0;
	virtual void Hide() { GetNode().SetActive(false); }
	virtual void Show() { GetNode().SetActive(true); }
};

// A bar that runs from blue to red.
class Panel_Choice_Timer : public Timer_Base_Choice
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override;

	void PrepareAnimation() override;
	void StartAnimation(float duration, std::function<void()> callback) override;
	void InterruptAnimation() override;

private:
	Color Blue{0.19f, 0.76f, 1};
	Color Green{0.16f, 1, 0.45f};
	Color Yellow{1, 0.87f, 0.23f};
	Color Red{1, 0.25f, 0.25f};
	Image progressImage;
	Sequence running;
};

// A line that burns away, and the seconds, which blink when few are left.
class Panel_Choice_TimerV2 : public Timer_Base_Choice
{
public:
	void Parts(View_Parts& parts) override;

	void PrepareAnimation() override;
	void StartAnimation(float duration, std::function<void()> callback) override;
	void InterruptAnimation() override;
	void Show() override;

private:
	Task<> Run(float duration, std::function<void()> callback);

	Image fillImage;
	Text timerText;
	Sequence _fadeSequence;
};

// Exists as long as the game runs, but a timer ends with its chapter.
class Mediator_Choice_Timer : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Choice_Timer";
	explicit Mediator_Choice_Timer(Facade& facade);

	// The first choice is number 1.
	void PrepareTimer(float duration, int defaultChoice);
	void StartTimer();
	// The player has chosen.
	void InterruptTimer();

	bool IsTimerPrepared() const { return _isTimerPrepared; }
	float GetTimerDuration() const { return _duration; }
	int GetDefaultChoiceIndex() const { return _defaultChoiceIndex; }

private:
	void ChooseDefault();
	Timer_Base_Choice& Panel() const;

	bool _isTimerPrepared = false;
	bool _isTimerActive = false;
	float _duration = 0;
	int _defaultChoiceIndex = 0;
};

class Command_Prepare_Timer : public Story_Command<VO_Timer_Start_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Timer_Start_Cmd_Data& data) override;
};
