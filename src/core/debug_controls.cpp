/*
 * Creates the shared map on first use, so global controls can register during static
 * initialization.
 */
#include "core/debug_controls.h"

std::map<std::string, Debug_Controls>& Debug_Controls::All()
{
	static std::map<std::string, Debug_Controls> controls;
	return controls;
}
