#pragma once

#include "books/loaded_books.h"

// The gate before a chapter: it opens at once, for a key, or with the whole book for diamonds. Whoever sends a player
// into a chapter sends this.
//	SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
//		Command_Unlock_And_Play_Chapter::Config{.chapterManifest = book->chapterManifest});
struct Unlock_Chapter_Config
{
	// The chapter is given away.
	bool isFree = false;
	bool cancelInterstitialShowing = false;
	Chapter chapterManifest;
	// What the player has read that the whole book costs. Who hasn't, or has read less, is led to its price first.
	int saidPrice = -1;
};

// The player owns the chapter from now on, or the whole book when it is of the exclusive collection. Whoever takes a
// price for it does so afterwards: a game that ends in between has not charged for nothing.
void UnlockChapter(const Chapter& chapter, Facade& facade);
// After BeginRead.
void SaveEnteredChapter(const VO_Lobby_Book_Data& book);

class Command_Unlock_And_Play_Chapter : public Command<Unlock_Chapter_Config>
{
public:
	using Config = Unlock_Chapter_Config;
	static constexpr Topic<Config> UnlockAndPlayChapter{"Command_Unlock_And_Play_Chapter"};
	// The player owns it from now on.
	static constexpr Topic<Chapter> OnChapterBoughtEvent{"OnChapterBoughtEvent"};
	// The server had chosen the book for him.
	static constexpr Topic<Chapter> AnalyticsRecommendedBookOpened{"AnalyticsRecommendedBookOpened"};
	explicit Command_Unlock_And_Play_Chapter(Facade& facade) : Command(UnlockAndPlayChapter, facade) {}

	void Execute(const Config& config) override;

private:
	bool TryToBuy(const Lobby_Book& book, const Config& config) const;
	bool TryToBuyNormalChapter(const VO_Lobby_Book_Data& book, const Chapter& chapter) const;
	bool TryToBuyExclusiveCollectionBook(const Lobby_Book& book, const Config& config) const;
	void OnChapterReceived(const Lobby_Book& book, const Config& config) const;
	void PlayBook(const Lobby_Book& book, const Config& config) const;
	void TryToShowInterstitial(const Config& config) const;
};
