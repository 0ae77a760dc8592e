/*
 * Measures how fast a large JSON text is read into a vector of typed records, and how fast the
 * same text is only parsed. Both benchmarks build the text once, before the timed loop, and report
 * the bytes they get through, so their rates can be compared directly.
 */
#include "platform/json.h"

#include <benchmark/benchmark.h>

namespace
{
struct Book
{
	std::string id, title, description;
	int chapters = 0;
	float rating = 0;
	std::vector<std::string> tags;

	static void Fields(auto&& field, auto& record)
	{
		field("id", record.id);
		field("title", record.title);
		field("description", record.description);
		field("chapters", record.chapters);
		field("rating", record.rating);
		field("tags", record.tags);
	}
};

// A catalogue of about three megabytes.
std::string Catalogue()
{
	// The line break and the quotes have to be escaped in JSON, so a reader cannot copy this text
	// as it stands.
	const Book book{"ps9", "The Duke's Secret", std::string(200, 'x') + "\n\"Zoë\"", 24, 4.75f, {"love", "drama"}};
	return json::WriteRecord(std::vector<Book>(10'000, book));
}

void ReadCatalogue(benchmark::State& state)
{
	const std::string text = Catalogue();
	for (auto _ : state)
		benchmark::DoNotOptimize(json::ReadRecord<std::vector<Book>>(text));
	state.SetBytesProcessed(state.iterations() * text.size());
}
BENCHMARK(ReadCatalogue)->Unit(benchmark::kMillisecond);

void ParseCatalogue(benchmark::State& state)
{
	const std::string text = Catalogue();
	for (auto _ : state)
		benchmark::DoNotOptimize(json::Parse(text));
	state.SetBytesProcessed(state.iterations() * text.size());
}
BENCHMARK(ParseCatalogue)->Unit(benchmark::kMillisecond);
}
