/*
 * Times a spend of one diamond, with files in a temporary folder, from a wallet that 1 or 1000
 * grants have filled.
 */
#include "core/time/time_server.h"
#include "platform/app/engine.h"
#include "player/playthrough_profile.h"
#include "temporary_folder.h"
#include "wallet/event_tickets.h"
#include "wallet/wallet.h"

#include <benchmark/benchmark.h>

// One payment with all that it writes: the wallet, the profile, and where the money came from.
static void Spend(benchmark::State& state)
{
	const Temporary_Folder folder;
	// Destroyed before the folder, being declared after it.
	const Engine engine{{.dataFolder = folder}};
	Facade facade;
	facade.RegisterProxy(std::make_shared<Proxy_Time_Server>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Currency_Tracking>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Player_Monetary_Data>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// A million per grant, so the wallet lasts for the timed loop. 1000 grants make 1'000'000'000,
	// which still fits an int of 32 bits.
	const auto grants = state.range(0);
	for (int i = 0; i < grants; ++i)
		wallet.AddDiamonds(1'000'000, Proxy_Player_Monetary_Data::SourceDailyReward, AddCurrencyObjectId::DailyReward);
	for (auto _ : state)
		wallet.ConsumeDiamonds(1, ConsumeCurrencyObjectId::Choice);
}
BENCHMARK(Spend)->Name("Wallet_Spend")->ArgName("grants")->Arg(1)->Arg(1000)->Unit(benchmark::kMicrosecond);
