/*
 * Turns enum values into report names by position, so each list must keep its enum's order; a
 * value beyond the list gives an empty text.
 */
#include "reports/reading.h"

namespace
{
template <std::size_t count, typename Kind>
std::string_view NameOf(Kind kind, const std::string_view (&names)[count])
{
	const auto index = std::size_t(kind);
	return index < count ? names[index] : "";
}
}

std::string_view VO_Analytics_Choice_Chosen::GetTypeString() const
{
	return NameOf(type, {"outlook", "hair", "dialogue"});
}

std::string_view VO_Analytics_Choice_Chosen::GetSourceString() const
{
	return NameOf(source, {"interactive", "closet", "program"});
}
