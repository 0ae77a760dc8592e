#pragma once

#include "assets/localized_text.h"
#include "broadcasts/broadcast_reader.h"
#include "offers/offer_window.h"
#include "ui/effects/animated_effects.h"

// One novel of the festival, with its release date.
struct Config_Novel
{
	// The full id.
	std::string bookId;
	// In UTC, as in "15.07.2027 12:00:00".
	std::string releaseDateUtc;
	// releaseDateUtc as a date. When it can't be parsed, a date in the distant past.
	Stored_Date releaseDate;

	void AfterReading();
	static void Fields(auto&& field, auto& novel)
	{
		field("bookId", novel.bookId);
		field("releaseDateUtc", novel.releaseDateUtc);
		field("releaseDate", novel.releaseDate, not_stored);
	}
};

struct Config_Novel_Festival
{
	int discountOfferReward = 0;
	// In hours from the release of a novel, as is specialOfferDuration.
	float discountOfferDuration = 0;
	int specialOfferReward = 0;
	float specialOfferDuration = 0;
	// The earliest first.
	std::vector<Config_Novel> novelReleases;
	// Their codes.
	std::vector<std::string> languages;
	// In seconds, until the button of an offer shines.
	float animationStartDelay = 0;
	int bookPriceWithDiscount = 0;
	// The keys of texts that take the place of the usual ones.
	std::string promoHeader;
	std::string promoDescription;
	std::string infoHeader;
	std::string infoDescription;
	// The full ids of the books in the first window.
	std::vector<std::string> promoCovers;

	void AfterReading();
	static void Fields(auto&& field, auto& config)
	{
		field("discountOfferReward", config.discountOfferReward);
		field("discountOfferDuration", config.discountOfferDuration);
		field("specialOfferReward", config.specialOfferReward);
		field("specialOfferDuration", config.specialOfferDuration);
		field("novelReleases", config.novelReleases);
		field("languages", config.languages);
		field("animationStartDelay", config.animationStartDelay);
		field("bookPriceWithDiscount", config.bookPriceWithDiscount);
		field("promoHeader", config.promoHeader);
		field("promoDescription", config.promoDescription);
		field("infoHeader", config.infoHeader);
		field("infoDescription", config.infoDescription);
		field("promoCovers", config.promoCovers);
	}
};

struct VO_Novel_Festival
{
	// Of its broadcast.
	std::string id;
	Config_Novel_Festival config;
};

// New novels are released one after the other, a few days apart. A player who buys the discount pays less for all of
// them, and is then offered diamonds for each new one. His profile stores what he has bought: the ids of festivals, of
// novels and of the diamonds for a novel.
class Proxy_Novel_Festival : public Proxy, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Novel_Festival";
	static constexpr Topic<> AnalyticsNovelFestivalStarted{"AnalyticsNovelFestivalStarted"};
	static constexpr Topic<Config_Novel> AnalyticsFestivalDiscountBought{"AnalyticsFestivalDiscountBought"};
	static constexpr Topic<Config_Novel> AnalyticsFestivalSpecialOfferBought{"AnalyticsFestivalSpecialOfferBought"};
	explicit Proxy_Novel_Festival(Facade& facade) : Proxy(Name, facade) {}

	void ReadBroadcasts() override;

	// The one for the player's language. Null when there is none.
	const VO_Novel_Festival* GetNovelFestivalForCurrentLanguage() const;
	// The novel that was released last. Null before the first release, and when the festival is over.
	const Config_Novel* GetCurrentRelease() const;
	const Config_Novel* GetNextRelease() const;
	// Whether the player takes part. He has read two chapters by then.
	bool IsFestivalActive() const;
	bool IsFestivalStarted() const;
	void SetFestivalStarted();
	// Whether the lobby knows the novel already.
	bool IsFestivalBookLoaded() const;
	// The current novel's price in diamonds for a player with the discount: from the catalogue, or from the broadcast
	// while the lobby doesn't have the novel yet. 0 when there is no lower price or the player has bought the novel.
	int GetNovelPriceWithDiscount() const;

	bool IsFestivalDiscountBought() const;
	// Whether the player has bought the diamonds for the current novel.
	bool IsSpecialOfferBought() const;
	// What the festival is selling now: at most one of the two.
	std::optional<Offer> GetDiscountOffer() const;
	std::optional<Offer> GetSpecialOffer() const;
	bool HasOffer() const { return GetDiscountOffer() || GetSpecialOffer(); }
	void OnOfferBought(const Executor_Purchase& purchase);

private:
	std::string GetSpecialOfferId(const Config_Novel& novel) const;
	Date GetOfferEnd(const Config_Novel& novel) const;
	std::optional<Offer> MakeOffer(
		Executor_Purchase purchase, std::string_view sku, int diamonds, std::vector<std::string> promised) const;

	std::vector<VO_Novel_Festival> _novelFestivals;
};

// Opens the window that fits the moment. Nothing happens without a festival.
void OpenNovelFestival(Facade& facade);

// What the windows of offers and of the countdown have in common: the festival's texts and the cover of the current
// novel.
class Novel_Festival_Scene : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const Facade& facade);

private:
	Ref<Key_Localized_Text> header;
	Ref<Key_Localized_Text> description;
	Image cover;
	Ref<Animation_Action_Button> buttonAnimation;
};

class Mediator_UI_Novel_Promo_Window;

class Window_UI_Novel_Promo : public Window_View<Window_UI_Novel_Promo, Mediator_UI_Novel_Promo_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Key_Localized_Text> header;
	Ref<Key_Localized_Text> description;
	// From the back to the front.
	std::vector<Image> bookCovers;
	Ref<Animation_Action_Button> buttonAnimation;
};

// Tells the player that the festival begins.
class Mediator_UI_Novel_Promo_Window : public Window_Mediator<Mediator_UI_Novel_Promo_Window, Window_UI_Novel_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Novel_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Novel_Promo"};
	using Window_Mediator::Window_Mediator;

	void Show();
};

class Mediator_UI_Novel_Not_Purchased_Discount_Window;

class Window_UI_Novel_Not_Purchased_Discount
	: public Window_View<Window_UI_Novel_Not_Purchased_Discount, Mediator_UI_Novel_Not_Purchased_Discount_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text bookPriceWithDiscountText;
};

class Mediator_UI_Novel_Not_Purchased_Discount_Window
	: public Offer_Window<Mediator_UI_Novel_Not_Purchased_Discount_Window, Window_UI_Novel_Not_Purchased_Discount>
{
public:
	static constexpr char Name[] = "Mediator_UI_Novel_Not_Purchased_Discount_Window";
	static constexpr Window_Source source{"Window_UI_Novel_Not_Purchased_Discount"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Novel_Festival>(facade).GetDiscountOffer(); }
	void Fill(const Offer& offer) override;
	void TimeIsUp() override;
};

class Mediator_UI_Novel_Purchased_Discount_Window;

class Window_UI_Novel_Purchased_Discount
	: public Window_View<Window_UI_Novel_Purchased_Discount, Mediator_UI_Novel_Purchased_Discount_Window>
{};

class Mediator_UI_Novel_Purchased_Discount_Window
	: public Offer_Window<Mediator_UI_Novel_Purchased_Discount_Window, Window_UI_Novel_Purchased_Discount>
{
public:
	static constexpr char Name[] = "Mediator_UI_Novel_Purchased_Discount_Window";
	static constexpr Window_Source source{"Window_UI_Novel_Purchased_Discount"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Novel_Festival>(facade).GetSpecialOffer(); }
	void Fill(const Offer& offer) override;
	void TimeIsUp() override;
};

class Mediator_UI_Novel_Cooldown_Window;

class Window_UI_Novel_Cooldown : public Window_View<Window_UI_Novel_Cooldown, Mediator_UI_Novel_Cooldown_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Countdown> countdown;
};

// Counts down to the release of the next novel.
class Mediator_UI_Novel_Cooldown_Window
	: public Window_Mediator<Mediator_UI_Novel_Cooldown_Window, Window_UI_Novel_Cooldown>
{
public:
	static constexpr char Name[] = "Mediator_UI_Novel_Cooldown_Window";
	static constexpr Window_Source source{"Window_UI_Novel_Cooldown"};
	using Window_Mediator::Window_Mediator;

	void Show();
};

class Mediator_UI_Novel_Released_Window;

class Window_UI_Novel_Released : public Window_View<Window_UI_Novel_Released, Mediator_UI_Novel_Released_Window>
{
public:
	void Parts(View_Parts& parts) override;
};

// A novel has been released that the lobby will have only after it has been reloaded.
class Mediator_UI_Novel_Released_Window
	: public Window_Mediator<Mediator_UI_Novel_Released_Window, Window_UI_Novel_Released>
{
public:
	static constexpr char Name[] = "Mediator_UI_Novel_Released_Window";
	static constexpr Window_Source source{"Window_UI_Novel_Released"};
	using Window_Mediator::Window_Mediator;

	void Show() { Open(); }
};
