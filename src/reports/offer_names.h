#pragma once

#include "reports/recommendations.h"

// What recommendations call an offer. Each says it itself, as part of its Product_Kind.
void NameOffer(OfferId offer, std::string name);
std::string GetOfferName(OfferId offer);
