#include "core/registries.h"

#include "platform/app/async.h"

namespace
{
void Register(Facade& facade, const std::shared_ptr<Command_Simple>& command)
{
	facade.RegisterCommand(command);
}
void Register(Facade& facade, const std::shared_ptr<Mediator>& mediator)
{
	facade.RegisterMediator(mediator);
}
void Register(Facade& facade, const std::shared_ptr<Proxy>& proxy)
{
	facade.RegisterProxy(proxy);
}

void Remove(Facade& facade, const Command_Simple& command)
{
	facade.RemoveCommand(command);
}
void Remove(Facade& facade, const Mediator& mediator)
{
	facade.RemoveMediator(mediator.mediatorName);
}
void Remove(Facade& facade, const Proxy& proxy)
{
	facade.RemoveProxy(proxy.proxyName);
}
}

template <typename T>
void Registry<T>::AddAndRegister(std::shared_ptr<T> object)
{
	list.push_back(object);
	Register(facade, object);
}

template <typename T>
void Registry<T>::UnregisterAllAndClear()
{
	for (const auto& object : list)
	{
		Remove(facade, *object);
		StopTasksOf(object.get());
	}
	list.clear();
}

template class Registry<Command_Simple>;
template class Registry<Mediator>;
template class Registry<Proxy>;
