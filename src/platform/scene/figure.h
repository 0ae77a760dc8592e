#pragma once

#include "platform/net/bundle.h"
#include "platform/scene/scene.h"

#include <functional>
#include <string>
#include <string_view>

// Animated drawings: people, animated covers, boxes that open. A figure is a Lottie file whose markers name its
// animations. Markers called "still" cover frames in which nothing moves, so that these aren't painted again. In a
// view:
//   Figure { figure: "shop/piggy_bank"; animation: "idle" }

// A loaded figure. Copies are handles to the same one, which lives as long as any of them.
class Figure_Data
{
public:
	Figure_Data() = default;
	// Reads the content of a Lottie file. Returns an empty handle when it isn't one.
	static Figure_Data Read(std::string content, std::string_view name = {});

	explicit operator bool() const { return data != nullptr; }
	bool operator==(const Figure_Data&) const = default;

	std::string Name() const;
	// In units of the canvas.
	Vec2 Size() const;
	bool HasAnimation(std::string_view name) const;

private:
	friend class Figure_Item;
	friend Figure_Data LoadFigure(std::string_view name);
	struct Data;
	std::shared_ptr<const Data> data;
};

template <>
struct Asset_Type<Figure_Data>
{
	static constexpr Asset_Kind kind = Asset_Kind::text;
	static Figure_Data Read(const Asset& asset) { return Figure_Data::Read(asset.Bytes(), asset.Name()); }
};

// Loads a figure of the program by its name in content/creatures. Returns an empty handle when there is none.
Figure_Data LoadFigure(std::string_view name);

class Figure : public Node
{
public:
	Figure() = default;
	explicit Figure(const Node& node);

	// SetData starts the animation that the view names.
	Figure_Data GetData() const;
	void SetData(const Figure_Data& data) const;

	// Plays an animation at once, in place of all others. Returns false and changes nothing when the figure lacks it.
	bool Play(std::string_view animation, bool isLooping) const;
	// Plays an animation after those that are playing or queued. Looping ones finish their round first.
	bool Queue(std::string_view animation, bool isLooping) const;
	// Ends all animations and shows the first frame of the file.
	void Reset() const;
	// 1 until set; 0 freezes it.
	void SetSpeed(float factor) const;

	// The listener gets the name of the animation that has ended. A looping one calls it at the end of each round.
	void OnCompleted(std::function<void(const std::string&)> listener) const;
	void RemoveListeners() const;
};
