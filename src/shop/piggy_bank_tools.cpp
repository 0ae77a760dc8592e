/*
 * Shows the bank's state for development and offers buttons that add diamonds through AddDiamonds,
 * so a bank that is missing, paused or full takes nothing from them.
 */
#include "core/debug_controls.h"
#include "platform/data/text.h"
#include "shop/piggy_bank.h"

// What the tools for development do with the piggy bank.

namespace
{
const Debug_Text header("Piggy bank", [](const Facade& facade) {
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	return Format(
		"Piggy bank. {0}. Diamonds = {1}", bank.IsActive() ? "Active" : "Inactive", bank.data.currentPiggyBankDiamonds);
});

Debug_Button Add(std::string text, int diamonds)
{
	return {"Piggy bank", std::move(text),
		[diamonds](Facade& facade) { Get<Proxy_Piggy_Bank>(facade).AddDiamonds(diamonds); }};
}
const Debug_Button additions[] = {Add("+1", 1), Add("+10", 10), Add("+100", 100)};
}
