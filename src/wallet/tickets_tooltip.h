#pragma once

#include "ui/messages/tooltip.h"

class Mediator_Tickets_Tooltip_Panel;

// A tooltip beside a ticket counter: how many outfits, haircuts and choices the tickets pay for.
class Panel_Tickets_Tooltip
	: public Mediated_View<Panel_Tickets_Tooltip, Mediator_Tickets_Tooltip_Panel, Panel_Text_Tooltip>
{};

class Mediator_Tickets_Tooltip_Panel : public Mediator_UI_Tooltip<Panel_Tickets_Tooltip>
{
public:
	static constexpr char Name[] = "Mediator_Tickets_Tooltip_Panel";
	static constexpr Window_Source source{"UITooltipTickets"};
	// Sent with the node that the tooltip points to.
	static constexpr Topic<Node> ShowTicketsTooltip{"ShowTicketsTooltip"};

	Mediator_Tickets_Tooltip_Panel(Panel_Tickets_Tooltip& tooltip, Facade& facade);
};
