/*
 * Checks the closet as a player meets it: the story's own closets, the one opened from the menu,
 * and the payment for looks. The fixture loads looks from a book's bundles, makes up a bag, and
 * registers them in the facade, where the game and the tests both find them. A test calls Begin,
 * goes on to a point of the story, lets time pass, taps, and compares the screen, the player's
 * data and the save. The time between taps matters, because a tap during a slide is treated
 * differently from one after it.
 */
#include "closet/closet_button.h"
#include "closet/closet_choice.h"
#include "closet/closet_window.h"
#include "core/config/remote_config.h"
#include "core/notification_wait.h"
#include "story_scene_test.h"
#include "wallet_test.h"

using testing::ElementsAre;
using testing::HasSubstr;

// A chapter with the clothes of a real book: tests/data/story/closet.ink.
struct Closet_Test : Story_Scene_Test
{
	// Two steps up from the program and then into the content: a/bin/backend would give
	// a/content/bundles/android/2/waltz. The bundles have to be there, since the looks are read
	// from them.
	const std::filesystem::path book =
		std::filesystem::path(BACKEND_PROGRAM).parent_path().parent_path() / "content/bundles/android/2/waltz";

	void Begin() { Story_Scene_Test::Begin(ReadText("tests/data/story/closet.json")); }
	// Continues to the point where the player has chosen a body and is to choose an outfit.
	void BeginAtOutfits()
	{
		Begin();
		GoOnTo("OpenFaceCloset");
		Advance(2);
		Tap(Part("confirmButton"));
		GoOnTo("OpenCloset");
		Advance(3);
		// The way here passes a set that the book doesn't have, which is reported. Taking the
		// report now leaves later calls of TakeProblems with what the test itself causes.
		TakeProblems();
	}
	// InitializeLooks comes last because it settles what she wears from the looks registered
	// before it. The bodies lie beside book1 and get no manifest here, so they don't go through
	// Load.
	void LoadLooks() override
	{
		std::vector<Look<Asset_Full_Player>> bodies;
		for (const std::string id : {"rose", "iris"})
			bodies.push_back(LoadLook<Asset_Full_Player>("phenotypes/" + id + ".hd", id));
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Player_Phenotypes>(bodies, facade));
		Load<Asset_Player_Outfit>({"wz1_blouse", "wz1_countess", "wz1_carmen", "wz1_page"});
		Load<Asset_Player_Haircut>({"long", "up"});
		Load<Asset_Player_Decorate>({"mask_swan", "mask_fox", "mask_moth"});
		LoadBag();
		InitializeLooks(facade);
	}
	// Adds a bag, because no book has one yet.
	void LoadBag()
	{
		Mapping_Common_Set mapping;
		mapping.id = "satchel";
		mapping.belongsToSets = {"ball"};
		Manifest_Player_Looks<Asset_Player_Bag> manifest;
		manifest.mappings = {mapping};
		facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Bags_Manifest>(manifest, facade));
		const auto satchel = std::make_shared<Asset_Player_Bag>();
		satchel->name = mapping.id;
		satchel->priceTier = 101;
		satchel->fullbodySprite = Draw("satchel");
		facade.RegisterProxy(
			std::make_shared<Proxy_Loaded_Player_Bags>(std::vector<Look<Asset_Player_Bag>>{satchel}, facade));
	}

	template <typename Asset>
	Look<Asset> LoadLook(const std::string& bundle, const std::string& id) const
	{
		const auto look = std::make_shared<Asset>(Bundle(bundle, book / bundle).Load<Asset>());
		look->name = id;
		return look;
	}
	// Registers the manifest and the loaded looks separately. The manifest comes whole from the
	// book while ids picks what is loaded, so an empty list gives a chapter that lists looks but
	// has none, as AChapterMayHaveNoHair needs.
	template <typename Asset>
	void Load(const std::vector<std::string>& ids)
	{
		const std::string folder = std::string("book1/") + Asset::folder;
		facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Looks_Manifest<Asset>>(
			Bundle("manifest", book / folder / "manifest").LoadRecord<Manifest_Player_Looks<Asset>>(), facade));
		std::vector<Look<Asset>> looks;
		for (const std::string& id : ids)
			looks.push_back(LoadLook<Asset>(folder + "/" + id + ".hd", id));
		facade.RegisterProxy(std::make_shared<Proxy_Loaded_Looks<Asset>>(looks, facade));
	}

	Window_Look_Closet& Closet() const { return *Get<Mediator_Look_Closet_Window>(facade).lookCloset; }
	// The ids of the looks in the row, in the order in which the player sees them.
	std::vector<std::string> Row() const
	{
		std::vector<std::string> ids;
		for (const auto& icon : Closet().GetNode().GetAllDown<Template_Toggle_Icon_Closet>())
			ids.push_back(icon->toggleId);
		return ids;
	}
	Node Icon(std::string_view id) const
	{
		for (const auto& icon : Closet().GetNode().GetAllDown<Template_Toggle_Icon_Closet>())
			if (icon->toggleId == id)
				return icon->GetNode();
		return {};
	}
	void Try(std::string_view id)
	{
		Tap(Icon(id));
		Advance(1);
	}
	void Wear(std::string_view button)
	{
		Tap(Part(button));
		Advance(1);
	}
	// The menus come when the upper edge is touched.
	void OpenOwnCloset()
	{
		// The closetButton can't be used while the closet is locked, which is why some tests call
		// SetClosetLocked(false) before they come here.
		engine->Tap({540, 1850});
		Advance(0.5);
		Tap(Part("closetButton"));
		Advance(2);
		EXPECT_TRUE(Closet().GetNode().IsActive());
	}
	std::string ShownButton() const
	{
		// Joins the names of the buttons that are shown, so two at once give a text that equals
		// neither and the comparison fails.
		std::string shown;
		for (const char* name : {"confirmButton", "buyButton", "alreadyPaidButton", "blockedqueren_anniu"})
			if (Part(name).IsActive())
				shown += name;
		return shown;
	}
	std::string Shown(std::string_view layer) const
	{
		// The search starts at the closet's figure because playerCommon has layers of the same
		// name, such as bag. The result is the name of the picture, not of the look: mask_swan
		// gives "worn".
		const Image image(Part(layer, Part("fullbodyTemplate")));
		return image.IsActive() ? image.GetPicture().Name() : "";
	}
	void SetDiamonds(int count)
	{
		auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
		wallet.AddDiamonds(count - wallet.totalDiamonds(), "test", AddCurrencyObjectId::Debug);
	}
	int Diamonds() const { return Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(); }
	const VO_Player_Overall_Data& Player() const { return Get<Proxy_Player_Overall_Data>(facade).playerData(); }
};

// One walk through five closets of the story with a small purse: 10 diamonds are too few for the
// dress at 17, 20 leave 3, and the bag takes those, so the hair at the end can't be bought.
TEST_F(Closet_Test, TheStoryGoesOnInTheChosenLook)
{
	Begin();
	SetDiamonds(10);
	VO_Not_Enough_Resource lack;
	// Keeps the last report of missing diamonds. The variable lack is declared first, so it
	// outlives the observer that writes to it. With 10 diamonds and a price of 17, the report must
	// say 7.
	const Observer_Notification shortage(facade, {VO_Not_Enough_Resource::NotEnoughResource.name},
		[&](const Notification& notification) { lack = notification.Body<VO_Not_Enough_Resource>(); });
	GoOnTo("OpenFaceCloset");
	Advance(2);
	EXPECT_THAT(Row(), ElementsAre("rose", "iris"));
	EXPECT_EQ(ShownButton(), "confirmButton");
	Try("iris");
	Wear("confirmButton");
	EXPECT_EQ(Player().phenotype, "iris");
	EXPECT_FALSE(Closet().GetNode().IsActive());

	// The story skips a set that the book doesn't have.
	GoOnTo("DialogueLine", "Here I am");
	GoOnTo("OpenCloset");
	Advance(3);
	EXPECT_THAT(TakeProblems(), ElementsAre(HasSubstr("no outfit to offer")));
	EXPECT_THAT(Row(), ElementsAre("wz1_countess", "wz1_page", "wz1_carmen"));
	EXPECT_EQ(ShownButton(), "buyButton");
	EXPECT_EQ(Text(Part("price", Part("buyButton"))).GetText(), "17");
	Wear("buyButton");
	EXPECT_EQ(lack.amount, 7);
	EXPECT_FALSE(lack.showTopMenu) << "the closet has one";
	EXPECT_EQ(Diamonds(), 10);
	EXPECT_EQ(Player().outfit, "wz1_blouse");
	EXPECT_EQ(Get<Proxy_Ink_Story>(facade).VariableText("gown"), "");
	EXPECT_FALSE(Part("tipObj", Closet().GetNode()).IsActive());

	SetDiamonds(20);
	// Both later taps fall into the time while the closet closes. The other outfit must not
	// replace the one bought, and the diamonds must be taken once: 20 - 17 = 3.
	Tap(Part("buyButton"));
	Tap(Icon("wz1_page"));
	Advance(0.2);
	EXPECT_TRUE(Part("tipObj", Closet().GetNode()).IsActive());
	Tap(Part("blockedqueren_anniu"));
	EXPECT_EQ(Diamonds(), 3);
	EXPECT_THAT(Utility_Book_Progress::GetStoryStateFor("waltz1")->stateJson, HasSubstr("wz1_countess"))
		<< "the story remembers it even if he leaves now";
	GoOnTo("DialogueLine", "as nobody in wz1_countess");
	EXPECT_EQ(Player().outfit, "wz1_countess") << "it takes no second choice while it closes";
	EXPECT_EQ(Image(Part("outfitImage", Part("playerCommon"))).GetPicture(),
		Get<Proxy_Loaded_Player_Outfits>(facade).Find("wz1_countess")->dialogueSprite);
	EXPECT_EQ(Get<Proxy_Ink_Story>(facade).VariableText("isPremiumOutfitOn"), "True");

	GoOnTo("OpenDecorCloset");
	Advance(2);
	EXPECT_THAT(Row(), ElementsAre("mask_moth", "mask_fox", "mask_swan", "default"));
	EXPECT_TRUE(Part("programDecorPanelBg").IsActiveInTree());
	EXPECT_FALSE(Part("programLookPanelBg").IsActive());
	EXPECT_TRUE(Part("ItemTips").IsActive());
	EXPECT_EQ(Text(Part("ItemName")).GetText(), "Choose a detail");
	Tap(Part("ItemTips"));
	EXPECT_FALSE(Part("ItemTips").IsActive());
	Try("default");
	EXPECT_EQ(Shown("decor"), "");
	Try("mask_swan");
	EXPECT_EQ(Shown("decor"), "worn");
	Tap(Part("confirmButton"));
	EXPECT_TRUE(Utility_Book_Progress::GetCustomStateFor("waltz1")->shouldForceContinue)
		<< "whoever leaves now does not choose again";

	GoOnTo("OpenBagCloset");
	Advance(2);
	EXPECT_THAT(Row(), ElementsAre("satchel", "default"));
	EXPECT_EQ(Shown("bag"), "satchel");
	Wear("buyButton");
	EXPECT_EQ(Diamonds(), 0);
	EXPECT_TRUE(Get<Proxy_Premium_Content_Save_Data>(facade).IsBagAlreadyBought("satchel"));
	GoOnTo("DialogueLine", "Who am I");
	EXPECT_EQ(Image(Part("bag", Part("playerCommon"))).GetPicture().Name(), "satchel");

	GoOnTo("DialogueLine", "Back to work");
	EXPECT_EQ(Player().outfit, "wz1_blouse");
	EXPECT_EQ(Player().decorate, "mask_swan");
	GoOnTo("DialogueLine", "And back");
	EXPECT_EQ(Player().outfit, "wz1_countess");
	EXPECT_EQ(Player().bag, "default");

	// The closet command is the last one before a choice.
	GoOnTo("OpenHairCloset");
	Advance(2);
	Wear("buyButton");
	EXPECT_EQ(Key(), "OpenHairCloset") << "there are no diamonds left";
	Try("long");
	Wear("confirmButton");
	GoOnTo("Choices");
	Advance(2);
	scene->SetShowTips(true);
	const auto isSavedAsLocked = [] {
		return Utility_Book_Progress::GetPlayerOverallDataFor("waltz1")->isClosetLocked;
	};
	EXPECT_FALSE(isSavedAsLocked());
	Answer(0);
	GoOnTo("DialogueLine", "Enough");
	EXPECT_TRUE(isSavedAsLocked()) << "the game may be killed here";
	EXPECT_EQ(Part("closetButton").InteractableInTree(), false);
	EXPECT_FALSE(Part("tipObj", scene->GetNode()).IsActive()) << "it would point at a locked closet";
}

// Cuts the purchase off after 0, 1, 2 and more saves until it runs to its end. At each cut the
// save must hold the dress or all 20 diamonds; both together are allowed, neither is not.
TEST_F(Closet_Test, WhoeverIsKilledWhileBuyingHasTheDressOrTheDiamonds)
{
	BeginAtOutfits();
	SetDiamonds(20);
	const auto isOwned = [] {
		const auto bought = Utility_Book_Progress::GetPremiumContentDataFor("waltz1");
		return bought && Contains(bought->boughtPremiumOutfits, "wz1_countess");
	};
	// A new proxy is made for each reading, so the amount isn't that of the proxy registered in
	// the facade, which the purchase works on.
	const auto diamonds = [this] { return Proxy_Player_Monetary_Data(facade).totalDiamonds(); };
	int saves = 0;
	const auto isKilled = [&] {
		// Each round writes the wallet and an empty list of purchases first; otherwise a dress
		// saved by an earlier round would make isOwned true.
		Get<Proxy_Player_Monetary_Data>(facade).Save();
		Utility_Book_Progress::SetPremiumContentDataFor("waltz1", {});
		return IsKilledAfter(saves, [this] { Tap(Part("buyButton")); });
	};
	for (; isKilled(); ++saves)
		EXPECT_TRUE(isOwned() || diamonds() == 20) << "after " << saves << " saves";
	// More than 2 means cuts after 0, 1 and 2 saves at least, so the loop can't have passed by
	// testing nothing.
	EXPECT_GT(saves, 2);
	EXPECT_TRUE(isOwned());
	EXPECT_EQ(diamonds(), 3);
}

TEST_F(Closet_Test, EachDiscountPaysForADress)
{
	facade.RegisterProxy(std::make_shared<Proxy_Firebase_Remote_Config>(facade));
	facade.RegisterMediator(std::make_shared<Mediator_Firebase_Controller>(facade));
	BeginAtOutfits();
	Try("wz1_page");
	Wear("confirmButton");
	Get<Proxy_Player_Overall_Data>(facade).SetClosetLocked(false);
	GoOnTo("DialogueLine", "as a page");
	while (!Key().empty())
		Advance(0.1);
	OpenOwnCloset();

	auto& tickets = Get<Proxy_Event_Ticket>(facade);
	auto& coupons = Get<Proxy_Coupon_Storage>(facade);
	struct Case
	{
		// Runs in the loop right before the dress is tried on. The fields diamonds and tickets are
		// what the purchase takes; tickets stays 0 where a case leaves it out.
		std::function<void()> give;
		std::string picture;
		std::string price;
		int diamonds;
		int tickets = 0;
	};
	// Each case is added to those above it and takes precedence over them.
	const Case cases[] = {
		{[] {}, "rewards/diamond", "17", 17},
		{[this] { Get<Proxy_Premium_Subscription>(facade).store.sku = "subscribe.week"; }, "rewards/member", "14", 14},
		{[&] {
			 // The coupon replaces the member's discount instead of adding to it: 17 less 30
			 // percent is 11.9, asked as 12, while 17 less 20 percent is 13.6, asked as 14. Both
			 // together would give 9.52.
			 coupons.AddCoupon(
				 std::make_shared<Coupon_Sale_Book_Price>("sale", 30, "coupon"), AddCurrencyObjectId::Purchase);
			 coupons.TryActivateCouponForBook(coupons.GetRedeemableCoupon(), "waltz1");
		 },
			"rewards/coupon", "12", 12},
		{[&] { tickets.AddTickets(EventTicketType::quantaofuzhuang_piao, 1, "nes", AddCurrencyObjectId::Purchase); },
			"rewards/outfit_ticket", "1", 0, 1},
		{[this] {
			 Get<Proxy_Book_Passes_Storage>(facade).AddAndActivatePurchasedPass(
				 "waltz1", VO_Book_Pass_Storage::Type::Hour, 7);
		 },
			"rewards/hour_pass", "0", 0},
		{[this] {
			 Get<Proxy_Book_Passes_Storage>(facade).AddAndActivatePurchasedPass(
				 "waltz1", VO_Book_Pass_Storage::Type::Gold, 8);
		 },
			"rewards/gold_pass", "0", 0},
	};
	const Node menu = Part("UIStoryTopMenu");
	for (const Case& discount : cases)
	{
		SCOPED_TRACE(discount.picture);
		// Starts again without the dress.
		Utility_Book_Progress::SetPremiumContentDataFor("waltz1", {});
		// The save is emptied before the proxy is set up for the book again; in the other order
		// the dress would still count as bought.
		Get<Proxy_Premium_Content_Save_Data>(facade).InitializeForBook("waltz1");
		Get<Proxy_Player_Overall_Data>(facade).SetOutfit("wz1_page");
		SetDiamonds(20);
		// Goes to the other outfit before the discount starts, so trying the dress afterwards is a
		// change and the button shows the new price.
		Try("wz1_page");
		discount.give();
		const int ticketsBefore = tickets.GetTicketsAmount();
		Try("wz1_countess");
		const Node button = Part("buyButton");
		EXPECT_EQ(Image(Part("currency", button)).GetPicture().Name(), discount.picture);
		EXPECT_EQ(Text(Part("price", button)).GetText(), discount.price);
		const bool isMember = std::string_view(discount.picture) == "rewards/member";
		EXPECT_EQ(Text(Part("badgeText", button)).GetText(), isMember ? "20%OFF" : "");
		EXPECT_EQ(Part("goldItemSelection", Icon("wz1_countess")).IsActive(), discount.picture == "rewards/gold_pass");
		// The sum is 1 when one of the two counters is shown, would be 2 with both, and is 0 for a
		// free dress, which needs neither.
		EXPECT_EQ(Part("diamonds", menu).Alpha() + Part("tickets", menu).Alpha(), discount.price == "0" ? 0 : 1);
		Wear("buyButton");
		EXPECT_EQ(Player().outfit, "wz1_countess");
		EXPECT_EQ(Diamonds(), 20 - discount.diamonds);
		EXPECT_EQ(tickets.GetTicketsAmount(), ticketsBefore - discount.tickets);
	}
	EXPECT_EQ(Get<Proxy_Ink_Story>(facade).VariableText("gown"), "wz1_page") << "the one that the story asked for";
}

TEST_F(Closet_Test, ThePlayerChangesClothesAndComesBack)
{
	Begin();
	SetDiamonds(100);
	for (const char* step : {"OpenFaceCloset", "OpenCloset", "OpenDecorCloset", "OpenBagCloset"})
	{
		GoOnTo(step);
		Advance(2);
		EXPECT_FALSE(Part("closetTabToggle").IsActive());
		// Takes whatever is offered first, bought or free, which is why the purse holds 100. The
		// result of ShownButton works as a name here because only one button is shown.
		Tap(Part(ShownButton()));
	}
	GoOnTo("DialogueLine", "And back");
	TakeProblems();
	while (!Key().empty())
		Advance(0.1);
	OpenOwnCloset();
	Tap(Part("closeButton"));
	Advance(2);
	EXPECT_EQ(Part("playerCommon").Alpha(), 1);
	EXPECT_THAT(Text(Part("characterMessage", Part("playerCommon"))).GetText(), HasSubstr("And back"));

	GoOnTo("OpenHairCloset");
	facade.SendNotification(Panel_Call_And_Closet_Buttons::ClosetButtonPressed);
	EXPECT_FALSE(facade.HasProxy(Proxy_User_Closet_Is_Opened_Meta::Name)) << "the story has its own open";
	Advance(2);
	Try("up");
	Wear("buyButton");
	GoOnTo("Choices");
	Advance(2);

	facade.SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
	OpenOwnCloset();
	EXPECT_THAT(Row(), ElementsAre("wz1_blouse", "wz1_page", "wz1_countess", "wz1_carmen"));
	EXPECT_EQ(ShownButton(), "blockedqueren_anniu");
	Tap(Part("haircutsButton"));
	Advance(2);
	EXPECT_EQ(ShownButton(), "blockedqueren_anniu");
	Try("long");
	Wear("confirmButton");
	EXPECT_EQ(Player().haircut, "long");
	EXPECT_EQ(ShownButton(), "blockedqueren_anniu");
	Try("up");
	EXPECT_EQ(ShownButton(), "alreadyPaidButton");
	Tap(Part("outfitsButton"));
	Advance(2);
	EXPECT_EQ(Shown("outfit"), "fullbody");
	Closet().SelectTab(closet_decorates);
	EXPECT_EQ(Row().back(), "default");
	Closet().SelectTab(closet_outfits);

	// The story is paused while the closet is open, and unchanged afterwards.
	facade.SendNotification("TryToContinueStory");
	Tap(Part("closeButton"));
	Advance(0.1);
	// A tab tapped during the closing must not bring the figure back or keep the window in the
	// stack, or the story would stay covered.
	Tap(Part("haircutsButton"));
	Advance(2);
	EXPECT_FALSE(Part("fullbodyTemplate").IsActive()) << "it takes no wish while it closes";
	EXPECT_FALSE(Closet().GetNode().IsActive());
	EXPECT_FALSE(stack->HasSomeWindow());
	EXPECT_EQ(Part("UIStory").Alpha(), 1);
	EXPECT_EQ(Key(), "Choices") << "no time has passed for the answers";

	const Node things = Part("Window_Choose_Item");
	Get<Mediator_Choose_Item_Window>(facade).Open();
	OpenOwnCloset();
	EXPECT_EQ(things.Alpha(), 0);
	Tap(Part("closeButton"));
	Advance(2);
	EXPECT_TRUE(things.Alpha() == 1 && things.BlocksTouches()) << "there is still something to choose from";
	things.SetActive(false);
	Answer(1);
	GoOnTo("DialogueLine", "Enough");
}

TEST_F(Closet_Test, ATicketThatPaidForADressIsNoLongerThePriceOfAnAnswer)
{
	Begin();
	// These looks can be confirmed without paying, so the ticket is still there when the answers
	// come.
	const std::pair<const char*, const char*> looks[] = {{"OpenFaceCloset", "rose"}, {"OpenCloset", "wz1_page"},
		{"OpenDecorCloset", "default"}, {"OpenBagCloset", "default"}, {"OpenHairCloset", "long"}};
	Get<Proxy_Event_Ticket>(facade).AddTickets(EventTicketType::xuanze_piao, 1, "nes", AddCurrencyObjectId::Purchase);
	for (const auto& [step, look] : looks)
	{
		GoOnTo(step);
		Advance(2);
		Try(look);
		Wear("confirmButton");
	}
	TakeProblems();
	GoOnTo("Choices");
	Advance(2);
	const auto currency = [this] { return Image(Part("currency", Part("secondButton"))).GetPicture().Name(); };
	EXPECT_EQ(currency(), "rewards/choice_ticket");
	OpenOwnCloset();
	Try("wz1_countess");
	Wear("buyButton");
	Tap(Part("closeButton"));
	Advance(2);
	EXPECT_EQ(currency(), "rewards/diamond");
}

TEST_F(Closet_Test, ARowMayBeEmptyWhenSheHasChanged)
{
	BeginAtOutfits();
	// Changes the row at each moment of the slide. From the second time on, the closet has already asked for a bag.
	for (int moment = 1; moment <= 12; ++moment)
	{
		Closet().SetOptions(closet_outfits, closet_outfits.findAll(facade));
		// Switches between two outfits so that each round starts a change, which the empty row
		// then interrupts after 0.06, 0.12 and so on up to 0.72.
		Closet().SelectWithId(moment % 2 == 0 ? "wz1_blouse" : "wz1_page");
		Advance(moment * 0.06);
		Closet().SetOptions(closet_bags, {});
		Closet().SelectFirstOption();
		Advance(2);
		EXPECT_THAT(Text(Part("title")).GetText(), testing::EndsWith("0/0"));
		facade.SendNotification(Mediator_UI_Window::OffersChanged);
		EXPECT_EQ(ShownButton(), "blockedqueren_anniu") << "there is nothing to wear";
	}
}

TEST_F(Closet_Test, AChapterMayHaveNoHair)
{
	Begin();
	Load<Asset_Player_Haircut>({});
	GoOnTo("OpenFaceCloset");
	Advance(2);
	Try("iris");
	Tap(Part("confirmButton"));
	Advance(2);
	EXPECT_EQ(Player().phenotype, "iris");
	// The matcher Each also accepts an empty list, so this only rules out problems of another
	// kind.
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("Haircut with id of")));
}

TEST_F(Closet_Test, SheHasABodyEvenWhenTheMakersHaveWithdrawnHers)
{
	Begin();
	Get<Proxy_Player_Overall_Data>(facade).SetPhenotype("tulip");
	// An id without a loaded body falls back to the first one, here rose, since LoadLooks lists it
	// first.
	EXPECT_EQ(Closet_Look::Worn(facade).phenotype, Get<Proxy_Loaded_Player_Phenotypes>(facade).phenotypes.front());
	EXPECT_THAT(TakeProblems(), testing::Each(HasSubstr("Phenotype with id of tulip")));
}

TEST_F(Closet_Test, OnlyTheLatestWishWaits)
{
	Begin();
	GoOnTo("OpenFaceCloset");
	Advance(2);
	Tap(Part("confirmButton"));
	GoOnTo("OpenCloset");
	Advance(2);
	TakeProblems();
	const Node figure = Part("fullbodyTemplate");
	// The first of the things is the outfit. This tells what the figure wears, which lags behind
	// the selection while she slides.
	const auto outfit = [&] { return figure.Get<Template_Fullbody_Closet>()->GetLook().things[0]->id(); };
	const float middle = figure.AnchoredPosition().x;
	// The selection goes from wz1_countess to wz1_page, wz1_carmen and back to wz1_page. The
	// figure leaves in the old outfit, comes in from the other side, and ends in the outfit of the
	// last tap.
	Tap(Part("switchRight"));
	Tap(Part("switchRight"));
	Tap(Part("switchLeft"));
	Advance(0.3);
	EXPECT_GT(figure.AnchoredPosition().x, middle) << "she leaves to the right";
	EXPECT_EQ(outfit(), "wz1_countess");
	Advance(0.3);
	EXPECT_LT(figure.AnchoredPosition().x, middle);
	Advance(1.3);
	EXPECT_EQ(outfit(), "wz1_page");
	EXPECT_EQ(figure.AnchoredPosition().x, middle);
	// From 2/3 the first step leads to 1/3 and the second round the end to 3/3, while the title
	// waits for the figure.
	Tap(Part("switchLeft"));
	Tap(Part("switchLeft"));
	EXPECT_EQ(Text(Part("title")).GetText(), "Look 2/3") << "she has not come yet";
	Advance(2);
	EXPECT_EQ(Text(Part("title")).GetText(), "Look 3/3") << "the row goes round";

	// Closing the closet drops waiting changes.
	Tap(Part("switchRight"));
	Tap(Part("switchRight"));
	// Neither step may arrive: wz1_carmen stays on, and the callback is still called once.
	Closet().SetActive(false, Hear("closed"));
	Advance(2);
	EXPECT_EQ(outfit(), "wz1_carmen");
	EXPECT_THAT(heard, ElementsAre("closed"));
}

TEST_F(Closet_Test, WhatCanBeBoughtComesFirstAndTheDearestBeforeTheOthers)
{
	Begin();
	const auto sorted = [this] {
		std::string ids;
		// What is not yet bought comes first by falling price, then default, then what is bought,
		// again with the dearest first: once both are bought, mask_moth still stands before
		// mask_fox.
		for (const auto& mask : closet_decorates.Sort(closet_decorates.findAll(facade), facade))
			ids += mask->id() + " ";
		return ids;
	};
	auto& owned = Get<Proxy_Premium_Content_Save_Data>(facade);
	EXPECT_EQ(sorted(), "mask_moth mask_fox mask_swan default ");
	owned.AddBoughtPremiumDecorate("mask_moth");
	EXPECT_EQ(sorted(), "mask_fox mask_swan default mask_moth ");
	owned.AddBoughtPremiumDecorate("mask_fox");
	EXPECT_EQ(sorted(), "mask_swan default mask_moth mask_fox ");
}

TEST_F(Closet_Test, AnEarlierChapterHasNoClothesOfALaterOne)
{
	Begin();
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	VO_Player_Overall_Data later = player.playerData();
	later.outfit = "wz5_sunday";
	later.haircut = "ponytail";
	later.decorate = "mask_fox";
	later.seenOutfits = {"wz1_countess", "wz5_sunday"};
	Utility_Book_Progress::SetPlayerOverallDataFor("waltz1", later);
	// Takes over the later chapter's save; InitializeLooks then replaces what this chapter hasn't
	// loaded. The outfit and the hair fall back to defaults, but mask_fox exists here and stays.
	player.InitializeForChapter(*Get<Proxy_Current_Chapter_Manifest>(facade).chapter);
	InitializeLooks(facade);
	EXPECT_EQ(Player().outfit, "wz1_blouse");
	EXPECT_EQ(Player().haircut, "long");
	EXPECT_EQ(Player().decorate, "mask_fox");
	// Three ids are remembered, with the blouse added; wz5_sunday has no look here, so two looks
	// are given.
	EXPECT_EQ(GetSeenOutfits(facade).size(), 2u) << "the blouse is everybody's";
	EXPECT_THAT(player.GetSeenOutfitIds(), testing::Contains("wz5_sunday")) << "the last chapter still has it";
}

TEST_F(Closet_Test, WhatTheMakersHaveRenamedIsStillHers)
{
	Begin();
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	auto& owned = Get<Proxy_Premium_Content_Save_Data>(facade);
	player.SetOutfit("old_gown");
	player.AddSeenOutfitIds({"old_gown"});
	owned.AddBoughtPremiumOutfits("old_gown");
	TakeProblems();
	auto manifest = Get<Proxy_Current_Chapter_Outfits_Manifest>(facade).manifest;
	// The save has old_gown and the key is Old_Gown, so the match must ignore case. The new
	// manifest has to be registered before both Initialize calls, which carry the new id into what
	// is bought, worn and seen.
	manifest.replaceIdMappings = {{"Old_Gown", "wz1_countess"}};
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Outfits_Manifest>(manifest, facade));
	InitializePremiumContent(facade);
	InitializeLooks(facade);
	EXPECT_EQ(Player().outfit, "wz1_countess");
	EXPECT_THAT(player.GetSeenOutfitIds(), ElementsAre("wz1_blouse", "wz1_countess"));
	EXPECT_TRUE(owned.IsOutfitAlreadyBought("wz1_countess"));
}

TEST_F(Closet_Test, ThingsGoTogetherByTheirStyle)
{
	Begin();
	auto manifest = Get<Proxy_Current_Chapter_Outfits_Manifest>(facade).manifest;
	for (Mapping_Common_Set& mapping : manifest.mappings)
		mapping.style = mapping.id == "wz1_blouse" ? "" : mapping.id == "wz1_page" ? "street" : "ball";
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Outfits_Manifest>(manifest, facade));
	const auto& outfits = Get<Proxy_Current_Chapter_Outfits_Manifest>(facade);
	EXPECT_EQ(outfits.GetForStyle("ball").size(), 2u);
	EXPECT_TRUE(outfits.GetForStyle("").empty());
	// The blouse adds no style and WZ1_PAGE is the same look as wz1_page, so one style with one
	// look is left.
	const auto styles = outfits.GetDistinctStyles({"wz1_page", "wz1_blouse", "WZ1_PAGE"});
	ASSERT_EQ(styles.size(), 1u);
	EXPECT_EQ(styles.at("street").size(), 1u);
}

TEST_F(Closet_Test, HairWithoutAPictureBehindHerHasAPlainShape)
{
	Begin();
	const Image behind(Part("hairBack", Part("fullbodyTemplate")));
	const auto figure = Part("fullbodyTemplate").Get<Template_Fullbody_Closet>();
	const auto bob = std::make_shared<Asset_Player_Haircut>();
	bob->fullbodySprite = Draw("bob");
	// Without a back picture the shape takes its colour and size from the haircut: the second
	// pair, 200 by 300, becomes the size.
	bob->backColor = {1, 0, 0, 1};
	bob->fullbodyBackPosition = {{0, 500}, {200, 300}};
	figure->Dress(Closet_Look::Worn(facade).With(closet_haircuts, bob), false);
	EXPECT_TRUE(behind.IsActive());
	EXPECT_EQ(behind.GetColor(), bob->backColor);
	EXPECT_EQ(behind.SizeDelta(), Vec2(200, 300));
	// The same image serves the next haircut, so the colour must be put back or the red would
	// stay.
	figure->Dress(Closet_Look::Worn(facade), false);
	EXPECT_EQ(behind.GetColor(), Color());
}

TEST_F(Closet_Test, AViewMayBringHairAndAPickerOfBodies)
{
	const Node hair = Make(R"(Node {
		classes: ["Haircuts"]
		Image { objectName: "hair_long" }
		Image { id: behind; objectName: "hair_up"; classes: ["Back_Linked_Hair"]; property Node hairBack: other }
		Image { id: other; objectName: "behind_up" }
	})");
	const auto isShown = [&](std::string_view name) { return Part(name, hair).IsActive(); };
	// Shows the hair named hair_ plus the id and hides the others. The node behind_up isn't inside
	// hair_up but only linked by hairBack, so it has to be hidden with it.
	hair.Get<Haircuts>()->SetHair("long");
	EXPECT_TRUE(isShown("hair_long"));
	EXPECT_FALSE(isShown("hair_up") || isShown("behind_up"));

	const Node picker = Make(R"(Node {
		classes: ["Animation_Look_Closet"]
		Node { objectName: "leftPosition"; anchoredPosition: "-500,0" }
		Node { objectName: "centrePosition" }
		Node { objectName: "rightPosition"; anchoredPosition: "500,0" }
		Node {
			objectName: "mainCanvasGroup"
			Node { objectName: "playerFullBody" }
			Toggle_Group {
				id: bodies
				objectName: "phenotypesToggleGroup"
				Toggle { objectName: "body_H1"; group: bodies }
				Toggle { objectName: "body_H2"; group: bodies }
			}
		}
	})");
	const auto animation = picker.Get<Animation_Look_Closet>();
	const Node figure = Part("playerFullBody", picker);
	// Set before opening, this decides the toggle that is on, body_H2 for H2, but doesn't show the
	// figure yet.
	animation->SetFullbodyLook("H2");
	animation->Enable(true, Hear("opened"));
	Advance(1.5);
	EXPECT_THAT(heard, ElementsAre("opened"));
	EXPECT_TRUE(Toggle(Part("body_H2", picker)).IsOn());
	EXPECT_EQ(figure.Alpha(), 0) << "she comes when a body is chosen";
	animation->OnPhenotypeChanged("H2");
	Advance(0.5);
	EXPECT_EQ(figure.Alpha(), 1);
	// The first choice only let her appear; this one has a figure to replace, so she slides out
	// and comes back to the centre at 0.
	animation->OnPhenotypeChanged("H1");
	Advance(0.3);
	EXPECT_GT(figure.AnchoredPosition().x, 0) << "she leaves to the right";
	Advance(1);
	EXPECT_EQ(figure.AnchoredPosition().x, 0);
	animation->Enable(false, Hear("closed"));
	Advance(1);
	EXPECT_THAT(heard, ElementsAre("opened", "closed"));
	EXPECT_FALSE(picker.IsActive());
}

TEST_F(Closet_Test, AClosetThatIsStillClosingOpensAgain)
{
	Begin();
	Get<Proxy_Player_Overall_Data>(facade).SetClosetLocked(false);
	GoOnTo("OpenFaceCloset");
	Advance(2);
	Tap(Part("confirmButton"));
	GoOnTo("DialogueLine", "Here I am");
	while (!Key().empty())
		Advance(0.1);
	OpenOwnCloset();
	Tap(Part("closeButton"));
	Advance(0.2);
	// Comes 0.2 into the closing. The end of that closing must not hide the figure or bring the
	// scene back once the closet is open again.
	facade.SendNotification(Panel_Call_And_Closet_Buttons::ClosetButtonPressed);
	Advance(2);
	EXPECT_TRUE(Closet().GetNode().IsActive());
	EXPECT_TRUE(Part("fullbodyTemplate").IsActive());
	EXPECT_EQ(Part("UIStory").Alpha(), 0) << "the scene waits behind it";
	Tap(Part("closeButton"));
	Advance(0.2);
	// The story goes on at once, to a closet of its own.
	facade.SendNotification("TryToContinueStory");
	Advance(3);
	TakeProblems();
	EXPECT_EQ(Key(), "OpenCloset");
	EXPECT_TRUE(Closet().GetNode().IsActive());
	// A closet of the story leaves the scene visible, unlike the player's own, where UIStory is at
	// 0.
	EXPECT_EQ(Part("UIStory").Alpha(), 1);
}
