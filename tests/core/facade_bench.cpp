/*
 * Measures how fast notifications are delivered when 10,000 mediators share 1,000 names, sending
 * to each name in turn.
 */
#include "core/facade.h"

#include <benchmark/benchmark.h>

namespace
{
class Listener : public Mediator
{
public:
	// The remainder gives ten listeners one name, such as numbers 7, 1007 and so on up to 9007.
	Listener(int number, Facade& facade)
		: Mediator("Mediator_" + std::to_string(number), facade),
		  notification("OnSomethingHappened_" + std::to_string(number % 1000))
	{
		Hear(notification, [this](const Notification& heard) { sum += heard.Body<int>(); });
	}

	const std::string notification;
	long sum = 0;
};
}

// Deliveries a second to 10 observers of each of 1,000 names.
static void DeliverNotifications(benchmark::State& state)
{
	Facade facade;
	std::vector<std::string> names;
	for (int i = 0; i < 10'000; i++)
	{
		const auto listener = std::make_shared<Listener>(i, facade);
		facade.RegisterMediator(listener);
		// The first thousand listeners already cover all the names, without repetition.
		if (i < 1000)
			names.push_back(listener->notification);
	}
	std::size_t next = 0;
	for (auto _ : state)
		facade.SendNotification(names[next++ % names.size()], 1);
	state.SetItemsProcessed(state.iterations() * 10);
}
BENCHMARK(DeliverNotifications);
