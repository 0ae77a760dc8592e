#include "debug/chapter_reader.h"

#include "closet/closet_figure.h"
#include "core/app/app_lifecycle.h"
#include "lobby/preview/unlock_chapter.h"
#include "story/chapter/end_chapter.h"
#include "story/choices/choose_item.h"
#include "story/reader/story_block.h"
#include "story/scene/story_scene.h"
#include "ui/window/window_stack.h"
#include "wallet/wallet.h"

namespace
{
// What leads on in the windows of a story, by the names of the controls.
constexpr std::string_view leads_on[] = {"thanksButton", "claimButton", "confirmButton", "laterButton"};

bool CanBeTapped(const Node& node)
{
	return node.IsActiveInTree() && node.InteractableInTree();
}

template <typename T>
std::vector<Node> FindControls()
{
	std::vector<Node> controls;
	for (const auto& control : SceneRoot().GetAllDown<T>())
		if (CanBeTapped(control->GetNode()))
			controls.push_back(control->GetNode());
	return controls;
}
}

void GoToChapter(Facade& facade, std::string_view bookFullId, std::optional<int> chapterNumber)
{
	const auto& books = Get<Proxy_Loaded_Lobby_Books>(facade);
	const Lobby_Book book = books.GetDataForBookIdOrNull(bookFullId);
	if (!book)
		throw std::runtime_error("the lobby has no book " + std::string(bookFullId));
	const int number = chapterNumber.value_or(book->chapterProgress.chapterNumber);
	const Chapter chapter =
		Get<Proxy_Loaded_Book_Chapters_Manifests>(facade).GetForBookAndChapterNumber(book->GetFullId(), number);
	if (!chapter)
		throw std::runtime_error("there is no such chapter");
	if (number != book->chapterProgress.chapterNumber)
	{
		book->chapterProgress = {};
		book->chapterProgress.chapterNumber = number;
		books.UpdateCurrentChapterDataOfBook(*book);
	}
	// If the chapter were not bought already, an exclusive book would show its preview first.
	if (book->bookManifest.isExclusiveCollectionBook || number > VO_Book_Progress_Current_Chapter::FirstChapter)
		UnlockChapter(chapter, facade);
	facade.SendNotification(App::UnloadStory);
	facade.SendNotification(Command_Unlock_And_Play_Chapter::UnlockAndPlayChapter,
		Unlock_Chapter_Config{.isFree = true, .cancelInterstitialShowing = true, .chapterManifest = chapter});
}

void Chapter_Reader::Act()
{
	// Closes windows, such as an offer that is shown before paying.
	if (!facade.HasProxy(Proxy_Story_Ended::Name) && Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow())
		return facade.SendNotification(BackArea::BackAreaPressed);
	if (GetStoryBlockedReasonOrNull(facade) == VO_Choices_Cmd_Data::CmdName)
		return Answer();
	const std::vector<Node> shown = SceneRoot().AllDown(false);
	for (const std::string_view name : leads_on)
		for (const Node& node : shown)
			if (node.Name() == name && CanBeTapped(node))
				return Tap(node);
	const auto looks = FindControls<Template_Toggle_Icon_Closet>();
	if (!looks.empty() && !FindControls<Controller_Button>().empty() && FindAffordableAnswers().empty())
		return Tap(looks[lookedAt++ % looks.size()]);
	// This point is below everything that is said or shown, and on the button of a shown item. After the end of the
	// story, it would be on a book.
	if (!facade.HasProxy(Proxy_Story_Ended::Name))
		engine.Tap({540, 160});
}

void Chapter_Reader::Answer()
{
	const auto things = FindControls<Holder_Choose_Item>();
	if (!things.empty())
		Tap(things[choose(things.size())]);
	// When the answers are items, there is only one button.
	const auto answers = FindAffordableAnswers();
	if (!answers.empty())
		Tap(answers[things.empty() ? choose(answers.size()) : 0]);
}

std::vector<Node> Chapter_Reader::FindAffordableAnswers() const
{
	std::vector<Node> answers = FindControls<Controller_Button>();
	std::erase_if(answers, [this](const Node& answer) {
		const int price = answer.Get<Controller_Button>()->linkedChoice.discountedPrice;
		return !Get<Proxy_Player_Monetary_Data>(facade).CanConsumeDiamonds(price);
	});
	return answers;
}
