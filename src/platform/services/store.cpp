/*
 * Stands in for a phone's store: it offers products, takes the player's answer from a page or from
 * the sandbox, and keeps purchases and membership in a file. One shared Service record holds all
 * state and is made at first use, when the account is read too. Initialize() must supply the
 * products before Buy() can find one. A paid purchase goes through Keep() before Buy() completes,
 * and stays until LetGo() removes it.
 */
#include "platform/services/store.h"

#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/app/device.h"
#include "platform/app/errors.h"
#include "platform/app/phone_page.h"
#include "platform/data/storage.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <algorithm>

using namespace store;

namespace
{
// The data that a real store keeps on its servers.
struct Account
{
	std::vector<Purchase> purchases;
	// The product id of the latest subscription, empty before the first. It outlasts the
	// membership, so membershipEnd decides whether it counts.
	std::string membership;
	Stored_Date membershipEnd;

	static void Fields(auto&& field, auto& account)
	{
		field("purchases", account.purchases);
		field("membership", account.membership);
		field("membershipEnd", account.membershipEnd);
	}
};

struct Service
{
	Sandbox sandbox;
	std::vector<Listed_Product> products;
	Account account;
};

std::string AccountFile()
{
	return DataPath({"store"});
}

// Without a file the account is empty. When reading fails, the file is marked as damaged and the
// game goes on with an empty account as well.
Account ReadAccount()
{
	if (!FileExists(AccountFile()))
		return {};
	std::optional<Account> account;
	Guarded([&] { account = json::ReadRecord<Account>(ReadText(AccountFile())); });
	if (!account)
		MarkDamaged(AccountFile());
	return account.value_or(Account());
}

Service& TheService()
{
	// The record is kept without its type. The cast below is valid because only a Service is ever
	// put under this name and type.
	std::shared_ptr<void>& kept = SharedRecord("store", typeid(Service));
	if (!kept)
		kept = std::make_shared<Service>(Service{.sandbox = {}, .products = {}, .account = ReadAccount()});
	return *static_cast<Service*>(kept.get());
}

void SaveAccount()
{
	// An error is only reported: the text is written later, and the player has bought all the same.
	Guarded([] { WriteText(AccountFile(), json::WriteRecord(TheService().account, true)); });
}

// The pointer leads into the product list and holds only until Initialize() replaces that list.
const Listed_Product* FindProduct(std::string_view id)
{
	const auto& products = TheService().products;
	const auto found = std::ranges::find(products, id, &Listed_Product::id);
	return found == products.end() ? nullptr : &*found;
}

// The store's sheet.
class Store_Page : public Component
{
public:
	void Parts(View_Parts& parts) override
	{
		parts("product", product);
		parts("price", price);
		parts.Call("OnBuyPressed", [this] { Answer(Outcome::delivered); });
		parts.Call("OnCancelPressed", [this] { Answer(Outcome::cancelled); });
		parts.Call("OnDeclinePressed", [this] { Answer(Outcome::failed); });
	}
	void BackPressed() override { Answer(Outcome::cancelled); }
	// A page that goes away by other means must still answer, or Buy() would wait forever.
	void Destroyed() override { answer.Set(Outcome::cancelled); }

	Text product;
	Text price;
	// Called as soon as the player pays, before the game goes on.
	std::function<void()> onPaid;
	const Completion<Outcome> answer;

private:
	void Answer(Outcome outcome)
	{
		// Only the first answer counts, so a second press can't keep the purchase twice.
		if (answer.IsSet())
			return;
		if (outcome == Outcome::delivered)
			onPaid();
		answer.Set(outcome);
		GetNode().Destroy();
	}
};
const Component_Class<Store_Page> page;

void Keep(const Purchase& purchase)
{
	Account& account = TheService().account;
	account.purchases.push_back(purchase);
	if (const Listed_Product* product = FindProduct(purchase.productId); product->kind == Kind::subscription)
	{
		// A membership that still runs is extended, so that no day is lost.
		const Date begin = std::max<Date>(DeviceUtcNow(), account.membershipEnd);
		account.membership = product->id;
		// Tier 0 adds 7 days, any other tier 30. With 3 days left, tier 0 ends 10 days from now;
		// once the membership has run out, 7 days from now.
		account.membershipEnd = begin + Days(product->tier == 0 ? 7 : 30);
	}
	SaveAccount();
}
}

Sandbox& store::GetSandbox()
{
	return TheService().sandbox;
}

Task<bool> store::Initialize(std::vector<Listed_Product> products)
{
	while (GetSandbox().isSilent)
		co_await NextFrame();
	if (!GetSandbox().isThere)
		co_return false;
	TheService().products = std::move(products);
	co_return true;
}

bool store::IsInitialized()
{
	// An empty product list counts as not initialized, even after Initialize() has returned true.
	return !TheService().products.empty();
}

std::optional<Product> store::GetProduct(std::string_view id)
{
	const Listed_Product* product = FindProduct(id);
	return product ? std::optional(Product{Format("${0:F2}", product->price), "USD"}) : std::nullopt;
}

Task<Result> store::Buy(std::string productId, std::string payload, std::string name)
{
	const auto product = GetProduct(productId);
	Purchase purchase{.productId = productId, .payload = std::move(payload)};
	if (!product || !GetSandbox().isThere)
		co_return Result{Outcome::failed, purchase, "ProductUnavailable"};
	purchase.price = product->price;
	purchase.currency = product->currency;
	purchase.transactionId = device::NewGuid();
	purchase.orderId = "SANDBOX-" + purchase.transactionId;

	Outcome outcome = Outcome::cancelled;
	// The answer is copied before the wait, so a change to the sandbox during that frame doesn't
	// affect this purchase.
	if (const auto answer = GetSandbox().answer)
	{
		co_await NextFrame();
		outcome = *answer;
		if (outcome == Outcome::delivered)
			Keep(purchase);
	}
	else
	{
		const auto sheet = Instantiate(LoadTemplate("UIStand_In_Store"), PhoneRoot()).Get<Store_Page>();
		sheet->product.SetText(name);
		sheet->price.SetText(product->price);
		sheet->onPaid = [purchase] { Keep(purchase); };
		outcome = co_await sheet->answer.Result();
	}
	co_return Result{outcome, purchase, outcome == Outcome::failed ? "PaymentDeclined" : ""};
}

std::vector<Purchase> store::GetKeptPurchases()
{
	return TheService().account.purchases;
}

void store::LetGo(std::string_view transactionId)
{
	auto& purchases = TheService().account.purchases;
	// The file is written only when something was removed. The membership stays, even when its
	// purchase is let go.
	if (std::erase_if(purchases, [&](const Purchase& purchase) { return purchase.transactionId == transactionId; }) > 0)
		SaveAccount();
}

std::optional<Membership> store::GetMembership()
{
	const Account& account = TheService().account;
	// The end is exclusive: at that very moment the membership is over.
	if (account.membership.empty() || account.membershipEnd <= DeviceUtcNow())
		return std::nullopt;
	return Membership{account.membership, account.membershipEnd};
}
