"""A winter palace: the hall, as one sees it from the throne, and the terrace, ten minutes before midnight."""
import random
from scenery import *

DEEP, SILVER, ICE = "#1a1648", "#c8ccf4", "#e8f0ff"

# The hall: two thousand people kneel, one stands.

LOW = -.8 # The floor lies below the throne.
HALL = View(1536, 1920, 768, 1030, 1250, eye=1.55, air="#8c8ce0", clear=58, dim=.66,
	lamps=(((0, 6, 14), "#d8d0ff", 7, .5), ((0, 2, 40), "#ffe0a8", 9, .8)))
HALF, END = 6.2, 40.


def windows(way):
	w = Plane(HALL, (way * HALF, LOW, 0), (0, 0, 1))
	s, z = w.wash(rect(2.5, 0, END, 9), "#6c64b8"), END - 2.4
	while z > 3:
		o = arch(z - 1.05, 1.3, z + 1.05, 6.6)
		s += (w.fill(arch(z - 1.25, 1.1, z + 1.25, 6.85), SILVER, .02)
			+ w.recess(o, .4, "#4c4898",
				w.wash(o, "#3c5cc0", -.4, up=True)
					+ "".join(w.fill(rect(z + a, 1.2, z + a + .06, 6.7), "#a8b4ec", -.38) for a in (-.4, .34))
					+ "".join(w.fill(rect(z - 1.1, b, z + 1.1, b + .06), "#a8b4ec", -.38) for b in (2.6, 3.9, 5.2)),
				floor="#ffffff"))
		s += w.fill([(z - 1.1, 1.3)] + [(z - 1.1 + i * .22, 1.42 + .1 * (i % 3)) for i in range(11)] + [(z + 1.1, 1.3)],
			"#ffffff", -.3)
		z -= 4.2
	z = END - .3
	while z > 2.6:
		s += (w.box(z - .32, 0, z + .32, 1.0, .5, "#8c88d4", "#5c58a8", top=SILVER)
			+ w.box(z - .24, 1.0, z + .24, 7.2, .4, "#b4b4ec", "#7470c0")
			+ w.fill(rect(z - .05, 1.2, z + .05, 7), "#8c88d4", .41)
			+ w.box(z - .34, 7.2, z + .34, 7.6, .5, "#e8c888", "#a87c68", under="#5c4c80"))
		z -= 4.2
	return (s
		+ w.box(2.5, 7.6, END, 8.3, .6, SILVER, "#8c88d4", under="#4c4898")
		+ w.box(2.5, 8.22, END, 8.36, .7, "#e8c888", "#a87c68", under="#5c4c80"))


def ceiling():
	s, n, top = "", 8, 8.3 + LOW
	point = lambda a, z, low=0.: (-HALF * math.cos(math.pi * a) * (1 - low / HALF),
		top + (3.4 - low) * math.sin(math.pi * a), z)
	z = END
	while z > 3:
		near = z - 4.2
		for i in range(n):
			for m, colour in ((0, "#9c98dc"), (.1, "#e8c888"), (.13, "#6c68b8"), (.22, "#5450a0")):
				a, b, d = (i + m) / n, (i + 1 - m) / n, m * 4.2
				s += HALL.face(
					[point(a + (b - a) * k / 5, near + d) for k in range(6)]
						+ [point(b + (a - b) * k / 5, z - d) for k in range(6)],
					colour)
		z = near
	return s


def bowed(coat, hair, light, kind):
	"""Somebody kneels, seen from before him: a back like a hill, and a head that looks at the floor."""
	back = "-34,0! -37,-26 -30,-50 -12,-60 12,-60 30,-50 37,-26 34,0!"
	s = (path(shape(back), coat) + crescent(back, -5, 5, mix(coat, light, .55))
		+ crescent(back, 7, -2, mix(coat, DEEP, .5)))
	head = (f'<circle cy="-38" r="16" fill="{hair}"/>'
		f'<path d="M6 -52A16 16 0 0 1 9 -25A22 22 0 0 0 6 -52z" fill="{mix(hair, light, .5)}"/>')
	if kind == 1:
		head += f'<circle cy="-55" r="8" fill="{hair}"/>'
	if kind == 2:
		head += path("M-12 -49l-2 -11l7 5l7 -9l7 9l7 -5l-2 11q-12 -6 -24 0z", "#f4d488")
	if kind == 3:
		head = (f'<circle cy="-44" r="15" fill="#f0c0ac"/>'
			+ path("M-16 -44Q-16 -61 0 -61T16 -44Q10 -54 0 -54T-16 -44z", hair)
			+ '<circle cx="-5" cy="-43" r="2" fill="#1a1648"/><circle cx="5" cy="-43" r="2" fill="#1a1648"/>'
			+ stroke("M-3 -35h6", "#a8485c", 1.6))
	return s + head


def crowd():
	"""From far to near. A small boy looks up."""
	r, s, z = random.Random(5), "", 36.
	while z > 3.1:
		step = .88 + z * .018
		for way in (-1, 1):
			row, x = "", 1.05 + r.uniform(0, .2)
			while x < min(HALF - .5, z * .75 + .8):
				p = (way * x, LOW, z)
				c = HALL.tone(r.choice(("#5c48a8", "#7c4c9c", "#3c58a8", "#4c3c8c", "#8c4c88", "#3c7ca8", "#6c5cc0")),
					p)
				h = HALL.tone(r.choice(("#3c2444", "#5c3444", "#8c8cb0", "#b4884c", "#241c3c", "#a85c44", "#d0d0e8")),
					p)
				if z < 9:
					kind = 3 if way < 0 and 6.1 < z < 7.0 and x < 1.4 else r.choice((0, 0, 0, 1, 1, 2))
					row += stand(HALL, p, bowed(c, h, HALL.tone("#e8e4ff", p), kind))
				else:
					(a, b), k = HALL.spot(p), HALL.size(p) / 100
					row += (f'<path d="M{a - 36 * k:.1f} {b:.1f}q0 {-60 * k:.1f} {36 * k:.1f} {-60 * k:.1f}'
						f't{36 * k:.1f} {60 * k:.1f}z" fill="{c}"/>'
						f'<circle cx="{a:.1f}" cy="{b - 40 * k:.1f}" r="{16 * k:.1f}" fill="{h}"/>')
				x += r.uniform(.72, .84)
			s += row
		z -= step
	return s


def king():
	"""Thirty years of war, in very good shoes."""
	s = (path("M-13 0H-3V-80H-13zM3 0H13V-80H3z", "#f4f0ff")
		+ path("M-17 0H-2V-9Q-8 -12 -14 -9zM2 0H17L14 -9Q8 -12 2 -9z", "#16123c")
		+ path(shape("-22,-64! -25,-120 -22,-146 -10,-152 10,-152 22,-146 25,-120 22,-64!"), "#2c3c8c")
		+ path("M-20 -146L18 -76L10 -70L-24 -136z", "#e0485c")
		+ stroke("M-22 -142h8M14 -142h8M0 -146V-70", "#f4d488", 4))
	return (s
		+ '<circle cy="-168" r="14" fill="#e0a890"/>'
		+ path("M-15 -168Q-16 -184 0 -184T15 -168Q8 -176 0 -176T-15 -168z", "#33203c")
		+ path("M-11 -164Q0 -146 11 -164Q10 -150 0 -150T-11 -164z", "#33203c")
		+ path("M-13 -180l-2 -14l8 6l7 -10l7 10l8 -6l-2 14q-13 -6 -26 0z", "#f4d488"))


def hall():
	s = f'<rect x="-60" y="-60" width="1660" height="2040" fill="{DEEP}"/>' + ceiling()
	e = Plane(HALL, (0, LOW, END), (1, 0, 0))
	s += e.fill(
		[(-HALF, 0), (HALF, 0), (HALF, 8.3)]
			+ [(HALF * math.cos(math.pi * i / 24), 8.3 + 3.4 * math.sin(math.pi * i / 24)) for i in range(25)],
		"#7c78c8")
	s += (e.fill(arch(-2.6, 0, 2.6, 7.2), "#e8c888") + path(e.d(arch(-2.2, 0, 2.2, 6.8)), "#fff0c0")
		+ path(e.d(rect(-2.2, 0, -1.2, 5)), "#c8a4a0") + path(e.d(rect(1.2, 0, 2.2, 5)), "#c8a4a0"))
	s += windows(-1) + windows(1)
	g = Plane(HALL, (0, LOW, 0), (0, 0, 1), (1, 0, 0))
	s += (g.wash(rect(2, -HALF, END, HALF), "#6c68bc")
		+ "".join(g.fill(rect(z, -HALF, z + .06, HALF), "#5450a0") for z in range(4, 38, 2)))
	s += (g.wash(rect(2, -.85, END, .85), "#c83c5c") + g.wash(rect(2, -.85, END, -.76), "#f0c878")
		+ g.wash(rect(2, .76, END, .85), "#f0c878"))
	x, y = HALL.spot((0, 1.5, END))
	s += glow(x, y, 420, "#ffe0a0", .9)
	# High enough that no crown touches them.
	for z, y in ((30, 7.4), (23, 7.6), (16.5, 8.6), (10.5, 9.6)):
		(a, b), k = HALL.spot((0, y, z)), HALL.size((0, y, z))
		s += (stroke(f"M{a:.0f} {b:.0f}V{HALL.spot((0, 10.4, z))[1]:.0f}", "#e8c888", max(2, round(.05 * k)))
			+ glow(a, b, 2.6 * k, "#e0d4ff", .6))
		for r, h, n in ((1.15, 0, 12), (.7, .55, 8)):
			for i in range(n):
				t = 2 * math.pi * (i + .5) / n
				u, v = a + r * k * math.cos(t), b - h * k + r * k * .3 * math.sin(t)
				s += (f'<path d="M{a:.0f} {b - h * k + .3 * k:.0f}Q{(a + u) / 2:.0f} {v + .3 * k:.0f} {u:.0f} {v:.0f}" '
						f'fill="none" stroke="#d8dcff" stroke-width="{max(1.2, .04 * k):.1f}"/>'
						f'<rect x="{u - .03 * k:.1f}" y="{v - .22 * k:.1f}" width="{.06 * k:.1f}" '
						f'height="{.22 * k:.1f}" fill="#ffffff"/>'
					+ flame(u, v - .22 * k, .17 * k))
	s += crowd() + glow(*HALL.spot((0, LOW + 1, 19)), 120, "#fff0c8", .6) + stand(HALL, (0, LOW, 17), king())
	# The arm of the throne, and on it a thing that holds better than a crown.
	rest = "-120,1600! 160,1592 330,1600 424,1640 430,1700 380,1740 300,1752 160,1756 -120,1760!"
	arm = (path("M-120 1750H330V2000H-120z", "#7a1c50") + path("M268 1750H330V2000H268z", "#e8b860")
		+ path("M306 1750H330V2000H306z", "#fff0c0"))
	arm += (path(shape(rest), "#b42c60")
		+ crescent(rest, 0, 26, "#f0789c")
		+ crescent(rest, 0, -30, "#7a1c50")
		+ "".join(f'<circle cx="{x}" cy="1744" r="9" fill="#f4d488"/>' for x in range(-96, 330, 44)))
	curl = "392,1606! 452,1622 478,1672 456,1730 404,1764 352,1764! 398,1736 424,1690 418,1640"
	arm += path(shape(curl), "#e8b860") + crescent(curl, -9, 5, "#fff4c8") + crescent(curl, 10, -4, "#a87040")
	peg = (path("M-11 0L-7 -78Q-4 -84 -1 -78L-1 -30L1 0z", "#e8b478")
		+ path("M11 0L7 -78Q4 -84 1 -78L1 -30L-1 0z", "#ffdca8")
		+ path("M-12 -42H12V-34H-12z", "#b8b8d8")
		+ path("M-9 -2L-8 -22H-3z", "#a87448"))
	return s, arm + f'<g transform="translate(336 1622) rotate(11) scale(1.7)">{peg}</g>'


def throne_hall():
	s, arm = hall()
	return (s
		+ veil(1536, 0, 420, (0, "#120e3c", .5), (1, "#120e3c", 0))
		+ veil(1536, 1400, 1920, (0, "#141040", 0), (1, "#141040", .6))
		+ arm)


# The terrace, where she must stand in the light.

OUT = View(1536, 1920, 800, 1060, 1250, eye=1.55, air="#6c8cdc", clear=70, dim=.7,
	lamps=(((-2.8, 3, 7), "#ffc880", 2.6, .7), ((.4, .4, 4.6), "#fff4d8", 1.5, .6)))


def tower(x, y, k):
	"""Ten minutes to midnight. Opposite, on the roof, somebody also looks at the clock."""
	s = (path(f"M{x - 92 * k} 1090V{y - 80 * k}H{x + 92 * k}V1090z", "#5c74c4")
		+ path(f"M{x + 52 * k} 1090V{y - 80 * k}H{x + 92 * k}V1090z", "#8ca4e4")
		+ path(
			f"M{x - 106 * k} {y - 80 * k}H{x + 106 * k}L{x + 74 * k} {y - 150 * k}"
				f"Q{x + 66 * k} {y - 226 * k} {x} {y - 290 * k}Q{x - 66 * k} {y - 226 * k} {x - 74 * k} {y - 150 * k}z",
			"#3c50a4")
		+ path(
			f"M{x + 6 * k} {y - 288 * k}Q{x + 66 * k} {y - 226 * k} {x + 74 * k} {y - 150 * k}"
				f"L{x + 106 * k} {y - 80 * k}H{x + 60 * k}Q{x + 56 * k} {y - 200 * k} {x + 6 * k} {y - 288 * k}z",
			"#f0f6ff"))
	s += (path(f"M{x - 110 * k} {y - 80 * k}H{x + 110 * k}v{-13 * k}q{-110 * k} {-16 * k} {-220 * k} 0z", "#ffffff")
		+ stroke(f"M{x} {y - 290 * k}v{-54 * k}", "#e8c888", 6)
		+ f'<circle cx="{x}" cy="{y - 330 * k}" r="{11 * k}" fill="#f4d488"/>')
	return (s
		+ glow(x, y, 190 * k, "#ffe0a0", .8)
		+ clock(x, y, 72 * k, 11, 50, rim="#e8c888", ink="#2c2c6c")
		+ "".join(path(f"M{x + a * k} {y + 150 * k}a{15 * k} {17 * k} 0 0 1 {30 * k} 0v{60 * k}h{-30 * k}z", "#ffd898")
			for a in (-52, 22)))


def terrace():
	s = veil(1536, 0, 1080, (0, "#0a1040", 1), (.4, "#1c3084", 1), (.75, "#4c6cc8", 1), (1, "#a0bcf4", 1))
	r = random.Random(4)
	s += group(
		"".join(f'<circle cx="{r.uniform(0, 1536):.0f}" cy="{r.uniform(0, 700):.0f}" r="{r.uniform(.8, 2.6):.1f}" '
				f'opacity="{r.uniform(.3, .9):.2f}"/>'
			for _ in range(130)),
		fill="#fff")
	# The other side of the square.
	s += (path("M380 1090V900H1540V1090z", "#4c68bc") + path("M370 902l60 -70H1540V902z", "#dce8ff")
		+ path("M360 902H1540v12H360z", "#ffffff"))
	for i in range(14):
		s += path(f"M{450 + i * 84} 1060v-74a16 18 0 0 1 32 0v74z", "#ffcc88" if i % 4 else "#2c4494")
	s += tower(1140, 620, 1.0)
	for x in (560, 820, 1400):
		s += path(f"M{x} 850v-66h40v66z", "#4460b4") + path(f"M{x - 5} 786h50v-11q-25 -10 -50 0z", "#ffffff")
	# Behind the middle chimney: a hat, a long thin line, and a spark.
	s += ('<g transform="translate(884 842) scale(1.5) translate(-884 -842)">'
		+ path("M862 838q2 -36 24 -36t24 36z", "#141c50")
		+ '<circle cx="884" cy="792" r="13" fill="#141c50"/>'
		+ path("M866 790h37v-5h-7l-3 -13h-17l-3 13h-7z", "#141c50")
		+ stroke("M878 806L906 846", "#141c50", 7)
		+ glow(907, 848, 40, "#ff5c5c", 1)
		+ '<circle cx="907" cy="848" r="4" fill="#ffe8e0"/></g>')
	s += (path("M-60 1060H1600V1300H-60z", "#7c98dc")
		+ "".join(f'<circle cx="{r.uniform(380, 1536):.0f}" cy="{1074 + 20 * r.random():.0f}" '
				f'r="{r.uniform(2, 4):.1f}" fill="#ffd890"/>'
			for _ in range(130)))
	# The palace's own wall, with the doors from which the music comes.
	w = Plane(OUT, (-2.7, 0, 0), (0, 0, 1))
	s += w.wash(rect(1.4, 0, 12, 8), "#8c98dc") + w.fill(rect(1.4, 0, 12, .7), "#5c6cbc", .01)
	for a in (9.8, 6.8, 3.8):
		o = arch(a - .85, 0, a + .85, 4.3)
		s += (w.fill(arch(a - 1.08, 0, a + 1.08, 4.56), ICE, .03)
			+ w.recess(o, .3, "#e8a86c",
				path(w.d(o, -.3), "#ffd48c")
					+ path(w.d([(a - .85, 2.2), (a - .3, 4), (a - .5, 0), (a - .85, 0)], -.28), "#d8746c")
					+ path(w.d([(a + .85, 2.2), (a + .3, 4), (a + .5, 0), (a + .85, 0)], -.28), "#c8606c")
					+ path(w.d(rect(a - .03, 0, a + .03, 4.4), -.26), "#a87458")
					+ path(w.d(rect(a - .9, 2.9, a + .9, 2.97), -.26), "#a87458"),
				floor="#fff0c8"))
	for a in (11.4, 8.3, 5.3, 2.3):
		s += (w.box(a - .2, 0, a + .2, 6.2, .26, "#b4c0f0", "#6c7cc8")
			+ w.box(a - .28, 6.2, a + .28, 6.6, .34, ICE, "#8c98dc", under="#5c6cbc"))
	s += w.box(1.4, 6.6, 12, 7.2, .5, ICE, "#8c98dc", under="#5c6cbc")
	g = Plane(OUT, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s += g.wash(rect(.7, -2.7, 12, 12), "#c8dcff")
	for a in (9.8, 6.8, 3.8):
		s += soft(path(g.d([(a - .8, -2.7), (a + .8, -2.7), (a + 1.5, -.2), (a - .6, -.2)]), "#ffc880", opacity=.6), 5)
	# The railing, and the place in the light: a circle, swept free for her.
	b = Plane(OUT, (-2.7, 0, 11.8), (1, 0, 0))
	s += (b.box(0, 0, 15, .16, .16, "#8ca0e0", "#5c6cbc")
		+ "".join(turned(OUT, b.at(.3 + i * .36, .16),
				[(0, .1), (.07, .05), (.22, .11), (.46, .05), (.58, .05), (.64, .09)],
				("#5c70c0", "#8ca0e0", "#c8d8fc", "#ffffff"))
			for i in range(40))
		+ b.box(0, .8, 15, .96, .2, "#c8d8fc", "#6c7cc8", top="#ffffff", back=-.2)
		+ b.fill([(0, .9)] + [(i * .3, .86 + .05 * (i % 3)) for i in range(50)] + [(15, .9), (15, 1.06), (0, 1.06)],
			"#ffffff", .21))
	m = (4.4, .5)
	s += (soft(path(g.d(disc(*m, 1.2, 40)), "#fff4d0", opacity=.55), 5)
		+ path(g.d(disc(*m, 1.02, 40)), "#fffaf0", opacity=.8))
	for way in (-1, 1):
		s += g.fill(
			[(m[0] - .34, m[1] - way * .3 - .05), (m[0] - .34, m[1] - way * .3 + .05),
				(m[0] + .34, m[1] + way * .3 + .05), (m[0] + .34, m[1] + way * .3 - .05)],
			"#e0485c")
	x, y = OUT.spot((.5, 0, 4.5))
	s += soft(
		path(f"M{x + 250:.0f} -80L{x + 330:.0f} -80L{x + 300:.0f} {y:.0f}L{x - 300:.0f} {y:.0f}z", "#fff4d0",
			opacity=.2, style="mix-blend-mode:screen"),
		12)
	for _ in range(170):
		k = 1.6 + 6 * r.random() ** 4
		s += (f'<circle cx="{r.uniform(0, 1536):.0f}" cy="{r.uniform(0, 1920):.0f}" r="{k:.1f}" fill="#fff" '
			f'opacity="{r.uniform(.35, .9):.2f}"/>')
	return (s
		+ veil(1536, 0, 360, (0, "#0a1040", .45), (1, "#0a1040", 0))
		+ veil(1536, 1400, 1920, (0, "#14205c", 0), (1, "#14205c", .7)))


PICTURES = {("throne_hall",): throne_hall, ("palace_terrace",): terrace}
