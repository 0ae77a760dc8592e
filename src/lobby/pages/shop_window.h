#pragma once

#include "lobby/pages/tab_window.h"
#include "shop/pack_card.h"
#include "shop/shop_shelf.h"
#include "wallet/top_menu.h"

// A section of the shop's page to which other places can lead.
class Shop_Section : public Component
{
public:
	void Parts(View_Parts& parts) override { parts.Value("shopItemType", shopItemType); }

	int shopItemType = 0;
};

class Shop_Entry_Button : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Shop_Entry& entry) const;

private:
	Button button;
	Image picture;
	Text title;
	Ref<Countdown> countdown;
	Node fresh;
	Node news;
};

class Mediator_UI_Shop_Window;

class Window_UI_Shop : public Mediated_View<Window_UI_Shop, Mediator_UI_Shop_Window>
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;
	void Enabled() override;

	void ShowGoods() const { goodsToggle.SetOn(true); }
	bool ShowsGoods() const { return goodsToggle.IsOn(); }
	Ref<Pack_Card> FindPack(std::string_view sku) const;
	void ShowEntries(const std::vector<Shop_Entry>& entries);
	// Does nothing for a section that isn't there.
	void ScrollTo(ShopItemType section);
	void ScrollTo(const Node& item) const;

	std::vector<Ref<Pack_Card>> packs;
	std::map<Shop_Place, Ref<Shop_Shelf>> shelves;
	Node packSections;
	// In place of the packs while the store doesn't answer.
	Node noStore;

private:
	Task<> TurnCarousel();

	Toggle goodsToggle;
	Toggle eventToggle;
	Ref<Scroll_View> goods;
	std::vector<Ref<Shop_Section>> sections;
	Ref<Carousel> carousel;
	bool isCarouselTouched = false;
	Node entryList;
	Template entryTemplate;
	std::map<std::string, Ref<Shop_Entry_Button>> entryButtons;
	// What the bars at the top cover.
	float topBgHeight = 0;
};

class Mediator_UI_Shop_Window : public Tab_Window<Mediator_UI_Shop_Window, Window_UI_Shop>, public Selling_Window
{
public:
	static constexpr char Name[] = "Mediator_UI_Shop_Window";
	static constexpr Window_Source source{"UIShopV2"};
	static constexpr NavigationTab tab = NavigationTab::Shop;
	static constexpr Topic<> StoreOpened{"StoreOpened"};
	static constexpr Topic<> StoreClosed{"StoreClosed"};
	// The shop has slid in.
	static constexpr Topic<> AnalyticsStoreOpened{"AnalyticsStoreOpened"};
	using Tab_Window::Tab_Window;

	// When it is open already, it only goes to the section.
	void Show(std::string_view openedFrom, ShopItemType section);
	const std::string& GetStoreOpenedSource() const { return storeOpenedSource; }
	bool ContainsProduct(std::string_view sku) const { return bool(window->FindPack(sku)); }
	// Marks the pack and brings it into sight.
	void FocusProduct(std::string_view sku) const;
	// The player has opened the second page, that of the events.
	void OnEventsShown();

	void Renew() override { Refresh(); }
	void OpenTab() override;
	void CloseTab() override;

private:
	void Refresh() override;
	void Appear() override;
	void Disappear() override;
	void RefreshPacks() const;
	void SetStandsStill(bool standsStill) const;

	static constexpr char regular_source[] = "shop";
	std::string storeOpenedSource = regular_source;
	bool hasSeenEvents = false;
	ShopItemType wantedSection = ShopItemType::None;
};
