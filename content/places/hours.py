"""The hours of the books: one place looks different in each of them.

An hour is three colours that the place's own ones lean towards, from shadow to light, and how far they do.
"""
from PIL import Image, ImageOps

HOURS = {
	"evening": None, # As the first places were drawn.
	"its_own": None, # For a place that only one book has.
	"moonlight": (("#02041a", "#16246a", "#7f98e0"), .9),
	"sea_night": (("#0c1242", "#3a5cb8", "#ffe8c4"), .4),
	"gaslight": (("#0c2038", "#3f7c8c", "#fff2bc"), .5),
	"first_light": (("#31408c", "#e89ab0", "#fff6d8"), .4),
	"blue_hour": (("#121c50", "#5c68b8", "#ffdcb4"), .5),
}


def toned(picture, tones, far):
	"""A picture that leans towards three colours, from shadow to light."""
	shadow, middle, light = tones
	return Image.blend(picture, ImageOps.colorize(picture.convert("L"), shadow, light, middle), far)


def at(hour, picture):
	"""A picture of a place as it looks at an hour."""
	picture = picture.convert("RGB")
	if not HOURS[hour]:
		return picture
	return toned(picture, *HOURS[hour])
