#pragma once

#include <string_view>

// Marks that a line of a record's Fields may add after the name and the member. They are joined with "|".

struct Field_Marks
{
	// Belongs to the running game only.
	bool notStored = false;
	// Belongs to the storage file only, or to packets and the cloud save only.
	bool storedOnly = false;
	bool sentOnly = false;
	// Belongs to the player's snapshot in the cloud save, perhaps under a key of its own.
	bool inSnapshot = false;
	std::string_view snapshotKey = {};
	// A change of this field alone is no reason to send the snapshot.
	bool sentLater = false;
	// Belongs to the data that the player can read about himself.
	bool personal = false;
	// An item of the list that can't be read is left out, and logged.
	bool leavesOutUnreadable = false;

	constexpr Field_Marks operator|(const Field_Marks& other) const
	{
		return {
			.notStored = notStored || other.notStored,
			.storedOnly = storedOnly || other.storedOnly,
			.sentOnly = sentOnly || other.sentOnly,
			.inSnapshot = inSnapshot || other.inSnapshot,
			.snapshotKey = snapshotKey.empty() ? other.snapshotKey : snapshotKey,
			.sentLater = sentLater || other.sentLater,
			.personal = personal || other.personal,
			.leavesOutUnreadable = leavesOutUnreadable || other.leavesOutUnreadable,
		};
	}
};

// The member exists only in the running game and is never written. It has a line in Fields all the same, because a test
// takes a member without one for a forgotten one.
inline constexpr Field_Marks not_stored{.notStored = true};
// The field belongs to the storage file only, or to packets and the cloud save only.
inline constexpr Field_Marks stored_only{.storedOnly = true};
inline constexpr Field_Marks sent_only{.sentOnly = true};
// The field belongs to the player's snapshot in the cloud save, under its own name or the given one.
inline constexpr Field_Marks in_snapshot{.inSnapshot = true};
constexpr Field_Marks in_snapshot_as(std::string_view key)
{
	return {.inSnapshot = true, .snapshotKey = key};
}
// A change of the field alone is no reason to send the snapshot.
inline constexpr Field_Marks sent_later{.sentLater = true};
// The field belongs to the data about himself that the player can read.
inline constexpr Field_Marks personal_data{.personal = true};
// An item of the list that can't be read is left out, and logged, so that a mistake in one doesn't cost the others.
inline constexpr Field_Marks leaves_out_unreadable{.leavesOutUnreadable = true};
