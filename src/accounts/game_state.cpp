#include "accounts/game_state.h"

#include "accounts/save_metadata.h"
#include "assets/asset_helper.h"
#include "assets/localization.h"
#include "books/book_catalogue.h"
#include "books/book_progress.h"
#include "broadcasts/broadcasts.h"
#include "core/app/user_id.h"
#include "core/lists/collection_extensions.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/calendar.h"
#include "platform/data/crypto.h"
#include "platform/services/analytics.h"
#include "player/playthrough_profile.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Game_State> gameState;

namespace
{
using State = State_Brask_Public_Player;

// A test says when one is missing here that has a marked field.
constexpr std::string_view models[] = {
	"Proxy_Player_Monetary_Data",
	"Proxy_Player_Playthrough_Progress",
	"Proxy_Daily_Reward",
	"Proxy_Keys_Restoration",
	"Proxy_Ads_Show_Save_Data",
	"Proxy_Promo_Codes",
	"Proxy_Piggy_Bank",
	"Proxy_Starter_Pack",
	"Proxy_Event_Ticket",
	"Proxy_Coupon_Storage",
	"Proxy_Neverending_Sale",
	"Proxy_Book_Pass",
	"Proxy_Book_Passes_Storage",
	"Proxy_Sale_Book_Price",
	"Proxy_Halloween",
	"Proxy_Special_Offers",
	"Proxy_Calendar",
	"Proxy_Seasonal_Offer",
	"Proxy_Soft_Start",
	"Proxy_Currency_Tracking",
	"Proxy_Purchase_Multiplier", // Sends nothing, but begins anew with another state.
	"Proxy_Long_Term_Offer",
	"Proxy_Progress_Offer",
	"Proxy_Quick_Time_Ads_Event",
	"Proxy_Easter_Offer",
	"Proxy_Conversion_Promo",
	"Proxy_Wheel_Of_Fortune",
	"Proxy_Target_Bundles",
	"Proxy_Rec_Sys_Multiplier",
	"Proxy_Partial_Distribution",
	"Proxy_Premium_Subscription",
	"Proxy_Lucky_Offer",
	"Proxy_Welcome_Back_Gift",
	"Proxy_Bind_Reward",
	"Proxy_Weekly_Calendar",
	"Proxy_Halvetta_Promo",
};

std::vector<IProxy_Storage_File*> FindModels(const Facade& facade)
{
	std::vector<IProxy_Storage_File*> found;
	for (const std::string_view name : models)
		if (auto* model = FindAs<IProxy_Storage_File>(facade, name))
			found.push_back(model);
	return found;
}

std::string_view KeyOf(const json::Field& field)
{
	return field.marks.snapshotKey.empty() ? field.name : field.marks.snapshotKey;
}

void Add(State& state, const json::Any_Record& record, const json::Field& field)
{
	auto text = record.Text(field);
	if (!text)
		return;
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

	void ForEach(const auto& call)
	{
		call(progress);
		call(player);
		call(content);
		call(scene);
		call(story);
	}
};

std::optional<std::string> BuildBookState(const std::string& id)
{
	using namespace Utility_Book_Progress;
	Book_Records book{GetChapterProgressFor(id), GetPlayerOverallDataFor(id), GetPremiumContentDataFor(id),
		GetCustomStateFor(id), GetStoryStateFor(id)};
	State state;
	book.ForEach([&](auto& record) {
		if (record)
			Converter_Save_State_Data::AddMarkedFields(state, json::Any_Record(*record));
	});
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
	book.ForEach([&](auto& record) { Converter_Save_State_Data::Fill(json::Any_Record(record.emplace()), texts); });
	if (book.progress->hasAlreadyStarted)
		return book;
	book.scene.reset();
	book.story.reset();
	if (book.progress->chapterNumber <= VO_Book_Progress_Current_Chapter::FirstChapter &&
		book.progress->lastOpened == Date())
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

// Holds a state until all of it is in its place.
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
			throw;
		}
	}
}

Task<> Proxy_Game_State::UpdateBooksToSynchronizeProgressAsync()
{
	auto& bundles = Get<Proxy_Runtime_Asset_Helper>(facade);
	books = (co_await bundles.LoadAndReturn<Manifest_All_Presented_Books>("all_presented_books")).books;
}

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

State Proxy_Game_State::BuildStateMetadata() const
{
	State state;
	Converter_Save_State_Data::AddMarkedFields(state, Get<Proxy_Game_State_Metadata>(facade).GetRecord());

	const auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade);
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	VO_Broadcast_Features features;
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

std::uint64_t Proxy_Game_State::SumUpProgress(const State& state) const
{
	static const std::vector<std::string> common = {"diamonds", "flowers", "token", "purchases", "walletGifts",
		"walletGiftsForGood", "ticketGifts", "_ticketsAmount", "_ticketsVoucher", "totalChaptersPlayed"};
	std::uint64_t sum = 0;
	for (const auto& [key, text] : state)
		if (Contains(common, key) || Contains(books, key))
			sum += Crc32(key + text);
	return sum;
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
	const auto putInPlace = Prepare(state);
	// From here on nothing is left to fail but the phone.
	WriteText(ComingStatePath(), json::Write(state, json::Form::Full));
	putInPlace();
}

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
		Get<Proxy_Game_State_Metadata>(facade).ForgetSave();
		return DeleteFile(ComingStatePath());
	}
	putInPlace();
}

std::function<void()> Proxy_Game_State::Prepare(const State_Brask_Rest_Long_User& state) const
{
	std::vector<std::function<void()>> replacements;
	for (IProxy_Storage_File* model : FindModels(facade))
		replacements.push_back(model->Prepare([&](const json::Any_Record& record) {
			Converter_Save_State_Data::Fill(record, state.playerState);
		}));
	std::vector<std::pair<std::string, Book_Records>> bookRecords;
	for (const std::string& id : books)
		bookRecords.emplace_back(id, ReadBook(state.playerState, id));

	return [this, state, replacements = std::move(replacements), bookRecords = std::move(bookRecords)] {
		Logger_Orvane::Log("Clearing local state!");
		auto& profile = Get<Proxy_Player_Playthrough_Progress>(facade).data;
		const std::string language = profile.currentLanguage, lastLanguage = profile.lastOpenedLanguage;
		// Whoever hears of the first save looks at the other records.
		for (const auto& replace : replacements)
			replace();
		profile.currentLanguage = language;
		profile.lastOpenedLanguage = lastLanguage;
		for (const auto& [id, book] : bookRecords)
			Save(id, book);
		for (IProxy_Storage_File* model : FindModels(facade))
			model->Save();
		Get<Proxy_Game_State_Metadata>(facade).ApplyStateMetadataFromLongUserState(state);
		DeleteFile(ComingStatePath());
		SendNotification(OnStateChanged);
	};
}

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
	for (const auto& [name, value] : BuildGDPRGameState())
		text += Format(isClearColor ? "{0}: {1}\n" : "{0}: <color=#7437a7>{1}</color>\n", name, value);
	return text;
}

std::string Proxy_Game_State::GetUserID() const
{
	return Get<Proxy_Game_State_Metadata>(facade).GetUserId();
}
