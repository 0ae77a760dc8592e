#pragma once

#include "platform/app/task.h"
#include "platform/scene/scene.h"

#include <memory>
#include <string>

// Whether there is a screen that a window can open on.
bool HasScreen();

// For what the player would miss when he has closed the game: it runs on without a window until this is done, but no
// longer than two seconds.
void FinishBeforeEnd(Any_Task task);

// The engine: one loop for the game and for its tests. Exactly one exists at a time.
class Engine
{
public:
	struct Settings
	{
		// Without a window nothing moves until Frame is called, and nothing is drawn until a picture is asked for.
		bool window = false;
		// Of the window, in pixels.
		Vec2 size = {1080, 1920};
		// Where the player's files lie; the system's usual place when it is empty.
		std::string dataFolder = {};
	};
	explicit Engine(const Settings& settings);
	~Engine();

	// One step: posted actions and waits that are due, Started and Update hooks, tweens, layout, LateUpdate,
	// drawing, waits for the end of the frame.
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
	// The player's keyboard. A line break is the key that ends a line, "\x1b" the one that goes back.
	void Type(std::string_view text);

	// What happens to the app as a whole; the hooks of all components hear of it.
	bool IsFocused() const;
	void SetFocus(bool focused);
	void SetPaused(bool paused);
	void Quit();

	// Draws the present frame into a PNG file.
	void SavePicture(const std::string& file);

private:
	struct State;
	std::unique_ptr<State> state;
};
