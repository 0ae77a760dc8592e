"""Three parcels for newcomers: a hatbox, a suitcase that has travelled, and a trunk that two people had to carry. And
what is small enough to be handed over.

They stand on a floor: x goes along their front, y up, z away, in units of the picture before the eye makes them
smaller.
"""
import math
import random
from pathlib import Path
from pen import brush, crescent, group, inside, line, mix, path, shape, stroke
from rewards import wire
from stage import placed
from things import sparkle
from view import clip, glow, name, rect

GOLD = ("#7c4a1e", "#c98a3c", "#f2c56c", "#fff3cc")
RIBBON, ROUND_GOLD = (*GOLD[1:], GOLD[1]), GOLD[1:] + GOLD[2::-1]
NIGHT = "#2a0f4c"
REWARDS = Path(__file__).resolve().parents[2] / "resources/pictures/rewards"


class Floor:
	"""Where a parcel stands, and how far it is turned; its right side lies in shadow."""

	def __init__(self, turn, x, y):
		self.cos, self.sin, self.x, self.y = math.cos(math.radians(turn)), math.sin(math.radians(turn)), x, y

	def spot(self, x, y, z):
		"""Where the eye sees it, from 3200 away and 900 above the floor."""
		x, z = x * self.cos + z * self.sin, z * self.cos - x * self.sin
		k = 3200 / (3200 + z)
		return self.x + x * k, self.y - (y * .95 - 900) * k - 900

	def front(self, z):
		return lambda x, y: self.spot(x, y, z)

	def side(self, x):
		return lambda z, y: self.spot(x, y, z)

	def top(self, y):
		return lambda x, z: self.spot(x, y, z)


def lit(d, start, end, *colours, **more):
	"""A face whose colour changes from one point of the picture to another."""
	n = name()
	stops = "".join(f'<stop offset="{i / (len(colours) - 1):.3f}" stop-color="{c}"/>' for i, c in enumerate(colours))
	return (f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="{start[0]:.0f}" y1="{start[1]:.0f}" '
			f'x2="{end[0]:.0f}" y2="{end[1]:.0f}">{stops}</linearGradient>'
		+ path(d, f"url(#{n})", **more))


def ring(floor, r, y, a=0, b=360):
	"""Points of a level circle; 0 is right, 90 in front."""
	return [floor.spot(r * math.cos(math.radians(t)), y, -r * math.sin(math.radians(t)))
		for t in (a + (b - a) * i / 48 for i in range(49))]


def d(points, close=True):
	return "M" + "L".join("%.1f %.1f" % p for p in points) + "Z" * close


def plane(points, warp, close=True):
	"""What is flat, where it lies."""
	return d([warp(*p) for p in points], close)


def band(floor, r, y0, y1, a=180, b=0):
	"""A part of a drum's wall."""
	return d(ring(floor, r, y0, a, b) + ring(floor, r, y1, b, a))


def shadow(footprint):
	"""It falls to the right, and is darkest right below what stands there."""
	return (path(footprint, NIGHT, opacity=.3, transform="translate(26 6)", filter="url(#soft12)")
		+ path(footprint, NIGHT, opacity=.5, transform="translate(4 3)", filter="url(#soft5)"))


def satin(outline, start, end):
	dark, middle, light, shine = GOLD
	return lit(shape(outline), start, end, middle, shine, light, middle, dark)


def bow(x, y):
	"""Silk: two loops, through which one looks at their other side, a knot, and two ends."""
	dark, middle, light, shine = GOLD
	s = ""
	for way, tail in ((-1, "-8,6! -60,40 -96,92 -112,158! -84,146! -62,172! -40,100 10,26!"),
			(1, "0,8! 44,44 70,96 84,176! 108,156! 136,168! 118,90 60,30 14,2!")):
		s += satin(tail, (-100 * way, 40), (60 * way, 170)) + crescent(tail, -4, 0, shine, opacity=.7)
	for way in (-1, 1):
		loop = "0,-6! 40,-72 118,-138 186,-122 206,-62 168,-14 84,6 0,12!"
		hole = "34,-20! 76,-62 126,-98 166,-92 174,-62 140,-34 84,-20"
		folds = "".join(path(brush(t, 1, 7, 1), c, opacity=.75)
			for t, c in (("14,-16 70,-76 132,-118", shine), ("16,4 90,-6 158,-28", dark), ("10,-2 60,-6 110,-12", dark),
				("10,-14 50,-52 84,-84", middle)))
		one = (satin(loop, (20, -140), (150, 10))
			+ lit(shape(hole), (60, -90), (140, -20), "#3c1c10", "#7c4a1e", "#a86a28")
			+ crescent(hole, 0, -7, "#5c3210", opacity=.6)
			+ inside(loop, folds)
			+ crescent(loop, -3, 5, shine, opacity=.9))
		s += f'<g transform="scale({way} 1)">{one}</g>'
	knot = "-30,-24! 0,-32 30,-24! 36,0 28,28! 0,34 -28,28! -36,0"
	s += (path(shape(knot), dark, opacity=.5, transform="translate(4 8)")
		+ satin(knot, (-30, -20), (34, 26))
		+ path(brush("-12,-24 -6,0 -12,26", 1, 5, 1), dark, opacity=.5)
		+ path(brush("12,-26 16,0 10,28", 1, 5, 1), dark, opacity=.5)
		+ crescent(knot, 3, 4, shine, opacity=.9))
	return placed(s, x, y, 1.06)


def present(x, y, size, colour, tilt=0, w=200, h=170):
	"""In paper with dots; its middle is at (x, y)."""
	floor, light, dark = Floor(14, 0, h / 2), mix(colour, "#ffffff", .4), mix(colour, NIGHT, .5)
	s = ""
	for wide, y0, y1 in ((w / 2 - 7, 0, h - 30), (w / 2, h - 34, h)):
		z = wide - w * .14
		front, side = floor.front(-z), floor.side(wide)
		face, wall = plane(rect(-wide, y0, wide, y1), front), plane(rect(-z, y0, z, y1), side)
		s += path(wall, dark) + lit(face, front(-wide, y1), front(wide, y0), light, colour, mix(colour, dark, .4))
		dots = (front(i * 17, j * 17 + 10) for i in range(-9, 10) for j in range(16) if (i + j) % 2)
		s += clip(face,
			"".join(f'<circle cx="{a:.0f}" cy="{b:.0f}" r="2.8" fill="{light}" opacity=".8"/>' for a, b in dots))
		s += (path(plane(rect(-15, y0, 15, y1), side), GOLD[0])
			+ lit(plane(rect(-17, y0, 17, y1), front), front(-17, 0), front(17, 0), *RIBBON))
		if y0 == 0:
			s += path(plane(rect(-wide, y1 - 14, wide, y1), front), NIGHT, opacity=.3)
	top = floor.top(h)
	s += (path(plane(rect(-w / 2, -z, w / 2, z), top), mix(colour, "#ffffff", .55))
		+ path(plane(rect(-17, -z, 17, z), top), GOLD[3])
		+ path(plane(rect(-w / 2, -15, w / 2, 15), top), GOLD[2]))
	return placed(s + placed(bow(0, 0), *top(0, -z / 2), .4), x, y, size, tilt)


def tag(x, y):
	"""Whom it is for, in a hand that was in a hurry."""
	card = "0,-62! 30,-46! 34,84! -34,84! -30,-46!"
	s = (path(shape(card), NIGHT, opacity=.35, transform="translate(7 8)", filter="url(#soft3)")
		+ lit(shape(card), (-30, -50), (36, 80), "#fffaf0", "#fff0d8", "#e6c9b4")
		+ crescent(card, 2, 0, "#ffffff"))
	s += ('<circle cy="-38" r="9" fill="#c98a3c"/><circle cy="-38" r="4.5" fill="#4a2414"/>'
		+ path("M0 -4C-22 -20 -14 -34 0 -22C14 -34 22 -20 0 -4z", "#c23768"))
	return placed(
		s + stroke("M-20 18q6 -12 10 0t9 -1t8 1t11 -2M-20 40q8 -10 12 0t10 0t12 -2M-20 60q6 -8 9 0t9 0", "#5a3a78", 4),
		x, y, .95, -7)


def drum(floor, r, y0, y1, colours):
	"""A round wall in light from the left: colours from there to the right."""
	return lit(band(floor, r, y0, y1), floor.spot(-r, 0, 0), floor.spot(r, 0, 0), *colours)


def treasure(kind, x, y, size, turn=0):
	"""A reward as the game shows it everywhere."""
	text, own = (REWARDS / f"{kind}.svg").read_text(), name()
	text = text[text.index(">") + 1:text.rindex("</svg>")].replace('id="', f'id="{own}').replace("url(#", f"url(#{own}")
	return f'<g transform="translate({x} {y}) rotate({turn}) scale({size / 24:.3f}) translate(-12 -12)">{text}</g>\n'


def tissue(x0, x1, y, height, sag=0, seed=1):
	"""Crumpled paper from side to side."""
	r, s, columns = random.Random(seed), "", []
	for i in range(14):
		bend = math.sin(math.pi * i / 13)
		rise = height * (.35 + .65 * bend) * r.uniform(.72, 1.1)
		columns.append([(x0 + (x1 - x0) * i / 13 + r.uniform(-13, 13), y + sag * bend - rise * j / 3 + r.uniform(-8, 8))
			for j in range(4)])
	for left, right in zip(columns, columns[1:]):
		for a, b, c, e in zip(left, right, right[1:], left[1:]):
			for facet in ((a, b, c), (a, c, e)):
				colour = r.choice(("#c79cc4", "#e2bcd2", "#f6d5dc", "#fbe8e8", "#fffdf6"))
				s += path(d(facet), colour, stroke=colour, stroke_width=1.2, stroke_linejoin="round")
	return s


def shining(x, y, r):
	"""What is in it has a light of its own."""
	return glow(x, y, r, "#ffd27a", .9, mode="normal") + glow(x, y, r * .55, "#fff3cf", .9, mode="normal")


def glitter(*spots):
	return "".join(sparkle(x, y, k, "#fff6d8") for x, y, k in spots)


ROSE = ("#d67aa4", "#f9c0d6", "#f0a2c3", "#d676a4", "#96457f", "#b067a4")
BLUSH = ("#e6b4c6", "#fffaf4", "#fff0ec", "#eec6d4", "#ac70a0", "#c795c2")


def hatbox(opened):
	"""A ribbon, and something small."""
	floor, r, h = Floor(0, 440, 680), 250, 280
	walls = drum(floor, r, 0, h, ROSE) + "".join(
		lit(band(floor, r, 0, h, a, a - 9), (440 - r, 0), (440 + r, 0), *BLUSH) for a in range(180, 0, -18))
	walls += drum(floor, r + 1, 0, 13, ROUND_GOLD)
	s = shadow(d(ring(floor, r, 0)))
	if opened:
		# The lid leans behind it and shows its lining.
		x, y, k = 536, 366, 262
		lid = lambda less, colour, right=0: (f'<ellipse cx="{x + right}" cy="{y}" rx="{k - less}" '
			f'ry="{(k - less) * .95:.0f}" fill="{colour}" transform="rotate(14 {x} {y})"/>')
		s += (lid(0, "#7d3670", 22) + lid(0, "#f3abc9") + lid(9, "#a04c82") + lid(22, "#f2cdb6") + lid(38, "#fff0dc")
			+ lid(54, GOLD[1]) + lid(58, "#ffe9cf"))
		rim = lambda a, b: stroke(d(ring(floor, r, h, a, b), False), "#ffe0ea", 7)
		s += path(d(ring(floor, r, h)), "#5a1f4c") + rim(0, -180) + shining(440, 370, 330)
		s += tissue(222, 658, 440, 150, 20, 3)
		s += (treasure("key", 470, 288, 250, -8) + treasure("token", 346, 370, 130, -14)
			+ treasure("token", 566, 378, 120, 16))
		s += tissue(212, 668, 436, 104, 56, 5)
		loose = "302,466! 328,452 358,470! 350,514 380,560 372,628 334,694! 316,670! 288,676! 316,622 330,566 300,520"
		s += (walls
			+ rim(180, 0)
			+ path(shape(loose), NIGHT, opacity=.35, transform="translate(9 6)", filter="url(#soft3)")
			+ satin(loose, (300, 470), (350, 700))
			+ crescent(loose, -4, 0, GOLD[3], opacity=.8))
		return s + glitter((190, 270, 32), (262, 170, 18), (770, 110, 28))
	top, edge = h + 46, r + 16
	s += walls + path(band(floor, r + 2, h - 52, h, 180, 0), NIGHT, opacity=.32)
	s += lit(band(floor, r, 0, h, 99, 81), (400, 0), (480, 0), *RIBBON)
	s += (drum(floor, edge, h - 30, top, ("#d983ab", "#ffd0e1", "#f5aecb", "#dc7fac", "#9c4a85", "#b871ab"))
		+ drum(floor, edge + 1, h - 30, h - 20, ROUND_GOLD))
	s += lit(band(floor, edge + 1, h - 30, top, 99, 81), (400, 0), (480, 0), *RIBBON)
	s += lit(d(ring(floor, edge, top)), (230, 300), (650, 400), "#ffe6ee", "#f9bfd5", "#d98bb4")
	flat, wide = floor.top(top), 42
	s += clip(d(ring(floor, edge, top)),
		lit(plane(rect(-edge, -wide, edge, wide), flat), (180, 0), (700, 0), GOLD[3], GOLD[2], GOLD[1])
			+ lit(plane(rect(-wide, -edge, wide, edge), flat), (400, 0), (480, 0), *RIBBON))
	s += stroke(d(ring(floor, edge, top, 180, 0), False), "#fff0f4", 4, opacity=.8)
	x, y = flat(0, 0)
	s += f'<ellipse cx="{x + 14}" cy="{y + 8}" rx="190" ry="30" fill="{NIGHT}" opacity=".3" filter="url(#soft8)"/>'
	s += stroke(f"M{x} {y}Q600 410 632 432V532", GOLD[3], 4) + tag(634, 566)
	return s + bow(x, y - 10)


def rounded(x0, y0, x1, y1, r):
	"""Points round a rectangle, from its lower left."""
	return [(x + r * math.cos(math.radians(a + t)), y + r * math.sin(math.radians(a + t)))
		for x, y, a in ((x0 + r, y0 + r, 180), (x1 - r, y0 + r, 270), (x1 - r, y1 - r, 0), (x0 + r, y1 - r, 90))
		for t in range(0, 91, 15)]


def block(floor, outline, z0, z1, dark, middle, light):
	"""A body with this outline in front that goes back to z1: the sides that one sees, each in its own light."""
	s = ""
	for (x0, y0), (x1, y1) in sorted(zip(outline, outline[1:] + outline[:1]), key=lambda e: e[0][0] + e[1][0]):
		size = math.hypot(x1 - x0, y1 - y0) or 1
		right, up = (y1 - y0) / size, (x0 - x1) / size
		if .25 * up + right * floor.sin <= 0:
			continue
		t = .5 + .6 * up - .62 * right
		colour = mix(middle, light, min(1, 2 * t - 1)) if t > .5 else mix(dark, middle, max(0, 2 * t))
		s += path(plane([(x0, y0, z0), (x1, y1, z0), (x1, y1, z1), (x0, y0, z1)], floor.spot), colour, stroke=colour,
			stroke_width=1.4)
	return s


def brass(points, warp, start=None, end=None):
	"""A fitting with an edge that catches the light."""
	seen = [warp(*p) for p in points]
	start, end = start or seen[-1], end or seen[len(seen) // 2 - 1]
	return (path(d(seen), "#3c1c10", opacity=.45, transform="translate(3 6)")
		+ lit(d(seen), start, end, GOLD[3], GOLD[2], GOLD[1], GOLD[2], GOLD[0])
		+ stroke(d(seen), GOLD[3], 1.6, opacity=.7))


def label(x, y, turn, content, warp):
	"""Paper from a hotel or a ship, pasted on the front."""
	(ox, oy), (ax, ay), (bx, by) = warp(x, y), warp(x + 100, y), warp(x, y - 100)
	return (f'<g transform="matrix({(ax - ox) / 100:.3f} {(ay - oy) / 100:.3f} {(bx - ox) / 100:.3f} '
		f'{(by - oy) / 100:.3f} {ox:.1f} {oy:.1f}) rotate({turn})">{content}</g>')


def moon_label():
	s = ('<circle r="50" fill="#fff3df"/><circle r="43" fill="#4a2f8c"/>'
		'<circle r="43" fill="none" stroke="#c98a3c" stroke-width="3"/>')
	return (s
		+ '<circle cx="4" cy="-10" r="19" fill="#fff0c4"/>'
		+ path("M-41 12Q-20 2 0 12T41 12A43 43 0 0 1 -41 12z", "#8a6cc8")
		+ stroke("M-12 22H20M-22 31H8", "#fff0c4", 3))


def mountain_label():
	s = (path("M-58 -38H58V38H-58z", "#fff3df")
		+ path("M-51 -31H51V31H-51z", "#f0a25c")
		+ '<circle cx="24" cy="-10" r="11" fill="#fff0c4"/>')
	return (s
		+ path("M-51 31L-18 -16L4 12L20 -2L51 31z", "#8a3060")
		+ path("M-18 -16L-29 0L-20 -4L-12 2L-8 -3z", "#fff3df"))


def heart_label():
	return (path("M-36 -44H36V44H-36z", "#fff3df")
		+ path("M-30 -38H30V38H-30z", "#c23768")
		+ path("M0 18C-32 -6 -20 -26 0 -10C20 -26 32 -6 0 18z", "#fff3df")
		+ stroke("M-18 28H18", "#fff3df", 3))


TEAL = ("#0f4a58", "#1f7f84", "#5cc4b8")
VARNISH = ("#7cd8c8", "#35a09c", "#237f86", "#155666")
LEATHER = ("#5a2c1c", "#a5602e", "#dc9c58")


def seam(points, warp):
	return stroke(plane(points, warp, False), "#f6cf94", 2, stroke_dasharray="8 7")


def belt(x, w, h, warp):
	"""Down the front, sewn at both edges."""
	s = path(plane(rect(x + 5, 0, x + w + 7, h), warp), NIGHT, opacity=.35)
	s += lit(plane(rect(x, 0, x + w, h), warp), warp(x, 0), warp(x + w, 0), LEATHER[2], LEATHER[1], LEATHER[1],
		LEATHER[0])
	return s + "".join(seam([(a, 6), (a, h - 4)], warp) for a in (x + 6, x + w - 6))


def buckle(x, y, w, warp):
	part = lambda x0, y0, x1, y1, colour: path(plane(rect(x + x0, y + y0, x + x1, y + y1), warp), colour)
	return (brass(rect(x - 10, y - 26, x + w + 10, y + 26), warp)
		+ part(0, -15, w, 15, LEATHER[0])
		+ part(2, -15, w - 2, 9, LEATHER[1])
		+ part(w / 2 - 4, -22, w / 2 + 4, 17, GOLD[3]))


def corners(w, h, size, outline, warp):
	"""Caps of leather, sewn on."""
	s = ""
	for x in (-w, w):
		for y in (0, h):
			a, b = (1 if x < 0 else -1) * size, (1 if y == 0 else -1) * size
			cap = [(x, y), (x + a, y), (x + .84 * a, y + .64 * b), (x + .64 * a, y + .84 * b), (x, y + b)]
			s += lit(plane(cap, warp), warp(min(x, x + a), max(y, y + b)), warp(max(x, x + a), min(y, y + b)),
				*LEATHER[::-1])
			s += seam([(x + .9 * (p - x), y + .9 * (q - y)) for p, q in cap[1:]], warp)
	return clip(plane(outline, warp), s)


def suitcase(opened):
	"""It has travelled, and it wants to be asked about it."""
	if opened:
		return open_suitcase()
	floor, w, h, depth = Floor(24, 438, 712), 296, 400, 100
	front, top, outline = floor.front(-depth), floor.top(h), rounded(-w, 0, w, h, 50)
	s = shadow(plane(rect(-w + 40, -depth, w - 30, depth), floor.top(0))) + block(floor, outline, -depth, depth, *TEAL)
	s += wire(plane([p for p in outline if p[0] > w - 60 or p[1] > h - 50], floor.front(0), False), 11)
	belts = (-206, 156)
	s += "".join(path(plane(rect(x, -depth, x + 50, depth), top), mix(*LEATHER[1:], .6)) for x in belts)
	grip = f"-66,{h} -68,{h + 44} -48,{h + 72} 0,{h + 80} 48,{h + 72} 68,{h + 44} 66,{h}"
	s += "".join(brass(rect(x - 24, h, x + 24, h + 15), floor.front(-12)) for x in (-66, 66))
	s += (stroke(line(grip, floor.front(0)), "#3c1a14", 38)
		+ stroke(line(grip, floor.front(-5)), LEATHER[1], 30)
		+ stroke(line(grip, floor.front(-18)), LEATHER[2], 8))
	s += lit(plane(outline, front), front(-w, h), front(w, 0), *VARNISH)
	s += corners(w, h, 94, outline, front) + stroke(plane(outline, front), "#c8fff0", 3, opacity=.6)
	s += (label(-66, 142, -12, f'<g transform="scale(1.2)">{moon_label()}</g>', front)
		+ label(70, 134, 9, heart_label(), front)
		+ label(18, 288, -7, f'<g transform="scale(1.3)">{mountain_label()}</g>', front))
	return s + "".join(belt(x, 50, h, front) + buckle(x, 262, 50, front) for x in belts)


def quilted(x0, y0, x1, y1, warp, colours):
	"""A lining of silk, with a button in each fold."""
	outline = rounded(x0, y0, x1, y1, 24)
	s, step, seams = lit(plane(outline, warp), warp(x0, y1), warp(x1, y0), *colours), 74, ""
	for i in range(-6, 14):
		seams += "".join(plane([(x0 + i * step, y0), (x0 + i * step + way * (y1 - y0), y1)], warp, False)
			for way in (-1, 1))
	s += stroke(seams, colours[-1], 3, opacity=.55)
	dots = [warp(x0 + i * step / 2, y0 + j * step / 2) for i in range(-2, 20) for j in range(10) if (i + j) % 2 == 0]
	return clip(plane(outline, warp),
		s + "".join(f'<circle cx="{x:.0f}" cy="{y:.0f}" r="4.5" fill="{GOLD[2]}"/>' for x, y in dots))


def open_suitcase():
	floor, w, h, z0, z1 = Floor(14, 428, 676), 290, 132, -150, 150
	front, back, top = floor.front(z0), floor.front(z1), floor.top(h)
	lid, case = rounded(-w, h, w, h + 290, 44), rounded(-w, 0, w, h + 60, 30)[:14] + [(w, h), (-w, h)]
	s = (shadow(plane(rect(-w + 20, z0, w - 20, z1), floor.top(0)))
		+ block(floor, lid, z1, z1 + 74, *TEAL)
		+ lit(plane(lid, back), back(-w, h + 290), back(w, h), "#8ee4d2", "#3aa6a0", "#1c6c78"))
	s += (stroke(plane(lid, back), GOLD[2], 6)
		+ quilted(-w + 24, h, w - 24, h + 266, back, ("#fff4e0", "#ffdcc0", "#d899a4")))
	s += block(floor, case, z0, z1, *TEAL) + path(plane(rect(-w, z0, w, z1), top), "#123f50") + shining(450, 400, 330)
	s += tissue(226, 700, 572, 180, 0, 4)
	s += (treasure("key", 306, 394, 210, -62) + treasure("key", 590, 394, 210, 4)
		+ treasure("choice_ticket", 452, 410, 230, 8) + treasure("key", 446, 322, 220, -30))
	s += (treasure("token", 350, 480, 124, -16) + treasure("token", 566, 492, 130, 20)
		+ treasure("token", 462, 508, 118, 4))
	s += tissue(180, 676, 622, 116, 10, 7)
	s += lit(plane(case, front), front(-w, h), front(w, 0), *VARNISH) + corners(w, h, 54, case, front)
	s += wire(plane([(-w, z0), (w, z0), (w, z1)], top, False), 11)
	s += "".join(belt(x, 46, h - 12, front) + buckle(x, 74, 46, front) for x in (-190, 144))
	return (s
		+ label(0, 60, -5, f'<g transform="scale(.95)">{mountain_label()}</g>', front)
		+ glitter((180, 190, 30), (742, 150, 34), (664, 90, 16)))


WOOD = ("#5c2c20", "#a05c34", "#e0a060")


def raised_lid(floor, w, h, depth, rise):
	"""Seen from inside, and before it what the trunk is full of."""
	back, high = floor.front(depth), h + 2 * depth
	s = path(
		plane(
			[(depth + rise * math.sin(t * math.pi / 20), h + depth * (1 - math.cos(t * math.pi / 20)))
				for t in range(21)],
			floor.side(w)),
		"#4a2a86", stroke=GOLD[1], stroke_width=9)
	s += path(plane(rect(-w, depth, w, depth + 40), floor.top(high)), "#a878ec")
	s += (brass(rect(-w, h, w, high), back, start=back(-w, high), end=back(w, h))
		+ path(plane(rect(-w + 20, h, w - 20, high - 20), back), WOOD[0]))
	s += quilted(-w + 30, h - 30, w - 30, high - 30, back, ("#f2688c", "#c22f62", "#7c1a50"))
	s += path(plane(rect(-w, -depth, w, depth), floor.top(h)), "#2a0f3c") + shining(460, 370, 360)
	s += "".join(treasure("key", *p)
		for p in ((262, 340, 200, -74), (660, 352, 200, 14), (360, 276, 210, -52), (566, 276, 210, -12),
			(462, 240, 220, -34)))
	s += treasure("choice_ticket", 350, 372, 200, -12) + treasure("choice_ticket", 572, 376, 200, 26)
	r, heap = random.Random(5), []
	for i in range(9):
		for j in range(5):
			x, z = (i / 8 * 2 - 1) * (w - 50) + r.uniform(-12, 12), (j / 4 * 2 - 1) * (depth - 46)
			heap.append((-z, *floor.spot(x, h - 24 + 66 * math.cos(x / w * 1.5) * math.cos(z / depth), z)))
	s += "".join(treasure("token", round(x), round(y), 104, r.randint(-50, 50)) for _, x, y in sorted(heap))
	return s


def vaulted_lid(floor, w, h, depth, rise):
	"""Closed, with its lock."""
	# From its side it is a block with a round outline, which goes on to the right.
	across = Floor(114, floor.x, floor.y)
	arch = lambda lift, a=0, b=180: [
		((depth + lift) * math.cos(math.radians(t)), h + (rise + lift) * math.sin(math.radians(t)))
		for t in range(a, b + 1, 3)]
	s = (path(plane(arch(-8), across.front(w)), "#3c1c78", stroke=GOLD[1], stroke_width=15)
		+ stroke(plane(arch(-1), across.front(w)), GOLD[2], 3))
	s += block(across, arch(0), -w, w, "#6a38b4", "#9a68e0", "#cfa8ff")
	for a in (22, 56):
		s += block(across, arch(4, a, a + 17), -w, w, *WOOD)
	for x in (-w, -138, 100, w - 34):
		s += (group(block(across, arch(1, 0, 114), x + 5, x + 43, NIGHT, NIGHT, NIGHT), opacity=.3)
			+ block(across, arch(7, 0, 114), x, x + 36, *GOLD[1:]))
	s += (brass(rect(-w, h - 3, w, h + 21), floor.front(-depth - 4))
		+ brass(rect(-depth, h - 3, depth, h + 17), floor.side(w + 2), start=floor.spot(w, h, -depth - 300),
			end=floor.spot(w, 0, depth)))
	# The lock.
	near = floor.front(-depth - 12)
	plate = [(-48, h + 34), (-48, h - 50), (-34, h - 74), (0, h - 88), (34, h - 74), (48, h - 50), (48, h + 34)]
	s += (brass(plate, near, start=near(-60, h + 30), end=near(50, h - 80))
		+ stroke(plane([(x * .8, (y - h + 24) * .84 + h - 24) for x, y in plate], near), GOLD[0], 2.5))
	x, y = near(0, h - 20)
	return (s
		+ f'<circle cx="{x:.0f}" cy="{y:.0f}" r="13" fill="#3c1410"/>'
		+ path(f"M{x - 6:.0f} {y + 4:.0f}h12l6 32h-24z", "#3c1410"))


def trunk(opened):
	"""Two people had to carry it."""
	floor, w, h, depth, rise = Floor(24, 430, 690), 286, 248, 156, 136
	front, side = floor.front(-depth), floor.side(w)
	s = shadow(plane(rect(-w, -depth, w, depth), floor.top(0)))
	body = lit(plane(rect(-w, 0, w, h), front), front(-w, h), front(w, 0), "#b98af4", "#8450cc", "#5c2ea4", "#44208a")
	body += lit(plane(rect(-depth, 0, depth, h), side), side(-depth, 0), side(depth, 0), "#3a1874", "#2a1058",
		"#4a2a86")
	# Slats of wood, with nails where the fittings hold them.
	for y in (70, 140):
		body += (lit(plane(rect(-w, y, w, y + 34), front), front(0, y + 34), front(0, y), *WOOD[::-1])
			+ path(plane(rect(-depth, y, depth, y + 34), side), WOOD[0])
			+ path(plane(rect(-w, y - 7, w, y), front), NIGHT, opacity=.35))
	fitting = lambda shapes, warp, **more: "".join(brass(p, warp, **more) for p in shapes)
	body += fitting(
		[rect(-depth, 0, depth, 26), rect(-depth, h - 24, depth, h), rect(-depth, 0, -depth + 30, h),
			rect(depth - 26, 0, depth, h)],
		side, start=side(-depth - 300, h), end=side(depth, 0))
	body += fitting(
		[rect(-w, 0, w, 26), rect(-w, h - 24, w, h), rect(-w, 0, -w + 34, h), rect(w - 34, 0, w, h),
			rect(-138, 0, -100, h), rect(100, 0, 138, h)],
		front)
	nails = [front(x, y) for x in (-w + 17, -119, 119, w - 17) for y in (13, 87, 157) + (h - 12,) * opened]
	body += "".join(f'<circle cx="{x + 1:.0f}" cy="{y + 2:.0f}" r="6" fill="{GOLD[0]}"/>'
			f'<circle cx="{x:.0f}" cy="{y:.0f}" r="5" fill="{GOLD[3]}"/>'
		for x, y in nails)
	grip = "-62,150 -58,112 0,98 58,112 62,150"
	body += (stroke(line(grip, side), "#1c0a30", 22)
		+ stroke(line(grip, side), LEATHER[1], 14)
		+ "".join(brass(rect(x - 14, 140, x + 14, 172), side) for x in (-62, 62)))
	if opened:
		return s + raised_lid(floor, w, h, depth, rise) + body + glitter((150, 250, 32), (214, 150, 18), (700, 100, 22))
	return s + body + vaulted_lid(floor, w, h, depth, rise)


def drawn(parcel, opened):
	return lambda stage: placed(parcel(opened), -28, -78, 1.1)


THINGS = {f"parcel_{i}{'_open' * opened}": (drawn(parcel, opened), 880, 840)
	for i, parcel in enumerate((hatbox, suitcase, trunk), 1) for opened in (False, True)}
