#include "accounts/save_metadata.h"

#include "accounts/saved_state.h"
#include "core/app/device_id.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/app/device.h"
#include "platform/data/crypto.h"
#include "reports/offers.h"

#include <algorithm>
#include <ranges>

static const Made_At_Start<Proxy_Game_State_Metadata> metadata;

namespace
{
// In the saves that it has sent.
std::string NameOfPhone()
{
	return std::to_string(Crc32(Storage_Device_Id::GetDeviceId()));
}
}

std::optional<State_Sums> Proxy_Game_State_Metadata::FindCommon(const State_Brask_Rest_Long_User& save) const
{
	if (data.common.empty())
		return std::nullopt;
	const auto known = json::Read<Saves_Of_Phones>(data.savesBefore);
	const Saves_Of_Phones later = Extensions_Brask_Public_Player_State::GetSavesBefore(save.playerState);
	const bool isLater = !known.empty() && std::ranges::all_of(known, [&later](const auto& before) {
		const auto date = later.find(before.first);
		// One of this phone's own that it doesn't know may hold what it is about to send again.
		return date != later.end() &&
			   (before.first == NameOfPhone() ? date->second == before.second : date->second >= before.second);
	});
	return isLater || save.stateId == data.stateId ? std::optional(json::Read<State_Sums>(data.common)) : std::nullopt;
}

Saves_Of_Phones Proxy_Game_State_Metadata::ListSaves() const
{
	auto saves = json::Read<Saves_Of_Phones>(data.savesBefore);
	saves.insert_or_assign(NameOfPhone(), data.lastSaveDate.Ticks());
	return saves;
}

std::string Proxy_Game_State_Metadata::GetTokenOfSignOut() const
{
	const auto blank = data.braskToken.find(' ');
	return blank == std::string::npos ? "" : data.braskToken.substr(blank + 1);
}

void Proxy_Game_State_Metadata::UpdateToken(const std::string& token)
{
	const bool isSignedOut = data.braskSocialNetworkInfo.type == BraskSNType::NONE;
	data.braskToken.replace(0, isSignedOut ? data.braskToken.find(' ') : std::string::npos, token);
	Save();
}

void Proxy_Game_State_Metadata::KeepTokenOfSignOut(const std::string& deeds)
{
	data.braskToken = GetToken() + ' ' + deeds;
	data.accountOfSignOut = data.userId;
	Save();
}

void Proxy_Game_State_Metadata::SetCommon(const State_Sums& sums)
{
	data.common = json::Write(sums, json::Form::Full);
	Save();
}

void Proxy_Game_State_Metadata::KeepLostFiles(const std::vector<std::string>& files)
{
	data.lostFiles.insert(data.lostFiles.end(), files.begin(), files.end());
	// What the phone has now says nothing about what he has done.
	data.braskToken.erase(0, data.braskToken.find(' '));
	Save();
}

void Proxy_Game_State_Metadata::SetUserId(std::string userId)
{
	data.userId = std::move(userId);
	SendNotification(UserUpdated);
}

void Proxy_Game_State_Metadata::UpdateLastSavedDate(const State_Sums& sums)
{
	data.coming = json::Write(sums, json::Form::Full);
	// Some moment of the next second: so the date names the save, whoever saves at the same time. Other phones see by
	// it which save comes after which, however fast they follow each other.
	const Saves_Of_Phones before = ListSaves();
	const Date latest(std::ranges::max(before | std::views::values), Date::Kind::utc);
	data.lastSaveDate = std::max<Date>(Get<Proxy_Time_Server>(facade).GetUtcDateNow(), latest) +
						Time_Span(1 + Crc32(device::NewGuid()) % Seconds(1).count());
	Save();
}

void Proxy_Game_State_Metadata::NoteArrival()
{
	hasReplacedDamage |= GoesOnFromDamagedSave();
	data.common = data.coming;
	data.savesBefore = json::Write(ListSaves(), json::Form::Full);
	data.coming.clear();
}

bool Proxy_Game_State_Metadata::RecognizeOwn(const State_Brask_Rest_Long_User& save)
{
	using namespace Extensions_Brask_Public_Player_State;
	if (data.coming.empty())
		return false;
	const bool isLatest = GetLastSaveDate(save.playerState) == data.lastSaveDate;
	const Saves_Of_Phones saves = GetSavesBefore(save.playerState);
	const auto own = saves.find(NameOfPhone());
	if (isLatest || (own != saves.end() && own->second == data.lastSaveDate.Ticks()))
		NoteArrival();
	if (isLatest)
		data.stateId = save.stateId;
	return isLatest;
}

void Proxy_Game_State_Metadata::GoOnFrom(const State_Brask_Rest_Long_User& save)
{
	using namespace Extensions_Brask_Public_Player_State;
	data.stateId = save.stateId;
	data.damagedSave = GetDamagedSave(save.playerState);
	// What was lost with a damaged one doesn't go on in the next.
	if (data.damagedSave != data.stateId)
	{
		auto saves = json::Read<Saves_Of_Phones>(data.savesBefore);
		for (const auto& [phone, date] : GetSavesBefore(save.playerState))
			saves[phone] = std::max(saves[phone], date);
		data.savesBefore = json::Write(saves, json::Form::Full);
	}
	data.common.clear();
	data.coming.clear();
	Save();
}

void Proxy_Game_State_Metadata::ForgetSave()
{
	data.stateId = 0;
	for (std::string* text : {&data.braskToken, &data.common, &data.coming, &data.savesBefore})
		text->clear();
	Save();
}

void Proxy_Game_State_Metadata::TakeOverSocialNetworkInfo(BraskSnInfo info)
{
	const BraskSNType before = std::exchange(data.braskSocialNetworkInfo, std::move(info)).type;
	if (const BraskSNType now = data.braskSocialNetworkInfo.type; now != before)
		SendNotification(VO_Analytics_Binder_Changed::BinderChanged,
			VO_Analytics_Binder_Changed{
				BraskSnInfo::GetSocialNetworkTypeName(before), BraskSnInfo::GetSocialNetworkTypeName(now)});
}

void Proxy_Game_State_Metadata::ApplyStateMetadataFromLongUserState(const State_Brask_Rest_Long_User& state)
{
	using namespace Extensions_Brask_Public_Player_State;
	data.braskToken.erase(0, data.braskToken.find(' '));
	if (GetDamagedSave(state.playerState) != state.stateId)
		data.savesBefore.clear();
	data.lostFiles.clear();
	data.lastSaveDate = GetLastSaveDate(state.playerState);
	// Without a link, it is the save of the account that the phone is in.
	TakeOverSocialNetworkInfo(state.sn.value_or(data.braskSocialNetworkInfo));
	GoOnFrom(state);
}
