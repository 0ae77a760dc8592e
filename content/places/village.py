"""A village in October 1919: its station, where everybody waits for one man, and the garden where one woman has buried
him. Light: the low sun; in the evening the lamp over a table that is laid for two."""
import random
from scenery import *
from pen import sample

# The station, in the afternoon.

S = View(1536, 1920, 700, 1060, 1250, eye=1.55, air="#e8c48c", clear=60, dim=.8,
	lamps=(((2, 5, 16), "#ffd890", 9, .4),))
FRONT, KERB = -2.25, 2.5


def hills():
	s = veil(1536, 0, 1090, (0, "#5c8484", 1), (.34, "#98a88c", 1), (.66, "#e8c084", 1), (1, "#ffe4a8", 1))
	for x, y, w, h, c, o, n in ((420, 250, 900, 66, "#6c9088", .8, 1), (1180, 380, 760, 52, "#a8b090", .8, 2),
			(520, 560, 600, 36, "#e0c490", .8, 3)):
		s += cloud(x, y, w, h, c, o, random.Random(n))
	s += glow(1010, 900, 560, "#fff0b8", .8)
	s += (ridge([(-40, 930), (240, 860), (520, 940), (800, 880), (1060, 950), (1330, 870), (1580, 930)], 16, "#b0986c",
			"#d8b880", 5, (-12, 8))
		+ ridge([(-40, 1000), (300, 960), (640, 1020), (980, 985), (1300, 1020), (1580, 970)], 10, "#8c7c54", "#c09c5c",
			8, (-10, 6)))
	r = random.Random(6)
	for _ in range(46):
		x, k = r.uniform(380, 1560), r.uniform(16, 40)
		s += (f'<ellipse cx="{x:.0f}" cy="{1050 - k * .6:.0f}" rx="{k * .6:.0f}" ry="{k:.0f}" '
			f'fill="{r.choice(("#a85c34", "#c87c3c", "#8c6c3c", "#d89c4c"))}"/>')
	return s + path("M-60 1050H1600V1300H-60z", "#a89c64")


def engine():
	"""It brings a red-haired man with a limp, just as ordered."""
	s = ('<ellipse rx="190" ry="14" fill="#33282c" opacity=".45"/>'
		+ path("M-150 -30H150V-104H-150z", "#b83c34")
		+ path("M-150 -104H150V-94H-150z", "#f08c64")
		+ "".join(
			f'<circle cx="{x}" cy="-70" r="27" fill="#33343c"/><circle cx="{x + 3}" cy="-73" r="17" fill="#8c98a0"/>'
			for x in (-98, 98))
		+ path("M-96 -30L-126 4H126L96 -30z", "#2c3c3c")
		+ stroke("M-60 -30L-74 4M-20 -30L-24 4M20 -30L24 4M60 -30L74 4", "#6c7c7c", 5))
	s += (path("M-124 -104V-330Q0 -372 124 -330V-104z", "#2c4c48")
		+ path("M90 -104V-341L124 -330V-104z", "#7ca090")
		+ path("M-112 -300h44v58h-44zM68 -300h44v58H68z", "#ffd890")
		+ path("M-136 -326Q0 -378 136 -326v-14Q0 -394 -136 -340z", "#1c3030"))
	s += ('<circle cy="-196" r="100" fill="#1c3030"/><circle cy="-196" r="92" fill="#3c645c"/>'
		+ path("M30 -283A92 92 0 0 1 30 -109A120 120 0 0 0 30 -283z", "#a8c8a8")
		+ '<circle cy="-196" r="66" fill="#2c4c48"/><circle cy="-196" r="12" fill="#e0ac5c"/>'
		+ stroke("M0 -196L34 -226", "#e0ac5c", 7))
	s += (path("M-30 -286L-24 -372H-36V-390H36V-372H24L30 -286z", "#1c3030")
		+ path("M8 -286L10 -372H24L30 -286z", "#6c8c80")
		+ '<circle cy="-312" r="20" fill="#e0ac5c"/><circle cy="-312" r="14" fill="#fffaec"/>')
	return s


def villager(r, coat, kind):
	"""Forty of them, in what the moths have left."""
	hair = r.choice(("#5c3c2c", "#a8a8a0", "#8c5c34", "#2c2428", "#c8a868"))
	skin = r.choice(("#f0c8a8", "#e0b08c", "#f4d4b8"))
	s = (path(shape("-22,0! -24,-70 -25,-118 -14,-134 14,-134 25,-118 24,-70 22,0!"), coat)
		+ path(shape("14,-134! 25,-118 24,-70 22,0! 12,0! 16,-90"), mix(coat, "#ffe0a0", .4))
		+ path("M-5 -142H5V-130H-5z", skin)
		+ f'<circle cy="-150" r="13.5" fill="{skin}"/>')
	s += (path(brush("-20,-124 -30,-94 -18,-66", 9, 10, 7), mix(coat, "#2c2428", .3))
		+ path(brush("19,-124 28,-94 16,-68", 8, 9, 6), mix(coat, "#2c2428", .18)))
	if kind == 0: # a cap
		s += (path("M-14 -150Q-15 -166 0 -166T14 -150z", hair)
			+ path("M-17 -155Q-16 -172 2 -171Q18 -169 17 -156z", "#4c4438")
			+ path("M6 -156h16l-2 4H6z", "#33302c"))
	if kind == 1: # a scarf
		s += (path("M-16 -144Q-19 -168 0 -168T16 -144Q10 -158 0 -158T-16 -144z",
				r.choice(("#b83c34", "#3c7470", "#d89c3c", "#f0dcc0")))
			+ path("M-7 -136L0 -128L7 -136z", "#b83c34"))
	if kind == 2: # a hat for Sundays
		s += (path("M-14 -150Q-15 -166 0 -166T14 -150z", hair)
			+ path("M-22 -158H22V-162H-22zM-13 -162V-178Q0 -182 13 -178V-162z", "#33302c")
			+ path("M-13 -165H13V-162H-13z", "#b83c34"))
	if kind < 2 and r.random() < .62:
		s += (stroke("M18 -118L32 -150", coat, 8)
			+ stroke("M31 -146L40 -206", "#8a6444", 2.4)
			+ path("M40 -206Q54 -212 66 -204T88 -208L84 -180Q72 -174 62 -180T36 -180z",
				r.choice(("#b83c34", "#fff4dc", "#3c7470"))))
	return s


def priest():
	"""He is watching."""
	s = (path(shape("-22,0! -21,-70 -24,-118 -12,-134 12,-134 24,-118 21,-70 22,0!"), "#1c1c20")
		+ path("M-5 -140H5V-131H-5z", "#ffffff")
		+ '<circle cy="-150" r="13.5" fill="#f0c8a8"/>'
		+ path("M-15 -152Q-15 -158 -12 -161H12Q15 -158 15 -152Q8 -157 0 -157T-15 -152z", "#c8c8c8")
		+ path("M-27 -160H27V-164H-27zM-13 -164Q-13 -176 0 -176T13 -164z", "#1c1c20"))
	return (s
		+ '<circle cx="-5" cy="-149" r="4" fill="none" stroke="#33302c" stroke-width="1.2"/>'
			'<circle cx="5" cy="-149" r="4" fill="none" stroke="#33302c" stroke-width="1.2"/>'
		+ path("M-9 -104H9V-90H-9z", "#f0c8a8")
		+ path("M-6 -114H6V-92H-6z", "#8c3434"))


def halt():
	"""The station house. The wreath over its door has been used before: the ribbon is black."""
	w = Plane(S, (FRONT, 0, 0), (0, 0, 1))
	s = S.face([(FRONT - 5, 0, 13), (FRONT, 0, 13), (FRONT, 3.6, 13), (FRONT - 5, 3.6, 13)], "#8c7c5c")
	s += (w.wash(rect(1.4, 0, 13, 3.7), "#e8cc98") + w.wash(rect(1.4, 0, 13, .9), "#8c5c44")
		+ w.wash(rect(1.4, .88, 13, .96), "#fff0d0", .02))
	for a, door in ((11.4, 0), (9.2, 1), (7.0, 0), (4.6, 0)):
		o = arch(a - .5, 0 if door else 1.15, a + .5, 2.75, .2)
		s += (w.fill(arch(a - .63, 0 if door else 1.02, a + .63, 2.9, .24), "#fff0d0", .02)
			+ w.recess(o, .2, "#c8a878",
				w.fill(o, "#3c7470" if door else "#5c7c78", -.2)
					+ w.fill([(a - .5, 1.2), (a + .1, 1.2), (a + .5, 2.4), (a + .5, 2.8)],
						"#a8c0a8" if not door else "#4c8880", -.19)
					+ w.fill(rect(a - .03, 0, a + .03, 2.8), "#fff0d0", -.18),
				floor="#fff0d0"))
		if not door:
			s += (w.box(a - .6, .94, a + .6, 1.12, .2, "#8c5c44", "#5c3c38", top="#c88c64")
				+ "".join(w.fill(disc(a - .5 + i * .125, 1.2 + .05 * (i % 3), .085, 8),
						("#c8443c", "#5c7c4c", "#e0963c")[i % 3], .14)
					for i in range(9)))
	(x, y), k = S.spot(w.at(9.2, 3.22, .1)), S.size(w.at(9.2, 3.2, .1)) / 100
	r = random.Random(4)
	ring = "".join(f'<path transform="rotate({i * 11.6}) translate(0 -26) rotate({r.uniform(40, 140):.0f})" '
			f'd="M0 0Q7 -6 17 0Q7 6 0 0z" fill="{r.choice(("#4c6c44", "#6c8c54", "#38543c"))}"/>'
		for i in range(31) for _ in range(2))
	s += (f'<g transform="translate({x:.0f} {y:.0f}) scale({k * 1.25:.2f} {k * 1.5:.2f})">{ring}'
		+ path("M-7 22L-16 62L-8 56L-2 64L2 24zM-2 24L4 64L10 55L18 60L7 22z", "#1c1c20")
		+ path("M-14 16Q0 28 14 16V28Q0 22 -14 28z", "#33333c")
		+ "</g>")
	# The roof over the platform, its clock, and paper flags.
	s += (S.wash([(FRONT - 1, 4.3, 2), (FRONT + 1.15, 3.72, 2), (FRONT + 1.15, 3.72, 13), (FRONT - 1, 4.3, 13)],
			"#a86444", (FRONT, 4, 13), (FRONT, 4, 2))
		+ "".join(S.face([(FRONT, 4.0, z), (FRONT + 1.15, 3.7, z), (FRONT + 1.15, 3.58, z), (FRONT, 3.2, z)], "#6c4438")
			for z in (12.6, 10.3, 8.1, 5.8, 3.6)))
	e = Plane(S, (FRONT + 1.15, 0, 0), (0, 0, 1))
	return (s
		+ e.wash(
			[(2, 3.74)]
				+ [p for i in range(37) for p in ((2 + i * .3, 3.5), (2.15 + i * .3, 3.4))]
				+ [(13, 3.5), (13, 3.74)],
			"#fff0d0"))


def flags(a, b, sag, n):
	(x0, y0), (x1, y1) = S.spot(a), S.spot(b)
	at = lambda t: (x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + 4 * sag * t * (1 - t))
	s = stroke("M" + "L".join("%.0f %.0f" % at(i / 24) for i in range(25)), "#8c5c44", 3)
	for i in range(n):
		(x, y), (u, v), k = at((i + .12) / n), at((i + .88) / n), 46 - 18 * i / n
		s += path(f"M{x:.0f} {y:.0f}L{u:.0f} {v:.0f}L{(x + u) / 2:.0f} {(y + v) / 2 + k:.0f}z",
			("#b83c34", "#fff4dc", "#3c7470", "#e0a84c")[i % 4])
	return s


def station():
	s = hills()
	s += (S.wash([(-14, 0, .7), (KERB, 0, .7), (KERB, 0, 26), (-14, 0, 26)], "#c8a878", (0, 0, 26), (0, 0, 1))
		+ paving(S, -4.5, KERB - .2, 1.3, 13, ("#d4b484", "#bc9c70", "#c8ac80"), 5))
	s += (S.wash([(KERB, 0, .8), (KERB, 0, 26), (KERB, -.8, 26), (KERB, -.8, .8)], "#6c5848", (KERB, 0, 26),
			(KERB, 0, 1))
		+ S.wash([(KERB, -.8, .8), (14, -.8, .8), (14, -.8, 40), (KERB, -.8, 40)], "#a08c64", (4, 0, 40), (4, 0, 1)))
	for z in [1.6 + i * .75 for i in range(40)][::-1]:
		s += S.face(
			[(KERB + .25, -.78, z), (KERB + 2.6, -.78, z), (KERB + 2.6, -.78, z + .3), (KERB + .25, -.78, z + .3)],
			"#6c5040")
	for x in (KERB + .65, KERB + 2.1):
		s += S.wash([(x, -.7, 1.2), (x + .1, -.7, 1.2), (x + .1, -.7, 40), (x, -.7, 40)], "#e8dcc0", (x, 0, 40),
			(x, 0, 2))
	s += S.wash([(KERB - .32, .004, .8), (KERB - .16, .004, .8), (KERB - .16, .004, 26), (KERB - .32, .004, 26)],
		"#fff0d0", (KERB, 0, 26), (KERB, 0, 1))
	p = (KERB + 1.42, -.75, 12.2)
	x, y = S.spot((p[0], 4.2, p[2]))
	s += soft(
		path(
				brush(
					f"{x:.0f},{y:.0f} {x + 30:.0f},{y - 120:.0f} {x - 60:.0f},{y - 260:.0f} {x + 20:.0f},{y - 420:.0f} "
						f"{x - 120:.0f},{y - 600:.0f} {x - 60:.0f},{y - 840:.0f}",
					24, 80, 130, 150, 150, 120),
				"#fff8e8", opacity=.75)
			+ path(
				brush(
					f"{x + 14:.0f},{y:.0f} {x + 60:.0f},{y - 130:.0f} {x - 10:.0f},{y - 280:.0f} "
						f"{x + 70:.0f},{y - 430:.0f}",
					10, 40, 50, 0),
				"#ffffff", opacity=.8),
		8)
	s += (stand(S, p, f'<g transform="scale(1.04)">{engine()}</g>')
		+ glow(*S.spot((p[0], 2.5, p[2])), 110, "#fff0c0", .9))
	s += halt()
	r, z = random.Random(11), 13.5
	while z > 7.2:
		x = -1.6 + r.uniform(0, .3)
		while x < KERB - .5:
			if abs(x - .1) > .42 or z > 11:
				q = (x, 0, z + r.uniform(-.2, .2))
				size = r.uniform(.93, 1.07)
				coat = r.choice(("#5c4c3c", "#7c5c3c", "#3c5c58", "#8c4438", "#6c6450", "#4c4450", "#a87c48"))
				somebody = villager(r, S.tone(coat, q), r.choice((0, 0, 1, 1, 2)))
				s += stand(S, q, f'<g transform="scale({size:.2f})">{somebody}</g>')
			x += r.uniform(.56, .74)
		z -= 1.25
	s += (stand(S, (1.72, 0, 6.7), priest())
		+ flags((FRONT + 1.15, 3.7, 5.2), (KERB + 2.8, 5.2, 9), 60, 13)
		+ flags((FRONT + 1.15, 3.7, 8.4), (KERB + 3, 4.6, 13), 36, 12))
	for _ in range(34):
		x, y, k = r.uniform(0, 1536), r.uniform(100, 1800), r.uniform(1.0, 2.3)
		s += leaf(x, y, k, r.uniform(0, 360), r.choice(("#e0883c", "#c85a38", "#f0b458")))
	return (s
		+ veil(1536, 0, 360, (0, "#2c4444", .45), (1, "#2c4444", 0))
		+ veil(1536, 1400, 1920, (0, "#33242c", 0), (1, "#33242c", .66)))


# The garden, in the evening.

LAMP = (2.0, 1.75, 6.0)
V = View(1536, 1920, 720, 1060, 1250, eye=1.55, air="#4a5c5c", clear=80, dim=.62, lamps=((LAMP, "#ffb45c", 2.0, .95),))
T = math.radians(9)
H = Plane(V, (.72, 0, 7.0), (math.cos(T), 0, -math.sin(T)))
TREE = (-1.12, 0, 5.0)


def sky():
	s = veil(1536, 0, 1090, (0, "#12303f", 1), (.36, "#2c5a62", 1), (.62, "#7a7a64", 1), (.82, "#dc9456", 1),
		(1, "#ffc878", 1))
	for x, y, w, h, c, o, n in ((300, 330, 760, 50, "#23505c", .8, 1), (980, 470, 900, 44, "#48686a", .8, 2),
			(360, 610, 620, 34, "#b08a62", .7, 3), (860, 720, 560, 26, "#e8a468", .7, 4),
			(300, 820, 460, 18, "#ffc888", .8, 5)):
		s += cloud(x, y, w, h, c, o, random.Random(n))
	r = random.Random(3)
	s += group(
		"".join(f'<circle cx="{r.uniform(0, 1536):.0f}" cy="{r.uniform(0, 420):.0f}" r="{r.uniform(1, 2.6):.1f}" '
				f'opacity="{r.uniform(.3, .9):.2f}"/>'
			for _ in range(70)),
		fill="#fff4dc")
	# Two wild geese too many, and one too few.
	s += stroke(
		"".join(f"M{x} {y}q9 -10 18 0q9 -10 18 0"
			for x, y in ((640, 400), (690, 428), (744, 452), (598, 432), (560, 466), (808, 470))),
		"#1c3440", 4)
	s += ridge([(-40, 960), (180, 900), (420, 965), (700, 930), (980, 985), (1300, 930), (1580, 980)], 14, "#5c6c60",
		"#a88c60", 3, (-10, 8))
	# The village and its church; everybody there knows.
	d, x = "", -40
	while x < 900:
		w, h = r.uniform(44, 80), r.uniform(30, 54)
		d += f"M{x:.0f} 1064v{-h:.0f}l{w / 2:.0f} {-w * .42:.0f}l{w / 2:.0f} {w * .42:.0f}v{h:.0f}z"
		x += w * r.uniform(.9, 1.5)
	s += (path(d, "#3a4c50")
		+ path("M600 1064V900l7 -8l20 -86l20 86l7 8v164z", "#3a4c50")
		+ stroke("M627 806v-22M619 793h16", "#3a4c50", 4))
	return (s
		+ "".join(f'<rect x="{x}" y="{y}" width="9" height="11" fill="#ffc878"/>'
			for x, y in ((96, 1040), (226, 1036), (380, 1042), (505, 1038), (623, 930))))


def ground():
	s = V.wash([(-14, 0, .7), (14, 0, .7), (14, 0, 40), (-14, 0, 40)], "#3c5a4c", (0, 0, 40), (0, 0, 1.2))
	r = random.Random(8)
	for _ in range(900):
		z = 2.3 + 12 * r.random() ** 1.7
		x = r.uniform(-.75, .8) * z
		(a, b), k = V.spot((x, 0, z)), V.size((x, 0, z))
		h = k * r.uniform(.05, .13)
		s += (f'<path d="M{a:.0f} {b:.0f}q{h * .1:.1f} {-h * .6:.1f} {r.uniform(-.5, .5) * h:.1f} {-h:.1f}" '
			f'stroke="{V.tone(r.choice(("#5c8460", "#7a9464", "#2c4a48", "#a89a5c")), (x, 0, z))}" '
			f'stroke-width="{max(1.4, k * .011):.1f}" fill="none"/>')
	return s


def fence():
	w, s = Plane(V, (0, 0, 11.5), (1, 0, 0)), ""
	for b in (.42, .92):
		s += w.fill(rect(-8, b, 1.2, b + .08), "#6a6a60")
	for i in range(46):
		a = -8 + i * .2
		if not -2.3 < a < -1.5:
			s += w.fill([(a, 0), (a + .11, 0), (a + .11, 1.1), (a + .055, 1.22), (a, 1.1)],
				("#8a8470", "#7a7868")[i % 2], .03)
	# The gate is open.
	for i in range(4):
		z = 11.5 - i * .2
		s += V.face([(-2.3, 0, z), (-2.3, 0, z - .12), (-2.3, 1.12, z - .12), (-2.3, 1.2, z - .06), (-2.3, 1.12, z)],
			"#8a8470")
	return s


def dog():
	"""It used to hide. Now it lies there and looks at the tree."""
	body = "-8,0! -12,-16 -2,-30 22,-34 46,-28 58,-12 56,0!"
	s = ('<ellipse cx="12" cy="1" rx="56" ry="6" fill="#10202c" opacity=".5"/>'
		+ stroke("M54 -6Q74 -4 78 -18", "#7a4c34", 6)
		+ path(shape(body), "#7a4c34")
		+ crescent(body, -4, 5, "#e0a060")
		+ path(shape("28,0! 24,-12 36,-22 52,-16 54,0!"), "#8a5a3c"))
	s += path(brush("4,-6 -16,-4 -38,-3", 10, 9, 8), "#8a5a3c") + path(brush("0,-4 -18,0 -34,1", 9, 8, 8), "#6c4030")
	head = "2,-24! -2,-42 -14,-50 -28,-46 -36,-36 -50,-33! -52,-26 -40,-22 -24,-20 -8,-14!"
	return (s
		+ path(shape(head), "#8a5a3c")
		+ crescent(head, -3, 4, "#f0b878")
		+ path(shape("-8,-48! 4,-44 8,-30 2,-20! -6,-24 -8,-36"), "#4c2c28")
		+ '<circle cx="-26" cy="-38" r="2.4" fill="#1c1418"/><circle cx="-51" cy="-31" r="3.4" fill="#1c1418"/>'
		+ path("M-2 -16L-12 -14L-12 -9L0 -11z", "#c8443c"))


def kitchen():
	"""What one sees from the garden: a lamp, two plates, and a man's cap on the hook again."""
	a0, b0, a1, b1 = 1.02, 1.28, 2.72, 2.78
	o, c = rect(a0, b0, a1, b1), -.3
	s = (path(H.d(rect(a0 - 2, b0 - 1, a1 + 2, b1 + 1), c), "#f4a850")
		+ path(H.d(rect(a0 - 2, b0 - 1, a1 + 2, 1.8), -1.6), "#b8683c"))
	s += (path(H.d(rect(1.1, 1.78, 1.62, 2.62), -1.6), "#c87a44")
		+ path(H.d(rect(1.16, 1.78, 1.56, 2.56), -1.58), "#a85c3c"))
	# A wedding picture that somebody has turned to the wall, and a crooked nail.
	(x, y), k = V.spot(H.at(2.52, 2.42, -1.5)), V.size(H.at(2.5, 2.4, -1.5)) / 100
	s += (f'<g transform="translate({x:.0f} {y:.0f}) rotate(-4) scale({k:.2f})">'
		+ path("M-16 -20H16V20H-16z", "#8a5234")
		+ path("M-13 -17H13V17H-13z", "#c89464")
		+ stroke("M-13 -17L13 17M13 -17L-13 17", "#8a5234", 1.4)
		+ "</g>")
	s += path(H.d(rect(.6, 1.2, 3.2, 1.42), -.75), "#fff0d8") + path(H.d(rect(.6, 1.0, 3.2, 1.34), -.6), "#e8ccb0")
	for a in (1.46, 2.3):
		(x, y), k = V.spot(H.at(a, 1.4, -.7)), V.size(H.at(a, 1.4, -.7)) / 100
		s += (f'<g transform="translate({x:.0f} {y:.0f}) scale({k:.2f})"><ellipse rx="17" ry="4" fill="#c88a64"/>'
			f'<ellipse cy="-1.4" rx="17" ry="4" fill="#ffffff"/>'
			f'<path d="M-11 -3Q-10 -11 0 -11T11 -3z" fill="#f4e4d0"/>'
			f'<ellipse cy="-10" rx="10.6" ry="2.4" fill="#d8743c"/></g>')
	(x, y), k = V.spot(H.at(1.88, 2.36, -.8)), V.size(H.at(1.88, 2.36, -.8)) / 100
	s += (stroke(f"M{x:.0f} {y - 80 * k:.0f}V{y - 14 * k:.0f}", "#6a3c2c", 4)
		+ glow(x, y, 130 * k, "#fff0b0", 1)
		+ f'<g transform="translate({x:.0f} {y:.0f}) scale({k:.2f})">'
		+ path("M-22 0Q-18 -15 -5 -17h10Q18 -15 22 0z", "#3c8a78")
		+ path("M5 -17Q18 -15 22 0h-7Q12 -12 2 -17z", "#a8dcb8")
		+ '<circle cy="2" r="6" fill="#fffdf0"/></g>')
	s = (H.fill(rect(a0 - .13, b0 - .12, a1 + .13, b1 + .14), "#e8d0a8", .03)
		+ H.recess(o, .24, "#a87a54", s, floor="#ffdca0"))
	s += ("".join(H.fill(rect(a - .03, b0, a + .03, b1), "#f4e0bc", -.06) for a in (a0 + .56, a1 - .56))
		+ H.fill(rect(a0, 2.2, a1, 2.25), "#f4e0bc", -.06))
	for x0, x1 in ((a0 - .92, a0 - .15), (a1 + .15, a1 + .92)):
		s += (H.box(x0, b0 - .08, x1, b1 + .1, .06, "#3c7a74", "#1c4448")
			+ "".join(H.fill(rect(x0 + .08, b + .04, x1 - .08, b + .11), "#24545a", .065)
				for b in [b0 + .08 + i * .165 for i in range(9)]))
	# Three flowerpots. Under the third one something shines.
	s += H.box(a0 - .2, b0 - .2, a1 + .2, b0 - .1, .3, "#d8bc94", "#8a6c54", top="#fff0c8", under="#4a3c40")
	for i, (a, flower) in enumerate(((1.26, "#e8566c"), (1.84, "#ffb0a0"), (2.44, "#ffd06c"))):
		p = H.at(a, b0 - .1, .17)
		pot = (path("M-9 0L-11 -17H11L9 0z", "#c8643c") + path("M3 -17H11L9 0H4z", "#ff9c64")
			+ path("M-12.5 -21H12.5V-16H-12.5z", "#d8744c"))
		r = random.Random(i)
		pot += ("".join(f'<ellipse cx="{r.uniform(-13, 13):.0f}" cy="{-25 - r.uniform(0, 14):.0f}" rx="6" ry="4" '
					f'transform="rotate({r.uniform(-30, 30):.0f})" '
					f'fill="{r.choice(("#3c7458", "#5c9464", "#2c5c50"))}"/>'
				for _ in range(16))
			+ "".join(
				f'<circle cx="{r.uniform(-13, 13):.0f}" cy="{-28 - r.uniform(0, 14):.0f}" r="3.6" fill="{flower}"/>'
				for _ in range(8)))
		s += stand(V, p,
			(stroke("M6 -1h9", "#fff0a8", 2.4)
						+ '<circle cx="17.5" cy="-1.4" r="2.6" fill="none" stroke="#fff0a8" stroke-width="1.8"/>'
					if i == 2 else "")
				+ pot,
			-9 if i == 2 else 0)
	return s


def house():
	s = H.wash(rect(0, 0, 7, 3.3), "#b8a894") + H.fill(rect(0, 0, 7, .62), "#6a6c70", .01)
	side = [H.at(0, 0, 0), H.at(0, 3.3, 0), H.at(0, 4.9, -2.4), H.at(0, 3.3, -4.8), H.at(0, 0, -4.8)]
	s = V.face(side, "#5c6468") + s
	r = random.Random(2)
	for _ in range(26):
		a, b = r.uniform(0, 6), r.uniform(.7, 3.1)
		s += H.fill(rect(a, b, a + r.uniform(.2, .6), b + .07), r.choice(("#a89884", "#c8b8a0")), .004, opacity=.7)
	# Roof tiles in rows, the eaves, the chimney.
	rows = 9
	for i in reversed(range(rows)):
		t0, t1 = i / rows, (i + 1) / rows
		at = lambda a, t: H.at(a, 3.16 + 2.3 * t, .5 - 3 * t)
		s += V.face([at(-.35, t0), at(7.2, t0), at(7.2, t1), at(-.35, t1)],
			mix("#8a4c3c", "#3c3440", t0 * .6 + .12 * (i % 2)))
		s += "".join(V.face([at(a, t0), at(a + .03, t0), at(a + .03, t1), at(a, t1)], "#3c2c34")
			for a in [-.35 + (i % 2) * .17 + j * .34 for j in range(22)])
	s += H.box(-.35, 3.02, 7.2, 3.18, .52, "#c89c74", "#5a4440", under="#33282c", back=0)
	s += (H.box(1.6, 4.4, 2.2, 6.0, -1.3, "#9a6450", "#4c3438", back=-1.9)
		+ H.box(1.54, 5.9, 2.26, 6.06, -1.25, "#c88c6c", "#5c4040", back=-1.95))
	x, y = V.spot(H.at(1.9, 6.05, -1.6))
	s += soft(
		path(
			brush(
				f"{x:.0f},{y:.0f} {x - 26:.0f},{y - 80:.0f} {x + 34:.0f},{y - 180:.0f} {x - 10:.0f},{y - 300:.0f} "
					f"{x + 60:.0f},{y - 420:.0f}",
				10, 34, 44, 60, 20),
			"#f0d8c0", opacity=.4),
		8)
	return s


def mound():
	"""A bed for one tree. It is rather long."""
	(x, y), k = V.spot((TREE[0], 0, TREE[2] - .05)), V.size(TREE) / 100
	o = "-112,6! -104,-9 -60,-19 0,-21 62,-18 104,-9 114,6! 60,15 -60,15"
	s = path(shape(o), "#4a3430") + crescent(o, 0, 9, "#8a5c44") + crescent(o, -7, 3, "#b87a50")
	r = random.Random(5)
	for _ in range(60):
		s += (f'<ellipse cx="{r.uniform(-100, 100):.0f}" cy="{r.uniform(-13, 9):.0f}" rx="{r.uniform(2, 5):.1f}" '
			f'ry="{r.uniform(1, 2.4):.1f}" fill="{r.choice(("#33242c", "#6c4838", "#7a5240"))}"/>')
	return (f'<ellipse cx="{x:.0f}" cy="{y + 8:.0f}" rx="{126 * k:.0f}" ry="{19 * k:.0f}" fill="#10202c" '
		f'opacity=".45"/><g transform="translate({x:.0f} {y:.0f}) scale({k:.3f})">{s}</g>')


def leaf(x, y, k, turn, colour):
	return (f'<path transform="translate({x:.1f} {y:.1f}) rotate({turn:.0f}) scale({k:.2f})" '
		f'd="M0 0Q4 -6 11 -4Q15 -1 17 2Q9 8 0 0z" fill="{colour}"/>')


def tree():
	"""Planted in March. It has carried one pear."""
	r = random.Random(12)
	bark, light = "#3c2c34", "#c8845c"
	arms = (("0,0 -3,-90 2,-180 -2,-270", 13, 10, 7, 4), ("0,-150 -24,-190 -54,-214 -72,-252", 6, 5, 3, 2),
		("0,-166 24,-206 46,-236 80,-246", 6, 5, 3, 2), ("0,-200 -20,-240 -26,-280 -48,-312", 5, 4, 3, 2),
		("0,-210 18,-256 26,-296 50,-322", 5, 4, 3, 2), ("-2,-264 -4,-300 6,-346", 4, 3, 1.6),
		("46,-236 58,-228 64,-216 66,-205", 2.8, 2.2, 1.6), ("-54,-214 -80,-212 -98,-224", 3, 2.2, 1.4))
	s = ("".join(path(brush(d, *w), bark) for d, *w in arms)
		+ path(brush("3,-2 1,-70 5,-140 1,-210", 2.4, 2, 1.2), light))
	spots = [p for d, *w in arms[1:] for p in sample(d, 13)[4:]]
	leaves = ""
	for p in spots * 3:
		x, y = p.real + r.gauss(0, 11), p.imag + r.gauss(0, 11)
		lit = min(1, max(0, (x + 60) / 200 + (y + 310) / 400))
		leaves += leaf(x, y, r.uniform(.75, 1.35), r.uniform(0, 360),
			mix(r.choice(("#a8442c", "#c8602c", "#8a3830", "#d8862c")), "#ffd070", lit * r.uniform(.1, .75)))
	pear = "0,-2! 5,1 6,9 12,17 13,27 6,34 0,35 -6,34 -13,27 -12,17 -6,9 -5,1"
	fruit = (stroke("M0 -11Q2 -6 0 0", "#5a3a2c", 2) + path(shape(pear), "#e8b83c") + crescent(pear, 5, 0, "#a8782c")
		+ crescent(pear, -4, 0, "#fff4a8") + leaf(1, -6, .9, -20, "#7a9448"))
	spade = (path(brush("0,0 2,-52 4,-100", 3.4, 3.2, 3.2), "#b87c4c")
		+ path("M-6 -100H14V-96H-6zM-6 -112H14V-108H-6zM-6 -112h3v16h-3zM11 -112h3v16h-3z", "#8a5434")
		+ path(shape("-10,-2! 10,-4! 10,20 1,34! -9,22"), "#8a98a8")
		+ path("M2 -3L10 -4Q10 16 1 34z", "#e8ecec"))
	(x, y), k = V.spot(TREE), V.size(TREE) / 100
	s = group(spade, transform="translate(34 -26) rotate(-14) scale(1.15)") + s + leaves
	px, py = x + 66 * k, y - 205 * k
	return (f'<g transform="translate({x:.0f} {y - 12 * k:.0f}) scale({k:.3f})">{s}</g>'
		+ glow(px, py + 6 * k, 130, "#ffd070", .5)
		+ f'<g transform="translate({px:.0f} {py - 2 * k:.0f}) scale({k * 1.15:.3f})">{fruit}</g>')


def fallen():
	r, s = random.Random(9), ""
	for _ in range(150):
		z = 2.5 + 5 * r.random() ** 1.4
		x = TREE[0] + r.gauss(.5, 1.5)
		(a, b), k = V.spot((x, 0, z)), V.size((x, 0, z)) / 100
		s += (f'<g transform="translate({a:.0f} {b:.0f}) scale(1 .42)">'
			+ leaf(0, 0, k * r.uniform(.6, .95), r.uniform(0, 360),
				V.tone(r.choice(("#c8602c", "#a8442c", "#e0963c", "#8a3830")), (x, 0, z)))
			+ "</g>")
	return s


def garden():
	s = sky() + ground() + fence() + house() + kitchen()
	# The window on the grass.
	a, b = [V.spot((x, 0, 6.7)) for x in (1.5, 3.2)], [V.spot((x, 0, 2.2)) for x in (2.3, -.7)]
	d, f = down(1330, 1800, (0, "#ffc860", .62), (.5, "#ffb450", .3), (1, "#ffa848", 0))
	s += d + soft(path("M" + "L".join(f"{x:.0f} {y:.0f}" for x, y in a + b) + "z", f, style="mix-blend-mode:screen"), 8)
	x, y = V.spot(H.at(1.9, 2.1, .2))
	s += glow(x, y, 620, "#ffb050", .5) + mound() + tree() + fallen() + stand(V, (.42, 0, 4.0), dog())
	return (s
		+ veil(1536, 0, 420, (0, "#081820", .5), (1, "#081820", 0))
		+ veil(1536, 1380, 1920, (0, "#0a1a24", 0), (1, "#0a1a24", .76)))


PICTURES = {("village_station",): station, ("pear_garden",): garden}
