#pragma once

#include "platform/scene/particles.h"
#include "platform/scene/ui.h"

// What the types of the views consist of that show prices, rewards and what the player owns. A window names one of them
// as its part, and fills it through its class:
//   parts("gift", gift);
//   gift->Show("key", "×3");

// Something that the player gets, in a row or grid of its like.
class Reward_Tile : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// The reward is a drawing of resources/pictures/rewards.
	void Show(std::string_view reward, std::string_view amount) const;

	Image icon;
	Text amount;
	// Seen on the one that counts now, and on one that the player has already. They change the look of the tile.
	Node current;
	Node taken;
};

// The same as a line with its name.
class Reward_Row : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(std::string_view reward, std::string_view name, std::string_view amount) const;

	Image icon;
	Text text;
	Text amount;
};

// The same wherever a reward is seen before the player gets it, as in a Reward_Band: it can fly from there.
class Holder_Reward_UI : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(std::string_view reward, std::string_view amount) const;

	Image diamondImage;
	Text rewardText;
};

// A button that says what it costs. An empty old price takes no room.
class Price_Button : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Button button;
	Text price;
	Text oldPrice;
};

// How much the player has of something.
class Currency_Chip : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Button button;
	Image icon;
	Text amount;
};

// The same over a window, where it stands in for the one in the bar. It sparkles when it has counted to the end.
class Counter_Top_Menu : public Currency_Chip
{
public:
	void Parts(View_Parts& parts) override;
	virtual void OnCountFinish() { particles.Play(); }

	Particles particles;
};

// For what the bar has no counter for: it stands at the edge of the screen, and leaves when it has counted.
class Counter_Side_Icon : public Counter_Top_Menu
{
public:
	void Parts(View_Parts& parts) override;
	void OnCountFinish() override;

private:
	Node self;
	Node anchorIn;
	Node anchorOut;
};
