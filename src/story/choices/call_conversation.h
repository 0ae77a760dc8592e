#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "story/scene/characters.h"

// A phone conversation in two bubbles, one for the player's character and one for the caller, shown one at a time.
class Converse_Program_Call : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void ShowMessage(CharacterType type, const std::string& message) const;

private:
	static void PopIn(const Node& bubble);
	static void PopOut(const Node& bubble);

	Node heroine;
	Text heroineMessage;
	Node caller;
	Text callerMessage;
};
