#pragma once

#include "shop/purchase_records.h"

struct Store_Product;

// Stands in for the store until it is built: what the player buys is paid and delivered at once.
class Command_Initialize_Payment : public Command<Executor_Purchase>
{
public:
	explicit Command_Initialize_Payment(Facade& facade) : Command(Executor_Purchase::InitializePayment, facade) {}
	void Execute(const Executor_Purchase& purchase) override;
};

// All of the catalogue, in US dollars.
std::vector<Store_Product> StandInProducts();
