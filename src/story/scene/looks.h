#pragma once

#include "core/facade.h"
#include "core/lists/name_lookups.h"
#include "platform/net/bundle.h"
#include "story/choices/story_prices.h"
#include "story/reader/player_data.h"
#include "story/scene/characters.h"

// What the player's character can wear in a chapter. There are four kinds of things, which differ in their pictures
// and in a few names; each has its manifest, which says what exists and for which closet, and its records, which hold
// the pictures. Then there are the phenotypes, her bodies and faces.

// A thing to wear. Its id is the one that the chapter lists, in lower case.
struct Player_Asset : Asset_Record
{
	// The key of its description, made of the book's id, its number in the series, and the id.
	std::string describeKey;
	int priceTier = 1;

	Packed_Picture fullbodySprite;
	Picture_Place fullbodyPosition;
	Picture_Place dialoguePosition;
	Packed_Picture closetIconSprite;
	Picture_Place closetIconPosition;

	// The part that lies behind the body: only hair has one.
	Packed_Picture backSprite;
	Picture_Place fullbodyBackPosition;
	Picture_Place dialogueBackPosition;
	Packed_Picture closetIconBackSprite;
	Picture_Place closetBackPosition;

	const std::string& id() const { return name; }
	bool isPremium() const { return priceTier > 0; }

	static void Fields(auto&& field, auto& record)
	{
		field("describeKey", record.describeKey, not_stored);
		field("priceTier", record.priceTier);
		field("fullbodySprite", record.fullbodySprite);
		field("fullbodyPosition", record.fullbodyPosition);
		field("dialoguePosition", record.dialoguePosition);
		field("closetIconSprite", record.closetIconSprite);
		field("closetIconPosition", record.closetIconPosition);
		field("backSprite", record.backSprite);
		field("fullbodyBackPosition", record.fullbodyBackPosition);
		field("dialogueBackPosition", record.dialogueBackPosition);
		field("closetIconBackSprite", record.closetIconBackSprite);
		field("closetBackPosition", record.closetBackPosition);
	}
};

struct Asset_Player_Outfit : Player_Asset
{
	static constexpr ContentType content = ContentType::Outfit;
	static constexpr char kind[] = "Outfit";
	static constexpr char folder[] = "outfits";
	static constexpr char mappings[] = "outfitSetMappings";
	static constexpr char loadedName[] = "Proxy_Loaded_Player_Outfits";
	static constexpr char manifestName[] = "Proxy_Current_Chapter_Outfits_Manifest";
	static constexpr char describeKeyPattern[] = "#{0}1_{2}";

	Asset_Player_Outfit() { priceTier = 3; }

	// The portrait has a picture of its own.
	Packed_Picture dialogueSprite;
	// Something that lies on top of everything on the portrait.
	Packed_Picture specialOverlaySprite;
	Picture_Place specialOverlayDialoguePosition;

	static void Fields(auto&& field, auto& record)
	{
		Player_Asset::Fields(field, record);
		field("dialogueSprite", record.dialogueSprite);
		field("specialOverlaySprite", record.specialOverlaySprite);
		field("specialOverlayDialoguePosition", record.specialOverlayDialoguePosition);
	}
};

struct Asset_Player_Haircut : Player_Asset
{
	static constexpr ContentType content = ContentType::Hairstyle;
	static constexpr char kind[] = "Haircut";
	static constexpr char folder[] = "haircuts";
	static constexpr char mappings[] = "haircutSetMappings";
	static constexpr char loadedName[] = "Proxy_Loaded_Player_Haircuts";
	static constexpr char manifestName[] = "Proxy_Current_Chapter_Haircuts_Manifest";
	static constexpr char describeKeyPattern[] = "";

	// Used when there is no picture of the part behind the body.
	Color backColor{0, 0, 0, 0};

	static void Fields(auto&& field, auto& record)
	{
		Player_Asset::Fields(field, record);
		field("backColor", record.backColor);
	}
};

struct Asset_Player_Decorate : Player_Asset
{
	static constexpr ContentType content = ContentType::Decor;
	static constexpr char kind[] = "Decorate";
	static constexpr char folder[] = "decorates";
	static constexpr char mappings[] = "decorateSetMappings";
	static constexpr char loadedName[] = "Proxy_Loaded_Player_Decorates";
	static constexpr char manifestName[] = "Proxy_Current_Chapter_Decorates_Manifest";
	static constexpr char describeKeyPattern[] = "#{0}{1}_necklace_{2}";
};

struct Asset_Player_Bag : Player_Asset
{
	static constexpr ContentType content = ContentType::Bag;
	static constexpr char kind[] = "Bag";
	static constexpr char folder[] = "bags";
	static constexpr char mappings[] = "bagSetMappings";
	static constexpr char loadedName[] = "Proxy_Loaded_Player_Bags";
	static constexpr char manifestName[] = "Proxy_Current_Chapter_Bags_Manifest";
	static constexpr char describeKeyPattern[] = "#{0}{1}_bag_{2}";
};

// The id for wearing no necklace, or no bag. This choice always exists, is free and has no picture.
inline constexpr char empty_look[] = "default";
inline bool IsEmptyLook(std::string_view id)
{
	return EqualsIgnoreCase(id, empty_look);
}
template <typename Asset>
inline constexpr bool may_be_empty =
	std::same_as<Asset, Asset_Player_Decorate> || std::same_as<Asset, Asset_Player_Bag>;

// A thing in the manifest.
struct Mapping_Common_Set
{
	std::string id;
	std::string style;
	bool isInStarterPack = false;
	bool isDefault = false;
	// Only the story gives it.
	bool isSpecial = false;
	std::vector<std::string> belongsToSets;

	static void Fields(auto&& field, auto& mapping)
	{
		field("id", mapping.id);
		field("style", mapping.style);
		field("isInStarterPack", mapping.isInStarterPack);
		field("isDefault", mapping.isDefault);
		field("isSpecial", mapping.isSpecial);
		field("belongsToSets", mapping.belongsToSets);
	}
};

template <typename Asset>
struct Manifest_Player_Looks
{
	std::string bookId;
	std::vector<Mapping_Common_Set> mappings;
	std::vector<Mapping_Replace_Id> replaceIdMappings;

	static void Fields(auto&& field, auto& manifest)
	{
		field("bookId", manifest.bookId);
		field(Asset::mappings, manifest.mappings);
		field("replaceIdMappings", manifest.replaceIdMappings);
	}
};

// The manifest of the phenotypes of a book. Chapters list those that they need themselves.
struct Manifest_Player_Phenotypes
{
	std::vector<std::string> phenotypes;

	static void Fields(auto&& field, auto& manifest) { field("phenotypes", manifest.phenotypes); }
};

// Records are shared by all who show them. Null where there is none.
template <typename Asset>
using Look = std::shared_ptr<const Asset>;

// The things of one kind that the chapter has loaded, in its order.
template <typename Asset>
class Proxy_Loaded_Looks : public Proxy
{
public:
	static constexpr const char* Name = Asset::loadedName;
	Proxy_Loaded_Looks(std::vector<Look<Asset>> looks, Facade& facade) : Proxy(Name, facade), looks(std::move(looks)) {}

	const std::vector<Look<Asset>> looks;
	Look<Asset> defaultLook;

	// Ignores case. What isn't there is logged, and the default one is returned.
	Look<Asset> GetOrDefault(std::string_view id) const
	{
		if (const auto found = Find(id))
			return found;
		Logger_Orvane::LogError(Format("{0} with id of {1} not found", Asset::kind, id));
		return defaultLook;
	}
	Look<Asset> Find(std::string_view id) const
	{
		for (const auto& look : looks)
			if (EqualsIgnoreCase(look->id(), id))
				return look;
		if constexpr (may_be_empty<Asset>)
			if (IsEmptyLook(id))
				return Empty();
		return nullptr;
	}
	// Each once, in this order.
	std::vector<Look<Asset>> GetFromIds(const std::vector<std::string>& ids) const
	{
		std::vector<Look<Asset>> found;
		for (const std::string& id : ids)
			if (const auto look = GetOrDefault(id))
				AddIfNotPresent(found, look);
		return found;
	}
	static Look<Asset> Empty()
	{
		const auto nothing = std::make_shared<Asset>();
		nothing->name = empty_look;
		nothing->priceTier = 0;
		return nothing;
	}
};

// What exists of one kind, and for which closet.
template <typename Asset>
class Proxy_Current_Chapter_Looks_Manifest : public Proxy
{
public:
	static constexpr const char* Name = Asset::manifestName;
	Proxy_Current_Chapter_Looks_Manifest(Manifest_Player_Looks<Asset> manifest, Facade& facade)
		: Proxy(Name, facade), manifest(std::move(manifest))
	{}

	const Manifest_Player_Looks<Asset> manifest;
	// For outfits: the variable of the story in which the id of the next chosen outfit is saved.
	std::string saveNextChosenOutfitToInkVariable;

	// Finds the default one: the first that is marked, else the first that was loaded.
	void InitializeDefault()
	{
		auto& loaded = Get<Proxy_Loaded_Looks<Asset>>(facade);
		const auto marked = std::ranges::find_if(manifest.mappings, &Mapping_Common_Set::isDefault);
		if (marked != manifest.mappings.end())
			loaded.defaultLook = loaded.Find(marked->id);
		if (loaded.defaultLook || may_be_empty<Asset>)
			return;
		Logger_Orvane::LogError(Format(
			"No default {0} was found. Double check {1} manifest", Culture().ToLower(Asset::kind), Asset::folder));
		if (!loaded.looks.empty())
			loaded.defaultLook = loaded.looks.front();
	}

	const Mapping_Common_Set* TryGetMapping(std::string_view id) const
	{
		const auto found = std::ranges::find_if(
			manifest.mappings, [id](const Mapping_Common_Set& mapping) { return EqualsIgnoreCase(mapping.id, id); });
		return found == manifest.mappings.end() ? nullptr : &*found;
	}
	// The looks for a closet that the story opens. Special outfits are included, special looks of other kinds are not.
	std::vector<Look<Asset>> GetForSet(std::string_view setName) const
	{
		if constexpr (std::same_as<Asset, Asset_Player_Outfit>)
			return PickAsListed(
				[&](const Mapping_Common_Set& mapping) { return ContainsIgnoreCase(mapping.belongsToSets, setName); });
		else
			return Pick([&](const Mapping_Common_Set& mapping) {
				return !mapping.isSpecial && ContainsIgnoreCase(mapping.belongsToSets, setName);
			});
	}
	// Things go together by their style. Not everything has one.
	std::vector<Look<Asset>> GetForStyle(std::string_view style) const
	{
		return PickAsListed(
			[style](const Mapping_Common_Set& mapping) { return !style.empty() && mapping.style == style; });
	}
	std::map<std::string, std::vector<Look<Asset>>> GetDistinctStyles(const std::vector<std::string>& ids) const
	{
		std::map<std::string, std::vector<Look<Asset>>> styles;
		for (const auto& look : Get<Proxy_Loaded_Looks<Asset>>(facade).GetFromIds(ids))
			if (const auto* mapping = TryGetMapping(look->id()); mapping && !mapping->style.empty())
				styles[mapping->style].push_back(look);
		return styles;
	}
	// The looks for the player's own closet.
	std::vector<Look<Asset>> GetAll() const
	{
		return Pick([](const Mapping_Common_Set& mapping) { return !mapping.isSpecial; });
	}

private:
	// In the order of the manifest.
	std::vector<Look<Asset>> PickAsListed(auto&& wanted) const
	{
		std::vector<Look<Asset>> picked;
		for (const Mapping_Common_Set& mapping : manifest.mappings)
			if (const auto look = wanted(mapping) ? Get<Proxy_Loaded_Looks<Asset>>(facade).Find(mapping.id) : nullptr)
				picked.push_back(look);
		return picked;
	}
	// In the order of the chapter.
	std::vector<Look<Asset>> Pick(auto&& wanted) const
	{
		std::vector<Look<Asset>> picked;
		for (const auto& look : Get<Proxy_Loaded_Looks<Asset>>(facade).looks)
			if (const auto* mapping = TryGetMapping(look->id()); mapping && wanted(*mapping))
				picked.push_back(look);
		return picked;
	}
};

using Proxy_Loaded_Player_Outfits = Proxy_Loaded_Looks<Asset_Player_Outfit>;
using Proxy_Loaded_Player_Haircuts = Proxy_Loaded_Looks<Asset_Player_Haircut>;
using Proxy_Loaded_Player_Decorates = Proxy_Loaded_Looks<Asset_Player_Decorate>;
using Proxy_Loaded_Player_Bags = Proxy_Loaded_Looks<Asset_Player_Bag>;
using Proxy_Current_Chapter_Outfits_Manifest = Proxy_Current_Chapter_Looks_Manifest<Asset_Player_Outfit>;
using Proxy_Current_Chapter_Haircuts_Manifest = Proxy_Current_Chapter_Looks_Manifest<Asset_Player_Haircut>;
using Proxy_Current_Chapter_Decorates_Manifest = Proxy_Current_Chapter_Looks_Manifest<Asset_Player_Decorate>;
using Proxy_Current_Chapter_Bags_Manifest = Proxy_Current_Chapter_Looks_Manifest<Asset_Player_Bag>;

// Shows the part of the hair that lies behind the body: its picture, or else a plain shape in backColor.
void ShowHairBack(const Image& layer, const Asset_Player_Haircut& haircut, const Picture_Place& place);

// A body and its faces.
struct Asset_Full_Player : Asset_Common_Character
{
	Packed_Picture fullbodySprite;
	Picture_Place fullbodyPosition;
	Picture_Place fullbodyFacePosition;
	Packed_Picture bodyClosetIconSprite;
	Picture_Place bodyClosetIconPosition;
	Packed_Picture neutralFaceClosetIconSprite;
	Picture_Place neutralFaceClosetIconPosition;
	Packed_Picture happyFaceClosetIconSprite;
	Picture_Place happyFaceClosetIconPosition;

	const std::string& id() const { return name; }

	static void Fields(auto&& field, auto& record)
	{
		Asset_Common_Character::Fields(field, record);
		field("fullbodySprite", record.fullbodySprite);
		field("fullbodyPosition", record.fullbodyPosition);
		field("fullbodyFacePosition", record.fullbodyFacePosition);
		field("bodyClosetIconSprite", record.bodyClosetIconSprite);
		field("bodyClosetIconPosition", record.bodyClosetIconPosition);
		field("neutralFaceClosetIconSprite", record.neutralFaceClosetIconSprite);
		field("neutralFaceClosetIconPosition", record.neutralFaceClosetIconPosition);
		field("happyFaceClosetIconSprite", record.happyFaceClosetIconSprite);
		field("happyFaceClosetIconPosition", record.happyFaceClosetIconPosition);
	}
};

class Proxy_Loaded_Player_Phenotypes : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Loaded_Player_Phenotypes";
	Proxy_Loaded_Player_Phenotypes(std::vector<Look<Asset_Full_Player>> phenotypes, Facade& facade)
		: Proxy(Name, facade), phenotypes(std::move(phenotypes))
	{}

	const std::vector<Look<Asset_Full_Player>> phenotypes;

	// Null, and an error in the log, when the chapter lacks it.
	Look<Asset_Full_Player> GetPhenotype(std::string_view id) const;
};

// The outfits that the player has seen so far and can put on again.
std::vector<Look<Asset_Player_Outfit>> GetSeenOutfits(const Facade& facade);
// The outfit that is remembered when the chapter ends: never a special one.
std::string GetOutfitAtChapterEnd(const Facade& facade);
// Loads what the player has bought in the book of this chapter, and updates ids that have been renamed since.
void InitializePremiumContent(Facade& facade);
// Prepares the defaults, gives the character what she lacks, and renames what has a new id.
void InitializeLooks(Facade& facade);
