/*
 * Rolls a number upwards with two texts that trade places after each step. AddingNumber awaits one
 * Scrolling per step, and PutAtRest brings both texts back to the places noted in Created. Killing
 * the tweens there also ends a count that is still awaiting them.
 */
#include "ui/widgets/number_scrolling.h"

#include "platform/scene/tween.h"
#include "platform/scene/view.h"

namespace
{
const Component_Class<NumberScrolling> registered;

constexpr double roll = 0.25;
}

void NumberScrolling::Parts(View_Parts& parts)
{
	parts("bottomNumber", _bottom);
	parts("upNumber", _up);
}

void NumberScrolling::Created()
{
	bottomPos = _bottom.AnchoredPosition();
	upPos = _up.AnchoredPosition();
	PutAtRest();
}

void NumberScrolling::PutAtRest() const
{
	for (const Text& number : {_bottom, _up})
		KillTweens(number);
	_bottom.SetAnchoredPosition(bottomPos);
	_bottom.SetAlpha(1);
	_up.SetAnchoredPosition(upPos);
	_up.SetAlpha(0);
}

void NumberScrolling::SetShowNum(int num)
{
	showNum = num;
	PutAtRest();
	_bottom.SetText(std::to_string(num));
}

Task<> NumberScrolling::AddingNumber(int nowNum, int targetNum)
{
	SetShowNum(nowNum);
	// Set after SetShowNum, which has just stored the start value; Disabled shows this one.
	showNum = targetNum;
	// From 3 to 5 this rolls twice. A target that isn't above the start rolls nothing and is shown
	// directly.
	for (int i = nowNum; i < targetNum; ++i)
		if (!co_await Scrolling(i, i + 1))
			co_return;
	SetShowNum(targetNum);
}

Task<bool> NumberScrolling::Scrolling(int nowNum, int targetNum)
{
	_bottom.SetText(std::to_string(nowNum));
	_up.SetText(std::to_string(targetNum));
	MoveYTo(_up, bottomPos.y, roll);
	FadeTo(Node(_up), 1, roll);
	if (!co_await FadeTo(Node(_bottom), 0, roll).Ended())
		co_return false;
	std::swap(_bottom, _up);
	PutAtRest();
	co_return true;
}
