#pragma once

#include "accounts/sync_records.h"
#include "core/facade.h"
#include "core/storage/storage_file.h"
#include "platform/app/task.h"
#include "ui/messages/custom_message.h"

// All that the player is and has, as one state: the game server keeps it, and another phone takes it over. A field
// joins it by its mark in the record that it belongs to.

// Of a player's state.
struct Unreadable_Entry : std::runtime_error
{
	Unreadable_Entry(std::string key, const std::exception& reason) : runtime_error(reason.what()), key(std::move(key))
	{}
	std::string key;
};

// Between records and a state.
namespace Converter_Save_State_Data
{
using State = State_Brask_Public_Player;

// Two fields with the same key are an error.
void AddMarkedFields(State& state, const json::Any_Record& record);
// What the state lacks stays as it is. A value that can't be read is logged and an error.
void Fill(const json::Any_Record& record, const State& state);
}

// A model whose record stays on the phone, though another one sends its like.
class Stays_On_Phone
{
public:
	virtual ~Stays_On_Phone() = default;
};

// A model that sends nothing, but begins anew with another state.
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
	// The player has another state.
	static constexpr Topic<> OnStateChanged{"OnSaveStateChanged"};
	// What the makers may know of the player.
	static constexpr char BroadcastFeaturesKey[] = "broadcast_features";
	explicit Proxy_Game_State(Facade& facade) : Proxy(Name, facade) {}

	Task<> UpdateBooksToSynchronizeProgressAsync();
	// The full ids of all that there are. Until they are loaded, no state has books.
	std::vector<std::string> books;

	State BuildFullGameState() const { return BuildPartialGameState(books); }
	// Of the books, only these.
	State BuildPartialGameState(const std::vector<std::string>& bookIds) const;
	// What of a state isn't among these: the other books, and what only a newer game knows.
	State FindOthers(const State& state, const std::vector<std::string>& bookIds) const;
	// What goes with each state that is sent or compared.
	State BuildStateMetadata() const;
	// A number that is another one when the player has read on, or has got or paid something. What comes by itself,
	// such as keys and offers, doesn't count, nor does a chapter that he has only opened.
	std::string SumUpDeeds(const State& state) const;
	// What he has chosen himself, and could as well have chosen in any other state of his.
	static State FindChoices(const State& state);
	// Keys that are not worth a save of their own.
	std::vector<std::string> GetKeysToIgnoreInNotImportantPartialRequests() const;

	// Puts a state in the place of the phone's, whole or not at all. A game that is killed meanwhile has to finish it
	// at its next launch.
	void ApplyState(const State_Brask_Rest_Long_User& state);
	void FinishApplyingState();
	// The same for what these files of the phone held, and of a book for all of it.
	void TakeBack(const std::vector<std::string>& lostFiles, const State& state) const;
	// Reads all of it before anything changes. The result puts it in place.
	std::function<void()> Prepare(const State_Brask_Rest_Long_User& state) const;
	// What can't be read of a save becomes what the phone has. Then the save also says that it was damaged; when all of
	// it was, it says nothing else.
	State_Brask_Rest_Long_User Mend(State_Brask_Rest_Long_User save) const;

	// The player's own data, for him to read.
	State BuildGDPRGameState() const;
	std::string GetGDPRData(bool isClearColor) const override;
	std::string GetUserID() const;
};
