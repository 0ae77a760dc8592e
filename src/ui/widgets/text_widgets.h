#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// Buttons, labels and images for short texts.

// A button with words on it, as the type Button of the views has them.
class TextButton : public Button
{
public:
	TextButton() = default;
	explicit TextButton(const Node& node) : Button(node), caption(Find("caption")) {}

	Text caption;
};

// A label such as a book's genre. Labels in a row take their colours from one list.
class TagsText : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void OnSetText(std::string_view info) const { textTemplate.SetText(info); }
	// The colour of the label's place in its row. After the last colour, the first comes again.
	void OnSetBg(int num) const;

private:
	Text textTemplate;
	Image bgTemplate;
	bool isUesBgColor = false;
	std::vector<Color> bgColor;
};

// Keeps an image behind the last letter of its text.
class Text_Image_After : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void LateUpdate() override;

	// From the middle of the letter.
	Vec2 offset;

private:
	Node image;
};

// Mirrors the offset in Arabic and Hebrew, where a text ends at the left.
class Inverter_Localized_Image_After_Text : public Component
{
public:
	void Started() override;
};
