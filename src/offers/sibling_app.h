#pragma once

#include "core/storage/storage_file.h"
#include "platform/data/date.h"
#include "ui/window/window.h"

// Another game by the same makers.
struct VO_Halvetta_Promo_Config
{
	// Where to get the game. A link that begins with "/" is a page of the back end.
	std::string storeLink;
	// The languages in which the game can be played.
	std::vector<std::string> languages;
	// Until the first invitation, and between two of them.
	float windowShowDelayDays = 0;

	static void Fields(auto&& field, auto& config)
	{
		field("storeLink", config.storeLink);
		field("languages", config.languages);
		field("windowShowDelayDays", config.windowShowDelayDays);
	}
};

struct VO_Halvetta_Promo_Proxy
{
	Stored_Date halvettaPromoWindowLastSeenTime;

	static void Fields(auto&& field, auto& record)
	{
		field("_halvettaPromoWindowLastSeenTimeTicks", record.halvettaPromoWindowLastSeenTime, in_snapshot);
	}
};

// Invites the player to the other game: every few days in a window, and always in the shop.
class Proxy_Halvetta_Promo : public Proxy_Storage_File<VO_Halvetta_Promo_Proxy>
{
public:
	static constexpr char Name[] = "Proxy_Halvetta_Promo";
	explicit Proxy_Halvetta_Promo(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "hvpp"}) {}

	bool IsForPlayer();
	bool IsTimeToShow();
	void OnShown();
	void OpenUrl();

private:
	// None without valid settings. They are read when they are first needed, so that a fault is logged only once.
	const std::optional<VO_Halvetta_Promo_Config>& GetConfig();

	std::optional<VO_Halvetta_Promo_Config> config;
	bool isRead = false;
};

// The row of the other game in the shop.
class Panel_UI_Halvetta_Promo_Shop : public Component
{
public:
	void Parts(View_Parts& parts) override;
};

class Mediator_UI_Halvetta_Promo_Window;

class Window_UI_Halvetta_Promo : public Window_View<Window_UI_Halvetta_Promo, Mediator_UI_Halvetta_Promo_Window>
{
public:
	void Parts(View_Parts& parts) override;
};

class Mediator_UI_Halvetta_Promo_Window
	: public Window_Mediator<Mediator_UI_Halvetta_Promo_Window, Window_UI_Halvetta_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Halvetta_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Halvetta_Promo"};
	static constexpr Topic<> WindowShown{"Mediator_UI_Halvetta_Promo_Window.WindowShown"};
	static constexpr Topic<> LinkOpened{"Mediator_UI_Halvetta_Promo_Window.LinkOpened"};
	static constexpr Topic<> WindowDeclined{"Mediator_UI_Halvetta_Promo_Window.WindowDeclined"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void OnConfirmPressed();
	void Close(std::function<void()> onComplete) override;

private:
	bool confirmPressed = false;
};
