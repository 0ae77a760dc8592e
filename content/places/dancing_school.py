"""The dancing school of two sisters, 1962, at ten in the morning. A chalk line parts it, but not where it was drawn.
Light: tall windows."""
import random
from scenery import *

V = View(1536, 1920, 768, 1060, 1250, eye=1.55, air="#c8b8d8", clear=130, dim=.7,
	lamps=(((-3, 3, 6), "#ffc8a8", 3.2, .35), ((3, 3, 6), "#b8d0ff", 3.2, .35), ((0, 4.4, 7.4), "#ffe8c0", 2.2, .4)))
HALF, BACK, HIGH = 3.7, 11.0, 5.8
W = Plane(V, (0, 0, BACK), (1, 0, 0))
WARM = dict(wall="#b8485c", low="#7c2444", deep="#3c1030", trim="#ffd0b0", floor="#a8586c", floor2="#94485f")
COOL = dict(wall="#4868b8", low="#2c4488", deep="#141c50", trim="#d0e4ff", floor="#5870b0", floor2="#4c62a0")
# Once it ran under the chandelier. Since tonight it runs here.
LINE = -.74


def arches(way, c):
	"""Behind them the ten o'clock class goes on. It has paid until eleven."""
	m = way * 2.1
	o = arch(m - 1.05, 0, m + 1.05, 3.7)
	beyond = (path(W.d(rect(-9, -2, 9, 8), -3.4), mix(c["trim"], "#fff8e8", .6))
		+ path(W.d(rect(-9, -2, 9, 0), -3.4), c["floor"]))
	beyond += "".join(path(W.d(arch(a - .5, .8, a + .5, 3.6), -3.4), "#fffdf4")
			+ path(W.d(rect(a - .03, .8, a + .03, 3.6), -3.4), c["trim"])
		for a in (m - 1.2, m, m + 1.2))
	for a, z, turn in ((m - .45 * way, -1.6, way), (m + .5 * way, -.8, -way)):
		p = W.at(a, 0, z)
		beyond += (f'<g transform="translate({V.spot(p)[0]:.0f} {V.spot(p)[1]:.0f}) '
			f'scale({V.size(p) / 100 * turn:.3f} {V.size(p) / 100:.3f})">'
			f'{couple(c["wall"], mix(c["wall"], "#fff0e0", .55), c["deep"], "#8a5064")}</g>')
	s = (W.fill(arch(m - 1.25, 0, m + 1.25, 3.92), c["trim"], .03)
		+ W.fill(arch(m - 1.15, 0, m + 1.15, 3.8), c["low"], .035))
	return s + W.recess(o, .4, c["wall"], beyond, floor=c["trim"])


def side(way, c):
	"""A barre, mirrors, and between them a chair for mothers."""
	w = Plane(V, (way * HALF, 0, 0), (0, 0, 1))
	s = (w.wash(rect(1.3, 0, BACK, HIGH), c["wall"]) + w.wash(rect(1.3, 0, BACK, .5), c["low"])
		+ w.wash(rect(1.3, .5, BACK, .56), c["trim"], .02))
	for a in (9.3, 6.9, 4.5, 2.1):
		o = rect(a - .95, .75, a + .95, 4.4)
		s += (w.fill(rect(a - 1.06, .64, a + 1.06, 4.52), c["trim"], .03)
			+ w.fill(o, mix(c["wall"], "#ffffff", .42), .035))
		s += clip(w.d(o, .036),
			w.fill([(a - 1, 1), (a - .3, 1), (a + 1, 3.6), (a + 1, 4.4), (a + .6, 4.4)], "#ffffff", .036, opacity=.35)
				+ w.fill([(a + .2, .8), (a + .45, .8), (a + 1, 1.9), (a + 1, 2.4)], "#ffffff", .036, opacity=.35))
	s += w.box(1.4, 1.04, BACK - .3, 1.1, .34, "#ffe0b8", "#8a5c5c", top="#fff4dc", under="#5c3448", back=.27)
	return s + w.box(1.3, HIGH - .4, BACK, HIGH, .25, c["trim"], c["wall"], under=c["low"])


def governess():
	"""They had the same one. She hangs exactly in the middle, and looks at neither."""
	s = ('<ellipse rx="50" ry="62" fill="#8a5c34"/><ellipse rx="45" ry="57" fill="#f0c878"/>'
		'<ellipse rx="38" ry="50" fill="#3c2c4c"/>')
	s += clip("M-38 0a38 50 0 1 0 76 0a38 50 0 1 0 -76 0z",
		path(shape("-36,60! -30,22 -12,12 12,12 30,22 36,60!"), "#1c1430")
			+ path("M-9 2H9V18H-9z", "#e8c0ac")
			+ '<ellipse cy="-9" rx="14" ry="17" fill="#f4d0bc"/>'
			+ path("M-16 -8Q-17 -30 0 -30T16 -8Q10 -20 0 -21T-16 -8z", "#8c8ca8")
			+ '<circle cy="-33" r="8" fill="#8c8ca8"/>'
			+ path("M-9 12Q0 20 9 12V18Q0 26 -9 18z", "#ffffff"))
	return (s
		+ stroke("M-9 -10h6M3 -10h6M-4 1h8", "#3c2438", 1.7)
		+ '<circle cx="-6" cy="-9" r="5" fill="none" stroke="#f0c878" stroke-width="1.2"/>'
			'<circle cx="6" cy="-9" r="5" fill="none" stroke="#f0c878" stroke-width="1.2"/>')


def chandelier():
	p = (0, 4.35, 7.4)
	(x, y), k = V.spot(p), V.size(p)
	top = V.spot((0, HIGH, 7.4))[1]
	s = stroke(f"M{x:.0f} {top:.0f}V{y:.0f}", "#8a5c34", 6) + glow(x, y, 430, "#ffe0a8", .6)
	for i in (0, 5, 1, 4, 2, 3):
		t = (i - 2.5) / 2.5
		a, b = x + t * .95 * k, y + .1 * k - .12 * k * math.cos(t * 1.5)
		s += (path(brush(f"{x:.0f},{y + .02 * k:.0f} {x + t * .5 * k:.0f},{y + .34 * k:.0f} {a:.0f},{b:.0f}", 10, 8, 6),
				"#d8a04c")
			+ path(
				f"M{a - .13 * k:.0f} {b:.0f}L{a - .07 * k:.0f} {b - .2 * k:.0f}h{.14 * k:.0f}"
					f"L{a + .13 * k:.0f} {b:.0f}z",
				"#fff4d4")
			+ path(
				f"M{a + .03 * k:.0f} {b:.0f}L{a + .02 * k:.0f} {b - .2 * k:.0f}h{.05 * k:.0f}"
					f"L{a + .13 * k:.0f} {b:.0f}z",
				"#ffffff"))
		s += (f'<path d="M{a:.0f} {b + 2:.0f}v{.12 * k:.0f}" stroke="#f0c878" stroke-width="2"/>'
			f'<circle cx="{a:.0f}" cy="{b + .16 * k:.0f}" r="{.035 * k:.0f}" fill="#fff8e8"/>')
	return (s
		+ f'<circle cx="{x:.0f}" cy="{y + .06 * k:.0f}" r="{.1 * k:.0f}" fill="#f0c878"/>'
			f'<path d="M{x - .05 * k:.0f} {y + .14 * k:.0f}h{.1 * k:.0f}l{-.05 * k:.0f} {.2 * k:.0f}z" '
			f'fill="#fff0c8"/>')


def pupil():
	"""He came for the tango and stayed for the waltz. Only the feet are Beatrix's."""
	s = '<ellipse cx="2" cy="5" rx="128" ry="12" fill="#1c0c30" opacity=".45"/>'
	for dy, c, light in ((-7, "#241b38", "#4c3f6c"), (0, "#33284c", "#7c6c9c")):
		s += (path(brush(f"14,{-16 + dy} 58,{-17 + dy} 102,{-9 + dy}", 23, 19, 13), c)
			+ path(brush(f"16,{-25 + dy} 58,{-25 + dy} 98,{-15 + dy}", 1, 3, 1), light))
		shoe = (f"98,{2 + dy}! 97,{-14 + dy} 102,{-32 + dy} 112,{-37 + dy}! 120,{-35 + dy} 119,{-22 + dy} "
			f"116,{-6 + dy} 114,{3 + dy}!")
		s += (path(shape(shoe), "#16102c")
			+ path(
				shape(f"113,{-36 + dy}! 120,{-35 + dy} 119,{-22 + dy} 116,{-6 + dy} 114,{3 + dy}! 110,{3 + dy}! "
					f"113,{-14 + dy}"),
				"#d89450")
			+ path(f"M101 {-24 + dy}L109 {-33 + dy}L111 {-22 + dy}z", "#fff4e0"))
	coat = "-62,2! -64,-20 -46,-36 -16,-38 12,-32 24,-18 24,2!"
	s += (path(shape(coat), "#33284c")
		+ crescent(coat, -2, 5, "#8c7cac")
		+ path("M-60 -22L-26 -37L-34 -14z", "#ffffff")
		+ path(shape("-56,-24! -42,-28 -30,-24 -20,-30! -22,-22 -32,-18 -44,-20!"), "#e0485c")
		+ '<circle cx="-18" cy="-30" r="4.6" fill="#ffffff"/><circle cx="-18" cy="-30" r="1.8" fill="#f0c878"/>')
	s += (path(brush("-40,-22 -12,-12 12,-18", 13, 12, 9), "#3f3260")
		+ path(shape("8,-23! 22,-24 28,-18! 20,-12 9,-13!"), "#f0c0a8"))
	# His face is at peace, his parting still straight.
	s += (path("M-70 -14L-58 -22L-56 -8L-68 -4z", "#e0ac94")
		+ '<circle cx="-78" cy="-15" r="15.5" fill="#f0c0a8"/>'
		+ path(shape("-94,-12! -98,-26 -88,-34 -74,-32! -82,-26 -86,-16 -86,-4!"), "#2c1c28")
		+ stroke("M-77 -26q-1 5 1 8M-66 -25q-2 4 -1 7", "#2c1c28", 1.8)
		+ path("M-73 -31l4 -6l4 7z", "#e8b098")
		+ stroke("M-64 -22q4 4 2 8", "#a85c5c", 1.6)
		+ stroke("M-62 -26l5 -3M-62 -24l6 1", "#2c1c28", 2))
	return s


def floor():
	ground = Plane(V, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s = ground.wash(rect(.7, -HALF, BACK, 0), WARM["floor"]) + ground.wash(rect(.7, 0, BACK, HALF), COOL["floor"])
	# Herringbone, worn by sixty years of waltz on one side and tango on the other.
	for i in range(-9, 9):
		x = i * .42
		for j in range(40):
			z, c = .8 + j * .26, WARM if i < 0 else COOL
			if z + .5 < BACK and (j + i) % 2:
				s += ground.fill(
					[(z, x), (z + .2, x + .42), (z + .46, x + .42), (z + .26, x)] if i % 2
						else [(z + .2, x), (z, x + .42), (z + .26, x + .42), (z + .46, x)],
					c["floor2"])
	shine = "".join(
		V.face([(a - .8, 0, 10.8), (a + .8, 0, 10.8), (a + .6, 0, 5.4), (a - 1.0, 0, 5.4)], "#ffffff", opacity=.16)
		for a in (-2.1, 2.1))
	# What a wet cloth leaves of a line, and the new one.
	old = (ground.fill(rect(.8, -.05, BACK, .05), "#ffffff", opacity=.16)
		+ "".join(ground.fill(rect(z, -.09, z + .5, .08), "#ffffff", opacity=.1) for z in (1.6, 3.0, 3.9, 6.2)))
	r = random.Random(2)
	edge = ([(z, LINE - .055 + r.uniform(-.012, .012)) for z in [.8 + i * .3 for i in range(35)]]
		+ [(z, LINE + .055 + r.uniform(-.012, .012)) for z in [.8 + i * .3 for i in range(34, -1, -1)]])
	new = (ground.fill(edge, "#ffffff")
		+ "".join(
			ground.fill(disc(r.uniform(1.5, 8), LINE + r.gauss(0, .12), r.uniform(.01, .025), 7), "#ffffff", opacity=.7)
			for _ in range(130)))
	return s + shine + old + new


def picture():
	s = f'<rect x="-60" y="-60" width="1660" height="2040" fill="#2c1840"/>'
	for way, c in ((-1, WARM), (1, COOL)):
		a, b = (-HALF, 0) if way < 0 else (0, HALF)
		s += V.wash([(a, HIGH, 1), (b, HIGH, 1), (b, HIGH, BACK), (a, HIGH, BACK)], mix(c["trim"], c["wall"], .35),
			(0, HIGH, BACK), (0, HIGH, 2))
		s += "".join(V.face([(a, HIGH, z), (b, HIGH, z), (b, HIGH, z + .16), (a, HIGH, z + .16)], c["trim"])
			for z in (9.2, 7.3, 5.4, 3.5))
		s += (W.wash(rect(a, 0, b, HIGH), c["wall"])
			+ W.fill(rect(a, 0, b, .5), c["low"], .01)
			+ W.fill(rect(a, HIGH - .4, b, HIGH), c["trim"], .02)
			+ arches(way, c)
			+ side(way, c))
		# Beatrix was born first. The clocks have agreed on four minutes.
		(x, y), k = V.spot(W.at(way * 2.1, 4.62, .05)), V.size(W.at(0, 4.4, .05))
		s += clock(x, y, .43 * k, 10, 8 if way < 0 else 12, rim=c["trim"], ink=c["deep"])
	(x, y), k = V.spot(W.at(0, 2.9, .06)), V.size(W.at(0, 3, .06)) / 100
	s += (stroke(
			f"M{x:.0f} {y - 96 * k:.0f}L{x - 20 * k:.0f} {y - 58 * k:.0f}M{x:.0f} {y - 96 * k:.0f}"
				f"L{x + 20 * k:.0f} {y - 58 * k:.0f}",
			"#f0c878", 2.5)
		+ f'<g transform="translate({x:.0f} {y:.0f}) scale({k * 1.1:.3f})">{governess()}</g>')
	s += floor() + chandelier() + stand(V, (LINE - .02, 0, 4.7), pupil())
	return (s
		+ veil(1536, 0, 420, (0, "#1c0c34", .5), (1, "#1c0c34", 0))
		+ veil(1536, 1420, 1920, (0, "#1c0c34", 0), (1, "#1c0c34", .64)))


PICTURES = {("dancing_school",): picture}
