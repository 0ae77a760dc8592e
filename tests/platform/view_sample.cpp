#include "platform/scene/view_sample.h"
#include "core/facade.h"
#include "engine_test.h"
#include "ui/window/window.h"

using testing::IsEmpty;

// Every view of the game loads without errors: its class finds all parts, the file has no fault, and the operations
// that its controls call exist.
TEST_F(Engine_Test, AllViewsLoad)
{
	std::set<std::string> answered;
	std::vector<std::string> unanswered;
	for (const std::string& name : ViewNames())
	{
		const Node view = Instantiate(LoadTemplate(name), SceneRoot());
		EXPECT_TRUE(view) << name;
		ShowSample(view);
		CopyTemplates(view);
		engine->Frame(0.1);
		for (const auto& [operation, isAnswered] : CalledOperations(view))
			if (isAnswered)
				answered.insert(operation);
			else if (view.Get<UIWindow>()) // A view without a class can't answer.
				unanswered.push_back(name + ": " + operation);
		view.Destroy();
		// The start scene has registered objects in the facade.
		Facade::GetInstance().Clear();
		engine->Frame(0.1);
		EXPECT_THAT(TakeProblems(), IsEmpty()) << "in " << name;
	}
	// The operation of a row may belong to its window's class, and was found there.
	std::erase_if(unanswered, [&](const std::string& call) {
		const auto colon = call.find(": ");
		const std::string operation = call.substr(colon + 2);
		const bool isOfARow = operation.starts_with(call.substr(0, colon) + ".qml ") && answered.contains(operation);
		return isOfARow;
	});
	EXPECT_THAT(unanswered, IsEmpty());
}
