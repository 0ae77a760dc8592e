/*
 * Binds the parts of the small views for rewards, prices and currencies, and fills those that have
 * a Show method. Reward pictures all come through RewardPicture, so a reward's name has to match a
 * picture's name. The counters build on one another: each Parts calls that of its base class
 * first, and OnCountFinish adds its own movement to the sparkle.
 */
#include "ui/widgets/reward_widgets.h"

#include "platform/scene/tween.h"
#include "platform/scene/view.h"

namespace
{
const Component_Class<Reward_Tile> tile;
const Component_Class<Reward_Row> row;
const Component_Class<Holder_Reward_UI> holder;
const Component_Class<Price_Button> priceButton;
const Component_Class<Currency_Chip> chip;
const Component_Class<Counter_Top_Menu> counter;
const Component_Class<Counter_Side_Icon> sideCounter;

Picture RewardPicture(std::string_view reward)
{
	// The reward "key" loads "rewards/key".
	return LoadPicture("rewards/" + std::string(reward));
}
}

void Reward_Tile::Parts(View_Parts& parts)
{
	parts("icon", icon);
	parts("amount", amount);
	parts("current", current);
	parts("taken", taken);
}

void Reward_Tile::Show(std::string_view reward, std::string_view howMany) const
{
	icon.SetPicture(RewardPicture(reward));
	amount.SetText(howMany);
}

void Reward_Row::Parts(View_Parts& parts)
{
	parts("icon", icon);
	parts("text", text);
	parts("amount", amount);
}

void Reward_Row::Show(std::string_view reward, std::string_view name, std::string_view howMany) const
{
	icon.Show(RewardPicture(reward));
	text.SetText(name);
	amount.SetText(howMany);
}

void Holder_Reward_UI::Parts(View_Parts& parts)
{
	parts("icon", diamondImage);
	parts("amount", rewardText);
}

void Holder_Reward_UI::Show(std::string_view reward, std::string_view howMany) const
{
	diamondImage.SetPicture(RewardPicture(reward));
	rewardText.SetText(howMany);
}

void Price_Button::Parts(View_Parts& parts)
{
	// The button is on the component's own node, so the view doesn't name it as a part.
	button = GetNode().Get<Button>();
	parts("price", price);
	parts("oldPrice", oldPrice);
}

void Currency_Chip::Parts(View_Parts& parts)
{
	button = GetNode().Get<Button>();
	parts("icon", icon);
	parts("amount", amount);
}

void Counter_Top_Menu::Parts(View_Parts& parts)
{
	Currency_Chip::Parts(parts);
	parts("particles", particles);
}

void Counter_Side_Icon::Parts(View_Parts& parts)
{
	Counter_Top_Menu::Parts(parts);
	parts("self", self);
	parts("anchorIn", anchorIn);
	parts("anchorOut", anchorOut);
}

void Counter_Side_Icon::OnCountFinish()
{
	Counter_Top_Menu::OnCountFinish();
	// An earlier exit may still be waiting or moving, and would carry the icon away too soon.
	KillTweens(self);
	self.SetAnchoredPosition(anchorIn.AnchoredPosition());
	self.SetAlpha(1);
	// Stays for 2 seconds, then moves out in 0.3 and turns invisible, 2.3 seconds after the count
	// ended.
	MoveTo(self, anchorOut.AnchoredPosition(), 0.3).Delay(2).OnComplete([this] { self.SetAlpha(0); });
}
