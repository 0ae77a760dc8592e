#pragma once

#include "broadcasts/broadcasts.h"

// Broadcasts as if the server had sent them.
inline void Announce(Facade& facade, const Broadcast_Vopa_Dto_Client_Side& broadcast)
{
	struct Announced : Proxy_Broadcasts
	{
		Announced(const Broadcast_Vopa_Dto_Client_Side& one, Facade& facade) : Proxy_Broadcasts(facade)
		{
			broadcasts = {one};
		}
	};
	facade.RegisterProxy(std::make_shared<Announced>(broadcast, facade));
}
