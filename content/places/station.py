"""A railway station in the rain, at dusk. Light: the lamps under the roof; behind them the last of the sunset."""
import math
import random
from view import *
from pen import stroke

LAMPS = [(-.12, 3.35, z) for z in (3.6, 8.6, 13.6, 18.6, 23.6, 28.6, 33.6, 38.6)]
V = View(1536, 1920, 905, 1050, 1300, air="#b06a9c", clear=62, dim=.6,
	lamps=[(p, "#ffbe78", 2.3, .95) for p in LAMPS[:5]])
WALL, EDGE, KERB, TRAIN, FAR = -5.6, .5, 2.1, 2.55, 46
IRON, IRONLIT, STONE, DEEP = "#35205f", "#6a4596", "#5a4488", "#241048"
GAP = 5.0


def roof(x):
	"""Height of the roof over a place."""
	return 4.35 + (EDGE - x) * .2


def sky():
	s = veil(1536, 0, 1100, (0, "#2b1a5e", 1), (.35, "#53328c", 1), (.62, "#95519f", 1), (.82, "#e07f92", 1),
		(.95, "#ffbd86", 1), (1, "#ffd9a0", 1))
	r = random.Random(4)
	for x, y, w, h, c, o in ((1250, 250, 900, 74, "#3b2472", .8), (1420, 330, 760, 50, "#7a4796", .6),
			(1120, 420, 620, 44, "#6b3f92", .7), (1330, 520, 700, 40, "#b0628f", .65),
			(1060, 600, 420, 30, "#8e5098", .6), (1250, 690, 620, 26, "#f09a8e", .6),
			(1080, 780, 420, 18, "#ffc09a", .7), (1000, 850, 300, 12, "#ffd0a0", .8)):
		top = " ".join(f"{x - w / 2 + w * i / 8:.0f},{y - h * math.sin(math.pi * i / 8) ** .6 * r.uniform(.45, 1):.0f}"
			for i in range(1, 8))
		s += path(
			shape(f"{x - w / 2},{y}! {top} {x + w / 2},{y}! {x + w * .2},{y + h * .16:.0f} "
				f"{x - w * .2},{y + h * .1:.0f}"),
			c, opacity=o)
	s += glow(960, 1010, 700, "#ffb878", .7, .6)
	x, y = 905, 1050
	hills = shape("600,1052! 700,1020 860,1030 960,1008 1100,1024 1300,1000 1536,1016 1560,1060!")
	s += path(hills, "#a8608f")
	for i in range(16):
		w = r.uniform(16, 34)
		h = r.uniform(14, 36)
		u = 860 + i * 24
		s += (f'<path d="M{u:.0f} 1052v{-h:.0f}l{w / 2:.0f} {-w * .4:.0f}l{w / 2:.0f} {w * .4:.0f}v{h:.0f}z" '
			f'fill="#84488a"/>')
	return (s
		+ '<path d="M985 1050V976l9 -34l9 34V1050z" fill="#7a4286"/>'
		+ veil(1536, 1050, 1920, (0, "#a8608f", 1), (.07, "#6a3f80", 1), (.3, "#241048", 1), (1, "#1d0d38", 1)))


def train():
	w = Plane(V, (TRAIN, 0, 0), (0, 0, 1))
	body, low, cream = "#8a2f58", "#5c1f4c", "#e8b890"
	s, length = "", 11.5
	for i in range(3, -1, -1):
		a, b = 3.2 + i * (length + .5), 3.2 + i * (length + .5) + length
		s += w.fill(rect(a - .5, -.9, b, 3), "#1d0d38", -.05)
		curve = [(3.05, 0), (3.25, -.06), (3.42, -.22), (3.55, -.5), (3.62, -1.0), (3.64, -1.5)]
		for (h, c), (k, d) in zip(curve, curve[1:]):
			s += V.wash([w.at(a, h, c), w.at(b, h, c), w.at(b, k, d), w.at(a, k, d)],
				mix("#4a2f78", "#8a62b0", (k - 3.2) * 1.6 if k > 3.2 else 0), w.at(a, h, c), w.at(b, h, c))
		s += (w.wash(rect(a, -.55, b, .12), "#1d0d38") + w.wash(rect(a, .12, b, 1.15), low)
			+ w.wash(rect(a, 1.15, b, 3.05), body))
		s += (w.wash(rect(a, 1.13, b, 1.19), cream, .01) + w.wash(rect(a, 2.72, b, 2.77), cream, .01)
			+ w.wash(rect(a, 3.0, b, 3.1), "#d09a78", .03))
		for k in range(6):
			u = a + 1.75 + k * 1.4
			o = arch(u, 1.38, u + 1.0, 2.52, .12, 8)
			s += w.fill(arch(u - .07, 1.31, u + 1.07, 2.59, .14, 8), cream, .01)
			s += (path(w.d(o, .012), V.tone("#ffc978", w.at(u, 2, 0)))
				+ clip(w.d(o, .012),
					path(w.d(rect(u, 2.1, u + 1, 2.6)), "#ffe2a4")
						+ path(w.d([(u, 1.3), (u + .24, 1.3), (u + .14, 2), (u + .3, 2.6), (u, 2.6)]), "#c2566c")
						+ path(w.d([(u + 1, 1.3), (u + .8, 1.3), (u + .88, 2), (u + .74, 2.6), (u + 1, 2.6)]),
							"#a8456a")
						+ (path(w.d([(u + .5 + 1.7 * (a - u - .5), b) for a, b in disc(u + .5, 1.93, .13)]), "#7a3a5a")
								+ path(
									w.d([(u + .04, 1.3), (u + .1, 1.6), (u + .36, 1.72), (u + .38, 1.85),
										(u + .62, 1.85), (u + .64, 1.72), (u + .9, 1.6), (u + .96, 1.3)]),
									"#7a3a5a")
							if (i, k) in ((0, 4), (1, 1), (1, 4)) else "")))
		for u in (a + .45, b - 1.25):
			s += (w.fill(arch(u, .2, u + .82, 2.62, .12, 8), low, .01)
				+ w.fill(arch(u + .06, .26, u + .76, 2.56, .12, 8), body, .014)
				+ path(w.d(arch(u + .16, 1.4, u + .66, 2.44, .1, 8), .016), V.tone("#ffd08a", w.at(u, 2)))
				+ w.fill(rect(u + .68, 1.1, u + .73, 1.4), "#f0cd8a", .03))
		s += w.box(a, -.1, b, -.02, .18, "#4a2f78", DEEP, top="#8a62b0")
	return s


def building():
	w = Plane(V, (WALL, 0, 0), (0, 0, 1))
	s = (w.wash(rect(4, 0, FAR, 6), "#75508f") + w.wash(rect(4, 0, FAR, 1.0), "#4d3078")
		+ w.wash(rect(4, 1, FAR, 1.08), "#a87aa8", .02))
	for i in range(9):
		u = 8.2 + i * 4.2
		o = arch(u, 1.15 if i % 2 else .1, u + 1.5, 3.5)
		s += w.fill(arch(u - .16, .1 if i % 2 == 0 else 1.0, u + 1.66, 3.68), "#a87aa8", .02)
		s += w.recess(o, .25, "#3a2262",
			w.wash(o, "#ffb56e", -.25, up=True)
				+ "".join(w.fill(rect(u + x, 0, u + x + .05, 4), "#6a3a5c", -.24) for x in (.48, .98))
				+ w.fill(rect(u, 2.7, u + 2, 2.76), "#6a3a5c", -.24))
	return s


def canopy():
	s = ""
	strip = lambda x0, x1, colour, z0=2.2, z1=FAR, up=0.: V.wash(
		[(x0, roof(x0) + up, z0), (x1, roof(x1) + up, z0), (x1, roof(x1) + up, z1), (x0, roof(x0) + up, z1)], colour,
		((x0 + x1) / 2, roof(x1), z0), ((x0 + x1) / 2, roof(x1), z1))
	s += strip(WALL, EDGE, "#452a72")
	for i in range(1, 14):
		x = WALL + (EDGE - WALL) * i / 14
		s += strip(x, x + .035, "#2c1752")
	# Panes that let the evening in.
	s += strip(-4.0, -2.1, "#b49cf0") + strip(-3.08, -3.02, IRON)
	z = FAR
	while z > 3:
		s += strip(-4.0, -2.1, IRON, z, z + .07)
		z -= 1.25
	z = 43.6
	while z > 2:
		w = Plane(V, (0, 0, z), (1, 0, 0))
		beam = lambda low, high: [(WALL, roof(WALL) - low), (EDGE, roof(EDGE) - low), (EDGE, roof(EDGE) - high),
			(WALL, roof(WALL) - high)]
		s += w.fill(beam(0, .24), IRON) + w.fill(beam(.19, .24), IRONLIT)
		for way, reach in ((1, 2.2), (-1, 2.2)):
			ring = lambda r0, r1: [(-1.9 + way * (reach - r * math.cos(t)),
					2.75 + (1.5 + (.4 if way < 0 else 0)) * r / reach * math.sin(t) + 0)
				for r, ts in ((r0, range(13)), (r1, range(12, -1, -1))) for t in [math.pi / 2 * i / 12 for i in ts]]
			s += (w.fill(ring(reach, reach - .11), IRONLIT if way > 0 else IRON)
				+ w.fill(ring(reach - .07, reach - .11), IRON))
			for cx, cy, r in ((.5, 3.98, .27), (1.06, 4.14, .15)):
				o = disc(-1.9 + way * cx, cy + (.1 if way < 0 else 0), r)
				i = disc(-1.9 + way * cx, cy + (.1 if way < 0 else 0), r - .055)
				s += path(w.d(o) + w.d(i), V.tone(IRONLIT if way > 0 else IRON, (-1.9, 4, z)), fill_rule="evenodd")
		s += turned(V, (-1.9, 0, z),
			[(0, .24), (.5, .24), (.56, .17), (.7, .13), (3.0, .1), (3.04, .17), (3.14, .17), (3.2, .1), (4.6, .1)],
			("#6a4aa0", IRON, "#241048", IRONLIT, "#c08a78"))
		z -= GAP
	return s


def valance():
	"""Boards along the roof's edge, each ending in a point."""
	w = Plane(V, (EDGE, 0, 0), (0, 0, 1))
	top = roof(EDGE)
	points, z = [(1.9, top + .12)], 1.9
	while z < FAR:
		step = .25 if z < 20 else .5
		points += [(z, top - .3), (z + step * .5, top - .42), (z + step, top - .3)]
		z += step
	return (w.wash(points + [(FAR, top + .12)], "#5a3a8c")
		+ w.wash(rect(1.9, top + .06, FAR, top + .16), "#b58ad0", .05)
		+ w.wash(rect(1.9, top - .16, FAR, top - .13), "#9a6ab8", .02))


def lamp(p):
	x, y = V.spot(p)
	k = V.size(p)
	top = V.spot((p[0], roof(p[0]), p[2]))[1]
	c = V.tone(IRON, p)
	s = f'<path d="M{x:.1f} {top:.1f}V{y - .3 * k:.1f}" stroke="{c}" stroke-width="{.045 * k:.1f}"/>'
	s += glow(x, y, 2.2 * k, "#ff8a5c", .75)
	s += path(
		f"M{x - .3 * k:.1f} {y - .09 * k:.1f}q{.06 * k:.1f} {-.24 * k:.1f} {.24 * k:.1f} {-.27 * k:.1f}v{-.07 * k:.1f}"
			f"h{.12 * k:.1f}v{.07 * k:.1f}q{.18 * k:.1f} {.03 * k:.1f} {.24 * k:.1f} {.27 * k:.1f}z",
		c)
	s += path(
		f"M{x + .1 * k:.1f} {y - .35 * k:.1f}q{.14 * k:.1f} {.04 * k:.1f} {.2 * k:.1f} {.26 * k:.1f}h{-.08 * k:.1f}"
			f"q{-.02 * k:.1f} {-.16 * k:.1f} {-.12 * k:.1f} {-.26 * k:.1f}z",
		mix(c, "#f0b0a0", .5))
	s += (f'<ellipse cx="{x:.1f}" cy="{y - .08 * k:.1f}" rx="{.3 * k:.1f}" ry="{.045 * k:.1f}" fill="#ffd89a"/>'
		f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{.16 * k:.1f}" fill="#ffe2a4"/>'
		f'<circle cx="{x + .01 * k:.1f}" cy="{y - .005 * k:.1f}" r="{.125 * k:.1f}" fill="#fffaea"/>')
	return s + glow(x, y, .75 * k, "#ffd890", .75)


def clock(p, r=.46):
	"""Eight minutes past four, in two rings of brass: a story says so."""
	x, y = V.spot(p)
	k = V.size(p) * r
	ex, ey = V.spot((EDGE, p[1] + 1.0, p[2]))
	s = (f'<path d="M{ex:.1f} {y - 1.5 * k:.1f}H{x + .2 * k:.1f}M{x:.1f} {y - 1.5 * k:.1f}V{y - k:.1f}'
		f'M{ex:.1f} {y - .7 * k:.1f}Q{x - .9 * k:.1f} {y - 1.35 * k:.1f} {x - .5 * k:.1f} {y - 1.5 * k:.1f}" '
		f'fill="none" stroke="{IRON}" stroke-width="{.11 * k:.1f}"/>')
	s += glow(x, y, 3.4 * k, "#ffcf90", .5)
	s += (f'<circle cx="{x + .1 * k:.1f}" cy="{y:.1f}" r="{1.1 * k:.1f}" fill="#2a1650"/>'
		f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{1.08 * k:.1f}" fill="#4c2f80"/>'
		f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{.98 * k:.1f}" fill="#d6a556"/>'
		f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{.91 * k:.1f}" fill="#fff4da"/>')
	for i in range(12):
		t = math.pi * i / 6
		a, b = (.66 if i % 3 == 0 else .72), .82
		s += (f'<path d="M{x + a * k * math.sin(t):.1f} {y - a * k * math.cos(t):.1f}L{x + b * k * math.sin(t):.1f} '
			f'{y - b * k * math.cos(t):.1f}" stroke="#38204d" stroke-width="{(.07 if i % 3 == 0 else .035) * k:.1f}"/>')
	for t, l, w in ((4 + 8 / 60, .46, .09), (8 / 5, .7, .055)):
		t *= math.pi / 6
		s += (f'<path d="M{x - .12 * k * math.sin(t):.1f} '
			f'{y + .12 * k * math.cos(t):.1f}L{x + l * k * math.sin(t):.1f} {y - l * k * math.cos(t):.1f}" '
			f'stroke="#38204d" stroke-width="{w * k:.1f}" stroke-linecap="round"/>')
	return s + f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{.07 * k:.1f}" fill="#9a6a2a"/>'


def waiting(p):
	"""Somebody with an umbrella and a suitcase."""
	x, y = V.spot(p)
	k = V.size(p) / 100 * (-1 if V.flip < 0 else 1)
	s = (path(shape("-14,-142! 12,-142! 20,-100 26,-40 24,-26! -22,-26! -22,-60 -18,-110"), "#3a1d5c")
		+ path(shape("4,-142! 12,-142! 20,-100 26,-40 24,-26! 10,-26! 12,-90"), "#b86a78")
		+ path("M-12 -28h8v26h-12v-5h4zM6 -28h8v26h-12v-5h4z", "#2a1448"))
	s += (f'<circle cx="-1" cy="-152" r="11" fill="#5a2c50"/>'
		+ path(shape("-15,-156! -10,-167 2,-169 12,-160 10,-152 2,-158"), "#3a1d5c"))
	s += (f'<path d="M10 -108L4 -214" stroke="#2a1448" stroke-width="3"/>'
		+ path(
			shape("-62,-170! -46,-206 0,-222 48,-210 70,-176! 50,-182 38,-174! 20,-182 4,-172! -16,-180 -28,-171! "
				"-46,-178"),
			"#c23a66")
		+ path(shape("4,-221! 48,-210 70,-176! 50,-182 38,-174! 34,-200"), "#f0808a")
		+ path(shape("-62,-170! -46,-206 0,-222! -22,-200 -28,-171! -46,-178"), "#8e2a5c"))
	return (f'<g transform="translate({x:.1f} {y:.1f}) scale({abs(k):.3f} {k:.3f})">{s}'
		+ path("M-58 -2v-34h30v34z", "#8a5230")
		+ path("M-58 -22h30v4h-30zM-48 -36v-6h10v6", "#5c3048")
		+ "</g>")


def picture():
	ground = Plane(V, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	line = ground.d(rect(.6, WALL, FAR, KERB))
	s = sky() + train() + building()
	# The platform: slabs, then what the water on them shows.
	tiles = ground.wash(rect(.6, WALL, FAR, KERB), STONE)
	r = random.Random(2)
	for j in range(26):
		for i in range(7):
			x = WALL + 1.1 * i
			if r.random() < .4:
				tiles += ground.fill(rect(.8 + j * 1.3, x, .8 + j * 1.3 + 1.3, min(x + 1.1, KERB)),
					r.choice(("#4d387c", "#654e92")), opacity=.6)
	for i in range(1, 7):
		tiles += ground.wash(rect(.6, WALL + 1.1 * i, FAR, WALL + 1.1 * i + .025), "#38245f", opacity=.6)
	tiles += ground.wash(rect(.6, 1.45, FAR, 1.58), "#f0cfa0")
	shine = "".join(glow(*V.spot((p[0], -p[1], p[2])), 2.2 * V.size(p), "#ffb868", .8, 2.4) for p in LAMPS)
	wet = V.mirrored(lambda: train() + building() + waiting((1.15, 0, 12.5)))
	horizon = path("M0 1050H1536V1920H0z", "#d98a90", opacity=.25)
	s += clip(line, tiles + group(horizon + wet, filter="url(#wet2)", opacity=.42) + shine)
	for _ in range(46):
		x, z = r.uniform(EDGE + .25, KERB - .1), 2.6 + 12 * r.random() ** 1.5
		px, py = V.spot((x, 0, z))
		k = V.size((x, 0, z)) * r.uniform(.03, .07)
		s += (f'<ellipse cx="{px:.0f}" cy="{py:.0f}" rx="{k:.1f}" ry="{k * 1.55 / z:.1f}" fill="none" stroke="#ffe4e0" '
			f'stroke-width="{max(1, k * .07):.1f}" opacity="{r.uniform(.25, .6):.2f}"/>')
	s += V.wash([(KERB, 0, 1), (KERB, 0, FAR), (KERB, -.9, FAR), (KERB, -.9, 1)], DEEP, (KERB, 0, 1), (KERB, 0, FAR))
	s += soft(
		"".join(f'<ellipse cx="{x}" cy="{y}" rx="{a}" ry="{b}" fill="{c}" opacity="{o}"/>'
			for x, y, a, b, c, o in ((1000, 830, 60, 44, "#e8b0b8", .5), (1040, 770, 76, 52, "#d8a0b8", .5),
				(1100, 710, 92, 56, "#b884b4", .45), (1180, 650, 110, 52, "#9a6cac", .35),
				(965, 900, 40, 34, "#ffd0b8", .6))),
		20)
	s += (waiting((1.15, 0, 12.5))
		+ canopy()
		+ veil(1536, 0, 600, (0, "#1a0a38", .5), (1, "#1a0a38", 0))
		+ "".join(glow(*V.spot((p[0] - .5, roof(p[0]), p[2])), 2.6 * V.size(p), "#e8906a", .5, .42) for p in LAMPS[:4])
		+ "".join(lamp(p) for p in LAMPS[::-1])
		+ valance()
		+ clock((1.15, 3.75, 7.6)))
	s += veil(1536, 1300, 1920, (0, "#1d0d3a", 0), (1, "#1d0d3a", .7))
	return s


PICTURES = {("platform",): picture}
