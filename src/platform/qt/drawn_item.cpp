#include "platform/qt/drawn_item.h"

#include "platform/qt/canvas_image.h"
#include "platform/qt/qt_values.h"

#include <QHash>
#include <QQuickWindow>
#include <QSGImageNode>
#include <QSGRectangleNode>
#include <QSGTexture>

#include <cmath>
#include <memory>
#include <optional>

namespace
{
using Texture = std::shared_ptr<QSGTexture>;

// The area extended to whole pixels, counted from the element's corner, with a transparent border that keeps the edges
// smooth when the element is turned.
QRectF WholePixels(const QRectF& area, qreal pixelsPerUnit)
{
	const auto pixel = [&](qreal units) { return units * pixelsPerUnit; };
	const QPointF from(std::floor(pixel(area.left())) - 1, std::floor(pixel(area.top())) - 1);
	const QPointF to(std::ceil(pixel(area.right())) + 1, std::ceil(pixel(area.bottom())) + 1);
	return {from / pixelsPerUnit, to / pixelsPerUnit};
}

// What the scene graph draws for one element: an opacity node with an image or a block of colour in it.
class Drawn_Node : public QSGOpacityNode
{
public:
	Drawn_Node() { setFlag(UsePreprocess); }

	std::uint64_t pictureNumber = 0;

	void ShowColor(QQuickWindow& window, const QRectF& area, const QColor& color)
	{
		auto* newBlock = window.createRectangleNode();
		newBlock->setRect(area);
		// Qt's software renderer leaves an edge behind when an opaque block moves by a pixel, which breaks thin lines.
		const bool isThin = std::min(area.width(), area.height()) < 10;
		newBlock->setColor(
			isThin ? QColor(color.red(), color.green(), color.blue(), std::min(color.alpha(), 254)) : color);
		Replace(newBlock, nullptr);
		block = newBlock;
		place = area;
		devicePixelRatio = window.effectiveDevicePixelRatio();
	}

	void ShowTexture(const Drawn_Item& element, QPointF corner, qreal pixelsPerUnit, const Texture& newTexture)
	{
		const QQuickWindow& window = *element.window();
		auto* newImage = window.createImageNode();
		newImage->setTexture(newTexture.get());
		newImage->setOwnsTexture(false);
		newImage->setFiltering(element.smooth() ? QSGTexture::Linear : QSGTexture::Nearest);
		newImage->setSourceRect({{}, QSizeF(newTexture->textureSize())});
		place = QRectF(corner, QSizeF(newTexture->textureSize()) / pixelsPerUnit);
		newImage->setRect(place);
		Replace(newImage, newTexture);
		image = newImage;
		scale = pixelsPerUnit / window.effectiveDevicePixelRatio();
		devicePixelRatio = window.effectiveDevicePixelRatio();
	}

	// What is shown now stays, in front of what comes next.
	void KeepShown()
	{
		FadeKept(0);
		if (!content)
			return;
		removeChildNode(content);
		kept = new QSGOpacityNode;
		kept->appendChildNode(std::exchange(content, nullptr));
		keptTexture = texture;
		appendChildNode(kept);
	}

	void FadeKept(qreal opacity)
	{
		if (!kept)
			return;
		kept->setOpacity(opacity);
		if (opacity > 0)
			return;
		removeChildNode(kept);
		delete std::exchange(kept, nullptr);
		keptTexture.reset();
	}

	// Called before each drawing. While the element doesn't move, its image is aligned with the pixels of the screen,
	// which keeps letters sharp.
	void preprocess() override
	{
		if (!image && !block)
			return;
		QMatrix4x4 toWindow;
		for (QSGNode* node = parent(); node; node = node->parent())
			if (node->type() == TransformNodeType)
				toWindow = static_cast<QSGTransformNode*>(node)->matrix() * toWindow;
		if (block)
			return AlignBlock(toWindow.toTransform() * QTransform::fromScale(devicePixelRatio, devicePixelRatio));
		const QPointF corner = toWindow.map(place.topLeft()) * devicePixelRatio;
		const bool isUpright = toWindow(0, 1) == 0 && toWindow(1, 0) == 0 && std::abs(toWindow(0, 0) - scale) < 0.001 &&
							   std::abs(toWindow(1, 1) - scale) < 0.001;
		const bool rests = !lastCorner || *lastCorner == corner;
		lastCorner = corner;
		const QPointF shift = isUpright && rests ? QPointF(corner.toPoint()) - corner : QPointF();
		const QRectF shifted = place.translated(shift / (scale * devicePixelRatio));
		if (shifted != image->rect())
			image->setRect(shifted);
	}

private:
	// Aligns the block with the pixels that a graphics chip would fill. Qt's software renderer loses edges that lie
	// between two pixels: it doesn't paint them again after what lies under the block.
	void AlignBlock(const QTransform& toScreen)
	{
		if (toScreen.type() > QTransform::TxScale || !toScreen.isInvertible())
			return;
		const QRectF pixels = toScreen.mapRect(place);
		const QPointF from(std::round(pixels.left()), std::round(pixels.top()));
		// A thin line is at least one pixel thick.
		const QPointF to(
			std::max(std::round(pixels.right()), from.x() + 1), std::max(std::round(pixels.bottom()), from.y() + 1));
		constexpr qreal hair = 0.001;
		const QRectF aligned = toScreen.inverted().mapRect(QRectF(from, to).adjusted(-hair, -hair, hair, hair));
		if (aligned != block->rect())
			block->setRect(aligned);
	}

	void Replace(QSGNode* newContent, Texture newTexture)
	{
		if (content)
			removeChildNode(content);
		delete content;
		content = newContent;
		image = nullptr;
		block = nullptr;
		lastCorner.reset();
		prependChildNode(content);
		texture = std::move(newTexture);
	}

	QSGNode* content = nullptr;
	QSGImageNode* image = nullptr;
	QSGRectangleNode* block = nullptr;
	Texture texture;
	QSGOpacityNode* kept = nullptr;
	Texture keptTexture;
	QRectF place;
	qreal scale = 1;
	qreal devicePixelRatio = 1;
	std::optional<QPointF> lastCorner;
};

Texture MakeTexture(QQuickWindow& window, const QImage& image)
{
	return Texture(window.createTextureFromImage(image));
}

// The image that elements with this key share while one of them shows it.
Texture SharedTexture(QQuickWindow& window, QByteArray key, const std::function<QImage()>& paint)
{
	static QHash<QByteArray, std::weak_ptr<QSGTexture>> shared;
	const auto address = reinterpret_cast<quintptr>(&window);
	key += QByteArray::fromRawData(reinterpret_cast<const char*>(&address), sizeof address);
	if (const Texture texture = shared.value(key).lock())
		return texture;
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
	Change(style.gradient, Gradient(all));
}

void Drawn_Item::componentComplete()
{
	Item::componentComplete();
	fitsWidth |= AnchorMin().x() == AnchorMax().x() && SizeDelta().width() == 0;
	fitsHeight |= AnchorMin().y() == AnchorMax().y() && SizeDelta().height() == 0;
	FitContent();
}

void Drawn_Item::FixSizeDelta(QSizeF size)
{
	// A side that stays the same may differ a little, because callers compute the size with floats.
	const auto isSame = [](qreal now, qreal before) { return std::abs(now - before) < 0.01; };
	fitsWidth = fitsWidth && isSame(size.width(), SizeDelta().width());
	fitsHeight = fitsHeight && isSame(size.height(), SizeDelta().height());
	SetSizeDelta(size);
}

void Drawn_Item::FitContent()
{
	if (!isComponentComplete())
		return;
	const auto grow = [this](QSizeF by) {
		// Smaller differences are rounding errors.
		if (std::abs(by.width()) + std::abs(by.height()) > 0.001)
			SetSizeDelta(SizeDelta() + by);
	};
	if (fitsWidth)
		grow({ContentSize().width() - width(), 0});
	// The height of a text depends on its width.
	if (fitsHeight)
		grow({0, std::max(minHeight, ContentSize().height()) - height()});
}

qreal Drawn_Item::PixelsPerUnit() const
{
	// The scale of the topmost item turns canvas units into pixels.
	const QQuickItem* top = this;
	while (top->parentItem() && top->parentItem() != window()->contentItem())
		top = top->parentItem();
	return top->scale() * window()->effectiveDevicePixelRatio();
}

void Drawn_Item::Repaint()
{
	isStale = true;
	update();
}

void Drawn_Item::PassIntoNextImage()
{
	keptOpacity = 1;
	keepsShown = true;
}

void Drawn_Item::FadeLastImage(qreal by)
{
	if (keptOpacity <= 0)
		return;
	keptOpacity = std::max(0., keptOpacity - by);
	update();
}

void Drawn_Item::geometryChange(const QRectF& now, const QRectF& before)
{
	Item::geometryChange(now, before);
	if (now.size() != before.size())
		Repaint();
}

QImage Drawn_Item::PaintFading(const QRectF& area, qreal pixelsPerUnit)
{
	if (fadeOut.isNull())
		return Paint(area, pixelsPerUnit);
	// The fading begins and ends softly, or its ends would be seen as lines.
	const auto white = [](float alpha) { return Color().WithAlpha(alpha); };
	static const Gradient fading(std::vector{white(1), white(0.84f), white(0.5f), white(0.16f), white(0)});
	Canvas_Image canvas(Paint(area, pixelsPerUnit), area, pixelsPerUnit);
	canvas.Tint(fading, fadeOut.x(), fadeOut.y());
	return canvas.Take();
}

// Whether a part of the area lies within the window and within all ancestors that clip it.
bool Drawn_Item::IsInSight(const QRectF& area) const
{
	// What moves is painted a little before it arrives.
	const qreal ahead = window()->height() / 4.;
	QRectF seen = mapRectToScene(area).adjusted(-ahead, -ahead, ahead, ahead);
	for (const QQuickItem* above = this; above && !seen.isEmpty(); above = above->parentItem())
		if (above->clip() || !above->parentItem())
			seen &= above->mapRectToScene({{}, above->size()});
	return !seen.isEmpty();
}

void Drawn_Item::PaintWhenInSight()
{
	if (untilInSight || !isVisible())
		return;
	untilInSight = connect(window(), &QQuickWindow::afterAnimating, this, [this] {
		if (isVisible() && !IsInSight(PaintedArea()))
			return;
		disconnect(untilInSight);
		update();
	});
}

void Drawn_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	if (change == ItemVisibleHasChanged && isStale)
		update();
	if (change == ItemSceneChange)
		disconnect(untilInSight);
	Item::itemChange(change, data);
}

QSGNode* Drawn_Item::updatePaintNode(QSGNode* old, UpdatePaintNodeData*)
{
	const QRectF area = PaintedArea();
	if (area.isEmpty())
	{
		delete old;
		return nullptr;
	}
	auto* node = static_cast<Drawn_Node*>(old);
	isStale |= !node;
	if (isStale && (!isVisible() || !IsInSight(area)))
	{
		PaintWhenInSight();
		return node;
	}
	if (isStale && !IsReady())
	{
		if (node && node->pictureNumber == PictureNumber())
			return node;
		delete old;
		return nullptr;
	}
	if (std::exchange(isStale, false))
	{
		if (!node)
			node = new Drawn_Node;
		node->pictureNumber = PictureNumber();
		if (std::exchange(keepsShown, false))
			node->KeepShown();
		const qreal pixelsPerUnit = PixelsPerUnit();
		const QRectF pixels = WholePixels(area, pixelsPerUnit);
		const auto paint = [&] { return PaintFading(pixels, pixelsPerUnit); };
		if (const QColor color = PlainColor(); color.isValid() && fadeOut.isNull())
			node->ShowColor(*window(), area, color);
		else if (const QByteArray key = SharingKey(); key.isEmpty() || !fadeOut.isNull())
			node->ShowTexture(*this, pixels.topLeft(), pixelsPerUnit, MakeTexture(*window(), paint()));
		else
			node->ShowTexture(*this, pixels.topLeft(), pixelsPerUnit,
				SharedTexture(*window(), key + QByteArray::number(pixelsPerUnit), paint));
	}
	node->FadeKept(keptOpacity);
	node->setOpacity(FadesWithColor() ? style.color.alphaF() : 1);
	return node;
}
