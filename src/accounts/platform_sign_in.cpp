/*
 * Maps each kind of account to its sign-in service and to the preference that holds its id, by way
 * of one constant table. Signing in and remembering are separate steps: Login only returns what
 * the service reports, and SetId stores the id. SetId clears all entries of the table before it
 * writes, so one account at most is remembered after it.
 */
#include "accounts/platform_sign_in.h"

#include "accounts/game_session.h"
#include "core/logger.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"

#include <algorithm>

namespace
{
using social_login::Service;

struct Platform
{
	BraskSNType kind;
	Service service;
	// The preference that holds the account's id.
	const char* key;
};
constexpr Platform google{BraskSNType::G, Service::google, "GoogleId"};
constexpr Platform facebook{BraskSNType::F, Service::facebook, "FaceBookId"};
constexpr Platform apple{BraskSNType::I_S, Service::apple, "AppleId"};
constexpr Platform platforms[] = {google, facebook, apple};

// Null for a kind that nobody signs in with.
const Platform* Find(BraskSNType kind)
{
	// The kind is searched for among the rows. NONE has no row, so it ends up at the end of the
	// table and gives null.
	const auto* found = std::ranges::find(platforms, kind, &Platform::kind);
	return found == std::end(platforms) ? nullptr : found;
}

void SignOut(const Platform& platform)
{
	preferences::Delete(platform.key);
	social_login::LogOut(platform.service);
}
}

Task<social_login::Player> LoginPlatformController::Login(BraskSNType kind)
{
	const Platform* platform = Find(kind);
	// A kind without a service gives an empty player, which looks to the caller like a cancelled
	// sign-in.
	co_return platform ? co_await social_login::LogIn(platform->service) : social_login::Player{};
}

void LoginPlatformController::Logout(BraskSNType kind)
{
	if (const Platform* platform = Find(kind))
		SignOut(*platform);
}

void LoginPlatformController::LogoutAll()
{
	std::ranges::for_each(platforms, SignOut);
}

void LoginPlatformController::SetId(BraskSNType kind, const std::string& id)
{
	// The kind is checked before anything is deleted, so an unsupported one leaves the remembered
	// account as it was.
	const Platform* platform = Find(kind);
	if (!platform)
		return Logger_Orvane::LogError(Format("Social unsupported {0}, {1}", EnumName(kind), id));
	// This has to come before the new id is written, because it deletes the preference of the new
	// kind too.
	LogoutAll();
	preferences::SetText(platform->key, id);
}

std::string LoginPlatformController::CurrentPlatformId()
{
	if (std::string id = preferences::GetText(facebook.key); !id.empty())
		return id;
	std::string id = preferences::GetText(google.key);
	const auto& account = NakamaSessionApi::Instance()->Account;
	// The session's Google id goes before the stored one, but only while one is stored. With "a"
	// stored and "b" in the session the result is "b"; with nothing stored it is empty, whatever
	// the session holds.
	return !id.empty() && account && !account->googleId.empty() ? account->googleId : id;
}

std::string LoginPlatformController::CurrentPlatformType()
{
	return preferences::Has(facebook.key) ? "Facebook" : preferences::Has(google.key) ? "Google" : "";
}
