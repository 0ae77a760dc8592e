"""The novel festival: new books arrive over the water, on boats folded from their own first drafts."""
import random
from mere import CYPRESSES, HORIZON, craters, cypress, glints, hills, sphere, water
from pen import brush, inside, line, mix, path, sample, shape, stroke
from stage import ground, placed
from things import stars
from view import flame, glow


def lantern(x, y, k, colour, turn=0):
	body = "-46,-50! 46,-50! 66,0 46,54! -46,54! -66,0"
	s = (glow(0, 4, 190, mix(colour, "#ffe08c", .4), .75)
		+ path(shape(body), colour)
		+ inside(body,
			glow(0, 20, 90, "#fff6c8", 1, mode="normal")
				+ "".join(path(brush(f"{d * .7:.0f},-52 {d},0 {d * .7:.0f},56", 1, 4, 1), mix(colour, "#5a1a34", .5),
						opacity=.7)
					for d in (-34, -12, 12, 34))))
	s += (path("M-34 -62H34V-48H-34z", "#e0ac5c")
		+ path("M-34 52H34V66H-34z", "#e0ac5c")
		+ stroke("M0 -62V-84M0 66V96", "#e0ac5c", 4)
		+ path("M-7 92H7L4 130H-4z", mix(colour, "#fff0c8", .3)))
	return placed(s, x, y, k, turn)


def garland(points, count, colours, seed=1):
	r = random.Random(seed)
	s = stroke(line(points), "#e0ac5c", 4, opacity=.8)
	for i, z in enumerate(sample(points, count + 2)[1:-1]):
		s += lantern(z.real, z.imag + 84 * .9, .9, colours[i % len(colours)], r.uniform(-6, 6))
	return s


def paper_boat(ink="#6c5a94", seed=1):
	"""The bow looks to the right. It stands on the water at the height 0."""
	r = random.Random(seed)
	side, fold = "-250,-120! 250,-120! 170,0! -170,0!", "-250,-120! 0,-40! 250,-120! 120,-150! 0,-210! -120,-150!"
	lines = "".join(
		stroke(f"M{-230 + r.uniform(0, 20):.0f} {y}" + "q8 -9 15 0t14 0" * r.randint(12, 15), ink, 3, opacity=.65)
		for y in range(-104, 0, 18))
	s = path("M-120 -128L0 -216L120 -128L0 -60z", "#d9c6dc") + path("M0 -216L120 -128L0 -60z", "#b89ac4")
	s += (path(shape(side), "#fff8ea")
		+ inside(side, lines)
		+ path("M-250 -120L-170 0H-60L-250 -120z", "#c3a6cc", opacity=.55)
		+ path("M250 -120L170 0H120L250 -120z", "#ffffff", opacity=.8))
	s += path("M-250 -120L0 -96L250 -120L0 -70z", "#e6d4e2")
	return s + stroke("M-250 -120L0 -72L250 -120", "#ffffff", 3)


def with_candle(k, seed):
	return (glow(0, -190, 300, "#ffc05c", .9)
		+ '<rect x="-13" y="-196" width="26" height="90" fill="#fff3dc"/>'
		+ flame(0, -192, 62)
		+ paper_boat(seed=seed))


def festival(stage):
	r = random.Random(7)
	s = ground((0, "#0e0f3a"), (.18, "#251d68"), (.32, "#4d348f"), (.42, "#a05aa0"), (1, "#190b33"))
	s += (stars(150, 700, 5)
		+ sphere(760, 560, 130, "#fff8ea", "#ffdccb", "#ffd8b8", .7)
		+ craters(760, 560, 130, "#f0c0b0"))
	# Sky lanterns, the farther the smaller.
	for _ in range(34):
		x, y = r.uniform(-200, 1280), r.uniform(150, 700)
		k = .1 + (700 - y) / 2600 + r.uniform(0, .05)
		s += (glow(x, y, 130 * k * 3, "#ffb45c", .6)
			+ placed(
				path(shape("-40,-50! 40,-50! 52,20 30,56! -30,56! -52,20"), "#ffbe6c")
					+ path("M-30 56H30L20 20H-20z", "#fff3c0"),
				round(x), round(y), round(k, 2), r.uniform(-8, 8)))
	s += (hills("#3d2c80", "#241a5c", "#c07aa8")
		+ "".join(cypress(*place, "#1b1450", "#a05aa0") for place in CYPRESSES))
	s += (water((0, "#b0689c"), (.06, "#6c3c8c"), (.3, "#32206c"), (.6, "#1c1048"), (.85, "#190b33"))
		+ glints(760, HORIZON + 8, 1200, "#ffdcc0", 3))
	# A fleet that keeps its distance.
	for i, (x, y, k) in enumerate(((420, 818, .07), (600, 822, .08), (910, 820, .07), (210, 834, .1), (760, 842, .11),
			(-60, 850, .12), (1040, 856, .13), (470, 866, .14), (40, 900, .17), (1190, 908, .18), (930, 930, .19),
			(300, 944, .2), (-170, 980, .23), (1120, 1010, .25), (110, 1040, .27), (880, 1060, .26))):
		s += (f'<ellipse cx="{x}" cy="{y + 60 * k:.0f}" rx="{190 * k:.0f}" ry="{120 * k:.0f}" fill="#ffb45c" '
				f'opacity=".4" filter="url(#soft8)"/>'
			+ placed(with_candle(k, i), x, y, k, r.uniform(-3, 3), flip=i % 3 == 0))
	colours = ("#e8638c", "#f0a03c", "#8a5ad0", "#ef7c4c", "#3f9c9c")
	s += (garland("-280,60 0,230 330,200 600,40", 5, colours, 2)
		+ garland("600,40 830,190 1100,200 1360,40", 5, colours[2:] + colours[:2], 4))
	return s


SCENES = dict(festival=festival)
THINGS = dict(paper_boat=(lambda stage: placed(paper_boat(), 270, 236, 1.02), 540, 250),
	paper_boat_lit=(lambda stage: placed(with_candle(1, 3), 270, 380, .98), 540, 400))
