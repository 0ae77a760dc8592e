#pragma once

#include <optional>
#include <string>
#include <string_view>

// Texts as they travel: the cloud save is packed, packets are encrypted. Any thread may call these.

namespace GzipUtil
{
// Gzip, then Base64.
std::string Compress(std::string_view text);
// A text that is not packed comes back unchanged. One that is damaged is logged and gives none.
std::optional<std::string> Decompress(std::string_view text);
}

namespace CryptoUtil
{
// AES-128. The key has 16 bytes and is the initial vector too, as the command server expects it, unless reading names
// another one. An error of the cipher is logged and gives none.
std::optional<std::string> EncryptAes128(std::string_view text, std::string_view key);
std::optional<std::string> DecryptAes128(std::string_view data, std::string_view key, std::string_view iv = {});

// The same as text. One that is not Base64, or not hexadecimal, is an error of the caller; a single
// hexadecimal digit at the end is ignored.
std::optional<std::string> EncryptAes128ToBase64(std::string_view text, std::string_view key);
std::optional<std::string> EncryptAes128ToHex(std::string_view text, std::string_view key);
std::optional<std::string> DecryptAes128FromBase64(
	std::string_view data, std::string_view key, std::string_view iv = {});
std::optional<std::string> DecryptAes128FromHex(std::string_view data, std::string_view key);

// Whether a text is Base64. One that has the length and no blanks, but other letters, is logged.
bool IsBase64(std::string_view base64String);
}
