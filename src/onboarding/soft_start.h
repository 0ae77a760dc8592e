#pragma once

#include "core/storage/storage_file.h"
#include "onboarding/soft_start_config.h"

struct VO_Soft_Start_Proxy
{
	// At first: nothing is chosen yet. Later: the player wants other stories than the one that he chose first.
	static constexpr char GENRE_OTHER[] = "Other";

	bool softStartCompleted = false;
	// The configuration that the step belongs to.
	int softStartVersion = 0;
	int softStartStepId = 0;
	std::string softStartSelectedBook;
	// The full id of the chosen book, or "Other".
	std::string softStartSelectedGenreStr = GENRE_OTHER;
	std::string softStartOutfitShirt;
	std::string softStartOutfitPants;

	static void Fields(auto&& field, auto& state)
	{
		field("softStartCompleted", state.softStartCompleted, in_snapshot);
		field("softStartVersion", state.softStartVersion, in_snapshot);
		field("softStartStepId", state.softStartStepId, in_snapshot);
		field("softStartSelectedBook", state.softStartSelectedBook, in_snapshot);
		field("softStartSelectedGenreStr", state.softStartSelectedGenreStr, in_snapshot);
		field("softStartOutfitShirt", state.softStartOutfitShirt, in_snapshot);
		field("softStartOutfitPants", state.softStartOutfitPants, in_snapshot);
	}
};

enum class SoftStartAnalyticsEvent
{
	ScratchStart,
	ScratchFinish,
	MascotAppearance,
	DressUpStart,
	DressUpFinish,
	GenreSelect,
	RewardStart,
	RewardFinish,
	BookLoaded
};

// The first minutes of a new player: which step he is at, and what he has chosen. Each step is saved at once, so
// whoever leaves the game, or plays the first chapter in between, resumes there.
class Proxy_Soft_Start : public Proxy_Storage_File<VO_Soft_Start_Proxy>
{
public:
	static constexpr char Name[] = "Proxy_Soft_Start";
	static constexpr char LogChannel[] = "Soft Start Proxy";
	static constexpr const char* GENRE_OTHER = VO_Soft_Start_Proxy::GENRE_OTHER;

	// For analytics.
	static constexpr Topic<SoftStartAnalyticsEvent> AnalyticsSoftStartProgress{"Softstart_progress"};
	static constexpr Topic<std::string> AnalyticsSoftStartDressUp{"Softstart_dressup"};
	static constexpr Topic<std::string> AnalyticsSoftStartGenre{"Softstart_genre_selected"};
	static constexpr Topic<std::string> AnalyticsSoftStart2ndChapter{"Softstart_chapter2loaded"};
	static constexpr Topic<> AnalyticsSoftStartBackToLobby{"Softstart_backtolobby"};
	static constexpr Topic<std::string> AnalyticsSoftStartQuestionLike{"Softstart_like_or_not"};
	static constexpr Topic<bool> AnalyticsSoftStartGenre2{"Softstart_genre_or_stories"};
	static constexpr Topic<std::string> AnalyticsSoftStartBookChosen{"Softstart_book_chosen"};
	static constexpr Topic<> AnalyticsSoftStartEnd{"Softstart_end"};
	static constexpr Topic<std::string> AnalyticsSoftStartStepComplete{"Softstart_step_complete"};

	explicit Proxy_Soft_Start(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "sstrt"}) {}

	// Whether the player gets the onboarding: only on his first launch, or when he has already seen it begin. A new
	// player whom a link has brought to a book begins with that instead.
	bool IsAvailable();
	// Called by the lobby. Returns true when the onboarding is to be shown instead. It restarts when the version of its
	// configuration has changed.
	bool TryActivate();

	bool IsCompleted() const { return data.softStartCompleted; }
	bool IsInProgress() const { return !IsCompleted() && data.softStartStepId > 0; }
	// To be called when the onboarding is finished or skipped.
	void SetCompleted();

	// From the broadcast for this player, as it was at the first call.
	const Config_Soft_Start& GetConfig();
	// In the player's language, if there are any for it. Null without books.
	const Config_Soft_Start_Config_Language* GetBestConfigLanguage();

	const Step_Soft_Start_Config& GetStep();
	// With a tag, goes on at the next step that carries it, or at the last one.
	void CompleteStep(std::string_view nextTag = {});
	// To be called when a chapter begins. Only then is the step LoadBook complete, as the next steps ask about the
	// chapter.
	void OnBookLoaded();

	const std::string& GetSelectedGenre() const { return data.softStartSelectedGenreStr; }
	void SetSelectedGenre(std::string_view genre, std::string_view bookId);
	void SelectShirt(std::string_view id);
	void SelectPants(std::string_view id);

private:
	void BeginAnew();
	void GoBackToBooks();

	std::optional<Config_Soft_Start> _config;
};
