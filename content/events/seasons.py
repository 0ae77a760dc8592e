"""The mere in each season, for the calendar."""
import math
import random
import accessories
import hair
import hats
import menswear
import womenswear
from mere import (CYPRESSES, HER, HIM, HORIZON, WATER, afloat, craters, cypress, feather, glints, hills, hull, scarf,
	sphere, straw_hat, upright, water)
from people import like
from pen import brush, crescent, inside, line, mix, path, sample, shape, stroke
from stage import ground, placed
from things import snow, stars


def blossom(x, y, k, colour="#ffd9e6", heart="#d9487a", turn=0):
	petal = "M0 0C-20 -10 -22 -34 -6 -42L0 -36L6 -42C22 -34 20 -10 0 0z"
	s = "".join(
		f'<path d="{petal}" transform="rotate({72 * i})" fill="{colour if i % 2 else mix(colour, "#ffffff", .5)}"/>'
		for i in range(5))
	s += "".join(f'<path d="M0 0V-16" transform="rotate({72 * i + 36})" stroke="{heart}" stroke-width="2.4"/>'
		for i in range(5))
	return placed(s + f'<circle r="5" fill="#ffe08c"/>', x, y, k, turn)


def bough(spines, colour, light):
	return "".join(path(brush(s, *w), colour)
			+ path(brush(s, *(v * .3 for v in w)), light, opacity=.6, transform="translate(0 -4)")
		for s, *w in spines)


def spring(stage):
	r = random.Random(4)
	s = ground((0, "#4b3a92"), (.16, "#8763b8"), (.3, "#d98bbb"), (.42, "#ffc9c4"), (.5, "#ffe6d0"), (1, "#190b33"))
	s += (stars(40, 330, 3, "#fff0ff")
		+ sphere(720, 560, 190, "#fff8ea", "#ffdccb", "#ffe4c8")
		+ craters(720, 560, 190, "#f3bfb4"))
	s += hills("#b579b4", "#7b5aa6", "#ffd6c8")
	s += "".join(cypress(*place, "#5a4a94", "#f3a9c9") for place in CYPRESSES)
	s += (water((0, "#ffd2c6"), (.06, "#e6a3c4"), (.3, "#8a62b4"), (.55, "#3f2878"), (.8, "#190b33"))
		+ glints(720, HORIZON + 8, 1240, "#fff3e2", 3))
	boat = placed(feather("#d9c2f6", "#8a68cc"), 300, -40, .82, 5)
	boat += stage.person(
		like(HER, wears=womenswear.gown("rose"), hair=hats.topped(hair.LONG, accessories.flowers), tilt=5), "happy",
		-96, -330, .56, low=0)
	boat += (stage.person(like(HIM, wears=menswear.waistcoat("moss", neck=menswear.cravat("ivory")), tilt=-3), "shy",
			130, -350, .56, flip=True, low=0)
		+ duck(136, -452, .5)
		+ hull("#3a2470")
		+ duck(-290, -92, .46))
	s += afloat(boat, 520, WATER, .98, "#2c1758", "#ffe9f0")
	# A family of ducks that has the same idea.
	for x, y, k in ((880, 1116, 1), (790, 1142, .52), (734, 1150, .5), (680, 1156, .48)):
		s += duck(x, y, k)
	s += bough(
		(("1340,120 1120,150 940,230 800,250 690,300", 46, 34, 22, 12, 3), ("1010,196 960,330 900,390", 16, 9, 2),
			("1180,140 1130,290 1110,420", 20, 11, 2), ("860,244 760,180 660,180", 12, 7, 2)),
		"#4a2a4e", "#c98ab0")
	for spine, count in (("1300,130 1120,156 940,230 800,250 690,300", 34), ("1010,200 960,330 890,396", 16),
			("1180,150 1130,290 1106,430", 18), ("860,244 760,180 650,178", 14)):
		s += "".join(blossom(z.real + r.gauss(0, 26), z.imag + r.gauss(0, 22), r.uniform(.5, 1.05),
				r.choice(("#ffc4d8", "#ffdfe9", "#f7a8c6")), turn=r.uniform(0, 72))
			for z in sample(spine, count))
	for _ in range(46):
		x, y, k = r.uniform(-200, 1280), r.uniform(380, 1300), r.uniform(5, 12)
		s += (f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{k:.1f}" ry="{k * .55:.1f}" '
			f'transform="rotate({r.uniform(0, 180):.0f} {x:.0f} {y:.0f})" fill="{r.choice(("#ffd9e6", "#ffb9d0"))}" '
			f'opacity=".9"/>')
	return s


def duck(x, y, k):
	body = "-70,0! -84,-24 -60,-40 -20,-36 20,-46 30,-70 50,-84 76,-76 84,-54 72,-34 76,-10 50,8 0,14 -50,10"
	old = k > .8
	s = (path(shape(body), "#fffaf0" if old else "#ffdf7e")
		+ crescent(body, 0, -12, "#c9a9d8" if old else "#d99a3c", opacity=.7))
	s += path(brush("-60,-18 -20,-34 24,-16 -10,0 -50,-4", 3, 5, 2), "#c9a9d8" if old else "#d99a3c")
	s += (path("M78 -66L110 -54L78 -46z", "#ef8d3c")
		+ '<circle cx="62" cy="-64" r="5" fill="#2a1650"/><circle cx="63.500" cy="-65.500" r="1.800" fill="#fff"/>')
	return placed(f'<ellipse cx="0" cy="14" rx="96" ry="9" fill="#2c1758" opacity=".4"/>' + s, x, y, k)


def summer(stage):
	r = random.Random(8)
	s = ground((0, "#1d4f8c"), (.14, "#3a8fae"), (.3, "#8fd0b8"), (.4, "#ffe6a0"), (.47, "#ffc36e"), (1, "#190b33"))
	s += sphere(720, 600, 180, "#fffbe0", "#ffe08c", "#ffe48c", 1)
	for x, y, k in ((120, 300, 1), (900, 220, 1.2), (330, 180, .7)):
		s += placed(path("M-160 20q10 -50 70 -44q30 -60 100 -30q60 -20 70 30q50 0 60 44z", "#fff6dc", opacity=.75), x,
			y, k)
	s += hills("#5fae9c", "#2f7f84", "#ffe2a8")
	s += "".join(cypress(*place, "#1f6670", "#c9e08c") for place in CYPRESSES)
	s += (water((0, "#ffdf98"), (.05, "#8fcfb4"), (.26, "#2f8d9c"), (.5, "#1f4a7c"), (.78, "#190b33"))
		+ glints(720, HORIZON + 8, 1260, "#fffbe0", 6))
	boat = placed(feather("#fffaf0", "#8fbcc4"), 300, -40, .82, 5)
	boat += stage.person(like(HER, wears=womenswear.halter("marigold"), hair=hats.topped(hair.LONG, straw_hat), tilt=6),
		"happy", -100, -326, .56, low=0)
	boat += (stage.person(like(HIM, wears=menswear.open_shirt("ivory", "navy"), tilt=9), "sad", 136, -330, .56,
			flip=True, low=0)
		+ hull("#1f5a6c", light="#7fd0bd"))
	# What he has caught all summer.
	rod = (stroke(line("330,-150 430,-420 520,-520"), "#7a4420", 9)
		+ stroke(line("330,-150 430,-420 520,-520"), "#e0ac5c", 4)
		+ stroke("M520 -520V-190", "#ffffff", 2.4)
		+ placed(boot(), 520, -186, .8, 8))
	s += afloat(boat + rod, 490, WATER, .88, "#123a5c", "#fffbe0")
	for x, y, k in ((60, 1190, 1), (240, 1240, .7), (960, 1230, 1.1)):
		s += lily(x, y, k)
	for x, h in ((-60, 420), (-20, 520), (24, 380), (1050, 460), (1096, 560), (1140, 420)):
		s += (path(brush(f"{x},1420 {x + 8},{1420 - h * .6:.0f} {x + 30},{1420 - h}", 12, 8, 2), "#123f4c")
			+ (path(brush(f"{x + 22},{1420 - h * .86:.0f} {x + 30},{1420 - h}", 24, 24, 20, count=6), "#7a3f24")
				if h > 400 else ""))
	return s


def boot():
	"""Left foot."""
	outline = "-26,0! 26,0! 30,60 34,96 80,112 96,140 92,158! -30,158! -34,96"
	s = (path(shape(outline), "#8a5030") + crescent(outline, 10, -8, "#4c2a24") + crescent(outline, -6, 6, "#d9925c")
		+ path("M-34 150H94V166H-34z", "#2c1a28"))
	s += ("".join(stroke(f"M6 {y}l24 6", "#ffe9b8", 4) for y in (24, 44, 64))
		+ '<ellipse cx="0" cy="2" rx="26" ry="8" fill="#2c1a28"/>')
	return (s
		+ "".join(path(f"M{x} {y}q-6 14 0 18q6 -4 0 -18z", "#d8f4ff") for x, y in ((-10, 172), (30, 180), (66, 170))))


def lily(x, y, k):
	petal = "M0 0C-20 -28 -16 -64 0 -82C16 -64 20 -28 0 0z"
	s = (f'<ellipse cx="10" cy="6" rx="130" ry="26" fill="#1f6a5c"/>'
		f'<ellipse cx="10" cy="2" rx="126" ry="22" fill="#4ba06c"/>')
	for turn, colour in ((-88, "#e59ac0"), (88, "#e59ac0"), (-58, "#f6bcd6"), (58, "#f6bcd6"), (-28, "#ffdbea"),
			(28, "#ffdbea"), (0, "#fff6fa")):
		s += f'<path d="{petal}" transform="scale(1 .74) rotate({turn})" fill="{colour}"/>'
	return placed(s, x, y, k)


def autumn(stage):
	r = random.Random(12)
	s = ground((0, "#3a1a4c"), (.16, "#7a2f58"), (.3, "#c9564c"), (.41, "#f3a05c"), (.48, "#ffd08c"), (1, "#190b33"))
	s += sphere(720, 560, 190, "#fff0c8", "#ffc98c", "#ffb86c") + craters(720, 560, 190, "#e59a5c")
	s += hills("#b0505c", "#6c2f5c", "#ffc28c")
	s += "".join(cypress(*place, c, "#ffb86c")
		for place, c in zip(CYPRESSES, ("#8a3a4c", "#5a2450", "#a84a3c", "#a84a3c", "#5a2450", "#8a3a4c")))
	s += (water((0, "#ffc48c"), (.06, "#d9745c"), (.28, "#7a2f5c"), (.52, "#38164c"), (.78, "#190b33"))
		+ glints(720, HORIZON + 8, 1240, "#ffe9c0", 3))
	boat = placed(feather("#f3b07c", "#a84a3c"), 300, -40, .82, 5)
	boat += placed(umbrella(), -96, -452, 1.06, -5)
	boat += stage.person(like(HER, wears=womenswear.jersey("rust", "navy"), tilt=5), "happy", -60, -318, .56, low=0)
	boat += stage.person(like(HIM, wears=menswear.jersey("navy", "soot"), tilt=-4), "angry", 150, -334, .56, flip=True,
		low=0)
	boat += hull("#4c1c44", light="#d98055")
	s += afloat(boat, 510, WATER, .98, "#2a0f34", "#ffe0b0")
	rain = "".join(f'<path d="M{x:.0f} {y:.0f}l-12 {k:.0f}" stroke="#ffe9d8" stroke-width="{r.uniform(1.6, 3.4):.1f}" '
			f'opacity="{r.uniform(.25, .6):.2f}"/>'
		for x, y, k in ((r.uniform(-250, 1330), r.uniform(0, 1250), r.uniform(30, 80)) for _ in range(170))
			if not (250 < x < 610 and 480 < y < 900))
	s += (rain
		+ bough(
			(("1340,60 1150,130 960,160 800,230 700,236", 46, 34, 20, 10, 3), ("1040,140 990,280 930,350", 16, 9, 2),
				("1200,110 1150,290 1130,400", 20, 11, 2)),
			"#32143c", "#c9745c"))
	for spine, count in (("1300,80 1150,136 960,166 800,230 690,240", 26), ("1040,150 990,280 920,360", 12),
			("1200,120 1150,290 1124,420", 14)):
		s += "".join(leaf(z.real + r.gauss(0, 26), z.imag + r.gauss(10, 24), r.uniform(.7, 1.25),
				r.choice(("#f3a13c", "#e0642c", "#c23a34", "#ffc85c")), r.uniform(100, 260))
			for z in sample(spine, count))
	s += "".join(leaf(r.uniform(-180, 1260), r.uniform(420, 1330), r.uniform(.45, .95),
			r.choice(("#f3a13c", "#e0642c", "#ffc85c")), r.uniform(0, 360))
		for _ in range(26))
	return s


def leaf(x, y, k, colour, turn):
	outline = "0,30! -26,10 -22,-16 0,-40! 22,-16 26,10"
	return placed(
		stroke("M0 26V44", mix(colour, "#4c1a28", .5), 4)
			+ path(shape(outline), colour)
			+ path("M0 30C-26 12 -22 -16 0 -40z", mix(colour, "#6c1a34", .32))
			+ stroke("M0 28V-30", mix(colour, "#fff3c8", .5), 2),
		round(x), round(y), round(k, 2), round(turn))


def umbrella():
	"""Big enough for one."""
	dome = ("-190,0! -176,-92 -100,-160 0,-172 100,-160 176,-92 190,0! 142,-20 96,-4! 48,-22 0,-6! -48,-22 -96,-4! "
		"-142,-20")
	s = stroke("M0 -160V330", "#5a2a34", 12) + stroke("M0 -160V330", "#e0ac5c", 5) + path(shape(dome), "#c23768")
	s += inside(dome,
		path("M0 -172C-70 -130 -96 -60 -96 0H-200V-200z", "#82194c", opacity=.75)
			+ path("M0 -172C70 -130 96 -60 96 0H200V-200z", "#e8638c", opacity=.8)
			+ "".join(stroke(d, "#5a0f38", 3)
				for d in ("M0 -172C-70 -130 -96 -60 -96 0", "M0 -172V0", "M0 -172C70 -130 96 -60 96 0")))
	return s + stroke("M0 -170V-200", "#e0ac5c", 8) + crescent(dome, 0, 7, "#ffc4d4", opacity=.8)


def winter(stage):
	r = random.Random(2)
	s = ground((0, "#141a4c"), (.16, "#2b3c88"), (.3, "#5f7cc4"), (.41, "#a9c0ea"), (.48, "#e4ecff"), (1, "#190b33"))
	s += stars(90, 600, 3) + sphere(720, 540, 190, "#ffffff", "#dfe6ff", "#cfe0ff") + craters(720, 540, 190, "#b8c6ee")
	s += hills("#a9bce8", "#dfe8ff", "#ffffff")
	s += "".join(cypress(x, y, k, "#31407c", "#ffffff")
			+ placed(path(shape("0,-186! -15,-128 -20,-100 -8,-112 2,-96 10,-114 20,-100 15,-128"), "#ffffff"), x, y, k)
		for x, y, k in CYPRESSES)
	# The mere is frozen, and so is the boat.
	s += water((0, "#f3f8ff"), (.08, "#c4d6f6"), (.26, "#8fa8dc"), (.46, "#4a5aa4"), (.62, "#26246a"), (.8, "#190b33"))
	for x, y in ((180, 1064), (860, 1060), (520, 1084)):
		for turn in (-24, 6, 30, 160, 196):
			k = r.uniform(110, 240)
			a, b = math.cos(math.radians(turn)) * k, abs(math.sin(math.radians(turn))) * k * .3 + 10
			s += stroke(f"M{x} {y}l{a * .4:.0f} {b * .3:.0f}l{a * .2:.0f} {b * .5:.0f}l{a * .4:.0f} {b * .2:.0f}",
				"#ffffff", 2.6, opacity=.7)
	boat = placed(feather("#eaf2ff", "#8fa8dc"), 300, -40, .82, 5)
	boat += stage.person(
		like(HER, wears=scarfed(womenswear.jersey("ivory", "navy"), "rose"),
			hair=hats.topped(hair.LONG, accessories.cap("rose")), tilt=5),
		"happy", -92, -318, .56, low=0)
	boat += stage.person(
		like(HIM, wears=scarfed(menswear.jersey("midnight", "soot"), "marigold"),
			hair=hats.topped(hair.SWEPT, accessories.cap("marigold")), tilt=-3),
		"surprised", 130, -338, .56, flip=True, low=0)
	boat += (hull("#2c2a70", light="#a9bce8")
		+ path(
			shape("-352,-124! -262,-104 0,-88 262,-104 352,-124! 320,-84 262,-70 200,-58 140,-62 60,-46 0,-54 -80,-44 "
				"-160,-60 -240,-62 -310,-88"),
			"#ffffff"))
	s += (placed(boat, 510, WATER, .98)
		+ path(
			shape("60,1020! 130,1000 240,1036 360,1044 520,1052 700,1044 800,1030 900,996 970,1024! 940,1072 760,1096 "
				"520,1104 260,1094 110,1070"),
			"#eef4ff")
		+ path(brush("110,1070 260,1094 520,1104 760,1096 940,1072", 3, 9, 3), "#8fa8dc", opacity=.7))
	s += snow(150, 5, ((430, 690, 120), (640, 680, 120)))
	return s


def scarfed(clothes, cloth):
	return (lambda p: clothes[0](p) + scarf(cloth), clothes[1])


def evening(stage):
	"""The mere without a moon: the views bring one that grows."""
	s = (ground((0, "#120a30"), (.16, "#291a5e"), (.3, "#56359a"), (.39, "#9a62b0"), (.42, "#d394b4"), (1, "#190b33"))
		+ stars(170, 740, 11))
	s += (hills("#6a448f", "#3c2470", "#c78ab4")
		+ "".join(cypress(*place, "#221352", "#a06ab8") for place in CYPRESSES))
	s += (water((0, "#c78ab4"), (.06, "#7a4a9f"), (.26, "#3c2170"), (.5, "#231049"), (.75, "#190b33"))
		+ glints(540, HORIZON + 8, 1180, "#fff3e2", 4))
	return s + lily(120, 1010, .8) + lily(300, 976, .46) + lily(950, 1030, .9)


# What lies on the present of the day, to be wiped away: 1000 x 400.
def heap(background, draw, count, seed):
	def cover(stage):
		r = random.Random(seed)
		n, g = upright(0, 400, (0, background[0]), (1, background[1]))
		return (g
			+ f'<rect x="-60" y="-60" width="1120" height="520" fill="url(#{n})"/>'
			+ "".join(draw(r, r.uniform(-30, 1030), r.uniform(-30, 430)) for _ in range(count)))
	return cover, 1000, 400


def flake(r, x, y):
	k = r.uniform(14, 46)
	arm = f"M0 0V{-k:.0f}M0 {-k * .55:.0f}l{k * .24:.0f} {-k * .24:.0f}M0 {-k * .55:.0f}l{-k * .24:.0f} {-k * .24:.0f}"
	return placed("".join(stroke(arm, "#ffffff", max(2, k * .09), transform=f"rotate({60 * i})") for i in range(6)),
		round(x), round(y), 1, r.uniform(0, 60))


COVERS = dict(
	spring_cover=heap(("#ffd9e6", "#f3a9c4"),
		lambda r, x, y: blossom(x, y, r.uniform(.8, 1.5), r.choice(("#ffc4d8", "#ffdfe9", "#f7a8c6", "#fff0f4")),
			turn=r.uniform(0, 72)),
		210, 3),
	summer_cover=heap(("#2f9a9c", "#1f5a7c"),
		lambda r, x, y: lily(x, y, r.uniform(.5, .8)) if r.random() < .3
			else placed(
				'<ellipse rx="120" ry="40" fill="#1f6a5c"/><ellipse cy="-4" rx="116" ry="36" fill="#4ba06c"/>'
					+ stroke("M0 -4L90 10", "#8fd08c", 4),
				x, y, r.uniform(.5, .9), r.uniform(-8, 8)),
		74, 5),
	autumn_cover=heap(("#c9564c", "#7a2f58"),
		lambda r, x, y: leaf(x, y, r.uniform(1, 1.9), r.choice(("#f3a13c", "#e0642c", "#c23a34", "#ffc85c", "#a84a3c")),
			r.uniform(0, 360)),
		260, 6),
	winter_cover=heap(("#f4f8ff", "#b4c8ee"), flake, 90, 8))
THINGS = COVERS


SCENES = dict(evening=evening, spring=spring, summer=summer, autumn=autumn, winter=winter)
