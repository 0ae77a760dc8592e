/*
 * Follows a book coupon from the offer that sells it, through the storage, to the book whose price
 * it lowers. A broadcast brings the settings, the sale model activates an offer and turns its
 * purchase into a stored coupon, and icons, previews and info windows show what the storage holds.
 * Windows come and go only while frames run, so the tests let time pass after a tap before they
 * look. Other tests skip the purchase and put coupons into the storage themselves.
 */
#include "offers/book_coupon.h"

#include "assets/localization.h"
#include "game_test.h"
#include "lobby/preview/book_coupons.h"
#include "lobby/preview/book_preview.h"
#include "lobby/preview/open_book.h"
#include "lobby/promotions/promotion_column.h"
#include "offers_test.h"
#include "platform/services/store.h"
#include "wallet/book_passes.h"
#include "wallet/wallet.h"

namespace
{
constexpr char settings[] = R"({"durationHours": 2, "couponsByPaymentGroup": [
	{"sku": "com.orvane.quillmere.1_99_dollars", "discount": 30}]})";

struct Book_Coupon : Game_Test
{
	Book_Coupon()
	{
		StartGameAndGoToLobby();
		store::GetSandbox().answer = store::Outcome::delivered;
	}
	void Send(const char* id, const char* payload = settings)
	{
		// The broadcast's own dates are the same for each call. A test sets the length of an offer
		// by durationHours in the payload.
		AnnounceToPlayer({{.type = Names_Broadcast::SaleBookPrice,
			.id = id,
			.payload = payload,
			.startDate = "0",
			.finishDate = "4733510400000",
			.version = ""}});
	}
	Proxy_Sale_Book_Price& model() { return Get<Proxy_Sale_Book_Price>(facade); }
	Proxy_Coupon_Storage& storage() { return Get<Proxy_Coupon_Storage>(facade); }
	Node Icon(const std::string& id) const
	{
		return Get<Mediator_Active_Promotions_Panel>(facade).FindIcon("Mediator_UI_Sale_Book_Price_Coupon_Icon_" + id);
	}
	void Preview(const char* book)
	{
		facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview,
			Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(book));
		Advance(2);
	}
	void Tap(const char* button, const char* window)
	{
		// The button is looked for inside its window, because a name such as closeButton occurs in
		// several. The pause lets windows open or close before the next step.
		engine->Tap(Seen(button, Seen(window)).ToWorld({}));
		Advance(1.5);
	}
};
}

TEST_F(Book_Coupon, IsBoughtFliesToItsIconAndIsUsedInAPreview)
{
	Send("one");
	ShowLobby();
	RunUntil([this] { return bool(Seen("Window_UI_Sale_Book_Price_Promo")); });
	Advance(1);
	engine->Tap(Seen("buyButton", Seen("Window_UI_Sale_Book_Price_Promo")).ToWorld({}));
	const char* receipt = "Price_UI_Purchase_Completed_Window_Sale_Book";
	RunUntil([&] { return bool(Seen(receipt)); });
	Advance(2.5);
	// Looked up before the tap on collectButton, as the flight that starts there is followed
	// through this node.
	const Node coupon = Seen("coupon", Seen(receipt));
	ASSERT_TRUE(Icon("one"));
	engine->Tap(Seen("collectButton", Seen(receipt)).ToWorld({}));
	Advance(1.45);
	const auto corners = Icon("one").WorldCorners();
	// Shortly before the flight ends, the coupon has to be within 60 of the middle of its icon.
	// Two opposite corners give that middle: from 100 and 300 it would be 200.
	EXPECT_LT(std::abs(coupon.WorldPosition().x - (corners[0].x + corners[2].x) / 2), 60);
	Advance(1.5);
	EXPECT_FALSE(Seen(receipt));

	// The coupon is explained once, in the first preview.
	Preview("waltz1");
	EXPECT_TRUE(Icon("one"));
	// Closing the explanation doesn't use the coupon, which is still there for the next book.
	Tap("closeButton", "Window_UI_Sale_Book_Price_Info");
	Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	Advance(1);
	Preview("lp1");
	EXPECT_FALSE(Seen("Window_UI_Sale_Book_Price_Info"));
	// The explanation doesn't open by itself a second time, so this button is the way back to it.
	engine->Tap(Seen("saleBookPriceButton").ToWorld({}));
	Advance(1);
	Tap("useButton", "Window_UI_Sale_Book_Price_Info");
	EXPECT_EQ(storage().GetDiscountForBook("lp1"), 30);
	// After its use the window stays open, but a coupon can't be used twice, so the button is
	// gone.
	EXPECT_FALSE(Seen("useButton", Seen("Window_UI_Sale_Book_Price_Info")));
	Tap("okButton", "Window_UI_Sale_Book_Price_Info");
	// The icon outlasts the use as long as the preview is open, and disappears once the lobby is
	// back.
	EXPECT_TRUE(Icon("one"));
	EXPECT_FALSE(Seen("saleBookPriceButton"));
	Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	Advance(1.5);
	EXPECT_FALSE(Icon("one")) << "it has its book";
}

TEST_F(Book_Coupon, ThatIsBoughtOnAPageExplainsItselfThereAfterItsReceipt)
{
	Send("one");
	// Activated by hand, because this test buys the coupon on a page and doesn't wait for the
	// lobby to show the offer.
	EXPECT_TRUE(model().TryActivate());
	Preview("waltz1");
	OpenWindow<Mediator_UI_Sale_Book_Price_Promo_Window>(facade);
	Advance(1);
	Tap("buyButton", "Window_UI_Sale_Book_Price_Promo");
	const char* receipt = "Price_UI_Purchase_Completed_Window_Sale_Book";
	RunUntil([&] { return bool(Seen(receipt)); });
	Advance(3);
	// The receipt is still open after three seconds, and the explanation has to wait until it is
	// collected.
	EXPECT_FALSE(Seen("Window_UI_Sale_Book_Price_Info"));
	Tap("collectButton", receipt);
	Advance(4);
	EXPECT_FALSE(Seen(receipt));
	EXPECT_TRUE(Seen("useButton", Seen("Window_UI_Sale_Book_Price_Info")));
}

TEST_F(Book_Coupon, IsForTheBookOnThePageAndWorthSomethingThere)
{
	const auto coupon = std::make_shared<Coupon_Sale_Book_Price>("one", 30, "coupon");
	storage().AddCoupon(coupon, AddCurrencyObjectId::Debug);
	const auto book = [this](
						  const char* id) { return Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(id); };
	// The player has just read a chapter of another book.
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Manifest>(book("waltz1")->chapterManifest, facade));
	// No book is being previewed, so the window has none to use the coupon for. The manifest of
	// waltz1, left from reading, must not be taken for one.
	facade.RegisterProxy(std::make_shared<Proxy_Currently_Previewing_Book>(nullptr, facade));
	OpenCouponInfo(coupon, facade);
	Advance(1);
	EXPECT_TRUE(Seen("Window_UI_Sale_Book_Price_Info"));
	EXPECT_FALSE(Seen("useButton", Seen("Window_UI_Sale_Book_Price_Info"))) << "this one is only announced";
	// Takes the made-up state away again, so that the previews below don't start from it.
	facade.RemoveProxy(Proxy_Currently_Previewing_Book::Name);
	facade.RemoveProxy(Proxy_Current_Chapter_Manifest::Name);
	Tap("okButton", "Window_UI_Sale_Book_Price_Info");

	// The game may open a preview without animation when it starts.
	facade.SendNotification(
		Command_Open_Book_Preview::OpenBookPreview, book("lp1"), Command_Open_Book_Preview::NoAnimation);
	Advance(1);
	EXPECT_TRUE(Seen("useButton", Seen("Window_UI_Sale_Book_Price_Info")));
	Tap("closeButton", "Window_UI_Sale_Book_Price_Info");
	EXPECT_FALSE(Seen("Window_UI_Sale_Book_Price_Info")) << "it lies over the page";
	Get<Mediator_Play_Book_Preview_Window>(facade).Close({});
	Advance(1);

	// A reference to the lobby's own record. With a copy, the changes below would reach neither
	// the preview nor FindCouponsToUse.
	VO_Lobby_Book_Data& read = *book("waltz1");
	EXPECT_EQ(FindCouponsToUse(read, facade).size(), 1u);
	read.bookManifest.isFullyReleased = true;
	read.chapterProgress.hasCompleted = true;
	// The last available chapter of a fully released book is completed, so no chapter is left that
	// a coupon could make cheaper.
	read.chapterProgress.chapterNumber = read.bookManifest.availableChapters;
	Preview("waltz1");
	EXPECT_FALSE(Seen("saleBookPriceButton")) << "he has read it to its end";
	EXPECT_FALSE(Icon("one"));
	OpenCouponInfo(coupon, facade);
	Advance(1);
	EXPECT_FALSE(Seen("useButton", Seen("Window_UI_Sale_Book_Price_Info")));
	Tap("okButton", "Window_UI_Sale_Book_Price_Info");

	// The player opens a book that can use the new coupon.
	storage().AddCoupon(std::make_shared<Coupon_Sale_Book_Price>("two", 40, "coupon"), AddCurrencyObjectId::Debug);
	// The page of waltz1 is still open. It can't use the new coupon either, so the explanation
	// waits for the preview of lp1.
	Advance(2);
	EXPECT_FALSE(Seen("Window_UI_Sale_Book_Price_Info"));
	Preview("lp1");
	EXPECT_TRUE(Seen("useButton", Seen("Window_UI_Sale_Book_Price_Info")));

	Get<Proxy_Book_Passes_Storage>(facade).AddAndActivatePurchasedPass("lp1", VO_Book_Pass_Storage::Type::Gold, 1);
	EXPECT_TRUE(FindCouponsToUse(*book("lp1"), facade).empty()) << "a pass has made all of it free";
}

TEST_F(Book_Coupon, ThatThePlayerTapsOnACoverIsTheOneThatHeUses)
{
	storage().AddCoupon(std::make_shared<Coupon_Halloween>("quiz", 40), AddCurrencyObjectId::Debug);
	storage().AddCoupon(std::make_shared<Coupon_Sale_Book_Price>("one", 30, "coupon"), AddCurrencyObjectId::Debug);
	Advance(2);
	// With two coupons the tag on the cover stands for the better one. The quiz coupon with 40
	// opens, although the one with 30 was added later.
	engine->Tap(Seen("couponTag").ToWorld({}));
	Advance(2);
	Tap("useButton", "Window_UI_Halloween_Coupon");
	EXPECT_EQ(storage().GetRedeemableCoupon()->discount, 30) << "the smaller one is left";
}

TEST_F(Book_Coupon, OfTheQuizIsThereInTheLanguagesOfTheQuiz)
{
	const auto quiz = std::make_shared<Coupon_Halloween>("quiz", 50);
	storage().AddCoupon(quiz, AddCurrencyObjectId::Debug);
	storage().AddCoupon(std::make_shared<Coupon_Sale_Book_Price>("one", 30, "coupon"), AddCurrencyObjectId::Debug);
	const auto best = [this] {
		// Gives the icons time to follow a change of coupons or language. hasIcon doesn't wait by
		// itself and therefore has to be asked after best().
		Advance(3);
		return FindCouponsToUse(*Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull("waltz1"), facade)
			.front()
			->broadcastId;
	};
	const auto hasIcon = [&] {
		return bool(Get<Mediator_Active_Promotions_Panel>(facade).FindIcon(GetCouponIconId(*quiz)));
	};
	EXPECT_EQ(best(), "quiz");
	EXPECT_TRUE(hasIcon());
	Localization arabic = Get<Proxy_Localization>(facade).GetLocalizationData();
	arabic.currentLanguage = "ar";
	Get<Proxy_Localization>(facade).SetLocalizationData(arabic);
	// The quiz coupon is worth more, 50 against 30, but in Arabic it is neither offered for a book
	// nor shown as an icon.
	EXPECT_EQ(best(), "one");
	EXPECT_FALSE(hasIcon());
}

TEST_F(Book_Coupon, IsTheOneThatWasPaidFor)
{
	Send("one");
	EXPECT_TRUE(model().TryActivate());
	// Two payments that are begun while the first offer runs. They differ only in internalId,
	// which tells a second purchase from a repeated delivery.
	Executor_Purchase first = model().GetOffer()->purchase;
	first.internalId = 1;
	Executor_Purchase again = first;
	again.internalId = 2;
	// Three hours are more than the two of durationHours, so the offer is over before either
	// payment is delivered.
	Advance(3 * 60 * 60);
	EXPECT_FALSE(model().GetOffer());
	Send("two", R"({"durationHours": 2, "couponsByPaymentGroup": [
		{"sku": "com.orvane.quillmere.1_99_dollars", "discount": 60}]})");
	EXPECT_TRUE(model().TryActivate());

	// Each purchase is delivered twice: four calls must give two coupons. They carry the discount
	// of 30 that was paid for, not the 60 now on sale.
	for (const Executor_Purchase& purchase : {first, first, again, again})
		model().SetCouponBought(purchase);
	const auto coupons = storage().GetCouponsOfType(CouponType::SaleBookPrice);
	ASSERT_EQ(coupons.size(), 2) << "one for each purchase";
	EXPECT_EQ(coupons[0]->discount, 30);
	EXPECT_TRUE(model().GetOffer()) << "the other one is still for sale";
	// The second offer is still running, so there is nothing new to activate.
	EXPECT_FALSE(model().TryActivate());
}

TEST_F(Offers_Test, ACouponComesOnceHoweverOftenTheGameIsKilled)
{
	int saves = 0;
	// Each round allows one more save than the last before the game is killed: 0, 1, 2 and so on.
	// The loop ends with the first round in which the delivery gets through.
	for (bool isKilled = true; isKilled; ++saves)
	{
		Add<Proxy_Coupon_Storage>();
		Executor_Purchase purchase;
		// Coupons of earlier rounds stay in the storage, so each round needs an id of its own and
		// expects saves + 1 coupons.
		purchase.internalId = saves + 1;
		purchase.payload = json::WriteRecord(Coupon_Sale_Book_Price(std::to_string(saves), 30, "coupon"));
		const auto deliver = [&] { Add<Proxy_Sale_Book_Price>().SetCouponBought(purchase); };
		isKilled = IsKilledAfter(saves, deliver);
		Start();
		auto& storage = Add<Proxy_Coupon_Storage>();
		// After the restart the same purchase is delivered again. It must add the coupon if the
		// kill prevented that, and add nothing if it was saved already.
		deliver();
		EXPECT_EQ(storage.GetCouponsOfType(CouponType::SaleBookPrice).size(), saves + 1) << saves;
	}
	// If no round were cut short, the loop would stop at 1 and prove nothing.
	EXPECT_GT(saves, 1);
}

TEST_F(Book_Coupon, IsNotThereWithoutSoundSettings)
{
	int id = 0;
	// Each payload has one defect: no coupons, no duration, a discount above 100, an unusable sku,
	// or text that isn't JSON.
	for (const char* payload :
		{R"({"durationHours": 2})",
			R"({"durationHours": 0, "couponsByPaymentGroup": [{"sku": "com.orvane.quillmere.1_99_dollars", "discount": 30}]})",
			R"({"durationHours": 2, "couponsByPaymentGroup": [{"sku": "com.orvane.quillmere.1_99_dollars", "discount": 150}]})",
			R"({"durationHours": 2, "couponsByPaymentGroup": [{"sku": "free", "discount": 30}]})", "["})
	{
		// A new id for each payload, so that none can be taken for the broadcast before it.
		Send(std::to_string(++id).c_str(), payload);
		EXPECT_FALSE(model().TryActivate()) << payload;
		EXPECT_FALSE(model().GetOffer()) << payload;
	}
	TakeProblems();
}
