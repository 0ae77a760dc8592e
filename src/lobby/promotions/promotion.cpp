/*
 * Collects the finder functions in a list made on first use, as static objects in other sources
 * register before main in no fixed order.
 */
#include "lobby/promotions/promotion.h"

#include "platform/app/errors.h"

namespace
{
std::vector<Promotions::Find>& Features()
{
	static std::vector<Promotions::Find> features;
	return features;
}
}

Promotions::Promotions(Find find)
{
	Features().push_back(find);
}

std::vector<Promotion> Promotions::All(Facade& facade)
{
	std::vector<Promotion> all;
	for (const Find find : Features())
		Guarded([&] { std::ranges::move(find(facade), std::back_inserter(all)); });
	return all;
}
