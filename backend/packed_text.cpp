#include "packed_text.h"

#include <openssl/evp.h>
#include <zlib.h>

namespace
{

// Far above any save. Without a limit, a player could use up the machine's memory, or much of its time.
constexpr std::size_t longest_text = 8 << 20;

std::optional<std::string> Gunzip(std::string_view bytes)
{
	constexpr int gzip_with_largest_window = 16 + MAX_WBITS;
	z_stream stream{};
	if (inflateInit2(&stream, gzip_with_largest_window) != Z_OK)
		return std::nullopt;
	stream.next_in = const_cast<unsigned char*>(Bytes(bytes));
	stream.avail_in = static_cast<unsigned>(bytes.size());
	std::string text;
	int result = Z_OK;
	while (result == Z_OK && text.size() < longest_text)
	{
		const std::size_t begin = text.size();
		text.resize(begin + (1 << 16));
		stream.next_out = Bytes(text) + begin;
		stream.avail_out = 1 << 16;
		result = inflate(&stream, Z_NO_FLUSH);
		text.resize(text.size() - stream.avail_out);
	}
	inflateEnd(&stream);
	return result == Z_STREAM_END ? std::optional(std::move(text)) : std::nullopt;
}

} // namespace

const unsigned char* Bytes(std::string_view text)
{
	return reinterpret_cast<const unsigned char*>(text.data());
}
unsigned char* Bytes(std::string& text)
{
	return reinterpret_cast<unsigned char*>(text.data());
}

std::string ToBase64(std::string_view bytes)
{
	std::string text((bytes.size() + 2) / 3 * 4 + 1, '\0'); // OpenSSL ends the text with a zero.
	text.resize(EVP_EncodeBlock(Bytes(text), Bytes(bytes), static_cast<int>(bytes.size())));
	return text;
}

std::optional<std::string> FromBase64(std::string_view text)
{
	std::string bytes(text.size(), '\0');
	const int length = EVP_DecodeBlock(Bytes(bytes), Bytes(text), static_cast<int>(text.size()));
	if (length <= 0)
		return std::nullopt;
	// The padding "=" decodes to zeros that aren't part of the bytes.
	bytes.resize(length - (text.ends_with("==") ? 2 : text.ends_with('=') ? 1 : 0));
	return bytes;
}

std::optional<std::string> Unpack(std::string_view text)
{
	const std::optional<std::string> bytes = FromBase64(text);
	return bytes && bytes->starts_with("\x1f\x8b") ? Gunzip(*bytes) : std::string(text);
}
