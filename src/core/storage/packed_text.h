#pragma once

#include <optional>
#include <string>
#include <string_view>

// Compression for the cloud save and encryption for packets. Any thread may call these.

namespace GzipUtil
{
// Gzip, then Base64.
std::string Compress(std::string_view text);
// Returns a text that isn't compressed unchanged. A damaged one is logged and gives none.
std::optional<std::string> Decompress(std::string_view text);
}

namespace CryptoUtil
{
// AES-128. The key has 16 bytes. It is the initialization vector too, as the command server expects, unless `iv` is
// given. An error of the cipher is logged and gives none.
std::optional<std::string> EncryptAes128(std::string_view text, std::string_view key);
std::optional<std::string> DecryptAes128(std::string_view data, std::string_view key, std::string_view iv = {});

// The same in Base64 or as hexadecimal text. Decrypting throws when the text isn't in that form; a single hexadecimal
// digit at the end is ignored.
std::optional<std::string> EncryptAes128ToBase64(std::string_view text, std::string_view key);
std::optional<std::string> EncryptAes128ToHex(std::string_view text, std::string_view key);
std::optional<std::string> DecryptAes128FromBase64(
	std::string_view data, std::string_view key, std::string_view iv = {});
std::optional<std::string> DecryptAes128FromHex(std::string_view data, std::string_view key);

// Whether a text is Base64. Invalid characters are logged, unless they are blanks or the length is wrong too.
bool IsBase64(std::string_view base64String);
}
