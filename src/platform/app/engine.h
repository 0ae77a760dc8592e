#pragma once

#include "platform/app/task.h"
#include "platform/scene/scene.h"

#include <memory>
#include <string>

// Whether there is a screen that a window can open on.
bool HasScreen();

// Registers a task that has to be completed even if the player closes the game: the game then runs on without a window
// until the task is done, but no longer than two seconds.
void FinishBeforeEnd(Any_Task task);

// The engine: one loop for the game and for its tests. Exactly one exists at a time.
class Engine
{
public:
	struct Settings
	{
		// Without a window nothing moves until Frame is called, and nothing is drawn until a picture is asked for.
		bool window = false;
		// The size of the window, in pixels.
		Vec2 size = {1080, 1920};
		// Where the player's files lie; the system's usual place when it is empty.
		std::string dataFolder = {};
	};
	explicit Engine(const Settings& settings);
	~Engine();

	// One step of an engine without a window: posted actions and waits that are due, Started and Update hooks, tweens,
	// layout, LateUpdate, waits for the end of the frame. Draws nothing; SavePicture does.
	void Frame(double seconds);
	// Shows the window and runs until the player leaves.
	int Run();

	// The player's finger, in canvas units from the bottom left.
	void Press(Vec2 point);
	void Move(Vec2 point);
	void Release(Vec2 point);
	void Tap(Vec2 point);
	// The phone takes the touch away, as for a gesture of its own: nothing is tapped.
	void CancelTouch();
	// Types on the player's keyboard. "\n" is the Return key, "\x1b" is Escape, which goes back.
	void Type(std::string_view text);

	// Events of the app as a whole, which are passed on to the hooks of all components.
	bool IsFocused() const;
	void SetFocus(bool focused);
	void SetPaused(bool paused);
	void Quit();

	// Draws the current frame into a PNG file.
	void SavePicture(const std::string& file);

private:
	struct State;
	std::unique_ptr<State> state;
};
