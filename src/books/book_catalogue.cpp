#include "books/book_catalogue.h"

#include "assets/bundle_manager.h"
#include "assets/localization.h"
#include "core/logger.h"

#include <algorithm>

std::string Manifest_Localized_Book::GetAuthorName() const
{
	return ToLocalized(authorName);
}

void Manifest_Localized_Book::AfterReading()
{
	if (!Find<Proxy_Localization>(Facade::GetInstance()))
		return;
	if (!keyTag.empty())
		keyTag = ToLocalized("#book_tag_" + keyTag);
	for (std::string& tag : previewTags)
		tag = ToLocalized("#book_tag_" + tag);
}

void MergeBookManifests(Manifest_Book_List& list, const Manifest_Book_List& more)
{
	for (const auto& book : more.books)
	{
		const std::string id = book.GetFullId();
		if (std::ranges::find(list.books, id, &Manifest_Localized_Book::GetFullId) == list.books.end())
			list.books.push_back(book);
		else
			Logger_Orvane::LogWarning("Duplicated book manifest " + id);
	}
	for (std::size_t i = 0; i < more.bookListGroups.size(); ++i)
	{
		const std::string& group = more.bookListGroups[i];
		const std::string& icon = more.bookListIcons.at(i);
		if (std::ranges::count(list.bookListGroups, group))
			continue;
		list.bookListGroups.push_back(group);
		list.bookListIcons.push_back(icon);
	}
}

Task<Lobby_Content> LoadLobbyBundleAndInitializeBookList(
	Facade& facade, std::string bookListBundleName, std::string language)
{
	return Get<Proxy_Runtime_Asset_Management_Helper>(facade).UseBundle(
		bookListBundleName, [language](const Bundle& bundle) {
			auto books = bundle.LoadRecord<Manifest_Book_List>("book_list.json");
			if (const std::string exclusive = language + "_exclusive.json"; bundle.Contains(exclusive))
				MergeBookManifests(books, bundle.LoadRecord<Manifest_Book_List>(exclusive));
			if (const std::string file = language + "_novell.json"; bundle.Contains(file))
			{
				auto novels = bundle.LoadRecord<Manifest_Book_List>(file);
				for (auto& book : novels.books)
					book.isExclusiveNovel = true;
				MergeBookManifests(books, novels);
			}
			else
				Logger_Orvane::LogWarning("Cannot find novel booklist in lobby bundle");
			return Lobby_Content{bundle, std::move(books)};
		});
}
