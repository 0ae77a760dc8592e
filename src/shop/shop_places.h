#pragma once

#include "core/facade.h"
#include "shop/offer.h"
#include "shop/shop_item_type.h"

// What other features have in the shop: cards that sell something, and entries that lead to a window. They stand beside
// their feature. The shop asks when it opens and each second, so nobody adds or removes anything.

// The player wants to see the shop.
struct Shop_Visit
{
	static constexpr Topic<Shop_Visit> Begins{"Shop_Visit.Begins"};

	std::string source;
	ShopItemType section = ShopItemType::None;
};

// There while the shop is open: the story waits for so long.
class Proxy_Shop_Opened_Meta : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Shop_Opened_Meta";
	explicit Proxy_Shop_Opened_Meta(Facade& facade) : Proxy(Name, facade) {}
};

// From the lobby as from a chapter, at a section if one is wanted. The source is the place from where the player comes,
// as reports know it.
void OpenShop(Facade& facade, std::string_view source, ShopItemType section = ShopItemType::None);

enum class Shop_Place
{
	Carousel,
	AbovePacks,
	// Below the packs.
	Foot,
	// A row below these, for what costs nothing.
	Free,
	// On the second page, above its entries.
	Events
};

// Something on offer as one card of several:
//	const Shop_Cards card([](Facade& facade) -> std::vector<Shop_Card> {
//		return {{.id = "lucky_offer",
//			.offer = Get<Proxy_Lucky_Offer>(facade).GetOffer(),
//			.picture = "offers/cat",
//			.title = "#lucky_offer_title"}};
//	});
struct Shop_Card
{
	std::string id = {};
	Shop_Place place = Shop_Place::AbovePacks;
	// The smaller, the further in front.
	int priority = 0;
	// For those who open the shop at this card.
	ShopItemType section = ShopItemType::None;
	// While there is nothing to sell, there is no card, unless it has a view of its own.
	std::optional<Offer> offer = {};
	// The player has it already: the card stays, with a tick, and sells nothing.
	bool isBought = false;
	// On the usual card: a drawing, the key of a text, and what else there is to say.
	std::string picture = {};
	std::string title = {};
	std::string remark = {};
	// A view of the feature in place of the usual card, also an Offer_Card. What else is on it, its own class fills,
	// each time when it is Enabled.
	std::string view = {};
	// What its openButton does, for a card that leads to a window. It is told from where.
	std::function<void(OfferWindow place)> open = {};
};

class Shop_Cards
{
public:
	using Find = std::vector<Shop_Card> (*)(Facade& facade);
	explicit Shop_Cards(Find find);

	// Those that have something to show, of one place and in their order.
	static std::vector<Shop_Card> At(Shop_Place place, Facade& facade);
	static bool IsShown(const Shop_Card& card) { return card.offer || !card.view.empty(); }
};

// A picture on the second page that leads to the window of a feature.
struct Shop_Entry
{
	// Its mark "new" is kept under it.
	std::string id = {};
	// A drawing, and the key of a text.
	std::string picture = {};
	std::string title = {};
	std::function<void()> open = {};
	// It counts down to this time.
	Date end = Date::Forever();
	// Something waits to be taken.
	bool hasNews = false;
	// The smaller, the further in front.
	int priority = 100;
};

class Shop_Entries
{
public:
	// None while there is nothing to open.
	using Find = std::optional<Shop_Entry> (*)(Facade& facade);
	explicit Shop_Entries(Find find);

	static std::vector<Shop_Entry> All(Facade& facade);

	// An entry is new until the player has seen it. A feature that has something new again says so.
	static bool IsNew(std::string_view id);
	static void SetNew(std::string_view id, bool isNew);
};
