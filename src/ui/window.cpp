#include "ui/window.h"

#include "platform/ui.h"
#include "platform/view.h"
#include "ui/common_canvas.h"
#include "ui/interface_helpers.h"

void UIWindow::Parts(View_Parts& parts)
{
	parts.Optional("closeButton", closeButton);
	parts.Optional("shade", shade);
}

void UIWindow::Init(Facade& facade)
{
	if (!shade)
		return;
	// The ground also covers the bands at the edges of the screen that the windows keep free.
	const auto& canvas = Get<Mediator_Common_Canvas>(facade);
	InsertSizeOffsets(shade, -canvas.topOffset, -canvas.bottomOffset);
}

void BackArea::Created()
{
	Button(GetNode()).OnTap([] { Facade::GetInstance().SendNotification(BackAreaPressed); });
}

static const Component_Class<BackArea> registered;
