#pragma once

#include "platform/data/json.h"

#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <typeinfo>

// What is built into the program: texts and settings. Views come from scene.h, pictures from picture.h.
// A name may have folders and has no extension, as in "LanguageBundles/en". What is missing gives none.

// From resources/texts.
std::optional<std::string> LoadText(std::string_view name);

// The bytes of a content bundle that ships with the program, by its whole name.
std::optional<std::string> LoadPackagedBundle(std::string_view name);

// A record from resources/settings. All users of a record share one: whoever changes a field changes it for everybody.
// What the file leaves out has the record's defaults.
template <typename T>
std::shared_ptr<T> LoadRecord(std::string_view name);

// Used by LoadRecord: the text of a settings file, and the place where its record is kept until the engine ends.
std::optional<std::string> LoadSettings(std::string_view name);
std::shared_ptr<void>& SharedRecord(std::string_view name, const std::type_info& type);
void ForgetSharedRecords();

template <typename T>
std::shared_ptr<T> LoadRecord(std::string_view name)
{
	std::shared_ptr<void>& shared = SharedRecord(name, typeid(T));
	if (!shared)
		if (const auto text = LoadSettings(name))
			shared = std::make_shared<T>(json::ReadRecord<T>(*text).value_or(T()));
	return std::static_pointer_cast<T>(shared);
}

// The one shared T of this name, which lives until the engine ends.
template <typename T>
T& SharedState(std::string_view name)
{
	std::shared_ptr<void>& kept = SharedRecord(name, typeid(T));
	if (!kept)
		kept = std::make_shared<T>();
	return *static_cast<T*>(kept.get());
}
