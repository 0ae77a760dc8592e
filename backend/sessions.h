#pragma once

#include <chrono>
#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

// Tells who a request comes from. A token names its account and its end and is signed, so that nothing has to be
// remembered, and the back end of another game knows it too.
class Sessions
{
public:
	static constexpr std::chrono::seconds lifetime = std::chrono::hours(24);
	static constexpr std::chrono::seconds refreshLifetime = std::chrono::hours(24 * 30);

	explicit Sessions(const std::filesystem::path& folder);

	std::string NewToken(const std::string& account) const { return Sign("session", account, lifetime); }
	// Good for a new session only.
	std::string NewRefreshToken(const std::string& phone) const { return Sign("refresh", phone, refreshLifetime); }
	// Names an account and a device of it, without telling the device's id.
	std::string Phone(const std::string& account, const std::string& device) const
	{
		return account + '/' + Signature(device);
	}

	// None when the token is not from here, or over.
	std::optional<std::string> AccountOf(std::string_view token) const { return Check("session", token); }
	std::optional<std::string> PhoneToRefresh(std::string_view token) const { return Check("refresh", token); }

private:
	std::string Sign(const std::string& purpose, const std::string& account, std::chrono::seconds lifetime) const;
	std::optional<std::string> Check(std::string_view purpose, std::string_view token) const;
	std::string Signature(std::string_view text) const;

	std::string key;
};
