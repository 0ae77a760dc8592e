#pragma once

#include "broadcasts/broadcast_reader.h"
#include "platform/data/date.h"
#include "shop/shop_places.h"
#include "ui/widgets/countdown.h"
#include "ui/window/window.h"
#include "wallet/top_menu.h"

enum class Sale3xType
{
	sept20 = 1
};

// Once in a while, some packs of diamonds hold three times as many. The makers say when, and for how long.
class Proxy_Sale_3_x : public Proxy, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Sale_3_x";
	explicit Proxy_Sale_3_x(Facade& facade) : Proxy(Name, facade) {}

	struct Product
	{
		std::string sku;
		// What the ordinary pack with the same price holds.
		int usualDiamonds = 0;
	};
	static const std::vector<Product>& GetProducts();

	// Takes the first sale that is running now. One that starts later is noticed at the next start of the game.
	void ReadBroadcasts() override;
	bool IsAnySaleStillActive() const;
	// True when a sale is running and the store has a price for one of its packs.
	bool IsForSale() const;
	Date GetEnd() const { return end; }
	// True when there is a sale that the player hasn't seen in this run.
	bool IsNewToPlayer() const { return !wasSeen && IsForSale(); }
	void SetSeen() { wasSeen = true; }

private:
	Date end;
	bool wasSeen = false;
};

// Sent when the player sees the packs.
struct Builder_Sale_3_x_Event
{
	static constexpr Topic<Builder_Sale_3_x_Event> Shown{"AnalyticsOffer3xShown"};

	Sale3xType SaleType = Sale3xType::sept20;
	// "icon", or "popup" when it has opened by itself.
	std::string OpenSource;
};

class Product_UI_Sale_3_x : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Proxy_Sale_3_x::Product& product, const std::string& purchaseSource) const;

private:
	Text quantityTextNew;
	Text quantityTextOld;
	Text priceText;
};

class Mediator_UI_Sale_3_x_September_20_Window;

class Window_UI_Sale_3_x_September_20
	: public Window_View<Window_UI_Sale_3_x_September_20, Mediator_UI_Sale_3_x_September_20_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Countdown> countdown;
	std::vector<Ref<Product_UI_Sale_3_x>> products;
};

class Mediator_UI_Sale_3_x_September_20_Window
	: public Window_Mediator<Mediator_UI_Sale_3_x_September_20_Window, Window_UI_Sale_3_x_September_20>,
	  public Selling_Window
{
public:
	static constexpr char Name[] = "Mediator_UI_Sale_3_x_September_20_Window";
	static constexpr Window_Source source{"Window_UI_Sale_3_x_September_20"};
	using Window_Mediator::Window_Mediator;

	void Show(std::string_view openSource = "icon");
	// Opens without a tap of the player. When the window is closed, it calls newOthers, which shows whatever else there
	// is.
	void ShowBefore(std::function<void()> newOthers);
	void Renew() override;
	void Close(std::function<void()> onComplete) override;

private:
	Builder_Sale_3_x_Event event;
	std::function<void()> others;
};
