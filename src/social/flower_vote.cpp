/*
 * Lets the player choose a number of flowers for a book, confirm it and send it. The text field
 * alone holds the amount: presets, buttons and typing all write to it, GetAmount reads it back,
 * and ShowAmount brings the highlights in line. SetSendSureFlower checks the amount and starts
 * Give, which asks the server first and charges the wallet afterwards. SetToastPanel then thanks
 * the player and makes the window ready for another gift.
 */
#include "social/flower_vote.h"

#include "assets/localization.h"
#include "books/server_state.h"
#include "core/app/user_id.h"
#include "core/runner_coroutine.h"
#include "platform/data/text.h"
#include "social/flower_notice.h"
#include "ui/effects/interface_helpers.h"
#include "ui/messages/message_panel.h"
#include "wallet/wallet.h"

static const Window_Class<Window_UI_Flower_Vote, Mediator_UI_Flower_Vote_Window> registered;

namespace
{
// ItemSelect and ShowAmount use the same index for these amounts and for SelectPanels, so both
// need the same order, and no panel may lack an amount.
constexpr int flowerConfig[] = {5, 20, 50, 100, 500, 999};

// Arabic, Persian, Thai and full-width ones count too.
std::string Digits(std::string text)
{
	// Each string is the zero of one script. Its ten digits differ only in the last UTF-8 byte and
	// follow one another, so adding one to that byte gives the next: D9 A0 is the Arabic zero, D9
	// A1 the one.
	for (std::string digit : {"٠", "۰", "๐", "０"})
		for (int value = 0; value < 10; ++value, ++digit.back())
			text = ReplaceAll(text, digit, std::to_string(value));
	// Has to come after the replacement, or it would erase the bytes of the other scripts' digits.
	// "-12a" leaves "12".
	std::erase_if(text, [](char letter) { return letter < '0' || letter > '9'; });
	return text;
}
}

void ShowFlowerVote(const Lobby_Book& book, Facade& facade)
{
	if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Vote_Window>(facade))
		window->Show(book);
}

void Window_UI_Flower_Vote::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("SelectPanel", SelectPanels);
	parts("InputAmount", InputAmount);
	parts("CurrentFlowersAmount", CurrentFlowersAmount);
	parts("BtnMax", BtnMax);
	parts("send", send);
	parts("ToastPanel", ToastPanel);
	parts("ToastText", ToastText);
	parts("FlowerPanel", FlowerPanel);
	parts("SendFlowerPanel", SendFlowerPanel);
	parts.Call("OnClickedDrop", [this] { mediator->SetAmount(mediator->GetAmount() - 1); });
	parts.Call("OnClickedAdd", [this] { mediator->SetAmount(mediator->GetAmount() + 1); });
	parts.Call("OnClickedMax", [this] { mediator->SetMaxCostFlowers(); });
	parts.Call("ItemSelect", [this](int index) { mediator->ItemSelect(index); });
	parts.Call("OnClickedConFirm", [this] { mediator->SetOpenSendFlowerPanel(); });
	parts.Call("OnClickedSendClose", [this] { ShowPanel(false); });
	parts.Call("OnClickedSendFlowers", [this] { mediator->SetSendSureFlower(); });
}

void Window_UI_Flower_Vote::ShowPanel(bool isAsking) const
{
	FlowerPanel.SetActive(!isAsking);
	SendFlowerPanel.SetActive(isAsking);
}

Mediator_UI_Flower_Vote_Window::Mediator_UI_Flower_Vote_Window(Window_UI_Flower_Vote& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	window.InputAmount.OnChange([this](const std::string& typed) { ChangeAmountCount(typed); });
	// This notification is sent for each change of the wallet, not only of diamonds.
	Hear(Proxy_Player_Monetary_Data::DiamondsQuantityChanged, [this] { ShowBalance(); });
}

void Mediator_UI_Flower_Vote_Window::Show(const Lobby_Book& bookData)
{
	_book = bookData;
	// Opening the window brings back the last preset, not the last typed amount. After preset 2
	// and a typed 70, the field shows 50.
	ItemSelect(_selectIndex);
	ShowBalance();
	_window->ToastPanel.SetActive(false);
	_window->ShowPanel(false);
	Open();
}

void Mediator_UI_Flower_Vote_Window::ItemSelect(int index)
{
	_selectIndex = index;
	SetAmount(flowerConfig[index]);
}

void Mediator_UI_Flower_Vote_Window::SetAmount(int amount) const
{
	// One less than 0 stays 0.
	_window->InputAmount.SetText(std::to_string(std::max(amount, 0)));
	ShowAmount();
}

void Mediator_UI_Flower_Vote_Window::SetMaxCostFlowers() const
{
	SetAmount(Get<Proxy_Player_Monetary_Data>(facade).flowers());
}

void Mediator_UI_Flower_Vote_Window::ChangeAmountCount(const std::string& typed) const
{
	const std::string digits = Digits(typed);
	// Text that is already clean is not written back, so ordinary typing leaves the field alone.
	if (digits != typed)
		_window->InputAmount.SetText(digits);
	ShowAmount();
}

void Mediator_UI_Flower_Vote_Window::ShowAmount() const
{
	const int amount = GetAmount();
	// 50 highlights the third panel, 70 none.
	for (int i = 0; i < std::ssize(_window->SelectPanels); ++i)
		_window->SelectPanels[std::size_t(i)].SetActive(flowerConfig[i] == amount);
	// The button is of use only below the balance. A larger amount can still be typed, and
	// SetSendSureFlower deals with it.
	_window->BtnMax.SetInteractable(amount < Get<Proxy_Player_Monetary_Data>(facade).flowers());
}

int Mediator_UI_Flower_Vote_Window::GetAmount() const
{
	// An empty field, or text that can't be read as a number, counts as 0, which is refused both
	// before the question and before sending.
	return ParseInt(_window->InputAmount.GetText()).value_or(0);
}

void Mediator_UI_Flower_Vote_Window::ShowBalance() const
{
	const int flowers = Get<Proxy_Player_Monetary_Data>(facade).flowers();
	_window->CurrentFlowersAmount.SetText(Format(ToLocalized("#BRK_FLCM_C", facade), flowers));
	// The balance also decides whether BtnMax can be pressed, so a change of the wallet has to
	// refresh it too.
	ShowAmount();
}

void Mediator_UI_Flower_Vote_Window::SetOpenSendFlowerPanel() const
{
	if (GetAmount() > 0)
		_window->ShowPanel(true);
}

void Mediator_UI_Flower_Vote_Window::SetSendSureFlower()
{
	const int amount = GetAmount();
	const int flowers = Get<Proxy_Player_Monetary_Data>(facade).flowers();
	// While a gift is under way the wallet has not paid yet, so the balance alone would not stop a
	// second one.
	if (isGiving || amount < 1)
		return;
	// Asking for 50 with 30 in the wallet reports that 20 are missing. Nothing is sent.
	if (amount > flowers)
		return SendNotification(VO_Not_Enough_Resource::NotEnoughResource,
			VO_Not_Enough_Resource{ResourceType::Flowers, amount - flowers, true, {}});
	RunInScene(facade, Give(_book->GetFullId(), amount));
}

// The wallet pays once the server has the flowers, whether the window is still open or not.
Task<> Mediator_UI_Flower_Vote_Window::Give(std::string bookId, int amount)
{
	// Set before the first wait, so that another press already finds it. The parameters are
	// values, because this goes on after the caller has returned.
	isGiving = true;
	_window->send.SetInteractable(false);
	// Names this one gift, so that HasGift can ask about it and not about another of the same
	// size.
	const std::string gift = device::NewGuid();
	bool isGiven = co_await Get<Proxy_Books_Server_State>(facade).RewardedBook(bookId, amount, true, true, gift);
	if (!isGiven)
	{
		Get<Mediator_Common_Message_Panel>(facade).ShowMessageWithTitleFromKey(
			"#server_connection_issues_message", true, "#warning");
		// Perhaps only the answer was lost.
		isGiven = co_await Get<Proxy_Books_Server_State>(facade).HasGift(bookId, gift);
	}
	// A gift found only by the second question is paid for like any other. One that stays
	// unconfirmed costs nothing.
	if (isGiven)
		Get<Proxy_Player_Monetary_Data>(facade).ConsumeFlowers(amount, bookId, ConsumeCurrencyObjectId::Flowers);
	// Giving is over here, but after a success the send button stays disabled until the thanks
	// have been shown.
	isGiving = false;
	if (isGiven)
		co_await SetToastPanel(bookId, amount);
	else
		_window->send.SetInteractable(true);
}

Task<> Mediator_UI_Flower_Vote_Window::SetToastPanel(std::string bookId, int amount) const
{
	_window->ToastText.SetText(Format(ToLocalized("#BRK_THK_D", facade), amount));
	ShowFor(_window->ToastPanel, 1);
	// As long as the toast is visible. Only then does the window return from the question to the
	// choice.
	co_await Wait(1);
	_window->ShowPanel(false);
	_window->send.SetInteractable(true);
	// From 100 flowers on, the giver sees the notice too. It has to be started here, since the
	// command that handles the server's message skips the player's own gifts.
	if (amount < Mediator_UI_Flower_Notice_Window::least_amount)
		co_return;
	co_await Wait(1);
	if (auto* notice = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Flower_Notice_Window>(facade))
		notice->Show(UidController::Id(), bookId, amount);
}
