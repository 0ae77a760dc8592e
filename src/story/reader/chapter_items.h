#pragma once

#include "core/facade.h"
#include "core/lists/name_lookups.h"
#include "platform/net/bundle.h"

// A thing of the story that the player is shown, or that he chooses: a gift, a letter, a dress.
struct Asset_Show_Item : Asset_Record
{
	Packed_Picture sprite;
	// It fills the screen instead of lying on a card.
	bool fullscreen = false;
	Vec2 fullscreenPosition;

	static void Fields(auto&& field, auto& record)
	{
		field("sprite", record.sprite);
		field("fullscreen", record.fullscreen);
		field("fullscreenPosition", record.fullscreenPosition);
	}
};

// The items of the chapter that is played.
class Proxy_Loaded_Chapter_Items : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Chapter_Items";
	Proxy_Loaded_Chapter_Items(std::vector<Asset_Show_Item> items, Facade& facade)
		: Proxy(Name, facade), items(std::move(items))
	{}

	// Ignores case; none when the chapter lacks it.
	Asset_Show_Item GetItemAssetWithName(std::string_view name) const { return GetWithName(items, name); }

private:
	const std::vector<Asset_Show_Item> items;
};
