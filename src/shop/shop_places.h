#pragma once

#include "core/facade.h"
#include "shop/offer.h"
#include "shop/shop_item_type.h"

// What other features have in the shop: cards that sell something, and entries that lead to a window. They are declared
// beside their feature. The shop asks for them when it opens and each second, so features never add or remove anything.

// The player wants to see the shop.
struct Shop_Visit
{
	static constexpr Topic<Shop_Visit> Begins{"Shop_Visit.Begins"};

	std::string source;
	ShopItemType section = ShopItemType::None;
};

// Registered while the shop is open. The story pauses meanwhile.
class Proxy_Shop_Opened_Meta : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Shop_Opened_Meta";
	explicit Proxy_Shop_Opened_Meta(Facade& facade) : Proxy(Name, facade) {}
};

// Opens the shop from the lobby or from a chapter, at a section if one is given. For the reports, source is the place
// that the player comes from.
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
	// Smaller numbers come first.
	int priority = 0;
	// OpenShop with this section opens the shop at this card.
	ShopItemType section = ShopItemType::None;
	// While there is nothing to sell, there is no card, unless it has a view of its own.
	std::optional<Offer> offer = {};
	// The player has it already: the card stays, with a tick, and sells nothing.
	bool isBought = false;
	// On the usual card: a drawing, the key of a text, and what else there is to say.
	std::string picture = {};
	std::string title = {};
	std::string remark = {};
	// A view of the feature in place of the usual card. It may be an Offer_Card too. Its own class fills whatever else
	// is on it, each time it is Enabled.
	std::string view = {};
	// What openButton does, for a card that leads to a window. place is where the card was shown.
	std::function<void(OfferWindow place)> open = {};
};

class Shop_Cards
{
public:
	using Find = std::vector<Shop_Card> (*)(Facade& facade);
	explicit Shop_Cards(Find find);

	// The cards of one place that have something to show, in their order.
	static std::vector<Shop_Card> At(Shop_Place place, Facade& facade);
	static bool IsShown(const Shop_Card& card) { return card.offer || !card.view.empty(); }
};

// A picture on the second page that leads to the window of a feature.
struct Shop_Entry
{
	// The mark "new" is stored under this id.
	std::string id = {};
	// A drawing, and the key of a text.
	std::string picture = {};
	std::string title = {};
	std::function<void()> open = {};
	// It counts down to this time.
	Date end = Date::Forever();
	// Something is waiting to be taken.
	bool hasNews = false;
	// Smaller numbers come first.
	int priority = 100;
};

class Shop_Entries
{
public:
	// None while there is nothing to open.
	using Find = std::optional<Shop_Entry> (*)(Facade& facade);
	explicit Shop_Entries(Find find);

	static std::vector<Shop_Entry> All(Facade& facade);

	// An entry is new until the player has seen it. A feature that has something new again calls SetNew.
	static bool IsNew(std::string_view id);
	static void SetNew(std::string_view id, bool isNew);
};
