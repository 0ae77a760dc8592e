#pragma once

#include "core/facade.h"

// The names of the models and mediators that are made at the start, first those of the order.
std::vector<std::string> NamesOfStartObjects(const std::vector<std::string_view>& order);

// All of them that are a T, so that a new one needs no line anywhere. An order names only those whose turn matters; the
// others follow, by their names:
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
