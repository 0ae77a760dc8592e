/*
 * Buys a coupon five times and reports the longest frame from its appearance until it has left the
 * scene.
 */
#include "offers/book_coupon.h"

#include "platform/services/store.h"
#include "played_game.h"

#include <benchmark/benchmark.h>

// A coupon is printed, and flies to its icon. No frame may take over 16 ms; here without its drawing.
static void PrintAndCollectCoupon(benchmark::State& state)
{
	Played_Game game;
	store::GetSandbox().answer = store::Outcome::delivered;
	auto& model = Get<Proxy_Sale_Book_Price>(game.facade);
	const auto isPrinted = [] { return bool(SceneRoot().GetDown<Animation_Coupon>()); };
	double longest = 0;
	for (auto _ : state)
	{
		// Filling the model's data directly gives an offer without a broadcast, and again in each
		// iteration, after the last one was bought.
		model.data.coupon = Coupon_Sale_Book_Price("coupon", 30, "com.orvane.quillmere.1_99_dollars");
		model.data.endDate = Date::Forever();
		Executor_Purchase purchase = model.GetOffer()->purchase;
		purchase.dravoRecommendationsOfferId = OfferId::Ignored;
		game.facade.SendNotification(Executor_Purchase::InitializePayment, purchase);
		game.FrameUntil(isPrinted);
		// Drops the frames of the payment and of the window's opening, so that only those with the
		// coupon count.
		game.frames.clear();
		game.Play(3);
		game.facade.SendNotification(BackArea::BackAreaPressed);
		game.FrameUntil([&] { return !isPrinted(); });
		// The maximum over all iterations, because a single slow frame is what the player notices.
		longest = std::max(longest, game.LongestFrame());
	}
	state.counters["longest frame ms"] = longest;
}
BENCHMARK(PrintAndCollectCoupon)->Unit(benchmark::kMillisecond)->Iterations(5);
