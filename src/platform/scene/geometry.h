#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Points, sizes, rectangles and colours. Y grows upwards.

struct Vec2
{
	float x = 0;
	float y = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("x", record.x);
		field("y", record.y);
	}
	bool operator==(const Vec2&) const = default;
	Vec2 operator+(Vec2 other) const { return {x + other.x, y + other.y}; }
	Vec2 operator-(Vec2 other) const { return {x - other.x, y - other.y}; }
	Vec2 operator*(Vec2 other) const { return {x * other.x, y * other.y}; }
	Vec2 operator*(float factor) const { return {x * factor, y * factor}; }
	Vec2 operator-() const { return {-x, -y}; }
};

// Equal but for rounding.
bool Approximately(float left, float right);
inline bool Approximately(Vec2 left, Vec2 right)
{
	return Approximately(left.x, right.x) && Approximately(left.y, right.y);
}

// Position is the corner at the bottom left.
struct Rect
{
	Vec2 position;
	Vec2 size;

	bool operator==(const Rect&) const = default;
	bool Contains(Vec2 point) const
	{
		const Vec2 inside = point - position;
		return inside.x >= 0 && inside.y >= 0 && inside.x < size.x && inside.y < size.y;
	}
};

// Each channel runs from 0 to 1.
struct Color
{
	float r = 1;
	float g = 1;
	float b = 1;
	float a = 1;

	static void Fields(auto&& field, auto& record)
	{
		field("r", record.r);
		field("g", record.g);
		field("b", record.b);
		field("a", record.a);
	}
	bool operator==(const Color&) const = default;
	Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
};

// Reads "#" with 3, 4, 6 or 8 hexadecimal digits; anything else gives none.
std::optional<Color> ParseColor(std::string_view text);
// The six digits of a colour, without "#" and alpha.
std::string ToHex(const Color& color);
// The markup tag that colours the text after it, up to "</color>".
std::string GetRichTextColor(const Color& color);
// The hue runs once through the rainbow from 0 to 1.
Color FromHsv(float hue, float saturation, float value);

// Colours from the top to the bottom of something.
struct Gradient
{
	struct Stop
	{
		// From 0 at the top to 1 at the bottom, in rising order.
		float position = 0;
		Color color;

		bool operator==(const Stop&) const = default;
	};
	std::vector<Stop> stops;

	Gradient() = default;
	// At equal distances.
	explicit Gradient(const std::vector<Color>& colors);

	bool operator==(const Gradient&) const = default;
	explicit operator bool() const { return !stops.empty(); }
	Color At(float position) const;
};
