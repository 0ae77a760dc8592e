#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "core/storage/storage_file.h"
#include "platform/app/task.h"
#include "ui/messages/custom_message.h"

// All that the player is and has, as one state: the game server keeps it, and another phone takes it over. A field
// belongs to it when its record marks it with in_snapshot.

// Thrown when an entry of a player's state can't be read.
struct Unreadable_Entry : std::runtime_error
{
	Unreadable_Entry(std::string key, const std::exception& reason) : runtime_error(reason.what()), key(std::move(key))
	{}
	std::string key;
};

// Copies the marked fields between records and a player's state.
namespace Converter_Save_State_Data
{
using State = State_Brask_Public_Player;

// Two fields with the same key are an error.
void AddMarkedFields(State& state, const json::Any_Record& record);
// Fields that the state lacks stay as they are. A value that can't be read is logged and throws Unreadable_Entry.
void Fill(const json::Any_Record& record, const State& state);
}

// Keeps a model out of the player's state. Its record has marked fields only because another model uses the same type.
class Stays_On_Phone
{
public:
	virtual ~Stays_On_Phone() = default;
};

// A model without fields in the player's state that is nevertheless reset when another state is applied.
class New_With_Each_State
{
public:
	virtual ~New_With_Each_State() = default;
};

class Proxy_Game_State : public Proxy, public Players_Description
{
public:
	using State = State_Brask_Public_Player;
	using Players_Description::Name;
	// Another state has replaced the player's.
	static constexpr Topic<> OnStateChanged{"OnSaveStateChanged"};
	// The entry by which the makers decide whom a broadcast is for: see VO_Broadcast_Features.
	static constexpr char BroadcastFeaturesKey[] = "broadcast_features";
	explicit Proxy_Game_State(Facade& facade) : Proxy(Name, facade) {}

	Task<> UpdateBooksToSynchronizeProgressAsync();
	// The full ids of all books. Until they are loaded, states contain no books.
	std::vector<std::string> books;

	State BuildFullGameState() const { return BuildPartialGameState(books); }
	// The same with only these books.
	State BuildPartialGameState(const std::vector<std::string>& bookIds) const;
	// The entries of a state that BuildPartialGameState doesn't write: other books, and what only a newer version of
	// the game knows.
	State FindOthers(const State& state, const std::vector<std::string>& bookIds) const;
	// Entries about the state itself. They are added to each state that is sent or compared.
	State BuildStateMetadata() const;
	// A checksum that changes when the player has read on, or has got or paid something. What comes by itself, such as
	// keys and offers, doesn't count, nor does a chapter that he has only opened.
	std::string SumUpDeeds(const State& state) const;
	// The player's own choices that don't depend on his progress: name, portrait and favourites.
	static State FindChoices(const State& state);
	// Keys that are not worth a save of their own.
	std::vector<std::string> GetKeysToIgnoreInNotImportantPartialRequests() const;

	// Replaces the phone's state, completely or not at all. If the game is killed meanwhile, call FinishApplyingState
	// at the next launch.
	void ApplyState(const State_Brask_Rest_Long_User& state);
	void FinishApplyingState();
	// Restores what these lost files of the phone held. If one belongs to a book, the whole book is restored.
	void TakeBack(const std::vector<std::string>& lostFiles, const State& state) const;
	// Reads the whole state before anything changes. Calling the result applies it.
	std::function<void()> Prepare(const State_Brask_Rest_Long_User& state) const;
	// Replaces the unreadable entries of a save with the phone's own, and marks the save as damaged. When nothing of it
	// can be read, the mark is its only entry.
	State_Brask_Rest_Long_User Mend(State_Brask_Rest_Long_User save) const;

	// The player's own data, for him to read.
	State BuildGDPRGameState() const;
	std::string GetGDPRData(bool isClearColor) const override;
	std::string GetUserID() const;
};
