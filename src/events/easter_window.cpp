/*
 * Puts the egg hunt on screen: a step after the lobby that starts it, a promotion icon, the window
 * with the progress bar, and the button for the egg itself. They take what they show from
 * Proxy_Easter_Offer, and taps go back to it through the handlers registered in Parts. Its topics
 * then make the open window refresh, or close after a claim.
 */
#include "events/easter_window.h"

#include "core/after_lobby.h"
#include "lobby/promotions/promotion.h"
#include "platform/data/text.h"

static const Component_Class<Button_UI_Easter_Quick_Time_Event> button;
static const Window_Class<Window_UI_Easter_Offer, Mediator_UI_Easter_Offer_Window> registered;

namespace
{
// The window opens by itself only on the lobby visit in which TryActivate returns true. After that
// the player reaches it through the icon below.
const After_Lobby step("easter_offer", [](Facade& facade, Lobby_Source) -> Task<> {
	if (Get<Proxy_Easter_Offer>(facade).TryActivate())
		OpenWindowInTurn<Mediator_UI_Easter_Offer_Window>(facade);
	co_return;
});

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& easter = Get<Proxy_Easter_Offer>(facade);
	if (!easter.IsActive())
		return {};
	return {{.id = "Mediator_UI_Easter_Offer_Promo_Icon",
		.picture = "events/hen",
		.open = [&facade] { OpenWindow<Mediator_UI_Easter_Offer_Window>(facade); },
		.end = easter.GetEnd(),
		.hasNews = easter.RewardAvailable()}};
});
}

void Window_UI_Easter_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("progressBar", progressBar);
	parts("eggsText", eggsText);
	parts("marks", marks);
	parts("separatorTemplate", separatorTemplate);
	parts("countdown", countdown);
	parts("confirmButton", confirmButton);
	parts("collectButton", collectButton);
	parts.Call("OnCollect", [] { Get<Proxy_Easter_Offer>(Facade::GetInstance()).CollectReward(); });
}

Mediator_UI_Easter_Offer_Window::Mediator_UI_Easter_Offer_Window(Window_UI_Easter_Offer& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	Hear(Proxy_Easter_Offer::OnEggsAmountChanged, [this] { Refresh(); });
	// Closes after the last available reward, so that the player can look for more eggs.
	Hear(Proxy_Easter_Offer::OnRewardClaimed, [this](const int&) {
		if (!Get<Proxy_Easter_Offer>(this->facade).RewardAvailable())
			Close({});
	});
}

void Mediator_UI_Easter_Offer_Window::Show()
{
	const auto& easter = Get<Proxy_Easter_Offer>(facade);
	// The icon is updated once a second, so it may be tapped after the end.
	if (!easter.IsActive())
		return;
	// Marks left by an earlier Show would otherwise stay beside the new ones.
	for (const Node& old : _window->marks.Children())
		old.Destroy();
	for (const int checkpoint : easter.data.easterConfig.checkpoints)
	{
		// The checkpoint that equals the capacity is the end of the bar and needs no mark. The
		// loop stops there, so the checkpoints have to be in ascending order.
		if (checkpoint == easter.GetEggsCapacity())
			break;
		// With checkpoints 5, 10 and 20 and a capacity of 20, the marks stand at 0.25 and 0.5.
		// Without the casts the integer division would give 0 for both.
		const float part = float(checkpoint) / float(easter.GetEggsCapacity());
		const Node mark = Instantiate(_window->separatorTemplate, _window->marks);
		// The place is mirrored for languages read from the right, so 0.25 becomes 0.75. Equal
		// anchors pin the mark to one point instead of stretching it.
		mark.SetAnchorMin({ReadsFromRight() ? 1 - part : part, 0.5f});
		mark.SetAnchorMax(mark.AnchorMin());
	}
	_window->countdown->Start(easter.GetEnd(), [this] { Close({}); });
	Refresh();
	Open();
	SendNotification(Proxy_Easter_Offer::ShowEasterOfferWindow);
}

void Mediator_UI_Easter_Offer_Window::Refresh() const
{
	const auto& easter = Get<Proxy_Easter_Offer>(facade);
	_window->progressBar.SetMax(float(easter.GetEggsCapacity()));
	_window->progressBar.SetValue(float(easter.data.easterEggsCollected));
	_window->eggsText.SetText(Format("{0}/{1}", easter.data.easterEggsCollected, easter.GetEggsCapacity()));
	// Exactly one of the two buttons shows, depending on whether a reward is waiting.
	_window->collectButton.SetActive(easter.RewardAvailable());
	_window->confirmButton.SetActive(!easter.RewardAvailable());
}

void Button_UI_Easter_Quick_Time_Event::Parts(View_Parts& parts)
{
	Quick_Time_Button::Parts(parts);
	parts("noAdEgg", noAdEgg);
	parts("adEgg", adEgg);
	parts.Call("OnClick", [] { Forget(Get<Proxy_Easter_Offer>(Facade::GetInstance()).OnEggClick()); });
}

void Button_UI_Easter_Quick_Time_Event::Update()
{
	// Update may run when there is no proxy or no egg; the button then keeps its last look.
	const auto* easter = Find<Proxy_Easter_Offer>(Facade::GetInstance());
	if (!easter || !easter->HasEgg())
		return;
	fillImage.SetFill(easter->GetNormalizedQTETimeLeft());
	adEgg.SetActive(easter->IsEggWithAd());
	noAdEgg.SetActive(!easter->IsEggWithAd());
}
