/*
 * Holds the player's letters and what the phone remembers about each. Initialize starts a fetch
 * when the player or the language has changed; Fetch reads the answer, adds the welcome letter and
 * passes the list to Fill, which notes a state for new letters and then filters and shortens the
 * list. Whether a letter was claimed is known from two places, the stored state and the wallet.
 * ReadMail and ReceiveMail write to states that Fill made, so it has to run before them.
 */
#include "social/mailbox.h"

#include "assets/localization.h"
#include "core/app/user_id.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/time_server.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

#include <algorithm>

static const Made_At_Start<Proxy_Mail> mailbox;

namespace
{
constexpr int welcome_id = -1;

// Claiming and the later check both build the wallet's id here, as in "letter/7" for 7. A
// different text in one of them would let a letter be claimed again.
std::string GiftOf(int id)
{
	return id == welcome_id ? "letter/welcome" : Format("letter/{0}", id);
}

MailBoxData ReadMessage(const Message& message)
{
	MailBoxData mail{message.umid, message.subject, message.message, message.expire_date};
	// A letter whose rewards all drop out here counts as one without rewards, so its claim is
	// noted in the stored state instead of the wallet.
	for (const MessageReward& reward : message.rewardInfo)
		if (!reward.id.empty() && reward.cnt > 0)
			mail.rewards.push_back(ItemOf(ConverterType(reward.id), reward.cnt));
	return mail;
}

MailBoxData WelcomeMail()
{
	return {
		.UniqueID = welcome_id,
		.Title = ToLocalized("#ML_DF_TTL"),
		.Message = ToLocalized("#ML_DF_TT_1") + '\n' + ToLocalized("#ML_DF_TT_2") + '\n' + ToLocalized("#ML_DF_TT_3"),
		.rewards = {{VO_Purchase_Item::Type::Keys, 2}, {VO_Purchase_Item::Type::Token, 50}},
	};
}
}

void Proxy_Mail::Initialize()
{
	const std::string& wanted = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	if (std::exchange(player, UidController::Id()) != UidController::Id())
	{
		MailDatas.clear();
		isFilled = false;
		// An emptied language makes the next test differ even when the new player uses the same
		// one, so his letters are fetched.
		language.clear();
	}
	// Noted before the answer comes, so another call during the request doesn't send a second.
	if (std::exchange(language, wanted) != wanted)
		RunInScene(facade, Fetch(wanted));
}

Task<> Proxy_Mail::Fetch(std::string wanted)
{
	const std::string reader = UidController::Id();
	const auto answer = co_await NetWorkController::AsyncPost<GetMailsResponse>(GetMailsRequest());
	// The player has changed the language meanwhile, or signed in as somebody else.
	if (language != wanted || UidController::Id() != reader)
		co_return;
	if (!answer.result())
	{
		// The next lobby tries again.
		language.clear();
		co_return Logger_Orvane::LogError("加载邮件数据错误", Name);
	}
	std::vector<MailBoxData> mails;
	for (const Message& message : answer.ParseList_Message(wanted))
		mails.push_back(ReadMessage(message));
	mails.push_back(WelcomeMail());
	Fill(std::move(mails));
}

void Proxy_Mail::Fill(std::vector<MailBoxData> mails)
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// Known letters keep their first date: 3600 seconds, first seen at 10:00, end at 11:00 however
	// often the letter is fetched.
	for (const MailBoxData& mail : mails)
		if (std::ranges::find(data.letters, mail.UniqueID, &VO_Mail_State_Info::UniqueId) == data.letters.end())
			data.letters.push_back({.UniqueId = mail.UniqueID,
				.expires = mail.ExpiredDate > 0 ? now + Seconds(mail.ExpiredDate) : Date()});
	std::erase_if(mails, [this](const MailBoxData& mail) {
		return IsMailExpired(mail.UniqueID) || (mail.UniqueID == welcome_id && IsMailReceived(welcome_id));
	});
	// When there are too many, letters that were claimed are dropped first, then those with the highest ExpiredDate.
	// Letters that never expire have 0 there, and are dropped last.
	std::ranges::sort(mails, {}, [this](const MailBoxData& mail) {
		return std::tuple(IsMailReceived(mail.UniqueID), mail.ExpiredDate, -mail.UniqueID);
	});
	// Ids break ties, the highest first. Of 53 letters the last three go.
	mails.resize(std::min(mails.size(), std::size_t(DefaultMaxMailCount)));
	MailDatas = std::move(mails);
	isFilled = true;
}

std::vector<MailBoxData> Proxy_Mail::GetMails() const
{
	std::vector<MailBoxData> mails = MailDatas;
	std::erase_if(mails, [this](const MailBoxData& mail) { return IsMailExpired(mail.UniqueID); });
	// Unclaimed 7 and 9 with claimed 12 come out as 9, 7, 12. The welcome letter's -1 turns into
	// 1, which puts it after unclaimed letters with positive ids.
	std::ranges::sort(mails, {},
		[this](const MailBoxData& mail) { return std::pair(IsMailReceived(mail.UniqueID), -mail.UniqueID); });
	return mails;
}

bool Proxy_Mail::IsReadMail(int id) const
{
	const auto state = std::ranges::find(data.letters, id, &VO_Mail_State_Info::UniqueId);
	return state != data.letters.end() && state->IsReaded;
}

bool Proxy_Mail::IsMailReceived(int id) const
{
	const auto state = std::ranges::find(data.letters, id, &VO_Mail_State_Info::UniqueId);
	return (state != data.letters.end() && state->IsReceived) ||
		   Get<Proxy_Player_Monetary_Data>(facade).HasGift(GiftOf(id));
}

Date Proxy_Mail::GetCountdown(int id) const
{
	const auto state = std::ranges::find(data.letters, id, &VO_Mail_State_Info::UniqueId);
	return state == data.letters.end() ? Date() : Date(state->expires);
}

bool Proxy_Mail::IsMailExpired(int id) const
{
	const Date end = GetCountdown(id);
	// An empty date means no end, so it must be ruled out before the comparison.
	return end != Date() && end < Get<Proxy_Time_Server>(facade).GetUtcDateNow();
}

VO_Mail_State_Info& Proxy_Mail::StateOf(int id)
{
	return *std::ranges::find(data.letters, id, &VO_Mail_State_Info::UniqueId);
}

void Proxy_Mail::ReadMail(int id)
{
	if (IsReadMail(id))
		return;
	StateOf(id).IsReaded = true;
	Save();
}

void Proxy_Mail::ReceiveMail(const MailBoxData& mail)
{
	if (IsMailReceived(mail.UniqueID))
		return;
	// What the wallet has got isn't noted here as well: another player may sign in on this phone.
	if (mail.rewards.empty())
		StateOf(mail.UniqueID).IsReceived = true;
	else
		GiveItems({.id = GiftOf(mail.UniqueID),
					  .source = "MailReward",
					  .reason = AddCurrencyObjectId::MailReward,
					  .isForGood = true},
			mail.rewards, facade);
	if (mail.UniqueID == welcome_id)
	{
		// The welcome letter leaves the list once claimed. The wallet still knows its gift, so the
		// next Fill drops it again.
		std::erase_if(data.letters, [](const VO_Mail_State_Info& state) { return state.UniqueId == welcome_id; });
		std::erase_if(MailDatas, [](const MailBoxData& letter) { return letter.UniqueID == welcome_id; });
	}
	SaveAndTell(OnMailReceived);
}

std::optional<int> Proxy_Mail::NumberForBar() const
{
	if (!isFilled)
		return std::nullopt;
	return int(std::ranges::count_if(MailDatas, [this](const MailBoxData& mail) {
		return !IsReadMail(mail.UniqueID) && !IsMailExpired(mail.UniqueID) && !IsMailReceived(mail.UniqueID);
	}));
}
