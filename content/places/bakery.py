"""A small bakery street at sunrise. Light: the sun, just up at the end of the street."""
import math
import random
from view import *
from scenery import cloud
from pen import line, sample, stroke

SUN = (916, 912)
V = View(1536, 1920, 880, 1060, 1300, air="#ffc0a0", clear=42, dim=.8,
	lamps=[((1.4, 1.6, 40), "#ffc080", 16, .8), ((2.6, 1.4, 11.6), "#ffb060", 1.6, .4)])
LEFT, DEEP = -3.5, "#3c2068"
ROOF, ROOFLIT, TRIM = "#5c3a80", "#a8688c", "#f4d8c8"


def sky():
	s = veil(1536, 0, 1100, (0, "#6a55b4", 1), (.28, "#a67cc8", 1), (.52, "#e6a0bc", 1), (.74, "#ffc2a4", 1),
		(1, "#ffe2ac", 1))
	r = random.Random(8)
	for x, y, w, h, c, o in ((420, 210, 760, 70, "#c79ad4", .7), (1000, 330, 900, 56, "#f0b4c4", .75),
			(640, 430, 520, 36, "#ffd0c4", .7), (1180, 520, 560, 34, "#ffd8bc", .8), (760, 610, 380, 24, "#ffe4c4", .8),
			(1200, 120, 500, 44, "#8f74c4", .6)):
		s += cloud(x, y, w, h, c, o, r)
	s += glow(*SUN, 900, "#ffd890", .85)
	s += f'<circle cx="{SUN[0]}" cy="{SUN[1]}" r="58" fill="#fffbe6"/>'
	# The town at the end of the street: one tower, a few roofs.
	c = "#d8909c"
	s += path(
		"M560 1062V930l40 -30l40 30v-20l34 -26l34 26v40h20V880l-6 -4V770l10 -8l30 -92l30 92l10 8v106l-6 4V968h44"
			"l26 -16l26 16h34l40 -22l44 22v-12h60V1062z",
		c)
	s += veil(1536, 1060, 1120, (0, "#d8a0a8", 1), (1, "#c890b0", 1))
	return s + path("M760 771h48v6h-48zM776 800a8 10 0 0 1 16 0v24h-16z", "#ffe0b0")


def flowers(w, a0, a1, b, r, out=.3):
	"""A window box: dark green below, a few blossoms in the light."""
	s = w.box(a0, b - .2, a1, b, out, "#8a4a68", "#5c2c58")
	k = 0
	while a0 + k < a1:
		s += w.fill(disc(a0 + k + .06, b + r.uniform(.02, .12), r.uniform(.1, .15), 9),
			r.choice(("#4b7a78", "#3f6470", "#5c8f80")), out * .6)
		k += .13
	for _ in range(int((a1 - a0) * 9)):
		s += w.fill(disc(r.uniform(a0, a1), b + r.uniform(-.02, .24), r.uniform(.035, .06), 7),
			r.choice(("#ff8fa8", "#ffc0c4", "#e85a86")), out * .8)
	return s


def shutters(w, a0, b0, a1, b1, colour, out=.04, r=None, box=True, lit="#7a5aa0"):
	s = w.fill(rect(a0 - .1, b0 - .1, a1 + .1, b1 + .12), TRIM, .015)
	s += w.recess(rect(a0, b0, a1, b1), .2, "#b98aa8",
		w.fill(rect(a0, b0, a1, b1), lit, -.2)
			+ w.fill([(a0, b0), (a0 + (a1 - a0) * .5, b0), (a1, b1), (a0 + .2, b1)], mix(lit, "#ffd0b8", .3), -.19)
			+ w.fill(rect((a0 + a1) / 2 - .035, b0, (a0 + a1) / 2 + .035, b1), TRIM, -.17)
			+ w.fill(rect(a0, b0 * .4 + b1 * .6, a1, b0 * .4 + b1 * .6 + .06), TRIM, -.17))
	l = (a1 - a0) * .52
	for x0, x1 in ((a0 - .08 - l, a0 - .08), (a1 + .08, a1 + .08 + l)):
		s += w.box(x0, b0 - .04, x1, b1 + .04, out + .02, colour, mix(colour, DEEP, .4))
		s += (w.fill(rect(x0 + .07, b0 + .08, x1 - .07, (b0 + b1) / 2 - .04), mix(colour, DEEP, .22), out + .022)
			+ w.fill(rect(x0 + .07, (b0 + b1) / 2 + .05, x1 - .07, b1 - .07), mix(colour, DEEP, .22), out + .022))
	return s + (flowers(w, a0 - .05, a1 + .05, b0 - .08, r) if box and r else "")


def row():
	"""The left side of the street, from far to near."""
	w, s, r = Plane(V, (LEFT, 0, 0), (0, 0, 1)), "", random.Random(3)
	houses = ((34, 41, 6.2, "#c890b0", "#7a62a8"), (28.5, 34, 7.6, "#d89cac", "#8a5a98"),
		(23, 28.5, 6.4, "#b98cc0", "#a85a80"), (17.6, 23, 7.9, "#dca4a8", "#6a6ab0"),
		(12.2, 17.6, 6.7, "#b488bc", "#b05a7c"), (6.2, 12.2, 8.2, "#cf98b0", "#6a62a8"),
		(1, 6.2, 6.9, "#a880b8", "#8a5a98"))
	for a, b, h, wall, wood in houses:
		# Roof, with its gable end where the house is higher than the next one.
		s += V.face([(LEFT - 3.4, h + 2.6, b), (LEFT, h, b), (LEFT - 6, h, b)], wall)
		s += V.face(
			[(LEFT + .4, h - .1, a), (LEFT + .4, h - .1, b), (LEFT - 3.4, h + 2.6, b), (LEFT - 3.4, h + 2.6, a)], ROOF)
		s += V.face([(LEFT - 6, 0, a), (LEFT, 0, a), (LEFT, h, a), (LEFT - 3.4, h + 2.6, a), (LEFT - 6, h, a)],
			mix(wall, DEEP, .35))
		s += (w.wash(rect(a, 0, b, h), wall)
			+ w.wash(rect(a, 0, b, .7), mix(wall, DEEP, .3))
			+ w.box(a, 2.95, b, 3.1, .08, TRIM, mix(TRIM, DEEP, .3)))
		s += w.box(a, h - .3, b, h - .04, .38, mix(TRIM, wall, .3), mix(wall, DEEP, .3), under=mix(wall, DEEP, .45))
		# The sun slips along the wall and catches its far end.
		n = 2
		for i in range(n):
			m = a + (b - a) * (i + .5) / n
			for y in (3.9,) + ((6.0,) if h > 7.3 else ()):
				s += shutters(w, m - .42, y, m + .42, min(y + 1.4, h - .7), wood, r=r, box=i == 0)
		m = a + (b - a) * .3
		s += (w.fill(arch(m - .62, 0, m + .62, 2.5), TRIM, .02)
			+ w.recess(arch(m - .5, 0, m + .5, 2.36), .25, "#a87a9c",
				w.fill(arch(m - .5, 0, m + .5, 2.36), wood, -.25) + w.fill(rect(m - .02, 0, m + .02, 2.4), DEEP, -.24)))
		m = a + (b - a) * .7
		s += shutters(w, m - .5, 1.0, m + .5, 2.35, wood, box=False)
	return s


def pretzel(x, y, s, colour, light):
	half = lambda m: (f"M{x - m * .3 * s:.1f} {y + .36 * s:.1f}C{x - m * .16 * s:.1f} {y + .16 * s:.1f} "
		f"{x + m * .1 * s:.1f} {y + .06 * s:.1f} {x + m * .1 * s:.1f} {y - .2 * s:.1f}"
		f"C{x + m * .14 * s:.1f} {y - .56 * s:.1f} {x + m * .62 * s:.1f} {y - .52 * s:.1f} "
		f"{x + m * .6 * s:.1f} {y - .12 * s:.1f}C{x + m * .58 * s:.1f} {y + .24 * s:.1f} "
		f"{x + m * .3 * s:.1f} {y + .46 * s:.1f} {x:.1f} {y + .46 * s:.1f}")
	d = half(1) + half(-1)
	return (stroke(d, "#6a3440", .19 * s)
		+ stroke(d, colour, .135 * s)
		+ f'<g transform="translate({.02 * s:.1f} {-.03 * s:.1f})">'
		+ stroke(d, light, .035 * s)
		+ "</g>")


def loaf(w, a, b, l, c):
	dome = lambda k, y: w.d(
		[(a + l * k * math.cos(math.pi * i / 10) / 2, b + y + l * .5 * k * math.sin(math.pi * i / 10))
			for i in range(11)],
		c)
	return (path(dome(1, 0), "#8e4a30")
		+ path(dome(.86, .03), "#c47a40")
		+ "".join(path(
				w.d(
					[(a + x * l - .02, b + l * .16), (a + x * l + .03, b + l * .16), (a + x * l + .07, b + l * .32),
						(a + x * l + .02, b + l * .32)],
					c),
				"#ffdca0")
			for x in (-.22, -.02, .18)))


def bakery():
	"""It stands across the street's bend and looks at us: its lines run to a vanishing point of their own."""
	t = math.radians(14)
	w = Plane(V, (.95, 0, 13.2), (math.cos(t), 0, -math.sin(t)))
	r = random.Random(6)
	wide, h, top = 5.4, 5.7, 8.9
	wall, wood = "#f0c4b4", "#4f7c88"
	s = ""
	gable = [(0, 0), (wide, 0), (wide, h), (wide / 2, top), (0, h)]
	# Chimney, its smoke, the roof's edge, the wall.
	s += (w.box(3.9, 7, 4.6, 9.4, -1.0, "#a8688c", "#7a4a80", back=-1.7)
		+ w.box(3.82, 9.3, 4.68, 9.5, -.95, TRIM, "#a8688c", back=-1.75))
	s += w.fill(
		[(-.42, h - .42), (wide / 2, top + .42), (wide + .42, h - .42), (wide + .42, h - .12), (wide / 2, top + .75),
			(-.42, h - .12)],
		ROOF, .42)
	s += w.fill(
		[(-.42, h - .75), (-.42, h - .2), (wide / 2, top + .5), (wide + .42, h - .2), (wide + .42, h - .75),
			(wide, h - .7), (wide / 2, top - .3), (0, h - .7)],
		"#8a5a94", .01)
	s += w.fill(gable, wall) + w.fill([(0, 0), (wide, 0), (wide, .6), (0, .6)], "#9a6c98", .02)
	s += w.fill(
		[(-.3, h - .3), (wide / 2, top + .3), (wide + .3, h - .3), (wide, h - .62), (wide / 2, top - .5), (0, h - .62)],
		"#a06c9c", .02)
	for way in (-1, 1):
		m = wide / 2
		s += w.fill([(m, top + .4), (m + way * (m + .42), h - .42), (m + way * (m + .42), h - .16), (m, top + .68)],
			"#8a5a94" if way > 0 else "#ffd0a8", .43)
		s += w.fill([(m, top + .14), (m + way * (m + .36), h - .66), (m + way * (m + .42), h - .42), (m, top + .4)],
			TRIM, .42)
	o = disc(wide / 2, 7.3, .42)
	s += (w.fill(disc(wide / 2, 7.3, .54), TRIM, .02)
		+ w.fill(o, "#8a62a8", .03)
		+ w.fill(rect(wide / 2 - .03, 6.9, wide / 2 + .03, 7.7), TRIM, .04)
		+ w.fill(rect(wide / 2 - .4, 7.27, wide / 2 + .4, 7.33), TRIM, .04))
	for m in (1.45, 3.95):
		s += shutters(w, m - .45, 4.2, m + .45, 5.55, wood, r=r, lit="#ffc890" if m < 2 else "#8a62a8")
	# The shop.
	s += (w.box(.2, 3.02, wide - .2, 3.5, .16, wood, "#345a6c", top="#8fc0bc")
		+ w.fill(rect(.3, 3.1, wide - .3, 3.14), "#f0cd8a", .17)
		+ w.fill(rect(.3, 3.4, wide - .3, 3.44), "#f0cd8a", .17))
	for i in range(-4, 5):
		s += w.fill(
			[(wide / 2 + i * .16 - .1, 3.27), (wide / 2 + i * .16, 3.34), (wide / 2 + i * .16 + .1, 3.27),
				(wide / 2 + i * .16, 3.2)],
			"#f0cd8a", .17)
	s += (w.fill(rect(.25, .0, wide - .25, 3.02), wood, .05) + w.fill(rect(.4, .12, 3.3, .72), "#3f687a", .06)
		+ w.fill(rect(.5, .2, 1.75, .64), "#5c8f96", .07) + w.fill(rect(1.95, .2, 3.2, .64), "#5c8f96", .07))
	o = rect(.45, .85, 3.25, 2.85)
	inside = (path(w.d(o, .05), "#ffc878")
		+ path(w.d(rect(.4, 2.1, 3.3, 2.9), .05), "#ffe0a0")
		+ path(w.d(rect(.4, .8, 3.3, 1.02), .05), "#c87a4a"))
	for y, n, l in ((1.02, 5, .54), (1.66, 6, .44)):
		inside += (path(w.d(rect(.4, y - .06, 3.3, y), .05), "#a85c40")
			+ "".join(loaf(w, .75 + i * 2.35 / (n - 1), y, l, .05) for i in range(n)))
	s += (clip(w.d(o, .05), inside)
		+ "".join(w.fill(rect(x - .035, .85, x + .035, 2.9), wood, .08) for x in (.45, 1.85, 3.25)))
	s += (w.fill(rect(3.7, 0, 4.95, 2.95), "#345a6c", .07)
		+ w.fill(rect(3.82, .05, 4.83, 2.85), "#5c8f96", .08)
		+ w.fill(rect(3.98, .2, 4.67, .82), "#3f687a", .09)
		+ path(w.d(arch(3.98, 1.0, 4.67, 2.7), .09), "#ffd08a")
		+ w.fill(rect(4.3, .95, 4.35, 2.75), "#5c8f96", .1)
		+ w.fill(disc(3.94, 1.1, .05), "#f0cd8a", .12))
	s += w.box(3.55, 0, 5.1, .14, .5, "#b890b4", "#8a5a94", top="#f0c4c0")
	# The awning: stripes that fall towards the street, scallops at the edge.
	n = 14
	for i in range(n):
		a, b = .3 + i * 3.1 / n, .3 + (i + 1) * 3.1 / n
		c = "#fff0e0" if i % 2 else "#d9587c"
		s += V.face([w.at(a, 3.0, .1), w.at(b, 3.0, .1), w.at(b, 2.5, 1.1), w.at(a, 2.5, 1.1)], c)
		m, q = (a + b) / 2, (b - a) / 2
		s += w.fill(
			[(a, 2.5)]
				+ [(m - q * math.cos(math.pi * k / 8), 2.32 - .1 * math.sin(math.pi * k / 8)) for k in range(9)]
				+ [(b, 2.5)],
			mix(c, "#7a3f88", .25), 1.1)
	# The sign, hung out over the street.
	x, y = V.spot(w.at(-.62, 4.55, .3))
	ax, ay = V.spot(w.at(0, 5.2, .3))
	k = V.size(w.at(0, 4, 0))
	s += stroke(
		f"M{ax:.1f} {ay:.1f}H{x - .42 * k:.1f}M{ax:.1f} {ay + .5 * k:.1f}"
			f"Q{x + .3 * k:.1f} {ay + .42 * k:.1f} {x:.1f} {ay:.1f}M{x - .25 * k:.1f} {ay:.1f}V{y - .34 * k:.1f}"
			f"M{x + .25 * k:.1f} {ay:.1f}V{y - .34 * k:.1f}",
		"#4a2a68", .05 * k)
	s += pretzel(x, y, .86 * k, "#e09a4c", "#fff0c0")
	# Two tubs with little trees beside the door.
	for a in (.1, 3.5):
		p = w.at(a, 0, .75 if a > 1 else .6)
		s += (turned(V, p, [(0, .2), (.42, .27)], ("#7a4a80", "#b0688c", "#e8a08c"))
			+ turned(V, p, [(.42, .03), (.9, .03)], ("#5c3a60", "#8a5a70")))
		x, y = V.spot((p[0], 1.2, p[2]))
		ball = lambda dx, dy: (f"M{x + (dx - .38) * k:.1f} {y + dy * k:.1f}"
			f"a{.38 * k:.1f} {.38 * k:.1f} 0 1 1 {.76 * k:.1f} 0a{.38 * k:.1f} {.38 * k:.1f} 0 1 1 {-.76 * k:.1f} 0z")
		s += (path(ball(0, 0), "#a8c08c")
			+ clip(ball(0, 0), path(ball(.06, .06), "#5c8a84") + path(ball(.15, .14), "#3f6470")))
	return s


def street():
	ground = Plane(V, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s = ground.wash(rect(.5, -14, 60, 14), "#9a72ac")
	r = random.Random(9)
	z = 1.15
	while z < 17:
		d = .3
		x = -3.4 + r.uniform(0, .3)
		while x < 5.2:
			l = r.uniform(.3, .5)
			if r.random() < .6:
				s += ground.fill(
					[(z + .03, x + .05), (z + .015, x + l / 2), (z + .03, x + l - .05), (z + d / 2, x + l - .02),
						(z + d - .04, x + l - .05), (z + d - .025, x + l / 2), (z + d - .04, x + .05),
						(z + d / 2, x + .02)],
					r.choice(("#a87cb4", "#8d66a4", "#b488b4", "#a074ac")))
			x += l
		z += d
	s += (V.wash([(LEFT, .12, .8), (LEFT + .9, .12, .8), (LEFT + .9, .12, 41), (LEFT, .12, 41)], "#b088b8",
			(LEFT, 0, .8), (LEFT, 0, 41))
		+ V.wash([(LEFT + .9, .12, .8), (LEFT + .9, 0, .8), (LEFT + .9, 0, 41), (LEFT + .9, .12, 41)], "#6a4690",
			(LEFT, 0, .8), (LEFT, 0, 41)))
	# The sun comes down the street: a bright wedge between the houses' shadows, whose edges meet under the sun.
	edge = lambda p, y: (SUN[0] + (p[0] - SUN[0]) * (y - 1060) / (p[1] - 1060), y)
	corner, kerb = V.spot((.75, 0, 13.4)), V.spot((LEFT + 1.0, 0, 9))
	(a, _), (b, _) = edge(corner, 1990), edge(kerb, 1990)
	d, f = down(1060, 1900, (0, "#fff0b8", .95), (.14, "#ffd09a", .7), (.45, "#ffb090", .4), (1, "#ff9a8a", .08))
	g, h = down(1150, 1900, (0, "#5a3488", .5), (.5, "#5a3488", .42), (1, "#5a3488", .2))
	s += (d
		+ soft(
			path(f"M{SUN[0] - 46} 1072L{SUN[0] + 18} 1072L{corner[0]:.0f} {corner[1]:.0f}L{a:.0f} 1990L{b:.0f} 1990z",
				f),
			5))
	return s + g + soft(path(f"M{corner[0]:.0f} {corner[1]:.0f}L{a:.0f} 1990L1640 1990L1640 1190z", h), 3)


def branch():
	"""Climbing roses from the near house, before the lens."""
	r = random.Random(21)
	s = (stroke(line("-20,60 160,130 330,110 470,180 560,270"), "#3a2058", 9)
		+ stroke(line("-20,200 90,260 170,380 190,500"), "#3a2058", 7)
		+ stroke(line("250,118 330,210 350,300"), "#3a2058", 5))
	spots = [p
		for t, n in (("-20,60 160,130 330,110 470,180 560,270", 34), ("-20,200 90,260 170,380 190,500", 24),
			("250,118 330,210 350,300", 12))
		for p in sample(t, n)]
	for p in spots:
		for _ in range(2):
			t, l = r.uniform(0, 2 * math.pi), r.uniform(34, 62)
			q = p + complex(r.uniform(-22, 22), r.uniform(-18, 26))
			e = q + l * complex(math.cos(t), abs(math.sin(t)) * .9 + .1)
			n = (e - q) * 1j * .28
			m = (q + e) / 2
			s += path(
				f"M{q.real:.0f} {q.imag:.0f}Q{(m + n).real:.0f} {(m + n).imag:.0f} {e.real:.0f} {e.imag:.0f}"
					f"Q{(m - n).real:.0f} {(m - n).imag:.0f} {q.real:.0f} {q.imag:.0f}z",
				r.choice(("#35305f", "#46487a", "#2e2654", "#5f6a90")))
	for p in spots[::6]:
		x, y, k = p.real + r.uniform(-10, 20), p.imag + r.uniform(0, 26), r.uniform(20, 30)
		for ring, (n, far, size, c) in enumerate(((5, .62, .62, "#a83c74"), (5, .42, .5, "#cc5a86"),
				(3, .2, .36, "#ea8a9c"))):
			for i in range(n):
				t = 2 * math.pi * i / n + ring * .6 + x
				s += (f'<circle cx="{x + far * k * math.cos(t):.0f}" cy="{y + far * k * math.sin(t):.0f}" '
					f'r="{size * k:.0f}" fill="{mix(c, "#ffd0b8", .16 * (1 + math.cos(t + .7)))}"/>')
		s += f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{k * .16:.0f}" fill="#c04a7c"/>'
	return soft(s, 2)


def picture():
	s = sky() + street() + row()
	s += soft(path(brush("1440,250 1420,180 1470,110 1440,30 1500,-40", 18, 50, 80, 110), "#ffe0d0", opacity=.5), 12)
	s += bakery()
	s += glow(*SUN, 560, "#ffdc98", .7) + glow(*SUN, 1300, "#ff9e78", .22)
	s += branch()
	s += veil(1536, 1250, 1920, (0, "#2a1450", 0), (1, "#2a1450", .62))
	return s


PICTURES = {("street",): picture}
