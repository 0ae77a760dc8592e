#pragma once

#include <string>

// The player's id, which he has from his first login on, whatever phone he plays on.
namespace UidController
{
// Empty before the first login.
std::string Id();
void SetId(const std::string& id);
}
