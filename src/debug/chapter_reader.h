#pragma once

#include "core/facade.h"
#include "platform/app/engine.h"

#include <functional>

// Leaves whatever is on the screen for a chapter of the book: the one that the player is at, unless a number is given.
// It costs nothing.
void GoToChapter(Facade& facade, std::string_view bookFullId, std::optional<int> chapterNumber = {});

// Plays a chapter automatically, for films without a screen and for tests. It taps like a player: on answers and
// buttons, or on empty space to continue.
class Chapter_Reader
{
public:
	// Picks one of `count` answers.
	using Choose = std::function<std::size_t(std::size_t count)>;
	Chapter_Reader(
		Engine& engine, Facade& facade, Choose choose = [](std::size_t) { return 0; })
		: engine(engine), facade(facade), choose(std::move(choose))
	{}

	// What a player would do next, if there is something to do. A frame or more should pass between two calls.
	void Act();

private:
	void Answer();
	// Includes what the closet sells.
	std::vector<Node> FindAffordableAnswers() const;
	void Tap(const Node& control) { engine.Tap(control.ToWorld({})); }

	Engine& engine;
	Facade& facade;
	const Choose choose;
	// Counts the looks that were tried in a closet because the selected one was too expensive.
	std::size_t lookedAt = 0;
};
