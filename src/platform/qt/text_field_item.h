#pragma once

#include "platform/qt/controls.h"

#include <QFont>

// The type "Plain_Text_Field" of the views. Qt's TextInput does the typing; the view places it and names it as the
// input.
class Text_Field_Item : public Image_Item, public Tap_Handler
{
	Q_OBJECT
	Q_PROPERTY(QQuickItem* input READ GetInput WRITE SetInput NOTIFY restyled)
	Q_PROPERTY(QString text READ GetText WRITE SetText NOTIFY textChanged)
	Q_PROPERTY(QString placeholder READ GetPlaceholder WRITE SetPlaceholder NOTIFY placeholderChanged)
	// In UTF-16 units; 0 for none.
	Q_PROPERTY(int limit READ GetLimit WRITE SetLimit NOTIFY restyled)
	Q_PROPERTY(QColor caretColor READ GetCaretColor WRITE SetCaretColor NOTIFY restyled)
	// The same names as for the font of a Text.
	Q_PROPERTY(QString font READ GetFont WRITE SetFont NOTIFY restyled)
	Q_PROPERTY(int fontSize READ GetFontSize WRITE SetFontSize NOTIFY restyled)
	Q_PROPERTY(QFont inputFont READ InputFont NOTIFY restyled)
	// Qt draws the text too high by this length when its script needs taller lines than Latin. The view moves the input
	// down by it.
	Q_PROPERTY(qreal inputRise READ InputRise NOTIFY textChanged)

public:
	using Image_Item::Image_Item;

	QQuickItem* GetInput() const { return input; }
	void SetInput(QQuickItem* to);
	QString GetText() const { return text; }
	void SetText(const QString& to);
	QString GetPlaceholder() const { return placeholder; }
	void SetPlaceholder(const QString& to);
	int GetLimit() const { return limit; }
	void SetLimit(int to);
	QColor GetCaretColor() const { return caretColor; }
	void SetCaretColor(const QColor& color) { Change(caretColor, color); }
	QString GetFont() const { return font; }
	void SetFont(const QString& name) { Change(font, name); }
	int GetFontSize() const { return fontSize; }
	void SetFontSize(int size) { Change(fontSize, size); }
	QFont InputFont() const;
	qreal InputRise() const;

	int CaretPosition() const;
	void SetCaretPosition(int position);
	void Select(int from, int to);
	// Gives the field the keyboard.
	void Activate();

	// Puts the caret at the touched place.
	void Tapped(const Touch& touch) override;
	void itemChange(ItemChange change, const ItemChangeData& data) override;
	// Filters the events of the input.
	bool eventFilter(QObject*, QEvent* event) override;

	Listeners<std::string> changeListeners;
	Listeners<std::string> endListeners;

signals:
	void textChanged();
	// A signal of its own, not restyled: otherwise each change of the look would replace the translated placeholder
	// with its key.
	void placeholderChanged();
	void editingEnded();

private slots:
	void TakeText();
	void EndEditing();

private:
	QString Fit(const QString& wanted) const;

	QPointer<QQuickItem> input;
	QString text;
	QString placeholder;
	int limit = 0;
	QColor caretColor = Qt::black;
	QString font = "text";
	int fontSize = 36;
	bool isReporting = false;
};
