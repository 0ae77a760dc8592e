#pragma once

#include "net/mail_packets.h"

// Packets that the command server understands and no feature sends yet: redeeming a mail, the player's test group,
// deleting the account.

struct TryGetMailRequest : IRequest
{
	explicit TryGetMailRequest(int umid = 0) : IRequest("message/reward"), umid(umid) {}

	int umid;

	static void Fields(auto&& field, auto& request)
	{
		IRequest::Fields(field, request);
		field("umid", request.umid);
	}
};

struct TryGetMailResponse : Recv
{
	struct Data
	{
		std::vector<MessageReward> rewardInfo;

		static void Fields(auto&& field, auto& data) { field("rewardInfo", data.rewardInfo); }
	};

	Data data;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("data", answer.data);
	}
};

struct ChangeUserGroupRequest : IRequest
{
	explicit ChangeUserGroupRequest(int group = 0) : IRequest("user/changeUserGroup"), group(group) {}

	int group;

	static void Fields(auto&& field, auto& request)
	{
		IRequest::Fields(field, request);
		field("group", request.group);
	}
};

struct DeleteAccountRequest : IRequest
{
	DeleteAccountRequest() : IRequest("user/deleteAccount") {}
};
