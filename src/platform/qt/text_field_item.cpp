#include "platform/qt/text_field_item.h"

#include "platform/data/text.h"
#include "platform/qt/fonts.h"
#include "platform/qt/qt_values.h"

#include <QFontMetricsF>
#include <QGuiApplication>
#include <QInputMethod>
#include <QMouseEvent>
#include <QQuickWindow>
#include <QTextLayout>

namespace
{
const View_Type<Text_Field_Item> registered("Plain_Text_Field");
}

void Text_Field_Item::SetInput(QQuickItem* to)
{
	input = to;
	if (!input)
		return;
	input->setProperty("text", text);
	input->installEventFilter(this);
	connect(input, SIGNAL(textChanged()), this, SLOT(TakeText()));
	connect(input, SIGNAL(editingFinished()), this, SLOT(EndEditing()));
	emit restyled();
}

void Text_Field_Item::SetPlaceholder(const QString& to)
{
	if (placeholder == to)
		return;
	placeholder = to;
	emit placeholderChanged();
}

void Text_Field_Item::SetLimit(int to)
{
	Change(limit, to);
	SetText(text);
}

QFont Text_Field_Item::InputFont() const
{
	return GameFont(font, fontSize, false, false);
}

qreal Text_Field_Item::InputRise() const
{
	QTextLayout layout(text, InputFont());
	layout.beginLayout();
	const QTextLine line = layout.createLine();
	layout.endLayout();
	return line.isValid() ? line.ascent() - QFontMetricsF(InputFont()).ascent() : 0;
}

QString Text_Field_Item::Fit(const QString& wanted) const
{
	return limit > 0 && wanted.size() > limit ? ToQt(CutText(wanted.toStdString(), 0, limit)) : wanted;
}

void Text_Field_Item::SetText(const QString& to)
{
	if (input)
		input->setProperty("text", Fit(to));
	else
		text = Fit(to);
}

// After every change, by the player or by code.
void Text_Field_Item::TakeText()
{
	const QString now = input->property("text").toString();
	if (now == text)
		return;
	// What was pasted may have several lines, and the limit may have cut its last letter in half.
	int caret = CaretPosition();
	QString clean = now;
	if (caret > 0 && now.at(caret - 1).isHighSurrogate())
		clean.remove(--caret, 1);
	if (clean.replace('\n', ' ') != now)
	{
		input->setProperty("text", clean);
		return SetCaretPosition(caret);
	}
	text = now;
	emit textChanged();
	// What a listener writes is not reported again.
	if (std::exchange(isReporting, true))
		return;
	changeListeners.Call(text.toStdString());
	isReporting = false;
}

// Also called when the field loses the keyboard because it is being destroyed. That isn't reported.
void Text_Field_Item::EndEditing()
{
	if (IsDestroyed())
		return;
	emit editingEnded();
	endListeners.Call(text.toStdString());
}

int Text_Field_Item::CaretPosition() const
{
	return input ? input->property("cursorPosition").toInt() : 0;
}

void Text_Field_Item::SetCaretPosition(int position)
{
	if (input)
		input->setProperty("cursorPosition", std::clamp(position, 0, int(text.size())));
}

void Text_Field_Item::Select(int from, int to)
{
	if (input)
		QMetaObject::invokeMethod(input, "select", Q_ARG(int, from), Q_ARG(int, to));
}

void Text_Field_Item::Activate()
{
	if (!input || !InteractableInTree())
		return;
	input->forceActiveFocus(Qt::OtherFocusReason);
	// The player may have put the phone's keyboard away.
	QGuiApplication::inputMethod()->show();
}

void Text_Field_Item::Tapped(const Touch& touch)
{
	if (!input || !InteractableInTree())
		return;
	Activate();
	const QPointF inWindow(touch.position.x, window()->height() - touch.position.y);
	const QPointF inInput = input->mapFromScene(inWindow);
	for (const auto type : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease})
	{
		const auto pressed = type == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton;
		QMouseEvent mouse(type, inInput, inWindow, inWindow, Qt::LeftButton, pressed, Qt::NoModifier);
		QCoreApplication::sendEvent(input, &mouse);
	}
}

// A keyboard for Chinese or Japanese shows its suggestions at the caret, but in a corner of the screen when the caret
// is narrower than a pixel.
bool Text_Field_Item::eventFilter(QObject* object, QEvent* event)
{
	if (event->type() != QEvent::InputMethodQuery)
		return false;
	object->event(event);
	auto& query = static_cast<QInputMethodQueryEvent&>(*event);
	QRectF caret = query.value(Qt::ImCursorRectangle).toRectF();
	caret.setWidth(4);
	query.setValue(Qt::ImCursorRectangle, caret);
	return true;
}

// A hidden field would keep the keyboard.
void Text_Field_Item::itemChange(ItemChange change, const ItemChangeData& data)
{
	if (change == ItemVisibleHasChanged && !data.boolValue && input)
		input->setFocus(false);
	Image_Item::itemChange(change, data);
}
