#pragma once

#include "platform/app/task.h"
#include "platform/data/date.h"

#include <optional>
#include <string>
#include <string_view>
#include <vector>

// The phone's store: what the player buys for money, and his membership. It exists only on a phone: here a page asks
// whether he wants to buy, and a file beside the player's others keeps what he has paid for.
namespace store
{
enum class Kind
{
	consumable,
	lasting,
	subscription
};
struct Listed_Product
{
	std::string id;
	Kind kind = Kind::consumable;
	// Tells the subscriptions apart.
	int tier = 0;
	// In US dollars. A real store knows it by itself.
	float price = 0;
};
// Call this first, once per run. Returns false when the store isn't available now; then it may be tried again.
Task<bool> Initialize(std::vector<Listed_Product> products);
bool IsInitialized();

struct Product
{
	// As in "$1.99" and "USD".
	std::string price;
	std::string currency;
};
// None for what the store doesn't sell.
std::optional<Product> GetProduct(std::string_view id);

struct Purchase
{
	std::string productId = {};
	std::string transactionId = {};
	std::string orderId = {};
	std::string price = {};
	std::string currency = {};
	// The payload that was given to Buy().
	std::string payload = {};

	static void Fields(auto&& field, auto& purchase)
	{
		field("productId", purchase.productId);
		field("transactionId", purchase.transactionId);
		field("orderId", purchase.orderId);
		field("price", purchase.price);
		field("currency", purchase.currency);
		field("payload", purchase.payload);
	}
};
enum class Outcome
{
	delivered,
	failed,
	cancelled
};
struct Result
{
	Outcome outcome = Outcome::cancelled;
	Purchase purchase = {};
	// Why it has failed, as in "PaymentDeclined".
	std::string reason = {};
};
// Asks the player, and completes when he has paid or gone away. The name is shown to him; a real store has names of its
// own for what it sells.
Task<Result> Buy(std::string productId, std::string payload, std::string name);

// The purchases that the player has paid for. Each stays here until LetGo(), even when the game is killed.
std::vector<Purchase> GetKeptPurchases();
void LetGo(std::string_view transactionId);

struct Membership
{
	std::string productId;
	Date end;

	bool operator==(const Membership&) const = default;
};
// None when he isn't a member now.
std::optional<Membership> GetMembership();

// The behaviour of this stand-in, which tests change. It lasts until the engine ends.
struct Sandbox
{
	bool isThere = true;
	// The store never answers.
	bool isSilent = false;
	// When set, the player's answer, without a page.
	std::optional<Outcome> answer;
};
Sandbox& GetSandbox();
}
