#pragma once

#include <string>

// The id of the player's account. Phones that are linked to one account share it.
namespace UidController
{
// Empty before the first login.
std::string Id();
void SetId(const std::string& id);
}
