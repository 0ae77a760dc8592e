/*
 * Collects the registrations of view types and runs them when Qml is first called, just before it
 * creates the engine.
 */
#include "platform/qt/qml.h"

#include "platform/services/crash_report.h"

#include <vector>

namespace
{
std::vector<std::function<void()>>& Types()
{
	// Static objects of other sources add to this list before main, in no fixed order, so it is
	// created on first use.
	static std::vector<std::function<void()>> types;
	return types;
}

// Lives until the process ends, like the application that it needs.
QQmlEngine* Start()
{
	for (const auto& registerIt : Types())
		registerIt();
	auto* engine = new QQmlEngine;
	engine->addImportPath(":/");
	engine->setOutputWarningsToStandardError(false);
	QObject::connect(engine, &QQmlEngine::warnings, [](const QList<QQmlError>& warnings) {
		for (const QQmlError& warning : warnings)
			EngineWarning(warning.toString().toStdString());
	});
	return engine;
}
}

QQmlEngine& Qml()
{
	static QQmlEngine* engine = Start();
	return *engine;
}

// Must come before the first call of Qml; later additions are not run.
void AddViewType(std::function<void()> registerIt)
{
	Types().push_back(std::move(registerIt));
}
