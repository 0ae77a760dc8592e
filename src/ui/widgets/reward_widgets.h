#pragma once

#include "platform/scene/particles.h"
#include "platform/scene/ui.h"

// The classes of the view types that show prices, rewards and what the player owns. A window names one of these types
// as its part, and fills it through its class:
//   parts("gift", gift);
//   gift->Show("key", "×3");

// A reward in a row or grid of rewards.
class Reward_Tile : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// The reward is a drawing of resources/pictures/rewards.
	void Show(std::string_view reward, std::string_view amount) const;

	Image icon;
	Text amount;
	// Shown on the current reward, and on one that the player already has. They change the look of the tile.
	Node current;
	Node taken;
};

// A reward as a line with its name.
class Reward_Row : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(std::string_view reward, std::string_view name, std::string_view amount) const;

	Image icon;
	Text text;
	Text amount;
};

// A reward that the player sees before he gets it, as in a Reward_Band. The reward animation can start from here.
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

// A Currency_Chip over a window, in place of the top menu's own. It sparkles when it has counted to the end.
class Counter_Top_Menu : public Currency_Chip
{
public:
	void Parts(View_Parts& parts) override;
	virtual void OnCountFinish() { particles.Play(); }

	Particles particles;
};

// For currencies without a counter in the top menu. It stands at the edge of the screen and leaves after counting.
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
