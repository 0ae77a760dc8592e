/*
 * Passes calls on the handles for texts, images and controls to the Qt items behind them. A
 * constructor checks the kind of the item with Only, and later calls cast it again with As. Where
 * that fails, setters do nothing and getters return a neutral value, so callers needn't check
 * first. Strings, colours and coordinates are converted here between Qt's types and the platform's
 * own.
 */
#include "platform/scene/ui.h"

#include "platform/qt/controls.h"
#include "platform/qt/qt_values.h"
#include "platform/qt/text_field_item.h"
#include "platform/qt/text_item.h"

#include <QGuiApplication>
#include <QInputMethod>

namespace
{
// Null when there is no item or it is of another kind, so test the result before using it.
template <typename Kind>
Kind* As(const Node& node)
{
	return qobject_cast<Kind*>(node.Use());
}

// An empty handle passes through as it is, so optional objects can be wrapped without a check. An
// item of another kind is replaced by what Node::Missing returns for the Qt class name that was
// expected.
template <typename Kind>
Node Only(const Node& node)
{
	return !node || qobject_cast<Kind*>(node.GetItem()) ? node : Node::Missing(Kind::staticMetaObject.className());
}

// The order in both arrays must match Text::Align, which counts row by row from the top left.
constexpr Qt::AlignmentFlag columns[] = {Qt::AlignLeft, Qt::AlignHCenter, Qt::AlignRight};
constexpr Qt::AlignmentFlag rows[] = {Qt::AlignTop, Qt::AlignVCenter, Qt::AlignBottom};
}

Graphic::Graphic(const Node& node) : Node(Only<Drawn_Item>(node)) {}

Color Graphic::GetColor() const
{
	const auto* item = As<Drawn_Item>(*this);
	return item ? FromQt(item->GetColor()) : Color();
}

void Graphic::SetColor(const Color& color) const
{
	if (auto* item = As<Drawn_Item>(*this))
		item->SetColor(ToQt(color));
}

Gradient Graphic::GetGradient() const
{
	const auto* item = As<Drawn_Item>(*this);
	return item ? item->Style().gradient : Gradient();
}

void Graphic::SetTakesTouches(bool takes) const
{
	if (auto* item = As<Drawn_Item>(*this))
		item->takesTouches = takes;
}

void Graphic::SetFit(bool width, bool height) const
{
	if (auto* item = As<Drawn_Item>(*this))
	{
		item->SetFitsWidth(width);
		item->SetFitsHeight(height);
	}
}

void Graphic::SetMinHeight(float height) const
{
	if (auto* item = As<Drawn_Item>(*this))
		item->SetMinHeight(height);
}

// The narrower check runs first, then Graphic checks the result for Drawn_Item. The controls go
// through one step more, by way of Image.
Text::Text(const Node& node) : Graphic(Only<Text_Item>(node)) {}

std::string Text::GetText() const
{
	const auto* item = As<Text_Item>(*this);
	// The result is UTF-8 and may hold markup, so the positions used by Length and CharacterRect
	// are not indexes into it: an é is two bytes here but one position there.
	return item ? item->GetText().toStdString() : std::string();
}

void Text::SetText(std::string_view text) const
{
	if (auto* item = As<Text_Item>(*this))
		item->SetText(ToQt(text));
}

void Text::SetMarkup(bool markup) const
{
	if (auto* item = As<Text_Item>(*this))
		item->SetMarkup(markup);
}

void Text::SetFont(std::string_view font) const
{
	if (auto* item = As<Text_Item>(*this))
		item->SetFont(ToQt(font));
}

int Text::FontSize() const
{
	const auto* item = As<Text_Item>(*this);
	return item ? item->GetFontSize() : 0;
}

void Text::SetFontSize(int size) const
{
	if (auto* item = As<Text_Item>(*this))
		item->SetFontSize(size);
}

void Text::SetSmallestFontSize(int size) const
{
	if (auto* item = As<Text_Item>(*this))
		item->SetSmallestFontSize(size);
}

void Text::SetBold(bool bold) const
{
	if (auto* item = As<Text_Item>(*this))
		item->SetBold(bold);
}

void Text::SetItalic(bool italic) const
{
	if (auto* item = As<Text_Item>(*this))
		item->SetItalic(italic);
}

Text::Align Text::GetAlign() const
{
	const auto* item = As<Text_Item>(*this);
	if (!item)
		return Align::top_left;
	// Finds which entry of the array is set in the alignment. Centred in height and aligned right
	// gives row 1 and column 2, so 1 * 3 + 2 = 5, Align::right. One flag from each array must be
	// set, as a search without a match gives 3.
	const auto index = [&](const auto& flags) {
		return std::ranges::find_if(flags, [&](auto flag) { return item->GetAlignment() & flag; }) - flags;
	};
	return Align(index(rows) * 3 + index(columns));
}

void Text::SetAlign(Align align) const
{
	// The reverse of GetAlign: bottom_left is 6, so column 6 % 3 = 0 and row 6 / 3 = 2.
	if (auto* item = As<Text_Item>(*this))
		item->SetAlignment(columns[int(align) % 3] | rows[int(align) / 3]);
}

bool Text::Reveal(int characters) const
{
	auto* item = As<Text_Item>(*this);
	// Without an item the text counts as fully shown, so code that types until this is true comes
	// to an end.
	return !item || item->Reveal(characters);
}

int Text::Length() const
{
	auto* item = As<Text_Item>(*this);
	return item ? item->Layout().Length() : 0;
}

float Text::PreferredWidth() const
{
	auto* item = As<Text_Item>(*this);
	return item ? float(item->Layout().Preferred().width()) : 0;
}

float Text::PreferredHeight() const
{
	auto* item = As<Text_Item>(*this);
	return item ? float(item->Layout().Preferred().height()) : 0;
}

std::vector<int> Text::LineStarts() const
{
	std::vector<int> starts;
	if (auto* item = As<Text_Item>(*this))
		for (int i = 0; i < item->Layout().LineCount(); ++i)
			starts.push_back(item->Layout().LineStart(i));
	// One entry for each line, so the index is the number of the line; empty without an item.
	return starts;
}

Rect Text::CharacterRect(int position) const
{
	auto* item = As<Text_Item>(*this);
	if (!item)
		return {};
	const QRectF rect = item->Layout().CharacterRect(position);
	// In Qt y grows downwards, here upwards, and the origin is the pivot. A character at (30, 10),
	// 8 wide and 20 high, has its lower left corner at (30, 30); with the pivot at (50, 20) that
	// becomes (-20, -10).
	const QPointF corner = rect.bottomLeft() - item->PivotPoint();
	return {{float(corner.x()), float(-corner.y())}, {float(rect.width()), float(rect.height())}};
}

Image::Image(const Node& node) : Graphic(Only<Image_Item>(node)) {}

Picture Image::GetPicture() const
{
	const auto* item = As<Image_Item>(*this);
	return item ? item->GetPicture() : Picture();
}

void Image::SetPicture(const Picture& picture) const
{
	if (auto* item = As<Image_Item>(*this))
		item->SetPicture(picture);
}

void Image::Show(const Picture& picture) const
{
	// The picture is set before the object is shown, so it doesn't appear with the old one.
	SetPicture(picture);
	SetActive(bool(picture));
}

void Image::SetNativeSize() const
{
	// An empty picture leaves the size alone, and so does a missing item, for which GetPicture
	// returns an empty one.
	if (const Picture picture = GetPicture())
	{
		SetWidth(picture.NativeSize().x);
		SetHeight(picture.NativeSize().y);
	}
}

float Image::Fill() const
{
	const auto* item = As<Image_Item>(*this);
	return item ? float(item->GetFill()) : 0;
}

void Image::SetFill(float fill) const
{
	if (auto* item = As<Image_Item>(*this))
		item->SetFill(fill);
}

void Image::SetMask(const Picture& mask, const Node& area) const
{
	if (auto* item = As<Image_Item>(*this))
	{
		// Both are passed on each time, so a call without an area also replaces the area of an
		// earlier call.
		item->SetMask(mask);
		item->SetMaskArea(area.GetItem());
	}
}

Button::Button(const Node& node) : Image(Only<Button_Item>(node)) {}

// Adds to the listeners already there. When a button is set up again, call RemoveListeners first,
// or a tap runs the old ones too.
void Button::OnTap(std::function<void()> listener) const
{
	if (auto* item = As<Button_Item>(*this))
		item->listeners.Add(std::move(listener));
}

void Button::RemoveListeners() const
{
	if (auto* item = As<Button_Item>(*this))
		item->listeners.Clear();
}

Toggle_Group::Toggle_Group(const Node& node) : Node(Only<Toggle_Group_Item>(node)) {}

bool Toggle_Group::IsAnyOn() const
{
	const auto* item = As<Toggle_Group_Item>(*this);
	return item && item->IsAnyOn();
}

void Toggle_Group::SetAllOff() const
{
	if (auto* item = As<Toggle_Group_Item>(*this))
		item->SetAllOff();
}

Toggle::Toggle(const Node& node) : Image(Only<Toggle_Item>(node)) {}

bool Toggle::IsOn() const
{
	const auto* item = As<Toggle_Item>(*this);
	return item && item->IsChecked();
}

void Toggle::SetOn(bool on) const
{
	if (auto* item = As<Toggle_Item>(*this))
		item->SetChecked(on);
}

void Toggle::SetGroup(const Toggle_Group& group) const
{
	// The group isn't tested: an empty handle reaches the item as null.
	if (auto* item = As<Toggle_Item>(*this))
		item->SetGroup(As<Toggle_Group_Item>(group));
}

// SetOn calls listeners too, so set the first value before adding one that should hear of later
// changes alone.
void Toggle::OnChange(std::function<void(bool)> listener) const
{
	if (auto* item = As<Toggle_Item>(*this))
		item->listeners.Add(std::move(listener));
}

Slider::Slider(const Node& node) : Image(Only<Slider_Item>(node)) {}

float Slider::Value() const
{
	const auto* item = As<Slider_Item>(*this);
	return item ? float(item->Value()) : 0;
}

void Slider::SetValue(float value) const
{
	if (auto* item = As<Slider_Item>(*this))
		item->SetValue(value);
}

void Slider::SetMax(float max) const
{
	if (auto* item = As<Slider_Item>(*this))
		item->SetMax(max);
}

void Slider::OnChange(std::function<void(float)> listener) const
{
	if (auto* item = As<Slider_Item>(*this))
		item->listeners.Add(std::move(listener));
}

Text_Field::Text_Field(const Node& node) : Image(Only<Text_Field_Item>(node)) {}

std::string Text_Field::GetText() const
{
	const auto* item = As<Text_Field_Item>(*this);
	return item ? item->GetText().toStdString() : std::string();
}

void Text_Field::SetText(std::string_view text) const
{
	if (auto* item = As<Text_Field_Item>(*this))
		item->SetText(ToQt(text));
}

void Text_Field::SetPlaceholder(std::string_view text) const
{
	if (auto* item = As<Text_Field_Item>(*this))
		item->SetPlaceholder(ToQt(text));
}

int Text_Field::CaretPosition() const
{
	const auto* item = As<Text_Field_Item>(*this);
	return item ? item->CaretPosition() : 0;
}

void Text_Field::SetCaretPosition(int position) const
{
	if (auto* item = As<Text_Field_Item>(*this))
		item->SetCaretPosition(position);
}

void Text_Field::Select(int from, int to) const
{
	if (auto* item = As<Text_Field_Item>(*this))
		item->Select(from, to);
}

void Text_Field::Activate() const
{
	if (auto* item = As<Text_Field_Item>(*this))
		item->Activate();
}

void Text_Field::OnChange(std::function<void(const std::string&)> listener) const
{
	if (auto* item = As<Text_Field_Item>(*this))
		item->changeListeners.Add(std::move(listener));
}

void Text_Field::OnEditingEnded(std::function<void(const std::string&)> listener) const
{
	if (auto* item = As<Text_Field_Item>(*this))
		item->endListeners.Add(std::move(listener));
}

void Text_Field::RemoveListeners() const
{
	if (auto* item = As<Text_Field_Item>(*this))
	{
		// The field keeps two lists, and both are cleared, whichever of them the caller filled.
		item->changeListeners.Clear();
		item->endListeners.Clear();
	}
}

void SetReadsFromRight(bool fromRight)
{
	// Qt keeps the direction for the whole app, and ReadsFromRight asks Qt for it, so there is no
	// second copy to keep in step.
	QGuiApplication::setLayoutDirection(fromRight ? Qt::RightToLeft : Qt::LeftToRight);
}

bool ReadsFromRight()
{
	return QGuiApplication::isRightToLeft();
}
