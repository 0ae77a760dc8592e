#pragma once

#include "core/config/remote_config.h"
#include "core/made_at_start.h"

#include <map>
#include <typeindex>

// An A/B test: settings that the makers try out on some of the players. It is a class that reads its settings in its
// constructor and then keeps them, so that the player sees one variant for the whole run:
//
//	class Test_Shop_V_2_Ab : public ABTest
//	{
//	public:
//		using ABTest::ABTest;
//		const Config config = firebase.GetObjectFromRemoteConfig<Config>("shop_v2");
//	};
class ABTest
{
public:
	explicit ABTest(Facade& facade) : facade(facade), firebase(::Get<Mediator_Firebase_Controller>(facade)) {}
	virtual ~ABTest() = default;

protected:
	Facade& facade;
	const Mediator_Firebase_Controller& firebase;
};

// Holds the tests. Each one is created when it is first asked for.
class Proxy_AB_Tests : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_AB_Tests";
	explicit Proxy_AB_Tests(Facade& facade) : Proxy(Name, facade) {}

	template <std::derived_from<ABTest> T>
	T& Get()
	{
		auto& test = tests[typeid(T)];
		if (!test)
			test = std::make_unique<T>(facade);
		return static_cast<T&>(*test);
	}

private:
	std::map<std::type_index, std::unique_ptr<ABTest>> tests;
};

inline const Made_At_Start<Proxy_AB_Tests> abTests;

// Whether the game may call the player back with the phone's notifications.
class Test_Local_Notifications_Ab : public ABTest
{
public:
	using ABTest::ABTest;
	bool IsActive() const { return firebase.GetBoolFromRemoteConfig("local_notifications_enabled").value_or(false); }
};
