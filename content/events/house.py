"""The house at the mere: seven evenings, six windows and a door. Its cat has already chosen."""
import math
import random
from parcels import lit
from pen import brush, crescent, inside, path, sample, shape, stroke
from rewards import GOLD, box_d
from stage import placed
from view import clip, down, glow, name

# Where views put what stands in the windows, from the upper left corner of the house: three in a row, and the door.
WINDOWS = [(134 + 262 * k, 410 + 290 * row) for row in (0, 1) for k in (0, 1, 2)]
PANE, DOOR = (208, 236), (352, 1068, 296, 396)

SLATE = ("#20164e", "#3d2f86", "#6a5cc0", "#a99cf0")
STONE = ("#6b4792", "#a680bc", "#d9bfdc", "#fff2f4")
LEAVES, HEDGE = ("#1d4a4c", "#2f7260", "#5aa37a", "#9fd4a0"), ("#16204e", "#23406a", "#315a78", "#5d8ca0")


def ledge(x, y, w, h, deep=12):
	"""Stone that stands out: the moon lies on its upper edge, and its shadow on the wall below."""
	return (path(box_d(x + 2, y + h, w - 8, deep), "#2a1256", opacity=.42)
		+ lit(box_d(x, y, w, h), (x, 0), (x + w, 0), STONE[1], STONE[2], STONE[2])
		+ path(box_d(x, y, w, max(3, h * .2)), STONE[3])
		+ path(box_d(x, y + h - max(2, h * .2), w, max(2, h * .2)), STONE[0], opacity=.6))


def foliage(spots, seed=1, size=1., colours=LEAVES):
	"""Leaves round many places, dark ones below and light ones towards the moon; one path for each colour."""
	r, tones = random.Random(seed), ["", "", "", ""]
	for x, y, reach in spots:
		for i in range(11):
			u, v, k, a = r.gauss(0, .5) * reach, r.gauss(0, .5) * reach, size * r.uniform(8, 14), r.uniform(0, math.tau)
			tone = min(3, max(0, round(1.2 + (u - v) / reach * 1.1 + r.uniform(-.6, .6))))
			c, s = math.cos(a) * k, math.sin(a) * k
			x0, y0 = x + u, y + v
			tones[tone] += (f"M{x0 - c:.0f} {y0 - s:.0f}Q{x0 - s * .7:.0f} {y0 + c * .7:.0f} {x0 + c:.0f} {y0 + s:.0f}"
				f"Q{x0 + s * .7:.0f} {y0 - c * .7:.0f} {x0 - c:.0f} {y0 - s:.0f}z")
	return "".join(path(d, c) for d, c in zip(tones, colours) if d)


def blossoms(spots):
	"""Roses: (x, y, radius). None grows into another."""
	spots = [a for i, a in enumerate(spots) if all(math.dist(a[:2], b[:2]) > .8 * (a[2] + b[2]) for b in spots[:i])]
	disc = lambda x, y, k: (f"M{x - k:.1f} {y:.1f}a{k:.1f} {k:.1f} 0 1 0 {2 * k:.1f} 0"
		f"a{k:.1f} {k:.1f} 0 1 0 {-2 * k:.1f} 0z")
	return "".join(path("".join(disc(x + out * k, y - out * k, k * part) for x, y, k in spots), c)
		for c, part, out in (("#8c1f56", 1, 0), ("#d8487c", .84, .1), ("#ff9dbb", .56, .2), ("#ffe0ea", .24, .26)))


def flowerbox(x, y, w, seed):
	"""Its flowers hang over its edge."""
	r = random.Random(seed)
	s = (lit(box_d(x, y, w, 22), (x, 0), (x + w, 0), "#5a2c54", "#8c4c6c", "#b06c80")
		+ path(box_d(x, y, w, 4), "#e0a0a8"))
	s += foliage([(x + w * (i + .5) / 9, y + r.uniform(0, 9), 15) for i in range(9)], seed, .7)
	return (s
		+ blossoms([(x + w * (i + r.uniform(.2, .8)) / 13, y + r.uniform(-5, 16), r.uniform(5, 11))
			for i in range(12)]))


def writer():
	"""Somebody is still writing, up there; the lamp burns low."""
	s = path("M-84 56H84V76H-84z", "#5c2450") + path("M-84 56H84V60H-84z", "#ffca7c")
	s += (path(box_d(42, 44, 36, 12), "#8a3460") + path(box_d(46, 33, 30, 11), "#3f3a86")
		+ path(box_d(42, 24, 32, 9), "#2f7f78"))
	her = ("-30,4! -42,-8 -46,-28 -34,-46 -14,-48 0,-38 3,-27! 9,-17! 4,-14! 5,-9 3,-3 -6,2 -13,2! -11,12 6,20 14,34 "
		"16,57! -66,57! -64,30 -52,16 -34,12!")
	s += (path(shape(her), "#3b1a5c")
		+ '<circle cx="-46" cy="-40" r="13" fill="#3b1a5c"/>'
		+ path(brush("-12,24 2,50 34,52", 15, 13, 8), "#3b1a5c"))
	s += (crescent(her, -3, 2, "#ff9a6c", opacity=.9)
		+ path("M14 52L48 50L50 56H12z", "#fff6dc")
		+ path(brush("34,53 40,30 58,-4", 2, 13, 1), "#fffaf0")
		+ path(brush("34,53 40,30 58,-4", 2, 2, 1), "#c98a8c"))
	return s


def attic():
	"""The gable in the roof, and its open window."""
	s = path("M352 364L362 176L500 40L638 176L648 364z", "#1a1044", opacity=.45, transform="translate(-14 8)")
	s += lit("M376 380V160L500 44L624 160V380z", (376, 0), (624, 0), STONE[0], STONE[1], STONE[2])
	s += path("M352 168L500 22L648 168L636 184L500 52L364 184z", "#2a1256", opacity=.4, transform="translate(-3 12)")
	s += (lit("M344 170L500 16L656 170L640 186L500 48L360 186z", (344, 0), (656, 0), STONE[0], STONE[2], STONE[3])
		+ stroke("M344 168L500 14L656 168", GOLD[1], 5, stroke_linejoin="round"))
	s += f'<circle cx="500" cy="96" r="15" fill="{STONE[0]}"/><circle cx="500" cy="96" r="10" fill="{GOLD[1]}"/>'
	opening = "M418 356V218a82 82 0 0 1 164 0V356z"
	s += (glow(500, 250, 240, "#ffb45c", .8) + stroke(opening, STONE[0], 26) + stroke(opening, STONE[3], 19)
		+ stroke(opening, STONE[1], 3))
	room = (lit(opening, (500, 130), (500, 350), "#ffe9a4", "#ffd07a", "#f59a56")
		+ glow(548, 226, 120, "#fff6cc", 1, mode="normal"))
	# Above the sashes, which stand open, a fan of glass.
	bars = (stroke("M500 218V130M500 218L442 160M500 218L558 160", "#8a4a5c", 5)
		+ stroke("M460 218a40 40 0 0 1 80 0", "#8a4a5c", 4)
		+ stroke("M416 219H584", "#8a4a5c", 8))
	s += clip(opening, room + placed(writer(), 494, 292, 1.02) + bars)
	for way in (-1, 1):
		x = 500 + way * 92
		s += (lit(f"M{x} 222L{x + way * 34} 212V352L{x} 344z", (x, 0), (x + way * 34, 0), "#ffdf9c", "#b98ad0")
			+ stroke(f"M{x} 222L{x + way * 34} 212V352L{x} 344zM{x} 283L{x + way * 34} 282", STONE[3], 5,
				stroke_linejoin="round"))
	return s + ledge(396, 354, 208, 16, 8)


def chimney(x, y):
	s = lit(box_d(x, y, 66, 170), (x, 0), (x + 66, 0), "#3a1c5c", "#6a3c80", "#b884b4")
	s += path("".join(f"M{x} {y + 30 + 17 * i}h66M{x + (12 if i % 2 else 34)} {y + 30 + 17 * i}v17" for i in range(8)),
		"none", stroke="#2a1250", stroke_width=2, opacity=.5)
	s += "".join(lit(box_d(x + a, y - 24, 17, 26), (x + a, 0), (x + a + 17, 0), "#5a2c54", "#c07c80") for a in (8, 40))
	return s + ledge(x - 8, y, 82, 20, 9)


def roof():
	outline = "28,384! 96,300 140,200 166,100! 834,100! 860,200 904,300 972,384!"
	r, edges, pale, dark = random.Random(3), "", "", ""
	for row in range(15):
		for i in range(32):
			x, y = 8 + 32 * i + 16 * (row % 2), 92 + 20 * row
			scale = f"M{x} {y}v11q2 13 16 13t16 -13v-11"
			edges += scale
			chance = r.random()
			if chance < .1:
				pale += scale + "z"
			elif chance > .88:
				dark += scale + "z"
	s = lit(shape(outline), (28, 380), (960, 100), SLATE[0], SLATE[1], SLATE[2])
	s += inside(outline,
		path(pale, SLATE[3], opacity=.16)
			+ path(dark, SLATE[0], opacity=.3)
			+ path(edges, "none", stroke=SLATE[0], stroke_width=2.5, opacity=.55)
			+ path(edges, "none", stroke=SLATE[3], stroke_width=1.5, opacity=.28, transform="translate(0 -3)"))
	s += path(brush("836,102 862,200 906,300 970,382", 3, 9, 5), "#dcd2ff")
	# Iron on the ridge.
	s += (ledge(158, 92, 684, 14, 8)
		+ stroke("".join(f"M{x} 92v-16M{x - 8} 82a8 8 0 0 1 16 0" for x in range(176, 840, 22)), GOLD[1], 3))
	return s


def stonework():
	"""The walls: plaster above, blocks below, and longer blocks at the corners."""
	s = lit(box_d(66, 376, 868, 1100), (66, 0), (934, 300), "#6c4a98", "#a583bf", "#d6bcdc")
	joints = "".join(
		f"M66 {1040 + 54 * i}H934" + "".join(f"M{x + 66 * (i % 2)} {1040 + 54 * i}v54" for x in range(66, 934, 132))
		for i in range(8))
	s += (path(joints, "none", stroke="#4a2878", stroke_width=4, opacity=.5)
		+ path(joints, "none", stroke=STONE[3], stroke_width=2, opacity=.35, transform="translate(-2 3)"))
	for i in range(11):
		w, y = (46 if i % 2 else 34), 392 + 55 * i
		s += (lit(box_d(66, y, w, 51), (66, 0), (66 + w, 0), "#7c58a4", "#b795c8")
			+ lit(box_d(934 - w, y, w, 51), (934 - w, 0), (934, 0), "#c4a4d0", "#f6e6f0"))
		s += path(box_d(66, y + 47, w, 4) + box_d(934 - w, y + 47, w, 4), "#3c1c6c", opacity=.45)
	return s + lit(box_d(66, 376, 868, 70), (0, 376), (0, 446), "#2a1256", "#6c4a98", opacity=.5)


def lantern(x, y):
	s = (glow(x, y + 30, 250, "#ffb85c", .8)
		+ stroke(f"M{x} {y - 10}v-22", "#2c1450", 7)
		+ path(f"M{x - 16} {y - 40}h32v10h-32z", "#2c1450"))
	s += (lit(f"M{x - 25} {y + 10}h50l-9 66h-32z", (x, y), (x, y + 76), "#fffbe0", "#ffd476", "#f79a48")
		+ stroke(f"M{x - 25} {y + 10}h50l-9 66h-32zM{x - 8} {y + 10}l3 66M{x + 8} {y + 10}l-3 66", "#2c1450", 5,
			stroke_linejoin="round"))
	return (s
		+ path(f"M{x - 34} {y + 12}L{x} {y - 16}L{x + 34} {y + 12}z", "#2c1450")
		+ path(f"M{x + 4} {y - 13}L{x + 34} {y + 12}h-9z", "#b98ad0"))


def entrance():
	x, y, w, h = DOOR
	s = (path(box_d(x - 62, 1020, w + 110, 450), "#2a1256", opacity=.3)
		+ lit(box_d(x - 48, 1022, w + 96, 448), (x - 48, 0), (x + w + 48, 0), STONE[1], STONE[2], STONE[3]))
	for a in (x - 44, x + w + 8):
		s += (lit(box_d(a, 1070, 36, 400), (a, 0), (a + 36, 0), STONE[1], STONE[3], STONE[2])
			+ path(box_d(a + 9, 1092, 3, 340) + box_d(a + 17, 1092, 3, 340) + box_d(a + 25, 1092, 3, 340), STONE[0],
				opacity=.55))
		s += ledge(a - 5, 1066, 46, 16, 6) + ledge(a - 5, 1440, 46, 30, 0)
	# Above it there is room for a name.
	s += (lit(box_d(x - 8, 1026, w + 16, 40), (x, 0), (x + w, 0), "#f3dfe6", "#fff6f0")
		+ stroke(box_d(x - 8, 1026, w + 16, 40), GOLD[1], 3))
	s += path(box_d(x - 6, y - 2, w + 12, h + 6), "#2a1458") + ledge(x - 78, 1000, w + 156, 22, 12)
	return (s
		+ lit(f"M{x - 66} 1000Q{x + w / 2} 950 {x + w + 66} 1000z", (x - 60, 0), (x + w + 60, 0), STONE[1], STONE[2],
			STONE[3])
		+ stroke(f"M{x - 70} 1000Q{x + w / 2} 948 {x + w + 70} 1000", GOLD[1], 5))


def topiary(x, y):
	"""Clipped to two balls, in a pot."""
	s = (f'<ellipse cx="{x - 8}" cy="{y}" rx="46" ry="10" fill="#1a0a3c" opacity=".5"/>'
		+ path(box_d(x - 4, y - 190, 8, 140), "#5a3450"))
	for cy, k in ((y - 108, 50), (y - 196, 36)):
		s += (f'<circle cx="{x}" cy="{cy}" r="{k}" fill="{LEAVES[0]}"/>'
			+ foliage(
				[(x + k * .62 * math.cos(a), cy + k * .62 * math.sin(a), k * .5) for a in range(7)] + [(x, cy, k * .6)],
				cy, .6))
	return (s
		+ lit(f"M{x - 36} {y - 60}h72l-10 60h-52z", (x - 36, 0), (x + 36, 0), "#7a3c5c", "#c07c80", "#f0b8a4")
		+ ledge(x - 42, y - 66, 84, 14, 6))


def cypress(x, y, w, h, seed=1):
	"""Its twigs all grow upwards; those towards the moon are light."""
	r = random.Random(seed)
	wide = lambda t: w / 2 * (1 - t) ** .55 * (.62 + .5 * math.sin(math.pi * min(1, t * 1.25 + .1)))
	heights = [i / 14 for i in range(15)]
	outline = [(x - wide(t), y - h * t) for t in heights] + [(x + wide(t), y - h * t) for t in heights[-2::-1]]
	twigs = ["", "", ""]
	for i in range(150):
		t, u = r.uniform(0, .95), r.uniform(-1, 1)
		a, b = x + u * wide(t), y - h * t
		long, lean = r.uniform(36, 64), u * r.uniform(1, 9)
		twigs[0 if u < -.2 else 1 if u < .5 else 2] += brush(
			f"{a:.0f},{b:.0f} {a + lean:.0f},{b - long / 2:.0f} {a + lean * .6:.0f},{b - long:.0f}", 2, 11, 1, count=5)
	twigs[1] += brush(f"{x},{y - h * .9:.0f} {x + 5},{y - h * .97:.0f} {x},{y - h - 56}", 8, 20, 1)
	return (lit(shape(outline), (x - w / 2, 0), (x + w / 2, 0), "#1a1046", "#2a2064", "#4c4292")
		+ path(twigs[0], "#251a5a")
		+ path(twigs[1], "#3a2f7c")
		+ path(twigs[2], "#6c5fb4"))


def shrub(x, y, w, h, seed=1):
	"""It covers where the wall meets the ground."""
	r = random.Random(seed)
	heaps = [(x + w * (i / 6 - .5), y - h * math.sin(math.pi * (i + .8) / 7.6) * r.uniform(.7, 1), h * .42)
		for i in range(7)]
	s = path(f"M{x - w * .56:.0f} {y}" + "".join(f"L{a:.0f} {b:.0f}" for a, b, _ in heaps) + f"L{x + w * .56:.0f} {y}z",
		HEDGE[0], stroke=HEDGE[0], stroke_width=h * .5, stroke_linejoin="round")
	return (s
		+ foliage(heaps + [(a, (b + y) / 2, k) for a, b, k in heaps] + [(a, y, k * .7) for a, _, k in heaps], seed, .9,
			HEDGE))


def climbing_roses():
	"""They have reached the second floor, on the side where nobody stops them."""
	stem = "92,1480 60,1330 112,1190 70,1040 98,900 66,770 84,640"
	s = (path(brush(stem, 15, 12, 9, 6, 2), "#4a3050")
		+ path(brush("70,1300 130,1250 160,1160 136,1090", 8, 7, 5, 1), "#4a3050"))
	r = random.Random(7)
	spots = ([(z.real, z.imag, 34 - 14 * i / 26) for i, z in enumerate(sample(stem, 27))]
		+ [(z.real, z.imag, 24) for z in sample("80,1290 130,1250 160,1160 136,1090", 8)])
	s += foliage(spots, 4, 1.05)
	return (s
		+ blossoms([(x + r.uniform(-.8, .8) * k, y + r.uniform(-.8, .8) * k, r.uniform(7, 16)) for x, y, k in spots
			for _ in range(r.choice((0, 1, 1, 3)))]))


def house(stage):
	# The garden, which ends in the night.
	s = "".join(cypress(*tree)
		for tree in ((-204, 1480, 130, 640, 1), (-76, 1490, 170, 860, 2), (1086, 1490, 170, 780, 3),
			(1208, 1480, 130, 560, 4)))
	tones, lawn = down(1440, 1556, (0, "#3f4a8c", 1), (.45, "#2a2468", 1), (1, "#1b0d3e", 0))
	s += tones + path(shape("-300,1466! -120,1444 200,1452 800,1452 1120,1440 1300,1466! 1300,1560! -300,1560!"), lawn)
	s += chimney(214, 38) + chimney(720, 38) + roof() + stonework() + ledge(22, 372, 956, 26, 16) + attic()
	s += path("".join(box_d(x, 398, 14, 12) for x in range(46, 950, 28)), STONE[1])
	for i, (x, y) in enumerate(WINDOWS):
		w, h = PANE
		s += (path(box_d(x - 20, y - 8, w + 30, h + 20), "#2a1256", opacity=.35)
			+ lit(box_d(x - 13, y - 13, w + 26, h + 24), (x - 13, 0), (x + w + 13, 0), STONE[2], "#f6e6ee", STONE[3]))
		s += (path(box_d(x - 5, y - 5, w + 10, h + 10), STONE[0])
			+ path(box_d(x, y, w, h), "#1d0f42")
			+ path(box_d(x - 8, y + h + 32, w + 14, 14), "#2a1256", opacity=.4)
			+ flowerbox(x - 12, y + h + 12, w + 24, i))
	s += ledge(50, 986, 900, 16, 14) + climbing_roses() + lantern(244, 1140) + lantern(756, 1140) + entrance()
	s += (shrub(70, 1496, 200, 90, 1) + shrub(934, 1496, 210, 100, 2) + shrub(-130, 1510, 190, 70, 3)
		+ shrub(1130, 1510, 190, 76, 5))
	for i in range(3):
		s += ledge(300 - 44 * i, 1466 + 26 * i, 400 + 88 * i, 26, 0)
	s += glow(500, 1490, 330, "#ffb85c", .5, .3)
	s += topiary(176, 1508) + topiary(824, 1508)
	return placed(s, 300, 0)


def cat(stage):
	"""It sits in the window that is open, and looks as if it had opened it."""
	s = path(brush("70,160 128,150 150,110 136,64 150,40", 20, 22, 19, 15, 6), "#22123c")
	body = ("-62,166! -74,100 -50,40 -34,10 -52,-30 -46,-74! -62,-128! -30,-112! 0,-118 30,-112! 62,-128! 48,-74! "
		"54,-30 36,10 56,50 80,110 70,166!")
	s += path(shape(body), "#2a1748") + crescent(body, 7, -3, "#120826") + crescent(body, -5, 5, "#c9a0f0", opacity=.85)
	s += path("M-54 -118L-32 -104L-46 -90z", "#c9607c") + path("M54 -118L32 -104L44 -90z", "#c9607c")
	s += ("".join(f'<ellipse cx="{x}" cy="-64" rx="13" ry="11" fill="#ffe08c"/>'
				f'<ellipse cx="{x + 2}" cy="-64" rx="4" ry="10" fill="#1b0d2e"/>'
				f'<circle cx="{x + 4}" cy="-68" r="2.5" fill="#fff"/>'
			for x in (-20, 24))
		+ path("M-4 -44h12l-6 8z", "#e8638c"))
	s += (stroke("M2 -36q-8 10 -16 2M2 -36q8 10 16 2", "#8a68b4", 3)
		+ stroke("M-30 -44l-40 -6M-30 -38l-38 6M34 -44l40 -6M34 -38l38 6", "#cbb4e4", 2, opacity=.7))
	s += (path(brush("-42,-8 0,8 42,-8", 9, 11, 9), "#c23768")
		+ '<circle cx="4" cy="14" r="10" fill="#f0c878"/><circle cx="4" cy="16" r="3" fill="#7a4a1c"/>')
	return placed(s + stroke("M-18 166v-40M22 166v-40", "#120826", 4, opacity=.7), 100, 130, .9)


def curtains(stage):
	"""Drawn, and behind them the lamp is on."""
	s = lit(box_d(0, 0, 312, 354), (0, 0), (0, 354), "#ffe2a0", "#ffbd6c")
	for way in (-1, 1):
		x = 156 - way * 5
		s += lit(f"M{156 - way * 160} -2H{x}Q{x - way * 8} 180 {x - way * 16} 360H{156 - way * 160}z", (x, 0),
			(156 - way * 170, 0), "#f08ca8", "#c24d88", "#7c2f78")
		for i, (near, far) in enumerate(((22, 40), (50, 64), (82, 88), (112, 118), (140, 142))):
			s += path(brush(f"{x - way * near},-10 {x - way * (near + 3)},170 {x - way * far},364", 7, 13, 17),
				("#ffb0bc", "#5c2068")[i % 2], opacity=.45)
	valance = "M-2 -2H314V66" + "q-26 34 -52.7 0" * 6 + "z"
	s += (path(valance, "#2a1256", opacity=.4, transform="translate(-3 9)")
		+ lit(valance, (0, 0), (312, 0), "#7c2f78", "#b03f80", "#c9558c"))
	return s + stroke("M314 66" + "q-26 34 -52.7 0" * 6, GOLD[1], 4)


def pane(is_lit):
	"""One window alone, for the lobby."""
	def draw(stage):
		n = name()
		s = (f'<linearGradient id="{n}" x2="0" y2="1">'
			f'<stop offset="0" stop-color="{"#ffe9a8" if is_lit else "#3a2a7c"}"/>'
			f'<stop offset="1" stop-color="{"#ffa84c" if is_lit else "#1d0f42"}"/></linearGradient>')
		s += ((glow(180, 200, 200, "#ffc05c", .9, mode="normal") if is_lit else "")
			+ f'<rect x="40" y="26" width="280" height="326" rx="18" fill="#f6dce0"/>'
				f'<rect x="40" y="26" width="280" height="326" rx="18" fill="none" stroke="#8a5490" stroke-width="5"/>'
				f'<rect x="62" y="48" width="236" height="282" rx="8" fill="url(#{n})"/>')
		s += placed(cat(stage), 72, 66, .92) if is_lit else stroke("M180 50V328M64 170H296", "#f6dce0", 9)
		return s + placed(flowerbox(0, 0, 300, 3), 30, 346)
	return draw


THINGS = dict(window=(pane(False), 360, 400), window_lit=(pane(True), 360, 400), house=(house, 1600, 1560),
	curtains=(curtains, 312, 354), cat=(cat, 250, 290))
