/*
 * Fills an image from two pictures and remembers the pair, so that an unchanged pair isn't joined
 * again.
 */
#include "ui/widgets/split_image.h"

#include "platform/scene/view.h"

static const Component_Class<Split_Image_Alpha> registered;

void Split_Image_Alpha::SetSprites(const Picture& sprite, const Picture& alpha)
{
	// Comes before the early return, so that a pair that was hidden by an empty sprite shows
	// again.
	image.SetActive(bool(sprite));
	// Joining large pictures takes longer than a frame should.
	if (!sprite || (sprite == colorSprite && alpha == alphaSprite))
		return;
	colorSprite = sprite;
	alphaSprite = alpha;
	image.SetPicture(Picture::Join(sprite, alpha));
}

void Split_Image_Alpha::ClearMaterial()
{
	colorSprite = {};
	alphaSprite = {};
	image.Show({});
}
