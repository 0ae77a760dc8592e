"""A ballroom by candlelight, at night. Light: the great chandelier."""
import math
import random
from scenery import couple
from view import *

LAMP = (.75, 5.9, 12.5)
V = View(1536, 1920, 940, 1050, 1300, air="#a05a86", clear=85, dim=.58,
	lamps=((LAMP, "#ffb878", 3.7, 2.3), ((0, 3, 27), "#ffb070", 4, .9)))
LEFT, RIGHT, END, SPRING, CROWN = -5.6, 5.2, 25.5, 6.1, 9.2
MID, HALF = (LEFT + RIGHT) / 2, (RIGHT - LEFT) / 2
BAY = 3.7
STONE, SHADE, DEEP, GILT = "#5c3590", "#412270", "#2a1450", "#c79350"


def vault(a, z, lower=0.):
	"""A point of the ceiling: a from 0 (left) to 1 (right)."""
	t = math.pi * (1 - a)
	return MID + (HALF - lower) * math.cos(t), SPRING + (CROWN - SPRING - lower) * math.sin(t), z


def ceiling():
	s, n = "", 9
	z = END
	patch = lambda a, b, z0, z1, low, colour: V.face(
		[vault(a + (b - a) * i / 6, z0, low) for i in range(7)]
			+ [vault(b + (a - b) * i / 6, z1, low) for i in range(7)],
		colour)
	while z > 5:
		near = z - BAY
		for i in range(n):
			for k, (m, colour) in enumerate(((0, STONE), (.1, GILT), (.125, SHADE), (.2, mix(SHADE, DEEP, .45)))):
				a, b, d = (i + m) / n, (i + 1 - m) / n, (0, .3, .46, .62)[k]
				s += patch(a, b, near + d, z - d, 0, colour)
		for i in range(n):
			a, b = i / n, (i + 1) / n
			s += patch(a, b, near, near + .36, .32, SHADE)
			arc = lambda low, u=a, w=b: [vault(u + (w - u) * k / 6, near, low) for k in range(7)]
			s += (V.face(arc(0) + arc(.32)[::-1], mix(STONE, "#9a6ac0", .4))
				+ V.face(arc(.26) + arc(.32)[::-1], GILT)
				+ V.face(arc(.0) + arc(.04)[::-1], GILT))
		z = near
	return s


def window(w, a):
	"""A tall window with the night behind it and curtains."""
	o = arch(a - .95, .7, a + .95, 5.3)
	night = w.wash(o, "#3d3f9a", -.35, up=True)
	night += ("".join(w.fill(rect(a + x - .03, .7, a + x + .03, 5.4), "#241258", -.33) for x in (-.32, .32))
		+ "".join(w.fill(rect(a - 1, y, a + 1, y + .06), "#241258", -.33) for y in (1.9, 3.1, 4.3)))
	s = w.fill(arch(a - 1.12, .55, a + 1.12, 5.48), GILT) + w.fill(arch(a - 1.06, .6, a + 1.06, 5.42), STONE)
	s += w.recess(o, .35, DEEP, night)
	for side in (-1, 1):
		f = lambda x, y: (a + side * x, y)
		cloth = [f(1.05, 5.0), f(.15, 5.35), f(.42, 4.4), f(.72, 3.2), f(.95, 2.2), f(.86, 1.2), f(.8, .3), f(1.3, .3),
			f(1.22, 2.2), f(1.3, 4)]
		s += clip(w.d(arch(a - 1.12, .2, a + 1.12, 5.46), .08),
			w.fill(cloth, "#8a3070", .08)
				+ w.fill(
					[f(1.05, 5.0), f(.55, 5.2), f(.8, 3.6), f(1.02, 2.2), f(1.0, .3), f(1.14, .3), f(1.1, 2.2),
						f(1.1, 4)],
					"#5b1e58", .09)
				+ w.fill([f(.9, 2.1), f(1.26, 2.1), f(1.26, 2.28), f(.9, 2.28)], GILT, .1))
	return s


def glass(w, a):
	"""A tall mirror full of candlelight."""
	o = arch(a - .95, .9, a + .95, 5.1)
	return (w.fill(arch(a - 1.12, .75, a + 1.12, 5.28), GILT)
		+ w.fill(o, "#8a4f8c")
		+ w.fill([(a - .95, 1.4), (a - .95, 3.2), (a + .95, 4.6), (a + .95, 2.7)], "#a86a94")
		+ w.fill([(a - .95, 3.4), (a - .95, 3.7), (a + .95, 5.1), (a + .95, 4.8)], "#a86a94"))


def side(x, opening):
	w = Plane(V, (x, 0, 0), (0, 0, 1))
	s = w.wash(rect(3, 0, END, SPRING), STONE)
	s += w.wash(rect(3, 0, END, .55), SHADE) + w.wash(rect(3, .55, END, .6), GILT, .02)
	z = END
	while z > 5:
		s += opening(w, z - BAY / 2)
		z -= BAY
	z = END
	while z > 4:
		for a0, b0, a1, b1, out, f in ((-.3, 0, .3, .62, .3, STONE),
				(-.22, .62, .22, 5.3, .2, mix(STONE, "#8a5ab0", .45)), (-.27, 5.2, .27, 5.32, .26, GILT),
				(-.32, 5.32, .32, 5.62, .3, GILT)):
			s += w.box(z + a0, b0, z + a1, b1, out, f, SHADE if f != GILT else "#8a5a40", under=DEEP)
		s += w.fill(rect(z - .1, .9, z + .1, 5), SHADE, .21)
		z -= BAY
	s += (w.box(3, 5.62, END, 5.74, .3, GILT, SHADE, under=SHADE)
		+ w.box(3, 5.74, END, 6.02, .42, STONE, SHADE, under=DEEP)
		+ w.box(3, 6.02, END, 6.12, .56, GILT, SHADE, under=SHADE))
	return s


def end():
	w = Plane(V, (MID, 0, END), (1, 0, 0))
	full = [(HALF * math.cos(math.pi * i / 30), SPRING + (CROWN - SPRING) * math.sin(math.pi * i / 30))
		for i in range(31)]
	s = w.fill([(-HALF, 0), (HALF, 0)] + full, "#6d3f94")
	s += w.box(-HALF, 5.74, HALF, 6.12, .4, GILT, SHADE, under=DEEP)
	for a, r, top in ((-3.5, .95, 4.4), (3.5, .95, 4.4), (0, 1.6, 5.3)):
		s += w.fill(arch(a - r - .22, 0, a + r + .22, top + .22), GILT)
		beyond = ""
		for i, wall in enumerate(("#8c4a78", "#b0607a", "#d08070", "#f0b078")):
			deep, x, t = .4 + i * 4, r * (.92, .8, .74, .7)[i], top * (.97, .9, .86, .84)[i]
			beyond += (path(w.d(rect(a - 6, -1, a + 6, 9), -deep), wall)
				+ path(w.d(rect(a - 6, -1, a + 6, 0), -deep), mix(wall, "#ffe0a8", .3)))
			beyond += (path(w.d(arch(a - x - .13, 0, a + x + .13, t + .13), -deep), mix(wall, "#ffe0a0", .65))
				+ path(w.d(arch(a - x, 0, a + x, t), -deep), "#fff0c8"))
		s += clip(w.d(arch(a - r, 0, a + r, top)), beyond)
	for a in (-1.95, 1.95):
		s += (w.fill(rect(a - .17, 1, a + .17, 4.9), GILT, .02)
			+ w.fill(rect(a - .12, 1.05, a + .12, 4.85), "#7a4a9c", .03))
	s += w.fill(rect(-HALF, 5.3, HALF, 5.36), GILT, .05)
	return s


def dancers(x, z, way=1, gown="#5c2468"):
	"""A couple, small and far: two shapes and a rim of light."""
	px, py = V.spot((x, 0, z))
	k = V.size((x, 0, z)) * 1.75 / 180 * (-1 if V.flip < 0 else 1)
	c = lambda t: V.tone(t, (x, 1, z))
	return (f'<g transform="translate({px:.1f} {py:.1f}) scale({k * way:.3f} {k:.3f})">'
		f'{couple(c(gown), c(mix(gown, "#ffb8a0", .55)), c("#241048"), c("#4a2040"))}</g>')


def floor():
	ground = Plane(V, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s = ground.wash(rect(.6, LEFT, END, RIGHT), "#55307f")
	r = 1.5
	for i in range(-9, 12):
		for j in range(0, 30):
			if (i + j) % 2:
				continue
			x, z = MID + i * r / 1.41, j * r / 1.41 + .2
			q = [(z - r / 2 * 1.41, x), (z, x + r / 2 * 1.41), (z + r / 2 * 1.41, x), (z, x - r / 2 * 1.41)]
			if z + 1 < END and LEFT - .5 < x < RIGHT + .5:
				s += ground.fill(q, "#46256f") if j % 2 else ground.fill(q, "#62398c")
	return ground.d(rect(.6, LEFT, END, RIGHT)), s


def chandelier(p, scale=1.):
	"""Two rings of candles on curved arms, seen from below."""
	x, y = V.spot(p)
	k = V.size(p) * scale
	tilt = (p[1] - V.eye) / p[2]
	dark, gilt, high = "#8a5230", "#dba65a", "#fff0c4"
	s = f'<path d="M{x:.1f} {y - 1.6 * k:.1f}V-60" stroke="{gilt}" stroke-width="{.035 * k:.1f}"/>'
	arms = []
	for ring, (r, h, n) in enumerate(((1.45, 0, 12), (.85, .75, 8))):
		for i in range(n):
			t = 2 * math.pi * (i + .5) / n
			arms.append((math.sin(t), r * math.cos(t), -h + r * math.sin(t) * tilt, r, h))
	body = [(-.62, .02), (-.5, .11), (-.42, .05), (-.3, .2), (-.12, .25), (.05, .13), (.25, .06), (.5, .09), (.7, .2),
		(.85, .13), (1.0, .05), (1.25, .05), (1.4, .13), (1.55, .04), (1.7, .02)]
	left = " ".join(f"{x - r * k:.1f},{y - h * k:.1f}" for h, r in body)
	right = " ".join(f"{x + r * k:.1f},{y - h * k:.1f}" for h, r in body[::-1])
	stem = (path(shape(left + "! " + right + "!"), gilt)
		+ path(shape(" ".join(f"{x + r * k * .15:.1f},{y - h * k:.1f}" for h, r in body) + "! " + right + "!"), high,
			opacity=.55)
		+ path(shape(left + "! " + " ".join(f"{x - r * k * .45:.1f},{y - h * k:.1f}" for h, r in body[::-1]) + "!"),
			dark, opacity=.6))
	done = False
	for depth, dx, dy, r, h in sorted(arms, key=lambda a: -a[0]):
		if depth < 0 and not done:
			s, done = s + stem, True
		ex, ey = x + dx * k, y + dy * k
		base = y - h * k
		s += path(
			brush(
				f"{x:.1f},{base - .05 * k:.1f} {x + dx * k * .45:.1f},{(base + ey) / 2 + .3 * k:.1f} {ex:.1f},{ey:.1f}",
				.07 * k, .045 * k, .03 * k),
			gilt if depth < 0 else dark)
		s += path(f"M{ex - .11 * k:.1f} {ey - .02 * k:.1f}h{.22 * k:.1f}l{-.07 * k:.1f} {.08 * k:.1f}h{-.08 * k:.1f}z",
			high if depth < 0 else gilt)
		s += (f'<rect x="{ex - .035 * k:.1f}" y="{ey - .3 * k:.1f}" width="{.07 * k:.1f}" height="{.28 * k:.1f}" '
				f'fill="#fff3dc"/>'
			+ flame(ex, ey - .3 * k, .2 * k)
			+ glow(ex, ey - .4 * k, .6 * k, "#ffc060", .8))
	return s


def foreground():
	"""A curtain held back at the right, near enough to be a dark shape with one lit edge."""
	body = shape("1150,-20! 1560,-20! 1560,1930! 1386,1930! 1390,1600 1430,1290 1500,1120! 1420,900 1330,560 1210,200")
	s = path(body, "#35103f")
	folds = ""
	for i, (a, b) in enumerate(((1235, 1380), (1320, 1420), (1400, 1455), (1470, 1490))):
		folds += path(brush(f"{a},-30 {a + 85},420 {b + 60},860 1506,1120", 46 - i * 6, 30, 8),
			"#571c58" if i % 2 == 0 else "#220a30")
		folds += path(brush(f"{b - 10 + i * 16},1930 {b + i * 14},1520 1506,1140", 34, 20, 6),
			"#4a1850" if i % 2 == 0 else "#220a30")
	s += clip(body, folds)
	s += path(brush("1152,-20 1212,200 1332,560 1422,900 1500,1118", 7, 9, 6, 3), "#e8a878", opacity=.8)
	s += (path(shape("1440,1096! 1540,1090! 1540,1146! 1436,1140!"), "#b98336")
		+ path(shape("1440,1096! 1540,1090! 1540,1106! 1440,1110!"), "#f0cd8a"))
	s += (path(shape("1474,1140! 1500,1140! 1506,1186 1512,1330! 1462,1330! 1468,1186"), "#a87030")
		+ "".join(f'<path d="M{1470 + i * 8} 1196L{1466 + i * 10} 1328" stroke="#e3bf7d" stroke-width="2.5"/>'
			for i in range(5))
		+ '<circle cx="1487" cy="1172" r="17" fill="#e3bf7d"/>')
	return soft(s, 2)


def picture():
	room = lambda: (end() + dancers(.1, 21, 1, "#7a2c68") + dancers(-1.9, 18, -1, "#5c2468")
		+ dancers(2.2, 15, 1, "#8c3468"))
	walls = lambda: ceiling() + side(LEFT, window) + side(RIGHT, glass)
	outline, tiles = floor()
	s = f'<rect width="1536" height="1920" fill="{DEEP}"/>' + walls() + room()
	wet = V.mirrored(lambda: side(LEFT, window) + side(RIGHT, glass) + room())
	x, y = V.spot((LAMP[0], -LAMP[1], LAMP[2]))
	s += clip(outline, tiles + group(wet, filter="url(#wet2)", opacity=.3) + glow(x, y - 120, 300, "#ffc070", .55, 1.5))
	s += room()
	x, y = V.spot(LAMP)
	s += (glow(x, y, 1000, "#ff9a5a", .55)
		+ glow(x, y - 60, 480, "#ffd08a", .85)
		+ glow(*V.spot((.6, 0, 15)), 560, "#ffb070", .5, .24))
	s += veil(1536, 0, 700, (0, "#1a0a38", .62), (1, "#1a0a38", 0)) + chandelier(LAMP, 1.35) + foreground()
	s += veil(1536, 1250, 1920, (0, "#1d0d3a", 0), (1, "#1d0d3a", .75))
	return s


PICTURES = {("ballroom",): picture}
