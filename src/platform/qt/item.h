#pragma once

#include "platform/qt/qml.h"
#include "platform/scene/scene.h"

#include <QPointer>
#include <QQuickItem>

class View_Value;

// The object behind a Node, and the type "Node" of the views. Texts, pictures and controls derive from it, so that
// everything has a rectangle, a group and hooks. Only the engine layer sees it.
//
// A rectangle is placed by its anchors, in units with y upwards. A view writes anchorMin, anchorMax, pivot,
// anchoredPosition and sizeDelta, or the short form: place says where it sticks to the parent ("fill", "top left",
// "center", "bottom stretch", ...) and margin how far inside. It never writes x, y, width, height or anchors.
class Item : public QQuickItem
{
	Q_OBJECT
	Q_PROPERTY(bool active READ IsActive WRITE SetActive NOTIFY activeChanged)
	Q_PROPERTY(QStringList classes MEMBER classes)
	Q_PROPERTY(QString place READ Place WRITE SetPlace NOTIFY placed)
	Q_PROPERTY(qreal margin READ Margin WRITE SetMargin NOTIFY placed)
	Q_PROPERTY(QPointF anchorMin READ AnchorMin WRITE SetAnchorMin NOTIFY placed)
	Q_PROPERTY(QPointF anchorMax READ AnchorMax WRITE SetAnchorMax NOTIFY placed)
	Q_PROPERTY(QPointF pivot READ Pivot WRITE SetPivot NOTIFY placed)
	Q_PROPERTY(QPointF anchoredPosition READ AnchoredPosition WRITE SetAnchoredPosition NOTIFY placed)
	Q_PROPERTY(QSizeF sizeDelta READ SizeDelta WRITE SetSizeDelta NOTIFY placed)
	Q_PROPERTY(qreal rotation READ Rotation WRITE SetRotation NOTIFY turned FINAL)
	Q_PROPERTY(qreal scale READ ScaleX WRITE SetScale NOTIFY turned FINAL)
	Q_PROPERTY(qreal scaleX READ ScaleX WRITE SetScaleX NOTIFY turned)
	Q_PROPERTY(qreal scaleY READ ScaleY WRITE SetScaleY NOTIFY turned)
	Q_PROPERTY(bool interactable READ Interactable WRITE SetInteractable NOTIFY interactableChanged)
	Q_PROPERTY(bool interactableInTree READ InteractableInTree NOTIFY interactableChanged)
	Q_PROPERTY(bool blocksTouches READ BlocksTouches WRITE SetBlocksTouches)

public:
	explicit Item(QQuickItem* parent = nullptr);
	~Item() override;

	Weak<Item> Link() { return {this, isAlive}; }
	bool IsDestroyed() const { return !*isAlive; }
	// The nearest object upwards, past plain Qt Quick items.
	Item* Parent() const;
	// The objects right below an item, past plain Qt Quick items, in the order of drawing.
	static QList<Item*> ChildrenOf(const QQuickItem& item);
	// Returns true for every item when top is null.
	static bool IsBelow(const Item* item, const Item* top) { return !top || (item && top->isAncestorOf(item)); }
	void SetParent(Item& parent);
	// Puts a new copy into the scene. Moved elsewhere later, a copy calls operations of its new ancestors, while an
	// element of a view still calls its view.
	void BecomeCopyIn(Item& parent);

	bool IsActive() const { return isActive; }
	void SetActive(bool active);

	QString Place() const { return place; }
	void SetPlace(const QString& place);
	qreal Margin() const { return margin; }
	void SetMargin(qreal margin);
	QPointF AnchorMin() const { return anchorMin; }
	QPointF AnchorMax() const { return anchorMax; }
	QPointF Pivot() const { return pivot; }
	QPointF AnchoredPosition() const { return anchoredPosition; }
	QSizeF SizeDelta() const { return sizeDelta; }
	void SetAnchorMin(QPointF anchor);
	void SetAnchorMax(QPointF anchor);
	void SetPivot(QPointF pivot);
	void SetAnchoredPosition(QPointF position);
	void SetSizeDelta(QSizeF size);
	// Sets the size on behalf of game code or a layout: a side that changes no longer follows the content.
	virtual void FixSizeDelta(QSizeF size) { SetSizeDelta(size); }
	// Sets both anchors and the pivot at once.
	void SetAnchors(QPointF min, QPointF max, QPointF pivot);

	// The pivot in the item's own Qt coordinates, and in those of its parent item.
	QPointF PivotPoint() const { return {pivot.x() * width(), (1 - pivot.y()) * height()}; }
	QPointF PivotInParent() const { return position() + PivotPoint(); }
	void MovePivot(QPointF inParent);
	// The item whose coordinates are the world's: the topmost one, or the root of the story's world.
	const QQuickItem& World() const;
	virtual bool IsWorld() const { return false; }
	virtual void ChildrenReordered() {}

	qreal Rotation() const { return rotation; }
	qreal ScaleX() const { return scaling.x(); }
	qreal ScaleY() const { return scaling.y(); }
	void SetRotation(qreal degrees);
	void SetScale(QPointF scale);
	void SetScale(qreal scale) { SetScale(QPointF(scale, scale)); }
	void SetScaleX(qreal scale) { SetScale(QPointF(scale, scaling.y())); }
	void SetScaleY(qreal scale) { SetScale(QPointF(scaling.x(), scale)); }

	bool Interactable() const { return isInteractable; }
	bool InteractableInTree() const { return isInteractableInTree; }
	void SetInteractable(bool interactable);
	bool BlocksTouches() const { return blocksTouches; }
	void SetBlocksTouches(bool blocks);

	// Runs the operation of the nearest component upwards that has one with this name. An element that was moved
	// out of its view still calls its view.
	Q_INVOKABLE void call(const QString& operation, const QVariant& argument = {});
	const std::function<void(const View_Value&)>* FindOperation(std::string_view name) const;

	std::vector<std::unique_ptr<Component>> components;
	// The names of the component classes that the view asks for. The components are made when the view is copied.
	QStringList classes;
	// Set for the topmost item of a copy: the name of the copied view, and whether it is a copy of a template inside a
	// view.
	QString viewName;
	bool isElementCopy = false;

signals:
	void activeChanged();
	void placed();
	void turned();
	void interactableChanged();

protected:
	void componentComplete() override;
	void itemChange(ItemChange change, const ItemChangeData& data) override;
	void geometryChange(const QRectF& now, const QRectF& before) override;

private:
	friend class Hooks;
	class Turn;

	void Rearrange();
	void ShiftMargin(qreal by);
	void UpdateTurn();
	void UpdateInteraction();

	std::shared_ptr<bool> isAlive = std::make_shared<bool>(true);
	bool isActive = true;

	QString place;
	qreal margin = 0;
	QPointF anchorMin{0.5, 0.5};
	QPointF anchorMax{0.5, 0.5};
	QPointF pivot{0.5, 0.5};
	QPointF anchoredPosition;
	QSizeF sizeDelta{0, 0};
	bool isRearranging = false;
	int rearrangements = 0;
	QMetaObject::Connection parentWidth;
	QMetaObject::Connection parentHeight;

	// Made when the item is first turned or scaled.
	Turn* turn = nullptr;
	qreal rotation = 0;
	QPointF scaling{1, 1};

	bool isInteractable = true;
	bool isInteractableInTree = true;
	bool blocksTouches = true;

	// Whether this is the topmost item of a copy; and for an element that was moved out of its view, the parent that it
	// had there.
	bool isCopy = false;
	QPointer<Item> origin;
};
