"""Under the dome: an iron door whose two keyholes no pair of arms can reach, and the room behind. Light: candles."""
import math
import random
from view import *
from pen import brush, crescent, inside, line, mix, sample, stroke

DEEP, GILT, IRON = "#1f1444", "#d8a45c", "#47407c"


def candle(v, p, h=.24, r=.028, glowing=1.):
	x, y = v.spot(p)
	k = v.size(p)
	s = (f'<rect x="{x - r * k:.1f}" y="{y - h * k:.1f}" width="{2 * r * k:.1f}" height="{h * k:.1f}" fill="#ffeccc"/>'
			f'<rect x="{x - r * k:.1f}" y="{y - h * k:.1f}" width="{.6 * r * k:.1f}" height="{h * k:.1f}" '
			f'fill="#d89a90"/>'
		+ flame(x, y - h * k, .17 * k))
	return (s
		+ glow(x, y - (h + .08) * k, .95 * k * glowing, "#ffbe60", .85)
		+ glow(x, y - (h + .08) * k, 2.6 * k * glowing, "#ff8a50", .38))


def blocks(plane, a0, a1, b0, b1, colour, seed, c=0., size=.8, course=.46):
	s, r, b, k = plane.wash(rect(a0, b0, a1, b1), colour, c), random.Random(seed), b0, 0
	while b < b1 - .01:
		a = a0 - (k % 2) * size * .5
		top = min(b + course, b1)
		while a < a1:
			l = size * r.uniform(.8, 1.3)
			if min(a + l, a1) - max(a, a0) > .1:
				tone = r.uniform(-.1, .12)
				s += plane.fill(rect(max(a, a0) + .02, b + .02, min(a + l, a1) - .02, top - .02),
					mix(colour, "#ffffff" if tone > 0 else DEEP, abs(tone)), c + .002)
			a += l
		b, k = b + course, k + 1
	return s


# The door.

DOOR = View(1536, 1920, 800, 1060, 1300, eye=1.55, air="#5a3a80", clear=90, dim=.5,
	lamps=(((-2.55, 2.7, 8.2), "#ffae68", 2.0, 1.0), ((2.75, 2.7, 8.2), "#ffae68", 2.0, 1.0),
		((-4, 5, 5), "#8a9cff", 2.4, .5)))
END, HALF, SPRING = 9.2, 3.7, 3.5


def tunnel():
	"""A low vault of brick on stone walls; steps come down from the left, and the moon with them."""
	s, rise = "", 2.1
	ring = lambda z, low=0., n=22: [
		(-HALF * math.cos(math.pi * i / n) * (1 - low / HALF), SPRING + (rise - low) * math.sin(math.pi * i / n), z)
		for i in range(n + 1)]
	r, z = random.Random(3), END
	while z > 1.6:
		near = z - .5
		a, b = ring(z), ring(near)
		for i in range(22):
			s += DOOR.face([a[i], a[i + 1], b[i + 1], b[i]],
				mix("#6a4690", r.choice((DEEP, "#b890c8")), r.uniform(0, .14)))
		z = near
	for z in (7.4, 4.6, 2.2):
		outer, inner = ring(z), ring(z, .34)
		s += DOOR.face(outer + inner[::-1], "#7a5aa4")
		back = ring(z + .5, .34)
		for i in range(22):
			s += DOOR.face([inner[i], inner[i + 1], back[i + 1], back[i]], "#4a3078")
		rim = ring(z, .29)
		s += DOOR.face(rim + inner[::-1], "#c89ab4")
	for x, seed in ((-HALF, 5), (HALF, 6)):
		w = Plane(DOOR, (x, 0, 0), (0, 0, 1))
		s += blocks(w, 1.2, END, 0, SPRING, "#68488e", seed, size=1.0)
		for z in (7.4, 4.6, 2.2):
			s += w.box(z, 0, z + .5, SPRING, .34, "#7a5aa4", "#8a68b0")
			s += w.box(z - .06, SPRING - .2, z + .56, SPRING, .44, "#a884bc", "#c89ab4", under="#3a2560")
	return s


def keyhole(w, a, b):
	"""Brass, as large as a hand, with a lion who has seen it all."""
	s = (w.fill(disc(a + .05, b - .05, .34), "#2a1a50", .01)
		+ w.fill(disc(a, b, .34), "#8a5a3c", .03)
		+ w.fill(disc(a, b, .31), GILT, .035)
		+ w.fill(disc(a, b, .23), "#a8703c", .04)
		+ w.fill(disc(a, b, .21), "#f0cd8a", .042))
	for i in range(8):
		t = math.pi * i / 4
		s += w.fill(disc(a + .27 * math.cos(t), b + .27 * math.sin(t), .022, 10), "#fff0c8", .045)
	return (s
		+ path(w.d(disc(a, b + .045, .062), .05), DEEP)
		+ path(w.d([(a - .03, b + .02), (a + .03, b + .02), (a + .06, b - .13), (a - .06, b - .13)], .05), DEEP))


def end():
	w = Plane(DOOR, (0, 0, END), (1, 0, 0))
	arc = [(HALF * math.cos(math.pi * i / 30), SPRING + 2.1 * math.sin(math.pi * i / 30)) for i in range(31)]
	s = clip(w.d([(-HALF, 0), (HALF, 0)] + arc), blocks(w, -HALF, HALF, 0, 5.9, "#74529a", 9))
	# The frame, then the door itself: plates, bands, rivets, and no handle.
	s += w.fill(arch(-1.62, 0, 1.62, 4.05), "#9a78b8", .03) + w.fill(arch(-1.5, 0, 1.5, 3.93), "#3a2a68", .04)
	for i in range(15):
		t = math.pi * i / 14
		p = lambda r, u: (r * math.cos(u), 2.43 + r * math.sin(u))
		s += w.fill([p(1.5, t - .008), p(1.62, t - .008), p(1.62, t + .008), p(1.5, t + .008)], "#4a3078", .035)
	o = arch(-1.36, 0, 1.36, 3.8)
	s += w.fill(o, "#5c5a9c", .05)
	plates = "".join(w.fill(rect(-1.4 + i * .7, -.1, -1.4 + i * .7 + .68, 4), ("#5c5a9c", "#6664a8")[i % 2], .052)
		for i in range(4))
	for b in (.3, 1.3, 2.3, 3.1):
		plates += (w.fill(rect(-1.4, b - .02, 1.4, b + .24), "#2c2658", .055)
			+ w.fill(rect(-1.4, b, 1.4, b + .22), "#787ab8", .06)
			+ w.fill(rect(-1.4, b + .17, 1.4, b + .22), "#d8b4c4", .062))
		plates += "".join(w.fill(disc(-1.25 + i * .357, b + .1, .05, 12), "#2c2658", .07)
				+ w.fill(disc(-1.26 + i * .357, b + .11, .038, 12), "#f0c8b8", .072)
			for i in range(8))
	s += clip(w.d(o, .05), plates)
	# In its middle a face of brass, that is what they mean by a warning: a sun asleep.
	m = (0, 1.92)
	for i in range(16):
		t = math.pi * i / 8
		p = lambda r, u: (m[0] + r * math.cos(u), m[1] + r * math.sin(u))
		s += w.fill([p(.36, t - .12), p(.62 if i % 2 else .52, t), p(.36, t + .12)], "#c8924a" if i % 2 else "#f0cd8a",
			.08)
	s += (w.fill(disc(*m, .39), "#8a5a3c", .085)
		+ w.fill(disc(*m, .36), GILT, .09)
		+ w.fill(disc(m[0] + .03, m[1] + .03, .29), "#f4d898", .092))
	(x, y), k = DOOR.spot(w.at(*m, .1)), DOOR.size(w.at(*m, .1))
	s += stroke(
		f"M{x - .18 * k:.1f} {y - .04 * k:.1f}q{.07 * k:.1f} {.07 * k:.1f} {.13 * k:.1f} 0"
			f"M{x + .05 * k:.1f} {y - .04 * k:.1f}q{.07 * k:.1f} {.07 * k:.1f} {.13 * k:.1f} 0"
			f"M{x - .08 * k:.1f} {y + .15 * k:.1f}q{.08 * k:.1f} {.06 * k:.1f} {.16 * k:.1f} 0"
			f"M{x:.1f} {y - .01 * k:.1f}l{-.03 * k:.1f} {.09 * k:.1f}h{.05 * k:.1f}",
		"#7a4a34", .022 * k)
	for a in (-2.3, 2.3):
		s += keyhole(w, a, 1.35)
	# A candle on an iron arm above each.
	for a in (-2.55, 2.55):
		s += w.box(a - .07, 2.3, a + .07, 2.62, .08, IRON, DEEP)
		(x, y), k = DOOR.spot(w.at(a, 2.45, .1)), DOOR.size(w.at(a, 2.45, .5))
		s += stroke(
			f"M{x:.1f} {y:.1f}q0 {.22 * k:.1f} {.16 * k * (1 if a < 0 else -1):.1f} {.12 * k:.1f}"
				f"t{.05 * k * (1 if a < 0 else -1):.1f} {-.2 * k:.1f}",
			"#2c2658", .04 * k)
		q = w.at(a + (.22 if a < 0 else -.22), 2.5, .4)
		s += (turned(DOOR, q, [(0, .03), (.03, .1), (.05, .11)], ("#8a5a3c", GILT, "#fff0c8", GILT))
			+ candle(DOOR, (q[0], q[1] + .05, q[2]), .3, .035))
	return s


def flags():
	"""The floor: worn slabs, the candles' light on them."""
	ground = Plane(DOOR, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s, r, z, k = ground.wash(rect(.7, -HALF, END, HALF), "#4c3274"), random.Random(2), .7, 0
	while z < END:
		d, x = .62, -HALF - (k % 2) * .5
		while x < HALF:
			l = r.uniform(.8, 1.25)
			if min(x + l, HALF) - max(x, -HALF) > .1:
				s += ground.fill(rect(z + .015, max(x, -HALF) + .02, min(z + d, END) - .015, min(x + l, HALF) - .02),
					mix("#6a4a94", r.choice((DEEP, "#c8a0c8")), r.uniform(0, .16)))
			x += l
		z, k = z + d, k + 1
	for a in (-2.4, 2.4):
		x, y = DOOR.spot((a, 0, 8))
		s += glow(x, y + 20, 420, "#ffa868", .5, .26)
	return s


def steps():
	"""The way down from the garden; the third one is loose."""
	s = ""
	for i in range(8):
		b = (8 - i) * .24
		p = Plane(DOOR, (-HALF, 0, 0), (0, 0, 1))
		s += p.box(3.4, 0, 5.6, b, .34 + i * .24, "#8a80c8", "#6a60a8", top="#c0bcf0")
	return s


def door():
	s = f'<rect x="-60" y="-60" width="1660" height="2040" fill="{DEEP}"/>' + tunnel() + end() + flags() + steps()
	s += soft(path("M-60 260L60 200L640 1500L-60 1640z", "#a8b4ff", opacity=.2, style="mix-blend-mode:screen"), 20)
	return (s
		+ veil(1536, 0, 620, (0, "#120a30", .74), (1, "#120a30", 0))
		+ veil(1536, 1300, 1920, (0, "#140b34", 0), (1, "#140b34", .78)))


# The room behind it: a widow's order.

ROOM = View(1536, 1920, 850, 1060, 1250, eye=1.55, air="#6a3c70", clear=70, dim=.48,
	lamps=(((.9, 1.75, 4.3), "#ffb468", 1.9, 1.15), ((-1, 3.4, 6), "#ff9a78", 2.2, .5)))
BACK, LEFT, RIGHT, HIGH = 6.2, -2.9, 2.75, 4.3


def label(w, a, b, c, width=.22):
	return (w.fill(rect(a - width / 2 - .012, b - .052, a + width / 2 + .012, b + .052), GILT, c)
		+ w.fill(rect(a - width / 2, b - .04, a + width / 2, b + .04), "#fff4dc", c + .004)
		+ "".join(w.fill(rect(a - width * .34, b + y, a + width * t, b + y + .008), "#6a4a7c", c + .006)
			for y, t in ((.008, .32), (-.016, .18))))


def boxes(w, a0, a1, levels, seed, deep=.55):
	"""Shelves full of boxes, each with a label in the same hand."""
	s, r = w.fill(rect(a0, 0, a1, HIGH), "#3c2450"), random.Random(seed)
	post = lambda a: w.box(a, 0, a + .07, HIGH, deep + .04, "#7a4868", "#4a2c54")
	s += post(a1 - .07)
	for low, high in zip(levels, levels[1:]):
		s += w.fill(rect(a0, low, a1, high), "#4a2c5c", .01) + w.fill(rect(a0, high - .16, a1, high), "#2a1744", .012)
		s += w.box(a0, low - .05, a1, low + .02, deep + .03, "#8a5470", "#5a3458", top="#c88a80", under="#3a2048")
		a, row = a0 + .06, []
		while a < a1 - .3:
			l, h = r.uniform(.36, .66), (high - low) * r.uniform(.5, .82)
			l = min(l, a1 - a - .05)
			colour = r.choice(("#7a4a8c", "#8a5474", "#5a4a94", "#a06a5c", "#6a3c70", "#4a6a8c", "#94586c"))
			out = deep - r.uniform(.08, .2)
			row.append(w.box(a, low + .02, a + l, low + h, out, colour, mix(colour, DEEP, .4),
					top=mix(colour, "#ffe0c0", .35), back=.02)
				+ w.fill(rect(a, low + h - .1, a + l, low + h), mix(colour, "#ffd8c0", .2), out + .003)
				+ label(w, a + l / 2, low + h * .42, out + .005, min(.24, l * .6)))
			a += l + r.uniform(.03, .09)
		# Along a side wall the far ones come first.
		s += "".join(reversed(row))
	return s + post(a0)


LEVELS = (.1, .95, 1.72, 2.45, 3.15, 4.1)


def treasure(w):
	"""What didn't fit into boxes: a rocking horse, a star for the tree, two candlesticks, and the red case."""
	s = ""
	at = lambda a, b: w.at(a, b, .35)
	for a in (-.95, -.62):
		s += turned(ROOM, at(a, 1.74),
			[(0, .09), (.03, .1), (.06, .035), (.2, .025), (.24, .05), (.28, .025), (.4, .022), (.44, .06), (.46, .06)],
			("#6a6a9c", "#c4c4ec", "#ffffff", "#a8a8d8"))
	(x, y), k = ROOM.spot(at(.35, 3.5)), ROOM.size(at(0, 3))
	star = ("M"
		+ "L".join(f"{x + (.28 if i % 2 == 0 else .115) * k * math.sin(math.pi * i / 5):.1f} "
				f"{y - (.28 if i % 2 == 0 else .115) * k * math.cos(math.pi * i / 5):.1f}"
			for i in range(10))
		+ "Z")
	s += (glow(x, y, 120, "#ffd890", .6)
		+ path(star, "#f0c070")
		+ "".join(path(
				f"M{x:.1f} {y:.1f}L{x + .28 * k * math.sin(2 * math.pi * i / 5):.1f} "
					f"{y - .28 * k * math.cos(2 * math.pi * i / 5):.1f}"
					f"L{x + .115 * k * math.sin(2 * math.pi * (i + .5) / 5):.1f} "
					f"{y - .115 * k * math.cos(2 * math.pi * (i + .5) / 5):.1f}z",
				"#fff0c0")
			for i in range(5)))
	s += (w.box(.1, 1.74, .74, 1.98, .52, "#c8304c", "#7a1c44", top="#ff7a7c", back=.1)
		+ w.fill(rect(.1, 1.88, .74, 1.9), "#ffd890", .525)
		+ w.fill(rect(.38, 1.83, .46, 1.93), "#ffd890", .53))
	return s


def strongroom():
	left, right = Plane(ROOM, (LEFT, 0, 0), (0, 0, 1)), Plane(ROOM, (RIGHT, 0, 0), (0, 0, 1))
	w = Plane(ROOM, (0, 0, BACK), (1, 0, 0))
	s = f'<rect x="-60" y="-60" width="1660" height="2040" fill="{DEEP}"/>'
	s += ROOM.wash([(LEFT, HIGH, 1), (RIGHT, HIGH, 1), (RIGHT, HIGH, BACK), (LEFT, HIGH, BACK)], "#5c3c78",
		(0, HIGH, BACK), (0, HIGH, 1.5))
	for x in (-2, -1, 0, 1, 2):
		s += ROOM.face([(x, HIGH, 1), (x + .14, HIGH, 1), (x + .14, HIGH, BACK), (x, HIGH, BACK)], "#8a5c88")
	s += ROOM.wash([(LEFT, 0, .8), (RIGHT, 0, .8), (RIGHT, 0, BACK), (LEFT, 0, BACK)], "#6a4280", (0, 0, BACK),
		(0, 0, 1))
	s += boxes(w, LEFT, -1.15, LEVELS, 4) + boxes(w, 1.1, RIGHT, LEVELS, 21)
	middle = boxes_open(w)
	s += middle + treasure(w) + boxes(left, 1.3, BACK - .6, LEVELS, 8) + boxes(right, 1.3, BACK - .6, LEVELS, 12)
	# A chest in the middle of the floor serves as a table for the light.
	t = Plane(ROOM, (.9, 0, 4.3), (1, 0, 0))
	s += (t.box(-.62, 0, .62, .72, .36, "#8a4a5c", "#5a2c54", top="#d8947c", back=-.36)
		+ "".join(t.box(a, 0, a + .09, .74, .37, GILT, "#8a5a3c", top="#fff0c0", back=-.37) for a in (-.45, .36))
		+ t.box(-.07, .44, .07, .62, .4, "#f0cd8a", "#8a5a3c"))
	for a, h in ((-.3, .3), (0, .46), (.28, .22)):
		p = t.at(a, .72, 0)
		s += (turned(ROOM, p, [(0, .09), (.03, .1), (.05, .04)], ("#8a5a3c", GILT, "#fff0c8", GILT))
			+ candle(ROOM, (p[0], p[1] + .04, p[2]), h, .04, .8))
	x, y = ROOM.spot((.9, 0, 4.2))
	s += glow(x, y, 620, "#ffa868", .4, .3)
	return (s
		+ veil(1536, 0, 600, (0, "#150a34", .66), (1, "#150a34", 0))
		+ veil(1536, 1300, 1920, (0, "#180c38", 0), (1, "#180c38", .78)))


def boxes_open(w):
	"""The shelves of the far wall's middle: wide boards, so that her best things are seen."""
	s = w.fill(rect(-1.15, 0, 1.1, HIGH), "#5c3660")
	for b in (.1, .95, 1.72, 2.45, 3.15):
		s += w.fill(rect(-1.15, b + .5, 1.1, b + .74), "#3a2048", .01, opacity=.5)
	s += low_boxes(w)
	return (s
		+ "".join(w.box(-1.15, b - .05, 1.1, b + .02, .58, "#9a6078", "#5a3458", top="#d89a88", under="#3a2048")
			for b in (.1, .95, 1.72, 2.45, 3.15)))


def low_boxes(w):
	r, s = random.Random(31), ""
	for b, n in ((.12, 3), (.97, 4), (2.47, 4)):
		for i in range(n):
			l = 2.1 / n
			a, colour = -1.08 + i * l, r.choice(("#7a4a8c", "#94586c", "#5a4a94", "#a87060"))
			h = r.uniform(.36, .54)
			s += (w.box(a + .04, b, a + l - .05, b + h, .45, colour, mix(colour, DEEP, .4),
					top=mix(colour, "#ffe0c0", .4), back=.02)
				+ label(w, a + l / 2, b + h * .5, .456))
	return s


PICTURES = {("vault_door",): door, ("strongroom",): strongroom}
