"""A small town that has no Thursdays, early on a Friday; and the Thursday, in the suitcase of the woman who won it.
Light: the sun, and lamps that were thrown away."""
import random
from scenery import *
from pen import line, points

V = View(1536, 1920, 790, 1060, 1250, eye=1.55, air="#d8dcb8", clear=90, dim=.82,
	lamps=(((4, 6, 4), "#fff0b8", 6, .3),))
W = Plane(V, (0, 0, 9.6), (1, 0, 0))
DEEP, CREAM = "#2c4c50", "#fff4d4"


def sky():
	s = veil(1536, 0, 700, (0, "#7cb8b0", 1), (.5, "#b8d8b8", 1), (1, "#fff0c0", 1))
	for x, y, w, h, c, o, n in ((360, 150, 700, 50, "#a8d0bc", .9, 1), (1180, 90, 620, 44, "#d8e8c4", .9, 2)):
		s += cloud(x, y, w, h, c, o, random.Random(n))
	# The bell tower. The bell clears its throat.
	bell = (path("M706 700V190H874V700z", "#d8c8a0") + path("M842 700V190H874V700z", "#fff0c8")
		+ path("M690 196L790 30L890 196z", "#5c9088") + path("M790 30L890 196H846z", "#a8d0b8")
		+ path("M690 196H890v12H690z", CREAM))
	bell += (path("M742 330V262a48 48 0 0 1 96 0v68z", "#3c6468")
		+ path("M766 316q4 -8 5 -30q2 -24 19 -26q17 2 19 26q1 22 5 30z", "#d8a448")
		+ path("M798 262q10 6 11 24q1 22 5 30h-9z", "#fff0b0")
		+ '<circle cx="790" cy="320" r="6" fill="#8a5c34"/>')
	return s + group(bell, transform="translate(0 -84)")


def watcher(w, a, b, wide, high, r):
	"""One of forty windows. Behind each of them one of us holds his breath."""
	curtain = r.choice(("#fffaec", "#f8e0c0", "#d8ecd8", "#f4ccb8"))
	skin = r.choice(("#e8b08c", "#c88a64", "#f4c8a8", "#a86c4c"))
	hair = r.choice(("#5c3c34", "#a8a8a8", "#c88c44", "#33282c", "#e8e4dc"))
	way, m = r.choice((-1, 1)), a + wide / 2
	s = w.fill(rect(a - .07, b - .07, a + wide + .07, b + high + .07), CREAM, .015)
	o = rect(a, b, a + wide, b + high)
	e = m + way * wide * .12
	inner = (w.fill(o, "#3c6468", -.12)
		+ path(w.d(disc(e - way * .02, b + high * .5, .15, 14), -.11), skin)
		+ path(
			w.d(
				[(e - .16, b + high * .52), (e - .13, b + high * .52 + .13), (e, b + high * .52 + .18),
					(e + .13, b + high * .52 + .13), (e + .16, b + high * .52)],
				-.105),
			hair))
	inner += (path(w.d([(e - .2, b), (e - .16, b + high * .3), (e + .16, b + high * .3), (e + .2, b)], -.11),
			r.choice(("#b8584c", "#4c7ca0", "#d8a448", "#6c8c64")))
		+ path(w.d(disc(e + way * .07, b + high * .52, .026, 8), -.1), "#1c2c34"))
	# The curtain is drawn as far as his eye.
	other = a if way > 0 else a + wide
	inner += w.fill(
		[(other, b), (other, b + high), (e - way * .06, b + high), (e - way * .02, b + high * .6),
			(e - way * .05, b + high * .3), (e - way * .01, b)],
		curtain, -.09)
	return (s
		+ w.recess(o, .12, "#c8b890", inner)
		+ w.fill(rect(m - .02, b, m + .02, b + high), CREAM, -.02)
		+ w.fill(rect(a, b + high * .68, a + wide, b + high * .68 + .04), CREAM, -.02)
		+ w.box(a - .1, b - .15, a + wide + .1, b - .07, .14, CREAM, "#b8a880"))


def houses():
	s, r = "", random.Random(5)
	for i, (a0, a1, h, wall, roof) in enumerate(((-6.4, -3.5, 7.2, "#a8c8ac", "#5c9088"),
			(-3.5, -1.15, 6.6, "#f0d49c", "#c87c54"), (-1.15, 1.5, 6.5, "#e8e4c0", "#6c9c8c"),
			(1.5, 3.75, 6.4, "#e8b088", "#8c6450"), (3.75, 6.6, 7.4, "#b8d0b0", "#c87c54"))):
		m = (a0 + a1) / 2
		s += (W.fill([(a0 - .1, h - .1), (m, h + 1.7), (a1 + .1, h - .1)], roof, .02)
			+ W.wash(rect(a0, 0, a1, h), wall)
			+ W.fill([(a0, h - .1), (m, h + 1.35), (a1, h - .1)], wall, .03)
			+ W.fill(rect(a1 - .1, 0, a1, h), mix(wall, DEEP, .3), .005)
			+ W.fill(rect(a0, 0, a0 + .07, h), mix(wall, "#ffffff", .5), .005))
		s += (W.box(a0, 3.02, a1, 3.14, .1, CREAM, "#b8a880", under="#8c8468")
			+ W.fill(disc(m, h + .42, .24), CREAM, .035)
			+ W.fill(disc(m, h + .42, .18), "#3c6468", .04))
		n = 3 if i == 2 else 2
		wide = (a1 - a0 - .5) / n
		for b in (3.55, 5.2):
			for k in range(n):
				s += watcher(W, a0 + .25 + wide * (k + .5) - .4, b, .8, 1.12, r)
	return s


def calendar(a, b, wide, high):
	"""Between Wednesday and Friday she leaves a gap, as wide as a day."""
	s = (W.fill(rect(a, b, a + wide, b + high), "#ffffff", .06)
		+ W.fill(rect(a, b + high * .8, a + wide, b + high), "#d8645c", .064)
		+ W.fill(rect(a, b + high * .8, a + wide, b + high * .82), "#a83c44", .066))
	for col in range(7):
		if col == 3:
			continue
		for row in range(4):
			x, y = a + wide * (.07 + col * .128), b + high * (.08 + row * .175)
			s += W.fill(rect(x, y, x + wide * .1, y + high * .12), "#a8c8ac" if col < 5 else "#f0b088", .066)
	return s


def shops():
	s = ""
	# Hers, with the calendars.
	s += (W.fill(rect(-3.42, 0, -1.22, 2.98), "#4c8488", .03)
		+ W.fill(rect(-3.3, .7, -2.0, 2.6), CREAM, .035)
		+ W.fill(rect(-3.22, .78, -2.08, 2.52), "#3c6468", .04)
		+ calendar(-3.14, 1.12, .98, 1.26))
	s += (W.fill(rect(-1.86, 0, -1.34, 2.5), "#d8a448", .04)
		+ W.fill(rect(-1.78, 1.1, -1.42, 2.4), "#ffe8a8", .045)
		+ W.box(-3.42, 2.66, -1.22, 2.98, .16, "#d8845c", "#8c5c44", top=CREAM))
	# The bakery.
	s += (W.fill(rect(-1.05, 0, 1.4, 2.98), "#c8705c", .03)
		+ W.fill(rect(-.9, .72, .5, 2.4), CREAM, .035)
		+ W.fill(rect(-.82, .8, .42, 2.32), "#ffdc98", .04))
	for b in (.8, 1.32, 1.84):
		s += (W.fill(rect(-.82, b, .42, b + .05), "#a8684c", .045)
			+ "".join(W.fill(
					[(x + .13 * math.cos(math.pi * k / 8), b + .05 + .17 * math.sin(math.pi * k / 8))
						for k in range(9)],
					"#d8904c", .05)
				for x in [-.64 + i * .3 for i in range(4)]))
	s += W.fill(rect(.72, 0, 1.26, 2.4), "#8c4c44", .04) + W.fill(rect(.8, 1.1, 1.18, 2.3), "#ffdc98", .045)
	for i in range(12):
		a, b = -1.05 + i * 2.45 / 12, -1.05 + (i + 1) * 2.45 / 12
		s += V.face([W.at(a, 2.95, .05), W.at(b, 2.95, .05), W.at(b, 2.45, .8), W.at(a, 2.45, .8)],
			CREAM if i % 2 else "#5c9c8c")
	# Two more doors, both shut since she came.
	for a, c in ((2.3, "#4c8488"), (4.6, "#c8705c"), (-5.2, "#c8705c")):
		s += (W.fill(arch(a - .12, 0, a + 1.02, 2.62), CREAM, .02)
			+ W.fill(arch(a, 0, a + .9, 2.5), c, .03)
			+ W.fill(rect(a + .44, 0, a + .46, 2.4), DEEP, .035))
	return s


def cards():
	"""A table as green as hope, two chairs, and a small suitcase that drips."""
	h, z = .78, 3.3
	s = stand(V, (.74, 0, z + .2),
		'<ellipse rx="76" ry="9" fill="#2c4c50" opacity=".4"/>'
			+ stroke("M0 -70V-10M0 -14L-34 0M0 -14L34 0M0 -14L6 4", "#8a5434", 7)
			+ stroke("M2 -70V-12", "#d89c64", 2))
	ring = lambda r, up: [(.74 + r * math.cos(t), h + up, z + .2 + r * .72 * math.sin(t))
		for t in [2 * math.pi * i / 48 for i in range(48)]]
	s += (V.face(ring(.66, -.06), "#6c4430") + V.face(ring(.66, 0), "#b87c4c") + V.face(ring(.6, .002), "#3c8c6c")
		+ V.face(ring(.42, .003), "#48987a"))
	queen = lambda c: path("M-8 5L-6 -5H8L6 5z", "#ffffff") + path("M-3 2L0 -3L3 2z", c)
	for x, dz, turn, c in ((.38, .02, -14, "#e0485c"), (.46, -.1, 6, "#e0485c"), (.58, -.2, 18, "#2c3c44"),
			(.72, -.24, 2, "#2c3c44")):
		s += stand(V, (x, h + .01, z + .2 + dz), f'<g transform="scale(.78)">{queen(c)}</g>', turn)
	case = (path("M-26 0H26V-22H-26z", "#c8703c")
		+ path("M-26 0V-22h8V0zM18 0V-22h8V0z", "#8a4430")
		+ path("M18 -22h3V0h-3z", "#ffc890")
		+ path("M-26 -22L-20 -52H32L26 -22z", "#8a4430")
		+ path("M-21 -24L-16 -48H27L22 -24z", "#4c3c8c")
		+ path("M-2 -24L2 -48H27L22 -24z", "#6c54a8")
		+ '<circle cx="12" cy="-38" r="3.6" fill="#ffe8a0"/>'
		+ stroke("M-12 -44l-2 8M-2 -40l-2 8M6 -34l-2 7M-8 -32l-2 6", "#c8dcff", 1)
		+ path("M-3 -14H3V-9H-3z", "#f0c878"))
	s += stand(V, (.96, h, z + .28), case)
	return (s
		+ "".join(stand(V, (x, h - .04 - i * .16, z - .3), path("M0 -7Q4 0 0 3T0 -7z", "#a8dcf0", opacity=.9))
			for i, x in enumerate((1.0, 1.01, 1.0))))


def street():
	s = sky() + houses() + shops()
	s += (V.wash([(-12, 0, .7), (12, 0, .7), (12, 0, 9.6), (-12, 0, 9.6)], "#c8c49c", (0, 0, 9.6), (0, 0, 1))
		+ V.wash([(-12, .06, 8.5), (12, .06, 8.5), (12, .06, 9.6), (-12, .06, 9.6)], "#e4dcb4", (0, 0, 9.6),
			(0, 0, 8.5))
		+ V.face([(-12, .06, 8.5), (12, .06, 8.5), (12, 0, 8.5), (-12, 0, 8.5)], "#8c9880"))
	s += paving(V, -5.2, 5.2, 1.2, 8.3, ("#d4d0a8", "#b8b890", "#c0c09c", "#dcd8b4"), 6)
	# The shadow of the other side of the square, where the rest of the town stands behind its curtains.
	s += soft(
		path(
			V.outline([(-12, 0, .7), (12, 0, .7), (12, 0, 2.4), (4, 0, 2.7), (2.2, 0, 2.2), (-.4, 0, 2.5),
				(-2.4, 0, 2.1), (-12, 0, 2.6)]),
			"#3c6468", opacity=.35),
		3)
	return (s
		+ cards()
		+ veil(1536, 0, 300, (0, "#2c6468", .4), (1, "#2c6468", 0))
		+ veil(1536, 1420, 1920, (0, "#1c4044", 0), (1, "#1c4044", .66)))


# The other day, seen from above the clouds.

U = View(1536, 1920, 1000, 110, 1080, eye=7.2, air="#5c3c98", clear=46, dim=.62,
	lamps=[((-1.5, 3.2, z), "#ffcf84", 2.4, .9) for z in (6.6, 10.6, 14.6, 18.6)])


def mother():
	"""She said Thursday."""
	s = (path(shape("-15,-122! 15,-122! 23,-70 27,-26! -27,-26! -23,-70"), "#d8a048")
		+ path(shape("4,-122! 15,-122! 23,-70 27,-26! 12,-26! 13,-80"), "#ffe0a0")
		+ path("M-12 -27h8v25h-13v-5h5zM6 -27h8v25H3v-5h3z", "#2c1c48")
		+ path("M-16 -88H17V-81H-16z", "#8a5434"))
	s += ('<circle cx="0" cy="-134" r="13" fill="#f4c8a8"/>'
		+ path("M-14 -133Q-15 -149 0 -149T14 -133Q8 -142 0 -142T-14 -133z", "#8a4430")
		+ path("M-17 -143Q0 -158 17 -143Q10 -160 0 -160T-17 -143z", "#c8485c")
		+ '<circle cx="-4.6" cy="-135" r="1.5" fill="#2c1c48"/><circle cx="4.6" cy="-135" r="1.5" fill="#2c1c48"/>'
		+ stroke("M-4 -128q4 3 8 0", "#a8485c", 1.5))
	return ('<ellipse rx="40" ry="10" fill="#140a34" opacity=".5"/>'
		+ s
		+ path("M-58 -2V-36H-24V-2z", "#c8703c")
		+ path("M-58 -22H-24V-18H-58z", "#8a4430")
		+ stroke("M-48 -36v-6h14v6", "#8a4430", 3)
		+ stroke("M14 -112L-30 -40", "#d8a048", 7))


def thursday():
	g = Plane(U, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s = (path("M-60 -60H1600V1980H-60z", "#3c2870")
		+ veil(1536, 0, 300, (0, "#3c2480", 1), (.4, "#8c58b0", 1), (1, "#3c2870", 1))
		+ g.wash(rect(3.2, -12, 60, 12), "#3c2870"))
	s += g.wash(rect(3.2, -4.6, 60, 1.4), "#7c5cb0") + g.wash(rect(3.2, 1.12, 60, 1.26), "#ffe0a8")
	r = random.Random(4)
	for j in range(26):
		for i in range(6):
			if r.random() < .5:
				s += g.fill(rect(3.2 + j * 1.2, -4.6 + i, 4.4 + j * 1.2, min(-3.6 + i, 1.1)),
					r.choice(("#6c4ca4", "#8c6cbc")), opacity=.6)
	# The old lamps, and what they do to wet stone.
	for z in (18.6, 14.6, 10.6, 6.6):
		(x, y), k = U.spot((-1.5, 0, z)), U.size((-1.5, 0, z))
		s += glow(x, y + .3 * k, 1.9 * k, "#ffc070", .7, .6)
	for x in (2.0, 3.4):
		s += g.wash(rect(3.2, x, 60, x + .09), "#c8a8d8")
	w = Plane(U, (1.75, 0, 0), (0, 0, 1))
	for a in (31, 19.5, 8):
		s += w.wash(rect(a, .3, a + 11, 2.9), "#a83c5c") + w.wash(rect(a, 1.2, a + 11, 1.28), "#ffd0a0", .01)
		for i in reversed(range(7)):
			s += w.fill(rect(a + .6 + i * 1.45, 1.5, a + 1.7 + i * 1.45, 2.5), "#ffd890", .012)
		s += (U.wash([w.at(a, 2.9), w.at(a + 11, 2.9), (4.2, 2.9, a + 11), (4.2, 2.9, a)], "#4c2c70", (3, 2.9, a),
				(3, 2.9, a + 11))
			+ U.wash([w.at(a, 2.9), w.at(a + 11, 2.9), (2.3, 3.2, a + 11), (2.3, 3.2, a)], "#8c64b0", (2, 3, a),
				(2, 3, a + 11)))
	for z in (18.6, 14.6, 10.6, 6.6):
		(x, y), (u, v), k = U.spot((-1.5, 0, z)), U.spot((-1.5, 3.2, z)), U.size((-1.5, 3.2, z))
		s += (stroke(f"M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}", "#24144c", round(.09 * k))
			+ glow(u, v, 1.2 * k, "#ffd890", .9)
			+ path(f"M{u - .16 * k:.0f} {v - .1 * k:.0f}h{.32 * k:.0f}l{-.07 * k:.0f} {.4 * k:.0f}h{-.18 * k:.0f}z",
				"#fff4c8")
			+ path(f"M{u - .22 * k:.0f} {v - .1 * k:.0f}L{u:.0f} {v - .3 * k:.0f}L{u + .22 * k:.0f} {v - .1 * k:.0f}z",
				"#24144c"))
	(x, y), (u, v), k = U.spot((.72, 0, 9.6)), U.spot((.72, 3.3, 9.6)), U.size((.72, 3.3, 9.6))
	s += (stroke(f"M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}", "#24144c", round(.09 * k))
		+ glow(u, v, 1.5 * k, "#ffe0b0", .6)
		+ clock(u, v, .5 * k, 8, 5, ink="#38204d"))
	s += stand(U, (.56, 0, 8.9), f'<g transform="scale(1.15)">{mother()}</g>')
	# Rain, as the clouds see it: it runs together far below.
	drops = ""
	for _ in range(260):
		t, q = r.uniform(0, 2 * math.pi), r.uniform(160, 1300)
		a, b, l = 900 + q * math.cos(t), 1250 + q * math.sin(t), q * r.uniform(.05, .13)
		drops += f"M{a:.0f} {b:.0f}l{-l * math.cos(t):.0f} {-l * math.sin(t):.0f}"
	return s + stroke(drops, "#e8e0ff", 2.4, opacity=.5)


def suitcase():
	"""One Thursday, complete. Worn once."""
	s = ('<rect x="-60" y="-60" width="1660" height="2040" fill="#3c8c6c"/>'
		+ "".join(stroke(f"M-60 {y}H1600", "#348062", 3) for y in range(-40, 1980, 22)))
	box = lambda d, r: (f"M{262 + d + r} {-90}H{1274 - d - r}q{r} 0 {r} {r}V{1500 - d - r}q0 {r} {-r} {r}H{262 + d + r}"
		f"q{-r} 0 {-r} {-r}V{-90 + r}q0 {-r} {r} {-r}z")
	s += (soft(path(box(-18, 60), "#0c3c34", opacity=.6, transform="translate(10 26)"), 12)
		+ path(box(0, 56), "#c8703c")
		+ path(box(8, 50), "#a85434")
		+ path(box(30, 40), "#e0905c"))
	s += (stroke(box(19, 44), "#ffdca8", 4, stroke_dasharray="16 12")
		+ path(box(44, 30), "#4c2438")
		+ clip(box(52, 26), thursday() + path(box(52, 26), "none", stroke="#1c0c34", stroke_width="46", opacity=".4")))
	# Its locks, and the cards that won it: four queens.
	for x in (440, 1096):
		s += (path(f"M{x - 44} 1462h88v58q0 14 -14 14h-60q-14 0 -14 -14z", "#8a5c34")
			+ path(f"M{x - 40} 1460h80v52q0 12 -12 12h-56q-12 0 -12 -12z", "#f0c878")
			+ path(f"M{x + 22} 1460h18v52q0 12 -12 12h-6z", "#fff4c8")
			+ f'<circle cx="{x}" cy="1486" r="8" fill="#5c3434"/>'
			+ path(f"M{x - 4} 1488h8l3 20h-14z", "#5c3434"))
	suits = ("M0 18Q-26 -4 -13 -16Q-4 -22 0 -9Q4 -22 13 -16Q26 -4 0 18z", "M0 -20L15 0L0 20L-15 0z",
		"M0 -20Q26 2 13 13Q5 16 2 9L6 20H-6L-2 9Q-5 16 -13 13Q-26 2 0 -20z",
		"M-6 20L-2 8Q-8 16 -15 9Q-20 -2 -8 -4Q-14 -18 0 -20Q14 -18 8 -4Q20 -2 15 9Q8 16 2 8L6 20z")
	for i, d in enumerate(suits):
		c = "#e0485c" if i < 2 else "#2c3444"
		lady = ('<circle cy="-16" r="22" fill="#f4c8a8"/>'
			+ path("M-24 -14Q-26 -42 0 -42T24 -14Q14 -30 0 -30T-24 -14z",
				("#8a4430", "#d8a048", "#33242c", "#a8a8b8")[i])
			+ path("M-20 -38l-4 -20l13 9l11 -15l11 15l13 -9l-4 20q-20 -8 -40 0z", "#f0c878")
			+ path("M-36 56Q-32 8 0 8T36 56z", c)
			+ stroke("M-8 -16h1M8 -16h1M-5 -5q5 4 10 0", "#2c1c38", 3.4))
		s += (f'<g transform="translate({556 + i * 142} {1690 + abs(i - 1.5) * 16:.0f}) rotate({(i - 1.5) * 9:.0f})">'
			+ path("M-70 -104H70V104H-70z", "#0c3c34", opacity=.4, transform="translate(6 9)")
			+ path("M-70 -104H70V104H-70z", "#fffaf0")
			+ path("M-70 -104h14V104h-14z", "#ecdccc")
			+ group(path(d, c), transform="translate(-44 -76)")
			+ group(path(d, c), transform="translate(44 76) rotate(180)")
			+ lady
			+ "</g>")
	return s + veil(1536, 1540, 1920, (0, "#0c3430", 0), (1, "#0c3430", .5))


# Whoever pays for it may stand in it.

D = View(1536, 1920, 850, 1060, 1250, eye=1.55, air="#7c4ca8", clear=50, dim=.62,
	lamps=[((-1.2, 3.0, z), "#ffcf84", 2.6, .95) for z in (6, 11, 16)])


def platform():
	s = (veil(1536, 0, 1090, (0, "#2c1868", 1), (.6, "#7c4ca8", 1), (1, "#f0a8b0", 1))
		+ path("M-60 1040H1600V1300H-60z", "#6c4498"))
	r = random.Random(5)
	x = -40
	while x < 900:
		w, h = r.uniform(50, 90), r.uniform(40, 90)
		s += (path(f"M{x:.0f} 1064v{-h:.0f}l{w / 2:.0f} {-w * .4:.0f}l{w / 2:.0f} {w * .4:.0f}v{h:.0f}z", "#5c3888")
			+ (f'<rect x="{x + w * .4:.0f}" y="{1060 - h * .7:.0f}" width="9" height="12" fill="#ffd08c"/>'
				if r.random() < .5 else ""))
		x += w * r.uniform(.9, 1.3)
	g, w = Plane(D, (0, 0, 0), (0, 0, 1), (1, 0, 0)), Plane(D, (1.9, 0, 0), (0, 0, 1))

	def train():
		t = ""
		for a in (26, 14.5, 3):
			t += (w.wash(rect(a, -.5, a + 11, .2), "#24144c")
				+ w.wash(rect(a, .2, a + 11, 3.1), "#a83c5c")
				+ w.wash(rect(a, 1.2, a + 11, 1.27), "#ffd0a0", .01)
				+ w.wash(rect(a, 3.0, a + 11, 3.4), "#4c2c70", .02))
			t += "".join(w.fill(arch(a + .5 + i * 1.5, 1.45, a + 1.6 + i * 1.5, 2.7, .12), "#ffd890", .012)
				for i in reversed(range(7)))
		return t
	s += train() + g.wash(rect(.7, -14, 40, 1.6), "#7c58b4")
	for _ in range(70):
		z, x = 1.2 * int(r.uniform(1, 22)), int(r.uniform(-6, 1))
		s += g.fill(rect(z, x, z + 1.2, x + 1), r.choice(("#6c4ca4", "#8c68c0")), opacity=.6)
	s += (clip(g.d(rect(.7, -14, 40, 1.6)), group(D.mirrored(train), filter="url(#wet2)", opacity=.4))
		+ g.wash(rect(.7, 1.3, 40, 1.44), "#ffe0a8"))
	for z in (16, 11, 6):
		(x, y), (u, v), k = D.spot((-1.2, 0, z)), D.spot((-1.2, 3.0, z)), D.size((-1.2, 3, z))
		s += (glow(x, y, 1.5 * k, "#ffc070", .7, .4)
			+ stroke(f"M{x:.0f} {y:.0f}V{v:.0f}", "#24144c", round(.08 * k))
			+ glow(u, v, 1.6 * k, "#ffd890", .9)
			+ path(
				f"M{u - .15 * k:.0f} {v:.0f}L{u - .22 * k:.0f} {v - .42 * k:.0f}h{.44 * k:.0f}"
					f"L{u + .15 * k:.0f} {v:.0f}z",
				"#fff4c8")
			+ path(
				f"M{u - .27 * k:.0f} {v - .42 * k:.0f}L{u:.0f} {v - .62 * k:.0f}L{u + .27 * k:.0f} {v - .42 * k:.0f}z",
				"#24144c"))
	drops = ""
	for _ in range(330):
		a, b, l = r.uniform(0, 1600), r.uniform(420, 1700), r.uniform(40, 120)
		drops += f"M{a:.0f} {b:.0f}l{-l * .1:.0f} {l:.0f}"
	return s + stroke(drops, "#f0e4ff", 2.2, opacity=.42)


def mitten():
	"""Her hand round something, in a coat that she keeps for Sundays."""
	sleeve, wool = "-260,1370! 60,1150 214,1050! 290,1190! 160,1330 -260,1640!", "#c8485c"
	s = (path(shape(sleeve), "#d8a048")
		+ crescent(sleeve, 0, -34, "#9c6838")
		+ crescent(sleeve, 3, 18, "#ffe0a0")
		+ path(shape("196,1050! 246,1022! 322,1166! 272,1206!"), "#8a4430"))
	palm = "250,1040! 300,990 372,976 420,1010 428,1080 390,1140 330,1170 296,1160!"
	s += path(shape(palm), wool) + crescent(palm, -8, -14, "#8a2c4c")
	for d in ("330,1000 390,986 440,1000 436,1030", "330,1040 400,1026 450,1040 442,1072",
			"330,1082 396,1070 440,1082 430,1112", "330,1122 384,1112 420,1122 410,1146"):
		s += (stroke(line(d), "#8a2c4c", 46)
			+ stroke(line(d), wool, 38)
			+ stroke(line([(x, y - 9, c) for x, y, c in points(d)]), "#ff9c9c", 6, opacity=.8))
	return s


def umbrella():
	"""She holds half of hers over you, and shares a hot chestnut."""
	s, top, n = platform(), (560, 70), 8
	edge = [(-330 + 2050 * i / n, 330 + 190 * abs(i / n - .46) * 2) for i in range(n + 1)]
	for i, ((a, b), (c, d)) in enumerate(zip(edge, edge[1:])):
		m = ((a + c) / 2, (b + d) / 2 - 74)
		s += (path(f"M{top[0]} {top[1] - 400}L{a:.0f} {b:.0f}Q{m[0]:.0f} {m[1]:.0f} {c:.0f} {d:.0f}z",
				("#c83c50", "#b03048")[i % 2])
			+ path(
				f"M{a:.0f} {b:.0f}Q{m[0]:.0f} {m[1]:.0f} {c:.0f} {d:.0f}L{c:.0f} {d - 15:.0f}"
					f"Q{m[0]:.0f} {m[1] - 15:.0f} {a:.0f} {b - 15:.0f}z",
				"#ff9488"))
	s += "".join(stroke(f"M{top[0]} {top[1] - 400}L{a:.0f} {b:.0f}", "#5c1c3c", 9)
			+ stroke(f"M{top[0] + 3} {top[1] - 400}L{a + 3:.0f} {b:.0f}", "#f0c8b8", 2.5)
			+ f'<circle cx="{a:.0f}" cy="{b + 4:.0f}" r="9" fill="#f0c878"/>'
			+ path(f"M{a:.0f} {b + 22:.0f}q12 26 0 34q-12 -8 0 -34z", "#d8e8ff")
			+ path(f"M{a - 4:.0f} {b + 92:.0f}q8 18 0 24q-8 -6 0 -24z", "#d8e8ff", opacity=.8)
		for a, b in edge)
	s += (stroke("M486 -60L352 1180", "#6c4430", 26)
		+ stroke("M492 -60L358 1180", "#e0a878", 6)
		+ stroke("M352 1180q-8 76 -70 70q-46 -8 -40 -56", "#6c4430", 28)
		+ stroke("M357 1180q-8 80 -72 74", "#e0a878", 5))
	s += mitten()
	# What is left in the bag.
	bag = (path("M-92 -150L0 130L92 -150z", "#f4e4c8")
		+ path("M20 -150L0 130L92 -150z", "#fffaec")
		+ stroke("M-60 -130L-4 90M-20 -130L-1 100M52 -130L6 90", "#d8b898", 3))
	nut = lambda x, y, t: (f'<g transform="translate({x} {y}) rotate({t})">'
		+ path(shape("-40,14 -34,-20 0,-40! 34,-20 40,14 0,32"), "#8a4430")
		+ path(shape("-12,-30! 18,-18 30,6! 20,-12 -6,-20"), "#e0946c")
		+ path("M-14 -22L4 16L14 -18z", "#ffe4b0")
		+ "</g>")
	s += (f'<g transform="translate(470 1610) rotate(-8)">'
		+ nut(-38, -156, -14)
		+ nut(36, -160, 16)
		+ nut(0, -184, 3)
		+ bag
		+ "</g>"
		+ group(mitten(), transform="translate(112 560) rotate(4)"))
	return (s
		+ soft(path(brush("470,1400 440,1320 500,1240 460,1150", 8, 34, 40, 8), "#fff4ec", opacity=.45), 8)
		+ veil(1536, 1440, 1920, (0, "#1c0c44", 0), (1, "#1c0c44", .6)))


PICTURES = {("calendar_street",): street, ("suitcase",): suitcase, ("umbrella",): umbrella}
