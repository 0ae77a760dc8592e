"""What covers are composed of: people, places at their hour, things, light and air, on a picture of 1080 x 1920.

Each function gives SVG. What matters lies between the heights 340 and 1180: covers are cut above it, and the title
stands below. Banners are wider than phones, so the scenery goes on at both sides.
"""
import base64
import io
import sys
from pathlib import Path
from PIL import Image, ImageFilter

CONTENT = Path(__file__).resolve().parent.parent
sys.path += [str(CONTENT), str(CONTENT / "people"), str(CONTENT / "places")]
import figure
import hours
from studio import Studio
from view import name

WIDTH, HEIGHT, SIDE = 1080, 1920, 210
# Where a head is in the space in which people are drawn.
HEAD = 402, 250


class Stage:
	"""Draws people once, in the studio's cache, and takes places from where the build has drawn them."""

	def __init__(self, cache, places, is_banner=False):
		self.studio, self.places, self.is_banner = Studio(cache), Path(places), is_banner

	def farther(self, content, size, y=600):
		"""People, who stand farther away in a banner, because there is little room for a face between its tabs and its
		title. What is at the height `y` stays there."""
		return placed(content, WIDTH / 2 * (1 - size), y * (1 - size), size) if self.is_banner else content

	def person(self, p, mood, x, y, size=1., turn=0, flip=False, low=HEIGHT, content=None):
		"""Somebody whose head is at (x, y) and who is seen down to the height `low`. Size 1 makes a head of about 330
		units. People look to the right, flipped ones to the left."""
		p = p | dict(height=1)
		window = -172, -60, 1144, min(2340, round(HEAD[1] + 60 + (low - y) / size + 20))
		file, (left, top, width, height) = self.studio.draw(p, content or figure.whole(p, mood), window, size)
		picture = (f'<image x="{left:.1f}" y="{top:.1f}" width="{width:.1f}" height="{height:.1f}" '
			f'xlink:href="{_data(file.read_bytes(), "png")}"/>')
		return (f'<g transform="translate({x} {y}) rotate({turn}) scale({-size if flip else size} {size}) '
			f'translate({-HEAD[0]} {-HEAD[1]})">{picture}</g>\n')

	def place(self, place, view, tones=None, far=.6, left=0, top=0, height=1920, blur=0.):
		"""A part of a place behind everything, in the tones of the book: from shadow to light."""
		picture = Image.open(self.places / place / f"{view}.png").convert("RGB")
		scale, wide = height / HEIGHT, WIDTH + 2 * SIDE
		picture = picture.crop((round(left - SIDE * scale), top, round(left + (WIDTH + SIDE) * scale), top + height))
		picture = picture.resize((wide, HEIGHT), Image.Resampling.LANCZOS)
		if tones:
			picture = hours.toned(picture, tones, far)
		if blur:
			picture = picture.filter(ImageFilter.GaussianBlur(blur))
		packed = io.BytesIO()
		picture.save(packed, "JPEG", quality=93)
		return (f'<image x="{-SIDE}" width="{wide}" height="{HEIGHT}" '
			f'xlink:href="{_data(packed.getvalue(), "jpeg")}"/>\n')


def _data(packed, kind):
	return f"data:image/{kind};base64," + base64.b64encode(packed).decode()


def shaded(content, colour, amount=1., light=None):
	"""Something in the colour of the light around it; `light` colours its edge against what shines behind it."""
	n = name()
	rim = ((f'<feMorphology in="SourceAlpha" operator="erode" radius="2.2"/>'
			f'<feGaussianBlur stdDeviation="2.6" result="core"/><feFlood flood-color="{light}"/>'
			'<feComposite in2="SourceAlpha" operator="in"/><feComposite in2="core" operator="out" result="edge"/>')
		if light else "")
	return (f'<filter id="{n}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">'
		f'<feFlood flood-color="{colour}" flood-opacity="{amount}"/>'
		f'<feComposite in2="SourceAlpha" operator="in" result="tone"/>'
		f'<feBlend in="tone" in2="SourceGraphic" mode="multiply" result="lit"/>{rim}'
		f'<feMerge><feMergeNode in="lit"/>'
		f'{"<feMergeNode in=" + chr(34) + "edge" + chr(34) + "/>" if light else ""}</feMerge></filter>'
		f'<g filter="url(#{n})">{content}</g>\n')


def backlit(content, colour, reach=22, strength=.9):
	"""With light from behind that shines past its outline."""
	n = name()
	return (f'<filter id="{n}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">'
		f'<feGaussianBlur in="SourceAlpha" stdDeviation="{reach}"/><feComponentTransfer result="far">'
		f'<feFuncA type="linear" slope="{strength}"/></feComponentTransfer>'
		f'<feFlood flood-color="{colour}"/><feComposite in2="far" operator="in"/><feMerge><feMergeNode/>'
		f'<feMergeNode in="SourceGraphic"/></feMerge></filter><g filter="url(#{n})">{content}</g>\n')


def faded(content, start, end):
	"""Something that is gone at the height `end`."""
	n = name()
	return (f'<linearGradient id="{n}g" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="{start}" y2="{end}">'
		f'<stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient>'
		f'<mask id="{n}" maskUnits="userSpaceOnUse" x="-280" y="-60" width="1640" height="2040">'
		f'<rect x="-280" y="-60" width="1640" height="2040" fill="url(#{n}g)"/></mask>'
		f'<g mask="url(#{n})">{content}</g>\n')


def ground(*stops):
	"""The whole picture as a gradient from the top down: (offset, colour)."""
	n = name()
	return (f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="{HEIGHT}">'
		+ "".join(f'<stop offset="{o}" stop-color="{c}"/>' for o, c in stops)
		+ f'</linearGradient><rect x="-280" y="-60" width="1640" height="2040" fill="url(#{n})"/>\n')


def toned(content, tones, amount=1.):
	"""Something in three colours only, from shadow to light, as in an old photograph."""
	n, level = name(), lambda i: " ".join(f"{int(tone[i:i + 2], 16) / 255:.3f}" for tone in tones)
	curves = "".join(f'<feFunc{c} type="table" tableValues="{level(i)}"/>' for c, i in (("R", 1), ("G", 3), ("B", 5)))
	return (f'<filter id="{n}" x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB">'
		f'<feColorMatrix type="matrix" values="{".3 .59 .11 0 0 " * 3}0 0 0 1 0"/>'
		f'<feComponentTransfer>{curves}</feComponentTransfer>'
		f'<feComposite in2="SourceGraphic" operator="arithmetic" k2="{amount}" k3="{1 - amount:.2f}"/></filter>'
		f'<g filter="url(#{n})">{content}</g>\n')


def placed(content, x, y, size=1., turn=0, flip=False):
	return f'<g transform="translate({x} {y}) rotate({turn}) scale({-size if flip else size} {size})">{content}</g>\n'


def drawing(stage, file, first, *how):
	"""A picture that ships with the program, from its first screen. Its people begin with the group `first`."""
	text = (CONTENT.parent / f"resources/pictures/splash/{file}.svg").read_text()
	start, people, end = text.index("<svg"), text.index(f'<g id="{first}"'), text.rindex("</svg>")
	return (text[start:people].replace("<svg ", '<svg overflow="visible" ', 1)
		+ stage.farther(text[people:end], *how)
		+ text[end:])
