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

// Draws the particles of an effect: one small picture each, all out of one sheet that holds every sprite in every
// colour. To the software renderer a plain node has no place, and neither have the pictures that it gets later.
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
	// Of each sprite, in pixels from the corner of its picture in the sheet.
	std::vector<QRect> visibleParts;
	// What the sheet was painted of, and the pixels along one side of a picture in it.
	QStringList sprites;
	QVariantList colors;
	int cell = 0;
};
