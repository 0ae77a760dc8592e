#pragma once

#include "core/facade.h"

// The one bar of the loading screens. Each phase of loading says what it is going to load and how far the bar will be
// when all of that is there; the phase's part of the bar is shared out evenly.
class Proxy_Loading_Progress_Tracker : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loading_Progress_Tracker";
	// The progress of the bar, from 0 to 1. The first one moves the bar there, the second one sets it at once.
	static constexpr Topic<float> ChangeLoadingProgress{"ChangeLoadingProgress"};
	static constexpr Topic<float> ChangeLoadingProgressImmediately{"ChangeLoadingProgressImmediately"};

	explicit Proxy_Loading_Progress_Tracker(Facade& facade) : Proxy(Name, facade) {}

	void StartLoadingTracking(float newMaxProgress, const std::vector<std::string>& ids);
	// An id that isn't tracked is ignored.
	void SetLoadingProgress(std::string_view id, float loadingProgress);
	void CompleteLoading(std::string_view id) { SetLoadingProgress(id, 1); }
	void FinishLoading();
	void Reset() { items.clear(); }

	float GetMaxLoadingProgress() const;
	float GetCurrentLoadingProgress() const;

private:
	struct Item
	{
		std::string id;
		float max = 0;
		float current = 0;
	};

	Item* Find(std::string_view id);

	std::vector<Item> items;
};
