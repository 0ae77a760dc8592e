#pragma once

#include "reports/recommendations.h"

// The names of the offers in the reports for recommendations. Each offer's Product_Kind registers its name.
void NameOffer(OfferId offer, std::string name);
std::string GetOfferName(OfferId offer);
