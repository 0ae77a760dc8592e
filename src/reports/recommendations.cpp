/*
 * Keeps the names of offers, converts between currencies, their type names and resource types, and
 * checks what is reported about grants, payments and offers. NameOffer fills the table that
 * GetOfferName reads, and OfferAction builds its keys from those names. The checks log what is
 * undefined or out of order and don't throw.
 */
#include "reports/recommendations.h"

#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "platform/data/enum_name.h"
#include "reports/offer_names.h"

static const Made_At_Start<Command_Dravo_Recommendations_Add_Currency> addCurrency;
static const Made_At_Start<Command_Dravo_Recommendations_Consume_Currency> consumeCurrency;
static const Made_At_Start<Command_Dravo_Recommendations_Custom_Event> customEvent;
static const Made_At_Start<Proxy_Rec_Sys_Events> events;

namespace
{
std::map<OfferId, std::string>& OfferNames()
{
	// Built on the first call, so offers can be named while other static objects are still being
	// made.
	static std::map<OfferId, std::string> names;
	return names;
}

void CheckCurrency(Currency currency)
{
	if (currency == Currency::Undefined)
		Logger_Orvane::LogError("Currency is undefined", Proxy_Rec_Sys_Events::Name);
}
}

void NameOffer(OfferId offer, std::string name)
{
	// emplace leaves an existing entry alone. Naming an offer "A" twice is therefore harmless, but
	// naming it "B" afterwards throws.
	if (const auto other = OfferNames().emplace(offer, name).first; other->second != name)
		throw std::logic_error(Format("{0} has the number of {1}", name, other->second));
}

std::string GetOfferName(OfferId offer)
{
	const auto name = OfferNames().find(offer);
	return name == OfferNames().end() ? EnumName(offer) : name->second;
}

ResourceType GetCurrencyType(Currency currency)
{
	switch (currency)
	{
	case Currency::Keys:
		return ResourceType::Keys;
	case Currency::Token:
		return ResourceType::Token;
	case Currency::lifa_piao:
	case Currency::quantaofuzhuang_piao:
	case Currency::xuanze_piao:
		return ResourceType::Tickets;
	case Currency::Flowers:
		return ResourceType::Flowers;
	// Undefined also ends up here and counts as diamonds.
	default:
		return ResourceType::Diamonds;
	}
}

Currency ConverterType(std::string_view typeName)
{
	static const std::map<std::string_view, Currency> currencies = {
		{"Keys", Currency::Keys},
		{"Token", Currency::Token},
		{"lifa_piaos", Currency::xuanze_piao},
		{"quantaofuzhuang_piaos", Currency::xuanze_piao},
		{"xuanze_piaos", Currency::xuanze_piao},
		{"Flowers", Currency::Flowers},
	};
	const auto found = currencies.find(typeName);
	return found == currencies.end() ? Currency::Diamonds : found->second;
}

void Command_Dravo_Recommendations_Add_Currency::Execute(const VO_Dravo_Recommendations_Add_Currency& grant)
{
	if (grant.objectId == AddCurrencyObjectId::Undefined)
		Logger_Orvane::LogError("AddCurrencyObjectId is undefined", Proxy_Rec_Sys_Events::Name);
	// An ignored grant may come without a currency.
	if (grant.objectId != AddCurrencyObjectId::Ignored)
		CheckCurrency(grant.currency);
}

void Command_Dravo_Recommendations_Consume_Currency::Execute(const VO_Dravo_Recommendations_Consume_Currency& payment)
{
	// Returns at once, so a payment logs one error at most, while a grant can log two.
	if (payment.objectId == ConsumeCurrencyObjectId::Undefined)
		return Logger_Orvane::LogError("ConsumeCurrencyObjectId is undefined", Proxy_Rec_Sys_Events::Name);
	CheckCurrency(payment.currency);
}

void Proxy_Rec_Sys_Events::OfferAction(
	OfferId id, OfferWindow window, OfferType offerType, ActionType actionType, const Parameters&)
{
	if (id == OfferId::Undefined)
		return Logger_Orvane::LogError("OfferId is undefined");
	// The window is part of the key: a view in one window doesn't cover an action in another.
	const std::string offer = GetOfferName(id) + "_" + EnumName(window);
	// A view has to come first. Later actions are only compared with the views remembered here,
	// and a repeated view adds nothing.
	if (actionType == ActionType::View)
		AddIfNotPresent(shownOffers, offer);
	else if (!Contains(shownOffers, offer))
		Logger_Orvane::LogError(
			Format("Action «{0}» has called for offer «{1}», but view action has not been called before",
				EnumName(actionType), offer));
	if (window == OfferWindow::Undefined)
		Logger_Orvane::LogWarning("OfferWindow is undefined");
	if (offerType == OfferType::Undefined)
		Logger_Orvane::LogWarning("OfferType is undefined");
}
