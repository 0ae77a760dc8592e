#pragma once

#include "core/made_at_start.h"

#include <optional>

// Why the player comes to the lobby.
class Proxy_Lobby_Source : public Proxy
{
public:
	static constexpr char Name[] = "Proxy_Lobby_Source";
	explicit Proxy_Lobby_Source(Facade& facade) : Proxy(Name, facade) {}

	enum class Source
	{
		SoftStart,
		Startup,
		Book
	};
	// None while it isn't known.
	std::optional<Source> currentSource;
};

inline const Made_At_Start<Proxy_Lobby_Source> lobbySource;
