#pragma once

#include "game_test.h"
#include "lobby/pages/navigation_bar.h"
#include "ui/messages/message_panel.h"

// Opens the player's own page, and taps its controls by their names.
struct Player_Page_Test : Game_Test
{
	Player_Page_Test()
	{
		StartGameAndGoToLobby();
		OpenPage();
	}

	void OpenPage()
	{
		Advance(1);
		Get<Mediator_Navigation_Bar>(facade).OnTabChanged(NavigationTab::Settings);
		Advance(1);
	}
	void Tap(std::string_view name)
	{
		const Node control = Seen(name, scene);
		EXPECT_TRUE(control) << name;
		engine->Tap(control.ToWorld({}));
		Settle();
	}
	void GoBack()
	{
		engine->Type("\x1b");
		Settle();
	}
	// Waits for up to three requests, because one may follow from another.
	void Settle()
	{
		for (int call = 0; call < 3; ++call)
		{
			RunUntil([] { return http::CountOpenTransfers() == 0; });
			Advance(0.5);
		}
	}
	// Closes the message that the player sees, and returns its text.
	std::string Problem()
	{
		const std::string message = scene.GetDown<Panel_Common_Message>(true)->message.GetText();
		Get<Mediator_Common_Message_Panel>(facade).ClosePressed();
		Advance(1);
		return message;
	}
	std::string Says(std::string_view name) const
	{
		const Node node = Seen(name, scene);
		return node ? node.GetDown<Text>(true).GetText() : "";
	}
};
