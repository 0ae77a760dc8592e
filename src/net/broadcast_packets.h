#pragma once

#include "net/network_controller.h"

// Broadcasts: what the makers announce, give away or switch on for a while, each with a configuration of its own.

struct Broadcast_Vopa_Dto_Client_Side
{
	// Features pick their broadcasts by this name.
	std::string type;
	std::string id;
	// The configuration, as the JSON of a record that the feature knows.
	std::string payload;
	// Milliseconds since 1970.
	std::string startDate;
	std::string finishDate;
	// The versions of the app that it is for.
	std::string version;

	// For the log.
	std::string ToString() const;

	static void Fields(auto&& field, auto& broadcast)
	{
		field("type", broadcast.type);
		field("id", broadcast.id);
		field("payload", broadcast.payload);
		field("startDate", broadcast.startDate);
		field("finishDate", broadcast.finishDate);
		field("version", broadcast.version);
	}
};

// The payload of a message to this player.
struct Broadcast_Vopa_Dto_Message
{
	std::string title;
	std::string message;
	std::string button_name;
	std::string icon_name;
	std::string background_name;
	// What the button does; empty for nothing.
	std::string action_name;
	std::string action_arg;

	static void Fields(auto&& field, auto& record)
	{
		field("title", record.title);
		field("message", record.message);
		field("button_name", record.button_name);
		field("icon_name", record.icon_name);
		field("background_name", record.background_name);
		field("action_name", record.action_name);
		field("action_arg", record.action_arg);
	}
};

struct GetBroadcastsRequest : IRequest
{
	GetBroadcastsRequest() : IRequest("broadcasts/getBroadcasts") {}
};

struct GetBroadcastsResponse : Recv
{
	int code = 0;
	std::string msg;
	std::vector<Broadcast_Vopa_Dto_Client_Side> broadcasts;

	static void Fields(auto&& field, auto& answer)
	{
		Recv::Fields(field, answer);
		field("code", answer.code);
		field("msg", answer.msg);
		field("broadcasts", answer.broadcasts, leaves_out_unreadable);
	}
};
