#pragma once

#include "lobby/pages/lobby_window.h"

// An icon at the edge of the lobby: an offer or an event that runs just now.
struct Promotion
{
	// The makers rank the icons by it.
	std::string id;
	// As in "rewards/diamond".
	std::string picture = {};
	// What a tap on it does.
	std::function<void()> open = {};
	// Or a few words that the tap shows beside it. A line that begins with "#" is a key.
	std::vector<std::string> words = {};
	// Of two with the same rank, the one that began earlier stands higher.
	Date start = {};
	// It counts down to this time.
	Date end = Date::Forever();
	// Something waits to be taken: a dot, or a few letters in its place, as in "2" or "−30%".
	bool hasNews = false;
	std::string tag = {};
	// A view of its own in place of the usual one, for what moves. It is a Promotion_Icon, or its class does all that
	// one does.
	std::string_view view = {};
	// Shows on that view what the usual one doesn't have, each second.
	std::function<void(const Node& icon)> fill = {};
	// It jumps and shines once after each way into the lobby, unless it begins only there, and once in each chapter.
	bool asksForAttention = false;
	// In front of which windows the player sees it.
	std::vector<std::string_view> isSeenIn = {Mediator_Lobby_Window::Name};
};

// The icons of a feature stand beside it. The column asks for them each second and when another window comes to the
// front, so nobody shows or hides one:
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
