/*
 * Binds a row's two texts, and the button on its own node.
 */
#include "ui/widgets/list_rows.h"

#include "platform/scene/view.h"

static const Component_Class<List_Row> registered;

void List_Row::Parts(View_Parts& parts)
{
	button = GetNode().Get<Button>();
	parts("text", text);
	parts("remark", remark);
}
