#pragma once

#include "core/facade.h"

// The names of the models and mediators that are made at the start. Those in `order` come first.
std::vector<std::string> NamesOfStartObjects(const std::vector<std::string_view>& order);

// All models and mediators made at the start that are a T, so a new one needs no line anywhere. `order` names only
// those whose turn matters; the others follow, sorted by name:
//	for (Each_Second* model : FindAll<Each_Second>(facade, each_second))
template <typename T>
std::vector<T*> FindAll(const Facade& facade, const std::vector<std::string_view>& order = {})
{
	std::vector<T*> found;
	for (const std::string& name : NamesOfStartObjects(order))
		if (auto* object = dynamic_cast<T*>(facade.FindObject(name)))
			found.push_back(object);
	return found;
}
