/*
 * Gives the reporters their guarded subscriptions and the questions about the player that they
 * share. A notification passes through the guard made in Add to the report, which may throw
 * freely: the fault is logged and goes no further. The same guarded function is kept as a trial
 * with an empty body. The other methods look up their models at each call and keep nothing.
 */
#include "analytics/reporter.h"

#include "accounts/synchronization.h"
#include "books/loaded_books.h"
#include "core/logger.h"
#include "platform/data/text.h"
#include "platform/services/store.h"
#include "wallet/wallet.h"

void Reporter::Add(std::string_view topic, std::function<void(const Notification&)> report, Notification_Body empty)
{
	const auto guarded = [report = std::move(report)](const Notification& notification) {
		try
		{
			report(notification);
		}
		catch (const std::exception& error)
		{
			Extensions_Firebase::LogException(error, Format("Troubles logging an event: {0} : ", notification.name));
		}
	};
	Mediator::Hear(topic, guarded);
	// The topic is only a view, so the trial keeps its own copy of the name. It runs through the
	// guard too, so a standard exception in a report is logged and doesn't end the test.
	trials.push_back([=, name = std::string(topic)] { guarded(Notification(name, empty)); });
}

bool Reporter::IsSynchronized() const
{
	// The model may not exist yet, which counts as not synchronized.
	const auto* progress = Find<Proxy_Synchronize_Game_Progress>(facade);
	return progress && progress->progressSynchronized;
}

bool Reporter::WasReported(const store::Purchase& delivered) const
{
	return Get<Proxy_Player_Monetary_Data>(facade).KnowsPayment(delivered.transactionId);
}

const Manifest_Chapter& Reporter::CurrentChapter() const
{
	return *Get<Proxy_Current_Chapter_Manifest>(facade).chapter;
}

bool Reporter::IsFirstPlay(const Manifest_Chapter& chapter) const
{
	const Lobby_Book book = Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(chapter.GetFullId());
	// In a report that was added with Hear, this exception is logged and the report isn't sent.
	if (!book)
		throw std::runtime_error("The lobby has no book " + chapter.GetFullId());
	return book->chapterProgress.isFirstPlay;
}

std::string Reporter::JoinKeys(const std::vector<std::string>& sources)
{
	// Takes the first five at most: of seven sources, the last two are left out. The minimum keeps
	// the end within a shorter list.
	return Join({sources.begin(), sources.begin() + std::min<std::ptrdiff_t>(5, std::ssize(sources))}, "/");
}

std::string Reporter::Join(const std::vector<std::string>& texts, std::string_view separator)
{
	std::string joined;
	for (const std::string& text : texts)
		joined += (&text == &texts.front() ? "" : std::string(separator)) + text;
	return joined;
}
