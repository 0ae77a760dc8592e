"""A gap in a row of narrow houses, at dusk. Light: the last of the sky, and a window that only the mirror sees."""
import random
from scenery import *

V = View(1536, 1920, 770, 1060, 1250, eye=1.55, air="#8a7cc0", clear=70, dim=.74,
	lamps=(((-2.2, 6.4, 9.5), "#7cc4ff", 1.5, .5), ((.2, .5, 18), "#ffb0a0", 6, .5)))
LEFT, RIGHT, NEAR, DEEP_END = -2.62, 2.72, 6.3, 13.2
DEEP = "#1c1c50"
FLOORS = (.1, 2.75, 5.4, 8.05, 10.4)


def sky():
	s = veil(1536, 0, 1090, (0, "#1c2468", 1), (.3, "#4450ac", 1), (.58, "#9a7cc4", 1), (.8, "#f0a0b0", 1),
		(1, "#ffd0a4", 1))
	for x, y, w, h, c, o, n in ((500, 330, 700, 44, "#5c5cb8", .8, 1), (980, 470, 640, 38, "#8a74c4", .8, 2),
			(560, 620, 520, 28, "#d898c0", .8, 3), (900, 740, 460, 22, "#ffb8b0", .8, 4)):
		s += cloud(x, y, w, h, c, o, random.Random(n))
	r = random.Random(5)
	s += group(
		"".join(f'<circle cx="{r.uniform(0, 1536):.0f}" cy="{r.uniform(0, 460):.0f}" r="{r.uniform(1, 2.8):.1f}" '
				f'opacity="{r.uniform(.4, 1):.2f}"/>'
			for _ in range(90)),
		fill="#fff4ec")
	# Behind: the backs of the next street, a washing line, and far away, the sea that she had heard of.
	s += (path("M-60 1030H1600V1300H-60z", "#7c8cd8")
		+ "".join(f'<ellipse cx="{r.uniform(500, 1050):.0f}" cy="{r.uniform(1034, 1056):.0f}" '
				f'rx="{r.uniform(8, 26):.0f}" ry="1.6" fill="#ffe0d0" opacity=".7"/>'
			for _ in range(26)))
	x = 420
	while x < 1120:
		w, h = r.uniform(60, 104), r.uniform(80, 170)
		if not 700 < x + w / 2 < 860:
			c = r.choice(("#5c50a0", "#6c58a8", "#4c4898"))
			s += (path(f"M{x:.0f} 1076v{-h:.0f}l{w / 2:.0f} {-w * .45:.0f}l{w / 2:.0f} {w * .45:.0f}v{h:.0f}z", c)
				+ "".join(f'<rect x="{x + w * t:.0f}" y="{1076 - h * u:.0f}" width="{w * .16:.0f}" '
						f'height="{w * .2:.0f}" fill="{r.choice(("#ffd08c", "#3c3c88", "#3c3c88"))}"/>'
					for t in (.2, .62) for u in (.82, .5)))
		x += w
	return s


def stripes(w, a0, b0, a1, b1, colour, second, n, c=.01):
	return (w.wash(rect(a0, b0, a1, b1), colour, c)
		+ "".join(w.fill(rect(a0 + (a1 - a0) * i / n, b0, a0 + (a1 - a0) * (i + .42) / n, b1), second, c + .002)
			for i in range(n)))


def dots(w, a0, b0, a1, b1, colour, second, c=.01):
	s = w.wash(rect(a0, b0, a1, b1), colour, c)
	for i in range(int((a1 - a0) / .36)):
		for j in range(int((b1 - b0) / .36)):
			s += w.fill(disc(a0 + .2 + i * .36, b0 + .2 + j * .36 + (.18 if i % 2 else 0), .055, 8), second, c + .002)
	return s


def neighbour(x, rooms, front):
	"""What is left of her on the neighbour's wall: the paper of every room, a sink, a hook, the stairs."""
	w = Plane(V, (x, 0, 0), (0, 0, 1))
	s = w.wash(rect(NEAR, 0, DEEP_END, 11.4), "#a87c84")
	r = random.Random(3)
	for _ in range(150):
		a, b = r.uniform(NEAR, DEEP_END - .4), .2 * int(r.uniform(0, 56))
		s += w.fill(rect(a, b + .02, a + .34, b + .17), r.choice(("#c08c88", "#94707c", "#b48490")), .004)
	for (a0, a1, floor, draw) in rooms:
		s += draw(w, a0, FLOORS[floor], a1, FLOORS[floor + 1] - .26)
	for b in FLOORS[1:4]:
		s += (w.fill(rect(NEAR + .1, b - .24, DEEP_END - .2, b), "#5c4470", .02)
			+ "".join(w.fill(rect(NEAR + .3 + i * .62, b - .2, NEAR + .48 + i * .62, b - .05), "#2c2450", .024)
				for i in range(11)))
	# The neighbour's own front, with its lights on.
	f = Plane(V, (0, 0, NEAR), (1, 0, 0))
	a, b = (x - 6, x) if x < 0 else (x, x + 6)
	s += (f.fill(rect(a, 0, b, 12), front)
		+ f.fill(rect(*((b - .16, 0, b, 12) if x < 0 else (a, 0, a + .16, 12))), mix(front, "#ffd8d0", .45), .01))
	for m in ((x - .95, x - 2.3) if x < 0 else (x + .95, x + 2.3)):
		for i, y in enumerate((1.0, 3.7, 6.3)):
			c = "#ffcc74" if (i + int(m * 3)) % 3 else "#3c4494"
			s += (f.fill(rect(m - .5, y - .1, m + .5, y + 1.64), "#f0dcd8", .02)
				+ f.fill(rect(m - .42, y, m + .42, y + 1.54), c, .03)
				+ f.fill(rect(m - .03, y, m + .03, y + 1.54), "#f0dcd8", .04)
				+ f.fill(rect(m - .42, y + 1.0, m + .42, y + 1.05), "#f0dcd8", .04))
	return s


def kitchen(w, a0, b0, a1, b1):
	s = (w.wash(rect(a0, b0, a1, b1), "#f4ead8", .01)
		+ "".join(w.fill(rect(a0, b0 + i * .3, a1, b0 + i * .3 + .02), "#b8a8b0", .012) for i in range(5))
		+ "".join(w.fill(rect(a0 + i * .3, b0, a0 + i * .3 + .02, b0 + 1.5), "#b8a8b0", .012)
			for i in range(int((a1 - a0) / .3))))
	return (s
		+ w.fill(rect(a0, b0 + 1.5, a1, b0 + 1.58), "#5c9c98", .014)
		+ w.box(a0 + .5, b0 + .8, a0 + 1.2, b0 + 1.06, .4, "#ffffff", "#b8b4d0", top="#ffffff")
		+ w.fill(rect(a0 + .82, b0 + 1.1, a0 + .88, b0 + 1.3), "#d8a45c", .1))


def blue(w, a0, b0, a1, b1):
	"""She never once went in. Somebody has left the lamp on."""
	s = dots(w, a0, b0, a1, b1, "#4c8ce0", "#d8f0ff") + w.fill(rect(a0, b0, a1, b0 + .16), "#f4fbff", .02)
	m = (a0 + a1) / 2
	s += (w.fill(rect(m - .2, b0 + 1.05, m + .4, b0 + 1.75), "#f0c878", .03)
		+ w.fill(rect(m - .12, b0 + 1.13, m + .32, b0 + 1.67), "#fff4e0", .034)
		+ w.fill(disc(m + .1, b0 + 1.46, .1, 12), "#5c3c58", .036)
		+ w.fill([(m - .06, b0 + 1.14), (m, b0 + 1.32), (m + .2, b0 + 1.32), (m + .26, b0 + 1.14)], "#5c3c58", .036))
	(x, y), k = V.spot(w.at(m + 1.0, b0 + 1.62, .26)), V.size(w.at(m + 1.0, b0 + 1.6, .2)) / 100
	lamp = (path("M-15 0Q-11 -20 -4 -23H4Q11 -20 15 0z", "#fff4d0")
		+ path("M5 -22Q11 -20 15 0H9Q8 -14 2 -23z", "#ffffff")
		+ '<circle cy="2" r="5" fill="#ffffff"/>')
	return (s
		+ glow(x, y, 230, "#d8f0ff", .95)
		+ w.fill(rect(m + .96, b0 + 1.55, m + 1.04, b0 + 1.75), "#d8a45c", .05)
		+ f'<g transform="translate({x:.0f} {y:.0f}) scale({k:.2f})">{lamp}</g>')


def hall(w, a0, b0, a1, b1):
	"""Where the stairs went up."""
	s = stripes(w, a0, b0, a1, b1, "#e8c88c", "#d8a870", 11)
	for i in range(8):
		a, b = a0 + .3 + i * .32, b0 + i * .29
		s += (w.fill(rect(a, b, a + .32, b + .29), "#7c4c60", .02)
			+ w.fill(rect(a - .03, b + .25, a + .35, b + .31), "#ffe0b8", .024))
	return s


def bath(w, a0, b0, a1, b1):
	s = (w.wash(rect(a0, b0, a1, b1), "#98dcc8", .01)
		+ "".join(w.fill(rect(a0, b0 + i * .26, a1, b0 + i * .26 + .02), "#e8fff4", .012) for i in range(9))
		+ "".join(w.fill(rect(a0 + i * .26, b0, a0 + i * .26 + .02, b1), "#e8fff4", .012)
			for i in range(int((a1 - a0) / .26))))
	return (s
		+ w.box(a0 + .5, b0 + .78, a0 + 1.1, b0 + 1.0, .4, "#ffffff", "#a8c8d0", top="#ffffff")
		+ w.fill(disc(a0 + .8, b0 + 1.62, .26), "#d8a45c", .03)
		+ w.fill(disc(a0 + .8, b0 + 1.62, .21), "#b8d8f4", .034))


def bedroom(w, a0, b0, a1, b1):
	s = stripes(w, a0, b0, a1, b1, "#f0a0a8", "#ffd0c4", 10) + w.fill(rect(a0, b1 - .3, a1, b1 - .2), "#d8647c", .02)
	return (s
		+ w.fill(rect(a0 + 1.0, b0, a0 + 1.9, b0 + 2.05), "#fff4ec", .02)
		+ w.fill(rect(a0 + 1.08, b0, a0 + 1.82, b0 + 1.97), "#b8607c", .024)
		+ w.fill(disc(a0 + 1.18, b0 + .95, .04, 8), "#ffe0a0", .03))


def attic(w, a0, b0, a1, b1):
	return (stripes(w, a0, b0, a1, b1, "#a8b48c", "#c4cca0", 9)
		+ w.fill(rect(a0 + .6, b0 + .9, a0 + 1.3, b0 + 1.7), "#c4a88c", .02))


def bed():
	s = (stroke("M0 0V-72M206 0V-96M0 -60Q0 -74 -6 -76M206 -84Q206 -98 212 -100", "#d8a45c", 6)
		+ path("M2 -58H204V-68Q100 -80 2 -68z", "#d8a45c", opacity=0))
	s += (path("M4 -20H202V-46Q100 -56 4 -46z", "#f4ecff")
		+ path("M4 -22H144V-50Q80 -58 4 -48z", "#e0607c")
		+ path("M144 -50Q80 -58 4 -48V-42Q80 -50 144 -42z", "#ffb8b4")
		+ "".join(path(f"M{x} -44q10 -4 20 0v9q-10 -4 -20 0z", "#ffd0a8") for x in (18, 58, 98)))
	s += ('<rect x="152" y="-64" width="48" height="20" rx="9" fill="#ffffff"/>'
			'<rect x="152" y="-52" width="48" height="9" rx="4" fill="#c8c4ec"/>'
		+ path("M0 -24H206V-15H0z", "#9a5c48")
		+ path("M0 -24H206V-21H0z", "#f0b484"))
	return ('<ellipse cx="100" cy="2" rx="124" ry="8" fill="#141840" opacity=".4"/>'
		+ s
		+ stroke("M204 -86Q206 -60 206 0M0 -66V0", "#fff0c0", 1.6))


def mirror():
	"""It still shows the window that was opposite. There is light in it."""
	frame, glass = "M-46 0V-196Q-46 -250 0 -250Q46 -250 46 -196V0z", "M-38 -8V-195Q-38 -240 0 -240Q38 -240 38 -195V-8z"
	s = ('<ellipse cx="-10" cy="3" rx="64" ry="7" fill="#141840" opacity=".4"/>'
		+ stroke("M-22 0L-34 8M22 0L34 8", "#8a5a2c", 5)
		+ path(frame, "#e0ac5c")
		+ path("M28 -238Q46 -228 46 -196V0H41V-196Q41 -222 28 -238z", "#fff0c0")
		+ path("M-16 -249q16 -20 32 0q-16 -8 -32 0z", "#f0c878")
		+ path(glass, "#1c3c90"))
	s += clip(glass,
		group(
				glow(2, -92, 84, "#8cd0ff", 1)
					+ '<rect x="-17" y="-126" width="38" height="60" fill="#b0e4ff"/>'
					+ path("M-13 -66q0 -22 9 -25a7 8 0 1 1 9 0q9 3 9 25z", "#2c3c80")
					+ path("M-17 -126H-6Q-12 -96 -17 -78zM21 -126H10Q16 -96 21 -78z", "#4c80e0")
					+ stroke("M2 -126V-66M-17 -104H21", "#f4fbff", 2.4)
					+ '<rect x="-17" y="-126" width="38" height="60" fill="none" stroke="#f4fbff" stroke-width="3"/>',
				transform="translate(-3 -74) scale(1.2)")
			+ path("M-50 -30L18 -250H42L-26 -4z", "#ffffff", opacity=.13))
	return s


def toothbrush():
	s = (path("M-11 0H11L14 -27H-14z", "#a8dcf0", opacity=.85)
		+ path("M6 0H11L14 -27H9z", "#ffffff")
		+ stroke("M-3 -4L5 -50", "#e8566c", 3.4)
		+ path("M2 -50l10 2l-2.4 12l-7 -1.4z", "#ffffff"))
	return (path("M-26 0H26V6H-26zM-22 6h5V44h-5zM17 6h5V44h-5z", "#9a5c48", transform="translate(0 -44)")
		+ path("M-26 -44H26V-41.6H-26z", "#f0b484")
		+ f'<g transform="translate(0 -44)">{s}</g>')


def grass():
	s = V.wash([(LEFT, 0, 4.6), (RIGHT, 0, 4.6), (RIGHT, 0, DEEP_END), (LEFT, 0, DEEP_END)], "#4c8c78",
		(0, 0, DEEP_END), (0, 0, 4.6))
	r = random.Random(7)
	for _ in range(1100):
		z = 4.66 + 8.4 * r.random() ** 2
		x = r.uniform(LEFT, RIGHT)
		(a, b), k = V.spot((x, 0, z)), V.size((x, 0, z))
		h = k * r.uniform(.08, .2)
		s += (f'<path d="M{a:.0f} {b:.0f}q{h * .1:.1f} {-h * .6:.1f} {r.uniform(-.45, .45) * h:.1f} {-h:.1f}" '
			f'stroke="{V.tone(r.choice(("#6cb48c", "#a8dca4", "#3c7468", "#8cc894")), (x, 0, z))}" '
			f'stroke-width="{max(1.5, k * .016):.1f}" fill="none"/>')
	return s


def hedge():
	"""The end of the garden that nobody knew she had."""
	w, s, r = Plane(V, (0, 0, DEEP_END), (1, 0, 0)), "", random.Random(4)
	s = w.fill(rect(LEFT, 0, RIGHT, 1.05), "#3c6c70")
	for _ in range(150):
		a, b = r.uniform(LEFT, RIGHT), r.uniform(.1, 1.2)
		s += w.fill(disc(a, b, r.uniform(.1, .2), 9), r.choice(("#3c6c70", "#4c8480", "#30585f", "#68a08c")))
	return s


def pavement():
	"""The kerb and the road."""
	s = "".join(V.wash([(x, 0, 4.6), (y, 0, 4.6), (y, 0, NEAR), (x, 0, NEAR)], "#6c68ac", (x, 0, NEAR), (x, 0, 4.6))
		for x, y in ((-9, LEFT), (RIGHT, 9)))
	s += V.wash([(-9, 0, 3.4), (9, 0, 3.4), (9, 0, 4.66), (-9, 0, 4.66)], "#7c78b8", (0, 0, 4.6), (0, 0, 3.4))
	s += "".join(V.face([(x, 0, 3.4), (x + .025, 0, 3.4), (x + .025, 0, 4.66), (x, 0, 4.66)], "#4c4888")
		for x in [i * .9 - 4.3 for i in range(11)])
	s += (V.face([(-9, 0, 3.4), (9, 0, 3.4), (9, -.14, 3.4), (-9, -.14, 3.4)], "#a8a0d8")
		+ V.wash([(-9, -.14, .7), (9, -.14, .7), (9, -.14, 3.38), (-9, -.14, 3.38)], "#4c4a8c", (0, 0, 3.4), (0, 0, 1)))
	s += paving(V, -3.6, 3.6, 1.1, 3.2, ("#5c589c", "#545094", "#6660a4"), 4, .3, (.3, .5), .8)
	return s


def lamppost():
	"""Ninety years of looking at this."""
	s = (path("M-9 0H9L6 -22H-6zM-3.4 -22H3.4V-288H-3.4zM-7 -100H7V-106H-7zM-8 -288H8V-294H-8z", "#2c2c68")
		+ path("M1 -22H3.4V-288H1z", "#a8a0e0"))
	return (s
		+ path("M-13 -294H13L18 -332H-18z", "#ffdc94")
		+ path("M4 -294H13L18 -332H8z", "#fff8e0")
		+ path("M-22 -332H22L8 -348H-8zM-3 -348H3V-356H-3z", "#2c2c68")
		+ stroke("M-13 -294L-18 -332M13 -294L18 -332M0 -294V-332", "#2c2c68", 2))


def picture():
	s = sky() + hedge() + grass()
	s += neighbour(LEFT,
		((NEAR + .25, 9.4, 0, kitchen), (9.5, DEEP_END - .2, 0, hall), (NEAR + .25, 9.6, 1, blue),
			(9.7, DEEP_END - .2, 1, bedroom), (NEAR + .25, 9.8, 2, attic), (9.9, DEEP_END - .2, 2, bath)),
		"#6c5ca8")
	s += neighbour(RIGHT,
		((NEAR + .25, 9.3, 0, hall), (9.4, DEEP_END - .2, 0, kitchen), (NEAR + .25, 9.2, 1, bedroom),
			(9.3, DEEP_END - .2, 1, bath), (NEAR + .25, 10, 2, attic)),
		"#b8607c")
	s += pavement()
	s += stand(V, (-1.75, 0, 5.9), bed()) + stand(V, (1.62, 0, 5.6), mirror()) + stand(V, (.72, 0, 5.5), toothbrush())
	x, y = V.spot((-1.5, 3.14, 4.0))
	s += stand(V, (-1.5, 0, 4.0), lamppost()) + glow(x, y, 260, "#ffd890", .7)
	x, y = V.spot((1.6, 1.85, 5.6))
	s += glow(x, y, 420, "#7cc0ff", .45)
	return (s
		+ veil(1536, 0, 420, (0, "#0c1040", .5), (1, "#0c1040", 0))
		+ veil(1536, 1360, 1920, (0, "#10123c", 0), (1, "#10123c", .7)))


PICTURES = {("gap",): picture}
