/*
 * Plays through the profile windows as a player would, by tapping, typing and going back, and
 * compares three places: the text on the screen, the local record and what the game server has
 * published. Leaving the profile window is what sends the name and description, so most steps are
 * a Tap on "head", a Write and a GoBack. Faults set on the local server show what happens to typed
 * text when sending fails. The last test stands apart and checks how names are grouped by their
 * first letter.
 */
#include "player/public_profile.h"

#include "accounts/game_session.h"
#include "assets/localization.h"
#include "player/playthrough_profile.h"
#include "player_page_test.h"
#include "social/profile_windows.h"

using testing::HasSubstr;

namespace
{
struct Public_Profile : Player_Page_Test
{
	// A reference to the live record, so a test can also change it through this.
	VO_PlayerInfo& Player() const { return Get<Proxy_Player_Playthrough_Progress>(facade).data.playerInfo; }
	void Write(std::string_view field, std::string_view text) { Text_Field(Seen(field, scene)).SetText(text); }
	// The profile that the game server shows to others.
	std::string Published()
	{
		// Asks the server instead of the local record, so it shows only what has really been sent.
		const auto answer =
			Await(NakamaSessionApi::Instance()->RpcWithText("save_download", R"({"keys": ["save_metadata"]})"));
		return json::Write(answer.payload, json::Form::Full);
	}
};
}

TEST_F(Public_Profile, HasTheNameThatTheServerAccepts)
{
	backEnd.Write("data/names.json", R"({"refused": ["admin"], "softened": {"damn": "dear"}})");
	Tap("head");
	// The zero-width joiner and the capital letter must not hide the refused word, nor the word
	// before it.
	Write("NameInputField", " The Ad\u200dmin ");
	Write("DesInputField", "<size=900>Me");
	GoBack();
	EXPECT_THAT(Problem(), HasSubstr("that name"));
	EXPECT_EQ(Player().PlayerName, "");
	EXPECT_EQ(Player().PlayerDesInfo, "<size=900>Me") << "this needs no server";
	// The refused name is gone from the field, so the second GoBack has nothing to object to and
	// leaves.
	EXPECT_EQ(Text_Field(Seen("NameInputField", scene)).GetText(), "");
	GoBack();
	EXPECT_EQ(Says("PlayerDes"), "<size=900>Me");

	Tap("head");
	Write("NameInputField", "Damn  Ada");
	GoBack();
	// The word is replaced whatever its capitals, and the two spaces become one.
	EXPECT_EQ(Says("PlayerName"), "dear Ada");
	EXPECT_THAT(Published(), HasSubstr("dear Ada"));

	Tap("head");
	Write("NameInputField", "");
	Write("DesInputField", "");
	GoBack();
	EXPECT_EQ(Says("PlayerName"), "dear Ada") << "nobody goes back to having none";
	EXPECT_EQ(Player().PlayerDesInfo, "");

	Tap("head");
	Write("NameInputField", "Grace");
	backEnd.SetFaults(R"({"/game/rpc/update_user_info": {"status": 400}})");
	GoBack();
	EXPECT_THAT(Problem(), HasSubstr("lost the connection"));
	EXPECT_EQ(Text_Field(Seen("NameInputField", scene)).GetText(), "Grace") << "what was typed stays";
	// Takes away the problems of the failure that was asked for, so that they aren't counted
	// against later steps.
	TakeProblems();
	backEnd.SetFaults("{}");
	GoBack();
	EXPECT_EQ(Says("PlayerName"), "dear Ada") << "he may leave";
	// The unsent name was kept when he left. Opening the window and leaving it again sends it, now
	// that the server answers.
	Tap("head");
	GoBack();
	EXPECT_EQ(Says("PlayerName"), "Grace");

	Tap("head");
	Write("NameInputField", "Emmy");
	backEnd.SetFaults(R"({"/game/rpc/update_user_info": {"status": 400}})");
	GoBack();
	Problem();
	TakeProblems();
	backEnd.SetFaults("{}");
	GoBack();
	auto& synchronization = Get<Mediator_Synchronization_Wrapper>(facade);
	// Applying a save drops the unsent "Emmy", even though it is the same player's own save.
	// Without this the name would be written into whichever account was loaded.
	synchronization.ApplyState(synchronization.GetLocalSave());
	Tap("head");
	GoBack();
	EXPECT_EQ(Says("PlayerName"), "Grace") << "the account that he has signed in to keeps its own";

	auto other = synchronization.GetLocalSave();
	other.playerState["playerInfo"] = R"({"PlayerName": "Hopper"})";
	Tap("head");
	// This time the window is already open and its field shows "Grace". Closing it must not write
	// that old text over the name that has just arrived.
	synchronization.ApplyState(other);
	GoBack();
	EXPECT_EQ(Says("PlayerName"), "Hopper") << "also when he signs in from the shop above this window";
}

TEST_F(Public_Profile, HasAPictureAFrameAndARegion)
{
	Tap("head");
	Write("NameInputField", "Ada");
	Tap("changeHead");
	const auto choose = [this](const char* items, std::size_t index) {
		// The index counts the items of the page that is open, starting at 0, so portrait 5 is
		// called photo_6.
		engine->Tap(
			scene.GetDown<Window_UI_EditAvatar>()->GetNode().GetAllDown<Head_Item>()[index]->GetNode().ToWorld({}));
		Advance(0.5);
		EXPECT_TRUE(Seen("Btn_SaveInfo", scene)) << items;
	};
	choose("portraits", 5);
	EXPECT_EQ(Says("PlayerAvatarName"), ToLocalized("#Avator_Ui_profile_photo_6"));
	Tap("FrameSelect");
	EXPECT_FALSE(Seen("Btn_SaveInfo", scene)) << "the other page begins anew";
	choose("frames", 2);
	Tap("Btn_SaveInfo");
	EXPECT_EQ(Player().PlayerHeadFrameIndex, 2);
	// The portrait was chosen but not saved before the page changed, so only the frame is stored.
	EXPECT_EQ(Player().PlayerHeadIconIndex, 0);
	GoBack();
	EXPECT_EQ(Text_Field(Seen("NameInputField", scene)).GetText(), "Ada") << "what was typed stays";
	EXPECT_EQ(Player().PlayerName, "") << "and isn't checked yet";

	Tap("region");
	Tap("regionName");
	EXPECT_EQ(Says("currentRegionName"), "Afghanistan");
	// Going back gives up the chosen region, whereas the closeButton below keeps it.
	GoBack();
	EXPECT_EQ(Player().PlayerRegion, "");
	Tap("region");
	Tap("regionName");
	Tap("closeButton");
	EXPECT_EQ(Player().PlayerRegion, "Afghanistan");
	GoBack();
	EXPECT_EQ(Says("PlayerPos"), "Afghanistan");
	// Name and region reach the server together, when the profile window is left.
	EXPECT_THAT(Published(), testing::AllOf(HasSubstr("Ada"), HasSubstr("Afghanistan")));

	// Indexes outside their lists are possible in a saved record. The portrait falls back to 0 and
	// the region to a general text.
	Player().PlayerHeadIconIndex = 700;
	Player().PlayerRegionKeyIndex = -3;
	EXPECT_EQ(Get<Proxy_PlayerHead>(facade).GetPlayerInfo().PlayerHeadIconIndex, 0);
	EXPECT_EQ(Get<Proxy_PlayerHead>(facade).GetRegionText(Get<Proxy_PlayerHead>(facade).GetPlayerInfo()), "Somewhere");
}

TEST_F(Public_Profile, TwoChangesAtOnceBothStay)
{
	const auto name = ChangePlayerInfo([](VO_PlayerInfo& player) { player.PlayerName = "Ada"; }, facade);
	// Started before the first change is finished. If each sent the record as it was at its start,
	// the later one would undo the earlier.
	const auto frame = ChangePlayerInfo([](VO_PlayerInfo& player) { player.PlayerHeadFrameIndex = 3; }, facade);
	EXPECT_TRUE(Await(name));
	EXPECT_TRUE(Await(frame));
	// The profile is JSON inside a JSON string, so a backslash stands before the quote that is
	// looked for.
	EXPECT_THAT(Published(), testing::AllOf(HasSubstr("Ada"), HasSubstr("profile_frame\\\":3")));
	EXPECT_EQ(Proxy_Player_Playthrough_Progress(facade).data.playerInfo.PlayerHeadFrameIndex, 3)
		<< "it is kept for the next start";
}

TEST(Alphabet, GroupsNamesAsTheirReadersLookForThem)
{
	struct Case
	{
		const char* language;
		std::vector<std::string> names;
		const char* groups;
	};
	for (const auto& [language, names, groups] : {
			 // É belongs to E, and Chinese names go by their sound in Latin letters, so 丹麦 and 德国
			 // stand under D. The Thai เยอรมนี begins with a vowel sign that is written before its
			 // consonant, and is found under the consonant ย.
			 Case{"en", {"Brazil", "Austria", "Albania"}, "A: Albania Austria, B: Brazil, "},
			 {"fr", {"Égypte", "Allemagne", "Espagne"}, "A: Allemagne, E: Égypte Espagne, "},
			 {"zh-chs", {"德国", "中国", "丹麦"}, "D: 丹麦 德国, Z: 中国, "},
			 {"ar", {"مصر", "ألمانيا"}, "ا: ألمانيا, م: مصر, "},
			 {"th", {"เยอรมนี", "ไทย"}, "ท: ไทย, ย: เยอรมนี, "},
		 })
	{
		std::string found;
		for (const Letter_Group& group : GroupByLetter(names, language))
		{
			found += group.letter + ":";
			// A group holds positions in the given list, not the names themselves.
			for (const int name : group.names)
				found += " " + names[std::size_t(name)];
			found += ", ";
		}
		EXPECT_EQ(found, groups) << language;
	}
}
