#pragma once

#include "core/facade.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/services/nakama_socket.h"
#include "ui/window/window.h"

// When somebody gives a book a hundred flowers or more at once, all players see a line that glides over the screen.

struct VO_Rewarded_Book_Notification_Data
{
	std::string userId;
	std::string bookId;
	int amount = 0;
	// What the giver lets others see of himself, as JSON.
	std::string metadata;

	static void Fields(auto&& field, auto& gift)
	{
		field("userId", gift.userId);
		field("bookId", gift.bookId);
		field("amount", gift.amount);
		field("metadata", gift.metadata);
	}
};

class Mediator_UI_Flower_Notice_Window;

class Window_UI_Flower_Notice : public Window_View<Window_UI_Flower_Notice, Mediator_UI_Flower_Notice_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Init(Facade& facade) override;

	Text NoticeInfo;
	Node InfoText;
	// Shown for very many flowers.
	Node SpineMode;
};

// Lies over all windows, but is not on the window stack, and takes no touches. The notice of an achievement appears in
// the same place at the top of the screen: this one waits until it is gone.
class Mediator_UI_Flower_Notice_Window
	: public Window_Mediator<Mediator_UI_Flower_Notice_Window, Window_UI_Flower_Notice>
{
public:
	static constexpr char Name[] = "Mediator_UI_Flower_Notice_Window";
	static constexpr Window_Source source{"Window_UI_Flower_Notice", Window_Place::canvas};
	static constexpr int least_amount = 100;
	Mediator_UI_Flower_Notice_Window(Window_UI_Flower_Notice& window, Facade& facade);

	// A later notice replaces the current one. For a book that this lobby does not have, none is shown.
	void Show(const std::string& userId, const std::string& bookId, int amount);
	void Close(std::function<void()>) override {}

private:
	Sequence glide;
	std::function<void()> waiting;
};

class Command_Show_RewardedBook_Notification : public Command<VO_Rewarded_Book_Notification_Data>
{
public:
	static constexpr Topic<VO_Rewarded_Book_Notification_Data> ShowRewardedBook{
		"Command_Show_RewardedBook_Notification"};
	explicit Command_Show_RewardedBook_Notification(Facade& facade) : Command(ShowRewardedBook, facade) {}
	void Execute(const VO_Rewarded_Book_Notification_Data& gift) override;
};

// Listens to the game server for as long as the game runs.
class Mediator_Nakama_Chat : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Nakama_Chat";
	explicit Mediator_Nakama_Chat(Facade& facade) : Mediator(Name, facade) {}

	// To be called when the player has logged in. Keeps an existing connection, unless it belongs to another player.
	void Initialize();

private:
	// Tries again after a pause, which grows to a minute while the server is away.
	Task<> Listen();
	void OnNakamaNotification(const nakama::Notification& notification) const;

	bool isListening = false;
	std::string userId;
	std::unique_ptr<nakama::Socket> _chat;
	Completion<> closed;
};
