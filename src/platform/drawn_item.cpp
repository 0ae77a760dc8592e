/*
 * Draws an element as an opacity node around either a plain rectangle or an image painted at the
 * resolution of the screen. Setters and changes of size mark the item stale through Repaint(), and
 * the next updatePaintNode() then rebuilds the content; a colour that only fades sets the opacity
 * and keeps the content. Items with the same sharing key use one texture, found through weak
 * pointers, so it lives as long as a node shows it.
 */
#include "platform/drawn_item.h"

#include "platform/qt_values.h"

#include <QHash>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGRectangleNode>
#include <QSGTexture>

#include <cmath>
#include <memory>

namespace
{
using Texture = std::shared_ptr<QSGTexture>;

// Of an element on the screen: between canvas units and device pixels stands the scale of the topmost item.
qreal PixelsPerUnit(const QQuickItem& item)
{
	// The item must be in a window. With a topmost scale of 0.5 and a pixel ratio of 3, one unit
	// is 1.5 pixels.
	const QQuickWindow& window = *item.window();
	const QQuickItem* top = &item;
	while (top->parentItem() && top->parentItem() != window.contentItem())
		top = top->parentItem();
	return top->scale() * window.effectiveDevicePixelRatio();
}

// What the scene graph draws for one element: a fading frame around an image or a block of colour.
class Drawn_Node : public QSGOpacityNode
{
public:
	void ShowColor(QQuickWindow& window, const QRectF& area, const QColor& color)
	{
		auto* block = window.createRectangleNode();
		block->setRect(area);
		block->setColor(color);
		Replace(block, nullptr);
	}

	void ShowTexture(QQuickWindow& window, QPointF corner, qreal pixelsPerUnit, const Texture& newTexture)
	{
		auto* image = window.createImageNode();
		image->setTexture(newTexture.get());
		// Other nodes may show the same texture, so the shared pointer in this class ends its
		// life, not the image node.
		image->setOwnsTexture(false);
		image->setFiltering(QSGTexture::Linear);
		image->setSourceRect({{}, QSizeF(newTexture->textureSize())});
		// The size follows from the texture, so that its pixels meet those of the screen: 300
		// pixels at 1.5 per unit cover 200 units.
		image->setRect(QRectF(corner, QSizeF(newTexture->textureSize()) / pixelsPerUnit));
		Replace(image, newTexture);
	}

private:
	// The old content goes before its texture is let go, so no image node is left pointing to a
	// dead texture.
	void Replace(QSGNode* newContent, Texture newTexture)
	{
		if (content)
			removeChildNode(content);
		delete content;
		content = newContent;
		appendChildNode(content);
		texture = std::move(newTexture);
	}

	QSGNode* content = nullptr;
	Texture texture;
};

Texture MakeTexture(QQuickWindow& window, const QImage& image)
{
	return Texture(window.createTextureFromImage(image));
}

// The image that elements with this key share while one of them shows it.
Texture SharedTexture(QQuickWindow& window, QByteArray key, const std::function<QImage()>& paint)
{
	static QHash<QByteArray, std::weak_ptr<QSGTexture>> shared;
	// A texture belongs to the window that made it, so the window's address is part of the key.
	const auto address = reinterpret_cast<quintptr>(&window);
	key += QByteArray::fromRawData(reinterpret_cast<const char*>(&address), sizeof address);
	if (const Texture texture = shared.value(key).lock())
		return texture;
	// Entries stay behind when their textures die. They are swept out only once the table has
	// grown, not at each call.
	if (shared.size() > 1000)
		shared.removeIf([](const auto& entry) { return entry.value().expired(); });
	const Texture texture = MakeTexture(window, paint());
	shared.insert(key, texture);
	return texture;
}
}

Drawn_Item::Drawn_Item(QQuickItem* parent) : Item(parent)
{
	setFlag(ItemHasContents);
}

void Drawn_Item::RepaintAll(QQuickItem& top)
{
	if (auto* drawn = qobject_cast<Drawn_Item*>(&top))
		drawn->Repaint();
	for (QQuickItem* child : top.childItems())
		RepaintAll(*child);
}

void Drawn_Item::SetColor(const QColor& color)
{
	if (color == style.color)
		return;
	// rgb() leaves out the alpha: from half to quarter opacity of the same red, the painted
	// content stays valid.
	const bool onlyFades = FadesWithColor() && color.rgb() == style.color.rgb();
	style.color = color;
	onlyFades ? update() : Repaint();
	emit restyled();
}

QVariantList Drawn_Item::GetGradient() const
{
	QVariantList colors;
	for (const Gradient::Stop& stop : style.gradient.stops)
		colors.append(ToQt(stop.color));
	return colors;
}

void Drawn_Item::SetGradient(const QVariantList& colors)
{
	std::vector<Color> all;
	for (const QVariant& color : colors)
		all.push_back(FromQt(color.value<QColor>()));
	SetGradient(Gradient(all));
}

void Drawn_Item::componentComplete()
{
	Item::componentComplete();
	authoredGradient = style.gradient;
	// An axis with equal anchors and no size of its own takes the size of its content. This must
	// be settled before FitContent() changes the size delta.
	fitsWidth |= AnchorMin().x() == AnchorMax().x() && SizeDelta().width() == 0;
	fitsHeight |= AnchorMin().y() == AnchorMax().y() && SizeDelta().height() == 0;
	FitContent();
}

void Drawn_Item::FitContent()
{
	if (!isComponentComplete())
		return;
	// The difference is added to the size delta: content of 120 in a width of 100 adds 20.
	const auto grow = [this](QSizeF by) {
		// What remains are errors of rounding.
		if (std::abs(by.width()) + std::abs(by.height()) > 0.001)
			SetSizeDelta(SizeDelta() + by);
	};
	if (fitsWidth)
		grow({ContentSize().width() - width(), 0});
	// The height of a text depends on its width.
	if (fitsHeight)
		grow({0, std::max(minHeight, ContentSize().height()) - height()});
}

void Drawn_Item::Repaint()
{
	isStale = true;
	update();
}

void Drawn_Item::geometryChange(const QRectF& now, const QRectF& before)
{
	Item::geometryChange(now, before);
	// A move alone keeps the painted content.
	if (now.size() != before.size())
		Repaint();
}

QSGNode* Drawn_Item::updatePaintNode(QSGNode* old, UpdatePaintNodeData*)
{
	const QRectF area = PaintedArea();
	if (area.isEmpty())
	{
		// Qt leaves it to the item to delete its old node. A later call without a node builds a
		// new one, stale or not.
		delete old;
		return nullptr;
	}
	auto* node = static_cast<Drawn_Node*>(old);
	// The exchange stands first so that the mark is cleared even when there is no node yet;
	// otherwise the next update would paint the same content again.
	if (std::exchange(isStale, false) || !node)
	{
		if (!node)
			node = new Drawn_Node;
		const qreal pixelsPerUnit = PixelsPerUnit(*this);
		const auto paint = [&] { return Paint(pixelsPerUnit); };
		if (const QColor color = PlainColor(); color.isValid())
			node->ShowColor(*window(), area, color);
		else if (const QByteArray key = SharingKey(); key.isEmpty())
			node->ShowTexture(*window(), area.topLeft(), pixelsPerUnit, MakeTexture(*window(), paint()));
		else
			node->ShowTexture(*window(), area.topLeft(), pixelsPerUnit,
				SharedTexture(*window(), key + QByteArray::number(pixelsPerUnit), paint));
	}
	// Set at each update, since a fade arrives here without a rebuild.
	node->setOpacity(FadesWithColor() ? style.color.alphaF() : 1);
	return node;
}
