#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "story/scene/characters.h"

// A talk on the phone in two bubbles, of which one is seen at a time: that of the player's character, or of the caller.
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
