/*
 * Shows the common message panel through its mediator and checks what closes it, which callbacks
 * run and which parts are visible. The fixture registers the window stack, the synchronizer and
 * the back-area command in one facade, so a tap beside the panel goes through the stack and back
 * to the mediator. Callbacks made by Hear write their names into one shared list, which gives
 * their order.
 */
#include "ui/message_panel.h"

#include "assets/localization.h"
#include "engine_test.h"
#include "ui/window_stack.h"
#include "ui/window_synchronizer.h"

using testing::ElementsAre;

namespace
{
struct Message_Panel : Engine_Test
{
	Facade& facade = Facade::GetInstance();
	Node view;
	Ref<Panel_Common_Message> panel;
	std::shared_ptr<Mediator_Common_Message_Panel> messages;
	std::vector<std::string> heard;

	Message_Panel()
	{
		Proxies proxies(facade);
		RegisterLocalization(proxies, device::Language::English);
		auto& texts = Get<Proxy_Resources_Localization>(facade);
		texts.RefreshLocalization("en");
		Get<Proxy_Localization>(facade).SetLocalizationData(texts.GetLocalizationData());
		facade.RegisterProxy(std::make_shared<Proxy_Current_Closable_Window_Stack>(facade));
		facade.RegisterMediator(std::make_shared<Mediator_Window_Synchronizer>(facade));
		facade.RegisterCommand(std::make_shared<Command_On_Back_Area_Pressed>(facade));
		view = Instantiate(LoadTemplate("UIPanel_Common_Message"), SceneRoot());
		view.SetActive(false);
		panel = view.Get<Panel_Common_Message>();
		messages = std::dynamic_pointer_cast<Mediator_Common_Message_Panel>(panel->GetMediator(facade));
		facade.RegisterMediator(messages);
	}
	// The facade is one object for the whole process, so anything left in it would reach the next
	// test.
	~Message_Panel() override { facade.Clear(); }

	std::function<void()> Hear(std::string name)
	{
		// The name is copied, since the function runs after Hear has returned.
		return [this, name] { heard.push_back(name); };
	}
	bool IsOnStack() const { return Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow(); }
	void TapBeside() { engine->Tap({540, 20}); }
};
}

TEST_F(Message_Panel, BackActionsCloseOnlyWhatHasACloseButton)
{
	messages->ShowMessage("Wait", false, Hear("shown"), Hear("closed"));
	EXPECT_EQ(panel->title.GetText(), "Wait");
	EXPECT_FALSE(panel->message.IsActive());
	Advance(0.5);
	TapBeside();
	// A message without a close button stays on the stack after the tap.
	EXPECT_TRUE(IsOnStack());

	messages->ShowClosableLocalizedMessageWithTitle("#warning", "#button_cancel", Hear("shown"), Hear("closed"));
	EXPECT_EQ(panel->message.GetText(), "Not now");
	EXPECT_EQ(panel->title.GetText(), "Please note");
	// The button appears with a delay: absent at once, present half a second later.
	EXPECT_FALSE(panel->closeButton.IsActive());
	Advance(0.5);
	EXPECT_TRUE(panel->closeButton.IsActive());
	TapBeside();
	EXPECT_FALSE(IsOnStack());
	// The second message replaced the first without running its "closed", so that name is heard
	// once. It comes before the view is hidden.
	EXPECT_THAT(heard, ElementsAre("shown", "shown", "closed"));
	Advance(0.5);
	EXPECT_FALSE(view.IsActive());
}

TEST_F(Message_Panel, OnlyItsOwnButtonClosesAMessageThatStandsOnNoStack)
{
	messages->ShowMessage("Hello", true, {}, Hear("closed"), false);
	Advance(0.5);
	TapBeside();
	Advance(0.5);
	EXPECT_TRUE(view.IsActive());
	engine->Tap(panel->closeButton.WorldPosition());
	EXPECT_THAT(heard, ElementsAre("closed"));
	Advance(0.5);
	EXPECT_FALSE(view.IsActive());
	// The panel is closed already, but the callback still runs.
	messages->CloseIfActive(Hear("gone"), true);
	EXPECT_THAT(heard, ElementsAre("closed", "gone"));
}

TEST_F(Message_Panel, APurchaseShowsThatThePlayerWaits)
{
	messages->ShowMessageWithTitle("Paying", "Shop", false, Hear("closed"), {}, true);
	EXPECT_TRUE(panel->loadPanel.IsActive());
	EXPECT_FALSE(panel->warningContent.IsActive());
	messages->ForceHidePanel();
	EXPECT_FALSE(IsOnStack());
	// ForceHidePanel leaves the given callback unheard.
	EXPECT_THAT(heard, ElementsAre());
	messages->ShowMessage("Thank you", true);
	EXPECT_FALSE(panel->loadPanel.IsActive());
	EXPECT_TRUE(panel->warningContent.IsActive());
}
