#pragma once

#include "platform/scene/ui.h"
#include "ui/window/window.h"

class Mediator_Common_Message_Panel;

class Panel_Common_Message : public Window_View<Panel_Common_Message, Mediator_Common_Message_Panel>
{
public:
	void Parts(View_Parts& parts) override;

	Text title;
	Text message;
	Node warningContent;
	// Shown in place of the content while the player waits.
	Node loadPanel;
};

// The message that any feature can show; a new one takes the place of the one before. Back actions close it only while
// it has its close button, and when it stands on the stack of closable windows.
//
// onShown runs when the panel has appeared, onClosed as soon as it begins to go.
class Mediator_Common_Message_Panel : public Mediator_UI_Window
{
public:
	static constexpr char Name[] = "Mediator_Common_Message_Panel";
	static constexpr Window_Source source{"UIPanel_Common_Message", Window_Place::canvas};
	using Callback = std::function<void()>;

	Mediator_Common_Message_Panel(Panel_Common_Message& panel, Facade& facade);

	// Shows one text alone. The functions whose names end with Key, and the closable ones, take localization keys.
	void ShowMessage(std::string_view message, bool hasCloseButton, Callback onShown = {}, Callback onClosed = {},
		bool addToStack = true);
	void ShowMessageFromKey(std::string_view message, bool hasCloseButton, Callback onShown = {},
		Callback onClosed = {}, bool addToStack = true);
	// With isPurchase, the player is told to wait and sees no text.
	void ShowMessageWithTitle(std::string_view message, std::string_view title, bool hasCloseButton,
		Callback onClosed = {}, Callback onShown = {}, bool isPurchase = false);
	void ShowMessageWithTitleFromKey(std::string_view messageKey, bool hasCloseButton, std::string_view titleKey,
		Callback onClosed = {}, bool isPurchase = false);
	// The close button comes when the panel has appeared.
	void ShowClosableLocalizedMessage(
		std::string_view messageKey, Callback onShown = {}, Callback onClosed = {}, bool addToStack = true);
	void ShowClosableLocalizedMessageWithTitle(
		std::string_view titleKey, std::string_view messageKey, Callback onShown = {}, Callback onClosed = {});

	// For a panel that was opened without a close button.
	void ShowCloseButton() const { panel->closeButton.SetActive(true); }
	bool IsOpen() const { return panel->GetNode().IsActive(); }

	// Closes the panel and takes it off the stack. onComplete runs when it is gone.
	void ClosePressed(Callback onComplete = {}) { ForceClose(std::move(onComplete), true); }
	void ForceClose(Callback onComplete, bool withAnimation);
	// The same for a panel that may be closed already.
	void CloseIfActive(Callback onComplete, bool withAnimation);
	// Closes the panel without calling onClosed.
	void ForceHidePanel();
	// For a panel that isn't on the stack, or no longer is.
	void CloseWithAnimation(Callback onComplete, bool withAnimation);
	void Close(Callback onComplete) override { CloseWithAnimation(std::move(onComplete), true); }
	void OnBackPressed();
	bool CanCloseNow() const override { return _forceClose || panel->closeButton.IsActive(); }
	bool HasAnotherCloseButton() const override { return bool(panel->closeButton); }

private:
	void SetSettings(bool hasCloseButton, Callback onShown, Callback onClosed, bool addToStack);
	Callback ShowCloseButtonThen(Callback onShown) const;

	const Ref<Panel_Common_Message> panel;
	Callback _onClosed;
	bool _forceClose = false;
	bool _addedToStack = false;
};
