#include "ui/window/common_canvas.h"

#include "core/made_at_start.h"
#include "platform/scene/view.h"
#include "ui/effects/interface_helpers.h"

static const Made_At_Start<Mediator_Common_Canvas, UIRoot> commonCanvas;

void UIRoot::Parts(View_Parts& parts)
{
	parts("uiRoot", uiRoot);
	parts("recallMode", recallMode);
}

static const Component_Class<UIRoot> registered;

Mediator_Common_Canvas::Mediator_Common_Canvas(const UIRoot& root, Facade& facade)
	: Mediator(Name, facade),
	  canvas(root.GetNode()),
	  uiRoot(root.uiRoot),
	  recallMode(root.recallMode),
	  topOffset(canvas.TopInset())
{
	SetRectTop(uiRoot, topOffset);
}
