#pragma once

#include "platform/scene/scene.h"

namespace Orvane::Util
{
// The base of components of which the start scene has one: the first one is the instance, and a second one destroys its
// own object.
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
