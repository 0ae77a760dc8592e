#pragma once

#include "closet/closet_kinds.h"
#include "story/choices/story_prices.h"

// What the closet shows: the character from head to foot, and each look in the row.

// A body, and a thing of each of the closet_kinds.
struct Closet_Look
{
	Look<Asset_Full_Player> phenotype;
	std::array<Look<Player_Asset>, std::size(closet_kinds)> things;

	// What the player's character wears in the story now.
	static Closet_Look Worn(const Facade& facade);
	Closet_Look With(const Closet_Kind& kind, const Look<Player_Asset>& thing) const;
	bool operator==(const Closet_Look& other) const;
	// The pictures that have to be unpacked to show this look.
	std::vector<Picture> Pictures() const;
};

class Template_Fullbody_Closet : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// isHappy makes the character smile, as for premium things.
	void Dress(const Closet_Look& wanted, bool isHappy);
	const Closet_Look& GetLook() const { return look; }
	// Releases the pictures until Dress is called again.
	void Clear() const;

private:
	Image body;
	Image face;
	Image hairBack;
	std::array<Image, std::size(closet_kinds)> things;
	Closet_Look look;
};

// Hair in front of the face, whose other part lies behind the body: both come and go together.
class Back_Linked_Hair : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override { hairBack.SetActive(true); }
	void Disabled() override { hairBack.SetActive(false); }

private:
	Node hairBack;
};

// Pictures of hair that a view contains itself, named after the haircuts. Only one of them is shown.
class Haircuts : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void SetHair(std::string_view name) const;

private:
	std::vector<Node> hairTypes;
};

// The icon of one of the looks to choose from.
class Template_Toggle_Icon_Closet : public Component
{
public:
	std::string toggleId;
	Toggle toggle;
	std::function<void()> onSelected;

	void Parts(View_Parts& parts) override;
	void Created() override;

	void Show(const Player_Asset& thing);
	// Shows a body, with the hair that the character wears.
	void Show(Look<Asset_Full_Player> body, const Player_Asset& haircut);
	void Clear() const;
	// Premium things lie on gold, and with a golden pass the selected one has a golden frame. A mark shows that a thing
	// costs something.
	void RefreshToggle(bool isPremium, const Story_Price& cost) const;

private:
	void OnToggleSelected(bool isOn) const;

	Image back;
	Image body;
	Image face;
	Image hair;
	Node nothing;
	Node selectedGroup;
	// The golden background, and the frame while the icon is selected.
	std::vector<Node> premiumItem;
	Node goldItemSelection;
	Node price;
	// Set only while bodies are offered.
	Look<Asset_Full_Player> phenotype;
};
