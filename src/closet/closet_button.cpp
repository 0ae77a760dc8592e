/*
 * Slides the closet button in and out while a chapter plays, and opens the closet when the player
 * presses it. The press travels as a notification to Command_Open_User_Closet, which checks
 * whether the closet may open now, fades out the story or the item choice, and hands ShowCloset to
 * that fade as its callback. The mediator copies visibility and lock from the player data to the
 * button when PlayerDataChanged is heard.
 */
#include "closet/closet_button.h"

#include "closet/closet_window.h"
#include "core/made_at_start.h"
#include "story/choices/choose_item.h"
#include "story/scene/story_scene.h"

static const Window_Class<Panel_Call_And_Closet_Buttons, Medator_Call_And_Closet_Buttons_Panel> registered;
static const Made_At_Start<Command_Open_User_Closet> openCloset;

void Panel_Call_And_Closet_Buttons::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("animationParent", animationParent);
	parts("fadeInPosition", fadeInPosition);
	parts("fadeOutPosition", fadeOutPosition);
	parts("closetButton", closetButton);
	parts.Call("OnClosetButtonPressed", [] { Facade::GetInstance().SendNotification(ClosetButtonPressed); });
}

void Panel_Call_And_Closet_Buttons::SetActive(bool isActive, bool shouldTween)
{
	constexpr double seconds = 0.3;
	// Ends the slide before this one first, or two tweens could move animationParent at the same
	// time.
	_tween.Complete(true);
	const Vec2 target = (isActive ? fadeInPosition : fadeOutPosition).AnchoredPosition();
	if (!shouldTween)
		return animationParent.SetAnchoredPosition(target);
	// The slide starts at the opposite position wherever the panel stands now. SetActive(false,
	// true) on a hidden panel therefore puts it at fadeInPosition and slides it out again.
	animationParent.SetAnchoredPosition((isActive ? fadeOutPosition : fadeInPosition).AnchoredPosition());
	_tween = MoveTo(animationParent, target, seconds);
}

Medator_Call_And_Closet_Buttons_Panel::Medator_Call_And_Closet_Buttons_Panel(
	Panel_Call_And_Closet_Buttons& panel, Facade& facade)
	: View_Mediator(Name, panel, facade)
{
	// Until the chapter begins: the panel is placed in front of the loading screen.
	panel.SetActive(false, false);
	Hear(Proxy_Player_Overall_Data::PlayerDataChanged, [this] {
		const VO_Player_Overall_Data& player = Get<Proxy_Player_Overall_Data>(this->facade).playerData();
		window->closetButton.SetActive(player.isClosetVisible);
		SetClosetButtonInteractable(!player.isClosetLocked);
	});
}

// The player can change clothes while he has answers to choose from, but not during any other command of the story.
void Command_Open_User_Closet::Execute()
{
	const auto key = GetStoryBlockedReasonOrNull(facade);
	if (Get<Proxy_Player_Overall_Data>(facade).playerData().isClosetLocked ||
		facade.HasProxy(Proxy_User_Closet_Is_Opened_Meta::Name) || (key && key != VO_Choices_Cmd_Data::CmdName))
		return;
	Get<Mediator_Look_Closet_Window>(facade).lookCloset->animationBehaviour->DestroyFadeOutTweenSequenceIfExists();
	// Registered before the fades begin, so that another press during them is stopped by the
	// HasProxy check above.
	facade.RegisterProxy(std::make_shared<Proxy_User_Closet_Is_Opened_Meta>(facade));
	const auto& story = Get<Mediator_UI_Story>(facade).uiStory;
	story->SetShowTips(false);
	// An active item choice fades instead of the story, and the return keeps ShowCloset from being
	// started by both.
	if (const auto* items = Find<Mediator_Choose_Item_Window>(facade); items && items->isCurrentlyActive())
		return items->TemporarilyFadeOut([this] { ShowCloset(); });
	story->TemporarilyFadeOut([this] { ShowCloset(); });
	story->FadeWholeWindow(false, false, {});
}

void Command_Open_User_Closet::ShowCloset() const
{
	auto& mediator = Get<Mediator_Look_Closet_Window>(facade);
	Window_Look_Closet& closet = *mediator.lookCloset;
	Get<Proxy_Current_Closable_Window_Stack>(facade).AddWindowToStack(mediator);
	// Tells Command_On_Closet_Item_Chosen that the player opened this closet: it then stays open
	// after a choice, and the story isn't continued.
	closet.isProgramCloset = false;
	closet.SelectTab(closet_outfits);
	Get<Medator_Call_And_Closet_Buttons_Panel>(facade).SetActive(false, true);
}
