"""Tilda's kitchen, by the lamp over the table: what stands there, and what did until it went to the tuner's."""
from scenery import *

LAMP = (.95, 2.5, 4.3)
V = View(1536, 1920, 740, 770, 1350, eye=1.5, air="#6a4aa0", clear=110, dim=.5,
	lamps=((LAMP, "#ffbe70", 2.5, 1.05), ((-2.2, 2.4, 5.2), "#c8a0ff", 2.4, .4)))
BACK, LEFT, RIGHT, HIGH = 6.0, -2.55, 2.6, 4.7
W = Plane(V, (0, 0, BACK), (1, 0, 0))
ROSE, DEEP, CREAM, WOOD = "#c8808c", "#2a1648", "#fff0dc", "#8a4a54"
BUTTONS = "#e8505c", "#f4b83c", "#5aa8b8", "#fff4e4", "#a86ac0", "#7ab070"
PIANO = -1.62, .12, 1.32 # From, to, height.


def paper(w, a0, a1):
	"""Striped, and on every second stripe a row of buttons."""
	s, n = w.wash(rect(a0, 0, a1, HIGH), ROSE), round((a1 - a0) / .32)
	for i in range(n):
		a = a0 + (i + .25) * (a1 - a0) / n
		s += w.fill(rect(a, .9, a + .16, HIGH), "#d4909a", .003)
		if i % 2 == 0:
			s += "".join(w.fill(disc(a + .08, 1.1 + .42 * j, .026, 10), "#f0b8b0", .005) for j in range(9))
	s += (w.wash(rect(a0, 0, a1, .9), "#a8687c", .006)
		+ w.fill(rect(a0, .88, a1, .95), CREAM, .02)
		+ w.box(a0, 0, a1, .14, .04, "#e8c8b8", "#8a5a70", top=CREAM))
	return s + w.box(a0, HIGH - .2, a1, HIGH, .1, CREAM, "#a08098", under="#8a6a90")


def patch():
	"""The paper behind it has never seen the sun."""
	a0, a1, high = PIANO
	s = W.fill(
		[(a0, .14), (a1, .14), (a1, high - .05), (a1 + .04, high - .05), (a1 + .04, high), (a0 - .04, high),
			(a0 - .04, high - .05), (a0, high - .05)],
		"#ffd8cc", .024)
	s += ("".join(W.fill(rect(a0 + .08 + .3 * i, .95, a0 + .22 + .3 * i, high - .05), "#ffe8dc", .026)
			for i in range(6))
		+ W.fill(rect(a0, .88, a1, .95), "#fffaf0", .027))
	# Where its feet stood, the floor is dark.
	return (s
		+ "".join(
			V.face([(a, .003, BACK - c) for a, c in ((x, .5), (x + .12, .5), (x + .12, .62), (x, .62))], "#4a2848")
			for x in (a0 + .04, a1 - .16)))


def piano():
	a0, a1, high = PIANO
	s = (W.box(a0, .06, a1, high, .5, "#5a2c44", "#3a1c38", top="#b06a5c")
		+ W.box(a0 - .04, high - .05, a1 + .04, high, .56, "#7a4050", "#3a1c38", top="#c88468"))
	s += (W.fill(rect(a0 + .14, .86, a1 - .14, high - .12), "#6e3a4c", .505)
		+ W.fill(rect(a0 + .14, .14, a1 - .14, .58), "#6e3a4c", .505))
	s += W.box(a0, .6, a1, .74, .82, "#7a4050", "#3a1c38", top="#4a2440", back=.5)
	for x in (a0 + .03, a1 - .13):
		s += W.box(x, 0, x + .1, .6, .8, "#6a3448", "#3a1c38", back=.68)
	keys = lambda x0, x1, c0, c1, colour: V.face(
		[W.at(x0, .745, c0), W.at(x1, .745, c0), W.at(x1, .745, c1), W.at(x0, .745, c1)], colour)
	s += keys(a0 + .1, a1 - .1, .56, .8, CREAM)
	n = 28
	for i in range(n):
		x = a0 + .1 + (i + 1) * (a1 - a0 - .2) / n
		s += (keys(x - .003, x + .003, .56, .8, "#a88894")
			+ (keys(x - .016, x + .016, .56, .71, "#1c1030") if i % 7 not in (2, 6) else ""))
	# The waltz, open at the same page.
	s += (W.fill(rect(-.98, .9, -.52, 1.2), CREAM, .53)
		+ "".join(W.fill(rect(-.94, .95 + .06 * i, -.56, .957 + .06 * i), "#7a5a80", .534) for i in range(4))
		+ W.fill(rect(-.756, .9, -.744, 1.2), "#c8a8a0", .535))
	for a in (a0 + .2, a1 - .2):
		s += (turned(V, W.at(a, high, .28), [(0, .07), (.03, .06), (.05, .02), (.16, .02), (.17, .05)],
				("#8a5a30", "#f0c070", "#fff0c0", "#c08a48"))
			+ turned(V, W.at(a, high + .17, .28), [(0, .022), (.18, .022)], ("#c8b0c8", "#fffaf0", "#e8d0d0")))
		x, y = V.spot(W.at(a, high + .36, .28))
		s += flame(x, y, 26) + glow(x, y - 10, 130, "#ffc870", .7)
	return s


def stool():
	"""Nobody has asked for the stool."""
	at, s = W.at(-.75, 0, 1.35), ""
	for dx, dz in ((-.16, .1), (.16, .1), (0, -.16)):
		(x0, y0), (x1, y1) = V.spot((at[0] + dx, 0, at[2] + dz)), V.spot((at[0] + dx * .3, .4, at[2] + dz * .3))
		s += (stroke(f"M{x0:.0f} {y0:.0f}L{x1:.0f} {y1:.0f}", "#4a2440", 13)
			+ stroke(f"M{x0 + 3:.0f} {y0:.0f}L{x1 + 3:.0f} {y1:.0f}", "#a8645c", 3))
	return (s
		+ turned(V, (at[0], .38, at[2]), [(0, .05), (.1, .05), (.1, .2), (.17, .22), (.2, .2)],
			("#5a1c48", "#a83c60", "#f08088", "#c04c68")))


def window():
	"""Roofs, chimneys, and rain on its way."""
	a0, a1, b0, b1 = .62, 1.78, 1.3, 2.9
	x0, y1 = V.spot(W.at(a0, b0, -.2))
	x1, y0 = V.spot(W.at(a1, b1, -.2))
	d, f = down(round(y0), round(y1), (0, "#6a58b8", 1), (.6, "#c890c8", 1), (1, "#ffc8b0", 1))
	s = (d
		+ f'<rect x="{x0 - 20:.0f}" y="{y0 - 20:.0f}" width="{x1 - x0 + 40:.0f}" height="{y1 - y0 + 40:.0f}" '
			f'fill="{f}"/>'
		+ cloud((x0 + x1) / 2, y0 + 120, 260, 60, "#8a70c8", .7, random.Random(4)))
	w, h = x1 - x0, y1 - y0
	for x, y, l, c in ((-.1, .74, .55, "#6a4494"), (.3, .66, .5, "#54387e"), (.62, .78, .6, "#6a4494")):
		s += (path(
				f"M{x0 + x * w:.0f} {y1 + 20:.0f}V{y0 + y * h:.0f}L{x0 + (x + l / 2) * w:.0f} {y0 + (y - .14) * h:.0f}"
					f"L{x0 + (x + l) * w:.0f} {y0 + y * h:.0f}V{y1 + 20:.0f}z",
				c)
			+ path(f"M{x0 + (x + l * .7) * w:.0f} {y0 + y * h:.0f}v{-.16 * h:.0f}h{.06 * w:.0f}v{.16 * h:.0f}z",
				"#3c2868"))
	bars = (W.fill(rect((a0 + a1) / 2 - .025, b0, (a0 + a1) / 2 + .025, b1), CREAM, -.16)
		+ W.fill(rect(a0, 2.3, a1, 2.35), CREAM, -.16))
	s = (W.fill(rect(a0 - .1, b0 - .08, a1 + .1, b1 + .1), CREAM, .02)
		+ W.recess(rect(a0, b0, a1, b1), .2, "#d8b0b8", s + bars, "#f4d8c8"))
	# Half a curtain. Sewn by somebody who mends them.
	for i in range(9):
		a = a0 + i * (a1 - a0) / 9
		s += W.fill([(a, 1.92), (a + .13, 1.92), (a + .13, b0 + .1), (a + .065, b0 + .05), (a, b0 + .1)],
			"#fff4ec" if i % 2 else "#f0d4dc", .03, opacity=.85)
	s += (W.fill(rect(a0 - .06, 1.92, a1 + .06, 1.96), "#c89050", .04)
		+ W.box(a0 - .16, b0 - .14, a1 + .16, b0 - .06, .22, CREAM, "#a88098", top="#fffaf0"))
	for a, c in ((.84, "#e8505c"), (1.56, "#f08aa0")):
		p = W.at(a, b0 - .06, .12)
		(x, y), k = V.spot(W.at(a, b0 + .2, .12)), V.size(p)
		s += turned(V, p, [(0, .06), (.14, .085), (.16, .085)], ("#8a3c40", "#c8685c", "#f0a084", "#b8584c"))
		r = random.Random(int(a * 100))
		s += "".join(f'<circle cx="{x + r.gauss(0, .07) * k:.0f}" cy="{y - r.uniform(-.06, .14) * k:.0f}" '
				f'r="{.034 * k:.0f}" fill="{r.choice(("#4a7a5c", "#6a9a6c", c, c))}"/>'
			for _ in range(26))
	return s


def jars():
	"""She has a lot of buttons."""
	s, r = "", random.Random(8)
	for b, a0 in ((1.98, -1.7), (2.56, -1.7)):
		s += (W.fill(rect(a0, b - .2, a0 + 1.72, b - .05), "#8a4868", .025, opacity=.45)
			+ W.box(a0, b - .05, a0 + 1.72, b, .3, WOOD, "#5a3048", top="#e0a080", under="#4a2440"))
		for i in range(6):
			p, colour = W.at(a0 + .15 + i * .285, b, .15), BUTTONS[(i + int(b * 3)) % 6]
			k = V.size(p)
			s += turned(V, p, [(0, .11), (.26, .11), (.3, .08), (.33, .08)],
				(mix(colour, DEEP, .4), colour, mix(colour, "#ffffff", .55), colour))
			for _ in range(18):
				x, y = V.spot((p[0] + r.uniform(-.08, .08), b + r.uniform(.03, .2), p[2]))
				s += f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{.021 * k:.1f}" fill="{r.choice(BUTTONS)}"/>'
			s += turned(V, (p[0], b + .33, p[2]), [(0, .09), (.05, .09)], ("#7a5030", "#f0c878", "#b88448"))
	return s


def table():
	"""Oilcloth, and two cups."""
	s, top = "", .8
	c = (.82, 4.0)
	s += turned(V, (c[0], 0, c[1]), [(0, .24), (.05, .2), (.09, .07), (top, .07)],
		("#4a2440", "#8a4a54", "#c07868", "#6a3448"))
	ring = lambda r, down=0.: [
		(c[0] + r * math.cos(2 * math.pi * i / 40), top - down, c[1] + r * math.sin(2 * math.pi * i / 40))
		for i in range(40)]
	s += "".join(V.face(ring(.83, .2 - i * .02), mix("#a83c60", "#d8607c", i / 10)) for i in range(10))
	s += V.face(ring(.81), "#f4a8a0") + V.face(ring(.69), "#ffe4d0") + V.face(ring(.64), "#f4a8a0")
	for x, z in ((-.34, -.22), (.26, -.34)):
		p = (c[0] + x, top, c[1] + z)
		s += (turned(V, p, [(0, .13), (.015, .14)], ("#c8b0d8", "#ffffff", "#e0d0e8"))
			+ turned(V, (p[0], top + .015, p[2]), [(0, .05), (.03, .075), (.11, .09)],
				("#5a84b0", "#a8d0e0", "#ffffff", "#7aa8c8")))
		(u, v), k = V.spot((p[0], top + .16, p[2])), V.size(p)
		s += soft(
			path(
				brush(
					f"{u:.0f},{v:.0f} {u + .05 * k:.0f},{v - .12 * k:.0f} {u - .03 * k:.0f},{v - .24 * k:.0f} "
						f"{u + .04 * k:.0f},{v - .38 * k:.0f}",
					4, 12, 14, 2),
				"#fff4f0", opacity=.55),
			3)
	return s


def lamp():
	(x, y), k = V.spot(LAMP), V.size(LAMP)
	top = V.spot((LAMP[0], HIGH, LAMP[2]))[1]
	s = stroke(f"M{x:.0f} {top:.0f}V{y - .3 * k:.0f}", "#3a2050", 5) + glow(x, y, 760, "#ffb060", .55)
	s += (path(
			f"M{x - .42 * k:.0f} {y:.0f}Q{x - .34 * k:.0f} {y - .28 * k:.0f} {x - .07 * k:.0f} {y - .32 * k:.0f}"
				f"h{.14 * k:.0f}Q{x + .34 * k:.0f} {y - .28 * k:.0f} {x + .42 * k:.0f} {y:.0f}z",
			"#e8a040")
		+ path(
			f"M{x + .1 * k:.0f} {y - .31 * k:.0f}Q{x + .34 * k:.0f} {y - .26 * k:.0f} {x + .42 * k:.0f} {y:.0f}"
				f"h{-.15 * k:.0f}Q{x + .24 * k:.0f} {y - .2 * k:.0f} {x + .1 * k:.0f} {y - .31 * k:.0f}z",
			"#ffdc90"))
	return (s
		+ f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{.42 * k:.0f}" ry="{.05 * k:.0f}" fill="#fff0c0"/>'
		+ glow(x, y + .04 * k, 300, "#fff0c0", .9))


def floor():
	s = V.wash([(LEFT, 0, .9), (RIGHT, 0, .9), (RIGHT, 0, BACK), (LEFT, 0, BACK)], "#96586c", (0, 0, BACK), (0, 0, 1))
	s += "".join(V.face(
			[(LEFT + i * .3, 0, .9), (LEFT + i * .3 + .018, 0, .9), (LEFT + i * .3 + .018, 0, BACK),
				(LEFT + i * .3, 0, BACK)],
			"#5a3054")
		for i in range(1, 18))
	for r, c in ((1.3, "#6a3468"), (1.2, "#e89890"), (1.0, "#a85078"), (.8, "#f4c0a0"), (.62, "#8a4480")):
		s += V.face(
			[(-.1 + r * 1.2 * math.cos(t), 0, 3.7 + r * .8 * math.sin(t))
				for t in [2 * math.pi * i / 40 for i in range(40)]],
			c)
	return s


def kitchen(what, hour, minute):
	s = V.wash([(LEFT, HIGH, 1), (RIGHT, HIGH, 1), (RIGHT, HIGH, BACK), (LEFT, HIGH, BACK)], "#b890a8", (0, HIGH, BACK),
		(0, HIGH, 1.5))
	s += (paper(W, LEFT, RIGHT)
		+ paper(Plane(V, (LEFT, 0, 0), (0, 0, 1)), 1.3, BACK)
		+ paper(Plane(V, (RIGHT, 0, 0), (0, 0, 1)), 1.3, BACK)
		+ floor())
	(x, y), k = V.spot(W.at(.32, 3.5, .04)), V.size(W.at(0, 0))
	s += clock(x, y, .25 * k, hour, minute) + window() + what() + jars() + stool() + table() + lamp()
	return (s
		+ veil(1536, 0, 420, (0, "#1c0f3c", .6), (1, "#1c0f3c", 0))
		+ veil(1536, 1340, 1920, (0, "#1c0f3c", 0), (1, "#1c0f3c", .76)))


PICTURES = {("small_kitchen",): lambda: kitchen(patch, 4, 0), ("piano_kitchen",): lambda: kitchen(piano, 7, 35)}
