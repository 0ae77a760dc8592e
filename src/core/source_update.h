#pragma once

#include "platform/scene/scene.h"

#include <functional>

// Calls back in every frame, for code that has no component of its own.
class Source_Update : public Component
{
public:
	std::function<void()> onUpdate;

	void Update() override
	{
		if (onUpdate)
			onUpdate();
	}
};
