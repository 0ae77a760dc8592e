/*
 * Checks that Proxies unregisters the proxies added through it and leaves others in the facade
 * alone. Model notes its name in the shared list when it is removed, which shows the order and has
 * to be cleared before a test.
 */
#include "core/registries.h"

#include <gmock/gmock.h>

namespace
{
std::vector<std::string> removed;

struct Model : Proxy
{
	using Proxy::Proxy;
	void OnRemove() override
	{
		removed.push_back(proxyName);
		if (proxyName == "Broken")
			throw std::runtime_error("can't be removed");
	}
};
struct First_Model : Model
{
	explicit First_Model(Facade& facade) : Model("First", facade) {}
};
struct Second_Model : Model
{
	explicit Second_Model(Facade& facade) : Model("Second", facade) {}
};
}

TEST(Registries, TakeOutWhatTheyRegistered)
{
	removed.clear();
	Facade facade;
	Proxies proxies(facade);
	proxies.AddAndRegister<First_Model, Second_Model>();
	facade.RegisterProxy(std::make_shared<Model>("Other", facade));

	proxies.UnregisterAllAndClear();
	EXPECT_THAT(removed, testing::ElementsAre("First", "Second"));
	EXPECT_TRUE(proxies.List().empty());
	EXPECT_TRUE(facade.HasProxy("Other"));

	proxies.AddAndRegister(std::make_shared<Model>("Broken", facade));
	// The exception gets out before the list is emptied, so the proxy stays listed.
	EXPECT_THROW(proxies.UnregisterAllAndClear(), std::runtime_error);
	EXPECT_EQ(proxies.List().size(), 1u);
}
