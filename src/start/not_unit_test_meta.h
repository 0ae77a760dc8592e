#pragma once

#include "core/facade.h"

// Says that the whole game runs, and not a part of it by itself as in a test: what goes on in every frame starts only
// then.
class Proxy_Not_Unit_Test_Meta : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Not_Unit_Test_Meta";
	explicit Proxy_Not_Unit_Test_Meta(Facade& facade) : Proxy(Name, facade) {}
};
