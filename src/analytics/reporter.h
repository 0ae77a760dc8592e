#pragma once

#include "core/facade.h"

// A mediator that only reports what it hears. What fails in it ends there: the purchase or the tap that it tells of
// goes on. Models are asked for when a report needs them, so it may be made before them.
class Reporter : public Mediator
{
public:
	// Each report with an empty body, for a test of all of them.
	const std::vector<std::function<void()>>& Trials() const { return trials; }

protected:
	using Mediator::Mediator;

	template <typename Body>
	void Hear(Topic<Body> topic, std::type_identity_t<std::function<void(const Body&)>> report)
	{
		Add(topic, [report](const Notification& notification) { report(notification.Body<Body>()); }, Empty<Body>());
	}
	// With the notification's type.
	template <typename Body>
	void Hear(Topic<Body> topic, std::type_identity_t<std::function<void(const Body&, const std::string&)>> report)
	{
		Add(
			topic, [report](const Notification& notification) { report(notification.Body<Body>(), notification.type); },
			Empty<Body>());
	}
	void Hear(Topic<> topic, std::function<void()> report)
	{
		Add(topic, [report](const Notification&) { report(); });
	}
	void Hear(Topic<> topic, std::function<void(const std::string&)> report)
	{
		Add(topic, [report](const Notification& notification) { report(notification.type); });
	}

private:
	void Add(std::string_view topic, std::function<void(const Notification&)> report, Notification_Body empty = {});

	// Chapters and books are shared, and never null. A record that holds one brings an empty one along.
	template <typename Body>
	static Body Empty()
	{
		if constexpr (requires { requires std::default_initializable<typename Body::element_type>; })
			return std::make_shared<std::remove_const_t<typename Body::element_type>>();
		else
			return Body();
	}

	std::vector<std::function<void()>> trials;
};
