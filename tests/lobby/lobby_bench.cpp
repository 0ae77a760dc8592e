/*
 * Measures what the lobby costs in time and memory: building it, letting it rest, scrolling it,
 * and the work that follows when it is shown. The first three use a lobby made by hand, with only
 * the models it needs and invented books, so their number can be chosen. The last one runs in the
 * sample game. Setup happens outside the timed loops, so only the repeated work is measured. The
 * facade is shared by the whole process, so each lobby has to clear it before the next one is
 * made.
 */
#include "assets/localization.h"
#include "books/exclusive_event.h"
#include "books/recommended_books.h"
#include "books/server_state.h"
#include "core/after_lobby.h"
#include "core/config/remote_config.h"
#include "core/time/time_server.h"
#include "lobby/pages/lobby_window.h"
#include "platform/app/clock.h"
#include "played_game.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "ui/window/common_canvas.h"
#include "wallet/book_passes.h"

#include <algorithm>
#include <benchmark/benchmark.h>
#include <chrono>
#include <sys/resource.h>

// A lobby with some hundred or thousand books in ten groups, each with a cover of its own.

namespace
{
// Ten of the lobby's groups. It doesn't matter which.
const std::vector<std::string> groups = {"#directory_BillionaireCEO", "#directory_CelebrityCrushes",
	"#directory_RomanticSuspense", "#directory_Fantasy", "#directory_Spicy", "#day_of_week_monday",
	"#day_of_week_tuesday", "#day_of_week_wednesday", "#day_of_week_thursday", "#day_of_week_friday"};

// The order of the members matters: the engine keeps its data in the folder, so the folder is made
// first and removed last.
struct Large_Lobby
{
	const Temporary_Folder folder;
	Engine engine{{.size = {270, 480}, .dataFolder = folder}};
	Facade& facade = Facade::GetInstance();
	Window_UI_Lobby* window = nullptr;

	// The models and books are registered before the lobby's window is placed, and the canvas that
	// holds the window comes before it as well.
	explicit Large_Lobby(int count = 300)
	{
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		auto& texts = Get<Proxy_Resources_Localization>(facade);
		texts.RefreshLocalization("en");
		// The texts must be refreshed for English first, since this hands on what that call has
		// loaded.
		Get<Proxy_Localization>(facade).SetLocalizationData(texts.GetLocalizationData());
		facade.RegisterProxy(std::make_shared<Proxy_Firebase_Remote_Config>(facade));
		facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Broadcasts>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Exclusive_Collection_Event>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Recommended_Books>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Lobby_Group_Icons>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Current_Closable_Window_Stack>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Coupon_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Books_Server_State>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Time_Server>(facade));
		Get<Proxy_Time_Server>(facade).Start(DeviceUtcNow());
		MakeBooks(count);
		// The smallest canvas that will do: a root with the two named nodes, of which "uiRoot"
		// receives the lobby's window.
		const Node canvas = Instantiate(ParseTemplate(R"(
			import Game
			Node {
				place: "fill"
				classes: ["UIRoot"]
				Node { objectName: "recallMode" }
				Node { objectName: "uiRoot"; place: "fill" }
			})"),
			SceneRoot());
		facade.RegisterMediator(std::make_shared<Mediator_Common_Canvas>(*canvas.Get<UIRoot>(), facade));
		PlaceWindow(facade, LoadTemplate("UILobby"), canvas.Find("uiRoot"), true);
		window = SceneRoot().GetDown<Window_UI_Lobby>().Get();
	}
	// This runs before the members are destroyed, so the models and mediators go while the engine
	// still exists.
	~Large_Lobby() { facade.Clear(); }

	// Spreads the books evenly over the groups and keeps their order. Book 23 goes to group 23 %
	// 10 = 3, "#directory_Fantasy", with order 23. With 300 books, each group gets 30.
	void MakeBooks(int count)
	{
		Manifest_Book_List catalogue;
		std::vector<Lobby_Book> books;
		for (int i = 0; i < count; ++i)
		{
			const auto book = std::make_shared<VO_Lobby_Book_Data>();
			book->bookManifest.bookId = "book" + std::to_string(i);
			book->bookManifest.bookInSeries = 1;
			book->bookManifest.availableChapters = 3;
			book->bookManifest.lobbyBookName = "The story of the night number " + std::to_string(i);
			book->bookManifest.belongsToGroups = {groups[std::size_t(i) % groups.size()]};
			book->bookManifest.orderInGroups = {i};
			book->covers = std::make_shared<BookCovers>();
			// The same file serves all books, but each has its own picture object, so covers
			// aren't shared between them.
			book->covers->lobby =
				Packed_Picture([] { return ReadText(PROJECT_FOLDER "/tests/data/cover.jpg"); }, "lobby.png");
			books.push_back(book);
			// The catalogue takes a copy of the manifest, so the manifest must be complete by now.
			// Later changes to the book wouldn't reach it.
			catalogue.books.push_back(book->bookManifest);
		}
		catalogue.bookListGroups = groups;
		facade.RegisterProxy(std::make_shared<Proxy_Books_List>(facade));
		Get<Proxy_Books_List>(facade).SetBooksList(catalogue);
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(books, facade));
	}
	// Both lists are worked out anew each time, and the frame at the end counts too, so work that
	// is put off until the next frame is part of the result.
	void Build()
	{
		Proxy_Lobby_Book_List lists(facade);
		lists.UpdateLobbyBookList();
		lists.UpdateCatalogueBookList();
		Get<Mediator_Lobby_Window>(facade).BuildAndFillLobbyLayout(lists);
		engine.Frame(1 / 60.);
	}
};

// With 3000 books it must stay under 100 ms.
void BuildLobby(benchmark::State& state)
{
	Large_Lobby lobby(int(state.range(0)));
	for (auto _ : state)
		lobby.Build();
}
BENCHMARK(BuildLobby)->Arg(300)->Arg(3000)->Unit(benchmark::kMillisecond);

void RestingLobby(benchmark::State& state)
{
	Large_Lobby lobby;
	lobby.Build();
	// 120 frames are two seconds, in which whatever began with the build can settle before the
	// measurement.
	for (int i = 0; i < 120; ++i)
		lobby.engine.Frame(1 / 60.);
	for (auto _ : state)
		lobby.engine.Frame(1 / 60.);
}
BENCHMARK(RestingLobby)->Unit(benchmark::kMicrosecond);

// From the top to the bottom in ten seconds, with every frame drawn.
void ScrollLobby(benchmark::State& state)
{
	Large_Lobby lobby;
	lobby.Build();
	const std::string picture = (lobby.folder / "frame.png").string();
	// The player sees the lobby before he scrolls.
	lobby.engine.SavePicture(picture);
	std::vector<double> frames;
	// 601 frames take the position from 1 at the top to 0 at the bottom; frame 300 stands at 0.5.
	// Each time includes moving the list, the frame and saving the picture.
	for (auto _ : state)
		for (int i = 0; i <= 600; ++i)
		{
			const auto start = std::chrono::steady_clock::now();
			lobby.window->discoverPage->scrollRect->SetNormalizedPosition({0, 1 - float(i) / 600});
			lobby.engine.Frame(1 / 60.);
			lobby.engine.SavePicture(picture);
			frames.push_back(
				std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count());
		}
	// Sorting makes the middle element the median, here frames[300] of 601, and the last one the
	// longest.
	std::ranges::sort(frames);
	rusage use = {};
	getrusage(RUSAGE_SELF, &use);
	state.counters["usual frame ms"] = frames[frames.size() / 2];
	state.counters["longest frame ms"] = frames.back();
	// Linux gives this value in kilobytes. It is the peak of the whole process, so benchmarks that
	// ran earlier count as well.
	state.counters["MB"] = double(use.ru_maxrss) / 1024;
}
BENCHMARK(ScrollLobby)->Unit(benchmark::kMillisecond)->Iterations(1);

// In the open lobby of the sample game: measures everything that follows when the lobby is shown, and showing another
// book in the series strips of all windows.
void AfterTheLobby(benchmark::State& state)
{
	Played_Game game;
	game.Play(10);
	// Drops the frames of the launch, which would otherwise decide the longest one.
	game.frames.clear();
	// The frame's recorded time is replaced by the processor time of the action and the frame
	// together. The second of play afterwards adds its own frames, so delayed work can also become
	// the longest frame.
	const auto measure = [&](const auto& act) {
		const double start = ProcessorTime();
		act();
		game.Frame();
		game.frames.back() = ProcessorTime() - start;
		game.Play(1);
	};
	const auto& books = Get<Proxy_Loaded_Lobby_Books>(game.facade);
	for (auto _ : state)
	{
		measure([&] {
			Get<Proxy_Lobby_Source>(game.facade).currentSource = Proxy_Lobby_Source::Source::Startup;
			game.facade.SendNotification(Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown);
		});
		for (const auto& strip : SceneRoot().GetAllDown<Series_More_Books_In>(true))
			for (const char* book : {"lp1", "ex1"})
				measure([&] { strip->SetBookData(books.GetDataForBookIdOrNull(book)); });
	}
	state.counters["longest frame ms"] = game.LongestFrame();
}
BENCHMARK(AfterTheLobby)->Unit(benchmark::kMillisecond)->Iterations(3);
}
