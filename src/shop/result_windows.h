#pragma once

#include "platform/scene/view.h"
#include "shop/coupon_views.h"
#include "shop/purchase_records.h"
#include "ui/widgets/pool_template.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// The windows behind shop/purchase_results.h and ShowGivenItems. Their mediators are named after their views.

enum class Result_State
{
	Success,
	Fail,
	// Given without a purchase.
	Free
};

class Mediator_UI_Purchase_Completed_Window;

// The window for a single thing. The view's parts "success" and "fail" are shown only in that state, and "given"
// whenever the player gets something.
class Window_UI_Purchase_Completed_Unique_Item : public UIWindow
{
public:
	void Parts(View_Parts& parts) override;
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override;
	void ShowState(Result_State state) const;

	Ref<Animation_Coupon> couponAnimation;

protected:
	std::shared_ptr<Mediator_UI_Purchase_Completed_Window> mediator;

private:
	std::vector<Node> success;
	std::vector<Node> fail;
	std::vector<Node> given;
};

class Mediator_UI_Purchase_Completed_Window
	: public View_Mediator<Window_UI_Purchase_Completed_Unique_Item, Mediator_UI_Window>
{
public:
	using View_Mediator::View_Mediator;

	// onClose runs once, however the window is closed.
	void Show(Result_State state, std::function<void()> onClose);
	void Close(std::function<void()> onComplete) override;
	bool CanCloseNow() const override { return !isMoving; }
	bool HasAnotherCloseButton() const override { return true; }
	void OnRemove() override;
	// For filling the parts that only this view has.
	View_Parts GetParts() const { return View_Parts(*window); }

protected:
	// Runs before the window fades out, and calls onLeft when it may.
	virtual void Leave(std::function<void()> onLeft);
	// Called when the player closes the window while it is still moving.
	virtual void Hurry() {}
	virtual void HasGone() {}

	bool isMoving = false;

private:
	std::function<void()> _onClose;
};

// Null when it can't be loaded, which is logged.
Mediator_UI_Purchase_Completed_Window* LoadResultWindow(const char* view, Facade& facade);

// The window for a list of things. When it closes, they fly to counters of its own, which replace the top menu
// meanwhile.
class Items_UI_Purchase_Completed_Window_With : public Window_UI_Purchase_Completed_Unique_Item
{
public:
	void Parts(View_Parts& parts) override;
	std::shared_ptr<Mediator> GetMediator(Facade& facade) override;

	Node verticalLayout;
	Template itemTemplate;
	// Holds the flying icons, above everything else.
	Node flight;
	// Under the counters.
	Node topVeil;
	Template flyingIcon;
	Ref<Counter_Top_Menu> diamonds;
	Ref<Counter_Top_Menu> keys;
	Ref<Counter_Top_Menu> flowers;
	Ref<Counter_Top_Menu> tickets;
	Ref<Counter_Top_Menu> hourPasses;
};

class Mediator_UI_Purchase_Completed_With_Items_Window : public Mediator_UI_Purchase_Completed_Window
{
public:
	static constexpr int SupportedElementsNum = 6;
	Mediator_UI_Purchase_Completed_With_Items_Window(
		std::string name, Items_UI_Purchase_Completed_Window_With& view, Facade& facade);

	// Without items, or with more than SupportedElementsNum, an error is logged and nothing is shown.
	void ShowWithItems(const std::vector<VO_Purchase_Item>& items, Result_State state, std::function<void()> onClose);
	bool CanCloseNow() const override { return Mediator_UI_Purchase_Completed_Window::CanCloseNow() || sequence; }

protected:
	void Leave(std::function<void()> onLeft) override;
	void Hurry() override { sequence.Complete(); }
	void HasGone() override;

private:
	struct Row
	{
		VO_Purchase_Item item;
		Ref<Reward_Row> row;
	};
	struct Count
	{
		Ref<Counter_Top_Menu> counter;
		int added = 0;
		int end = 0;
	};

	Ref<Counter_Top_Menu> CounterOf(VO_Purchase_Item::Type type) const;
	void PrepareCounters();
	// The top menu is invisible while the receipt has its own counters in the same place.
	void ShowBar(bool isShown) const;
	void Fly(const Row& row);
	void FlyOne(const Image& icon, const Ref<Counter_Top_Menu>& counter, float part);
	void CountUp(const Count& count);

	const Ref<Items_UI_Purchase_Completed_Window_With> view;
	std::vector<Row> rows;
	std::vector<Count> counts;
	Pool_Template<Image> icons;
	Sequence sequence;
	bool isFailed = false;
};
