#pragma once

#include "platform/app/async.h"
#include "platform/scene/ui.h"
#include "ui/window/window.h"

// What the game's general dialog says and asks. Texts are in the player's language.
struct Custom_Message
{
	std::string message;
	std::string positiveText;
	// Gets true for the positive answer.
	std::function<void(bool)> closeAction = {};
	// Whether there is a negative answer too.
	bool canCloseAsNegative = false;
	// Adds a line about the device and the player, for support.
	bool canShowInfoMessage = false;
	// "Please note" when it is empty.
	std::string header = {};
};

// Gives support the player's data as text. The model of the cloud save implements it.
class Players_Description
{
public:
	static constexpr char Name[] = "GameStateManagerProxy";
	virtual ~Players_Description() = default;
	// One line for each fact. With isClearColor, the values have no colour markup.
	virtual std::string GetGDPRData(bool isClearColor) const = 0;
};

enum class CustomMessageIcon
{
	Default,
	Book,
	Chapter
};

class Mediator_Custom_Message_Window;

class Window_Custom_Message : public Window_View<Window_Custom_Message, Mediator_Custom_Message_Window>
{
public:
	void Parts(View_Parts& parts) override;

	void Show();
	void Hide() const { closableWindow->FadeOut(); }
	void SetIcon(CustomMessageIcon icon) const;

	Text titleText;
	Text messageText;
	// For support.
	Node info;
	Text infoText;
	Text positiveButtonText;
	Node negativeButton;

private:
	// The icon is drawn twice, for a relief effect.
	std::vector<Image> iconImage;
	std::string messageIconDefault;
	std::string messageIconBook;
	std::string messageIconChapter;
};

// A dialog with one or two answers, for every feature. A new message replaces the one before. Back actions don't close
// the dialog: the player has to answer.
class Mediator_Custom_Message_Window : public Mediator_UI_Window
{
public:
	static constexpr char Name[] = "Mediator_Custom_Message_Window";
	static constexpr Window_Source source{"UICustomMessagePanel", Window_Place::canvas};
	Mediator_Custom_Message_Window(Window_Custom_Message& window, Facade& facade);

	void ShowMessage(Custom_Message message);
	// With keys in place of the texts.
	void ShowLocalizedMessage(Custom_Message message);
	// Ends with the answer.
	Task<bool> ShowMessageAsync(Custom_Message message);

	void CloseAsPositive();
	// Does nothing where only the positive answer is allowed.
	void CloseAsNegative();
	void Close(std::function<void()>) override { CloseAsNegative(); }
	// Hides the window without an answer.
	void ForceHideWindow() const;

	// All that the game knows about the player, for him to copy for support.
	std::string GetUserInfor() const;
	// The device and the player, in a few words.
	std::string GetInfoAboutDevice() const;

	const Ref<Window_Custom_Message> Window;

private:
	void Answer(bool isPositive);

	Custom_Message shown;
};
