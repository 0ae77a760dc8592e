#pragma once

// An interface for objects that are made at the start. StartService is called once per run, as soon as the server's
// time is known. Only the store's is called again when the game restarts.
class Starting_Service
{
public:
	virtual ~Starting_Service() = default;
	virtual void StartService() = 0;
};
