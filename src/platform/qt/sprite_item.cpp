#include "platform/qt/sprite_item.h"

#include "platform/app/async.h"
#include "platform/app/frame.h"
#include "platform/qt/qt_values.h"
#include "platform/scene/world.h"

#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <algorithm>

namespace
{
const View_Type<Sprite_Item> registered("Sprite");

// A colour is split into its brightness and its tint, which is the same hue at full brightness.
qreal Brightness(const QColor& color)
{
	return color.valueF();
}

QColor Tint(const QColor& color)
{
	return color.value() == 0 ? QColor(Qt::white) : QColor::fromHsvF(color.hueF(), color.saturationF(), 1);
}

bool IsOpaque(const QImage& picture)
{
	for (int y = 0; y < picture.height(); ++y)
	{
		const auto* line = reinterpret_cast<const QRgb*>(picture.constScanLine(y));
		if (std::any_of(line, line + picture.width(), [](QRgb pixel) { return qAlpha(pixel) < 255; }))
			return false;
	}
	return true;
}

// The shadow is only seen as a shape, for the moment of a fade, so a low resolution is enough.
QImage Shadow(const QImage& picture)
{
	QImage shadow = picture.scaled(picture.size() / 4 + QSize(1, 1), Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
	QPainter painter(&shadow);
	painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
	painter.fillRect(shadow.rect(), Qt::black);
	return shadow;
}

QImage Multiply(const QImage& picture, const QColor& color)
{
	if (color == Qt::white)
		return picture;
	QImage colored = picture;
	QPainter painter(&colored);
	painter.setCompositionMode(QPainter::CompositionMode_Multiply);
	painter.fillRect(colored.rect(), color);
	painter.setCompositionMode(QPainter::CompositionMode_DestinationIn);
	painter.drawImage(0, 0, picture);
	painter.end();
	return colored;
}

// Shows the picture over its own black shadow: letting the picture fade darkens it without painting it anew.
class Sprite_Node : public QSGOpacityNode
{
public:
	Sprite_Node(QQuickWindow& window, const QImage& lightImage, const QImage& shadowImage, bool isOpaque)
		: image(MakeImage(window, lightImage, isOpaque)), shadow(MakeImage(window, shadowImage, isOpaque))
	{
		appendChildNode(dark);
		appendChildNode(light);
		dark->appendChildNode(shadow);
		light->appendChildNode(image);
	}

	void Show(const QRectF& area, qreal brightness, qreal alpha)
	{
		shadow->setRect(area);
		image->setRect(area);
		light->setOpacity(brightness);
		// Under a picture at full brightness, the shadow would darken the soft edges.
		dark->setOpacity(std::min(1., (1 - brightness) * 5));
		setOpacity(alpha);
	}

private:
	static QSGImageNode* MakeImage(QQuickWindow& window, const QImage& picture, bool isOpaque)
	{
		QSGImageNode* node = window.createImageNode();
		node->setTexture(window.createTextureFromImage(
			picture, isOpaque ? QQuickWindow::TextureIsOpaque : QQuickWindow::CreateTextureOptions()));
		node->setOwnsTexture(true);
		node->setFiltering(QSGTexture::Linear);
		return node;
	}

	// Nodes belong to their parent.
	QSGOpacityNode* dark = new QSGOpacityNode;
	QSGOpacityNode* light = new QSGOpacityNode;
	QSGImageNode* image;
	QSGImageNode* shadow;
};
}

Sprite_Item::Sprite_Item(QQuickItem* parent) : Item(parent)
{
	setFlag(ItemHasContents);
}

void Sprite_Item::SetPicture(const Picture& newPicture)
{
	picture = newPicture;
	const Vec2 size = picture.Size() * (1 / picture.PixelsPerUnit());
	SetSizeDelta({size.x, size.y});
	isStale = true;
	update();
}

void Sprite_Item::SetColor(const QColor& newColor)
{
	isStale = isStale || Tint(newColor) != Tint(color);
	color = newColor;
	update();
}

void Sprite_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	Item::itemChange(change, data);
	if (change != ItemSceneChange)
		return;
	disconnect(beforeFrame);
	if (data.window)
		beforeFrame = connect(data.window, &QQuickWindow::afterAnimating, this, &Sprite_Item::FollowSight);
}

void Sprite_Item::FollowSight()
{
	// Painting takes some frames, so it begins before a moving camera arrives. A sprite that was seen is kept until it
	// is far away, because the camera moves to and fro between speakers.
	const qreal beside = window()->width() * (isInSight ? 0.5 : 0.15);
	const QRectF screen = QRectF({}, window()->size()).adjusted(-beside, 0, beside, 0);
	const bool isSeen = isVisible() && mapRectToScene(boundingRect()).intersects(screen);
	if (std::exchange(isInSight, isSeen) != isSeen)
		update();
}

Sprite_Item::Painted Sprite_Item::Paint(const QImage& picture, const QColor& tint)
{
	if (!IsOpaque(picture))
		return {Multiply(picture, tint), Shadow(picture), false};
	QImage black(1, 1, picture.format());
	black.fill(Qt::black);
	return {Multiply(picture, tint), black, true};
}

Task<> Sprite_Item::PaintBeside(QPointer<Sprite_Item> sprite, Picture picture, QColor tint, int order)
{
	co_await picture.MakeReady();
	const Painted result = co_await RunOnWorker([pixels = picture.Pixels(), tint] { return Paint(pixels, tint); });
	if (!sprite || sprite->order != order)
		co_return;
	sprite->painted = result;
	sprite->update();
}

QSGNode* Sprite_Item::updatePaintNode(QSGNode* old, UpdatePaintNodeData*)
{
	if (!picture || !isInSight)
	{
		++order;
		isStale = true;
		painted.reset();
		delete old;
		return nullptr;
	}
	// Qt deletes the node when the graphics chip has lost its images.
	isStale |= !old && std::exchange(hasNode, false);
	if (std::exchange(isStale, false))
	{
		++order;
		if (ClocksAreMovedByFrames())
			painted = Paint(picture.Pixels(), Tint(color));
		else
			Forget(PaintBeside(this, picture, Tint(color), order));
	}
	auto* node = static_cast<Sprite_Node*>(old);
	if (painted)
	{
		delete node;
		node = new Sprite_Node(*window(), painted->light, painted->shadow, painted->isOpaque);
		painted.reset();
	}
	if (node)
		node->Show(boundingRect(), Brightness(color), color.alphaF());
	hasNode = node;
	return node;
}

Sprite::Sprite(const Node& node) : Node(qobject_cast<Sprite_Item*>(node.GetItem())) {}

Picture Sprite::GetPicture() const
{
	return *this ? static_cast<Sprite_Item*>(GetItem())->GetPicture() : Picture();
}

void Sprite::SetPicture(const Picture& picture) const
{
	if (*this)
		static_cast<Sprite_Item*>(GetItem())->SetPicture(picture);
}

Color Sprite::GetColor() const
{
	return *this ? FromQt(static_cast<Sprite_Item*>(GetItem())->GetColor()) : Color();
}

void Sprite::SetColor(const Color& color) const
{
	if (*this)
		static_cast<Sprite_Item*>(GetItem())->SetColor(ToQt(color));
}
