"""The stage: a camera that puts points of a place (metres: right, up, away) on the picture; planes to draw on; light
and air.

Whatever is drawn goes through View.spot, so all of a picture's lines share its vanishing points. Verticals stay
upright.
"""
import io
import math
import random
import subprocess
from PIL import Image
from pen import mix, path, group, shape, brush

_names = [0]


def name():
	_names[0] += 1
	return f"n{_names[0]}"


def name_anew():
	"""Before a drawing that is recognised by its text."""
	_names[0] = 0


class View:
	def __init__(self, width, height, x, horizon, focal, eye=1.55, turn=0., air="#7a4aa8", clear=40., lamps=(), dim=1.):
		"""x: where the lines that lead away meet; turn: degrees the camera is turned, for two vanishing points.
		air: the colour of far things, clear: metres until they have two thirds of it; lamps: (point, colour, reach,
		power); dim: what is left of a colour where no lamp reaches."""
		self.width, self.height, self.x, self.horizon, self.focal, self.eye = width, height, x, horizon, focal, eye
		self.cos, self.sin = math.cos(math.radians(turn)), math.sin(math.radians(turn))
		self.air, self.clear, self.lamps, self.dim, self.flip = air, clear, lamps, dim, 1

	def _seen(self, p):
		return p[0] * self.cos - p[2] * self.sin, p[1] * self.flip - self.eye, p[0] * self.sin + p[2] * self.cos

	def _put(self, p):
		return self.x + self.focal * p[0] / p[2], self.horizon - self.focal * p[1] / p[2]

	def spot(self, p):
		return self._put(self._seen(p))

	def size(self, p):
		"""Pixels of a metre there."""
		return self.focal / self._seen(p)[2]

	def outline(self, points, close=True):
		"""A path; what lies behind the eye is cut off."""
		near, seen, kept = .3, [self._seen(p) for p in points], []
		for i, q in enumerate(seen):
			p = seen[i - 1]
			if (p[2] < near) != (q[2] < near) and (close or i):
				t = (near - p[2]) / (q[2] - p[2])
				kept.append([a + (b - a) * t for a, b in zip(p, q)])
			if q[2] >= near:
				kept.append(q)
		return ("M" + "L".join("%.1f %.1f" % self._put(p) for p in kept) + ("Z" if close else "") if len(kept) > 1
			else "")

	def tone(self, colour, p):
		"""A colour at a place: nearer to the lamps, farther into the air."""
		rgb = lambda c: [int(c[i:i + 2], 16) for i in (1, 3, 5)]
		own = rgb(colour)
		seen = [c * self.dim for c in own]
		for lamp, light, reach, power in self.lamps:
			near = power / (1 + math.dist(lamp, p) ** 2 / reach ** 2)
			seen = [s + near * l / 255 * (c + 22) for s, c, l in zip(seen, own, rgb(light))]
		# Too much light makes a colour no brighter, but must not turn gold green.
		most = max(255, *seen)
		colour = "#" + "".join(f"{round(c * 255 / most):02x}" for c in seen)
		return mix(colour, self.air, 1 - math.exp(-max(0, self._seen(p)[2]) / self.clear))

	def face(self, points, colour, **more):
		d = self.outline(points)
		if not d:
			return ""
		if colour[0] == "#":
			colour = self.tone(colour, [sum(c) / len(points) for c in zip(*points)])
		return path(d, colour, **more)

	def wash(self, points, colour, a, b, steps=9, **more):
		"""A large face whose tone changes truly from point a to point b."""
		d = self.outline(points)
		if not d:
			return ""
		n, (x1, y1), (x2, y2), stops = name(), self.spot(a), self.spot(b), ""
		for i in range(steps):
			x = i / (steps - 1)
			za, zb = self._seen(a)[2], self._seen(b)[2]
			t = x * za / (zb + x * (za - zb))
			stops += (f'<stop offset="{x:.3f}" '
				f'stop-color="{self.tone(colour, [p + (q - p) * t for p, q in zip(a, b)])}"/>')
		return (f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="{x1:.1f}" y1="{y1:.1f}" x2="{x2:.1f}" '
				f'y2="{y2:.1f}">{stops}</linearGradient>'
			+ path(d, f"url(#{n})", **more))

	def mirrored(self, draw):
		"""The same things as the wet or polished ground shows them."""
		self.flip = -1
		result = draw()
		self.flip = 1
		return result


class Plane:
	"""A wall or floor with its own measures: a along it, b up it, c out of it towards the eye."""

	def __init__(self, view, origin, along, up=(0, 1, 0)):
		unit = lambda v: [x / math.hypot(*v) for x in v]
		self.view, self.origin, self.a, self.b = view, origin, unit(along), unit(up)
		(p, q, r), (s, t, u) = self.a, self.b
		self.c = [q * u - r * t, r * s - p * u, p * t - q * s]
		if sum(c * (e - o) for c, e, o in zip(self.c, (0, view.eye, 0), origin)) < 0:
			self.c = [-c for c in self.c]

	def at(self, a, b, c=0.):
		return [o + a * x + b * y + c * z for o, x, y, z in zip(self.origin, self.a, self.b, self.c)]

	def d(self, points, c=0.):
		return self.view.outline([self.at(a, b, c) for a, b in points])

	def fill(self, points, colour, c=0., **more):
		return self.view.face([self.at(a, b, c) for a, b in points], colour, **more)

	def wash(self, points, colour, c=0., up=False, **more):
		a, b = [p[0] for p in points], [p[1] for p in points]
		ends = (((sum(a) / len(a), min(b)), (sum(a) / len(a), max(b))) if up
			else ((min(a), sum(b) / len(b)), (max(a), sum(b) / len(b))))
		return self.view.wash([self.at(x, y, c) for x, y in points], colour, *(self.at(*e, c) for e in ends), **more)

	def line(self, points, colour, width, c=0., **more):
		"""An open line, as thick as it is there."""
		p = [self.at(a, b, c) for a, b in points]
		middle = p[len(p) // 2]
		return path(self.view.outline(p, False), "none", stroke=self.view.tone(colour, middle),
			stroke_width=round(width * self.view.size(middle), 2), stroke_linejoin="round", **more)

	def box(self, a0, b0, a1, b1, out, front, side, top=None, under=None, back=0.):
		"""A block on the plane; only the faces that can be seen."""
		v, result = self.view, ""
		eye = (0, v.eye * v.flip, 0)
		for corners, normal, colour in (
				(((a0, b0, back), (a0, b1, back), (a0, b1, out), (a0, b0, out)), [-x for x in self.a], side),
				(((a1, b0, back), (a1, b1, back), (a1, b1, out), (a1, b0, out)), self.a, side),
				(((a0, b1, back), (a1, b1, back), (a1, b1, out), (a0, b1, out)), self.b, top or front),
				(((a0, b0, back), (a1, b0, back), (a1, b0, out), (a0, b0, out)), [-x for x in self.b], under or side),
				(((a0, b0, out), (a1, b0, out), (a1, b1, out), (a0, b1, out)), self.c, front)):
			points = [self.at(*p) for p in corners]
			if sum(n * (e - p) for n, e, p in zip(normal, eye, points[0])) > 0:
				long = corners[0][0] != corners[2][0]
				result += (v.wash(points, colour, points[0], points[1 if long else 2]) if abs(a1 - a0) > 3 and long
					else v.face(points, colour))
		return result

	def recess(self, points, depth, reveal, content, floor=None):
		"""An opening with thickness: the wall's cut edge, then the content, which lies deeper."""
		low = min(b for _, b in points)
		sill = self.view.face(
			[self.at(a, low, c)
				for a, c in ((min(p[0] for p in points), 0), (max(p[0] for p in points), 0),
					(max(p[0] for p in points), -depth), (min(p[0] for p in points), -depth))],
			floor or reveal)
		return self.fill(points, reveal) + clip(self.d(points), sill + clip(self.d(points, -depth), content))


def rect(a0, b0, a1, b1):
	return [(a0, b0), (a1, b0), (a1, b1), (a0, b1)]


def arch(a0, b0, a1, b1, rise=None, steps=20):
	"""A rectangle with a round head (rise: its height, else a half circle)."""
	r = (a1 - a0) / 2
	rise = r if rise is None else rise
	return ([(a0, b0), (a1, b0)]
		+ [(a0 + r + r * math.cos(math.pi * i / steps), b1 - rise + rise * math.sin(math.pi * i / steps))
			for i in range(steps + 1)])


def disc(a, b, r, steps=28):
	return [(a + r * math.cos(2 * math.pi * i / steps), b + r * math.sin(2 * math.pi * i / steps))
		for i in range(steps)]


def clip(d, content):
	n = name()
	return f'<clipPath id="{n}"><path d="{d}"/></clipPath>\n<g clip-path="url(#{n})">{content}</g>\n' if d else ""


def turned(view, p, profile, tones, aspect=1.):
	"""What a lathe or a mason makes round: (height, radius) from below; tones from left to right, softly joined."""
	left, right = [], []
	for h, r in profile:
		q = (p[0], p[1] + h, p[2])
		x, y = view.spot(q)
		s = view.size(q) * r * aspect / math.sqrt(1 - min(.9, r / view._seen(q)[2]) ** 2)
		left.append((x - s, y))
		right.append((x + s, y))
	def cap(h, r, y, a, b, top):
		# The near edge of a round: it bends up above the eye, down below it; a top seen from above has its far edge.
		eye, away = view._seen((p[0], p[1] + h, p[2]))[1:]
		bend = -view.focal * eye * r / away ** 2
		return f"Q{(a + b) / 2:.1f} {y + 2 * (-abs(bend) if top and view.flip > 0 else bend):.1f} {b:.1f} {y:.1f}"
	xs = [x for x, _ in left + right]
	n = name()
	k = len(tones) - 1
	stops = ""
	for i, t in enumerate(tones):
		c = view.tone(t, p)
		stops += (f'<stop offset="{max(0, (i - .18) / k):.3f}" stop-color="{c}"/>'
			f'<stop offset="{min(1, (i + .18) / k):.3f}" stop-color="{c}"/>')
	d = ("M"
		+ "L".join(f"{x:.1f} {y:.1f}" for x, y in left)
		+ cap(*profile[-1], left[-1][1], left[-1][0], right[-1][0], True)
		+ "L"
		+ "L".join(f"{x:.1f} {y:.1f}" for x, y in right[::-1])
		+ cap(*profile[0], left[0][1], right[0][0], left[0][0], False)
		+ "Z")
	return (f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="{min(xs):.1f}" x2="{max(xs):.1f}" y1="0" '
			f'y2="0">{stops}</linearGradient>'
		+ path(d, f"url(#{n})"))


def hoop(view, centre, r, h0, h1, tones):
	"""A band round a tower, as its near half shows."""
	x, _, z = view._seen(centre)
	# From the tangent on the left to the one on the right.
	facing, half = math.atan2(-centre[0], centre[2]), math.acos(r / math.hypot(x, z))
	arc = lambda h: [(centre[0] + r * math.sin(facing + t), centre[1] + h, centre[2] - r * math.cos(facing + t))
		for t in [half * (i / 20 - 1) for i in range(41)]]
	low, high = arc(h0), arc(h1)
	n, x0, x1, k = name(), view.spot(low[0])[0], view.spot(low[-1])[0], len(tones) - 1
	stops = "".join(f'<stop offset="{i / k:.3f}" stop-color="{view.tone(t, centre)}"/>' for i, t in enumerate(tones))
	return (f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="{x0:.1f}" x2="{x1:.1f}" y1="0" y2="0">'
			f'{stops}</linearGradient>'
		+ path(view.outline(low + high[::-1]), f"url(#{n})"))


def upper(points):
	"""The upper outline of many points on the picture, from left to right."""
	result = []
	for p in sorted(points):
		while len(result) > 1 and (result[-1][0] - result[-2][0]) * (p[1] - result[-2][1]) - (result[-1][1]
				- result[-2][1]) * (p[0] - result[-2][0]) <= 0:
			result.pop()
		result.append(p)
	return result


def glow(x, y, r, colour, strength=1., flat=1., mode="screen"):
	"""Light in the air round a source; falls off as light does, not as a gradient."""
	n = name()
	stops = "".join(f'<stop offset="{o}" stop-color="{colour}" stop-opacity="{strength * a:.3f}"/>'
		for o, a in ((0, 1), (.08, .8), (.18, .52), (.32, .28), (.5, .12), (.72, .035), (1, 0)))
	return (f'<radialGradient id="{n}">{stops}</radialGradient>'
		f'<ellipse cx="{x:.1f}" cy="{y:.1f}" rx="{r:.1f}" ry="{r * flat:.1f}" fill="url(#{n})" '
		f'style="mix-blend-mode:{mode}"/>\n')


def flame(x, y, s):
	"""A candle's flame, s high, standing on (x, y)."""
	return (f'<path d="M{x:.1f} {y:.1f}c{-.34 * s:.1f} {-.1 * s:.1f} {-.3 * s:.1f} {-.45 * s:.1f} 0 {-s:.1f}'
		f'c{.3 * s:.1f} {.55 * s:.1f} {.34 * s:.1f} {.9 * s:.1f} 0 {s:.1f}z" fill="#ffcf7a"/>'
		f'<path d="M{x:.1f} {y - .08 * s:.1f}c{-.18 * s:.1f} {-.06 * s:.1f} {-.16 * s:.1f} {-.3 * s:.1f} '
		f'0 {-.6 * s:.1f}c{.16 * s:.1f} {.3 * s:.1f} {.18 * s:.1f} {.54 * s:.1f} 0 {.6 * s:.1f}z" fill="#fffbee"/>')


def ridge(points, rough, colour, light, seed=1, shift=(-16, 20)):
	"""Mountains through (x, y) points, broken up; their right flanks keep the light."""
	r = random.Random(seed)
	for _ in range(4):
		more = []
		for (x, y), (u, v) in zip(points, points[1:]):
			more += [(x, y), ((x + u) / 2 + r.uniform(-.1, .1) * (u - x), (y + v) / 2 + r.uniform(-1, 1) * rough)]
		points, rough = more + [points[-1]], rough * .52
	low = max(y for _, y in points) + 400
	d = lambda dx, dy: (f"M{points[0][0] + dx:.0f} {low}"
		+ "".join(f"L{x + dx:.0f} {y + dy:.0f}" for x, y in points)
		+ f"L{points[-1][0] + dx:.0f} {low}z")
	return path(d(0, 0), light) + clip(d(0, 0), path(d(*shift), colour))


def down(top, low, *stops, x=0):
	"""A gradient from height to height: (offset, colour, opacity). Returns (definition, fill)."""
	n = name()
	return (
		f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="0" y1="{top}" x2="{x}" y2="{low}">'
			+ "".join(f'<stop offset="{o}" stop-color="{c}" stop-opacity="{a}"/>' for o, c, a in stops)
			+ "</linearGradient>",
		f"url(#{n})")


def veil(width, top, low, *stops, mode="normal"):
	d, f = down(top, low, *stops)
	return (d
		+ f'<rect x="-60" y="{top - (60 if top <= 0 else 0)}" width="{width + 120}" '
			f'height="{low - top + 60 * ((top <= 0) + (low >= 1920))}" fill="{f}" style="mix-blend-mode:{mode}"/>\n')


def soft(content, n, **more):
	"""Out of focus: for air, reflections and what stands right before the lens."""
	return group(content, filter=f"url(#soft{n})", **more)


def svg(width, height, content, margin=0):
	"""The whole drawing as text, with what its strokes need."""
	blurs = "".join(f'<filter id="soft{n}" x="-30%" y="-30%" width="160%" height="160%">'
			f'<feGaussianBlur stdDeviation="{n}"/></filter>'
		for n in (1, 2, 3, 5, 8, 12, 20, 32, 60))
	blurs += "".join(f'<filter id="wet{n}" x="-10%" y="-30%" width="120%" height="160%">'
			f'<feGaussianBlur stdDeviation="{n} {n * 5}"/></filter>'
		for n in (1, 2, 4))
	w, h = width + 2 * margin, height + 2 * margin
	return (f'<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="{w}" '
		f'height="{h}" viewBox="{-margin} {-margin} {w} {h}">\n<defs>{blurs}</defs>\n{content}</svg>\n')


def render(width, height, content):
	"""The drawing as a picture."""
	m = 60  # Drawn with a margin that is then cut off: a blur would fade at the picture's edge.
	png = subprocess.run(["rsvg-convert", "--unlimited"], input=svg(width, height, content, m).encode(),
		stdout=subprocess.PIPE, check=True).stdout
	return Image.open(io.BytesIO(png)).crop((m, m, m + width, m + height))
