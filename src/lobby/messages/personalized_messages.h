#pragma once

#include "broadcasts/technical_broadcasts.h"
#include "lobby/messages/message_window.h"

// Messages that the makers write to a player: a letter that sometimes brings a present or leads to something new.

// What a message can do when the player closes it.
struct Message_Action
{
	std::string_view name;
	bool (*ValidateArgument)(const std::string& argument, Facade& facade);
	// The task ends when the action has nothing more to show.
	Task<> (*Invoke)(std::string argument, std::string messageId, Facade& facade);
	// For a present, whose amount is the argument.
	Currency reward = Currency::Undefined;
};

// Shows a message and waits until the player has closed it and its action is over. A message that can't be shown is
// logged and left for another time.
class Handler_Personalized_Message_Broadcast : public IBroadcastHandler
{
public:
	static constexpr char IconsStorageAssetBundleName[] = "personalized_message_icons";

	// A message to this player alone is consumed when he has seen it.
	Handler_Personalized_Message_Broadcast(Facade& facade, bool shouldConsumeBroadcast)
		: _facade(facade), _shouldConsumeBroadcast(shouldConsumeBroadcast)
	{}

	std::string_view broadcastType() const override { return Names_Broadcast::PersonalizedMessage; }
	Task<bool> HandleBroadcastAsync(Broadcast_Vopa_Dto_Client_Side broadcast) override;

private:
	Task<std::optional<Dto_Personalized_Message>> TryCreatePersonalizedMessage(
		Broadcast_Vopa_Dto_Message payload) const;
	Task<> ShowAndAct(Dto_Personalized_Message message, Broadcast_Vopa_Dto_Message payload, std::string id) const;
	void Consume(const std::string& id) const;

	Facade& _facade;
	const bool _shouldConsumeBroadcast;
};
