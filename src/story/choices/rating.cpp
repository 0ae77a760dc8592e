/*
 * Runs the panel that asks for stars and rewards a visit to the store or to the makers' page. The
 * number of stars decides which section unfolds, and its button leads through the mediator to
 * ShowRewardAndClose; closing the panel without it goes through Close and gives nothing. Both ways
 * end in Finish, which calls back the code that opened the panel.
 */
#include "story/choices/rating.h"

#include "net/environment.h"
#include "platform/app/device.h"
#include "platform/data/text.h"
#include "shop/premium_subscription.h"
#include "ui/window/settings_window.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

static const Window_Class<Panel_UI_Rate_Us, Mediator_UI_Rate_Us_Panel> registered;

namespace
{
// The amount before any subscription bonus. Renew and ShowRewardAndClose both start from it, so
// the promise on the button and the payment agree.
constexpr int reward = 5;
constexpr char reward_source[] = "appraise_reward";
}

void Panel_UI_Rate_Us::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	// Sized first, because parts is given the elements themselves. The title must stay at index 0,
	// where Show looks to see whether a section is open.
	initial.resize(3);
	parts("initialTitle", initial[0]);
	parts("initialLabel", initial[1]);
	parts("laterButton", initial[2]);
	feedback.resize(3);
	parts("feedbackTitle", feedback[0]);
	parts("feedbackPanel", feedback[1]);
	parts("feedbackButton", feedback[2]);
	review.resize(3);
	parts("reviewTitle", review[0]);
	parts("reviewLabel", review[1]);
	parts("reviewButton", review[2]);
	std::vector<Node> pills;
	parts("reward", pills);
	rewards.clear();
	for (const Node& pill : pills)
		rewards.push_back(pill.GetDown<Text>(true));
	parts.Call("OnStarsCountChanged", [this](int count) { OnStarsCountChanged(count); });
	parts.Call("OnReviewButtonPressed", [this] { mediator->HandleReview(); });
	parts.Call("OnSendFeedbackPressed", [this] { mediator->HandleSendFeedback(); });
}

void Panel_UI_Rate_Us::OnStarsCountChanged(int count)
{
	starsSelected = count;
	// 3 stars lead to the makers, 4 to the store.
	Show(count < 4 ? feedback : review);
}

// The words and the button unfold under the stars.
void Panel_UI_Rate_Us::Show(const Section& shown) const
{
	// Going from 4 to 5 stars keeps the section as it is instead of unfolding it again.
	if (shown[0].IsActive())
		return;
	for (const Section& section : {initial, feedback, review})
		for (const Node& part : section)
			part.SetActive(false);
	const auto& settings = Settings_Settings_Window::Shared();
	for (const Node& part : shown)
	{
		KillTweens(part);
		part.SetActive(true);
		// Only the height starts small; the width is full from the beginning.
		part.SetScale({1, settings.startScaleY});
		part.SetAlpha(0);
		ScaleTo(part, 1, settings.fadeDuration).SetEase(Ease::out_back).Unscaled();
		FadeTo(part, 1, settings.fadeDuration).Unscaled();
	}
}

void Mediator_UI_Rate_Us_Panel::Show(std::function<void()> fullCompleteCallback)
{
	_fullCompleteCallback = std::move(fullCompleteCallback);
	Open();
}

void Mediator_UI_Rate_Us_Panel::Renew()
{
	const int diamonds = Get<Proxy_Premium_Subscription>(facade).CalculateReward(reward);
	for (const Text& text : _window->rewards)
		text.SetText(Format("+{0}", diamonds));
}

void Mediator_UI_Rate_Us_Panel::HandleReview()
{
	if (!StillGives(_window->rewards.front()))
		return;
	SendNotification(AnalyticsUserWentToRatingEvent, _window->starsSelected);
	device::OpenStorePage();
	// The diamonds are for going there: nothing here learns whether a review was written.
	ShowRewardAndClose();
}

void Mediator_UI_Rate_Us_Panel::HandleSendFeedback()
{
	if (!StillGives(_window->rewards.front()))
		return;
	device::OpenAddress(Defines::Environment().facebookFanPageURL);
	ShowRewardAndClose();
}

void Mediator_UI_Rate_Us_Panel::ShowRewardAndClose()
{
	// No second tap while it closes.
	_window->GetNode().SetInteractable(false);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// Taken before the payment, since the reward window needs the old and the new balance.
	const int before = wallet.totalDiamonds();
	wallet.AddDiamondsWithSubscriptionBonus(reward, reward_source, AddCurrencyObjectId::AdReward);
	// Calls the base class on purpose: this panel's own Close would report a skipped rating and
	// call back before the reward has been seen.
	Window_Mediator::Close({});
	// The reward window may outlive the chapter, and thus this panel.
	const auto goOn = [&facade = facade] {
		if (auto* panel = Find<Mediator_UI_Rate_Us_Panel>(facade))
			panel->Finish();
	};
	if (auto* window = LoadRewardWindow(Currency::Diamonds, facade))
		window->Show(before, wallet.totalDiamonds(), goOn);
	else
		Finish();
}

// Stars chosen but no button pressed count as a skipped rating, no stars as a skipped start. The
// callback given here runs before the one given to Show.
void Mediator_UI_Rate_Us_Panel::Close(std::function<void()> onComplete)
{
	Window_Mediator::Close([this, onComplete] {
		if (onComplete)
			onComplete();
		Finish();
	});
	if (_window->starsSelected > 0)
		SendNotification(AnalyticsUserSkippedRatingEvent);
	else
		SendNotification(AnalyticsUserSkippedInitialEvent);
}

void Mediator_UI_Rate_Us_Panel::Finish()
{
	// Emptied before the call, so a second Finish does nothing, and a callback that shows the
	// panel again can set a new one.
	if (const auto call = std::exchange(_fullCompleteCallback, {}))
		call();
}
