#pragma once

#include "core/facade.h"

// What a price tier costs in diamonds. Registered while a chapter plays.
class Proxy_Price_Converter : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Price_Converter";
	explicit Proxy_Price_Converter(Facade& facade) : Proxy(Name, facade) {}

	// The tier of premium items that every player owns.
	static constexpr int free_premium_tier = 100;

	// A tier that doesn't exist is logged and costs an average price.
	int Convert(int tierNumber) const;
};
