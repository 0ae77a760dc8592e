#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"

struct Config_Free_Day_Key_Books
{
	std::vector<std::string> books;

	static void Fields(auto&& field, auto& config) { field("books", config.books); }
};

// Books that cost no key for a while, because the player has used a free-day key or bought a day. Until when it lasts
// stands in the book's own progress.
class Proxy_Free_Day_Key_Books : public Proxy_Storage_File<Config_Free_Day_Key_Books>, public Each_Second
{
public:
	static constexpr char Name[] = "Proxy_Free_Day_Key_Books";
	// A book has become free: covers show how long.
	static constexpr Topic<> RefreshDailyFreeKeyTimers{"RefreshDailyFreeKeyTimers"};
	explicit Proxy_Free_Day_Key_Books(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "FreeDayKeyBooks"}) {}

	// The end times of keys.
	std::vector<Date> endTimes;

	// Spends one of the keys that last until then, if it brings the book anything.
	bool UseKey(const std::string& bookId, const Date& endTime);
	// A bought day, once for each purchase. A book that is still free is free for a day longer.
	void AddBoughtDay(const std::string& bookId, int purchaseId);
	// A key is used up or has expired.
	void ClearEndTimes(const Date& time);
	// Books that cost a key again forget that they were free.
	void OnOneSecondHasPassed() override;

private:
	void TellFreeBook(const std::string& bookId) const;
};
