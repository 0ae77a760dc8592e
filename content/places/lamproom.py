"""The top of a lighthouse on the longest night. Light: the great lens, in all of the room and out over the sea."""
import math
import random
from view import *
from pen import brush, crescent, stroke

EYE = 1.55
LENS = (1.0, 2.5, 5.4)
V = View(1536, 1920, 820, 1090, 1180, eye=EYE, air="#3a4a9c", clear=70, dim=.62, lamps=((LENS, "#ffa890", 2.7, 1.25),))
NIGHT, IRON, BRASS = "#0d0a2c", "#2c2560", "#c8924a"
R, SILL, TOP = 3.5, 1.0, 4.6
PANES = 11


def on(t, h, r=R):
	"""A point of the round wall: t turns from the middle to the right."""
	return r * math.sin(t), h, 4.4 + r * math.cos(t)


def sky():
	s = veil(1536, 0, 1130, (0, "#0a0b30", 1), (.4, "#1b2368", 1), (.74, "#3a4aa4", 1), (.93, "#6f7fc8", 1),
		(1, "#a8a4d8", 1))
	r = random.Random(5)
	dots = ""
	for _ in range(420):
		y = 1060 * r.random() ** 1.2
		dots += (f'<circle cx="{r.uniform(0, 1536):.0f}" cy="{y:.0f}" r="{.8 + 2.4 * r.random() ** 4:.1f}" '
			f'opacity="{r.uniform(.3, 1) * (1 - y / 1500):.2f}"/>')
	s += group(dots, fill="#f4f2ff")
	# One star has already let go.
	s += (path(brush("470,180 400,330 336,500", 0, 4, 11), "#fff6e6", opacity=.9)
		+ glow(336, 500, 120, "#ffe8c0", 1)
		+ '<circle cx="336" cy="500" r="9" fill="#fffdf4"/>')
	s += veil(1536, 1086, 1400, (0, "#7c84cc", 1), (.08, "#3c489c", 1), (1, "#141448", 1))
	for _ in range(60):
		y = 1092 + 200 * r.random() ** 1.5
		s += (f'<ellipse cx="{r.uniform(0, 1536):.0f}" cy="{y:.0f}" rx="{20 + (y - 1086) * r.uniform(.3, 1):.0f}" '
			f'ry="{1 + (y - 1086) * .012:.1f}" fill="#b8c0f0" opacity="{r.uniform(.1, .35):.2f}"/>')
	# The harbour, small, that believes the shutter sticks.
	for _ in range(26):
		x = r.gauss(300, 60)
		s += (f'<circle cx="{x:.0f}" cy="{1084 - abs(r.gauss(0, 7)):.0f}" r="{r.uniform(1.6, 3.4):.1f}" '
			f'fill="#ffd890"/><rect x="{x - 1:.0f}" y="1092" width="2.4" height="{r.uniform(8, 26):.0f}" '
			f'fill="#ffc880" opacity=".45"/>')
	return s


def beam():
	x, y = V.spot(LENS)
	n = name()
	ray = (f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="{x:.0f}" x2="-60" y1="0" y2="0">'
		f'<stop offset="0" stop-color="#ffeab8" stop-opacity=".85"/>'
		f'<stop offset="1" stop-color="#ffd89c" stop-opacity=".12"/></linearGradient>')
	return (ray
		+ soft(
			path(f"M{x:.0f} {y - 90:.0f}L-80 {y - 330:.0f}V{y + 40:.0f}L{x:.0f} {y + 90:.0f}z", f"url(#{n})",
				style="mix-blend-mode:screen"),
			8))


def panes():
	"""Glazing bars round the room, the frost in the corners of the glass, the sill."""
	s, ts = "", [math.radians(-78 + 156 * i / PANES) for i in range(PANES + 1)]
	for a, b in zip(ts, ts[1:]):
		for h0, h1 in ((SILL, 2.75), (2.75, TOP)):
			corner = [on(a, h0), on(a + (b - a) * .55, h0), on(a + (b - a) * .2, h0 + .22), on(a, h0 + .75)]
			s += path(V.outline(corner), "#dfe6ff", opacity=.1)
			far = [on(b, h1), on(b, h1 - .5), on(a + (b - a) * .7, h1 - .1), on(a + (b - a) * .5, h1)]
			s += path(V.outline(far), "#dfe6ff", opacity=.05)
	ring = lambda h0, h1, colour, r=R: "".join(V.face([on(a, h0, r), on(b, h0, r), on(b, h1, r), on(a, h1, r)], colour)
		for a, b in zip(ts, ts[1:]))
	s += ring(2.7, 2.79, IRON) + ring(2.765, 2.79, "#6a62b0")
	for t in ts:
		s += V.face([on(t - .018, SILL), on(t + .018, SILL), on(t + .018, TOP), on(t - .018, TOP)], IRON)
		s += V.face(
			[on(t + (.006 if t < .2 else -.018), SILL), on(t + (.018 if t < .2 else -.006), SILL),
				on(t + (.018 if t < .2 else -.006), TOP), on(t + (.006 if t < .2 else -.018), TOP)],
			"#8a80cc")
	# Below the glass: boards, a brass rail.
	n = 56
	fine = [math.radians(-84 + 168 * i / n) for i in range(n + 1)]
	for i, (a, b) in enumerate(zip(fine, fine[1:])):
		s += V.face([on(a, 0), on(b, 0), on(b, SILL), on(a, SILL)], "#5a4c98" if i % 2 else "#524590")
		s += V.face([on(a, 0), on(a + .006, 0), on(a + .006, SILL), on(a, SILL)], "#2c2560")
	s += ring(SILL - .06, SILL + .06, "#8a78c8", R - .06) + ring(SILL + .03, SILL + .06, "#e0c0b8", R - .07)
	s += ring(0, .16, IRON, R - .03)
	return s


def ceiling():
	"""A copper dome in segments, open in the middle."""
	s, ts = "", [math.radians(-120 + 240 * i / 16) for i in range(17)]
	for i, (a, b) in enumerate(zip(ts, ts[1:])):
		for k, (r0, h0, r1, h1) in enumerate(((R + .05, TOP, 2.6, 5.5), (2.6, 5.5, 1.2, 6.1))):
			s += V.face([on(a, h0, r0), on(b, h0, r0), on(b, h1, r1), on(a, h1, r1)],
				("#5c4aa0", "#50408f")[(i + k) % 2])
			s += V.face([on(a, h0, r0), on(a + .02, h0, r0), on(a + .03, h1, r1), on(a, h1, r1)], "#a890dc")
	s += V.face([on(t, 6.1, 1.24) for t in ts], "#3a2f78")
	for a, b in zip(ts, ts[1:]):
		s += V.face([on(a, TOP - .1, R), on(b, TOP - .1, R), on(b, TOP + .12, R + .02), on(a, TOP + .12, R + .02)],
			IRON)
	return s


def floor():
	s = V.wash([(-6, 0, .7), (6, 0, .7), (6, 0, 8), (-6, 0, 8)], "#54468c", (0, 0, 8), (0, 0, 1))
	for i in range(-14, 15):
		s += V.face([(i * .34, 0, .7), (i * .34 + .016, 0, .7), (i * .34 + .016, 0, 8), (i * .34, 0, 8)], "#2a2058")
	r = random.Random(8)
	for _ in range(26):
		x, z = int(r.uniform(-12, 12)) * .34, r.uniform(1, 7)
		s += V.face([(x, 0, z), (x + .34, 0, z), (x + .34, 0, z + .02), (x, 0, z + .02)], "#2a2058")
	x, y = V.spot((LENS[0], 0, LENS[2]))
	return s + glow(x, y + 60, 760, "#ffb868", .7, .3)


def lens():
	"""A beehive of glass rings round one flame; each ring catches it a little differently."""
	x, _ = V.spot(LENS)
	k = V.size(LENS)
	Y = lambda h: V.spot((LENS[0], h, LENS[2]))[1]
	s = turned(V, (LENS[0], 0, LENS[2]),
		[(0, .82), (.1, .82), (.12, .66), (.3, .4), (.95, .34), (1.02, .46), (1.08, .74), (1.2, .8), (1.3, .8)],
		(IRON, "#4a3f94", "#6a5cb4", "#a08ad0", "#ffd8a0"))
	s += turned(V, (LENS[0], 1.2, LENS[2]), [(0, .86), (.1, .86)],
		("#6a3c40", "#a8703c", "#e3b56a", "#fff0d0", "#e3b56a"))
	half = lambda h: .84 * math.sqrt(max(0, 1 - ((h - 2.5) / 1.36) ** 2)) ** .72
	s += glow(x, Y(2.5), 900, "#ffa860", .75) + glow(x, Y(2.5), 560, "#ffd890", .7)
	outline = [(x + s_ * half(h) * k, Y(h)) for s_, hs in ((1, range(0, 25)), (-1, range(24, -1, -1)))
		for h in [1.3 + 2.4 * i / 24 for i in hs]]
	body = "M" + "L".join(f"{a:.1f} {b:.1f}" for a, b in outline) + "Z"
	n = name()
	s += (f'<radialGradient id="{n}" gradientUnits="userSpaceOnUse" cx="{x:.0f}" cy="{Y(2.5):.0f}" r="{1.35 * k:.0f}">'
			f'<stop offset="0" stop-color="#fffdf2"/><stop offset=".22" stop-color="#ffeab4"/>'
			f'<stop offset=".5" stop-color="#ffb86c"/><stop offset=".8" stop-color="#c87aa0"/>'
			f'<stop offset="1" stop-color="#7a6cc8"/></radialGradient>'
		+ path(body, f"url(#{n})"))
	rings = ""
	steps = [1.34 + .115 * i for i in range(8)] + [2.85 + .115 * i for i in range(8)]
	for i, h in enumerate(steps):
		w, dy = half(h + .05) * k, (h - EYE) * .1 * k
		y0, y1 = Y(h + .095), Y(h)
		band = (f"M{x - w:.1f} {y0:.1f}Q{x:.1f} {y0 - dy:.1f} {x + w:.1f} {y0:.1f}L{x + w:.1f} {y1:.1f}"
			f"Q{x:.1f} {y1 - dy:.1f} {x - w:.1f} {y1:.1f}z")
		rings += (path(band, "#fff8e4", opacity=.5 if i % 2 else .34)
			+ stroke(f"M{x - w:.1f} {y1:.1f}Q{x:.1f} {y1 - dy:.1f} {x + w:.1f} {y1:.1f}", "#8a5a8c", .012 * k,
				opacity=.75))
		rings += path(
			f"M{x - w * .92:.1f} {y0:.1f}Q{x - w * .6:.1f} {y0 - dy * .6:.1f} {x - w * .5:.1f} {y0 - dy * .7:.1f}"
				f"L{x - w * .55:.1f} {y1 - dy * .66:.1f}L{x - w * .92:.1f} {y1:.1f}z",
			"#ffffff", opacity=.55)
	# The bull's eye between the upper and the lower rings.
	cy = Y(2.56)
	for q, c, o in ((.3, "#fff4d0", .5), (.235, "#ffffff", .5), (.17, "#ffffff", .8)):
		rings += (f'<circle cx="{x:.1f}" cy="{cy:.1f}" r="{q * k:.1f}" fill="{c}" opacity="{o}" stroke="#b87a7c" '
			f'stroke-width="{.012 * k:.1f}"/>')
	s += clip(body, rings)
	for t in (-.98, -.45, .45, .98):
		d = "M" + "L".join(f"{x + t * half(h) * k:.1f} {Y(h):.1f}" for h in [1.3 + 2.4 * i / 24 for i in range(25)])
		s += stroke(d, "#a8703c", .035 * k) + stroke(d, "#fff0c8", .01 * k)
	s += turned(V, (LENS[0], 3.66, LENS[2]), [(0, .44), (.1, .42), (.14, .2), (.3, .08), (.5, .05), (2.5, .05)],
		("#6a3c40", "#c8924a", "#ffe8b8", "#c8924a"))
	return s + glow(x, cy, 420, "#fff0c8", .95) + glow(x, cy, 1300, "#ffb068", .3)


def things():
	"""What she has beside the lamp: the shutter's lever, a coal scuttle, a coat on its hook."""
	x, y = V.spot((2.35, 0, 4.6))
	k = V.size((2.35, 0, 4.6))
	s = (path(
			f"M{x - .34 * k:.0f} {y:.0f}L{x - .42 * k:.0f} {y - .42 * k:.0f}"
				f"Q{x:.0f} {y - .56 * k:.0f} {x + .42 * k:.0f} {y - .42 * k:.0f}L{x + .34 * k:.0f} {y:.0f}"
				f"Q{x:.0f} {y + .1 * k:.0f} {x - .34 * k:.0f} {y:.0f}z",
			"#38306c")
		+ path(
			f"M{x - .34 * k:.0f} {y:.0f}L{x - .42 * k:.0f} {y - .42 * k:.0f}L{x - .26 * k:.0f} {y - .4 * k:.0f}"
				f"L{x - .2 * k:.0f} {y + .04 * k:.0f}z",
			"#f0b078"))
	r = random.Random(3)
	s += f'<ellipse cx="{x:.0f}" cy="{y - .44 * k:.0f}" rx="{.42 * k:.0f}" ry="{.1 * k:.0f}" fill="#1a1440"/>'
	for _ in range(9):
		a, b, q = x + r.uniform(-.3, .3) * k, y - r.uniform(.42, .58) * k, r.uniform(.07, .12) * k
		s += (path(f"M{a - q:.0f} {b:.0f}l{q * .5:.0f} {-q:.0f}l{q:.0f} {q * .2:.0f}l{q * .3:.0f} {q:.0f}z",
				r.choice(("#241c54", "#3a3074", "#1a1440")))
			+ path(f"M{a - q:.0f} {b:.0f}l{q * .5:.0f} {-q:.0f}l{q * .3:.0f} {q * .5:.0f}z", "#d08a78"))
	return s


def picture():
	s = sky() + beam() + panes() + floor() + ceiling() + lens() + things()
	s += (veil(1536, 0, 560, (0, "#0d0a2c", .62), (1, "#0d0a2c", 0))
		+ veil(1536, 1320, 1920, (0, "#110b34", 0), (1, "#110b34", .78)))
	return s


PICTURES = {("lamp",): picture}
