#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <functional>

// What the mascot can wear: a picture that lies on her, and a small one for its button.
class Item_Soft_Start_Mascot_Dressup : public Component
{
public:
	void Parts(View_Parts& parts) override;

	std::string id;
	std::string preview;
};
using Mascot_Item = Ref<Item_Soft_Start_Mascot_Dressup>;

// The hostess of the game. New players dress her.
class Mascot_UI_Soft_Start : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Without an id she wears what she had on at first.
	void SetShirt(std::string_view id) const { Wear(id, shirts, defaultOutfitShirt); }
	void SetPants(std::string_view id) const { Wear(id, pants, defaultOutfitPants); }
	// True when the player has chosen both a shirt and pants.
	bool IsDressed() const { return !defaultOutfitShirt.IsActive() && !defaultOutfitPants.IsActive(); }
	// None when she has no such thing.
	Mascot_Item GetItem(std::string_view id) const;

	// She stands before the player from head to foot, or comes close to speak.
	void Stand(bool isFar);

	std::vector<Mascot_Item> shirts;
	std::vector<Mascot_Item> pants;

private:
	static void Wear(std::string_view id, const std::vector<Mascot_Item>& items, const Node& plain);

	Node defaultOutfitShirt;
	Node defaultOutfitPants;
	Node closePlace;
	Node farPlace;
};

// A thing to put on her.
class Button_UI_Soft_Start_Dressup : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	std::function<void()> onButtonPressed;

	void SetItem(const Mascot_Item& item) const;
	void SetSelected(bool selected) const;

private:
	Node selectedBackground;
	Node deselectedBackground;
	Image itemPreviewParent;
};

// The player dresses the mascot in a shirt and pants.
class Dressup_UI_Soft_Start : public Component
{
public:
	static const std::vector<std::string> DefaultShirtIds;
	static const std::vector<std::string> DefaultPantsIds;

	void Parts(View_Parts& parts) override;

	std::function<void()> onDressupCompleted;
	std::function<void(const std::string&)> onShirtSelected;
	std::function<void(const std::string&)> onPantsSelected;

	// If the mascot lacks any of these items, or there are too few, the default ones are offered instead.
	void StartDressup(const std::vector<std::string>& shirtIds, const std::vector<std::string>& pantsIds,
		const std::string& selectedShirt, const std::string& selectedPants);
	void FinishDressup();

	Ref<Mascot_UI_Soft_Start> mascot;

private:
	using Buttons = std::vector<Ref<Button_UI_Soft_Start_Dressup>>;
	using Choose = std::function<void(const std::string&)>;
	void Offer(
		const Buttons& buttons, const std::vector<std::string>& ids, const std::string& selected, const Choose& choose);

	Node dressupUI;
	Buttons shirtButtons;
	Buttons pantsButtons;
	Button confirmButton;
};
