#pragma once

#include "platform/net/bundle.h"
#include "platform/scene/scene.h"

#include <functional>
#include <string>
#include <string_view>

// Drawn figures that move: people, animated covers, boxes that open. A figure is a Lottie file; its markers name its
// animations, and those called "still" say where nothing moves, so that nothing is painted. In a view:
//   Figure { figure: "shop/piggy_bank"; animation: "idle" }

// A figure as it was loaded. Copies are handles to the same one; it lives as long as somebody holds it.
class Figure_Data
{
public:
	Figure_Data() = default;
	// Reads the content of a Lottie file; none when it isn't one.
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

// A figure of the program, by the name that content/creatures gives it; none when there isn't one.
Figure_Data LoadFigure(std::string_view name);

class Figure : public Node
{
public:
	Figure() = default;
	explicit Figure(const Node& node);

	// Other data begin with the animation that the view names.
	Figure_Data GetData() const;
	void SetData(const Figure_Data& data) const;

	// At once, in place of all others. One that the figure lacks changes nothing and gives false.
	bool Play(std::string_view animation, bool isLooping) const;
	// After those that are there; a looping one ends its round first.
	bool Queue(std::string_view animation, bool isLooping) const;
	// Ends all animations. The figure stands as it is drawn.
	void Reset() const;
	// 1 until set; 0 freezes it.
	void SetSpeed(float factor) const;

	// With the name of the animation, for a looping one at the end of each round.
	void OnCompleted(std::function<void(const std::string&)> listener) const;
	void RemoveListeners() const;
};
