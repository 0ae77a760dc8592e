/*
 * Wraps compression and AES so that their results can travel as text and cipher errors become an
 * empty optional. EncryptAes128 and DecryptAes128 catch and log what the cipher throws; the Base64
 * and hexadecimal variants only convert before or after them. Decompress accepts plain text too,
 * and so has to find out first what it was given.
 */
#include "core/storage/packed_text.h"

#include "core/logger.h"
#include "platform/data/crypto.h"

std::string GzipUtil::Compress(std::string_view text)
{
	return ToBase64(Gzip(text));
}

std::optional<std::string> GzipUtil::Decompress(std::string_view text)
{
	std::string bytes;
	try
	{
		// When decoding fails, bytes stays empty, fails the next test, and the text comes back as
		// it was.
		bytes = FromBase64(text);
	}
	catch (const std::exception&)
	{}
	// Gzip data begins with these two bytes. Plain text that happens to be valid Base64 is
	// therefore still recognized as uncompressed.
	if (!bytes.starts_with("\x1f\x8b"))
		return std::string(text);

	try
	{
		return Gunzip(bytes);
	}
	catch (const std::exception& error)
	{
		EngineException(error);
		return std::nullopt;
	}
}

std::optional<std::string> CryptoUtil::EncryptAes128(std::string_view text, std::string_view key)
try
{
	return EncryptAes(text, key, key);
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("EncryptAes128 " + FullText(error));
	return std::nullopt;
}

std::optional<std::string> CryptoUtil::DecryptAes128(std::string_view data, std::string_view key, std::string_view iv)
try
{
	return DecryptAes(data, key, iv.empty() ? key : iv);
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("DecryptAes128 " + FullText(error));
	return std::nullopt;
}

std::optional<std::string> CryptoUtil::EncryptAes128ToBase64(std::string_view text, std::string_view key)
{
	const auto secret = EncryptAes128(text, key);
	return secret ? std::optional(ToBase64(*secret)) : std::nullopt;
}

std::optional<std::string> CryptoUtil::EncryptAes128ToHex(std::string_view text, std::string_view key)
{
	const auto secret = EncryptAes128(text, key);
	return secret ? std::optional(ToHex(*secret)) : std::nullopt;
}

std::optional<std::string> CryptoUtil::DecryptAes128FromBase64(
	std::string_view data, std::string_view key, std::string_view iv)
{
	// The decoding runs before DecryptAes128 is entered, outside its try block, so its exceptions
	// reach the caller.
	return DecryptAes128(FromBase64(data), key, iv);
}

std::optional<std::string> CryptoUtil::DecryptAes128FromHex(std::string_view data, std::string_view key)
{
	// Rounds the length down to an even number: of "abc", "ab" is decoded.
	return DecryptAes128(FromHex(data.substr(0, data.size() / 2 * 2)), key);
}

bool CryptoUtil::IsBase64(std::string_view base64String)
try
{
	// Padded Base64 comes in groups of four, so six characters are refused here, without an
	// exception or a log entry.
	if (base64String.empty() || base64String.size() % 4 != 0 ||
		base64String.find_first_of(" \t\r\n") != base64String.npos)
		return false;
	FromBase64(base64String);
	return true;
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("IsBase64 " + FullText(error));
	return false;
}
