#pragma once

// An object that does something once in a run, as soon as the server's time is there, if it was made at the start.
class Starting_Service
{
public:
	virtual ~Starting_Service() = default;
	virtual void StartService() = 0;
};
