// Packs the content into bundles: pack CONTENT PICTURES OUT VERSION
// content/README.md tells how the sources are laid out and what comes out.
#include "platform/data/json.h"
#include "platform/data/storage.h"
#include "platform/net/bundle_file.h"

#include <algorithm>
#include <cstdio>
#include <fstream>
#include <map>
#include <set>

namespace fs = std::filesystem;

namespace
{
constexpr std::string_view any_language = "{language}";

using Bundles = std::map<std::string, std::vector<Asset_Source>>;
using Languages = std::vector<std::string>;

void Save(const fs::path& file, std::string_view bytes)
{
	fs::create_directories(file.parent_path());
	if (!(std::ofstream(file, std::ios::binary) << bytes).flush())
		throw std::runtime_error(file.string() + " can't be written");
}

json::Value LoadJson(const fs::path& file)
try
{
	return json::Parse(ReadText(file));
}
catch (const json::Syntax_Error& error)
{
	throw std::runtime_error(file.string() + ": " + error.what());
}

std::string InLanguage(std::string text, const std::string& language)
{
	for (auto at = text.find(any_language); at != text.npos; at = text.find(any_language, at + language.size()))
		text.replace(at, any_language.size(), language);
	return text;
}

// The texts that lack a language, to report them all at once.
std::string lacking;

// What one language sees of a source: {"en": "Salt", "fr": "Sel"} becomes "Sel", at any depth.
json::Value InLanguage(const json::Value& value, const std::string& language)
{
	if (const auto text = value.Get<std::string>())
		return InLanguage(*text, language);
	if (const auto list = value.Get<json::Value::List>())
	{
		json::Value::List items;
		for (const auto& item : *list)
			items.push_back(InLanguage(item, language));
		return items;
	}
	const auto object = value.Get<json::Value::Object>();
	if (!object)
		return value;
	// Also looks for French, because English may be what is missing.
	if (!value["en"].IsNull() || !value["fr"].IsNull())
	{
		if (!value[language].Get<std::string>())
			lacking += "a text lacks the language " + language + ": " + json::Write(value, json::Form::Full) + "\n";
		return value[language];
	}
	json::Value::Object members;
	for (const auto& [name, member] : *object)
		members[name] = InLanguage(member, language);
	return members;
}

// Every file is an asset of the bundle that its folder names.
void Collect(const fs::path& folder, const Languages& languages, Bundles& bundles)
{
	for (const auto& entry : fs::recursive_directory_iterator(folder))
	{
		// Desktops and editors leave files such as .DS_Store and book_list.json~.
		const std::string name = entry.path().filename().string();
		if (!entry.is_regular_file() || name.starts_with('.') || name.ends_with('~'))
			continue;

		const std::string path = fs::relative(entry.path(), folder).generic_string();
		const bool forEach = path.find(any_language) != path.npos;
		for (const auto& language : forEach ? languages : Languages{"en"})
		{
			const fs::path place = InLanguage(path, language);
			const std::string bytes =
				place.extension() == ".json"
					? json::Write(InLanguage(LoadJson(entry.path()), language), json::Form::Full, true)
					: ReadText(entry.path());
			bundles[place.parent_path().generic_string()].push_back({place.filename().string(), bytes});
		}
	}
	for (auto& [name, assets] : bundles)
		std::ranges::sort(assets, {}, &Asset_Source::path);
}

// All texts/*.json in one: each feature has its own file.
json::Value::Object CollectTexts(const fs::path& folder)
{
	// Sorted, so that the same texts give the same bundle on every machine.
	const std::set<fs::path> files(fs::directory_iterator{folder}, fs::directory_iterator{});
	json::Value::Object texts;
	for (const auto& path : files)
	{
		if (path.extension() != ".json")
			continue;
		const json::Value file = LoadJson(path);
		for (const auto& [key, text] : file.Members())
		{
			if (texts.contains(key))
				throw std::runtime_error(path.string() + " has " + key + ", as another file does");
			texts[key] = text;
		}
	}
	return texts;
}

// The form in which the game reads a table: two lists in the same order.
std::string Table(const json::Value::Object& texts, const std::string& language, int version)
{
	json::Value::List keys, values;
	for (const auto& [key, text] : texts)
	{
		keys.push_back(key);
		values.push_back(InLanguage(text, language));
	}
	const json::Value::Object table = {
		{"generationDate", version}, {"_localizationKeys", keys}, {"_localizationValues", values}};
	return json::Write(json::Value(table), json::Form::Full, true);
}

// Writes the bundles and the list of their hashes.
void WriteBundles(const Bundles& bundles, const fs::path& folder)
{
	std::string hashes;
	for (const auto& [name, assets] : bundles)
	{
		const fs::path file = folder / name;
		fs::create_directories(file.parent_path());
		WriteBundle(file, assets);
		hashes += name + ":" + BundleHash(file) + "\n";
	}
	Save(folder / "bundlesHashMap", hashes);
}

void Pack(const fs::path& content, const fs::path& pictures, const fs::path& out, int version)
{
	const json::Value offered = LoadJson(content / "bundles/available_languages/available_languages.json");
	const auto languages = offered["languages"].To<Languages>();
	const auto texts = CollectTexts(content / "texts");
	const json::Value tips = LoadJson(content / "tips.json");

	Bundles bundles;
	Collect(content / "bundles", languages, bundles);
	Collect(pictures, languages, bundles);

	const fs::path program = out / "program";
	fs::remove_all(program);
	const fs::path builtIn = program / "texts";
	Save(builtIn / "LanguageBundles/available_languages.json", json::Write(offered, json::Form::Full));
	for (const auto& language : languages)
	{
		const std::string table = Table(texts, language, version);
		bundles["localization/" + language] = {{language + ".json", table}};
		Save(builtIn / "LanguageBundles" / (language + ".json"), table);
		const json::Value::Object ownTips = {{"tips", InLanguage(tips, language)}};
		Save(builtIn / "LanguageTips" / (language + ".json"), json::Write(json::Value(ownTips), json::Form::Full));
	}
	if (!lacking.empty())
		throw std::runtime_error(lacking);
	fs::remove_all(out / "bundles");
	WriteBundles(bundles, out / "bundles/android" / std::to_string(version));

	Bundles packaged;
	std::ifstream names(content / "packaged.txt");
	for (std::string name; std::getline(names, name);)
	{
		if (!bundles.contains(name))
			throw std::runtime_error("packaged.txt names " + name + ", which is no bundle");
		packaged[name] = bundles[name];
	}
	WriteBundles(packaged, program / "assetbundles/android");
}
}

int main(int argc, char** argv)
try
{
	if (argc != 5)
		throw std::runtime_error("usage: pack CONTENT PICTURES OUT VERSION");
	Pack(argv[1], argv[2], argv[3], std::stoi(argv[4]));
}
catch (const std::exception& error)
{
	std::fprintf(stderr, "%s\n", error.what());
	return 1;
}
