#pragma once

#include "core/facade.h"
#include "platform/scene/scene.h"

// Makes the game's long-lived objects. Each is declared beside its own code, so that no central list is needed:
//	static const Made_At_Start<Proxy_Event_Ticket> tickets;
//	static const Made_At_Start<Mediator_Music_Player, Game_Sounds> player;
// The second one gets a component of the start scene in its constructor. start/start_order.cpp names the objects whose
// order matters; the others need no line there.
class Start_Objects
{
public:
	using Maker = std::shared_ptr<Notifier> (*)(const Node& scene, Facade& facade);

	static void Add(std::string className, Maker make);
	static std::shared_ptr<Notifier> Make(std::string_view className, const Node& scene, Facade& facade);
	static std::vector<std::string> ClassNames();
};

template <typename T, typename Scene_Component = void>
struct Made_At_Start
{
	Made_At_Start()
	{
		Start_Objects::Add(TypeName(typeid(T)), [](const Node& scene, Facade& facade) -> std::shared_ptr<Notifier> {
			if constexpr (std::is_void_v<Scene_Component>)
				return std::make_shared<T>(facade);
			else
				return std::make_shared<T>(*scene.GetDown<Scene_Component>(true), facade);
		});
	}
};
