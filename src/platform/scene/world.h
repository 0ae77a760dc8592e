#pragma once

#include "platform/scene/picture.h"
#include "platform/scene/scene.h"

// The story's world: pictures that lie behind the interface, seen by one camera. Its units are its own, and the camera
// decides how large they appear. In a view:
//   World { Sprite { picture: "story/harbour" } Camera { objectName: "storyCamera"; orthographicSize: 5 } }

// A picture of the world in its natural size: its pixels divided by its pixels per unit.
class Sprite : public Node
{
public:
	Sprite() = default;
	explicit Sprite(const Node& node);

	Picture GetPicture() const;
	void SetPicture(const Picture& picture) const;
	// Multiplies the picture: white shows it as it is, black is a shadow.
	Color GetColor() const;
	void SetColor(const Color& color) const;
};

// The camera is placed and rotated like any other object.
class Camera : public Node
{
public:
	Camera() = default;
	explicit Camera(const Node& node);

	// Half of the height that it sees, in units of the world.
	float OrthographicSize() const;
	void SetOrthographicSize(float size) const;

	// Where a point of the world is seen, in canvas units from the bottom left.
	Vec2 ToScreen(Vec2 worldPoint) const;
};
