#pragma once

#include "accounts/sync_records.h"
#include "core/app/version.h"
#include "core/storage/storage_file.h"

// What this phone knows of its cloud save.

struct VO_Game_State_Metadata
{
	// The result of Proxy_Game_State::SumUpDeeds when phone and server last had the same state. Only this phone reads
	// it.
	std::string braskToken;
	// The result of Proxy_Game_State::FindChoices at that time, as JSON.
	std::string choices;
	// The account elsewhere that the game is linked with.
	BraskSnInfo braskSocialNetworkInfo;
	// While this account takes over a link from another one: the other's state, as JSON. Cleared when the server has
	// confirmed it.
	std::string givenUp = "{}";
	// The version of the format in which states are written.
	Version stateVersion{1, 0, 1};
	Stored_Date lastSaveDate;
	// The id of the save that the phone last sent or took over; 0 for none.
	std::int64_t stateId = 0;
	// The id of the last save that couldn't be read. While it equals stateId, the next save replaces that one.
	std::int64_t damagedSave = 0;
	// Damaged files, by their paths in the player's folder. Their content can be restored from the server.
	std::vector<std::string> lostFiles;
	// Whose save it is.
	std::string userId;
	// braskToken and userId of the account that the phone was in before, for a player who comes back to it.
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
	// The player's id has changed.
	static constexpr Topic<> UserUpdated{"UserUpdated"};

	explicit Proxy_Game_State_Metadata(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "csst"}) {}

	const std::string& GetUserId() const { return data.userId; }
	// The result of SumUpDeeds when the phone last had the state of this save's account. Empty when it never had, or
	// when a damaged save has lost some of that state.
	std::string GetToken(const State_Brask_Rest_Long_User& save) const;
	// The player's choices at that time. Empty for another account, and for a save that IsKnown.
	State_Brask_Public_Player GetChoices(const State_Brask_Rest_Long_User& save) const;
	// Whether the phone has sent this save, taken it over, or continues from a later one.
	bool IsKnown(const State_Brask_Rest_Long_User& save) const;
	const BraskSnInfo& GetSocialNetworkInfo() const { return data.braskSocialNetworkInfo; }
	bool GoesOnFromDamagedSave() const { return data.stateId != 0 && data.stateId == data.damagedSave; }
	// Whether a damaged save has been replaced since the last call.
	bool TakeDamage() { return !GoesOnFromDamagedSave() && std::exchange(hasFoundDamage, false); }

	// These two save the record.
	void UpdateToken(std::string token, const State_Brask_Public_Player& choices);
	void KeepLostFiles(const std::vector<std::string>& files);
	// These two don't save the record; the next change does. Another user id also resets what belongs to the old
	// account's save.
	void SetUserId(std::string userId);
	void SetSocialNetworkInfo(BraskSnInfo info) { data.braskSocialNetworkInfo = std::move(info); }
	// Like SetSocialNetworkInfo, and reports it when the account is of another kind.
	void TakeOverSocialNetworkInfo(BraskSnInfo info);
	// For the save that is sent next.
	void UpdateLastSavedDate();
	// The phone's next save will replace this one. Call UpdateToken afterwards: it saves both changes at once.
	void GoOnFrom(const State_Brask_Rest_Long_User& save);
	// Called when the phone has lost its state: it then continues from no save.
	void ForgetSave();
	// The phone takes over this state.
	void ApplyStateMetadataFromLongUserState(const State_Brask_Rest_Long_User& state);

private:
	bool hasFoundDamage = false;
};
