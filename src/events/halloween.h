#pragma once

#include "offers/offer_window.h"
#include "offers/timed_activity.h"
#include "shop/coupon_views.h"

struct VO_Halloween_Config
{
	// How long the quiz is open, from the lobby visit that starts it.
	float durationHours = 0;
	// How long the player can then buy the coupon.
	float couponDurationHours = 0;
	std::string couponSku;

	static void Fields(auto&& field, auto& config)
	{
		field("durationHours", config.durationHours);
		field("couponDurationHours", config.couponDurationHours);
		field("couponSku", config.couponSku);
	}
};

struct VO_Halloween
{
	enum class State
	{
		IsNotActive,
		QuizIsNotStarted,
		QuizIsInProgress,
		CouponIsNotBought,
		CouponIsNotApplied,
		CouponIsApplied
	};

	std::string halloweenLastPromoShownForBroadcastId;
	std::string halloweenBroadcastId;
	VO_Halloween_Config halloweenConfig;
	// The broadcasts that have started a quiz so far.
	std::vector<std::string> halloweenBroadcastIds;
	State halloweenState = State::IsNotActive;
	Stored_Date activationDate;
	Stored_Date deactivationDate;
	Stored_Date couponBoughtDate;
	int halloweenEarnedDiscountPercent = 0;
	int halloweenRightAnswersNum = 0;
	// Also the number of questions that are answered.
	int halloweenCurrentQuestionIndex = 0;
	std::string halloweenCouponBookId;
	// The internal id of the last purchase that was delivered.
	int purchase = 0;

	static void Fields(auto&& field, auto& record)
	{
		field("halloweenLastPromoShownForBroadcastId", record.halloweenLastPromoShownForBroadcastId, in_snapshot);
		field("halloweenBroadcastId", record.halloweenBroadcastId, in_snapshot);
		field("halloweenConfig", record.halloweenConfig, in_snapshot);
		field("halloweenBroadcastIds", record.halloweenBroadcastIds, in_snapshot);
		field("halloweenState", record.halloweenState, in_snapshot);
		field("_halloweenActivationDateTicks", record.activationDate, in_snapshot);
		field("_halloweenDeactivationDateTicks", record.deactivationDate, in_snapshot);
		field("_couponBoughtDateTicks", record.couponBoughtDate, in_snapshot);
		field("halloweenEarnedDiscountPercent", record.halloweenEarnedDiscountPercent, in_snapshot);
		field("halloweenRightAnswersNum", record.halloweenRightAnswersNum, in_snapshot);
		field("halloweenCurrentQuestionIndex", record.halloweenCurrentQuestionIndex, in_snapshot);
		field("halloweenCouponBookId", record.halloweenCouponBookId, in_snapshot);
		field("purchase", record.purchase);
	}
};

// The questions and all other texts of the quiz, in the player's language. They come from
// resources/texts/HalloweenQuiz.
struct Halloween_Quiz
{
	struct Answer
	{
		std::string text;
		bool isRight = false;
	};
	struct Question
	{
		std::string text;
		std::vector<Answer> answers;
	};

	// By their names in the file.
	std::map<std::string, std::string, std::less<>> texts;
	std::vector<Question> questions;

	static Halloween_Quiz Read(std::string_view file, std::string_view language);
};

// A pumpkin asks the player a few questions, then sells him a coupon. Each right answer raises the coupon's discount.
class Proxy_Halloween : public Timed_Activity<VO_Halloween>
{
public:
	using State = VO_Halloween::State;
	static constexpr char Name[] = "Proxy_Halloween";
	static constexpr Topic<> AnalyticsHalloweenPromoOkClickedEvent{"AnalyticsHalloweenPromoOkClickedEvent"};
	// With the number of right answers.
	static constexpr Topic<int> AnalyticsHalloweenQuizFinishedEvent{"AnalyticsHalloweenQuizFinishedEvent"};
	// With "start", or with "lobby" when the player goes on later.
	static constexpr Topic<std::string> ShowQuizWindowNotification{"ShowQuizWindowNotification"};
	explicit Proxy_Halloween(Facade& facade) : Timed_Activity(Name, facade, {.file = "hlw"}) {}

	State GetState() const { return data.halloweenState; }
	// There is a quiz, or its coupon is for sale. What the player has bought stays.
	bool IsActive() const override;
	Date GetEnd() const override { return data.deactivationDate; }
	bool IsSupportedLanguage() const;
	// What the right answers are worth.
	int GetDiscountPercent() const;
	// The coupon, when it is for sale.
	std::optional<Offer> GetOffer() const;
	Coupon_Halloween GetCoupon() const { return {data.halloweenBroadcastId, GetDiscountPercent()}; }

	// Each time the lobby has been loaded.
	void BeforeLobbyShown();
	void OnLobbyShown();

	const Halloween_Quiz& GetQuiz();
	// Null when all are answered.
	const Halloween_Quiz::Question* GetCurrentQuestion();
	void StartQuiz();
	void OnQuizAnswer(bool isRight);
	void OnCouponBought(const Executor_Purchase& purchase);
	// Must run before the finished book's coupon is removed.
	void OnBookFinished(std::string_view bookFullId);

private:
	void End() override;
	void TryToActivateFromBroadcast();
	void FollowCoupon();

	std::optional<Halloween_Quiz> quiz;
	// Whether the lobby has offered the coupon in this run of the game.
	bool hasOfferedCoupon = false;
};

class Mediator_UI_Halloween_Promo_Window;

class Window_UI_Halloween_Promo : public Window_View<Window_UI_Halloween_Promo, Mediator_UI_Halloween_Promo_Window>
{};

class Mediator_UI_Halloween_Promo_Window
	: public Window_Mediator<Mediator_UI_Halloween_Promo_Window, Window_UI_Halloween_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Halloween_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Halloween_Promo"};
	using Window_Mediator::Window_Mediator;

	void Show() { Open(); }
	void Close(std::function<void()> onComplete) override;
};

class Mediator_UI_Halloween_Start_Window;

class Window_UI_Halloween_Start : public Window_View<Window_UI_Halloween_Start, Mediator_UI_Halloween_Start_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Countdown> countdown;
};

class Mediator_UI_Halloween_Start_Window
	: public Window_Mediator<Mediator_UI_Halloween_Start_Window, Window_UI_Halloween_Start>
{
public:
	static constexpr char Name[] = "Mediator_UI_Halloween_Start_Window";
	static constexpr Window_Source source{"Window_UI_Halloween_Start"};
	using Window_Mediator::Window_Mediator;

	void Show();
};

class Mediator_UI_Halloween_End_Window;

class Window_UI_Halloween_End : public Window_View<Window_UI_Halloween_End, Mediator_UI_Halloween_End_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Text subheadingText;
	Ref<Icon_UI_Sale_Book_Price_Coupon> coupon;
};

// Sells the coupon.
class Mediator_UI_Halloween_End_Window : public Offer_Window<Mediator_UI_Halloween_End_Window, Window_UI_Halloween_End>
{
public:
	static constexpr char Name[] = "Mediator_UI_Halloween_End_Window";
	static constexpr Window_Source source{"Window_UI_Halloween_End"};
	using Offer_Window::Offer_Window;

protected:
	std::optional<Offer> FindOffer() const override { return Get<Proxy_Halloween>(facade).GetOffer(); }
	void Fill(const Offer& offer) override;
};
