/*
 * Draws a coupon's state and animates the coupon in the window of a purchase. Print() puts
 * everything back with Rest(), remembers how to find the icon, and lets the coupon slide out;
 * FlyToIcon() waits for that and then sends it to the icon. The flight leaves the coupon under
 * another parent and the window's parts transparent, so Rest() has to run before the window is
 * shown again.
 */
#include "shop/coupon_views.h"

#include "platform/data/text.h"
#include "ui/window/window.h"

static const Component_Class<Icon_UI_Sale_Book_Price_Coupon> icon;
static const Component_Class<Animation_Coupon> animation;

namespace
{
// In seconds. The window appears before the coupon does.
constexpr double appear_time = 0.4;
constexpr double print_time = 1;
constexpr double collection_time = 0.5;
constexpr double flight_time = 1;
constexpr float jump_height = 250;
}

void Icon_UI_Sale_Book_Price_Coupon::Parts(View_Parts& parts)
{
	parts("discount", discount);
	parts("bought", bought);
	parts("activated", activated);
	parts("halloween", halloween);
}

void Icon_UI_Sale_Book_Price_Coupon::SetState(const Coupon_Generic& coupon) const
{
	// This kind has its own flag for being bought; the others count as bought once they have a
	// date.
	const auto* sold = dynamic_cast<const Coupon_Sale_Book_Price*>(&coupon);
	discount.SetText(Format("−{0}%", coupon.discount));
	const bool isBought = sold ? sold->isBought : coupon.boughtDate != Date();
	bought.SetActive(isBought && coupon.IsRedeemable());
	activated.SetActive(!coupon.IsRedeemable());
	halloween.SetActive(coupon.couponType() == CouponType::Halloween);
}

void Animation_Coupon::Parts(View_Parts& parts)
{
	parts("coupon", coupon);
	parts.Optional("slot", slot);
}

Node Animation_Coupon::GetWindow() const
{
	return GetNode().GetUp<UIWindow>(true)->GetNode();
}

void Animation_Coupon::Rest()
{
	printing.Kill();
	KillTweens(coupon);
	// Without this function Fly() has no target and calls back at once.
	icon = {};
	for (const Node& part : GetWindow().Children())
		part.SetAlpha(1);
	// The parent comes first, because the place is relative to it.
	coupon.SetParent(slot ? slot : GetNode());
	coupon.SetAnchoredPosition(place);
	coupon.SetScale(1);
	coupon.SetAlpha(1);
}

void Animation_Coupon::Print(Find_Icon newIcon)
{
	Rest();
	icon = std::move(newIcon);
	if (!slot)
		return;
	// Starts higher by the height of the slot: with a slot of 200 and a place at 0, the coupon
	// moves from 200 down to 0.
	coupon.SetAnchoredPosition({place.x, place.y + slot.Size().y});
	printing = MoveTo(coupon, place, print_time).SetEase(Ease::out_cubic).Delay(appear_time);
}

void Animation_Coupon::FlyToIcon(std::function<void()> onArrived)
{
	// The player may take the coupon while it is still coming out. The flight then waits, or two
	// tweens would move it at once.
	if (printing.IsPlaying())
		printing.OnComplete([this, onArrived = std::move(onArrived)] { Fly(onArrived); });
	else
		Fly(onArrived);
}

void Animation_Coupon::Fly(const std::function<void()>& onArrived) const
{
	const Node target = icon ? icon() : Node();
	if (!target)
		return onArrived();
	const Node window = GetWindow();
	const Vec2 size = coupon.Size();
	// Everything else in the window fades out first.
	coupon.SetParent(window, true);
	for (const Node& part : window.Children())
		if (part != coupon)
			FadeTo(part, 0, collection_time);
	const auto corners = target.WorldCorners();
	// The coupon flies to the middle between two corners of the icon and shrinks to its width on
	// the way: a coupon 200 wide and an icon 50 wide give a scale of 0.25.
	Sequence(coupon)
		.AppendWait(collection_time)
		.Append(JumpTo(coupon, Mix(corners[0], corners[2], 0.5f), jump_height, flight_time))
		.Join(ScaleTo(coupon, target.Size().x / size.x, flight_time))
		.AppendCall([target, onArrived, coupon = coupon] {
			// Works on copies of the nodes and the callback, so it doesn't need this component.
			coupon.SetAlpha(0);
			PunchScale(target, {0.2f, 0.2f}, 0.4, 4);
			onArrived();
		});
}
