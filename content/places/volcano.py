"""The square of a small town below a volcano, 1908, the morning after the last night. Light: a sun nobody expected."""
import random
from scenery import *

SUN = (1010, 800)
V = View(1536, 1920, 800, 1060, 1250, eye=1.55, air="#ffc4b4", clear=46, dim=.86,
	lamps=(((3, 4, 34), "#ffd090", 16, .7), ((1.2, 1, 4), "#fff0d0", 2.4, .25)))
DEEP, TRIM, MINT = "#7a2c5c", "#fff0dc", "#7ad8bc"


def sky():
	s = veil(1536, 0, 1070, (0, "#e0708c", 1), (.26, "#f49694", 1), (.5, "#ffc09c", 1), (.74, "#ffdcA8", 1),
		(1, "#fff4c4", 1))
	for x, y, w, h, c, o, n in ((330, 200, 900, 66, "#f49aa0", .8, 1), (1180, 300, 800, 50, "#ffb4a4", .8, 2),
			(240, 470, 620, 38, "#ffc8b0", .8, 3), (1260, 520, 560, 30, "#ffdcb8", .8, 4)):
		s += cloud(x, y, w, h, c, o, random.Random(n))
	return s + glow(*SUN, 800, "#fff0b0", .9) + f'<circle cx="{SUN[0]}" cy="{SUN[1]}" r="62" fill="#fffdf0"/>'


def volcano():
	"""It gives off one small puff, and would like it to be forgotten."""
	s = ""
	for x, y, r, c in ((640, 318, 34, "#fff4ec"), (676, 296, 44, "#ffffff"), (718, 312, 30, "#fff0e4"),
			(684, 250, 22, "#ffffff"), (716, 214, 13, "#fff4ec")):
		s += (f'<circle cx="{x + 5}" cy="{y + 7}" r="{r}" fill="#e88a98" opacity=".7"/>'
			f'<circle cx="{x}" cy="{y}" r="{r}" fill="{c}"/>')
	o = "40,1070! 250,890 440,640 566,440 596,404! 640,416 690,408 740,418 772,402! 806,440 920,640 1120,880 1360,1070!"
	s = (f'<ellipse cx="684" cy="410" rx="88" ry="16" fill="#8a2c4c"/>'
		+ s
		+ path(shape(o), "#d8607c")
		+ clip(shape(o),
			path("M700 380Q760 620 900 800T1250 1090H1400V380z", "#ff9c8c", opacity=.8)
				+ path("M596 380L560 480Q420 720 20 1080H260Q470 760 640 420z", "#a83c6c", opacity=.75)
				+ "".join(path(brush(d, 4, 26, 8), c, opacity=.5)
					for d, c in (("640,470 590,640 470,860", "#8a2c5c"), ("700,480 720,660 770,900", "#c04c74"),
						("760,500 840,680 980,900", "#ffbc9c"), ("600,520 520,680 380,860", "#c04c74")))))
	s += clip(shape(o),
		path(
				shape("540,390! 830,390! 836,500 800,560! 782,508 760,536 742,600! 716,530 694,560 676,528! 652,604 "
					"630,530 610,560! 590,520 566,572! 540,500"),
				"#fff4ec")
			+ path(shape("540,390! 640,400! 620,470 566,572! 530,500"), "#f0b0c0"))
	# Vineyards, and the first houses, which believed in it least.
	r = random.Random(2)
	for row, (y, k, n) in enumerate(((960, .55, 22), (1006, .75, 19), (1054, 1.0, 17))):
		for i in range(n):
			x, w, h = -60 + i * 1700 / n + r.uniform(-14, 14), 66 * k * r.uniform(.85, 1.2), 60 * k * r.uniform(.9, 1.5)
			wall = mix(r.choice(("#fff0dc", "#ffd8c0", "#f8b0a8", "#ffe4c4", "#f4a0a4")), "#ffc4b4", .45 - row * .18)
			roof = mix(r.choice(("#c8445c", "#d85c64", "#a83c64")), "#ffb4ac", .4 - row * .16)
			s += (path(f"M{x:.0f} {y + 40}V{y - h:.0f}h{w:.0f}V{y + 40}z", wall)
				+ path(f"M{x:.0f} {y + 40}V{y - h:.0f}h{w * .22:.0f}V{y + 40}z", mix(wall, "#c8647c", .4))
				+ path(
					f"M{x - 5 * k:.0f} {y - h:.0f}l{w / 2 + 5 * k:.0f} {-w * .42:.0f}"
						f"l{w / 2 + 5 * k:.0f} {w * .42:.0f}z",
					roof))
			s += "".join(f'<rect x="{x + w * t:.0f}" y="{y - h * .72:.0f}" width="{w * .14:.0f}" height="{w * .2:.0f}" '
					f'fill="#c8647c"/>'
				for t in (.36, .66))
	return s


def shutters(w, a, b, colour, wide=.84, high=1.35):
	s = (w.fill(rect(a - .08, b - .08, a + wide + .08, b + high + .1), TRIM, .015)
		+ w.recess(rect(a, b, a + wide, b + high), .16, "#d88a94",
			w.fill(rect(a, b, a + wide, b + high), "#a85070", -.16)
				+ w.fill([(a, b), (a + wide * .6, b), (a + wide, b + high), (a + .2, b + high)], "#e88c94", -.15)))
	for x0, x1 in ((a - .5, a - .06), (a + wide + .06, a + wide + .5)):
		s += (w.box(x0, b - .03, x1, b + high + .03, .06, colour, mix(colour, DEEP, .4))
			+ "".join(
				w.fill(rect(x0 + .06, b + .1 + i * .17, x1 - .06, b + .17 + i * .17), mix(colour, DEEP, .22), .063)
				for i in range(7)))
	return s + w.box(a - .12, b - .16, a + wide + .12, b - .07, .16, TRIM, "#d89a98")


def row(x, houses):
	"""One side of the square, from far to near."""
	w, s, out = Plane(V, (x, 0, 0), (0, 0, 1)), "", 1 if x < 0 else -1
	for a, b, h, wall, wood in houses:
		s += V.face([(x - out * 6, 0, a), (x, 0, a), (x, h, a), (x - out * 3, h + 1.9, a), (x - out * 6, h, a)],
			mix(wall, DEEP, .28))
		s += V.face(
			[(x + out * .4, h - .1, a), (x + out * .4, h - .1, b), (x - out * 3, h + 1.9, b),
				(x - out * 3, h + 1.9, a)],
			"#c84c60")
		s += (w.wash(rect(a, 0, b, h), wall)
			+ w.wash(rect(a, 0, b, .6), mix(wall, DEEP, .25))
			+ w.box(a, h - .26, b, h - .04, .36, TRIM, mix(wall, DEEP, .3), under=mix(wall, DEEP, .4)))
		n = max(1, round((b - a) / 2.3))
		for i in range(n):
			m = a + (b - a) * (i + .5) / n - .42
			s += shutters(w, m, 3.3, wood) + (shutters(w, m, 5.3, wood, high=1.1) if h > 6.8 else "")
			o = arch(m - .05, 0, m + .9, 2.35)
			s += (w.fill(arch(m - .17, 0, m + 1.02, 2.48), TRIM, .02)
				+ w.recess(o, .2, "#d88a94",
					w.fill(o, wood if i % 2 else "#b8506c", -.2) + w.fill(rect(m + .41, 0, m + .44, 2.4), DEEP, -.19)))
	return s


def garland(a, b, sag, first):
	"""Paper lanterns from last night. Two still burn."""
	(x0, y0), (x1, y1) = V.spot(a), V.spot(b)
	at = lambda t: (x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * sag * t * (1 - t))
	s = stroke("M" + "L".join("%.0f %.0f" % at(i / 24) for i in range(25)), "#a84c6c", 3.5)
	n = 9
	for i in range(1, n):
		(x, y), k = at(i / n), 1.0 - .4 * (i / n)
		c = ("#ffe08c", "#ff8c94", "#8ce0c4", "#ffb86c", "#fff4e0")[(i + first) % 5]
		lit = i in (3, 7)
		s += (stroke(f"M{x:.0f} {y:.0f}v{16 * k:.0f}", "#a84c6c", 2.5)
			+ (glow(x, y + 46 * k, 90 * k, "#fff0a0", .9) if lit else ""))
		s += (f'<ellipse cx="{x:.0f}" cy="{y + 46 * k:.0f}" rx="{28 * k:.0f}" ry="{31 * k:.0f}" '
			f'fill="{"#fff4b0" if lit else c}"/><path d="M{x - 28 * k:.0f} {y + 46 * k:.0f}'
			f'a{28 * k:.0f} {31 * k:.0f} 0 0 0 {28 * k:.0f} {31 * k:.0f}'
			f'a{40 * k:.0f} {44 * k:.0f} 0 0 1 {-17 * k:.0f} {-55 * k:.0f}'
			f'q{-11 * k:.0f} {9 * k:.0f} {-11 * k:.0f} {24 * k:.0f}z" fill="{mix(c, DEEP, .35)}" opacity=".55"/>')
		s += path(
			f"M{x - 12 * k:.0f} {y + 14 * k:.0f}h{24 * k:.0f}v{6 * k:.0f}h{-24 * k:.0f}z"
				f"M{x - 12 * k:.0f} {y + 72 * k:.0f}h{24 * k:.0f}v{6 * k:.0f}h{-24 * k:.0f}z",
			"#c8506c")
	return s


def postbox():
	"""Mint green, and taller than anybody's arm."""
	s = (path("M-30 0V-150Q-30 -186 0 -190Q30 -186 30 -150V0z", MINT)
		+ path("M-30 0V-150Q-30 -176 -12 -186Q-18 -170 -17 -150V0z", "#3c9c94")
		+ path("M30 0V-150Q30 -176 14 -186Q22 -170 22 -150V0z", "#e0fff0"))
	s += (path("M-36 0H36V-12H-36zM-35 -140H35V-150H-35z", "#58b8a4")
		+ path("M20 0H36V-12H20zM20 -140H35V-150H20z", "#d0fff0")
		+ path("M-20 -132H20V-120H-20z", "#2c5c64")
		+ path("M-22 -134H22V-130H-22z", "#e0fff0"))
	s += path("M-14 -122L-9 -146L13 -142L9 -122z", "#fffaf0") + path("M-9 -146L0 -133L13 -142z", "#f0d0c0")
	s += path("M-15 -104H15V-66H-15z", "#fff4dc") + stroke("M-9 -95H9M-9 -87H9M-9 -79H4", "#3c9c94", 2)
	# A post horn in brass.
	s += ('<circle cx="-2" cy="-40" r="10" fill="none" stroke="#e8a83c" stroke-width="4.4"/>'
		+ path("M-2 -52H12L21 -58V-42L12 -48H-2z", "#e8a83c")
		+ '<circle cx="-1" cy="-41" r="10" fill="none" stroke="#fff0b0" stroke-width="1.2"/>')
	return '<ellipse cx="-26" rx="64" ry="7" fill="#8a3460" opacity=".35"/>' + s


def mayor():
	"""Asleep on a tuba, in his sash. Somebody has laid a napkin over him."""
	s = '<ellipse cx="0" cy="2" rx="122" ry="12" fill="#8a3460" opacity=".38"/>'
	# The tuba lies on its side, its mouth towards us.
	s += (path("M-62 -2Q-30 -12 -22 -26Q-20 -50 -52 -50Q-74 -48 -86 -36z", "#c8843c")
		+ path("M-50 -50Q-26 -48 -24 -30Q-30 -42 -56 -42z", "#fff0b0"))
	s += ('<ellipse cx="-88" cy="-27" rx="19" ry="31" fill="#a8642c"/>'
		'<ellipse cx="-90" cy="-27" rx="17" ry="29" fill="#f0b850"/>'
		'<ellipse cx="-92" cy="-27" rx="11" ry="21" fill="#8a4c2c"/>'
		'<path d="M-104 -44a17 29 0 0 1 13 -12l1 4a14 24 0 0 0 -10 10z" fill="#fff4c4"/>')
	# Legs, tails, belly, sash, face.
	s += (path(brush("22,-14 62,-15 108,-9", 22, 17, 12), "#4c2c5c")
		+ path(brush("20,-9 60,-6 100,-2", 20, 14, 10), "#5c3868")
		+ path("M104 -16q14 -4 14 10l-2 6h-10zM98 -6q14 -4 15 6l-2 2H98z", "#2c1840"))
	belly = "-40,-4! -38,-30 -14,-46 14,-42 34,-26 34,-3!"
	s += (path(shape(belly), "#5c3868")
		+ crescent(belly, -3, 4, "#c87c94")
		+ path("M-24 -40Q-6 -20 26 -8L22 -2Q-14 -14 -34 -32z", "#e8485c")
		+ path("M-14 -44Q8 -30 32 -22L30 -16Q0 -26 -20 -42z", "#fff4e0"))
	s += ('<circle cx="-48" cy="-46" r="14" fill="#f0b09c"/>'
		+ path("M-58 -56Q-48 -64 -37 -55Q-36 -60 -48 -63Q-60 -62 -61 -52z", "#f4f0ec")
		+ path("M-56 -42q8 7 16 0q-2 8 -8 8t-8 -8z", "#f4f0ec")
		+ stroke("M-54 -48q3 2.4 5.4 0M-45 -48q3 2.4 5 0", "#8a3c54", 1.5)
		+ '<circle cx="-48" cy="-44" r="2.8" fill="#f08c84"/>')
	s += path(brush("-20,-30 -2,-24 14,-30", 9, 8, 7), "#4c2c5c") + '<circle cx="16" cy="-31" r="5.4" fill="#f0b09c"/>'
	hat = (path("M-15 0H15V-3H-15zM-10 -3V-21Q0 -24 10 -21V-3z", "#4c2c5c")
		+ path("M-10 -8H10V-4H-10z", "#e8485c")
		+ path("M4 -22L10 -21V-3H6z", "#a87090"))
	return s + f'<g transform="translate(62 -26) rotate(-9)">{hat}</g>'


def feast():
	"""The table where everybody said goodbye."""
	t = Plane(V, (-1.9, 0, 8.6), (1, 0, 0))
	s = "".join(t.box(a, 0, a + .1, .74, .5, "#c87c84", "#a84c6c") for a in (-.6, 1.6, 3.6))
	s += t.box(-.9, .74, 3.9, .84, .7, "#fff4e8", "#e0a8a8", top="#fffdf8", back=-.3)
	s += t.fill(
		[(-.9, .84), (3.9, .84), (3.9, .5)] + [(3.9 - i * .4, .46 if i % 2 else .56) for i in range(12)] + [(-.9, .5)],
		"#ffe8dc", .72)
	r = random.Random(4)
	for i in range(9):
		p = t.at(-.6 + i * .5, .84, r.uniform(-.1, .5))
		c = r.choice(("#3c9c84", "#a83c5c", "#5c7c4c"))
		s += (turned(V, p, [(0, .05), (.2, .05), (.26, .02), (.36, .02)],
				(mix(c, DEEP, .4), c, mix(c, "#ffffff", .6), c))
			if i % 2
			else turned(V, p, [(0, .035), (.02, .008), (.1, .008), (.14, .045), (.22, .045)],
				("#f0a8b0", "#fff4f0", "#ffffff", "#f8c8c0")))
	# Two who didn't make it home either.
	for a, coat, hair, way in ((.2, "#8c6cb8", "#6a3430", 1), (2.5, "#58b8a4", "#e8a04c", -1)):
		o = (path(shape("-26,0! -26,-16 -12,-26 8,-24 24,-12 26,0!"), coat)
			+ '<circle cx="-22" cy="-10" r="11" fill="#f4b8a0"/>'
			+ path("M-33 -12a11 11 0 0 1 21 -4q-8 -2 -12 2z", hair))
		s += stand(V, t.at(a + .3, .84, .4), o, way=way) if way > 0 else stand(V, t.at(a + .3, .84, .4), o)
	return s


def picture():
	s = (sky()
		+ group(volcano(), transform="translate(-86 0)")
		+ veil(1536, 1000, 1100, (0, "#ffd0b0", 0), (1, "#ffd0b0", .7)))
	s += V.wash([(-20, 0, .7), (20, 0, .7), (20, 0, 32), (-20, 0, 32)], "#f0a4a4", (0, 0, 32), (0, 0, 1))
	s += paving(V, -4.6, 4.6, 1.3, 15, ("#f8b8ac", "#e8949c", "#ffc4b0", "#e09098"), 7)
	s += row(-3.6,
		((13, 18.5, 6.4, "#ffd8bc", MINT), (8, 13, 7.4, "#f8a8a0", "#fff0dc"), (3.5, 8, 6.6, "#ffe4c8", "#e0647c")))
	s += row(3.9,
		((12.5, 18, 7.2, "#f8b0a8", MINT), (7, 12.5, 6.3, "#fff0d8", "#e0647c"), (2.5, 7, 7.6, "#ffc8b0", "#58b8a4")))
	s += feast()
	s += garland((-3.5, 5.9, 6.2), (3.8, 5.4, 11), 120, 1) + garland((-3.5, 4.9, 10), (3.8, 6.4, 7), 90, 3)
	s += stand(V, (1.42, 0, 4.5), postbox()) + stand(V, (-.8, 0, 4.1), mayor())
	r = random.Random(3)
	for _ in range(80):
		x, y = V.spot((r.uniform(-2.6, 2.6), 0, r.uniform(2.5, 9)))
		s += (f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{r.uniform(4, 11):.0f}" ry="{r.uniform(2, 4):.0f}" '
			f'fill="{r.choice(("#ffe08c", "#8ce0c4", "#fff4e0", "#e0506c"))}" '
			f'transform="rotate({r.uniform(-30, 30):.0f} {x:.0f} {y:.0f})"/>')
	s += glow(*SUN, 1200, "#ffe0a0", .35)
	return (s
		+ veil(1536, 0, 360, (0, "#a83c70", .35), (1, "#a83c70", 0))
		+ veil(1536, 1360, 1920, (0, "#7a2c60", 0), (1, "#7a2c60", .66)))


PICTURES = {("volcano",): picture}
