#pragma once

#include "game_server.h"

// Answers the requests that come as forms: messages to one player, the books that are recommended to him, and support
// codes. The session token in "braskToken" tells who the player is.
class Form_Server
{
public:
	Form_Server(const std::filesystem::path& data, const std::filesystem::path& state, Game_Server& game);

	// The path is what follows "/forms/".
	Answer Post(std::string_view path, const Request& request);

private:
	using Handler = json::object (Form_Server::*)(const json::object& form);
	static const std::map<std::string_view, Handler> handlers;

	json::object GetPersonalizedMessages(const json::object& form);
	json::object ConsumeMessages(const json::object& form);
	json::object RecommendBooks(const json::object& form);
	json::object ConsumePromoCode(const json::object& form);
	Account Sender(const json::object& form) const;

	Edited_File<json::array> messages;
	Edited_File<json::object> recommendedBooks;
	Edited_File<json::object> supportCodes;
	// The used codes, each with the id of the request that used it.
	State_File usedCodes;
	Game_Server& game;
};
