/*
 * Holds the player's balances, day keys and payments in one stored record, and is the place where
 * they change. A grant corrects the balance in memory, writes the record and only then reports the
 * new state, so listeners don't hear of a change before Save has been called for it. Spending
 * first asks the currency tracking which grants pay for it, then lowers the balance through the
 * same path. Every write passes through MendRecord, which keeps the fields consistent with each
 * other. Tickets are passed on to their own proxy, and day keys live in two lists that must change
 * together.
 */
#include "wallet/wallet.h"

#include "books/free_day_books.h"
#include "broadcasts/broadcasts.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/time/time_server.h"
#include "player/playthrough_profile.h"
#include "wallet/event_tickets.h"
#include "wallet/membership.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"

static const Made_At_Start<Proxy_Player_Monetary_Data> wallet;

namespace
{
using Balance = int VO_Player_Monetary_Data::*;

// Null for what the wallet doesn't hold.
Balance BalanceOf(Currency currency)
{
	// The result is a pointer to a member, so it works on the stored record and also on a fresh
	// one, as in SetDefaultValuesIfFirstLaunch. Grant, Take and SetCurrencyAmount use it without a
	// null check: they must get one of these four currencies.
	switch (currency)
	{
	case Currency::Diamonds:
		return &VO_Player_Monetary_Data::diamonds;
	case Currency::Keys:
		return &VO_Player_Monetary_Data::keys;
	case Currency::Token:
		return &VO_Player_Monetary_Data::token;
	case Currency::Flowers:
		return &VO_Player_Monetary_Data::flowers;
	default:
		return nullptr;
	}
}

bool IsTicket(Currency currency)
{
	return GetCurrencyType(currency) == ResourceType::Tickets;
}

void KeepLatest(auto& list)
{
	// New ids are appended, so the oldest ones go first: of 101 ids, the first is erased. An id
	// that has dropped out counts as new again.
	constexpr std::size_t remembered = 100;
	if (list.size() > remembered)
		list.erase(list.begin(), list.end() - remembered);
}
}

int Sum(int balance, std::int64_t amount)
{
	// The addition runs in 64 bits and is cut afterwards: 30 and -50 give 0, and a full balance
	// plus 5 stays at the largest int.
	return int(std::clamp<std::int64_t>(balance + amount, 0, std::numeric_limits<int>::max()));
}

bool AddGiftOnce(std::vector<std::string>& latestGifts, std::string id)
{
	if (std::ranges::count(latestGifts, id) > 0)
		return false;
	latestGifts.push_back(std::move(id));
	KeepLatest(latestGifts);
	return true;
}

bool VO_Player_Monetary_Data::AddPaymentsOf(const VO_Player_Monetary_Data& other)
{
	bool isMissing = false;
	for (VO_Store_Payment payment : other.purchases)
	{
		// An empty payload marks a payment that was left with another account, so it isn't taken
		// over. One that is known here with its payload needs nothing.
		const auto known = std::ranges::find(purchases, payment.transactionId, &VO_Store_Payment::transactionId);
		if (payment.payload.empty() || (known != purchases.end() && !known->payload.empty()))
			continue;
		isMissing = true;
		if (known != purchases.end())
			// The player returns to the account that he has left this payment to: see LeavePayments.
			known->payload = payment.payload;
		else
		{
			// A payment that is new here starts as not given, so that the player still gets its
			// goods. A known one keeps its flags above, so goods that he has already got aren't
			// given again.
			payment.isGiven = payment.isTold = false;
			purchases.push_back(std::move(payment));
		}
	}
	return isMissing;
}

Proxy_Player_Monetary_Data::Proxy_Player_Monetary_Data(Facade& facade)
	: Proxy_Storage_File(Name, facade, {.file = "pm"})
{
	// This corrects the record in memory only. The file gets the corrected values with the next
	// Save.
	MendRecord();
}

void Proxy_Player_Monetary_Data::MendRecord()
{
	// The balances must be raised to 0 first: the clamp below uses the diamonds as its upper
	// limit, which must not lie under its lower limit of 0.
	for (int* balance : {&data.keys, &data.diamonds, &data.token, &data.flowers})
		*balance = std::max(*balance, 0);
	data.goldButtons = std::min(data.goldButtons, most_of_a_kind);
	// Bought diamonds are a part of all diamonds, so freeDiamonds can't become negative. With 30
	// bought and a balance of 20, 20 count as bought.
	data.purchasedDiamonds = std::clamp(data.purchasedDiamonds, 0, data.diamonds);
	// A pack is one index in both lists. Entries without a partner are cut off at the end: three
	// times and two numbers leave two packs.
	const std::size_t packs = std::min(data.freeDayKeyTimes.size(), data.freeDayKeys.size());
	data.freeDayKeyTimes.resize(packs);
	data.freeDayKeys.resize(packs);
}

void Proxy_Player_Monetary_Data::Save()
{
	MendRecord();
	Proxy_Storage_File::Save();
}

void Proxy_Player_Monetary_Data::OnSaved()
{
	SendNotification(KeysQuantityChanged);
	SendNotification(DiamondsQuantityChanged);
	SendNotification(TokenQuantityChanged);
}

int Proxy_Player_Monetary_Data::GetCurrencyAmount(Currency currency) const
{
	// Every currency of the ticket type gets the same count. A currency that neither side holds
	// gives 0.
	if (IsTicket(currency))
		return Get<Proxy_Event_Ticket>(facade).GetTicketsAmount();
	const Balance balance = BalanceOf(currency);
	return balance ? data.*balance : 0;
}

void Proxy_Player_Monetary_Data::Change(int& balance, std::int64_t amount)
{
	// The balance has to be a field of data, because Save writes that record.
	balance = Sum(balance, amount);
	Save();
}

void Proxy_Player_Monetary_Data::Grant(
	Currency currency, int amount, std::string_view source, AddCurrencyObjectId reason)
{
	if (amount == 0)
		return;
	// The balance changes before the report, since TellGrant reads the new one: 3 keys added to 5
	// are told as 8, but 30 diamonds added to 100 as 30.
	Change(data.*BalanceOf(currency), amount);
	TellGrant(currency, amount, source, reason);
}

void Proxy_Player_Monetary_Data::TellGrant(
	Currency currency, int amount, std::string_view source, AddCurrencyObjectId reason) const
{
	// For diamonds, the recommendations want the amount of the grant; for all other currencies, the new balance.
	const int told = currency == Currency::Diamonds ? amount : GetCurrencyAmount(currency);
	SendNotification(Command_Dravo_Recommendations_Add_Currency::AddCurrency,
		VO_Dravo_Recommendations_Add_Currency{currency, told, reason});
	Get<Proxy_Currency_Tracking>(facade).Add(currency, amount, source);
}

void Proxy_Player_Monetary_Data::AddDiamonds(
	int diamonds, std::string_view source, AddCurrencyObjectId reason, bool werePurchased)
{
	// This comes before Grant, which saves, so that both numbers get into the same write.
	if (werePurchased)
		data.purchasedDiamonds = Sum(data.purchasedDiamonds, diamonds);
	Grant(Currency::Diamonds, diamonds, source, reason);
}

void Proxy_Player_Monetary_Data::AddKeys(int keys, std::string_view source, AddCurrencyObjectId reason)
{
	Grant(Currency::Keys, keys, source, reason);
}

void Proxy_Player_Monetary_Data::AddToken(int token, std::string_view source, AddCurrencyObjectId reason)
{
	Grant(Currency::Token, token, source, reason);
}

void Proxy_Player_Monetary_Data::AddDiamondsWithSubscriptionBonus(
	int diamonds, std::string_view source, AddCurrencyObjectId reason)
{
	// The bonus is added before the grant, so the reports and the tracking count it too.
	AddDiamonds(Get<Membership>(facade).CalculateReward(diamonds), source, reason);
}

void Proxy_Player_Monetary_Data::AddKeysWithSubscriptionBonus(
	int keys, std::string_view source, AddCurrencyObjectId reason)
{
	AddKeys(Get<Membership>(facade).CalculateReward(keys), source, reason);
}

void Proxy_Player_Monetary_Data::AddTokenWithSubscriptionBonus(
	int token, std::string_view source, AddCurrencyObjectId reason, bool isVip)
{
	AddToken(isVip ? Get<Membership>(facade).CalculateReward(token) : token, source, reason);
}

void Proxy_Player_Monetary_Data::AddItems(
	const std::vector<VO_Purchase_Item>& items, std::string_view source, AddCurrencyObjectId reason, bool wereBought)
{
	using Type = VO_Purchase_Item::Type;
	// All day keys of one call form a single pack with this time: items with 1 and 2 keys make a
	// pack of 3.
	const Date tomorrow = Get<Proxy_Time_Server>(facade).GetUtcDateNow() + Days(1);
	std::vector<std::pair<Currency, int>> grants;
	int dayKeys = 0;
	for (const auto& [type, amount] : items)
		if (type == Type::FreeDayKey)
			dayKeys = Sum(dayKeys, amount);
		else if (const Balance balance = BalanceOf(CurrencyOf(type)))
		{
			data.*balance = Sum(data.*balance, amount);
			grants.emplace_back(CurrencyOf(type), amount);
			if (type == Type::Diamonds && wereBought)
				data.purchasedDiamonds = Sum(data.purchasedDiamonds, amount);
		}
	if (dayKeys > 0)
	{
		data.freeDayKeyTimes.push_back(tomorrow);
		data.freeDayKeys.push_back(dayKeys);
	}
	// One write after the loop means that no file holds just some of the items. The reports follow
	// it, so two key items of 2 and 3 on top of 5 are both told with the final balance of 10.
	Save();
	for (const auto& [currency, amount] : grants)
		TellGrant(currency, amount, source, reason);
	if (dayKeys > 0)
		SendNotification(VO_Free_Day_Keys::FreeDayKeysAdded, VO_Free_Day_Keys{tomorrow, dayKeys});
}

bool Proxy_Player_Monetary_Data::HasGift(std::string_view giftId) const
{
	return std::ranges::count(data.giftsOnce, giftId) > 0 || std::ranges::count(data.giftsForGood, giftId) > 0;
}

void Proxy_Player_Monetary_Data::AddFlowers(int flowers, std::string_view source, AddCurrencyObjectId reason)
{
	// A negative number becomes 0, which Grant ignores. So, unlike the other currencies, flowers
	// can't be lowered by adding.
	Grant(Currency::Flowers, std::max(flowers, 0), source, reason);
}

void Proxy_Player_Monetary_Data::AddCurrencyAmount(
	Currency currency, int amount, std::string_view source, AddCurrencyObjectId reason)
{
	if (IsTicket(currency))
		Get<Proxy_Event_Ticket>(facade).AddTickets(EventTicketType::xuanze_piao, amount, source, reason);
	else if (BalanceOf(currency) && currency != Currency::Flowers)
		Grant(currency, amount, source, reason);
}

void Proxy_Player_Monetary_Data::Take(Currency currency, int cost, ConsumeCurrencyObjectId reason)
{
	int& balance = data.*BalanceOf(currency);
	const int before = balance;
	// The cost is widened before its sign changes, because the smallest int has no positive
	// counterpart. The report below names the full cost, even if the balance held less.
	Change(balance, -std::int64_t(cost));
	SendNotification(Command_Dravo_Recommendations_Consume_Currency::ConsumeCurrency,
		VO_Dravo_Recommendations_Consume_Currency{currency, cost, reason});
	// A cost of 0 is worth a report only for a key: the player keeps it in an exempt book.
	if (balance == before && (cost > 0 || currency == Currency::Keys))
		SendNotification(CurrencyZeroConsumption, reason);
}

VO_Spent_Currency Proxy_Player_Monetary_Data::Spend(
	Currency currency, int cost, ConsumeCurrencyObjectId reason, std::string_view bookId)
{
	if (cost < 0)
	{
		// Nothing is taken, saved or tracked here. ConsumeDiamonds makes the same check again
		// after the call, to leave out its own count of spent diamonds.
		Logger_Orvane::LogWarning("Consumption of a negative " + EnumName(currency) + " count is not possible");
		return {cost, {}};
	}
	VO_Spent_Currency spent{cost, Get<Proxy_Currency_Tracking>(facade).Consume(currency, cost, bookId)};
	Take(currency, cost, reason);
	return spent;
}

VO_Spent_Diamonds Proxy_Player_Monetary_Data::ConsumeDiamonds(int cost, ConsumeCurrencyObjectId reason)
{
	// Bought diamonds are spent first.
	const int purchased = std::clamp(cost, 0, data.purchasedDiamonds);
	data.purchasedDiamonds -= purchased;
	VO_Spent_Currency spent = Spend(Currency::Diamonds, cost, reason);
	if (cost < 0)
		return {std::move(spent)};
	Get<Proxy_Player_Playthrough_Progress>(facade).IncreaseTotalDiamondsSpent(cost, purchased);
	return {std::move(spent), cost - purchased, purchased};
}

VO_Spent_Currency Proxy_Player_Monetary_Data::ConsumeOneKey(ConsumeCurrencyObjectId reason, bool isExempt)
{
	// The reports name the source of the key even if the player keeps it.
	VO_Spent_Currency spent{isExempt ? 0 : 1, Get<Proxy_Currency_Tracking>(facade).Consume(Currency::Keys, 1)};
	Take(Currency::Keys, spent.amount, reason);
	return spent;
}

VO_Spent_Currency Proxy_Player_Monetary_Data::ConsumeToken(int cost, ConsumeCurrencyObjectId reason)
{
	return Spend(Currency::Token, cost, reason);
}

VO_Spent_Currency Proxy_Player_Monetary_Data::ConsumeFlowers(
	int cost, std::string_view bookId, ConsumeCurrencyObjectId reason)
{
	return Spend(Currency::Flowers, cost, reason, bookId);
}

void Proxy_Player_Monetary_Data::SetCurrencyAmount(Currency currency, int amount)
{
	// No grant is reported or tracked. Save corrects what doesn't fit: a negative amount becomes
	// 0, and fewer diamonds lower the bought ones too.
	data.*BalanceOf(currency) = amount;
	Save();
}

void Proxy_Player_Monetary_Data::Remove(Currency currency)
{
	// The amount must be read before the balance is cleared, or the tracking would be told 0.
	Get<Proxy_Currency_Tracking>(facade).Consume(currency, GetCurrencyAmount(currency));
	SetCurrencyAmount(currency, 0);
}

void Proxy_Player_Monetary_Data::AddFreeDayKey(const Date& time, int number)
{
	if (number == 0)
		return;
	data.freeDayKeyTimes.push_back(time);
	data.freeDayKeys.push_back(number);
	SaveAndTell(VO_Free_Day_Keys::FreeDayKeysAdded, VO_Free_Day_Keys{time, number});
}

int Proxy_Player_Monetary_Data::GetFreeDayKeyNumber(const Date& time) const
{
	const auto pack = std::ranges::find(data.freeDayKeyTimes, time);
	return pack == data.freeDayKeyTimes.end() ? 0 : data.freeDayKeys[pack - data.freeDayKeyTimes.begin()];
}

void Proxy_Player_Monetary_Data::ConsumeFreeDayKey(const Date& time, bool isRemove)
{
	const auto pack = std::size_t(std::ranges::find(data.freeDayKeyTimes, time) - data.freeDayKeyTimes.begin());
	if (pack == data.freeDayKeyTimes.size())
		return;
	// The last key takes its pack with it, so that no pack with 0 keys stays behind.
	if (isRemove || data.freeDayKeys[pack] < 2)
		RemoveFreeDayKey(pack);
	else
		--data.freeDayKeys[pack];
	Save();
}

void Proxy_Player_Monetary_Data::ClearExpiredFreeDayKey()
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	const std::size_t before = data.freeDayKeys.size();
	// Walking backwards keeps the remaining indices valid while packs are erased. A pack that
	// expires exactly now is removed too.
	for (std::size_t i = before; i-- > 0;)
		if (data.freeDayKeyTimes[i] <= now)
			RemoveFreeDayKey(i);
	if (data.freeDayKeys.size() != before)
		Save();
}

void Proxy_Player_Monetary_Data::RemoveFreeDayKey(std::size_t index)
{
	// The books need the time of the pack, so they are told before it is erased. The callers save
	// afterwards.
	if (auto* books = Find<Proxy_Free_Day_Key_Books>(facade))
		books->ClearEndTimes(data.freeDayKeyTimes[index]);
	data.freeDayKeyTimes.erase(data.freeDayKeyTimes.begin() + index);
	data.freeDayKeys.erase(data.freeDayKeys.begin() + index);
}

VO_Store_Payment* Proxy_Player_Monetary_Data::FindPayment(std::string_view transactionId)
{
	const auto payment = std::ranges::find(data.purchases, transactionId, &VO_Store_Payment::transactionId);
	// The pointer leads into the list of purchases and is valid only until that list grows or is
	// replaced. Whoever changes the payment through it has to save.
	return payment == data.purchases.end() || !payment->isGiven ? nullptr : &*payment;
}

bool Proxy_Player_Monetary_Data::KnowsPayment(std::string_view transactionId) const
{
	return std::ranges::count(data.purchases, transactionId, &VO_Store_Payment::transactionId) > 0;
}

void Proxy_Player_Monetary_Data::LeavePayments()
{
	// The entries stay, so KnowsPayment still finds them. Only the payload goes, and AddPaymentsOf
	// skips payments without one.
	for (VO_Store_Payment& payment : data.purchases)
		payment.payload.clear();
	Save();
}

void Proxy_Player_Monetary_Data::ReadBroadcasts()
{
	// Without such a broadcast, the defaults replace whatever configuration was read earlier.
	paymentGroupsConfig = Get<Proxy_Broadcasts>(facade)
							  .GetFirstPayload<VO_Payment_Groups_Config>(Names_Broadcast::PaymentGroupsConfig)
							  .value_or(VO_Payment_Groups_Config());
}

float Proxy_Player_Monetary_Data::CalculateMaxPayment(std::optional<Time_Span> period) const
{
	float dearest = 0;
	// A purchase exactly as old as the period no longer counts. A product without a known price
	// counts as 0, as does an empty history.
	for (const auto& purchase : data.purchaseHistory)
		if (!period || Get<Proxy_Time_Server>(facade).GetUtcDateNow() - purchase.utcDate < *period)
			dearest = std::max(dearest, Controller_Dravo::TryGetPriceForSku(purchase.sku).value_or(0));
	return dearest;
}

int Proxy_Player_Monetary_Data::CalculateCurrentPaymentGroup() const
{
	const auto& limits = paymentGroupsConfig.paymentGroups;
	const float payment = CalculateMaxPayment(Days(paymentGroupsConfig.updatePeriodDays));
	// The limits must be in ascending order. With the default ones, 4.99 is in group 2 and 5.00 in
	// group 3; no payment gives group 0.
	const auto group = std::ranges::find_if(limits, [&](float limit) { return limit >= payment; });
	return group == limits.end() ? 0 : int(group - limits.begin());
}

Date Proxy_Player_Monetary_Data::GetDateOfZeroPaymentGroup() const
{
	Date latest;
	for (const auto& purchase : data.purchaseHistory)
		latest = std::max<Date>(latest, purchase.utcDate);
	// At this moment the latest purchase reaches the age at which CalculateMaxPayment drops it.
	// Without purchases, the result is the default date plus the period.
	return latest + Days(paymentGroupsConfig.updatePeriodDays);
}

void Proxy_Player_Monetary_Data::ConvertGoldButtonsToDiamonds()
{
	constexpr int diamondsForEach = 20;
	// The buttons are set to 0 before AddDiamonds saves, so one write holds both sides and a
	// second call finds nothing to convert: 3 buttons give 60 diamonds once.
	if (data.goldButtons > 0)
		AddDiamonds(std::exchange(data.goldButtons, 0) * diamondsForEach, "gold_buttons_conversion",
			AddCurrencyObjectId::GoldButtonsConversion);
}

void Proxy_Player_Monetary_Data::SetDefaultValuesIfFirstLaunch()
{
	if (!Get<Proxy_Player_Playthrough_Progress>(facade).IsFirstLaunch())
		return;
	// The numbers come from the initial values of a new record, 100 diamonds, 2 keys and 0 tokens.
	// TellGrant would report current balances for keys and tokens, and would add grants to the
	// tracking.
	const VO_Player_Monetary_Data fresh;
	for (const Currency currency : {Currency::Diamonds, Currency::Keys, Currency::Token})
		SendNotification(Command_Dravo_Recommendations_Add_Currency::AddCurrency,
			VO_Dravo_Recommendations_Add_Currency{
				currency, fresh.*BalanceOf(currency), AddCurrencyObjectId::FirstLaunch});
}
