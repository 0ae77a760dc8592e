#pragma once

#include "core/time/time_server.h"
#include "shop/after_purchase.h"
#include "shop/offer_card.h"
#include "ui/window/window.h"

// The window of one offer. Its view is an Offer_Card as well. The window closes when the offer is gone.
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
	// Returns none while there is nothing to sell.
	virtual std::optional<Offer> FindOffer() const { return std::nullopt; }
	// Overridden instead of FindOffer by a window whose picture or title depends on the offer.
	virtual std::optional<Shop_Card> FindCard() const
	{
		const auto offer = FindOffer();
		return offer ? std::optional(Shop_Card{.offer = offer}) : std::nullopt;
	}
	// Fills what the view shows besides its Offer_Card. Called again when the offer changes.
	virtual void Fill(const Offer&) {}
	// Called once each time the window opens.
	virtual void Shown(const Offer&) {}
	// Called when the offer has expired. Overridden by a window that opens another one then.
	virtual void TimeIsUp() { this->Close({}); }

private:
	Offer_Card& Card() const { return *this->_window->GetNode().template Get<Offer_Card>(); }

	Date end;
};
