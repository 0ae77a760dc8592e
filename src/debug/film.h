#pragma once

#include "core/notification_wait.h"
#include "debug/chapter_reader.h"

#include <chrono>
#include <filesystem>
#include <memory>

// Calls once, when the game is up and the player could begin.
std::unique_ptr<Observer_Notification> WhenReady(std::function<void()> call);

// Without a player the game starts, reads a chapter to its end, looks round the lobby and begins another book. Pictures
// of what it shows on the way are left in a folder, numbered.
class Film
{
public:
	Film(Engine& engine, Facade& facade);

	// The chapter is opened from outside. What doesn't come within ten minutes is an error.
	void Play(const std::function<void()>& openChapter);
	std::string Folder() const { return std::filesystem::absolute(folder).string(); }

private:
	using Clock = std::chrono::steady_clock;

	void BeginChapter(const std::function<void()>& openChapter);
	void ReadChapter();
	void GoToLobby();
	void BeginAnotherBook();

	// Lets this much time pass, then takes a picture.
	void Watch(double seconds);
	// Lets real time pass, which downloads need.
	void LetPass(double seconds);
	void ExpectInTime(const char* what) const;
	std::filesystem::path Picture(int number) const;

	Engine& engine;
	Facade& facade;
	Chapter_Reader reader{engine, facade};
	const Clock::time_point end = Clock::now() + std::chrono::minutes(10);
	const std::filesystem::path folder = "pictures";
	int pictures = 0;
};
