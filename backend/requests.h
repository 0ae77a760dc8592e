#pragma once

#include "http.h"
#include "json_file.h"

#include <cstdint>
#include <stdexcept>

// What comes from outside: the JSON of packets and remote calls, and forms. It is read only here, where each text, list
// and number has its limit, so no other code meets one that is too large. requests.cpp lists the limits.

// Tells the sender what is wrong with his request.
struct Bad_Request : std::runtime_error
{
	using runtime_error::runtime_error;
};

// An empty text is read as a request without members.
json::object ReadRequest(std::string_view text);
// A form as the game posts it: a member for each section.
json::object ReadForm(const Request& request);

// A text that a request must have. Throws when it is missing or empty.
std::string Needed(const json::object& request, std::string_view name);

// The longest body of a request that isn't a cloud save.
constexpr std::size_t longest_body = 32 << 10;
// A cloud save holds all that a player has, packed.
constexpr std::size_t longest_save = 2 << 20;
// How many new players a network may bring in an hour. All their accounts are in one file.
constexpr int most_new_accounts = 50;
