"""The terrace of a great house, a winter night in 1893, all in black silk and silver. Light: a ball that one sees
through its windows."""
import random
from scenery import *
from pen import sample

FLOOR = .95 # The ballroom lies higher than the terrace.
V = View(1536, 1920, 780, 1060, 1250, eye=1.55, air="#5c5c70", clear=90, dim=.62,
	lamps=(((0, 2.5, 8.5), "#f0f0ff", 4.5, .6),))
W = Plane(V, (0, FLOOR, 7.5), (1, 0, 0))
SILVER = "#d8d8e8"


def sky():
	s = veil(1536, 0, 900, (0, "#0a0a14", 1), (.5, "#1c1c2c", 1), (1, "#34344a", 1))
	r = random.Random(7)
	s += group(
		"".join(f'<circle cx="{r.uniform(0, 1536):.0f}" cy="{r.uniform(0, 500):.0f}" r="{r.uniform(.8, 2.4):.1f}" '
				f'opacity="{r.uniform(.3, .9):.2f}"/>'
			for _ in range(120)),
		fill="#fff")
	s += (glow(610, 96, 300, "#b8b8d8", .6)
		+ '<path d="M640 46A56 56 0 1 1 566 128A62 62 0 0 0 640 46z" fill="#fffafa"/>')
	return s


def tree(x, y, k, seed):
	"""Bare, as if drawn with a needle."""
	r, s = random.Random(seed), ""
	def grow(x, y, l, t, w, n):
		nonlocal s
		u, v = x + l * math.sin(t), y - l * math.cos(t)
		s += path(
			brush(f"{x:.0f},{y:.0f} {(x + u) / 2 + r.uniform(-4, 4):.0f},{(y + v) / 2:.0f} {u:.0f},{v:.0f}", w, w * .8,
				w * .6, count=4),
			"#08080f")
		if n:
			for _ in range(2 if n > 1 else 3):
				grow(u, v, l * r.uniform(.62, .84), t + r.uniform(-.62, .62), w * .6, n - 1)
	grow(x, y, 190 * k, r.uniform(-.06, .06), 26 * k, 6)
	return s


def lady():
	"""One who dances with nobody."""
	s = (path(
			shape("-8,-146! 4,-144! 9,-126 4,-108! 26,-76 48,-30 62,-3! 20,2 -30,1 -52,-4! -36,-50 -18,-88 -8,-108! "
				"-12,-130"),
			"#14141f")
		+ '<circle cx="-1" cy="-157" r="9" fill="#14141f"/><circle cx="5" cy="-166" r="5" fill="#14141f"/>')
	return (s
		+ stroke("M-4 -140Q-26 -136 -42 -148M2 -140Q22 -128 34 -140L30 -150", "#14141f", 6)
		+ path(shape("4,-108! 26,-76 48,-30 62,-3! 50,0! 32,-40 12,-78"), "#8c8c9c", opacity=.5))


def dummy():
	"""A dressmaker's, in black silk with a high collar. She can't bear lace."""
	s = (stroke("M0 0V-70M-20 0Q0 -16 20 0", "#14141f", 5)
		+ path(
			shape("-10,-158! 10,-158! 12,-146 26,-136 22,-112 13,-92! 40,-30 54,-10! 0,-2 -54,-10! -40,-30 -13,-92! "
				"-22,-112 -26,-136 -12,-146"),
			"#101019"))
	return (s
		+ '<circle cy="-164" r="5" fill="#c8c8d8"/>'
		+ stroke("M0 -154V-94", "#8c8c9c", 1.4)
		+ "".join(f'<circle cx="0" cy="{y}" r="1.8" fill="#c8c8d8"/>' for y in range(-150, -94, 9))
		+ path(shape("13,-92! 40,-30 54,-10! 46,-8! 30,-40 8,-88"), "#8c8c9c", opacity=.6))


def window(a, people, base=.0):
	o = arch(a - .92, base, a + .92, 3.75)
	room = path(W.d(rect(-9, -1, 9, 9), -.4), "#c8c8d8") + path(W.d(rect(-9, 2.2, 9, 9), -.4), "#e4e4ee")
	(x, y), k = V.spot(W.at(a * .9, 3.0, -2)), V.size(W.at(0, 3, -2))
	room += (glow(x, y, 1.8 * k, "#ffffff", .9)
		+ "".join(flame(x + t * k, y + abs(t) * .08 * k, .2 * k)
				+ f'<rect x="{x + t * k - 2:.0f}" y="{y + abs(t) * .08 * k:.0f}" width="4" height="{.16 * k:.0f}" '
					f'fill="#fff"/>'
			for t in (-.5, -.3, -.1, .1, .3, .5))
		+ stroke(
			f"M{x - .56 * k:.0f} {y + .2 * k:.0f}Q{x:.0f} {y + .44 * k:.0f} {x + .56 * k:.0f} {y + .2 * k:.0f}"
				f"M{x:.0f} {y + .3 * k:.0f}V{y - 2 * k:.0f}",
			"#8c8c9c", 4))
	for p, z, drawing, way in people:
		room += (stand(V, W.at(a + p, 0, -z), drawing, way=1) if way > 0
			else f'<g transform="translate({2 * V.spot(W.at(a + p, 0, -z))[0]:.0f} 0) scale(-1 1)">'
				f'{stand(V, W.at(a + p, 0, -z), drawing)}</g>')
	for way in (-1, 1):
		room += path(
			W.d(
				[(a + way * 1, 4.2), (a + way * .15, 4.2), (a + way * .5, 2.8), (a + way * .78, 1.6), (a + way * .7, 0),
					(a + way * 1, 0)],
				-.3),
			"#ffffff", opacity=.5)
	s = (W.fill(arch(a - 1.08, base, a + 1.08, 3.93), "#8c8ca4", .05)
		+ W.fill(arch(a - 1.0, base, a + 1.0, 3.85), "#3c3c52", .055)
		+ W.recess(o, .3, "#a8a8bc", room, floor="#ffffff"))
	return (s
		+ "".join(W.fill(rect(a + x - .025, base, a + x + .025, 4.2), "#2c2c3e", -.1) for x in (-.46, 0, .46))
		+ W.fill(rect(a - .95, 2.9, a + .95, 2.96), "#2c2c3e", -.1)
		+ W.fill([(a - .11, 3.78), (a + .11, 3.78), (a + .18, 4.16), (a - .18, 4.16)], "#b8b8cc", .1))


def house():
	s = (W.wash(rect(-6, -FLOOR, 6, 4.9), "#5c5c74")
		+ "".join(W.fill(rect(-6, .1 + i * .42, 6, .12 + i * .42), "#3c3c52", .004) for i in range(12)))
	pair = couple("#1c1c2a", "#7a7a8a", "#0c0c16", "#14141f")
	s += (window(-2.45, ((.06, .6, lady(), 1),))
		+ window(0, ((-.42, 1.3, pair, 1), (.4, .6, pair, -1)))
		+ window(2.45, ((-.5, 2.4, pair, 1), (.08, .5, dummy(), 1))))
	s += window(-4.9, ((0, 1.2, pair, 1),)) + window(4.9, ((0, 1.2, pair, -1),))
	for a in (-3.68, -1.22, 1.22, 3.68):
		s += (W.box(a - .13, 0, a + .13, 4.2, .16, "#74748c", "#3c3c52")
			+ W.box(a - .2, 4.2, a + .2, 4.42, .24, SILVER, "#5c5c74", under="#2c2c3e")
			+ W.box(a - .2, 0, a + .2, .26, .24, "#8c8ca4", "#3c3c52"))
	s += (W.box(-6, 4.42, 6, 4.72, .28, "#8c8ca4", "#3c3c52", under="#1c1c2a")
		+ W.box(-6, 4.72, 6, 4.88, .46, SILVER, "#3c3c52", under="#1c1c2a"))
	# A row of urns against the sky, and one raven that is not an urn.
	s += ("".join(turned(V, W.at(-5.6 + i * .28, 4.88, .3), [(0, .07), (.06, .04), (.2, .09), (.36, .04), (.42, .07)],
				("#2c2c3e", "#5c5c74", "#a8a8bc", "#d8d8e8"))
			for i in range(41))
		+ W.box(-6, 5.3, 6, 5.42, .42, "#a8a8bc", "#3c3c52", under="#1c1c2a", back=.18))
	for a in (-3.68, -1.22, 1.22, 3.68):
		s += (W.box(a - .17, 4.88, a + .17, 5.46, .44, "#8c8ca4", "#3c3c52", back=.16)
			+ turned(V, W.at(a, 5.46, .3),
				[(0, .12), (.05, .05), (.1, .06), (.3, .2), (.42, .16), (.46, .2), (.5, .2), (.56, .07), (.64, .02)],
				("#2c2c3e", "#5c5c74", "#a8a8bc", "#f4f2f4")))
	raven = (path(shape("-26,0! -34,-4 -14,-16 0,-26 8,-34 18,-34 22,-28 32,-25! 21,-22 14,-6 4,0"), "#08080f")
		+ stroke("M0 0v8M6 0v8", "#08080f", 2)
		+ '<circle cx="16" cy="-29" r="1.6" fill="#f4f2f4"/>')
	s += stand(V, W.at(.1, 5.5, .3), raven)
	# Steps, from one door to the other.
	for i in range(5):
		s += W.box(-6, -FLOOR, 6, -FLOOR * i / 5, .3 + .3 * i, "#5c5c74", "#3c3c52", top="#9c9cb4")
	return s


def terrace():
	s = V.wash([(-9, 0, .7), (9, 0, .7), (9, 0, 6), (-9, 0, 6)], "#4c4c62", (0, 0, 6), (0, 0, 1))
	for i in range(-9, 10):
		for j in range(1, 7):
			if (i + j) % 2:
				s += V.face(
					[(i * .84, 0, j * .84), (i * .84 + .84, 0, j * .84), (i * .84 + .84, 0, j * .84 + .84),
						(i * .84, 0, j * .84 + .84)],
					"#1c1c2a")
	for a in (-2.45, 0, 2.45):
		s += soft(
			path(V.outline([(a - .8, 0, 6), (a + .8, 0, 6), (a * 1.2 + 1.1, 0, 3), (a * 1.2 - 1.1, 0, 3)]), "#f0f0ff",
				opacity=.3, style="mix-blend-mode:screen"),
			3)
	return s


def balustrade():
	"""Before us: a bolt of black silk, scissors, and a tape that has run off the stone."""
	w, h = Plane(V, (0, 0, 2.15), (1, 0, 0)), .98
	s = "".join(turned(V, (-1.5 + i * .31, .14, 2.2),
			[(0, .07), (.05, .07), (.08, .045), (.26, .1), (.42, .08), (.62, .04), (.7, .05), (.74, .08)],
			("#1c1c2a", "#4c4c62", "#a8a8bc", "#e4e4ee"))
		for i in range(11))
	s += (V.wash([(-3, h, 2.15), (3, h, 2.15), (3, h, 2.6), (-3, h, 2.6)], "#b8b8cc", (0, h, 2.6), (0, h, 2.15))
		+ w.wash(rect(-3, h - .12, 3, h), "#8c8ca4", .01)
		+ w.fill(rect(-3, h - .02, 3, h), "#ffffff", .014)
		+ w.fill(rect(-3, -.4, 3, .12), "#5c5c74"))
	x, y = V.spot((0, h, 2.3))
	silk = (f"{x - 470:.0f},{y - 22:.0f}! {x - 300:.0f},{y - 42:.0f} {x - 150:.0f},{y - 14:.0f}! "
		f"{x - 130:.0f},{y + 60:.0f} {x - 170:.0f},{y + 230:.0f} {x - 120:.0f},{y + 420:.0f}! "
		f"{x - 260:.0f},{y + 470:.0f} {x - 420:.0f},{y + 430:.0f}! {x - 450:.0f},{y + 230:.0f} "
		f"{x - 440:.0f},{y + 80:.0f}")
	s += (path(f"M{x - 500:.0f} {y - 74:.0f}H{x - 128:.0f}a26 36 0 0 1 0 72H{x - 500:.0f}z", "#14141f")
		+ path(f"M{x - 500:.0f} {y - 66:.0f}H{x - 128:.0f}v9H{x - 500:.0f}z", "#8c8ca4")
		+ f'<ellipse cx="{x - 128:.0f}" cy="{y - 38:.0f}" rx="20" ry="36" fill="#2c2c3e"/>'
			f'<ellipse cx="{x - 128:.0f}" cy="{y - 38:.0f}" rx="9" ry="16" fill="#c8b898"/>')
	s += path(shape(silk), "#0a0a12")
	folds = "".join(path(
			brush(
				f"{x + a:.0f},{y - 30:.0f} {x + a + b:.0f},{y + 130:.0f} {x + a - b:.0f},{y + 300:.0f} "
					f"{x + a + b * 1.5:.0f},{y + 480:.0f}",
				4, 20, 12, 26),
			c, opacity=o)
		for a, b, c, o in ((-400, 12, "#3c3c52", .9), (-330, -16, "#8c8ca4", .7), (-262, 18, "#2c2c3e", .9),
			(-196, -10, "#c8c8d8", .6), (-168, 14, "#3c3c52", .8)))
	s += clip(shape(silk), folds) + crescent(silk, -4, 3, "#d8d8e8")
	# The tape, with its numbers on the other side.
	tape = (f"{x + 60:.0f},{y - 6:.0f} {x + 190:.0f},{y - 34:.0f} {x + 330:.0f},{y - 8:.0f} {x + 372:.0f},{y + 70:.0f} "
		f"{x + 330:.0f},{y + 190:.0f} {x + 380:.0f},{y + 320:.0f} {x + 352:.0f},{y + 430:.0f}")
	z = sample(tape, 64)
	s += path(brush(moved(z, 7, 10), 26, 26), "#08080f", opacity=.5) + path(brush(z, 26, 26), "#f4f2f4")
	for i, (p, q) in enumerate(zip(z, z[1:])):
		n = (q - p) / abs(q - p) * 1j
		a, b = p + n * 13, p + n * (13 - (15 if i % 5 == 0 else 8))
		s += stroke(f"M{a.real:.0f} {a.imag:.0f}L{b.real:.0f} {b.imag:.0f}", "#14141f", 2.4)
	return s


def moved(z, dx, dy):
	return [p + complex(dx, dy) for p in z]


def picture():
	s = (sky() + tree(1330, 620, 1.0, 4) + tree(90, 700, .9, 9) + house() + terrace()
		+ glow(*V.spot((0, 2.6, 7)), 800, "#d8d8f0", .3) + balustrade())
	return (s
		+ veil(1536, 0, 420, (0, "#06060c", .4), (1, "#06060c", 0))
		+ veil(1536, 1400, 1920, (0, "#06060c", 0), (1, "#06060c", .66)))


PICTURES = {("great_house",): picture}
