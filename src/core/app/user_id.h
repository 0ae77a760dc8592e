#pragma once

#include <string>

// The player's id, the same on all his phones. He gets it at his first login.
namespace UidController
{
// Empty before the first login.
std::string Id();
void SetId(const std::string& id);
}
