/*
 * Plays the moment in which the story hands the player a thing. The display command looks the item
 * up, waits until the current character is hidden and then lets the panel animate in. When the
 * panel has faded out again it sends ShowItemCompleted, upon which the second command lets the
 * story go on. An unknown item skips all this.
 */
#include "story/choices/show_item.h"

#include "core/made_at_start.h"
#include "story/scene/story_menus.h"
#include "story/scene/story_scene.h"
#include "ui/effects/settings_animation.h"

static const Window_Class<Panel_Show_Item, Mediator_Show_Item_Panel> panelClass;
static const Made_At_Start<Command_Display_Show_Item_Panel> showItem;
static const Made_At_Start<Command_Continue_Story_After_Item_Is_Shown> itemIsShown;

void Panel_Show_Item::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("fadeIn", fadeIn);
	parts("fadeOut", fadeOut);
	parts("buttonIn", buttonIn);
	parts("buttonOut", buttonOut);
	parts("contentBackground", contentBackground);
	parts("content", content);
	parts("fullscreenContent", fullscreenContent);
	parts("itemBackground", itemBackground);
	parts("button", button);
	parts.Call("FadeOut", [this] { FadeOut(); });
}

void Panel_Show_Item::ResetToFadeOutPosition() const
{
	GetNode().SetAlpha(0);
	contentBackground.SetAnchoredPosition(fadeOut.AnchoredPosition());
	contentBackground.SetScale(0);
	button.SetAnchoredPosition(buttonOut.AnchoredPosition());
	button.SetActive(false);
}

void Panel_Show_Item::ShowItem(const Asset_Show_Item& asset)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const double seconds = settings.checkItemAnimDuration;
	ResetToFadeOutPosition();
	const Image& picture = asset.fullscreen ? fullscreenContent : content;
	picture.SetPicture(asset.sprite);
	content.SetActive(!asset.fullscreen);
	fullscreenContent.SetActive(asset.fullscreen);
	fullscreenContent.SetAnchoredPosition(asset.fullscreenPosition);
	itemBackground.SetActive(!asset.fullscreen);
	// Active only now, when the pose is reset and the picture set, so nothing of the previous item
	// shows.
	GetNode().SetActive(true);

	Sequence appearing(GetNode());
	appearing.Append(MoveTo(contentBackground, fadeIn.AnchoredPosition(), seconds))
		.Join(FadeTo(GetNode(), 1, seconds))
		.Join(ScaleTo(contentBackground, 1, seconds).SetEase(Ease::out_back));
	// isShown turns true only at the end of the sequence, so a tap during the fade-in does
	// nothing. A fullscreen item gets no button.
	appearing.OnComplete([this, hasButton = !asset.fullscreen, seconds] {
		isShown = true;
		button.SetActive(hasButton);
		MoveTo(button, buttonIn.AnchoredPosition(), seconds).SetEase(Ease::out_back);
	});
}

void Panel_Show_Item::FadeOut()
{
	// Checks and clears the flag in one step: a second tap during the fade-out returns here, and
	// ShowItemCompleted is sent once per showing.
	if (!std::exchange(isShown, false))
		return;
	const Settings_Animation& settings = Settings_Animation::Shared();
	const double seconds = settings.checkItemAnimDuration;
	Sequence leaving(GetNode());
	// After a fullscreen item the button is inactive, and the sequence starts with the wait.
	if (button.IsActive())
		leaving.Append(MoveTo(button, buttonOut.AnchoredPosition(), seconds).SetEase(Ease::in_back));
	leaving.AppendWait(settings.checkItemFadeOutDelay)
		.Append(MoveTo(contentBackground, fadeOut.AnchoredPosition(), settings.notificationFadeDuration))
		.Join(FadeTo(GetNode(), 0, seconds))
		.Join(ScaleTo(contentBackground, 0, seconds).SetEase(Ease::in_back));
	leaving.OnComplete([this] {
		GetNode().SetActive(false);
		Facade::GetInstance().SendNotification(ShowItemCompleted);
	});
}

void Command_Display_Show_Item_Panel::Execute(const VO_Show_Item_Cmd_Data& data)
{
	const auto* items = Find<Proxy_Loaded_Chapter_Items>(facade);
	// A chapter without an item list and a list without this name end alike: with an empty record,
	// which takes the error branch.
	const Asset_Show_Item item = items ? items->GetItemAssetWithName(data.itemName) : Asset_Show_Item();
	if (!item)
	{
		Logger_Orvane::LogError("The chapter has no item " + data.itemName);
		return Continue();
	}
	Get<Mediator_UI_Story>(facade).uiStory->HideCurrentCharacterIfPresent([&facade = facade, item] {
		// Show moves the panel to the front, so the menu and the hint have to be raised after it
		// to stay on top.
		Get<Mediator_Show_Item_Panel>(facade).Show(item);
		if (const auto* menu = Find<Mediator_Story_Top_Menu_Panel>(facade))
			menu->PutOnTop();
		if (const auto* hint = Find<Mediator_Tap_To_Continue_Panel>(facade))
			hint->PutOnTop();
	});
}

void Command_Continue_Story_After_Item_Is_Shown::Execute()
{
	ContinueStory(facade);
}
