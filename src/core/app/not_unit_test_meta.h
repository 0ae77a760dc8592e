#pragma once

#include "core/made_at_start.h"

// Registered only when the whole game runs, not when a test runs a part of it. Proxy_Time_Markers measures the frames
// only if this proxy is there.
class Proxy_Not_Unit_Test_Meta : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Not_Unit_Test_Meta";
	explicit Proxy_Not_Unit_Test_Meta(Facade& facade) : Proxy(Name, facade) {}
};

inline const Made_At_Start<Proxy_Not_Unit_Test_Meta> notUnitTestMeta;
