#pragma once

#include "core/storage/storage_file.h"
#include "core/time/main_loop.h"
#include "reports/recommendations.h"
#include "wallet/purchase_item.h"

// A pass makes all that one book sells free: for an hour, for a day, or for good.
struct VO_Book_Pass_Storage
{
	enum class Type
	{
		Hour = 1,
		Day,
		Gold
	};
	enum class State
	{
		// The player may buy it.
		Offer = 1,
		// He has it, for a book that he is yet to choose.
		InStock,
		IsActive
	};

	Type type = {};
	State state = {};
	// The full id; empty until the pass is active.
	std::string bookId;
	Stored_Date startDate;
	// Ignored for a golden pass, which never ends.
	Stored_Date endDate;

	bool IsActive() const { return state == State::IsActive; }
	bool IsOffer() const { return state == State::Offer; }
	bool IsInStock() const { return state == State::InStock; }
	// "Forever" for a golden pass.
	Date GetEnd() const { return type == Type::Gold ? Date::Forever() : Date(endDate); }

	static void Fields(auto&& field, auto& pass)
	{
		field("type", pass.type);
		field("state", pass.state);
		field("bookId", pass.bookId);
		field("_startDate", pass.startDate);
		field("_endDate", pass.endDate);
	}
};

struct VO_Book_Passes_Storage
{
	std::vector<VO_Book_Pass_Storage> bookPasses;
	// The ids of the latest gifts with passes.
	std::vector<std::string> giftsOnce;

	static void Fields(auto&& field, auto& record)
	{
		field("bookPasses", record.bookPasses, in_snapshot);
		field("giftsOnce", record.giftsOnce, in_snapshot_as("passGifts"));
	}
};

// All passes that the player has or is offered. Each book has at most one that is active.
class Proxy_Book_Passes_Storage : public Proxy_Storage_File<VO_Book_Passes_Storage>, public Each_Second
{
public:
	using Pass = VO_Book_Pass_Storage;
	using Type = Pass::Type;
	static constexpr char Name[] = "Proxy_Book_Passes_Storage";
	// With the book's full id.
	static constexpr Topic<std::string> OnPassActivated{"OnPassActivated"};
	static constexpr Topic<> OnPassFinished{"OnPassFinished"};

	explicit Proxy_Book_Passes_Storage(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "abp"}) {}

	// A pass that isn't allowed is logged as an error and not added.
	void AddPass(const Pass& pass);
	// The caller has to save.
	void RemovePass(const Pass& pass);
	// Adds hour and day passes to the stock, in one write. The items must all be passes.
	void AddInStockPasses(const std::vector<VO_Purchase_Item>& items, AddCurrencyObjectId reason);
	// When the book has a pass already, the one in stock stays there.
	void ActivateInStockPass(const std::string& bookId, Type type);
	// Adds a bought pass, once for each purchase. It replaces the offer, and an active pass of this book that would end
	// sooner. A day or hour pass that the book doesn't need goes into stock. Returns false when this purchase was
	// handled before.
	bool AddAndActivatePurchasedPass(const std::string& bookId, Type type, int purchaseId);
	Pass CreateActiveBookPass(Type type, const std::string& bookId) const;
	// In hours, from the remote config.
	float GetDurationByType(Type type) const;
	void CheckAllPassesAndDeactivateByTimerIfNeed();
	void OnOneSecondHasPassed() override { CheckAllPassesAndDeactivateByTimerIfNeed(); }

	// Null when there is none, here and below.
	const Pass* GetActivePassOrNullForBook(std::string_view bookId) const;
	bool PassIsActiveFor(std::string_view bookId) const { return GetActivePassOrNullForBook(bookId); }
	// The active pass of the book that is being played.
	const Pass* GetActivePassOrNullForCurrentBook() const;
	bool PassIsActiveForCurrentBook() const { return GetActivePassOrNullForCurrentBook(); }
	// Offered or active.
	const Pass* GetPassOrNull(Type type) const;
	const Pass* GetNotActivePassOrNull(Type type) const;
	int GetNotActivePassesAmount(Type type) const;
	int GetInStockPassesAmount(Type type) const;
	int GetNotActiveHourPassesAmount() const { return GetInStockPassesAmount(Type::Hour); }

	static Currency GetDravoRecommendationsCurrency(Type type);
	static ConsumeCurrencyObjectId GetDravoRecommendationsConsumeObjectId(Type type);

private:
	// Why the pass can't be added; empty when it can.
	std::string FindFault(const Pass& pass) const;
	void RemoveFirst(Type type, Pass::State state);
	void AddAndActivate(Type type, const std::string& bookId);
};
