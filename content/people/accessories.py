"""Masks, necklaces and bags."""
from face import turned
from pen import *
from figure import on_head

# The edge of a half mask, seen from the front; the eyes look out of it.
HALF = "0,-20 26,-38 70,-62 118,-58 150,-24 148,10 128,44 90,58 52,54 26,40 12,62 0,70"
EYE = "32,20! 46,-4 66,-20 88,-22 112,-12 130,8! 112,32 86,38 58,36"


def both(text, dx=0, dy=0):
	"""The outline of the left half from a right half: the way back."""
	p = points(text)
	right = " ".join(f"{x + dx},{y + dy}{'!' if c else ''}" for x, y, c in p)
	return right + " " + " ".join(f"{-x - dx},{y + dy}{'!' if c else ''}" for x, y, c in reversed(p[1:-1]))


def mask(edge, fill, dark, light, details="", eye=EYE):
	warp = turned(178, .0029, dy=6)
	outline = both(edge)
	holes = "".join(shape(eye, turned(178, .0029, side, dy=6)) for side in (-1, 1))
	body = f'<path d="{shape(outline, warp)}{holes}" fill="{fill}" fill-rule="evenodd"/>'
	clip = f'<clipPath id="mask"><path d="{shape(outline, warp)}{holes}" clip-rule="evenodd"/></clipPath>'
	shadow = group(body, transform="translate(-3 9)", opacity=".45", filter="url(#soft3)")
	rims = "".join(stroke(shape(eye, turned(178, .0029, side, dy=6)), light, 3.2) for side in (-1, 1))
	ribbon = path(brush("-136,-6 -160,-14 -190,-26", 14, 15, 16), dark) + path(brush("-136,-9 -160,-17 -190,-29", 2, 4, 2), light, opacity=.7)
	inner = path(brush(HALF_SHADE, 10, 34, 30, 10, warp=warp), dark, opacity=.6, filter="url(#soft6)")
	return ribbon + shadow + clip + body + group(inner + details, clip_path="url(#mask)") + rims + stroke(shape(outline, warp), light, 2.4)


HALF_SHADE = "-150,10 -100,56 -50,56 0,70 60,60 110,54 146,10"


def black(p):
	"""The mask of a gentleman who wants to be nobody."""
	return mask(HALF, "#1d1330", "#0b0616", "#6d5a9c", path(brush("-120,-50 -60,-52 -20,-34", 3, 14, 3, warp=turned(178, .0029, dy=6)), "#5b4a86", opacity=.7, filter="url(#soft4)"))


def swan(p):
	return on_head(p, mask(HALF, "#fbf4ff", "#b8a2d8", "#e0b56a"))


def fox(p):
	return on_head(p, mask(HALF, "#d9662c", "#8a2f1c", "#f9e3ad"))


def moth(p):
	return on_head(p, mask(HALF, "#5a3f92", "#2a1a54", "#d9b4ff"))
