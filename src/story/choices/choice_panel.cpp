/*
 * Fills up to three answer buttons with text and current price, fades them in one after another
 * and turns a tap into a ChoiceSelected notification. Each button keeps its own copy of the choice
 * in linkedChoice: it is the body of the notification, the source for refreshing prices and the
 * way to find the chosen button when the answers leave. One sequence runs the appearing and
 * another the leaving, and SetChoices stops both before it starts again.
 */
#include "story/choices/choice_panel.h"

#include "platform/app/async.h"
#include "player/playthrough_profile.h"
#include "story/chapter/neighbours.h"
#include "ui/effects/settings_animation.h"

static const Component_Class<Controller_Button> buttonClass;
static const Component_Class<Panel_Story_Choice> panelClass;

namespace
{
// From the middle of the scene to that of the answers.
constexpr float side = 60;

std::string MemberDiscount()
{
	const float discount = Get<Proxy_Premium_Subscription>(Facade::GetInstance()).GetPremiumDiscount();
	// A discount of 0.25 reads "25%OFF".
	return Format("{0:F0}%OFF", discount * 100);
}
}

void Controller_Button::Parts(View_Parts& parts)
{
	parts("answerText", answerText);
	parts("paidChoiceButton", paidChoiceButton);
	parts("alreadyPaidChoiceButton", alreadyPaidChoiceButton);
	parts("currency", currency);
	parts("price", price);
	parts("oldPrice", oldPrice);
	parts("badgeText", discountDesc);
	parts.Value("tipKey", tipKey);
}

void Controller_Button::SetChoice(const InkChoiceVO& choice, const std::string& text, ContentType content)
{
	// An answer already bought is priced from 0. The resulting price travels in discountedPrice to
	// the payment, while cost keeps the full price.
	const Story_Price cost = GetStoryPrice(content, choice.alreadyBought ? 0 : choice.cost, Facade::GetInstance());
	linkedChoice = choice;
	linkedChoice.discountedPrice = cost.price;
	answerText.SetText(text);
	paidChoiceButton.SetActive(choice.isPremium() && !choice.alreadyBought);
	alreadyPaidChoiceButton.SetActive(choice.isPremium() && choice.alreadyBought);
	const bool isForMembers = paidChoiceButton.IsActive() && cost.discount == DiscountType::Subscription;
	discountDesc.SetText(isForMembers ? MemberDiscount() : "");
	if (choice.isPremium())
		SetCost(cost);
	GetNode().SetActive(true);
}

void Controller_Button::SetCost(const Story_Price& cost) const
{
	currency.SetPicture(PictureOf(cost.discount));
	currency.SetActive(true);
	// A ticket counts as 1, whatever the price. The old price below comes from linkedChoice, so
	// SetChoice has to fill that first.
	price.SetText(std::to_string(cost.IsByTicket() ? 1 : cost.price));
	price.SetActive(true);
	oldPrice.SetText(std::to_string(linkedChoice.cost));
	oldPrice.SetActive(cost.discount.has_value());
	if (!cost.discount)
		Facade::GetInstance().SendNotification(Chapter_Icons::GoldenPassButton, true);
}

void Panel_Story_Choice::Parts(View_Parts& parts)
{
	// Sized first, because the parts are bound to its elements.
	buttons.resize(3);
	parts("firstButton", buttons[0]);
	parts("secondButton", buttons[1]);
	parts("thirdButton", buttons[2]);
	parts.Call("OnChoiceClicked", [this](int position) { OnChoiceClicked(position); });
}

void Panel_Story_Choice::SetChoices(const std::vector<InkChoiceVO>& choices, std::function<void()> callback)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	SetClickable(true);
	// A closing sequence left running would end in Close and hide the new answers.
	_showSequence.Kill();
	_sequenceSelected.Kill();
	for (const auto& button : buttons)
		button->GetNode().SetActive(false);
	GetNode().SetActive(true);
	_showSequence = Sequence(GetNode());
	for (std::size_t i = 0; i < std::min(choices.size(), buttons.size()); ++i)
	{
		const Node& button = buttons[i]->GetNode();
		buttons[i]->SetChoice(choices[i], choices[i].answer);
		// HideChoices leaves buttons shrunk, faded and deaf to touches, and the fades of those not
		// chosen belong to no sequence, so each button is reset here.
		KillTweens(button);
		button.SetScale(1);
		button.SetAlpha(0);
		button.SetBlocksTouches(true);
		// With a delay of 0.1 the buttons start at 0, 0.1 and 0.2 seconds; their fades may
		// overlap.
		_showSequence.Insert(settings.buttonFadeInDelay * float(i), FadeTo(button, 1, settings.buttonFadeDuration));
	}
	_showSequence.OnComplete(std::move(callback));
}

Node Panel_Story_Choice::GetButton(int position) const
{
	const bool isThere = position >= 0 && std::size_t(position) < buttons.size();
	return isThere ? buttons[std::size_t(position)]->GetNode() : Node();
}

void Panel_Story_Choice::RefreshPrices() const
{
	// Hidden buttons are passed over, since SetChoice would switch them on. Refreshing twice
	// doesn't discount twice, because the price is worked out from the full cost each time.
	for (const auto& button : buttons)
		if (button->GetNode().IsActiveInTree())
			button->SetChoice(button->linkedChoice, button->linkedChoice.answer);
}

void Panel_Story_Choice::HideChoices(int selectedChoiceIndex)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	_showSequence.Kill();
	_sequenceSelected = Sequence(GetNode());
	for (const auto& button : buttons)
	{
		const Node& node = button->GetNode();
		// A button not in use may still hold an earlier choice with the same index, so it must
		// also be active.
		const bool isChosen = node.IsActive() && button->linkedChoice.choiceIndex == selectedChoiceIndex;
		const double delay = isChosen ? settings.buttonFadeOutDelay : 0;
		node.SetBlocksTouches(false);
		const Tween fade = FadeTo(node, 0, settings.buttonFadeDuration).Delay(delay);
		const Tween shrink = ScaleTo(node, settings.buttonFadeOutScale, settings.buttonFadeDuration).Delay(delay);
		// Only the chosen button is in the sequence, so the panel closes when that one has gone,
		// not when the others have.
		if (isChosen)
			_sequenceSelected.Append(fade).Join(shrink);
	}
	_sequenceSelected.OnComplete([this] { Close(); });
}

void Panel_Story_Choice::Close() const
{
	for (const auto& button : buttons)
		button->GetNode().SetActive(false);
	GetNode().SetActive(false);
}

void Panel_Story_Choice::SetClickable(bool clickable)
{
	// Drops a change that still waits, so the last call wins: false followed at once by true
	// leaves the panel clickable.
	CancelCalls(*this);
	CallLaterUnscaled(*this, 0.1, [this, clickable] { GetNode().SetInteractable(clickable); });
}

void Panel_Story_Choice::Align(float bubbleHeight, bool isNarrator, bool isInverted) const
{
	const float choicesOffset = isNarrator ? 542 : 509;
	// For a bubble 236 high the narrator's answers go to (0, -642), those of others to 60 or -60
	// and -609.
	GetNode().SetAnchoredPosition({isNarrator ? 0 : isInverted ? side : -side, -(bubbleHeight - 136 + choicesOffset)});
}

void Panel_Story_Choice::OnChoiceClicked(int position)
{
	Facade& facade = Facade::GetInstance();
	const Controller_Button& pressed = *buttons[std::size_t(position)];
	const InkChoiceVO choice = pressed.linkedChoice;
	// While the answers are still appearing, the tap was meant for the line before.
	if (choice.isPremium() && !choice.alreadyBought && _showSequence.IsPlaying())
		return;
	// When this returns true the tap ends here: nothing is chosen and the panel stays clickable.
	if (choice.isPremium() && Offer_Before_Paying::OpenOne(facade))
		return;
	SetClickable(false);
	if (choice.isPremium() && Get<Proxy_Player_Monetary_Data>(facade).CanConsumeDiamonds(choice.cost))
		facade.SendNotification(ChoiceSelectedPremium, pressed.tipKey);
	facade.SendNotification(ChoiceSelected, choice);
}
