/*
 * Drives the lobby's book banner by taps, swipes, the wheel and time, and checks which book it
 * shows, opens or offers to read. The fixture builds the lobby window, feeds the banner with
 * numbered records and listens to two notifications: `read` collects the ids from the read button,
 * `opened` those from taps on a cover. The tests compare these lists with Shown, which finds the
 * book by the place of its cover on the screen.
 */
#include "lobby/pages/lobby_window.h"

#include "announced.h"
#include "books/book_to_play.h"
#include "core/notification_wait.h"
#include "platform/app/clock.h"
#include "player/playthrough_profile.h"
#include "shop/coupons.h"
#include "wallet/book_passes.h"
#include "window_test.h"

using testing::ElementsAre;
using testing::IsEmpty;

namespace
{
struct Banner_Carousel : Window_Test
{
	std::vector<std::string> read;
	Observer_Notification observer{facade, {Book_To_Play::TryPlayingBook},
		[this](const Notification& notification) { read.push_back(notification.Body<Book_To_Play>().fullBookId); }};
	std::vector<std::string> opened;
	Observer_Notification taps{facade, {Template_Common_Book_Cover::LobbyBookPressed},
		[this](const Notification& notification) { opened.push_back(notification.Body<Lobby_Book>()->GetFullId()); }};
	std::map<int, Lobby_Book> books;
	const Vec2 banner{540, 1400};

	Banner_Carousel()
	{
		facade.RegisterProxy(std::make_shared<Proxy_Book_Passes_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Coupon_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Coupon_Storage>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Player_Playthrough_Progress>(facade));
		Place<Mediator_Lobby_Window>("UILobby").Show();
		Part("content").SetActive(true);
		Advance(0.1);
	}
	void Refresh(const std::vector<int>& numbers)
	{
		std::vector<Lobby_Book> shown;
		for (const int number : numbers)
			shown.push_back(Book(number));
		SceneRoot().GetDown<Rotating_Broadcast_Popup>()->OnRefreshBookData(shown);
	}
	void Show(const std::vector<int>& numbers)
	{
		Refresh(numbers);
		Advance(0.3);
	}
	// Makes a record on first use and gives the same one afterwards, so a refresh with a longer
	// list passes the old books as the same objects. No series name is set, so the full id is the
	// number alone, such as "3".
	const Lobby_Book& Book(int number)
	{
		Lobby_Book& book = books[number];
		if (!book)
		{
			book = std::make_shared<VO_Lobby_Book_Data>();
			book->bookManifest.bookInSeries = number;
			book->bookManifest.availableChapters = 1;
			book->chapterManifest = std::make_shared<Manifest_Chapter>();
			book->covers = std::make_shared<BookCovers>();
		}
		return book;
	}
	std::string Shown() const
	{
		// The bounds are half open: where two covers meet exactly at x = 540, the right one
		// counts.
		for (const auto& shown : Part("booksScroller").GetAllDown<Cover_Lobby_Recommended_Book>())
			if (const auto corners = shown->GetNode().WorldCorners(); corners[0].x <= 540 && 540 < corners[2].x)
				return shown->GetBook()->GetFullId();
		return "";
	}
	Vec2 ReadButton() const { return Part("playBookButtonEnabler").ToWorld({0, 50}); }
	// Taps the button, and gives the id of the book that it opens.
	std::string Read()
	{
		engine->Tap(ReadButton());
		// Empties the list as well, so that an earlier tap isn't taken for the next one.
		return read.empty() ? "" : std::exchange(read, {}).back();
	}
	void Swipe(float way, const std::function<void()>& meanwhile = [] {})
	{
		engine->Press(banner);
		for (int step = 1; step <= 5; ++step)
		{
			// A swipe of -300 passes -60, -120, -180, -240 and -300, one step a frame.
			engine->Move(banner + Vec2{way * float(step) / 5, 0});
			Advance(1. / 60);
			meanwhile();
		}
		engine->Release(banner + Vec2{way, 0});
	}
};
}

TEST_F(Banner_Carousel, TurnsByOneBook)
{
	Show({1, 2, 3});
	std::string seen;
	for (int turn = 0; turn < 4; ++turn)
	{
		seen += Shown();
		// The samples fall 0.3, 5.6, 10.9 and 16.2 seconds after the refresh, and the fourth finds
		// the first book again.
		Advance(5.3);
	}
	EXPECT_EQ(seen, "1231");

	const auto after = [&](float way) {
		Swipe(way);
		Advance(0.3);
		return Shown();
	};
	EXPECT_EQ(after(-2100), "3") << "however far the finger goes";
	EXPECT_EQ(after(-300), "1");
	EXPECT_EQ(after(300), "3");
	EXPECT_THAT(opened, IsEmpty());
	engine->Tap(banner);
	EXPECT_THAT(opened, ElementsAre("3"));
}

TEST_F(Banner_Carousel, ReadsTheBookInSight)
{
	Show({1, 2, 3});
	Advance(5);
	EXPECT_EQ(Read(), "2") << "also while it turns";
	// Read has emptied the list, so the single "2" expected below comes from letting go of the
	// button; letting go of the banner reads nothing.
	for (const Vec2 place : {banner, ReadButton()})
	{
		engine->Press(place);
		Advance(12);
		EXPECT_EQ(Shown(), "2") << "the finger holds it";
		engine->Release(place);
	}
	EXPECT_THAT(read, ElementsAre("2"));

	Touch wheel;
	wheel.canvasMovement = {-192, 0};
	Part("booksScroller").Get<Recycling_List>()->Wheeled(wheel);
	Advance(0.3);
	EXPECT_EQ(Shown(), "3");
	EXPECT_EQ(Read(), "3");
}

TEST_F(Banner_Carousel, KeepsItsPlaceWhenMoreBooksCome)
{
	Show({2, 4, 5});
	// The list grows during the swipe. From 2 the banner goes on to 4, the neighbour when the
	// swipe began, though 3 now stands between them. The swipe back goes by the new list and finds
	// 3.
	Swipe(-300, [this] { Refresh({1, 2, 3, 4, 5}); });
	Advance(1);
	EXPECT_EQ(Shown(), "4");
	EXPECT_EQ(Read(), "4");
	Swipe(300);
	Advance(0.3);
	EXPECT_EQ(Shown(), "3");
}

TEST_F(Banner_Carousel, BeginsWithTheBooksThatAreAnnounced)
{
	std::vector<Lobby_Book> all;
	for (const char* series : {"lp", "ym", "wlk", "uc", "zyr", "a", "b", "c", "d", "e", "f"})
	{
		// The reference is good only until the next emplace_back, which may move the elements of
		// the vector.
		const Lobby_Book& book = all.emplace_back(std::make_shared<VO_Lobby_Book_Data>());
		book->bookManifest.bookId = series;
		book->bookManifest.bookInSeries = 1;
		book->covers = std::make_shared<BookCovers>();
		book->covers->spineBg = book->covers->wordArt = LoadPicture("lobby/mere");
	}
	// Without covers `ym` is left out of the banner.
	all[1]->covers = {};
	facade.RegisterProxy(std::make_shared<Proxy_Loaded_Lobby_Books>(all, facade));
	const auto announce = [this](const std::string& ids) {
		Announce(facade, Names_Broadcast::CarouselBanner, "{\"books\": [" + ids + "]}");
		std::string shown;
		for (const Lobby_Book& book : BannerBooks(facade))
			shown += book->bookManifest.bookId + " ";
		return shown;
	};
	EXPECT_EQ(announce(""), "lp wlk uc zyr ");
	// Announced books come first and in their order, `uc` isn't repeated among the usual ones, and
	// the unknown id is passed over.
	EXPECT_EQ(announce(R"("b1", "uc1", "unknown1")"), "b uc lp wlk zyr ");
	EXPECT_EQ(announce(R"("a1", "b1", "c1", "d1", "e1", "f1")"), "a b c d e f ");
}

TEST_F(Banner_Carousel, GrowsWhenThePageIsPulledDown)
{
	Show({1});
	const float foot = ReadButton().y;
	engine->Press(banner);
	// The y axis points up, so taking 400 away pulls the page down.
	engine->Move(banner - Vec2{0, 400});
	Advance(0.1);
	EXPECT_LT(ReadButton().y, foot - 100);
	EXPECT_NEAR(Part("booksScroller").WorldCorners()[1].y, SceneRoot().Size().y, 1) << "there is no gap above it";
	engine->Release(banner - Vec2{0, 400});
	Advance(1);
	EXPECT_NEAR(Part("booksScroller").Size().y, 1000, 1);
}
