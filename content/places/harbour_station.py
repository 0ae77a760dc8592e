"""The platform of the boat train, 1951, nine minutes to eight, in the rain. Light: the train, and behind it the ship
that takes only wives."""
import random
from scenery import *

V = View(1536, 1920, 800, 1060, 1250, eye=1.55, air="#a8bcd8", clear=60, dim=.74,
	lamps=[((-1.15, 3.7, z), "#fff0d0", 2.2, .5) for z in (6, 11, 16, 21)])
TRAIN, WALL, FAR = 1.75, -3.5, 32.2
BLUE, IVORY, DEEP = "#34589c", "#fff4e0", "#14284c"


def sky():
	s = veil(1536, 0, 1090, (0, "#4c6ca4", 1), (.4, "#7c9cc8", 1), (.75, "#b8cce0", 1), (1, "#f0ece4", 1))
	for x, y, w, h, c, o, n in ((300, 240, 900, 80, "#5c7cb0", .8, 1), (1100, 360, 900, 70, "#6c8cbc", .8, 2),
			(420, 540, 700, 50, "#a0b8d4", .8, 3), (1000, 690, 620, 36, "#d0dce8", .8, 4)):
		s += cloud(x, y, w, h, c, o, random.Random(n))
	return s


def quay():
	"""Cranes, sheds, and the water between here and Tasmania."""
	s = (path("M-60 1040H1600V1300H-60z", "#7c98c0")
		+ path("M-60 1064V1010H130V984H330V1064z", "#6c88b8")
		+ path("M-60 1064V1010H130V1018H-60zM130 984H330V992H130z", "#c8d8ec"))
	for x, k in ((70, 1), (300, .8)):
		s += stroke(
			f"M{x} 1060L{x + 26 * k:.0f} {1060 - 300 * k:.0f}L{x + 52 * k:.0f} 1060"
				f"M{x + 26 * k:.0f} {1060 - 300 * k:.0f}L{x + 190 * k:.0f} {1060 - 400 * k:.0f}v{120 * k:.0f}"
				f"M{x + 26 * k:.0f} {1060 - 250 * k:.0f}L{x + 190 * k:.0f} {1060 - 400 * k:.0f}",
			"#5c7cb0", round(9 * k))
	return s


def ship():
	"""She waits at the end of the rails, as large as a promise."""
	hull = "412,1120! 430,700! 520,664! 760,676! 960,664! 1040,700! 1000,1120!"
	s = ""
	for x, k in ((616, 1), (748, 1.0), (876, .94)):
		s += soft(
			path(brush(f"{x},{420} {x + 40},{340} {x - 10},{230} {x + 80},{120}", 20, 56, 90, 40), "#e8ecf4",
				opacity=.6),
			8)
		s += (path(f"M{x - 44 * k:.0f} 610L{x - 36 * k:.0f} 424H{x + 40 * k:.0f}L{x + 50 * k:.0f} 610z", "#d84c44")
			+ path(f"M{x + 12 * k:.0f} 424H{x + 40 * k:.0f}L{x + 50 * k:.0f} 610H{x + 18 * k:.0f}z", "#ff8c74")
			+ path(f"M{x - 36 * k:.0f} 424H{x + 40 * k:.0f}l2 44H{x - 38 * k:.0f}z", DEEP))
	s += (path("M500 672V606H952V672z", "#fffaf0")
		+ path("M540 610V570H920V610z", "#e8ecf4")
		+ path("M500 606H952v9H500zM540 570H920v8H540z", "#ffffff"))
	s += ("".join(f'<rect x="{x}" y="630" width="16" height="18" rx="3" fill="#ffd08c"/>' for x in range(518, 936, 30))
		+ "".join(f'<rect x="{x}" y="584" width="13" height="14" rx="3" fill="#5c7cb0"/>' for x in range(556, 910, 28)))
	s += stroke("M470 668V470M1000 680V500M470 476L616 424L748 424L876 424L1000 506", "#2c4470", 4)
	r = random.Random(3)
	flags = ("".join(path(f"M{470 + i * 20} {476 - i * 6.6:.0f}l14 -4l-5 20z",
				r.choice(("#d84c44", "#ffd06c", "#fffaf0", "#34589c")))
			for i in range(8))
		+ "".join(path(f"M{884 + i * 16} {428 + i * 10.4:.0f}l13 8l-12 13z",
				r.choice(("#d84c44", "#ffd06c", "#fffaf0", "#34589c")))
			for i in range(7)))
	s += (flags
		+ path(shape(hull), "#1c3464")
		+ clip(shape(hull),
			path("M400 660H1060V716H400z", "#fffaf0")
				+ path("M716 640L744 1130H1060V640z", "#34548c")
				+ path("M400 1010H1060V1130H400z", "#b8404c")
				+ path("M724 640h12v500h-12z", "#8cacd4", opacity=.7)))
	s += "".join(f'<circle cx="{x}" cy="{y}" r="8" fill="{"#ffd890" if r.random() < .7 else "#5c7cb0"}" '
			f'stroke="#0c1c3c" stroke-width="3"/>'
		for y in (770, 838, 906) for x in range(470, 990, 46) if not 700 < x < 760)
	s += path("M640 700l-8 60l16 14l14 -14l-8 -60z", "#0c1c3c") + stroke("M647 690v60M630 760q17 22 34 0", "#c8d8e8", 4)
	# Paper streamers: whoever stands on board has already let go of somebody.
	for i in range(13):
		x, c = 500 + i * 36, ("#ffb0a0", "#fff0a8", "#ffffff", "#a8dcf0")[i % 4]
		s += stroke(f"M{x} 690q{r.uniform(-20, 20):.0f} 90 {r.uniform(-50, 30):.0f} 190t{r.uniform(-30, 40):.0f} 170",
			c, 3, opacity=.85)
	return s


def wife(w, a, c):
	"""They wave. Most of them wave."""
	(x, y), k = V.spot(w.at(a, 1.42, c)), V.size(w.at(a, 1.4, c)) / 100
	s = (path(shape("-20,2! -19,-26 -12,-44 0,-49 12,-44 19,-26 20,2!"), "#ffffff", opacity=.92)
		+ '<ellipse cy="-27" rx="9" ry="11.5" fill="#f4c8ac"/>'
		+ path("M-10 -27Q-11 -42 0 -42T10 -27Q6 -35 0 -35T-10 -27z", ("#8a4c34", "#e0a850", "#3c2c3c")[int(a * 7) % 3])
		+ path("M-14 2Q-11 -15 0 -15T14 2z", "#fff4e8"))
	return f'<g transform="translate({x:.1f} {y:.1f}) scale({k * .62:.3f} {k:.3f})">{s}</g>'


def hand(w, a, b, c):
	(x, y), k = V.spot(w.at(a, b, c)), V.size(w.at(a, b, c)) / 100
	return (f'<g transform="translate({x:.1f} {y:.1f}) scale({k:.3f})">'
		+ stroke("M14 8L-4 -4", "#fff4e8", 6)
		+ path(shape("-4,-4! -20,-16 -38,-12 -50,-22! -44,-4 -50,10! -32,2 -18,8"), "#ffffff")
		+ path(shape("-4,-4! -18,8 -32,2 -50,10! -46,2 -30,-4 -18,0"), "#c8d8ec")
		+ "</g>")


def train():
	"""Ivory and rain blue. At every window a bride, and one window is still free."""
	w, s, long = Plane(V, (TRAIN, 0, 0), (0, 0, 1)), "", 10.4
	for i in range(2, -1, -1):
		a, b = 2.7 + i * (long + .5), 2.7 + i * (long + .5) + long
		s += w.fill(rect(a - .5, -.9, b, 3), DEEP, -.05)
		curve = [(3.05, 0), (3.26, -.06), (3.44, -.24), (3.56, -.52), (3.62, -1.1)]
		for (h, c), (k, d) in zip(curve, curve[1:]):
			s += V.wash([w.at(a, h, c), w.at(b, h, c), w.at(b, k, d), w.at(a, k, d)],
				mix("#5c7cac", "#c8d8ec", (k - 3.1) * 1.6), w.at(a, h, c), w.at(b, h, c))
		s += (w.wash(rect(a, -.55, b, .1), "#0c1c3c") + w.wash(rect(a, .1, b, 1.22), BLUE)
			+ w.wash(rect(a, 1.22, b, 3.05), IVORY) + w.wash(rect(a, 1.18, b, 1.24), "#e8b860", .01)
			+ w.wash(rect(a, .18, b, .22), "#e8b860", .01) + w.wash(rect(a, 2.98, b, 3.06), "#e8b860", .02))
		for k in reversed(range(5)):
			u = a + 1.7 + k * 1.66
			o = arch(u, 1.44, u + 1.2, 2.68, .16, 8)
			s += w.fill(arch(u - .08, 1.36, u + 1.28, 2.77, .18, 8), "#8a5c44", .01) + path(w.d(o, .012), "#ffd490")
			inner = (path(w.d([(u, 1.4), (u + .26, 1.4), (u + .12, 2.7), (u, 2.7)], .012), "#5c8cc4")
				+ path(w.d([(u + 1.2, 1.4), (u + .94, 1.4), (u + 1.08, 2.7), (u + 1.2, 2.7)], .012), "#4c78b0"))
			free = i == 0 and k == 1
			s += clip(w.d(o, .012), inner + ("" if free else wife(w, u + .6, .012)))
			if not free and (i, k) != (0, 3):
				s += hand(w, u + .16, 1.86, .2)
		for u in (a + .4, b - 1.3):
			s += (w.fill(arch(u, .16, u + .86, 2.72, .14, 8), "#8a5c44", .012)
				+ w.fill(arch(u + .05, .2, u + .81, 2.67, .13, 8), BLUE, .016)
				+ path(w.d(arch(u + .16, 1.44, u + .7, 2.5, .12, 8), .018), "#ffd490")
				+ w.fill(rect(u + .68, 1.0, u + .73, 1.3), "#f0cd8a", .03))
		s += w.box(a, -.1, b, -.02, .2, "#5c7cac", DEEP, top="#c8d8ec")
	return s


def roof():
	"""Glass over half the platform."""
	h, s = lambda x: 4.7 - (x + .9) * .12, ""
	strip = lambda x0, x1, c, z0=1.8, z1=FAR: V.wash(
		[(x0, h(x0), z0), (x1, h(x1), z0), (x1, h(x1), z1), (x0, h(x0), z1)], c, ((x0 + x1) / 2, h(x1), z0),
		((x0 + x1) / 2, h(x1), z1))
	s += strip(WALL - 1, -.35, "#c8dcf0")
	for i in range(10):
		x = WALL - .8 + i * .48
		s += strip(x, x + .05, "#5c7cac")
	z = FAR
	while z > 3:
		w = Plane(V, (0, 0, z), (1, 0, 0))
		s += (w.fill([(WALL - 1, h(WALL - 1) - .2), (-.35, h(-.35) - .2), (-.35, h(-.35)), (WALL - 1, h(WALL - 1))],
				"#34589c")
			+ w.fill(
				[(WALL - 1, h(WALL - 1) - .2), (-.35, h(-.35) - .2), (-.35, h(-.35) - .16),
					(WALL - 1, h(WALL - 1) - .16)],
				"#a8c4e4"))
		if z < 30:
			s += turned(V, (-1.15, 0, z),
				[(0, .2), (.4, .2), (.46, .13), (.6, .1), (3.9, .085), (3.95, .16), (4.1, .16), (4.15, .1), (4.72, .1)],
				("#24407c", "#4c70ac", "#7ca0d0", "#e8f0f8"))
			for way in (-1, 1):
				(x, y), k = V.spot((-1.15 + way * .55, 3.72, z)), V.size((-1.15, 3.7, z))
				(u, v) = V.spot((-1.15, 4.1, z))
				s += (stroke(f"M{u:.0f} {v:.0f}Q{x:.0f} {v - .1 * k:.0f} {x:.0f} {y - .16 * k:.0f}", "#34589c",
						round(.04 * k, 1))
					+ glow(x, y, 1.1 * k, "#ffe8b0", .8)
					+ f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{.15 * k:.0f}" fill="#fffaec"/>'
					+ path(
						f"M{x - .16 * k:.0f} {y - .06 * k:.0f}Q{x:.0f} {y - .26 * k:.0f} "
							f"{x + .16 * k:.0f} {y - .06 * k:.0f}z",
						"#34589c"))
		z -= 5.2
	return s


def registry():
	"""Here the law gets what it wants: a book, a stamp, a vase with one flower."""
	s = ('<ellipse rx="72" ry="8" fill="#14284c" opacity=".4"/>'
		+ path("M-56 0h9V-74h-9zM47 0h9V-74h-9z", "#6c4434")
		+ path("M-64 -80H64V-70H-64z", "#b87c54")
		+ path("M-64 -82H64V-78H-64z", "#f0c494")
		+ path("M-58 -70H58V-46H-58z", "#8a5c44")
		+ path("M-8 -62H8V-57H-8z", "#f0cd8a"))
	s += (path("M-36 -82Q-18 -92 0 -84Q18 -92 36 -82V-86Q18 -96 0 -88Q-18 -96 -36 -86z", "#ffffff")
		+ path("M-36 -82Q-18 -92 0 -84V-81H-36z", "#d8e4f0")
		+ path("M-38 -81H38V-78H-38z", "#a8344c")
		+ stroke("M14 -88L30 -112", "#fffaf0", 2.4))
	s += path("M44 -82V-92H54V-82zM47 -92V-99H51V-92z", "#34589c") + '<circle cx="49" cy="-101" r="4" fill="#34589c"/>'
	return (s
		+ path("M-55 -82L-57 -102H-45L-47 -82z", "#a8dcf0")
		+ stroke("M-51 -100Q-50 -120 -54 -134", "#4c8c6c", 2.4)
		+ "".join(f'<circle cx="{-54 + 7 * math.cos(t):.1f}" cy="{-137 + 7 * math.sin(t):.1f}" r="5" fill="#fffaf0"/>'
			for t in range(0, 6))
		+ '<circle cx="-54" cy="-137" r="4.4" fill="#ffc85c"/>')


def trolley():
	"""Forty-one trousseaus, and a crate for apples."""
	s = ('<ellipse rx="80" ry="8" fill="#14284c" opacity=".4"/>'
		+ "".join(f'<circle cx="{x}" cy="-11" r="11" fill="#14284c"/><circle cx="{x}" cy="-11" r="5" fill="#a8c4e4"/>'
			for x in (-50, 50))
		+ path("M-74 -28H74V-20H-74z", "#b87c54")
		+ stroke("M-72 -26V-122", "#34589c", 5))
	for x, y, w, h, c in ((-64, -28, 74, 42, "#c8604c"), (14, -28, 54, 54, "#e0b060"), (-58, -70, 58, 34, "#5c8cc4"),
			(4, -82, 60, 30, "#8a5c80"), (-44, -104, 46, 26, "#fff0dc")):
		s += (path(f"M{x} {y}v{-h}h{w}v{h}z", c)
			+ path(f"M{x} {y}v{-h}h{w * .12:.0f}v{h}z", mix(c, DEEP, .45))
			+ path(f"M{x + w * .9:.0f} {y}v{-h}h{w * .1:.0f}v{h}z", mix(c, "#ffffff", .5))
			+ path(f"M{x + w * .24:.0f} {y}v{-h}h4v{h}zM{x + w * .72:.0f} {y}v{-h}h4v{h}z", mix(c, DEEP, .35))
			+ stroke(f"M{x + w * .4:.0f} {y - h}q{w * .1:.0f} -9 {w * .2:.0f} 0", "#6c4434", 3))
	return s


def picture():
	g = Plane(V, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	line = g.d(rect(.6, -9, FAR, TRAIN - .35))
	s = sky() + quay() + ship() + train()
	tiles = g.wash(rect(.6, -9, FAR, TRAIN - .35), "#8ca4c8")
	r = random.Random(2)
	for j in range(22):
		for i in range(9):
			if r.random() < .45:
				tiles += g.fill(rect(.7 + j * 1.25, -7.6 + i * 1.1, 1.95 + j * 1.25, min(-6.5 + i * 1.1, TRAIN - .35)),
					r.choice(("#7c94bc", "#9cb4d4")), opacity=.7)
	wet = V.mirrored(train)
	s += clip(line,
		tiles
			+ g.wash(rect(.6, TRAIN - .75, FAR, TRAIN - .6), "#fff4e0")
			+ group(wet, filter="url(#wet2)", opacity=.4)
			+ "".join(glow(*V.spot((-1.15, -3.7, z)), 2.0 * V.size((0, 0, z)), "#ffe8b0", .5, 2.2)
				for z in (5.2, 10.4, 15.6)))
	for _ in range(40):
		x, z = r.uniform(-.2, 1.2), 2.4 + 10 * r.random() ** 1.5
		(a, b), k = V.spot((x, 0, z)), V.size((x, 0, z)) * r.uniform(.03, .07)
		s += (f'<ellipse cx="{a:.0f}" cy="{b:.0f}" rx="{k:.1f}" ry="{k * 1.5 / z:.1f}" fill="none" stroke="#fff" '
			f'stroke-width="{max(1, k * .07):.1f}" opacity="{r.uniform(.3, .7):.2f}"/>')
	s += stand(V, (-2.7, 0, 8.4), trolley()) + roof() + stand(V, (-1.42, 0, 4.5), registry())
	(x, y), k = V.spot((.12, 3.35, 6.4)), V.size((0, 3, 6.4))
	top = V.spot((-.35, 4.64, 6.4))
	s += (stroke(f"M{top[0]:.0f} {top[1]:.0f}H{x:.0f}V{y - .4 * k:.0f}", "#34589c", 9)
		+ glow(x, y, 200, "#fff0c8", .5)
		+ clock(x, y, .42 * k, 7, 51, rim="#34589c", ink=DEEP))
	return (s
		+ veil(1536, 0, 360, (0, "#1c345c", .4), (1, "#1c345c", 0))
		+ veil(1536, 1400, 1920, (0, "#14284c", 0), (1, "#14284c", .66)))


PICTURES = {("boat_train",): picture}
