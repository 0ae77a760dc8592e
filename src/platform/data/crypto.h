#pragma once

#include <cstdint>
#include <string>
#include <string_view>

// Compression, encryption and encodings for packets, files and the cloud save. Binary data is held in std::string. All
// functions may run on any thread; damaged input throws std::runtime_error.

// One gzip member. What unpacks to more than 128 MB counts as damaged.
std::string Gzip(std::string_view bytes);
std::string Gunzip(std::string_view bytes);

// As in zip files.
std::uint32_t Crc32(std::string_view bytes);

// AES-128-CBC with PKCS7 padding; key and initial vector have 16 bytes each.
std::string EncryptAes(std::string_view bytes, std::string_view key, std::string_view vector);
std::string DecryptAes(std::string_view bytes, std::string_view key, std::string_view vector);

// The standard alphabet with padding, in one line.
std::string ToBase64(std::string_view bytes);
std::string FromBase64(std::string_view text);

// Two upper-case digits for each byte; reading accepts lower case too.
std::string ToHex(std::string_view bytes);
std::string FromHex(std::string_view text);
