/*
 * Asks the player for a name and stores it in a variable of the story and in the player's data.
 * Command_Open_Name_Input_Window notes the variable in a proxy and shows the card; the end of
 * typing or a tap outside then leads to OnNameSelected, which notifies
 * Command_Apply_Input_Field_Return_Value. That command stores the name, closes the card, removes
 * the proxy and lets the story go on. The proxy must therefore exist from before the card appears
 * until it has gone.
 */
#include "story/choices/name_input.h"

#include "assets/language_extensions.h"
#include "core/made_at_start.h"
#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "player/playthrough_profile.h"
#include "story/reader/player_data.h"
#include "story/scene/story_scene.h"
#include "ui/effects/settings_animation.h"

static const Window_Class<Window_Name_Input, Mediator_Name_Input> windowClass;
static const Made_At_Start<Command_Open_Name_Input_Window> openWindow;
static const Made_At_Start<Command_Apply_Input_Field_Return_Value> applyName;

namespace
{
constexpr double ShowKeyboardDelayTime = 1;
// A field loses the keyboard a moment before the game hears that the player has left.
constexpr double moment = 0.1;
// Until the card has been there for this long, a tap beside it was meant for the line before.
constexpr double time_to_see_card = 1;
}

void Window_Name_Input::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("caption", caption);
	parts("inputField", inputField);
	parts("dialoguePanel", dialoguePanel);
	inputField.OnEditingEnded([this](const std::string&) {
		// The text passed by the event is ignored. OnNameEntered reads the field again after the
		// wait, when isAway tells whether the player has left.
		CallLaterUnscaled(*this, moment, [this] {
			if (!isAway)
				mediator->OnNameEntered();
		});
	});
}

void Window_Name_Input::FocusChanged(bool focused)
{
	isAway = !focused;
	// This is scheduled on leaving as well, but isAway is tested when the second is over, so the
	// keyboard opens only if the player is here by then.
	CallLaterUnscaled(*this, ShowKeyboardDelayTime, [this] {
		// The gallery shows the window without a mediator.
		if (!isAway && mediator && mediator->IsOpen())
			inputField.Activate();
	});
}

void Window_Name_Input::FadeIn(std::function<void()> onComplete) const
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	// Undoes the lock that OnNameSelected put on the card, or a second name could not be entered.
	GetNode().SetInteractable(true);
	GetNode().SetAlpha(0);
	GetNode().SetActive(true);
	GetNode().MoveToFront();
	dialoguePanel.SetScale(settings.portraitStartScale);
	Sequence(GetNode())
		.Append(ScaleTo(dialoguePanel, 1, settings.nameInpFadeDuration).SetEase(Ease::out_back))
		.Join(FadeTo(GetNode(), 1, settings.nameInpFadeDuration))
		.OnComplete(std::move(onComplete));
}

void Window_Name_Input::FadeOut(std::function<void()> onComplete) const
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	// The two steps follow each other, unlike in FadeIn: with a duration of 0.3 s the card shrinks
	// and then fades, 0.6 s in all.
	Sequence(GetNode())
		.Append(
			ScaleTo(dialoguePanel, settings.portraitStartScale, settings.nameInpFadeDuration).SetEase(Ease::in_back))
		.Append(FadeTo(GetNode(), 0, settings.nameInpFadeDuration))
		.OnComplete([node = GetNode(), onComplete] {
			node.SetActive(false);
			onComplete();
		});
}

Mediator_Name_Input::Mediator_Name_Input(Window_Name_Input& view, Facade& facade) : View_Mediator(Name, view, facade)
{
	Hear(CancelNameEntering, [this] { OnCancelNameEntering(); });
}

void Mediator_Name_Input::Show(std::string_view caption, const std::string& defaultName)
{
	// IsOpen stays false until the fade-in ends, so neither the keyboard nor a tap outside can
	// give a name before that.
	_nameSelected = _windowShown = false;
	proposedName = defaultName;
	window->caption.SetText(ToUpperUsingCurrentCulture(caption, facade));
	window->inputField.SetPlaceholder(defaultName);
	window->inputField.SetText("");
	window->FadeIn([this] {
		window->inputField.Activate();
		_windowShown = true;
		shownAt = UnscaledTime();
	});
}

// Returns an empty text for a name that would turn each line containing it into a command.
std::string Mediator_Name_Input::TypedName() const
{
	const std::string typed = Trim(window->inputField.GetText());
	// Found anywhere in the text, but only in this spelling: "CMDR Ann" is refused, "Cmdr Ann" is
	// not.
	const bool isCommand = typed.find("CMD") != typed.npos || typed.find("PanToBG") != typed.npos;
	return isCommand ? "" : typed;
}

void Mediator_Name_Input::OnNameEntered()
{
	// An empty or refused name leaves the card open; only a tap outside falls back on the proposed
	// one. IsOpen also drops the delayed call from the keyboard when that tap has already settled
	// the name.
	if (const std::string typed = TypedName(); IsOpen() && !typed.empty())
		OnNameSelected(typed);
}

void Mediator_Name_Input::OnCancelNameEntering()
{
	if (!IsOpen())
		return;
	// This tap was meant for the line before, but it has closed the keyboard.
	if (UnscaledTime() < shownAt + time_to_see_card)
		return window->inputField.Activate();
	const std::string typed = TypedName();
	OnNameSelected(typed.empty() ? proposedName : typed);
}

void Mediator_Name_Input::OnNameSelected(const std::string& name)
{
	// Set before anything is sent, so that IsOpen is false from here on and no second name can
	// follow.
	_nameSelected = true;
	window->GetNode().SetInteractable(false);
	SendNotification(Command_Apply_Input_Field_Return_Value::ApplyInputFieldReturnValue, name);
	Get<Proxy_Player_Playthrough_Progress>(facade).SetLastEngagedBook(
		Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId());
}

void Command_Open_Name_Input_Window::Execute(const VO_Enter_Name_Cmd_Data& data)
{
	const Ink_Value present = Get<Proxy_Ink_Story>(facade).story.Variable(data.targetVariableName);
	const auto* name = std::get_if<std::string>(&present);
	// Registered before the card is shown, because the applying command ignores a name when no
	// variable is noted.
	facade.RegisterProxy(std::make_shared<Proxy_Name_Variable_Currently_In_Input>(data.targetVariableName, facade));
	// The card waits until the character has gone. The callback may run after this method has
	// returned, so it holds copies of the caption and the name; a variable that holds no text
	// proposes an empty one.
	Get<Mediator_UI_Story>(facade).uiStory->HideCurrentCharacterIfPresent(
		[&facade = facade, caption = data.caption, proposed = name ? *name : ""] {
			Get<Mediator_Name_Input>(facade).Show(caption, proposed);
		});
}

void Command_Apply_Input_Field_Return_Value::Execute(const std::string& name)
{
	const auto* asked = Find<Proxy_Name_Variable_Currently_In_Input>(facade);
	if (!asked)
		return;
	const std::string variable = asked->variableName;
	Get<Proxy_Ink_Story>(facade).SetVariable(variable, name);
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	// The variable "player_name" has its own place in the player's data; others are kept there
	// under their own names.
	if (variable == "player_name")
		player.SetName(name);
	else
		player.SetCustomVariable(variable, name);
	Get<Mediator_Name_Input>(facade).Close([&facade = facade] {
		// Must come before the story goes on: its next line may ask for another name and register
		// a proxy under the same Name, which a later removal would take away.
		facade.RemoveProxy(Proxy_Name_Variable_Currently_In_Input::Name);
		ContinueStory(facade);
	});
}
