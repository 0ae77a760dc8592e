/*
 * Converts text to Qt strings, lets Qt apply Unicode and language rules, and converts the result
 * back to UTF-8. A Culture works from its code, and an empty code stands for rules that belong to
 * no language. The parsers ignore cultures and return none for input that they refuse.
 * FormatValues walks through a pattern and hands each value to FormatValue, whose refusal comes
 * back as none and leaves the placeholder in the text.
 */
#include "platform/data/text.h"

#include "platform/qt/qt_values.h"

#include <QCollator>
#include <QLocale>
#include <QRegularExpression>
#include <QStringDecoder>
#include <QTextBoundaryFinder>

#include <charconv>
#include <cmath>

namespace
{
QLocale LocaleOf(const std::string& code)
{
	return code.empty() ? QLocale::c() : QLocale(ToQt(code));
}

// The same on every phone, and without separators between thousands.
QLocale PlainNumbers()
{
	QLocale plain = QLocale::c();
	// Without this option, "1,234" would be read as 1234 instead of being refused.
	plain.setNumberOptions(QLocale::RejectGroupSeparator);
	return plain;
}

// The digits are a minimum: 255 in base 16 with 4 digits gives "00FF", while a longer number stays
// whole.
std::string WithDigits(std::uint64_t number, int base, std::size_t digits)
{
	std::string text = QString::number(qulonglong(number), base).toUpper().toStdString();
	if (text.size() < digits)
		text.insert(0, digits - text.size(), '0');
	return text;
}

std::string WithDecimals(double number, int decimals)
{
	// Halves are rounded away from zero, as players expect of prices and percentages.
	const double factor = std::pow(10, decimals);
	return QString::number(std::round(number * factor) / factor, 'f', decimals).toStdString();
}

std::optional<std::string> FormatInteger(std::int64_t number, char kind, std::optional<int> digits)
{
	// A negative number shows its two's complement, so -1 gives sixteen F's.
	if (kind == 'X')
		return WithDigits(std::uint64_t(number), 16, std::size_t(digits.value_or(1)));
	if (kind != 'D')
		return std::nullopt;
	// Negated as unsigned, because the smallest 64-bit number has no positive counterpart and
	// would overflow. The sign doesn't count as a digit: -5 with "D3" gives "-005".
	const auto size = number < 0 ? 0 - std::uint64_t(number) : std::uint64_t(number);
	return (number < 0 ? "-" : "") + WithDigits(size, 10, std::size_t(digits.value_or(1)));
}

// The text of a value in the given format; none when the format does not suit it.
std::optional<std::string> FormatValue(const Format_Value& value, std::string_view format)
{
	if (const auto* text = std::get_if<std::string_view>(&value))
		return std::string(*text);
	const auto* integer = std::get_if<std::int64_t>(&value);
	const double number = integer ? double(*integer) : std::get<double>(value);
	if (format.empty())
		return integer ? std::to_string(*integer) : Culture().NumberText(number);
	// Each # allows one more decimal, up to 9, and trailing zeros are dropped. With "0.##", 1.5
	// becomes "1.50" and then "1.5", and 2 becomes "2.00", "2." and then "2".
	if (format.starts_with("0.#") && format.find_first_not_of('#', 2) == format.npos)
	{
		std::string text = WithDecimals(number, int(std::min<std::size_t>(format.size() - 2, 9)));
		// There is at least one decimal here, so the point stops the erasing before it reaches the
		// zeros of a number such as 100.
		text.erase(text.find_last_not_of('0') + 1);
		if (text.ends_with('.'))
			text.pop_back();
		return text == "-0" ? "0" : text;
	}

	std::optional<int> digits;
	if (format.size() > 1)
	{
		int read = 0;
		const char* end = format.data() + format.size();
		// Everything after the letter must be the number of digits: "D3x" and "D100" are refused.
		if (std::from_chars(format.data() + 1, end, read).ptr != end || read < 0 || read > 99)
			return std::nullopt;
		digits = read;
	}
	if (format[0] == 'F')
		return WithDecimals(number, std::min(digits.value_or(2), 15));
	// Only whole numbers can have the formats D and X.
	return integer ? FormatInteger(*integer, format[0], digits) : std::nullopt;
}
}

std::optional<Culture> Culture::Find(std::string_view code)
{
	const QLocale locale(ToQt(code));
	// Qt falls back to the C locale when it doesn't know a language.
	if (locale.language() == QLocale::C)
		return std::nullopt;
	Culture culture;
	culture.code = code;
	return culture;
}

Culture Culture::OfPhone()
{
	Culture culture;
	if (const QLocale locale; locale.language() != QLocale::C)
		culture.code = locale.bcp47Name().toStdString();
	return culture;
}

std::string Culture::ToUpper(std::string_view text) const
{
	return code.empty() ? ToQt(text).toUpper().toStdString() : LocaleOf(code).toUpper(ToQt(text)).toStdString();
}

std::string Culture::ToLower(std::string_view text) const
{
	return code.empty() ? ToQt(text).toLower().toStdString() : LocaleOf(code).toLower(ToQt(text)).toStdString();
}

std::string Culture::ToTitleCase(std::string_view text) const
{
	const QString source = ToQt(text);
	QString title;
	QTextBoundaryFinder words(QTextBoundaryFinder::Word, source);
	// Spaces and punctuation between words come as pieces of their own and pass through unchanged.
	// "hELLO wORLD" becomes "Hello World".
	for (qsizetype from = 0, to; (to = words.toNextBoundary()) >= 0; from = to)
	{
		// A character outside the basic plane takes two units, which must not be separated.
		const qsizetype first = from + (source[from].isHighSurrogate() ? 2 : 1);
		title += ToQt(ToUpper(source.mid(from, first - from).toStdString()));
		title += ToQt(ToLower(source.mid(first, to - first).toStdString()));
	}
	return title.toStdString();
}

int Culture::Compare(std::string_view left, std::string_view right) const
{
	QCollator order(LocaleOf(code));
	order.setCaseSensitivity(Qt::CaseInsensitive);
	return order.compare(ToQt(left), ToQt(right));
}

std::string Culture::NumberText(double number) const
{
	QLocale locale = LocaleOf(code);
	locale.setNumberOptions(QLocale::OmitGroupSeparator);
	// Gives the fewest digits that still read back as the same number, with the decimal point of
	// the language.
	return locale.toString(number, 'g', QLocale::FloatingPointShortest).toStdString();
}

bool EqualsIgnoreCase(std::string_view left, std::string_view right)
{
	return ToQt(left).compare(ToQt(right), Qt::CaseInsensitive) == 0;
}

bool ContainsIgnoreCase(std::string_view text, std::string_view part)
{
	return ToQt(text).contains(ToQt(part), Qt::CaseInsensitive);
}

std::string Trim(std::string_view text)
{
	return ToQt(text).trimmed().toStdString();
}

std::string CollapseSpaces(std::string_view text)
{
	return ToQt(text).simplified().toStdString();
}

// Empty pieces are kept: "a,,b" gives three, and an empty text gives one.
std::vector<std::string> Split(std::string_view text, char separator)
{
	std::vector<std::string> pieces;
	while (true)
	{
		const auto end = text.find(separator);
		pieces.emplace_back(text.substr(0, end));
		if (end == text.npos)
			return pieces;
		text.remove_prefix(end + 1);
	}
}

std::string ReplaceAll(std::string text, std::string_view part, std::string_view with)
{
	// An empty part is found at every position, so the loop would never end.
	if (part.empty())
		return text;
	// The search goes on behind the inserted text, so a replacement may contain the part itself.
	for (auto at = text.find(part); at != text.npos; at = text.find(part, at + with.size()))
		text.replace(at, part.size(), with);
	return text;
}

std::string GetKoreanEncodedString(std::string_view item)
{
	// Expects EUC-KR bytes that were read as one character each. Latin-1 turns them back into
	// bytes, which are then decoded properly. Without a decoder for EUC-KR, the text stays as it
	// is.
	QStringDecoder korean("EUC-KR");
	return korean.isValid() ? QString(korean(ToQt(item).toLatin1())).toStdString() : std::string(item);
}

// The pattern must match the whole text. The first element is then the whole match, followed by
// each group, empty if it took no part. Without a match the result is empty.
std::vector<std::string> MatchText(std::string_view text, std::string_view pattern)
{
	const QRegularExpression expression(QRegularExpression::anchoredPattern(ToQt(pattern)));
	std::vector<std::string> groups;
	if (const auto match = expression.match(ToQt(text)); match.hasMatch())
		for (int i = 0; i <= expression.captureCount(); ++i)
			groups.push_back(match.captured(i).toStdString());
	return groups;
}

// Counts UTF-16 units, as CutText does, so an emoji may count as two or more.
int TextLength(std::string_view text)
{
	return int(ToQt(text).size());
}

std::string CutText(std::string_view text, int from, int length)
{
	const QString source = ToQt(text);
	QTextBoundaryFinder characters(QTextBoundaryFinder::Grapheme, source);
	// Moves a position inside a visible character back to its start. In "a", a two-unit emoji and
	// "b", cutting 2 units from 0 would end inside the emoji, so only "a" is returned.
	const auto boundary = [&](qsizetype position) {
		characters.setPosition(std::clamp<qsizetype>(position, 0, source.size()));
		return characters.isAtBoundary() ? characters.position() : characters.toPreviousBoundary();
	};
	const qsizetype start = boundary(from);
	return source.mid(start, boundary(start + qsizetype(length)) - start).toStdString();
}

std::optional<std::int64_t> ParseInteger(std::string_view text)
{
	bool ok = false;
	const qlonglong number = PlainNumbers().toLongLong(ToQt(text).trimmed(), &ok);
	return ok ? std::optional<std::int64_t>(number) : std::nullopt;
}

std::optional<int> ParseInt(std::string_view text)
{
	const auto number = ParseInteger(text);
	// A number such as 3000000000 is refused rather than wrapped.
	return number && std::in_range<int>(*number) ? std::optional(int(*number)) : std::nullopt;
}

std::optional<double> ParseNumber(std::string_view text)
{
	bool ok = false;
	const double number = PlainNumbers().toDouble(ToQt(text).trimmed(), &ok);
	// Qt also reads words such as "inf" and "nan" as numbers.
	return ok && std::isfinite(number) ? std::optional(number) : std::nullopt;
}

std::optional<bool> ParseBool(std::string_view text)
{
	const std::string word = Trim(text);
	if (EqualsIgnoreCase(word, "true"))
		return true;
	return EqualsIgnoreCase(word, "false") ? std::optional(false) : std::nullopt;
}

// Goes through the shortest text of the float, so 0.1f becomes 0.1 and not 0.10000000149.
double ToDouble(float number)
{
	char digits[32];
	double wide = 0;
	std::from_chars(digits, std::to_chars(digits, std::end(digits), number).ptr, wide);
	return wide;
}

std::string FormatValues(std::string_view pattern, const std::vector<Format_Value>& values)
{
	std::string result;
	while (true)
	{
		const auto open = pattern.find('{');
		result += pattern.substr(0, open);
		if (open == pattern.npos)
			return result;
		pattern.remove_prefix(open);

		const auto close = pattern.find('}');
		const std::string_view inside = close == pattern.npos ? "" : pattern.substr(1, close - 1);
		const auto colon = std::min(inside.find(':'), inside.size());
		// Starts out of range, so that empty braces, from which no number is read, are refused
		// below.
		std::size_t index = values.size();
		const char* end = inside.data() + colon;
		if (std::from_chars(inside.data(), end, index).ptr == end && index < values.size())
			if (const auto text = FormatValue(values[index], inside.substr(std::min(colon + 1, inside.size()))))
			{
				// Inserted text isn't searched again, so braces in a value stay as they are.
				result += *text;
				pattern.remove_prefix(close + 1);
				continue;
			}
		// Only the brace is passed over, because a placeholder may follow within: "{{0}" with 7
		// gives "{7".
		result += '{';
		pattern.remove_prefix(1);
	}
}
