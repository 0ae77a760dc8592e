"""Men's clothes, drawn on the build MAN. Each function makes an outfit of the cloths that it is given."""
from cloth import *

SHIRT = ("326,424! 270,450 226,474! 222,590 238,660 254,740 262,830 250,1040! 562,1040! 546,830 560,740 582,650 "
	"590,580 598,476! 540,450 486,424! 474,490 436,610! 384,540 346,480")
CLOSED = ("330,410! 270,450 226,474! 222,590 238,660 254,740 262,830 250,1040! 562,1040! 546,830 560,740 582,650 "
	"590,580 598,476! 540,450 482,410! 440,452 380,448")


def shoes(cloth):
	light, middle, dark, deep, shine = CLOTHS[cloth]
	shoe = ("300,2150! 292,2186 296,2214 320,2224 380,2232 430,2240 466,2238 476,2224 462,2202 420,2186 392,2160 "
		"386,2146!")
	out = ""
	for dx in (156, 0):
		g = (path(shape("296,2210! 320,2224 380,2232 430,2240 470,2236! 474,2248 440,2254 300,2240!"), deep)
			+ path(shape(shoe), middle)
			+ crescent(shoe, 8, -10, dark, opacity=.8))
		g += path(brush("404,2190 436,2204 462,2220", 1, 8, 1), shine, opacity=.7)
		g += "".join(path(brush(f"{382 + i * 13},{2166 + i * 9} {396 + i * 13},{2164 + i * 9}", 3, 4, 3, count=4), deep)
			for i in range(3))
		out += group(g, transform=f"translate({dx} 0)")
	return out


def trousers(cloth):
	"""Straight legs with a crease; the far knee is bent a little."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	far = ("400,1000! 408,1150 418,1400 424,1640 436,1860 450,2150! 496,2164 550,2150! 558,1860 552,1640 566,1400 "
		"572,1200 562,1080 550,980!")
	near = ("262,980! 246,1080 238,1200 246,1420 262,1640 272,1860 288,2152! 344,2168 398,2152! 410,1860 408,1640 "
		"418,1400 424,1180 424,1060 430,980!")
	out = ""
	for leg, crease, knee in ((far, "500,1060 494,1400 490,1640 500,1880 506,2160", "430,1640 486,1668 550,1650"),
			(near, "332,1060 332,1420 336,1640 344,1880 348,2160", "262,1650 330,1676 406,1650")):
		t = (path(brush(crease, 1, 6, 8, 10), dark, opacity=.5)
			+ path(brush(crease, .5, 3.4, 3.4, 4), shine, opacity=.4, transform="translate(6 0)"))
		for dy, width in ((0, 9), (36, 6), (-34, 6), (430, 8), (462, 7)):
			t += path(brush(knee, .5, width, .5), dark, opacity=.45, transform=f"translate({dy * .05:.0f} {dy})",
				filter="url(#soft2)")
		if leg is far:
			t += path(brush("424,1100 420,1400 424,1660 440,1880 454,2160", 20, 40, 36, 24, 10), deep, opacity=.45,
				filter="url(#soft4)")
		t += path(brush("220,1080 300,1110 420,1104 590,1076", 70), deep, opacity=.4, filter="url(#soft10)")
		out += path(shape(leg), f"url(#{cloth}-long)") + crescent(leg, -20, 0, dark, opacity=.4) + inside(leg, t)
	return out


def collar(cloth="ivory", spread=0):
	"""Two points of a shirt collar, closed at the throat."""
	out = ""
	for outline in (f"330,392! 322,420 318,452 {318 - spread},494 {342 - spread},534! 380,500 424,488! 384,462 352,426",
			f"478,394! 486,420 492,448 {494 + spread},490 {478 + spread},526! 452,502 424,488! 448,462 466,428"):
		out += raised(cloth, outline, dx=-2, dy=9, shade=.5)
	return out


def tie(cloth):
	deep = CLOTHS[cloth][3]
	blade = "414,522! 398,600 392,670 430,752! 466,660 452,580 440,522!"
	return (raised(cloth, blade, dx=-5, shade=.7, folds=("420,540 424,600 436,660",))
		+ raised(cloth, "404,484! 446,484! 440,526! 414,528!", dx=-2, dy=4, folds=("410,490 420,508 418,522",)))


def cravat(cloth):
	"""A white cloth wound round the throat, its ends folded on the chest."""
	out = piece(cloth, "334,384! 332,430 340,470! 384,500 424,504 466,490 480,460! 480,420 474,388! 440,420 380,416", 8,
		-4, folds=("336,410 384,448 440,446 478,418", "338,438 390,478 440,474 480,444"))
	for outline, fold in (
			("420,494! 380,540 366,610 380,668! 410,690 436,672! 446,600 440,530", "416,510 396,570 400,650"),
			("424,494! 460,530 478,590 474,640! 446,660 420,640! 408,580 412,520", "430,510 446,560 442,640")):
		out += raised(cloth, outline, folds=(fold,))
	return out + raised(cloth, "402,478! 450,476! 454,512! 402,516!")


def waistcoat(cloth, below="midnight", shirt="ivory", neck=None, bow=False):
	"""An open shirt, a waistcoat, plain trousers. Something at the neck closes the shirt; a bow lies on the collar."""
	m = CLOTHS[cloth]
	panel = ("314,448! 270,462 254,478! 250,590 248,660 258,740 264,830 256,940 250,1036! 340,1060 420,1090! 436,1050! "
		"438,820! 396,720 350,600")
	far = ("498,448! 540,460 568,478! 574,590 576,650 558,740 546,830 552,940 560,1036! 500,1056 448,1092! 430,1050! "
		"434,820! 470,720 494,600")

	def under(p):
		out = shoes("soot") + trousers(below)
		out += piece(shirt, CLOSED if neck else SHIRT, 16, 0, soft=(("250,600 290,650 300,720", 14),),
			folds=("436,640 430,720 432,800",))
		for side, dx, folds in ((far, -18, ("542,830 500,846 450,836", "550,760 510,800 450,812")),
				(panel, 18, ("268,830 330,850 420,836", "262,760 320,806 410,816"))):
			out += (path(shape(side), m[3], opacity=.35, transform=f"translate({-dx / 4} 7)")
				+ piece(cloth, side, dx, -2, folds=folds))
		out += path(brush("314,448 350,600 396,720 438,820 437,1050", 1, 4, 4, 2), m[4], opacity=.7)
		for y in (850, 904, 958, 1012):
			out += button(422, y, 7.5)
		for pocket in ("300,930! 372,944! 371,958! 299,944!", "480,944! 534,934! 535,948! 480,958!"):
			out += (path(shape(pocket), m[2])
				+ path(brush(pocket.split("!")[0] + " " + pocket.split()[1].rstrip("!"), 2, 3, 2), m[4], opacity=.7))
		if neck:
			return out + (collar(shirt) + neck if bow else neck + collar(shirt))
		for flap in ("334,396! 316,420 292,470 300,528! 340,540 436,612! 384,556 350,470",
				"478,400! 498,424 526,470 520,524! 484,560 436,612! 464,556 476,482"):
			out += raised(shirt, flap, dy=9, shade=.8)
		return out
	return under, rolled_sleeve(shirt)


def open_shirt(cloth, below):
	"""A loose shirt, two buttons open."""
	def under(p):
		out = shoes("soot") + trousers(below)
		out += piece(cloth, SHIRT, 20, 0, shade=.6,
			soft=(("250,560 262,640 276,720", 16), ("580,570 566,650 552,720", 12)),
			folds=("436,612 428,760 424,1030", "262,840 320,860 400,850", "548,840 500,858 450,852",
				"270,780 320,820 390,832", "300,700 306,760 300,830", "540,700 530,760 536,820"))
		for y in (690, 780, 870, 960):
			out += button(434 - (y - 612) * .03, y, 6, "oat")
		for flap in ("334,396! 316,420 288,474 292,536! 340,546 436,616! 384,556 350,470",
				"478,400! 498,424 530,474 526,530! 484,562 436,616! 464,556 476,482"):
			out += raised(cloth, flap, dy=9, shade=.8)
		return out
	return under, rolled_sleeve(cloth)


def suit(cloth, neck, vest="plum", shirt="ivory", pin=True):
	"""Jacket, waistcoat, shirt, and something at the neck: a tie, a cravat."""
	front = (piece(vest, "344,590! 380,690 430,770! 474,680 498,590! 520,760 470,900! 380,900! 300,760", 10, 0)
		+ button(428, 806, 6.5)
		+ button(428, 846, 6.5)
		+ neck
		+ collar(shirt))
	return jacket(cloth, front, shirt,
		raised("ivory", "520,640! 552,622! 560,652! 534,664!", dx=-2, dy=4) if pin else "")


def bow_tie(cloth):
	"""Tied by hand, so one side is a little larger."""
	out = ""
	for wing, fold in (("416,480! 380,448 340,442 328,458 330,496 338,520 376,516", "412,482 376,478 340,482"),
			("434,480! 462,450 494,446 504,460 502,494 496,516 464,512", "438,482 468,478 494,480")):
		out += raised(cloth, wing, folds=(fold,), shade=.7)
	return out + raised(cloth, "406,460! 442,459! 445,502! 405,504!", dx=-2, dy=4, shade=.7)


def shirt_front():
	"""A starched front with pleats and three studs."""
	dark = CLOTHS["ivory"][2]
	pleats = "".join(
		path(brush(f"{x},540 {424 + (x - 424) * .9:.0f},700 {424 + (x - 424) * .5:.0f},840", 2, 4, 2), dark, opacity=.7)
		for x in (352, 370, 388, 406, 444, 460, 474, 488))
	return (pleats
		+ "".join(f'<circle cx="{x}" cy="{y}" r="8" fill="#7d5220"/>'
				f'<circle cx="{x + .6}" cy="{y - 1}" r="6.4" fill="#1d1330"/>'
				f'<circle cx="{x + 2}" cy="{y - 3}" r="2" fill="#fff"/>'
			for x, y in ((425, 580), (426, 660), (428, 740))))


def rose(x, y, cloth="rose"):
	"""In a buttonhole."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	leaves = "".join(path(shape(l), "#304f3a")
		for l in (f"{x - 4},{y + 10}! {x - 30},{y + 22} {x - 34},{y + 44}! {x - 12},{y + 36}",
			f"{x + 4},{y + 10}! {x + 26},{y + 20} {x + 34},{y + 38}! {x + 14},{y + 34}"))
	out = leaves + f'<circle cx="{x - 1}" cy="{y + 4}" r="25" fill="{deep}" opacity=".4"/>'
	for r, n, tone in ((15, 6, dark), (9, 5, middle), (4, 3, light)):
		out += "".join(f'<circle cx="{x + r * math.cos(a):.1f}" cy="{y + r * math.sin(a):.1f}" r="{r * .62 + 3:.1f}" '
				f'fill="{tone}" stroke="{deep}" stroke-width="1.2" stroke-opacity=".5"/>'
			for a in (math.tau * i / n + r for i in range(n)))
	return out + path(brush(f"{x - 4},{y - 2} {x + 3},{y - 5} {x + 6},{y + 2}", 1, 3, 1, count=6), shine)


def dinner_jacket(cloth, satin, neck):
	"""Black after sunset, with satin lapels, a bow tie and a rose."""
	return jacket(cloth, shirt_front() + collar() + neck, "ivory", rose(532, 640), satin)


def tail_coat(cloth="soot", satin="slate"):
	"""White tie: the coat doesn't close, and the waistcoat is as white as the rest."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	near = ("330,404! 274,450 224,474! 220,570 226,650 246,740 262,810 258,900 250,966! 300,960 340,930! 352,800 "
		"340,660 318,530")
	far = ("484,404! 530,434 572,455 600,472! 592,560 590,640 572,720 552,800 550,890 562,960! 530,956 500,930! "
		"504,800 512,660 506,530")

	def under(p):
		out = (shoes("soot")
			+ "".join(raised(cloth, t)
				for t in ("262,900! 246,1200 262,1560! 330,1570! 350,1200 340,930!",
					"552,900! 566,1200 556,1560! 500,1570! 480,1200 500,930!"))
			+ trousers(cloth))
		out += piece("ivory", CLOSED, 16, 0, shade=.3) + shirt_front()
		out += (raised("ivory",
				"322,560! 372,700 426,800! 476,700 516,560! 530,800 500,930! 430,972! 400,960! 336,930! 310,760",
				shade=.4)
			+ "".join(button(x, y, 6.5, "ivory") for y in (840, 890, 936) for x in (400, 452)))
		out += collar() + bow_tie("ivory")
		for side, dx, folds in ((far, -16, ("548,850 530,874 506,868",)), (near, 20, ("262,860 300,888 344,872",))):
			out += (path(shape(side), deep, opacity=.4, transform=f"translate({dx / 3:.0f} 6)")
				+ piece(cloth, side, dx, 0, shade=.5, folds=folds))
		for lapel in ("484,406! 514,462 546,540! 528,556! 566,590! 548,720 504,900! 510,770 516,650 504,530",
				"330,406! 298,462 270,544! 290,558! 252,594! 290,720 344,900! 346,770 332,640 318,530"):
			out += (path(shape(lapel), deep, opacity=.55, transform="translate(-3 8)")
				+ path(shape(lapel), f"url(#{satin})")
				+ crescent(lapel, 5, -8, CLOTHS[satin][2], opacity=.5)
				+ stroke(shape(lapel), CLOTHS[satin][4], 1.8, opacity=.6))
		return out + "".join(button(x, y, 8) for x, y in ((296, 800), (300, 850), (532, 800), (530, 850)))
	return under, long_sleeve(cloth, .94, 4, 10, 12, 12, 12, cuff="ivory")


def jacket(cloth, front, shirt="ivory", breast="", lapel=None):
	"""A jacket over whatever is below it, with lapels of its own cloth or of another."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	far = ("484,404! 530,434 572,455 600,472! 592,560 590,640 572,720 552,800 546,860 560,960 574,1070 578,1130! "
		"520,1150 452,1146! 432,1060 424,960 420,874! 466,780 496,660 500,540")
	near = ("330,404! 274,450 224,474! 220,570 226,650 246,740 262,810 262,870 246,960 230,1060 224,1130! 300,1156 "
		"380,1156 428,1140! 440,1050 436,960 424,874! 372,760 336,640 322,530")

	def under(p):
		out = shoes("soot") + trousers(cloth)
		out += piece(shirt, CLOSED, 16, 0, shade=.3) + front
		out += piece(cloth, far, -16, 0, shade=.45, folds=("548,850 506,874 440,868", "556,800 520,850 452,860"),
			soft=(("500,700 540,720 586,660", 18),))
		out += inside(far, path(brush("574,690 540,800 540,900 560,1130", .5, 3, 2.4, 2), deep, opacity=.6))
		out += (path(shape(near), deep, opacity=.4, transform="translate(7 6)")
			+ piece(cloth, near, 20, 0, shade=.5, folds=("262,860 330,888 412,872", "256,800 320,862 400,864"),
				soft=(("236,668 290,716 350,706", 20),)))
		out += inside(near, path(brush("262,670 300,780 302,900 280,1140", .5, 3, 2.4, 2), deep, opacity=.6))
		for flap in ("262,980! 350,998! 350,1028 260,1010!", "486,998! 552,984! 558,1012 488,1028!"):
			out += raised(cloth, flap, dx=-2, dy=6)
		for edge, fold in (
				("484,406! 514,462 546,540! 528,556! 568,586! 520,710 420,878! 468,770 498,650 502,530",
					"502,530 498,650 468,770 420,878"),
				("330,406! 298,462 270,544! 290,558! 252,590! 306,730 422,880! 372,760 336,640 322,530",
					"322,530 336,640 372,760 422,880")):
			out += revers(cloth, edge, fold, lapel)
		return (out
			+ breast
			+ path(brush("424,884 436,970 440,1060 430,1140", .5, 3, 2.4, 1), shine, opacity=.5)
			+ button(414, 904, 9))
	return under, long_sleeve(cloth, .94, 4, 10, 12, 12, 12, cuff=shirt)


def uniform(cloth, sash):
	"""A court uniform: closed to the chin, gold cords, a broad ribbon from the shoulder."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	front = ("330,392! 322,424 270,452 224,474! 220,570 226,650 246,740 262,810 262,870 246,960 232,1060! 400,1090 "
		"574,1060! 560,960 546,860 552,800 572,720 590,640 592,560 598,474! 540,450 488,424 480,392! 440,424 380,420")
	band = "486,436! 540,454 566,462! 470,660 330,860 256,940! 262,860 258,800 380,640"

	def under(p):
		out = (shoes("soot")
			+ trousers("ivory")
			+ piece(cloth, front, 22, 0, soft=(("236,668 290,716 400,706", 20), ("440,700 540,720 586,660", 18)),
				folds=("262,850 330,878 412,862", "548,850 506,874 440,868")))
		out += path(brush("424,430 430,640 426,860 420,1080", 2, 5, 5, 3), CLOTHS["gold"][1])
		for i in range(6):
			y, reach = 520 + i * 62, 66 - i * 4
			out += (path(
					brush(f"{424 - reach},{y} {400},{y + 8} {424},{y + 4} {450},{y + 8} {430 + reach * .8:.0f},{y - 2}",
						5, 6, 5),
					CLOTHS["gold"][1])
				+ button(424, y + 4, 8))
		out += raised(sash, band, folds=("520,462 440,640 300,840", "500,456 420,620 280,820"))
		out += (raised(cloth,
				"332,384! 328,430 338,462! 384,490 424,494 466,480 482,454! 484,420 476,388! 440,420 380,416", dy=6)
			+ path(brush("336,458 384,488 424,492 466,478 480,454", 4, 6, 4), CLOTHS["gold"][1])
			+ path(brush("334,390 380,420 440,422 474,392", 3, 5, 3), CLOTHS["gold"][1]))
		star = " ".join(f"{300 + math.sin(i * math.pi / 8) * (30 if i % 2 == 0 else 13):.0f},"
				f"{640 - math.cos(i * math.pi / 8) * (30 if i % 2 == 0 else 13):.0f}!"
			for i in range(16))
		return (out
			+ path(shape(star), "#7d5220", transform="translate(-2 4)")
			+ path(shape(star), "url(#gold)")
			+ '<circle cx="300" cy="640" r="9" fill="#7b3fa6"/><circle cx="303" cy="637" r="3" fill="#e9ccff"/>')

	def over(p, which):
		out = long_sleeve(cloth, .94, 4, 10, 12, 12, 12, cuff="ivory")(p, which)
		x, way = (236, 1) if which == "near" else (590, -1)
		board = (f"{x + 44 * way},446! {x},456 {x - 44 * way},486! {x - 50 * way},512 {x - 30 * way},520! "
			f"{x + 10 * way},496 {x + 52 * way},478!")
		fringe = "".join(path(
				brush(f"{x + (k * 9 - 46) * way},{508 - k * 4} {x + (k * 9 - 52) * way},{536 - k * 3}", 6, 7, 5,
					count=5),
				CLOTHS["gold"][1 + k % 2])
			for k in range(8))
		return out + fringe + raised("gold", board, dx=0, dy=5)
	return under, over


def jersey(cloth, below):
	"""A thick jersey with a round neck, over a shirt."""
	front = ("320,426! 270,450 222,474! 218,580 228,660 244,750 250,850 240,1000! 400,1030 572,1000! 560,850 562,750 "
		"588,650 598,570 602,474! 540,450 492,426! 460,474 420,490 370,478")
	band = "238,992! 400,1022 573,992! 570,1046 566,1056! 400,1086 248,1056! 242,1046"
	dark, shine = CLOTHS[cloth][2], CLOTHS[cloth][4]

	def under(p):
		out = shoes("soot") + trousers(below) + piece("slate", CLOSED, 16, 0) + collar("slate")
		out += piece(cloth, front, 24, 0, folds=("262,860 320,884 380,872", "546,850 500,880 452,872"),
			soft=(("236,690 310,734 400,722", 22), ("450,710 520,736 580,680", 18)))
		rows = "".join(
			path(brush(f"230,{y} 330,{y + 20} 420,{y + 24} 520,{y + 16} 596,{y - 4}", 2, 3, 2), dark, opacity=.3)
			for y in range(520, 1010, 15))
		pattern = "".join(path(
				brush(
					[complex(x + k * 12, 596 + 12 * (k % 2) + (x + k * 12 - 424) ** 2 * -.0003 + dy) for k in range(3)],
					5, 5, 5, count=3),
				shine, opacity=.55)
			for dy in (0, 44) for x in range(226, 596, 24))
		out += inside(front, rows + pattern)
		lines = [f"M{x} 990L{400 + (x - 400) * .98:.0f} 1090" for x in range(244, 580, 13)]
		out += piece(cloth, band, 6, -3) + inside(band, "".join(stroke(l, dark, 2.6, opacity=.6) for l in lines))
		return (out
			+ path(brush("318,428 370,480 420,492 462,476 494,428", 12, 17, 12), CLOTHS[cloth][1])
			+ path(brush("318,423 370,474 420,486 462,470 494,422", 1, 3, 1), shine, opacity=.7))
	return under, long_sleeve(cloth, .95, 6, 14, 16, 16, 14)


def oilskin(cloth, inner="navy"):
	"""A yellow coat for the boat, open over a striped jersey; a scarf against the wind."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	near = ("326,420! 268,446 216,474! 212,580 222,680 240,780 240,900 222,1090! 300,1110 380,1104! 388,900 372,700 "
		"352,540")
	far = ("488,420! 544,446 604,474! 602,580 598,680 574,780 570,900 586,1090! 530,1106 470,1104! 474,900 486,700 "
		"496,540")

	def under(p):
		out = shoes("soot") + trousers("navy") + piece("ivory", CLOSED, 12, 0)
		out += inside(CLOSED,
			"".join(path(brush(f"220,{y} 330,{y + 14} 430,{y + 18} 600,{y}", 13, 15, 13), CLOTHS[inner][1])
				for y in range(500, 1050, 34)))
		for panel, dx in ((far, -18), (near, 20)):
			out += raised(cloth, panel, dx=-dx / 4, dy=7, shade=.5)
			out += inside(panel,
				path(
					brush("250,700 300,760 340,880", 1, 12, 1) if panel is near
						else brush("580,700 540,760 510,880", 1, 12, 1),
					dark, opacity=.5, filter="url(#soft3)"))
		out += (path(brush("356,560 374,700 390,900 382,1100", 3, 5, 5, 3), shine, opacity=.8)
			+ path(brush("494,560 484,700 472,900 470,1100", 3, 5, 5, 3), deep, opacity=.4))
		for y in (650, 760, 870):
			out += (path(brush(f"{352 + (y - 650) * .12:.0f},{y} {330},{y + 4} {306},{y - 2}", 8, 9, 8),
					CLOTHS["oat"][1])
				+ button(322, y + 2, 8, "oat"))
		scarf = "318,404! 306,446 318,490 370,530 430,540 478,516 504,470 498,426 484,398! 440,430 370,430"
		out += raised("rust", "384,520! 366,620 360,700 356,760! 404,772 420,762! 424,680 430,600 432,530!",
			folds=("398,540 386,640 384,760",))
		return out + raised("rust", scarf, folds=("314,440 380,490 450,486 500,446", "322,474 390,520 450,512 492,480"))
	return under, long_sleeve(cloth, .93, 8, 16, 18, 18, 18, cuff=inner)


def apron(shirt, cloth="ivory"):
	"""A baker's: rolled sleeves, a bib, a neckerchief, and flour on all of it."""
	def under(p):
		out = (shoes("soot")
			+ trousers("slate")
			+ piece(shirt, CLOSED, 20, 0, shade=.5,
				soft=(("250,560 262,640 276,720", 16), ("580,570 566,650 552,720", 12)))
			+ collar(shirt))
		bib = "318,600! 400,620 500,600! 514,760 560,820! 556,1060! 400,1090 252,1060! 256,820! 306,760"
		for strap in ("334,620 320,540 300,456", "488,620 506,540 524,452"):
			out += (path(brush(strap, 22, 22, 22), CLOTHS[cloth][2], transform="translate(-3 5)")
				+ path(brush(strap, 20, 20, 20), CLOTHS[cloth][1]))
		out += raised(cloth, bib,
			folds=("262,850 340,874 430,868", "550,850 490,872 430,868", "330,640 336,720 326,780"))
		r = random.Random(6)
		out += inside(bib,
			"".join(f'<circle cx="{r.gauss(450, 50):.0f}" cy="{r.gauss(720, 40):.0f}" r="{r.uniform(2, 9):.1f}" '
					f'fill="#ffffff" opacity=".9"/>'
				for _ in range(30)))
		knot = raised("rose", "330,404! 322,448 344,486! 390,520 430,522 474,496 492,452! 484,404! 440,452 380,448",
			folds=("334,430 384,480 440,484 484,440",))
		for end in ("424,512! 396,560 372,590! 410,596 440,540!", "432,512! 456,552 486,580! 494,548 452,508!"):
			knot += raised("rose", end)
		return out + knot + raised("rose", "408,500! 446,498! 450,534! 408,538!", dx=-2, dy=4)
	return under, rolled_sleeve(shirt)


def coat(cloth):
	"""Long and heavy, buttoned across, with a collar that keeps the wind from the ears."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	far = ("480,420! 540,450 606,474! 604,580 598,680 574,780 566,900 590,1130! 520,1150 440,1146! 430,900 440,700 "
		"470,540")
	near = ("330,420! 268,448 214,474! 210,580 220,680 240,780 246,900 220,1130! 300,1156 470,1150! 490,900 500,740 "
		"510,600! 430,560 360,510")

	def under(p):
		out = (shoes("soot")
			+ trousers("soot")
			+ piece("ivory", CLOSED, 12, 0)
			+ piece(cloth, far, -16, 0, shade=.45, folds=("556,830 520,858 500,862",)))
		out += (path(shape(near), deep, opacity=.4, transform="translate(8 6)")
			+ piece(cloth, near, 20, 0, shade=.5, folds=("252,840 330,872 480,862",),
				soft=(("236,668 290,716 350,706", 20),)))
		out += (path(brush("510,600 500,740 490,900 480,1146", .5, 4, 4, 2), shine, opacity=.6)
			+ "".join(button(x, y, 11) for y in range(690, 1100, 100) for x in (350, 474)))
		for flap in ("486,330! 520,356 548,420 556,490! 520,560 480,596! 452,560 470,500 486,420",
				"326,336! 286,366 250,424 236,500! 290,556 372,604! 420,584! 372,530 336,460"):
			out += (path(shape(flap), deep, opacity=.5, transform="translate(-3 10)")
				+ piece(cloth, flap, 10, -6, shade=.6)
				+ stroke(shape(flap), shine, 2.4, opacity=.5))
		return out
	return under, long_sleeve(cloth, .95, 8, 16, 18, 18, 16)


def blown_scarf(cloth, stripes="ivory"):
	"""Wound once round the neck; the rest of it follows later."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	tail = "330,470! 250,440 170,470 90,420 10,452! 0,520 20,556! 100,520 180,566 260,530 350,560!"
	bars = "".join(path(brush(b, 13, 15, 13), CLOTHS[stripes][1])
		for b in ("60,428 66,480 74,536", "104,420 108,476 118,530", "24,444 30,500 40,550"))
	out = raised(cloth, tail, folds=("330,510 250,480 170,516 90,470 20,500",)) + inside(tail, bars)
	ring = "318,392! 300,440 306,500 350,548 424,566 486,540 516,486 508,430 488,388! 440,430 370,430"
	return out + raised(cloth, ring, folds=("310,440 380,496 450,492 506,446", "312,478 390,530 450,524 502,486"))


def caped(clothes, cloth):
	"""A coachman's cape: three collars, one on the other, for people who want to be seen leaving."""
	under, over = clothes
	collars = (("484,416! 540,446 604,474 640,520! 634,590! 570,590 520,570 500,540! 500,480", -10),
		("334,416! 270,446 206,476 170,530! 178,600! 250,600 300,580 332,552! 330,480", 10))

	def draped(p, which):
		out = over(p, which)
		for size in (2, 1, 0) if which == "near" else ():
			wider = lambda x, y: (408 + (x - 408) * (1 + size * .1), 430 + (y - 430) * (1 + size * .26))
			for text, dx in collars:
				outline = points(text, wider)
				out += raised(cloth, outline, dx=dx, dy=7) + stroke(shape(outline), CLOTHS[cloth][4], 2.4, opacity=.5)
		return out
	return under, draped


def strapped(clothes, cloth):
	"""A strap across the chest, of a bag that hangs behind."""
	under, over = clothes
	strap = "486,440 440,560 360,740 262,900"
	return (lambda p: under(p)
			+ path(brush(strap, 34, 34, 34), CLOTHS[cloth][3], opacity=.4, transform="translate(-5 9)")
			+ path(brush(strap, 32, 32, 32), CLOTHS[cloth][1])
			+ path(brush(strap, 3, 4, 3), CLOTHS[cloth][4], opacity=.7, transform="translate(10 4)"),
		over)
