/*
 * Checks which picture the chapter loading screen shows as news about lobby books arrives. The
 * screen is built from a small template, and each step either announces the pictures of a book or
 * opens the screen for one.
 */
#include "story/chapter/chapter_loading_screen.h"

#include "assets/localization.h"
#include "engine_test.h"
#include "ui/window/window_loader.h"

TEST_F(Engine_Test, AChapterLoadsBehindThePictureOfItsBook)
{
	Facade& facade = Facade::GetInstance();
	Proxies proxies(facade);
	RegisterLocalization(proxies, device::Language::English);
	const Node window = Make(R"(Node {
		classes: ["Screen_Chapter_Loading"]
		Image { objectName: "cover"; active: false }
		Node { objectName: "coverShading"; active: false }
		Loading_Progress {}
	})");
	facade.RegisterMediator(window.Get<UIWindow>()->GetMediator(facade));
	auto& screen = Get<Mediator_Chapter_Loading_Screen>(facade);
	const Image cover(window.Find("cover"));

	// An empty picture stands for a book whose loading picture is not there.
	const auto makeBook = [](const char* id, const Picture& picture) {
		auto book = std::make_shared<VO_Lobby_Book_Data>();
		book->bookManifest.bookId = id;
		book->covers = std::make_shared<BookCovers>();
		book->covers->loading = picture;
		return book;
	};
	const auto tell = [&](const Lobby_Book& book) {
		facade.SendNotification(Proxy_Loaded_Lobby_Books::BookDataChanged, book);
	};
	const Picture picture = LoadPicture("splash/quillmere");
	tell(makeBook("waltz", picture));
	screen.ShowForBook(makeBook("waltz", {}));
	EXPECT_TRUE(window.IsActive());
	tell(makeBook("starlight", picture));
	// Neither the news from before the opening nor that of another book brings up a cover.
	EXPECT_FALSE(cover.IsActive());
	tell(makeBook("waltz", picture));
	EXPECT_TRUE(cover.IsActive());
	EXPECT_EQ(cover.GetPicture(), picture);
	tell(makeBook("waltz", {}));
	EXPECT_TRUE(cover.IsActive()) << "the lobby let go of its pictures";

	// Another book must not appear behind the picture of the last one.
	screen.ShowForBook(makeBook("starlight", {}));
	EXPECT_FALSE(cover.IsActive());
	screen.Close({});
	EXPECT_FALSE(window.IsActive());
	facade.RemoveMediator(Mediator_Chapter_Loading_Screen::Name);
	// The window goes with its mediator, so the node no longer refers to anything.
	EXPECT_FALSE(window);
	facade.Clear();
}
