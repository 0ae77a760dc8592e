"""The rocks below a lighthouse on a winter's morning, at low water that isn't low. Light: the sun behind thin cloud, at
the right."""
import random
from view import *
from scenery import cloud
from pen import brush, crescent, inside, line, mix, sample, stroke

SUN = (1330, 905)
V = View(1536, 1920, 900, 1060, 1300, eye=1.6, air="#c8c4e8", clear=110, dim=.86,
	lamps=(((16, 9, 20), "#ffd0b0", 12, .5),))
DEEP, ROCK, LIT = "#2c2a62", "#5a5596", "#e8b8c0"


def sky():
	s = veil(1536, 0, 1100, (0, "#6d86cc", 1), (.3, "#93a8e0", 1), (.58, "#c4c4ec", 1), (.8, "#f4cfd8", 1),
		(.95, "#ffe2c4", 1), (1, "#fff0d0", 1))
	s += glow(*SUN, 760, "#fff0c8", .95) + f'<circle cx="{SUN[0]}" cy="{SUN[1]}" r="46" fill="#fffdf0"/>'
	r = random.Random(14)
	for x, y, w, h, c, o in ((300, 180, 900, 66, "#aebcea", .8), (1180, 280, 760, 54, "#d4cdf0", .8),
			(520, 420, 620, 44, "#e4d4f0", .75), (1240, 560, 640, 38, "#fbdcdc", .85),
			(260, 640, 560, 34, "#f0d4e4", .8), (900, 760, 480, 22, "#fff0e0", .9)):
		s += cloud(x, y, w, h, c, o, r)
	for x, y, k in ((420, 330, 26), (500, 296, 19), (596, 352, 22), (250, 470, 15), (690, 250, 14)):
		s += stroke(
			f"M{x - k} {y - k * .3:.0f}Q{x - k * .4:.0f} {y - k * .7:.0f} {x} {y}"
				f"Q{x + k * .5:.0f} {y - k * .8:.0f} {x + k * 1.1:.0f} {y - k * .35:.0f}",
			"#5a62a4", max(2, k * .14))
	return s


def sea():
	s = veil(1536, 1058, 1920, (0, "#dcd8f0", 1), (.05, "#a4b4e0", 1), (.25, "#6f8ac8", 1), (.6, "#41559c", 1),
		(1, "#2c336c", 1))
	r = random.Random(6)
	for _ in range(230):
		y = 1062 + 700 * r.random() ** 2
		d = y - 1058
		x = r.uniform(-40, 1576)
		warm = abs(x - SUN[0]) < 60 + d * .5
		s += (f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{14 + d * r.uniform(.1, .3):.0f}" ry="{1 + d * .011:.1f}" '
			f'fill="{"#fff0d4" if warm else r.choice(("#c4d0f4", "#8fa4dc", "#54689c"))}" '
			f'opacity="{r.uniform(.3, .9) if warm else r.uniform(.2, .5):.2f}"/>')
	# A headland with the harbour, far away.
	s = (path(shape("-60,1062! 40,1016 190,996 330,1030 430,1062!"), "#a8a8dc")
		+ "".join(path(f"M{x} {1034 - h}h{w}v{h}h{-w}z M{x - 2} {1034 - h}l{w / 2 + 2} {-w * .5}l{w / 2 + 2} {w * .5}z",
				"#8f92cc")
			for x, w, h in ((90, 14, 14), (112, 18, 10), (138, 13, 20), (160, 20, 12), (190, 15, 15), (214, 18, 8),
				(240, 12, 10)))
		+ s)
	return s


def crag(outline, seed, colour=ROCK, light=LIT, facets=26):
	"""A rock: its faces turn from the light one by one."""
	r = random.Random(seed)
	p = [tuple(map(float, w.strip("!").split(","))) for w in outline.split()]
	x0, x1, y0, y1 = min(x for x, _ in p), max(x for x, _ in p), min(y for _, y in p), max(y for _, y in p)
	w, h = x1 - x0, y1 - y0
	d = "M" + "L".join(f"{x:.0f} {y:.0f}" for x, y in p) + "Z"
	s = ""
	for _ in range(facets):
		x, y = r.uniform(x0, x1), y0 + h * r.random() ** .8
		q = r.uniform(.09, .24) * w
		t = (x - x0) / w * .75 + (1 - (y - y0) / h) * .25
		tone = mix(DEEP, light, min(1, max(0, t * .9 + r.uniform(-.22, .12) - .1)))
		s += path(
			f"M{x:.0f} {y:.0f}l{q * r.uniform(.3, .8):.0f} {-q * r.uniform(.2, .7):.0f}"
				f"l{q * r.uniform(.2, .6):.0f} {q * r.uniform(.3, .9):.0f}"
				f"l{-q * r.uniform(.3, .8):.0f} {q * r.uniform(.3, .8):.0f}z",
			tone, opacity=.75)
	return path(d, colour) + clip(d, s + crag_edge(p, light))


def crag_edge(p, light):
	"""What looks at the sun along the upper outline."""
	s = ""
	for (x, y), (u, v) in zip(p, p[1:]):
		if u > x:
			s += stroke(f"M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}", light if v > y - 6 else mix(light, ROCK, .5), 9,
				opacity=.9)
	return s


def tower():
	p = (4.0, 4.2, 22)
	white = ("#8a8cc8", "#b4b4e0", "#e4dcf0", "#fff8f0", "#ffe6d4")
	red = ("#5c3478", "#8a4088", "#c45a8c", "#f08a94", "#ffb4a0")
	h, r0, r1, s = 9.6, 1.5, 1.02, ""
	n = 5
	for i in range(n):
		a, b = h * i / n, h * (i + 1) / n
		s += turned(V, (p[0], p[1] + a, p[2]),
			[(0, r0 + (r1 - r0) * i / n), (b - a + .02, r0 + (r1 - r0) * (i + 1) / n)], red if i % 2 else white)
	x, _ = V.spot(p)
	k = V.size(p)
	Y = lambda up: V.spot((p[0], p[1] + up, p[2]))[1]
	for up, dx in ((1.6, -.5), (4.3, .1), (7.2, -.35)):
		s += (path(
				f"M{x + (dx - .17) * k:.1f} {Y(up):.1f}v{-.55 * k:.1f}"
					f"a{.17 * k:.1f} {.17 * k:.1f} 0 0 1 {.34 * k:.1f} 0v{.55 * k:.1f}z",
				"#3a2f78")
			+ path(
				f"M{x + (dx - .1) * k:.1f} {Y(up):.1f}v{-.5 * k:.1f}a{.12 * k:.1f} {.12 * k:.1f} 0 0 1 {.24 * k:.1f} 0"
					f"v{.5 * k:.1f}z",
				"#ffcf8a" if up < 2 else "#7a88cc"))
	s += turned(V, (p[0], p[1] + h, p[2]), [(0, 1.1), (.2, 1.42), (.34, 1.42)],
		("#4a3a88", "#6a58a8", "#a894d0", "#f4d8d8"))
	top = p[1] + h + .34
	s += turned(V, (p[0], top, p[2]), [(0, .78), (1.5, .78)], ("#c8b0d8", "#ffe4b0", "#fff6dc", "#ffe4b0", "#fff0d4"))
	y0, y1 = V.spot((p[0], top, p[2]))[1], V.spot((p[0], top + 1.5, p[2]))[1]
	for t in (-.76, -.4, 0, .4, .76):
		s += stroke(f"M{x + t * k:.1f} {y0:.1f}V{y1:.1f}", "#3a2f78", .055 * k)
	s += glow(x, (y0 + y1) / 2, 150, "#fff0c0", .8)
	s += turned(V, (p[0], top + 1.5, p[2]),
		[(0, .95), (.1, .95), (.35, .8), (.62, .5), (.8, .14), (1.0, .09), (1.1, .05), (1.7, .02)],
		("#4a2a70", "#8a4088", "#c45a8c", "#ffb4a0"))
	for i in range(11):
		a = -1.38 + i * .276
		s += stroke(f"M{x + a * k:.1f} {y0:.1f}v{-.62 * k:.1f}", "#4a3a88", .03 * k)
	s += (stroke(f"M{x - 1.4 * k:.1f} {y0 - .62 * k:.1f}H{x + 1.4 * k:.1f}", "#4a3a88", .05 * k)
		+ stroke(f"M{x - 1.4 * k:.1f} {y0 - .32 * k:.1f}H{x + 1.4 * k:.1f}", "#4a3a88", .03 * k))
	# The keeper's kitchen leans against the foot.
	w = Plane(V, (p[0] - 3.9, p[1], p[2] - 1.2), (1, 0, 0))
	s += (w.box(0, -.4, 2.9, 1.9, 0, "#d8cce8", "#9a90cc", back=-2)
		+ V.face([w.at(-.2, 1.85, .2), w.at(3.1, 1.85, .2), w.at(2.9, 3.0, -1), w.at(.1, 3.0, -1)], "#7a5ca4")
		+ V.face([w.at(-.2, 1.75, .2), w.at(3.1, 1.75, .2), w.at(3.1, 1.9, .2), w.at(-.2, 1.9, .2)], "#ffd8cc"))
	s += w.box(.5, 2.4, .9, 3.7, -.6, "#b48cb4", "#7a5ca4", back=-1)
	for a in (.5, 1.35):
		s += (w.fill(rect(a - .06, .54, a + .56, 1.36), "#7a5ca4", .01)
			+ path(w.d(rect(a, .6, a + .5, 1.3), .02), "#ffcf8a")
			+ w.fill(rect(a + .23, .6, a + .27, 1.3), "#7a5ca4", .03))
	s += w.fill(rect(2.1, -.3, 2.7, 1.3), "#8a4088", .02)
	c = V.spot(w.at(.7, 3.7, -.8))
	return (soft(
			path(
				brush(
					f"{c[0]:.0f},{c[1]:.0f} {c[0] - 20:.0f},{c[1] - 60:.0f} {c[0] - 70:.0f},{c[1] - 110:.0f} "
						f"{c[0] - 90:.0f},{c[1] - 190:.0f}",
					8, 26, 44, 60),
				"#fff4f4", opacity=.6),
			5)
		+ s)


def stairs():
	"""Forty steps from the water to the door, cut into the rock."""
	s = ""
	turns = [(1010, 874), (1086, 936), (968, 1008), (1090, 1092), (940, 1196)]
	for (a, b), (c, d) in zip(turns, turns[1:]):
		n = 8
		for i in range(n):
			t = i / n
			x, y = a + (c - a) * t, b + (d - b) * t
			w = 20 + (y - 860) * .13
			s += (path(f"M{x - w:.0f} {y:.0f}h{2 * w:.0f}l{w * .2:.0f} {w * .2:.0f}h{-2 * w:.0f}z", "#ffe0cc")
				+ path(f"M{x - w * .8:.0f} {y + w * .2:.0f}h{2 * w:.0f}v{w * .24:.0f}h{-2 * w:.0f}z", "#5a4a94"))
	return s


def boat():
	"""The rowing boat on its rope, drawn up as far as the tide allows."""
	hull = "250,1196! 300,1204 480,1214 640,1192! 612,1258 560,1290 380,1296 300,1270!"
	s = (path(shape(hull), "#3d3a80")
		+ inside(hull,
			path("M240 1190L660 1180V1226L240 1240z", "#e8e0f0")
				+ path("M240 1238L660 1224V1240L240 1254z", "#c45a8c")
				+ path("M560 1180L660 1180V1300H540z", "#ffc8b0", opacity=.4)))
	s += (path(shape("262,1198! 330,1190 500,1194 636,1190! 500,1216 330,1212"), "#2c2658")
		+ path("M330 1192l16 20h24l-18 -20zM470 1193l10 22h26l-14 -22z", "#b48c9c"))
	s += (stroke("M420 1196L300 1130M300 1130l-22 -14", "#c89a8c", 7)
		+ stroke(line("640,1194 740,1216 850,1190 930,1196"), "#e8d0c0", 4))
	return s


def net():
	"""Yesterday's net over the near rock, with cork floats and a few herring that have been very decent."""
	r = random.Random(2)
	edge = "900,1560! 1010,1452 1130,1408 1290,1420 1440,1380 1590,1400! 1590,1960! 1060,1960! 930,1700"
	s = ""
	for i in range(34):
		x = 840 + i * 26
		s += (stroke(line(f"{x},1380 {x + 60},1560 {x + 30},1740 {x + 90},1940"), "#f0e4dc", 2.6, opacity=.8)
			+ stroke(line(f"{x + 120},1380 {x + 40},1540 {x + 80},1740 {x},1940"), "#d4c4d4", 2.6, opacity=.8))
	s = inside(edge, s)
	for p in sample("900,1560 1010,1452 1130,1408 1290,1420 1440,1380 1590,1400", 11):
		x, y = p.real, p.imag
		s += (f'<ellipse cx="{x:.0f}" cy="{y + 3:.0f}" rx="25" ry="18" fill="#a85a60"/>'
			f'<ellipse cx="{x + 4:.0f}" cy="{y - 2:.0f}" rx="20" ry="13" fill="#f0a884"/>'
			f'<ellipse cx="{x + 8:.0f}" cy="{y - 6:.0f}" rx="9" ry="5" fill="#ffe0bc"/>')
	for x, y, t, k in ((1130, 1540, -14, 1), (1240, 1500, 18, .9), (1050, 1640, 30, 1.05), (1330, 1580, -30, 1)):
		s += (f'<g transform="translate({x} {y}) rotate({t}) scale({k})">'
			+ path(shape("-62,0! -30,-19 16,-18 46,-4! 74,-20! 68,0 74,20! 46,4! 14,17 -32,14"), "#7f90cc")
			+ path(shape("-62,0! -30,-4 16,-2 46,3! 14,17 -32,14"), "#f0f0ff")
			+ '<circle cx="-46" cy="-3" r="4" fill="#2c2a62"/></g>')
	return s


def picture():
	s = sky() + sea()
	s += crag(
		"560,1140 640,1076 700,1040 760,962 830,930 880,872 960,858 1080,866 1220,862 1290,910 1350,934 1410,1010 "
			"1500,1050 1600,1080 1600,1330 1180,1330 960,1290 760,1250 620,1200",
		3, facets=70)
	s += tower() + stairs()
	foam = "".join(stroke(
			line(f"{540 + i * 8},{1150 + i * 9} 700,{1222 + i * 10} 860,{1272 + i * 10} 1010,{1296 + i * 12} "
				f"1300,{1330 + i * 10} 1600,{1318 + i * 12}"),
			"#fffaf4", 9 - i * 2.4, opacity=.85 - i * .2)
		for i in range(3))
	s += foam + boat()
	s += crag("-60,1470 60,1400 170,1418 280,1500 360,1580 470,1640 520,1760 560,1990 -60,1990", 8, "#46427c",
		"#c89ab4", 46)
	s += (crag("820,1640 900,1556 1010,1450 1130,1404 1290,1418 1440,1376 1600,1400 1600,1990 780,1990", 11, "#4c4884",
			"#e0a8b4", 60)
		+ net())
	s += glow(*SUN, 1300, "#ffd8b0", .34) + veil(1536, 1330, 1920, (0, "#221c50", 0), (1, "#221c50", .72))
	return s


PICTURES = {("shore",): picture}
