/*
 * Fills a letter with a prepared message and tells the caller when it closes. Show stores the
 * caller's callback and Close takes it out again, so each callback runs at most once, whether the
 * window is closed or another message replaces the one in sight.
 */
#include "lobby/messages/message_window.h"

static const Window_Class<Window_UI_Personalized_Message, Mediator_UI_Personalized_Message_Window> registered;

void Window_UI_Personalized_Message::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("title", title);
	parts("message", message);
	parts("buttonText", buttonText);
	parts("backgroundArt", backgroundArt);
	parts("backgroundArtImage", backgroundArtImage);
	parts("contentImage", contentImage);
	parts("rewardContent", rewardContent);
	parts("diamondsReward", rewards[Currency::Diamonds]);
	parts("keysReward", rewards[Currency::Keys]);
	parts("tokenReward", rewards[Currency::Token]);
	parts.Call("OnButtonClick", [this] { mediator->Close({}); });
}

void Mediator_UI_Personalized_Message_Window::Show(
	const Dto_Personalized_Message& message, std::function<void()> onClosed)
{
	const auto earlier = std::exchange(_onClosed, std::move(onClosed));
	_window->title.SetText(message.title);
	_window->message.SetText(message.message);
	_window->buttonText.SetText(message.buttonText);
	_window->backgroundArtImage.SetPicture(message.background);
	_window->backgroundArt.SetActive(bool(message.background));
	_window->contentImage.Show(message.icon);
	// A type without a holder, such as Undefined, hides the whole reward area. With Keys the area
	// stays and only the keys holder is active.
	_window->rewardContent.SetActive(_window->rewards.contains(message.rewardType));
	for (const auto& [currency, holder] : _window->rewards)
	{
		holder->GetNode().SetActive(currency == message.rewardType);
		holder->rewardText.SetText(std::to_string(message.reward));
	}
	Open();
	// Whoever has seen a message gets its present, even when another one takes its place.
	if (earlier)
		earlier();
}

void Mediator_UI_Personalized_Message_Window::Close(std::function<void()> onComplete)
{
	Window_Mediator::Close(std::move(onComplete));
	// Emptied before it is called, so a second Close finds nothing left to call.
	if (const auto call = std::exchange(_onClosed, {}))
		call();
}
