/*
 * Runs a quiz whose right answers raise the discount of a coupon that is then sold. A broadcast
 * starts the event, and the stored state moves on with the start of the quiz, its last answer, the
 * purchase and the use of the coupon, until the coupon's book is finished. On a lobby visit
 * BeforeLobbyShown first brings that state up to date, then OnLobbyShown picks the window that
 * fits it. The quiz and the sale share one end date, which is set anew when the sale begins. Once
 * the coupon is bought, Proxy_Coupon_Storage decides whether it counts as used.
 */
#include "events/halloween.h"

#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/after_lobby.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "events/halloween_quiz_window.h"
#include "lobby/preview/book_coupons.h"
#include "lobby/promotions/promotion.h"
#include "lobby/promotions/promotion_column.h"
#include "platform/net/assets.h"
#include "platform/scene/figure.h"
#include "shop/for_sale.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_results.h"
#include "shop/store_prices.h"
#include "story/chapter/book_completion.h"
#include "wallet/product_catalogue.h"

// Ends the event when the book for which its coupon was used is finished.
class Command_End_Halloween_With_Book : public Command<std::string>
{
public:
	explicit Command_End_Halloween_With_Book(Facade& facade)
		: Command(Command_Check_Book_Completion_Progress::BookFinished, facade)
	{}

	void Execute(const std::string& bookFullId) override { Get<Proxy_Halloween>(facade).OnBookFinished(bookFullId); }
};

static const Made_At_Start<Command_End_Halloween_With_Book> endWithBook;
static const Made_At_Start<Proxy_Halloween> halloween;
static const Window_Class<Window_UI_Halloween_Promo, Mediator_UI_Halloween_Promo_Window> promo;
static const Window_Class<Window_UI_Halloween_Start, Mediator_UI_Halloween_Start_Window> start;
static const Window_Class<Window_UI_Halloween_End, Mediator_UI_Halloween_End_Window> end;

namespace
{
// What one right answer adds, and also the least discount, so a player without any right answer
// still gets 10 percent.
constexpr int percent_for_answer = 10;
constexpr int most_percent = 70;

bool IsSound(const VO_Halloween_Config& config)
{
	// Each pair holds a condition that is true when the config is wrong, and the message for it.
	return Extensions_Broadcasts::IsSound(
		{
			{!Controller_Dravo::TryGetPriceForSku(config.couponSku),
				"Halloween config error: couldn't find price for sku: " + config.couponSku},
			{config.durationHours <= 0, "Halloween config error: durationHours is less or equal to zero"},
			{config.couponDurationHours <= 0, "Halloween config error: couponDurationHours is less or equal to zero"},
		},
		"Halloween");
}

const Before_Lobby preparation("halloween", [](Facade& facade) { Get<Proxy_Halloween>(facade).BeforeLobbyShown(); });

// Runs after the prices, because GetOffer returns nothing while the coupon's sku has no price.
const After_Prices step("halloween", [](Facade& facade, Lobby_Source) -> Task<> {
	Get<Proxy_Halloween>(facade).OnLobbyShown();
	co_return;
});

const Piggy_Bank_Rests rests([](const Facade& facade) { return Get<Proxy_Halloween>(facade).IsActive(); });

const Promotions icons([](Facade& facade) -> std::vector<Promotion> {
	const auto& model = Get<Proxy_Halloween>(facade);
	if (!model.IsActive() || !model.IsSupportedLanguage())
		return {};
	// While the coupon is for sale, its own icon takes the place of the pumpkin and leads to the
	// window that sells it.
	if (const auto offer = model.GetOffer())
	{
		Promotion forSale = MakeCouponIcon(std::make_shared<Coupon_Halloween>(model.GetCoupon()), facade);
		forSale.open = [&facade] { OpenWindow<Mediator_UI_Halloween_End_Window>(facade); };
		forSale.start = model.data.activationDate;
		forSale.end = offer->end;
		return {std::move(forSale)};
	}
	// The quiz is over but GetOffer gave nothing, for example because the price is missing or the
	// time is up. The start button would have nothing to open.
	if (model.GetState() == Proxy_Halloween::State::CouponIsNotBought)
		return {};
	// Copied into the tap handler, so the window that opens depends on the state at the time the
	// icon was made. The start window checks the state again in its Show.
	const bool hasBegun = model.GetState() == Proxy_Halloween::State::QuizIsInProgress;
	return {{.id = "Mediator_UI_Halloween_Start_Button",
		.picture = "events/pumpkin_neutral",
		.open =
			[&facade, hasBegun] {
				if (hasBegun)
					OpenWindow<Mediator_UI_Halloween_Quiz_Window>(facade);
				else
					OpenWindow<Mediator_UI_Halloween_Start_Window>(facade);
			},
		.start = model.data.activationDate,
		.end = model.GetEnd()}};
});

const Product_Kind product({.number = 12,
	.name = "Coupon_Halloween",
	.source = "halloween",
	.feature = "halloween",
	.offers = {{1, "Ignored"}}});
const After_Purchase bought(product,
	[](Facade& facade, const Executor_Purchase& purchase) { Get<Proxy_Halloween>(facade).OnCouponBought(purchase); });

const Purchase_Result result({.view = "Halloween_UI_Purchase_Completed_Window",
	.products = {&product},
	.fill = [](View_Parts& view, const Executor_Purchase& purchase, bool isFailed, Facade& facade) {
		Ref<Icon_UI_Sale_Book_Price_Coupon> coupon;
		Ref<Animation_Coupon> animation;
		Figure pumpkin;
		view("coupon", coupon);
		view("couponAnimation", animation);
		view("pumpkin", pumpkin);
		pumpkin.Play(isFailed ? "sad" : "winking", true);
		auto sold = json::ReadRecord<Coupon_Halloween>(purchase.payload);
		// Without a readable coupon in the payload, only the pumpkin is set up.
		if (!sold)
			return;
		// GetCoupon fills in just the broadcast and the discount, so the date is added here for
		// the display. A failed purchase leaves it unset.
		if (!isFailed)
			sold->boughtDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
		coupon->SetState(*sold);
		if (isFailed)
			animation->Rest();
		else
			animation->Print([id = GetCouponIconId(*sold)] { return FindPromotionIcon(id); });
	}});
}

// Reads a table with one row per line and tabs between columns: first a key, then the text in each
// language. Answers go to the latest question above them, so the order of the rows matters, and
// answers before the first question are dropped. For other keys that occur twice, the later row
// wins.
Halloween_Quiz Halloween_Quiz::Read(std::string_view file, std::string_view language)
{
	Halloween_Quiz quiz;
	std::size_t column = 1;
	// Windows line ends are replaced first; otherwise the last column would keep a "\r", and the
	// last language would not be found by its code.
	for (const std::string& line : Split(ReplaceAll(std::string(file), "\r\n", "\n"), '\n'))
	{
		const std::vector<std::string> columns = Split(line, '\t');
		const std::string& key = columns[0];
		if (key == "Language")
		{
			// The search skips the key itself. In a row "Language, en, de" the code "de" gives
			// column 2. An unknown language keeps the column chosen so far, which is 1 at the
			// start, the first language.
			const auto found = std::find(columns.begin() + 1, columns.end(), language);
			column = found == columns.end() ? column : std::size_t(found - columns.begin());
			continue;
		}
		// Skips blank lines and rows that have no text in the chosen column, and keeps the access
		// below within range.
		if (columns.size() <= column)
			continue;
		const std::string& text = columns[column];
		if (key == "Question")
			quiz.questions.push_back({text, {}});
		else if (key != "RightAnswer" && key != "WrongAnswer")
			quiz.texts[key] = text;
		else if (!quiz.questions.empty())
			quiz.questions.back().answers.push_back({text, key == "RightAnswer"});
	}
	return quiz;
}

bool Proxy_Halloween::IsActive() const
{
	// Relies on the order of the enum: true for QuizIsNotStarted, QuizIsInProgress and
	// CouponIsNotBought. A new state has to be inserted with these comparisons in mind.
	return GetState() > State::IsNotActive && GetState() < State::CouponIsNotApplied;
}

bool Proxy_Halloween::IsSupportedLanguage() const
{
	return Coupon_Halloween::IsSupportedLanguage(facade);
}

int Proxy_Halloween::GetDiscountPercent() const
{
	// Three right answers give 30 percent, none gives 10, and nine would give 90 but are held at
	// 70.
	return std::clamp(data.halloweenEarnedDiscountPercent, percent_for_answer, most_percent);
}

std::optional<Offer> Proxy_Halloween::GetOffer() const
{
	const std::string& sku = data.halloweenConfig.couponSku;
	if (GetState() != State::CouponIsNotBought || GetTimeLeft() == Time_Span() ||
		!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(sku))
		return std::nullopt;
	Offer offer{.purchase = product.Sell(), .end = GetEnd()};
	// The coupon travels in the payload, so OnCouponBought can restore exactly what was sold, even
	// if this record has moved on to another broadcast by then.
	offer.purchase.payload = json::WriteRecord(GetCoupon());
	offer.purchase.originalSku = sku;
	return offer;
}

void Proxy_Halloween::BeforeLobbyShown()
{
	// The player may have changed the language.
	quiz.reset();
	// Comes before the state is checked: if this ends an expired event, a new broadcast can start
	// in the same visit.
	OnOneSecondHasPassed();
	if (GetState() == State::IsNotActive)
		TryToActivateFromBroadcast();
	FollowCoupon();
}

void Proxy_Halloween::TryToActivateFromBroadcast()
{
	if (!IsSupportedLanguage())
		return;
	const auto next = FindNextBroadcast<VO_Halloween_Config>(Names_Broadcast::Halloween, data.halloweenBroadcastIds,
		facade, [](const auto& config, const std::string&) { return IsSound(config); });
	if (!next)
		return;
	const auto& [id, config] = *next;
	data.halloweenState = State::QuizIsNotStarted;
	data.halloweenBroadcastId = id;
	// The id is kept twice: as the current broadcast, by which the coupon is recognized later, and
	// in the list that the next search receives.
	data.halloweenBroadcastIds.push_back(id);
	data.halloweenConfig = config;
	// Results of an earlier event would otherwise count towards the new discount and question
	// index.
	data.halloweenEarnedDiscountPercent = data.halloweenRightAnswersNum = data.halloweenCurrentQuestionIndex = 0;
	data.halloweenCouponBookId.clear();
	data.activationDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	data.deactivationDate = data.activationDate + Hours(config.durationHours);
	SaveAndSynchronize();
}

// Takes over the coupon's state from Proxy_Coupon_Storage, because the game may have been killed while the player chose
// a book. A coupon that only this record has is added there.
void Proxy_Halloween::FollowCoupon()
{
	// Before the purchase there is no coupon to follow.
	if (GetState() < State::CouponIsNotApplied)
		return;
	auto& storage = Get<Proxy_Coupon_Storage>(facade);
	const auto coupons = storage.GetCouponsOfType(CouponType::Halloween);
	// The storage may also hold coupons from earlier events, so the type alone is not enough.
	auto coupon = std::ranges::find(
		coupons, data.halloweenBroadcastId, [](const Coupon& one) -> const std::string& { return one->broadcastId; });
	if (coupon == coupons.end())
	{
		const auto moved = std::make_shared<Coupon_Halloween>(GetCoupon());
		// The book goes along, so a coupon that has been used does not come back as a fresh one.
		moved->redeemedForBook = data.halloweenCouponBookId;
		return storage.AddCoupon(moved, AddCurrencyObjectId::Ignored, data.couponBoughtDate);
	}
	const State state = (*coupon)->IsRedeemable() ? State::CouponIsNotApplied : State::CouponIsApplied;
	// Nothing has changed, so the visit costs no save and no synchronization.
	if (state == GetState() && data.halloweenCouponBookId == (*coupon)->redeemedForBook)
		return;
	data.halloweenState = state;
	data.halloweenCouponBookId = (*coupon)->redeemedForBook;
	SaveAndSynchronize();
}

void Proxy_Halloween::OnLobbyShown()
{
	if (!IsSupportedLanguage())
		return;
	if (GetOffer())
		Get<Proxy_Current_Closable_Window_Stack>(facade).ShowInTurn([this] {
			// The flag is set when the window's turn comes, not when it is queued. Several queued
			// requests therefore open it once, and one whose turn never came does not use up the
			// offer.
			if (!std::exchange(hasOfferedCoupon, true))
				OpenWindow<Mediator_UI_Halloween_End_Window>(facade);
		});
	else if (GetState() == State::QuizIsInProgress)
	{
		OpenWindowInTurn<Mediator_UI_Halloween_Quiz_Window>(facade);
		SendNotification(ShowQuizWindowNotification, "lobby");
	}
	else if (GetState() == State::QuizIsNotStarted &&
			 data.halloweenLastPromoShownForBroadcastId != data.halloweenBroadcastId)
	{
		// Saved before the window opens, so each broadcast shows its promo once, even if the game
		// is closed while it is open.
		data.halloweenLastPromoShownForBroadcastId = data.halloweenBroadcastId;
		Save();
		OpenWindowInTurn<Mediator_UI_Halloween_Promo_Window>(facade);
		SendNotification(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::NotImportant());
	}
}

void Proxy_Halloween::End()
{
	// A player who has the quiz open may finish it.
	const auto* window = Find<Mediator_UI_Halloween_Quiz_Window>(facade);
	// The state stays as it is here. When the last answer is given, OnQuizAnswer sets a new end
	// date, so a quiz that ran over its time still leads to a full sale period.
	if (GetState() == State::QuizIsInProgress && window &&
		Get<Proxy_Current_Closable_Window_Stack>(facade).ContainsWindow(*window))
		return;
	data.halloweenState = State::IsNotActive;
	SaveAndSynchronize();
}

// Reads the file on first use and keeps the result until BeforeLobbyShown drops it. References to
// the quiz, and pointers from GetCurrentQuestion, must not be kept beyond that. A missing file
// gives a quiz without questions.
const Halloween_Quiz& Proxy_Halloween::GetQuiz()
{
	if (!quiz)
		quiz = Halloween_Quiz::Read(
			LoadText("HalloweenQuiz/quiz").value_or(""), Get<Proxy_Localization>(facade).GetCurrentLanguageCode());
	return *quiz;
}

const Halloween_Quiz::Question* Proxy_Halloween::GetCurrentQuestion()
{
	const auto& questions = GetQuiz().questions;
	// A negative index from the stored record counts as 0; the cast alone would turn it into a
	// huge number.
	const auto next = std::size_t(std::max(data.halloweenCurrentQuestionIndex, 0));
	return GetState() == State::QuizIsInProgress && next < questions.size() ? &questions[next] : nullptr;
}

void Proxy_Halloween::StartQuiz()
{
	// A second call does nothing, so the start is saved and announced once. The end date is left
	// alone: the time for the quiz runs from its activation, not from here.
	if (GetState() != State::QuizIsNotStarted)
		return;
	data.halloweenState = State::QuizIsInProgress;
	SaveAndSynchronize();
	SendNotification(ShowQuizWindowNotification, "start");
}

void Proxy_Halloween::OnQuizAnswer(bool isRight)
{
	if (isRight)
	{
		data.halloweenEarnedDiscountPercent += percent_for_answer;
		++data.halloweenRightAnswersNum;
	}
	++data.halloweenCurrentQuestionIndex;
	// The index must be raised before this check, and the state changed after it, because
	// GetCurrentQuestion returns null outside QuizIsInProgress. Between questions a local save is
	// enough; synchronization waits for the end of the quiz.
	if (GetCurrentQuestion())
		return Save();
	data.halloweenState = State::CouponIsNotBought;
	// The sale gets its own period, counted from the last answer, whatever was left of the quiz
	// time.
	data.deactivationDate =
		Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Hours(data.halloweenConfig.couponDurationHours);
	SaveAndSynchronize();
	SendNotification(AnalyticsHalloweenQuizFinishedEvent, data.halloweenRightAnswersNum);
}

void Proxy_Halloween::OnCouponBought(const Executor_Purchase& purchase)
{
	const auto sold = json::ReadRecord<Coupon_Halloween>(purchase.payload);
	// A purchase that is delivered again right after the first time has the same internal id and
	// must not add a second coupon.
	if (!sold || data.purchase == purchase.internalId)
		return;
	Get<Proxy_Coupon_Storage>(facade).AddBoughtCoupon(std::make_shared<Coupon_Halloween>(*sold), purchase.internalId);
	data.purchase = purchase.internalId;
	// A coupon from an earlier broadcast still goes to the storage, but does not touch the current
	// event. A coupon already marked as used is not set back either.
	if (sold->broadcastId == data.halloweenBroadcastId && GetState() != State::CouponIsApplied)
	{
		data.halloweenState = State::CouponIsNotApplied;
		data.couponBoughtDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	}
	SaveAndSynchronize();
}

void Proxy_Halloween::OnBookFinished(std::string_view bookFullId)
{
	// The record may not know yet that the coupon was used, or for which book. If the coupon had
	// already left the storage, this call would add it anew, which is why the event has to come
	// first.
	FollowCoupon();
	// Finishing any other book leaves the event as it is.
	if (GetState() != State::CouponIsApplied || data.halloweenCouponBookId != bookFullId)
		return;
	data.halloweenState = State::IsNotActive;
	SaveAndSynchronize();
}

void Mediator_UI_Halloween_Promo_Window::Close(std::function<void()> onComplete)
{
	// Every close that passes through here is reported as the click, before the window goes.
	SendNotification(Proxy_Halloween::AnalyticsHalloweenPromoOkClickedEvent);
	Window_Mediator::Close(std::move(onComplete));
}

void Window_UI_Halloween_Start::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("countdown", countdown);
	// The quiz starts only once this window has closed. StartQuiz has to precede the opening of
	// the quiz window, since there is no current question before it. The inner handler captures
	// nothing, so it does not depend on this window still existing.
	parts.Call("OnStartButtonClick", [this] {
		mediator->Close([] {
			Facade& facade = Facade::GetInstance();
			Get<Proxy_Halloween>(facade).StartQuiz();
			OpenWindow<Mediator_UI_Halloween_Quiz_Window>(facade);
		});
	});
}

void Mediator_UI_Halloween_Start_Window::Show()
{
	const auto& model = Get<Proxy_Halloween>(facade);
	// The icon may be tapped after the state has moved on; then nothing opens.
	if (model.GetState() != Proxy_Halloween::State::QuizIsNotStarted)
		return;
	_window->countdown->Start(model.GetEnd(), [this] { Close({}); });
	Open();
}

void Window_UI_Halloween_End::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("subheadingText", subheadingText);
	parts("coupon", coupon);
}

void Mediator_UI_Halloween_End_Window::Fill(const Offer&)
{
	const auto& model = Get<Proxy_Halloween>(facade);
	_window->coupon->SetState(model.GetCoupon());
	// When the quiz is over, the question index equals the number of questions answered, so three
	// right out of five shows as 3/5.
	_window->subheadingText.SetText(Format("{0} {1}/{2}", ToLocalized("#hlw_quiz_correct"),
		model.data.halloweenRightAnswersNum, model.data.halloweenCurrentQuestionIndex));
}
