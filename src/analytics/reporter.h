#pragma once

#include "books/chapter_manifest.h"
#include "core/facade.h"

namespace store
{
struct Purchase;
}

// A mediator that only reports what it hears. A failed report is caught and logged, so the purchase or tap that it is
// about goes on. Reports look up their models when they need them, so a reporter may be created before the models.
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

	// False until the cloud save is synchronized. Only then do the models have the player's real numbers.
	bool IsSynchronized() const;
	// The store reports a purchase again if the game was killed in between.
	bool WasReported(const store::Purchase& delivered) const;
	const Manifest_Chapter& CurrentChapter() const;
	// Whether the player reads the chapter that he is at for the first time.
	bool IsFirstPlay(const Manifest_Chapter& chapter) const;
	// The grants that a payment was paid from, at most five.
	static std::string JoinKeys(const std::vector<std::string>& sources);
	static std::string Join(const std::vector<std::string>& texts, std::string_view separator);

private:
	void Add(std::string_view topic, std::function<void(const Notification&)> report, Notification_Body empty = {});

	// An empty body for Trials. Chapters and books are shared pointers that are never null, so they point to an empty
	// record. Records that contain one create it themselves.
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
