#include "platform/scene/view_sample.h"
#include "core/facade.h"
#include "engine_test.h"
#include "ui/window/window.h"

using testing::IsEmpty;

// Every view of the game loads without a complaint: no part that its class misses, no fault in the file, and what its
// controls call exists.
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
			else if (view.Get<UIWindow>()) // A view without its class is still to come.
				unanswered.push_back(name + ": " + operation);
		view.Destroy();
		// The start scene has begun to fill it.
		Facade::GetInstance().Clear();
		engine->Frame(0.1);
		EXPECT_THAT(TakeProblems(), IsEmpty()) << "in " << name;
	}
	// A row may call its window, where it was answered then.
	std::erase_if(unanswered, [&](const std::string& call) {
		const auto colon = call.find(": ");
		const std::string operation = call.substr(colon + 2);
		const bool isOfARow = operation.starts_with(call.substr(0, colon) + ".qml ") && answered.contains(operation);
		return isOfARow;
	});
	EXPECT_THAT(unanswered, IsEmpty());
}
