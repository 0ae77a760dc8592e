#pragma once

#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "story/choices/story_prices.h"
#include "story/reader/story_commands.h"

// One of the answers that the player can give, or a thing of the story that he can take: what it is, and what it costs.
class Controller_Button : public Component
{
public:
	InkChoiceVO linkedChoice;
	// Set by the view. Sent with ChoiceSelectedPremium.
	std::string tipKey;

	void Parts(View_Parts& parts) override;

	// Shows the choice with its current price. The text takes the place of the answer.
	void SetChoice(const InkChoiceVO& choice, const std::string& text, ContentType content = ContentType::StoryChoice);

private:
	void SetCost(const Story_Price& cost) const;

	Text answerText;
	Node paidChoiceButton;
	Node alreadyPaidChoiceButton;
	Image currency;
	Text price;
	Text oldPrice;
	// What the subscription saves.
	Text discountDesc;
};

// The answers below the line of whoever speaks: three at most.
class Panel_Story_Choice : public Component
{
public:
	static constexpr Topic<InkChoiceVO> ChoiceSelected{"ChoiceSelected"};
	// Sent for a premium choice when the player can pay its full price. The body is the button's tipKey.
	static constexpr Topic<std::string> ChoiceSelectedPremium{"ChoiseSelectedPremium"};

	void Parts(View_Parts& parts) override;

	// Calls back when all of them have appeared.
	void SetChoices(const std::vector<InkChoiceVO>& choices, std::function<void()> callback);
	// Null when there is no button at this position.
	Node GetButton(int position) const;
	void RefreshPrices() const;
	// The chosen one disappears last.
	void HideChoices(int selectedChoiceIndex);
	// A moment later, so that no second tap slips through.
	void SetClickable(bool clickable);
	// Below a bubble of this height, on one side of it or, for the narrator, in the middle.
	void Align(float bubbleHeight, bool isNarrator, bool isInverted) const;

private:
	void OnChoiceClicked(int position);
	void Close() const;

	std::vector<Ref<Controller_Button>> buttons;
	Sequence _showSequence;
	Sequence _sequenceSelected;
};
