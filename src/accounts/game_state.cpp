/*
 * Gathers the player's state from the storage models and books into one map of texts, and puts
 * such a map back in place. Marked fields stand under their own keys, and each book stands under
 * its id as a JSON map of its records. Applying has two phases: Prepare reads everything and may
 * throw, then the function it returns replaces the records. ApplyState writes the state to a file
 * between the two, so that FinishApplyingState can repeat a replacement that was cut short. The
 * list of books must be loaded before a state is applied, since only listed books are read.
 */
#include "accounts/game_state.h"

#include "accounts/save_metadata.h"
#include "accounts/saved_state.h"
#include "assets/asset_helper.h"
#include "assets/localization.h"
#include "books/book_catalogue.h"
#include "books/book_progress.h"
#include "books/server_state.h"
#include "broadcasts/broadcasts.h"
#include "core/app/user_id.h"
#include "core/find_all.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/calendar.h"
#include "platform/data/crypto.h"
#include "platform/services/analytics.h"
#include "player/playthrough_profile.h"
#include "ui/window/window_mediator.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Game_State> gameState;

namespace
{
using State = State_Brask_Public_Player;

bool HasMarkedField(IProxy_Storage_File& model)
{
	const json::Any_Record record = model.GetRecord();
	return std::ranges::any_of(record.Fields(), [](const json::Field& field) { return field.marks.inSnapshot; });
}

// All models that have a field in the state or are reset with it. Likes and rankings stay on the phone, and the
// metadata are added by BuildStateMetadata.
std::vector<IProxy_Storage_File*> FindModels(const Facade& facade)
{
	std::vector<IProxy_Storage_File*> found = FindAll<IProxy_Storage_File>(facade);
	std::erase_if(found, [](IProxy_Storage_File* model) {
		return dynamic_cast<const Stays_On_Phone*>(model) || dynamic_cast<const Proxy_Books_Server_State*>(model) ||
			   dynamic_cast<const Proxy_Game_State_Metadata*>(model) ||
			   (!HasMarkedField(*model) && !dynamic_cast<const New_With_Each_State*>(model));
	});
	return found;
}

// Building, reading and removing entries all take the key from here, so they agree on it. A
// field's own name counts only when its marks give no other key.
std::string_view KeyOf(const json::Field& field)
{
	return field.marks.snapshotKey.empty() ? field.name : field.marks.snapshotKey;
}

void Add(State& state, const json::Any_Record& record, const json::Field& field)
{
	auto text = record.Text(field);
	if (!text)
		return;
	// Two fields with one key would overwrite each other, and both would later be filled from the
	// same entry.
	if (state.contains(KeyOf(field)))
		throw std::logic_error(Format("Two fields of the player's state are called {0}", KeyOf(field)));
	state.insert_or_assign(KeyOf(field), std::move(*text));
}

// The five records of a book, in the order in which the state has them. What isn't there is left out.
struct Book_Records
{
	std::optional<VO_Book_Progress_Current_Chapter> progress;
	std::optional<VO_Player_Overall_Data> player;
	std::optional<VO_Premium_Content_Save_Data> content;
	std::optional<VO_Current_Chapter_Custom_State> scene;
	std::optional<VO_Story_State_Json_Data> story;

	// The records have different types, so the call must be generic. Building and reading both use
	// this order.
	void ForEach(const auto& call)
	{
		call(progress);
		call(player);
		call(content);
		call(scene);
		call(story);
	}
};

Book_Records GetBook(const std::string& id)
{
	using namespace Utility_Book_Progress;
	return {GetChapterProgressFor(id), GetPlayerOverallDataFor(id), GetPremiumContentDataFor(id), GetCustomStateFor(id),
		GetStoryStateFor(id)};
}

std::optional<std::string> BuildBookState(const std::string& id)
{
	State state;
	GetBook(id).ForEach([&](auto& record) {
		if (record)
			Converter_Save_State_Data::AddMarkedFields(state, json::Any_Record(*record));
	});
	// A book without any entries gives none rather than an empty map, so it doesn't appear in the
	// state at all.
	return state.empty() ? std::nullopt : std::optional(json::Write(state, json::Form::Full));
}

// What the state says of a book; no records for a book that it doesn't know.
Book_Records ReadBook(const State& state, const std::string& id)
{
	const auto entry = state.find(id);
	if (entry == state.end())
		return {};
	const auto texts = json::Read<State>(entry->second);
	Book_Records book;
	// Each record is created first, because its keys can be listed only from an object. Its first
	// field then decides: if that key is missing, the whole record counts as absent, even if
	// others of its keys are there. Keep a field that is written each time in first place.
	book.ForEach([&](auto& record) {
		record.emplace();
		if (texts.contains(KeyOf(json::Any_Record(*record).Fields().front())))
			Converter_Save_State_Data::Fill(json::Any_Record(*record), texts);
		else
			record.reset();
	});
	// Scene and story belong to a chapter that is under way. Without a progress record there is
	// nothing to judge this by, so the book is returned as it was read.
	if (!book.progress || book.progress->hasAlreadyStarted)
		return book;
	// The chapter hasn't been started, so there is no place in it to return to. The progress goes
	// too if it holds only first values: first chapter, no dates and no bought day.
	book.scene.reset();
	book.story.reset();
	// A day may be bought for a book that he has never opened.
	if (book.progress->chapterNumber <= VO_Book_Progress_Current_Chapter::FirstChapter &&
		book.progress->lastOpened == Date() && book.progress->freeEndTime == Date() &&
		book.progress->lastBoughtDay == 0)
		book.progress.reset();
	return book;
}

void Save(const std::string& id, const Book_Records& book)
{
	using namespace Utility_Book_Progress;
	SetPlayerOverallDataFor(id, book.player);
	SetPremiumContentDataFor(id, book.content);
	SetStoryStateFor(id, book.story, book.scene);
	SetChapterProgressFor(id, book.progress);
}

// Entries of a book's state that change when the player pays for something in it or reaches another chapter.
const std::vector<std::string> steps = {"chapterNumber", "hasCompleted", "lastBoughtDay", "boughtPremiumChoices",
	"boughtPremiumHaircuts", "boughtPremiumOutfits", "boughtAudioCalls", "receivedRandomRewards", "boughtChapters",
	"boughtPremiumDecorates", "boughtPremiumBags"};
// Their values in a book that has only been opened.
const std::vector<std::string> noSteps = {"", "0", "1", "false", "[]"};

struct Story_Turn
{
	// An index, so 4 stands for five choices and -1 for none.
	int turnIdx = -1;
	static void Fields(auto&& field, auto& story) { field("turnIdx", story.turnIdx); }
};

// How many choices he has made in the chapter.
int CountTurns(const std::string& story)
try
{
	return json::Read<Story_Turn>(story).turnIdx + 1;
}
catch (const std::runtime_error&)
{
	// A story that can't be read counts as no choices, so it doesn't stop the sum for the whole
	// state.
	return 0;
}

// Progress within a chapter is counted in choices: opening it or reading some lines doesn't count.
std::uint64_t SumUpSteps(const std::string& book)
{
	// Example: a story with turnIdx 4 adds 5, and chapterNumber "3" adds the checksum of
	// "chapterNumber3". A chapterNumber of "1" is among noSteps and adds nothing, so a book that
	// was only opened sums up to 0. The parts are added, so their order doesn't matter, and an
	// overflow merely wraps around.
	std::uint64_t sum = 0;
	for (const auto& [key, text] : json::Read<State>(book))
		if (key == "stateJson")
			sum += std::uint64_t(CountTurns(text));
		else if (Contains(steps, key) && !Contains(noSteps, text))
			sum += Crc32(key + text);
	return sum;
}

// The file that holds a state until all of it has been applied.
std::string ComingStatePath()
{
	return DataPath({"csst_coming"});
}
}

void Converter_Save_State_Data::AddMarkedFields(State& state, const json::Any_Record& record)
{
	for (const json::Field& field : record.Fields())
		if (field.marks.inSnapshot)
			Add(state, record, field);
}

// A field without an entry keeps the value it has. The first entry that can't be read ends the
// filling with an exception that carries its key, and Mend uses that key to replace just this
// entry.
void Converter_Save_State_Data::Fill(const json::Any_Record& record, const State& state)
{
	for (const json::Field& field : record.Fields())
	{
		const auto entry = state.find(KeyOf(field));
		if (!field.marks.inSnapshot || entry == state.end())
			continue;
		try
		{
			record.SetText(field, entry->second);
		}
		catch (const std::exception& error)
		{
			Extensions_Firebase::LogException(error);
			Logger_Orvane::LogError(Format("Cannot parse [{0}:{1}] - {2}\n{3}", entry->first, entry->second,
				TypeName(*field.type->id), FullText(error)));
			throw Unreadable_Entry(entry->first, error);
		}
	}
}

Task<> Proxy_Game_State::UpdateBooksToSynchronizeProgressAsync()
{
	auto& bundles = Get<Proxy_Runtime_Asset_Helper>(facade);
	// The methods that go through books see only what is listed here. For a book outside the list,
	// an applied state changes nothing.
	books = (co_await bundles.LoadAndReturn<Manifest_All_Presented_Books>("all_presented_books")).books;
}

// The models' marked fields are included in full whatever bookIds says; only the books are limited
// to it. A listed book without records is left out.
State Proxy_Game_State::BuildPartialGameState(const std::vector<std::string>& bookIds) const
{
	State state;
	for (IProxy_Storage_File* model : FindModels(facade))
		Converter_Save_State_Data::AddMarkedFields(state, model->GetRecord());
	for (const std::string& id : bookIds)
		if (auto book = BuildBookState(id))
			state.insert_or_assign(id, std::move(*book));
	return state;
}

// Keeps what neither a model nor one of the given books claims. If a model has the key "x" and
// bookIds holds "a", a state with "x", "a" and "b" leaves only "b". Fields claim their keys here
// even when they aren't marked for the state.
State Proxy_Game_State::FindOthers(const State& state, const std::vector<std::string>& bookIds) const
{
	State others = state;
	for (IProxy_Storage_File* model : FindModels(facade))
		for (const json::Any_Record record = model->GetRecord(); const json::Field& field : record.Fields())
			others.erase(KeyOf(field));
	for (const std::string& id : bookIds)
		others.erase(id);
	return others;
}

State Proxy_Game_State::BuildStateMetadata() const
{
	State state;
	Converter_Save_State_Data::AddMarkedFields(state, Get<Proxy_Game_State_Metadata>(facade).GetRecord());

	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	VO_Broadcast_Features features;
	// An unset date would turn into a meaningless number, so reg_date then keeps its initial
	// value.
	if (const Date firstOpened = profile.GetFirstOpenDate(); firstOpened != Date())
		features.reg_date = TimeUtil::ToUnixTimeMilliseconds(firstOpened);
	features.chapters_played = profile.totalChaptersPlayed();
	features.payed_actions = profile.data.payedActions;
	features.resource_keys = wallet.keys();
	features.resource_diamonds = wallet.totalDiamonds();
	features.language_code = Get<Proxy_Localization>(facade).GetCurrentLanguageCode();
	features.second_book_open = profile.data.secondBookOpen;
	features.last_engaged_book = profile.data.lastEngagedBook;
	features.last_finished_book = profile.data.lastFinishedBook;
	features.payment_group = std::to_string(wallet.CalculateCurrentPaymentGroup());
	state.insert_or_assign(BroadcastFeaturesKey, json::Write(features, json::Form::Full));
	return state;
}

// Reduces a state to a number that depends on choices made, paid steps, chapters and money, but
// not on mere reading. A book "a" with 7 steps adds the checksum of "a 7"; a book with 0 steps and
// a balance of "0" or "[]" add nothing. Sums are added, so the order of entries has no influence.
// Equal states give equal texts, but different ones could in principle share a sum.
std::string Proxy_Game_State::SumUpDeeds(const State& state) const
{
	static const std::vector<std::string> money = {"diamonds", "flowers", "token", "_ticketsVoucher", "walletGifts",
		"walletGiftsForGood", "ticketGifts", "passGifts"};
	std::uint64_t sum = 0;
	for (const auto& [key, text] : state)
		if (const std::uint64_t steps = Contains(books, key) ? SumUpSteps(text) : 0)
			sum += Crc32(Format("{0} {1}", key, steps));
		else if (Contains(money, key) && text != "0" && text != "[]")
			sum += Crc32(key + text);
	return std::to_string(sum);
}

State Proxy_Game_State::FindChoices(const State& state)
{
	State choices;
	// His name and portrait, and his favourites.
	for (const char* key : {"playerInfo", "collectBookList"})
		if (const auto entry = state.find(key); entry != state.end())
			choices.insert_or_assign(entry->first, entry->second);
	return choices;
}

std::vector<std::string> Proxy_Game_State::GetKeysToIgnoreInNotImportantPartialRequests() const
{
	std::vector<std::string> keys;
	for (IProxy_Storage_File* model : FindModels(facade))
		for (const json::Field& field : model->GetRecord().Fields())
			if (field.marks.inSnapshot && field.marks.sentLater)
				keys.emplace_back(KeyOf(field));
	return keys;
}

void Proxy_Game_State::ApplyState(const State_Brask_Rest_Long_User& state)
{
	// Comes before the file is written: a state that can't be read throws here, and neither the
	// records nor the file have been touched.
	const auto putInPlace = Prepare(state);
	// From here on, only the phone itself can fail.
	WriteText(ComingStatePath(), json::Write(state, json::Form::Full));
	// If the app ends during this step, the file is still there and FinishApplyingState starts
	// again from it. The step deletes the file itself once it is through.
	putInPlace();
}

// Repeats the whole replacement, not just the rest of it, since nothing tells how far the last one
// came. Load the list of books first, because Prepare reads only those.
void Proxy_Game_State::FinishApplyingState()
{
	if (!FileExists(ComingStatePath()))
		return;
	std::function<void()> putInPlace;
	try
	{
		putInPlace = Prepare(json::Read<State_Brask_Rest_Long_User>(ReadText(ComingStatePath())));
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "A state that was half in place is lost: ");
		// The records may now be a mixture of two states, so the phone must not go on taking them
		// for a known save. The file is deleted as well, or the next attempt would fail on it
		// again.
		Get<Proxy_Game_State_Metadata>(facade).ForgetSave();
		return DeleteFile(ComingStatePath());
	}
	putInPlace();
}

// Restores only what was in the lost files and leaves the other records alone, so newer progress
// elsewhere survives. For a book, one lost file is enough to bring back all its records, because
// ReadBook yields them together.
void Proxy_Game_State::TakeBack(const std::vector<std::string>& lostFiles, const State& state) const
{
	for (IProxy_Storage_File* model : FindModels(facade))
		if (Contains(lostFiles, WithinDataFolder(model->Path())))
		{
			// Prepare only returns the replacement; the second pair of parentheses carries it out.
			model->Prepare([&](const json::Any_Record& record) { Converter_Save_State_Data::Fill(record, state); })();
			model->Save();
		}
	for (const std::string& id : books)
		if (state.contains(id) && std::ranges::any_of(lostFiles, [&](const std::string& file) {
				// The underscore ends the id. Without it, the files of a book "a1" would also
				// count as those of a book "a".
				return file.starts_with("books_progress/" + id + '_');
			}))
			Save(id, ReadBook(state, id));
}

// Reads the whole state without putting any of it in place, and returns the function that does so.
// An exception therefore leaves the player's records as they were. Mend relies on this: it calls
// Prepare merely as a test and drops the result.
std::function<void()> Proxy_Game_State::Prepare(const State_Brask_Rest_Long_User& state) const
{
	std::vector<std::function<void()>> replacements;
	for (IProxy_Storage_File* model : FindModels(facade))
		replacements.push_back(model->Prepare(
			[&](const json::Any_Record& record) { Converter_Save_State_Data::Fill(record, state.playerState); }));
	std::vector<std::pair<std::string, Book_Records>> bookRecords;
	for (const std::string& id : books)
		try
		{
			bookRecords.emplace_back(id, ReadBook(state.playerState, id));
		}
		catch (const std::exception& error)
		{
			// The exception from Fill names a key inside the book's own map. Mend looks for keys
			// of the whole state, so the book's id must take its place.
			throw Unreadable_Entry(id, error);
		}

	// State and records are captured by value, because the function outlives the arguments:
	// FinishApplyingState passes a temporary state.
	return [this, state, replacements = std::move(replacements), bookRecords = std::move(bookRecords)] {
		Logger_Orvane::Log("Clearing local state!");
		auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade).data;
		// These must be copies, since profile refers to the record that is about to be replaced.
		// The phone keeps its language whatever the state says.
		const std::string language = profile.currentLanguage, lastLanguage = profile.lastOpenedLanguage;
		// Replace all records before the first save, because its listeners look at the others.
		for (const auto& replace : replacements)
			replace();
		profile.currentLanguage = language;
		profile.lastOpenedLanguage = lastLanguage;
		for (const auto& [id, book] : bookRecords)
			Save(id, book);
		for (IProxy_Storage_File* model : FindModels(facade))
			model->Save();
		// Comes after the records are saved, so that the metadata don't describe a state that
		// isn't in place yet.
		Get<Proxy_Game_State_Metadata>(facade).ApplyStateMetadataFromLongUserState(state);
		// Deleted only now: up to this point an interruption can still be repaired from the file.
		// Listeners are told afterwards, when everything they may read is new.
		DeleteFile(ComingStatePath());
		SendNotification(OnStateChanged);
		// Prices may depend on the player's state.
		SendNotification(Mediator_UI_Window::OffersChanged);
	};
}

// Makes a downloaded save applicable by replacing the entries that can't be read. Each failed pass
// of the loop deals with one entry, so a save with three bad entries needs four passes. It comes
// to an end because a replaced entry equals the phone's and is no longer checked, and a removed
// one is gone.
State_Brask_Rest_Long_User Proxy_Game_State::Mend(State_Brask_Rest_Long_User save) const
{
	// An id of 0 means that there is no save, so there is nothing to mend or to mark as damaged.
	if (save.stateId == 0)
		return save;
	const State ours = BuildFullGameState();
	// An empty state counts as damaged from the start and skips the loop, as it has no entries to
	// test.
	bool isDamaged = Extensions_Brask_Public_Player_State::IsEmpty(save.playerState);
	for (bool isReadable = isDamaged; !isReadable;)
		try
		{
			// Only entries that differ from the phone's need to be checked.
			Prepare({.playerState = CompareWith(ours, save.playerState)});
			isReadable = true;
		}
		catch (const Unreadable_Entry& entry)
		{
			isDamaged = true;
			// The phone's own value is the best substitute. Where it has none, the entry is
			// dropped, and filling then passes over that field.
			if (const auto own = ours.find(entry.key); own != ours.end())
				save.playerState.insert_or_assign(entry.key, own->second);
			else
				save.playerState.erase(entry.key);
		}
	// The mark is part of the state itself, so it travels with the mended save and still names the
	// damaged one.
	if (isDamaged)
		save.playerState.insert_or_assign(StateKeys::DamagedSave, std::to_string(save.stateId));
	return save;
}

// Collects the fields marked as personal, whether or not they belong to the snapshot, and adds the
// ids that identify the player. Of each book only the chapter number is given, and books without
// progress are left out.
State Proxy_Game_State::BuildGDPRGameState() const
{
	State state;
	for (IProxy_Storage_File* model : FindModels(facade))
		for (const json::Any_Record record = model->GetRecord(); const json::Field& field : record.Fields())
			if (field.marks.personal)
				Add(state, record, field);
	const auto& metadata = Get<Proxy_Game_State_Metadata>(facade);
	state.insert_or_assign(StateKeys::UserId, metadata.GetUserId());
	state.insert_or_assign("accountId", UidController::Id());
	state.insert_or_assign("SIDUI", product_analytics::InstallationId());
	if (const BraskSnInfo& account = metadata.GetSocialNetworkInfo(); !account.id.empty())
		state.insert_or_assign(EnumName(account.type) + "UserId", account.id);
	for (const std::string& id : books)
		if (const auto progress = Utility_Book_Progress::GetChapterProgressFor(id))
			state.insert_or_assign(id, std::to_string(progress->chapterNumber));
	state.insert_or_assign("Version", device::AppVersion());
	return state;
}

std::string Proxy_Game_State::GetGDPRData(bool isClearColor) const
{
	std::string text;
	// With isClearColor each line is plain, as in "Version: 1"; otherwise colour tags surround the
	// value, for a text view that understands them.
	for (const auto& [name, value] : BuildGDPRGameState())
		text += Format(isClearColor ? "{0}: {1}\n" : "{0}: <color=#7437a7>{1}</color>\n", name, value);
	return text;
}

std::string Proxy_Game_State::GetUserID() const
{
	return Get<Proxy_Game_State_Metadata>(facade).GetUserId();
}
