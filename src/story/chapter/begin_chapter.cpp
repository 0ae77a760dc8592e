/*
 * Starts a chapter whose contents are loaded, either afresh or from the saved state. Execute
 * prepares the player's data first, because RestoreStory may reset parts of it, then settles the
 * looks and passes them to the story. A restored chapter goes through RestoreScene, which brings
 * back timer, music and background before Begin; a new one goes to Begin at once. The chapter's
 * manifest and the ink story must be registered beforehand, as both are fetched from the facade.
 */
#include "story/chapter/begin_chapter.h"

#include "books/book_catalogue.h"
#include "core/made_at_start.h"
#include "player/playthrough_profile.h"
#include "shop/piggy_bank.h"
#include "sound/game_sounds.h"
#include "story/chapter/chapter_state.h"
#include "story/choices/choice_timer.h"
#include "story/reader/chapter_controller.h"
#include "story/scene/backgrounds.h"
#include "story/scene/looks.h"
#include "story/scene/story_modes.h"

static const Made_At_Start<Command_Initialize_Loaded_Chapter> initializeChapter;

void Command_Initialize_Loaded_Chapter::Execute()
{
	const Manifest_Chapter& chapter = *Get<Proxy_Current_Chapter_Manifest>(facade).chapter;
	const std::string id = chapter.GetFullId();
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	player.InitializeForChapter(chapter);
	player.SaveClosetStatus();
	const bool isRestored = RestoreStory(chapter);

	auto& story = Get<Proxy_Ink_Story>(facade);
	if (isRestored)
		player.TakeLooksFrom(story);
	else
	{
		story.ApplyCustomVariables();
		Proxy_Piggy_Bank::Feed(facade, Proxy_Piggy_Bank::RewardType::NewBookOpened, id);
	}
	// Must follow the branch above: a restored story has just given its looks to the player's
	// data, and ApplyLooks then hands the settled looks back to the story.
	InitializeLooks(facade);
	story.ApplyLooks();
	if (!player.playerData().phenotype.empty() && !player.playerData().name.empty())
		Get<Proxy_Player_Playthrough_Progress>(facade).SetLastEngagedBook(id);

	if (isRestored)
		RestoreScene(Utility_Book_Progress::GetCustomStateFor(id).value_or(VO_Current_Chapter_Custom_State()));
	else
		Begin(true);
}

bool Command_Initialize_Loaded_Chapter::RestoreStory(const Manifest_Chapter& chapter) const
{
	const std::string id = chapter.GetFullId();
	const auto saved = Utility_Book_Progress::GetStoryStateFor(id);
	if (!saved)
		return false;
	// A state that doesn't fit and one that raises Ink_Error both end in the reset below. Without
	// a saved state the method has already returned, so looks and closet stay untouched.
	if (FitsTo(chapter, *saved))
		try
		{
			Get<Proxy_Ink_Story>(facade).ReplaceStoryStateWith(saved->stateJson,
				Utility_Book_Progress::GetCustomStateFor(id).value_or(VO_Current_Chapter_Custom_State()));
			return true;
		}
		catch (const Ink_Error& error)
		{
			Extensions_Firebase::LogException(error, "The saved chapter begins anew: ");
		}
	Utility_Book_Progress::SetStoryStateFor(id, {}, {});
	// The player may have left the chapter in a memory, in which she looks different and the closet is locked.
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	player.ResetOutfitAndHaircutToLastCompletedChapter();
	player.ResetClosetStatus();
	return false;
}

bool Command_Initialize_Loaded_Chapter::FitsTo(
	const Manifest_Chapter& chapter, const VO_Story_State_Json_Data& saved) const
{
	const auto info = Get<Proxy_Loaded_Localized_Chapters_Info>(facade).GetForBookAndChapterNumber(
		chapter.GetFullId(), chapter.chapterNumber);
	// A state saved at version 2.3 fits a chapter at 2.3 but not one at 2.4. The language counts
	// only when both sides know it: SaveLine stores an empty code when the chapter's info is
	// missing.
	return chapter.version.major == saved.lastSavedVersion.major &&
		   chapter.version.minor == saved.lastSavedVersion.minor && !saved.stateJson.empty() &&
		   (saved.lastOpenedLanguageCode.empty() || !info || info->language == saved.lastOpenedLanguageCode);
}

void Command_Initialize_Loaded_Chapter::RestoreScene(const VO_Current_Chapter_Custom_State& saved) const
{
	Get<Proxy_Current_Chapter_Custom_State>(facade).Restore(saved);
	if (saved.isChoiceTimerActive)
		Get<Mediator_Choice_Timer>(facade).PrepareTimer(saved.choiceTimerDuration, saved.choiceTimerDefaultIndex);
	if (!saved.currentMusicTrack.empty())
		Get<Mediator_Music_Player>(facade).player->ChangeClip(saved.currentMusicTrack, {}, {}, true);
	// The flag is copied because this may run after the fade, when the temporary that Execute
	// passed as saved is gone.
	const auto begin = [this, shouldContinue = saved.shouldForceContinue] {
		FadeRecallMode(facade);
		Begin(shouldContinue);
	};
	if (saved.currentbeijing.empty())
		begin();
	else
		Get<Mediator_Backgrounds>(facade).backgrounds.FadeTo(saved.currentbeijing, begin);
}

void Command_Initialize_Loaded_Chapter::Begin(bool shouldContinue) const
{
	SendNotification(Mediator_Chapter_Controller::ChapterInitialized);
	SendNotification(Command_Validate_And_Continue_Story::TryToContinueStory, shouldContinue);
}
