#pragma once

#include "assets/localization.h"
#include "core/time/time_server.h"
#include "engine_test.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window.h"
#include "ui/window/window_loader.h"
#include "ui/window/window_stack.h"
#include "ui/window/window_synchronizer.h"

// For tests of windows: the game has its English texts, a canvas with a notch, the stack of closable windows, and a
// server's clock that starts on the 5th of March 2031, so countdowns run with Advance.
struct Window_Test : Engine_Test
{
	Facade& facade = Facade::GetInstance();
	Proxy_Current_Closable_Window_Stack* stack = nullptr;
	// The names of the callbacks made by Hear that have been called, in order.
	std::vector<std::string> heard;

	Window_Test()
	{
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		auto& texts = Get<Proxy_Resources_Localization>(facade);
		texts.RefreshLocalization("en");
		Get<Proxy_Localization>(facade).SetLocalizationData(texts.GetLocalizationData());

		facade.RegisterProxy(std::make_shared<Proxy_Time_Server>(facade));
		Get<Proxy_Time_Server>(facade).Start(Date::Of(2031, 3, 5));

		const Node canvas = Make(R"(Node {
			place: "fill"
			classes: ["UIRoot"]
			Node { objectName: "recallMode" }
			Node { objectName: "uiRoot"; place: "fill" }
		})");
		facade.RegisterMediator(std::make_shared<Mediator_Common_Canvas>(*canvas.Get<UIRoot>(), facade));
		facade.RegisterMediator(std::make_shared<Mediator_Window_Synchronizer>(facade));
		facade.RegisterProxy(std::make_shared<Proxy_Current_Closable_Window_Stack>(facade));
		facade.RegisterCommand(std::make_shared<Command_On_Back_Area_Pressed>(facade));
		stack = &Get<Proxy_Current_Closable_Window_Stack>(facade);
	}
	~Window_Test() override { facade.Clear(); }

	// Loads a window as the game does, hidden, and returns its mediator.
	template <typename T>
	T& Place(std::string_view resource)
	{
		return dynamic_cast<T&>(*PlaceWindow(facade, LoadTemplate(resource), SceneRoot(), false));
	}
	std::function<void()> Hear(std::string name)
	{
		return [this, name] { heard.push_back(name); };
	}
	// Taps beside all windows, which closes the topmost one.
	void TapBeside()
	{
		engine->Tap({540, 20});
		Advance(0.5);
	}
	void Tap(const Node& control) { engine->Tap(control.ToWorld({})); }
};
