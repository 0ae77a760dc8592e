#include "core/packed_text.h"

#include "core/logger.h"
#include "platform/crypto.h"

std::string GzipUtil::Compress(std::string_view text)
{
	return ToBase64(Gzip(text));
}

std::optional<std::string> GzipUtil::Decompress(std::string_view text)
{
	std::string bytes;
	try
	{
		bytes = FromBase64(text);
	}
	catch (const std::exception&)
	{}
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

std::optional<std::string> CryptoUtil::EncryptAes128ToBase64(std::string_view text, std::string_view key)
try
{
	return ToBase64(EncryptAes(text, key, key));
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError("EncryptAes128 " + FullText(error));
	return std::nullopt;
}

std::optional<std::string> CryptoUtil::DecryptAes128FromBase64(std::string_view data, std::string_view key)
{
	const std::string bytes = FromBase64(data);
	try
	{
		return DecryptAes(bytes, key, key);
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError("DecryptAes128 " + FullText(error));
		return std::nullopt;
	}
}
