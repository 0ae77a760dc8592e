#pragma once

#include "story/reader/playback.h"
#include "ui/window/window.h"

// The story asks for a name, usually that of the player's character, and keeps it in one of its variables.

class Mediator_Name_Input;

class Window_Name_Input : public Mediated_View<Window_Name_Input, Mediator_Name_Input>
{
public:
	void Parts(View_Parts& parts) override;
	// A keyboard that closes because the player has gone elsewhere hands over no name. It opens again when he is back.
	void FocusChanged(bool focused) override;

	void FadeIn(std::function<void()> onComplete) const;
	void FadeOut(std::function<void()> onComplete) const;

	Text caption;
	Text_Field inputField;

private:
	Node dialoguePanel;
	bool isAway = false;
};

class Mediator_Name_Input : public View_Mediator<Window_Name_Input>
{
public:
	static constexpr char Name[] = "NameInput";
	static constexpr Window_Source source{"Window_Name_Input"};
	// A tap outside the window: what was typed counts, or the name that the story proposes.
	static constexpr Topic<> CancelNameEntering{"CancelNameEntering"};
	Mediator_Name_Input(Window_Name_Input& view, Facade& facade);

	void Show(std::string_view caption, const std::string& defaultName);
	void OnNameEntered();
	void Close(std::function<void()> onComplete) const { window->FadeOut(std::move(onComplete)); }
	// The player is typing.
	bool IsOpen() const { return _windowShown && !_nameSelected; }

private:
	std::string TypedName() const;
	void OnNameSelected(const std::string& name);
	void OnCancelNameEntering();

	std::string proposedName;
	bool _nameSelected = false;
	bool _windowShown = false;
	double shownAt = 0;
};

// Which variable is being asked for.
class Proxy_Name_Variable_Currently_In_Input : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Name_Variable_Currently_In_Input";
	Proxy_Name_Variable_Currently_In_Input(std::string variableName, Facade& facade)
		: Proxy(Name, facade), variableName(std::move(variableName))
	{}

	const std::string variableName;
};

class Command_Open_Name_Input_Window : public Story_Command<VO_Enter_Name_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Enter_Name_Cmd_Data& data) override;
};

class Command_Apply_Input_Field_Return_Value : public Command<std::string>
{
public:
	static constexpr Topic<std::string> ApplyInputFieldReturnValue{"Command_Apply_Input_Field_Return_Value"};
	explicit Command_Apply_Input_Field_Return_Value(Facade& facade) : Command(ApplyInputFieldReturnValue, facade) {}
	void Execute(const std::string& name) override;
};
