#pragma once

#include "broadcasts/broadcast_reader.h"
#include "shop/purchase_records.h"
#include "wallet/book_passes.h"

// What the store sells, by the length of the book.
struct Config_Golden_Pass
{
	std::string goldenPassSkuShortBook;
	std::string goldenPassSkuLongBook;
	// For books that cost no keys for a while.
	std::string goldenPassSkuDiscountBook;
	int discount = 0;

	bool HasPasses() const { return !goldenPassSkuShortBook.empty() || !goldenPassSkuLongBook.empty(); }

	static void Fields(auto&& field, auto& config)
	{
		field("goldenPassSkuShortBook", config.goldenPassSkuShortBook);
		field("goldenPassSkuLongBook", config.goldenPassSkuLongBook);
		field("goldenPassSkuDiscountBook", config.goldenPassSkuDiscountBook);
		field("discount", config.discount);
	}
};

// Sells the pass that makes one book free for good, for books in which the player has already paid for something and
// those that are free of keys for a while.
class Proxy_Golden_Pass : public Proxy_Storage_File<Config_Golden_Pass>, public Broadcast_Reader
{
public:
	static constexpr char Name[] = "Proxy_Golden_Pass";
	// Both carry the book's full id. The offer may have one of the types below.
	static constexpr Topic<std::string> ShowGoldenPassOffer{"ShowGoldenPassOffer"};
	static constexpr Topic<std::string> ShowGoldenPassInfo{"ShowGoldenPassInfo"};
	// Opened by itself, before a chapter.
	static constexpr char AutoShow[] = "AutoShow";
	static constexpr char GoldenPassButton[] = "GoldenPassButton";

	explicit Proxy_Golden_Pass(Facade& facade);

	// Reads which product is sold at a discount.
	void ReadBroadcasts() override;
	// Takes the current terms, and makes an offer for each book that may have one.
	void RefreshOffer();
	bool BookIsEligible(const std::string& bookId) const;
	// Whether the player can buy it now.
	bool HasGoldenPassAvailable(const std::string& bookId);
	// Called between two chapters. Returns false when the player can't buy the pass. The next chapter then begins.
	bool TryOfferBeforeChapter(const std::string& bookId);
	bool HasGoldDiscount(std::string_view bookId) const;
	bool IsGoldenPassActiveForBook(std::string_view bookId) const;
	bool IsGoldenPassActiveForCurrentBook() const;

	// The product with the usual price. Empty without a discount.
	std::string GetOldSku(const std::string& bookId);
	// What everything for sale in the book would cost, as a text for the player. Empty without a discount.
	std::string GetWorth(const std::string& bookId);
	// Empty when the pass can't be bought.
	std::string GetLocalizedPrice(const std::string& bookId, bool ignoresDiscount = false);
	Executor_Purchase CreateExecutor_Purchase(const std::string& bookId);

private:
	std::string GetSkuForBook(const std::string& bookId, bool ignoresDiscount);

	std::string _skuDiscountBook;
};
