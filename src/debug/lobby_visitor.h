#pragma once

#include "core/facade.h"
#include "platform/app/engine.h"

#include <functional>

// Goes through the lobby by itself, for films without a screen and for tests. It touches the screen as a player does.
class Lobby_Visitor
{
public:
	// Lets a moment pass, and looks at what has come.
	using Look = std::function<void()>;
	Lobby_Visitor(Engine& engine, Facade& facade, Look look) : engine(engine), facade(facade), look(std::move(look)) {}

	// Opens a book from the rows, from the whole of a group, from the catalogue and from the shelf, where it begins to
	// read. What can't be found or doesn't open is an error.
	void Visit();

private:
	void Tap(std::string_view control);
	void Tap(const Node& control);
	// The first one in sight, which must lead to its preview.
	void OpenBook();
	// What the player has read, or has collected. False when no book there leads into a chapter.
	bool ReadsFromShelf(std::string_view tab);
	// From the preview on. A finished book leads to the next one.
	bool ComesIntoChapter();
	void GoBack();
	// Hints too, which let nothing through but a tap on what they point at.
	void LeaveWindows();
	std::string TopWindow() const;

	Engine& engine;
	Facade& facade;
	const Look look;
};
