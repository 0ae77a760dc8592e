"""A grand hotel's dining room, tonight, for an anniversary. Light: globes of glass, and a candle between two people."""
import random
from scenery import *
from pen import sample

V = View(1536, 1920, 780, 1060, 1250, eye=1.55, air="#f08c6c", clear=120, dim=.56,
	lamps=(((0, 4.6, 8.6), "#ffd0a0", 4.4, .75), ((.1, 1.3, 3.0), "#ffb870", 1.3, .5)))
LEFT, RIGHT, BACK, HIGH = -4.1, 4.2, 10.4, 6.4
W = Plane(V, (0, 0, BACK), (1, 0, 0))
RED, DEEP, CREAM, GILT = "#d8403c", "#4c0c24", "#fff0dc", "#e8b060"


def band():
	"""They know one song in each language."""
	c = "#5c1430"
	bass = (path(shape("-26,0! -34,-30 -20,-58 -26,-80 -14,-100! 14,-100! 26,-80 20,-58 34,-30 26,0!"), "#c8703c")
		+ path(shape("14,-100! 26,-80 20,-58 34,-30 26,0! 12,0 22,-30 8,-58 14,-82"), "#ffc080")
		+ stroke("M0 -10V-190M-7 -190H7", c, 5)
		+ stroke("M-3 -12V-180M3 -12V-180", "#ffe0b0", 1))
	man = lambda coat, hair: (path(shape("-20,0! -22,-80 -26,-130 -12,-150 12,-150 26,-130 22,-80 20,0!"), coat)
		+ path("M-5 -150L0 -120L5 -150z", CREAM)
		+ '<circle cy="-166" r="14" fill="#e8a078"/>'
		+ path("M-15 -166a15 15 0 0 1 30 0q-8 -8 -15 -7t-15 7z", hair))
	s = group(man("#7a1c3c", "#33101c"), transform="translate(-70 0)") + group(bass, transform="translate(-36 0)")
	s += (group(man("#7a1c3c", "#c87840"), transform="translate(96 0)")
		+ stroke("M98 -128L52 -138M60 -137q0 14 14 12l10 -4", GILT, 5)
		+ path("M56 -146q-18 8 -22 14v-14l0 -12q6 8 22 12z", GILT))
	return (s
		+ group(
			path("M-46 0V-92H48V0z", c)
				+ path("M-50 -92H52V-100H-50zM-40 -58H42V-48H-40z", "#8a2c44")
				+ path("M-38 -56H40V-50H-38z", CREAM)
				+ "".join(f'<path d="M{x} -56v4" stroke="{c}" stroke-width="3"/>' for x in range(-32, 40, 8)),
			transform="translate(22 0)"))


def door(a):
	"""One swings in, the other out. He leaves by this one, she comes back by that one."""
	s = W.fill(rect(a - .86, 0, a + .86, 2.86), GILT, .03) + W.fill(rect(a - .76, 0, a + .76, 2.76), DEEP, .035)
	for x0, x1 in ((a - .74, a - .015), (a + .015, a + .74)):
		m = (x0 + x1) / 2
		s += (W.fill(rect(x0, 0, x1, 2.74), "#b02c38", .04)
			+ W.fill(rect(x0 + .08, .12, x1 - .08, 1.0), "#8a1c34", .044)
			+ W.fill(disc(m, 1.94, .25), GILT, .045)
			+ W.fill(disc(m, 1.94, .19), "#ffe8b0", .05)
			+ W.fill(rect(x0 + .1, 1.1, x1 - .1, 1.3), GILT, .046))
	return s


def walls():
	s = f'<rect x="-60" y="-60" width="1660" height="2040" fill="{DEEP}"/>'
	s += V.wash([(LEFT, HIGH, 1), (RIGHT, HIGH, 1), (RIGHT, HIGH, BACK), (LEFT, HIGH, BACK)], "#e8b49c",
		(0, HIGH, BACK), (0, HIGH, 2))
	for z in (9.6, 7.4, 5.2, 3.0):
		for x in (-2.75, 0, 2.75):
			s += (V.face(
					[(x - 1.15, HIGH, z - 1.6), (x + 1.15, HIGH, z - 1.6), (x + 1.15, HIGH, z + .1),
						(x - 1.15, HIGH, z + .1)],
					"#fff0dc")
				+ V.face(
					[(x - 1.02, HIGH, z - 1.47), (x + 1.02, HIGH, z - 1.47), (x + 1.02, HIGH, z - .03),
						(x - 1.02, HIGH, z - .03)],
					"#d88474"))
	s += (W.wash(rect(LEFT, 0, RIGHT, HIGH), RED)
		+ "".join(W.fill(rect(a * .42, 1.1, a * .42 + .2, HIGH - .5), "#c8343a", .004) for a in range(-10, 10)))
	s += (W.fill(rect(LEFT, 0, RIGHT, 1.0), CREAM, .01)
		+ W.fill(rect(LEFT, .98, RIGHT, 1.1), GILT, .02)
		+ W.box(LEFT, HIGH - .46, RIGHT, HIGH, .24, CREAM, "#c87c6c", under="#a84c4c")
		+ W.fill(rect(LEFT, HIGH - .5, RIGHT, HIGH - .45), GILT, .25))
	# The stage, a shell of light.
	o = arch(-1.55, .5, 1.55, 4.5)
	shell = path(W.d(o, -.6), "#ffd898")
	for i in range(9):
		t0, t1 = math.pi * i / 9, math.pi * (i + .5) / 9
		p = lambda t, r: (r * math.cos(t), 1.4 + r * math.sin(t))
		shell += path(W.d([(0, 1.4), p(t0, 4), p(t1, 4)], -.6), "#ffb870")
	shell += path(W.d(rect(-2, .4, 2, .7), -.2), "#8a2c34")
	s += (W.fill(arch(-1.82, .3, 1.82, 4.76), GILT, .02)
		+ W.fill(arch(-1.72, .3, 1.72, 4.66), CREAM, .025)
		+ W.recess(o, .6, "#e89868", shell + stand(V, W.at(0, .6, -.4), band()), floor="#ffd8a0")
		+ W.box(-1.95, 0, 1.95, .5, .4, CREAM, "#c87c6c", top="#fff8ec")
		+ W.fill(rect(-1.95, .4, 1.95, .46), GILT, .41))
	s += door(-2.95) + door(2.95)
	for x, w in ((LEFT, Plane(V, (LEFT, 0, 0), (0, 0, 1))), (RIGHT, Plane(V, (RIGHT, 0, 0), (0, 0, 1)))):
		s += (w.wash(rect(1.5, 0, BACK, HIGH), RED) + w.wash(rect(1.5, 0, BACK, 1.0), CREAM, .01)
			+ w.wash(rect(1.5, .98, BACK, 1.1), GILT, .02))
		for a in (8.6, 6.0, 3.4):
			o = arch(a - .75, 1.35, a + .75, 4.9)
			s += (w.fill(arch(a - .9, 1.2, a + .9, 5.05), GILT, .03)
				+ w.fill(o, "#f8b08c", .035)
				+ clip(w.d(o, .036),
					w.fill([(a - .8, 1.4), (a - .2, 1.4), (a + .8, 4.4), (a + .8, 5), (a + .3, 5)], "#ffd8b8", .036)
						+ w.fill([(a + .2, 1.4), (a + .4, 1.4), (a + .8, 2.6), (a + .8, 3.2)], "#ffd8b8", .036)))
		s += (w.box(1.5, HIGH - .46, BACK, HIGH, .24, CREAM, "#c87c6c", under="#a84c4c")
			+ w.wash(rect(1.5, HIGH - .5, BACK, HIGH - .45), GILT, .25))
	ground = Plane(V, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s += ground.wash(rect(.7, LEFT, BACK, RIGHT), "#8a2434")
	for i in range(-5, 6):
		for j in range(1, 13):
			if (i + j) % 2:
				z, x = j * .84, i * .84
				s += (ground.fill([(z - .8, x), (z, x + .8), (z + .8, x), (z, x - .8)], "#a83440")
					+ ground.fill([(z - .2, x), (z, x + .2), (z + .2, x), (z, x - .2)], "#f0a878"))
	return s


def globes():
	s = ""
	for x, y, z, k in sorted(
			((0, 4.5, 8.8, .42), (-1.2, 5.0, 8.2, .34), (1.25, 4.9, 8.4, .34), (-2.3, 4.4, 7.0, .3),
				(2.3, 4.5, 6.8, .3), (-.6, 5.3, 6.6, .3), (.75, 5.4, 6.2, .26), (-1.5, 5.1, 5.2, .24),
				(1.6, 4.9, 5.0, .24)),
			key=lambda p: -p[2]):
		(a, b), q = V.spot((x, y, z)), V.size((x, y, z)) * k
		top = V.spot((x, HIGH, z))[1]
		s += (stroke(f"M{a:.0f} {top:.0f}V{b - q:.0f}", GILT, 4)
			+ glow(a, b, q * 4.2, "#ffc078", .55)
			+ f'<circle cx="{a:.0f}" cy="{b:.0f}" r="{q:.0f}" fill="#fff2d0"/>'
				f'<circle cx="{a:.0f}" cy="{b + q * .1:.0f}" r="{q * .72:.0f}" fill="#fffdf4"/>'
			+ path(
				f"M{a - q:.0f} {b:.0f}A{q:.0f} {q:.0f} 0 0 0 {a + q * .2:.0f} {b + q * .98:.0f}"
					f"A{q * 1.3:.0f} {q * 1.3:.0f} 0 0 1 {a - q:.0f} {b:.0f}z",
				"#f8b888", opacity=.75)
			+ path(f"M{a - q * .3:.0f} {b - q * .9:.0f}h{q * .6:.0f}v{-q * .22:.0f}h{-q * .6:.0f}z", GILT))
	return s


def frond(x, y, colour, light):
	"""A rib from the crown to x, y, and what hangs from it on both sides."""
	rib = sample(f"0,-122 {x * .5:.0f},{min(y, -122) - 34:.0f} {x:.0f},{y:.0f}", 17)
	s = ""
	for i, (p, q) in enumerate(zip(rib[2:], rib[3:])):
		along, l = (q - p) / abs(q - p), 34 * math.sin(math.pi * (i + 2.6) / 18) + 5
		for way, c in ((1, colour), (-1, mix(colour, light, .55))):
			tip = p + l * (along * .75 + along * 1j * way * .62) + complex(0, l * .32)
			s += path(brush([p, (p + tip) / 2 - complex(0, l * .07), tip], 2.6, 4.4, .4, count=3), c)
	return s + path(brush(rib, 2.6, 1.6, .6), light)


def palm():
	s = ""
	for x, y in ((-84, -96), (88, -92), (-98, -150), (100, -156), (-66, -196), (70, -200), (-26, -222), (34, -218),
			(-50, -70), (52, -66)):
		s += frond(x, y, mix("#14584c", "#3c9c70", (x + 100) / 200), "#a8dc98")
	return ('<ellipse cx="-8" rx="46" ry="7" fill="#3c0c20" opacity=".45"/>'
		+ path(brush("-2,-50 -6,-90 0,-126", 15, 11, 9), "#8a5a3c")
		+ s
		+ path("M-30 -54H30L22 0H-22z", CREAM)
		+ path("M10 -54H30L22 0H8z", "#ffffff")
		+ path("M-30 -54h14L-12 0h-10z", "#e8a890")
		+ path("M-34 -62H34V-50H-34z", GILT))


def cake():
	"""Five tiers. The couple on top stand back to back; the third little figure does both voices."""
	s = ('<ellipse rx="74" ry="9" fill="#3c0c20" opacity=".45"/>'
		+ path("M-62 -78H62L56 0H-56z", "#fff8ee")
		+ path("M-62 -78L-56 0H-40L-44 -78z", "#f0b8a4")
		+ "".join(path(f"M{x} -78q6 40 -2 78h8q6 -40 -2 -78z", "#f4cdb8") for x in (-24, 0, 26))
		+ path("M-66 -84H66V-76H-66z", GILT))
	y = -84
	for r, h in ((54, 34), (43, 31), (33, 28), (24, 25), (15, 20)):
		s += (path(f"M{-r} {y}V{y - h}H{r}V{y}Q0 {y + 8} {-r} {y}z", "#fff4e4")
			+ path(f"M{-r} {y}V{y - h}h{r * .36:.0f}V{y + 3}z", "#f0b4a0")
			+ path(f"M{r * .66:.0f} {y + 2}V{y - h}H{r}V{y}z", "#ffffff"))
		s += "".join(f'<circle cx="{-r + 2 * r * (k + .5) / n:.1f}" cy="{y - h + 2}" r="{r / n * .92:.1f}" '
				f'fill="{("#ffffff", "#ffe0d0")[k % 2]}"/>'
			for n in (round(r / 4.4),) for k in range(n))
		s += "".join(f'<circle cx="{x * r:.1f}" cy="{y - h * .4:.1f}" r="3.4" fill="#e0404c"/>'
			for x in (-.6, -.2, .2, .6))
		y -= h
	sugar = lambda x, coat, hair, skirt: (path(
			f"M{x - 4.5} {y}L{x - 2.6} {y - 14}H{x + 2.6}L{x + (7 if skirt else 4.5)} {y}z", coat)
		+ f'<circle cx="{x}" cy="{y - 17}" r="3.5" fill="#e8a078"/>'
		+ path(f"M{x - 3.7} {y - 17}a3.7 3.7 0 0 1 7.4 0q-3.7 -2 -7.4 0z", hair))
	return (s + sugar(-9, "#4c1c34", "#33101c", 0) + sugar(0, "#2c8c6c", "#5c2c4c", 0)
		+ sugar(9, "#ffffff", "#33101c", 1))


def table():
	"""For three: two plates, and between them a notebook."""
	t, h = Plane(V, (0, 0, 1.7), (1, 0, 0)), .8
	s = V.wash([(-3, h, 1.7), (3, h, 1.7), (3, h, 3.1), (-3, h, 3.1)], "#fff4e4", (0, h, 3.1), (0, h, 1.7))
	s += (t.wash(rect(-3, -1, 3, h), "#f8dcc8", .0)
		+ "".join(t.fill([(a, h), (a + .09, h), (a + .16, -1), (a - .05, -1)], "#e0a898", .003, opacity=.75)
			for a in [-2.2 + i * .37 for i in range(13)])
		+ t.fill(rect(-3, h - .025, 3, h), "#ffffff", .005))
	# Roses along the edge, one for each month.
	r = random.Random(2)
	for i in range(7):
		(x0, y0), (x1, _) = V.spot(t.at(-1.02 + i * .34, h - .03, .01)), V.spot(t.at(-.68 + i * .34, h - .03, .01))
		hang = sample(f"{x0:.0f},{y0:.0f} {(x0 + x1) / 2:.0f},{y0 + 66:.0f} {x1:.0f},{y0:.0f}", 15)
		s += "".join(f'<path d="M0 0Q9 -11 28 0Q9 11 0 0z" transform="translate({p.real:.0f} {p.imag:.0f}) '
				f'rotate({r.uniform(10, 170):.0f})" fill="{r.choice(("#3c8c6c", "#2c6c5c", "#6cb084"))}"/>'
			for p in hang for _ in range(2))
		s += "".join(f'<circle cx="{x0}" cy="{y0 + 4}" r="{k}" fill="{c}"/>'
			for k, c in ((25, "#c8303c"), (17, "#e8505c"), (9, "#ff9088")))
	put = lambda x, z, drawing, k=1.: stand(V, (x, h, z), f'<g transform="scale({k * 1.3:.2f})">{drawing}</g>')
	plate = ('<ellipse cy="1" rx="15" ry="4.4" fill="#d89888"/><ellipse rx="15" ry="4.4" fill="#ffffff"/>'
		'<ellipse rx="10" ry="2.8" fill="#f8dcd0"/><ellipse cy="-.3" rx="9" ry="2.4" fill="#ffffff"/>')
	for x in (-.46, .52):
		s += put(x, 2.1, plate + stroke("M-19 1.6L-17 -2.6M19 1.6L17 -2.6", "#c8a0a8", 1))
	# Coffee with salt in it, and the salt.
	cup = ('<ellipse cy="0" rx="8" ry="2.2" fill="#f0c0b0"/>'
		+ path("M-5 -8H5Q5 -1 2 0H-2Q-5 -1 -5 -8z", "#ffffff")
		+ path("M2 -8H5Q5 -1 2 0H0Q2 -3 2 -8z", "#ffe0d0")
		+ '<ellipse cy="-8" rx="5" ry="1.4" fill="#5c2c24"/>'
		+ stroke("M5 -6.6q4 0 2.4 3t-4 1.4", "#ffffff", 1.1))
	salt = (path("M-3.6 0L-2.6 -9H2.6L3.6 0z", "#d8ecf4")
		+ path("M-3 -3L-2.6 -7H2.6L3 -3z", "#ffffff")
		+ path("M-3 -9Q0 -14 3 -9z", "#c8a0a8")
		+ path("M1 -9Q1 -12 3 -9L3.6 0H1.6z", "#ffffff", opacity=.8))
	s += put(-.2, 2.62, cup, 1.1) + put(-.34, 2.7, salt, 1.2)
	note = (path("M-9 2L-7 -4H7L9 2z", "#2c8c6c")
		+ path("M-7.6 1.2L-6 -3.6H6.4L8 1.2z", "#fffaf0")
		+ stroke("M-5 -2.4H5M-5.6 -1H3M-6 .3H5", "#a87890", .5)
		+ stroke("M9 1L15 -4", "#e8a03c", 1.2))
	s += put(.04, 2.06, note, 1.15)
	c = path("M-2 0V-24H2V0z", "#fff8ec") + path("M.6 -24H2V0H.6z", "#ffffff") + path("M-6 1Q0 3 6 1L3 -3H-3z", GILT)
	s += put(.26, 2.8, c + flame(0, -24, 8))
	(x, y), k = V.spot((.26, h, 2.8)), V.size((.26, h, 2.8)) / 100
	return s + glow(x, y - 28 * k, 300, "#ffb860", .7)


def picture():
	s = walls()
	s += stand(V, (-2.72, 0, 6.9), palm()) + stand(V, (3.5, 0, 8.6), palm()) + stand(V, (1.78, 0, 6.0), cake())
	s += globes() + table()
	return (s
		+ veil(1536, 0, 420, (0, "#4c0820", .5), (1, "#4c0820", 0))
		+ veil(1536, 1400, 1920, (0, "#4c0c24", 0), (1, "#4c0c24", .66)))


PICTURES = {("dining_room",): picture}
