#pragma once

#include "platform/scene/scene.h"

namespace Orvane::Util
{
// The base of components that exist only once in the start scene: the first one becomes the instance, and a second one
// destroys its own node.
//   class NakamaSessionApi : public Orvane::Util::MonoSingleton<NakamaSessionApi>
template <typename T>
class MonoSingleton : public Component
{
public:
	static const Ref<T>& Instance() { return instance; }

	void Created() override
	{
		if (instance)
			GetNode().Destroy();
		else
			instance = Ref<T>(static_cast<T*>(this));
	}

private:
	static inline Ref<T> instance;
};
}
