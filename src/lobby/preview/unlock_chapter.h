#pragma once

#include "books/loaded_books.h"

// Opens a chapter for the player: for free, for a key, or for diamonds with the whole book. Send this to let him read:
//	SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
//		Command_Unlock_And_Play_Chapter::Config{.chapterManifest = book->chapterManifest});
struct Unlock_Chapter_Config
{
	// The chapter is given away.
	bool isFree = false;
	bool cancelInterstitialShowing = false;
	Chapter chapterManifest;
	// The price of the whole book that the player has seen. If he has seen none or a lower one, he is shown the real
	// price first.
	int saidPrice = -1;
};

// Gives the player the chapter, or the whole book if isWholeBook is set or it belongs to the exclusive collection. Take
// the price only afterwards, so that a game that ends in between has not charged for nothing.
void UnlockChapter(const Chapter& chapter, Facade& facade, bool isWholeBook = false);
// To be called after BeginRead.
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
