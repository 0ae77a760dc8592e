#include "wallet/tickets_tooltip.h"

#include "wallet/event_tickets.h"

static const Window_Class<Panel_Tickets_Tooltip, Mediator_Tickets_Tooltip_Panel> registered;

Mediator_Tickets_Tooltip_Panel::Mediator_Tickets_Tooltip_Panel(Panel_Tickets_Tooltip& tooltip, Facade& facade)
	: Mediator_UI_Tooltip(tooltip, Name, facade)
{
	Hear(ShowTicketsTooltip, [this, &facade](const Node& counter) {
		// Every ticket pays for an outfit, a haircut or a choice, so the three numbers are equal.
		const std::string amount = std::to_string(Get<Proxy_Event_Ticket>(facade).GetTicketsAmount());
		Tooltip->SetText({amount, amount, amount});
		Tooltip->ShowTooltip(counter, LayoutType::None);
	});
}
