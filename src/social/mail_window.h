#pragma once

#include "social/mailbox.h"
#include "ui/widgets/countdown.h"
#include "ui/window/screen_window.h"

class Mediator_Window_UI_Mail;

// A letter in the list.
class MailItem : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Text Title;
	Node RedPoint;
	Ref<Countdown> TimerPanel;
	std::function<void()> onOpen;
};

class Window_UI_Mail : public Window_View<Window_UI_Mail, Mediator_Window_UI_Mail>
{
public:
	void Parts(View_Parts& parts) override;

	Text MailDesc;
	Node EmptyEmail;
	Node itemParent;
	Template mailItemPrefab;
	// The open letter.
	Ref<Window_Common_Closable> MailInfoPanel;
	Text MailTile;
	Text MailMessage;
	Node rewardParent;
	Template mailrewardItemPrefab;
	Node claimButton;
};

// The player's letters. One of them opens over the list, and a tap takes what it brings.
class Mediator_Window_UI_Mail : public Screen_Mediator<Mediator_Window_UI_Mail, Window_UI_Mail>
{
public:
	static constexpr char Name[] = "Mediator_Window_UI_Mail";
	static constexpr Window_Source source{"Window_UI_Mail"};
	using Screen_Mediator::Screen_Mediator;

	void Show();
	// Closes only the open letter if there is one, else the window.
	void Close(std::function<void()> onComplete) override;
	// Letters may arrive while the empty list is open.
	void Renew() override;
	void OnMailReceivedClick();

private:
	void SetMailItemPrefab();
	void OnMailClick(const MailBoxData& mail);

	MailBoxData _currentMailData;
	// Whether a letter is open. One that fades out is not.
	bool isReading = false;
};
