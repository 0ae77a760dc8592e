#pragma once

#include "platform/qt/alignment.h"
#include "platform/qt/drawn_item.h"
#include "platform/qt/text_layout.h"

#include <limits>

// The type "Text" of the views. A text without a width or height of its own takes that of its words, and wraps where
// it would grow wider than widest.
//   Text { text: "Chapter 3"; font: "title"; fontSize: 56; place: "top"; margin: 40 }
class Text_Item : public Drawn_Item
{
	Q_OBJECT
	Q_PROPERTY(QString text READ GetText WRITE SetText NOTIFY textChanged)
	// "title", "text", "story" or the name of a family.
	Q_PROPERTY(QString font READ GetFont WRITE SetFont NOTIFY restyled)
	Q_PROPERTY(int fontSize READ GetFontSize WRITE SetFontSize NOTIFY restyled)
	// A text that does not fit shrinks down to this size.
	Q_PROPERTY(int smallestFontSize READ GetSmallestFontSize WRITE SetSmallestFontSize NOTIFY restyled)
	Q_PROPERTY(bool bold READ IsBold WRITE SetBold NOTIFY restyled)
	Q_PROPERTY(bool italic READ IsItalic WRITE SetItalic NOTIFY restyled)
	Q_PROPERTY(bool markup READ HasMarkup WRITE SetMarkup NOTIFY restyled)
	// "left", "center", "top right" and so on; left is left in every language.
	Q_PROPERTY(QString align READ GetAlign WRITE SetAlign NOTIFY restyled)
	Q_PROPERTY(qreal lineSpacing READ GetLineSpacing WRITE SetLineSpacing NOTIFY restyled)
	// Whether long lines wrap.
	Q_PROPERTY(bool wraps READ Wraps WRITE SetWraps NOTIFY restyled)
	// What doesn't fit the rectangle ends in "..." instead.
	Q_PROPERTY(bool shortens READ Shortens WRITE SetShortens NOTIFY restyled)
	Q_PROPERTY(qreal widest READ GetWidest WRITE SetWidest NOTIFY restyled)

public:
	explicit Text_Item(QQuickItem* parent = nullptr);

	QString GetText() const { return text; }
	void SetText(const QString& to)
	{
		if (text == to)
			return;
		ChangeText(text, to);
		emit textChanged();
	}
	QString GetFont() const { return words.font; }
	void SetFont(const QString& font) { ChangeText(words.font, font); }
	int GetFontSize() const { return words.size; }
	void SetFontSize(int size) { ChangeText(words.size, std::clamp(size, 1, 1000)); }
	int GetSmallestFontSize() const { return words.smallestSize; }
	void SetSmallestFontSize(int size) { ChangeText(words.smallestSize, size); }
	bool IsBold() const { return words.bold; }
	void SetBold(bool bold) { ChangeText(words.bold, bold); }
	bool IsItalic() const { return words.italic; }
	void SetItalic(bool italic) { ChangeText(words.italic, italic); }
	bool HasMarkup() const { return words.markup; }
	void SetMarkup(bool markup) { ChangeText(words.markup, markup); }
	QString GetAlign() const { return AlignmentWords(words.alignment); }
	void SetAlign(const QString& align) { SetAlignment(ReadAlignment(align, *this)); }
	Qt::Alignment GetAlignment() const { return words.alignment; }
	void SetAlignment(Qt::Alignment alignment) { ChangeText(words.alignment, alignment); }
	qreal GetLineSpacing() const { return words.lineSpacing; }
	void SetLineSpacing(qreal spacing) { ChangeText(words.lineSpacing, spacing); }
	bool Wraps() const { return words.wraps; }
	void SetWraps(bool wraps) { ChangeText(words.wraps, wraps); }
	bool Shortens() const { return words.shortens; }
	void SetShortens(bool shortens) { ChangeText(words.shortens, shortens); }
	qreal GetWidest() const { return widest; }
	void SetWidest(qreal width) { ChangeText(widest, width); }

	// The layout of the current text, for measuring.
	const Text_Layout& Layout();
	// Shows the first characters only; true when that is the whole text.
	bool Reveal(int characters);

signals:
	// A signal of its own, not restyled: many views bind active to whether there is a text. Showing it may emit
	// restyled, which would evaluate that binding again.
	void textChanged();

protected:
	void componentComplete() override;
	QSizeF ContentSize() override;
	void Repaint() override;
	QRectF PaintedArea() override;
	QImage Paint(const QRectF& area, qreal pixelsPerUnit) override;

private:
	template <typename Value>
	void ChangeText(Value& value, const Value& to)
	{
		if (value == to)
			return;
		Change(value, to);
		FitContent();
	}

	QString text;
	qreal widest = std::numeric_limits<qreal>::infinity();
	Text_Style words;
	Text_Layout layout;
	static constexpr int everything = std::numeric_limits<int>::max();
	int shown = everything;

	// While a text is being revealed, only the new letters are painted.
	QImage painted;
	int paintedLength = 0;
};
