#include "packet_cipher.h"

#include <openssl/evp.h>

#include <memory>
#include <stdexcept>

namespace
{

const unsigned char* Bytes(std::string_view text)
{
	return reinterpret_cast<const unsigned char*>(text.data());
}
unsigned char* Bytes(std::string& text)
{
	return reinterpret_cast<unsigned char*>(text.data());
}

// Encrypts or decrypts a whole text; none when it can't be decrypted.
std::optional<std::string> Run(std::string_view text, const std::string& key, bool encrypt)
{
	const std::unique_ptr<EVP_CIPHER_CTX, decltype(&EVP_CIPHER_CTX_free)> cipher(
		EVP_CIPHER_CTX_new(), EVP_CIPHER_CTX_free);
	std::string result(text.size() + EVP_MAX_BLOCK_LENGTH, '\0');
	int length = 0;
	int rest = 0;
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
	if (key.size() != 16)
		throw std::runtime_error("the network key must have 16 characters");
}

std::string Packet_Cipher::Encrypt(std::string_view text) const
{
	const std::string bytes = Run(text, key, true).value();
	std::string packet((bytes.size() + 2) / 3 * 4 + 1, '\0'); // OpenSSL ends the text with a zero.
	packet.resize(EVP_EncodeBlock(Bytes(packet), Bytes(bytes), static_cast<int>(bytes.size())));
	return packet;
}

std::optional<std::string> Packet_Cipher::Decrypt(std::string_view packet) const
{
	std::string bytes(packet.size(), '\0');
	const int length = EVP_DecodeBlock(Bytes(bytes), Bytes(packet), static_cast<int>(packet.size()));
	if (length <= 0)
		return std::nullopt;
	// The padding "=" decodes to zeros that are no part of the bytes.
	bytes.resize(length - (packet.ends_with("==") ? 2 : packet.ends_with('=') ? 1 : 0));
	return Run(bytes, key, false);
}
