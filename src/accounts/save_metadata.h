#pragma once

#include "accounts/state_merge.h"
#include "core/app/version.h"
#include "core/storage/storage_file.h"

// What this phone knows of its cloud save.

struct VO_Game_State_Metadata
{
	// Only this phone reads it: what the player's progress came to when phone and server last had the same state, and
	// behind a blank what his deeds came to when he signed out. Older games have kept the progress there too.
	std::string braskToken;
	// The one that he signed out of last.
	std::string accountOfSignOut;
	// The account elsewhere that the game is linked with.
	BraskSnInfo braskSocialNetworkInfo;
	// Of the way in which states are written.
	Version stateVersion{1, 0, 1};
	Stored_Date lastSaveDate;
	// Names the save that the phone sent or took last; 0 for none.
	std::int64_t stateId = 0;
	// The last one that couldn't be read. As long as the phone goes on from that one, the next save replaces it.
	std::int64_t damagedSave = 0;
	// State_Sums, as JSON: of what phone and server last had in common, and of the last save, which the server may have
	// without the phone knowing. Under their first names they held no balances.
	std::string common;
	std::string coming;
	// The same as in a state, of the save that the phone goes on from.
	std::string savesBefore;
	// The server still has what they held: their names in the player's folder.
	std::vector<std::string> lostFiles;
	// Whose save it is.
	std::string userId;
	// Old versions of the game stored dates by the phone's clock.
	bool isUsedServerTime = false;
	bool isDeveloper = false;

	static void Fields(auto&& field, auto& record)
	{
		field("braskToken", record.braskToken);
		field("accountOfSignOut", record.accountOfSignOut);
		field("braskSocialNetworkInfo", record.braskSocialNetworkInfo);
		field("stateVersion", record.stateVersion, sent_only | in_snapshot_as(StateKeys::Version));
		field("lastSaveDate", static_cast<const Date&>(record.lastSaveDate), in_snapshot_as(StateKeys::LastSaved));
		field("stateId", record.stateId);
		field("damagedSave", record.damagedSave, in_snapshot_as(StateKeys::DamagedSave));
		field("commonSums", record.common);
		field("comingSums", record.coming);
		field("savesBefore", record.savesBefore);
		field("lostFiles", record.lostFiles);
		field("userId", record.userId);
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
	// Empty before phone and server have had the same state.
	std::string GetToken() const { return data.braskToken.substr(0, data.braskToken.find(' ')); }
	// Empty for who hasn't signed out.
	std::string GetTokenOfSignOut() const;
	const BraskSnInfo& GetSocialNetworkInfo() const { return data.braskSocialNetworkInfo; }
	bool GoesOnFromDamagedSave() const { return data.stateId != 0 && data.stateId == data.damagedSave; }
	// Whether a save that couldn't be read was replaced since the last time that this was asked.
	bool TakeDamage() { return std::exchange(hasReplacedDamage, false); }
	// What phone and server had in common before that save, if it comes after the one that this phone goes on from.
	std::optional<State_Sums> FindCommon(const State_Brask_Rest_Long_User& save) const;
	// All that the next save comes after, and the save itself.
	Saves_Of_Phones ListSaves() const;

	// These save.
	void UpdateToken(const std::string& token);
	// He is about to sign out.
	void KeepTokenOfSignOut(const std::string& deeds);
	void SetCommon(const State_Sums& sums);
	void KeepLostFiles(const std::vector<std::string>& files);
	// These two are saved with the next change.
	void SetUserId(std::string userId);
	void SetSocialNetworkInfo(BraskSnInfo info) { data.braskSocialNetworkInfo = std::move(info); }
	// The same, and tells the makers when it is an account of another kind.
	void TakeOverSocialNetworkInfo(BraskSnInfo info);
	// For a save with these parts, which is sent next.
	void UpdateLastSavedDate(const State_Sums& sums);
	// The server has what was sent last.
	void NoteArrival();
	// The same, when its answer was lost. True when this is that very save, and no later one.
	bool RecognizeOwn(const State_Brask_Rest_Long_User& save);
	// The phone's next save takes the place of this one.
	void GoOnFrom(const State_Brask_Rest_Long_User& save);
	// The phone has lost what it had, and begins anew.
	void ForgetSave();
	// The phone takes over this state.
	void ApplyStateMetadataFromLongUserState(const State_Brask_Rest_Long_User& state);

private:
	bool hasReplacedDamage = false;
};
