"""Two feasts and a ball: Noel comes early, a letter comes late, and nobody says who came."""
import math
import random
import accessories
import figure
import hair
import hats
import menswear
import womenswear
from body import HEART, LAPEL
from cast import PEOPLE
from face import SUNNY
from mere import feather
from parcels import present
from people import NOEL, ROSE, like
from pen import brush, crescent, group, inside, mix, path, sample, shape, stroke
from stage import ground, placed
from things import dusk, snow, stars, street
from view import clip, glow, name


def red_hat(p):
	"""He says that it was the only one left."""
	crown = ("-200,-130! -196,-220 -140,-300 -30,-346 90,-356 190,-320 258,-250 300,-160! 318,-96 326,-40! 290,-36! "
		"262,-120 222,-180 206,-130! 100,-190 -60,-186")
	band = ("-226,-92! -150,-146 -20,-172 90,-172 174,-142 214,-96! 230,-136 226,-176 214,-196! 120,-238 10,-250 "
		"-112,-232 -216,-186! -236,-150")
	s = (path(shape(crown), "#5a0f28", opacity=.5, transform="translate(0 10)", filter="url(#soft3)")
		+ path(shape(crown), "#c22846")
		+ crescent(crown, 10, -12, "#7c1434")
		+ crescent(crown, -7, 8, "#f06a7c"))
	s += inside(crown,
		"".join(path(brush(t, 1, 12, 2), "#7c1434", opacity=.7)
			for t in ("-60,-330 60,-280 190,-170", "60,-350 170,-300 250,-170", "190,-320 250,-220 290,-80")))
	r = random.Random(2)
	fluff = lambda outline, n, k: "".join(f'<circle cx="{z.real + r.uniform(-3, 3):.0f}" '
			f'cy="{z.imag + r.uniform(-3, 3):.0f}" r="{r.uniform(k * .8, k * 1.2):.0f}" fill="#fffaf4"/>'
		for z in sample(outline, n))
	s += (path(shape(band), "#d9c3dd", transform="translate(0 9)")
		+ path(shape(band), "#fffaf4")
		+ fluff("-222,-110 -150,-150 -20,-176 90,-176 174,-146 212,-112", 24, 13)
		+ fluff("-216,-176 -112,-226 10,-244 120,-232 212,-186", 24, 13))
	s += path(brush("-200,-120 -20,-190 200,-118", 4, 16, 4), "#d9c3dd", opacity=.7, filter="url(#soft4)")
	return (s
		+ '<circle cx="310" cy="-24" r="48" fill="#d9c3dd"/><circle cx="312" cy="-30" r="44" fill="#fffaf4"/>'
		+ fluff("276,-50 300,-70 336,-62 352,-30 336,2 306,8 276,-10", 13, 13))


def noel(stage):
	"""He was expected."""
	suit = menswear.suit("wine", menswear.cravat("ivory"), "plum")
	him = like(NOEL, wears=suit, hair=hats.topped(hair.SWEPT, red_hat), pose=LAPEL, lean=-2, tilt=4, temper=SUNNY)
	s = (glow(450, 420, 440, "#ffe0a8", .35, mode="normal") + present(170, 950, 1.1, "#2f7a5c", -5, 200, 220)
		+ present(776, 930, 1, "#3b5ca8", 6, 180, 240))
	return (s
		+ stage.person(him, "happy", 470, 366, 1.12, low=1100)
		+ present(640, 950, 1.05, "#b473de", -4, 260, 180)
		+ present(300, 1000, .9, "#c23a56", 5, 220, 150)
		+ path("M-360 1090V1050Q-120 990 120 1024T520 1040T800 1030T1300 1050V1090z", "#e4eefc"))


def christmas(stage):
	r = random.Random(5)
	s = (ground((0, "#0c1f3c"), (.3, "#1f4a6c"), (.48, "#5a86a0"), (.55, "#cfe0e4"), (1, "#190b33"))
		+ stars(90, 600, 4)
		+ glow(540, 620, 800, "#ffdca0", .4))
	s += street(890, 210, ("#2c5a6c", "#3c3c70", "#6c3a5c", "#2f6c5c"), ("#1c2c50", "#3c1c44"),
		("#ffdf98", "#ffc86c", "#fff0c0", "#23305c"), 8, snow="#f4f8ff")
	s += (path("M-280 880Q200 850 540 884T1360 870V1200H-280z", "#e4eefc")
		+ path("M-280 960Q300 900 700 966T1360 940V1300H-280z", "#c3d6f0"))
	for x, k in ((-120, 1.5), (1180, 1.7)):
		tree = "".join(path(
					f"M0 {-460 + 120 * i}L{90 + 36 * i} {-250 + 130 * i}"
						f"Q0 {-230 + 130 * i} {-90 - 36 * i} {-250 + 130 * i}z",
					mix("#1f5a4c", "#0c2c3c", .16 * (3 - i)))
				+ path(
					f"M0 {-460 + 120 * i}L{60 + 20 * i} {-330 + 124 * i}Q20 {-350 + 124 * i} 0 {-330 + 124 * i}"
						f"T{-60 - 20 * i} {-330 + 124 * i}z",
					"#f4f8ff")
			for i in (2, 1, 0))
		s += placed(tree, x, 990, k)
	s += snow(160, 6, ((540, 560, 260),))
	# Fir and lights along the upper edge.
	for z in sample("-280,40 -40,170 300,200 540,150 780,200 1120,170 1360,40", 120):
		s += "".join(path(brush([z, z + complex(r.uniform(-46, 46), r.uniform(10, 62))], 7, 5, 1, count=4),
				r.choice(("#1f5a4c", "#2f7a5c", "#17463f")))
			for _ in range(4))
	for i, z in enumerate(sample("-280,60 -40,196 300,226 540,176 780,226 1120,196 1360,60", 26)):
		c = ("#ffdf98", "#f0607c", "#8fd0e0")[i % 3]
		s += (glow(z.real, z.imag + 16, 90, c, .8)
			+ f'<circle cx="{z.real:.0f}" cy="{z.imag + 16:.0f}" r="15" fill="{c}"/>'
				f'<circle cx="{z.real - 4:.0f}" cy="{z.imag + 11:.0f}" r="5" fill="#fff"/>')
	return s + dusk(1000, 330)


def crumpled(x, y, k, seed):
	"""A draft."""
	r = random.Random(seed)
	rim = []
	for i in range(14):
		a, long = (i + r.uniform(-.3, .3)) * math.tau / 14, r.uniform(62, 80) if i % 2 else r.uniform(50, 64)
		rim.append((math.cos(a) * long, math.sin(a) * long * .88))
	folds = [(r.uniform(-30, -8), r.uniform(-26, 4)), (r.uniform(8, 32), r.uniform(-22, 10)),
		(r.uniform(-12, 14), r.uniform(14, 32))]
	nearest = lambda p: min(folds, key=lambda f: math.dist(f, p))
	s, d = "", "M" + "L".join(f"{a:.0f} {b:.0f}" for a, b in rim) + "z"
	for i, p in enumerate(rim):
		q = rim[(i + 1) % 14]
		for face in ((p, q, nearest(p)), (q, nearest(p), nearest(q))):
			light = -sum(v[1] for v in face) / 3 / 60 + sum(v[0] for v in face) / 3 / 110 + r.uniform(-.3, .3)
			s += path("M" + "L".join(f"{a:.0f} {b:.0f}" for a, b in face) + "z",
				mix("#f3dce4", "#ffffff" if light > 0 else "#b98aa6", min(1, abs(light))))
	s += path("M" + "L".join(f"{a:.0f} {b:.0f}" for a, b in folds) + "z", "#fff6f0")
	# What can still be read of it.
	s += stroke("M-26 -12q4 -7 8 0t8 0t8 0t8 0t8 0M-18 2q4 -7 8 0t8 0t8 0t8 0", "#8a2c54", 3.4, opacity=.7)
	return ((placed('<ellipse cx="0" cy="62" rx="70" ry="11" fill="#3c0a24" opacity=".4"/>', x, y, k) if y > 940
			else "")
		+ placed(path(d, "#f3dce4", stroke="#c79ab4", stroke_width="2") + s, x, y, k, r.uniform(-40, 40)))


def valentine(stage):
	"""Eleven drafts are on the floor. This is the twelfth."""
	s = ground((0, "#4a0f34"), (.35, "#8f2450"), (.56, "#c9506c"), (1, "#190b33"))
	for row in range(9):
		for i in range(11):
			x, y = -250 + i * 150 + row % 2 * 75, 60 + row * 120
			s += placed(path("M0 26C-40 -6 -26 -34 0 -14C26 -34 40 -6 0 26z", "#e8638c", opacity=.28), x, y, .9)
	s += glow(800, 560, 640, "#ffc48c", .8)
	# His lamp, his window, his wastepaper basket that has long given up.
	s += (path("M690 250h230l56 170H634z", "#f7a8b4")
		+ path("M690 250h70l-40 170h-86z", "#ffd0c8")
		+ '<rect x="794" y="420" width="22" height="600" fill="#e0ac5c"/>'
		+ stroke("M634 420H976", "#fff0c4", 8))
	him = like(PEOPLE["sm"]["Elias"], wears=menswear.waistcoat("rose", "midnight", neck=menswear.tie("wine")),
		pose=HEART_HELD, holds=accessories.letter(400, 660, -10, "rose"), lean=-2, tilt=6)
	s += stage.person(him, "shy", 480, 520, 1.12, low=1180)
	s += ('<rect x="-280" y="1010" width="1640" height="400" fill="#5a1a3c"/>'
		'<rect x="-280" y="1010" width="1640" height="12" fill="#f0a08c"/>')
	for i, (x, y, k) in enumerate(((130, 960, .9), (236, 984, .62), (40, 990, .7), (150, 874, .66), (860, 966, .84),
			(964, 984, .7), (766, 992, .56), (900, 886, .6), (1050, 960, .8), (-70, 960, .8), (340, 1000, .5))):
		s += crumpled(x, y, k, i)
	s += placed(
		path(shape("-50,0! 50,0! 56,60 40,96! -40,96! -56,60"), "#2c3a72")
			+ path("M-50 0H50V14H-50z", "#8fa2dc")
			+ placed(feather("#ffe9f2", "#d98aa8"), 4, 30, .36, 34),
		640, 922, .86)
	return s + dusk(1020, 260)


HEART_HELD = LAPEL


def mask(draw):
	def drawn(stage):
		p = like(NOEL)
		file, (x, y, w, h) = stage.studio.draw(p, getattr(accessories, draw)(p), (100, -60, 640, 560), 1.6)
		from stage import _data
		k = min(560 / w, 400 / h)
		return (f'<image x="{300 - w * k / 2:.0f}" y="{215 - h * k / 2:.0f}" width="{w * k:.0f}" height="{h * k:.0f}" '
			f'xlink:href="{_data(file.read_bytes(), "png")}"/>')
	return drawn


def ball(stage):
	"""A dressing room, one hour before."""
	s = ground((0, "#2c0f44"), (.4, "#6c2468"), (.6, "#a8447c"), (1, "#190b33"))
	s += "".join(path(brush(f"{x},-60 {x + 20},500 {x - 16},1240", 30, 50, 70), "#4a1658" if i % 2 else "#82306c",
			opacity=.7, filter="url(#soft12)")
		for i, x in enumerate(range(-260, 1360, 84)))
	n = name()
	glass = "M170 1010V470C170 160 910 160 910 470V1010z"
	s += (f'<linearGradient id="{n}" x2="1" y2="1"><stop offset="0" stop-color="#f3d0f0"/>'
			f'<stop offset=".5" stop-color="#a86cc0"/><stop offset="1" stop-color="#4a2a80"/></linearGradient>'
		+ glow(540, 600, 760, "#ffd0a0", .6)
		+ path(glass, f"url(#{n})"))
	# She has made up her mind. Nobody will know her.
	her = like(ROSE, wears=womenswear.jewelled(womenswear.gown("violet"), womenswear.pearls()), hair=hair.UP,
		pose=HEART, tilt=-5)
	s += clip(glass,
		stage.person(her, "happy", 540, 610, 1.02, flip=True, low=1010,
				content=figure.whole(her, "happy") + accessories.moth(her))
			+ path("M230 980L520 260H640L350 1000z", "#ffffff", opacity=.14)
			+ path("M700 1000L880 560V700L780 1000z", "#ffffff", opacity=.1))
	for w, c in ((64, "#7a4420"), (52, "#e0ac5c"), (14, "#fff0c4")):
		s += stroke(glass, c, w)
	for z in sample("170,1000 170,740 170,470 230,300 380,240 540,228 700,240 850,300 910,470 910,740 910,1000", 21):
		s += (glow(z.real, z.imag, 120, "#ffe08c", .9)
			+ f'<circle cx="{z.real:.0f}" cy="{z.imag:.0f}" r="22" fill="#fff8dc"/>')
	return s + dusk(940, 330)


def noel_icon(stage):
	"""His face, for the lobby."""
	him = like(NOEL, wears=menswear.suit("wine", menswear.cravat("ivory"), "plum"),
		hair=hats.topped(hair.SWEPT, red_hat), tilt=4, temper=SUNNY)
	n = name()
	ring = '<circle cx="200" cy="206" r="176" fill="#8a5424"/><circle cx="200" cy="204" r="172" fill="#f6d48c"/>'
	s = (f'<clipPath id="{n}"><path d="M40 -40H390V204A160 160 0 0 1 40 204z"/></clipPath>'
		+ ring
		+ '<circle cx="200" cy="204" r="160" fill="#1f5a6c"/>'
			'<circle cx="200" cy="204" r="110" fill="#5a9ab0" filter="url(#soft20)"/>')
	return s + group(stage.person(him, "happy", 190, 220, .78, low=420), clip_path=f"url(#{n})")


def love_letter(stage):
	"""Sealed in a hurry, before he changed his mind."""
	s = ('<rect x="-166" y="-106" width="332" height="220" rx="14" fill="#5a0f34" opacity=".4" '
		'transform="translate(0 12)"/><rect x="-166" y="-106" width="332" height="220" rx="14" fill="#f9b4c6"/>')
	s += (path("M-166 114L-20 0M166 114L20 0", "none")
		+ path("M-160 110L-24 -4H24L160 110z", "#f3a0b8")
		+ stroke("M-160 110L-24 -4M160 110L24 -4", "#d9748f", 4))
	s += (path("M-160 -102H160Q166 -96 160 -90L18 30Q0 44 -18 30L-160 -90Q-166 -96 -160 -102z", "#ffd0dc")
		+ stroke("M-160 -92L-18 30Q0 44 18 30L160 -92", "#d9748f", 4))
	heart = "0,62! -56,16 -62,-22 -34,-42 0,-18! 34,-42 62,-22 56,16"
	s += (path(shape(heart), "#6c0f30", opacity=.5, transform="translate(0 8)")
		+ path(shape(heart), "#c22846")
		+ crescent(heart, 8, -8, "#7c1434")
		+ crescent(heart, -6, 6, "#f88a9c"))
	return placed(s + stroke("M-20 2q6 -10 12 0t12 0t12 0", "#ffc4d0", 4), 200, 200, 1, -8)


SCENES = dict(christmas=christmas, valentine=valentine, ball=ball)
THINGS = dict(noel=(lambda stage: placed(noel(stage), 300, 0), 1500, 1080), noel_icon=(noel_icon, 400, 400),
	love_letter=(love_letter, 400, 400), mask_fox=(mask("fox"), 600, 430), mask_swan=(mask("swan"), 600, 430),
	mask_moth=(mask("moth"), 600, 430))
