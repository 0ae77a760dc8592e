"""Inside a lighthouse, twice as wide: the kitchen by its stove, and beyond the pillar the stairs, up which the sea has
come. Light: the lamp over the table and the fire; on the stairs the last blue of the day."""
import math
import random
from view import *
from pen import brush, crescent, inside, line, mix, sample, stroke

W = 3072
LAMP, STOVE = (-3.75, 2.55, 5.2), (-5.35, .9, 5.7)
V = View(W, 1920, 1536, 1070, 1500, eye=1.5, air="#3c3f94", clear=120, dim=.5,
	lamps=((LAMP, "#ffb45c", 2.6, 1.0), (STOVE, "#ff8a58", 1.5, .6), ((4.6, 3.6, 5.4), "#8fa8ff", 2.2, .62)))
WALL = Plane(V, (0, 0, 6.6), (1, 0, 0))
STONE, WOOD, DEEP, BRASS = "#7a62a0", "#8a5470", "#241a52", "#d8a45c"
CEILING = 4.35


def stones(a0, a1, b0, b1, colour, seed, size=.62):
	"""Coursed stone, whitewashed long ago."""
	s, r, b, k = WALL.wash(rect(a0, b0, a1, b1), colour), random.Random(seed), b0, 0
	while b < b1:
		a = a0 - (k % 2) * size * .5
		while a < a1:
			l = size * r.uniform(.8, 1.5)
			if r.random() < .4:
				s += WALL.fill(rect(max(a, a0) + .02, b + .02, min(a + l, a1) - .02, min(b + .36, b1) - .02),
					mix(colour, r.choice((DEEP, "#ffffff")), r.uniform(.06, .14)), .003)
			a += l
		b, k = b + .38, k + 1
	return s


def window(a, b, w, h, content, deep=.5):
	"""A small window in a thick wall."""
	o = arch(a - w / 2, b, a + w / 2, b + h, .25)
	bars = (WALL.fill(rect(a - .03, b, a + .03, b + h), "#4a3a80", -deep + .02)
		+ WALL.fill(rect(a - w, b + h * .55, a + w, b + h * .55 + .05), "#4a3a80", -deep + .02))
	return (WALL.fill(arch(a - w / 2 - .1, b - .1, a + w / 2 + .1, b + h + .1, .3), "#a88cc0", .02)
		+ WALL.recess(o, deep, "#8a78b4", content + bars, "#c4a0b8")
		+ WALL.box(a - w / 2 - .16, b - .12, a + w / 2 + .16, b, .14, "#b898c0", "#6a5494", top="#ecc4b4"))


def dusk(a, b, w, h, seed):
	"""The sea and the evening outside, as small as a postcard."""
	x0, y1 = V.spot(WALL.at(a - w, b, -.5))
	x1, y0 = V.spot(WALL.at(a + w, b + h, -.5))
	d, f = down(round(y0), round(y1), (0, "#2c3a94", 1), (.4, "#6a6cc8", 1), (.58, "#e0a0c0", 1), (.64, "#ffc8a8", 1),
		(.65, "#8a88d0", 1), (1, "#2f3a8c", 1))
	s = d + f'<rect x="{x0:.0f}" y="{y0:.0f}" width="{x1 - x0:.0f}" height="{y1 - y0:.0f}" fill="{f}"/>'
	r = random.Random(seed)
	return (s
		+ "".join(f'<ellipse cx="{r.uniform(x0, x1):.0f}" cy="{r.uniform(y0 * .34 + y1 * .66, y1):.0f}" '
				f'rx="{r.uniform(8, 30):.0f}" ry="1.6" fill="#ffd8c8" opacity=".5"/>'
			for _ in range(22)))


def jar(a, b, colour, h=.24, r=.075, c=.2):
	return (turned(V, WALL.at(a, b, c), [(0, r), (h * .7, r), (h * .8, r * .72), (h, r * .72)],
			(mix(colour, DEEP, .45), colour, mix(colour, "#fff0d0", .45), colour))
		+ turned(V, WALL.at(a, b + h, c), [(0, r * .85), (.035, r * .85)], ("#8a5a70", "#f0d8b8", "#b08a90")))


def plate(a, b, r, c, colour="#e8dcf0"):
	return (WALL.fill(disc(a, b, r), colour, c)
		+ WALL.fill(disc(a, b, r * .68), mix(colour, "#7a6cc0", .25), c + .01)
		+ WALL.fill(disc(a, b, r * .6), colour, c + .012))


def shelves():
	s = ""
	for b, a0, a1 in ((2.62, -4.05, -2.35), (3.2, -4.05, -2.35)):
		s += WALL.fill(rect(a0, b - .2, a1, b - .05), mix(STONE, DEEP, .5), .01, opacity=.5)
		s += WALL.box(a0, b - .06, a1, b, .34, WOOD, "#5a3458", top="#d89a7c", under="#4a2a50")
	for a, c in ((-3.9, "#a83c70"), (-3.7, "#d87a4c"), (-3.5, "#a83c70"), (-3.28, "#7a2c68"), (-3.06, "#d8a04c")):
		s += jar(a, 2.62, c)
	for a in (-2.82, -2.64, -2.46):
		s += jar(a, 2.62, "#b4b8e0", .15, .07)
	for i, a in enumerate((-3.85, -3.48, -3.11)):
		s += plate(a, 3.39, .18, .12, ("#e8dcf0", "#f4e4dc", "#d8d0f0")[i])
	return (s
		+ turned(V, WALL.at(-2.75, 3.2, .2), [(0, .1), (.1, .16), (.22, .14), (.3, .07), (.34, .08)],
			("#3a4a94", "#6a7cc8", "#b8c4f4", "#6a7cc8"))
		+ jar(-2.46, 3.2, "#7a9a90", .3, .06))


def stove():
	a, s = -5.35, ""
	# Its pipe goes up and out; what hangs above dries in its warmth.
	s += turned(V, WALL.at(a - .55, 1.5, .55), [(0, .11), (1.7, .11), (1.72, .14), (1.8, .14), (1.82, .11), (3.2, .11)],
		("#1c1440", "#3a2f70", "#7a5c94", "#3a2f70"))
	s += (WALL.box(a - .75, .18, a + .7, 1.42, 1.0, "#33285f", "#241a4c", top="#584888")
		+ WALL.box(a - .82, 1.38, a + .77, 1.48, 1.06, "#5a4a8c", "#33285f", top="#8a70a8"))
	for x in (a - .66, a + .56):
		s += WALL.box(x, 0, x + .1, .2, .95, "#241a4c", "#1c1440")
	s += (WALL.fill(rect(a - .5, .42, a + .32, 1.16), "#4a3c80", 1.01)
		+ WALL.fill(rect(a - .42, .5, a + .24, 1.08), "#1c1440", 1.02))
	x0, y1 = V.spot(WALL.at(a - .36, .56, 1.03))
	x1, y0 = V.spot(WALL.at(a + .18, 1.02, 1.03))
	w = x1 - x0
	s += (f'<rect x="{x0:.0f}" y="{y0:.0f}" width="{w:.0f}" height="{y1 - y0:.0f}" fill="#e8683c"/>'
		+ "".join(flame(x0 + w * t, y1, (y1 - y0) * h)
			for t, h in ((.14, .62), (.34, .95), (.55, .74), (.76, .98), (.9, .55))))
	s += "".join(f'<rect x="{x0 + w * i / 5 - 3:.0f}" y="{y0:.0f}" width="6" height="{y1 - y0:.0f}" fill="#1c1440"/>'
		for i in range(1, 5))
	s += glow((x0 + x1) / 2, (y0 + y1) / 2, 330, "#ff9858", .8)
	# The kettle.
	s += turned(V, WALL.at(a + .2, 1.48, .6), [(0, .2), (.04, .24), (.2, .22), (.32, .12), (.35, .05), (.4, .045)],
		("#5a3440", "#a8603c", "#f0b078", "#fff0d0", "#c87a4c"))
	x, y = V.spot(WALL.at(a + .2, 1.62, .6))
	k = V.size(WALL.at(a, 1.5, .6))
	s += (stroke(
			f"M{x + .2 * k:.0f} {y + .02 * k:.0f}Q{x + .34 * k:.0f} {y - .02 * k:.0f} "
				f"{x + .38 * k:.0f} {y - .2 * k:.0f}",
			"#d88a54", .055 * k)
		+ stroke(f"M{x - .17 * k:.0f} {y - .12 * k:.0f}Q{x:.0f} {y - .5 * k:.0f} {x + .17 * k:.0f} {y - .12 * k:.0f}",
			"#4a2a40", .035 * k))
	return (s
		+ soft(
			path(
				brush(
					f"{x + .4 * k:.0f},{y - .25 * k:.0f} {x + .5 * k:.0f},{y - .55 * k:.0f} "
						f"{x + .36 * k:.0f},{y - .9 * k:.0f} {x + .5 * k:.0f},{y - 1.3 * k:.0f}",
					6, 26, 40, 10),
				"#fff0ec", opacity=.4),
			5))


def drying():
	"""The line above the stove: her mittens, the tea cosy, and one man's glove."""
	p = lambda a, b: V.spot(WALL.at(a, b, .3))
	k = V.size(WALL.at(-5, 2.4, .3))
	(x0, y0), (x1, y1) = p(-6.1, 2.62), p(-4.2, 2.62)
	s = stroke(f"M{x0:.0f} {y0:.0f}Q{(x0 + x1) / 2:.0f} {y0 + .14 * k:.0f} {x1:.0f} {y1:.0f}", "#e8c4b0", 4)

	def hung(a, drawing, turn=0):
		x, y = p(a, 2.55)
		return (f'<g transform="translate({x:.0f} {y:.0f}) rotate({turn}) scale({k / 100:.3f})">'
			+ f'<path d="M-3 -8h6v18h-6z" fill="#f0c48a"/>'
			+ drawing
			+ "</g>")
	mitten = (path(shape("-13,0! 13,0! 15,24 16,46 0,58 -16,46 -15,24"), "#c8506c")
		+ path("M-14 2h28v9h-28z", "#ffd8c8")
		+ path(shape("13,20! 26,26 24,40 14,36!"), "#a83c64"))
	s += hung(-5.56, mitten, 4) + hung(-5.24, mitten, -3)
	s += hung(-4.86,
		path(shape("-26,38! -26,16 0,-2 26,16 26,38!"), "#4a8a94")
			+ path("M-26 32h52v8h-52zM-24 20q24 -9 48 0v5q-24 -9 -48 0z", "#f4dcc4")
			+ '<circle cy="0" r="7" fill="#f4dcc4"/>')
	glove = (path(
			shape("-12,0! 12,0! 13,24 15,42! 15,58 9,59! 8,44! 7,63 0,63! -1,45! -3,62 -9,60! -8,42! -14,52 -19,48! "
				"-13,26"),
			"#6a4a5c")
		+ path("M-12 0h24v7h-24z", "#a87a70"))
	return s + hung(-4.46, glove, -2)


def table():
	"""Scrubbed wood, the bread tin with its secret, a cup that is waiting for a second one."""
	s = ""
	for a in (-3.85, -2.15):
		s += (WALL.box(a, 0, a + .12, .82, 1.6, "#6a4060", "#4a2a50")
			+ WALL.box(a, 0, a + .12, .82, .72, "#5a3458", "#4a2a50", back=.6))
	s += WALL.box(-4.0, .82, -1.9, .92, 1.72, "#a86a70", "#6a4060", top="#e0a080", back=.5)
	t = lambda a, c: WALL.at(a, .92, c)
	s += (WALL.box(-2.75, .92, -2.2, 1.24, 1.2, "#5a84b0", "#3c5c94", top="#a8ccd8", back=.85)
		+ WALL.fill(rect(-2.7, 1.0, -2.25, 1.03), "#e8f0f4", 1.21))
	for a, c in ((-3.5, 1.25), (-3.12, 1.45)):
		s += turned(V, t(a, c), [(0, .06), (.02, .075), (.12, .085)], ("#8a7cc0", "#d4c8ec", "#fff8f0", "#ffe4c8"))
	return (s
		+ turned(V, t(-3.3, .9), [(0, .13), (.06, .17), (.18, .15), (.25, .06), (.29, .03)],
			("#3c5c94", "#5a84b0", "#a8ccd8", "#fff4e0")))


def lamp():
	x, y = V.spot(LAMP)
	k = V.size(LAMP)
	top = V.spot((LAMP[0], CEILING, LAMP[2]))[1]
	s = stroke(f"M{x:.0f} {top:.0f}V{y - .34 * k:.0f}", "#3a2a5c", 5) + glow(x, y, 820, "#ffa060", .6)
	s += (path(
			f"M{x - .5 * k:.0f} {y:.0f}Q{x - .42 * k:.0f} {y - .3 * k:.0f} {x - .1 * k:.0f} {y - .36 * k:.0f}"
				f"h{.2 * k:.0f}Q{x + .42 * k:.0f} {y - .3 * k:.0f} {x + .5 * k:.0f} {y:.0f}z",
			"#2f6a7c")
		+ path(
			f"M{x + .1 * k:.0f} {y - .36 * k:.0f}Q{x + .42 * k:.0f} {y - .3 * k:.0f} {x + .5 * k:.0f} {y:.0f}"
				f"h{-.16 * k:.0f}Q{x + .28 * k:.0f} {y - .24 * k:.0f} {x + .04 * k:.0f} {y - .36 * k:.0f}z",
			"#8fd0cc"))
	s += (f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{.5 * k:.0f}" ry="{.06 * k:.0f}" fill="#ffe0a0"/>'
		f'<circle cx="{x:.0f}" cy="{y + .05 * k:.0f}" r="{.14 * k:.0f}" fill="#fffaec"/>')
	return s + glow(x, y + .05 * k, 330, "#ffe0a0", .95)


def rooms():
	"""Floor, beams and the wall of both halves."""
	s = stones(-7.2, .2, 0, CEILING, "#a08cac", 3) + stones(.2, 7.4, -.6, 7.0, "#6a68b8", 5)
	floor = [(-7.4, 0, .9), (0, 0, .9), (0, 0, 6.6), (-7.4, 0, 6.6)]
	s += V.wash(floor, "#8a5c7c", (-3, 0, 6.6), (-3, 0, 1))
	for i in range(-26, 0):
		s += V.face([(i * .28, 0, .9), (i * .28 + .02, 0, .9), (i * .28 + .02, 0, 6.6), (i * .28, 0, 6.6)], "#4a2c58")
	s += V.wash([(-7.4, CEILING, 2), (.3, CEILING, 2), (.3, CEILING, 6.6), (-7.4, CEILING, 6.6)], "#5a3a70",
		(-3, CEILING, 6.6), (-3, CEILING, 2.4))
	z = 6.2
	while z > 2.4:
		w = Plane(V, (0, 0, z), (1, 0, 0))
		s += w.box(-7.4, CEILING - .26, .25, CEILING, .14, "#6a3f64", "#3a2350", under="#8a5470", back=-.14)
		z -= .95
	return s


def rug():
	s, m = "", (-3.2, 3.9)
	for r0, c in ((1.5, "#7a3a70"), (1.36, "#d8848c"), (1.12, "#8a4a8c"), (.9, "#f0b48c"), (.66, "#6a4a98"),
			(.4, "#d8848c")):
		s += V.face(
			[(m[0] + r0 * 1.25 * math.cos(t), 0, m[1] + r0 * math.sin(t) * .8)
				for t in [2 * math.pi * i / 40 for i in range(40)]],
			c)
	return s


STEP, RISE, FIRST = .44, .285, 1.5


def stairs():
	"""Stone steps along the round wall, from the water upwards; wet prints of small heels as far as the ninth."""
	s, n, r = "", 14, random.Random(12)
	for i in reversed(range(n)):
		a, b = FIRST + i * STEP, -.42 + (i + 1) * RISE
		s += (WALL.box(a, -.9, a + STEP, b, 1.5, "#7a74c0", "#524c9c", top="#a8a4e0")
			+ WALL.box(a - .05, b - .06, a + STEP, b, 1.54, "#9a94d8", "#c0b8ec", top="#b8b4e8"))
		for k in range(int((b + .9) / .38)):
			if r.random() < .45:
				s += WALL.fill(
					rect(a + r.uniform(0, .1), b - .42 - k * .38, a + STEP - r.uniform(0, .1), b - .12 - k * .38),
					r.choice(("#6a64b0", "#8a84cc")), 1.503, opacity=.6)
		if 1 < i < 10:
			for dc, dl in ((.78, .1), (1.12, .26)):
				at = lambda x, c: V.spot(WALL.at(a + x, b + .004, c))
				(x, y), k = at(dl, dc), V.size(WALL.at(a, b, dc))
				s += (f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{.075 * k:.0f}" ry="{.026 * k:.0f}" fill="#2c2a74" '
					f'opacity=".75"/><ellipse cx="{x - .11 * k:.0f}" cy="{y + 1:.0f}" rx="{.024 * k:.0f}" '
					f'ry="{.014 * k:.0f}" fill="#2c2a74" opacity=".75"/>'
					f'<ellipse cx="{x + .01 * k:.0f}" cy="{y - 2:.0f}" rx="{.05 * k:.0f}" ry="{.01 * k:.0f}" '
					f'fill="#e4e8ff" opacity=".8"/>')
	# The banister, to which somebody has tied a boat.
	rail = []
	for i in range(0, n, 2):
		a, b = FIRST + i * STEP + .2, -.42 + (i + 1) * RISE
		(x, y), (_, top) = V.spot(WALL.at(a, b, 1.42)), V.spot(WALL.at(a, b + .92, 1.42))
		s += (stroke(f"M{x:.0f} {y:.0f}V{top:.0f}", "#241a52", 9)
			+ stroke(f"M{x + 3:.0f} {y:.0f}V{top:.0f}", "#8a8ad8", 2.5))
		rail.append((x, top))
	d = "M" + "L".join(f"{x:.0f} {y:.0f}" for x, y in rail)
	return s + stroke(d, "#241a52", 17) + stroke(d, "#a090dc", 5, transform="translate(0 -4)")


def water():
	"""The sea at the foot of the stairs: dark, bright where the window looks at it."""
	y = V.spot((3, .02, 6.6))[1]
	area = V.outline([(0, .02, .9), (8, .02, .9), (8, .02, 5.08), (FIRST + .1, .02, 5.08), (FIRST - .1, .02, 6.6),
		(0, .02, 6.6)])
	d, f = down(round(y), 1920, (0, "#6470cc", 1), (.3, "#3a3f9c", 1), (1, "#1c1a58", 1))
	r, s = random.Random(4), ""
	for _ in range(90):
		v = y + 420 * r.random() ** 1.3
		s += (f'<ellipse cx="{r.gauss(2300, 360):.0f}" cy="{v:.0f}" '
			f'rx="{(16 + (v - y) * .3) * r.uniform(.4, 1.3):.0f}" ry="{1.5 + (v - y) * .012:.1f}" '
			f'fill="{r.choice(("#a8b8ff", "#dfe4ff", "#7a88e0"))}" opacity="{r.uniform(.25, .75):.2f}"/>')
	return d + path(area, f) + clip(area, s)


def pim():
	"""The bow of the post boat, come in by the door."""
	x, y = V.spot((.95, 0, 4.3))
	hull = (f"{x - 250:.0f},{y - 96:.0f}! {x - 60:.0f},{y - 86:.0f} {x + 150:.0f},{y - 128:.0f}! "
		f"{x + 96:.0f},{y - 26:.0f} {x + 20:.0f},{y + 22:.0f}! {x - 250:.0f},{y + 30:.0f}!")
	s = (path(shape(hull), "#b8405c")
		+ inside(hull,
			path(f"M{x - 260:.0f} {y - 110:.0f}L{x + 160:.0f} {y - 140:.0f}v34L{x - 260:.0f} {y - 60:.0f}z", "#ffe0cc")
				+ path(f"M{x - 260:.0f} {y - 4:.0f}L{x + 160:.0f} {y - 50:.0f}V{y + 60:.0f}H{x - 260:.0f}z",
					"#6a2858")))
	ex, ey = V.spot(WALL.at(FIRST + .2, -.42 + RISE + .6, 1.42))
	return (s
		+ stroke(line(f"{x + 140:.0f},{y - 122:.0f} {(x + ex) / 2 + 60:.0f},{(y + ey) / 2 + 20:.0f} {ex:.0f},{ey:.0f}"),
			"#f0d4b4", 7)
		+ stroke(f"M{ex - 10:.0f} {ey - 8:.0f}h20M{ex - 10:.0f} {ey:.0f}h20M{ex - 10:.0f} {ey + 8:.0f}h20", "#f0d4b4",
			6))


def pillar():
	"""The thick wall between warm and cold, as the camera passes it."""
	w = Plane(V, (0, 0, 4.4), (1, 0, 0))
	s = w.wash(rect(-.36, -1, .36, 7), "#5a4088")
	r, b = random.Random(9), -.6
	while b < 5:
		s += (w.fill(rect(-.36, b, r.uniform(-.1, .2), b + .4), "#6a4c90", .003)
			+ w.fill(rect(-.36, b, .36, b + .025), "#3a2868", .005))
		b += .43
	return s + w.fill(rect(-.36, -1, -.3, 7), "#ffb088", .01) + w.fill(rect(.31, -1, .36, 7), "#a8b0ff", .01)


def picture():
	s = rooms()
	s += window(-1.35, 1.5, 1.25, 1.6, dusk(-1.35, 1.4, 1.0, 1.8, 1)) + shelves() + drying() + stove() + rug() + table()
	s += window(5.0, 3.3, 1.0, 1.7, dusk(5.0, 3.2, .9, 1.9, 2)) + water()
	x, y = V.spot(WALL.at(5.0, 4.2, 0))
	s += stairs() + glow(x, y, 700, "#8fa0ff", .5)
	s += soft(
		path(f"M{x - 120:.0f} {y - 60:.0f}L{x + 130:.0f} {y - 80:.0f}L{x - 120:.0f} 1700L{x - 820:.0f} 1700z",
			"#a8b8ff", opacity=.16, style="mix-blend-mode:screen"),
		20)
	s += pim() + pillar() + lamp()
	return (s
		+ veil(W, 0, 420, (0, "#140e38", .6), (1, "#140e38", 0))
		+ veil(W, 1340, 1920, (0, "#17103c", 0), (1, "#17103c", .76)))


PICTURES = {("kitchen", "stairs"): picture}
