/*
 * Fades and slides an item as its toggle changes. Created stores the item's resting height and
 * puts it into the hidden state if the toggle starts off; SetToggleStyle then animates between
 * these two states.
 */
#include "ui/widgets/toggle_select_style.h"

#include "platform/scene/tween.h"
#include "platform/scene/view.h"

namespace
{
const Component_Class<ToggleSelectStyle> registered;

constexpr float way = 76;
}

void ToggleSelectStyle::Parts(View_Parts& parts)
{
	parts("selectedShowItem", selectedShowItem);
	parts.Value("animTime", animTime);
}

void ToggleSelectStyle::Created()
{
	toggle = Toggle(GetNode());
	toggle.OnChange([this](bool isOn) { SetToggleStyle(isOn); });
	// Read before the item is moved below, because both ends of the slide are measured from this
	// height.
	shownY = selectedShowItem.AnchoredPosition().y;
	if (toggle.IsOn())
		return;
	selectedShowItem.SetActive(false);
	selectedShowItem.SetAlpha(0);
	selectedShowItem.SetAnchoredPosition({selectedShowItem.AnchoredPosition().x, shownY + way});
}

void ToggleSelectStyle::SetToggleStyle(bool isOn)
{
	animBool = false;
	toggle.SetInteractable(false);
	KillTweens(selectedShowItem);
	// Needed in both directions: an item that slides out must stay active until the tween is
	// complete.
	selectedShowItem.SetActive(true);
	FadeTo(selectedShowItem, isOn ? 1 : 0, animTime);
	MoveYTo(selectedShowItem, isOn ? shownY : shownY + way, animTime).OnComplete([this, isOn] {
		animBool = true;
		toggle.SetInteractable(true);
		selectedShowItem.SetActive(isOn);
	});
}
