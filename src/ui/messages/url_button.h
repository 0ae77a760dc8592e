#pragma once

#include "platform/scene/scene.h"

// Opens a page in the browser when the player taps its object:
//   Button { classes: ["UrlButton"]; property string url: "https://…" }
class UrlButton : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Created() override;

	std::string url;
};
