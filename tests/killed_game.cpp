// Runs the whole game in processes that are killed while the player buys. KILLS=100 sets how often.
#include "lobby/loading/splash_window.h"
#include "local_backend.h"
#include "net/environment.h"
#include "platform/app/engine.h"
#include "platform/data/storage.h"
#include "platform/net/http.h"
#include "platform/scene/view.h"
#include "platform/services/store.h"
#include "shop/product_kinds.h"
#include "shop/purchase_flow.h"
#include "ui/window/window_stack.h"
#include "wallet/book_passes.h"
#include "wallet/event_tickets.h"
#include "wallet/wallet.h"

#include <chrono>
#include <gmock/gmock.h>
#include <regex>
#include <set>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <thread>

namespace
{
using namespace std::chrono_literals;

// Start() hands these two to the new process. If the folder is set, the test knows that it is the
// game and not the one that kills it.
constexpr char folder_variable[] = "KILLED_GAME_FOLDER";
constexpr char back_end_variable[] = "KILLED_GAME_BACK_END";
// What each payment brings.
const std::vector<int> contents = {60, 3, 2, 1, 1};

// What the player has. The game writes it to a file as JSON for the test to read. The amounts
// stand in the order of `contents`, because the test compares them by index.
struct Owned
{
	std::vector<int> amounts;
	std::vector<std::string> payments;

	static void Fields(auto&& field, auto& owned)
	{
		field("amounts", owned.amounts);
		field("payments", owned.payments);
	}
};

// Plays until it is killed, or until all that was paid for is there.
struct Player
{
	explicit Player(const std::string& folder) : engine({.dataFolder = folder})
	{
		// The server and the store's answer are set before the scene starts.
		Defines::UseBackEnd(std::getenv(back_end_variable));
		store::GetSandbox().answer = store::Outcome::delivered;
		scene = Instantiate(LoadTemplate("Start_Scene"), SceneRoot());
		RunUntil([this] {
			// A splash window that isn't there yet doesn't count as gone, so this waits until it
			// has come and been hidden.
			const auto* splash = Find<Mediator_Splash_Loading_Window>(facade);
			return splash && !splash->GetWindow()->GetNode().IsActive();
		});
	}
	void RunUntil(const std::function<bool()>& condition)
	{
		// Game time stands still while transfers are open, so a slow answer costs the game no
		// time. The loop has no limit of its own; the alarm set in Start() ends it.
		while (!condition())
			engine.Frame(http::CountOpenTransfers() > 0 ? 0 : 1. / 60);
	}
	void Buy()
	{
		const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
		const std::size_t before = wallet.data.purchases.size();
		Executor_Purchase purchase;
		purchase.originalSku = "com.orvane.quillmere.4_99_dollars";
		purchase.product = flowers_product;
		purchase.dravoRecommendationsOfferId = OfferId::Ignored;
		purchase.diamonds = contents[0];
		purchase.keys = contents[1];
		purchase.outfitTickets = contents[2];
		purchase.hourPasses = contents[3];
		purchase.dayPasses = contents[4];
		facade.SendNotification(Executor_Purchase::InitializePayment, purchase);
		// A further entry in the wallet's history shows that the payment has arrived.
		RunUntil([&] { return wallet.data.purchases.size() > before; });
		// Closes what the purchase opened, with a second of frames for each window, before the
		// next purchase.
		while (const auto top = Get<Proxy_Current_Closable_Window_Stack>(facade).GetTopStackWindow())
		{
			top->Close({});
			for (int frame = 0; frame < 60; ++frame)
				engine.Frame(1. / 60);
		}
	}
	Owned Look() const
	{
		using Pass = VO_Book_Pass_Storage::Type;
		const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
		const auto& passes = Get<Proxy_Book_Passes_Storage>(facade);
		Owned owned{{wallet.totalDiamonds(), wallet.keys(), Get<Proxy_Event_Ticket>(facade).GetTicketsAmount(),
						passes.GetInStockPassesAmount(Pass::Hour), passes.GetInStockPassesAmount(Pass::Day)},
			{}};
		std::ranges::transform(
			wallet.data.purchases, std::back_inserter(owned.payments), &VO_Store_Payment::transactionId);
		return owned;
	}

	Engine engine;
	Node scene;
	Facade& facade = Facade::GetInstance();
};

// Starts this test program again, as the game.
pid_t Start(const std::filesystem::path& folder, const Local_Backend& backEnd)
{
	// The parent gets the process id and returns. All that follows runs in the child.
	const pid_t game = fork();
	if (game != 0)
		return game;
	// The game dies with the test that started it. This setting and the alarm outlast execl().
	prctl(PR_SET_PDEATHSIG, SIGKILL);
	// Ends a process that hangs.
	alarm(60);
	setenv(folder_variable, folder.c_str(), 1);
	setenv(back_end_variable, backEnd.Address().c_str(), 1);
	// With sharding left on, the one test chosen below might belong to another shard, and the game
	// would end without playing.
	unsetenv("GTEST_TOTAL_SHARDS");
	unsetenv("GTEST_SHARD_INDEX");
	if (!std::freopen("/dev/null", "w", stdout) || !std::freopen("/dev/null", "w", stderr))
		_exit(1);
	execl("/proc/self/exe", "tests", "--gtest_filter=Killed_Game.GivesEachPaymentOnce", nullptr);
	// Reached only if execl() fails. Unlike exit(), it runs none of the exit handlers copied from
	// the parent.
	_exit(1);
}

// The payments in the store's files, read without the game. A kill may have left the newest text in a file that hasn't
// replaced the old one yet.
std::set<std::string> FindPayments(const std::filesystem::path& folder)
{
	std::set<std::string> payments;
	for (const auto& file : std::filesystem::directory_iterator(folder))
	{
		// Takes "store" and names such as "store~12.5".
		if (!std::regex_match(file.path().filename().string(), std::regex("store(~[0-9.]+)?")))
			continue;
		const std::string account = ReadText(file.path());
		// Ids of 36 characters: 8 hex digits, a hyphen, and 27 more digits and hyphens.
		const std::regex id("[0-9a-f]{8}-[0-9a-f-]{27}");
		for (std::sregex_iterator found(account.begin(), account.end(), id), end; found != end; ++found)
			payments.insert(found->str());
	}
	return payments;
}

// The game's side of the test. With the file "settle" it waits until the store keeps no more
// purchases, writes down what the player owns and ends. Without it, it buys until it is killed.
void Play(const std::filesystem::path& folder)
{
	Player player(folder);
	if (exists(folder / "settle"))
	{
		player.RunUntil([] { return store::GetKeptPurchases().empty(); });
		return WriteText(folder / "owned", json::WriteRecord(player.Look()));
	}
	// Tells the test that loading is over and the buying begins.
	WriteText(folder / "buying", "");
	while (true)
		player.Buy();
}

Owned Settle(const std::filesystem::path& folder, const Local_Backend& backEnd)
{
	WriteText(folder / "settle", "");
	int status = 0;
	waitpid(Start(folder, backEnd), &status, 0);
	EXPECT_EQ(status, 0) << "the game didn't come to its end";
	// Otherwise the next game would settle as well, instead of buying.
	DeleteFile(folder / "settle");
	return json::ReadRecord<Owned>(ReadText(folder / "owned")).value();
}
}

TEST(Killed_Game, GivesEachPaymentOnce)
{
	if (const char* game = std::getenv(folder_variable))
		return Play(game);
	const Local_Backend backEnd;
	backEnd.ServeSampleContent();
	backEnd.Write("data/personal_messages.json", "[]");
	const Temporary_Folder folder;
	WriteText(folder / "plthr", R"({"isFirstLaunch":false})");
	// The sample content may already give the player something, so only the increase counts.
	const Owned before = Settle(folder, backEnd);

	const char* wanted = std::getenv("KILLS");
	const int kills = wanted ? std::atoi(wanted) : 3;
	std::set<std::string> paid;
	for (int kill = 0; kill < kills; ++kill)
	{
		const pid_t game = Start(folder, backEnd);
		// Removing the file succeeds once the game has written it, and clears the signal for the
		// next round at the same time.
		while (!remove(folder / "buying"))
		{
			// With WNOHANG, 0 means that the game is still running.
			ASSERT_EQ(waitpid(game, nullptr, WNOHANG), 0) << "it has ended by itself";
			std::this_thread::sleep_for(1ms);
		}
		// Up to 1.5 seconds, so that the kills hit different moments of a purchase.
		std::this_thread::sleep_for(std::chrono::milliseconds(std::rand() % 1500));
		::kill(game, SIGKILL);
		// Waits until the process is really gone, before its files are read and the next game uses
		// them.
		waitpid(game, nullptr, 0);
		// Gathered after each kill, so a payment still counts if a later game takes it out of the
		// store's file.
		paid.merge(FindPayments(folder));
	}
	const Owned after = Settle(folder, backEnd);
	const std::set<std::string> given(after.payments.begin(), after.payments.end());
	// No payment is listed twice.
	EXPECT_EQ(given.size(), after.payments.size());
	// More may be given than was found, since a payment can come and go in the file between two
	// kills.
	EXPECT_TRUE(std::ranges::includes(given, paid)) << "something that was paid isn't there";
	// Each new payment must have brought its contents exactly once: four of them make 240
	// diamonds, 12 keys and 8 tickets more.
	for (std::size_t i = 0; i < contents.size(); ++i)
		EXPECT_EQ(after.amounts[i] - before.amounts[i], contents[i] * int(given.size() - before.payments.size())) << i;
	std::cout << kills << " kills, " << given.size() << " payments, " << paid.size()
			  << " of them in the store's file\n";
}
