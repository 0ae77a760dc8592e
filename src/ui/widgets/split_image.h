#pragma once

#include "platform/scene/ui.h"

// Shows a picture whose colours and alpha come from two files, which pack better than one: the characters and the
// clothes of the stories. It lies on the Image that it fills.
class Split_Image_Alpha : public Component
{
public:
	Image image;
	Picture colorSprite;
	Picture alphaSprite;

	// Without an alpha the picture is opaque. Without a picture the image is hidden and keeps the one before.
	void SetSprites(const Picture& sprite, const Picture& alpha);
	void ClearMaterial();

	void Created() override { image = Image(GetNode()); }
};
