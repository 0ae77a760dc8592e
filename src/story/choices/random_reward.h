#pragma once

#include "platform/scene/tween.h"
#include "reports/recommendations.h"
#include "story/reader/playback.h"
#include "ui/widgets/pool_template.h"
#include "ui/window/window.h"

class Mediator_Random_Reward_Animation_Window;

// A small gift in the middle of a chapter. It bursts out of the answer that brought it and flies to a counter, while
// the story goes on.
class Window_Random_Reward_Animation
	: public Mediated_View<Window_Random_Reward_Animation, Mediator_Random_Reward_Animation_Window>
{
public:
	// While it is true, no banner may cover it.
	bool isAnimationRunning = false;

	void Parts(View_Parts& parts) override;
	void Created() override;

	// From a place in the world, with the balance that the player had before.
	void ShowSomethingReceived(
		Currency currency, Vec2 origin, int quantity, int originalQuantity, std::function<void()> onAnimationCompleted);

private:
	Sequence Fly(int index, Vec2 offset, int newBalance);

	Template gift;
	Node gifts;
	Node panel;
	Image panelIcon;
	Text panelText;
	Node startPosition;
	Node intermediatePosition;
	Pool_Template<Image> _pool;
	std::vector<Sequence> _flights;
};

class Mediator_Random_Reward_Animation_Window : public View_Mediator<Window_Random_Reward_Animation>
{
public:
	static constexpr char Name[] = "Mediator_Random_Reward_Animation_Window";
	static constexpr Window_Source source{"UIRandomRewardWindow"};
	Mediator_Random_Reward_Animation_Window(Window_Random_Reward_Animation& view, Facade& facade)
		: View_Mediator(Name, view, facade)
	{}

	const Ref<Window_Random_Reward_Animation>& panel() const { return window; }
	void PutOnTopAndSetActive() const;
};

// Each gift of a book is given once, however often the chapter is read.
class Command_Random_Reward : public Story_Command<VO_Random_Reward_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Random_Reward_Cmd_Data& data) override;

private:
	void Give(const VO_Random_Reward_Cmd_Data& data) const;
	void Show(Currency currency, int quantity, int originalQuantity) const;
};
