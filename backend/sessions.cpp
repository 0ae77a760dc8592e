/*
 * Makes tokens of the form purpose.account.expiry.signature, where Sign adds the signature and
 * Check computes it again from the first three parts. Both use the one key, which the constructor
 * reads from the state folder or makes, so a new key ends all earlier tokens.
 */
#include "sessions.h"

#include "packed_text.h"
#include "state_file.h"

#include <openssl/crypto.h>
#include <openssl/hmac.h>
#include <openssl/rand.h>

#include <ctime>

namespace
{

std::string NewKey()
{
	std::string key(32, '\0');
	if (RAND_bytes(Bytes(key), static_cast<int>(key.size())) != 1)
		throw std::runtime_error("there is no chance to make a key of");
	return ToBase64(key);
}

// Removes the part before the first dot from the text, and returns it.
std::string_view TakePart(std::string_view& text)
{
	// Of "a.b.c" it returns "a" and leaves "b.c". Without a dot it takes everything.
	const std::string_view part = text.substr(0, text.find('.'));
	text.remove_prefix(std::min(text.size(), part.size() + 1));
	return part;
}

} // namespace

Sessions::Sessions(const std::filesystem::path& folder)
{
	const auto find = [&](const json::object& content) { key = Member(content, "key", std::string()); };
	State_File file(folder / "sessions.json", find, false);
	try
	{
		find(file.Read());
		if (key.empty())
			file.Change([&](json::object& content) {
				// Change has read the file anew under its lock, so a key that another back end has
				// saved meanwhile is kept.
				find(content);
				if (key.empty())
					content["key"] = key = NewKey();
			});
	}
	catch (const std::exception& error)
	{
		// The sessions then end with this back end.
		Log("sessions", error.what());
		key = NewKey();
	}
}

std::string Sessions::Sign(
	const std::string& purpose, const std::string& account, std::chrono::seconds lifetimeOfIt) const
{
	// The account mustn't contain a dot, because Check splits the text there.
	const std::string text = purpose + '.' + account + '.' + std::to_string(std::time(nullptr) + lifetimeOfIt.count());
	return text + '.' + Signature(text);
}

std::optional<std::string> Sessions::Check(std::string_view purpose, std::string_view token) const
{
	const std::string_view text = token.substr(0, token.rfind('.'));
	const std::string signature = Signature(text);
	const std::string_view given = token.substr(std::min(token.size(), text.size() + 1));
	// The lengths come first, because CRYPTO_memcmp reads as many bytes as the signature has.
	if (given.size() != signature.size() || CRYPTO_memcmp(given.data(), signature.data(), signature.size()) != 0)
		return std::nullopt;

	std::string_view rest = text;
	const std::string_view itsPurpose = TakePart(rest);
	const std::string_view account = TakePart(rest);
	// A token made at second 1000 for 86,400 seconds is over at second 87,400 itself.
	const bool isOver = std::stoll(std::string(rest)) <= std::time(nullptr);
	return itsPurpose == purpose && !isOver ? std::optional(std::string(account)) : std::nullopt;
}

std::string Sessions::Signature(std::string_view text) const
{
	unsigned char code[EVP_MAX_MD_SIZE];
	unsigned length = 0;
	HMAC(EVP_sha256(), key.data(), static_cast<int>(key.size()), Bytes(text), text.size(), code, &length);
	return ToBase64({reinterpret_cast<const char*>(code), length});
}
