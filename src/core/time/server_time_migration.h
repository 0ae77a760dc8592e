#pragma once

#include "platform/data/date.h"

// Old versions of the game stored dates by the phone's clock. Moves such a date onto the server's clock, given what
// both say now. The result never lies in the future, and a date that was never set stays so.
Date MoveToServerTime(const Date& stored, const Date& serverNow, const Date& deviceNow);
