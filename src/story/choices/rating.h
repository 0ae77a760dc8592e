#pragma once

#include "ui/window/window.h"

// A player's written review, for analytics. The panel doesn't take one itself: it opens a web page for that.
struct VO_Custom_User_Comment_Data
{
	static constexpr Topic<VO_Custom_User_Comment_Data> AnalyticsUserSentCustomReviewEvent{
		"AnalyticsUserSentCustomReviewEvent"};
	static constexpr Topic<> AnalyticsUserSkippedCustomReviewEvent{"AnalyticsUserSkippedCustomReviewEvent"};

	int stars = 0;
	std::string message;
};

class Mediator_UI_Rate_Us_Panel;

// After the second chapter of a book, the player is asked once how he liked it. Many stars lead to the store, few to
// the makers, and whoever goes there gets diamonds.
class Panel_UI_Rate_Us : public Window_View<Panel_UI_Rate_Us, Mediator_UI_Rate_Us_Panel>
{
public:
	void Parts(View_Parts& parts) override;

	int starsSelected = 0;
	// On the button of the store, and of the makers.
	std::vector<Text> rewards;

private:
	// What is shown around the stars: title, words and button.
	using Section = std::vector<Node>;

	void OnStarsCountChanged(int count);
	void Show(const Section& shown) const;

	Section initial;
	Section feedback;
	Section review;
};

class Mediator_UI_Rate_Us_Panel : public Window_Mediator<Mediator_UI_Rate_Us_Panel, Panel_UI_Rate_Us>
{
public:
	static constexpr char Name[] = "Mediator_UI_Rate_Us_Panel";
	static constexpr Window_Source source{"Panel_UI_Rate_Us"};
	// The body of the first is the number of stars. The last is sent when the player closes the panel without choosing
	// any.
	static constexpr Topic<int> AnalyticsUserWentToRatingEvent{"AnalyticsUserWentToRatingEvent"};
	static constexpr Topic<> AnalyticsUserSkippedRatingEvent{"AnalyticsUserSkippedRatingEvent"};
	static constexpr Topic<> AnalyticsUserSkippedInitialEvent{"AnalyticsUserSkippedInitialEvent"};
	using Window_Mediator::Window_Mediator;

	// Calls back when the panel and the reward are gone.
	void Show(std::function<void()> fullCompleteCallback);
	void Renew() override;
	void HandleReview();
	void HandleSendFeedback();
	// Closing it counts as an answer, too.
	void Close(std::function<void()> onComplete) override;

private:
	void ShowRewardAndClose();
	void Finish();

	std::function<void()> _fullCompleteCallback;
};
