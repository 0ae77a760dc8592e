#pragma once

#include "announced.h"
#include "core/config/remote_config.h"
#include "platform/data/text.h"
#include "platform/services/remote_config.h"
#include "shop/store_prices.h"
#include "wallet/product_catalogue.h"
#include "wallet_test.h"

// The wallet of somebody who opened the game on the 5th of March 2031, a store that sells the whole catalogue, and what
// the makers have on offer.
struct Offers_Test : Wallet_Test
{
	Offers_Test() { Start(); }
	void Start()
	{
		StartGame();
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Rec_Sys_Multiplier>(facade));
		std::vector<Store_Product> products;
		for (const Product_Store& product : Controller_Dravo::AllProducts())
			products.push_back({product.sku, Format("${0}", product.price), "USD"});
		facade.RegisterProxy(std::make_shared<Proxy_Bank_Items>(products, facade));
		facade.RegisterProxy(std::make_shared<Proxy_Firebase_Remote_Config>(facade));
		facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
		profile().data.firstOpenDate = profile().data.FormatDateTime(Date::Of(2031, 3, 5));
	}
	Proxy_Player_Playthrough_Progress& profile() { return Get<Proxy_Player_Playthrough_Progress>(facade); }
	// Replaces the model of the previous run, if there is one.
	template <typename Model>
	Model& Add()
	{
		facade.RemoveProxy(Model::Name);
		facade.RegisterProxy(std::make_shared<Model>(facade));
		return Get<Model>(facade);
	}
	// The player has paid this for something.
	void Pay(std::string_view sku)
	{
		wallet().data.paymentGroupBeforeTransaction = wallet().CalculateCurrentPaymentGroup();
		wallet().data.purchaseHistory.push_back({"", std::string(sku), Get<Proxy_Time_Server>(facade).GetUtcDateNow()});
	}
	void Wait(Time_Span time) { Advance(TotalSeconds(time)); }
};
