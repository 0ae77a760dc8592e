#pragma once

#include "lobby/pages/lobby_window.h"

// An icon at the edge of the lobby: an offer or an event that is running now.
struct Promotion
{
	// The makers rank the icons by it.
	std::string id;
	// As in "rewards/diamond".
	std::string picture = {};
	// What a tap on it does.
	std::function<void()> open = {};
	// Without `open`: the lines that a tap shows beside the icon. One that begins with "#" is the key of a text.
	std::vector<std::string> words = {};
	// Of two with the same rank, the one that began earlier stands higher.
	Date start = {};
	// It counts down to this time.
	Date end = Date::Forever();
	// Something is waiting to be taken: the icon glows and has a dot.
	bool hasNews = false;
	// A few letters in place of the dot, as in "2" or "−30%".
	std::string tag = {};
	// The name of another view for this icon, such as an animated one. Its class is Promotion_Icon, or one that does
	// all that Promotion_Icon does.
	std::string_view view = {};
	// Shows on that view what the usual one doesn't have, each second.
	std::function<void(const Node& icon)> fill = {};
	// The icon jumps and shines once in each chapter, and once each time the player comes to the lobby, unless the
	// promotion begins only after that.
	bool asksForAttention = false;
	// The windows in front of which the player sees it.
	std::vector<std::string_view> isSeenIn = {Mediator_Lobby_Window::Name};
};

// Declare a feature's icons beside it. The column asks for them each second and when another window comes to the front,
// so nobody shows or hides one:
//	static const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
//		const auto& offer = Get<Proxy_Lucky_Offer>(facade);
//		return offer.IsActive() ? ... : {};
//	});
class Promotions
{
public:
	using Find = std::vector<Promotion> (*)(Facade& facade);
	explicit Promotions(Find find);

	// Those of all features. One that fails doesn't hide the others.
	static std::vector<Promotion> All(Facade& facade);
};
