/*
 * Keeps decoded pixels, name, scale and borders in one shared block, to which a Picture is only a
 * handle. New pictures pass through the constructor, which brings the pixels to one format and
 * leaves the handle empty when there are none. On an empty handle the getters answer with defaults
 * and the setters do nothing.
 */
#include "platform/picture.h"

#include "platform/qt/program_files.h"

#include <QImage>
#include <QPainter>

#include <map>

struct Picture::Data
{
	QImage pixels;
	std::string name;
	float pixelsPerUnit = 100;
	Borders borders;
};

Picture::Picture(QImage pixels, std::string_view name)
{
	if (pixels.isNull())
		return;
	data = std::make_shared<Data>();
	data->pixels = std::move(pixels).convertToFormat(QImage::Format_ARGB32_Premultiplied);
	data->name = name;
}

Picture Picture::Read(std::string_view content, std::string_view name)
{
	return Picture(QImage::fromData(QByteArrayView(content.data(), qsizetype(content.size()))), name);
}

Picture Picture::Join(const Picture& colors, const Picture& alpha)
{
	if (!colors)
		return {};
	// RGB32 drops the alpha that the colours had themselves, so the result is opaque unless a mask
	// follows.
	QImage joined = colors.Pixels().convertToFormat(QImage::Format_RGB32);
	if (alpha)
	{
		QImage mask(joined.size(), QImage::Format_Grayscale8);
		// Where the alpha picture is itself transparent, this black stays and the result is
		// transparent too.
		mask.fill(Qt::black);
		QPainter painter(&mask);
		painter.setRenderHint(QPainter::SmoothPixmapTransform);
		painter.drawImage(mask.rect(), alpha.Pixels());
		painter.end();
		joined.setAlphaChannel(mask);
	}
	Picture picture(std::move(joined), colors.Name());
	picture.SetPixelsPerUnit(colors.PixelsPerUnit());
	picture.SetBorders(colors.GetBorders());
	return picture;
}

std::string Picture::Name() const
{
	return data ? data->name : std::string();
}

// Const, because the handle stays the same: the new name shows in all copies.
void Picture::SetName(std::string_view name) const
{
	if (data)
		data->name = name;
}

Vec2 Picture::Size() const
{
	return data ? Vec2{float(data->pixels.width()), float(data->pixels.height())} : Vec2();
}

float Picture::PixelsPerUnit() const
{
	return data ? data->pixelsPerUnit : 100;
}

void Picture::SetPixelsPerUnit(float pixels) const
{
	// NativeSize divides by this value, so it must stay above 0.
	if (data && pixels > 0)
		data->pixelsPerUnit = pixels;
}

Picture::Borders Picture::GetBorders() const
{
	return data ? data->borders : Borders();
}

void Picture::SetBorders(const Borders& borders) const
{
	if (data)
		data->borders = borders;
}

const QImage& Picture::Pixels() const
{
	static const QImage none;
	return data ? data->pixels : none;
}

Picture LoadPicture(std::string_view name)
{
	static const Program_Files files = ProgramFiles(":/pictures/");
	// Weak, so that this list keeps no picture alive. While somebody holds one, further calls
	// share it; later it is decoded again.
	static std::map<std::string, std::weak_ptr<Picture::Data>, std::less<>> loaded;
	const auto file = files.find(name);
	if (file == files.end())
		return {};
	auto& shared = loaded[file->first];
	Picture picture;
	picture.data = shared.lock();
	if (!picture)
		picture = Picture(QImage(file->second), name);
	shared = picture.data;
	return picture;
}
