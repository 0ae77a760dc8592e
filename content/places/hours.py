"""The hours and weathers of the books: one place looks different in each of them.

An hour is three colours that the place's own ones lean towards, from shadow to light, and how far they do. Weather may fall on top.
"""
import random
from PIL import Image, ImageOps
from view import render

HOURS = {
	"evening": None,
	"sea_night": (("#0c1242", "#3a5cb8", "#ffe8c4"), .4, ""),
	"neon_rain": (("#10204c", "#3f8098", "#ffe6b4"), .5, ""),
	"gaslight": (("#0c2038", "#3f7c8c", "#fff2bc"), .5, ""),
	"school_morning": (("#4a2c44", "#c98672", "#fff4d4"), .6, ""),
	"autumn": (("#33222e", "#a87456", "#f8e2ac"), .62, "leaves"),
	"first_light": (("#31408c", "#e89ab0", "#fff6d8"), .4, ""),
	"winter_palace": (("#101c4c", "#5c7cc4", "#fffaf0"), .55, ""),
	"palace_snow": (("#101c4c", "#5c7cc4", "#fffaf0"), .55, "snow"),
	"fairy_tale": (("#123050", "#4fa098", "#fff2b0"), .52, ""),
	"rose_and_mint": (("#6a3468", "#f08c98", "#fffad0"), .42, ""),
	"boat_train": (("#1e3054", "#7496b8", "#fffaec"), .62, ""),
	"grand_hotel": (("#4c1426", "#dc6448", "#fff6de"), .58, ""),
	"siege": (("#0a1440", "#4470c0", "#fcfeff"), .62, "snow"),
	"old_photograph": (("#28342c", "#8ea080", "#fbf0d4"), .62, ""),
	"mourning": (("#0c0c18", "#62627c", "#f6f6fc"), .78, ""),
	"blue_hour": (("#121c50", "#5c68b8", "#ffdcb4"), .5, ""),
}


def falling(kind, width, height):
	r, s = random.Random(7), ""
	for _ in range({"snow": width // 5, "leaves": width // 70}[kind]):
		x, y, k = r.uniform(0, width), r.uniform(-20, height), r.random() ** 3
		if kind == "snow":
			s += f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{1.6 + 7 * k:.1f}" fill="#ffffff" opacity="{.85 - .45 * k:.2f}"/>'
		else:
			s += f'<path d="M0 0q10 -16 26 -12q4 16 -12 22q-8 2 -14 -10zM0 0l-8 6" fill="{r.choice(("#e0883c", "#c85a38", "#f0b458"))}" stroke="#7a3c30" stroke-width="1.5" transform="translate({x:.0f} {y:.0f}) rotate({r.uniform(0, 360):.0f}) scale({.8 + 1.2 * k:.2f})"/>'
	return render(width, height, s)


def toned(picture, tones, far):
	"""A picture that leans towards three colours, from shadow to light."""
	shadow, middle, light = tones
	return Image.blend(picture, ImageOps.colorize(picture.convert("L"), shadow, light, middle), far)


def at(hour, picture):
	"""A picture of a place as it looks at an hour."""
	picture = picture.convert("RGB")
	if not HOURS[hour]:
		return picture
	tones, far, weather = HOURS[hour]
	picture = toned(picture, tones, far)
	if weather:
		fallen = falling(weather, *picture.size)
		picture.paste(fallen, mask=fallen)
	return picture
