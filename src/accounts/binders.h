#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "platform/app/task.h"
#include "platform/services/phone_ids.h"
#include "platform/services/social_login.h"

// Links the game to one kind of outside account, such as Google's: finds out who the player is there, and has a server
// make the link.
class Binder
{
public:
	Binder(BraskSNType kind, Facade& facade) : kind(kind), facade(facade) {}
	virtual ~Binder() = default;

	BraskSNType GetSocialNetworkType() const { return kind; }
	// Whether the kind is no longer offered.
	virtual bool obsolete() const { return false; }
	// May ask the player to sign in. Empty when he has no id there.
	virtual Task<std::string> GetBindIdentifier() = 0;
	virtual Task<bool> IsAvailableAsync();
	// Without a selected state, the server may answer with a conflict to choose from.
	virtual Task<Result_Brask_Rest_Bind> Bind(std::optional<std::string> selectedState) = 0;

protected:
	const BraskSNType kind;
	Facade& facade;
};

// Facebook, Google and Apple: the player signs in, and the game server links his accounts.
class Binder_DRAVO_Auth : public Binder
{
public:
	using Binder::Binder;
	Task<std::string> GetBindIdentifier() override;
	Task<bool> IsAvailableAsync() override;
	Task<Result_Brask_Rest_Bind> Bind(std::optional<std::string> selectedState) override;

private:
	Task<bool> LinkAccount() const;
	Task<bool> SetAsSecondaryDevice() const;

	// The last sign-in. Its token is never stored.
	social_login::Player player;
};

// The phone's own service for games. A sync server links it.
class Binder_Game_Center : public Binder
{
public:
	explicit Binder_Game_Center(Facade& facade) : Binder(BraskSNType::I, facade) {}
	Task<std::string> GetBindIdentifier() override;
	Task<Result_Brask_Rest_Bind> Bind(std::optional<std::string> selectedState) override;

private:
	using Player = std::optional<phone_ids::Game_Center_Player>;
	// Cached, so that the player is asked only once.
	Task<Player> player;
};

// The phone's id for advertisers. A sync server links it.
class Binder_Google_Advertisement : public Binder
{
public:
	// advertisementId is used for a phone that has no such id or hides it.
	explicit Binder_Google_Advertisement(Facade& facade, std::string advertisementId = {})
		: Binder(BraskSNType::G_ADV, facade), advertisementId(std::move(advertisementId))
	{}
	bool obsolete() const override { return true; }
	Task<std::string> GetBindIdentifier() override;
	Task<Result_Brask_Rest_Bind> Bind(std::optional<std::string> selectedState) override;

private:
	// The id with its checksum in front.
	Task<std::string> GetProtectedIdentifier();
	// Phones that hide their id report only zeros.
	bool ExternalAdsIdIsValid() const { return advertisementId.find_first_not_of("0-") != std::string::npos; }

	const std::string advertisementId;
};

// The binders that the game uses, in the order in which they are offered.
class Binders : public Proxy
{
public:
	static constexpr char Name[] = "Binders";
	explicit Binders(Facade& facade);

	// Null for a kind without a binder.
	std::shared_ptr<Binder> Find(BraskSNType kind) const;

	std::vector<std::shared_ptr<Binder>> binders;
};
