#include "accounts/save_metadata.h"

#include "accounts/saved_state.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "reports/offers.h"

static const Made_At_Start<Proxy_Game_State_Metadata> metadata;

void Proxy_Game_State_Metadata::UpdateToken(std::string token)
{
	data.braskToken = std::move(token);
	Save();
}

void Proxy_Game_State_Metadata::SetUserId(std::string userId)
{
	data.userId = std::move(userId);
	SendNotification(UserUpdated);
}

void Proxy_Game_State_Metadata::UpdateLastSavedDate()
{
	data.lastSaveDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	Save();
}

void Proxy_Game_State_Metadata::ForgetSave()
{
	data.stateId = 0;
	UpdateToken({});
}

void Proxy_Game_State_Metadata::ApplyStateMetadataFromLongUserState(const State_Brask_Rest_Long_User& state)
{
	const BraskSNType before = data.braskSocialNetworkInfo.type;
	data.stateId = state.stateId;
	data.lastSaveDate = Extensions_Brask_Public_Player_State::GetLastSaveDate(state.playerState);
	data.braskSocialNetworkInfo = state.sn.value_or(BraskSnInfo());
	Save();
	if (const BraskSNType now = data.braskSocialNetworkInfo.type; now != before)
		SendNotification(VO_Analytics_Binder_Changed::BinderChanged,
			VO_Analytics_Binder_Changed{
				BraskSnInfo::GetSocialNetworkTypeName(before), BraskSnInfo::GetSocialNetworkTypeName(now)});
}
