/*
 * Brings what the player wears, has seen and has bought in line with the chapter being opened. The
 * helpers are templates over the kind of asset, so all four kinds go through the same steps. They
 * compare three sources: the manifest with everything that exists, the loaded looks with what this
 * chapter offers, and the player's saved data. InitializeLooks needs all three to be in the
 * facade.
 */
#include "story/scene/looks.h"

#include "books/premium_content.h"

namespace
{
template <typename Asset>
const Proxy_Current_Chapter_Looks_Manifest<Asset>& ManifestOf(const Facade& facade)
{
	return Get<Proxy_Current_Chapter_Looks_Manifest<Asset>>(facade);
}

template <typename Asset>
std::string DefaultId(const Facade& facade)
{
	const auto& look = Get<Proxy_Loaded_Looks<Asset>>(facade).defaultLook;
	// Without a default look the answer is empty_look for a necklace or a bag, which may be
	// missing, and an empty id for an outfit or a haircut.
	return look ? Culture().ToLower(look->id()) : may_be_empty<Asset> ? empty_look : "";
}

// True for a look of a later chapter, which the player can have when he reads an earlier one again.
template <typename Asset>
bool ComesLater(std::string_view id, const Facade& facade)
{
	// An id that the manifest doesn't list is not a later one. An old id that is still to be
	// renamed therefore stays on.
	return ManifestOf<Asset>(facade).TryGetMapping(id) && !Get<Proxy_Loaded_Looks<Asset>>(facade).Find(id);
}

template <typename Asset>
void TakeOffIfLater(VO_Player_Overall_Data::Look worn, const Facade& facade)
{
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	if (ComesLater<Asset>(player.playerData().*worn, facade))
		player.TakeOff(worn);
}

template <typename Asset>
void RenameBought(Proxy_Premium_Content_Save_Data::List list, const Facade& facade)
{
	for (const Mapping_Replace_Id& id : ManifestOf<Asset>(facade).manifest.replaceIdMappings)
		Get<Proxy_Premium_Content_Save_Data>(facade).RenameBought(list, id.oldValue, id.newValue);
}

std::vector<std::string> StarterPack(const Facade& facade)
{
	std::vector<std::string> ids;
	for (const Mapping_Common_Set& mapping : ManifestOf<Asset_Player_Outfit>(facade).manifest.mappings)
		if (mapping.isInStarterPack)
			ids.push_back(Culture().ToLower(mapping.id));
	return ids;
}
}

void ShowHairBack(const Image& layer, const Asset_Player_Haircut& haircut, const Picture_Place& place)
{
	ShowLayer(layer, haircut.backSprite, place);
	// With a picture the color goes back to Color(), so that the backColor of the haircut before
	// doesn't stay on the layer.
	layer.SetColor(haircut.backSprite ? Color() : haircut.backColor);
	// The layer has to be visible without a picture too, since it then shows the plain color.
	layer.SetActive(true);
}

Look<Asset_Full_Player> Proxy_Loaded_Player_Phenotypes::GetPhenotype(std::string_view id) const
{
	for (const auto& phenotype : phenotypes)
		if (EqualsIgnoreCase(phenotype->id(), id))
			return phenotype;
	Logger_Orvane::LogError(Format("Phenotype with id of {0} not found", id));
	return nullptr;
}

std::vector<Look<Asset_Player_Outfit>> GetSeenOutfits(const Facade& facade)
{
	std::vector<std::string> ids = Get<Proxy_Player_Overall_Data>(facade).GetSeenOutfitIds();
	// Done before GetFromIds, which would log an error for each of these and put the default
	// outfit in its place.
	std::erase_if(ids, [&facade](const std::string& id) { return ComesLater<Asset_Player_Outfit>(id, facade); });
	auto seen = Get<Proxy_Loaded_Player_Outfits>(facade).GetFromIds(ids);
	std::erase_if(seen, [&facade](const auto& outfit) {
		const auto* mapping = ManifestOf<Asset_Player_Outfit>(facade).TryGetMapping(outfit->id());
		// Special outfits can't be put on again by choice.
		return !mapping || mapping->isSpecial;
	});
	return seen;
}

std::string GetOutfitAtChapterEnd(const Facade& facade)
{
	const auto* worn = ManifestOf<Asset_Player_Outfit>(facade).TryGetMapping(
		Get<Proxy_Player_Overall_Data>(facade).playerData().outfit);
	// A special outfit, or one that the manifest doesn't list, gives way to the default.
	return worn && !worn->isSpecial ? Culture().ToLower(worn->id) : DefaultId<Asset_Player_Outfit>(facade);
}

void InitializePremiumContent(Facade& facade)
{
	using Content = VO_Premium_Content_Save_Data;
	// The purchases have to be there before their ids can be renamed.
	Get<Proxy_Premium_Content_Save_Data>(facade).InitializeForBook(
		Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId());
	RenameBought<Asset_Player_Outfit>(&Content::boughtPremiumOutfits, facade);
	RenameBought<Asset_Player_Haircut>(&Content::boughtPremiumHaircuts, facade);
	RenameBought<Asset_Player_Decorate>(&Content::boughtPremiumDecorates, facade);
	RenameBought<Asset_Player_Bag>(&Content::boughtPremiumBags, facade);
}

void InitializeLooks(Facade& facade)
{
	// The defaults come first, because DefaultId reads them below.
	Get<Proxy_Current_Chapter_Outfits_Manifest>(facade).InitializeDefault();
	Get<Proxy_Current_Chapter_Haircuts_Manifest>(facade).InitializeDefault();
	Get<Proxy_Current_Chapter_Decorates_Manifest>(facade).InitializeDefault();
	Get<Proxy_Current_Chapter_Bags_Manifest>(facade).InitializeDefault();

	using Data = VO_Player_Overall_Data;
	// Later looks are taken off before the check for empty slots, so that a slot freed here gets
	// its default at once.
	TakeOffIfLater<Asset_Player_Outfit>(&Data::outfit, facade);
	TakeOffIfLater<Asset_Player_Haircut>(&Data::haircut, facade);
	TakeOffIfLater<Asset_Player_Decorate>(&Data::decorate, facade);
	TakeOffIfLater<Asset_Player_Bag>(&Data::bag, facade);
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	if (player.playerData().outfit.empty())
		player.SetOutfit(DefaultId<Asset_Player_Outfit>(facade));
	if (player.playerData().haircut.empty())
		player.SetHaircut(DefaultId<Asset_Player_Haircut>(facade));
	if (player.playerData().decorate.empty())
		player.SetDecorate(DefaultId<Asset_Player_Decorate>(facade));
	if (player.playerData().bag.empty())
		player.SetBag(DefaultId<Asset_Player_Bag>(facade));

	player.AddSeenOutfitIds(StarterPack(facade));
	player.ReplaceOutfitsId(ManifestOf<Asset_Player_Outfit>(facade).manifest.replaceIdMappings);
	player.ReplaceHaircutsId(ManifestOf<Asset_Player_Haircut>(facade).manifest.replaceIdMappings);
	player.ReplaceDecoratesId(ManifestOf<Asset_Player_Decorate>(facade).manifest.replaceIdMappings);
	player.ReplaceBagsId(ManifestOf<Asset_Player_Bag>(facade).manifest.replaceIdMappings);
	// Comes last, so that whoever is notified here finds the finished state.
	player.NotifyPlayerDataChanged();
}
