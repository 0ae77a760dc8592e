#pragma once

#include <optional>
#include <string>
#include <string_view>

// The wire form of packets: Base64 text of AES-128 in CBC mode, where the 16 characters of the network key are both the
// key and the initialisation vector.
class Packet_Cipher
{
public:
	explicit Packet_Cipher(std::string networkKey);

	std::string Encrypt(std::string_view text) const;
	// None when the text isn't Base64, or was encrypted with another key.
	std::optional<std::string> Decrypt(std::string_view packet) const;

private:
	std::string key;
};
