#pragma once

#include "platform/scene.h"

#include <functional>
#include <string>

// The handles to what the player sees and touches in a window.

class Text : public Node
{
public:
	std::string GetText() const;
	void SetText(std::string_view text);
	Color GetColor() const;
	void SetColor(const Color& color);
};

class Image : public Node
{
public:
	Color GetColor() const;
	void SetColor(const Color& color);
	float Fill() const;
	void SetFill(float fill);
};

class Button : public Node
{
public:
	void OnTap(std::function<void()> listener);
	void RemoveListeners();
};
