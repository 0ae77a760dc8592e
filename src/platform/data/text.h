#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <variant>
#include <vector>

// Strings that people read: letter case, cutting, placeholders and numbers. All text is UTF-8;
// lengths and positions count UTF-16 units, as limits from outside do, and a cut never splits a character.

// The rules of a language for letter case, order and numbers. The default one doesn't depend on the phone: it serves
// names, ids and keys.
class Culture
{
public:
	Culture() = default;
	// By its code, as in "tr" or "pt-BR"; none when there is no such language.
	static std::optional<Culture> Find(std::string_view code);
	static Culture OfPhone();

	const std::string& Code() const { return code; }
	std::string ToUpper(std::string_view text) const;
	std::string ToLower(std::string_view text) const;
	// The first letter of each word in upper case.
	std::string ToTitleCase(std::string_view text) const;
	// Below, at or above 0, like strcmp, but in the order of a dictionary and without regard to case.
	int Compare(std::string_view left, std::string_view right) const;
	// The shortest text that reads back as the same number, with this language's decimal point.
	std::string NumberText(double number) const;

private:
	std::string code;
};

bool EqualsIgnoreCase(std::string_view left, std::string_view right);
bool ContainsIgnoreCase(std::string_view text, std::string_view part);

// Without the white space at both ends.
std::string Trim(std::string_view text);
// The same, and one blank for each run of white space inside.
std::string CollapseSpaces(std::string_view text);
// The pieces between the separators, empty ones too.
std::vector<std::string> Split(std::string_view text, char separator = ' ');
std::string ReplaceAll(std::string text, std::string_view part, std::string_view with);
// Repairs Korean that was read as Latin letters: "ÇÑ±Û" is "한글".
std::string GetKoreanEncodedString(std::string_view item);
// The whole match and its groups when the pattern fits the whole text, else nothing.
std::vector<std::string> MatchText(std::string_view text, std::string_view pattern);

int TextLength(std::string_view text);
// At most `length` units, beginning at `from`.
std::string CutText(std::string_view text, int from, int length);

// A whole number with blanks around it and a sign allowed; anything else, or more than 64 bits, gives none.
std::optional<std::int64_t> ParseInteger(std::string_view text);
std::optional<int> ParseInt(std::string_view text);
// The same for a number with a decimal point, and for "true" and "false" in any letter case.
std::optional<double> ParseNumber(std::string_view text);
std::optional<bool> ParseBool(std::string_view text);

// The double with the same shortest decimal form as the float: 0.1f gives 0.1, not 0.10000000149.
double ToDouble(float number);

// A value for a placeholder.
using Format_Value = std::variant<std::int64_t, double, std::string_view>;
std::string FormatValues(std::string_view pattern, const std::vector<Format_Value>& values);

// Fills "{0}", "{1}" and so on. A format may follow a colon: D2 (at least two digits), X2 (hexadecimal),
// F1 (one decimal), 0.# (at most one decimal). Patterns come from translations, so whatever can't be filled stays
// as it is written.
template <typename... Values>
std::string Format(std::string_view pattern, const Values&... values)
{
	const auto value = [](const auto& source) -> Format_Value {
		using Source = std::decay_t<decltype(source)>;
		if constexpr (std::is_integral_v<Source>)
			return std::int64_t(source);
		else if constexpr (std::is_same_v<Source, float>)
			return ToDouble(source);
		else if constexpr (std::is_same_v<Source, double>)
			return source;
		else
			return std::string_view(source);
	};
	return FormatValues(pattern, {value(values)...});
}
