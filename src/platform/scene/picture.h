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

// A loaded picture. Copies are handles to the same one, which lives as long as any of them.
class Picture
{
public:
	// The borders that keep their size when the picture is stretched (nine slices), in pixels.
	struct Borders
	{
		float left = 0;
		float bottom = 0;
		float right = 0;
		float top = 0;

		bool operator==(const Borders&) const = default;
	};

	Picture() = default;
	// Reads the content of a picture file. Returns an empty picture when it isn't one.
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
	// Decodes a Packed_Picture on another thread, so that it appears as soon as it is shown. Call this shortly before:
	// the decoded pixels are dropped again when nothing is painted for a few seconds.
	Task<> MakeReady() const;

	// For the engine layer.
	explicit Picture(QImage pixels, std::string_view name = {});
	QImage Pixels() const;
	// Whether the picture can be painted now. If not, and the item is visible, the picture is decoded on another thread
	// and the item is updated afterwards.
	bool IsReadyFor(QQuickItem& item) const;
	// A number that no other picture ever has; 0 for an empty picture.
	std::uint64_t Number() const;

protected:
	friend Picture LoadPicture(std::string_view name);
	struct Data;
	bool IsReady() const;
	static Task<> Unpack(std::shared_ptr<Data> data);
	std::shared_ptr<Data> data;
};

// A picture that takes no memory for its pixels until it is shown. For pictures held in large numbers, such as covers.
class Packed_Picture : public Picture
{
public:
	Packed_Picture() = default;
	// The function returns the content of a picture file and may be called on any thread. The picture is empty when the
	// content isn't one.
	using Read_Content = std::function<std::string()>;
	explicit Packed_Picture(Read_Content readContent, std::string_view name = {});
};

// Makes several pictures ready at once.
Task<> MakeReady(const std::vector<Picture>& pictures);

// Loads a picture of the program by its path below resources/pictures, without the extension. If there is none, logs an
// error and returns an empty picture.
Picture LoadPicture(std::string_view name);
bool HasPicture(std::string_view name);
