#pragma once

#include <chrono>
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

// Makes and checks the tokens that tell who a request comes from. A token names its account and when it expires, and is
// signed. So the back end stores no sessions, and another back end with the same state folder accepts the token too.
class Sessions
{
public:
	static constexpr std::chrono::seconds lifetime = std::chrono::hours(24);
	static constexpr std::chrono::seconds refreshLifetime = std::chrono::hours(24 * 30);

	explicit Sessions(const std::filesystem::path& folder);

	std::string NewToken(const std::string& account) const { return Sign("session", account, lifetime); }
	// Only good for getting a new session.
	std::string NewRefreshToken(const std::string& phone) const { return Sign("refresh", phone, refreshLifetime); }
	// Names an account and one of its devices, without revealing the device's id.
	std::string Phone(const std::string& account, const std::string& device) const
	{
		return account + '/' + Signature(device);
	}

	// None when the token isn't valid or has expired.
	std::optional<std::string> AccountOf(std::string_view token) const { return Check("session", token); }
	std::optional<std::string> PhoneToRefresh(std::string_view token) const { return Check("refresh", token); }

private:
	std::string Sign(const std::string& purpose, const std::string& account, std::chrono::seconds lifetime) const;
	std::optional<std::string> Check(std::string_view purpose, std::string_view token) const;
	std::string Signature(std::string_view text) const;

	std::string key;
};
