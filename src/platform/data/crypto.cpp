/*
 * Packs, encrypts and encodes byte strings with zlib, OpenSSL and Qt. Each call has its own stream
 * or cipher context, so calls share no state that changes. Both directions of AES go through
 * RunCipher, and the text encodings go through a QByteArray that only looks at the caller's bytes.
 */
#include "platform/data/crypto.h"

#include <QByteArray>
#include <memory>
#include <openssl/evp.h>
#include <stdexcept>
#include <zlib.h>

namespace
{
// 15 is the largest window, 16 asks for gzip's header and trailer.
constexpr int gzipWindow = 15 + 16;

// Far above any text of the game. Without a limit, a small file could take up the phone's whole memory.
constexpr std::size_t largestUnpacked = 128 << 20;

// The libraries only read from this pointer; the const is cast away because zlib's next_in is
// declared without it.
Bytef* In(std::string_view bytes)
{
	return reinterpret_cast<Bytef*>(const_cast<char*>(bytes.data()));
}

Bytef* Out(std::string& bytes, std::size_t start = 0)
{
	return reinterpret_cast<Bytef*>(bytes.data() + start);
}

std::string RunCipher(std::string_view bytes, std::string_view key, std::string_view vector, bool encrypt)
{
	if (key.size() != 16 || vector.size() != 16)
		throw std::runtime_error("A key and a vector of 16 bytes are expected");

	const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(
		EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
	// Padding adds 1 to 16 bytes: 16 bytes become 32, and 20 bytes become 32 as well. The spare
	// block covers the longest case.
	std::string result(bytes.size() + 16, '\0');
	int size = 0, rest = 0;
	// Final writes its block where Update stopped, at size. When decrypting, it also checks the
	// padding, which is where a wrong key usually shows.
	if (!EVP_CipherInit_ex(cipher.get(), EVP_aes_128_cbc(), nullptr, In(key), In(vector), encrypt) ||
		!EVP_CipherUpdate(cipher.get(), Out(result), &size, In(bytes), static_cast<int>(bytes.size())) ||
		!EVP_CipherFinal_ex(cipher.get(), Out(result, size), &rest))
		throw std::runtime_error("The data is damaged, or the key is another one");
	result.resize(size + rest);
	return result;
}

std::string ToText(const QByteArray& bytes)
{
	return {bytes.data(), static_cast<std::size_t>(bytes.size())};
}

// Copies nothing, so the result mustn't outlive the bytes it was made from.
QByteArray View(std::string_view bytes)
{
	return QByteArray::fromRawData(bytes.data(), static_cast<qsizetype>(bytes.size()));
}
}

std::string Gzip(std::string_view bytes)
{
	z_stream stream{};
	if (deflateInit2(&stream, Z_DEFAULT_COMPRESSION, Z_DEFLATED, gzipWindow, 8, Z_DEFAULT_STRATEGY) != Z_OK)
		throw std::runtime_error("There is no memory to compress");
	// deflateBound is the most that the packed data can take, so a single deflate with Z_FINISH
	// gets through; total_out then gives the real size.
	std::string result(deflateBound(&stream, bytes.size()), '\0');
	stream.next_in = In(bytes);
	stream.avail_in = static_cast<uInt>(bytes.size());
	stream.next_out = Out(result);
	stream.avail_out = static_cast<uInt>(result.size());
	deflate(&stream, Z_FINISH);
	result.resize(stream.total_out);
	deflateEnd(&stream);
	return result;
}

std::string Gunzip(std::string_view bytes)
{
	z_stream stream{};
	if (inflateInit2(&stream, gzipWindow) != Z_OK)
		throw std::runtime_error("There is no memory to unpack");
	stream.next_in = In(bytes);
	stream.avail_in = static_cast<uInt>(bytes.size());

	std::string result;
	int status = Z_OK;
	// The buffer doubles until zlib reports the end or the limit is reached: 1000 packed bytes
	// start with 5064 bytes of room, then get 10128.
	while (status == Z_OK && result.size() < largestUnpacked)
	{
		// Texts shrink to about a fifth.
		result.resize(std::min(largestUnpacked, std::max(result.size() * 2, bytes.size() * 5 + 64)));
		// Growing may have moved the string, so the pointer is set anew each time, behind the
		// bytes already unpacked.
		stream.next_out = Out(result, stream.total_out);
		stream.avail_out = static_cast<uInt>(result.size() - stream.total_out);
		status = inflate(&stream, Z_NO_FLUSH);
	}
	result.resize(stream.total_out);
	// Bytes after the gzip trailer count as damage too. An input that is cut short ends the loop
	// with Z_BUF_ERROR, because a further call can make no progress.
	const bool isWhole = status == Z_STREAM_END && stream.avail_in == 0;
	inflateEnd(&stream);
	if (!isWhole)
		throw std::runtime_error(status == Z_OK ? "The packed data is too large" : "The packed data is damaged");
	return result;
}

std::uint32_t Crc32(std::string_view bytes)
{
	return static_cast<std::uint32_t>(crc32(0, In(bytes), static_cast<uInt>(bytes.size())));
}

std::string EncryptAes(std::string_view bytes, std::string_view key, std::string_view vector)
{
	return RunCipher(bytes, key, vector, true);
}

std::string DecryptAes(std::string_view bytes, std::string_view key, std::string_view vector)
{
	return RunCipher(bytes, key, vector, false);
}

std::string ToBase64(std::string_view bytes)
{
	return ToText(View(bytes).toBase64());
}

std::string FromBase64(std::string_view text)
{
	const auto result = QByteArray::fromBase64Encoding(View(text), QByteArray::AbortOnBase64DecodingErrors);
	// Qt lets missing padding pass, so "QQ" is refused only by the check of the length.
	if (!result || text.size() % 4 != 0)
		throw std::runtime_error("The text is not Base64");
	return ToText(*result);
}

std::string ToHex(std::string_view bytes)
{
	return ToText(View(bytes).toHex().toUpper());
}

std::string FromHex(std::string_view text)
{
	// fromHex skips characters that are no digits instead of failing, so they have to be found
	// beforehand.
	if (text.size() % 2 != 0 || text.find_first_not_of("0123456789abcdefABCDEF") != text.npos)
		throw std::runtime_error("The text is not hexadecimal");
	return ToText(QByteArray::fromHex(View(text)));
}
