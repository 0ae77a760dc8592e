"""Women's clothes, drawn on the build WOMAN. Each function makes an outfit of the cloths that it is given."""
from cloth import *


def pumps(cloth):
	"""Court shoes, toes to the right and a little to the front."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	out = ""
	shoe = ("345,2146! 341,2170 344,2190 360,2202 384,2216 414,2234 448,2242 470,2236 468,2226 444,2206 428,2196! "
		"424,2206 404,2204 380,2190 358,2170!")
	heel = "344,2180! 350,2210 352,2240! 360,2240! 364,2212 374,2204!"
	for dx in (134, 0):
		g = path(shape(heel), dark) + path(shape(shoe), middle) + crescent(shoe, 5, -7, dark, opacity=.8)
		g += path(brush("398,2210 424,2216 450,2228", 1, 6, 1), shine, opacity=.8)
		out += group(g, transform=f"translate({dx} 0)")
	return out


def boots(cloth):
	"""Rubber boots to the calf."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	boot = ("288,1850! 296,1960 316,2080 330,2150 332,2196 344,2214 400,2222 450,2236 478,2232 482,2216 468,2192 "
		"438,2164 420,2126 428,2066 431,1970 430,1852! 360,1862")
	out = ""
	for dx in (124, 0):
		g = (path(shape("334,2190! 478,2206! 479,2248! 448,2252 400,2240 340,2230!"), deep)
			+ path(shape(boot), middle)
			+ crescent(boot, 12, 0, dark, opacity=.7))
		g += path(brush("396,1880 394,1990 388,2100 400,2160 440,2196", 3, 12, 10, 4), shine, opacity=.5,
			filter="url(#soft1)")
		g += path(brush("289,1858 360,1870 430,1860", 8, 10, 8), light)
		out += group(g, transform=f"translate({dx} 0)")
	return out


def trousers(cloth, jacket=True):
	"""Long and narrow, in the shadow of the jacket above them."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	far = ("396,1000! 404,1150 408,1460 410,1660 432,1880 468,2070! 506,2082 548,2064! 546,1880 530,1660 546,1460 "
		"572,1280 574,1090 556,960 498,806!")
	near = ("290,806! 258,900 222,1010 212,1160 240,1440 272,1660 288,1880 326,2068! 366,2086 414,2072! 424,1880 "
		"420,1660 424,1440 426,1240 424,1090! 440,806!")
	out = ""
	for leg, crease, knee in ((far, "510,1090 490,1400 484,1660 500,1880 518,2090", "420,1640 470,1664 530,1650"),
			(near, "316,1000 322,1400 342,1660 354,1880 376,2090", "284,1650 336,1672 410,1646")):
		t = (path(brush(crease, 1, 6, 8, 12), dark, opacity=.6)
			+ path(brush(crease, .5, 4, 4, 5), shine, opacity=.45, transform="translate(7 0)"))
		for dy, width in ((0, 9), (34, 5), (-30, 5)):
			t += path(brush(knee, .5, width, .5), dark, opacity=.4, transform=f"translate(0 {dy})",
				filter="url(#soft2)")
		if leg is far:
			t += path(brush("420,1100 420,1400 420,1660 446,1880 474,2070", 16, 34, 34, 20, 4), deep, opacity=.45,
				filter="url(#soft4)")
		else:
			t += path(brush("424,1130 390,1150 340,1152", .5, 9, .5), dark, opacity=.5)
		if jacket:
			t += path(brush("180,1080 300,1110 420,1100 600,1076", 70), deep, opacity=.4, filter="url(#soft10)")
		out += path(shape(leg), f"url(#{cloth}-long)") + crescent(leg, -20, 0, dark, opacity=.4) + inside(leg, t)
	return out


def jeans(cloth):
	"""Trousers that are seen up to the waist."""
	front = path(shape("420,800! 502,800! 530,900 424,1040!"), f"url(#{cloth}-long)")
	seam = (path(brush("440,822 438,900 426,980", 1, 4, 1), CLOTHS[cloth][3], opacity=.8)
		+ stroke(line("452,824 450,900 434,964"), CLOTHS["gold"][1], 1.6, stroke_dasharray="6 5"))
	pockets = "".join(path(brush(l, 1, 4, 1), CLOTHS[cloth][3], opacity=.7)
		for l in ("330,824 316,870 262,896", "484,824 496,866 530,886"))
	return (front + trousers(cloth, False) + front.replace("420,800", "440,800") + seam + pockets + waistband(cloth)
		+ button(444, 822, 7))


def midi_skirt(cloth):
	"""From the waist to the calf, with a few deep folds."""
	return skirt(cloth, "290,800 258,892 228,1010 208,1200 196,1440 190,1700",
		"500,800 532,892 564,1010 582,1200 596,1440 604,1696",
		"222,1722 280,1726 320,1706! 366,1734 424,1736 462,1712! 500,1732 566,1724",
		((.14, .18, 44), (.36, .36, 56), (.62, .64, 50), (.84, .88, 40)))


def waistband(cloth):
	return piece(cloth, "288,794! 396,811 501,794! 506,828! 396,846 284,828!", 0, -8,
		folds=("288,814 396,830 502,812",))


def pendant():
	out = (stroke(line("352,420 384,486 424,512 454,490 466,436"), "#b98336", 2.6)
		+ stroke(line("352,419 384,485 424,511 454,489 466,435"), "#f9e3ad", 1.2))
	return (out + path("M424 511l7 11-7 15-7-15z", "#b473de") + path("M424 511l7 11-7 15z", "#7b3fa6")
		+ path("M424 511l7 11h-14z", "#e9ccff"))


def pearls():
	out = ""
	for z in sample("340,424 372,484 424,510 456,488 474,432", 23):
		out += (f'<circle cx="{z.real:.1f}" cy="{z.imag:.1f}" r="8" fill="#a98fb8"/>'
			f'<circle cx="{z.real + .6:.1f}" cy="{z.imag - .8:.1f}" r="7" fill="#f3e6ee"/>'
			f'<circle cx="{z.real + 2:.1f}" cy="{z.imag - 3:.1f}" r="2.4" fill="#fff"/>')
	return out


def jewelled(clothes, jewels):
	under, over = clothes
	return lambda p: under(p) + jewels, over


def brooch(x, y):
	at = f'transform="translate({x} {y})"'
	return (f'<g {at}><path d="M0 -16l14 14-14 14-14-14z" fill="#8a5a22"/>'
		f'<path d="M0 -14l12 12-12 12-12-12z" fill="#f0c878"/><circle cy="-2" r="6" fill="#7b3fa6"/>'
		f'<circle cx="2" cy="-4" r="2" fill="#e9ccff"/></g>')


def stars(outline, seed=5, count=60):
	"""Gold embroidery, thinner towards the bottom."""
	r, out = random.Random(seed), ""
	for _ in range(count):
		x, y, s = r.uniform(80, 740), 590 + 1560 * r.random() ** .8, r.uniform(3, 8.5)
		out += (f'<path d="M{x:.0f} {y - s:.0f}q{s * .2:.1f} {s * .8:.1f} {s:.1f} {s:.1f}'
			f'q{-s * .8:.1f} {s * .2:.1f} {-s:.1f} {s:.1f}q{-s * .2:.1f} {-s * .8:.1f} {-s:.1f} {-s:.1f}'
			f'q{s * .8:.1f} {-s * .2:.1f} {s:.1f} {-s:.1f}z" fill="#f9e3ad" opacity="{r.uniform(.55, 1):.2f}"/>')
	return inside(outline, out)


def gown(cloth, starry=False, sleeves=None):
	"""A long evening gown that leaves the shoulders free."""
	deep, shine = CLOTHS[cloth][3:]
	left = "292,806 262,892 232,1010 206,1230 178,1560 136,1880 70,2160"
	right = "498,806 530,892 562,1010 598,1230 640,1560 694,1880 768,2164"
	hem = ("104,2204 150,2206 186,2184! 226,2222 288,2222 330,2192! 376,2232 446,2230 486,2194! 528,2224 590,2220 "
		"626,2186! 668,2210 726,2200")
	bodice = ("258,592! 288,568 336,562 392,578 438,612! 470,578 508,560 540,560 556,576! 564,632 548,694 522,742 "
		"498,815! 396,830 290,815! 275,726 260,650")

	def under(p):
		# The hem's far side, then the near one.
		out = path(
			shape("92,2150! 130,2196 200,2204 250,2210 330,2210 410,2214 520,2212 600,2206 680,2200 740,2150! 600,2060 "
				"200,2060"),
			deep)
		out += "".join(inside(f"{x},2190! {x + 74},2190! {x + 74},2270! {x},2270!",
				group(pumps("gold"), transform="translate(4 8)"))
			for x in (402, 516))
		out += skirt(cloth, left, right, hem,
			((.08, .14, 60), (.25, .33, 70), (.44, .54, 84), (.62, .74, 70), (.82, .9, 44), (.16, .23, 26),
				(.53, .64, 30), (.73, .82, 26)))
		out += piece(cloth, bodice, 22, 0,
			folds=("300,590 340,616 400,642 436,642", "280,618 330,648 390,664 434,656",
				"546,588 516,612 478,632 444,642", "556,620 520,642 480,654 444,656"),
			soft=(("270,668 320,706 380,702 432,660", 22), ("442,660 480,698 524,694 562,650", 15)))
		out += inside(bodice,
			path(brush("438,614 440,660 428,740 414,830", .5, 3, 2, 1), deep, opacity=.5)
				+ path(brush("338,704 334,760 344,828", .5, 2.4, 1), deep, opacity=.5)
				+ path(brush("508,700 492,750 476,826", .5, 2.4, 1), deep, opacity=.5))
		if starry:
			out += stars(left + "! " + hem + " " + " ".join(reversed((right + "!").split()))) + stars(bodice, 3, 260)
		out += (path(brush("258,593 288,569 336,563 392,579 438,613", 3, 4, 3), "#f0c878")
			+ path(brush("438,613 470,579 508,561 540,561 556,577", 3, 4, 3), "#f0c878"))
		return (out
			+ path(shape("290,800! 396,815 499,800! 502,823! 396,840 287,823!"), "#d6a556")
			+ path(brush("293,806 396,821 496,806", 1, 4, 1), "#f9e3ad"))

	def band(p, which):
		s = sleeve(p["pose"], which, .2, .37, 6, 12, 11, 5)
		a, b = ([complex(x, y) for x, y, _ in s[i:i + 13]] for i in (0, 13))
		b = b[::-1]
		cross = lambda i, sag: [a[i] + (b[i] - a[i]) * k / 4 + sag * (1 - (k / 2 - 1) ** 2) for k in range(5)]
		return piece(cloth, s, 0, -12, folds=(cross(3, 10j), cross(6, 8j), cross(9, 6j)))
	return under, sleeves or band


def long_off_shoulder(cloth):
	"""Sleeves that begin below the shoulder and end in a point on the hand."""
	return lambda p, which: (sewn(cloth, p, which, .2, .97, 5, 8, 7, 6, 6, folds=elbow_folds(p["pose"], which))
		+ piece(cloth, sleeve(p["pose"], which, .19, .25, 10, 11), 0, -6, shade=.3))


def wrap(cloth, sleeves=None):
	"""A dress that laps over and is tied at the side."""
	deep, shine = CLOTHS[cloth][3:]

	def under(p):
		out = pumps("gold")
		out += path(shape("212,1560! 300,1590 420,1580 560,1560! 520,1480 240,1480"), deep)
		out += skirt(cloth, "292,806 262,892 228,1010 204,1200 186,1400 172,1580",
			"498,806 530,892 562,1010 586,1200 604,1400 622,1576",
			"206,1602 262,1606 300,1586! 344,1614 402,1616 440,1592! 480,1612 560,1604",
			((.14, .2, 44), (.34, .36, 50), (.8, .86, 40), (.93, .97, 22), (.24, .28, 20)))
		# The upper panel laps over from her left and falls in a long wave.
		out += inside(
			"292,806! 262,892 228,1010 204,1200 186,1400 172,1600! 622,1600! 604,1400 586,1200 562,1010 530,892 "
				"498,806!",
			path(brush("486,816 424,920 404,1080 416,1280 452,1470 462,1620", 2, 12, 18, 16, 20, 30), CLOTHS[cloth][2],
					opacity=.6)
				+ path(brush("492,816 434,920 416,1080 430,1280 468,1470 478,1620", .5, 5, 6, 5, 9), shine, opacity=.5))
		left = ("326,434! 282,454 256,464 250,560 262,650 276,730 290,815! 396,830 498,815! 512,780 440,680 366,580 "
			"332,490")
		right = ("484,436! 520,452 552,462 562,560 564,632 546,694 520,744 498,816! 420,824 340,780! 380,690 440,600 "
			"484,510")
		out += piece(cloth, left, 18, 0, folds=("290,812 360,760 440,700", "284,780 340,730 410,672"),
			soft=(("270,668 320,706 380,702 420,670", 20),))
		out += path(shape(right), deep, opacity=.4, transform="translate(-7 6)")
		out += piece(cloth, right, -14, 0, shade=.3,
			folds=("500,806 450,800 372,762", "516,760 460,760 394,716", "530,716 480,712 420,664"),
			soft=(("442,656 480,698 524,694 562,650", 14),))
		out += (path(brush("484,438 484,510 440,600 380,690 340,780", 1, 4, 4, 1), shine, opacity=.8)
			+ path(brush("327,436 332,490 366,580 410,638", 1, 4, 1), shine, opacity=.8))
		# Sash with a bow at the side.
		out += piece(cloth, "288,796! 396,814 500,796! 504,828! 396,846 284,828!", 0, -8,
			folds=("290,816 396,832 500,814",))
		for tail in ("318,826! 330,900 318,980 330,1040! 352,1034! 356,960 344,890 336,826!",
				"308,826! 300,890 280,950 276,1000! 300,1008! 314,950 326,890 326,826!"):
			out += path(shape(tail), deep, opacity=.4, transform="translate(-4 7)") + piece(cloth, tail, 8, 0)
		for loop in ("322,820! 290,786 258,790 254,822 272,846 300,838",
				"322,820! 350,782 384,786 390,818 372,842 346,836"):
			out += piece(cloth, loop, 0, -9,
				folds=("322,820 296,816 270,822",) if loop.startswith("322,820! 290") else ("322,820 350,814 374,818",))
		return out + piece(cloth, "308,806! 336,806! 340,840! 306,840!", 5, 0)
	return under, sleeves or short_sleeve(cloth)


def blazer(cloth, blouse=False):
	"""A fitted jacket with peaked lapels over a silk top, or a blouse closed to the neck."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	if blouse:
		out = piece("ivory",
			"336,436! 372,474 424,494 462,470 478,436! 530,470 520,700! 430,830! 400,830! 300,700 290,470!", 10, 0,
			folds=("344,462 384,512 430,526 474,496", "336,500 384,556 436,566 488,530",
				"340,560 390,612 440,616 484,580"))
	else:
		out = piece("ivory", "318,566! 352,588 430,630 500,584 526,566! 496,700! 430,830! 400,830!", 10, 0,
			soft=(("330,668 380,690 430,676", 14), ("440,676 480,688 516,664", 10)))
		out += path(brush("318,567 352,589 430,631 500,585 526,567", 1, 4, 4, 1), CLOTHS["ivory"][2])
	far = ("482,436! 520,450 556,464 566,560 564,640 544,700 520,750 506,800 534,890 562,980 582,1076! 520,1098 "
		"446,1096! 420,1000 414,900 414,800! 460,690 492,580 490,500")
	near = ("330,432! 290,450 252,464 246,560 254,650 270,730 284,800 256,890 222,980 200,1080! 270,1106 372,1110 "
		"424,1090! 432,1000 428,900 420,806! 380,700 340,590 328,500")
	out += piece(cloth, far, -16, 0, shade=.45, folds=("506,800 470,816 430,812", "516,770 486,800 440,806"),
		soft=(("470,690 510,706 556,660", 18),))
	out += inside(far, path(brush("540,660 510,760 506,860 530,1080", .5, 3, 2.4, 2), deep, opacity=.6))
	out += (path(shape(near), deep, opacity=.4, transform="translate(7 6)")
		+ piece(cloth, near, 20, 0, shade=.5, folds=("284,800 340,822 412,810", "274,770 330,804 404,800"),
			soft=(("262,668 310,710 372,700", 20),)))
	out += inside(near, path(brush("290,640 322,740 326,860 300,1100", .5, 3, 2.4, 2), deep, opacity=.6))
	for flap in ("246,934! 330,950! 330,978 244,962!", "478,950! 548,936! 556,962 480,978!"):
		out += path(shape(flap), deep, opacity=.5, transform="translate(-2 6)") + piece(cloth, flap, 0, -6)
	for lapel, fold in (
			("484,434! 506,476 528,540! 514,552! 548,576! 500,690 416,806! 462,690 492,580 488,500",
				"488,500 492,580 462,690 416,806"),
			("328,430! 304,480 286,548! 304,560! 268,588! 316,700 420,812! 380,700 340,590 330,500",
				"330,500 340,590 380,700 420,812")):
		out += revers(cloth, lapel, fold)
	out += path(brush("421,812 430,900 434,1000 426,1090", .5, 3, 2.4, 1), shine, opacity=.5)
	return out + button(406, 838, 9) + button(406, 880, 9)


def suit(cloth, blouse=False, jewels="", below=None):
	return lambda p: pumps("gold") + trousers(below or cloth) + blazer(cloth, blouse) + jewels, long_sleeve(cloth)


def blouse(cloth, below, bow=True, trousered=False):
	"""A silk blouse with a bow at the neck, tucked into a skirt or trousers."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	front = ("344,420! 316,444 262,464 234,478! 246,560 252,650 266,730 284,815! 396,834 506,815! 526,744 554,694 "
		"568,632 560,560 564,474! 530,458 484,440 458,420! 440,470 424,520! 396,486 366,450")

	def under(p):
		out = (pumps("midnight") + trousers(below)) if trousered else (pumps("midnight") + midi_skirt(below))
		out += piece(cloth, front, 20, 0, shade=.55,
			folds=("286,800 312,740 330,690", "318,812 340,760 352,716", "470,812 466,760 474,716",
				"500,806 500,760 516,710", "396,824 398,780 404,730"),
			soft=(("262,668 316,708 380,702 426,664", 20), ("440,664 480,700 526,694 562,650", 14)))
		out += path(brush("424,522 424,640 410,740 400,826", .6, 3, 2.6, 2), dark, opacity=.8)
		for y in (620, 690, 760):
			out += button(414 - (y - 620) * .06, y, 6, "oat")
		out += waistband(below)
		for collar in ("344,414! 322,436 300,478 306,512! 352,506 424,526! 392,486 362,448",
				"460,414! 482,436 500,474 500,508! 468,506 424,526! 444,486 454,448"):
			out += raised(cloth, collar)
		return out + (tied(cloth) if bow else "")
	return under, long_sleeve(cloth, .9, 6, 14, 16, 20, 22)


def tied(cloth):
	"""A soft bow below the throat."""
	out = ""
	for tail in ("418,540! 404,600 380,660 372,714! 396,726 410,718! 420,660 430,600 432,542!",
			"428,540! 440,600 450,650 470,690! 490,676! 478,620 452,570 438,538!"):
		out += raised(cloth, tail, folds=())
	for loop, fold in (("424,532! 384,498 346,500 334,526 350,556 390,556", "420,532 384,524 352,530"),
			("426,532! 460,496 496,498 508,522 492,552 456,554", "430,532 462,524 494,528")):
		out += raised(cloth, loop, folds=(fold,))
	return out + raised(cloth, "410,514! 440,514! 444,552! 408,552!")


def ribbed(cloth, outline, lines):
	dark, shine = CLOTHS[cloth][2], CLOTHS[cloth][4]
	return (piece(cloth, outline, 6, -3)
		+ inside(outline,
			"".join(stroke(l, dark, 2.6, opacity=.6) + stroke(l, shine, 1.4, opacity=.5, transform="translate(3 0)")
				for l in lines)))


def cable(cloth, spine, width=26, count=11):
	"""Two strands of wool twisted round each other."""
	dark, shine = CLOTHS[cloth][2], CLOTHS[cloth][4]
	z = sample(spine, count * 2 + 1)
	out = ""
	for i in range(0, len(z) - 2, 2):
		a, b = z[i], z[i + 2]
		n = (b - a) / abs(b - a) * 1j * width / 2
		out += path(
			brush([a + n, a + n * .5 + (b - a) * .3, b - n * .5 - (b - a) * .05, b - n], 1, width * .5, width * .5, 1),
			shine, opacity=.5)
		out += path(brush([a + n * .6, (a + b) / 2, b - n], .5, 4, 1.5), dark, opacity=.7)
	for side in (-1, 1):
		edge = [q
				+ (z[min(i + 1, len(z) - 1)] - z[max(i - 1, 0)]) / abs(z[min(i + 1, len(z) - 1)] - z[max(i - 1, 0)])
					* 1j * width * .72 * side
			for i, q in enumerate(z)]
		out += path(brush(edge, 1, 3, 1), dark, opacity=.55)
	return out


def jersey(cloth, below, shoes=boots):
	"""A thick fisherman's jersey with a roll neck."""
	front = ("340,440! 290,458 232,476! 236,560 244,660 252,750 250,850 238,936! 396,962 552,936! 542,850 538,750 "
		"560,690 572,632 562,560 566,472! 520,456 470,440! 424,470")
	band = "237,926! 396,952 553,926! 550,978 546,986! 396,1010 246,986! 242,976"
	neck = "338,390! 340,420 330,446! 370,486 424,498 472,476 480,440! 466,416 466,386! 440,416 400,424 362,412"

	def under(p):
		out = trousers(below) + shoes("marigold") if shoes is boots else trousers(below) + shoes("soot")
		out += piece(cloth, front, 24, 0, shade=.5, folds=("262,800 310,820 360,812", "534,790 490,812 450,806"),
			soft=(("256,690 316,724 384,716 430,690", 22), ("440,690 482,716 530,706 562,670", 14)))
		out += inside(front,
			"".join(cable(cloth, s)
				for s in ("330,486 322,640 322,800 312,960", "420,500 424,640 408,800 398,980",
					"506,478 516,620 492,790 490,960")))
		out += ribbed(cloth, band, [f"M{x:.0f} 920L{396 + (x - 396) * .98:.0f} 1016" for x in range(244, 556, 13)])
		out += path(shape(neck), CLOTHS[cloth][3], opacity=.4, transform="translate(-2 9)", filter="url(#soft3)")
		return (out
			+ ribbed(cloth, neck,
				[line(f"{340 + i * 12.4:.0f},{386 + 30 * math.sin(math.pi * i / 10):.0f} "
						f"{334 + i * 13.8:.0f},{440 + 46 * math.sin(math.pi * i / 10):.0f}")
					for i in range(11)]))

	def over(p, which):
		s = sleeve(p["pose"], which, .88, .99, 13, 13)
		a, b = ([complex(x, y) for x, y, _ in s[i:i + 13]] for i in (0, 13))
		b = b[::-1]
		lines = [f"M{(a[0] + (b[0] - a[0]) * k / 6).real:.0f} "
				f"{(a[0] + (b[0] - a[0]) * k / 6).imag:.0f}L{(a[12] + (b[12] - a[12]) * k / 6).real:.0f} "
				f"{(a[12] + (b[12] - a[12]) * k / 6).imag:.0f}"
			for k in range(1, 6)]
		return (sewn(cloth, p, which, 0, .9, 6, 14, 16, 18, 18, folds=elbow_folds(p["pose"], which))
			+ ribbed(cloth, s, lines))
	return under, over


def halter(cloth, band="gold", bracelets=True):
	"""A halter-neck dress, long and narrow."""
	def under(p):
		out = pumps("gold")
		out += skirt(cloth, "292,806 262,892 228,1010 212,1230 226,1560 230,1880 214,2110",
			"498,806 530,892 562,1010 572,1230 566,1560 576,1880 612,2100",
			"260,2136 330,2126 380,2102! 440,2140 540,2140",
			((.1, .16, 40), (.3, .3, 50), (.52, .5, 60), (.74, .78, 46), (.9, .92, 30)))
		return (out
			+ halter_top(cloth, band)
			+ piece(cloth, "290,798! 396,815 499,798! 502,828! 396,845 287,828!", 0, -8,
				folds=("288,816 396,832 500,814",)))
	return under, bangles if bracelets else no_sleeve


def halter_top(cloth, band="gold"):
	top = ("352,412! 330,470 280,556 254,604! 260,650 275,726 290,815! 396,830 498,815! 522,742 548,694 563,640 "
		"556,590! 520,540 480,470 462,412! 440,428 410,434 380,428")
	out = piece(cloth, top, 22, 0,
		folds=("366,428 340,520 300,600", "388,432 376,540 350,640", "412,434 420,540 420,650",
			"436,430 462,530 490,620", "452,424 492,510 530,590"),
		soft=(("270,668 320,706 380,702 432,660", 22), ("442,660 480,698 524,694 562,650", 15)))
	return (out
		+ path(shape("350,398! 380,418 410,424 440,418 464,398! 466,420! 440,440 410,446 380,440 348,420!"),
			f"url(#{band})")
		+ path(brush("350,404 380,424 410,430 440,424 465,404", 1, 4, 1), CLOTHS[band][4]))


def bangles(p, which):
	"""Two gold rings on the near arm."""
	out = ""
	arm = sample(p["pose"][which][0], 60)
	length = sum(abs(b - a) for a, b in zip(arm, arm[1:]))
	for before_hand in (72, 38) if which == "near" else ():
		around = sleeve(p["pose"], which, 1 - before_hand / length, 1, 0, 0)
		outer, inner = complex(*around[0][:2]), complex(*around[-1][:2])
		out += (path(brush([outer + (inner - outer) * k for k in (-.04, .3, .7, 1.04)], 13, 14, 13), "#c8913c")
			+ path(brush([outer + (inner - outer) * k for k in (-.02, .3, .7, 1.02)], 3, 6, 3), "#f9e3ad"))
	return out


def lace_collar(cloth, trim="ivory"):
	"""A plain dress, closed to the throat, with a lace collar and a row of small buttons."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	front = ("346,404! 322,440 262,464 234,478! 246,560 254,650 270,730 288,815! 396,832 502,815! 524,744 550,694 "
		"566,632 558,560 564,474! 530,458 484,440 460,404! 424,424 380,420")

	def under(p):
		out = (pumps("soot")
			+ midi_skirt(cloth)
			+ piece(cloth, front, 20, 0,
				soft=(("264,668 316,706 380,702 428,664", 20), ("440,664 480,700 526,694 562,650", 14)),
				folds=("290,806 330,770 352,720", "498,806 480,764 484,716")))
		out += path(brush("424,460 426,620 412,740 402,826", .6, 3, 2.6, 2), deep, opacity=.7) + waistband(cloth)
		for i in range(7):
			out += button(418 - i * 2.4, 540 + i * 42, 5.4)
		collar = ("344,408! 312,440 272,470 262,496 276,512 300,506 314,526 342,520 358,544 384,532 404,554 424,540! "
			"446,554 462,534 486,544 500,522 526,526 534,504 552,494 536,468 490,438 460,408! 424,436 382,432")
		out += (raised(trim, collar)
			+ stroke(line("286,492 330,500 384,516 424,522 468,516 516,496"), CLOTHS[trim][3], 1.6,
				stroke_dasharray="1 9"))
		out += raised(trim, "342,376! 346,400 344,420! 384,444 424,448 462,420! 460,396 458,372! 424,400 380,396")
		return out + brooch(424, 452)
	return under, long_sleeve(cloth, .95, 4, 12, 12, 10, 9, cuff=trim)


def shawl(clothes, cloth):
	"""A shawl over something else, held by a brooch. It hides the shoulders, so it lies above both sleeves."""
	under, over = clothes
	halves = (
		("478,424! 520,446 580,460 622,500 640,590 640,700 622,742! 560,716 490,680 424,640! 468,560 486,490",
			"500,470 560,560 600,700", "480,520 520,610 560,690"),
		("336,424! 290,446 220,464 174,500 152,590 140,700 158,748! 250,742 350,700 436,640! 380,560 344,490",
			"320,470 240,560 190,710", "340,520 300,620 240,720"))

	def draped(p, which):
		out = over(p, which)
		# Each half throws its shadow inwards, on her, not on the air beside her.
		for (outline, *folds), dx in zip(halves, (-10, 10)) if which == "near" else ():
			out += raised(cloth, outline, dx=dx, dy=6, folds=folds)
			fringe = sample(" ".join(outline.split()[6:9]).replace("!", ""), 15)
			out += "".join(path(brush([z, z + complex(-3, 16), z + complex(0, 34)], 3, 4, 1), CLOTHS[cloth][1])
				for z in fringe)
		return out + (brooch(430, 636) if which == "near" else "")
	return under, draped


def furred(clothes, cloth):
	"""A fur collar on something else. It lies above both sleeves."""
	under, over = clothes
	outline = ("330,400 290,436 236,470 206,520 240,576 300,560 360,600 424,640 488,596 540,560 592,566 616,512 "
		"580,464 520,436 484,400 476,470 424,540 356,480")
	return under, lambda p, which: over(p, which) + (fur(cloth, outline, 15, 34) if which == "near" else "")
