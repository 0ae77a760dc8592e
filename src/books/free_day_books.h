#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"

struct Config_Free_Day_Key_Books
{
	std::vector<std::string> books;

	static void Fields(auto&& field, auto& config) { field("books", config.books); }
};

// Books that cost no key for a while, because the player has used a day key or bought a day. The end time is
// freeEndTime in the book's progress.
class Proxy_Free_Day_Key_Books : public Proxy_Storage_File<Config_Free_Day_Key_Books>, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Free_Day_Key_Books";
	// Sent when a book has become free. Covers then show for how long.
	static constexpr Topic<> RefreshDailyFreeKeyTimers{"RefreshDailyFreeKeyTimers"};
	explicit Proxy_Free_Day_Key_Books(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "FreeDayKeyBooks"}) {}

	// The end times of keys.
	std::vector<Date> endTimes;

	// Spends one of the day keys that expire at endTime, and makes the book free until then. Returns false when there
	// is no such key or book, or when the book is free for that long already.
	bool UseKey(const std::string& bookId, const Date& endTime);
	// Adds a bought day, once for each purchase. A book that is still free is free for a day longer.
	void AddBoughtDay(const std::string& bookId, int purchaseId);
	// Called when a pack of day keys is used up or has expired.
	void ClearEndTimes(const Date& time);
	// Resets the end time of books that cost a key again.
	void OnOneSecondHasPassed() override;

private:
	void TellFreeBook(const std::string& bookId) const;
};
