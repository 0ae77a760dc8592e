#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "shop/coupons.h"

// A coupon as it is drawn, wherever the player sees one: the type Coupon of the views.
class Icon_UI_Sale_Book_Price_Coupon : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void SetState(const Coupon_Generic& coupon) const;

private:
	Text discount;
	// With a seal it is the player's, green it is in use.
	Node bought;
	Node activated;
	Node halloween;
};

// In the window of a purchase: the coupon comes out of the till, and when the player has taken it, it flies to its icon
// at the edge of the lobby. The view calls it "couponAnimation". Whoever fills the view says how to find it:
//	Ref<Animation_Coupon> printed;
//	view("couponAnimation", printed);
//	printed->Print([] { return FindPromotionIcon(icon_id); });
class Animation_Coupon : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override { place = coupon.AnchoredPosition(); }

	using Find_Icon = std::function<Node()>;
	void Print(Find_Icon newIcon);
	// After a purchase that came to nothing.
	void Rest();
	// At once when the icon isn't on the screen.
	void FlyToIcon(std::function<void()> onArrived);

private:
	Node GetWindow() const;
	void Fly(const std::function<void()>& onArrived) const;

	Node coupon;
	// It cuts off what is still in the till. Without it, the coupon just lies there.
	Node slot;
	// Where it rests.
	Vec2 place;
	Find_Icon icon;
	Tween printing;
};
