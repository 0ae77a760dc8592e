/*
 * Loads everything a chapter needs and swaps the lobby for the story scene.
 * Command_Load_Chapter_Contents registers a mediator, whose registration starts one long task:
 * show the loading screen, unload the lobby, find the names of the bundles, download them, read
 * them into proxies and players, show the scene and start the story. FindBundles and
 * DownloadBundles fill the lists in needed, which ReadBundles uses up, so their order is fixed. An
 * exception on the way ends in Load, which reports it to the lobby.
 */
#include "story/chapter/load_chapter.h"

#include "assets/asset_helper.h"
#include "assets/loading_progress.h"
#include "assets/localization.h"
#include "core/app/app_lifecycle.h"
#include "core/app/game_state.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/time_markers.h"
#include "reports/launch.h"
#include "shop/price_converter.h"
#include "sound/game_sounds.h"
#include "story/chapter/begin_chapter.h"
#include "story/chapter/chapter_ab_tests.h"
#include "story/chapter/chapter_loading_screen.h"
#include "story/chapter/neighbours.h"
#include "story/choices/audio_call.h"
#include "story/choices/choices.h"
#include "story/reader/chapter_controller.h"
#include "story/reader/chapter_items.h"
#include "story/scene/ad_banner.h"
#include "story/scene/backgrounds.h"
#include "story/scene/looks.h"
#include "story/scene/story_menus.h"
#include "story/scene/story_scene.h"
#include "ui/window/common_canvas.h"

static const Made_At_Start<Command_Load_Chapter_Contents> loadContents;

namespace
{
constexpr char asset_phases[] = "chapter_loading: LoadChapterAssets: ";

// Phases that follow each other, each measured for analytics. One that doesn't come to its end is cancelled.
class Phases
{
public:
	Phases(std::string prefix, Facade& facade) : prefix(std::move(prefix)), facade(facade) {}
	~Phases()
	{
		// The key still names the open phase when an exception or a stopped task destroys this
		// object. The markers are searched for with Find, as they may be gone by then.
		if (auto* markers = Find<Proxy_Time_Markers>(facade))
			markers->CancelMarker(key);
	}

	void Begin(std::string_view name)
	{
		// Starting a phase finishes the one before it, so a row of Begin calls needs a single End.
		// On the first call the key is still empty.
		End();
		key = Get<Proxy_Time_Markers>(facade).StartMarkerAndReturnKey(prefix + std::string(name));
	}
	void End(Proxy_Time_Markers::Parameters parameters = {})
	{
		// The exchange empties the key, so the destructor can't cancel a phase that has been
		// finished.
		Get<Proxy_Time_Markers>(facade).FinishMarker(std::exchange(key, {}), std::move(parameters));
	}

private:
	const std::string prefix;
	Facade& facade;
	std::string key;
};

// Somebody or something listed twice in the manifest is a fault of the book: one entry would replace the other.
void RequireOnce(std::vector<std::string> names, std::string_view what)
{
	// Sorting a copy puts equal names side by side: "rain", "anna", "rain" becomes "anna", "rain",
	// "rain", and adjacent_find stops at the first "rain". The caller's order is untouched.
	std::ranges::sort(names);
	const auto repeated = std::ranges::adjacent_find(names);
	if (repeated != names.end())
		throw std::runtime_error(Format("the chapter names the {0} {1} twice", what, *repeated));
}

// The loading of one chapter. Registered until the chapter plays or has failed to load.
class Mediator_Chapter_Loading : public Mediator
{
public:
	Mediator_Chapter_Loading(Chapter chapter, Facade& facade)
		: Mediator(Command_Load_Chapter_Contents::Loading, facade), chapter(std::move(chapter))
	{
		// A chapter that starts automatically is already being loaded when the lobby requests its covers.
		Hear(Way_To_Lobby::LoadBookCovers, [this] { CancelOtherCovers(); });
	}

	// The task is kept in loading so that removing the mediator can stop it halfway.
	void OnRegister() override { RunInScene(facade, loading = Load()); }
	void OnRemove() override { loading.Stop(); }

private:
	Task<> Load();
	Task<> LoadAndBegin();
	void ShowLoadingScreen() const;
	void CancelOtherCovers() const;
	Task<> PrepareScene() const;
	Task<> FindBundles();
	Task<> DownloadBundles();
	Task<> ReadBundles() const;
	Task<std::vector<std::string>> GetCharacterBundles() const;
	Task<> LoadBackgrounds(std::vector<std::string> bundles) const;
	Task<Background_Set> LoadBackground(std::string name, std::string bundle) const;
	Task<> LoadMusic(std::vector<std::string> bundles) const;
	Task<> LoadPhenotypes(std::vector<std::string> bundles) const;
	template <typename Asset>
	Task<> LoadLooksManifest() const;
	template <typename Asset>
	Task<> LoadLooks(std::vector<std::string> ids, std::vector<std::string> bundles) const;
	Task<> LoadShowItems(std::vector<std::string> bundles) const;
	Task<> LoadAudioCalls(std::vector<std::string> names, std::vector<std::string> bundles) const;
	Task<> ShowScene() const;

	// Bundles that belong to the whole series, such as "waltz/music/rain".
	std::vector<std::string> BundlesOf(
		std::string_view folder, const std::vector<std::string>& names, std::string_view ending = {}) const;
	// A bundle that belongs to the book, such as "waltz/book1/outfits/manifest".
	std::string BookBundle(std::string_view name) const;
	// Loads the first asset of each bundle, in the same order. All are read in the background, in parallel.
	template <typename T>
	Task<std::vector<T>> LoadEach(std::vector<std::string> bundles) const;
	// Like LoadEach, but throws when a bundle has no such asset.
	template <typename T>
	Task<std::vector<T>> RequireEach(std::vector<std::string> bundles) const;

	const Chapter chapter;
	// The lists run parallel to those of the manifest: entry i of backgrounds belongs to
	// chapter->backgrounds[i], and calls[i] to callNames[i]. The readers give assets their names
	// by this position, so an entry must not be dropped or moved in one list alone.
	struct
	{
		std::string story;
		std::string names;
		std::vector<std::string> backgrounds;
		std::vector<std::string> characters;
		std::vector<std::string> music;
		std::vector<std::string> phenotypes;
		std::vector<std::string> items;
		std::vector<std::string> callNames;
		std::vector<std::string> calls;
		Look_Bundles looks;
	} needed;
	Any_Task loading;
	// Set by DownloadBundles and read by Load, which reports its size and duration with the marker
	// of the whole loading.
	Proxy_Runtime_Asset_Management_Helper::Download download;
};

Task<> Mediator_Chapter_Loading::Load()
{
	const std::string marker = Get<Proxy_Time_Markers>(facade).StartMarkerAndReturnKey(
		"chapter_loading", {{"chapter_id", chapter->GetFullId()}});
	// Keeps the exception beyond its handler, because the mediator is removed before the failure
	// is reported. By then Execute no longer finds a loading under way, and a new attempt is
	// possible.
	std::exception_ptr failure;
	try
	{
		co_await LoadAndBegin();
		Get<Proxy_Time_Markers>(facade).FinishDownloadingMarker(
			marker, std::uint64_t(download.bytes), download.seconds);
	}
	catch (const std::exception& error)
	{
		failure = std::current_exception();
		Extensions_Firebase::LogException(error, "Error loading chapter err: ");
		Get<Proxy_Time_Markers>(facade).CancelMarker(marker);
	}
	facade.RemoveMediator(mediatorName);
	if (failure)
		SendNotification(Way_To_Lobby::OnErrorLoadingBook, failure);
}

Task<> Mediator_Chapter_Loading::LoadAndBegin()
{
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Story_Bundles>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Delayed_Continue>(facade));
	// Later steps fetch the current chapter from this proxy, among them the command that begins
	// the story.
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Manifest>(chapter, facade));
	CancelOtherCovers();
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Loading);
	// Comes before the lobby is unloaded, so that the loading screen hides its removal.
	ShowLoadingScreen();

	Phases phases("chapter_loading: ", facade);
	phases.Begin("UnloadLobby");
	SendNotification(App::UnloadLobby);
	co_await NextFrame();
	phases.Begin("PrepareChapter");
	co_await PrepareScene();
	// Closes the phase here, so that the start of the ad banner isn't counted in either neighbour.
	phases.End();
	SendNotification(Command_Initialize_Ad_Banner::InitializeAdBanner);
	// This phase spans the three steps below. They measure their own parts with further Phases
	// objects under the longer prefix.
	phases.Begin("LoadChapterAssets");
	co_await FindBundles();
	co_await DownloadBundles();
	co_await ReadBundles();
	phases.Begin("FinishLoadingAndCleanup");
	co_await ShowScene();
	phases.End();

	// The state changes once the scene is shown, and before the story begins.
	Get<Proxy_Current_Game_State>(facade).SetState(Proxy_Current_Game_State::Chapter);
	SendNotification(Command_Initialize_Loaded_Chapter::InitializeLoadedBook);
	SendNotification(FirstLaunchEnds);
	SendNotification(Command_Load_Chapter_Contents::AnalyticsLoadedChapter, chapter);
	SendNotification(Mediator_AudioClip::StopLobbyBGM);
}

// The chapter gets the network for itself. Only the book that is offered after it still needs its pictures.
void Mediator_Chapter_Loading::CancelOtherCovers() const
{
	const std::string& language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	const auto& lobby = Get<Proxy_Loaded_Lobby_Books>(facade);
	// May be null, and then no other book is spared.
	const Lobby_Book offered = lobby.TryGetExclusivePopupAfterChapter(*chapter);
	std::vector<std::string> covers;
	// Books are compared by series, not by full id: while a chapter of "waltz" loads, the covers
	// of its other books keep loading too.
	for (const Lobby_Book& book : lobby.books)
		if (const auto& other = book->bookManifest;
			other.bookId != chapter->bookId && (!offered || other.bookId != offered->bookManifest.bookId))
			for (const std::string& name : {BookCovers::GetLobbyCoversBundleName(other, language),
					 BookCovers::GetLoadingAndPreviewCoversBundleName(other),
					 BookCovers::GetLobbyBooksSpineBundleName(other),
					 BookCovers::GetLobbyBookWordArtBundleName(other, language)})
				covers.push_back(name);
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).CancelBundlesLoading(covers);
}

void Mediator_Chapter_Loading::ShowLoadingScreen() const
{
	// The screen needs the lobby's entry for its cover. Without one the exception ends the loading
	// before the lobby is unloaded.
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(chapter->GetFullId());
	if (!book)
		throw std::runtime_error("the lobby has no book " + chapter->GetFullId());
	Get<Mediator_Chapter_Loading_Screen>(facade).ShowForBook(book);
	SendNotification(Way_To_Lobby::ChapterBegins, book);
	SendNotification(Chapter_Icons::SetVisibility, false);
}

Task<> Mediator_Chapter_Loading::PrepareScene() const
{
	facade.RegisterProxy(std::make_shared<Proxy_Last_Choice_Clicked_Index>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Price_Converter>(facade));
	facade.RegisterMediator(std::make_shared<Mediator_Backgrounds>(facade));
	Get<Mediator_Top_Menu_Panel>(facade).SetInLobby(false);
	// Removing the lobby has already kept this frame busy.
	co_await NextFrame();
	co_await LoadWindows(facade, story_windows);
	// The windows that were just loaded may lie above the loading screen, which is therefore moved
	// to the front again.
	Get<Mediator_Chapter_Loading_Screen>(facade).ShowAtTop();
}

Task<> Mediator_Chapter_Loading::FindBundles()
{
	Phases phases(asset_phases, facade);
	phases.Begin("get_bundles_ids");
	// Copied rather than referenced, because it is used again after the wait for the character
	// bundles.
	const std::string language = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	// For chapter 3 of the first "waltz" book in language "en", this gives
	// "waltz/book1/localized/en/chapters/3".
	needed.story = BookBundle(Format("localized/{0}/chapters/{1}", language, chapter->chapterNumber));
	needed.names = BookBundle(Format("localized/{0}/names/{1}", language, chapter->chapterNumber));
	needed.backgrounds = BundlesOf("backgrounds", chapter->backgrounds);
	needed.characters = co_await GetCharacterBundles();
	needed.music = BundlesOf("music", chapter->musicTracks);
	needed.phenotypes = BundlesOf("phenotypes", chapter->phenotypes, ".hd");
	needed.items = BundlesOf("items", chapter->showItems, ".hd");
	// A call without a recording in the current language is left out of both lists, so they stay
	// parallel.
	for (const AudioCall& call : chapter->audioCalls)
		if (Contains(call.languages, language))
		{
			needed.callNames.push_back(call.bundle);
			needed.calls.push_back(
				BookBundle(Format("chapter{0}/{1}/{2}", chapter->chapterNumber, language, call.bundle)));
		}
	// Checked before the download, so a faulty manifest costs no traffic.
	RequireOnce(chapter->characterStoryIdNames, "character");
	RequireOnce(needed.callNames, "call");
	phases.End();
}

Task<> Mediator_Chapter_Loading::DownloadBundles()
{
	Phases phases(asset_phases, facade);
	phases.Begin("chack_and_download_bundles");
	// Survives from an earlier chapter of the same run, in which case its tests are used again.
	if (!facade.HasProxy(Proxy_AB_Test_Asset_Management::Name))
		facade.RegisterProxy(std::make_shared<Proxy_AB_Test_Asset_Management>(facade));
	needed.looks =
		co_await Get<Proxy_AB_Test_Asset_Management>(facade).OutfitsAndHairsAbTest.GetOutfitsAndHaircutsBundles(
			chapter);
	// The four look manifests are always needed, even when the chapter lists no looks of that
	// kind, since ReadBundles requires each of them.
	std::vector<std::string> all = {needed.story, needed.names, BookBundle("haircuts/manifest"),
		BookBundle("outfits/manifest"), BookBundle("decorates/manifest"), BookBundle("bags/manifest")};
	for (const auto& some : {needed.items, needed.calls, needed.backgrounds, needed.characters, needed.music,
			 needed.phenotypes, needed.looks.haircuts, needed.looks.outfits, needed.looks.decorates, needed.looks.bags})
		all.insert(all.end(), some.begin(), some.end());
	auto& progress = Get<Proxy_Loading_Progress_Tracker>(facade);
	// Clears what an earlier loading left behind before the new list is tracked.
	progress.Reset();
	progress.StartLoadingTracking(1, all);
	// Must be finished before ReadBundles opens the bundles. The result is kept for the marker in
	// Load.
	download = co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).EnsureLatestVersions(all);
	phases.End({{"downloadedBytes", download.bytes}});
}

Task<> Mediator_Chapter_Loading::ReadBundles() const
{
	Phases phases(asset_phases, facade);
	phases.Begin("background_bundles");
	co_await LoadBackgrounds(needed.backgrounds);
	phases.Begin("character_bundles");
	auto& people = Get<Mediator_UI_Story>(facade).uiStory->characters;
	for (NpcAsset& character : co_await LoadEach<NpcAsset>(needed.characters))
	{
		// The number of people so far serves as the index of the current bundle, which works
		// because the list is empty at the start and grows by one on each turn.
		const std::string& bundle = needed.characters[people.size()];
		// Only a character with a still picture may be missing, not an animated one.
		if (!character && bundle.find("/anim/") != bundle.npos)
			throw Bundle_Error("the bundle " + bundle + " holds nobody");
		// A missing character leaves a null entry, so that those after it keep their positions.
		// Whoever reads this list has to expect null.
		people.push_back(character ? std::make_shared<NpcAsset>(std::move(character)) : nullptr);
	}
	phases.Begin("music_bunldes");
	co_await LoadMusic(needed.music);
	phases.Begin("storyText_bundles");
	// The results come in the order of the request: text[0] is the story and text[1] the display
	// names.
	const auto text = co_await RequireEach<std::string>({needed.story, needed.names});
	facade.RegisterProxy(std::make_shared<Proxy_Ink_Story>(text[0], facade));
	phases.Begin("display_names");
	// If no record can be read from the text, an empty mapping is registered and the chapter still
	// loads.
	facade.RegisterProxy(std::make_shared<Proxy_Display_Names_Mapping>(
		json::ReadRecord<Names_Chapter_Display>(text[1]).value_or(Names_Chapter_Display()), facade));
	phases.Begin("phenotypes_bundles");
	co_await LoadPhenotypes(needed.phenotypes);
	phases.Begin("haircuts_bundles");
	co_await LoadLooksManifest<Asset_Player_Haircut>();
	phases.Begin("hair_bundles");
	co_await LoadLooks<Asset_Player_Haircut>(chapter->haircuts, needed.looks.haircuts);
	phases.Begin("outfits_bundles");
	co_await LoadLooksManifest<Asset_Player_Outfit>();
	co_await LoadLooks<Asset_Player_Outfit>(chapter->outfits, needed.looks.outfits);
	phases.Begin("showitems_bundles");
	co_await LoadShowItems(needed.items);
	phases.Begin("audiocalls_bundles");
	co_await LoadAudioCalls(needed.callNames, needed.calls);
	phases.Begin("decorates_bundles");
	co_await LoadLooksManifest<Asset_Player_Decorate>();
	phases.Begin("decor_bundles");
	co_await LoadLooks<Asset_Player_Decorate>(chapter->decorates, needed.looks.decorates);
	phases.Begin("bags_bundles");
	co_await LoadLooksManifest<Asset_Player_Bag>();
	phases.Begin("bag_bundles");
	co_await LoadLooks<Asset_Player_Bag>(chapter->bags, needed.looks.bags);
	phases.Begin("init_for_current_chapter");
	// Runs last, when the phenotypes, the looks and their manifests are registered.
	InitializePremiumContent(facade);
	phases.End();
}

std::vector<std::string> Mediator_Chapter_Loading::BundlesOf(
	std::string_view folder, const std::vector<std::string>& names, std::string_view ending) const
{
	// With the folder "items", the name "ring" and the ending ".hd", the series "waltz" gives
	// "waltz/items/ring.hd".
	std::vector<std::string> bundles;
	for (const std::string& name : names)
		bundles.push_back(Format("{0}/{1}/{2}{3}", chapter->bookId, folder, name, ending));
	return bundles;
}

std::string Mediator_Chapter_Loading::BookBundle(std::string_view name) const
{
	return Format("{0}/book{1}/{2}", chapter->bookId, chapter->bookInSeries, name);
}

template <typename T>
Task<std::vector<T>> Mediator_Chapter_Loading::LoadEach(std::vector<std::string> bundles) const
{
	// Tasks for all bundles are made before the first is awaited. Awaiting them in list order puts
	// the asset of bundles[i] at loaded[i], whichever is ready first.
	std::vector<Task<T>> reading;
	for (const std::string& bundle : bundles)
		reading.push_back(Get<Proxy_Runtime_Asset_Helper>(facade).LoadAssetAsync<T>(bundle));
	std::vector<T> loaded;
	for (Task<T>& asset : reading)
		loaded.push_back(co_await std::move(asset));
	co_return loaded;
}

template <typename T>
Task<std::vector<T>> Mediator_Chapter_Loading::RequireEach(std::vector<std::string> bundles) const
{
	auto loaded = co_await LoadEach<T>(bundles);
	for (std::size_t i = 0; i < loaded.size(); ++i)
	{
		bool isThere;
		// A string has no conversion to bool, so an empty text counts as missing; other assets are
		// asked directly.
		if constexpr (std::same_as<T, std::string>)
			isThere = !loaded[i].empty();
		else
			isThere = bool(loaded[i]);
		if (!isThere)
			throw Bundle_Error("the bundle " + bundles[i] + " holds nothing for the chapter");
	}
	co_return loaded;
}

// Takes the animated version of a character where the server has one, else the still picture.
Task<std::vector<std::string>> Mediator_Chapter_Loading::GetCharacterBundles() const
{
	const auto still = BundlesOf("characters", chapter->characterStoryIdNames, ".hd");
	const auto animated = BundlesOf("characters/anim", chapter->characterStoryIdNames, ".hd");
	// Asks for the animated versions in one request. A name that isn't in the answer falls back to
	// the still picture at the same index, for example "waltz/characters/anna.hd" instead of
	// "waltz/characters/anim/anna.hd". ReadBundles recognizes the animated ones by "/anim/" in the
	// path.
	const auto onServer = co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).GetBundlesData(animated);
	std::vector<std::string> bundles;
	for (std::size_t i = 0; i < still.size(); ++i)
		bundles.push_back(Contains(onServer, animated[i]) ? animated[i] : still[i]);
	co_return bundles;
}

// The sets are stacked vertically in the world.
Task<> Mediator_Chapter_Loading::LoadBackgrounds(std::vector<std::string> bundles) const
{
	constexpr float set_height = 15;
	std::vector<Task<Background_Set>> reading;
	for (std::size_t i = 0; i < bundles.size(); ++i)
		reading.push_back(LoadBackground(chapter->backgrounds[i], bundles[i]));
	// The first three sets lie at heights 0, 15 and 30. A set that is missing from its bundle is
	// logged and leaves its place empty, so the heights of the others don't depend on it.
	for (std::size_t i = 0; i < bundles.size(); ++i)
		if (const Background_Set set = co_await std::move(reading[i]))
			Get<Mediator_Backgrounds>(facade).backgrounds.AddBackgroundsFromSet(set, {0, set_height * float(i)});
		else
			Logger_Orvane::LogError("Loading background asset from bundle failed: " + bundles[i]);
}

Task<Background_Set> Mediator_Chapter_Loading::LoadBackground(std::string name, std::string bundle) const
{
	try
	{
		co_return co_await Get<Proxy_Runtime_Asset_Helper>(facade).LoadAssetAsync<Background_Set>(bundle);
	}
	catch (const std::exception& error)
	{
		// Adds the background's name and bundle to the message, since the caller awaits many of
		// these tasks. As Bundle_Error it ends the loading, unlike an empty set, which is returned
		// and merely logged.
		throw Bundle_Error(Format("Background 加载失败: {0} , {1}, message: {2}", name, bundle, error.what()));
	}
}

Task<> Mediator_Chapter_Loading::LoadMusic(std::vector<std::string> bundles) const
{
	const auto& player = Get<Mediator_Music_Player>(facade).player;
	// Removes the tracks of an earlier chapter before those of this one are added.
	player->Clear();
	for (const Clip& track : co_await LoadEach<Clip>(bundles))
		player->AddAudioClip(track);
}

Task<> Mediator_Chapter_Loading::LoadPhenotypes(std::vector<std::string> bundles) const
{
	std::vector<Look<Asset_Full_Player>> phenotypes;
	for (Asset_Full_Player& phenotype : co_await RequireEach<Asset_Full_Player>(bundles))
	{
		// The size before the push is the index of this phenotype: the first takes name 0, the
		// second name 1. The name comes from the manifest, whatever the asset itself is called.
		phenotype.name = chapter->phenotypes[phenotypes.size()];
		phenotypes.push_back(std::make_shared<Asset_Full_Player>(std::move(phenotype)));
	}
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Player_Phenotypes>(std::move(phenotypes), facade));
}

template <typename Asset>
Task<> Mediator_Chapter_Loading::LoadLooksManifest() const
{
	// A book without this manifest can't be played: RequireEach throws when the text is empty.
	const auto manifest = co_await RequireEach<std::string>({BookBundle(Format("{0}/manifest", Asset::folder))});
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Looks_Manifest<Asset>>(
		json::Read<Manifest_Player_Looks<Asset>>(manifest.front()), facade));
}

template <typename Asset>
Task<> Mediator_Chapter_Loading::LoadLooks(std::vector<std::string> ids, std::vector<std::string> bundles) const
{
	std::vector<Look<Asset>> looks;
	for (Asset& look : co_await RequireEach<Asset>(bundles))
	{
		// The asset of an A/B variant isn't named like its look.
		look.name = ids[looks.size()];
		// Built from the name set above, so a variant shares the description of the look it
		// replaces.
		look.describeKey =
			Format(Asset::describeKeyPattern, Culture().ToUpper(chapter->bookId), chapter->bookInSeries, look.name);
		looks.push_back(std::make_shared<Asset>(std::move(look)));
	}
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Looks<Asset>>(std::move(looks), facade));
}

Task<> Mediator_Chapter_Loading::LoadShowItems(std::vector<std::string> bundles) const
{
	// Without items no Proxy_Loaded_Chapter_Items is registered, so its users have to check
	// whether it exists.
	if (bundles.empty())
		co_return;
	auto items = co_await RequireEach<Asset_Show_Item>(bundles);
	for (std::size_t i = 0; i < items.size(); ++i)
		items[i].name = chapter->showItems[i];
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Chapter_Items>(std::move(items), facade));
}

Task<> Mediator_Chapter_Loading::LoadAudioCalls(std::vector<std::string> names, std::vector<std::string> bundles) const
{
	// Comes before the early return, so that a chapter without calls doesn't keep those of the
	// last one.
	Get<Mediator_Audio_Calls_Player>(facade).player->Clear();
	if (bundles.empty())
		co_return;
	const auto recordings = co_await RequireEach<Clip>(bundles);
	const auto calls = std::make_shared<Proxy_Loaded_Audio_Calls>(facade);
	// Recording and name belong together by index, as FindBundles added them in pairs.
	for (std::size_t i = 0; i < names.size(); ++i)
		calls->AddAudioClipName(recordings[i], names[i]);
	facade.RegisterProxy(calls);
}

Task<> Mediator_Chapter_Loading::ShowScene() const
{
	// The controller is registered before the story's node becomes active and before the chapter
	// is initialized.
	facade.RegisterMediator(std::make_shared<Mediator_Chapter_Controller>(facade));
	co_await NextFrame();
	Get<Mediator_UI_Story>(facade).uiStory->GetNode().SetActive(true);
	Get<Mediator_Tap_To_Continue_Panel>(facade).PutOnTop();
	auto& menu = Get<Mediator_Story_Top_Menu_Panel>(facade);
	menu.CheckMonetaryData();
	menu.PutOnTop();
	// A window may have opened meanwhile, such as the diamonds of the day when the store answers late.
	Get<Mediator_Common_Canvas>(facade).RaiseWindows();
	Get<Mediator_Story_Menu_Hiding>(facade).HideAllImmediatelyAfterLoading();
	// The panels and windows above have been moved to the front, so the loading screen has to be
	// raised once more to cover them.
	Get<Mediator_Chapter_Loading_Screen>(facade).ShowAtTop();
	Get<Proxy_Loading_Progress_Tracker>(facade).FinishLoading();
	// Gives the scene one more frame behind the loading screen before it is uncovered.
	co_await NextFrame();
	Get<Mediator_Chapter_Loading_Screen>(facade).SetActive(false);
	SendNotification(Command_Load_Chapter_Contents::OnChapterLoadingCompleted);
	facade.RemoveProxy(Proxy_User_Closet_Is_Opened_Meta::Name);
}
}

void Command_Load_Chapter_Contents::Execute(const Chapter& chapter)
{
	// One loading at a time: a second request is dropped with a warning, not queued. The name is
	// free again once Load removes the mediator, after success as well as failure.
	if (facade.HasMediator(Loading))
		return Logger_Orvane::LogWarning("A chapter is being loaded already");
	facade.RegisterMediator(std::make_shared<Mediator_Chapter_Loading>(chapter, facade));
}
