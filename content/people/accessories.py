"""Masks, necklaces and bags."""
from cloth import CLOTHS, piece
from face import turned
from pen import *
from figure import lit, on_head

# The edge of a half mask, seen from the front; the eyes look out of it.
HALF = "0,-20 26,-38 70,-62 118,-58 150,-24 148,10 128,44 90,58 52,54 26,40 12,62 0,70"
EYE = "32,20! 46,-4 66,-20 88,-22 112,-12 130,8! 112,32 86,38 58,36"


def both(text, dx=0, dy=0):
	"""The outline of the left half from a right half: the way back."""
	p = points(text)
	right = " ".join(f"{x + dx},{y + dy}{'!' if c else ''}" for x, y, c in p)
	return right + " " + " ".join(f"{-x - dx},{y + dy}{'!' if c else ''}" for x, y, c in reversed(p[1:-1]))


def sides(draw):
	"""The same on both halves of a face: draw(warp, side)."""
	return "".join(draw(turned(178, .0029, side, dy=6), side) for side in (-1, 1))


def mask(edge, fill, dark, light, details="", behind="", eye=EYE):
	warp = turned(178, .0029, dy=6)
	outline = both(edge)
	holes = "".join(shape(eye, turned(178, .0029, side, dy=6)) for side in (-1, 1))
	body = f'<path d="{shape(outline, warp)}{holes}" fill="{fill}" fill-rule="evenodd"/>'
	clip = f'<clipPath id="mask"><path d="{shape(outline, warp)}{holes}" clip-rule="evenodd"/></clipPath>'
	shadow = group(body, transform="translate(-3 9)", opacity=".45", filter="url(#soft3)")
	rims = "".join(stroke(shape(eye, turned(178, .0029, side, dy=6)), light, 3.2) for side in (-1, 1))
	ribbon = (path(brush("-96,-4 -140,-12 -176,-22 -206,-34", 14, 14, 12, 1), dark)
		+ path(brush("-96,-7 -140,-15 -176,-25 -200,-35", 3, 4, 2, .5), light, opacity=.7))
	inner = path(brush(HALF_SHADE, 10, 34, 30, 10, warp=warp), dark, opacity=.6, filter="url(#soft6)")
	return (ribbon + behind + shadow + clip + body + group(inner + details, clip_path="url(#mask)") + rims
		+ stroke(shape(outline, warp), light, 2.4))


HALF_SHADE = "-150,10 -100,56 -50,56 0,70 60,60 110,54 146,10"


def black(p):
	"""The mask of a gentleman who wants to be nobody. He tied it himself, in a van full of rolls."""
	dark, tone, shine = "#0b0616", "#1d1330", "#6d5a9c"
	knot, (ribbon, fold, edge) = "", ("#c83058", "#7a1444", "#ff8c98")
	for end in ("-206,-30! -250,40 -236,110 -286,190! -312,176 -264,100 -272,40 -222,-38!",
			"-210,-28! -222,60 -196,130 -216,220! -244,214 -226,130 -250,60 -228,-30!"):
		knot += (path(shape(end), ribbon) + crescent(end, 5, -2, fold, opacity=.8)
			+ stroke(shape(end), edge, 2, opacity=.5))
	for loop in ("-212,-34! -240,-104 -300,-120 -318,-84 -290,-44", "-212,-34! -270,-40 -330,-10 -318,30 -262,20",
			"-212,-34! -214,-84 -250,-112 -262,-80 -240,-50"):
		knot += (path(shape(loop), ribbon) + crescent(loop, 4, -7, fold, opacity=.8)
			+ stroke(shape(loop), edge, 2.4, opacity=.7))
	knot += f'<ellipse cx="-218" cy="-34" rx="20" ry="17" fill="{ribbon}" stroke="{edge}" stroke-width="2"/>'
	return (knot
		+ mask(HALF, tone, dark, shine,
			path(brush("-120,-50 -60,-52 -20,-34", 3, 14, 3, warp=turned(178, .0029, dy=6)), "#5b4a86", opacity=.7,
				filter="url(#soft4)")))


def plume(spine, width, warp, light, dark):
	"""A feather along its quill."""
	z = sample(spine, 17, warp=warp)
	out = (path(brush(z, width * .3, width, width * 1.1, width * .9, 2), light)
		+ stroke(brush(z, width * .3, width, width * 1.1, width * .9, 2), dark, 1.6, opacity=.7))
	for i in range(2, 15):
		along = (z[i + 1] - z[i]) / abs(z[i + 1] - z[i])
		for side in (-1, 1):
			out += path(
				brush(
					[z[i], z[i] + (along + side * .5j * along) * width * .24,
						z[i] + (along * 1.5 + side * .8j * along) * width * .34],
					2, 1.6, .4, count=3),
				dark, opacity=.5)
	return out + path(brush(z, 3, 2.4, .5), dark, opacity=.8)


def swan(p):
	"""White feathers, and a beak that knows nothing."""
	wings = sides(lambda w, side: "".join(plume(spine, width, w, "#fffafe", "#c3addd")
		for spine, width in (("96,-30 140,-84 176,-120 190,-168", 34), ("108,-26 156,-62 196,-86 222,-126", 32),
			("118,-14 164,-34 204,-44 238,-72", 28))))
	feathers = sides(lambda w, side: "".join(path(brush(t, 1, 9, 1, warp=w), "#cdb8e4", opacity=.6)
		for t in ("128,-48 140,-26 142,-4", "104,-54 120,-40 128,-22", "78,-56 92,-48 104,-34",
			"52,-46 64,-44 76,-34")))
	beak = (path(shape("-17,20! 0,10 17,20! 12,50 0,76! -12,50", turned(180, .0029, dy=6)), "#e8a13c")
		+ path(brush("-9,34 -4,52 0,66", 2, 5, 1, warp=turned(180, .0029, dy=6)), "#fff0b8", opacity=.9))
	return on_head(p, mask(HALF, "#fbf4ff", "#b8a2d8", "#e0b56a", feathers + beak, wings))


def fox(p):
	"""Papier mâché, painted hair by hair: ears that hear everything, whiskers of gold wire."""
	edge = ("0,-84 30,-104 62,-116 110,-116 152,-92! 178,-40 196,34! 170,40 168,70! 138,66 128,90! 98,80 64,82 36,98 "
		"16,122 0,130")
	back = lambda side: turned(96, .0016, side, dy=6)
	ear = "40,-86! 58,-176 104,-250 134,-290! 168,-220 182,-140 176,-60! 110,-100"
	inner = "76,-116! 86,-180 112,-228 130,-254! 150,-206 158,-150 154,-96! 116,-122"

	def ears(_, side):
		w = back(side)
		tufts = (path(strands("82,-110 92,-170 104,-206", "150,-92 146,-150 138,-210", 9, 1, 9, 1, seed=3), "#f9dcb4")
			if side > 0 else "")
		fur = "".join(path(
				brush(f"{x},{-104 + abs(x - 116) * .2} {x + 2},{-150} {118 + (x - 116) * .45},{-196}", 2, 11, .5,
					warp=w),
				"#f9dcb4")
			for x in range(86, 152, 11))
		return (path(shape(ear, w), "#4a1a1c", opacity=.4, transform="translate(-4 9)", filter="url(#soft3)")
			+ path(shape(ear, w), "#d8622a")
			+ crescent([(*w(x, y), c) for x, y, c in points(ear)], 12, -2, "#8a2f1c", opacity=.7)
			+ path(shape(inner, w), "#3b1420")
			+ fur
			+ path(brush("58,-176 104,-250 134,-290", 2, 6, 3, warp=w), "#ffc48a")
			+ path(shape("116,-264! 134,-290! 152,-254! 136,-262", w), "#2c1418"))

	def painted(w, side):
		hairs = "".join(
			path(brush(f"{x},{y} {x + dx * .5},{y - 6} {x + dx},{y + dy}", .5, 7, .5, warp=w), tone, opacity=.75)
			for x, y, dx, dy, tone in ((40, -70, 30, -24, "#f59a55"), (66, -76, 34, -20, "#f59a55"),
				(96, -76, 36, -6, "#f59a55"), (126, -62, 30, 12, "#f59a55"), (24, -54, 20, -30, "#f59a55"),
				(146, -34, 24, 22, "#f59a55"), (52, -56, 32, -14, "#a63d1c"), (84, -58, 34, -4, "#a63d1c"),
				(116, -46, 30, 14, "#a63d1c")))
		cheek = path(shape("200,20! 160,10 138,30 112,50 76,54 44,44! 26,70 20,104 8,130! 60,100 130,100 210,60!", w),
			"#fff3e0")
		fur = "".join(path(brush(t, .5, 6, .5, warp=w), "#e3b79a", opacity=.8)
			for t in ("150,34 168,42 180,60", "130,46 144,56 152,74", "104,56 114,66 120,80", "76,60 84,70 88,80",
				"50,60 50,76 44,92"))
		blaze = path(shape("0,-60! 12,-30 20,10 24,50 14,90! 0,90!", w), "#b8481e", opacity=.55)
		eyeline = (path(brush("30,22 46,-8 70,-26 98,-26 124,-10 150,-34", 6, 11, 13, 12, 12, 1, warp=w), "#2c1418")
			+ path(brush("130,10 112,36 84,43 54,40 28,22", 4, 7, 8, 8, 12, warp=w), "#2c1418"))
		return (hairs
			+ cheek
			+ fur
			+ blaze
			+ eyeline
			+ path(brush("20,-84 60,-98 110,-98 146,-78 170,-36", 1, 4, 5, 4, 1, warp=w), "#f9d27a"))

	front = turned(190, .0029, dy=6)
	nose = (path(shape("-19,84! 0,76 19,84! 16,104 0,118! -16,104", front), "#1d0c14")
		+ path(brush("-8,90 1,86 10,90", 6, warp=front), "#ffffff", opacity=.75))
	jewel = ("".join(path(shape(f"0,{-58 - 30 * k}! {15 * k},-54! 0,{-54 + 34 * k}! {-15 * k},-54!", front), tone)
			for k, tone in ((1, "#8a5a22"), (.8, "#f9d27a"), (.56, "#9c1836")))
		+ path(shape("0,-74! 8,-54! 0,-50! -8,-54!", front), "#ff9db8"))
	whiskers = sides(lambda w, side: "".join(path(brush(t, 4, 3, 1, warp=w), "#f3c765")
		for t in ("56,86 110,96 176,84 226,66", "52,92 106,110 166,110 214,102", "48,98 96,122 146,132 190,136")))
	return on_head(p,
		mask(edge, "#e0672b", "#8a2f1c", "#f9d27a", sides(painted), sides(ears)) + nose + jewel + whiskers)


def moth(p):
	"""Two wings with eyes of their own, and feelers."""
	wing = ("0,-16 22,-40 60,-76 110,-98 164,-100 182,-78! 170,-50 172,-26! 154,-8 150,20! 128,46 92,60 54,56 28,42 "
		"12,64 0,70")
	def pattern(w, side):
		x, y = w(140, -58)
		out = "".join(path(brush(t, 2, 8, 3, warp=w), c, opacity=o)
			for t, c, o in (("20,-38 70,-72 120,-88 172,-84", "#f2d6ff", .8),
				("30,-30 80,-56 126,-66 168,-58", "#3a2270", .7), ("156,-20 130,30 90,48", "#f2d6ff", .55)))
		return (out
			+ "".join(f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{(17 if side < 0 else 13) * k:.1f}" ry="{16 * k:.1f}" '
					f'fill="{c}"/>'
				for k, c in ((1, "#2a1650"), (.74, "#f0c878"), (.42, "#2a1650"), (.16, "#ffffff"))))
	feelers = sides(lambda w, side: path(
			brush("4,-20 16,-70 44,-112 84,-128 100,-112", 6, 5, 4, 3, 6, warp=w, count=18), "#f0c878")
		+ "".join(path(brush([z, z + complex(side * 9, -8)], 2.4, .8, count=3), "#f0c878")
			for z in sample("16,-70 44,-112 84,-128", 9, warp=w)))
	return on_head(p, mask(wing, "#8a68cc", "#3a2270", "#f2dcff", sides(pattern), feelers))


def glasses(p, rim="#8a5a22", light="#f3c765", size=1):
	"""Round lenses on a thin rim."""
	out = ""
	lens = " ".join(f"{80 + 47 * size * math.cos(a * math.pi / 6):.1f},{14 + 43 * size * math.sin(a * math.pi / 6):.1f}"
		for a in range(12))
	frames = [shape(lens, turned(180, .0026, side, dy=6)) for side in (-1, 1)]
	bridge = line("-33,6 -12,-4 12,-4 33,6", turned(186, .0029, dy=6))
	ear = line(f"{-80 - 47 * size:.0f},8 -150,2 -172,4", turned(150, .0012, dy=4))
	for d in (*frames, bridge, ear):
		out += (stroke(d, "#3a1a30", 7, opacity=.2, transform="translate(-2 9)")
			+ stroke(d, rim, 6.4)
			+ stroke(d, light, 2.6, transform="translate(.8 -1)"))
	for d, x in zip(frames, (-52, 116)):
		out += path(brush(f"{x},{-14} {x + 9},{-2} {x + 12},{14}", 1, 6, 1), "#fff", opacity=.45)
	return out


def letter(x, y, angle, seal="wine"):
	"""Held to the chest: a sealed envelope that has been opened before."""
	light, middle, dark, deep, shine = CLOTHS["ivory"]
	sheet = "-104,-66! 104,-66! 104,66! -104,66!"
	out = (path(shape(sheet), "#2c0f33", opacity=.3, transform="translate(-5 9)")
		+ piece("ivory", sheet, 0, -6, shade=.4))
	out += (path(shape("-104,-66! 0,22! 104,-66!"), dark, opacity=.45, transform="translate(0 5)")
		+ path(shape("-104,-66! 0,18! 104,-66!"), light))
	out += stroke("M-104 66L-22 2M104 66L22 2M-104 -66L0 18L104 -66", deep, 2, opacity=.6)
	out += (f'<circle cx="0" cy="16" r="17" fill="{CLOTHS[seal][2]}"/>'
		f'<circle cx="1" cy="14" r="14" fill="{CLOTHS[seal][1]}"/>'
		f'<circle cx="2" cy="12" r="7" fill="{CLOTHS[seal][4]}" opacity=".6"/>')
	return group(out, transform=f"translate({x} {y}) rotate({angle})")


def book(x, y, angle, cloth):
	"""Held to the chest, with a ribbon in it."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	cover = "-92,-126! 92,-126! 92,126! -92,126!"
	out = path(shape(cover), "#2c0f33", opacity=.3, transform="translate(-5 9)")
	out += (path(shape("-84,-118! 104,-118! 104,118! -84,118!"), "#e6d6c8")
		+ stroke("M98 -116V116M101 -116V116", "#a386b4", 1.4))
	out += path(shape("30,110! 44,110! 46,176! 38,166! 30,176!"), CLOTHS["rose"][1]) + piece(cloth, cover, 10, -6)
	frame = "M-70 -106H78V106H-70Z"
	return group(out + stroke(frame, CLOTHS["gold"][1], 3) + stroke("M-80 -126V126", deep, 3, opacity=.6),
		transform=f"translate({x} {y}) rotate({angle})")


def on_hair(cloth, outline):
	"""A piece of cloth on the hair, and its shadow below."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	return (path(shape(outline), deep, opacity=.5, transform="translate(0 10)", filter="url(#soft3)")
		+ path(shape(outline), middle)
		+ crescent(outline, 0, -10, dark, opacity=.6))


def cap(cloth):
	"""Knitted, pulled down to the ears."""
	def drawing(p):
		light, middle, dark, deep, shine = CLOTHS[cloth]
		crown = "-206,-120! -218,-190 -186,-272 -90,-330 30,-342 136,-318 204,-246 212,-140! 100,-196 -60,-190"
		band = ("-222,-96! -140,-150 -20,-176 90,-176 170,-146 210,-100! 222,-140 218,-176 212,-192! 120,-234 10,-246 "
			"-110,-228 -214,-182! -228,-150")
		lines = path(
			strands("-206,-120 -220,-200 -160,-290 -10,-336", "212,-130 214,-220 140,-306 30,-342", 17, 3, 5, 4, 2,
				seed=2),
			dark, opacity=.7)
		ribs = "".join(path(brush([z, z + complex(z.real * .04, -58)], 3, 5, 3, count=3), dark, opacity=.75)
			for z in sample("-214,-100 -140,-150 -20,-174 90,-174 170,-144 208,-102", 30))
		hat = (path(shape(crown), middle)
			+ inside(crown,
				lines + path(brush("60,-330 150,-280 190,-200", 10, 30, 10), light, opacity=.6, filter="url(#soft10)")))
		return (hat
			+ on_hair(cloth, band)
			+ inside(band,
				path(brush("-200,-130 0,-212 200,-140", 26, 30, 26), light, opacity=.5, filter="url(#soft4)") + ribs))
	return drawing


def flowers(p):
	"""White roses above the ear."""
	out = ""
	for x, y, size in ((-196, -96, 30), (-150, -138, 36), (-98, -176, 28), (-214, -46, 22)):
		out += f'<circle cx="{x - 2}" cy="{y + 8}" r="{size}" fill="#4a1440" opacity=".3"/>'
		out += "".join(f'<circle cx="{x + size * .42 * math.cos(a):.1f}" cy="{y + size * .42 * math.sin(a):.1f}" '
				f'r="{size * .56:.1f}" fill="{"#fffaf0" if k % 2 else "#f3e2ee"}" stroke="#cdb4d8" stroke-width="1.6"/>'
			for k, a in enumerate(math.tau * i / 6 for i in range(6)))
		out += (f'<circle cx="{x}" cy="{y}" r="{size * .34:.1f}" fill="#fff6ec" stroke="#cdb4d8" stroke-width="1.6"/>'
			f'<circle cx="{x + 1}" cy="{y - 1}" r="{size * .14:.1f}" fill="#e8c9a0"/>')
	leaf = "-232,-10! -250,-50 -236,-90! -216,-50", "-60,-200! -30,-226 0,-222! -26,-192"
	return "".join(path(shape(l), "#56774b") + crescent(l, 4, -4, "#304f3a", opacity=.6) for l in leaf) + out


def carried(p, bag, handle):
	"""A bag in the crook of her arm: the handle comes up before the arm and goes down again behind it."""
	if p.get("hanging"):
		return lit(p, handle("92,946 98,880 122,822 160,802 198,822 222,880 228,946") + bag)
	before, behind = "92,946 102,890 136,820 190,748", "228,946 224,932 220,920 217,910"
	return lit(p, handle(behind) + handle(before) + bag)


def cord(colour, shine, width):
	return lambda text: (path(brush(text, width, width, width * .8), colour)
		+ path(brush(text, width * .3, width * .4, .5), shine, opacity=.8))


def beads(size, dark, light):
	def string(text):
		z = sample(text, 40)
		length = sum(abs(b - a) for a, b in zip(z, z[1:]))
		return "".join(f'<circle cx="{q.real:.1f}" cy="{q.imag:.1f}" r="{size}" fill="{dark}"/>'
				f'<circle cx="{q.real + 1:.1f}" cy="{q.imag - 1.4:.1f}" r="{size * .7:.1f}" fill="{light}"/>'
			for q in sample(text, round(length / size / 1.8) + 1))
	return string


def basket(p):
	"""Willow, with a checked cloth over whatever is in it."""
	light, middle, dark, deep, shine = CLOTHS["oat"]
	side = "52,952! 160,968 268,952! 262,1020 244,1084! 160,1100 76,1084! 58,1020"
	rows = ""
	for row in range(9):
		for i in range(-6, 7):
			x, y = 160 + (i + row % 2 / 2) * (19 - row * .4), 972 + row * 14 - abs(i) * .9
			rows += path(
				brush(f"{x - 9:.1f},{y + 2:.1f} {x:.1f},{y - 3:.1f} {x + 9:.1f},{y + 2:.1f}", 6, 12, 6, count=5),
				middle)
			rows += path(
				brush(f"{x - 6:.1f},{y - 1:.1f} {x:.1f},{y - 5:.1f} {x + 6:.1f},{y - 1:.1f}", .5, 3.4, .5, count=5),
				shine, opacity=.75)
	shade = (path(brush("60,950 64,1020 84,1090", 50, 44, 30), deep, opacity=.5, filter="url(#soft10)")
		+ path(brush("56,964 160,980 264,964", 12, 16, 12), deep, opacity=.5, filter="url(#soft3)"))
	napkin = "58,950! 78,918 120,906 160,914 204,900 244,920 264,950! 236,978 214,1014! 182,982 150,986 118,980"
	checks = "".join(stroke(line(f"{x},890 {x - 16},950 {x - 6},1020"), "#b3532f", 5, opacity=.5)
		for x in range(70, 300, 26))
	checks += "".join(stroke(line(f"40,{y} 160,{y + 12} 280,{y - 6}"), "#b3532f", 5, opacity=.5)
		for y in range(900, 1020, 22))
	bag = (path(shape(side), dark)
		+ inside(side, rows + shade)
		+ path(brush("50,956 160,972 270,956", 13, 15, 13), middle)
		+ path(brush("54,953 160,969 266,953", 2, 5, 2), shine)
		+ piece("ivory", napkin, 6, -6, folds=("80,950 120,930 150,940", "200,960 224,930 250,940"))
		+ inside(napkin, checks))
	return carried(p, bag, cord(dark, shine, 15))


def moon(p):
	"""Half a moon of velvet on a golden clasp."""
	gold, bright = CLOTHS["gold"][2], CLOTHS["gold"][4]
	half = "60,950! 160,962 260,950! 264,1010 226,1072 160,1096 94,1072 56,1010"
	stars = ""
	for x, y, s in ((104, 1000, 9), (150, 1030, 6), (196, 992, 12), (220, 1036, 6), (120, 1052, 6), (176, 1068, 8),
			(152, 988, 4)):
		stars += (f'<path d="M{x} {y - s}q{s * .2:.1f} {s * .8:.1f} {s} {s}q{-s * .8:.1f} {s * .2:.1f} {-s} {s}'
			f'q{-s * .2:.1f} {-s * .8:.1f} {-s} {-s}q{s * .8:.1f} {-s * .2:.1f} {s} {-s}z" fill="#f9e3ad"/>')
	bag = (piece("midnight", half, 12, -8,
			folds=("90,964 96,1010 120,1060", "160,970 164,1020 160,1080", "232,964 228,1010 206,1060"))
		+ stars)
	frame = "54,946! 160,958 266,946! 264,964! 160,978 56,964!"
	bag += path(shape(frame), gold) + path(brush("58,950 160,963 262,950", 2, 5, 2), bright)
	for x in (153, 167):
		bag += f'<circle cx="{x}" cy="948" r="9" fill="#7d5220"/><circle cx="{x + 1}" cy="946" r="6.5" fill="#f0c878"/>'
	return carried(p, bag, beads(4.6, gold, bright))


def shell(p):
	"""A scallop from the beach, hinged with silver. Its first owner keeps everything."""
	fan = ("160,944! 214,946 262,972 276,1016 262,1042 252,1066 226,1074 206,1092 180,1090 160,1100 140,1090 114,1092 "
		"94,1074 68,1066 58,1042 44,1016 58,972 106,946")
	ribs = ""
	for i in range(-4, 5):
		x, y = 160 + i * 27, 1100 - i * i * 5.2
		ribs += path(brush(f"{160 + i * 4},950 {160 + i * 17},1020 {x:.0f},{y:.0f}", 3, 12, 22), "#fff3ee", opacity=.75)
		ribs += path(brush(f"{167 + i * 4},950 {172 + i * 18},1020 {x + 13.5:.0f},{y - i * 2.6 - 4:.0f}", 1, 4, 5),
			"#a9677f", opacity=.7)
	for k, colour in ((.45, "#e58f98"), (.66, "#d98aa8"), (.86, "#c98ab8")):
		arc = " ".join(f"{160 + (x - 160) * k:.0f},{948 + (y - 948) * k:.0f}"
			for x, y in ((44, 1016), (94, 1074), (160, 1100), (226, 1074), (276, 1016)))
		ribs += path(brush(arc, 6, 16, 6), colour, opacity=.4, filter="url(#soft2)")
	shade = crescent(fan, 14, -10, "#7c3f6a", opacity=.5)
	bag = path(shape(fan), "#f3c3bd") + inside(fan, ribs) + shade
	hinge = "112,934! 160,926 208,934! 214,956! 160,964 106,956!"
	bag += (path(shape(hinge), "#e9b9b8")
		+ crescent(hinge, 4, -6, "#8f5578", opacity=.6)
		+ path(brush("116,938 160,931 204,938", 1, 4, 1), "#fff", opacity=.8))
	bag += ('<circle cx="160" cy="962" r="10" fill="#9a86b0"/><circle cx="161" cy="960" r="8" fill="#f3e6ee"/>'
		'<circle cx="164" cy="957" r="2.6" fill="#fff"/>')
	return carried(p, bag, beads(5, "#a98fb8", "#f6ecf3"))


def fan(x, y, cloth="soot", trim="gold", start=-52, end=50, reach=196):
	"""Open, and held up: it says more than she does."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	at = lambda degrees, r: complex(x + r * math.sin(math.radians(degrees)), y - r * math.cos(math.radians(degrees)))
	arc = lambda r: [at(start + (end - start) * i / 12, r * (1.03 if i % 2 else 1)) for i in range(13)]
	leaf = ([(z.real, z.imag, i in (0, 12)) for i, z in enumerate(arc(reach))]
		+ [(z.real, z.imag, i in (0, 12)) for i, z in enumerate(reversed(arc(reach * .42)))])
	out = "".join(path(brush([at(start + (end - start) * i / 12, r) for r in (-16, reach * .5, reach * .97)], 5, 7, 6),
			CLOTHS[trim][1 + i % 2])
		for i in range(13))
	out += (path(shape(leaf), middle, opacity=.93)
		+ inside(leaf,
			"".join(path(
					brush(
						[at(start + (end - start) * (i + .5) / 12, r) for r in (reach * .4, reach * .7, reach * 1.02)],
						2, 8, 13),
					dark, opacity=.8)
				for i in range(12))))
	out += ("".join(f'<circle cx="{z.real:.0f}" cy="{z.imag:.0f}" r="6" fill="{CLOTHS[trim][0]}"/>'
			for z in arc(reach * .8)[1:-1:2])
		+ path(brush(arc(reach), 6, 7, 6, count=13), CLOTHS[trim][1]))
	return out


def cards(x, y):
	"""Four queens, as always."""
	out = ""
	for i, angle in enumerate((-34, -12, 10, 32)):
		red = i % 2
		suit = "M0 -12C-12 -26 -26 -8 0 12C26 -8 12 -26 0 -12Z" if red else "M0 -20L13 0L0 20L-13 0Z"
		card = (path(shape("-46,-190! 46,-190! 46,-50! -46,-50!"), "#2c0f33", opacity=.3, transform="translate(-4 4)")
			+ f'<rect x="-46" y="-190" width="92" height="140" rx="9" fill="#fffaf0" stroke="#a386b4" '
				f'stroke-width="2"/>')
		card += (f'<g transform="translate(-26 -164) scale(.62)">'
			f'<path d="{suit}" fill="{"#c23768" if red else "#1d1330"}"/></g>'
			f'<g transform="translate(4 -112) scale(1.3)"><path d="{suit}" fill="{"#c23768" if red else "#1d1330"}"/>'
			f'</g>')
		out += group(card, transform=f"translate({x} {y}) rotate({angle})")
	return out


def glass(x, y, wine="wine"):
	"""Raised to somebody."""
	bowl = (f"{x - 46},{y - 214}! {x - 52},{y - 160} {x - 36},{y - 108} {x},{y - 96} {x + 36},{y - 108} "
		f"{x + 52},{y - 160} {x + 46},{y - 214}!")
	full = f"{x - 51},{y - 166}! {x - 36},{y - 108} {x},{y - 96} {x + 36},{y - 108} {x + 51},{y - 166}! {x},{y - 156}"
	out = path(brush(f"{x},{y - 100} {x},{y - 40} {x},{y}", 9, 7, 9), "#e6dcf4")
	return (out
		+ path(shape(bowl), "#f4eeff", opacity=.5)
		+ path(shape(full), CLOTHS[wine][1])
		+ crescent(full, -10, -4, CLOTHS[wine][4], opacity=.5)
		+ stroke(shape(bowl), "#ffffff", 3, opacity=.8)
		+ path(brush(f"{x + 32},{y - 200} {x + 38},{y - 160} {x + 28},{y - 124}", 1, 7, 1), "#fff", opacity=.8))


def umbrella(x, y, cloth="rust"):
	"""Found, lost, or neither: one never knows with umbrellas."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	folded = (f"{x - 13},{y - 52}! {x - 44},{y - 84} {x - 40},{y - 160} {x - 9},{y - 330}! {x + 9},{y - 330}! "
		f"{x + 40},{y - 160} {x + 44},{y - 84} {x + 13},{y - 52}!")
	out = (path(brush(f"{x},{y + 60} {x},{y - 200} {x},{y - 384}", 15, 14, 7), "#5a3030")
		+ path(shape(folded), middle)
		+ crescent(folded, 14, 0, dark, opacity=.7))
	for a in (-22, -6, 12):
		out += (path(brush(f"{x + a},{y - 56} {x + a * 1.5},{y - 130} {x + a * .3},{y - 324}", 2, 7, 2), deep,
				opacity=.6)
			+ path(brush(f"{x + a + 7},{y - 62} {x + a * 1.5 + 8},{y - 130} {x + a * .3 + 3},{y - 310}", 1, 5, 1),
				shine, opacity=.5))
	return (out
		+ path(brush(f"{x - 44},{y - 122} {x},{y - 108} {x + 44},{y - 122}", 13, 14, 13), dark)
		+ f'<circle cx="{x + 18}" cy="{y - 113}" r="7" fill="#f0c878"/>')


def loupe(x, y):
	"""It sees what one wants it to see."""
	out = (path(brush(f"{x},{y + 50} {x + 2},{y - 40} {x + 6},{y - 116}", 17, 16, 11), "#5a3030")
		+ path(brush(f"{x + 5},{y + 40} {x + 7},{y - 40} {x + 10},{y - 106}", 2, 5, 2), "#b07a64"))
	out += (f'<circle cx="{x + 8}" cy="{y - 178}" r="66" fill="#eef4ff" opacity=".55"/>'
		f'<circle cx="{x + 8}" cy="{y - 178}" r="66" fill="none" stroke="#a87838" stroke-width="13"/>'
		f'<circle cx="{x + 10}" cy="{y - 180}" r="66" fill="none" stroke="#f3cf84" stroke-width="5"/>')
	return out + path(brush(f"{x - 28},{y - 172} {x - 18},{y - 208} {x + 12},{y - 222}", 1, 10, 1), "#fff", opacity=.9)


def ladle(x, y):
	"""It has tasted everything and says nothing."""
	cup = (f"{x - 54},{y - 244}! {x - 50},{y - 196} {x - 20},{y - 168} {x + 14},{y - 170} {x + 42},{y - 200} "
		f"{x + 46},{y - 244}! {x},{y - 232}")
	out = (path(brush(f"{x + 4},{y + 60} {x + 2},{y - 60} {x + 36},{y - 190}", 17, 16, 15), "#8a5f48")
		+ path(brush(f"{x + 8},{y + 50} {x + 6},{y - 60} {x + 38},{y - 180}", 2, 5, 2), "#e0b088"))
	return (out
		+ path(shape(cup), "#a8764e")
		+ crescent(cup, 12, -6, "#5a3a30", opacity=.6)
		+ f'<ellipse cx="{x - 4}" cy="{y - 244}" rx="50" ry="13" fill="#5a3a30"/>'
			f'<ellipse cx="{x - 4}" cy="{y - 241}" rx="42" ry="8" fill="#d98a3c"/>')


def garnets(p):
	"""The necklace that all of it is about: three garnets, and a clasp that wants a fingernail and a sigh."""
	chain = "350,408 366,446 392,474 424,486 452,472 468,440 466,414"
	out = (stroke(line(chain), "#5a2a20", 6, opacity=.3, transform="translate(-3 6)")
		+ stroke(line(chain), "#8a5a22", 5)
		+ stroke(line(chain), "#f3c765", 2.6, stroke_dasharray="5 3"))
	for x, y, s in ((390, 478, .8), (456, 474, .74), (424, 494, 1.25)):
		gem = (path("M0 -17L14 -7L13 8L0 20L-13 8L-14 -7Z", "#b98336")
			+ path("M0 -13L11 -5L10 7L0 16L-10 7L-11 -5Z", "#9c1836")
			+ path("M0 -13L11 -5L0 1L-11 -5Z", "#e8506c")
			+ path("M0 1L11 -5L10 7L0 16Z", "#5f0a22")
			+ '<circle cx="-4" cy="-6" r="2.6" fill="#fff" opacity=".9"/>')
		out += group(gem, transform=f"translate({x} {y}) scale({s})")
	return lit(p, out)
