#pragma once

#include "core/storage/storage_file.h"
#include "shop/shop_places.h"
#include "ui/widgets/countdown.h"
#include "ui/window/window.h"

struct Config_Sales_Promotion_Activity
{
	// In percent of the pack: 150 makes 100 diamonds 150.
	int discount = 0;
	// In hours.
	int duration = 72;
	// For how many purchases.
	int limitedNum = 2;
	int minHoursAfterRegistration = 48;

	static void Fields(auto&& field, auto& config)
	{
		field("discount", config.discount);
		field("duration", config.duration);
		field("limitedNum", config.limitedNum);
		field("minHoursAfterRegistration", config.minHoursAfterRegistration);
	}
};

struct VO_Sales_Promotion_Activity
{
	int configDiscount = 0;
	int configDuration = 0;
	int configLimitedNumber = 0;
	int minHoursAfterRegistration = 0;
	// The broadcasts that have started the promotion for each kind.
	std::string salesPromotionDiamondsId;
	std::string salesPromotionKeysId;
	std::string salesPromotionFlowersId;
	// Purchases that are left.
	int limitedNumber = 0;
	Stored_Date startDiamondsDate;
	Stored_Date startKeysDate;
	Stored_Date startFlowersDate;
	// The internalId of the last purchase that was counted. OnBought may be called again for it when the game was
	// killed meanwhile.
	int lastPurchase = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("configDiscount", record.configDiscount);
		field("configDuration", record.configDuration);
		field("configLimitedNumber", record.configLimitedNumber);
		field("minHoursAfterRegistration", record.minHoursAfterRegistration);
		field("salesPromotionDiamondsId", record.salesPromotionDiamondsId);
		field("salesPromotionKeysId", record.salesPromotionKeysId);
		field("salesPromotionFlowersId", record.salesPromotionFlowersId);
		field("limitedNumber", record.limitedNumber);
		field("_startDiamondsDateTicks", record.startDiamondsDate);
		field("_startKeysDateTicks", record.startKeysDate);
		field("_startFlowersDateTicks", record.startFlowersDate);
		field("lastPurchase", record.lastPurchase);
	}
};

// For some days after the player's first purchase, a limited number of ordinary packs hold more than they say. The
// promotions for diamonds and for keys start separately, each after the first purchase of its kind.
class Proxy_Sales_Promotion_Activity : public Proxy_Storage_File<VO_Sales_Promotion_Activity>
{
public:
	static constexpr char Name[] = "Proxy_Sales_Promotion_Activity";
	static constexpr Topic<> RefreshSalesPromotionDiscount{"RefreshSalesPromotionDiscount"};
	explicit Proxy_Sales_Promotion_Activity(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "spa"}) {}

	// Starts the promotion for diamonds or for keys if it is due.
	void SetConfigInfo();
	bool IsActiveDiamonds() const { return IsActive(data.startDiamondsDate); }
	bool IsActiveKeys() const { return IsActive(data.startKeysDate); }
	Date GetDiamondsEnd() const { return EndOf(data.startDiamondsDate); }
	Date GetKeysEnd() const { return EndOf(data.startKeysDate); }
	// In percent of the pack: 100 when it is as large as it says.
	int GetPercentFor(PurchasedProductType product) const;
	// How many percent a pack holds beyond what it says. None while no promotion is running.
	std::optional<int> GetPercentMore() const;
	void OnBought(const Executor_Purchase& purchase);

private:
	Date EndOf(const Date& start) const { return start + Hours(data.configDuration); }
	bool IsActive(const Date& start) const;
};

// In the shop, above the packs that hold more.
class Sales_Promotion_Sign : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Update() override;

private:
	// The ShopItemType of the packs.
	int shopItemType = 0;
	Node promotion;
	Text NumberText;
	Ref<Countdown> countdown;
};

class Mediator_Sales_Promotion_Activity;

class Window_UI_Sales_Promotion_Activity
	: public Window_View<Window_UI_Sales_Promotion_Activity, Mediator_Sales_Promotion_Activity>
{
public:
	void Parts(View_Parts& parts) override;

	Text discount;
	Node DiamondsIcon;
	Node AddIcon;
	Node KeysIcon;
	Node OnlyDiamonds;
	Node OnlyKeys;
	Node AllDiamondsKeys;
	Ref<Countdown> countdown;
};

class Mediator_Sales_Promotion_Activity
	: public Window_Mediator<Mediator_Sales_Promotion_Activity, Window_UI_Sales_Promotion_Activity>
{
public:
	static constexpr char Name[] = "Mediator_Sales_Promotion_Activity";
	static constexpr Window_Source source{"Window_UI_Sales_Promotion_Activity"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Renew() override;
	void OnOpenShop();
};
