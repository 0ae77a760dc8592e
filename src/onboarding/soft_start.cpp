/*
 * Keeps a new player's place in a fixed list of first steps, and decides whether he gets them at
 * all. TryActivate restarts, rewinds or simply resumes the saved step; from then on the window
 * reads GetStep and calls CompleteStep, until the list runs out or SetCompleted ends it early.
 * LoadBook is the exception: the mediator below hears that a chapter has loaded, and OnBookLoaded
 * completes the step. IsAvailable has to come before GetStep, as it validates the configuration,
 * which is fetched once and then kept.
 */
#include "onboarding/soft_start.h"

#include "books/book_catalogue.h"
#include "broadcasts/broadcasts.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "onboarding/soft_start_window.h"
#include "player/install_link.h"
#include "player/playthrough_profile.h"
#include "story/chapter/load_chapter.h"

#include <algorithm>

static const Made_At_Start<Proxy_Soft_Start> softStart;

// The chapter that a new player comes to is one of his first steps.
class Mediator_Soft_Start_Chapter : public Mediator
{
public:
	explicit Mediator_Soft_Start_Chapter(Facade& facade) : Mediator("Mediator_Soft_Start_Chapter", facade)
	{
		Hear(Command_Load_Chapter_Contents::OnChapterLoadingCompleted,
			[this] { Get<Proxy_Soft_Start>(this->facade).OnBookLoaded(); });
	}
};
static const Made_At_Start<Mediator_Soft_Start_Chapter> chapterBegins;

bool Proxy_Soft_Start::IsAvailable()
{
	if (IsCompleted())
		return false;
	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	// Showing the window marks it as viewed, so later launches let in those who have begun. A
	// player who launched the game before and never saw it is left out.
	if (!profile.IsFirstLaunch() && !profile.IsPromoWindowViewed(Mediator_UI_Soft_Start_Window::Name))
		return false;
	const auto& books = Get<Proxy_Books_List>(facade).booksList().books;
	const auto linked = std::ranges::find(books, Mediator_Facebook::FirstBook(), &Manifest_Localized_Book::GetFullId);
	// On the first launch, the player begins with the book of a link instead, if it has a chapter. Later, a link
	// doesn't replace an onboarding that has begun.
	if (profile.IsFirstLaunch() && linked != books.end() && linked->availableChapters > 0)
		return false;
	if (!IsValid(GetConfig()))
	{
		Logger_Orvane::LogError("Couldn't validate config", LogChannel);
		return false;
	}
	return GetBestConfigLanguage();
}

bool Proxy_Soft_Start::TryActivate()
{
	if (!IsAvailable())
		return false;
	// GetStep throws on an id outside the list, so the saved one is tested before the branch that
	// uses it. With 20 steps, 19 passes, while 20 and -1 restart.
	const bool hasStep =
		data.softStartStepId >= 0 && std::size_t(data.softStartStepId) < GetConfig().softStartSteps.size();
	if (!hasStep || data.softStartVersion != GetConfig().softStartVersion)
		BeginAnew();
	else if (GetStep().type == SoftStartStepType::LoadBook)
		GoBackToBooks();
	return true;
}

void Proxy_Soft_Start::BeginAnew()
{
	data.softStartStepId = 0;
	data.softStartSelectedGenreStr = GENRE_OTHER;
	data.softStartVersion = GetConfig().softStartVersion;
	SaveAndSynchronize();
}

// Goes back to the choice of a book, as the chosen one couldn't be opened.
void Proxy_Soft_Start::GoBackToBooks()
{
	// From the LoadBook at 10 this stops at the selection at 9, and from the one at 19 at the
	// selection at 16. Without a selection it ends at step 0.
	while (data.softStartStepId > 0 && GetStep().type != SoftStartStepType::GenreSelection)
		--data.softStartStepId;
	const auto& steps = GetConfig().softStartSteps;
	const auto present = steps.begin() + data.softStartStepId;
	// No LoadBook before the selection means that no first story was opened, so the next choice
	// counts as the first again. Back at 16, the LoadBook at 10 is found and the genre stays.
	if (std::ranges::find(steps.begin(), present, SoftStartStepType::LoadBook, &Step_Soft_Start_Config::type) ==
		present)
		data.softStartSelectedGenreStr = GENRE_OTHER;
	SaveAndSynchronize();
}

void Proxy_Soft_Start::SetCompleted()
{
	if (IsCompleted())
		return Logger_Orvane::LogError("You're trying to complete soft start, but it's already completed", LogChannel);
	data.softStartCompleted = true;
	SaveAndSynchronize();
	SendNotification(AnalyticsSoftStartEnd);
}

const Config_Soft_Start& Proxy_Soft_Start::GetConfig()
{
	if (_config)
		return *_config;
	_config = Get<Proxy_Broadcasts>(facade).GetBestMatchPayload<Config_Soft_Start>(Names_Broadcast::SoftStart);
	if (_config)
		_config->softStartSteps = Config_Soft_Start_Local::SoftStartSteps_V1();
	else
		_config = Config_Soft_Start_Local::GetConfig_V1();
	return *_config;
}

const Config_Soft_Start_Config_Language* Proxy_Soft_Start::GetBestConfigLanguage()
{
	const auto& entries = GetConfig().softStartBooks;
	if (entries.empty())
		return nullptr;
	const std::string& language = Get<Proxy_Player_Playthrough_Progress>(facade).GetLastOpenedLanguage();
	// The language opened last, then "zh", then the first entry: with only "en" configured, a
	// French player gets the English books.
	for (const std::string_view wanted : {std::string_view(language), std::string_view("zh")})
	{
		const auto entry = std::ranges::find(entries, wanted, &Config_Soft_Start_Config_Language::language);
		if (entry != entries.end())
			return &*entry;
	}
	return &entries.front();
}

const Step_Soft_Start_Config& Proxy_Soft_Start::GetStep()
{
	return GetConfig().softStartSteps.at(std::size_t(data.softStartStepId));
}

void Proxy_Soft_Start::CompleteStep(std::string_view nextTag)
{
	if (const std::string& done = GetStep().anlyticsTag; !done.empty())
		SendNotification(AnalyticsSoftStartStepComplete, done);
	const int steps = int(GetConfig().softStartSteps.size());
	++data.softStartStepId;
	if (data.softStartStepId >= steps)
		return SetCompleted();
	// The search only goes forward, and stops at the last step if the tag is missing. From the
	// Choice at 14, "#sflaunch_book_reselection2" passes 15 and ends at 16. Steps passed over
	// aren't reported.
	if (!nextTag.empty())
		while (GetStep().tag != nextTag && data.softStartStepId < steps - 1)
			++data.softStartStepId;
	SaveAndSynchronize();
}

void Proxy_Soft_Start::OnBookLoaded()
{
	if (!IsAvailable())
		return;
	SendNotification(AnalyticsSoftStartProgress, SoftStartAnalyticsEvent::BookLoaded);
	if (GetStep().type == SoftStartStepType::LoadBook)
		CompleteStep();
}

void Proxy_Soft_Start::SetSelectedGenre(std::string_view genre, std::string_view bookId)
{
	data.softStartSelectedGenreStr = genre;
	data.softStartSelectedBook = bookId;
	// The SaveAndSynchronize follows in CompleteStep, once the choice leads to the next step.
	Save();
	auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	profile.SetLastBook(bookId);
	profile.SetFirstBook(bookId);
}

void Proxy_Soft_Start::SelectShirt(std::string_view id)
{
	data.softStartOutfitShirt = id;
	Save();
}

void Proxy_Soft_Start::SelectPants(std::string_view id)
{
	data.softStartOutfitPants = id;
	Save();
}
