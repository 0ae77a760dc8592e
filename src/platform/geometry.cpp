/*
 * Converts colours between hexadecimal text and float channels, where 255 stands for 1.
 */
#include "platform/geometry.h"

#include <algorithm>
#include <cmath>
#include <cstdio>

std::optional<Color> ParseColor(std::string_view text)
{
	if (!text.starts_with('#'))
		return std::nullopt;
	text.remove_prefix(1);
	const bool isShort = text.size() == 3 || text.size() == 4;
	if (!isShort && text.size() != 6 && text.size() != 8)
		return std::nullopt;

	// Without alpha digits, the alpha stays as Color sets it.
	Color color;
	float* channels[] = {&color.r, &color.g, &color.b, &color.a};
	// A short digit counts twice: in "#F80" the 8 becomes 8 * 17 = 136, the same as "88".
	const std::size_t digits = isShort ? 1 : 2;
	for (std::size_t i = 0; i * digits < text.size(); ++i)
	{
		int value = 0;
		for (const char letter : text.substr(i * digits, digits))
		{
			constexpr std::string_view hexadecimal = "0123456789abcdef";
			const auto digit = hexadecimal.find(letter >= 'A' && letter <= 'F' ? char(letter + 'a' - 'A') : letter);
			if (digit == hexadecimal.npos)
				return std::nullopt;
			value = value * 16 + int(digit);
		}
		*channels[i] = float(isShort ? value * 17 : value) / 255;
	}
	return color;
}

std::string ToHex(const Color& color)
{
	// Channels outside 0 to 1 are clamped first, so each takes exactly two digits; 0.5 gives
	// 127.5, rounded to 128 or "80".
	const auto byte = [](float channel) { return int(std::lround(std::clamp(channel, 0.f, 1.f) * 255)); };
	char text[7];
	std::snprintf(text, sizeof text, "%02X%02X%02X", byte(color.r), byte(color.g), byte(color.b));
	return text;
}
