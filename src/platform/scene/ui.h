#pragma once

#include "platform/scene/picture.h"
#include "platform/scene/scene.h"

#include <functional>
#include <string>
#include <vector>

// The handles to what the player sees and touches in a window. The views say where things stand and how they look;
// code fills and changes them. Lengths are units of the canvas.

// What texts and images have in common.
class Graphic : public Node
{
public:
	Graphic() = default;
	explicit Graphic(const Node& node);

	// The alpha of the colour fades all of the object's own look, but not its children.
	Color GetColor() const;
	void SetColor(const Color& color) const;
	// Used in place of the colour unless it is empty.
	Gradient GetGradient() const;
	// Whether the object takes touches. Otherwise they go through to what lies below.
	void SetTakesTouches(bool takes) const;
	// Whether the rectangle takes the width and height of its content: the text, the children of a layout or the
	// picture. Setting the length of a side ends this for that side.
	void SetFit(bool width, bool height) const;
	void SetMinHeight(float height) const;
};

class Text : public Graphic
{
public:
	enum class Align
	{
		top_left,
		top,
		top_right,
		left,
		center,
		right,
		bottom_left,
		bottom,
		bottom_right
	};

	Text() = default;
	explicit Text(const Node& node);

	// In logical order, with the markup <b>, <i>, <size=36> and <color=#rrggbb> unless it is switched off.
	std::string GetText() const;
	void SetText(std::string_view text) const;
	void SetMarkup(bool markup) const;
	// "title", "story", "text" or the name of a font family.
	void SetFont(std::string_view font) const;
	int FontSize() const;
	void SetFontSize(int size) const;
	// A text that does not fit its rectangle shrinks down to this size; 0 leaves it as it is.
	void SetSmallestFontSize(int size) const;
	void SetBold(bool bold) const;
	void SetItalic(bool italic) const;
	// Left is left in every language.
	Align GetAlign() const;
	void SetAlign(Align align) const;

	// Shows the first characters only; true when that is the whole text. Lines are broken for the whole text, so words
	// never jump while it types.
	bool Reveal(int characters) const;

	// Measures. They are right as soon as the text is set, even while it is hidden. Lengths and positions count the
	// visible characters without markup, in UTF-16 units. The preferred size is that at the full font size, even if the
	// text shrinks to fit.
	int Length() const;
	float PreferredWidth() const;
	float PreferredHeight() const;
	std::vector<int> LineStarts() const;
	// Where a character stands, in the object's own space.
	Rect CharacterRect(int position) const;
};

class Image : public Graphic
{
public:
	Image() = default;
	explicit Image(const Node& node);

	// Without a picture the image is a block in its colour.
	Picture GetPicture() const;
	void SetPicture(const Picture& picture) const;
	// Shows the picture, or hides the object when the picture is empty.
	void Show(const Picture& picture) const;
	// Takes the size of the picture.
	void SetNativeSize() const;
	// The part that is shown, from 0 to 1, along the bar or ring that the view describes.
	float Fill() const;
	void SetFill(float fill) const;
	// Cuts the image by the alpha of another picture, over the whole image or over the rectangle of another object.
	// Without a picture, the shape of that object cuts it.
	void SetMask(const Picture& mask, const Node& area = {}) const;
};

// The controls are images as well. Listeners run in the order added; RemoveListeners removes those added by code and
// leaves what the view calls.

class Button : public Image
{
public:
	Button() = default;
	explicit Button(const Node& node);

	void OnTap(std::function<void()> listener) const;
	void RemoveListeners() const;
};

class Toggle_Group : public Node
{
public:
	Toggle_Group() = default;
	explicit Toggle_Group(const Node& node);

	bool IsAnyOn() const;
	void SetAllOff() const;
};

class Toggle : public Image
{
public:
	Toggle() = default;
	explicit Toggle(const Node& node);

	bool IsOn() const;
	// A changed value calls the listeners. The last toggle of a group that is on stays on unless the group allows none.
	void SetOn(bool on) const;
	void SetGroup(const Toggle_Group& group) const;
	void OnChange(std::function<void(bool)> listener) const;
};

class Slider : public Image
{
public:
	Slider() = default;
	explicit Slider(const Node& node);

	// From 0 to the greatest value, which is 1 until set.
	float Value() const;
	void SetValue(float value) const;
	void SetMax(float max) const;
	void OnChange(std::function<void(float)> listener) const;
};

class Text_Field : public Image
{
public:
	Text_Field() = default;
	explicit Text_Field(const Node& node);

	std::string GetText() const;
	void SetText(std::string_view text) const;
	void SetPlaceholder(std::string_view text) const;
	int CaretPosition() const;
	void SetCaretPosition(int position) const;
	void Select(int from, int to) const;
	// Lets the player type, which also opens the phone's keyboard.
	void Activate() const;

	// A listener may set the text; it isn't called again for that.
	void OnChange(std::function<void(const std::string&)> listener) const;
	// Also called when the field loses the keyboard or the app pauses: it does not always mean "done".
	void OnEditingEnded(std::function<void(const std::string&)> listener) const;
	void RemoveListeners() const;
};

// Whether the player reads from right to left. Rows then begin on the right: see start and end in Style.
void SetReadsFromRight(bool fromRight);
bool ReadsFromRight();
