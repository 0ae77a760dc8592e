/*
 * Judges how a save from the server relates to what this phone last sent or took over, by
 * comparing user ids, save numbers and dates with one stored record. The questions leave the
 * record as it is; the other methods move it on when a save is sent, taken over or lost, or when
 * the account changes. Some of them change it only in memory and rely on a later change to write
 * it.
 */
#include "accounts/save_metadata.h"

#include "accounts/saved_state.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/app/device.h"
#include "platform/data/crypto.h"
#include "reports/offers.h"

static const Made_At_Start<Proxy_Game_State_Metadata> metadata;

std::string Proxy_Game_State_Metadata::GetToken(const State_Brask_Rest_Long_User& save) const
{
	// A damaged save as new as the phone's own, or newer, may lack what the phone had, so the
	// token proves nothing. With stateId 7, a mark of 9 gives no token, while a mark of 5 is older
	// than the phone's state and does no harm.
	const std::int64_t damaged = Extensions_Brask_Public_Player_State::GetDamagedSave(save.playerState);
	if (damaged != 0 && damaged >= data.stateId)
		return "";
	// Tokens of two accounts are kept, the present and the one before. The save of a third has
	// none.
	return save.userId == data.userId ? data.braskToken : save.userId == data.userIdBefore ? data.tokenBefore : "";
}

State_Brask_Public_Player Proxy_Game_State_Metadata::GetChoices(const State_Brask_Rest_Long_User& save) const
{
	return save.userId == data.userId && !IsKnown(save) && !data.choices.empty()
			   ? json::Read<State_Brask_Public_Player>(data.choices)
			   : State_Brask_Public_Player();
}

bool Proxy_Game_State_Metadata::IsKnown(const State_Brask_Rest_Long_User& save) const
{
	// An account's saves have rising numbers: a lower one comes from an old copy of the server's files.
	const bool isOlder = save.userId == data.userId && save.stateId < data.stateId;
	// The zero date is left out because a save without a readable date has it too. Otherwise a
	// phone that has never saved would take such a save for its own.
	return isOlder || (data.lastSaveDate != Date() &&
						  Extensions_Brask_Public_Player_State::GetLastSaveDate(save.playerState) == data.lastSaveDate);
}

void Proxy_Game_State_Metadata::UpdateToken(std::string token, const State_Brask_Public_Player& choices)
{
	data.braskToken = std::move(token);
	data.choices = json::Write(choices, json::Form::Full);
	Save();
}

void Proxy_Game_State_Metadata::KeepLostFiles(const std::vector<std::string>& files)
{
	data.lostFiles.insert(data.lostFiles.end(), files.begin(), files.end());
	Save();
}

void Proxy_Game_State_Metadata::SetUserId(std::string userId)
{
	// Without this return, the same id would push the current token into tokenBefore and leave the
	// account without its own.
	if (userId == data.userId)
		return;
	// The old token is fetched before the next line overwrites it. In account A with B before, a
	// change to B swaps the two with their tokens; a change to C starts with an empty token and
	// forgets B.
	std::string token = userId == data.userIdBefore ? data.tokenBefore : "";
	data.tokenBefore = std::exchange(data.braskToken, std::move(token));
	data.userIdBefore = std::exchange(data.userId, std::move(userId));
	data.choices.clear();
	data.givenUp = "{}";
	data.stateId = 0;
	SendNotification(UserUpdated);
}

void Proxy_Game_State_Metadata::UpdateLastSavedDate()
{
	// A random part of a second is added, so that the date identifies the save even if another phone saves at the same
	// time.
	data.lastSaveDate =
		Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Time_Span(Crc32(device::NewGuid()) % Seconds(1).count());
	Save();
}

void Proxy_Game_State_Metadata::GoOnFrom(const State_Brask_Rest_Long_User& save)
{
	data.stateId = save.stateId;
	data.damagedSave = Extensions_Brask_Public_Player_State::GetDamagedSave(save.playerState);
	// Damage once found stays noted until TakeDamage reports it. Going on from save 12 with mark
	// 12 sets this; after save 13 with mark 12, TakeDamage returns true once.
	hasFoundDamage |= GoesOnFromDamagedSave();
}

void Proxy_Game_State_Metadata::ForgetSave()
{
	// With neither a number nor a date to compare, IsKnown no longer takes the account's saves for
	// known ones.
	data.stateId = 0;
	data.lastSaveDate = {};
	data.braskToken.clear();
	Save();
}

void Proxy_Game_State_Metadata::TakeOverSocialNetworkInfo(BraskSnInfo info)
{
	// The new link is in the record before the notification goes out, so listeners that ask for it
	// get the new one.
	const BraskSNType before = std::exchange(data.braskSocialNetworkInfo, std::move(info)).type;
	if (const BraskSNType now = data.braskSocialNetworkInfo.type; now != before)
		SendNotification(VO_Analytics_Binder_Changed::BinderChanged,
			VO_Analytics_Binder_Changed{
				BraskSnInfo::GetSocialNetworkTypeName(before), BraskSnInfo::GetSocialNetworkTypeName(now)});
}

void Proxy_Game_State_Metadata::ApplyStateMetadataFromLongUserState(const State_Brask_Rest_Long_User& state)
{
	data.lastSaveDate = Extensions_Brask_Public_Player_State::GetLastSaveDate(state.playerState);
	// A state that names no link belongs to the account that the phone is in.
	TakeOverSocialNetworkInfo(state.sn.value_or(data.braskSocialNetworkInfo));
	GoOnFrom(state);
	Save();
}
