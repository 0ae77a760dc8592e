#pragma once

#include "game_server.h"

// Answers the requests that come as forms: messages to one player, and the books that are recommended to him. Who asks
// is told by the token of his session, in "braskToken".
class Form_Server
{
public:
	Form_Server(const std::filesystem::path& data, Game_Server& game);

	// The path is what follows "/forms/".
	Answer Post(std::string_view path, const Request& request);

private:
	using Form = std::map<std::string, std::string>;
	using Handler = json::object (Form_Server::*)(const Account& account, const Form& form);
	static const std::map<std::string_view, Handler> handlers;

	json::object GetPersonalizedMessages(const Account& account, const Form& form);
	json::object ConsumeMessages(const Account& account, const Form& form);
	json::object RecommendBooks(const Account& account, const Form& form);

	Edited_File<json::array> messages;
	Edited_File<json::object> recommendedBooks;
	Game_Server& game;
};
