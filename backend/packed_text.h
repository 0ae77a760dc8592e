#pragma once

#include <optional>
#include <string>
#include <string_view>

// Texts as packets and cloud saves carry them.

// Casts for the libraries, which take unsigned bytes.
const unsigned char* Bytes(std::string_view text);
unsigned char* Bytes(std::string& text);

std::string ToBase64(std::string_view bytes);
// None when the text isn't Base64, or is empty.
std::optional<std::string> FromBase64(std::string_view text);

// The text of a cloud save: gzip in Base64, or as it is. None when it is damaged.
std::optional<std::string> Unpack(std::string_view text);
