#pragma once

#include <memory>
#include <string>

// An icon of the lobby's promotion column: an offer or an event that is live.
struct VO_Active_Promotion_Data
{
	// The name of the mediator that it belongs to.
	std::string promotionId;
};
// The column keeps what it is given, and whoever gave it may change it.
using Active_Promotion = std::shared_ptr<VO_Active_Promotion_Data>;
