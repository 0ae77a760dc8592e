"""Salt & Starlight: a star in the hand of the keeper, as the game begins with them."""
from stage import drawing

BANNER = 245


def draw(stage):
	return drawing(stage, "starlight", "starman", .48, 700)
