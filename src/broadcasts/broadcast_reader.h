#pragma once

// A model that keeps what the broadcasts say. It reads them when the services of the game start, by the server's time,
// and again when the list comes later than that.
class Broadcast_Reader
{
public:
	virtual ~Broadcast_Reader() = default;
	virtual void ReadBroadcasts() = 0;
};
