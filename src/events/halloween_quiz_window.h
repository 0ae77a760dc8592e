#pragma once

#include "platform/scene/figure.h"
#include "ui/window/screen_window.h"

// One answer of the quiz. Once it is chosen, it shows whether it was right.
class Answer_Halloween_Quiz : public Component
{
public:
	enum class State
	{
		Default,
		Right,
		Wrong,
		Buy
	};

	void Parts(View_Parts& parts) override;
	void Show(std::string_view words, State state) const;
	// Replaces the answer's text with the pumpkin's comment.
	void Judge(std::string_view words, bool isRight) const { Show(words, isRight ? State::Right : State::Wrong); }

	Node animatedContainer;

private:
	// By their states.
	std::vector<Node> looks;
	std::vector<Text> texts;
};

class Mediator_UI_Halloween_Quiz_Window;

class Window_UI_Halloween_Quiz : public Window_View<Window_UI_Halloween_Quiz, Mediator_UI_Halloween_Quiz_Window>
{
public:
	void Parts(View_Parts& parts) override;

	// All that belongs to the questions.
	Node root;
	Node pumpkinGroup;
	Figure pumpkin;
	Text npcNameText;
	Text questionTitleText;
	Node questionGroup;
	Text questionText;
	std::vector<Ref<Answer_Halloween_Quiz>> answers;
};

// The questions, one after the other, then the coupon. Whoever doesn't want it is asked once more.
class Mediator_UI_Halloween_Quiz_Window
	: public Screen_Mediator<Mediator_UI_Halloween_Quiz_Window, Window_UI_Halloween_Quiz>
{
public:
	static constexpr char Name[] = "Mediator_UI_Halloween_Quiz_Window";
	static constexpr Window_Source source{"Window_UI_Halloween_Quiz"};
	Mediator_UI_Halloween_Quiz_Window(Window_UI_Halloween_Quiz& window, Facade& facade);

	void Show();
	void Renew() override;
	void Close(std::function<void()> onComplete) override;
	void OnAnswer(const Node& answer);

private:
	enum class Phase
	{
		asks,
		judges,
		offers,
		asks_again
	};

	std::vector<Node> Everything() const;
	void ShowQuestion();
	void ShowAnswers(const std::vector<std::pair<std::string, Answer_Halloween_Quiz::State>>& answers) const;
	Task<> Judge(std::size_t place);
	void OfferCoupon();
	void AskAgain();
	void ShowLastAnswers() const;
	Task<> PlayMusic() const;

	Phase phase = Phase::asks;
};
