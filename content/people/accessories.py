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
	ribbon = path(brush("-96,-4 -140,-12 -176,-22 -206,-34", 14, 14, 12, 1), dark) + path(brush("-96,-7 -140,-15 -176,-25 -200,-35", 3, 4, 2, .5), light, opacity=.7)
	inner = path(brush(HALF_SHADE, 10, 34, 30, 10, warp=warp), dark, opacity=.6, filter="url(#soft6)")
	return ribbon + behind + shadow + clip + body + group(inner + details, clip_path="url(#mask)") + rims + stroke(shape(outline, warp), light, 2.4)


HALF_SHADE = "-150,10 -100,56 -50,56 0,70 60,60 110,54 146,10"


def black(p):
	"""The mask of a gentleman who wants to be nobody."""
	return mask(HALF, "#1d1330", "#0b0616", "#6d5a9c", path(brush("-120,-50 -60,-52 -20,-34", 3, 14, 3, warp=turned(178, .0029, dy=6)), "#5b4a86", opacity=.7, filter="url(#soft4)"))


def plume(spine, width, warp, light, dark):
	"""A feather along its quill."""
	z = sample(spine, 17, warp=warp)
	out = path(brush(z, width * .3, width, width * 1.1, width * .9, 2), light) + stroke(brush(z, width * .3, width, width * 1.1, width * .9, 2), dark, 1.6, opacity=.7)
	for i in range(2, 15):
		along = (z[i + 1] - z[i]) / abs(z[i + 1] - z[i])
		for side in (-1, 1):
			out += path(brush([z[i], z[i] + (along + side * .5j * along) * width * .24, z[i] + (along * 1.5 + side * .8j * along) * width * .34], 2, 1.6, .4, count=3), dark, opacity=.5)
	return out + path(brush(z, 3, 2.4, .5), dark, opacity=.8)


def swan(p):
	"""White feathers, and a beak that knows nothing."""
	wings = sides(lambda w, side: "".join(plume(spine, width, w, "#fffafe", "#c3addd") for spine, width in (
		("96,-30 140,-84 176,-120 190,-168", 34), ("108,-26 156,-62 196,-86 222,-126", 32), ("118,-14 164,-34 204,-44 238,-72", 28))))
	feathers = sides(lambda w, side: "".join(path(brush(t, 1, 9, 1, warp=w), "#cdb8e4", opacity=.6) for t in ("128,-48 140,-26 142,-4", "104,-54 120,-40 128,-22", "78,-56 92,-48 104,-34", "52,-46 64,-44 76,-34")))
	beak = path(shape("-17,20! 0,10 17,20! 12,50 0,76! -12,50", turned(180, .0029, dy=6)), "#e8a13c") + path(brush("-9,34 -4,52 0,66", 2, 5, 1, warp=turned(180, .0029, dy=6)), "#fff0b8", opacity=.9)
	return on_head(p, mask(HALF, "#fbf4ff", "#b8a2d8", "#e0b56a", feathers + beak, wings))


def fox(p):
	"""Two ears, white cheeks."""
	ears = sides(lambda w, side: path(shape("44,-44! 78,-96 118,-150 128,-156! 146,-104 152,-56 146,-10! 100,-30", w), "#b84a20") + path(shape("70,-56! 94,-100 122,-134! 134,-90 138,-46!", w), "#4a1a1c")
		+ path(shape("84,-56! 104,-92 121,-118! 126,-84 126,-50!", w), "#f6d9b0", opacity=.85) + path(brush("44,-44 78,-96 118,-150 128,-156", 1, 5, 4, 1, warp=w), "#ffb470"))
	cheeks = sides(lambda w, side: path(shape("156,-4! 130,24 96,44 60,46 30,34! 16,80 60,80 130,70 170,20!", w), "#fff3e0") + path(brush("30,30 16,0 26,-26 40,-44", 2, 8, 2, warp=w), "#8a2f1c", opacity=.6))
	nose = path(shape("-15,36! 0,30 15,36! 10,60 0,72! -10,60", turned(180, .0029, dy=6)), "#2c1418") + path(brush("-5,42 1,40 7,42", 4, warp=turned(180, .0029, dy=6)), "#ffffff", opacity=.7)
	return on_head(p, mask(HALF, "#de6a2c", "#8a2f1c", "#f9e3ad", cheeks + nose, ears))


def moth(p):
	"""Two wings with eyes of their own, and feelers."""
	wing = "0,-16 22,-40 60,-76 110,-98 164,-100 182,-78! 170,-50 172,-26! 154,-8 150,20! 128,46 92,60 54,56 28,42 12,64 0,70"
	def pattern(w, side):
		x, y = w(140, -58)
		out = "".join(path(brush(t, 2, 8, 3, warp=w), c, opacity=o) for t, c, o in (("20,-38 70,-72 120,-88 172,-84", "#f2d6ff", .8), ("30,-30 80,-56 126,-66 168,-58", "#3a2270", .7), ("156,-20 130,30 90,48", "#f2d6ff", .55)))
		return out + "".join(f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{(17 if side < 0 else 13) * k:.1f}" ry="{16 * k:.1f}" fill="{c}"/>' for k, c in ((1, "#2a1650"), (.74, "#f0c878"), (.42, "#2a1650"), (.16, "#ffffff")))
	feelers = sides(lambda w, side: path(brush("4,-20 16,-70 44,-112 84,-128 100,-112", 6, 5, 4, 3, 6, warp=w, count=18), "#f0c878")
		+ "".join(path(brush([z, z + complex(side * 9, -8)], 2.4, .8, count=3), "#f0c878") for z in sample("16,-70 44,-112 84,-128", 9, warp=w)))
	return on_head(p, mask(wing, "#8a68cc", "#3a2270", "#f2dcff", sides(pattern), feelers))


def glasses(p, rim="#8a5a22", light="#f3c765", size=1):
	"""Round lenses on a thin rim."""
	out = ""
	lens = " ".join(f"{80 + 47 * size * math.cos(a * math.pi / 6):.1f},{14 + 43 * size * math.sin(a * math.pi / 6):.1f}" for a in range(12))
	frames = [shape(lens, turned(180, .0026, side, dy=6)) for side in (-1, 1)]
	bridge = line("-33,6 -12,-4 12,-4 33,6", turned(186, .0029, dy=6))
	ear = line(f"{-80 - 47 * size:.0f},8 -150,2 -172,4", turned(150, .0012, dy=4))
	for d in (*frames, bridge, ear):
		out += stroke(d, "#3a1a30", 7, opacity=.2, transform="translate(-2 9)") + stroke(d, rim, 6.4) + stroke(d, light, 2.6, transform="translate(.8 -1)")
	for d, x in zip(frames, (-52, 116)):
		out += path(brush(f"{x},{-14} {x + 9},{-2} {x + 12},{14}", 1, 6, 1), "#fff", opacity=.45)
	return out


def letter(x, y, angle, seal="wine"):
	"""Held to the chest: a sealed envelope that has been opened before."""
	light, middle, dark, deep, shine = CLOTHS["ivory"]
	sheet = "-104,-66! 104,-66! 104,66! -104,66!"
	out = path(shape(sheet), "#2c0f33", opacity=.3, transform="translate(-5 9)") + piece("ivory", sheet, 0, -6, shade=.4)
	out += path(shape("-104,-66! 0,22! 104,-66!"), dark, opacity=.45, transform="translate(0 5)") + path(shape("-104,-66! 0,18! 104,-66!"), light)
	out += stroke("M-104 66L-22 2M104 66L22 2M-104 -66L0 18L104 -66", deep, 2, opacity=.6)
	out += f'<circle cx="0" cy="16" r="17" fill="{CLOTHS[seal][2]}"/><circle cx="1" cy="14" r="14" fill="{CLOTHS[seal][1]}"/><circle cx="2" cy="12" r="7" fill="{CLOTHS[seal][4]}" opacity=".6"/>'
	return group(out, transform=f"translate({x} {y}) rotate({angle})")


def book(x, y, angle, cloth):
	"""Held to the chest, with a ribbon in it."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	cover = "-92,-126! 92,-126! 92,126! -92,126!"
	out = path(shape(cover), "#2c0f33", opacity=.3, transform="translate(-5 9)")
	out += path(shape("-84,-118! 104,-118! 104,118! -84,118!"), "#e6d6c8") + stroke("M98 -116V116M101 -116V116", "#a386b4", 1.4)
	out += path(shape("30,110! 44,110! 46,176! 38,166! 30,176!"), CLOTHS["rose"][1]) + piece(cloth, cover, 10, -6)
	frame = "M-70 -106H78V106H-70Z"
	return group(out + stroke(frame, CLOTHS["gold"][1], 3) + stroke("M-80 -126V126", deep, 3, opacity=.6), transform=f"translate({x} {y}) rotate({angle})")


def on_hair(cloth, outline):
	"""A piece of cloth on the hair, and its shadow below."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	return path(shape(outline), deep, opacity=.5, transform="translate(0 10)", filter="url(#soft3)") + path(shape(outline), middle) + crescent(outline, 0, -10, dark, opacity=.6)


def cap(cloth):
	"""Knitted, pulled down to the ears."""
	def drawing(p):
		light, middle, dark, deep, shine = CLOTHS[cloth]
		crown = "-206,-120! -218,-190 -186,-272 -90,-330 30,-342 136,-318 204,-246 212,-140! 100,-196 -60,-190"
		band = "-222,-96! -140,-150 -20,-176 90,-176 170,-146 210,-100! 222,-140 218,-176 212,-192! 120,-234 10,-246 -110,-228 -214,-182! -228,-150"
		lines = path(strands("-206,-120 -220,-200 -160,-290 -10,-336", "212,-130 214,-220 140,-306 30,-342", 17, 3, 5, 4, 2, seed=2), dark, opacity=.7)
		ribs = "".join(path(brush([z, z + complex(z.real * .04, -58)], 3, 5, 3, count=3), dark, opacity=.75) for z in sample("-214,-100 -140,-150 -20,-174 90,-174 170,-144 208,-102", 30))
		hat = path(shape(crown), middle) + inside(crown, lines + path(brush("60,-330 150,-280 190,-200", 10, 30, 10), light, opacity=.6, filter="url(#soft10)"))
		return hat + on_hair(cloth, band) + inside(band, path(brush("-200,-130 0,-212 200,-140", 26, 30, 26), light, opacity=.5, filter="url(#soft4)") + ribs)
	return drawing


def scarf(cloth, width=1):
	"""A cloth tied round the hair, with a knot above the brow. Thick curls need a wider one."""
	def drawing(p):
		wide = lambda x, y: (x * width, y)
		band = points("-206,-60! -160,-140 -70,-190 30,-204 120,-190 180,-140 208,-60! 232,-110 204,-190 130,-244 30,-262 -84,-248 -180,-196 -232,-96!", wide)
		out = on_hair(cloth, band) + path(brush("-206,-104 -110,-204 30,-236 150,-200 210,-104", 1, 7, 1, warp=wide), CLOTHS[cloth][4], opacity=.7)
		for part in ("60,-232! 16,-300 40,-322 82,-292 84,-236!", "70,-232! 122,-306 156,-294 144,-256 98,-222!", "50,-250! 92,-254! 102,-212! 58,-206!"):
			out += on_hair(cloth, part)
		return out
	return drawing


def flowers(p):
	"""White roses above the ear."""
	out = ""
	for x, y, size in ((-196, -96, 30), (-150, -138, 36), (-98, -176, 28), (-214, -46, 22)):
		out += f'<circle cx="{x - 2}" cy="{y + 8}" r="{size}" fill="#4a1440" opacity=".3"/>'
		out += "".join(f'<circle cx="{x + size * .42 * math.cos(a):.1f}" cy="{y + size * .42 * math.sin(a):.1f}" r="{size * .56:.1f}" fill="{"#fffaf0" if k % 2 else "#f3e2ee"}" stroke="#cdb4d8" stroke-width="1.6"/>' for k, a in enumerate(math.tau * i / 6 for i in range(6)))
		out += f'<circle cx="{x}" cy="{y}" r="{size * .34:.1f}" fill="#fff6ec" stroke="#cdb4d8" stroke-width="1.6"/><circle cx="{x + 1}" cy="{y - 1}" r="{size * .14:.1f}" fill="#e8c9a0"/>'
	leaf = "-232,-10! -250,-50 -236,-90! -216,-50", "-60,-200! -30,-226 0,-222! -26,-192"
	return "".join(path(shape(l), "#56774b") + crescent(l, 4, -4, "#304f3a", opacity=.6) for l in leaf) + out


def carried(p, bag, handle):
	"""A bag in the crook of her arm: the handle comes up before the arm and goes down again behind it."""
	if p.get("hanging"):
		return lit(p, handle("92,946 98,880 122,822 160,802 198,822 222,880 228,946") + bag)
	before, behind = "92,946 102,890 136,820 190,748", "228,946 224,932 220,920 217,910"
	return lit(p, handle(behind) + handle(before) + bag)


def cord(colour, shine, width):
	return lambda text: path(brush(text, width, width, width * .8), colour) + path(brush(text, width * .3, width * .4, .5), shine, opacity=.8)


def beads(size, dark, light):
	def string(text):
		z = sample(text, 40)
		length = sum(abs(b - a) for a, b in zip(z, z[1:]))
		return "".join(f'<circle cx="{q.real:.1f}" cy="{q.imag:.1f}" r="{size}" fill="{dark}"/><circle cx="{q.real + 1:.1f}" cy="{q.imag - 1.4:.1f}" r="{size * .7:.1f}" fill="{light}"/>' for q in sample(text, round(length / size / 1.8) + 1))
	return string


def basket(p):
	"""Willow, with a checked cloth over whatever is in it."""
	light, middle, dark, deep, shine = CLOTHS["oat"]
	side = "52,952! 160,968 268,952! 262,1020 244,1084! 160,1100 76,1084! 58,1020"
	rows = ""
	for row in range(9):
		for i in range(-6, 7):
			x, y = 160 + (i + row % 2 / 2) * (19 - row * .4), 972 + row * 14 - abs(i) * .9
			rows += path(brush(f"{x - 9:.1f},{y + 2:.1f} {x:.1f},{y - 3:.1f} {x + 9:.1f},{y + 2:.1f}", 6, 12, 6, count=5), middle)
			rows += path(brush(f"{x - 6:.1f},{y - 1:.1f} {x:.1f},{y - 5:.1f} {x + 6:.1f},{y - 1:.1f}", .5, 3.4, .5, count=5), shine, opacity=.75)
	shade = path(brush("60,950 64,1020 84,1090", 50, 44, 30), deep, opacity=.5, filter="url(#soft10)") + path(brush("56,964 160,980 264,964", 12, 16, 12), deep, opacity=.5, filter="url(#soft3)")
	napkin = "58,950! 78,918 120,906 160,914 204,900 244,920 264,950! 236,978 214,1014! 182,982 150,986 118,980"
	checks = "".join(stroke(line(f"{x},890 {x - 16},950 {x - 6},1020"), "#b3532f", 5, opacity=.5) for x in range(70, 300, 26))
	checks += "".join(stroke(line(f"40,{y} 160,{y + 12} 280,{y - 6}"), "#b3532f", 5, opacity=.5) for y in range(900, 1020, 22))
	bag = path(shape(side), dark) + inside(side, rows + shade) + path(brush("50,956 160,972 270,956", 13, 15, 13), middle) + path(brush("54,953 160,969 266,953", 2, 5, 2), shine) + piece("ivory", napkin, 6, -6, folds=("80,950 120,930 150,940", "200,960 224,930 250,940")) + inside(napkin, checks)
	return carried(p, bag, cord(dark, shine, 15))


def moon(p):
	"""Half a moon of velvet on a golden clasp."""
	gold, bright = CLOTHS["gold"][2], CLOTHS["gold"][4]
	half = "60,950! 160,962 260,950! 264,1010 226,1072 160,1096 94,1072 56,1010"
	stars = ""
	for x, y, s in ((104, 1000, 9), (150, 1030, 6), (196, 992, 12), (220, 1036, 6), (120, 1052, 6), (176, 1068, 8), (152, 988, 4)):
		stars += f'<path d="M{x} {y - s}q{s * .2:.1f} {s * .8:.1f} {s} {s}q{-s * .8:.1f} {s * .2:.1f} {-s} {s}q{-s * .2:.1f} {-s * .8:.1f} {-s} {-s}q{s * .8:.1f} {-s * .2:.1f} {s} {-s}z" fill="#f9e3ad"/>'
	bag = piece("midnight", half, 12, -8, folds=("90,964 96,1010 120,1060", "160,970 164,1020 160,1080", "232,964 228,1010 206,1060")) + stars
	frame = "54,946! 160,958 266,946! 264,964! 160,978 56,964!"
	bag += path(shape(frame), gold) + path(brush("58,950 160,963 262,950", 2, 5, 2), bright)
	for x in (153, 167):
		bag += f'<circle cx="{x}" cy="948" r="9" fill="#7d5220"/><circle cx="{x + 1}" cy="946" r="6.5" fill="#f0c878"/>'
	return carried(p, bag, beads(4.6, gold, bright))


def shell(p):
	"""A scallop from the beach, hinged with silver. Its first owner keeps everything."""
	fan = "160,944! 214,946 262,972 276,1016 262,1042 252,1066 226,1074 206,1092 180,1090 160,1100 140,1090 114,1092 94,1074 68,1066 58,1042 44,1016 58,972 106,946"
	ribs = ""
	for i in range(-4, 5):
		x, y = 160 + i * 27, 1100 - i * i * 5.2
		ribs += path(brush(f"{160 + i * 4},950 {160 + i * 17},1020 {x:.0f},{y:.0f}", 3, 12, 22), "#fff3ee", opacity=.75)
		ribs += path(brush(f"{167 + i * 4},950 {172 + i * 18},1020 {x + 13.5:.0f},{y - i * 2.6 - 4:.0f}", 1, 4, 5), "#a9677f", opacity=.7)
	for k, colour in ((.45, "#e58f98"), (.66, "#d98aa8"), (.86, "#c98ab8")):
		arc = " ".join(f"{160 + (x - 160) * k:.0f},{948 + (y - 948) * k:.0f}" for x, y in ((44, 1016), (94, 1074), (160, 1100), (226, 1074), (276, 1016)))
		ribs += path(brush(arc, 6, 16, 6), colour, opacity=.4, filter="url(#soft2)")
	shade = crescent(fan, 14, -10, "#7c3f6a", opacity=.5)
	bag = path(shape(fan), "#f3c3bd") + inside(fan, ribs) + shade
	hinge = "112,934! 160,926 208,934! 214,956! 160,964 106,956!"
	bag += path(shape(hinge), "#e9b9b8") + crescent(hinge, 4, -6, "#8f5578", opacity=.6) + path(brush("116,938 160,931 204,938", 1, 4, 1), "#fff", opacity=.8)
	bag += '<circle cx="160" cy="962" r="10" fill="#9a86b0"/><circle cx="161" cy="960" r="8" fill="#f3e6ee"/><circle cx="164" cy="957" r="2.6" fill="#fff"/>'
	return carried(p, bag, beads(5, "#a98fb8", "#f6ecf3"))
