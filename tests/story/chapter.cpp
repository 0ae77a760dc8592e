/*
 * Plays chapters of the sample content through the running game and checks what the player keeps:
 * progress, currency, clothes and the place in the story. The tests start the game, open a book
 * from the lobby, read until a condition holds, and then look at the proxies or at the nodes on
 * the screen. Where EndGame is followed by a new start, the later checks show what came through
 * the saved state.
 */
#include "chapter_test.h"

#include "accounts/cloud_save_calls.h"
#include "closet/closet_window.h"
#include "core/app/app_lifecycle.h"
#include "core/notification_wait.h"
#include "lobby/loading/lobby_entry.h"
#include "lobby/pages/book_shelf.h"
#include "lobby/pages/lobby_window.h"
#include "platform/services/ads.h"
#include "platform/services/remote_config.h"
#include "player/playthrough_profile.h"
#include "shop/price_converter.h"
#include "sound/game_sounds.h"
#include "story/chapter/chapter_state.h"
#include "story/chapter/end_chapter.h"
#include "story/reader/chapter_controller.h"
#include "wallet/wallet.h"

#include <fstream>
#include <random>

using testing::Contains, testing::ElementsAre, testing::HasSubstr;

namespace
{
// Turns the price tier of each bought look into diamonds and adds them up. The looks are searched
// among the loaded ones, so a chapter that has them must be open before this is called.
template <typename Asset>
int WorthOf(const std::vector<std::string>& bought, const Facade& facade)
{
	int diamonds = 0;
	for (const std::string& id : bought)
		diamonds += Get<Proxy_Price_Converter>(facade).Convert(
			Get<Proxy_Loaded_Looks<Asset>>(facade).GetOrDefault(id)->priceTier);
	return diamonds;
}
}

TEST_F(Chapter_Test, IsReadFromTheLobbyIntoTheNextOne)
{
	StartGameAndGoToLobby();
	auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// A complete book would offer its pass between the chapters.
	Book("waltz1")->bookManifest.isFullyReleased = false;
	Play("waltz1");
	// 65 seconds make one full minute, and the text of the reading time drops the rest. The check
	// comes while the game is still without focus, so losing the focus must be enough to count the
	// time.
	Advance(65);
	engine->SetFocus(false);
	EXPECT_EQ(Utility_Book_Progress::GetChapterProgressFor("waltz1")->TotalReadTimeStr(), "1min")
		<< "he may not come back";
	engine->SetFocus(true);
	const auto save = [this] {
		// Sends the state at once and reads it back from the storage, so the texts compared below
		// are what another device would get.
		EXPECT_TRUE(Await(Get<Mediator_Synchronization_Wrapper>(facade).SendPartialStateImmediatelyAsync()));
		return Await(NakamaStorageApi::LoadUserData())->playerState.at("waltz1");
	};
	const std::string begun = save();
	ReadUntil([this] { return Key() == "OpenFaceCloset"; });
	EXPECT_NE(save(), begun) << "he may continue on another phone";
	const int token = wallet.token();
	ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
	// The progress moves on as soon as the story has ended, before the windows at the end of the
	// chapter. The state within the chapter is gone by then, and the reward is not yet paid: the
	// tokens change only after the tap on its button.
	EXPECT_EQ(Book("waltz1")->chapterProgress.chapterNumber, 2);
	EXPECT_FALSE(Utility_Book_Progress::GetStoryStateFor("waltz1"));
	EXPECT_EQ(wallet.token(), token);
	EXPECT_FALSE(Part("closetButton").InteractableInTree());

	// The end of the chapter: the reward, then the next chapter.
	ads::GetSandbox().isWatched = true;
	ReadUntil([this] { return bool(Part("rewardTitle")); });
	Advance(3);
	engine->Tap(Part("adRewardButton").ToWorld({}));
	Advance(1);
	EXPECT_EQ(wallet.token(), token + 5);
	wallet.AddKeys(1, "test", AddCurrencyObjectId::Debug);
	ReadUntil([this] { return bool(Part("playButtonParent")); });
	Advance(2);
	EXPECT_TRUE(Part("playKeysParent")) << "the next chapter costs a key";
	engine->Tap(Part("playButtonParent").ToWorld({}));
	// The loading is awaited first, so that the next wait cannot be met by the chapter that is
	// just being left.
	RunUntil([this] { return facade.HasMediator(Command_Load_Chapter_Contents::Loading); });
	RunUntil([this] { return IsInChapter(); });
	EXPECT_EQ(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->chapterNumber, 2);
	ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
}

TEST_F(Chapter_Test, LeadsBackIntoTheLobbyWithItsBookInFront)
{
	StartGameAndGoToLobby();
	Play("starlight1");
	ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); });
	bool isInLobby = false;
	const Observer_Notification shown(
		facade, {Command_On_Lobby_Loading_Completed::OnLobbyLoadedEvent}, [&](auto&) { isInLobby = true; });
	// The press is repeated with each check, because the end of a chapter can show several windows
	// one after another and a single press need not lead out of all of them.
	RunUntil([&] {
		facade.SendNotification(BackArea::BackAreaPressed);
		return isInLobby;
	});
	const auto last = SceneRoot().GetDown<Window_UI_Lobby>()->discoverPage->quickPlayBookCover;
	EXPECT_EQ(last->GetBook(), Book("starlight1"));
	EXPECT_EQ(last->GetBook()->chapterProgress.chapterNumber, 2);
	EXPECT_EQ(GetShelfBooks(0, facade).front(), Book("starlight1"));
}

// Four readers, who together give every answer, wear every outfit and reach every line of the chapter. The next chapter
// knows what they did.
TEST_F(Chapter_Test, LeadsToEachOfItsEnds)
{
	// The gown and the mask are ids of looks to choose in the closets. From tool to wait, the
	// fields are the ends of answer ids, apart from the mask: "scissors" stands for the answer
	// with wz1_scissors in its text.
	struct Reader
	{
		std::string name, gown, tool, mask, said, hand, key, wait;
	};
	StartGameAndGoToLobby();
	Get<Proxy_Player_Monetary_Data>(facade).AddDiamonds(500, "test", AddCurrencyObjectId::Debug);
	for (const Reader& reader :
		{Reader{"Ida", "wz1_countess", "scissors", "mask_swan", "big", "hand", "hold", "dark_waltz"},
			Reader{"Ida", "wz1_carmen", "magnet", "mask_fox", "cake", "card", "hold", "watch"},
			Reader{"Ida", "wz1_page", "thread", "mask_moth", "big", "card", "hold", "dark_waltz"},
			Reader{"Vera", "wz1_page", "thread", "default", "cake", "hand", "let_go", "watch"}})
	{
		GoToChapter(facade, "waltz1", 1);
		RunUntil([this] { return IsInChapter(); });
		ReadUntil([this] { return Key() == "EnterName"; });
		Advance(1);
		Text_Field(Part("inputField")).SetText(reader.name);
		// Finds the place of the answer that belongs to this reader. The spaces around the id make
		// it match as a whole word: " wz1_hand " is not found in a longer id that merely begins
		// with wz1_hand.
		const auto answer = [&](std::size_t) {
			const auto& answers = Get<Proxy_Ink_Story>(facade).story.CurrentChoices();
			for (const std::string& id : {reader.tool, reader.said, reader.hand, reader.key, reader.wait})
				for (std::size_t i = 0; i < answers.size(); ++i)
					if (answers[i].text.find(" wz1_" + id + " ") != std::string::npos)
						return i;
			// The answer has been chosen, and the items are disappearing.
			return std::size_t(0);
		};
		// Reads on to the given closet, selects the look and leaves by whichever button is there.
		// The button depends on the look and on earlier purchases: Vera picks the wz1_page that
		// the third reader has already worn.
		const auto wear = [&](const char* closet, const std::string& id) {
			ReadUntil([&] { return Key() == closet; }, answer);
			Advance(2);
			Get<Mediator_Look_Closet_Window>(facade).lookCloset->SelectWithId(id);
			Advance(1);
			for (const char* way : {"confirmButton", "buyButton", "alreadyPaidButton"})
				if (const Node button = Part(way))
					engine->Tap(button.ToWorld({}));
		};
		wear("OpenCloset", reader.gown);
		wear("OpenDecorCloset", reader.mask);
		ReadUntil([this] { return facade.HasProxy(Proxy_Story_Ended::Name); }, answer);
		EXPECT_EQ(Book("waltz1")->chapterProgress.chapterNumber, 2);
		const auto player = *Utility_Book_Progress::GetPlayerOverallDataFor("waltz1");
		EXPECT_EQ(player.lastChapterOutfit, reader.gown) << "the next chapter begins in it";
		EXPECT_EQ(player.lastChapterDecorate, reader.mask);
		// Reads a variable of the story as text, which is why the yes-or-no ones are compared with
		// "True" and "False".
		const auto known = [this](const char* name) { return Get<Proxy_Ink_Story>(facade).VariableText(name); };
		EXPECT_EQ(known("player_name"), reader.name);
		EXPECT_EQ(known("gown"), reader.gown);
		EXPECT_EQ(known("tool"), reader.tool);
		EXPECT_EQ(known("said"), reader.said);
		EXPECT_EQ(known("robbed_him"), reader.hand == "card" ? "True" : "False");
		EXPECT_EQ(known("held_on"), reader.key == "hold" ? "True" : "False");
		EXPECT_EQ(known("danced_in_dark"), reader.wait == "dark_waltz" ? "True" : "False");
	}
	// The server may send the player to the lobby at this point. A window that is still open would block the others.
	RunUntil([this] { return bool(Part("rewardTitle")); });
	facade.SendNotification(App::UnloadStory);
	EXPECT_FALSE(Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow());
}

TEST_F(Chapter_Test, SaysWhyItCannotBeLoadedAndComesAnew)
{
	StartGameAndGoToLobby();
	Play("waltz1");
	// Replaces the story with the given chapter, waits until the loading is over, whether it
	// worked or not, and returns the problems reported. The manifest is copied for each load, so
	// changing it afterwards does not touch the one that was sent.
	const auto load = [this](const Manifest_Chapter& chapter) {
		facade.SendNotification(App::UnloadStory);
		facade.SendNotification(
			Command_Load_Chapter_Contents::LoadBookContents, std::make_shared<const Manifest_Chapter>(chapter));
		RunUntil([this] { return !facade.HasMediator(Command_Load_Chapter_Contents::Loading); });
		return TakeProblems();
	};
	Manifest_Chapter chapter = *Book("waltz1")->chapterManifest;
	// The chapter names her already, so this makes a duplicate. It is taken out again below, so
	// that the second load fails for the damaged background and not for the name.
	chapter.characterStoryIdNames.push_back("Zola");
	EXPECT_THAT(load(chapter), Contains(HasSubstr("the chapter names the character Zola twice")));

	const std::string bundle = "waltz/backgrounds/station", record = "station.asset";
	const std::string file = DataPath({"bundles", bundle, bundle_cache::Hashes(bundle).at(0)});
	std::string content = ReadText(file);
	// Overwrites the eight bytes behind the name of the record with eight others. The length of
	// the file and the places of all other bytes stay the same, so the damage is confined to this
	// spot.
	content.replace(content.find(record) + record.size(), 8, "damaged!");
	std::ofstream(file, std::ios::binary) << content;
	chapter.characterStoryIdNames.pop_back();
	EXPECT_THAT(load(chapter), Contains(HasSubstr("Background 加载失败: station , " + bundle + ", message: ")));

	// The background is downloaded again when the player asks for it.
	for (int message = 0; message < 2; ++message)
	{
		Advance(1);
		engine->Tap(Part("positiveButton").ToWorld({}));
	}
	RunUntil([this] { return IsInChapter(); });
	ReadUntil([this] { return Key() == "OpenFaceCloset"; });
}

TEST_F(Chapter_Test, TriesOutOtherClothes)
{
	const std::string folder = "content/bundles/android/2/", list = folder + "bundlesHashMap";
	const std::string gown = "waltz/book1/outfits/wz1_countess.hd", variant = "waltz/book1/outfits/wz1_page_abtest.hd";
	const std::string bundles = backEnd.Send("GET", "/" + list).body;
	// The variant is a copy of the gown. In the list, a colon and the hash follow each name.
	backEnd.Write(list, bundles + variant + bundles.substr(bundles.find(gown) + gown.size(), 34));
	// The variant gets the bytes of the gown, so the hash copied into the list fits them too.
	backEnd.Write(folder + variant, backEnd.Send("GET", "/" + folder + gown).body);
	// The second bundle is in no list. It must be reported once, and must not keep the first one
	// from being used.
	remote_config::GetSandbox().remoteValues["ink_outfits_and_hairs"] =
		Format(R"([{"chapterID": "waltz1", "language": "en", "bundlesName": ["{0}", "missing"]}])", variant);
	StartGameAndGoToLobby();
	Play("waltz1");
	const auto& outfits = Get<Proxy_Loaded_Player_Outfits>(facade);
	// Equal sizes show that wz1_page now comes from the variant, which holds the data of the
	// countess's gown.
	EXPECT_EQ(outfits.Find("wz1_page")->fullbodyPosition.size, outfits.Find("wz1_countess")->fullbodyPosition.size);
	EXPECT_THAT(TakeProblems(), ElementsAre("[Bundles] Can not find ab_bundle: missing"));
}

// The game is ended by the system or an empty battery. The player comes back, and taps before she sees the line.
TEST_F(Chapter_Test, GoesOnWhereItWasLeft)
{
	// Gathers what the player sees and hears into one value, so that the scene before the end and
	// the scene after the return can be compared at once. Choices and spoken lines have their text
	// in different nodes.
	const auto scene = [this] {
		const auto& story = Get<Proxy_Ink_Story>(facade);
		const char* shown = Key() == "Choices" ? "answerText" : "characterMessage";
		return std::tuple(Key(), Text(Part(shown)).GetText(),
			Get<Mediator_Backgrounds>(facade).backgrounds.GetCurrentBackgroundName(),
			std::string(Get<Mediator_Music_Player>(facade).player->audioSource->GetClip().Name()), story.IsRecallMode,
			story.IsPhoneMode, story.IsInnerMonologueMode, bool(Part("choiceTimerPanel")));
	};
	StartGameAndGoToLobby();
	Play("waltz1");
	// Items to choose from, a thought, a phone call, a choice with a time limit, and one that costs something.
	for (const std::string moment :
		{"exactly my shoe size", "wz1_magnet", "Why is it so quiet", "wz1_let_go", "wz1_dark_waltz", "Because it’s my"})
	{
		SCOPED_TRACE(moment);
		// The moment may be part of the line or of an answer. The text alone is not enough: the
		// key must also say that choices or a line have been reached.
		const auto isThere = [&] {
			const Ink_Story& story = Get<Proxy_Ink_Story>(facade).story;
			std::string shown = story.CurrentText();
			for (const Ink_Choice& answer : story.CurrentChoices())
				shown += answer.text;
			return shown.find(moment) != std::string::npos && (Key() == "Choices" || Key() == "DialogueLine");
		};
		ReadUntil(isThere);
		// Gives the line, the background and the music time to settle. The same wait follows the
		// return, so both scenes are taken at the same distance from the moment.
		Advance(4);
		const auto left = scene();
		EndGame();

		StartGameAndGoToLobby();
		Play("waltz1");
		// Asks in every frame to go on while the chapter is still being set up. If one of these
		// requests counted, the story would be past the moment and the scenes would differ.
		while (!Get<Mediator_Chapter_Controller>(facade).IsChapterInitialized)
		{
			facade.SendNotification(Command_Validate_And_Continue_Story::TryToContinueStory);
			engine->Frame(1 / 60.);
		}
		RunUntil(isThere);
		Advance(4);
		EXPECT_EQ(scene(), left);
	}
	// In another language the texts are different.
	auto saved = *Utility_Book_Progress::GetStoryStateFor("waltz1");
	// The state is copied while the game runs but written back only after its end, so that the
	// running game cannot save over the changed language.
	EndGame();
	saved.lastOpenedLanguageCode = "fr";
	Utility_Book_Progress::SetStoryStateFor("waltz1", saved, std::nullopt);
	StartGameAndGoToLobby();
	Play("waltz1");
	EXPECT_FALSE(Utility_Book_Progress::GetStoryStateFor("waltz1"));
}

// The story changes her clothes for a memory, in which the game is ended.
TEST_F(Chapter_Test, GivesHerClothesBackAlsoToAReaderWhoWasCutOff)
{
	// Makes a condition for ReadUntil. The inner function keeps its own copy of the name, because
	// it outlives the parameter.
	const auto wears = [this](const std::string& outfit) {
		return [this, outfit] { return Get<Proxy_Player_Overall_Data>(facade).playerData().outfit == outfit; };
	};
	StartGameAndGoToLobby();
	Play("starlight1");
	ReadUntil(wears("sl1_wrap"));
	ReadUntil(wears("sl1_jersey"));
	EndGame();
	StartGameAndGoToLobby();
	Play("starlight1");
	// She was cut off in sl1_jersey, yet the chapter opens in sl1_wrap. If the jersey had been
	// kept as her own clothes, the memory would have nothing right to give back at its end.
	EXPECT_TRUE(wears("sl1_wrap")());
	ReadUntil(wears("sl1_jersey"));
	ReadUntil(wears("sl1_wrap"));
}

TEST_F(Chapter_Test, BeginsAnewInTheClothesOfItsBeginning)
{
	const auto getLooks = [this] {
		const VO_Player_Overall_Data& player = Get<Proxy_Player_Overall_Data>(facade).playerData();
		return std::pair(player.outfit, player.isClosetVisible);
	};
	StartGameAndGoToLobby();
	Play("starlight1");
	const auto first = getLooks();
	// The clothes must have changed before the end of the game, or the comparison with the first
	// ones would prove nothing.
	ReadUntil([&] { return getLooks().first != first.first && getLooks().second; });
	EndGame();
	auto saved = *Utility_Book_Progress::GetStoryStateFor("starlight1");
	// A state from another version is not continued. The chapter starts from its first line, and
	// the clothes have to go back with it.
	--saved.lastSavedVersion.minor;
	Utility_Book_Progress::SetStoryStateFor("starlight1", saved, {});
	StartGameAndGoToLobby();
	Play("starlight1");
	EXPECT_EQ(getLooks(), first);
}

// The game ends without warning. At each moment, the player has either the diamonds or what they have paid for.
TEST_F(Chapter_Test, IsPaidForOnceHoweverOftenTheGameIsKilled)
{
	// Counts the diamonds as if nothing had been won or bought: the balance, less 5 for each
	// random reward, plus 17 for each paid choice and the price of each bought look. Paying for a
	// choice out of 100 leaves 83, and 83 + 17 is 100 again. The sum changes if a payment is saved
	// without its goods, or the goods without the payment.
	const auto countDiamonds = [this] {
		const auto& owned = Get<Proxy_Premium_Content_Save_Data>(facade).premiumData();
		return Get<Proxy_Player_Monetary_Data>(facade).totalDiamonds() - 5 * int(owned.receivedRandomRewards.size()) +
			   17 * int(owned.boughtPremiumChoices.size()) +
			   WorthOf<Asset_Player_Outfit>(owned.boughtPremiumOutfits, facade) +
			   WorthOf<Asset_Player_Haircut>(owned.boughtPremiumHaircuts, facade) +
			   WorthOf<Asset_Player_Decorate>(owned.boughtPremiumDecorates, facade);
	};
	// The fixed seed ends the game at the same points in each run, so a failure can be repeated.
	std::mt19937 chance(7);
	std::optional<int> diamonds;
	for (int kills = 0; kills <= 5; ++kills)
	{
		EndGame();
		StartGameAndGoToLobby();
		Play("waltz1");
		// The first round sets the sum that all later ones must match. It is counted only with the
		// chapter open, because the prices come from the loaded looks.
		diamonds = diamonds.value_or(countDiamonds());
		EXPECT_EQ(countDiamonds(), diamonds);
		// Five rounds stop at a random check: a patience of 0 ends at the first one, 599 at the
		// 600th. The sixth round has 4000, to reach the end of the story.
		int patience = kills < 5 ? int(chance() % 600) : 4000;
		ReadUntil([&] { return --patience < 0 || facade.HasProxy(Proxy_Story_Ended::Name); });
		if (facade.HasProxy(Proxy_Story_Ended::Name))
			break;
	}
	EXPECT_TRUE(facade.HasProxy(Proxy_Story_Ended::Name));
	EXPECT_EQ(countDiamonds(), diamonds);
	// Without a bought outfit, the equal sums would say nothing about paying for clothes.
	EXPECT_FALSE(Get<Proxy_Premium_Content_Save_Data>(facade).premiumData().boughtPremiumOutfits.empty());
}
