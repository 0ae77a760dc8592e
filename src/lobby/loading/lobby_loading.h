#pragma once

#include "books/book_catalogue.h"
#include "core/runner_coroutine.h"
#include "story/chapter/neighbours.h"

// The windows that each lobby needs, in the order in which they are loaded and stacked.
extern const std::vector<std::string_view> lobby_windows;

// Builds the lobby: at the start of the game, after a chapter and after a reload.
class Command_Initialize_And_Load_Lobby : public Command<>
{
public:
	static constexpr auto InitializeAndLoadLobby = Way_To_Lobby::InitializeAndLoadLobby;
	// For analytics.
	static constexpr Topic<> FinishLoadingLobby{"FinishLoadingLobby"};
	explicit Command_Initialize_And_Load_Lobby(Facade& facade) : Command(InitializeAndLoadLobby, facade) {}

	void Execute() override { RunInScene(facade, Load()); }

	// Fills the group of the weekly update with all books that still get new chapters, in the order of the catalogue.
	static void PatchWeeklyUpdateGroup(Manifest_Book_List& bookList);
	// Brings the pictures for the makers' messages up to date.
	Task<> LoadPersonalizedMessageIcons() const;

private:
	Task<> Load();
	Task<> InitializeLobby();
	Task<> LoadGroupIcons();
	// The catalogue, and what the books are about.
	Task<> LoadBooks();
	Task<> LoadChapters(std::string bundleName) const;
	void UpdateBooksProgress() const;
	Task<> SynchronizeProgress() const;
	void SetFirstLaunchDefaults() const;
	// Of the advert that brought the player.
	void RememberCampaign() const;
	void CreateLobbyLayout() const;
	void LinkSeries() const;
	void CompleteLoading() const;
};
