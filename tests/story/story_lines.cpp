/*
 * Plays short ink stories inside a running game and checks what the player meets, from single
 * commands to the screen at the end of a chapter and the ways out of it. Compile turns plain lines
 * and answers into ink JSON, and Tell puts that story in place of the running one and starts it.
 * The tests then drive the game by reading until a condition holds, by letting time pass and by
 * tapping. The fixture collects the keys that block the story, and Tell empties that list, so each
 * story is judged by its own keys.
 */
#include "assets/localization.h"
#include "books/book_to_play.h"
#include "chapter_test.h"
#include "core/notification_wait.h"
#include "core/time/time_server.h"
#include "lobby/after_chapter/end_chapter_screen.h"
#include "lobby/preview/open_book.h"
#include "lobby/preview/reset_book.h"
#include "platform/services/ads.h"
#include "shop/currency_tip.h"
#include "shop/member_windows.h"
#include "shop/shop_places.h"
#include "silent_command.h"
#include "social/flower_vote.h"
#include "story/chapter/end_chapter.h"
#include "story/choices/audio_call.h"
#include "story/reader/player_data.h"
#include "tone.h"
#include "ui/effects/colors.h"
#include "ui/messages/message_panel.h"
#include "wallet/top_menu.h"

using testing::Contains, testing::ElementsAre;

namespace
{
// A compiled ink story with these lines, and with a choice after them if there are answers.
std::string Compile(const std::vector<std::string>& lines, const std::vector<std::string>& answers = {})
{
	// The content is the flow of the story, and the ways are the named branches that its choices
	// jump to.
	std::string content, ways;
	for (const std::string& line : lines)
		content += R"("^)" + line + R"(","\n",)";
	// For answers Yes and No this gives the branches c-0 and c-1. A choice finds its branch by the
	// path 0.c-0, that is, in the first element of the root, so the branches have to be placed in
	// that same container.
	for (std::size_t i = 0; i < answers.size(); ++i)
	{
		const std::string way = "c-" + std::to_string(i);
		content += R"("ev","str","^)" + answers[i] + R"(","/str","/ev",{"*":"0.)" + way + R"(","flg":20},)";
		// Each branch speaks two lines before it ends, so a test can wait for a spoken line after
		// choosing.
		ways += "\"" + way + R"(":["\n","^Narrator: So be it.","\n","^Narrator: And so it was.","\n","end",{"#f":5}],)";
	}
	// In ink's JSON the last element of a container is either null or an object with its named
	// branches. The substr drops the comma after the last branch, which would make the JSON
	// invalid. The content needs its own trailing comma, as something follows it in both cases.
	content += answers.empty() ? R"("end",null)" : "{" + ways.substr(0, ways.size() - 1) + "}";
	// The global declaration gives player_name a value, so that commands such as EnterName find a
	// variable to write to.
	return R"({"inkVersion":21,"root":[[)" + content +
		   R"(],"done",{"global decl":["ev","str","^Rose","/str",{"VAR=":"player_name"},"/ev","end",null]}],"listDefs":{}})";
}

// Plays test stories in the first chapter of the sample content.
struct Story_Lines : Chapter_Test
{
	// Holds the keys since the last Tell, including the empty ones that mark a release.
	std::vector<std::string> keys;
	// Declared after the keys it writes to, so it is destroyed before them.
	std::unique_ptr<Observer_Notification> observer;

	Story_Lines()
	{
		StartGameAndGoToLobby();
		Play("waltz1");
		// Created only after the chapter has been entered, so the keys of the chapter's own
		// beginning are not collected.
		observer = std::make_unique<Observer_Notification>(facade, std::vector<std::string>{"OnStoryBlockedKeyChanged"},
			[this](const Notification& notification) { keys.push_back(notification.Body<std::string>()); });
	}
	// In place of the chapter's own story.
	void Tell(const std::string& story)
	{
		facade.RegisterProxy(std::make_shared<Proxy_Ink_Story>(story, facade));
		facade.RegisterProxy(std::make_shared<Proxy_Ink_Story_State>(facade));
		// Cleared after the proxies are replaced and before the story moves, so that the list
		// begins with the first key of the new story.
		keys.clear();
		ContinueStory(facade);
	}
};
}

TEST_F(Story_Lines, AnyCommandBeforeAQuestionIsCarriedOutOnce)
{
	// The clip bears the name that the AudioCall command below asks for as its bundle.
	const auto calls = std::make_shared<Proxy_Loaded_Audio_Calls>(facade);
	calls->AddAudioClipName(Rising(44100), "hello");
	facade.RegisterProxy(calls);
	for (const char* command : {"FadeToBG ballroom", "PanToBG ballroom", "PlayMusic waltz", "OpenFaceCloset",
			 "EnterName player_name Who are you?", "ShowItem tin", "OpenClosetAllAvailable", "OpenCloset ball wz1_page",
			 "OpenHairCloset ball long", "OpenDecorCloset masks mask_fox", "OpenBagCloset ball default",
			 "AudioCall Bundle hello CharacterName Zola PriceTier 0", "ForceWearOutfit wz1_page", "ForceWearHaircut up",
			 "ForceWearPhenotype iris", "ForceWearDecor mask_fox", "ForceWearBag default", "ForceWearFormerOutfit",
			 "ForceWearFormerHaircut", "LockCloset", "UnlockCloset", "RandomReward once Diamonds 1", "Breadcrumb 1",
			 "TimerStart 60 1", "ChangeRecallMode 1", "ChangePhoneMode 1", "ChangeInnerMonologueMode 1",
			 "ShowNotice wz1_gown"})
	{
		// The command stands right between a spoken line and the choices, where the story has to
		// finish it before it shows the answers.
		Tell(Compile({"Narrator: Before.", std::string("CMD ") + command}, {"FREE a Yes", "FREE b No"}));
		ReadUntil([this] { return Key() == "Choices"; });
		// Leaves time for a second run of the command to show itself while the choices are open.
		Advance(3);
		// Releases tell nothing about the order of commands, so only the blocking keys are
		// compared.
		std::erase(keys, "");
		// The wildcard stands for exactly one key, whichever the command uses. A command carried
		// out twice would give four keys and fail, and one that is passed over would give two.
		EXPECT_THAT(keys, ElementsAre("DialogueLine", testing::_, "Choices")) << command;
		// Both answers lead to a spoken line, so this shows that the story goes on after the
		// choice.
		ReadUntil([this] { return Key() == "DialogueLine"; });
	}
	TakeProblems();
}

TEST_F(Story_Lines, TheLastChapterEndsTheBookAlsoWhenNobodyIsOnStage)
{
	// One available chapter in a fully released book makes the chapter being played the last one.
	Book("waltz1")->bookManifest.availableChapters = 1;
	Book("waltz1")->bookManifest.isFullyReleased = true;
	// The story has no spoken line, so the end is reached without a character having appeared.
	Tell(Compile({"CMD FadeToBG ballroom"}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	EXPECT_EQ(Text(Part("rewardTitle")).GetText(), ToLocalized("#story_the_end", facade));
	RunUntil([this] { return bool(Part("bookCover")); });
	Advance(2);
	Get<Mediator_UI_End_Chapter_Screen>(facade).OnCloseClick();
	// The other books are just leaving.
	engine->Tap(SceneRoot().GetDown<Template_Book_Shelf_Cover>()->GetNode().ToWorld({}));
	RunUntil([this] { return bool(Part("BookCompletedText")); });
	// The Escape key, which closes the page that has just opened.
	engine->Type("\x1b");
	// The page was closed before it had appeared. Nothing else follows.
	RunUntil([this] { return !IsInChapter(); });
}

TEST_F(Story_Lines, TheEndDoesNotOfferABookThatIsNoLongerExclusive)
{
	// The next test reads the same book with its flag untouched and is led to a purchase. Here the
	// closed screen has to lead to the completed book instead.
	Book("ps9")->bookManifest.isExclusiveCollectionBook = false;
	// Makes ps9 the current book while the story that is told remains a test story.
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Manifest>(Book("ps9")->chapterManifest, facade));
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	Get<Mediator_UI_End_Chapter_Screen>(facade).OnCloseClick();
	RunUntil([this] { return bool(Part("BookCompletedText")); });
}

TEST_F(Story_Lines, AMemberClaimsTheRewardAndIsThenOfferedAnExclusiveBook)
{
	// Having a subscription sku is what makes the reader a member in these tests.
	Get<Proxy_Premium_Subscription>(facade).store.sku = "com.orvane.quillmere.subscribe.week";
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// With the reward, she has just what the book costs.
	wallet.SetCurrencyAmount(Currency::Diamonds, 248);
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Manifest>(Book("ps9")->chapterManifest, facade));
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	// The three buttons belong to successive steps: claiming the reward, accepting it and buying
	// the offered book.
	for (const char* button : {"claimRewardButton", "claimButton", "buyButton"})
	{
		// Each step needs time to appear before its button can be tapped. The assertion then names
		// the missing button instead of tapping on nothing.
		Advance(3);
		ASSERT_TRUE(Part(button)) << button;
		engine->Tap(Part(button).ToWorld({}));
	}
	// Zero shows two things at once: the reward has arrived, as 248 alone would not be enough, and
	// the whole sum went into the purchase.
	EXPECT_EQ(wallet.totalDiamonds(), 0);
	EXPECT_EQ(wallet.token(), 5);
	RunUntil([this] { return !IsInChapter(); });
}

TEST_F(Story_Lines, TheEndShowsWhatIsSpecialAboutTheBookAndTheReader)
{
	Book("waltz1")->bookManifest.isExclusiveNovel = true;
	Get<Proxy_Premium_Subscription>(facade).store.sku = "com.orvane.quillmere.subscribe.week";
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	Advance(3);
	EXPECT_EQ(Text(Part("claimRewardButton").Find("claimText")).GetColor(), UIColors::NovellBlue);
	EXPECT_TRUE(Part("subscriptionBadge"));
	const Node more = Part("moreButton");
	// Later siblings are drawn over earlier ones, so the last child is the one in front.
	EXPECT_EQ(more.Parent().Children().back(), more) << "it stands behind the books";

	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	auto& screen = Get<Mediator_UI_End_Chapter_Screen>(facade);
	// The screen keeps its own count of diamonds and has to follow the wallet. Otherwise diamonds
	// bought while it is open would be mixed up with the reward.
	EXPECT_EQ(screen.oldDiamonds, wallet.totalDiamonds());
	wallet.AddDiamonds(7, "test", AddCurrencyObjectId::Debug);
	Advance(1.1);
	EXPECT_EQ(screen.oldDiamonds, wallet.totalDiamonds()) << "he has bought some, and his reward is still to come";

	const auto& bar = Get<Mediator_Top_Menu_Panel>(facade);
	OpenShop(facade, "test");
	Advance(1);
	EXPECT_TRUE(bar.IsActive()) << "the way back to the reward";
	// Going back from the shop must also hide the bar that was shown for it.
	facade.SendNotification(Panel_Top_Menu::Button_Top_Menu_BackPressed);
	EXPECT_FALSE(bar.IsShown());

	// The bar doesn't cover windows that have led to the shop or to an instant offer.
	screen.OpenFlowers();
	// Waits until no transfer is open, so that a late answer cannot disturb the window that is
	// opened next.
	RunUntil([] { return http::CountOpenTransfers() == 0; });
	ShowFlowerVote(Book("waltz1"), facade);
	// The first round goes through an instant offer for missing flowers, the second through the
	// shop. Escape then leads back to the vote in both.
	for (const bool isInShop : {false, true})
	{
		Advance(1);
		if (isInShop)
			OpenShop(facade, "test");
		else
			facade.SendNotification(
				VO_Not_Enough_Resource::NotEnoughResource, VO_Not_Enough_Resource{ResourceType::Flowers, 5, true, {}});
		Advance(1);
		engine->Type("\x1b");
		Advance(1);
		const Node close = SceneRoot().GetDown<Window_UI_Flower_Vote>()->closeButton;
		// The first object at the middle of the close button must be the button itself. A bar that
		// stayed on top would come first and take the tap.
		EXPECT_EQ(ObjectsAt(close.ToWorld({})).at(0), close) << isInShop;
	}
}

TEST_F(Story_Lines, MembersClaimTheChaptersRewardAndAnAdvertPaysAllOthers)
{
	// The sandbox plays an advert that is left before its end.
	ads::GetSandbox().isWatched = false;
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	Advance(3);
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	const int diamonds = wallet.totalDiamonds();
	const auto press = [&](std::string_view button) {
		engine->Tap(Part(button).ToWorld({}));
		Advance(1);
	};
	// For a reader who is no member, this button opens the subscription window instead of paying.
	press("claimRewardButton");
	auto& membership = Get<Mediator_UI_Subscription_Settings_Window>(facade);
	EXPECT_TRUE(Get<Proxy_Current_Closable_Window_Stack>(facade).ContainsWindow(membership));
	membership.Close({});
	Advance(1);
	// The unfinished advert pays nothing and opens a message, which has to be closed before the
	// button can be tried again.
	press("adRewardButton");
	EXPECT_EQ(wallet.totalDiamonds(), diamonds) << "he has left it early";
	EXPECT_TRUE(Get<Mediator_Common_Message_Panel>(facade).IsOpen());
	Get<Mediator_Common_Message_Panel>(facade).Close({});
	Advance(1);

	// Membership begins while the end screen is already open, and the payment below has to take it
	// into account.
	Get<Proxy_Premium_Subscription>(facade).store.sku = "com.orvane.quillmere.subscribe.week";
	ads::GetSandbox().isWatched = true;
	press("adRewardButton");
	EXPECT_EQ(wallet.totalDiamonds(), diamonds + 4) << "twice as much for members";
	EXPECT_EQ(wallet.token(), 10);
}

TEST_F(Story_Lines, AnAdvertPaysAlsoWhenTheChapterIsGoneByItsEnd)
{
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	Advance(3);
	const int diamonds = Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds();
	ads::GetSandbox().isWatched = true;
	// The claim is started but not awaited. The screen is removed before time moves on, so the
	// payment must not depend on the screen still being there.
	Forget(Get<Mediator_UI_End_Chapter_Screen>(facade).ClaimDoubleReward());
	facade.RemoveMediator(Mediator_UI_End_Chapter_Screen::Name);
	Advance(1);
	EXPECT_GT(Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds(), diamonds);
}

TEST_F(Story_Lines, TheNextChapterTakesNoKeyThatItsButtonDidNotShow)
{
	// Takes the place of the real command, so that a tap on the play button is merely counted and
	// no book is started.
	facade.RegisterCommand(std::make_shared<Silent_Command<Book_To_Play>>(Book_To_Play::TryPlayingBook, facade));
	int played = 0;
	const Observer_Notification press(facade, {Book_To_Play::TryPlayingBook}, [&](const Notification&) { ++played; });
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	// A reference into the book's live progress, so the changes below reach the open window.
	auto& freeEnd = Book("waltz1")->chapterProgress.freeEndTime;
	freeEnd = Get<Proxy_Time_Server>(facade).GetUtcDateNow() + std::chrono::hours(1);
	Get<Mediator_UI_End_Chapter_Screen>(facade).OnCloseClick();
	Advance(2);
	ASSERT_TRUE(Part("chapterWindow"));
	EXPECT_FALSE(Part("playKeysParent"));
	// Ends the free time while the window still shows no price in keys. The first tap may only
	// bring up the price, and the second one, with the price in view, plays.
	freeEnd = Date();
	engine->Tap(Part("playButtonParent").ToWorld({}));
	EXPECT_EQ(played, 0);
	EXPECT_TRUE(Part("playKeysParent"));
	Advance(1);
	engine->Tap(Part("playButtonParent").ToWorld({}));
	EXPECT_EQ(played, 1);
}

TEST_F(Story_Lines, TheEndLeadsStraightIntoARecommendedBook)
{
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, Book("zyr1"));
	Advance(1);
	EXPECT_TRUE(Part("closeButton").IsActiveInTree()) << "there must be a way back";
	facade.SendNotification(Book_To_Play::TryPlayingBook, Book_To_Play{"zyr1"});
	// The old chapter still counts as being in a chapter, so the test first waits until it is
	// left. Waiting only for the second condition would succeed at once.
	RunUntil([this] { return !IsInChapter(); });
	RunUntil([this] { return IsInChapter(); });
	EXPECT_EQ(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId(), "zyr1");
	Advance(1);
	EXPECT_FALSE(IsOnSplash()) << "it would lie behind the story";
}

TEST_F(Story_Lines, TheEndLeadsThroughARecommendedBookToTheShop)
{
	Tell(Compile({"Narrator: That was all."}));
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, Book("zyr1"));
	Advance(1);
	LoadWindow<Mediator_UI_Currency_Tip_Window>(facade).Show(Currency::Keys);
	// Takes the way to the shop that the tip offers for missing keys, with the book's preview
	// still open below.
	Get<Mediator_UI_Currency_Tip_Window>(facade).GoTo(ObtainChannel::Shop);
	Advance(1);
	EXPECT_TRUE(Part("packSections"));
	engine->Type("\x1b");
	RunUntil([this] { return !IsInChapter(); });
}

TEST_F(Story_Lines, AnotherBookThatBeginsAgainAtTheEndLeavesThisOneAlone)
{
	Tell(Compile({"Narrator: That was all."}));
	// This is the record of waltz1, the book being played, which must keep its name through the
	// reset of the other book.
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	player.SetOutfit("wz1_page");
	player.SetName("Rose");
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	VO_Player_Overall_Data other;
	other.name = "Zoe";
	Utility_Book_Progress::SetPlayerOverallDataFor("lp1", other);
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview, Book("lp1"));
	// The message carries only a chapter number, so the book has to be taken from the open preview
	// and not from the chapter still being played.
	facade.SendNotification(Command_Reset_Chapter::OnChapterResetPressed, 1);
	EXPECT_EQ(Utility_Book_Progress::GetPlayerOverallDataFor("waltz1")->name, "Rose");
	EXPECT_EQ(Utility_Book_Progress::GetPlayerOverallDataFor("lp1")->name, "Zoe");
}

TEST_F(Story_Lines, AChapterOfBrokenLinesComesToItsEnd)
{
	// Covers unknown speakers and commands, missing arguments, names that don't exist and values
	// that are no numbers.
	const std::vector<std::string> broken = {"nonsense", "* Ada: No.", "Stranger: Who am I?", "CMD Dance",
		"CMD FadeToBG nowhere", "CMD PanToBG", "CMD PanToBG nowhere", "CMD PlayMusic silence", "CMD EnterName",
		"CMD EnterName nobody Who?", "CMD ShowItem", "CMD ShowItem nothing", "CMD OpenCloset nowhere x",
		"CMD OpenHairCloset ball", "CMD OpenHairCloset nowhere x", "CMD OpenDecorCloset nowhere x",
		"CMD OpenBagCloset nowhere x", "CMD ForceWearOutfit nothing", "CMD ForceWearHaircut nothing",
		"CMD ForceWearPhenotype nobody", "CMD ForceWearDecor nothing", "CMD ForceWearBag nothing",
		"CMD RandomReward gift", "CMD StartChooseItem nothing", "CMD TimerStart soon 1", "CMD AudioCall",
		"CMD AudioCall Bundle x CharacterName y Price 1", "CMD ChangeRecallMode", "CMD ShowNotice"};
	for (const std::string& line : broken)
	{
		// The answers are faulty as well: the first has no price prefix, the second has no text
		// and the third has a tier far out of the usual range.
		Tell(Compile({line, "Narrator: On we go."}, {"Run", "PRICE_TIER 2", "PRICE_TIER 99 ID a Stay"}));
		ReadUntil([this] { return Key() == "Choices"; });
		// Three problems could come from the three answers alone, so a fourth is needed to show
		// that the line was reported too.
		EXPECT_GT(TakeProblems().size(), 3u) << line;
		ReadUntil([this] { return Key() == "DialogueLine"; });
	}
	// Now all the broken lines follow each other without answers, and the story must still arrive
	// at its end.
	Tell(Compile(broken));
	ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
	TakeProblems();
}
