#pragma once

#include "platform/qt/drawn_item.h"
#include "platform/qt/look.h"

#include <QPointer>

// An element that can be cut to a shape: an image, or a figure that moves.
class Masked_Item : public Drawn_Item
{
	Q_OBJECT
	// Cuts the element by the alpha of a picture, laid over the whole element or over maskArea. Without a picture, the
	// shape of maskArea cuts it: of a rounded panel, a frame, or a plain rectangle.
	Q_PROPERTY(QString mask READ GetMaskName WRITE SetMaskName NOTIFY restyled)
	Q_PROPERTY(Item* maskArea READ GetMaskArea WRITE SetMaskArea NOTIFY restyled)

public:
	using Drawn_Item::Drawn_Item;

	QString GetMaskName() const { return QString::fromStdString(mask.Name()); }
	void SetMaskName(const QString& name) { SetMask(LoadPicture(name.toStdString())); }
	void SetMask(const Picture& picture);
	Item* GetMaskArea() const { return maskArea; }
	void SetMaskArea(Item* area);

protected:
	// The mask that cuts the element now.
	const Mask& CurrentMask() const { return current; }
	// The shape that this element gives to the elements that have it as their maskArea.
	virtual Look Shape() const { return {}; }
	void itemChange(ItemChange change, const ItemChangeData& data) override;

private:
	void FollowMaskArea();
	Picture ShapeOfMaskArea();

	Picture mask;
	QPointer<Item> maskArea;
	Mask current;
	struct Painted_Mask
	{
		// Identifies the look and size that the picture was painted from.
		QByteArray key;
		Picture picture;
	};
	Painted_Mask ownMask;
	// This element's shape as a mask, shared by all elements that it cuts.
	Painted_Mask asMask;
	QMetaObject::Connection beforeFrame;
};
