#pragma once

#include "core/app/version.h"
#include "core/facade.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

// A recording that the player can buy, and the languages that it exists in.
struct AudioCall
{
	std::string bundle;
	std::vector<std::string> languages;

	static void Fields(auto&& field, auto& call)
	{
		field("bundle", call.bundle);
		field("languages", call.languages);
	}
};

// A chapter: which one it is, and the names of all that it uses.
struct Manifest_Chapter
{
	std::string bookId;
	int bookInSeries = 0;
	// A new major or minor number discards what was saved within the chapter.
	Version version;
	int chapterNumber = 0;
	std::vector<std::string> characterStoryIdNames;
	std::vector<std::string> backgrounds;
	std::vector<std::string> musicTracks;
	std::vector<std::string> phenotypes;
	std::vector<std::string> haircuts;
	std::vector<std::string> outfits;
	std::vector<std::string> showItems;
	std::vector<AudioCall> audioCalls;
	std::vector<std::string> decorates;
	std::vector<std::string> bags;
	// The oldest app that can play it.
	Version requiredAppVersion{0, 0, 1};

	// The full id of the book, as in "waltz1".
	std::string GetFullId() const { return bookId + std::to_string(bookInSeries); }

	static void Fields(auto&& field, auto& chapter)
	{
		field("bookId", chapter.bookId);
		field("bookInSeries", chapter.bookInSeries);
		field("version", chapter.version);
		field("chapterNumber", chapter.chapterNumber);
		field("characterStoryIdNames", chapter.characterStoryIdNames);
		field("backgrounds", chapter.backgrounds);
		field("musicTracks", chapter.musicTracks);
		field("phenotypes", chapter.phenotypes);
		field("haircuts", chapter.haircuts);
		field("outfits", chapter.outfits);
		field("showItems", chapter.showItems);
		field("audioCalls", chapter.audioCalls);
		field("decorates", chapter.decorates);
		field("bags", chapter.bags);
		field("requiredAppVersion", chapter.requiredAppVersion);
	}
};
// Shared by all that show or play the chapter. Null when there is no such chapter.
using Chapter = std::shared_ptr<const Manifest_Chapter>;

// The chapters of all books. Each lobby reads them anew.
class Proxy_Loaded_Book_Chapters_Manifests : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Book_Chapters_Manifests";
	explicit Proxy_Loaded_Book_Chapters_Manifests(Facade& facade) : Proxy(Name, facade) {}

	void Add(Chapter chapter);
	// Null, and an error in the log, when there is none.
	Chapter GetForBookAndChapterNumber(std::string_view fullBookId, int chapterNumber) const;

private:
	std::map<std::string, std::vector<Chapter>, std::less<>> chapters;
};

// The chapter that is being played. It is there from the beginning of its loading until the story is unloaded.
class Proxy_Current_Chapter_Manifest : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Current_Chapter_Manifest";
	Proxy_Current_Chapter_Manifest(Chapter chapter, Facade& facade) : Proxy(Name, facade), chapter(std::move(chapter))
	{}

	const Chapter chapter;
};
