/*
 * Lists the player's mails and opens one of them in a panel over the list. isReading tells which
 * of the two is in front: OnMailClick sets it, and Close or OnMailReceivedClick takes it back. The
 * rows are made from the mailbox's present state, so both redraw them when the panel goes, which
 * brings the red dots up to date.
 */
#include "social/mail_window.h"

#include "assets/localization.h"
#include "ui/widgets/list_rows.h"
#include "wallet/reward_items.h"

static const Window_Class<Window_UI_Mail, Mediator_Window_UI_Mail> registered;
static const Component_Class<MailItem> row;

void MailItem::Parts(View_Parts& parts)
{
	parts("Title", Title);
	parts("RedPoint", RedPoint);
	parts("TimerPanel", TimerPanel);
	parts.Call("OnOpenClick", [this] { onOpen(); });
}

void Window_UI_Mail::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("MailDesc", MailDesc);
	parts("EmptyEmail", EmptyEmail);
	parts("itemParent", itemParent);
	parts("mailItemPrefab", mailItemPrefab);
	parts("MailInfoPanel", MailInfoPanel);
	parts("MailTile", MailTile);
	parts("MailMessage", MailMessage);
	parts("rewardParent", rewardParent);
	parts("mailrewardItemPrefab", mailrewardItemPrefab);
	parts("BtnCliam", claimButton);
	parts.Call("OnMailInfoPanelClick", [this] { mediator->OnMailReceivedClick(); });
}

void Mediator_Window_UI_Mail::Show()
{
	_window->MailInfoPanel->GetNode().SetActive(false);
	// If this stayed true from an earlier opening, the first Close would only put away a mail that
	// nobody sees.
	isReading = false;
	SetMailItemPrefab();
	Open();
}

void Mediator_Window_UI_Mail::Close(std::function<void()> onComplete)
{
	// With a mail open, the first call only puts the mail away and keeps the window, and
	// onComplete isn't run. The second call finds isReading false and closes the window.
	if (!std::exchange(isReading, false))
		return Screen_Mediator::Close(std::move(onComplete));
	_window->MailInfoPanel->FadeOut();
	SetMailItemPrefab();
	Stay();
}

void Mediator_Window_UI_Mail::Renew()
{
	// A list that already has rows is left as it is. Only an empty one is filled again.
	if (_window->EmptyEmail.IsActive())
		SetMailItemPrefab();
}

void Mediator_Window_UI_Mail::SetMailItemPrefab()
{
	const auto& mailbox = Get<Proxy_Mail>(facade);
	const std::vector<MailBoxData> mails = mailbox.GetMails();
	_window->MailDesc.SetText(Format(ToLocalized("#MB_M_DL_D", facade), mails.size(), Proxy_Mail::DefaultMaxMailCount));
	_window->EmptyEmail.SetActive(mails.empty());
	ShowRows<MailItem>(
		_window->itemParent, _window->mailItemPrefab, mails, [&](MailItem& item, const MailBoxData& mail) {
			item.Title.SetText(mail.Title);
			// A mail loses its dot by being read or by being received, whichever comes first.
			item.RedPoint.SetActive(!mailbox.IsReadMail(mail.UniqueID) && !mailbox.IsMailReceived(mail.UniqueID));
			const Date end = mailbox.GetCountdown(mail.UniqueID);
			// An empty date stands for a mail without a countdown.
			item.TimerPanel->GetNode().SetActive(end != Date());
			item.TimerPanel->Start(end);
			// The mail is captured by value, since the list it comes from ends with this function,
			// long before a tap.
			item.onOpen = [this, mail] { OnMailClick(mail); };
		});
}

void Mediator_Window_UI_Mail::OnMailClick(const MailBoxData& mail)
{
	auto& mailbox = Get<Proxy_Mail>(facade);
	mailbox.ReadMail(mail.UniqueID);
	// Kept for OnMailReceivedClick, which gets no mail of its own. The parameter itself belongs to
	// the row's onOpen, which SetMailItemPrefab replaces, so don't redraw the list before its last
	// use here.
	_currentMailData = mail;
	_window->MailTile.SetText(mail.Title);
	_window->MailMessage.SetText(mail.Message);
	_window->claimButton.SetActive(!mail.rewards.empty() && !mailbox.IsMailReceived(mail.UniqueID));
	ShowRows<Holder_Reward_UI>(_window->rewardParent, _window->mailrewardItemPrefab, mail.rewards,
		[](const Holder_Reward_UI& reward, const VO_Purchase_Item& item) {
			reward.Show(DrawingOf(item.type), std::to_string(item.amount));
		});
	_window->MailInfoPanel->FadeIn();
	isReading = true;
}

void Mediator_Window_UI_Mail::OnMailReceivedClick()
{
	// A second tap while the panel fades out ends here, so the mail isn't received twice.
	if (!std::exchange(isReading, false))
		return;
	auto& mailbox = Get<Proxy_Mail>(facade);
	// Asked before ReceiveMail, as afterwards the mail can count as received and the rewards would
	// not be shown.
	const bool isNew = !mailbox.IsMailReceived(_currentMailData.UniqueID);
	mailbox.ReceiveMail(_currentMailData);
	_window->MailInfoPanel->FadeOut();
	SetMailItemPrefab();
	if (isNew)
		ShowGivenItems(_currentMailData.rewards, facade);
}
