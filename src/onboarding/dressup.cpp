/*
 * Runs the scene in which the player dresses the mascot. StartDressup sends her to the far place,
 * fades the panel in and gives each button an item. A press reports the id through a callback,
 * puts the item on her and then looks at her to decide whether the confirm button works. What she
 * wears is thus the state that counts; FinishDressup brings her close again, fades the panel out
 * and reports the end.
 */
#include "onboarding/dressup.h"

#include "platform/scene/tween.h"

#include <algorithm>

namespace
{
const Component_Class<Item_Soft_Start_Mascot_Dressup> itemClass;
const Component_Class<Mascot_UI_Soft_Start> mascotClass;
const Component_Class<Button_UI_Soft_Start_Dressup> buttonClass;
const Component_Class<Dressup_UI_Soft_Start> dressupClass;

constexpr double fade_time = 0.5;
// To come close, or to step back.
constexpr double step_time = 0.6;

// An empty list passes, so StartDressup compares the sizes as well.
bool HasItems(const std::vector<std::string>& ids, const std::vector<Mascot_Item>& items)
{
	return std::ranges::all_of(ids, [&](const std::string& id) {
		return std::ranges::any_of(items, [&](const Mascot_Item& item) { return item->id == id; });
	});
}
}

const std::vector<std::string> Dressup_UI_Soft_Start::DefaultShirtIds = {"polo", "black_shirt"};
const std::vector<std::string> Dressup_UI_Soft_Start::DefaultPantsIds = {"jeans", "black_pants"};

void Item_Soft_Start_Mascot_Dressup::Parts(View_Parts& parts)
{
	parts.Value("item", id);
	parts.Value("preview", preview);
}

void Mascot_UI_Soft_Start::Parts(View_Parts& parts)
{
	parts("shirts", shirts);
	parts("pants", pants);
	parts("defaultOutfitShirt", defaultOutfitShirt);
	parts("defaultOutfitPants", defaultOutfitPants);
	parts.Value("closePlace", closePlace);
	parts.Value("farPlace", farPlace);
}

void Mascot_UI_Soft_Start::Stand(bool isFar)
{
	const Node& place = isFar ? farPlace : closePlace;
	// Place and scale take the same time, so she arrives at both together.
	TweenTo(GetNode(), &Node::WorldPosition, &Node::SetWorldPosition, place.WorldPosition(), step_time);
	ScaleTo(GetNode(), place.Scale(), step_time);
}

void Mascot_UI_Soft_Start::Wear(std::string_view id, const std::vector<Mascot_Item>& items, const Node& plain)
{
	// IsDressed relies on this: the plain piece is hidden as soon as there is an id. An id that no
	// item has would hide the plain piece and show nothing in its stead.
	plain.SetActive(id.empty());
	for (const Mascot_Item& item : items)
		item->GetNode().SetActive(item->id == id);
}

Mascot_Item Mascot_UI_Soft_Start::GetItem(std::string_view id) const
{
	// Shirts are searched first, so an id found in both lists gives the shirt.
	for (const auto* items : {&shirts, &pants})
		for (const Mascot_Item& item : *items)
			if (item->id == id)
				return item;
	return {};
}

void Button_UI_Soft_Start_Dressup::Parts(View_Parts& parts)
{
	parts("selectedBackground", selectedBackground);
	parts("deselectedBackground", deselectedBackground);
	parts("itemPreviewParent", itemPreviewParent);
}

void Button_UI_Soft_Start_Dressup::Created()
{
	Button(GetNode()).OnTap([this] {
		// Until Offer has given the button an item, there is nothing to call.
		if (onButtonPressed)
			onButtonPressed();
	});
}

void Button_UI_Soft_Start_Dressup::SetItem(const Mascot_Item& item) const
{
	itemPreviewParent.SetPicture(LoadPicture(item->preview));
}

void Button_UI_Soft_Start_Dressup::SetSelected(bool selected) const
{
	selectedBackground.SetActive(selected);
	deselectedBackground.SetActive(!selected);
}

void Dressup_UI_Soft_Start::Parts(View_Parts& parts)
{
	parts("mascot", mascot);
	parts("dressupUI", dressupUI);
	parts("shirtButtons", shirtButtons);
	parts("pantsButtons", pantsButtons);
	parts("confirmButton", confirmButton);
	parts.Call("FinishDressup", [this] { FinishDressup(); });
}

void Dressup_UI_Soft_Start::StartDressup(const std::vector<std::string>& shirtIds,
	const std::vector<std::string>& pantsIds, const std::string& selectedShirt, const std::string& selectedPants)
{
	mascot->Stand(true);
	dressupUI.SetActive(true);
	dressupUI.SetBlocksTouches(true);
	dressupUI.SetAlpha(0);
	FadeTo(dressupUI, 1, fade_time);
	// Has to come before the calls of Offer, which may press a button and so switch this on again.
	confirmButton.SetInteractable(false);
	// It is all or nothing: one unknown pants id, or one shirt id for two shirt buttons, brings
	// the default ids for both shirts and pants.
	const bool hasAll = HasItems(shirtIds, mascot->shirts) && HasItems(pantsIds, mascot->pants) &&
						shirtIds.size() >= shirtButtons.size() && pantsIds.size() >= pantsButtons.size();
	Offer(shirtButtons, hasAll ? shirtIds : DefaultShirtIds, selectedShirt, [this](const std::string& id) {
		onShirtSelected(id);
		mascot->SetShirt(id);
	});
	Offer(pantsButtons, hasAll ? pantsIds : DefaultPantsIds, selectedPants, [this](const std::string& id) {
		onPantsSelected(id);
		mascot->SetPants(id);
	});
}

void Dressup_UI_Soft_Start::Offer(
	const Buttons& buttons, const std::vector<std::string>& ids, const std::string& selected, const Choose& choose)
{
	// The shorter list sets the limit: with two buttons and three ids, the third id isn't offered.
	for (std::size_t i = 0; i < std::min(buttons.size(), ids.size()); ++i)
	{
		const auto& button = buttons[i];
		button->SetItem(mascot->GetItem(ids[i]));
		button->SetSelected(false);
		// The id, the buttons and the action are captured as copies, because the press comes long
		// after the arguments of this call may have gone.
		button->onButtonPressed = [this, buttons, button, id = ids[i], choose] {
			// Must go first, since IsDressed below looks at what she has on by now.
			choose(id);
			for (const auto& one : buttons)
				one->SetSelected(one == button);
			confirmButton.SetInteractable(mascot->IsDressed());
		};
		// An earlier choice is replayed as a real press, so the callbacks run for it too and have
		// to be set before StartDressup.
		if (ids[i] == selected)
			button->onButtonPressed();
	}
}

void Dressup_UI_Soft_Start::FinishDressup()
{
	// Keeps the panel from taking further taps during the fade.
	dressupUI.SetBlocksTouches(false);
	mascot->Stand(false);
	// The fade takes 0.5 seconds and her step 0.6, so she is still moving a little when the end is
	// reported.
	FadeTo(dressupUI, 0, fade_time).OnComplete([this] {
		dressupUI.SetActive(false);
		onDressupCompleted();
	});
}
