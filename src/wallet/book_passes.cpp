/*
 * Keeps every pass in one list and moves it from offer or stock to active. AddPass and
 * ActivateInStockPass ask FindFault first, while a purchase is guarded by its recorded id. Both
 * ways of activating end in AddAndActivate, which swaps the records and saves once. A check each
 * second drops what has run out. The getters return pointers into the list, so they mustn't be
 * used after a pass is added or removed.
 */
#include "wallet/book_passes.h"

#include "books/chapter_manifest.h"
#include "core/config/remote_config.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "platform/data/text.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

#include <algorithm>

static const Made_At_Start<Proxy_Book_Passes_Storage> passes;

using Pass = VO_Book_Pass_Storage;

std::string Proxy_Book_Passes_Storage::FindFault(const Pass& pass) const
{
	if (pass.type == Type::Hour && pass.IsOffer())
		return "Can't add pass because hour passes in offer state not supported by design";
	if (pass.type == Type::Gold && pass.IsInStock())
		return "Can't add pass because gold passes in stock state not supported by design";
	// The player may activate a pass that he has in stock while another one is on offer.
	const auto isSecondDay = [&pass](const Pass& one) {
		// An active day pass blocks every new day pass, whatever its state or book. An offered one
		// blocks only another offer.
		return one.type == Type::Day && (one.IsActive() || (one.IsOffer() && pass.IsOffer()));
	};
	if (pass.type == Type::Day && std::ranges::any_of(data.bookPasses, isSecondDay))
		return "Can't add day pass because only one day pass supported by design";
	if (pass.IsActive() && pass.bookId.empty())
		return "Can't add active pass because book id is null or empty";
	if (pass.IsActive() && PassIsActiveFor(pass.bookId))
		return Format("Can't add active pass because «{0}» already have pass", pass.bookId);
	return "";
}

void Proxy_Book_Passes_Storage::AddPass(const Pass& pass)
{
	if (const std::string fault = FindFault(pass); !fault.empty())
		return Logger_Orvane::LogError(fault);
	data.bookPasses.push_back(pass);
	Save();
	if (pass.IsActive())
		SendNotification(OnPassActivated, pass.bookId);
}

void Proxy_Book_Passes_Storage::RemovePass(const Pass& pass)
{
	// Compares addresses, not contents: the argument has to be an element of the list, as the
	// getters return it. A copy would remove nothing.
	std::erase_if(data.bookPasses, [&pass](const Pass& one) { return &one == &pass; });
}

void Proxy_Book_Passes_Storage::RemoveFirst(Type type, Pass::State state)
{
	// Takes out at most one pass, the earliest in the list, and does nothing when none matches.
	const auto first = std::ranges::find_if(
		data.bookPasses, [=](const Pass& pass) { return pass.type == type && pass.state == state; });
	if (first != data.bookPasses.end())
		data.bookPasses.erase(first);
}

void Proxy_Book_Passes_Storage::AddInStockPasses(const std::vector<VO_Purchase_Item>& items, AddCurrencyObjectId reason)
{
	// Each pass is a record of its own, so an amount of 3 adds three. They have no book and no
	// dates until they are activated.
	for (const auto& [type, amount] : items)
		data.bookPasses.insert(data.bookPasses.end(), std::size_t(amount),
			{type == VO_Purchase_Item::Type::DayPass ? Type::Day : Type::Hour, Pass::State::InStock, {}, {}, {}});
	// Saved before the notifications, so that listeners find the passes already stored.
	Save();
	for (const auto& [type, amount] : items)
		SendNotification(Command_Dravo_Recommendations_Add_Currency::AddCurrency,
			VO_Dravo_Recommendations_Add_Currency{CurrencyOf(type), amount, reason});
}

void Proxy_Book_Passes_Storage::ActivateInStockPass(const std::string& bookId, Type type)
{
	const bool isInStock = std::ranges::any_of(
		data.bookPasses, [type](const Pass& pass) { return pass.type == type && pass.IsInStock(); });
	if (!isInStock)
		return Logger_Orvane::LogError("Can't activate in stock pass because it is not found");
	// Tested against the pass as it would be if activated now, and before the stock is touched, so
	// a refusal costs the player nothing. It also refuses a book that has an active pass, so only
	// a purchase can reach the adding of left-over time in AddAndActivate.
	if (const std::string fault = FindFault(CreateActiveBookPass(type, bookId)); !fault.empty())
		return Logger_Orvane::LogError(fault);
	RemoveFirst(type, Pass::State::InStock);
	AddAndActivate(type, bookId);
}

bool Proxy_Book_Passes_Storage::AddAndActivatePurchasedPass(const std::string& bookId, Type type, int purchaseId)
{
	// Purchase 42 is recorded as "purchase/42/pass". The id isn't saved here: both ways out below
	// save it together with the pass, so that neither is stored without the other.
	if (!AddGiftOnce(data.giftsOnce, Format("purchase/{0}/pass", purchaseId)))
		return false;
	const Pass* present = GetActivePassOrNullForBook(bookId);
	// An hour pass bought at 10:00 would end at 11:00. If the book has a day pass until 18:00, the
	// new one goes into stock. A golden pass ends at "Forever", so nothing bought later outlasts
	// it.
	if (bookId.empty() || (present && present->GetEnd() >= CreateActiveBookPass(type, bookId).GetEnd()))
	{
		// Gold can't be kept in stock. The error is logged, but the purchase still counts as
		// handled and returns true.
		if (type == Type::Gold)
			Logger_Orvane::LogError(Format("The bought pass has no use for the book «{0}»", bookId));
		else
			data.bookPasses.push_back({type, Pass::State::InStock, {}, {}, {}});
		Save();
		return true;
	}
	// Changes the list in memory only; the save in AddAndActivate covers it. Nothing happens when
	// the pass wasn't on offer.
	RemoveFirst(type, Pass::State::Offer);
	SendNotification(Command_Dravo_Recommendations_Add_Currency::AddCurrency,
		VO_Dravo_Recommendations_Add_Currency{GetDravoRecommendationsCurrency(type), 1, AddCurrencyObjectId::Purchase});
	AddAndActivate(type, bookId);
	return true;
}

// One save removes the old record and adds the new one, so the player has one of them whenever the game is killed.
void Proxy_Book_Passes_Storage::AddAndActivate(Type type, const std::string& bookId)
{
	Pass pass = CreateActiveBookPass(type, bookId);
	// The time that is left on the previous pass is added to the new one.
	if (const Pass* present = GetActivePassOrNullForBook(bookId))
	{
		// With an hour pass until 14:20, a day pass of 24 hours bought at 14:00 ends at 14:20 the
		// next day. The old end must be read before the removal, since present points into the
		// list. For a golden pass the sum has no effect, as GetEnd ignores it.
		pass.endDate += present->endDate - pass.startDate;
		RemovePass(*present);
	}
	data.bookPasses.push_back(pass);
	SaveAndTell(OnPassActivated, bookId);
	SendNotification(Command_Dravo_Recommendations_Consume_Currency::ConsumeCurrency,
		VO_Dravo_Recommendations_Consume_Currency{
			GetDravoRecommendationsCurrency(type), 1, GetDravoRecommendationsConsumeObjectId(type)});
}

Pass Proxy_Book_Passes_Storage::CreateActiveBookPass(Type type, const std::string& bookId) const
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// A golden pass gets an end equal to its start, so ends have to be compared through GetEnd and
	// not through endDate.
	return {type, Pass::State::IsActive, bookId, now, now + Hours(GetDurationByType(type))};
}

float Proxy_Book_Passes_Storage::GetDurationByType(Type type) const
{
	if (type == Type::Gold)
		return 0;
	const bool isHour = type == Type::Hour;
	const auto hours = Get<Mediator_Firebase_Controller>(facade).GetFloatFromRemoteConfig(
		isHour ? "hour_pass_duration" : "day_pass_duration");
	// A missing, zero or negative setting falls back to 1 hour or 24 hours. A setting of 2.5 is
	// used as it is.
	return hours.value_or(0) > 0 ? *hours : isHour ? 1 : 24;
}

void Proxy_Book_Passes_Storage::CheckAllPassesAndDeactivateByTimerIfNeed()
{
	if (data.bookPasses.empty())
		return;
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	// Offers run out as well as active passes, at the very moment of their end. Stock has no end
	// date set, so the state test has to keep it out. Since this runs each second, it saves only
	// when something was removed.
	if (std::erase_if(data.bookPasses, [&now](const Pass& pass) { return !pass.IsInStock() && now >= pass.GetEnd(); }))
		SaveAndTell(OnPassFinished);
}

const Pass* Proxy_Book_Passes_Storage::GetActivePassOrNullForBook(std::string_view bookId) const
{
	const auto pass = std::ranges::find_if(
		data.bookPasses, [bookId](const Pass& pass) { return pass.IsActive() && pass.bookId == bookId; });
	return pass == data.bookPasses.end() ? nullptr : &*pass;
}

const Pass* Proxy_Book_Passes_Storage::GetActivePassOrNullForCurrentBook() const
{
	const auto* chapter = Find<Proxy_Current_Chapter_Manifest>(facade);
	// Null also when no chapter is loaded.
	return chapter ? GetActivePassOrNullForBook(chapter->chapter->GetFullId()) : nullptr;
}

const Pass* Proxy_Book_Passes_Storage::GetPassOrNull(Type type) const
{
	const auto pass = std::ranges::find_if(
		data.bookPasses, [type](const Pass& pass) { return pass.type == type && !pass.IsInStock(); });
	return pass == data.bookPasses.end() ? nullptr : &*pass;
}

const Pass* Proxy_Book_Passes_Storage::GetNotActivePassOrNull(Type type) const
{
	// An offer matches here and in GetPassOrNull too; a pass in stock matches only here, an active
	// one only there. The first in the list wins.
	const auto pass = std::ranges::find_if(
		data.bookPasses, [type](const Pass& pass) { return pass.type == type && !pass.IsActive(); });
	return pass == data.bookPasses.end() ? nullptr : &*pass;
}

int Proxy_Book_Passes_Storage::GetNotActivePassesAmount(Type type) const
{
	return int(std::ranges::count_if(
		data.bookPasses, [type](const Pass& pass) { return pass.type == type && !pass.IsActive(); }));
}

int Proxy_Book_Passes_Storage::GetInStockPassesAmount(Type type) const
{
	return int(std::ranges::count_if(
		data.bookPasses, [type](const Pass& pass) { return pass.type == type && pass.IsInStock(); }));
}

Currency Proxy_Book_Passes_Storage::GetDravoRecommendationsCurrency(Type type)
{
	switch (type)
	{
	case Type::Hour:
		return Currency::HourPass;
	case Type::Day:
		return Currency::DayPass;
	case Type::Gold:
		return Currency::GoldPass;
	}
	// Reached only by a value outside the enum, such as the zero that a fresh record starts with.
	// Without a default case, compilers can warn when a new type isn't handled.
	return Currency::Undefined;
}

ConsumeCurrencyObjectId Proxy_Book_Passes_Storage::GetDravoRecommendationsConsumeObjectId(Type type)
{
	switch (type)
	{
	case Type::Hour:
		return ConsumeCurrencyObjectId::HourPass;
	case Type::Day:
		return ConsumeCurrencyObjectId::DayPass;
	case Type::Gold:
		return ConsumeCurrencyObjectId::GoldPass;
	}
	return ConsumeCurrencyObjectId::Undefined;
}
