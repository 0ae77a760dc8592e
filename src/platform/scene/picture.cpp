#include "platform/scene/picture.h"

#include "platform/app/async.h"
#include "platform/app/errors.h"
#include "platform/app/frame.h"
#include "platform/qt/program_files.h"
#include "platform/services/crash_report.h"

#include <QBuffer>
#include <QCache>
#include <QImageReader>
#include <QPainter>
#include <QPointer>
#include <QQuickItem>

#include <atomic>
#include <malloc.h>
#include <map>

namespace
{
constexpr auto format = QImage::Format_ARGB32_Premultiplied;

std::atomic<std::uint64_t> count = 0;

// A cache of the decoded pixels of recently painted packed pictures, by picture number. It holds more than a screen
// full of covers.
QCache<std::uint64_t, QImage> unpacked(64 << 20);
double lastPainting = 0;

QImage Unpack(std::string_view content)
{
	QImage pixels = QImage::fromData(QByteArrayView(content.data(), qsizetype(content.size())));
	// Opaque pixels are the same in both formats.
	if (pixels.format() == QImage::Format_RGB32)
		pixels.reinterpretAsFormat(format);
	return std::move(pixels).convertToFormat(format);
}

// A picture that can't be read any more stays empty.
QImage ReadAndUnpack(const Packed_Picture::Read_Content& readContent)
{
	QImage pixels;
	Guarded([&] { pixels = Unpack(readContent()); });
	return pixels;
}

const Program_Files& PictureFiles()
{
	static const Program_Files files = ProgramFiles(":/pictures/");
	return files;
}

void Keep(std::uint64_t number, const QImage& pixels)
{
	lastPainting = RealTime();
	unpacked.insert(number, new QImage(pixels), std::min(pixels.sizeInBytes(), unpacked.maxCost()));
}
}

struct Picture::Data
{
	const std::uint64_t number = ++count;
	std::string name;
	QSize size;
	// Either the pixels, or a function that reads a packed picture.
	QImage pixels;
	Packed_Picture::Read_Content readContent;
	// Whether it is decoded at the moment of painting, not on another thread beforehand.
	bool isAtHand = false;
	Task<> unpacking;
	float pixelsPerUnit = 100;
	Borders borders;
};

Picture::Picture(QImage pixels, std::string_view name)
{
	if (pixels.isNull())
		return;
	data = std::make_shared<Data>();
	data->pixels = std::move(pixels).convertToFormat(format);
	data->size = data->pixels.size();
	data->name = name;
}

Packed_Picture::Packed_Picture(Read_Content readContent, std::string_view name)
{
	const std::string content = readContent();
	QBuffer file;
	file.setData(content.data(), qsizetype(content.size()));
	const QSize size = QImageReader(&file).size();
	if (size.isEmpty())
		return;
	data = std::make_shared<Data>();
	data->readContent = std::move(readContent);
	data->size = size;
	data->name = name;
}

// Pictures on the screen stay there: they don't need these pixels any more.
void StepPictures()
{
	constexpr double long_enough_for_the_next_scene = 3;
	if (unpacked.isEmpty() || RealTime() - lastPainting < long_enough_for_the_next_scene)
		return;
	unpacked.clear();
	// Returns the freed memory to the system. By itself, malloc would keep it.
	malloc_trim(0);
}

Picture Picture::Read(std::string_view content, std::string_view name)
{
	return Picture(::Unpack(content), name);
}

Picture Picture::Join(const Picture& colors, const Picture& alpha)
{
	if (!colors)
		return {};
	QImage joined = colors.Pixels().convertToFormat(QImage::Format_RGB32);
	if (alpha)
	{
		QImage mask(joined.size(), QImage::Format_Grayscale8);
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

Vec2 Picture::Size() const
{
	return data ? Vec2{float(data->size.width()), float(data->size.height())} : Vec2();
}

float Picture::PixelsPerUnit() const
{
	return data ? data->pixelsPerUnit : 100;
}

void Picture::SetPixelsPerUnit(float pixels) const
{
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

QImage Picture::Pixels() const
{
	if (!data || !data->readContent)
		return data ? data->pixels : QImage();
	lastPainting = RealTime();
	if (!unpacked.contains(data->number))
		Keep(data->number, ReadAndUnpack(data->readContent));
	return *unpacked.object(data->number);
}

// While frames move the clocks, as in tests, pictures are decoded when they are painted: the frame would wait for
// another thread anyway.
bool Picture::IsReady() const
{
	return !data || !data->readContent || data->isAtHand || unpacked.contains(data->number) || ClocksAreMovedByFrames();
}

Task<> Picture::MakeReady() const
{
	if (IsReady())
		return {};
	if (data->unpacking.IsDone())
		data->unpacking = Unpack(data);
	return data->unpacking;
}

Task<> MakeReady(const std::vector<Picture>& pictures)
{
	std::vector<Any_Task> unpacking;
	for (const Picture& picture : pictures)
		unpacking.push_back(picture.MakeReady());
	return All(std::move(unpacking));
}

bool Picture::IsReadyFor(QQuickItem& item) const
{
	if (IsReady())
		return true;
	if (item.isVisible())
		Forget([](Task<> unpacking, QPointer<QQuickItem> waiting) -> Task<> {
			co_await unpacking;
			if (waiting)
				waiting->update();
		}(MakeReady(), &item));
	return false;
}

Task<> Picture::Unpack(std::shared_ptr<Data> data)
{
	Keep(data->number, co_await RunOnWorker([readContent = data->readContent] { return ReadAndUnpack(readContent); }));
}

std::uint64_t Picture::Number() const
{
	return data ? data->number : 0;
}

bool HasPicture(std::string_view name)
{
	return PictureFiles().contains(name);
}

Picture LoadPicture(std::string_view name)
{
	const Program_Files& files = PictureFiles();
	static std::map<std::string, std::weak_ptr<Picture::Data>, std::less<>> loaded;
	const auto file = files.find(name);
	if (file == files.end())
	{
		if (!name.empty())
			EngineError("there is no picture " + std::string(name));
		return {};
	}
	auto& shared = loaded[file->first];
	Picture picture;
	picture.data = shared.lock();
	if (!picture)
	{
		picture = Packed_Picture([name = file->first] { return *ReadProgramFile(PictureFiles(), name); }, name);
		picture.data->isAtHand = true;
	}
	shared = picture.data;
	return picture;
}
