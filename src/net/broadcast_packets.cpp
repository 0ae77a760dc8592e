/*
 * Turns a broadcast into a labelled text of several lines, in which an empty date or version
 * appears as "-".
 */
#include "net/broadcast_packets.h"

#include "platform/data/text.h"

std::string Broadcast_Vopa_Dto_Client_Side::ToString() const
{
	const auto orDash = [](const std::string& text) { return text.empty() ? "-" : text; };
	return Format("Broadcast [{0}]:\nid = {1}\nstart = {2}\nend = {3}\nversion = {4}\npayload:\n{5}", type, id,
		orDash(startDate), orDash(finishDate), orDash(version), payload);
}
