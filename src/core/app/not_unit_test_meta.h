#pragma once

#include "core/made_at_start.h"

// Says that the whole game runs, and not a part of it by itself as in a test: what goes on in every frame starts only
// then.
class Proxy_Not_Unit_Test_Meta : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Not_Unit_Test_Meta";
	explicit Proxy_Not_Unit_Test_Meta(Facade& facade) : Proxy(Name, facade) {}
};

inline const Made_At_Start<Proxy_Not_Unit_Test_Meta> notUnitTestMeta;
