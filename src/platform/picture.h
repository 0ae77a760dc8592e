#pragma once

#include "platform/geometry.h"

#include <memory>
#include <string>
#include <string_view>

class QImage;

// A picture as it was loaded. Copies are handles to the same one; it lives as long as somebody holds it.
class Picture
{
public:
	// What keeps its size when the picture grows (nine slices), in pixels.
	struct Borders
	{
		float left = 0;
		float bottom = 0;
		float right = 0;
		float top = 0;

		bool operator==(const Borders&) const = default;
	};

	Picture() = default;
	// Reads the content of a picture file; none when it isn't one.
	static Picture Read(std::string_view content, std::string_view name = {});
	// The colours of one picture with the brightness of another as its alpha; without the other it is opaque.
	static Picture Join(const Picture& colors, const Picture& alpha);

	explicit operator bool() const { return data != nullptr; }
	bool operator==(const Picture&) const = default;

	std::string Name() const;
	void SetName(std::string_view name) const;
	// In pixels.
	Vec2 Size() const;
	// In units of the canvas.
	Vec2 NativeSize() const { return Size() * (100 / PixelsPerUnit()); }
	// Pixels for 100 units of the canvas; 100 until set.
	float PixelsPerUnit() const;
	void SetPixelsPerUnit(float pixels) const;
	Borders GetBorders() const;
	void SetBorders(const Borders& borders) const;

	// For the engine layer.
	explicit Picture(QImage pixels, std::string_view name = {});
	const QImage& Pixels() const;

private:
	friend Picture LoadPicture(std::string_view name);
	struct Data;
	std::shared_ptr<Data> data;
};

// A picture of the program, by its path below resources/pictures without the extension; none when there isn't one.
Picture LoadPicture(std::string_view name);
