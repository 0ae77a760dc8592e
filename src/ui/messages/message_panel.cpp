/*
 * Shows one message at a time in a panel that is reused. Every way of showing one passes through
 * SetSettings, which settles the stack, the callbacks and the default look; texts and purchase
 * look are set after it, because it resets the latter. ForceClose leaves the stack and then lets
 * CloseWithAnimation start the fade and report the closing through _onClosed.
 */
#include "ui/messages/message_panel.h"

#include "assets/localization.h"
#include "platform/scene/view.h"
#include "ui/window/window_stack.h"

static const Window_Class<Panel_Common_Message, Mediator_Common_Message_Panel> registered;

void Panel_Common_Message::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("title", title);
	parts("message", message);
	parts("warningContent", warningContent);
	parts("loadPanel", loadPanel);
	parts.Call("OnClosePressed", [this] { mediator->ClosePressed(); });
	parts.Call("OnBackPressed", [this] { mediator->OnBackPressed(); });
}

Mediator_Common_Message_Panel::Mediator_Common_Message_Panel(Panel_Common_Message& panel, Facade& facade)
	: Mediator_UI_Window(Name, facade), panel(&panel)
{}

void Mediator_Common_Message_Panel::ShowMessage(
	std::string_view message, bool hasCloseButton, Callback onShown, Callback onClosed, bool addToStack)
{
	SetSettings(hasCloseButton, std::move(onShown), std::move(onClosed), addToStack);
	// A message without a title takes the title's place, so the field for the body is hidden.
	panel->message.SetActive(false);
	panel->title.SetActive(true);
	panel->title.SetText(message);
}

void Mediator_Common_Message_Panel::ShowMessageFromKey(
	std::string_view message, bool hasCloseButton, Callback onShown, Callback onClosed, bool addToStack)
{
	ShowMessage(ToLocalized(message, facade), hasCloseButton, std::move(onShown), std::move(onClosed), addToStack);
}

// onClosed comes before onShown here, the reverse of ShowMessage. Both have the same type, so the
// compiler doesn't notice a swap.
void Mediator_Common_Message_Panel::ShowMessageWithTitle(std::string_view message, std::string_view title,
	bool hasCloseButton, Callback onClosed, Callback onShown, bool isPurchase)
{
	SetSettings(hasCloseButton, std::move(onShown), std::move(onClosed), true);
	panel->message.SetActive(true);
	panel->message.SetText(message);
	panel->title.SetActive(true);
	panel->title.SetText(title);
	// A purchase shows loadPanel in place of the warning; this overrides the default from
	// SetSettings.
	panel->warningContent.SetActive(!isPurchase);
	panel->loadPanel.SetActive(isPurchase);
}

void Mediator_Common_Message_Panel::ShowMessageWithTitleFromKey(
	std::string_view messageKey, bool hasCloseButton, std::string_view titleKey, Callback onClosed, bool isPurchase)
{
	ShowMessageWithTitle(ToLocalized(messageKey, facade), ToLocalized(titleKey, facade), hasCloseButton,
		std::move(onClosed), {}, isPurchase);
}

void Mediator_Common_Message_Panel::ShowClosableLocalizedMessage(
	std::string_view messageKey, Callback onShown, Callback onClosed, bool addToStack)
{
	ShowMessageFromKey(messageKey, false, ShowCloseButtonThen(std::move(onShown)), std::move(onClosed), addToStack);
}

void Mediator_Common_Message_Panel::ShowClosableLocalizedMessageWithTitle(
	std::string_view titleKey, std::string_view messageKey, Callback onShown, Callback onClosed)
{
	ShowMessageWithTitle(ToLocalized(messageKey, facade), ToLocalized(titleKey, facade), false, std::move(onClosed),
		ShowCloseButtonThen(std::move(onShown)));
}

// For messages that open without a close button and get it when FadeIn calls back. The callback
// holds this, so the mediator has to outlive the fade. The button comes first, so onShown can
// still change it.
Mediator_Common_Message_Panel::Callback Mediator_Common_Message_Panel::ShowCloseButtonThen(Callback onShown) const
{
	return [this, onShown = std::move(onShown)] {
		panel->closeButton.SetActive(true);
		if (onShown)
			onShown();
	};
}

void Mediator_Common_Message_Panel::SetSettings(
	bool hasCloseButton, Callback onShown, Callback onClosed, bool addToStack)
{
	_addedToStack = addToStack;
	auto& stack = Get<Proxy_Current_Closable_Window_Stack>(facade);
	// The previous message may still be on the stack, below other windows.
	if (!addToStack || !stack.IsTopStackWindow(*this))
		LeaveStack();
	if (addToStack)
		stack.AddWindowToStack(*this);
	panel->closableWindow->FadeIn(std::move(onShown));
	panel->GetNode().MoveToFront();
	panel->closeButton.SetActive(hasCloseButton);
	// Replaces the callback of a message that was still open, without calling it.
	_onClosed = std::move(onClosed);
	_forceClose = false;
	// The panel keeps its state between messages, so the look of an earlier purchase has to be
	// undone.
	panel->warningContent.SetActive(true);
	panel->loadPanel.SetActive(false);
}

void Mediator_Common_Message_Panel::ForceClose(Callback onComplete, bool withAnimation)
{
	_forceClose = true;
	// Comes before the callbacks: one of them may show the next message and put the panel on the
	// stack again, and leaving afterwards would undo that.
	LeaveStack();
	CloseWithAnimation(std::move(onComplete), withAnimation);
}

void Mediator_Common_Message_Panel::CloseWithAnimation(Callback onComplete, bool withAnimation)
{
	// onComplete may run at once and show the next message.
	const Callback onClosed = std::exchange(_onClosed, {});
	panel->closableWindow->FadeOut(!withAnimation, std::move(onComplete));
	// Runs once the fade has been requested, without waiting for its end; onComplete is the
	// callback that goes with the fade.
	if (onClosed)
		onClosed();
}

void Mediator_Common_Message_Panel::CloseIfActive(Callback onComplete, bool withAnimation)
{
	// onComplete runs for a closed panel too, so a caller can continue from it in either case.
	if (IsOpen())
		ForceClose(std::move(onComplete), withAnimation);
	else if (onComplete)
		onComplete();
}

void Mediator_Common_Message_Panel::ForceHidePanel()
{
	// Emptied first, so that ForceClose finds nothing to call and the message goes without
	// reporting that it was closed.
	_onClosed = {};
	ForceClose({}, true);
}

void Mediator_Common_Message_Panel::OnBackPressed()
{
	// A message off the stack ignores the back press. One on the stack only passes it on as a
	// notification and doesn't close itself here.
	if (_addedToStack)
		SendNotification(BackArea::BackAreaPressed);
}
