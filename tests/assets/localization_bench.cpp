/*
 * Times 10,000 lookups of translated text by key, each through ToLocalized and the facade. Only
 * the loop over the state counts: the table is built, parsed and handed to the localization proxy
 * once before it.
 */
#include "assets/localization.h"

#include "platform/data/json.h"

#include <benchmark/benchmark.h>

// Must stay under 2 ms.
static void LookUp10000Texts(benchmark::State& state)
{
	json::Value::List keys, texts;
	for (int i = 0; i < 10'000; ++i)
	{
		keys.push_back("#text_of_a_window_" + std::to_string(i));
		texts.push_back("A text that is as long as most of them " + std::to_string(i));
	}
	const json::Value::Object table = {
		{"generationDate", 99}, {"_localizationKeys", keys}, {"_localizationValues", texts}};

	Facade facade;
	Proxies proxies(facade);
	RegisterLocalization(proxies, device::Language::English);
	// The record is filled from JSON text, so the table is written out first and read back.
	const auto read = json::ReadRecord<Asset_Localization_Language>(json::Write(json::Value(table), json::Form::Full));
	Get<Proxy_Localization>(facade).SetLocalizationData(
		{"en", {"en"}, std::make_shared<Asset_Localization_Language>(*read)});
	for (auto _ : state)
		for (const auto& key : keys)
			benchmark::DoNotOptimize(ToLocalized(*key.Get<std::string>(), facade));
}
BENCHMARK(LookUp10000Texts)->Unit(benchmark::kMillisecond);
