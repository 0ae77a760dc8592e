/*
 * Compares floats, reads and writes colours as hexadecimal text, makes them from a hue and samples
 * gradients, all without shared state. A Gradient built from a list spaces its stops evenly in
 * rising order, and At depends on that order to find the two stops around a position.
 */
#include "platform/scene/geometry.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <limits>

bool Approximately(float left, float right)
{
	// The tolerance is a millionth of the larger value, about 0.001 at 1000. The tiny floor keeps
	// 0 equal to 0, as the comparison is strict.
	const float larger = std::max(std::abs(left), std::abs(right));
	return std::abs(left - right) < std::max(1e-6f * larger, 8 * std::numeric_limits<float>::denorm_min());
}

std::optional<Color> ParseColor(std::string_view text)
{
	if (!text.starts_with('#'))
		return std::nullopt;
	text.remove_prefix(1);
	const bool isShort = text.size() == 3 || text.size() == 4;
	if (!isShort && text.size() != 6 && text.size() != 8)
		return std::nullopt;

	Color color;
	float* channels[] = {&color.r, &color.g, &color.b, &color.a};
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
			// A short digit stands for itself doubled: 8 becomes 8 * 17 = 136, the same as 88.
			value = value * 16 + int(digit);
		}
		*channels[i] = float(isShort ? value * 17 : value) / 255;
	}
	return color;
}

std::string ToHex(const Color& color)
{
	const auto byte = [](float channel) { return int(std::lround(std::clamp(channel, 0.f, 1.f) * 255)); };
	char text[7];
	std::snprintf(text, sizeof text, "%02X%02X%02X", byte(color.r), byte(color.g), byte(color.b));
	return text;
}

std::string GetRichTextColor(const Color& color)
{
	return "<color=#" + ToHex(color) + ">";
}

Color FromHsv(float hue, float saturation, float value)
{
	// At hue 0, red has the place 5 and keeps the full value; green and blue, at 3 and 1, lose the
	// share of the saturation.
	const auto channel = [&](float shift) {
		const float place = std::fmod(hue * 6 + shift, 6.f);
		return value * (1 - saturation * std::clamp(std::min(place, 4 - place), 0.f, 1.f));
	};
	return {channel(5), channel(3), channel(1)};
}

Gradient::Gradient(const std::vector<Color>& colors)
{
	// Three colours get 0, 0.5 and 1. A single one gets 0, which avoids a division by zero.
	for (const Color& color : colors)
		stops.push_back({colors.size() > 1 ? float(stops.size()) / float(colors.size() - 1) : 0, color});
}

Color Gradient::At(float position) const
{
	const auto after = std::ranges::find_if(stops, [&](const Stop& stop) { return stop.position >= position; });
	if (stops.empty())
		return {};
	if (after == stops.begin() || after == stops.end())
		return after == stops.end() ? stops.back().color : stops.front().color;
	const Stop& before = *std::prev(after);
	// The stop before lies below the position and the one after doesn't, so the divisor is above
	// zero.
	const float part = (position - before.position) / (after->position - before.position);
	const auto mix = [part](float from, float to) { return from + (to - from) * part; };
	const Color& from = before.color;
	const Color& to = after->color;
	return {mix(from.r, to.r), mix(from.g, to.g), mix(from.b, to.b), mix(from.a, to.a)};
}
