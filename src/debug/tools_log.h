#pragma once

#include "core/facade.h"
#include "platform/services/crash_report.h"

// A log for whoever tries the game with the tools: logs/log.txt, which he can copy into a message, or begin anew.
class Proxy_Remote_Log : public Proxy
{
public:
	static constexpr char Name[] = "RemoteLogLogProxy";
	explicit Proxy_Remote_Log(Facade& facade);
	void OnRegister() override;
	void OnRemove() override { listener.reset(); }

	// What has been copied is gone from the file.
	void Copy() const;
	void Clear() const;

private:
	void AppendLine(const std::string& message, const std::string& stackTrace, Log_Level level) const;

	std::shared_ptr<void> listener;
};
