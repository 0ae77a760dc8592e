/*
 * Sets up what a playing chapter needs and saves the reader's place when the game loses the focus.
 * On registration the state proxies come first, then the chapter's commands. The
 * ChapterInitialized notification sets the flag without which playback doesn't move.
 */
#include "story/reader/chapter_controller.h"

#include "core/app/app_lifecycle.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "shop/purchase_flow.h"
#include "story/chapter/chapter_state.h"
#include "story/reader/playback.h"

Mediator_Chapter_Controller::Mediator_Chapter_Controller(Facade& facade) : Mediator(Name, facade)
{
	Hear(ChapterInitialized, [this] { IsChapterInitialized = true; });
	Hear(App::OnApplicationFocusChanged, [this](const bool& isFocused) {
		// The store takes the focus as well, but then the player is still here.
		if (!isFocused && !Get<Proxy_Purchase_Helper>(this->facade).IsPurchaseInProgress())
			SaveWhereTheReaderIs();
	});
}

// A game in the background may be killed.
void Mediator_Chapter_Controller::SaveWhereTheReaderIs() const
{
	using State = VO_Ink_Story_State::State;
	const State state = Get<Proxy_Ink_Story_State>(facade).state().currentState;
	// In any other state, such as StoryEnd, nothing is saved or synchronized.
	if (state != State::Command && state != State::Choice)
		return;
	// Both saves are sent before the synchronization, so that it finds the newest progress.
	SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
	SendNotification(Command_Save_chapter_ReadTime::SaveChapterReadTime);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState,
		Config_Synchronization_Request::Important(Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId()));
}

void Mediator_Chapter_Controller::OnRegister()
{
	facade.RegisterProxy(std::make_shared<Proxy_Ink_Story_State>(facade));
	facade.RegisterProxy(std::make_shared<Proxy_Current_Chapter_Custom_State>(facade));
	// A name that yields no Command_Simple gives null here and is passed over.
	for (const std::string_view name : chapter_commands)
		if (const auto command = std::dynamic_pointer_cast<Command_Simple>(Start_Objects::Make(name, {}, facade)))
			commands.AddAndRegister(command);
}
