#pragma once

#include "platform/scene/ui.h"
#include "shop/purchase_records.h"

// A plain pack of diamonds, keys or flowers, in the shop and wherever the player lacks some. It says what he gets just
// now, and a tap on it buys it. The type Pack_Card of the views has it.
class Pack_Card : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Gone while the store has no price for it. Reports that the player has seen it, once for each pack until Forget.
	void Show(const Executor_Purchase& pack);
	void Hide() const { GetNode().SetActive(false); }
	void Forget() { reported.clear(); }
	void SetSelected(bool selected) const { selection.SetActive(selected); }

	// The product of the store, when the view says it.
	std::string bundleId;

private:
	void Report();

	Executor_Purchase purchase;
	std::string reported;
	Node selection;
	Image picture;
	Text amount;
	Text amountBefore;
	Text price;
	Text flowers;
	Text discount;
	Text mark;
	Node piggyIcon;
};
