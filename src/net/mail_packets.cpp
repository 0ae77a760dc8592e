/*
 * Turns the server's mails into messages for the mailbox, one for each mail and in the same order.
 * TextFor picks the texts by language, and ParseMessageRewards lists the gifts.
 */
#include "net/mail_packets.h"

namespace
{
std::string TextFor(const std::string& language, const Ordered_Map<std::string, std::string>& texts)
{
	// A text that is present but empty still counts as found, so English isn't tried then.
	for (const std::string& code : {language, std::string("en")})
	{
		if (const auto text = texts.find(code); text != texts.end())
			return text->second;
	}
	return {};
}
}

std::vector<Message> GetMailsResponse::ParseList_Message(const std::string& language) const
{
	std::vector<Message> messages;
	for (const RedeemGiftData& mail : Mails)
	{
		messages.push_back({
			.umid = mail.ID,
			.sender = 1,
			.expire_date = mail.Duration,
			.message_type = 1,
			.mid = mail.ID,
			.subject = TextFor(language, mail.titles),
			.message = TextFor(language, mail.descriptions),
			.rewardInfo = ParseMessageRewards(mail),
		});
	}
	return messages;
}

std::vector<MessageReward> GetMailsResponse::ParseMessageRewards(const RedeemGiftData& mail)
{
	// Once there are payloads, Product and Amount are ignored.
	if (mail.payloads.empty())
		return {{mail.Product, mail.Amount}};
	std::vector<MessageReward> rewards;
	for (const CRMRedeemPayloadData& payload : mail.payloads)
		rewards.push_back({payload.id, payload.amount});
	return rewards;
}
