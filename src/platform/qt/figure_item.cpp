/*
 * Plays the animations of figures, which rlottie renders. Play and Queue fill a list, Step moves
 * through it with time, and ShowFrame chooses the frame to draw. A figure without pictures is then
 * repainted directly; one with pictures is rendered on a worker, and the finished image waits in
 * arrived until Paint takes it. The count in beginnings grows with each Play or Reset, so that an
 * image ordered before is recognised as outdated.
 */
#include "platform/qt/figure_item.h"

#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/app/frame.h"
#include "platform/qt/canvas_image.h"
#include "platform/qt/program_files.h"
#include "platform/scene/touch.h"

#include <rlottie.h>

#include <algorithm>
#include <cmath>
#include <iterator>
#include <map>
#include <mutex>

namespace
{
const View_Type<Figure_Item> registered("Figure");

// How long figures that are made of pictures cross-fade from one animation to the next.
constexpr double passing_seconds = 0.3;

std::vector<Figure_Item*>& Figures()
{
	static std::vector<Figure_Item*> figures;
	return figures;
}

Figure_Item* ItemOf(const Figure& figure)
{
	// The cast is unchecked: the constructor of Figure has tested the type, and callers must first
	// test that the figure isn't empty.
	return static_cast<Figure_Item*>(figure.GetItem());
}
}

struct Figure_Data::Data
{
	std::string name;
	std::unique_ptr<rlottie::Animation> file;
	rlottie::MarkerList markers;
	// The parts in which nothing moves: their first frame, and the frame after their last one.
	std::map<int, int> stills;
	Vec2 size;
	bool hasPictures = false;
	mutable std::mutex isRendering;

	// The first frame of an animation and the frame after its last one. An empty name means the whole file if it has no
	// named animations.
	std::optional<std::pair<int, int>> Find(std::string_view animation) const
	{
		if (animation.empty() && markers.empty())
			return std::pair(0, int(file->totalFrame()));
		for (const auto& [name, from, to] : markers)
			if (name == animation)
				return std::pair(from, to);
		return std::nullopt;
	}
	// The first frame that looks the same as this one.
	int DrawnFrame(int frame) const
	{
		// With a still part from 10 to 20, frame 15 gives 10, while 20 stays 20. ShowFrame thus
		// sees no change within a still part and orders no painting.
		const auto after = stills.upper_bound(frame);
		return after != stills.begin() && frame < std::prev(after)->second ? std::prev(after)->first : frame;
	}
};

Figure_Data Figure_Data::Read(std::string content, std::string_view name)
{
	// Has to be looked up before the content is moved into rlottie.
	const bool hasPictures = content.find("data:image") != content.npos;
	auto file = rlottie::Animation::loadFromData(std::move(content), "", "", false);
	if (!file || file->totalFrame() == 0)
		return {};
	const auto data = std::make_shared<Data>();
	data->name = name;
	// Markers called "still" are kept apart, so Find doesn't return them, and a file that has no
	// others counts as one without named animations.
	for (const auto& marker : file->markers())
		if (const auto& [animation, from, to] = marker; animation == "still")
			data->stills.emplace(from, to);
		else
			data->markers.push_back(marker);
	std::size_t width = 0, height = 0;
	file->size(width, height);
	data->size = {float(width), float(height)};
	data->hasPictures = hasPictures;
	data->file = std::move(file);
	Figure_Data figure;
	figure.data = data;
	return figure;
}

std::string Figure_Data::Name() const
{
	return data ? data->name : std::string();
}

Vec2 Figure_Data::Size() const
{
	return data ? data->size : Vec2();
}

bool Figure_Data::HasAnimation(std::string_view name) const
{
	return data && data->Find(name);
}

Figure_Data LoadFigure(std::string_view name)
{
	static const Program_Files files = ProgramFiles(":/figures/");
	// Weak pointers let figures share one file while any of them holds it, and let it go
	// afterwards. A file that can't be read leaves an empty entry and is tried again at the next
	// call.
	static std::map<std::string, std::weak_ptr<const Figure_Data::Data>, std::less<>> loaded;
	const auto file = files.find(name);
	if (file == files.end())
		return {};
	auto& shared = loaded[file->first];
	Figure_Data figure;
	figure.data = shared.lock();
	if (!figure)
		figure = Figure_Data::Read(ReadProgramFile(files, name).value_or(""), name);
	shared = figure.data;
	return figure;
}

// A listener may change or destroy any figure.
void StepFigures(const Item* top)
{
	// Goes through a copy, since listeners may change the list. Destroyed figures become null in
	// it, and new ones wait for the next step.
	for (const QPointer<Figure_Item>& figure : QList<QPointer<Figure_Item>>(Figures().begin(), Figures().end()))
		if (figure && figure->isVisible() && Item::IsBelow(figure, top))
			figure->Step(FrameTime());
}

Figure_Item::Figure_Item(QQuickItem* parent) : Masked_Item(parent)
{
	Figures().push_back(this);
}

Figure_Item::~Figure_Item()
{
	std::erase(Figures(), this);
}

void Figure_Item::SetData(const Figure_Data& data)
{
	figure = data;
	// Drops the images of the former data, including one that a worker is still rendering.
	Begin();
	FitContent();
	emit restyled();
}

void Figure_Item::SetAnimation(const QString& name)
{
	animation = name;
	// Play can cross-fade from what is shown. If the data isn't there yet, the name is only
	// remembered, and SetData begins the animation later.
	if (figure.HasAnimation(name.toStdString()))
		Play(name.toStdString(), true);
	else
		Begin();
	emit restyled();
}

void Figure_Item::Begin()
{
	Reset();
	Queue(animation.toStdString(), true);
}

void Figure_Item::Play(std::string_view name, bool isLooping)
{
	// Once lastPainted is set there is also data, because SetData clears it; so the data may be
	// read after this test.
	if (!lastPainted || !figure.data->hasPictures)
	{
		Reset();
	}
	else
	{
		// The old image stays on the screen while the new animation is rendered. With hasBegun
		// false, the first image that arrives fades in.
		animations.clear();
		arrived = {};
		++beginnings;
		hasBegun = false;
	}
	Queue(name, isLooping);
}

void Figure_Item::Reset()
{
	animations.clear();
	lastPainted.reset();
	arrived = {};
	++beginnings;
	hasBegun = true;
	FadeLastImage(1);
	// ShowFrame paints only when the frame changes, so an animation that begins at frame 0 depends
	// on the Repaint here.
	frame = 0;
	Repaint();
}

bool Figure_Item::Queue(std::string_view name, bool isLooping)
{
	const auto range = figure ? figure.data->Find(name) : std::nullopt;
	if (!range)
		return false;
	const auto [from, to] = *range;
	// At least one frame long, or a looping animation of length 0 would keep the loop in Step from
	// ending.
	animations.push_back({std::string(name), from, std::max(to - from, 1), isLooping});
	// It waits for its turn; a looping animation before it ends with its current round.
	if (animations.size() > 1)
		return true;
	played = 0;
	ShowFrame(from);
	return true;
}

bool Figure_Item::IsBetweenLoops() const
{
	// True during the first frame of each round, if nothing else is queued.
	return animations.size() == 1 && animations.front().isLooping && played < 1;
}

void Figure_Item::Step(double seconds)
{
	FadeLastImage(seconds / passing_seconds);
	// People are made of pictures, which take long to paint. They rest between two rounds when no player is there to
	// see them.
	if (animations.empty() || (figure.data->hasPictures && IsBetweenLoops() && !IsPlayerThere()))
		return;
	// Counted in frames: 0.05 seconds at 30 frames per second and speed 1 add 1.5.
	played += seconds * speed * figure.data->file->frameRate();
	std::vector<std::string> completed;
	while (!animations.empty() && played >= animations.front().length)
	{
		const Animation ended = animations.front();
		completed.push_back(ended.name);
		// The rest carries over, which keeps the rhythm: 11 played of a length of 10 leaves 1, the
		// second frame of the next round. After the last animation that doesn't loop, its final
		// frame stays: from 30 with length 10, frame 39.
		played -= ended.length;
		if (animations.size() > 1 || !ended.isLooping)
			animations.pop_front();
		if (animations.empty())
			ShowFrame(ended.from + ended.length - 1);
	}
	if (!animations.empty())
		ShowFrame(animations.front().from + int(played));
	// Called after the frame is set, so that this step doesn't overwrite an animation that a
	// listener starts.
	for (const std::string& name : completed)
		completionListeners.Call(name);
}

void Figure_Item::ShowFrame(int to)
{
	to = figure.data->DrawnFrame(to);
	if (std::exchange(frame, to) != to)
		PaintFrame();
}

void Figure_Item::PaintFrame()
{
	// Pictures take long to paint: the frame before stays until then.
	if (lastPainted && figure.data->hasPictures)
		Forget(PaintBesideTheGame());
	else
		Repaint();
}

Task<> Figure_Item::PaintBesideTheGame()
{
	// One rendering at a time for each figure. Frames that become due meanwhile only change the
	// frame number, and the newest is painted afterwards; slow painting skips frames instead of
	// piling up work.
	if (std::exchange(isPainting, true))
		co_return;
	// The figure may be destroyed or changed during the wait. The worker therefore gets copies and
	// a share of the data, and doesn't touch the item.
	const QPointer<Figure_Item> self = this;
	const int order = beginnings;
	const int painted = frame;
	const Painted_Area area = *lastPainted;
	const QImage image =
		co_await RunOnWorker([data = figure.data, painted, area] { return Render(*data, painted, area); });
	if (!self)
		co_return;
	// Cleared before PaintFrame below, which would otherwise return without rendering.
	isPainting = false;
	// Outdated if an animation was begun anew, or if Paint has since recorded another size,
	// resolution or mask.
	const bool isWanted = beginnings == order && lastPainted == area;
	if (isWanted)
	{
		if (!std::exchange(hasBegun, true))
			PassIntoNextImage();
		arrived = image;
		Repaint();
	}
	// Another frame has become due meanwhile, perhaps the last one.
	if (!isWanted || frame != painted)
		PaintFrame();
}

QSizeF Figure_Item::ContentSize()
{
	return figure ? QSizeF(figure.Size().x, figure.Size().y) : size();
}

QRectF Figure_Item::PaintedArea()
{
	return figure ? QRectF({}, size()) : QRectF();
}

QImage Figure_Item::Paint(const QRectF& area, qreal pixelsPerUnit)
{
	const Painted_Area wanted{area, size(), pixelsPerUnit, CurrentMask()};
	// The worker's image fits only if it was made for exactly this area, size, resolution and
	// mask. Otherwise the current frame is rendered here, while the caller waits.
	const bool isArrived = !arrived.isNull() && lastPainted == wanted;
	lastPainted = wanted;
	// Used once, because a later repaint may need another frame.
	const QImage image = std::exchange(arrived, {});
	return isArrived ? image : Render(*figure.data, frame, wanted);
}

QImage Figure_Item::Render(const Figure_Data::Data& data, int frame, const Painted_Area& to)
{
	// rlottie takes the nearest pixel of a picture: drawn twice as large and made smaller, it has smooth edges.
	const int finer = data.hasPictures ? 2 : 1;
	const QSize shown = (to.area.size() * to.pixelsPerUnit).toSize();
	const qreal scale = to.pixelsPerUnit * finer;
	QImage image(shown * finer, QImage::Format_ARGB32_Premultiplied);
	image.fill(Qt::transparent);
	rlottie::Surface surface(reinterpret_cast<std::uint32_t*>(image.bits()), std::size_t(image.width()),
		std::size_t(image.height()), std::size_t(image.bytesPerLine()));
	// The area begins outside the element because of its transparent border, so the corner is
	// positive, as the casts to unsigned need. One pixel of border at 2 pixels per unit is -0.5
	// units; drawn twice as fine, the scale is 4 and the corner lies at 2.
	const QPoint corner = (-to.area.topLeft() * scale).toPoint();
	const QSize whole = (to.whole * scale).toSize();
	surface.setDrawRegion(
		std::size_t(corner.x()), std::size_t(corner.y()), std::size_t(whole.width()), std::size_t(whole.height()));
	// Figures with the same file share one rlottie animation, which the worker and Paint may both
	// want to render.
	const std::lock_guard lock(data.isRendering);
	data.file->renderSync(std::size_t(frame), surface);
	if (finer > 1)
		image = image.scaled(shown, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
	Canvas_Image canvas(std::move(image), to.area, to.pixelsPerUnit);
	// Cut after the image has been made smaller, because the canvas counts in the final
	// resolution.
	to.mask.Cut(canvas, QRectF({}, to.whole));
	return canvas.Take();
}

// A node of another type gives an empty figure, on which the methods below do nothing or return an
// empty result.
Figure::Figure(const Node& node) : Node(qobject_cast<Figure_Item*>(node.GetItem())) {}

Figure_Data Figure::GetData() const
{
	return *this ? ItemOf(*this)->GetData() : Figure_Data();
}

void Figure::SetData(const Figure_Data& data) const
{
	if (*this)
		ItemOf(*this)->SetData(data);
}

bool Figure::Play(std::string_view animation, bool isLooping) const
{
	// Also false for an empty figure, so the item exists after this. An unknown name leaves the
	// current animation running.
	if (!GetData().HasAnimation(animation))
		return false;
	ItemOf(*this)->Play(animation, isLooping);
	return true;
}

bool Figure::Queue(std::string_view animation, bool isLooping) const
{
	return *this && ItemOf(*this)->Queue(animation, isLooping);
}

void Figure::Reset() const
{
	if (*this)
		ItemOf(*this)->Reset();
}

void Figure::SetSpeed(float factor) const
{
	if (*this)
		ItemOf(*this)->speed = factor;
}

void Figure::OnCompleted(std::function<void(const std::string&)> listener) const
{
	if (*this)
		ItemOf(*this)->completionListeners.Add(std::move(listener));
}

void Figure::RemoveListeners() const
{
	if (*this)
		ItemOf(*this)->completionListeners.Clear();
}
