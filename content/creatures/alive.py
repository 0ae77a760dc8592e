"""Gives life to a drawing: its groups become layers that hang on joints, and these move. The result is a Lottie file.

A movement begins slowly, goes a little past its goal and settles, and what hangs loose follows late. Then the creature
rests: frames in which nothing changes are marked as "still", and the game draws nothing. Whoever moves all the time is
looked at only once.
"""
import base64
import io
import json
import math
import subprocess
import sys
import xml.etree.ElementTree as ElementTree
from pathlib import Path
from PIL import Image

HERE = Path(__file__).resolve().parent
sys.path += [str(HERE.parents[1] / "cmake"), str(HERE.parent), str(HERE.parent / "covers"), str(HERE.parent / "events")]
import draw
import stage  # Finds the modules of places.

RATE = 20
MARGIN = 100
SVG = "{http://www.w3.org/2000/svg}"
ElementTree.register_namespace("", SVG[1:-1])
ElementTree.register_namespace("xlink", "http://www.w3.org/1999/xlink")
DEFINING = {SVG + tag for tag in ("defs", "clipPath", "linearGradient", "radialGradient", "filter", "mask")}
# What a joint can do, where it rests, and the smallest step that one sees.
CHANNELS = dict(x=(0, .5), y=(0, .5), turn=(0, .25), wide=(1, .002), tall=(1, .002), seen=(1, .02))


def soft(t):
	return t * t * t * (t * (6 * t - 15) + 10)


def settle(t):
	"""A little too far, and back."""
	return 1 - math.exp(-6 * t) * (math.cos(7 * t) + 6 / 7 * math.sin(7 * t)) if t < 1 else 1


def fall(t):
	return t * t


def rise(t):
	return t * (2 - t)


def render(svg, zoom):
	png = subprocess.run(["rsvg-convert", "--unlimited", f"--zoom={zoom}"],
		input=svg if isinstance(svg, bytes) else svg.encode(), capture_output=True, check=True).stdout
	return Image.open(io.BytesIO(png)).convert("RGBA")


def fixed(*value):
	return dict(a=0, k=value if len(value) > 1 else value[0])


def path(corners):
	"""An outline of Bezier points as SVG."""
	d, before = f"M{corners[0][0]} {corners[0][1]}", corners[0]
	for point in (*corners[1:], corners[0]):
		d += (f"C{before[0] + before[4]} {before[1] + before[5]} {point[0] + point[2]} {point[1] + point[3]} "
			f"{point[0]} {point[1]}")
		before = point
	return d


def drawing(name):
	"""One that ships with the program as a picture too."""
	return (HERE.parents[1] / f"resources/pictures/{name}.svg").read_text()


class Drawing:
	"""An SVG whose groups have ids."""

	def __init__(self, svg):
		self.root = ElementTree.fromstring(svg)
		self.left, self.top, self.width, self.height = (round(float(n)) for n in self.root.get("viewBox").split())
		# What is referred to may stand anywhere.
		self.defs = [e for e in self.root.iter() if e.tag in DEFINING]

	def only(self, name, others):
		"""One group of the drawing, without those within it that are layers of their own."""
		def kept(element, inside):
			if element.tag in DEFINING:
				return None
			inside = inside or element.get("id") == name
			if inside and element.get("id") in others:
				return None
			result = ElementTree.Element(element.tag, element.attrib)
			result.extend(child for child in (kept(child, inside) for child in element) if child is not None)
			result.text = element.text
			if inside:
				result.attrib.pop("display", None)
			return result if inside or len(result) else None
		root = kept(self.root, False)
		if root is None:
			raise KeyError(f"the drawing has no group {name}")
		defs = ElementTree.Element(SVG + "defs")
		defs.extend(self.defs)
		root.insert(0, defs)
		# What turns may come from beyond the edge.
		width, height = self.width + 2 * MARGIN, self.height + 2 * MARGIN
		root.attrib |= dict(viewBox=f"{self.left - MARGIN} {self.top - MARGIN} {width} {height}", width=str(width),
			height=str(height))
		return ElementTree.tostring(root)


class Creature:
	def __init__(self, drawing, sharpness=1.):
		"""An SVG, or the name of one in this folder. `sharpness`: pixels for each of its units."""
		self.drawing = Drawing(drawing if drawing.startswith("<") else (HERE / f"{drawing}.svg").read_text())
		self.sharpness = sharpness
		self.joints, self.layers, self.animations, self.pictures = {}, [], [], {}

	def joint(self, name, x, y, on=None):
		"""Turns and grows around its place."""
		self.joints[name] = dict(place=(x - self.drawing.left, y - self.drawing.top), on=on)

	def layer(self, name, on=None, hidden=False, within=None):
		"""Puts a group of the drawing above the layers so far. `within`: [(x, y, in x, in y, out x, out y)], the
		outline that cuts it; the outline stays with what the joint hangs on."""
		if within:
			within = [(x - self.drawing.left, y - self.drawing.top, *bends) for x, y, *bends in within]
		self.layers.append(dict(name=name, on=on, hidden=hidden, within=within))

	def animation(self, name, seconds, pace=1):
		"""`pace`: for how many frames each drawing stays; 2 for those who sleep."""
		self.animations.append(Animation(self, name, seconds, pace))
		return self.animations[-1]

	def _picture(self, name):
		"""What a layer shows, packed, and where: x, y, width, height."""
		if name not in self.pictures:
			picture = render(self.drawing.only(name, {layer["name"] for layer in self.layers} - {name}), self.sharpness)
			left, top, right, bottom = picture.getbbox()
			file = io.BytesIO()
			draw.save(picture.crop((left, top, right, bottom)), file)
			data = "data:image/png;base64," + base64.b64encode(file.getvalue()).decode()
			self.pictures[name] = (data, left / self.sharpness - MARGIN, top / self.sharpness - MARGIN, right - left,
				bottom - top)
		return self.pictures[name]

	def _named(self, animation):
		return next(a for a in self.animations if animation in (a.name, None))

	def still(self, animation):
		"""How an animation begins."""
		return self._seen(self._named(animation).frames()[0], self.drawing.width)

	def strip(self, animation=None, width=240):
		"""The frames of an animation in which something moves."""
		frames = self._named(animation).frames()
		return [self._seen(frame, width) for before, frame in zip([None, *frames], frames) if frame != before]

	def _seen(self, state, width):
		"""The whole creature as a picture."""
		def hung(content, joint):
			(x, y), moved = self.joints[joint]["place"], state[joint]
			return (f'<g transform="translate({x + moved["x"]} {y + moved["y"]}) rotate({moved["turn"]}) '
				f'scale({moved["wide"]} {moved["tall"]}) translate({-x} {-y})">{content}</g>')
		svg = ""
		for layer in self.layers:
			if not state[layer["name"]]["seen"]:
				continue
			data, x, y, w, h = self._picture(layer["name"])
			content = (f'<image x="{x}" y="{y}" width="{w / self.sharpness}" height="{h / self.sharpness}" '
				f'href="{data}"/>')
			joint = layer["on"]
			if layer["within"]:
				content, joint = f'<g clip-path="url(#within)">{hung(content, joint)}</g>', self.joints[joint]["on"]
				svg += f'<clipPath id="within"><path d="{path(layer["within"])}"/></clipPath>'
			while joint:
				content, joint = hung(content, joint), self.joints[joint]["on"]
			svg += content
		return render(
			f'<svg xmlns="{SVG[1:-1]}" width="{self.drawing.width}" height="{self.drawing.height}">{svg}</svg>',
			width / self.drawing.width)

	def lottie(self):
		"""The file. rlottie, which plays it, turns a layer by "rz" and knows no "r"."""
		states, animations, stills = [], [], []
		for animation in self.animations:
			frames, first = animation.frames(), 0
			animations.append(dict(tm=len(states), cm=animation.name, dr=len(frames)))
			for i in range(1, len(frames) + 1):
				if i == len(frames) or frames[i] != frames[first]:
					if i - first > 1:
						stills.append(dict(tm=len(states) + first, cm="still", dr=i - first))
					first = i
			states += frames

		def values(name, *channels, scale=1, base=(0, 0), rest=()):
			"""What changes, when it does; nothing needs to be calculated in between."""
			column = [
				[round(state[name][channel] * scale + start, 2) for channel, start in zip(channels, base)] + [*rest]
				for state in states]
			keys = [dict(t=t, s=value, h=1) for t, value in enumerate(column) if t == 0 or value != column[t - 1]]
			return dict(a=1, k=keys) if len(keys) > 1 else fixed(*column[0])

		times, numbers = dict(ip=0, op=len(states), st=0), {name: i + 1 for i, name in enumerate(self.joints)}
		parent = lambda joint: dict(parent=numbers[joint]) if joint else {}
		size = dict(w=self.drawing.width, h=self.drawing.height)

		def joint(name):
			place = self.joints[name]["place"]
			return dict(ty=3, ind=numbers[name], **times,
				ks=dict(o=fixed(0), a=fixed(*place, 0), rz=values(name, "turn"),
					p=values(name, "x", "y", base=place, rest=(0,)),
					s=values(name, "wide", "tall", scale=100, rest=(100,))))

		assets, layers = [], []
		for i, layer in enumerate(reversed(self.layers)):
			name, on = layer["name"], layer["on"]
			data, x, y, w, h = self._picture(name)
			assets.append(dict(id=name, w=w, h=h, u="", p=data, e=1))
			at = lambda x, y, scale: dict(a=fixed(0, 0, 0), rz=fixed(0), p=fixed(x, y, 0), s=fixed(scale, scale, 100))
			drawn = (dict(ty=2, ind=100 + i, refId=name, **times,
					ks=dict(o=values(name, "seen", scale=100)) | at(x, y, 100 / self.sharpness))
				| parent(on))
			if layer["within"]:
				assets.append(dict(id=f"{name} within", layers=[drawn, joint(on)]))
				corners = dict(c=True, v=[p[:2] for p in layer["within"]], i=[p[2:4] for p in layer["within"]],
					o=[p[4:] for p in layer["within"]])
				drawn = (dict(ty=0, ind=100 + i, refId=f"{name} within", **size, **times,
						ks=dict(o=fixed(100)) | at(0, 0, 100), hasMask=True,
						masksProperties=[dict(mode="a", inv=False, o=fixed(100), pt=fixed(corners))])
					| parent(self.joints[on]["on"]))
			layers.append(drawn)
		layers += [joint(name) | parent(self.joints[name]["on"]) for name in self.joints]
		return json.dumps(
			dict(v="5.5.7", fr=RATE, ip=0, op=len(states), **size, assets=assets, layers=layers,
				markers=animations + stills),
			separators=(",", ":"))


class Animation:
	"""Begins and ends at rest, so that it may go on for ever or pass into any other. Times are in seconds."""

	def __init__(self, creature, name, seconds, pace):
		self.creature, self.name, self.seconds, self.pace = creature, name, seconds, pace
		self.moves, self.rests, self.followers = {}, {}, []

	def rest(self, what, **values):
		"""How it stands from the beginning."""
		for channel, value in values.items():
			self.rests[what, channel] = value

	def to(self, at, length, what, ease=soft, **goals):
		"""Brings a joint somewhere, where it stays."""
		for channel, goal in goals.items():
			self.moves.setdefault((what, channel), []).append((at, length, goal, ease))

	def value(self, what, channel, time):
		hidden = any(layer["name"] == what and layer["hidden"] for layer in self.creature.layers)
		value = self.rests.get((what, channel), 0 if hidden and channel == "seen" else CHANNELS[channel][0])
		for at, length, goal, ease in sorted(self.moves.get((what, channel), ()), key=lambda move: move[0]):
			if time >= at:
				value += (goal - value) * (ease(min(1, (time - at) / length)) if length else 1)
		return value

	def swap(self, at, length, one, other):
		"""Shows one layer in place of another for a while."""
		for what, during in ((one, 0), (other, 1)):
			before = self.value(what, "seen", at)
			self.to(at, 0, what, seen=during)
			self.to(at + length, 0, what, seen=before)

	def blink(self, *times, eyes="eyes", shut="shut", length=.15):
		for at in times:
			self.swap(at, length, eyes, shut)

	def breathe(self, at, what, length=2.6, deep=.012):
		"""In, and more slowly out."""
		self.to(at, length * .4, what, tall=1 + deep, wide=1 + deep * .4)
		self.to(at + length * .46, length * .54, what, tall=1, wide=1)

	def look(self, at, until, what, length=.45, ease=settle, **where):
		"""Turns somewhere, stays for a while, and comes back."""
		self.to(at, length, what, ease, **where)
		self.to(until, length, what, ease,
			**{channel: self.rests.get((what, channel), CHANNELS[channel][0]) for channel in where})

	def hop(self, at, what, height, length=.42):
		"""Crouches, flies, lands with its weight, and comes to rest."""
		squash = min(.07, height / 260)
		self.to(at, .14, what, tall=1 - squash, wide=1 + squash * .6)
		self.to(at + .14, .1, what, rise, tall=1 + squash * .7, wide=1 - squash * .4)
		self.to(at + .16, length / 2, what, rise, y=-height)
		self.to(at + .16 + length / 2, length / 2, what, fall, y=0)
		self.to(at + .16 + length, .08, what, tall=1 - squash * .9, wide=1 + squash * .5)
		self.to(at + .26 + length, .5, what, settle, tall=1, wide=1)

	def follow(self, what, leader, channel="turn", by="turn", weight=1., beat=1.5, damping=.32):
		"""Something that hangs loose on what moves: it lags behind, swings past, and comes to rest."""
		self.followers.append((what, channel, leader, by, weight, (2 * math.pi * beat) ** 2,
			4 * math.pi * beat * damping))

	def _swings(self):
		steps, result = 12, {}
		h = 1 / RATE / steps
		for what, channel, leader, by, weight, stiffness, friction in self.followers:
			count = round(self.seconds * RATE) * steps
			path = [self.value(leader, by, i * h) for i in range(count + 1)]
			at = speed = 0
			swing = [0.]
			for i in range(1, count):
				pull = (path[i + 1] - 2 * path[i] + path[i - 1]) / h / h
				speed += (-stiffness * at - friction * speed - weight * pull) * h
				at += speed * h
				if i % steps == 0:
					swing.append(at)
			before = result.get((what, channel))
			result[what, channel] = [a + b for a, b in zip(before, swing)] if before else swing
		return result

	def frames(self):
		"""What each joint and layer does in each frame, in steps that one can see."""
		movers = [*self.creature.joints, *(layer["name"] for layer in self.creature.layers)]
		swings = self._swings()
		result = []
		for i in range(round(self.seconds * RATE)):
			i -= i % self.pace
			state = {}
			for what in movers:
				state[what] = {}
				for channel, (_, step) in CHANNELS.items():
					# The last of a swing is not worth a picture.
					swing = round(swings[what, channel][i] / step / 2) * 2 if (what, channel) in swings else 0
					state[what][channel] = (round(self.value(what, channel, i / RATE) / step) + swing) * step
			result.append(state)
		return result
