#pragma once

#include "platform/scene/touch.h"
#include "sound/player_audio_source.h"
#include "story/choices/story_prices.h"
#include "story/reader/playback.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// Somebody in the story calls. The player may decline, or pay and hear the recording; in its chapter he can then hear
// it again for free. The story waits meanwhile.

// The recordings of the chapter in the player's language.
class Proxy_Loaded_Audio_Calls : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Audio_Calls";
	explicit Proxy_Loaded_Audio_Calls(Facade& facade) : Proxy(Name, facade) {}

	void AddAudioClipName(const Clip& audioClip, const std::string& bundleName)
	{
		audioClipByBundleName.emplace(bundleName, audioClip);
	}
	// None when there is no such recording.
	Clip GetAudioClipByBundleName(const std::string& bundleName) const
	{
		const auto found = audioClipByBundleName.find(bundleName);
		return found == audioClipByBundleName.end() ? Clip() : found->second;
	}

private:
	std::map<std::string, Clip> audioClipByBundleName;
};

// The controls of the recording: play and pause, ten seconds back and forward, and a progress bar that can be dragged.
class Player_Audio_Call : public Component, public Press_Handler, public Drag_Handler
{
public:
	std::function<void(float)> changeProgressEvent;
	std::function<void()> playEvent;
	std::function<void()> pauseEvent;
	std::function<void()> repeatEvent;

	void Parts(View_Parts& parts) override;

	// A recording begins.
	void Begin(float totalSeconds);
	void SetCurrentTime(float seconds);
	void SetIsCompleted(bool completed);

	void Pressed(const Touch& touch) override;
	void Released(const Touch& touch) override;
	bool DragBegan(const Touch& touch) override;
	void Dragged(const Touch& touch) override;
	void DragEnded(const Touch&) override {}

private:
	enum class State
	{
		Play,
		Pause,
		Completed
	};
	void SetState(State to);
	void OnMainButton();
	void Skip(float seconds);
	void SetProgress(float to);
	void ShowTime() const;

	Node timeLine;
	Slider progressLine;
	Text currentTimeText;
	Text totalTimeText;
	Node playIcon;
	Node pauseIcon;
	Node repeatIcon;
	Node tenSecondsBackButton;
	Node tenSecondsForwardButton;

	State state = State::Play;
	float currentTime = 0;
	float totalTime = 0;
	bool dragIsInProgress = false;
	bool playOnDragEnd = false;
};

class Mediator_UI_Audio_Call_Window;

class Window_UI_Audio_Call : public Window_View<Window_UI_Audio_Call, Mediator_UI_Audio_Call_Window>
{
public:
	void Parts(View_Parts& parts) override;

	// Shows the ringing phone.
	void SetCallState(const Picture& person, std::string_view name);
	void ShowPrice(const Story_Price& cost) const;
	void SetPlayState();
	void DiamondsAnimation(bool show) const;
	void RefreshCurrentDiamonds(int value) const { diamonds->amount.SetText(std::to_string(value)); }

	Ref<Player_Audio_Call> player;
	bool IsPlayState = false;

private:
	Ref<Currency_Chip> diamonds;
	Image characterImage;
	Text characterNameText;
	Node ringing;
	Node rejectButton;
	Node rejectButtonCallStatePosition;
	Node rejectButtonPlayStatePosition;
	Node acceptButton;
	Node acceptButtonPriceContainer;
	Image currency;
	Text priceText;
};

class Mediator_UI_Audio_Call_Window : public View_Mediator<Window_UI_Audio_Call, Mediator_UI_Window>
{
public:
	static constexpr char Name[] = "Mediator_UI_Audio_Call_Window";
	static constexpr Window_Source source{"Window_UI_Audio_Call"};
	Mediator_UI_Audio_Call_Window(Window_UI_Audio_Call& view, Facade& facade);

	void Show(const std::string& callName, const std::string& characterName, int price);
	void Renew() override;
	void Close(std::function<void()> onComplete) override;
	bool HasAnotherCloseButton() const override { return true; }
	void OnAcceptPressed();

private:
	void ListenToPlayer();
	// The price at this moment.
	Story_Price GetCost() const;
	bool Pay();
	void Report(std::string eventName) const;
	void RefreshDiamonds() const;

	std::string bundleName;
	int fullPrice = 0;
	// The price that the window shows.
	Story_Price cost;
	bool wasBought = false;
};

class Command_Audio_Call : public Story_Command<VO_Audio_Call_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Audio_Call_Cmd_Data& data) override;
};
