"""Clothes for a ball: gowns, and three costumes that have to sing again on Monday."""
from menswear import rose
from womenswear import *


def flounce(cloth, top, depth, waves, trim=None, flare=0):
	"""A gathered strip of cloth that hangs from a line, wider at the hem."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	z = sample(top, waves * 4 + 1)
	wave = min(9, depth * .13)
	hem = [q + depth * 1j + complex(0, (0, wave, 0, -wave)[i % 4]) + complex(flare * (i / len(z) - .5) * 2, 0)
		for i, q in enumerate(z)]
	outline = ([(q.real, q.imag, i in (0, len(z) - 1)) for i, q in enumerate(z)]
		+ [(q.real, q.imag, i in (0, len(z) - 1)) for i, q in enumerate(reversed(hem))])
	folds = "".join(path(brush([z[i], z[i] + (hem[i] - z[i]) * .5, hem[i]], 2, 9, 16, count=3), dark, opacity=.6)
			+ path(brush([z[i - 1], z[i - 1] + (hem[i - 1] - z[i - 1]) * .5, hem[i - 1]], 1, 6, 9, count=3), shine,
				opacity=.4)
		for i in range(3, len(z), 4))
	out = (path(shape(outline), deep, opacity=.4, transform="translate(-3 10)")
		+ path(shape(outline), f"url(#{cloth}-long)" if z[0].imag > 1000 else f"url(#{cloth})")
		+ inside(outline, folds))
	return (out
		+ (path(brush(hem, 9, 9, 9), CLOTHS[trim][1]) + path(brush(hem, 1, 3, 1), CLOTHS[trim][4], opacity=.6) if trim
			else ""))


def bow(cloth, x, y, size=1.):
	out = ""
	for text in ("0,0! -30,-26 -66,-24 -74,0 -62,22 -28,18", "0,0! 28,-26 60,-24 68,0 58,20 26,18",
			"-4,8! -20,40 -40,64! -16,66 6,20!", "4,8! 18,40 38,60! 16,66 -4,20!"):
		out += raised(cloth, text)
	return group(out + raised(cloth, "-13,-14! 13,-14! 13,16! -13,16!", dx=-2, dy=4),
		transform=f"translate({x} {y}) scale({size})")


def carmen(cloth="rose", lace="soot"):
	"""Red to the floor, black lace, and a rose where the knife isn't."""
	below, _ = gown(cloth)

	def under(p):
		out = below(p)
		for y, width, wave in ((1880, 292, 9), (1680, 250, 8), (1480, 212, 7)):
			out += flounce(cloth,
				f"{402 - width},{y + 20} {402 - width * .5},{y + 44} 402,{y + 50} {402 + width * .5},{y + 44} "
					f"{408 + width},{y + 16}",
				236, wave, lace, 56)
		sash = "286,790! 396,812 502,790! 520,880 470,940! 380,960 270,900!"
		return (out
			+ raised(lace, sash, folds=("290,820 390,850 500,820", "280,860 380,900 500,860"))
			+ rose(478, 838, "wine"))

	def over(p, which):
		# It runs round both arms and the breast, so it lies above them all.
		edge = "176,566 222,560 262,566 340,592 436,614 510,588 556,566 618,556"
		return (flounce(cloth, edge, 104, 7, lace)
				+ path(brush(edge, 12, 14, 14, 12), CLOTHS[lace][1])
				+ rose(514, 606, "wine")
			if which == "near" else "")
	return under, over


def countess(cloth="violet", trim="ivory", bows="gold"):
	"""Rococo: a ladder of bows, lace to the elbow, and a pocket for love letters at the waist."""
	below, _ = gown(cloth)

	def under(p):
		out = below(p)
		front = "330,836! 396,850 460,836! 520,1200 560,1700 610,2190! 486,2230 320,2224 200,2190! 250,1700 290,1200"
		out += piece(trim, front, 16, 0, shade=.4,
			folds=("350,860 310,1300 280,2000", "396,860 396,1300 390,2000", "440,860 480,1300 520,2000"))
		out += (flounce(trim, "222,2010 300,2030 400,2036 500,2030 590,2006", 90, 6, bows)
			+ flounce(trim, "250,1840 330,1858 400,1862 480,1858 562,1836", 90, 5, bows))
		for edge in ("328,836 290,1200 250,1700 196,2190", "462,836 522,1200 562,1700 614,2190"):
			out += path(brush(edge, 14, 22, 28, 30), CLOTHS[bows][1]) + path(brush(edge, 2, 4, 6, 6), CLOTHS[bows][4])
		stomacher = "352,604! 436,626 512,596! 490,720 424,838! 372,720"
		out += piece(trim, stomacher, 10, 0, shade=.35) + stroke(shape(stomacher), CLOTHS[bows][1], 5)
		return out + bow(bows, 426, 800, .5) + bow(bows, 430, 736, .66) + bow(bows, 434, 660, .84)

	def over(p, which):
		s = (sewn(cloth, p, which, .19, .5, 8, 16, 20, 16, folds=elbow_folds(p["pose"], which)[:1])
			+ piece(cloth, sleeve(p["pose"], which, .18, .25, 12, 13), 0, -6, shade=.3))
		outer, inner = (sample(c, 41) for c in p["pose"][which])
		a = outer[20]
		b = min(inner, key=lambda z: abs(z - a))
		cuff = [(z.real, z.imag) for z in (a + (a - b) * .34, (a + b) / 2 + 8j, b + (b - a) * .3)]
		s += flounce(trim, cuff, 92, 3, trim) + flounce(trim, cuff, 56, 3, bows)
		if which == "far":
			return s
		lace = "250,586 288,566 338,560 392,576 438,612 472,578 510,558 558,572"
		return s + flounce(trim, lace, 30, 17) + path(brush(lace, 5, 6, 5), CLOTHS[bows][1])
	return under, over


def page(cloth="emerald", cape="plum", trim="gold"):
	"""Cherubino's doublet: slashed sleeves, a lace collar, a short cape, and trousers that one can jump in."""
	light, middle, dark, deep, shine = CLOTHS[cloth]

	def under(p):
		legs = p["build"]["legs"]
		out = pumps("soot")
		for which in ("far", "near"):
			out += (path(shape(legs[which]), CLOTHS["ivory"][1])
				+ crescent(legs[which], -14, 0, CLOTHS["ivory"][2], opacity=.8))
		for puff, folds in (
				("400,1000! 396,1200 416,1420 440,1500! 500,1520 556,1490! 596,1340 590,1150 566,980!",
					("450,1060 440,1260 462,1480", "520,1060 530,1260 520,1490")),
				("240,960! 196,1140 200,1340 260,1500! 330,1530 414,1500! 436,1340 440,1150 440,1000!",
					("290,1040 262,1240 300,1490", "360,1060 350,1260 356,1500"))):
			out += (piece(cape, puff, 18, 0, folds=folds)
				+ inside(puff, "".join(path(brush(f, 4, 18, 4), CLOTHS[trim][1], opacity=.8) for f in folds)))
		for band in ("262,1496 330,1522 412,1498", "442,1498 500,1514 556,1486"):
			out += (path(brush(band, 26, 28, 26), CLOTHS[trim][1])
				+ bow(trim, *map(float, band.split()[0].split(",")), .5))
		front = ("344,414! 316,444 262,464 234,478! 246,560 254,650 270,730 286,812 262,900 240,980! 330,1010 "
			"400,1016! 424,960! 450,1014 520,1000 560,970! 530,890 504,812! 526,744 552,694 568,632 560,560 564,474! "
			"530,458 484,440 460,414! 440,440 400,444")
		out += piece(cloth, front, 22, 0, folds=("286,806 340,826 410,816", "502,800 470,820 430,816"),
			soft=(("264,668 316,706 380,702 428,664", 20), ("440,664 480,700 526,694 562,650", 14)))
		for x in (312, 362, 480, 522):
			slash = f"{x},560 {x + (424 - x) * .1:.0f},660 {x + (424 - x) * .2:.0f},760"
			out += path(brush(slash, 1, 15, 1), deep) + path(brush(slash, .5, 9, .5), CLOTHS["ivory"][1])
		out += path(brush("424,470 428,620 420,800 418,960", 14, 16, 14, 12), CLOTHS[trim][1])
		for i in range(6):
			out += (path(brush(f"{384 + i},{548 + i * 52} 424,{556 + i * 52} {462 - i},{546 + i * 52}", 5, 7, 5),
					CLOTHS[trim][2])
				+ button(424, 552 + i * 52, 9))
		return out + path(brush("286,806 396,826 504,806", 20, 22, 20), CLOTHS["soot"][1]) + button(420, 824, 13)

	def over(p, which):
		lower = sewn(cloth, p, which, .3, .95, 4, 6, 6, 6, 7, folds=elbow_folds(p["pose"], which))
		puff = sleeve(p["pose"], which, 0, .38, 10, 34, 40, 10)
		a, b = ([complex(x, y) for x, y, _ in puff[i:i + 13]] for i in (0, 13))
		b = b[::-1]
		panes = "".join(path(brush([p_ + (q - p_) * k for p_, q in zip(a, b)], 2, 15, 19, 15, 2), CLOTHS["ivory"][1])
				+ path(brush([p_ + (q - p_) * (k + .07) for p_, q in zip(a, b)], 1, 4, 5, 4, 1), deep, opacity=.6)
			for k in (.16, .4, .64, .86))
		out = (lower
			+ piece(cloth, puff, 0, -10, shade=.4)
			+ inside(puff, panes)
			+ path(brush([a[-1] + (b[-1] - a[-1]) * k for k in (-.04, .3, .7, 1.04)], 15, 17, 15), CLOTHS[trim][1]))
		if which == "far":
			return out
		# The cape hangs from one shoulder, the collar lies on everything.
		drape = "330,430! 250,446 176,480 130,560 108,700 96,860! 150,880 200,850! 214,700 250,560 330,500!"
		out += (raised(cape, drape, dx=6, folds=("300,450 190,560 140,840", "320,470 230,570 180,840"))
			+ stroke(shape(drape), CLOTHS[trim][1], 4, opacity=.9))
		lace = ("344,402! 306,436 262,462 250,490 266,512 290,508 304,530 332,524 350,548 378,536 400,556 424,540! "
			"446,556 464,536 490,544 506,522 532,524 542,500 560,484 540,462 492,436 460,402! 432,440 376,438")
		return (out
			+ raised("ivory", lace)
			+ stroke(line("280,488 330,500 384,516 424,522 468,516 524,490"), CLOTHS["ivory"][3], 1.8,
				stroke_dasharray="1 9")
			+ bow(trim, 424, 540, .5))
	return under, over


def evening(cloth):
	"""The hostess's gown: velvet to the floor, gloves above the elbow, pearls in three rows."""
	below, _ = gown(cloth, True)

	def over(p, which):
		return (sewn("ivory", p, which, .42, 1, 3, 4, 4, 4, 4, folds=elbow_folds(p["pose"], which))
			+ _band(cloth, p, which)
			+ (rows() if which == "near" else ""))
	return below, over


def _band(cloth, p, which):
	return piece(cloth, sleeve(p["pose"], which, .16, .36, 8, 20, 18, 6), 0, -12)


def rows():
	"""Three rows of pearls."""
	out = ""
	for line_, n in (("352,410 386,440 414,446 442,438 460,410", 17), ("344,424 380,466 418,474 452,462 470,426", 20),
			("336,436 372,494 424,508 464,490 482,440", 24)):
		for z in sample(line_, n):
			out += (f'<circle cx="{z.real:.1f}" cy="{z.imag:.1f}" r="6.6" fill="#a98fb8"/>'
				f'<circle cx="{z.real + .6:.1f}" cy="{z.imag - .8:.1f}" r="5.6" fill="#f3e6ee"/>'
				f'<circle cx="{z.real + 2:.1f}" cy="{z.imag - 2.6:.1f}" r="1.8" fill="#fff"/>')
	return out


def ruffed(clothes, cloth="ivory"):
	"""A ruff like a plate. One doesn't kneel in it, or eat soup."""
	under, over = clothes

	def drawing(p):
		neck = path(shape("356,200! 450,200! 462,410! 440,436 404,444 368,438 344,414!"), "url(#flesh)")
		light, middle, dark, deep, shine = CLOTHS[cloth]
		centre, n = 404 + 410j, 40
		around = lambda a, r: centre + complex(math.cos(a), math.sin(a) * .4 + .06) * r
		plate = [around(math.tau * i / 24, 250) for i in range(24)]
		out = (path(shape([(z.real, z.imag) for z in plate]), CLOTHS["soot"][3], opacity=.35,
				transform="translate(-6 20)")
			+ path(shape([(z.real, z.imag) for z in plate]), dark))
		for i in sorted(range(n), key=lambda i: math.sin(math.tau * i / n)):
			a = math.tau * i / n
			loop = [around(a - .02, 30), around(a - .075, 190), around(a - .06, 252), around(a + .06, 252),
				around(a + .075, 190), around(a + .02, 30)]
			lit = .5 + .5 * math.cos(a + .9)
			out += path(shape([(z.real, z.imag) for z in loop]), mix(middle, dark, .5 - .5 * lit), stroke=deep,
				stroke_width=2, stroke_opacity=.55)
		return (out
			+ path(brush("330,424 404,446 478,424", 2, 16, 2), deep, opacity=.45)
			+ neck
			+ inside("356,200! 450,200! 462,410! 404,444 344,414!",
				path(shape(p["head"]), p["colours"]["shade"], opacity=.42,
					transform="translate(-12 36) " + head_place(p))))
	return under, lambda p, which: over(p, which) + (drawing(p) if which == "near" else "")


def measure(cloth="rose"):
	"""A tape measure round the neck, for all who say that they are a 38."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	out = ""
	for side in ("346,408 352,470 372,540 366,620 338,700 344,790", "466,408 476,480 464,560 474,650 500,720"):
		out += (path(brush(side, 21, 22, 22, count=24), CLOTHS["soot"][3], opacity=.35, transform="translate(-5 8)")
			+ path(brush(side, 20, 21, 21, count=24), middle)
			+ path(brush(side, 3, 4, 3, count=24), shine, opacity=.6, transform="translate(6 0)"))
		z = sample(side, 31)
		for i in range(1, 30):
			n = (z[i + 1] - z[i - 1]) / abs(z[i + 1] - z[i - 1]) * 10j
			end = z[i] + n * (-.5 if i % 5 == 0 else .3)
			out += stroke(f"M{(z[i] + n).real:.1f} {(z[i] + n).imag:.1f}L{end.real:.1f} {end.imag:.1f}", "#fff7f0", 2.2)
		out += path(brush([z[-1] - 8j, z[-1] + 2j, z[-1] + 10j], 24, 24, 24, count=3), CLOTHS["gold"][1])
	return out


def dungarees(cloth="navy", stripes="rose"):
	"""What one wears at nineteen to change one's life: a striped shirt, a bib, everything in one bag."""
	def under(p):
		front = ("344,414! 316,444 262,464 234,478! 246,560 254,650 270,730 286,818! 396,836 504,818! 526,744 552,694 "
			"568,632 560,560 564,474! 530,458 484,440 460,414! 450,452 412,470 366,452")
		out = pumps("ivory") + jeans(cloth)
		out += (piece("ivory", front, 20, 0, shade=.4)
			+ inside(front,
				"".join(path(brush(f"220,{y} 330,{y + 14} 430,{y + 18} 600,{y}", 11, 12, 11), CLOTHS[stripes][1])
					for y in range(480, 840, 32))))
		out += path(brush("344,414 366,452 412,470 450,452 460,414", 10, 12, 10), CLOTHS[stripes][1])
		bib = "318,640! 400,656 508,640! 512,730 508,806! 500,826 396,844 286,826! 300,760 312,700"
		for strap in ("330,650 320,560 300,458", "496,650 508,560 520,452"):
			out += (path(brush(strap, 26, 26, 26), CLOTHS[cloth][3], opacity=.4, transform="translate(-4 6)")
				+ path(brush(strap, 25, 25, 25), CLOTHS[cloth][1]))
		out += (raised(cloth, bib, folds=("300,800 390,822 500,800",))
			+ waistband(cloth)
			+ stroke(line("326,654 400,668 500,654"), CLOTHS["gold"][1], 2.4, stroke_dasharray="7 5"))
		pocket = "362,700! 456,700! 452,772! 410,784! 366,772!"
		return (out
			+ raised(cloth, pocket)
			+ stroke(shape(pocket), CLOTHS["gold"][1], 2, stroke_dasharray="7 5")
			+ button(332, 664, 11)
			+ button(494, 664, 11))
	return under, short_sleeve("ivory", .3)


def apron(shirt, cloth, spots):
	"""For work: sleeves turned up, and on the bib what she works with, flour or ink."""
	below, _ = blouse(shirt, cloth, bow=False)

	def under(p):
		bib = "322,610! 400,628 506,610! 512,720 508,806! 396,826 286,806! 304,720"
		out = (below(p)
			+ "".join(path(brush(strap, 24, 24, 24), CLOTHS[cloth][3], opacity=.4, transform="translate(-4 6)")
					+ path(brush(strap, 23, 23, 23), CLOTHS[cloth][1])
				for strap in ("334,624 322,540 304,456", "494,624 508,540 520,452")))
		out += raised(cloth, bib, folds=("300,780 390,804 500,780",)) + waistband(cloth)
		r = random.Random(3)
		return (out
			+ inside(bib,
				"".join(f'<circle cx="{r.gauss(452, 34):.0f}" cy="{r.gauss(690, 30):.0f}" r="{r.uniform(2, 10):.1f}" '
						f'fill="{CLOTHS[spots][0]}" opacity=".9"/>'
					for _ in range(26))))
	return under, rolled_sleeve(shirt)


def camera():
	"""It hangs round her neck and has seen everybody with closed eyes."""
	out = "".join(path(brush(s, 13, 13, 13), CLOTHS["soot"][2]) + path(brush(s, 2, 3, 2), CLOTHS["soot"][4])
		for s in ("340,412 326,500 336,590 356,640", "466,412 486,500 492,590 486,640"))
	out += (raised("soot", "336,628! 508,628! 514,730! 330,730!")
		+ path(shape("336,628! 508,628! 509,652! 335,652!"), CLOTHS["slate"][1])
		+ path(shape("386,606! 456,606! 464,630! 378,630!"), CLOTHS["slate"][2]))
	for r, tone in ((46, "#0f0b18"), (39, "#8f93b4"), (33, "#1b1626"), (23, "#35225f"), (12, "#120928")):
		out += f'<circle cx="422" cy="684" r="{r}" fill="{tone}"/>'
	return (out
		+ '<ellipse cx="432" cy="672" rx="8" ry="6" fill="#c5a8f0"/><circle cx="488" cy="668" r="7" fill="#c23768"/>')
