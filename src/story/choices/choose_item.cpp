/*
 * Lets the player answer by picking a picture and confirming it with one button.
 * Command_Start_Choose_Item opens the window while it is still empty; ShowChoices then fills it
 * with a holder for each answer and selects the first. A press on a picture goes through the
 * mediator back to the window, but only moves the mark and rewrites the button: the answer is sent
 * when the button itself is pressed. Holders come from a pool and are used again, so what Hide
 * does to them and to the window has to be undone when they next appear.
 */
#include "story/choices/choose_item.h"

#include "assets/localization.h"
#include "core/made_at_start.h"
#include "story/chapter/neighbours.h"
#include "story/scene/story_menus.h"
#include "story/scene/story_scene.h"
#include "ui/effects/settings_animation.h"

static const Component_Class<Holder_Choose_Item> holderClass;
static const Window_Class<Window_Choose_Item, Mediator_Choose_Item_Window> windowClass;
static const Made_At_Start<Command_Start_Choose_Item> startChooseItem;

void Holder_Choose_Item::Parts(View_Parts& parts)
{
	parts("content", content);
	parts("backgroundSelected", backgroundSelected);
	parts("backgroundUnSelected", backgroundUnSelected);
	// The holder has no link to the mediator and looks it up at each press. choiceIndex is read at
	// that moment too, so a reused holder reports its present answer.
	parts.Call(
		"OnPressed", [this] { Get<Mediator_Choose_Item_Window>(Facade::GetInstance()).OnItemPressed(choiceIndex); });
}

void Holder_Choose_Item::Show(const InkChoiceVO& choice, const Picture& picture)
{
	choiceIndex = choice.choiceIndex;
	content.Show(picture);
	// Clears the mark that a reused holder may still carry from an earlier question.
	Select(false);
}

void Holder_Choose_Item::Select(bool isSelected) const
{
	backgroundSelected.SetActive(isSelected);
	backgroundUnSelected.SetActive(!isSelected);
}

Tween Holder_Choose_Item::FadeIn(float scale) const
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const Node& node = GetNode();
	KillTweens(node);
	node.SetScale(0);
	node.SetAlpha(0);
	node.SetBlocksTouches(true);
	// The pictures appear one after another: index 0 starts at once, index 2 after two delays. The
	// order follows the story's index, not the place in the layout.
	return Sequence(node)
		.AppendWait(settings.buttonFadeInDelay * float(choiceIndex))
		.Append(ScaleTo(node, scale, settings.buttonFadeDuration))
		.Join(FadeTo(node, 1, settings.buttonFadeDuration));
}

void Window_Choose_Item::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("positions", positions);
	parts("itemHolder", itemHolder);
	parts("chooseButton", chooseButton);
	parts.Call("OnChoosePressed", [this] { mediator->OnChoosePressed(); });
	holders = {itemHolder, GetNode(), 0};
}

void Window_Choose_Item::FadeIn()
{
	const double seconds = Settings_Animation::Shared().buttonFadeDuration;
	const Node& button = chooseButton->GetNode();
	// A Hide that is still running would otherwise release the holders and switch off the window
	// that has just been opened again.
	KillTweens(GetNode());
	KillTweens(button);
	GetNode().SetActive(true);
	GetNode().SetAlpha(0);
	GetNode().SetBlocksTouches(true);
	FadeTo(GetNode(), 1, seconds);
	button.SetScale(1);
	button.SetAlpha(1);
	button.SetBlocksTouches(true);
}

bool Window_Choose_Item::SetChoices(const std::vector<InkChoiceVO>& choices, const Proxy_Loaded_Chapter_Items* items)
{
	const std::vector<Node> layouts = positions.Children();
	// The number of places must match exactly: three answers need a layout with three children,
	// and a larger one is not used instead.
	const auto layout = std::ranges::find(layouts, int(choices.size()), &Node::ChildCount);
	// Done before the check, so that a failed call leaves no pictures of the previous question
	// either.
	holders.ReleaseAll();
	if (layout == layouts.end())
	{
		Logger_Orvane::LogError(Format("No holder found for choice count: {0}", choices.size()));
		return false;
	}
	for (std::size_t i = 0; i < choices.size(); ++i)
	{
		const auto holder = holders.GetFirstAvailable();
		const Node place = layout->Child(int(i));
		const Asset_Show_Item item = items ? items->GetItemAssetWithName(choices[i].answer) : Asset_Show_Item();
		// A missing item is only logged. The answer keeps its holder with an empty picture and can
		// still be chosen, so the story doesn't get stuck.
		if (!item)
			Logger_Orvane::LogError("The chapter has no item " + choices[i].answer);
		holder->Show(choices[i], item.sprite);
		// The place in the layout gives the position and the final size. Only its x scale is read,
		// so places should be scaled evenly.
		holder->GetNode().SetWorldPosition(place.WorldPosition());
		holder->FadeIn(place.Scale().x);
	}
	return true;
}

void Window_Choose_Item::Select(int choiceIndex) const
{
	for (const auto& holder : holders.GetActiveTemplates())
		holder->Select(holder->choiceIndex == choiceIndex);
}

void Window_Choose_Item::Hide(int chosenIndex, std::function<void()> onComplete)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const double seconds = settings.buttonFadeDuration;
	for (const auto& holder : holders.GetActiveTemplates())
	{
		const Node& node = holder->GetNode();
		KillTweens(node);
		node.SetBlocksTouches(false);
		Sequence leaving(node);
		// The chosen picture first grows for 0.25 s and rests for 0.1 s, so it starts to leave
		// 0.35 s after the others.
		if (holder->choiceIndex == chosenIndex)
			leaving.Append(ScaleTo(node, 1.1f, 0.25).SetEase(Ease::out_cubic)).AppendWait(0.1);
		leaving.Append(ScaleTo(node, settings.buttonFadeOutScale, seconds)).Join(FadeTo(node, 0, seconds));
	}
	const Node& button = chooseButton->GetNode();
	button.SetBlocksTouches(false);
	FadeTo(button, 0, seconds);
	ScaleTo(button, settings.buttonFadeOutScale, seconds);
	// The delay of 0.65 s outlasts those 0.35 s, so the window finishes fading 0.3 s after the
	// chosen picture. Only then are the holders released. onComplete is called unchecked and must
	// not be empty.
	FadeTo(GetNode(), 0, seconds).Delay(0.65).OnComplete([this, onComplete] {
		holders.ReleaseAll();
		GetNode().SetActive(false);
		onComplete();
	});
}

void Window_Choose_Item::TemporarilyFade(bool isShown, std::function<void()> onComplete) const
{
	// The window stays active while faded out, so isCurrentlyActive remains true and the answers
	// and the selection are kept. Touches change at the start of the fade, not at its end.
	GetNode().SetBlocksTouches(isShown);
	FadeTo(GetNode(), isShown ? 1 : 0, Settings_Animation::Shared().buttonFadeDuration)
		.OnComplete(std::move(onComplete));
}

Mediator_Choose_Item_Window::Mediator_Choose_Item_Window(Window_Choose_Item& view, Facade& facade)
	: View_Mediator(Name, view, facade)
{
	const auto refresh = [this] {
		// The window can be open before it has had any answers, and RefreshButton needs one to
		// find.
		if (isCurrentlyActive() && !_choices.empty())
			RefreshButton();
	};
	Hear(story_prices_changed, refresh);
	// In the closet, the player may have spent his last ticket, and the counter may have been hidden.
	Hear(Closet_News::OnLookClosetClosed, refresh);
}

bool Mediator_Choose_Item_Window::ShowChoices(const std::vector<InkChoiceVO>& choices)
{
	_choices = choices;
	// The names of items are in lower case.
	for (InkChoiceVO& choice : _choices)
		choice.answer = Culture().ToLower(choice.answer);
	if (!window->SetChoices(_choices, Find<Proxy_Loaded_Chapter_Items>(facade)))
	{
		window->GetNode().SetActive(false);
		return false;
	}
	// Gives the button an answer from the start, so it can be pressed without touching a picture.
	// The list must not be empty here.
	OnItemPressed(_choices.front().choiceIndex);
	return true;
}

void Mediator_Choose_Item_Window::OnItemPressed(int choiceIndex)
{
	selected = choiceIndex;
	window->Select(choiceIndex);
	RefreshButton();
}

void Mediator_Choose_Item_Window::RefreshButton()
{
	// The result is not checked: selected must be the choiceIndex of one of _choices. The holders
	// keep to this, as they are filled from the same list.
	const InkChoiceVO& choice = *std::ranges::find(_choices, selected, &InkChoiceVO::choiceIndex);
	window->chooseButton->SetChoice(choice, GetChoiceDesc(choice));
	// The counter is shown only if this answer would cost something now; it goes away for a free
	// one and for one already bought.
	Get<Mediator_Story_Top_Menu_Panel>(facade).SetCurrencyRemainderActive(choice.cost > 0 && !choice.alreadyBought);
}

void Mediator_Choose_Item_Window::Hide(int chosenIndex, std::function<void()> onComplete) const
{
	Get<Mediator_Story_Top_Menu_Panel>(facade).SetCurrencyRemainderActive(false);
	window->Hide(chosenIndex, std::move(onComplete));
}

std::string Mediator_Choose_Item_Window::GetChoiceDesc(const InkChoiceVO& choice) const
{
	const std::string book = Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId();
	// Relies on the lower case made in ShowChoices: for the answer "Hat" in a book "b1" the key is
	// "#b1_item_hat". Without such a text, a general one is used.
	const std::string text = Get<Proxy_Localization>(facade).FindLocalizedString("#" + book + "_item_" + choice.answer);
	return text.empty() ? ToLocalized("#read_item_basic", facade) : text;
}

void Mediator_Choose_Item_Window::OnChoosePressed() const
{
	SendNotification(Panel_Story_Choice::ChoiceSelected, window->chooseButton->linkedChoice);
}

void Command_Start_Choose_Item::Execute(const VO_Start_Choose_Item_Cmd_Data&)
{
	// With no answers there would be nothing to press, and the story would stand still here.
	if (Get<Proxy_Ink_Story>(facade).story.CurrentChoices().empty())
	{
		Logger_Orvane::LogError("The story has nothing to choose from");
		return Continue();
	}
	// The callback is empty because the window doesn't wait for the character to leave.
	Get<Mediator_UI_Story>(facade).uiStory->HideCurrentCharacterIfPresent([] {});
	Get<Mediator_Choose_Item_Window>(facade).Open();
}
