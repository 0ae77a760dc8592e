#pragma once

#include "core/facade.h"

// The objects of one kind that the start scene registers with the facade, and takes out again when it ends.
template <typename T>
class Registry
{
public:
	explicit Registry(Facade& facade) : facade(facade) {}

	void AddAndRegister(std::shared_ptr<T> object);
	// One object of each class, made with the facade alone:
	//   commands.AddAndRegister<Command_Startup, Command_Ticker>();
	template <typename... Classes>
		requires(sizeof...(Classes) > 0)
	void AddAndRegister()
	{
		(AddAndRegister(std::make_shared<Classes>(facade)), ...);
	}

	// Removes the objects from the facade in the order in which they were added, and stops their tasks. When one of
	// them throws, the list stays as it was.
	void UnregisterAllAndClear();

	const std::vector<std::shared_ptr<T>>& List() const { return list; }

	Facade& facade;

private:
	std::vector<std::shared_ptr<T>> list;
};

using Commands = Registry<Command_Simple>;
using Mediators = Registry<Mediator>;
using Proxies = Registry<Proxy>;
