#pragma once

#include "accounts/sync_records.h"
#include "core/app/version.h"
#include "core/storage/storage_file.h"

// What this phone knows of its cloud save.

struct VO_Game_State_Metadata
{
	// What the player's deeds came to when phone and server last had the same state. Only this phone reads it.
	std::string braskToken;
	// What he had chosen by then, as a state: see Proxy_Game_State::FindChoices.
	std::string choices;
	// The account elsewhere that the game is linked with.
	BraskSnInfo braskSocialNetworkInfo;
	// The state of the account that loses its link to this one, as JSON, until the phone hears that it has.
	std::string givenUp = "{}";
	// Of the way in which states are written.
	Version stateVersion{1, 0, 1};
	Stored_Date lastSaveDate;
	// Names the save that the phone sent or took last; 0 for none.
	std::int64_t stateId = 0;
	// The last one that couldn't be read. As long as the phone goes on from that one, the next save replaces it.
	std::int64_t damagedSave = 0;
	// The server still has what they held: their names in the player's folder.
	std::vector<std::string> lostFiles;
	// Whose save it is.
	std::string userId;
	// The same of the account that the phone was in before, for a player who comes back to it.
	std::string tokenBefore;
	std::string userIdBefore;
	// Old versions of the game stored dates by the phone's clock.
	bool isUsedServerTime = false;
	bool isDeveloper = false;

	static void Fields(auto&& field, auto& record)
	{
		field("braskToken", record.braskToken);
		field("choices", record.choices);
		field("braskSocialNetworkInfo", record.braskSocialNetworkInfo);
		field("givenUp", record.givenUp);
		field("stateVersion", record.stateVersion, sent_only | in_snapshot_as(StateKeys::Version));
		field("lastSaveDate", static_cast<const Date&>(record.lastSaveDate), in_snapshot_as(StateKeys::LastSaved));
		field("stateId", record.stateId);
		field("damagedSave", record.damagedSave, in_snapshot_as(StateKeys::DamagedSave));
		field("lostFiles", record.lostFiles);
		field("userId", record.userId);
		field("tokenBefore", record.tokenBefore);
		field("userIdBefore", record.userIdBefore);
		field("_lastSaveDateTicks", record.lastSaveDate, stored_only);
		field("isUsedServerTime", record.isUsedServerTime, in_snapshot);
		field("isDeveloper", record.isDeveloper);
	}
};

class Proxy_Game_State_Metadata : public Proxy_Storage_File<VO_Game_State_Metadata>
{
public:
	static constexpr char Name[] = "Proxy_Game_State_Metadata";
	// The player has another id.
	static constexpr Topic<> UserUpdated{"UserUpdated"};

	explicit Proxy_Game_State_Metadata(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "csst"}) {}

	const std::string& GetUserId() const { return data.userId; }
	// What the player's deeds came to when the phone last had the state of this account. Empty when it never had, or
	// when some of that was lost with a damaged save.
	std::string GetToken(const State_Brask_Rest_Long_User& save) const;
	// What he had chosen then. Nothing for another account.
	State_Brask_Public_Player GetChoices(const State_Brask_Rest_Long_User& save) const;
	// The phone has sent it, or taken it over, or goes on from a later one.
	bool IsKnown(const State_Brask_Rest_Long_User& save) const;
	const BraskSnInfo& GetSocialNetworkInfo() const { return data.braskSocialNetworkInfo; }
	bool GoesOnFromDamagedSave() const { return data.stateId != 0 && data.stateId == data.damagedSave; }
	// Whether one was replaced since the last time that this was asked.
	bool TakeDamage() { return !GoesOnFromDamagedSave() && std::exchange(hasFoundDamage, false); }

	// These save.
	void UpdateToken(std::string token, const State_Brask_Public_Player& choices);
	void KeepLostFiles(const std::vector<std::string>& files);
	// These two are saved with the next change. Another player has another save.
	void SetUserId(std::string userId);
	void SetSocialNetworkInfo(BraskSnInfo info) { data.braskSocialNetworkInfo = std::move(info); }
	// The same, and tells the makers when it is an account of another kind.
	void TakeOverSocialNetworkInfo(BraskSnInfo info);
	// For the save that is sent next.
	void UpdateLastSavedDate();
	// The phone's next save takes the place of this one. UpdateToken saves both at once.
	void GoOnFrom(const State_Brask_Rest_Long_User& save);
	// The phone has lost what it had, and begins anew.
	void ForgetSave();
	// The phone takes over this state.
	void ApplyStateMetadataFromLongUserState(const State_Brask_Rest_Long_User& state);

private:
	bool hasFoundDamage = false;
};
