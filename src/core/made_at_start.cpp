#include "core/made_at_start.h"

#include <map>
#include <stdexcept>

namespace
{
// The classes add themselves before the program begins, in any order.
std::map<std::string, Start_Objects::Maker, std::less<>>& Makers()
{
	static std::map<std::string, Start_Objects::Maker, std::less<>> makers;
	return makers;
}
}

void Start_Objects::Add(std::string className, Maker make)
{
	Makers().emplace(std::move(className), make);
}

std::shared_ptr<Notifier> Start_Objects::Make(std::string_view className, const Node& scene, Facade& facade)
{
	const auto found = Makers().find(className);
	if (found == Makers().end())
		throw std::logic_error("There is no class " + std::string(className) + " to be made at the start");
	return found->second(scene, facade);
}

std::vector<std::string> Start_Objects::ClassNames()
{
	std::vector<std::string> names;
	for (const auto& [name, make] : Makers())
		names.push_back(name);
	return names;
}
