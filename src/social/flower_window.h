#pragma once

#include "books/loaded_books.h"
#include "social/flower_givers.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// The flowers of one book: how many, its place among the books, its greatest admirers, and the ways to give more.

class Mediator_UI_Flower_Reward_Window;

class Window_UI_Flower_Reward : public Window_View<Window_UI_Flower_Reward, Mediator_UI_Flower_Reward_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Image cover;
	Text BookName;
	Text BookFlowersAmount;
	Text BookRankingInfo;
	Text BookUpRankingDesc;
	Ref<Flowers_Ranking_Items> ranking_Items;
	Ref<Currency_Chip> FlowersCurrentAmount;
	Node ShopTipsPanel;
	// Adverts watched for flowers today.
	Slider AdSlider;
	Text AdBarSliderText;
	Node BtnFlowersAd;
	Node BtnFlowersGrayAd;
};

class Mediator_UI_Flower_Reward_Window
	: public Window_Mediator<Mediator_UI_Flower_Reward_Window, Window_UI_Flower_Reward>
{
public:
	static constexpr char Name[] = "Mediator_UI_Flower_Reward_Window";
	static constexpr Window_Source source{"Window_UI_Flower_Reward"};
	// Per day.
	static constexpr int MaxNumberOfViews = 30;
	Mediator_UI_Flower_Reward_Window(Window_UI_Flower_Reward& window, Facade& facade);

	void Show(const Lobby_Book& bookData);
	const Lobby_Book& GetBook() const { return _book; }
	void SetFlowersAdNumberViews() const;
	void SetShopWindow() const;

private:
	void SetBookInfo() const;
	void SetRanking() const;
	void SetWatchAdInfo() const;

	Lobby_Book _book;
};

// What flowers are for.
class Mediator_UI_Flower_Rule_Window;

class Window_UI_Flower_Rule : public Window_View<Window_UI_Flower_Rule, Mediator_UI_Flower_Rule_Window>
{};

class Mediator_UI_Flower_Rule_Window : public Window_Mediator<Mediator_UI_Flower_Rule_Window, Window_UI_Flower_Rule>
{
public:
	static constexpr char Name[] = "Mediator_UI_Flower_Rule_Window";
	static constexpr Window_Source source{"Window_UI_Flower_Rule"};
	using Window_Mediator::Window_Mediator;
	void Show() { Open(); }
};

// How the books are ranked.
class Mediator_UI_Flower_RankRule_Window;

class Window_UI_Flower_RankRule : public Window_View<Window_UI_Flower_RankRule, Mediator_UI_Flower_RankRule_Window>
{};

class Mediator_UI_Flower_RankRule_Window
	: public Window_Mediator<Mediator_UI_Flower_RankRule_Window, Window_UI_Flower_RankRule>
{
public:
	static constexpr char Name[] = "Mediator_UI_Flower_RankRule_Window";
	static constexpr Window_Source source{"Window_UI_Flower_RankRule"};
	using Window_Mediator::Window_Mediator;
	void Show() { Open(); }
};

// Shows a waiting message while rankings are being loaded, but only for a few seconds: later ones appear in the window
// when they arrive.
Task<> WaitForRankings(std::vector<Any_Task> rankings, Facade& facade);
