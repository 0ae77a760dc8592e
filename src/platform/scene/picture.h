#pragma once

#include "platform/app/task.h"
#include "platform/scene/geometry.h"

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

class QImage;
class QQuickItem;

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
	// In pixels.
	Vec2 Size() const;
	// In units of the canvas.
	Vec2 NativeSize() const { return Size() * (100 / PixelsPerUnit()); }
	// Pixels for 100 units of the canvas; 100 until set.
	float PixelsPerUnit() const;
	void SetPixelsPerUnit(float pixels) const;
	Borders GetBorders() const;
	void SetBorders(const Borders& borders) const;
	// For one that has to be unpacked: does it beside the game, so that it is there as soon as it is shown. When
	// nothing is painted for some seconds, it is packed again: this is for the last moments before.
	Task<> MakeReady() const;

	// For the engine layer.
	explicit Picture(QImage pixels, std::string_view name = {});
	QImage Pixels() const;
	// Whether the pixels are at hand. For an item that is shown they are unpacked beside the game otherwise, and the
	// item is updated then.
	bool IsReadyFor(QQuickItem& item) const;
	// Different for all pictures that were ever made.
	std::uint64_t Number() const;

protected:
	friend Picture LoadPicture(std::string_view name);
	struct Data;
	bool IsReady() const;
	static Task<> Unpack(std::shared_ptr<Data> data);
	std::shared_ptr<Data> data;
};

// A picture of which many are held and few are shown, such as a cover. It takes no memory until it is shown.
class Packed_Picture : public Picture
{
public:
	Packed_Picture() = default;
	// The function gives the content of a picture file, on any thread. None when it isn't one.
	using Read_Content = std::function<std::string()>;
	explicit Packed_Picture(Read_Content readContent, std::string_view name = {});
};

// All at once.
Task<> MakeReady(const std::vector<Picture>& pictures);

// A picture of the program, by its path below resources/pictures without the extension. One that isn't there is an
// error in the log, and stays empty.
Picture LoadPicture(std::string_view name);
bool HasPicture(std::string_view name);
