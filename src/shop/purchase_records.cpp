#include "shop/purchase_records.h"

#include "shop/product_catalogue.h"
#include "shop/store_prices.h"

std::string Executor_Purchase::GetSkuWithMultiplier(const Facade& facade) const
{
	if (isSuccessPurchase)
		return successPaymentSku;
	if (Controller_Dravo::GetProductType(originalSku) == Product_Store::Type::subscription)
		return originalSku;
	return Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnNewSku(originalSku);
}

float Executor_Purchase::GetRecSysMultiplier(const Facade& facade) const
{
	return isSuccessPurchase ? recSysMultiplier : Get<Proxy_Rec_Sys_Multiplier>(facade).Multiplier();
}
