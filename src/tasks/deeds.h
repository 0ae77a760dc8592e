#pragma once

#include "core/facade.h"

// What the player does, as the tasks count it.
enum class Deed
{
	free_choice,
	premium_choice,
	// Anything chosen in the closet except outfits, which have their own deeds.
	look,
	outfit,
	premium_outfit,
	chapter,
	// All chapters of a book that are out so far.
	book,
	bought_diamonds,
	bought_keys,
	advert_after_chapter,
	advert_in_shop
};

// What a model tells about one of its tasks.
struct Task_News
{
	Topic<std::string> topic;
	std::string task;
};

// A model of tasks. One mediator listens for all of them; when a deed changes any, it saves the player's profile once,
// then sends their news.
class Deed_Counter
{
public:
	virtual ~Deed_Counter() = default;
	// With the id of the choice or the look, which counts once. Changes the profile but doesn't save it. A model with a
	// file of its own saves that, and needs no news.
	virtual std::vector<Task_News> Count(Deed deed, const std::string& id) = 0;
};
