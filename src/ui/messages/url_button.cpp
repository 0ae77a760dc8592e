/*
 * Ties a tap on the button to url, which is read at the tap, so later changes count.
 */
#include "ui/messages/url_button.h"

#include "platform/app/device.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

static const Component_Class<UrlButton> registered;

void UrlButton::Parts(View_Parts& parts)
{
	parts.Value("url", url);
}

void UrlButton::Created()
{
	Button(GetNode()).OnTap([this] { device::OpenAddress(url); });
}
