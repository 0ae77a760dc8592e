/*
 * Checks which text, language and layout a player gets. Two sources work together: tables built
 * into the program and a downloaded one, which counts when it is newer. Start sets up both for a
 * phone's language, and Install puts a table in place as a download would. Later tests build small
 * views and look at the texts, sides and sizes that follow from the language.
 */
#include "assets/localization.h"

#include "assets/language_extensions.h"
#include "assets/localized_text.h"
#include "engine_test.h"
#include "platform/data/json.h"
#include "platform/scene/ui.h"

using testing::ElementsAre;

namespace
{
// The game's texts on a phone with a certain language.
struct Localization_Test : Engine_Test
{
	// This instance outlives a test, so the destructor clears it; otherwise the next test would
	// find the proxies of this one.
	Facade& facade = Facade::GetInstance();
	Proxy_Resources_Localization* builtIn = nullptr;
	Proxy_Localization* texts = nullptr;

	void Start(device::Language ofPhone)
	{
		Proxies proxies(facade);
		RegisterLocalization(proxies, ofPhone);
		builtIn = Find<Proxy_Resources_Localization>(facade);
		texts = Find<Proxy_Localization>(facade);
		builtIn->RefreshLocalization(texts->GetSystemLanguageCode());
	}

	// As if this table had been downloaded.
	void Install(const std::string& language, const std::string& table)
	{
		texts->SetLocalizationData({language, {"en", "fr", "ar", "th"},
			std::make_shared<Asset_Localization_Language>(*json::ReadRecord<Asset_Localization_Language>(table))});
	}

	~Localization_Test() override { facade.Clear(); }
};

// Older than the built-in texts and newer, with the same key.
constexpr char old_table[] =
	R"({"generationDate": 1, "_localizationKeys": ["#button_ok", "#new"], "_localizationValues": ["Okay", "New"]})";
constexpr char new_table[] =
	R"({"generationDate": 99, "_localizationKeys": ["#button_ok", "#new"], "_localizationValues": ["Okay", "a<br>b\nc"]})";
}

TEST_F(Localization_Test, TheNewerOfTwoTablesCounts)
{
	Start(device::Language::French);
	EXPECT_EQ(ToLocalized("#restart", facade), "Réessayer");

	Install("fr", new_table);
	// The downloaded table is newer, so its "Okay" wins. It lacks #restart, which then comes from
	// the built-in texts. A <br> and a line break in the table both end up as a line break.
	EXPECT_EQ(ToLocalized("#button_ok", facade), "Okay");
	EXPECT_EQ(ToLocalized("#new", facade), "a\nb\nc");
	EXPECT_EQ(ToLocalized("#restart", facade), "Réessayer");

	Install("fr", old_table);
	// A table older than the built-in texts is passed over altogether: #button_ok is "OK" again,
	// and #new, which it alone contains, gives an empty text and a message.
	EXPECT_EQ(ToLocalized("#button_ok", facade), "OK");
	EXPECT_EQ(ToLocalized("#new", facade), "");
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] No localization key #new found in resources"));
}

TEST_F(Localization_Test, ATableIsBuiltTextByText)
{
	Asset_Localization_Language built;
	built.generationDate = 5;
	built.Add("#title", "Old");
	// Adding a key twice is reported, and the later value stays, with its line break turned into a
	// space. An empty value counts as no text when it is looked up.
	built.Add("#title", "Two\nlines");
	built.Add("#empty", "");
	const auto table = *json::ReadRecord<Asset_Localization_Language>(json::WriteRecord(built));
	EXPECT_EQ(table.generationDate, 5);
	EXPECT_EQ(*table.GetByKey("#title"), "Two lines");
	EXPECT_EQ(table.GetByKey("#empty"), nullptr);
	EXPECT_THAT(TakeProblems(), ElementsAre("[Orvane] Localization already contains key '#title' with value 'Old'",
									"[Orvane] No localization key #empty found"));
}

TEST_F(Localization_Test, ArabicAndThaiStayWithThePhonesThatSpeakThem)
{
	struct Case
	{
		device::Language ofPhone;
		const char* asked;
		const char* taken;
	};
	// Arabic phones get Arabic whatever is asked, and Thai is refused on an English phone. Korean
	// has no built-in texts and falls back to English, while simplified Chinese is taken as asked.
	for (const auto& [ofPhone, asked, taken] : {Case{device::Language::English, "fr", "fr"},
			 {device::Language::English, "th", "en"}, {device::Language::Arabic, "fr", "ar"},
			 {device::Language::Korean, "ko", "en"}, {device::Language::ChineseSimplified, "zh-chs", "zh-chs"}})
	{
		Start(ofPhone);
		builtIn->RefreshLocalization(asked);
		EXPECT_EQ(builtIn->GetCurrentLanguageCode(), taken) << asked;
		EXPECT_FALSE(builtIn->GetLocalizedTips().empty());
	}
}

TEST_F(Localization_Test, OffersTheSwitchToThoseWhoHaveAChoice)
{
	Start(device::Language::French);
	Install("fr", new_table);
	EXPECT_TRUE(texts->IsLanguageSwitchAvailable());
	EXPECT_TRUE(texts->IsCurrentLanguagePreferredToChange());
	Install("en", new_table);
	EXPECT_TRUE(texts->IsCurrentLanguagePreferredToChange());
	Install("ar", new_table);
	EXPECT_FALSE(texts->IsLanguageSwitchAvailable());
	EXPECT_TRUE(texts->IsCurrentLanguageRtl());
}

TEST_F(Localization_Test, RowsBeginWhereTheTextsOfThePlayerDo)
{
	Start(device::Language::Hebrew);
	// Makes a new text for each question, so the side follows the language of that moment.
	const auto start = [this] { return Make("Text { align: Style.start }").Get<Text>().GetAlign(); };
	EXPECT_EQ(start(), Text::Align::left) << "the program has no Hebrew texts of its own";
	Install("he", new_table);
	builtIn->RefreshLocalization("he");
	EXPECT_EQ(start(), Text::Align::right);
}

TEST_F(Localization_Test, ViewsShowTheTextsOfTheirKeys)
{
	Start(device::Language::French);
	const Node view = Make(R"(Node {
		Label { objectName: "plain"; text: "12 / 20" }
		Label { objectName: "key"; text: "#restart"; letterCase: "ToUpper" }
		Label { objectName: "places"; text: "#places"; classes: ["Format_Localized_Text_Key"]; letterCase: "FirstCapital" }
	})");
	const auto shown = [&](const char* name) { return view.Find(name).Get<Text>().GetText(); };
	EXPECT_EQ(shown("plain"), "12 / 20");
	EXPECT_EQ(shown("key"), "RÉESSAYER");
	// Before the download #places has no text, and the message about it is of no interest here.
	TakeProblems();

	Install("fr", R"({"generationDate": 99, "_localizationKeys": ["#restart", "#places"],
		"_localizationValues": ["Encore", " éTÉ {A} {A} "]})");
	// Replacements run in order, and the second works on the result of the first: "{A} {A}"
	// becomes "x x" and then "20 X". The spaces at the ends go, and the letter case leaves one
	// capital, at the start.
	view.Find("places").Get<Format_Localized_Text_Key>()->keysToReplace = {{"{A}", "x"}, {"x x", "20 X"}};
	view.SetActive(false);
	view.SetActive(true);
	EXPECT_EQ(shown("key"), "ENCORE");
	EXPECT_EQ(shown("places"), "Été 20 x");
}

TEST_F(Localization_Test, ArabicTextsChangeSidesOnce)
{
	Start(device::Language::Arabic);
	const Node view = Make(R"(Node {
		Label { objectName: "left"; align: "top left" }
		Label { objectName: "middle"; align: "bottom" }
		Label { objectName: "kept"; align: "left"; invertAlignment: false }
		Label { objectName: "byHand"; align: "left"; property bool automaticallyRefresh: false }
		Label { objectName: "light"; text: "مرحبا" }
		Label { objectName: "plain"; text: "مرحبا"; bold: true; property string arabicFontStyle: "Normal" }
		Label { objectName: "bold"; text: "مرحبا"; bold: true }
	})");
	// Showing the view again refreshes its labels a second time. If each refresh swapped the
	// sides, "left" would be back on the left.
	view.SetActive(false);
	view.SetActive(true);
	EXPECT_EQ(view.Find("left").Get<Text>().GetAlign(), Text::Align::top_right);
	EXPECT_EQ(view.Find("middle").Get<Text>().GetAlign(), Text::Align::bottom);
	EXPECT_EQ(view.Find("kept").Get<Text>().GetAlign(), Text::Align::left);
	EXPECT_EQ(view.Find("byHand").Get<Text>().GetAlign(), Text::Align::left);
	// The width stands for the weight of the font: "plain" is bold but asks for a normal Arabic
	// style, so it must be as wide as "light".
	const auto width = [&](const char* name) { return view.Find(name).Get<Text>().PreferredWidth(); };
	EXPECT_EQ(width("plain"), width("light"));
	EXPECT_NE(width("plain"), width("bold"));

	view.Find("left").Get<Component_Localized_Text>()->RefreshForLanguage("fr");
	EXPECT_EQ(view.Find("left").Get<Text>().GetAlign(), Text::Align::top_left);
}

TEST_F(Localization_Test, IconsStandWhereReadingEnds)
{
	for (const auto& [ofPhone, place] : {std::pair(device::Language::English, 270.f), {device::Language::Arabic, 30.f}})
	{
		Start(ofPhone);
		const Node button = Make(R"(Node {
			property real offset: 30; property bool invertScale: true
			classes: ["Button_Localized_Settings"]; pivot: "0,0"; sizeDelta: "300x100"
			Node { objectName: "icon" }
		})");
		// The button is 300 wide and the offset 30: the icon stands at 300 - 30 = 270 where
		// reading goes to the right and at 30 for Arabic, where invertScale also mirrors it.
		EXPECT_EQ(button.FromWorld(button.Find("icon").WorldPosition()), Vec2(place, 50));
		EXPECT_EQ(button.Find("icon").Scale().x, ofPhone == device::Language::Arabic ? -1 : 1);
	}
}

TEST_F(Localization_Test, CountdownsAndCaseFollowTheLanguage)
{
	// No language is set up yet, and capitals must work even so.
	EXPECT_EQ(ToUpperUsingCurrentCulture("i", facade), "I");
	Start(device::Language::French);
	// 26 hours are 1 day and 2 hours, and the French sign for days is j.
	EXPECT_EQ(ConvertToLocalizedTimerText(Hours(26), facade, 1, 2, false), "1j 2h");
	Install("tr", new_table);
	// Turkish keeps the dot on a capital i, so the result differs from the one at the start.
	EXPECT_EQ(ToUpperUsingCurrentCulture("i", facade), "İ");
}
