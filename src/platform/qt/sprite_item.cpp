#include "platform/qt/sprite_item.h"

#include "platform/qt/qt_values.h"
#include "platform/scene/world.h"

#include <QPainter>
#include <QQuickWindow>
#include <QSGImageNode>
#include <algorithm>

namespace
{
const View_Type<Sprite_Item> registered("Sprite");

// A colour is its tint, the brightest one of its hue, times its brightness.
qreal Brightness(const QColor& color)
{
	return color.valueF();
}

QColor Tint(const QColor& color)
{
	return color.value() == 0 ? QColor(Qt::white) : QColor::fromHsvF(color.hueF(), color.saturationF(), 1);
}

QImage Black(QImage picture)
{
	QPainter painter(&picture);
	painter.setCompositionMode(QPainter::CompositionMode_SourceIn);
	painter.fillRect(picture.rect(), Qt::black);
	painter.end();
	return picture;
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
	Sprite_Node(QQuickWindow& window, const QImage& picture, const QColor& tint)
		: shadow(MakeImage(window, Black(picture))), image(MakeImage(window, Multiply(picture, tint)))
	{
		appendChildNode(shadow);
		appendChildNode(light);
		light->appendChildNode(image);
	}

	void Show(const QRectF& area, qreal brightness, qreal alpha)
	{
		shadow->setRect(area);
		image->setRect(area);
		light->setOpacity(brightness);
		setOpacity(alpha);
	}

private:
	static QSGImageNode* MakeImage(QQuickWindow& window, const QImage& picture)
	{
		QSGImageNode* node = window.createImageNode();
		node->setTexture(window.createTextureFromImage(picture));
		node->setOwnsTexture(true);
		node->setFiltering(QSGTexture::Linear);
		return node;
	}

	// Nodes belong to their parent.
	QSGImageNode* shadow;
	QSGImageNode* image;
	QSGOpacityNode* light = new QSGOpacityNode;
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

QSGNode* Sprite_Item::updatePaintNode(QSGNode* old, UpdatePaintNodeData*)
{
	auto* node = static_cast<Sprite_Node*>(old);
	if (std::exchange(isStale, false))
	{
		delete node;
		node = picture ? new Sprite_Node(*window(), picture.Pixels(), Tint(color)) : nullptr;
	}
	if (node)
		node->Show(boundingRect(), Brightness(color), color.alphaF());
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
