#pragma once

#include <QSGImageNode>
#include <QSGNode>
#include <QSGRectangleNode>
#include <QSGTexture>
#include <QVariantList>

#include <memory>
#include <vector>

class Particles_Item;
struct Particle;

// Draws the particles of an effect: one small picture each, all from one texture that holds every sprite in every
// colour. It is an opacity node because the software renderer doesn't place pictures that are added to a plain node
// later.
class Particles_Node : public QSGOpacityNode
{
public:
	void Show(const Particles_Item& effect);

private:
	struct Picture_Nodes
	{
		QSGOpacityNode* fade;
		QSGTransformNode* place;
		QSGImageNode* image;
	};

	void PaintSheet(const Particles_Item& effect, int newCell);
	Picture_Nodes MakePicture(const Particles_Item& effect);
	void ShowVeil(const Particles_Item& effect, const QRectF& area);

	std::vector<Picture_Nodes> pictures;
	QSGRectangleNode* veil = nullptr;
	std::unique_ptr<QSGTexture> sheet;
	// The visible part of each sprite, in pixels from the corner of its picture in the sheet.
	std::vector<QRect> visibleParts;
	// The sprites and colours that the sheet was painted from, and the side length of one picture in it, in pixels.
	QStringList sprites;
	QVariantList colors;
	int cell = 0;
};
