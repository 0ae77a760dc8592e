#include "shop/shop_window.h"

#include "game_test.h"

struct Shop : Game_Test
{
};

TEST_F(Shop, Pictures)
{
	StartGameAndGoToLobby();
	Advance(2);
	Get<Mediator_Navigation_Bar>(facade).GetWindow().OnShopClicked();
	Advance(0.2);
	engine->SavePicture("/tmp/shoppics/slide.png");
	Advance(2);
	engine->SavePicture("/tmp/shoppics/1.png");
	OpenShop(facade, "shop", ShopItemType::Flowers);
	Advance(2);
	engine->SavePicture("/tmp/shoppics/2.png");
	Get<Mediator_UI_Shop_Window>(facade).Close({});
	Advance(0.25);
	engine->SavePicture("/tmp/shoppics/slideout.png");
	Advance(2);
	engine->SavePicture("/tmp/shoppics/3.png");
}
