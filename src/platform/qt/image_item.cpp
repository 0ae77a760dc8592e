/*
 * Shows a picture or a plain coloured block by gathering all that affects its pixels into one
 * Look. The setters change the stored look, and CurrentLook completes it with the style and mask
 * of the item. Painting, the plain colour and the sharing key all start from that completed look,
 * so they agree with each other.
 */
#include "platform/qt/image_item.h"

#include <algorithm>
#include <iterator>

namespace
{
const View_Type<Image_Item> registered("Image");

// In the order of the enumerations.
constexpr const char* fits[] = {"stretch", "inside", "cover"};
constexpr const char* fillBeginnings[] = {"left", "right", "bottom", "top", "clockwise", "counter-clockwise"};

// The position of the word is the value: "cover" is at index 2 and gives Picture_Fit(2). An
// unknown word causes a warning and gives the value 0.
template <typename Value, std::size_t Count>
Value FromWord(const char* const (&words)[Count], const QString& word, const Image_Item& image)
{
	const auto found = std::ranges::find_if(words, [&](const char* known) { return word == known; });
	if (found != std::end(words))
		return Value(found - words);
	qmlWarning(&image) << "an Image knows no \"" << word << "\"";
	return Value();
}
}

Image_Item::Image_Item(QQuickItem* parent) : Masked_Item(parent)
{
	takesTouches = true;
}

void Image_Item::SetPicture(const Picture& picture)
{
	Change(look.picture, picture);
	FitContent();
}

void Image_Item::SetPictureName(const QString& name)
{
	SetPicture(LoadPicture(name.toStdString()));
	// The newly loaded picture does not have the border set on this item, so it is applied again.
	ApplyPictureBorder();
}

void Image_Item::SetPictureBorder(qreal pixels)
{
	pictureBorder = pixels;
	ApplyPictureBorder();
	Repaint();
}

// A view may name the picture before or after its border.
void Image_Item::ApplyPictureBorder()
{
	const float border = float(pictureBorder);
	if (border > 0)
		look.picture.SetBorders({border, border, border, border});
}

QString Image_Item::GetFit() const
{
	return fits[int(look.fit)];
}

void Image_Item::SetFit(const QString& fit)
{
	Change(look.fit, FromWord<Picture_Fit>(fits, fit, *this));
}

QString Image_Item::GetFillFrom() const
{
	return fillBeginnings[int(look.fillShape)];
}

void Image_Item::SetFillFrom(const QString& from)
{
	Change(look.fillShape, FromWord<Fill_Shape>(fillBeginnings, from, *this));
}

Look Image_Item::CurrentLook() const
{
	Look current = look;
	current.style = Style();
	current.mask = CurrentMask();
	// Opacity is left out here, so a fade changes neither the painted image nor its key. Code that
	// needs the real opacity has to ask Style, as PaintedArea does.
	if (FadesWithColor())
		current.style.color.setAlpha(255);
	return current;
}

QSizeF Image_Item::ContentSize()
{
	const Vec2 native = look.picture.NativeSize();
	// Without a picture the present size counts as the content.
	return look.picture ? QSizeF(native.x, native.y) : size();
}

QRectF Image_Item::PaintedArea()
{
	const bool isInvisible = CurrentLook().IsPlain() && Style().color.alpha() == 0;
	if (isInvisible || size().isEmpty())
		return {};
	return Style().WithShadow(QRectF({}, size()));
}

QColor Image_Item::PlainColor() const
{
	const Look current = CurrentLook();
	// A graphics chip would draw a turned block with jagged edges.
	return current.IsPlain() && Rotation() == 0 ? current.style.color : QColor();
}

QImage Image_Item::Paint(const QRectF& area, qreal pixelsPerUnit)
{
	return CurrentLook().Paint(size(), area, pixelsPerUnit);
}

QByteArray Image_Item::SharingKey() const
{
	return CurrentLook().Key(size());
}
