#pragma once

#include "platform/scene/ui.h"
#include "shop/purchase_records.h"

// A plain pack of diamonds, keys or flowers, in the shop and wherever the player lacks some. It says what he gets now,
// and a tap buys it. In the views, it belongs to the type Pack_Card.
class Pack_Card : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Hides the card while the store has no price for the pack. Reports that the player has seen it, once for each pack
	// until Forget.
	void Show(const Executor_Purchase& pack);
	void Hide() const { GetNode().SetActive(false); }
	void Forget() { reported.clear(); }
	void SetSelected(bool selected) const { selection.SetActive(selected); }

	// The store's product, if the view names it.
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
