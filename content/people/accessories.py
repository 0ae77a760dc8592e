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


def mask(edge, fill, dark, light, details="", eye=EYE):
	warp = turned(178, .0029, dy=6)
	outline = both(edge)
	holes = "".join(shape(eye, turned(178, .0029, side, dy=6)) for side in (-1, 1))
	body = f'<path d="{shape(outline, warp)}{holes}" fill="{fill}" fill-rule="evenodd"/>'
	clip = f'<clipPath id="mask"><path d="{shape(outline, warp)}{holes}" clip-rule="evenodd"/></clipPath>'
	shadow = group(body, transform="translate(-3 9)", opacity=".45", filter="url(#soft3)")
	rims = "".join(stroke(shape(eye, turned(178, .0029, side, dy=6)), light, 3.2) for side in (-1, 1))
	ribbon = path(brush("-136,-6 -160,-14 -190,-26", 14, 15, 16), dark) + path(brush("-136,-9 -160,-17 -190,-29", 2, 4, 2), light, opacity=.7)
	inner = path(brush(HALF_SHADE, 10, 34, 30, 10, warp=warp), dark, opacity=.6, filter="url(#soft6)")
	return ribbon + shadow + clip + body + group(inner + details, clip_path="url(#mask)") + rims + stroke(shape(outline, warp), light, 2.4)


HALF_SHADE = "-150,10 -100,56 -50,56 0,70 60,60 110,54 146,10"


def black(p):
	"""The mask of a gentleman who wants to be nobody."""
	return mask(HALF, "#1d1330", "#0b0616", "#6d5a9c", path(brush("-120,-50 -60,-52 -20,-34", 3, 14, 3, warp=turned(178, .0029, dy=6)), "#5b4a86", opacity=.7, filter="url(#soft4)"))


def swan(p):
	return on_head(p, mask(HALF, "#fbf4ff", "#b8a2d8", "#e0b56a"))


def fox(p):
	return on_head(p, mask(HALF, "#d9662c", "#8a2f1c", "#f9e3ad"))


def moth(p):
	return on_head(p, mask(HALF, "#5a3f92", "#2a1a54", "#d9b4ff"))


def carried(p, bag, handle):
	"""A bag in the crook of her arm: the handle comes up before the arm and goes down again behind it."""
	before, behind = "92,946 102,890 136,820 190,748", "228,946 224,932 220,920 217,910"
	return lit(p, handle(behind) + handle(before) + bag)


def cord(colour, shine, width):
	return lambda text: path(brush(text, width, width, width * .8), colour) + path(brush(text, width * .3, width * .4, .5), shine, opacity=.8)


def beads(size, dark, light):
	def string(text):
		z = sample(text, max(4, round(abs(sample(text, 2)[1] - sample(text, 2)[0]) / size / 1.7)))
		return "".join(f'<circle cx="{q.real:.1f}" cy="{q.imag:.1f}" r="{size}" fill="{dark}"/><circle cx="{q.real + 1:.1f}" cy="{q.imag - 1.4:.1f}" r="{size * .7:.1f}" fill="{light}"/>' for q in z)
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
