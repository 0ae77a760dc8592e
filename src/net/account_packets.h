/*
 * Describes messages as plain records whose static Fields pairs each member with its name in the
 * data. Requests hand their path to IRequest and answers extend Recv; where such a type has
 * members of its own, its Fields calls the base's first and then adds them. The help records near
 * the end have neither base and stand for themselves.
 */
#pragma once

#include "net/mail_packets.h"

// Packets and records of the command server that no feature uses: redeeming a mail, the player's test group,
// deleting the account, the login, and the help that players give each other.

struct TryGetMailRequest : IRequest
{
	explicit TryGetMailRequest(int umid = 0) : IRequest("message/reward"), umid(umid) {}

	int umid;

	static void Fields(auto&& field, auto& request)
	{
		// This Fields hides the inherited one, so without the call the base's members would be
		// missing from the packet.
		IRequest::Fields(field, request);
		field("umid", request.umid);
	}
};

struct TryGetMailResponse : Recv
{
	struct Data
	{
		// The extra level mirrors the answer's shape: the list lies in an object, as in {"data":
		// {"rewardInfo": [...]}}.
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

struct ChangeUserGroupResponse : Recv
{
	int error = 0;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("error", answer.error);
	}
};

// Has no Fields of its own, so the packet carries just what IRequest lists.
struct DeleteAccountRequest : IRequest
{
	DeleteAccountRequest() : IRequest("user/deleteAccount") {}
};

using DeleteAccountResponse = Recv;

struct LoginResponse : Recv
{
	using Message = ::Message;

	struct Group
	{
		int maxPurchasedPriceDaily = 0;

		static void Fields(auto&& field, auto& group) { field("maxPurchasedPriceDaily", group.maxPurchasedPriceDaily); }
	};
};

struct GetHelpInfoRequest
{
	std::int64_t request_timestamp = 0;
	std::string sender_uid;

	// The number comes first and holds no colon, so the first colon ends it even if the id
	// contains another: 1700 and "a:b" give "1700:a:b".
	std::string ToString() const { return std::to_string(request_timestamp) + ":" + sender_uid; }

	static void Fields(auto&& field, auto& info)
	{
		field("request_timestamp", info.request_timestamp);
		field("sender_uid", info.sender_uid);
	}
};

struct GetHelpMembers
{
	std::string message_id;
	std::int64_t request_timestamp = 0;
	std::string sender_uid;
	std::string nickname;
	int user_pic = 0;
	std::string message_key;

	static void Fields(auto&& field, auto& members)
	{
		field("message_id", members.message_id);
		field("request_timestamp", members.request_timestamp);
		field("sender_uid", members.sender_uid);
		field("nickname", members.nickname);
		field("user_pic", members.user_pic);
		field("message_key", members.message_key);
	}
};

struct SetHelpMembers
{
	std::string key;
	std::int64_t request_timestamp = 0;

	static void Fields(auto&& field, auto& members)
	{
		field("key", members.key);
		field("request_timestamp", members.request_timestamp);
	}
};

struct GetRewardPacks
{
	std::string key;

	static void Fields(auto&& field, auto& packs) { field("key", packs.key); }
};
