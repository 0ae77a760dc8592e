/*
 * Translates between the textual paths of a compiled story and the addresses of its instruction
 * array. FindAddress walks a path part by part through the containers, FindJump moves the result
 * inside when the path names a container, and PathOf goes the other way, with AppendPath climbing
 * to the root. The lookups only read what the Program holds, so they find nothing until
 * namesByText, globalsByName and containersByName are filled.
 */
#include "platform/ink/program.h"

#include <algorithm>
#include <charconv>

namespace ink
{
namespace
{
bool IsIndex(std::string_view part)
{
	return !part.empty() && part.front() >= '0' && part.front() <= '9' &&
		   part.find_first_not_of("0123456789") == part.npos;
}

std::string_view LastPart(std::string_view path)
{
	return path.substr(path.rfind('.') + 1);
}
}

int Program::FindName(std::string_view name) const
{
	const auto found = namesByText.find(name);
	return found == namesByText.end() ? none : found->second;
}

int Program::FindGlobal(std::string_view name) const
{
	const int known = FindName(name);
	return known == none ? none : globalsByName[known];
}

int Program::FindPart(int container, int name) const
{
	const auto found = containersByName.find(PartKey(container, name));
	return found == containersByName.end() ? none : found->second;
}

int Program::FindAddress(std::string_view path, int start) const
{
	int container = 0;
	// The first ".^" of a relative path is the start container itself, so ".^.2" from container 5
	// is instruction 2 of container 5. Each further "^" climbs to a parent.
	if (path.starts_with(".^"))
	{
		container = start;
		path.remove_prefix(std::min<std::size_t>(path.size(), 3));
	}

	int address = containers[container].enter;
	while (!path.empty())
	{
		const std::string_view part = path.substr(0, path.find('.'));
		path.remove_prefix(std::min(path.size(), part.size() + 1));
		if (container == none)
			return none;
		if (IsIndex(part))
		{
			int index = 0;
			const auto read = std::from_chars(part.data(), part.data() + part.size(), index);
			// An index equal to count is allowed, it is the address of the closing Leave.
			if (read.ec != std::errc() || index > containers[container].count)
				return none;
			address = containers[container].first + index;
			container = code[address].op == Op::Enter ? code[address].operand : none;
			continue;
		}
		container = part == "^" ? containers[container].parent : FindPart(container, FindName(part));
		if (container == none)
			return none;
		address = containers[container].enter;
	}
	return address;
}

int Program::FindJump(std::string_view path, int start) const
{
	const int address = FindAddress(path, start);
	// A path that ends in a number, as "a.0" does, stays at the Enter, while a named container is
	// entered at once.
	if (address == none || code[address].op != Op::Enter || IsIndex(LastPart(path)))
		return address;
	return containers[code[address].operand].first;
}

int Program::ContainerAt(int address) const
{
	return code[address].op == Op::Enter ? code[address].operand : code[address].container;
}

bool Program::Contains(int container, int inner) const
{
	// Containers are numbered depth first: if last is 7 for container 3, the numbers 3 to 7 are
	// that container and all inside it.
	return container <= inner && inner <= containers[container].last;
}

void Program::AppendPath(std::string& path, int container) const
{
	const Container& self = containers[container];
	if (self.parent == none)
		return;
	AppendPath(path, self.parent);
	if (!path.empty())
		path += '.';
	if (self.name != none)
		path += names[self.name];
	else
		path += std::to_string(self.enter - containers[self.parent].first);
}

std::string Program::PathOf(int address) const
{
	std::string path;
	AppendPath(path, ContainerAt(address));
	if (code[address].op == Op::Enter)
		return path;
	if (!path.empty())
		path += '.';
	return path + std::to_string(address - containers[code[address].container].first);
}

std::string Program::Text(const Value& value) const
{
	if (const auto* target = std::get_if<Target>(&value))
		return "DivertTargetValue(" + PathOf(target->address) + ")";
	return ToText(value, lists);
}
}
