#pragma once

#include "books/book_progress.h"
#include "core/facade.h"

// The scene around the story, as the player will find it again: background, music, choice timer and modes. It reaches
// the file at the next save point.
class Proxy_Current_Chapter_Custom_State : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Current_Chapter_Custom_State";
	static constexpr Topic<> CurrentDataUpdated{"CurrentChapterCustomDataUpdated"};
	explicit Proxy_Current_Chapter_Custom_State(Facade& facade) : Proxy(Name, facade) {}

	const VO_Current_Chapter_Custom_State& customData() const { return data; }
	void Restore(const VO_Current_Chapter_Custom_State& saved) { data = saved; }

	void SetForceContinue(bool shouldContinue) { Set(data.shouldForceContinue, shouldContinue); }
	void SetBackground(const std::string& backgroundName) { Set(data.currentbeijing, backgroundName); }
	void SetMusicTrack(const std::string& musicTrackName) { Set(data.currentMusicTrack, musicTrackName); }
	void SetChangeRecallMode(bool isEnable) { Set(data.isChangeRecallMode, isEnable); }
	void SetChangePhoneMode(bool isEnable) { Set(data.isChangePhoneMode, isEnable); }
	void SetChangeInnerMonologueMode(bool isEnable) { Set(data.isChangeInnerMonologueMode, isEnable); }
	void SetChoiceTimer(float duration, int defaultIndex);
	void ResetChoiceTimer();

private:
	template <typename T>
	void Set(T& field, const T& value)
	{
		field = value;
		SendNotification(CurrentDataUpdated);
	}

	VO_Current_Chapter_Custom_State data;
};

class Command_Save_Current_beijing_To_Custom_State : public Command<std::string>
{
public:
	static constexpr Topic<std::string> StoryBackgroundChanged{"StorybeijingChanged"};
	explicit Command_Save_Current_beijing_To_Custom_State(Facade& facade) : Command(StoryBackgroundChanged, facade) {}
	void Execute(const std::string& backgroundName) override;
};

class Command_Save_Current_Music_Track_To_Custom_State : public Command<std::string>
{
public:
	static constexpr Topic<std::string> StoryMusicTrackChanged{"StoryMusicTrackChanged"};
	explicit Command_Save_Current_Music_Track_To_Custom_State(Facade& facade) : Command(StoryMusicTrackChanged, facade)
	{}
	void Execute(const std::string& trackName) override;
};

// A save point: a player who leaves after it comes back to what he sees now.
class Command_Save_Chapter_Progress : public Command<>
{
public:
	static constexpr Topic<> SaveChapterProgress{"SaveChapterProgress"};
	explicit Command_Save_Chapter_Progress(Facade& facade) : Command(SaveChapterProgress, facade) {}
	void Execute() override;
	// Saves the line and its scene, but not the player's data. Called for each line, as the game may be killed at any
	// time.
	static void SaveLine(const Facade& facade);
};

class Command_Save_chapter_ReadTime : public Command<>
{
public:
	static constexpr Topic<> SaveChapterReadTime{"SaveChapterReadTime"};
	explicit Command_Save_chapter_ReadTime(Facade& facade) : Command(SaveChapterReadTime, facade) {}
	void Execute() override;
};
