/*
 * Opens the view's "url" value on a tap, reading it at that moment, so a value set later counts.
 */
#include "broadcasts/url_button.h"

#include "platform/device.h"
#include "platform/ui.h"
#include "platform/view.h"

static const Component_Class<UrlButton> registered;

void UrlButton::Parts(View_Parts& parts)
{
	parts.Value("url", url);
}

void UrlButton::Created()
{
	Button(GetNode()).OnTap([this] { device::OpenAddress(url); });
}
