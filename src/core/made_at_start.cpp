#include "core/made_at_start.h"

#include "core/find_all.h"

#include <algorithm>
#include <map>
#include <set>
#include <stdexcept>

namespace
{
// Filled by static objects before main() begins, in any order.
std::map<std::string, Start_Objects::Maker, std::less<>>& Makers()
{
	static std::map<std::string, Start_Objects::Maker, std::less<>> makers;
	return makers;
}

// The names under which the objects may be registered in the facade: those of their classes, and those that they give
// themselves when they are made.
std::set<std::string>& RegisteredNames()
{
	static std::set<std::string> names;
	return names;
}
}

std::vector<std::string> NamesOfStartObjects(const std::vector<std::string_view>& order)
{
	std::vector<std::string> names(order.begin(), order.end());
	std::ranges::copy_if(RegisteredNames(), std::back_inserter(names),
		[&](const std::string& name) { return std::ranges::find(order, name) == order.end(); });
	return names;
}

void Start_Objects::Add(std::string className, Maker make)
{
	RegisteredNames().insert(className);
	Makers().emplace(std::move(className), make);
}

std::shared_ptr<Notifier> Start_Objects::Make(std::string_view className, const Node& scene, Facade& facade)
{
	const auto found = Makers().find(className);
	if (found == Makers().end())
		throw std::logic_error("There is no class " + std::string(className) + " to be made at the start");
	const std::shared_ptr<Notifier> object = found->second(scene, facade);
	if (const auto* proxy = dynamic_cast<const Proxy*>(object.get()))
		RegisteredNames().insert(proxy->proxyName);
	else if (const auto* mediator = dynamic_cast<const Mediator*>(object.get()))
		RegisteredNames().insert(mediator->mediatorName);
	return object;
}

std::vector<std::string> Start_Objects::ClassNames()
{
	std::vector<std::string> names;
	for (const auto& [name, make] : Makers())
		names.push_back(name);
	return names;
}
