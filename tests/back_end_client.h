#pragma once

#include "local_backend.h"
#include "platform/data/crypto.h"
#include "platform/data/json.h"

#include <gmock/gmock.h>

// Talks to a back end as the game does, without a game. The keys are those in environment.json.

inline constexpr std::string_view network_key = "local-play-key-1";
inline constexpr char server_key[] = "Key LocalPlayServerKey00000000000001";

inline std::string Encrypted(std::string_view text)
{
	return ToBase64(EncryptAes(text, network_key, network_key));
}

// Sends a packet and returns the answer's JSON text.
inline std::string Post(const Local_Backend& backend, const std::string& packet, const std::string& text)
{
	const auto answer = backend.Send("POST", "/command/" + packet, Encrypted(text));
	EXPECT_EQ(answer.status, 200) << answer.body;
	return DecryptAes(FromBase64(answer.body), network_key, network_key);
}

// Sends JSON or a form, with a header such as "Authorization: ...".
inline Local_Backend::Answer PostWith(
	const std::string& header, const Local_Backend& backend, const std::string& path, const std::string& body)
{
	return backend.Send("POST", path + " HTTP/1.1\r\n" + header + "\r\nRest:", body);
}

struct Logged_In
{
	std::string userId;
	std::string token;
};

inline Logged_In LogIn(const Local_Backend& backend, const std::string& device)
{
	const auto answer = PostWith(
		"Authorization: " + std::string(server_key), backend, "/game/login", R"({"device_id": ")" + device + R"("})");
	EXPECT_EQ(answer.status, 200) << answer.body;
	const json::Value session = json::Parse(answer.body);
	return {session["user_id"].To<std::string>(), session["token"].To<std::string>()};
}

inline Local_Backend::Answer PostForm(const Local_Backend& backend, const std::string& path,
	const std::vector<std::pair<std::string, std::string>>& fields)
{
	std::string form;
	for (const auto& [name, value] : fields)
		form += "--edge\r\nContent-Disposition: form-data; name=\"" + name + "\"\r\n\r\n" + value + "\r\n";
	return PostWith("Content-Type: multipart/form-data; boundary=edge", backend, path, form + "--edge--");
}
