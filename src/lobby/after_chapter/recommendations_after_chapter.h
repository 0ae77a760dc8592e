#pragma once

#include "books/loaded_books.h"

struct End_Chapter_Recommended_Books_Config
{
	// The book that was read, and what goes with it, all by their full ids.
	std::string bookId;
	std::vector<std::string> bookList;

	static void Fields(auto&& field, auto& config)
	{
		field("bookId", config.bookId);
		field("bookList", config.bookList);
	}
};

struct Config_End_Chapter_Recommended_Books
{
	std::vector<End_Chapter_Recommended_Books_Config> books;

	static void Fields(auto&& field, auto& config) { field("books", config.books); }
};

// Which books the end screen recommends. The makers can choose them for the first chapters of a book. The rest is
// random, beginning with books that are new to the player.
class Proxy_End_Chapter_Recommended_Books : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_End_Chapter_Recommended_Books";
	explicit Proxy_End_Chapter_Recommended_Books(Facade& facade) : Proxy(Name, facade) {}

	// The full ids of the books to recommend after the one that was played last.
	std::vector<std::string> GetEndChapterRecommendedBroadcastInfo();

private:
	// What the makers chose for the book, or null.
	std::vector<std::string>* FindChosen(const VO_Lobby_Book_Data& played);
	// The books that are new to the player, then those that he is reading, then those that he has finished.
	std::vector<std::string> GetCandidates(std::string_view played) const;

	// Read from the broadcast once. The books that were added since then stay in it.
	Config_End_Chapter_Recommended_Books recommendedBooks;
};
