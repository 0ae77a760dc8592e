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
// AES-128, then Base64. The key has 16 bytes and is the initial vector too, as the command server expects it. An error
// of the cipher is logged and gives none.
std::optional<std::string> EncryptAes128ToBase64(std::string_view text, std::string_view key);
// A text that is not Base64 is an error of the caller.
std::optional<std::string> DecryptAes128FromBase64(std::string_view data, std::string_view key);
}
