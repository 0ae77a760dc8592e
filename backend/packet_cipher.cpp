/*
 * Turns text into packets and back. Encrypt() runs the cipher and then writes Base64; Decrypt()
 * undoes these in reverse order. Both share one helper and the same key.
 */
#include "packet_cipher.h"

#include "packed_text.h"

#include <openssl/evp.h>

#include <memory>
#include <stdexcept>

namespace
{

// Encrypts or decrypts a whole text; none when it can't be decrypted.
std::optional<std::string> Run(std::string_view text, const std::string& key, bool encrypt)
{
	const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(
		EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
	// Padding adds 1 to 16 bytes when encrypting: 16 bytes of text become 32. The spare block
	// makes room for that, and the resize below cuts off what wasn't used.
	std::string result(text.size() + EVP_MAX_BLOCK_LENGTH, '\0');
	int length = 0;
	int rest = 0;
	// The final call writes behind what the update wrote, and when decrypting it also checks the
	// padding.
	if (!EVP_CipherInit_ex(cipher.get(), EVP_aes_128_cbc(), nullptr, Bytes(key), Bytes(key), encrypt) ||
		!EVP_CipherUpdate(cipher.get(), Bytes(result), &length, Bytes(text), static_cast<int>(text.size())) ||
		!EVP_CipherFinal_ex(cipher.get(), Bytes(result) + length, &rest))
		return std::nullopt;
	result.resize(length + rest);
	return result;
}

} // namespace

Packet_Cipher::Packet_Cipher(std::string networkKey) : key(std::move(networkKey))
{
	// OpenSSL gets a bare pointer and reads 16 bytes from it, so a shorter key would be read past
	// its end.
	if (key.size() != 16)
		throw std::runtime_error("the network key must have 16 characters");
}

std::string Packet_Cipher::Encrypt(std::string_view text) const
{
	// A cipher failure throws here, while Decrypt() returns none.
	return ToBase64(Run(text, key, true).value());
}

std::optional<std::string> Packet_Cipher::Decrypt(std::string_view packet) const
{
	const std::optional<std::string> bytes = FromBase64(packet);
	return bytes ? Run(*bytes, key, false) : std::nullopt;
}
