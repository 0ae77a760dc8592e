/*
 * Joins the colours of one picture with the alpha of another and checks when the image hides.
 */
#include "ui/widgets/split_image.h"

#include "engine_test.h"

TEST_F(Engine_Test, AnImageTakesColoursAndAlphaFromTwoPictures)
{
	const Node node = Make("Image { classes: ['Split_Image_Alpha'] }");
	const auto body = node.Get<Split_Image_Alpha>();
	const Picture colors = LoadPicture("effects/heart");
	const Picture alpha = LoadPicture("effects/petal");
	body->SetSprites(colors, alpha);
	const Picture joined = body->image.GetPicture();
	EXPECT_EQ(joined.Size(), colors.Size());
	EXPECT_FALSE(joined == colors);

	body->SetSprites({}, alpha);
	EXPECT_FALSE(node.IsActive());
	// Without a colour picture the node is hidden, but the last colours are kept.
	EXPECT_EQ(body->colorSprite, colors);
	body->SetSprites(colors, alpha);
	EXPECT_TRUE(node.IsActive());
	// The same pair must give an equal picture again after the node was hidden.
	EXPECT_EQ(body->image.GetPicture(), joined);
	body->ClearMaterial();
	EXPECT_FALSE(node.IsActive());
	body->SetSprites(colors, {});
	EXPECT_EQ(body->image.GetPicture().Size(), colors.Size());
}
