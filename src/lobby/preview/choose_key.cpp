/*
 * Asks which of two keys to use for a book and acts on the answer. The choice is stored nowhere
 * but in the position of the strip: taps and drags move its content, each change redraws the two
 * items and the description, and the button reads the same position again. The mediator then
 * spends the free-day key or checks for ordinary keys, and sends the book on to be played.
 */
#include "lobby/preview/choose_key.h"

#include "assets/localization.h"
#include "books/book_to_play.h"
#include "books/free_day_books.h"
#include "platform/data/text.h"
#include "platform/scene/tween.h"
#include "shop/currency_tip.h"
#include "wallet/wallet.h"

static const Component_Class<Key_Strip> strip;
static const Window_Class<Window_UI_BookProp, Mediator_UI_BookProp_Window> registered;

namespace
{
constexpr double snap_time = 0.2;

void ShowItem(const Node& item, const Node& mark, bool isChosen)
{
	item.SetAlpha(isChosen ? 1 : 0.5f);
	item.SetScale(isChosen ? 1 : 0.8f);
	mark.SetActive(isChosen);
}
}

void Key_Strip::Parts(View_Parts& parts)
{
	Scroll_View::Parts(parts);
	parts.Value("secondPlace", secondPlace);
}

bool Key_Strip::IsSecondChosen() const
{
	// With secondPlace at -300, content at -200 gives 0.67 and the second item is chosen, while
	// -150 gives exactly 0.5 and the first one stays. The division makes the sign of secondPlace
	// irrelevant, but it must not be zero.
	return content.AnchoredPosition().x / secondPlace > 0.5f;
}

void Key_Strip::ShowFirst()
{
	Stop();
	// A snap that is still running would pull the content away from the first place again.
	KillTweens(content);
	content.SetAnchoredPosition({0, content.AnchoredPosition().y});
}

void Key_Strip::DragEnded(const Touch& touch)
{
	Scroll_View::DragEnded(touch);
	Choose(IsSecondChosen());
}

void Key_Strip::Choose(bool second)
{
	Stop();
	MoveXTo(content, second ? secondPlace : 0, snap_time);
}

void Window_UI_BookProp::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("ScrollRect", ScrollRect);
	parts("Desc", Desc);
	parts("SureAmount", SureAmount);
	parts("Key", Key);
	parts("KeySelect", KeySelect);
	parts("DayPass", DayPass);
	parts("DayPassSelect", DayPassSelect);
	parts.Call("OnKeyClick", [this] { ScrollRect->Choose(false); });
	parts.Call("OnDayPassClick", [this] { ScrollRect->Choose(true); });
	parts.Call("OnSureClick", [this] { mediator->OnPlayBookClick(); });
}

void Window_UI_BookProp::Created()
{
	ScrollRect->OnChange([this](Vec2) { ShowChoice(); });
}

void Window_UI_BookProp::ShowChoice() const
{
	const bool isDay = ScrollRect->IsSecondChosen();
	ShowItem(Key, KeySelect, !isDay);
	ShowItem(DayPass, DayPassSelect, isDay);
	Desc.SetText(ToLocalized(isDay ? "#PV_IS_DP_D" : "#PV_IS_KY_D"));
}

Mediator_UI_BookProp_Window::Mediator_UI_BookProp_Window(Window_UI_BookProp& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Mediator_UI_Currency_Tip_Window::OnClosePanel, WhileOpen([this] { Close({}); }));
}

void Mediator_UI_BookProp_Window::Show(const Lobby_Book& bookdata)
{
	_bookData = bookdata;
	const auto& times = Get<Proxy_Player_Monetary_Data>(facade).data.freeDayKeyTimes;
	_endTime = times.empty() ? Stored_Date() : times.front();
	_window->SureAmount.SetText(Format(ToLocalized("#PV_IS_US_B"), 1));
	_window->ScrollRect->ShowFirst();
	// Draws the first choice here, because a strip that already stood at its start may report no
	// change.
	_window->ShowChoice();
	Open();
}

void Mediator_UI_BookProp_Window::OnPlayBookClick()
{
	if (_window->ScrollRect->IsSecondChosen())
	{
		// When the free-day key can't be used, the window closes and the book isn't played.
		if (!Get<Proxy_Free_Day_Key_Books>(facade).UseKey(_bookData->GetFullId(), _endTime))
			return Close({});
	}
	else if (!Get<Proxy_Player_Monetary_Data>(facade).HasKeys())
		return SendNotification(VO_Not_Enough_Resource::NotEnoughResource,
			VO_Not_Enough_Resource{.type = ResourceType::Keys, .amount = 1, .showTopMenu = true, .source = {}});
	SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{_bookData->GetFullId()});
	Close({});
}
