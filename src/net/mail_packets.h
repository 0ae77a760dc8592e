#pragma once

#include "net/network_controller.h"

// Mails with gifts: as the command server sends them, and as the mailbox shows them.

struct MessageReward
{
	std::string id;
	int cnt = 0;

	static void Fields(auto&& field, auto& reward)
	{
		field("id", reward.id);
		field("cnt", reward.cnt);
	}
};

// A mail of the mailbox.
struct Message
{
	int umid = 0;
	int sender = 0;
	int expire_date = 0;
	int message_type = 0;
	int isRead = 0;
	int mid = 0;
	std::string subject;
	std::string message;
	std::vector<MessageReward> rewardInfo;

	static void Fields(auto&& field, auto& mail)
	{
		field("umid", mail.umid);
		field("sender", mail.sender);
		field("expire_date", mail.expire_date);
		field("message_type", mail.message_type);
		field("isRead", mail.isRead);
		field("mid", mail.mid);
		field("subject", mail.subject);
		field("message", mail.message);
		field("rewardInfo", mail.rewardInfo);
	}
};

struct GetMailsRequest : IRequest
{
	GetMailsRequest() : IRequest("redeem/mail") {}
};

struct GetMailsResponse : Recv
{
	enum class RedeemNotifyType
	{
		AUTO,
		MANUAL
	};

	struct CRMRedeemPayloadData
	{
		std::string id;
		int amount = 0;

		// For the log.
		std::string ToString() const { return "id: " + id + ", amount: " + std::to_string(amount); }

		static void Fields(auto&& field, auto& payload)
		{
			field("id", payload.id);
			field("amount", payload.amount);
		}
	};

	struct RedeemGiftData
	{
		int ID = 0;
		int Amount = 0;
		// In seconds.
		int Duration = 0;
		bool Switch = false;
		bool TopSwitch = false;
		std::string Product;
		GetMailsResponse::RedeemNotifyType RedeemNotifyType = RedeemNotifyType::AUTO;
		// What the mail gives. When this is empty, it gives the product.
		std::vector<CRMRedeemPayloadData> payloads;
		// By language code.
		Ordered_Map<std::string, std::string> titles;
		Ordered_Map<std::string, std::string> descriptions;

		static void Fields(auto&& field, auto& mail)
		{
			field("id", mail.ID);
			field("amount", mail.Amount);
			field("duration", mail.Duration);
			field("switch", mail.Switch);
			field("top_switch", mail.TopSwitch);
			field("product", mail.Product);
			field("redeemNotifType", mail.RedeemNotifyType);
			field("payload", mail.payloads);
			field("ingame_title", mail.titles);
			field("ingame_description", mail.descriptions);
		}
	};

	std::vector<RedeemGiftData> Mails;

	// For the mailbox, with texts in the player's language, else in English.
	std::vector<Message> ParseList_Message(const std::string& language) const;
	static std::vector<MessageReward> ParseMessageRewards(const RedeemGiftData& mail);

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("mails", answer.Mails, leaves_out_unreadable);
	}
};
