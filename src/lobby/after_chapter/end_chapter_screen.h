#pragma once

#include "lobby/covers/series_strip.h"
#include "lobby/preview/play_button.h"
#include "platform/scene/particles.h"
#include "platform/scene/ui.h"
#include "reports/recommendations.h"
#include "story/chapter/neighbours.h"
#include "ui/widgets/pool_template.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

// The end of a chapter: a reward for having read it, then the next chapter. Over the last picture of the story.

// One of the screen's panels. That of the reward unfolds piece by piece, the other slides in from below.
class Window_End_Chapter_Closable : public Window_Closable
{
public:
	void Parts(View_Parts& parts) override;
	void FadeInWithoutAnimation() override;
	void FadeIn(std::function<void()> onComplete = {}) override;
	void FadeOut(bool isInstant = false, std::function<void()> onComplete = {}) override;

private:
	void Begin();
	void Unfold();

	bool isRewardFade = false;
	Vec2 fadeInPosition;
	Vec2 fadeOutPosition;
	// Only on the reward's panel.
	Node words;
	Node reward;
	Node rewardEffect;
	Node buttons;
	Sequence running;
};

class Mediator_UI_End_Chapter_Screen;

class Screen_UI_End_Chapter : public Window_View<Screen_UI_End_Chapter, Mediator_UI_End_Chapter_Screen>
{
public:
	void Parts(View_Parts& parts) override;

	// Slides in the row of recommended books. Without books the row is hidden.
	void ShowRecommended(const std::vector<Lobby_Book>& books);
	void HideRecommended() const;

	Node RewardBookRect;
	Node background;
	Node bookCover;
	Image cover;
	Image animatedOverlay;
	Particles starsParticle;
	Ref<Currency_Chip> diamonds;

	Ref<Window_End_Chapter_Closable> rewardWindow;
	Text rewardTitle;
	Text rewardDescription;
	Text rewardText;
	Text TokenRewardText;
	// Shown to members, who may claim the reward without an advert. The view chooses the look of both buttons by it.
	Node subscriptionBadge;
	Text claimText;
	Node adRewardButton;
	Text WatchAdText;
	// Not visible. It is active for an exclusive book, and gives the main button's caption its colour.
	Image rewardButtonBackground;

	Ref<Window_End_Chapter_Closable> chapterWindow;
	Text chapterTitle;
	Text chapterDescription;
	Ref<Series_More_Books_In> moreBooksInSeries;
	Ref<Behavior_Play_Book_Button_Enabler> playButton;

private:
	Template bookShelfCoverTemplate;
	// The last item of the row. It closes the screen and so leads to the lobby with all other books.
	Node moreButton;
	Pool_Template<Template_Book_Shelf_Cover> recommended;
};

class Mediator_UI_End_Chapter_Screen : public View_Mediator<Screen_UI_End_Chapter, Mediator_UI_Window>,
									   public End_Chapter_Screen
{
public:
	using End_Chapter_Screen::Name;
	static constexpr Window_Source source{"UIScreen_End_Chapter"};
	Mediator_UI_End_Chapter_Screen(Screen_UI_End_Chapter& view, Facade& facade);

	void Show(const Chapter& chapter, int diamonds, int token) override;
	void Renew() override;
	void Close(std::function<void()> onComplete) override;
	bool HasAnotherCloseButton() const override { return true; }

	// For members. Others are shown how to become one.
	void ClaimReward();
	// For all who watch an advert.
	Task<> ClaimDoubleReward();
	void OnCloseClick();
	void PlayNextChapter() const;
	// Lets the player send the book flowers.
	void OpenFlowers() const;

	// The diamonds at the top. They are hidden while another reward counts up over this screen, then refreshed.
	int oldDiamonds = 0;
	bool HasDiamondsActive() const { return window->diamonds->GetNode().IsActiveInTree(); }
	void SetDiamondsActive(bool isActive) const { window->diamonds->GetNode().SetActive(isActive); }
	void RefreshOldDiamonds();

	// With the diamonds that the advert brought.
	static constexpr Topic<int> EndChapterRewardedVideoReceived{"EndChapterRewardedVideoReceived"};

private:
	void ApplyBook(const Manifest_Chapter& chapter) const;
	void ShowCover() const;
	void GiveReward(int times, std::string_view source, AddCurrencyObjectId reason);
	void FillRecommendedBooks() const;
	void Flash() const;
	void LeaveReward(std::function<void()> onComplete) const;
	void OnRewardClaimed();
	Task<> OfferExclusiveBook(Lobby_Book offered) const;
	void ShowMenu(bool shouldTween) const;
	void ShowNextChapter();

	Chapter _completedManifest_Chapter;
	Lobby_Book _book;
	int _reward = 0;
	int _tokenReward = 0;
	// By how much an advert multiplies the reward.
	int _times = 1;
};
