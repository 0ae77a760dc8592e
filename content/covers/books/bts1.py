"""Word for Word: a couple beams at each other, and between them sits the only one who understands."""
import face
import figure
from cast import PEOPLE
from looks import heroine
from pen import brush, path, shape, stroke
from stage import ground, shaded
from things import candle

BANNER = 322


def bubble(x, tail, colour, ink, wave):
	"""Somebody speaks, at length, in a language of his own."""
	y, w, h, r = 345, 470, 250, 80
	s = path(
		f"M{x + r} {y}H{x + w - r}Q{x + w} {y} {x + w} {y + r}V{y + h - r}Q{x + w} {y + h} {x + w - r} {y + h}"
			f"H{tail + 45}L{tail} {y + h + 70}L{tail - 35} {y + h}H{x + r}Q{x} {y + h} {x} {y + h - r}V{y + r}"
			f"Q{x} {y} {x + r} {y}z",
		colour)
	for i, length in enumerate((16, 18, 10)):
		s += stroke(f"M{x + 62} {y + 70 + i * 56}" + wave * length, ink, 11, stroke_linejoin="round")
	return s


def bearing_it(p):
	"""Somebody who shuts her eyes."""
	c, mood = p["colours"], face.EXPRESSIONS["neutral"]
	features = face.face(p) + face.brow(p, mood, -1) + face.brow(p, mood, 1) + face.mouth(p, mood)
	for side in (-1, 1):
		around = face.turned(170, .0029, side, dy=p["eye_y"], grow=p["eye_size"], about=(78, 14))
		features += path(shape("34,20! 50,-6 78,-18 108,-10 130,14! 104,30 62,32", around), c["lid"], opacity=.5)
		features += path(brush("33,17 54,29 82,32 110,25 134,8", 1, 7, 8, 7, 1, warp=around, count=14), c["lash"])
		features += "".join(
			path(brush(f"{x},{y} {x + 6},{y + 9} {x + 14},{y + 13}", 4, 3, .4, warp=around, count=5), c["lash"])
			for x, y in ((92, 30), (108, 25), (122, 17)))
	return figure.behind(p) + figure.dressed(p) + figure.on_head(p, features) + figure.hair(p)


def draw(stage):
	s = ground((0, "#f0604a"), (.55, "#dc3c36"), (1, "#7a1024"))
	table = (bubble(45, 200, "#fff0dc", "#dc3c36", "q5 -22 10 0t10 0")
		+ bubble(565, 880, "#8a1830", "#ffc4a0", "l5 -17l5 17h10"))
	judith = heroine("bts")
	table += shaded(stage.person(judith, "", 535, 770, .8, low=1270, content=bearing_it(judith)), "#ffe0d0", .3)
	table += (stage.person(PEOPLE["bts"]["Milo"], "happy", 196, 870, .96, low=1270)
		+ stage.person(PEOPLE["bts"]["Amara"], "happy", 884, 870, .96, flip=True, low=1270))
	table += (path("M-960 1339Q540 1116 2040 1339V2400H-960z", "#a81c30")
		+ path("M-960 1339Q540 1116 2040 1339V1361Q540 1138 -960 1361z", "#ffd8b8"))
	return s + stage.farther(table + candle(540, 1250, 170), .52, 920)
