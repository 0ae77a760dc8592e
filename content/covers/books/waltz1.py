"""A Waltz for Thieves: two masks before one moon, as the game begins with them."""
from stage import drawing

BANNER = 215


def draw(stage):
	return drawing(stage, "waltz", "man", .7, 600)
