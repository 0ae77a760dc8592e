#pragma once

#include "core/time/time_server.h"
#include "shop/after_purchase.h"
#include "shop/offer_card.h"
#include "ui/window/window.h"

// The window of one offer, whose view is an Offer_Card as well. It closes when there is no such offer any more.
//	class Mediator_UI_Lucky_Offer_Window : public Offer_Window<Mediator_UI_Lucky_Offer_Window, Window_UI_Lucky_Offer>
//	{
//	public:
//		static constexpr char Name[] = "Mediator_UI_Lucky_Offer_Window";
//		static constexpr Window_Source source{"Window_UI_Lucky_Offer"};
//		using Offer_Window::Offer_Window;
//
//	protected:
//		std::optional<Offer> FindOffer() const override { return Get<Proxy_Lucky_Offer>(facade).GetOffer(); }
//	};
template <typename Controller, typename View>
class Offer_Window : public Window_Mediator<Controller, View>
{
public:
	using Window_Mediator<Controller, View>::Window_Mediator;

	void Show()
	{
		const auto card = FindCard();
		if (!card)
			return;
		Card().Forget();
		this->Open();
		Shown(*card->offer);
	}
	void Renew() override
	{
		if (const auto card = FindCard())
		{
			if (Card().Show(*card))
				Fill(*card->offer);
			end = card->offer->end;
		}
		else if (end <= Get<Proxy_Time_Server>(this->facade).GetUtcDateNow())
			TimeIsUp();
		else
			this->Close({});
	}

protected:
	// None while there is nothing to sell.
	virtual std::optional<Offer> FindOffer() const { return std::nullopt; }
	// In place of it, for a window whose drawing or title differ by the offer.
	virtual std::optional<Shop_Card> FindCard() const
	{
		const auto offer = FindOffer();
		return offer ? std::optional(Shop_Card{.offer = offer}) : std::nullopt;
	}
	// What the view shows besides its card. Comes again when the offer is another one.
	virtual void Fill(const Offer&) {}
	// The player sees it: once each time that it opens.
	virtual void Shown(const Offer&) {}
	// For one that another window follows.
	virtual void TimeIsUp() { this->Close({}); }

private:
	Offer_Card& Card() const { return *this->_window->GetNode().template Get<Offer_Card>(); }

	Date end;
};
