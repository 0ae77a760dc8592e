/*
 * Reads each input of the fuzzer as two kinds of JSON value and as four kinds of packed bytes, and
 * checks that what was accepted survives being written and read again. A reader refuses an input
 * by throwing a std::runtime_error, which is caught. Any other exception, or a failed Check(),
 * ends the process, and the fuzzer takes that for a crash.
 */
#include "core/app/version.h"
#include "platform/data/crypto.h"
#include "platform/data/json.h"

#include <cstdlib>

// Feeds random data to the readers of JSON, and of packed and encrypted texts. They may refuse it, but not crash.
//	BUILD=build-fuzz FLAGS=-DSANITIZE=fuzzer-no-link,address,undefined scripts/build fuzz_data_readers
//	build-fuzz/fuzz_data_readers -max_total_time=300

namespace
{
// Sixteen bytes, the size of an AES-128 key and of an AES block.
constexpr std::string_view key = "sixteen letters.";

enum class Colour
{
	Red,
	Blue
};

struct Page
{
	bool flag = false;
	std::int8_t small = 0;
	std::int64_t large = 0;
	float price = 0;
	double exact = 0;
	std::string text;
	Date date;
	Version version;
	std::optional<int> count;
	std::vector<bool> flags;
	// A page holds pages, so the input decides how deep the reader has to go.
	std::vector<Page> pages;
	Ordered_Map<Colour, std::stack<std::string>> piles;
	json::Value any;

	static void Fields(auto&& field, auto& record)
	{
		field("a", record.flag);
		field("b", record.small);
		field("c", record.large);
		field("d", record.price);
		field("e", record.exact);
		field("f", record.text);
		field("g", record.date);
		field("h", record.version);
		field("i", record.count);
		field("j", record.flags);
		field("k", record.pages);
		field("l", record.piles);
		field("m", record.any);
	}
};

// Aborts instead of throwing, because Unpack() calls it inside a try block that would swallow a
// std::runtime_error.
void Check(bool isRight)
{
	if (!isRight)
		std::abort();
}

// What has been read can be written and read again without a change.
template <typename T>
void ReadTwice(std::string_view text, json::Form form)
{
	std::string written;
	try
	{
		T value{};
		json::Read(json::type_of<T>, &value, form, text);
		written = json::Write(value, form);
	}
	catch (const std::runtime_error&)
	{
		return;
	}
	// Outside the try block: the program's own text must not be refused. Texts are compared, not
	// values, and the first input is left out because its spacing may differ.
	T again{};
	json::Read(json::type_of<T>, &again, form, written);
	Check(json::Write(again, form) == written);
}

void Unpack(std::string (*read)(std::string_view), std::string (*write)(std::string_view), std::string_view text)
{
	try
	{
		const std::string bytes = read(text);
		// Compares the bytes, not the packed texts, because the same bytes can be packed in more
		// than one way, as with gzip.
		Check(read(write(bytes)) == bytes);
	}
	catch (const std::runtime_error&)
	{}
}
}

extern "C" int LLVMFuzzerTestOneInput(const std::uint8_t* data, std::size_t size)
{
	const std::string_view text(reinterpret_cast<const char*>(data), size);
	ReadTwice<Page>(text, json::Form::Record);
	ReadTwice<Page>(text, json::Form::Full);
	ReadTwice<json::Value>(text, json::Form::Packet);

	Unpack(FromBase64, ToBase64, text);
	Unpack(FromHex, ToHex, text);
	Unpack(Gunzip, Gzip, text);
	Unpack([](std::string_view bytes) { return DecryptAes(bytes, key, key); },
		[](std::string_view bytes) { return EncryptAes(bytes, key, key); }, text);
	return 0;
}
