#pragma once

#include "lobby/covers/covers_list.h"
#include "ui/window/window.h"

// A screen with all books of one group. It slides in over the lobby. The shelf's screen derives from these two classes
// as well.
template <typename View, typename Controller>
class Window_Books_Grid : public Window_View<View, Controller>
{
public:
	void Parts(View_Parts& parts) override
	{
		Window_View<View, Controller>::Parts(parts);
		parts("title", TitleNameText);
		parts("parentCoversTo", covers);
	}

	Text TitleNameText;
	Ref<Covers_List> covers;
};

template <typename Controller, typename View>
class Mediator_Books_Grid : public Window_Mediator<Controller, View>
{
public:
	using Window_Mediator<Controller, View>::Window_Mediator;

	// The lobby is seen again while the window still moves away.
	void Close(std::function<void()> onComplete) override
	{
		if (!std::exchange(isOpen, false))
			return;
		this->TellFullScreenHidden();
		this->LeaveStack();
		this->_window->closableWindow->SlideOut(std::move(onComplete));
	}

protected:
	void Open(std::string_view title, const Ref<Covers_List>& covers, std::vector<Lobby_Book> books)
	{
		Get<Proxy_Current_Closable_Window_Stack>(this->facade).AddWindowToStack(*this);
		isOpen = true;
		this->_window->closableWindow->SlideIn([this] { this->TellFullScreenShown(); });
		this->_window->MoveToFront();
		this->_window->TitleNameText.SetText(title);
		std::erase(books, nullptr);
		covers->ShowBooks(std::move(books));
	}

private:
	bool isOpen = false;
};

class Mediator_UI_Lobby_Books_Group_Window;

class Window_UI_Lobby_Books_Group
	: public Window_Books_Grid<Window_UI_Lobby_Books_Group, Mediator_UI_Lobby_Books_Group_Window>
{
public:
	void Parts(View_Parts& parts) override;

	// Shows the list that fits the group, and only that.
	const Ref<Covers_List>& ChooseCovers(std::string_view groupName) const;

	Image bookListImage;

private:
	// For the books that the player has begun: it shows how far he has read.
	Ref<Covers_List> continueCovers;
	// Shows the exclusive collection, one book below the other.
	Ref<Covers_List> exclusiveCovers;
};

class Mediator_UI_Lobby_Books_Group_Window
	: public Mediator_Books_Grid<Mediator_UI_Lobby_Books_Group_Window, Window_UI_Lobby_Books_Group>
{
public:
	static constexpr char Name[] = "Mediator_UI_Lobby_Books_Group_Window";
	static constexpr Window_Source source{"UILobbyBooksGroup"};
	using Mediator_Books_Grid::Mediator_Books_Grid;

	void Show(std::string_view groupName, std::vector<Lobby_Book> books);
};

// One line for a book that is free for a while.
class LimitedBookItem : public Template_Common_Book_Cover
{
public:
	void Parts(View_Parts& parts) override;

protected:
	void Fill(const VO_Lobby_Book_Data& ofBook) override;

private:
	Text BookName;
	Text BookLabel;
};

class Mediator_UI_Lobby_Books_GroupLimited_Window;

// The books that are free for a while, and for how much longer.
class Window_UI_Lobby_Books_GroupLimited
	: public Window_View<Window_UI_Lobby_Books_GroupLimited, Mediator_UI_Lobby_Books_GroupLimited_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node TipsPanel;
	Text TimerText;
	Node ItemParent;
	Template bookItem;
};

class Mediator_UI_Lobby_Books_GroupLimited_Window
	: public Window_Mediator<Mediator_UI_Lobby_Books_GroupLimited_Window, Window_UI_Lobby_Books_GroupLimited>
{
public:
	static constexpr char Name[] = "Mediator_UI_Lobby_Books_GroupLimited_Window";
	static constexpr Window_Source source{"UILobbyBooksGroupLimited"};
	using Window_Mediator::Window_Mediator;

	void Show(const std::vector<Lobby_Book>& books);
	void Renew() override;
	// Without an animation.
	void Close(std::function<void()> onComplete) override;
};
