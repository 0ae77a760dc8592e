"""A besieged city, winter 1870: the hill where a balloon is painted like the moon, and the view from its basket."""
import random
from scenery import *
from pen import sample

MOON = (1175, 330)
V = View(1536, 1920, 770, 1060, 1250, eye=1.55, air="#4a6cc0", clear=60, dim=.74,
	lamps=(((-.2, 4.6, 7.6), "#cfe0ff", 4.2, .6), ((1.62, 1.5, 5.2), "#ffb060", 1.1, .8)))
DEEP, SNOW = "#0a1238", "#d8e6ff"


def moon(x, y, r, seed=5):
	rnd, s = random.Random(seed), f'<circle cx="{x}" cy="{y}" r="{r}" fill="#fff6dc"/>'
	for _ in range(13):
		t, q, k = rnd.uniform(0, 6.3), r * math.sqrt(rnd.random()) * .84, r * rnd.uniform(.05, .19)
		s += (f'<ellipse cx="{x + q * math.cos(t):.0f}" cy="{y + q * math.sin(t):.0f}" rx="{k:.0f}" ry="{k * .86:.0f}" '
			f'fill="#e6d4c0" opacity=".75"/>')
	return s


def sky(low=1070):
	s = veil(1536, 0, low, (0, "#070c2c", 1), (.3, "#12205c", 1), (.62, "#2c4ca0", 1), (.86, "#6c94dc", 1),
		(1, "#b4cef4", 1))
	r = random.Random(8)
	s += group(
		"".join(f'<circle cx="{r.uniform(0, 1536):.0f}" cy="{1000 * r.random() ** 1.4:.0f}" '
				f'r="{.8 + 2.4 * r.random() ** 4:.1f}" opacity="{r.uniform(.3, 1):.2f}"/>'
			for _ in range(300)),
		fill="#f4f6ff")
	return s


def fires(y, n, seed, far=16):
	"""Ten thousand soldiers, and what they cook on."""
	r, s = random.Random(seed), ""
	for _ in range(n):
		x, z = r.uniform(-20, 1556), y + r.uniform(-far, far)
		s += (f'<circle cx="{x:.0f}" cy="{z:.0f}" r="7" fill="#ff9a50" opacity=".35"/>'
			f'<circle cx="{x:.0f}" cy="{z:.0f}" r="2.6" fill="#ffd890"/>')
	return s


def silk(x, y, r):
	"""Only seams and ropes give it away, and a patch of somebody's curtain."""
	s = glow(x, y, r * 1.9, "#a9c8ff", .6) + moon(x, y, r, 9)
	for k in (-.86, -.55, -.18, .2, .56, .87):
		s += stroke(
			f"M{x} {y - r}C{x + k * r * 1.3:.0f} {y - r * .62:.0f} {x + k * r * 1.3:.0f} {y + r * .6:.0f} "
				f"{x + k * r * .3:.0f} {y + r * 1.02:.0f}",
			"#b9a08c", 3, opacity=.75)
	s += (path(f"M{x - r} {y}A{r} {r} 0 0 0 {x + r} {y}A{r} {r * .74:.0f} 0 0 1 {x - r} {y}z", "#5c6cb8", opacity=.45)
		+ path(
			f"M{x - r * .72:.0f} {y - r * .69:.0f}A{r} {r} 0 0 0 {x - r * .72:.0f} {y + r * .69:.0f}"
				f"A{r * 1.2:.0f} {r * 1.2:.0f} 0 0 1 {x - r * .72:.0f} {y - r * .69:.0f}z",
			"#ffffff", opacity=.6))
	p = (x + r * .34, y + r * .3)
	return (s
		+ f'<g transform="translate({p[0]:.0f} {p[1]:.0f}) rotate(12)">'
		+ path("M-32 -27H32V27H-32z", "#e8788c")
		+ "".join(f'<circle cx="{a}" cy="{b}" r="5" fill="#ffe0d0"/>' for a in (-19, 0, 19) for b in (-14, 12))
		+ stroke("M-32 -27H32V27H-32z", "#fff4e0", 3, stroke_dasharray="7 7")
		+ "</g>")


def woven(x, y, wide, high, rows=8, n=15):
	"""Willow over and under its stakes."""
	o, s = f"M{x - wide} {y}H{x + wide}L{x + wide * .88:.0f} {y + high}H{x - wide * .88:.0f}z", ""
	step = wide * 2 / n
	for row in range(rows):
		for k in range(-1, n + 1):
			a, b = x - wide + (k + .5 * (row % 2)) * step, y + row * high / rows
			s += path(
				brush(
					f"{a - step * .08:.0f},{b + high / rows * .6:.0f} {a + step / 2:.0f},{b + high / rows * .3:.0f} "
						f"{a + step * 1.08:.0f},{b + high / rows * .6:.0f}",
					high / rows * .5, high / rows * .92, high / rows * .5, count=7),
				mix("#c89464", "#4c3450", min(1, abs(k - n * .66) / n + row * .05)))
	return path(o, "#33203c") + clip(o, s)


def city():
	"""Roofs under snow, down to the river."""
	s, r = "", random.Random(3)
	for y, k, wall, cap, lit in ((1020, .5, "#6c8cd0", "#cfe0fa", 0), (1062, .72, "#5070bc", "#d8e6fc", 1),
			(1120, 1.05, "#3450a0", "#dfeafd", 1)):
		x = -50
		while x < 1580:
			w, h = 74 * k * r.uniform(.8, 1.4), 62 * k * r.uniform(.7, 1.5)
			s += (path(f"M{x:.0f} {y + 90}V{y - h:.0f}h{w:.0f}V{y + 90}z", mix(wall, DEEP, r.uniform(0, .2)))
				+ path(
					f"M{x - 4:.0f} {y - h + 3:.0f}l{w / 2 + 4:.0f} {-w * .5:.0f}l{w / 2 + 4:.0f} {w * .5:.0f}"
						f"v{-7 * k:.0f}l{-w / 2 - 4:.0f} {-w * .5 - 4 * k:.0f}l{-w / 2 - 4:.0f} {w * .5 + 4 * k:.0f}z",
					cap)
				+ path(f"M{x:.0f} {y - h:.0f}l{w / 2:.0f} {-w * .5:.0f}l{w / 2:.0f} {w * .5:.0f}z",
					mix(wall, "#dfeafd", .55)))
			if lit and r.random() < .3:
				s += (f'<rect x="{x + w * .4:.0f}" y="{y - h * .6:.0f}" width="{w * .18:.0f}" height="{w * .24:.0f}" '
					f'fill="#ffc878"/>')
			x += w * r.uniform(.86, 1.05)
	return s


def snow(n, seed):
	r, s = random.Random(seed), ""
	for _ in range(n):
		x, y, k = r.uniform(0, 1536), r.uniform(0, 1920), 1.6 + 6 * r.random() ** 4
		s += f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{k:.1f}" fill="#fff" opacity="{r.uniform(.35, .9):.2f}"/>'
	return s


def painter():
	"""The moon was finished this afternoon."""
	ladder = ("".join(stroke(f"M{a} 0L{a + 22} -235", c, 6) for a, c in ((-20, "#8a6448"), (18, "#c89468")))
		+ "".join(stroke(f"M{-20 + t * 22:.0f} {-t * 235:.0f}h38", "#a87c58", 4.6)
			for t in [.08 + i * .115 for i in range(8)]))
	bucket = (path("M-15 -28H15L12 0H-12z", "#6c7cb8")
		+ path("M6 -28H15L12 0H6z", "#c8d8f8")
		+ '<ellipse cy="-28" rx="15" ry="4" fill="#fff6dc"/>'
		+ path("M-14 -27q2 14 5 14t4 -12z", "#fff6dc")
		+ stroke("M-15 -28Q0 -52 15 -28", "#a8b8e8", 2)
		+ stroke("M3 -30L22 -58", "#c89468", 3.4)
		+ path("M1 -34l7 4l-5 7l-7 -4z", "#fff6dc"))
	return ladder + group(bucket, transform="translate(58 0) scale(1.15)")


def post():
	"""A whole city has written to everybody outside."""
	s = '<ellipse rx="96" ry="9" fill="#3c54a0" opacity=".5"/>'
	for x, k, turn in ((-42, 1.0, -4), (44, .92, 7), (2, 1.06, 0)):
		sack = "-34,0! -42,-22 -34,-54 -18,-66! 18,-66! 34,-54 42,-22 34,0!"
		letters = "".join(f'<path d="M-11 -8H11V7H-11z" transform="translate({a} {-70 - b}) rotate({t})" fill="{c}" '
				f'stroke="#a8b4d8" stroke-width=".8"/>'
			for a, b, t, c in ((-12, 4, -22, "#fffaf0"), (10, 6, 16, "#ffe8e0"), (0, 12, -4, "#ffffff")))
		s += (f'<g transform="translate({x} 0) rotate({turn}) scale({k})">'
			+ letters
			+ path(shape(sack), "#b8a48c")
			+ crescent(sack, 9, 0, "#7c7090")
			+ crescent(sack, -6, 0, "#f4e8d4")
			+ path("M-19 -69H19V-61H-19z", "#8a5c54")
			+ '<circle cy="-30" r="11" fill="none" stroke="#5c4c74" stroke-width="3"/>'
			+ path("M-2 -38L6 -30L-2 -22z", "#5c4c74")
			+ "</g>")
	return s


def ham():
	"""The last one in the city, on its own crate."""
	s = ('<ellipse rx="50" ry="7" fill="#3c54a0" opacity=".5"/>'
		+ path("M-40 0V-40H40V0z", "#8a6448")
		+ "".join(path(f"M-40 {y}H40v9H-40z", "#b88a64") for y in (-40, -27, -14))
		+ path("M30 -40H40V0H30z", "#d8b48c"))
	o = "-30,-44! -38,-62 -22,-82 4,-82 22,-70 34,-66 36,-58 22,-52 8,-44!"
	return (s
		+ path(shape(o), "#d8746c")
		+ crescent(o, 6, -5, "#8a3c4c")
		+ crescent(o, -4, 5, "#ffc4b0")
		+ stroke("M30 -62L46 -66", "#fff4e8", 6)
		+ '<circle cx="47" cy="-69" r="4" fill="#fff4e8"/><circle cx="49" cy="-63" r="4" fill="#fff4e8"/>'
		+ stroke("M-24 -78L-6 -46M-6 -83L10 -47M-34 -64L14 -66", "#fff0dc", 1.4))


def stove():
	"""A brazier, and on it a pan with the last of the zebra."""
	s = (stroke("M-16 0L-11 -40M16 0L11 -40M0 2V-34", "#1c2048", 4)
		+ path("M-22 -62H22L17 -36H-17z", "#2c2c5c")
		+ "".join(path(f"M{x} -58h6l-1 16h-4z", "#ffb060") for x in (-16, -7, 2, 11)))
	return (glow(0, -64, 90, "#ff9a50", .85)
		+ s
		+ "".join(flame(x, -60, h) for x, h in ((-12, 20), (-3, 30), (7, 24), (14, 16)))
		+ path("M-19 -84H19Q19 -74 10 -74H-10Q-19 -74 -19 -84z", "#16183c")
		+ stroke("M19 -82L44 -88", "#16183c", 4))


def hill():
	s = sky() + glow(*MOON, 520, "#a9c8ff", .7) + moon(*MOON, 92) + fires(1000, 60, 2, 8) + city()
	s += veil(1536, 1090, 1180, (0, "#8cb0ec", 0), (1, "#a8c4f4", .8))
	s += V.wash([(-16, 0, .7), (16, 0, .7), (16, 0, 17), (-16, 0, 17)], SNOW, (0, 0, 17), (0, 0, 1.2))
	r = random.Random(4)
	for _ in range(34):
		z = r.uniform(2, 11)
		(x, y), k = V.spot((r.uniform(-.7, .7) * z, 0, z)), V.size((0, 0, z))
		s += (f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{k * r.uniform(.3, .9):.0f}" ry="{k * .05:.0f}" '
			f'fill="{r.choice(("#ffffff", "#8ca8e0", "#a8c0f0"))}" opacity=".5"/>')
	# A wall at the edge of the hill, with a cap of snow.
	w = Plane(V, (0, 0, 12.5), (1, 0, 0))
	s += (w.box(-12, 0, 12, .82, .2, "#4c64b0", "#2c3c80", top="#ffffff", back=-.3)
		+ "".join(w.fill(rect(a * .8, .06, a * .8 + .03, .8), "#2c3c80", .205) for a in range(-14, 15))
		+ w.fill(
			[(-12, .74)] + [(a * .4, .7 + .07 * (a % 3)) for a in range(-30, 31)] + [(12, .74), (12, .98), (-12, .98)],
			"#f4f8ff", .22))
	# The balloon, on one rope.
	p = (-.72, 0, 6.9)
	(x, y), k = V.spot(p), V.size(p)
	top = y - 4.35 * k
	R = 1.72 * k
	s += (f'<ellipse cx="{x + 20:.0f}" cy="{y + 4:.0f}" rx="{1.5 * k:.0f}" ry="{.2 * k:.0f}" fill="#3c54a0" '
			f'opacity=".5"/>'
		+ silk(round(x), round(top), round(R)))
	for t in (-1, -.64, -.2, .2, .64, 1):
		a, b = x + t * R * .9, top + R * math.sqrt(1 - (t * .9) ** 2)
		s += (stroke(f"M{a:.0f} {b:.0f}L{x + t * .62 * k:.0f} {y - 1.0 * k:.0f}", "#2c2450", 6)
			+ stroke(f"M{a + 2:.0f} {b:.0f}L{x + t * .62 * k + 2:.0f} {y - 1.0 * k:.0f}", "#e8d4b8", 2))
	s += woven(round(x), round(y - 1.0 * k), round(.66 * k), round(.96 * k))
	s += (stroke(f"M{x - .7 * k:.0f} {y - 1.0 * k:.0f}H{x + .7 * k:.0f}", "#f0c08a", 17)
		+ stroke(f"M{x - .7 * k:.0f} {y - .98 * k:.0f}H{x + .7 * k:.0f}", "#8a5448", 6))
	for t in (-.5, .05, .52):
		s += (path(f"M{x + t * k - 17:.0f} {y - .92 * k:.0f}q17 -8 34 0q10 40 -4 66q-13 8 -26 0q-14 -26 -4 -66z",
				"#8c9cd0")
			+ path(f"M{x + t * k + 6:.0f} {y - .94 * k:.0f}q6 0 11 4q10 40 -4 66q-6 4 -10 4q10 -34 3 -74z", "#dfeafd"))
	a, b = V.spot((.42, 0, 6.0))
	s += (stroke(f"M{x + .6 * k:.0f} {y - .4 * k:.0f}Q{a - 26:.0f} {b - 76:.0f} {a:.0f} {b - 10:.0f}", "#e8d4b8", 8)
		+ path(f"M{a - 13:.0f} {b + 8:.0f}v-46h26v46z", "#5c4468")
		+ path(f"M{a + 4:.0f} {b + 8:.0f}v-46h9v46z", "#c8a4a8")
		+ stroke(f"M{a - 15:.0f} {b - 16:.0f}h30M{a - 15:.0f} {b - 8:.0f}h30", "#e8d4b8", 6))
	s += stand(V, (1.2, 0, 6.6), painter()) + stand(V, (2.05, 0, 6.0), stove())
	for i in range(11):
		q = (.5 - i * .19 + (.09 if i % 2 else -.09), 0, 5.6 - i * .34)
		(x, y), k = V.spot(q), V.size(q) / 100
		s += f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{6 * k:.0f}" ry="{3.4 * k:.0f}" fill="#7c98d8" opacity=".8"/>'
	s += stand(V, (-.86, 0, 3.5), post()) + stand(V, (1.0, 0, 3.3), ham())
	return (s
		+ snow(150, 3)
		+ veil(1536, 0, 340, (0, "#050824", .5), (1, "#050824", 0))
		+ veil(1536, 1360, 1920, (0, "#0c1648", 0), (1, "#0c1648", .74)))


# From above, the horizon is lower than one's feet.

def roofs():
	"""The city from eleven metres, then from a thousand: blocks, a frozen river, bridges; around, a ring of fires."""
	s, r = "", random.Random(11)
	U = View(1536, 1920, 770, 850, 1000, eye=60, air="#7c9ce0", clear=520, dim=.85)
	s += U.wash([(-900, 0, 40), (900, 0, 40), (900, 0, 1500), (-900, 0, 1500)], "#4460b0", (0, 0, 1500), (0, 0, 40))
	river = [(p.real, 0, p.imag)
		for p in sample("-520,460 -300,400 -60,330 60,250 84,180 40,120 -14,84 -34,62 -20,36", 40)]
	left, right = [(x - 9 - z * .035, 0, z) for x, _, z in river], [(x + 9 + z * .035, 0, z) for x, _, z in river]
	water = lambda x, z: any(abs(x - (a[0] + (b[0] - a[0]) * (z - a[2]) / (b[2] - a[2]))) < 17 + z * .06
		for a, b in zip(river, river[1:]) if b[2] <= z <= a[2])
	s += (path(U.outline(left + right[::-1]), "#a8c8f8")
		+ path(U.outline([(x + 4, 0, z) for x, _, z in left] + [(x - 7, 0, z) for x, _, z in right][::-1]), "#d8e8ff"))
	houses, z = [], 620.
	while z > 48:
		x = -z * .95
		while x < z * .95:
			w, d, h = r.uniform(9, 17), 10, r.uniform(6, 13)
			if not water(x + w / 2, z) and r.random() < .9:
				houses.append((x, z, w, d, h))
			x += w + r.choice((0, 0, 1.2, 5))
		z -= 13 + z * .02
	for x, z, w, d, h in houses:
		wall, lit = r.choice(("#3450a0", "#2c4694", "#3c5aac")), r.random() < .3
		m, top = x + w / 2, h + w * .42
		s += (U.face([(m, top, z), (x + w + .5, h - .4, z), (x + w + .5, h - .4, z + d), (m, top, z + d)], "#f4f8ff")
			+ U.face([(m, top, z), (x - .5, h - .4, z), (x - .5, h - .4, z + d), (m, top, z + d)], "#a8c0f0"))
		s += U.face([(x, 0, z), (x + w, 0, z), (x + w, h, z), (m, top - .5, z), (x, h, z)], wall)
		if lit and z < 400:
			s += U.face(
				[(x + w * .4, h * .4, z - .1), (x + w * .4 + 1.6, h * .4, z - .1),
					(x + w * .4 + 1.6, h * .4 + 2.4, z - .1), (x + w * .4, h * .4 + 2.4, z - .1)],
				"#ffd08a")
	return s


def pigeon():
	"""It comes from outside."""
	body = "-34,-8! -20,-22 2,-32 18,-50 30,-54 40,-46 38,-34 30,-14 12,-2 -8,-1"
	s = (path("M-30 -12L-66 2L-62 8L-24 -2z", "#8a9cd0")
		+ path(shape(body), "#c8d4f4")
		+ crescent(body, 5, -7, "#7c8cc4")
		+ path(shape("-26,-12! -8,-26 14,-24 12,-10 -6,-2! -40,2!"), "#94a4d8")
		+ stroke("M-28 -6L2 -10M-22 0L0 -5", "#5c6cb0", 2.4)
		+ path("M24 -34q10 6 15 -2l-2 10q-8 4 -13 0z", "#7cb8a8")
		+ path("M40 -45l9 4l-10 3z", "#e8a45c")
		+ '<circle cx="33" cy="-45" r="2.4" fill="#16183c"/>')
	return (s + stroke("M4 -2V10M12 -3V10", "#e8746c", 3) + path("M0 1h9v7h-9z", "#fff6dc")
		+ stroke("M0 4.5h9", "#e0506c", 1.6))


def basket():
	s = (sky(860) + glow(1150, 470, 520, "#a9c8ff", .75) + moon(1150, 470, 88) + fires(862, 90, 3, 9) + roofs()
		+ fires(905, 70, 7, 14))
	s += veil(1536, 840, 1000, (0, "#a8c4f4", .75), (1, "#a8c4f4", 0))
	# Above: the painted belly of the moon, and the ropes that hold it.
	r, x, y = 1250, 740, -1010
	s += f'<circle cx="{x}" cy="{y}" r="{r}" fill="#fff2d4"/>'
	rnd = random.Random(6)
	belly = "".join(f'<ellipse cx="{rnd.uniform(120, 1400):.0f}" cy="{rnd.uniform(-40, 190):.0f}" rx="{k:.0f}" '
			f'ry="{k * .4:.0f}" fill="#e2cdb8"/>'
		for k in [rnd.uniform(20, 100) for _ in range(17)])
	belly += ("".join(stroke(f"M{x + k * 1500:.0f} -100Q{x + k * 900:.0f} 120 {x + k * 150:.0f} 262", "#b9a08c", 4)
			for k in (-.9, -.6, -.32, -.08, .18, .44, .72, .96))
		+ path(f"M{x - r} {y}A{r} {r} 0 0 0 {x + r} {y}A{r} {r * .9:.0f} 0 0 1 {x - r} {y}z", "#5c6cb8", opacity=.5))
	s += clip(f"M{x - r} {y}a{r} {r} 0 1 0 {2 * r} 0a{r} {r} 0 1 0 {-2 * r} 0z", belly)
	for a, b in ((250, 300), (480, 372), (1010, 1108), (1240, 1180)):
		top = y + math.sqrt(max(0, r * r - (a - x) ** 2))
		s += (stroke(f"M{a} {top:.0f}L{b} 1430", "#241c48", 15)
			+ stroke(f"M{a + 4} {top:.0f}L{b + 4} 1430", "#e8d4b8", 5))
	return s


def aloft():
	s = basket()
	# The rim, as one leans on it; sandbags, a ham hook without a ham.
	s += woven(770, 1420, 900, 620, 9, 15)
	s += path("M-60 1392H1600V1450H-60z", "#6c3c3c")
	for k in range(34):
		a = -60 + k * 50
		s += path(brush(f"{a},{1452} {a + 22},{1420} {a + 46},{1384}", 20, 46, 20, count=6),
			mix("#f4c890", "#7a4c50", min(1, abs(k - 20) / 22)))
	for x, t in ((330, -3), (1200, 4)):
		o = "-56,0! -30,-14 30,-14 56,0! 74,90 60,176 0,190 -60,176 -74,90"
		s += (f'<g transform="translate({x} 1470) rotate({t})">' + path(shape(o), "#8494cc")
			+ crescent(o, 22, 0, "#4c5c9c") + crescent(o, -14, 0, "#dfeafd") + stroke("M-52 8Q0 26 52 8", "#e8d4b8", 8)
			+ stroke("M0 14V-70", "#e8d4b8", 8) + "</g>")
	s += group(pigeon(), transform="translate(420 1372) scale(2.1)")
	return (s
		+ snow(130, 9)
		+ veil(1536, 0, 300, (0, "#050824", .45), (1, "#050824", 0))
		+ veil(1536, 1420, 1920, (0, "#0c1648", 0), (1, "#0c1648", .72)))


PICTURES = {("moon_hill",): hill, ("basket",): aloft}
