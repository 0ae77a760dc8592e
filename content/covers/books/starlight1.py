"""Salt & Starlight: a star in the hand of the keeper, as the game begins with them."""
from stage import drawing

BANNER = 480


def draw(stage):
	return drawing("starlight")
