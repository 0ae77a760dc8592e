#include "platform/qt/particles_node.h"

#include "platform/qt/look.h"
#include "platform/qt/particles_item.h"

#include <QPainter>
#include <QQuickWindow>

#include <algorithm>
#include <bit>
#include <cmath>
#include <numbers>

namespace
{
// A transparent edge keeps the pictures of a sheet apart when they are drawn smoothly.
constexpr int edge = 2;
constexpr int largestCell = 256;

float Wave(float turns)
{
	return std::sin(turns * 2 * std::numbers::pi_v<float>);
}

// The relative width of a leaf that turns over, seen from the front. It is never so thin that it flickers.
float Width(float turns)
{
	return 0.65f + 0.35f * Wave(0.25f + turns);
}

// The factor at a part of the lifetime, from 0 to 1, interpolated smoothly.
float At(const QList<qreal>& factors, float part)
{
	if (factors.size() < 2)
		return factors.isEmpty() ? 1 : float(factors.first());
	const float place = part * float(factors.size() - 1);
	const qsizetype before = std::min(qsizetype(place), factors.size() - 2);
	const float way = place - float(before);
	return std::lerp(float(factors[before]), float(factors[before + 1]), way * way * (3 - 2 * way));
}

// The part that isn't transparent, with a pixel around it for smooth edges. A streak of rain fills a small part of its
// square.
QRect VisiblePart(const QImage& image)
{
	QRect part;
	for (int y = 0; y < image.height(); ++y)
		for (int x = 0; x < image.width(); ++x)
			if (qAlpha(image.pixel(x, y)) > 0)
				part |= QRect(x, y, 1, 1);
	return part.adjusted(-1, -1, 1, 1) & image.rect();
}

// Device pixels along one side of the largest particle, rounded up to a power of two, so that a growing effect is
// seldom painted anew.
int WantedCell(const Particles_Item& effect)
{
	const QRectF unit = effect.mapRectToScene({0, 0, 1, 1});
	const qreal growth = effect.sizes.isEmpty() ? 1 : *std::ranges::max_element(effect.sizes);
	const qreal pixels = std::max(unit.width(), unit.height()) * effect.sizeRange.y() * growth;
	return int(std::bit_ceil(unsigned(std::clamp(pixels, 8., qreal(largestCell)))));
}
}

void Particles_Node::Show(const Particles_Item& effect)
{
	const int wanted = WantedCell(effect);
	if (wanted > cell || sprites != effect.sprites || colors != effect.colors)
		PaintSheet(effect, wanted);
	while (pictures.size() < effect.living.size())
		pictures.push_back(MakePicture(effect));

	QRectF all;
	for (std::size_t i = 0; i < pictures.size(); ++i)
	{
		const Picture_Nodes& picture = pictures[i];
		if (i >= effect.living.size())
		{
			picture.fade->setOpacity(0);
			continue;
		}
		const Particle& particle = effect.living[i];
		const float part = particle.age / particle.lifetime;
		const float size = particle.size * At(effect.sizes, part);
		const float sway = float(effect.sway) * Wave(particle.phase + particle.age / 3);
		QMatrix4x4 place;
		place.translate(float(effect.PivotPoint().x()) + particle.position.x + sway,
			float(effect.PivotPoint().y()) - particle.position.y);
		place.rotate(-particle.rotation, 0, 0, 1);
		place.scale(size * Width(float(effect.flutter) * (particle.phase * 9 + particle.age)), size);
		picture.place->setMatrix(place);
		picture.fade->setOpacity(At(effect.alphas, part));
		// The particle may be older than the current list of sprites.
		const std::size_t sprite = std::min(std::size_t(particle.sprite), visibleParts.size() - 1);
		const QRectF visible = visibleParts[sprite];
		const qreal side = cell - 2 * edge;
		const QRectF shown(visible.topLeft() / side - QPointF(0.5, 0.5), visible.size() / side);
		picture.image->setRect(shown);
		picture.image->setSourceRect(visible.translated(particle.color * cell + edge, qreal(sprite) * cell + edge));
		all |= place.mapRect(shown);
	}
	ShowVeil(effect, all);
}

// Qt's software renderer joins the areas of all changed pictures, which for many pictures takes longer than painting
// what lies under them. A transparent rectangle over all of them, which changes in each frame, makes them one area.
void Particles_Node::ShowVeil(const Particles_Item& effect, const QRectF& area)
{
	constexpr std::size_t many = 100;
	if (!veil)
		appendChildNode(veil = effect.window()->createRectangleNode());
	const bool isNeeded = effect.living.size() > many;
	veil->setRect(isNeeded ? area : QRectF());
	if (isNeeded)
		veil->setColor(QColor(veil->color().red() == 0 ? 1 : 0, 0, 0, 0));
}

void Particles_Node::PaintSheet(const Particles_Item& effect, int newCell)
{
	sprites = effect.sprites;
	colors = effect.colors;
	cell = newCell;
	const int side = cell - 2 * edge;
	const int columns = int(std::max<qsizetype>(1, colors.size()));
	const int rows = int(std::max<qsizetype>(1, sprites.size()));
	QImage image(columns * cell, rows * cell, QImage::Format_ARGB32_Premultiplied);
	image.fill(Qt::transparent);
	QPainter painter(&image);
	visibleParts.clear();
	for (int row = 0; row < rows; ++row)
		for (int column = 0; column < columns; ++column)
		{
			Look look;
			look.picture = LoadPicture(sprites.value(row).toStdString());
			look.fit = Picture_Fit::inside;
			if (!colors.isEmpty())
				look.style.color = colors[column].value<QColor>();
			const QImage particle = look.Paint(QSizeF(side, side), QRectF(0, 0, side, side), 1);
			painter.drawImage(column * cell + edge, row * cell + edge, particle);
			if (column == 0)
				visibleParts.push_back(VisiblePart(particle));
		}
	painter.end();

	std::unique_ptr<QSGTexture> painted(effect.window()->createTextureFromImage(image));
	for (const Picture_Nodes& picture : pictures)
		picture.image->setTexture(painted.get());
	sheet = std::move(painted);
}

Particles_Node::Picture_Nodes Particles_Node::MakePicture(const Particles_Item& effect)
{
	const Picture_Nodes picture{new QSGOpacityNode, new QSGTransformNode, effect.window()->createImageNode()};
	picture.image->setTexture(sheet.get());
	picture.image->setOwnsTexture(false);
	picture.image->setFiltering(QSGTexture::Linear);
	picture.place->appendChildNode(picture.image);
	picture.fade->appendChildNode(picture.place);
	prependChildNode(picture.fade);
	return picture;
}
