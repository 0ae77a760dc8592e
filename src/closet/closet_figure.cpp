/*
 * Draws the character from head to foot and the icons in the row of the closet. A Closet_Look
 * joins a body with a thing for each of the closet_kinds, and Dress spreads it over the image
 * layers of the figure. An icon shows either a thing or a body with a haircut, and its face
 * follows the toggle. Worn, With, Parts and Dress share the index of closet_kinds, so a change in
 * the order of the kinds has to be repeated in Parts.
 */
#include "closet/closet_figure.h"

#include "platform/scene/tween.h"
#include "platform/scene/view.h"

static const Component_Class<Template_Fullbody_Closet> figureClass;
static const Component_Class<Back_Linked_Hair> linkedHairClass;
static const Component_Class<Haircuts> haircutsClass;
static const Component_Class<Template_Toggle_Icon_Closet> iconClass;

namespace
{
void ClearLayers(auto&& layers)
{
	for (const Image& layer : layers)
		ShowLayer(layer, {}, {});
}
}

Closet_Look Closet_Look::Worn(const Facade& facade)
{
	// The phenotype stays null when no body is loaded, which Pictures and Dress both check.
	Closet_Look worn;
	const auto& bodies = Get<Proxy_Loaded_Player_Phenotypes>(facade);
	const std::string& id = Get<Proxy_Player_Overall_Data>(facade).playerData().phenotype;
	if (!id.empty())
		worn.phenotype = bodies.GetPhenotype(id);
	// The story shows the same one when the chapter no longer has hers.
	if (!worn.phenotype && !bodies.phenotypes.empty())
		worn.phenotype = bodies.phenotypes.front();
	for (std::size_t i = 0; i < worn.things.size(); ++i)
		worn.things[i] = closet_kinds[i]->Worn(facade);
	return worn;
}

Closet_Look Closet_Look::With(const Closet_Kind& kind, const Look<Player_Asset>& thing) const
{
	Closet_Look changed = *this;
	// The index is found by comparing addresses, so kind has to be one of the objects that
	// closet_kinds points to. For a copy the search would end behind the last kind, and the index
	// would lie outside things.
	changed.things[std::size_t(std::ranges::find(closet_kinds, &kind) - closet_kinds)] = thing;
	return changed;
}

// Compares the ids of things, because the empty look is a new object each time.
bool Closet_Look::operator==(const Closet_Look& other) const
{
	// A missing thing counts as an empty id, so two looks that both lack a bag agree on the bag.
	const auto id = [](const Look<Player_Asset>& thing) { return thing ? thing->id() : ""; };
	return phenotype == other.phenotype && std::ranges::equal(things, other.things, {}, id, id);
}

std::vector<Picture> Closet_Look::Pictures() const
{
	std::vector<Picture> pictures;
	// Both faces are listed because Dress may be called with either value of isHappy.
	if (phenotype)
		pictures = {phenotype->fullbodySprite, phenotype->GetSpriteForFacialExpression(Map_Facial_Expressions::Neutral),
			phenotype->GetSpriteForFacialExpression(Map_Facial_Expressions::happy)};
	for (const auto& thing : things)
		if (thing)
			pictures.insert(pictures.end(), {thing->fullbodySprite, thing->backSprite});
	return pictures;
}

void Template_Fullbody_Closet::Parts(View_Parts& parts)
{
	parts("body", body);
	parts("face", face);
	parts("hairBack", hairBack);
	// These places have to follow the order of closet_kinds, because Dress draws thing i of the
	// look on layer i.
	parts("outfit", things[0]);
	parts("hair", things[1]);
	parts("decor", things[2]);
	parts("bag", things[3]);
}

void Template_Fullbody_Closet::Dress(const Closet_Look& wanted, bool isHappy)
{
	look = wanted;
	if (const auto& phenotype = look.phenotype)
	{
		ShowLayer(body, phenotype->fullbodySprite, phenotype->fullbodyPosition);
		ShowLayer(face,
			phenotype->GetSpriteForFacialExpression(
				isHappy ? Map_Facial_Expressions::happy : Map_Facial_Expressions::Neutral),
			phenotype->fullbodyFacePosition);
	}
	// A null thing leaves its layer as it was. Wearing nothing is expressed by an empty look,
	// which is an object of its own and is drawn like other things.
	for (std::size_t i = 0; i < things.size(); ++i)
		if (const auto& thing = look.things[i])
		{
			ShowLayer(things[i], thing->fullbodySprite, thing->fullbodyPosition);
			// The cast relies on the place of closet_haircuts holding nothing but haircuts.
			// Whoever calls With has to pass a thing that belongs to the kind, or the cast is
			// undefined.
			if (closet_kinds[i] == &closet_haircuts)
				ShowHairBack(hairBack, static_cast<const Asset_Player_Haircut&>(*thing), thing->fullbodyBackPosition);
		}
}

void Template_Fullbody_Closet::Clear() const
{
	// The member look is kept, so GetLook still tells what to dress the figure in again.
	ClearLayers(std::array{body, face, hairBack});
	ClearLayers(things);
}

void Back_Linked_Hair::Parts(View_Parts& parts)
{
	parts.Value("hairBack", hairBack);
}

void Haircuts::Parts(View_Parts& parts)
{
	hairTypes = GetNode().Children();
	parts.Call("SetHair", [this](const std::string& name) { SetHair(name); });
}

void Haircuts::SetHair(std::string_view name) const
{
	// A part of the node's name is enough to match. With "hair_1" a node named "hair_10" is shown
	// too, and an empty name matches all nodes, so the names mustn't contain one another.
	for (const Node& hair : hairTypes)
		hair.SetActive(hair.Name().find(name) != std::string::npos);
}

void Template_Toggle_Icon_Closet::Parts(View_Parts& parts)
{
	parts("back", back);
	parts("body", body);
	parts("face", face);
	parts("hair", hair);
	parts("nothing", nothing);
	parts("selectedGroup", selectedGroup);
	parts("premiumItem", premiumItem);
	parts("goldItemSelection", goldItemSelection);
	parts("price", price);
}

void Template_Toggle_Icon_Closet::Created()
{
	toggle = Toggle(GetNode());
	toggle.OnChange([this](bool isOn) { OnToggleSelected(isOn); });
}

void Template_Toggle_Icon_Closet::Show(const Player_Asset& thing)
{
	toggleId = thing.id();
	// An icon can be used again for a thing after it showed a body. Without this reset,
	// OnToggleSelected would draw the old face over the thing.
	phenotype = nullptr;
	ShowLayer(back, thing.closetIconBackSprite, thing.closetBackPosition);
	ShowLayer(body, thing.closetIconSprite, thing.closetIconPosition);
	face.SetActive(false);
	hair.SetActive(false);
	nothing.SetActive(IsEmptyLook(thing.id()));
}

void Template_Toggle_Icon_Closet::Show(Look<Asset_Full_Player> shown, const Player_Asset& haircut)
{
	toggleId = shown->id();
	// shown is moved from here, so its id is read before and the lines below use phenotype.
	phenotype = std::move(shown);
	nothing.SetActive(false);
	ShowLayer(back, haircut.closetIconBackSprite, haircut.closetBackPosition);
	ShowLayer(hair, haircut.closetIconSprite, haircut.closetIconPosition);
	ShowLayer(body, phenotype->bodyClosetIconSprite, phenotype->bodyClosetIconPosition);
	ShowLayer(face, phenotype->neutralFaceClosetIconSprite, phenotype->neutralFaceClosetIconPosition);
}

void Template_Toggle_Icon_Closet::Clear() const
{
	ClearLayers(std::array{back, body, face, hair});
}

void Template_Toggle_Icon_Closet::RefreshToggle(bool isPremium, const Story_Price& cost) const
{
	// The golden ground depends on the thing, the mark on what is left to pay. A premium thing at
	// price 0 lies on gold without a mark.
	for (const Node& ground : premiumItem)
		ground.SetActive(isPremium);
	goldItemSelection.SetActive(isPremium && cost.discount == DiscountType::GoldenPass);
	price.SetActive(cost.price > 0);
}

void Template_Toggle_Icon_Closet::OnToggleSelected(bool isOn) const
{
	// A fade that is still running would otherwise work against the new one when the selection
	// changes quickly.
	KillTweens(selectedGroup);
	FadeTo(selectedGroup, isOn ? 1 : 0, 0.1).Unscaled();
	if (phenotype && isOn)
		ShowLayer(face, phenotype->happyFaceClosetIconSprite, phenotype->happyFaceClosetIconPosition);
	else if (phenotype)
		ShowLayer(face, phenotype->neutralFaceClosetIconSprite, phenotype->neutralFaceClosetIconPosition);
	// Switching off isn't reported, and onSelected may be unset.
	if (isOn && onSelected)
		onSelected();
}
