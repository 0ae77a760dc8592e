"""Somebody who breathes, blinks and holds the head as he feels: his pictures as layers of a Lottie file.

Each expression is an animation of its own that begins and ends alike, so it may go on for ever. rlottie, which plays
them, turns a layer by "rz" and knows no "r".
"""
import base64
import json
import body
import face
import figure

RATE, SECONDS = 10, 4
LENGTH = RATE * SECONDS
BLINK = LENGTH * 7 // 10, 1  # When, and for how many frames.
# How the head turns on the neck while he breathes, in degrees. He looks to the right, so more is down.
NODS = dict(neutral=(-.4, .5), happy=(-1, .8), sad=(1, 1.7), angry=(.4, .9), surprised=(-1.2, -.7), shy=(1, 2))
NECK, GROUND = (402, 372), (400, 1100)
HEAD, TRUNK = 1, 2


def still(value):
	return {"a": 0, "k": value}


def swinging(ways):
	"""From one value to the other and back, once in each animation."""
	keys = []
	for i, (start, middle) in enumerate(ways):
		for at, value, to in ((0, start, middle), (LENGTH // 2, middle, start), (LENGTH - 1, start, start)):
			keys.append({"t": i * LENGTH + at, "s": value, "e": to, "i": {"x": [.5], "y": [1]},
				"o": {"x": [.5], "y": [0]}})
	return {"a": 1, "k": keys}


class Layers:
	def __init__(self, studio, person):
		self.studio, self.person = studio, person
		self.pictures, self.layers = {}, []
		self.end = LENGTH * len(face.EXPRESSIONS)

	def add(self, name, content, parent, times=None, window=figure.PORTRAIT, cut=True):
		"""A picture below those that are there; the whole time, or from one frame to another."""
		file, (x, y, width, height) = self.studio.draw(self.person, content, window, cut=cut)
		packed = "data:image/png;base64," + base64.b64encode(file.read_bytes()).decode()
		self.pictures[name] = {"id": name, "w": round(width), "h": round(height), "u": "", "p": packed, "e": 1}
		for start, end in times or ((0, self.end),):
			self.layers.append({"ty": 2, "ind": len(self.layers) + 10, "parent": parent, "refId": name, "ip": start,
				"op": end, "st": 0,
				"ks": {"o": still(100), "rz": still(0), "p": still([x, y, 0]), "a": still([0, 0, 0]),
					"s": still([100, 100, 100])}})

	def add_joint(self, number, place, **moves):
		"""What other layers hang on."""
		self.layers.append({"ty": 3, "ind": number, "ip": 0, "op": self.end, "st": 0,
			"ks": {"o": still(0), "rz": still(0), "p": still([*place, 0]), "a": still([*place, 0]),
					"s": still([100, 100, 100])}
				| moves})


def portrait(studio, p):
	"""The file, as text."""
	layers = Layers(studio, p)
	if "overlay" in p:
		layers.add("overlay", figure.overlay(p), HEAD)
	layers.add("hair", figure.hair(p), HEAD)
	starts = [i * LENGTH for i in range(len(face.EXPRESSIONS))]
	shut, length = BLINK
	layers.add("blink", figure.on_head(p, face.shut(p)), HEAD,
		[(start + shut, start + shut + length) for start in starts], body.head_window(p))
	for start, mood in zip(starts, face.EXPRESSIONS):
		layers.add(mood, figure.face_of(p, mood), HEAD, [(start, start + LENGTH)], body.head_window(p), cut=False)
	layers.add("trunk", figure.dressed(p), TRUNK)
	layers.add("back", figure.behind(p), HEAD)

	count = len(face.EXPRESSIONS)
	nods = [NODS.get(mood, NODS["neutral"]) for mood in face.EXPRESSIONS]
	x, y = body.standing(p, *NECK)
	layers.add_joint(HEAD, (x, y), rz=swinging([([a], [b]) for a, b in nods]),
		p=swinging([([x, y, 0], [x, y - 3, 0])] * count))
	layers.add_joint(TRUNK, GROUND, s=swinging([([100, 100, 100], [100, 100.42, 100])] * count))
	_, _, width, height = figure.PORTRAIT
	markers = [{"tm": i * LENGTH, "cm": mood, "dr": LENGTH} for i, mood in enumerate(face.EXPRESSIONS)]
	return json.dumps({"v": "5.5.7", "fr": RATE, "ip": 0, "op": layers.end, "w": width, "h": height,
		"assets": list(layers.pictures.values()), "layers": layers.layers, "markers": markers})
