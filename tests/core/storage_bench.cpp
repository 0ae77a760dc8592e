/*
 * Measures how long it takes to save a profile to a file, on disk and in memory, and to read a
 * large catalogue from JSON. ReadCatalogue fills records while ParseCatalogue only parses the
 * text, so comparing the two tells what filling the records adds.
 */
#include "core/storage/handling_file.h"

#include <benchmark/benchmark.h>
#include <filesystem>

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

// Fifty fields, about as the player's profile has them.
struct Profile
{
	std::array<int, 20> numbers{};
	std::array<std::int64_t, 10> ticks{};
	std::array<std::string, 15> texts;
	std::array<std::vector<std::string>, 5> lists;

	static void Fields(auto&& field, auto& record)
	{
		// Built once, so that the names are not made anew at each save. There are 50, one for each
		// of the 20 + 10 + 15 + 5 members; a member more without a further name would take the
		// iterator past the end.
		static const std::vector<std::string> names = [] {
			std::vector<std::string> result;
			for (int i = 0; i < 50; ++i)
				result.push_back("aFieldOfTheProfile" + std::to_string(i));
			return result;
		}();
		auto name = names.begin();
		const auto add = [&](auto& members) {
			for (auto& member : members)
				field(*name++, member);
		};
		add(record.numbers);
		add(record.ticks);
		add(record.texts);
		add(record.lists);
	}
};

void SaveProfile(benchmark::State& state, const std::filesystem::path& place)
{
	const std::string folder = place / "storage-bench";
	Profile profile;
	profile.texts.fill("a text of usual length");
	profile.lists.fill({"ps9", "waltz1", "starlight2"});
	for (auto _ : state)
		Handling_File::SaveObjectToFile(folder + "/plthr", profile);
	std::filesystem::remove_all(folder);
}
// Replacing a file writes it to the disk, which takes longer while the disk is busy.
BENCHMARK_CAPTURE(SaveProfile, onDisk, std::filesystem::temp_directory_path())->Unit(benchmark::kMicrosecond);
// On Linux this folder lies in memory, which leaves the disk out of the measurement.
BENCHMARK_CAPTURE(SaveProfile, inMemory, "/dev/shm")->Unit(benchmark::kMicrosecond);

// A catalogue of about three megabytes.
std::string Catalogue()
{
	// The line break, the quotes and the letter outside ASCII make the JSON code deal with more
	// than plain text. At about 300 bytes a book, 10,000 books come to three megabytes.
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
