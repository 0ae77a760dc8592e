"""Figures: torso, legs, arms in poses, hands.

Everything is drawn in one space: the portrait is its window "0 0 800 1100", the whole figure "-172 -14 1144 2288".
An arm is two contours from shoulder to wrist. Sleeves are cut from the same contours, so each outfit fits each pose.
"""
import cmath
from pen import *
from pen import _width

# An arm: its outer and inner contour from shoulder to wrist. A hand: x, y, angle, kind. bent: arms with a crook.
WOMAN = dict(
	head="translate(398 234) rotate(-3) scale(.63)",
	torso="350,300 355,362 350,402 326,432 282,456 232,480! 252,560 260,640 274,726 288,812 264,896 230,1000 214,1100 "
		"214,1180! 400,1200! 566,1170! 566,1090 554,1000 526,896 500,812 522,742 546,694 562,632 552,560 566,474! "
		"530,455 488,440 458,414 447,376 446,300",
	# The near leg carries her weight, the far one is at ease: its knee leans in, its foot stands out.
	legs=dict(
		far="400,1100! 412,1290 416,1460 420,1590 416,1670 424,1780 448,1910 484,2050 494,2130! 522,2130! 524,2050 "
			"526,1910 526,1790 510,1670 512,1590 536,1460 566,1280 570,1100!",
		near="214,1090! 218,1240 250,1440 284,1590 294,1670 284,1775 302,1910 346,2050 358,2130! 386,2130! 392,2050 "
			"404,1910 411,1790 397,1680 400,1590 411,1440 414,1270 408,1100!"))
HIP = dict(bent=("near",),
	far=("540,458 576,468 602,498 612,560 610,640 606,720 612,776 616,836 606,930 590,1030",
		"546,556 552,640 556,720 556,776 554,836 554,930 558,1030"),
	near=("262,464 222,475 194,508 180,568 158,640 126,706 96,750 86,780 100,806 146,842 196,880 238,912",
		"270,566 246,630 216,686 188,730 178,756 196,786 228,830 262,876"),
	hands=dict(far=(574, 1024, 4, "hanging"), near=(247, 893, 17, "resting")))
CLASPED = dict(bent=("near", "far"),
	far=("540,458 576,468 604,498 620,560 634,640 646,712 656,762 650,802 616,848 564,908 500,984",
		"546,556 564,640 578,696 586,738 576,776 548,830 510,892 474,956"),
	near=("262,464 222,475 194,508 180,568 170,640 156,712 144,764 148,804 182,850 242,914 318,986",
		"270,566 250,640 234,700 226,742 236,778 264,828 304,890 346,952"),
	hands=dict(far=(486, 968, 146, "under"), near=(332, 968, 24, "resting")))
# One hand at the collar, as if to say: me?
HEART = dict(bent=("near",), far=HIP["far"],
	near=("262,464 222,475 194,508 178,568 162,640 146,720 136,778 146,812 176,822 214,800 268,742 318,684",
		"272,566 266,630 254,696 241,730! 266,699 292,664"),
	hands=dict(far=HIP["hands"]["far"], near=(304, 676, -38, "resting")))
CROSSED = dict(bent=("near", "far"),
	far=("540,458 576,468 604,498 620,553 632,602 636,668 626,728 590,754 510,740 430,720 350,698 270,676 200,658",
		"546,550 556,596 550,630 528,650 492,660 440,656 360,644 280,629 208,619"),
	near=("262,464 222,475 194,508 180,559 166,602 158,668 166,730 204,756 270,740 350,716 440,690 516,666",
		"270,557 262,596 266,630 288,652 326,660 370,654 440,642 508,634"),
	hands=dict(near=(516, 650, -13, "holding")))

MAN = dict(head="translate(402 250) rotate(-2) scale(.64)",
	torso="332,320 342,376 334,410 304,438 262,458 226,476! 226,590 240,660 256,740 266,830 262,930 254,1030 250,1120! "
		"560,1120! 556,1030 546,930 542,830 558,740 580,650 586,580 596,478! 566,458 510,440 476,416 466,380 462,320")
EASY = dict(bent=("near",),
	far=("560,460 600,474 626,508 638,580 640,660 638,730 646,800 650,860 640,950 626,1050 618,1100",
		"584,580 588,650 590,730 588,800 592,860 594,950 586,1050 582,1100"),
	near=("256,462 214,474 184,510 168,580 156,660 140,740 122,810 122,866 138,950 160,1050 172,1100",
		"242,580 232,650 216,730 200,790 196,832 208,890 220,970 214,1060 210,1100"),
	hands=dict(far=(600, 1094, 2, "hanging"), near=(192, 1094, -6, "hanging")))
# The near forearm lies on the far one, whose hand is hidden behind the near upper arm.
FOLDED = dict(bent=("near", "far"),
	far=("560,460 600,474 626,508 640,561 652,599 656,674 646,732 606,756 530,740 440,715 350,691 262,667 176,646",
		"576,561 574,593 566,626 540,650 504,658 460,655 400,655 340,668 270,672 190,644"),
	near=("256,462 214,474 184,510 166,561 152,599 148,674 158,732 198,758 270,740 367,715 450,691 534,663",
		"250,561 250,593 254,626 276,651 312,659 353,652 440,640 526,627"),
	hands=dict(near=(534, 646, -13, "holding")))
# He carries something flat before his chest.
CARRYING = dict(bent=("near",), far=EASY["far"],
	near=("256,462 214,474 184,510 164,580 142,660 122,740 110,802 126,842 172,836 233,783 284,722 335,662",
		"250,580 248,640 236,698! 272,669 310,634"),
	hands=dict(far=EASY["hands"]["far"], near=(322,648, -44, "holding")))
# His fist has the lapel.
LAPEL = (CARRYING
	| dict(
		near=("256,462 214,474 184,510 164,580 142,660 122,740 110,802 126,842 172,836 226,790 266,744 302,702",
			"250,580 248,640 236,698! 256,684 276,668"),
		hands=dict(far=EASY["hands"]["far"], near=(290, 684, -50, "grip"))))
AKIMBO = dict(bent=("near",), far=EASY["far"],
	near=("256,462 214,474 184,508 160,576 126,656 88,730 64,780 66,816 104,856 160,904 210,944 246,968",
		"240,584 222,650 188,720 154,770 152,786 180,820 226,870 266,906"),
	hands=dict(far=EASY["hands"]["far"], near=(262, 942, 26, "resting")))


# Where everybody stands in a portrait: somebody small begins farther below the top, and doesn't end above the words.
GROUND = 1100

# The near forearm stands up beside the shoulder, and the hand holds something that everybody should see.
RAISED = dict(bent=(), raised=("near",), far=EASY["far"],
	near=("256,462 214,474 190,504 174,552 164,598 160,624! 162,592 162,552 160,508",
		"250,580 224,640 192,700 158,752 118,776 84,764 70,732 74,686 86,630 100,572 112,512"),
	hands=dict(far=EASY["hands"]["far"], near=(136, 512, -86, "grip")))
SHOWN = (RAISED
	| dict(far=HIP["far"],
		near=("262,464 222,475 198,506 182,552 170,600 164,626! 164,594 163,554 160,510",
			"270,566 236,634 200,694 164,742 126,764 94,754 78,726 78,684 88,630 102,572 114,514"),
		hands=dict(far=HIP["hands"]["far"], near=(137, 514, -86, "grip"))))


def standing(p, x, y):
	"""Where a place of the drawing is seen when somebody of this height stands there."""
	height = p.get("height", 1)
	return 400 + (x - 400) * height, GROUND + (y - GROUND) * height


def frame(p):
	"""The build of everything below the head. Whoever leans has one shoulder up and the other down."""
	return f'rotate({p.get("lean", 0)} 402 400) {p.get("frame", "")}'


def head_place(p):
	"""Where the head sits; it tilts on the neck. A stoop, a long neck or a large head moves it: right, down, size."""
	right, down, size = p.get("head_at", (0, 0, 1))
	return (f'translate({402 + right} {372 + down}) rotate({p.get("tilt", 0)}) scale({size}) translate(-402 -372) '
		f'{p["build"]["head"]}')


def head_window(p):
	"""The rectangle that holds the head without its hair, but with its beard and its light, in whole units."""
	move, turn, size = (tuple(map(float, part.split("(")[1].split())) for part in p["build"]["head"].split(")")[:3])
	tilt, neck = cmath.rect(1, math.radians(p.get("tilt", 0))), 402 + 372j
	right, down, large = p.get("head_at", (0, 0, 1))
	on_neck = lambda z: (neck
		+ complex(right, down)
		+ (complex(*move) + z * size[0] * cmath.rect(1, math.radians(turn[0])) - neck) * large * tilt)
	place = lambda z: complex(*standing(p, on_neck(z).real, on_neck(z).imag))
	outline = [place(complex(x, y)) for text in (p["head"], p["ear"], *p.get("beyond", ())) for x, y, _ in points(text)]
	edge = 120 if p.get("shines") else 36 if p.get("beard") else 10
	left, top = (math.floor(min(v) - edge) for v in ([z.real for z in outline], [z.imag for z in outline]))
	right, bottom = (math.ceil(max(v) + edge) for v in ([z.real for z in outline], [z.imag for z in outline]))
	return left, top, right - left, bottom - top


def elbow_folds(pose, which):
	"""Lines that run from the crook of the arm outwards: where a sleeve creases."""
	outer, inner = (sample(c, 41) for c in (pose[which][::-1] if which in pose.get("raised", ()) else pose[which]))
	crook = 17 if which == "near" else 15
	lines = []
	for k, j, reach in ((-4, -3, .62), (-1, 5, .8), (3, 13, .6)):
		across = outer[crook + j] - inner[crook + k]
		lines.append([inner[crook + k] + across * (t * reach + .12j * t * (1 - t)) for t in (-.1, .3, .65, 1)])
	return lines


def limb(pose, which):
	outer, inner = pose[which]
	return outer.replace(" ", "! ", 1) + "! " + " ".join(reversed((inner.replace(" ", "! ", 1) + "!").split()))


def sleeve(pose, which, start, end, *ease):
	"""A sleeve: the arm's own contours from start to end (0 shoulder, 1 wrist), set off by ease."""
	outer, inner = pose[which]
	fine, along = sample(outer, 101), sample(inner, 101)

	def across(t):
		"""The place on the inner contour that faces t on the outer one."""
		# The upper arm's own side, where the forearm stands close to it.
		near = range(101) if which not in pose.get("raised", ()) else range(50) if t < .58 else range(50, 101)
		return 0 if t < .1 else 1 if t > .99 else min(near, key=lambda i: abs(along[i] - fine[round(t * 100)])) / 100
	sides = [sample(outer, 13, start, end), sample(inner, 13, across(start), across(end))]
	result = []
	for side, sign in zip(sides, (1, -1)):
		edge = []
		for i, z in enumerate(side):
			away = sides[0][i] - sides[1][i]
			at = z + sign * away / abs(away) * _width(ease, i / 12)
			# In the crook of the arm the cloth would run back across itself.
			edge.append(edge[-1] if i and ((at - edge[-1]) * (z - side[i - 1]).conjugate()).real < 0 else at)
		result.append(edge)
	z = result[0] + result[1][::-1]
	return [(p.real, p.imag, i in (0, 12, 13, 25)) for i, p in enumerate(z)]


def outline(p):
	"""Where shadows of the hair may fall: what all poses share."""
	return "".join(f'<path d="{shape(x)}"/>'
		for x in (p["build"]["torso"], *(sleeve(p["pose"], w, 0, .28, 0, 0) for w in ("far", "near"))))


def arm(p, which):
	c, pose = p["colours"], p["pose"]
	outer, inner = pose[which]
	# Shade on the side towards the body, fading out at the shoulder; warmth at the elbow, a dent in its crook.
	t = softened(3, path(brush(inner, 0, 26, 34, 30, 36, 24, 8, count=20), c["shade"], opacity=.42))
	at, crook = sample(outer, 21)[13 if which == "near" else 12], sample(inner, 21)[9 if which == "near" else 8]
	t += f'<circle cx="{at.real:.0f}" cy="{at.imag:.0f}" r="46" fill="url(#warmth)"/>'
	if which in pose["bent"]:
		t += path(brush([crook + (at - crook) * k for k in (-.05, .16, .34)], .8, 4, .5), c["shade"], opacity=.45)
	outline = limb(pose, which)
	return path(shape(outline), "url(#flesh)") + inside(outline, t)


def fingers(c, grad, lines, order, nails=True):
	"""Fingers as tapering strokes, each with its own thin shadow edge and nail."""
	out = ""
	for i in order:
		f, w = lines[i]
		z = sample(f, 24)
		s = brush(f, *(w * k for k in (.96, 1, 1, .96, .97, .93, .86, .8)), count=18)
		tip = f'<circle cx="{z[-1].real:.1f}" cy="{z[-1].imag:.1f}" r="{w * .4:.1f}"'
		out += (stroke(s, c["shade"], 2.2, opacity=.6)
			+ tip
			+ f' fill="none" stroke="{c["shade"]}" stroke-width="2.2" opacity=".6"/>'
			+ path(s, f"url(#{grad})")
			+ tip
			+ f' fill="url(#{grad})"/>\n')
		if nails:
			a, b = z[-4], z[-1] + (z[-1] - z[-2]) * .7
			n = (b - a) / abs(b - a) * -1j * w * .08
			out += stroke(f"M{(a + n).real:.1f} {(a + n).imag:.1f}L{(b + n).real:.1f} {(b + n).imag:.1f}", c["nail"],
				f"{w * .44:.1f}", opacity=.9)
	return out


def drawn_hand(p, kind, grad):
	"""A right hand at its wrist (0, 0): `resting` on something, fingers to the right; `hanging`, fingers down."""
	c = p["colours"]
	if kind == "hanging":
		# Seen from the thumb's side: the thumb lies before the palm, the fingers curl in one behind the other.
		palm = "-11,-24! -17,8 -21,40 -19,66 -8,84 12,84 22,64 22,36 17,10 11,-24!"
		lines = [("11,62 16,94 12,124 -2,146", 16.5), ("5,64 8,106 1,138 -13,158", 16),
			("-4,64 -3,104 -11,132 -25,150", 15), ("-11,60 -13,94 -21,116 -34,130", 13.5)]
		out = fingers(c, grad, lines, (3, 2, 1, 0), False) + path(shape(palm), f"url(#{grad})")
		out += path(brush("20,30 16,60 17,90 12,120", 1, 7, 7, 1), c["light"], opacity=.3, filter="url(#soft2)")
		s = brush("-3,4 -14,32 -23,56 -25,80 -20,102", *(18 * k for k in (.7, 1, 1.06, 1, .9, .88, .9, .84, .7, .1)),
			count=24)
		out += (path(s, c["shade"], opacity=.35, transform="translate(5 3)", filter="url(#soft1)")
			+ path(s, f"url(#{grad})"))
		out += path(brush("0,26 -8,48 -15,70 -15,90 -18,102", .4, 2.4, 2.4, 1.6, .4), c["shade"], opacity=.7)
		return out + path(brush("-27,84 -27,92 -22,100", 3, 6, 3, count=8), c["nail"], opacity=.8)
	if kind == "grip":
		# A fist round something upright: the wrist is below, the thumb closes it above.
		lines = [("22,-25 24,0 23,24", 18), ("40,-28 43,0 41,27", 19), ("59,-28 62,0 60,28", 19),
			("77,-25 80,0 78,25", 18)]
		out = (path(shape("-22,-21! 6,-27 40,-36 78,-34 90,-14 90,14 78,30 40,32 8,24 -22,21!"), f"url(#{grad})")
			+ fingers(c, grad, lines, (0, 1, 2, 3), False))
		thumb = brush("52,40 78,36 96,20 102,-4", 14, 18, 17, 14, 10)
		return (out
			+ path(thumb, c["shade"], opacity=.4, transform="translate(-5 0)")
			+ path(thumb, f"url(#{grad})")
			+ path(brush("99,14 103,4 102,-4", 3, 6, 3, count=6), c["nail"], opacity=.8))
	back = "-24,-13! 4,-21 44,-27 70,-24 84,-8 84,14 72,28 44,28 6,20 -24,10!"
	if kind == "holding":
		# The fingers close on something, so only their first joints are seen.
		lines = [("62,-17 86,-20 106,-14 116,0", 18), ("66,-3 94,-6 116,2 126,17", 18),
			("64,11 90,10 112,18 121,32", 17), ("54,23 78,25 98,33 106,46", 15)]
		out = fingers(c, grad, lines, (3, 2, 1, 0), False) + path(shape(back), f"url(#{grad})")
		creases = "".join(path(brush(text, .5, 2.6, .5, count=8), c["shade"], opacity=.55)
			for text in ("66,-9 84,-12 104,-6", "70,5 92,3 112,10", "62,18 82,18 104,25"))
		knuckles = "".join(
			path(brush(f"{x - 12},{y - 3} {x},{y - 5} {x + 12},{y - 2}", .5, 7, .5, count=6), c["light"], opacity=.45)
			for x, y in ((74, -17), (80, -3), (76, 11)))
		return (out
			+ creases
			+ softened(1, knuckles + path(brush("-6,17 20,21 46,26 62,26", 1, 6, 5, 1), c["shade"], opacity=.4)))
	lines = [("64,-17 100,-20 130,-14 150,-4", 16.5), ("68,-3 108,-2 142,6 162,17", 16.5),
		("66,11 104,16 134,25 152,36", 15.5), ("56,23 86,30 110,40 126,51", 13.5)]
	out = fingers(c, grad, lines, (3, 2, 1, 0)) + path(shape(back), f"url(#{grad})")
	knuckles = "".join(
		path(brush(f"{x - 22},{y} {x - 8},{y + 1} {x + 4},{y + 2}", .5, 6, .5, count=6), c["light"], opacity=.45)
		for x, y in ((76, -19), (80, -4), (76, 10)))
	return out + softened(1, knuckles + path(brush("-6,17 20,21 46,26 66,24", 1, 6, 5, 1), c["shade"], opacity=.4))


def hand(p, which):
	if which not in p["pose"]["hands"]:
		return ""
	if "gloves" in p:
		light, middle, dark, deep, shine = p["gloves"]
		p = (p
			| dict(colours=p["colours"]
				| dict(skin_high=light, skin=middle, skin_low=mix(middle, dark, .5), shade=dark, light=shine,
					nail=middle)))
	c = p["colours"]
	x, y, angle, kind = p["pose"]["hands"][which]
	# Where the hand begins it has the arm's own colour.
	t = max(0, min(1, ((600 - x) * 420 + (y - 420) * 340) / (420 ** 2 + 340 ** 2)))
	start = mix(c["skin_high"], c["skin"], t * 2) if t < .5 else mix(c["skin"], c["skin_low"], t * 2 - 1)
	end = (0, 160) if kind == "hanging" else (160, 0)
	out = (f'<linearGradient id="{which}-hand" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="{end[0]}" '
		f'y2="{end[1]}"><stop offset=".1" stop-color="{start}"/>'
		f'<stop offset="1" stop-color="{mix(start, c["skin_high"], .6)}"/></linearGradient>')
	size = p["build"].get("hand", 1)
	flip = -size if kind == "under" or (kind, which) == ("grip", "far") else size
	return (out
		+ group(drawn_hand(p, "resting" if kind == "under" else kind, f"{which}-hand"),
			transform=f"translate({x} {y}) rotate({angle}) scale({size} {flip})"))


def body(p):
	"""Legs and torso, in a plain bodice: what stands beneath every outfit."""
	c = p["colours"]
	out = ""
	build = p["build"]
	for which in build.get("legs", ()):
		a = build["legs"][which]
		foot = "356,2080! 354,2130 346,2160 352,2188 380,2198 414,2212 440,2214 424,2180 402,2152 391,2116 390,2080!"
		out += (group(path(shape(foot), "url(#leg)"), transform=f"translate({0 if which == 'near' else 134} 0)")
			+ path(shape(a), "url(#leg)"))
		side = ("414,1270 411,1440 400,1590 397,1680 411,1790 404,1910 392,2050 386,2130" if which == "near"
			else "412,1290 416,1460 420,1590 416,1670 424,1780 448,1910 484,2050 494,2130")
		t = path(brush(side, 40, 44, 34, 30, 44, 34, 20, 0, count=20), c["shade"], opacity=.4, filter="url(#soft3)")
		if which == "far":
			t += path(shape("380,1090! 600,1090! 590,1250 500,1330 420,1450 380,1500"), c["shade"], opacity=.3,
				filter="url(#soft14)")
		x = 346 if which == "near" else 464
		# Kneecap, shin and the light on them.
		t += path(brush(f"{x - 30},1640 {x - 26},1672 {x - 6},1694 {x + 20},1690", .5, 5, 4, .5), c["shade"],
			opacity=.34, filter="url(#soft3)")
		t += path(brush(f"{x - 2},1600 {x + 6},1636 {x + 4},1668", 6, 24, 8), c["light"], opacity=.45,
			filter="url(#soft6)")
		t += path(
			brush(
				f"{x + 8},1730 {x + 18},1860 {x + 24},2040" if which == "near"
					else f"{x + 10},1730 {x + 28},1860 {x + 42},2040",
				2, 12, 4),
			c["light"], opacity=.4, filter="url(#soft4)")
		out += inside(a, t)
	out += path(shape(build["torso"]), "url(#flesh)")
	# The head's own outline, sunk, is its shadow on the neck.
	t = group(path(shape(p["head"]), c["shade"], opacity=.62, transform=head_place(p)), transform="translate(-12 44)")
	t += softened(6, path(shape("330,300! 366,300! 372,380 358,440 300,460 300,420"), c["shade"], opacity=.4)
		+ path(shape("222,480 268,530 272,640 300,820 250,900 200,700"), c["shade"], opacity=.34))
	# The long muscle of the neck, collar bones and the hollow between them.
	t += path(brush("376,392 392,430 414,462", .5, 5, 2), c["shade"], opacity=.36)
	t += path(brush("408,468 362,458 312,464 262,474", 1, 6, 5, .5), c["shade"], opacity=.5)
	t += path(brush("438,466 476,458 520,463 552,470", 1, 5, 4, .5), c["shade"], opacity=.5)
	t += path(brush("412,462 418,474 425,477 431,473 435,462", 1, 4, 1), c["shade"], opacity=.6)
	t += path(brush("306,472 356,467 402,476", 1, 5, 1), c["light"], opacity=.7)
	t += path(brush("444,474 484,467 536,472", 1, 4, 1), c["light"], opacity=.8)
	if build is not MAN:
		t += path(brush("440,640 436,606 432,572", 3, 4, .5), c["shade"], opacity=.45, filter="url(#soft3)")
	t += path(shape("220,640! 330,606 436,640 500,612 600,640! 600,1110 470,1130 404,1196 330,1130 200,1110!"),
		"#e8d5ee")
	return out + inside(build["torso"], t)
