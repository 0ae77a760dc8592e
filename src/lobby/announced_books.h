#pragma once

#include "core/facade.h"
#include "platform/data/date.h"
#include "platform/data/field_marks.h"

#include <string>
#include <vector>

// Books that cost no key for a while.
struct Config_Limited_Exemption
{
	bool hasConfig = false;
	// Here and below, full ids.
	std::vector<std::string> books;
	Date startDate;
	Date finishDate;

	static void Fields(auto&& field, auto& config)
	{
		field("books", config.books);
		field("hasConfig", config.hasConfig, not_stored);
		field("startDate", config.startDate, not_stored);
		field("finishDate", config.finishDate, not_stored);
	}
};

// The books that the makers have announced, as they are known when the lobby is built.
class Proxy_Announced_Books : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Announced_Books";
	explicit Proxy_Announced_Books(Facade& facade) : Proxy(Name, facade) {}

	// For the banner of the lobby.
	std::vector<std::string> carousel;
	Config_Limited_Exemption limited;
	// The player is still to get them as the gift of the day.
	std::vector<std::string> freeToday;
};
