"""An observatory under the stars; twice as wide, for the camera to wander. Light: the moon at the right."""
import math
import random
from view import *
from pen import crescent, line, sample, stroke

W = 3072
MOON = (2540, 400)
V = View(W, 1920, 1536, 1130, 2000, eye=1.6, air="#7a5cc0", clear=95, dim=.78,
	lamps=[((14, 9, 14), "#ffe6c8", 9, .62), ((-5.6, 1.2, 15.4), "#ffb060", 1.7, .8)])
NIGHT, DEEP, STONE, STONELIT = "#160a33", "#24114a", "#6a52a8", "#a890d8"
A = math.radians(13)
CORNER = (3.9, 0, 13)
ALONG, ACROSS = (-math.cos(A), 0, -math.sin(A)), (math.sin(A), 0, -math.cos(A))
HOUSE, R, WALL = (-6.4, 0, 21.5), 4.6, 4.5


def sparkle(x, y, s, o=1.):
	return (f'<path d="M{x:.0f} {y - s:.0f}Q{x:.0f} {y:.0f} {x + s * .8:.0f} {y:.0f}'
		f'Q{x:.0f} {y:.0f} {x:.0f} {y + s:.0f}Q{x:.0f} {y:.0f} {x - s * .8:.0f} {y:.0f}'
		f'Q{x:.0f} {y:.0f} {x:.0f} {y - s:.0f}z" fill="#fffaf0" opacity="{o}"/>')


def sky():
	s = veil(W, 0, 1240, (0, "#120828", 1), (.3, "#25125a", 1), (.58, "#46288e", 1), (.8, "#7c50b8", 1),
		(.95, "#c088cc", 1), (1, "#e0a8cc", 1))
	r = random.Random(12)
	# The Milky Way: light clouds, dark lanes, and stars that crowd towards its middle.
	way = "250,1060 700,780 1180,520 1640,300 2050,60 2300,-140"
	s += (soft(path(brush(way, 130, 300, 250, 330, 200), "#8a5cd0", opacity=.5), 60)
		+ soft(path(brush(way, 50, 130, 90, 150, 60), "#e0a4dc", opacity=.5), 32))
	for _ in range(15):
		t = r.uniform(.12, .95)
		p = sample(way, 2, t - .05, t + .05)
		o = complex(r.uniform(-70, 70), r.uniform(-60, 60))
		s += soft(
			path(brush([p[0] + o, (p[0] + p[1]) / 2 + o * .8, p[1] + o * .4], r.uniform(24, 60)),
				r.choice(("#f0c4e4", "#b88ae8", "#ffd8d0")), opacity=.3),
			20)
	s += soft(
		path(brush("560,880 860,690 1130,556 1290,440 1500,390", 14, 40, 20, 46, 8), "#2a145e", opacity=.8)
			+ path(brush("1560,350 1760,236 1900,180 2060,30", 10, 46, 18, 20), "#2a145e", opacity=.75),
		12)
	spine, dots = sample(way, 400), ""
	for _ in range(1500):
		p = r.choice(spine) + complex(r.gauss(0, 60), r.gauss(0, 78))
		dots += (f'<circle cx="{p.real:.0f}" cy="{p.imag:.0f}" r="{r.uniform(.6, 1.7):.1f}" '
			f'opacity="{r.uniform(.25, .9):.2f}"/>')
	for _ in range(620):
		y = 1080 * r.random() ** 1.3
		dots += (f'<circle cx="{r.uniform(0, W):.0f}" cy="{y:.0f}" r="{.8 + 2.2 * r.random() ** 4:.1f}" '
			f'opacity="{r.uniform(.3, 1) * (1 - y / 1500):.2f}"/>')
	s += group(dots, fill="#fff4ec")
	for x, y, k in ((180, 300, 20), (520, 140, 28), (860, 250, 16), (1420, 150, 24), (1700, 520, 18), (1960, 330, 26),
			(2240, 170, 17), (2860, 210, 24), (2980, 620, 16), (2150, 690, 14), (330, 640, 16)):
		s += glow(x, y, k * 2.2, "#d8b8ff", .6) + sparkle(x, y, k)
	# One that falls.
	s += path(brush("1985,640 2070,596 2190,534", 0, 2, 6), "#fff6e6", opacity=.9) + glow(2190, 534, 34, "#fff0d0", .9)
	x, y = MOON
	s += glow(x, y, 900, "#c8a0ff", .5) + glow(x, y, 420, "#ffe8c0", .75)
	s += (f'<circle cx="{x}" cy="{y}" r="112" fill="#8a68c0" opacity=".35"/>'
		f'<path d="M{x - 36} {y - 106}A112 112 0 1 1 {x - 78} {y + 80}A104 104 0 0 0 {x - 36} {y - 106}z" '
		f'fill="#fff8e4"/>')
	return s


def land():
	"""Mountains, a lake that holds the moon, a village; the hill on which everything stands."""
	s = ridge(
		[(1300, 1120), (1560, 1030), (1800, 940), (1960, 1010), (2110, 880), (2280, 1000), (2420, 1040), (2600, 1000),
			(2780, 1050), (2900, 950), (3100, 1030)],
		34, "#8058bc", "#ac84d4", 4, (-34, 8))
	s += ridge(
		[(-10, 960), (200, 1010), (420, 970), (700, 1060), (1200, 1050), (1500, 1090), (1800, 1070), (2000, 1110),
			(2300, 1080), (2600, 1118), (2820, 1070), (3100, 1030)],
		20, "#6c46ac", "#8a5cbc", 9, (-30, 4))
	s += veil(W, 1040, 1136, (0, "#d8a0d8", 0), (1, "#e8b0d4", .55))
	s += veil(W, 1132, 1920, (0, "#b07cc8", 1), (.1, "#7048ac", 1), (.5, "#3a2074", 1), (1, "#3a2074", 1))
	r = random.Random(5)
	for _ in range(80):
		y = 1138 + 230 * r.random() ** 1.6
		w = (20 + (y - 1130) * .8) * r.uniform(.4, 1.2)
		s += (f'<ellipse cx="{MOON[0] + r.gauss(0, 26 + (y - 1130) * .22):.0f}" cy="{y:.0f}" rx="{w:.0f}" '
			f'ry="{1.2 + (y - 1130) * .014:.1f}" fill="#fff0d4" opacity="{r.uniform(.25, .8):.2f}"/>')
	for _ in range(34):
		x = r.gauss(1850, 60)
		s += (f'<circle cx="{x:.0f}" cy="{1128 - abs(r.gauss(0, 7)):.0f}" r="{r.uniform(1.6, 3.2):.1f}" '
			f'fill="#ffd890"/><rect x="{x - 1:.0f}" y="1137" width="2.4" height="{r.uniform(8, 26):.0f}" '
			f'fill="#ffc880" opacity=".4"/>')
	s += path(shape("-20,1190! 500,1176 1200,1172 1600,1186 1860,1226 2060,1310 2200,1500! -20,1500!"), "#3c2478")
	return (s
		+ path(shape("500,1260 1200,1196 1600,1204 1860,1240 2060,1322 2200,1440! 1900,1400! 1700,1290 1200,1236"),
			"#57389a"))


def cypress(x, z, h, wide=.55):
	px, py = V.spot((x, 0, z))
	k = V.size((x, 0, z))
	w, t = wide * k, h * k
	outline = (f"{px:.0f},{py - t:.0f}! {px + w * .6:.0f},{py - t * .66:.0f} {px + w:.0f},{py - t * .3:.0f} "
		f"{px + w * .5:.0f},{py - t * .04:.0f} {px - w * .5:.0f},{py - t * .04:.0f} {px - w:.0f},{py - t * .3:.0f} "
		f"{px - w * .6:.0f},{py - t * .66:.0f}")
	return (path(shape(outline), V.tone("#2a1a5c", (x, 2, z)))
		+ crescent(outline, -w * .34, t * .03, V.tone("#7a5cb8", (x, 2, z))))


def house():
	cx, _, cz = HOUSE
	on = lambda t, h, r=R: (cx + r * math.sin(t), h, cz - r * math.cos(t))
	bent = lambda t0, t1, h0, h1, r=R, top=0.: ([on(t0 + (t1 - t0) * i / 12, h0, r) for i in range(13)]
		+ [on(t1 + (t0 - t1) * i / 12, h1 + top * math.sin(math.pi * i / 12) ** .8, r) for i in range(13)])
	s = ""
	# The low wing, with its own front towards the terrace.
	w = Plane(V, (-9.2, 0, 20.0), ALONG)
	s += (w.box(0, 0, 9.5, 3.3, 0, STONE, DEEP, back=-5)
		+ V.face([w.at(-.3, 3.3, .4), w.at(9.8, 3.3, .4), w.at(9.0, 4.9, -2.5), w.at(.6, 4.9, -2.5)], "#4a3488")
		+ w.box(-.3, 3.2, 9.8, 3.42, .4, STONELIT, STONE, under=DEEP)
		+ w.fill(rect(0, 0, 9.5, .5), "#4a3488", .01))
	for i in range(4):
		o = arch(1.5 + i * 2.1, .9, 2.5 + i * 2.1, 2.7)
		s += (w.fill(arch(1.38 + i * 2.1, .78, 2.62 + i * 2.1, 2.84), STONELIT, .02)
			+ w.recess(o, .25, DEEP,
				path(w.d(o, -.25), "#ffc880" if i != 2 else "#4a3a90")
					+ w.fill(rect(1.96 + i * 2.1, .8, 2.04 + i * 2.1, 2.8), "#5c3a70", -.24)))
	# The round tower.
	tones = ("#7c66b4", "#3a2474", "#4c3490", "#6a50ac", "#9a80d0", "#f0d8e0")
	light = ("#8a74c0", "#4a3490", "#6a54ac", "#8a70c4", "#c0a8e4", "#fff0e8")
	s += hoop(V, HOUSE, R, 0, WALL, tones) + hoop(V, HOUSE, R + .1, 0, .5, light)
	for t in (-.5, .62, 1.1):
		s += (V.face(bent(t - .17, t + .17, 1.45, 3.0, R + .02, .4), STONELIT)
			+ path(V.outline(bent(t - .13, t + .13, 1.55, 2.95, R + .02, .3)), "#ffc880" if t < .7 else "#ffd8a0")
			+ V.face(bent(t - .008, t + .008, 1.5, 3.3, R + .03), "#5c3a70"))
	s += (V.face(bent(-.2, .28, 0, 2.7, R + .06, .7), STONELIT)
		+ path(V.outline(bent(-.14, .22, 0, 2.6, R + .08, .55)), "#ffdca0")
		+ path(V.outline(bent(-.14, -.02, 0, 2.7, R + .1, .22)), "#8a4a70"))
	s += (hoop(V, HOUSE, R + .06, 3.85, 4.15, ("#3a2474", "#24114a", "#2c1862", "#3c2474", "#5c44a0", "#8a70c4"))
		+ hoop(V, HOUSE, R + .3, 4.12, 4.42, light)
		+ hoop(V, HOUSE, R + .16, 4.42, 4.95, tones))
	# The dome: a ball of metal plates, its light side a crisp shape.
	h0 = WALL + .4
	x, y = V.spot((cx, h0, cz))
	k = V.size(HOUSE) * R
	up = lambda t, e, r=R: (cx + r * math.cos(e) * math.sin(t), h0 + r * math.sin(e),
		cz - r * math.cos(e) * math.cos(t))
	edge = upper([V.spot(up(math.pi * i / 40, e / 24 * math.pi / 2)) for i in range(-40, 41) for e in range(25)])
	foot = [V.spot(up(.29 + math.pi * (i / 40 - .5), 0)) for i in range(41)]
	ball = "M" + "L".join(f"{a:.1f} {b:.1f}" for a, b in edge + foot[::-1]) + "Z"
	n = name()
	s += (f'<radialGradient id="{n}" gradientUnits="userSpaceOnUse" cx="{x + k * .75:.0f}" cy="{y - k * .75:.0f}" '
			f'r="{k * 1.9:.0f}"><stop offset="0" stop-color="#e4e4ff"/><stop offset=".22" stop-color="#a4acec"/>'
			f'<stop offset=".5" stop-color="#6670c4"/><stop offset=".8" stop-color="#383c94"/>'
			f'<stop offset="1" stop-color="#5058b0"/></radialGradient>'
		+ path(ball, f"url(#{n})"))
	seams = ("".join(V.outline([up(.29 + i * .26, math.pi / 2 * j / 16) for j in range(15)], False)
			for i in range(-5, 6))
		+ "".join(V.outline([up(.29 + 2.7 * (i / 24 - .5), e) for i in range(25)], False) for e in (.45, .9)))
	s += clip(ball,
		stroke(seams, "#3a2474", 2.5, opacity=.45)
			+ path(
				f"M{x - k * 1.4:.0f} {y - k * 1.2:.0f}H{x + k * .1:.0f}"
					f"A{k * 1.25:.0f} {k * 1.25:.0f} 0 0 0 {x + k * .3:.0f} {y + k * .2:.0f}H{x - k * 1.4:.0f}z",
				"#2a1660", opacity=.28))
	s += clip(ball,
		stroke("M" + "L".join(f"{a:.1f} {b:.1f}" for a, b in edge if a > x + k * .15), "#fff0dc", 11, opacity=.95))
	# The slit, open towards the moon, and the great telescope in it.
	f = math.radians(48)
	d, side = (math.sin(f), -math.cos(f)), (math.cos(f), math.sin(f))
	def cut(e, q, r=R):
		u = math.sqrt(max(0, r * r - q * q))
		return (cx + u * math.cos(e) * d[0] + q * side[0], h0 + u * math.sin(e),
			cz + u * math.cos(e) * d[1] + q * side[1])
	band = lambda q0, q1, r=R, e0=.1, e1=1.28: ([cut(e0 + (e1 - e0) * i / 16, q0, r) for i in range(17)]
		+ [cut(e1 + (e0 - e1) * i / 16, q1, r) for i in range(17)])
	s += clip(ball,
		path(V.outline(band(-.95, .95, R + .05)), "#d8c4ec") + path(V.outline(band(-.95, -.72, R + .05)), "#5c4498"))
	g, fill = down(round(y - k), round(y), (0, "#1c0c40", 1), (.45, "#4a2468", 1), (.8, "#d07a58", 1),
		(1, "#ffc880", 1))
	s += (g
		+ clip(V.outline(band(-.72, .72)),
			path(ball, fill)
				+ "".join(path(V.outline(band(q, q + .05, R - .6)), "#2a1450", opacity=.6) for q in (-.4, .5))))
	e = math.radians(47)
	axis = lambda l: (cx + l * math.cos(e) * d[0], h0 + .2 + l * math.sin(e), cz + l * math.cos(e) * d[1])
	def tube(l0, l1, r, *tones):
		(x0, y0), (x1, y1) = V.spot(axis(l0)), V.spot(axis(l1))
		t = math.atan2(y1 - y0, x1 - x0)
		k0, k1, result = V.size(axis(l0)) * r, V.size(axis(l1)) * r, ""
		for i, c in enumerate(tones):
			a, b = -1 + 2 * i / len(tones), 1
			at = lambda x, y, k, u: f"{x - math.sin(t) * k * u:.1f} {y + math.cos(t) * k * u:.1f}"
			result += path(f"M{at(x0, y0, k0, a)}L{at(x1, y1, k1, a)}L{at(x1, y1, k1, b)}L{at(x0, y0, k0, b)}z", c)
		return result, (x1, y1, k1, math.degrees(t))
	inner, _ = tube(1.5, 4.9, .5, "#e8b880", "#b87a4a", "#7a4a44", "#4a2850")
	outer, _ = tube(4.3, 6.6, .5, "#fff0d0", "#e3b56a", "#a8703c", "#6a3c40")
	s += clip(V.outline(band(-.72, .72)), inner) + outer
	for a, b, r in ((4.9, 5.1, .54), (6.3, 6.8, .58)):
		ring, (x1, y1, k1, t) = tube(a, b, r, "#fffaf0", "#f0cd8a", "#b98336", "#7a4a40")
		s += ring
	s += (f'<ellipse cx="{x1:.1f}" cy="{y1:.1f}" rx="{k1 * .42:.1f}" ry="{k1:.1f}" '
		f'transform="rotate({t:.1f} {x1:.1f} {y1:.1f})" fill="#f0cd8a"/>'
		f'<ellipse cx="{x1:.1f}" cy="{y1:.1f}" rx="{k1 * .33:.1f}" ry="{k1 * .82:.1f}" '
		f'transform="rotate({t:.1f} {x1:.1f} {y1:.1f})" fill="#8a9cf0"/>'
		f'<ellipse cx="{x1 + 3:.1f}" cy="{y1 - 8:.1f}" rx="{k1 * .12:.1f}" ry="{k1 * .4:.1f}" '
		f'transform="rotate({t:.1f} {x1:.1f} {y1:.1f})" fill="#f4f0ff"/>')
	x, y = V.spot((cx + .2, 1.2, cz - R))
	return s + glow(x, y + 20, 330, "#ffb868", .55)


def rail(w, a0, a1):
	"""A balustrade with piers; far balusters first."""
	s = w.box(a0, 0, a1, .16, .16, STONE, DEEP, top=STONELIT, back=-.16)
	a = a0 + .3
	posts = []
	while a < a1:
		posts.append(a)
		a += .31
	for a in sorted(posts, key=lambda a: -V._seen(w.at(a, 0))[2]):
		s += turned(V, w.at(a, .16),
			[(0, .085), (.05, .085), (.07, .05), (.2, .1), (.3, .085), (.48, .045), (.56, .045), (.58, .08),
				(.64, .08)],
			("#4c3690", "#6a50ac", "#a890d8", "#e8d4e8"))
	s += w.box(a0, .8, a1, .95, .2, STONELIT, STONE, top="#e4d0ec", under=DEEP, back=-.2)
	return s


def pier(p, urn=True):
	s = turned(V, p, [(0, .36), (.14, .36), (.15, .29), (.92, .29), (.94, .37), (1.06, .37)],
		("#3c2680", "#5c44a0", "#8a70c4", "#cbb4e4", "#f4e0e8"))
	return (s
			+ turned(V, (p[0], 1.06, p[2]),
				[(0, .2), (.05, .2), (.07, .1), (.12, .09)]
					+ [(.32 - .22 * math.cos(math.pi * i / 10), .22 * math.sin(math.pi * i / 10) + .002)
						for i in range(1, 11)],
				("#3c2680", "#5c44a0", "#9a80d0", "#f4e0e8"))
		if urn else s)


def terrace():
	f = Plane(V, CORNER, ALONG, ACROSS)
	o = rect(0, 0, 24, 12.6)
	s = V.wash([f.at(*p) for p in o], "#5a4298", (0, 0, 13), (0, 0, 1.2))
	tile, r = 1.3, random.Random(7)
	for i in range(18):
		for j in range(10):
			if (i + j) % 2:
				s += f.fill(rect(i * tile, j * tile, (i + 1) * tile, (j + 1) * tile),
					"#644ca4" if r.random() < .7 else "#6c54ac")
	s += f.fill(rect(.3, .3, 24, .42), "#ac94d8")
	# A star of pale stone let into the floor.
	m = (5.2, 6.0)
	ring = lambda r0: disc(*m, r0, 60)
	s += path(f.d(ring(2.35)) + f.d(ring(2.2)) + f.d(ring(1.3)) + f.d(ring(1.22)), "#b89ad8", fill_rule="evenodd",
		opacity=.65)
	for n, long, c1, c2, shift in ((4, 1.5, "#8a70c0", "#4c3490", .5), (4, 2.15, "#cbb0e0", "#5c44a0", 0)):
		for i in range(n):
			t = 2 * math.pi * (i + shift) / n
			tip = (m[0] + long * math.cos(t), m[1] + long * math.sin(t))
			for way, c in ((1, c1), (-1, c2)):
				q = (m[0] + .42 * math.cos(t + way * math.pi / 4), m[1] + .42 * math.sin(t + way * math.pi / 4))
				s += f.fill([m, tip, q], c, opacity=.75)
	left, right = Plane(V, CORNER, ALONG), Plane(V, CORNER, ACROSS)
	shade = ("".join(f.fill([(a, .2), (a + .12, .2), (a + 1.0, 1.5), (a + .84, 1.5)], "#2c1862", opacity=.35)
			for a in [i * .31 + .3 for i in range(60)])
		+ f.fill([(0, 1.5), (20, 1.5), (20, 1.8), (0, 1.8)], "#2c1862", opacity=.35))
	s += shade + rail(left, 0, 7.4) + rail(left, 10.2, 22)
	for a in (22, 17.6, 14, 10.2, 7.4, 3.7):
		s += pier(left.at(a, 0))
	return s + pier(CORNER) + rail(right, .3, 9) + pier(right.at(4.2, 0)) + pier(right.at(8.4, 0))


def telescope(p):
	"""A small brass one on three legs, for two people."""
	x, y = V.spot(p)
	k = V.size(p)
	at = lambda a, b: f"{x + a * k:.1f},{y - b * k:.1f}"
	s = (f'<ellipse cx="{x - .2 * k:.0f}" cy="{y + 4:.0f}" rx="{.75 * k:.0f}" ry="{.1 * k:.0f}" fill="#1c0c48" '
		f'opacity=".45"/>')
	for a, b, c in ((.08, .1, "#4a2850"), (-.5, -.02, "#7a4a4c"), (.52, -.05, "#a8703c")):
		s += path(brush(f"{at(0, 1.22)} {at(a * .5, .6)} {at(a, b)}", .05 * k, .045 * k, .03 * k), c)
	s += path(brush(f"{at(-.24, .6)} {at(.27, .6)}", .02 * k, .02 * k), "#7a4a4c")
	t = f"rotate(-42 {x:.1f} {y - 1.32 * k:.1f})"
	bar = lambda a, b, r, c1, c2, c3: (f'<rect x="{x + a * k:.1f}" y="{y - (1.32 + r) * k:.1f}" '
		f'width="{(b - a) * k:.1f}" height="{2 * r * k:.1f}" rx="{.012 * k:.1f}" fill="{c2}"/>'
		f'<rect x="{x + a * k:.1f}" y="{y - (1.32 + r * .75) * k:.1f}" width="{(b - a) * k:.1f}" '
		f'height="{.45 * r * k:.1f}" fill="{c1}"/>'
		f'<rect x="{x + a * k:.1f}" y="{y - (1.32 - r * .4) * k:.1f}" width="{(b - a) * k:.1f}" '
		f'height="{.6 * r * k:.1f}" fill="{c3}"/>')
	s += (f'<circle cx="{x:.1f}" cy="{y - 1.24 * k:.1f}" r="{.08 * k:.1f}" fill="#7a4a4c"/><g transform="{t}">'
		+ bar(-.78, -.62, .03, "#ffeec4", "#b98336", "#6a3c40")
		+ bar(-.64, -.3, .05, "#ffeec4", "#c8924a", "#7a4a40")
		+ bar(-.32, .62, .078, "#b48ae0", "#6a3c98", "#38206a")
		+ bar(-.34, -.26, .09, "#fff6dc", "#d6a556", "#8a5a36")
		+ bar(.16, .22, .086, "#fff6dc", "#d6a556", "#8a5a36")
		+ bar(.58, .78, .1, "#fff6dc", "#d6a556", "#8a5a36")
		+ "</g>")
	return s


def picture():
	s = sky() + land()
	for x, z, h in ((-19, 27, 8.5), (-17, 26, 6.6), (-1.0, 27, 7.2), (.3, 25.5, 5.4), (1.6, 27, 6.3)):
		s += cypress(x, z, h)
	gap = [Plane(V, CORNER, ALONG).at(a, 0) for a in (10.0, 7.6)]
	s += house()
	s += V.wash([(-6.5, 0, 16.9), (-4.7, 0, 16.9), gap[1], gap[0]], "#b08ac0", (-5.6, 0, 16.9), (-5, 0, 10))
	s += glow(*V.spot((-5.4, 0, 15)), 300, "#ffb060", .6, .3) + terrace() + telescope((2.3, 0, 7.6))
	s += glow(2350, 1560, 900, "#d8b8f0", .34, .3) + glow(*MOON, 1500, "#c8a0e8", .3)
	s += veil(W, 1380, 1920, (0, "#1a0a38", 0), (1, "#1a0a38", .72))
	return s


PICTURES = {("dome", "terrace"): picture}
