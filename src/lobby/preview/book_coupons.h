#pragma once

#include "books/loaded_books.h"
#include "lobby/promotions/promotion.h"
#include "shop/coupon_views.h"

// The coupons that the player has, where he meets them: at the edge of the lobby, on covers and beside a book, for
// which he can use one.

// Explains a coupon that the player has, in the window of its kind. In the preview of a book he can use it there.
class Coupon_Info : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Coupon& newCoupon);

private:
	void Refresh() const;
	void Activate();

	Coupon coupon;
	Ref<Icon_UI_Sale_Book_Price_Coupon> icon;
	Text description;
	Node useButton;
	Node okButton;
};

template <typename Controller, typename View>
class Coupon_Window : public Window_Mediator<Controller, View>
{
public:
	using Window_Mediator<Controller, View>::Window_Mediator;

	void Show(const Coupon& coupon)
	{
		this->_window->GetNode().template Get<Coupon_Info>()->Show(coupon);
		this->Open();
	}
};

class Mediator_UI_Sale_Book_Price_Info_Window;

class Window_UI_Sale_Book_Price_Info
	: public Window_View<Window_UI_Sale_Book_Price_Info, Mediator_UI_Sale_Book_Price_Info_Window>
{};

class Mediator_UI_Sale_Book_Price_Info_Window
	: public Coupon_Window<Mediator_UI_Sale_Book_Price_Info_Window, Window_UI_Sale_Book_Price_Info>
{
public:
	static constexpr char Name[] = "Mediator_UI_Sale_Book_Price_Info_Window";
	static constexpr Window_Source source{"Window_UI_Sale_Book_Price_Info"};
	using Coupon_Window::Coupon_Window;
};

class Mediator_UI_Halloween_Coupon_Window;

class Window_UI_Halloween_Coupon : public Window_View<Window_UI_Halloween_Coupon, Mediator_UI_Halloween_Coupon_Window>
{};

class Mediator_UI_Halloween_Coupon_Window
	: public Coupon_Window<Mediator_UI_Halloween_Coupon_Window, Window_UI_Halloween_Coupon>
{
public:
	static constexpr char Name[] = "Mediator_UI_Halloween_Coupon_Window";
	static constexpr Window_Source source{"Window_UI_Halloween_Coupon"};
	using Coupon_Window::Coupon_Window;
};

// Puts the coupon's real discount into a text, which is written for 30%.
std::string GetCouponText(const Coupon_Generic& coupon, std::string_view key);
void OpenCouponInfo(const Coupon& coupon, Facade& facade);
// The coupon in the column of the lobby, and in the preview of a book. Whoever shows it says what a tap does.
std::string GetCouponIconId(const Coupon_Generic& coupon);
Promotion MakeCouponIcon(const Coupon& coupon, const Facade& facade);

// What the player can use for this book: nothing once it has a coupon or is read to its end, or while a pass makes it
// free. The best one first.
std::vector<Coupon> FindCouponsToUse(const VO_Lobby_Book_Data& book, const Facade& facade);
// Explains a coupon that the player can use for this book, if he hasn't seen it explained yet.
void ShowNewCoupon(const VO_Lobby_Book_Data& book, Facade& facade);

// On a cover: the coupon that the book has, or could have. A tap leads to the book, and there explains the coupon.
class Tag_Sale_Book_Price_Cover : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Lobby_Book& ofBook);

private:
	void OnClick() const;

	Lobby_Book book;
	Coupon coupon;
	Ref<Icon_UI_Sale_Book_Price_Coupon> icon;
};
