/*
 * Holds what window views share and handles a press outside of them. A tap on the BackArea sends a
 * notification; the command that listens for it takes the top window from the stack and closes it,
 * provided that the window can close now and isn't locked.
 */
#include "ui/window/window.h"

#include "core/made_at_start.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"
#include "ui/effects/interface_helpers.h"
#include "ui/window/common_canvas.h"
#include "ui/window/window_stack.h"
#include "ui/window/window_synchronizer.h"

static const Made_At_Start<Command_On_Back_Area_Pressed> areaPressed;

void UIWindow::Parts(View_Parts& parts)
{
	parts.Optional("closeButton", closeButton);
	parts.Optional("shade", shade);
	parts.Value("isUnderMenu", isUnderMenu);
	closableWindow = GetNode().GetDown<Window_Common_Closable>(true);
}

void UIWindow::MoveToFront() const
{
	GetNode().MoveToFront();
	// Follows the move of the window, which would otherwise lie over the menu.
	if (const auto* menu = Find<Top_Menu_Close_Button>(Facade::GetInstance()); menu && isUnderMenu)
		menu->PutOnTop();
}

void UIWindow::Init(Facade& facade)
{
	if (!shade)
		return;
	// The shade also covers the bands at the edges of the screen that the windows keep free.
	const auto& canvas = Get<Mediator_Common_Canvas>(facade);
	InsertSizeOffsets(shade, -canvas.topOffset, -canvas.bottomOffset);
}

void BackArea::Created()
{
	Button(GetNode()).OnTap([] { Facade::GetInstance().SendNotification(BackAreaPressed); });
}

static const Component_Class<BackArea> registered;

void Command_On_Back_Area_Pressed::Execute()
{
	auto& stack = Get<Proxy_Current_Closable_Window_Stack>(facade);
	const auto window = stack.GetTopStackWindow();
	// A window that is still opening or closing is left alone.
	if (!window || !window->CanCloseNow() ||
		Get<Mediator_Window_Synchronizer>(facade).IsLockedMediator_UI_Window(*window))
		return;
	// The window leaves the stack before Close runs, because Close may decide to stay open and put
	// the window back. In the other order, that entry would be removed again.
	stack.RemoveWindowFromStack(*window);
	window->Close({});
}
