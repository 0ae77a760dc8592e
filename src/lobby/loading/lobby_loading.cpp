/*
 * Builds the lobby in one coroutine, Load: the windows first, then the catalogue and the chapter
 * texts out of the bundle for the current language, then the player's progress, and at last the
 * layout. The steps hand their results on through proxies registered with the facade, so their
 * order matters: the chapters are read for the books in the registered list, the progress goes
 * into the lobby books made from it, and the layout shows both. A std::exception thrown in a step
 * ends in the one handler in Load, which clears the loading progress and sends the error on.
 */
#include "lobby/loading/lobby_loading.h"

#include "accounts/synchronization.h"
#include "assets/asset_helper.h"
#include "assets/loading_progress.h"
#include "assets/localization.h"
#include "books/loaded_books.h"
#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/app/splash_progress.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "core/time/main_loop.h"
#include "core/time/time_markers.h"
#include "lobby/loading/load_covers.h"
#include "lobby/loading/loading_errors.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/loading/splash_window.h"
#include "lobby/messages/personalized_messages.h"
#include "lobby/pages/full_screen_windows.h"
#include "lobby/pages/lobby_window.h"
#include "lobby/pages/navigation_bar.h"
#include "lobby/preview/open_book.h"
#include "lobby/preview/preview_message.h"
#include "player/install_link.h"
#include "player/playthrough_profile.h"
#include "reports/launch.h"
#include "social/mailbox.h"
#include "sound/game_sounds.h"
#include "ui/window/window_loader.h"
#include "ui/window/window_stack.h"
#include "wallet/key_restoration.h"
#include "wallet/wallet.h"

static const Made_At_Start<Command_Initialize_And_Load_Lobby> loadLobby;

namespace
{
constexpr char group_icons[] = "v2/lobby_group_icons.sd";

// A slip in one of the texts costs that chapter, not the lobby.
template <typename T>
std::shared_ptr<T> ReadChapterRecord(const std::map<std::string, std::string>& texts, const std::string& name)
{
	const auto text = texts.find(name);
	// Null stands for a missing text as well as for one that gives no record. Only a thrown error
	// is logged here, so the caller must report the rest if it matters.
	if (text == texts.end())
		return nullptr;
	try
	{
		if (auto record = json::ReadRecord<T>(text->second))
			return std::make_shared<T>(std::move(*record));
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(Format("Cannot read {0}: {1}", name, error.what()));
	}
	return nullptr;
}

// The number of available chapters, and one more while the next one is announced.
int CountChapterTexts(const Manifest_Localized_Book& book)
{
	const bool isNextAnnounced = !book.isFullyReleased && book.availableChapters > 0;
	// With 5 available chapters this gives 6 for a book that still grows and 5 for a finished one.
	// With 0 it gives 1, so the first chapter is looked up even then.
	return std::max(1, book.availableChapters + (isNextAnnounced ? 1 : 0));
}

// What the bundle of the catalogue says about the chapters of all books.
struct Chapters_Of_Books
{
	std::vector<Chapter_Info> infos;
	std::vector<Chapter> manifests;
};

Chapters_Of_Books ReadChapters(
	const std::vector<Manifest_Localized_Book>& books, const std::map<std::string, std::string>& texts)
{
	Chapters_Of_Books chapters;
	for (const Manifest_Localized_Book& book : books)
		for (int chapter = 1; chapter <= CountChapterTexts(book); ++chapter)
		{
			// For book "roses", second in its series, the manifest of chapter 3 is found under
			// "roses_book2_manifest_3".
			const auto name = [&](std::string_view kind) {
				return Format("{0}_book{1}_{2}_{3}", book.bookId, book.bookInSeries, kind, chapter);
			};
			if (const auto info = ReadChapterRecord<Info_Localized_Chapter>(texts, name("chapter_info")))
			{
				// Taken from the catalogue and the loop, whatever the text says, so that the info
				// agrees with the name under which it was found.
				info->fullBookId = book.GetFullId();
				info->chapterNumber = chapter;
				chapters.infos.push_back(info);
			}
			else
				Logger_Orvane::LogWarning(Format("Cannot find chapter info {0} ch {1}", book.GetFullId(), chapter));
			// Looked up apart from the info: a chapter may have one without the other, so the two
			// result lists can differ in length and their indices don't correspond.
			if (const auto manifest = ReadChapterRecord<Manifest_Chapter>(texts, name("manifest")))
				chapters.manifests.push_back(manifest);
		}
	return chapters;
}

// Chapters may have come since the player finished the book, or gone since he began them. A book that has none at the
// moment keeps its progress until they are back.
void FollowCatalogue(VO_Book_Progress_Current_Chapter& progress, const Manifest_Localized_Book& book)
{
	const int chapters = book.availableChapters;
	progress.chapterNumber = std::max(progress.chapterNumber, VO_Book_Progress_Current_Chapter::FirstChapter);
	// A player who finished chapter 3 of what are now 5 goes on to chapter 4, not yet started. One
	// who finished chapter 5 of 5 stays there, completed.
	if (progress.hasCompleted && progress.chapterNumber < chapters)
	{
		progress.hasAlreadyStarted = progress.hasCompleted = false;
		++progress.chapterNumber;
	}
	// Chapter 6 of a book that now has 4 becomes chapter 4, completed. Without the test for 0, a
	// book whose chapters are all gone would be set to chapter 0.
	if (chapters > 0 && progress.chapterNumber > chapters)
	{
		progress.chapterNumber = chapters;
		progress.hasCompleted = true;
		// Only here, and not in the file: another catalogue, such as that of another language, may have the chapter.
		progress.hasAlreadyStarted = false;
	}
}

// Removes a group and what the second list says about it at the same index. That list may be shorter.
void RemoveGroup(std::vector<std::string>& groups, auto& details, std::string_view group)
{
	// From the end, because erasing moves the later entries down and a loop going forward would
	// skip one. The index is signed, so that it can fall below 0 and end the loop, also for an
	// empty list.
	for (auto i = std::ssize(groups) - 1; i >= 0; --i)
	{
		if (groups[std::size_t(i)] != group)
			continue;
		groups.erase(groups.begin() + i);
		if (i < std::ssize(details))
			details.erase(details.begin() + i);
	}
}
}

void Command_Initialize_And_Load_Lobby::PatchWeeklyUpdateGroup(Manifest_Book_List& bookList)
{
	constexpr auto& group = Proxy_Lobby_Book_List::LobbyWeeklyUpdateGroup;
	int order = 0;
	for (Manifest_Localized_Book& book : bookList.books)
	{
		// Every book loses its old entry first, also the fully released ones, so a finished book
		// leaves the group and a second run doesn't add the group twice.
		RemoveGroup(book.belongsToGroups, book.orderInGroups, group);
		if (book.isFullyReleased)
			continue;
		book.belongsToGroups.emplace(book.belongsToGroups.begin(), group);
		// Both lists get their entry at the front, which keeps their indices in step. The number
		// counts only books in the group: if the first and third books still grow and the second
		// is finished, they get 0 and 1.
		book.orderInGroups.insert(book.orderInGroups.begin(), order++);
	}
	RemoveGroup(bookList.bookListGroups, bookList.bookListIcons, group);
	// Here order is the number of books in the group. With none, the group stays out of the
	// catalogue, from which the line above has just removed it.
	if (order == 0)
		return;
	bookList.bookListGroups.emplace(bookList.bookListGroups.begin(), group);
	bookList.bookListIcons.emplace(bookList.bookListIcons.begin(), "meizhou_gengxin_icon");
}

Task<> Command_Initialize_And_Load_Lobby::LoadPersonalizedMessageIcons() const
{
	co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).EnsureLatestVersion(
		Handler_Personalized_Message_Broadcast::IconsStorageAssetBundleName);
}

Task<> Command_Initialize_And_Load_Lobby::Load()
{
	try
	{
		co_await MeasurePhase(facade, "initialize_lobby", [this] { return InitializeLobby(); });
		Get<Proxy_Loading_Progress_Tracker>(facade).StartLoadingTracking(0.8f, {group_icons});
		co_await MeasurePhase(facade, "lobby_group_icons_loading", [this] { return LoadGroupIcons(); });
		co_await LoadBooks();
		UpdateBooksProgress();
		co_await SynchronizeProgress();
		SetFirstLaunchDefaults();
		auto& progress = Get<Proxy_Loading_Progress_Tracker>(facade);
		progress.FinishLoading();
		progress.Reset();
		// The game server may have sent other progress.
		UpdateBooksProgress();
		// The first batch runs before the layout is built and the others after it, when the lobby
		// books, the layout and the currency sources are in place.
		Before_Lobby::RunFirst(facade);
		CreateLobbyLayout();
		Get<Proxy_Currency_Tracking>(facade).InitializeReceivingSources();
		Before_Lobby::RunOthers(facade);
		// Analytics knows this phase too, though the messages load what they need when they are shown.
		auto& markers = Get<Proxy_Time_Markers>(facade);
		markers.FinishMarker(markers.StartMarkerAndReturnKey("load_personalized_messages_and_icons"));
		CompleteLoading();
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "Error loading lobby: ");
		Get<Proxy_Loading_Progress_Tracker>(facade).Reset();
		// Must be called inside the handler, where the current exception still exists. It passes
		// on the error with its own type, not just as a std::exception.
		SendNotification(Command_On_Error_Loading_Lobby::OnErrorLoadingLobby, std::current_exception());
	}
}

Task<> Command_Initialize_And_Load_Lobby::InitializeLobby()
{
	co_await LoadWindows(facade, lobby_windows);
	SendNotification(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged);
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Lobby);
	// Command_Unload_Lobby removes both of these mediators. A load that wasn't preceded by it
	// finds them in place and keeps them, rather than registering a second one.
	if (!facade.HasMediator(Mediator_Full_Screen_Lobby_Windows_Stack::Name))
		facade.RegisterMediator(std::make_shared<Mediator_Full_Screen_Lobby_Windows_Stack>(facade));
	if (!facade.HasMediator(Mediator_Book_Preview_Opening::Name))
		facade.RegisterMediator(std::make_shared<Mediator_Book_Preview_Opening>(facade));
}

Task<> Command_Initialize_And_Load_Lobby::LoadGroupIcons()
{
	Bundle icons = co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).LoadAndReturnBundle(group_icons);
	Get<Proxy_Lobby_Group_Icons>(facade).SetIconsBundleLoaded(std::move(icons));
	// The bundle stays open until Proxy_Lobby_Group_Icons has taken its icons out.
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(group_icons);
}

Task<> Command_Initialize_And_Load_Lobby::LoadBooks()
{
	const std::string language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	const std::string bundleName = "lobby_book_lists/" + language;
	Get<Proxy_Loading_Progress_Tracker>(facade).StartLoadingTracking(0.85f, {bundleName});
	Manifest_Book_List catalogue;
	// The lambda is itself a coroutine and writes to locals by reference. That works because it is
	// awaited here, while they are still alive.
	co_await MeasurePhase(facade, "load_lobby_bundle_and_initialize_book_list",
		[&]() -> Task<> { catalogue = co_await LoadLobbyBundleAndInitializeBookList(facade, bundleName, language); });
	// Before the list is registered, because chapters and lobby books are made from that list: a
	// hidden book gets neither.
	std::erase_if(catalogue.books, [](const Manifest_Localized_Book& book) { return book.hasHide; });
	facade.RegisterProxy(std::make_shared<Proxy_Books_List>(facade));
	Get<Proxy_Books_List>(facade).SetBooksList(std::move(catalogue));

	co_await MeasurePhase(facade, "load_books_to_lobby_routine", [&] { return LoadChapters(bundleName); });
	// Only now, since LoadChapters reads its texts from the same bundle.
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(bundleName);
}

// The name is taken by value, so that the coroutine has its own copy for as long as it is
// suspended.
Task<> Command_Initialize_And_Load_Lobby::LoadChapters(std::string bundleName) const
{
	auto texts = co_await Get<Proxy_Runtime_Asset_Helper>(facade).LoadBooksToLobbyRoutine(bundleName);
	// A copy, which the worker gets in turn, so that ReadChapters works on its own data and
	// doesn't reach into the proxy from the other thread. The proxies below are filled after the
	// worker is done.
	const std::vector<Manifest_Localized_Book> books = Get<Proxy_Books_List>(facade).booksList().books;
	// On another thread: there may be thousands of texts, and the splash screen is animated.
	const auto chapters =
		co_await RunOnWorker([books, texts = std::move(texts)] { return ReadChapters(books, texts); });

	const auto manifests = std::make_shared<Proxy_Loaded_Book_Chapters_Manifests>(facade);
	std::ranges::for_each(chapters.manifests, [&](const Chapter& chapter) { manifests->Add(chapter); });
	facade.RegisterProxy(manifests);
	const auto infos = std::make_shared<Proxy_Loaded_Localized_Chapters_Info>(facade);
	std::ranges::for_each(chapters.infos, [&](const Chapter_Info& info) { infos->Add(info); });
	facade.RegisterProxy(infos);
	// One record for each book, in the order of the catalogue. The progress in it means nothing
	// until UpdateBooksProgress has run.
	std::vector<Lobby_Book> records;
	for (const Manifest_Localized_Book& book : books)
	{
		records.push_back(std::make_shared<VO_Lobby_Book_Data>());
		records.back()->bookManifest = book;
	}
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(std::move(records), facade));
}

void Command_Initialize_And_Load_Lobby::UpdateBooksProgress() const
{
	auto& loaded = Get<Proxy_Loaded_Lobby_Books>(facade);
	for (const Lobby_Book& book : loaded.books)
	{
		// Read anew at each call, so the result doesn't build on what FollowCatalogue changed last
		// time. A book without stored progress gets a fresh record.
		book->chapterProgress = Utility_Book_Progress::GetChapterProgressFor(book->GetFullId())
									.value_or(VO_Book_Progress_Current_Chapter());
		FollowCatalogue(book->chapterProgress, book->bookManifest);
		// After FollowCatalogue, so that it works with the corrected chapter number.
		loaded.UpdateCurrentChapterDataOfBook(*book);
	}
	loaded.booksChapterDataIsUpdated = true;
}

Task<> Command_Initialize_And_Load_Lobby::SynchronizeProgress() const
{
	Get<Proxy_Loading_Progress_Tracker>(facade).StartLoadingTracking(
		1, {"all_presented_books", Proxy_Synchronize_Game_Progress::GameProgressSynchronizationTag,
			   "personalized_message_icons"});
	auto& markers = Get<Proxy_Time_Markers>(facade);
	const std::string marker = markers.StartMarkerAndReturnKey("synchronization");
	co_await Get<Proxy_Synchronize_Game_Progress>(facade).SynchronizeIfNeeded();
	// Asked after the synchronization, which may have brought progress from elsewhere.
	const bool isFirstLaunch = Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch();
	Get<Proxy_Time_Markers>(facade).FinishMarker(marker, {{"first_launch", isFirstLaunch}});
}

void Command_Initialize_And_Load_Lobby::SetFirstLaunchDefaults() const
{
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.RefreshIsFirstSession(true);
	// Before the notification, so that its listeners find the campaign in the profile.
	RememberCampaign();
	SendNotification(OnProgressSynchronized);
	// For a returning player the first launch is declared over. A new one gets the book chosen by
	// the test as his last book.
	if (!profile.IsFirstLaunch())
		SendNotification(FirstLaunchEnds);
	else
		profile.SetLastBook(Get<Proxy_AB_Tests>(facade).Get<Test_First_Book_AB>().GetFirstBook());
	Get<Proxy_Player_Monetary_Data>(facade).SetDefaultValuesIfFirstLaunch();
	// Sent once the last book and the wallet's defaults are set, so that the request follows both.
	if (profile.IsFirstLaunch())
		SendNotification(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}

void Command_Initialize_And_Load_Lobby::RememberCampaign() const
{
	const auto& link = Get<Mediator_Facebook>(facade);
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// An empty name leaves the stored one alone: a launch without a campaign doesn't wipe out what
	// an earlier one remembered. The creative name below is treated the same way.
	if (!link.CampaignName.empty())
		profile.SetDeeplinkCampaignName(link.CampaignName);
	if (!link.CreativeName.empty())
		profile.SetDeeplinkCreativeName(link.CreativeName);
}

void Command_Initialize_And_Load_Lobby::CreateLobbyLayout() const
{
	const auto books = std::make_shared<Proxy_Lobby_Book_List>(facade);
	books->UpdateLobbyBookList();
	books->UpdateCatalogueBookList();
	// Registered when both lists are filled, so that nobody gets it half done.
	facade.RegisterProxy(books);
	Get<Proxy_Lobby_Group_Icons>(facade).UpdateGroupIcons(Get<Proxy_Books_List>(facade).booksList());
	Get<Mediator_Lobby_Window>(facade).BuildAndFillLobbyLayout(*books);
	LinkSeries();
}

void Command_Initialize_And_Load_Lobby::LinkSeries() const
{
	const auto& loaded = Get<Proxy_Loaded_Lobby_Books>(facade);
	// If book 1 names book 2 as its next, 1 gets 2 as nextBookData and 2 gets 1 as
	// previousBookData. The last book of a series finds no record and sets no link. Should two
	// books name the same next one, the later in the list becomes its previous.
	for (const Lobby_Book& book : loaded.books)
		if (const auto next = loaded.GetDataForBookIdOrNull(book->bookManifest.nextBookInSeries))
		{
			book->nextBookData = next;
			next->previousBookData = book;
		}
}

void Command_Initialize_And_Load_Lobby::CompleteLoading() const
{
	SendNotification(Proxy_Keys_Restoration::DataChanged);
	Get<Proxy_Current_Splash_Loading_Progress>(facade).SetLobbyBookArtsLoaded(true);
	SendNotification(Command_Update_Quick_Continue_Book::UpdateQuickContinueBook);
	SendNotification(Command_Register_One_Second_Passed_Callback::RegisterOneSecondPassedCallback);
	Get<Proxy_Mail>(facade).Initialize();
	SendNotification(FinishLoadingLobby);
	// Requested after SetLobbyBookArtsLoaded above, so that flag doesn't tell whether the covers
	// have arrived.
	SendNotification(Command_Load_Book_Covers::LoadBookCovers);
	SendNotification(Mediator_AudioClip::PlayLobbyBGM);
}
