/*
 * Chooses what the player sees once the lobby has loaded: the welcome, a first book, the book that
 * was pending, or the lobby itself, in that order. A first book that can't be entered sends the
 * completion notification again, so the choice is made anew with the first launch marked as over.
 * A book that would need a key or a question isn't entered; its id is left in a
 * Proxy_Pending_Book_Preview, which StartupNormally picks up to open the preview over the lobby.
 */
#include "lobby/loading/lobby_entry.h"

#include "accounts/synchronization.h"
#include "assets/localization.h"
#include "books/loaded_books.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/app/splash_progress.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/storage/sync_request.h"
#include "core/time/time_markers.h"
#include "core/time/time_server.h"
#include "lobby/loading/splash_window.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/preview/open_book.h"
#include "lobby/preview/unlock_chapter.h"
#include "onboarding/soft_start_window.h"
#include "player/install_link.h"
#include "player/playthrough_profile.h"
#include "story/chapter/load_chapter.h"
#include "ui/messages/message_panel.h"
#include "ui/window/window_stack.h"
#include "wallet/key_restoration.h"
#include "wallet/top_menu.h"

static const Made_At_Start<Command_On_Lobby_Loading_Completed> loadingCompleted;
static const Made_At_Start<Command_Load_First_Chosen_Landing_Book> firstBook;

namespace
{
constexpr const char* DefaultFirstBookId = VO_Player_Playthrough_Progress::DefaultFirstBookId;

// Whether the player can read on without paying a key and without being asked.
bool CanGoOn(const VO_Lobby_Book_Data& book)
{
	// So chapter 3 of a book that isn't bought passes only once it has been started.
	const VO_Book_Progress_Current_Chapter& progress = book.chapterProgress;
	return progress.hasAlreadyStarted || progress.chapterNumber == VO_Book_Progress_Current_Chapter::FirstChapter ||
		   BookIsBought(book);
}
}

bool Test_First_Book_AB::BookManifestExists(std::string_view bookId) const
{
	const auto& books = Get<Proxy_Books_List>(facade).booksList().books;
	return std::ranges::find(books, bookId, &Manifest_Localized_Book::GetFullId) != books.end();
}

// Tries the book of the link, then the config entry for the current language, then the config's
// default, and ends with DefaultFirstBookId. All but the last are checked against the books list
// before they are returned.
std::string Test_First_Book_AB::GetFirstBook()
{
	const std::string ofLink = Mediator_Facebook::FirstBook();
	// Decides only whether the link's book is stored in the profile. The book itself is used even
	// while the progress isn't synchronized.
	const auto* progress = Find<Proxy_Synchronize_Game_Progress>(facade);
	// Also without a link: SetFirstDeeplinkBook keeps the first value, so a later link doesn't count.
	if (progress && progress->progressSynchronized)
		Get<Proxy_Player_Playthrough_Progress>(facade).SetFirstDeeplinkBook(ofLink);
	if (BookManifestExists(ofLink))
		return ofLink;
	const auto config = firebase.GetObjectFromRemoteConfig<std::optional<VO_First_Book_Config>>("first_books_config");
	const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	// The first entry that matches the language settles the matter. If its book doesn't exist,
	// ChooseBook turns to the defaults and later entries aren't tried.
	if (config)
		for (const Entry_First_Book_Config& entry : config->config)
			if (ContainsIgnoreCase(entry.languages, language))
				return ChooseBook(entry, config->defaultBook);
	if (!config || config->defaultBook.empty())
	{
		Logger_Orvane::LogWarning("Firebase config for first book is corrupted. Using client default ym1 as first");
		return DefaultFirstBookId;
	}
	if (BookManifestExists(config->defaultBook))
		return config->defaultBook;
	Logger_Orvane::LogWarning(
		"Default book from firebase doesn't exist: " + config->defaultBook + ". Using client default ym1 as first");
	return DefaultFirstBookId;
}

std::string Test_First_Book_AB::ChooseBook(const Entry_First_Book_Config& entry, const std::string& defaultBook)
{
	if (BookManifestExists(entry.bookId))
	{
		// isInTest is tested first, so an entry outside the test doesn't use up the flag. The
		// exchange then lets the event out once, however often this object is asked for the first
		// book.
		if (entry.isInTest && !std::exchange(_activationEventSent, true))
			facade.SendNotification(FirstBookActivationEvent, entry.bookId);
		return entry.bookId;
	}
	const std::string problem = "First book from firebase doesn't exist: " + entry.bookId;
	if (BookManifestExists(defaultBook))
	{
		Logger_Orvane::LogError(problem + ". Using config default " + defaultBook + " as first");
		return defaultBook;
	}
	Logger_Orvane::LogError(problem + ". Using client default ym1 as first");
	return DefaultFirstBookId;
}

void Command_Load_First_Chosen_Landing_Book::Execute(const std::string& bookId)
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// Comes before the checks, because the way out below sends OnLobbyLoadingCompleted again. If
	// this still counted as a first launch, that would lead back here without end.
	profile.SetAlreadyLaunchedAndChosenFirstBook();
	const std::string id = bookId.empty() ? DefaultFirstBookId : bookId;
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id);
	// A player who has read in the book before continues where he was.
	const Chapter chapter = Get<Proxy_Loaded_Book_Chapters_Manifests>(facade).GetForBookAndChapterNumber(
		id, book ? book->chapterProgress.chapterNumber : VO_Book_Progress_Current_Chapter::FirstChapter);
	if (!book || !chapter || !CanGoOn(*book))
	{
		// With both found, what stands in the way is CanGoOn, so the player gets the preview of
		// the book. If either is missing, there is nothing to preview and the lobby opens without
		// one.
		if (book && chapter)
		{
			facade.RegisterProxy(std::make_shared<Proxy_Pending_Book_Preview>(id, facade));
			// A player who has read so far needs no welcome, which would ask him to choose a story.
			if (auto& welcome = Get<Proxy_Soft_Start>(facade); welcome.IsAvailable())
				welcome.SetCompleted();
		}
		return SendNotification(Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted);
	}

	book->chapterProgress.BeginRead(chapter->version, Get<Proxy_Time_Server>(facade).GetUtcDateNow());
	SaveEnteredChapter(*book);
	profile.SetFirstBook(id);
	profile.AddHistoryBook(id);
	SendNotification(Command_Load_Chapter_Contents::LoadBookContents, chapter);
}

Command_On_Lobby_Loading_Completed::Command_On_Lobby_Loading_Completed(Facade& facade)
	: Command(Command_On_Splash_Loading_Progress_Changed::OnLobbyLoadingCompleted, facade)
{}

void Command_On_Lobby_Loading_Completed::Execute()
{
	SendNotification(Mediator_Splash_Loading_Window::HideSplashEvent);
	// Before any gift with keys: whoever lacks none gets none back for the time that he was away.
	SendNotification(Command_Check_If_Keys_Restored::CheckIfKeysRestored);
	auto& splash = Get<Proxy_Current_Splash_Loading_Progress>(facade);
	// Taken out and cleared in one go, so that a later completion doesn't open the same book
	// again. It is also dropped when the welcome or the first launch takes precedence.
	const std::string pendingBook = splash.GetPendingBook();
	splash.SetPendingBook("");
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	if (Get<Proxy_Soft_Start>(facade).TryActivate())
	{
		LoadWindow<Mediator_UI_Soft_Start_Window>(facade).Show();
		// The welcome replaces the first book, so the launch is marked here instead of in
		// Command_Load_First_Chosen_Landing_Book.
		profile.SetAlreadyLaunchedAndChosenFirstBook();
	}
	else if (profile.IsFirstLaunch())
		SendNotification(Command_Load_First_Chosen_Landing_Book::LoadFirstChosenLandingBook,
			Get<Proxy_AB_Tests>(facade).Get<Test_First_Book_AB>().GetFirstBook());
	else if (pendingBook.empty())
		StartupNormally();
	else
		StartupWithPendingBook(pendingBook);
	Get<Proxy_Time_Markers>(facade).FinishAppLoadingMarker(profile.isFirstSession());
}

void Command_On_Lobby_Loading_Completed::StartupWithPendingBook(const std::string& bookId) const
{
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(bookId);
	if (!book || !book->chapterManifest)
	{
		Logger_Orvane::LogWarning("Pending book " + bookId + " not found. Opening lobby.");
		return StartupNormally();
	}
	if (CanGoOn(*book))
		return SendNotification(Command_Load_Chapter_Contents::LoadBookContents, book->chapterManifest);
	// Must be registered before StartupNormally, whose OpenPendingPreview looks for it.
	facade.RegisterProxy(std::make_shared<Proxy_Pending_Book_Preview>(bookId, facade));
	StartupNormally();
}

void Command_On_Lobby_Loading_Completed::StartupNormally() const
{
	Get<Mediator_Lobby_Window>(facade).Show();
	Get<Mediator_Top_Menu_Panel>(facade).SetInLobby(true);
	if (auto* bar = Find<Mediator_Navigation_Bar>(facade))
		bar->Show();
	// When a preview opens, the steps of After_Lobby are left out until the lobby is loaded the next time.
	const bool hasPreview = OpenPendingPreview();
	SendNotification(LobbyEntered);
	const auto showOthers = [&facade = facade] {
		facade.SendNotification(Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown);
	};
	// LobbyShown goes out at once when neither a preview nor First_In_Lobby has opened something.
	// If OpenOne returns true, sending it is left to the callback it was given; with a preview,
	// OpenOne isn't even asked.
	if (!hasPreview && !First_In_Lobby::OpenOne(facade, showOthers))
		showOthers();
	// Set before the two events that follow, so whoever hears them finds the state already at
	// Lobby. LobbyEntered above still goes out under the earlier state.
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Lobby);
	SendNotification(AnalyticsLobbyLoaded);
	SendNotification(OnLobbyLoadedEvent);
	ShowChangeLanguageAvailableMessageIfNeeded();
	SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant());
	// Set last, so that all the steps above can still tell the first showing of the lobby from
	// later ones.
	Mediator_Lobby_Window::shownAtLeastOnce = true;
}

bool Command_On_Lobby_Loading_Completed::OpenPendingPreview() const
{
	const auto* pending = Find<Proxy_Pending_Book_Preview>(facade);
	if (!pending)
		return false;
	const auto book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(pending->fullBookId);
	// Removed even when the book isn't loaded, so a preview is tried once. The id has been used by
	// now: `pending` may dangle after this line.
	facade.RemoveProxy(Proxy_Pending_Book_Preview::Name);
	if (book)
		SendNotification(Command_Open_Book_Preview::OpenBookPreview, book, Command_Open_Book_Preview::NoAnimation);
	return book != nullptr;
}

void Command_On_Lobby_Loading_Completed::ShowChangeLanguageAvailableMessageIfNeeded() const
{
	if (Get<Proxy_Player_Playthrough_Progress>(facade).HasSeenLanguageWindow() ||
		!Get<Proxy_Localization>(facade).IsCurrentLanguagePreferredToChange())
		return;
	// Marked as seen inside the callback, so a player who leaves before the message has its turn
	// can still be told the next time.
	Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([this] {
		Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(
			"#change_language_available_message", true, "#warning");
		Get<Proxy_Player_Playthrough_Progress>(facade).SetSeenLanguageWindow();
	});
}
