#pragma once

#include "core/facade.h"

// The one bar of the loading screens. Each phase of loading says what it is going to load and how far the bar will be
// when all of that is there; the phase's part of the bar is shared out evenly.
class Proxy_Loading_Progress_Tracker : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loading_Progress_Tracker";
	// How far the bar is, from 0 to 1. It moves there, or it is there at once.
	static constexpr Topic<float> ChangeLoadingProgress{"ChangeLoadingProgress"};
	static constexpr Topic<float> ChangeLoadingProgressImmediately{"ChangeLoadingProgressImmediately"};

	explicit Proxy_Loading_Progress_Tracker(Facade& facade) : Proxy(Name, facade) {}

	void StartLoadingTracking(float newMaxProgress, const std::vector<std::string>& ids);
	// What no phase has named is ignored.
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
