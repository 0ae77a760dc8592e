"""Easter: a hen has moved into the library. She says that the shelf was empty when she came."""
import math
import random
from pen import brush, crescent, group, inside, mix, path, sample, shape, stroke
from reading_room import books
from stage import ground, placed
from view import glow, name
from things import dusk, sparkle

PASTEL = ("#f3a9c0", "#a8d4c0", "#f8d48c", "#c3a6e4", "#8fc4d4", "#f0b48c", "#fff0d8")
OVAL = "0,-130 64,-96 100,-10 92,66 48,114 0,124 -48,114 -92,66 -100,-10 -64,-96"


def egg(colour, trim, pattern, light="#ffffff"):
	"""Painted by somebody with time."""
	n = name()
	s = (f'<radialGradient id="{n}" cx=".4" cy=".3" r=".8"><stop offset="0" stop-color="{mix(colour, light, .5)}"/>'
			f'<stop offset=".45" stop-color="{colour}"/><stop offset="1" stop-color="{mix(colour, "#4a1a5c", .45)}"/>'
			f'</radialGradient>'
		+ path(shape(OVAL), f"url(#{n})"))
	d, dark = "", mix(trim, "#4a1a3c", .35)
	if pattern == "stars":
		d = "".join(sparkle(x, y, k, trim)
			for x, y, k in ((-36, -60, 20), (34, -30, 28), (-52, 14, 24), (10, 40, 18), (60, 56, 20), (-20, 88, 20),
				(-6, -100, 12)))
	if pattern == "bands":
		for y, w in ((-44, 10), (48, 10)):
			d += (path(brush(f"-120,{y - 12} 0,{y + 14} 120,{y - 12}", w, w, w), dark, transform="translate(0 3)")
				+ path(brush(f"-120,{y - 12} 0,{y + 14} 120,{y - 12}", w, w, w), trim))
		d += "".join(path(f"M{x} {y - 16}l12 16l-12 16l-12 -16z", trim)
			for x, y in ((-72, 0), (-36, 9), (0, 12), (36, 9), (72, 0)))
	if pattern == "leaves":
		d = (path(brush("-120,60 -40,20 30,30 120,-30", 4, 7, 4), trim)
			+ "".join(placed(path("M0 0Q-16 -18 0 -42Q16 -18 0 0z", trim), x, y, 1, t)
				for x, y, t in ((-70, 36, -30), (-40, 22, 160), (-10, 24, 10), (24, 28, 190), (52, 14, 24),
					(78, -4, 200))))
		d += "".join(f'<circle cx="{x}" cy="{y}" r="7" fill="{trim}"/>'
			for x, y in ((-30, -56), (0, -76), (30, -56), (-40, 84), (0, 94), (40, 84)))
	s += inside(OVAL, d + path(brush("90,-60 96,20 40,120", 30, 46, 20), "#4a1a5c", opacity=.28, filter="url(#soft8)"))
	return (s
		+ path(brush("-58,-72 -76,-20 -70,30", 2, 15, 2), "#ffffff", opacity=.65)
		+ crescent(OVAL, -5, 3, "#ffe9b8", opacity=.6))


def hen():
	"""Pearls, because one never knows who comes by."""
	n = name()
	light = (f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="160" y1="-460" x2="-160" y2="40">'
		f'<stop offset="0" stop-color="#fffdf6"/><stop offset=".55" stop-color="#f3e4f2"/>'
		f'<stop offset="1" stop-color="#b89ad0"/></linearGradient>')
	s = ""
	for spine, w in (("-170,-150 -270,-230 -330,-340 -320,-410", 74), ("-160,-170 -230,-270 -266,-370 -240,-440", 70),
			("-140,-180 -180,-280 -190,-360 -160,-410", 62), ("-190,-120 -300,-180 -376,-260 -390,-330", 66)):
		s += (path(brush(spine, w * .6, w, w * .95, w * .3), "#cdb4e0")
			+ path(brush(spine, w * .4, w * .7, w * .6, w * .1), "#f1e6f6")
			+ path(brush(spine, 2, 5, 1), "#a486c0"))
	s = light + group(s, id="tail")
	comb = "112,-452! 92,-500 116,-524 136,-496! 142,-546 176,-546 178,-500! 200,-532 226,-508 214,-450!"
	s += group(path(shape(comb), "#d9406a") + crescent(comb, 6, -4, "#8f1c48") + crescent(comb, -4, 5, "#ff9db4"),
		id="comb")
	body = ("-230,-200 -160,-190 -60,-214 30,-280 76,-380 112,-444 164,-466 214,-440 232,-390 222,-320 236,-240 "
		"246,-130 200,-10 60,60 -110,50 -220,-30 -262,-130")
	outline = path(shape(body), f"url(#{n})") + crescent(body, 16, -14, "#9a7cba", opacity=.55)
	# Neck and head turn on a disc, behind the pearls.
	cut = lambda part, d: (f'<clipPath id="{part}"><path d="{d}"/></clipPath>'
		+ group(outline, clip_path=f"url(#{part})"))
	head = cut(f"{n}above", "M-600 -342H56A84 84 0 0 0 224 -342H900V-900H-600z")
	scales = ""
	for row in range(6):
		for i in range(7 - row // 2):
			x, y = 40 + i * 30 - row * 22 + row % 2 * 15, -250 + row * 42 + abs(i - 3) * -3
			scales += path(brush(f"{x - 15},{y - 8} {x},{y + 8} {x + 15},{y - 8}", .5, 4.5, .5, count=6), "#b49ccb",
				opacity=.7)
	s += group(cut(f"{n}below", "M-600 -342H56A84 84 0 0 1 224 -342H900V300H-600z") + inside(body, scales), id="body")
	wing = "-190,-150! -100,-196 20,-170 96,-90 110,-30! 60,-16 40,8! 0,2 -26,24! -70,8 -100,20! -160,-10 -196,-70"
	feathers = (path(shape(wing), "#8f70b0", opacity=.4, transform="translate(-4 14)", filter="url(#soft5)")
		+ path(shape(wing), "#fbf3fb")
		+ crescent(wing, 4, -16, "#c3a6d8"))
	feathers += inside(wing,
		"".join(path(brush(t, 1, 6, 2), "#b89ad0", opacity=.8)
			for t in ("-150,-120 -40,-110 80,-44", "-160,-90 -60,-76 40,-10", "-160,-60 -90,-40 -30,10")))
	head += (path("M214 -414L276 -392L216 -376z", "#e08a2c")
		+ path("M214 -414L276 -392L218 -396z", "#ffc45c")
		+ '<circle cx="150" cy="-374" r="20" fill="#f3a0b4" opacity=".5" filter="url(#soft5)"/>')
	wattle = "212,-376! 232,-360 236,-326 218,-316 204,-340"
	# An eye that has seen people without a library card.
	eye = (group('<ellipse cx="176" cy="-404" rx="17" ry="18" fill="#fff"/>', id="eye")
		+ group(
			'<circle cx="181" cy="-402" r="11.500" fill="#2a1238"/><circle cx="185" cy="-407" r="3.600" fill="#fff"/>',
			id="pupil"))
	eye += group(
		'<ellipse cx="176" cy="-404" rx="19" ry="20" fill="#d9c4e8"/>'
			+ path(brush("158,-400 176,-390 195,-400", 2, 5, 2), "#5a2a6c"),
		id="shut", display="none")
	eye += group(
		path("M156 -410Q176 -434 198 -410L196 -402Q176 -416 158 -402z", "#c3a6d8")
			+ path(brush("154,-408 176,-424 200,-408", 2, 5, 3), "#5a2a6c"),
		id="brow")
	pearls = "".join(f'<circle cx="{z.real:.0f}" cy="{z.imag:.0f}" r="12" fill="#a98fb8"/>'
			f'<circle cx="{z.real + 1:.0f}" cy="{z.imag - 2:.0f}" r="10" fill="#fffaf4"/>'
			f'<circle cx="{z.real + 4:.0f}" cy="{z.imag - 6:.0f}" r="3" fill="#fff"/>'
		for z in sample("66,-330 100,-292 150,-280 200,-292 228,-326", 10))
	s += (group(head, id="head")
		+ eye
		+ group(path(shape(wattle), "#d9406a") + crescent(wattle, 4, -3, "#8f1c48"), id="wattle"))
	return s + group(feathers, id="wing") + group(pearls, id="pearls")


def brood():
	"""The hen in her nest, with what she has laid so far; it stands in the scene at (110, 400)."""
	s = (group(placed(nest(False), 590, 1000, 1), id="nest_behind")
		+ placed(hen(), 570, 1006, 1.06)
		+ group(placed(nest(True), 590, 1006, 1), id="nest"))
	eggs = ((330, 1010, .62, -16, egg("#b98ae0", "#ffe9a8", "stars")),
		(880, 1008, .66, 14, egg("#f37f9c", "#fff3dc", "bands")),
		(966, 1026, .5, 30, egg("#5fb3bd", "#fff3dc", "leaves")))
	return placed(s + group("".join(placed(e, x, y, k, t) for x, y, k, t, e in eggs), id="eggs"), -110, -400)


def nest(front, seed=2):
	"""Of letters that nobody has answered."""
	r, s = random.Random(seed), ""
	for i in range(120 if front else 60):
		t = r.uniform(0, 3.14159) if front else r.uniform(3.3, 6.1)
		x = 330 * math.cos(t) * r.uniform(.82, 1.06)
		y = (64 if front else 50) * math.sin(t) * r.uniform(.7, 1.3) + (r.uniform(-20, 34) if front else 0)
		turn, w = r.uniform(-34, 34) + (16 if x < 0 else -16), r.uniform(60, 130)
		colour = r.choice(("#fff6e0", "#ffeccb", "#f3d9b4", "#fbe3ea", "#f0dcc0"))
		bend = r.uniform(-16, 16)
		strip = f"{-w},0 0,{bend:.0f} {w},0"
		s += placed(
			path(brush(strip, 13, 15, 13, count=8), mix(colour, "#7a4a6c", .4), transform="translate(0 4)")
				+ path(brush(strip, 12, 14, 12, count=8), colour)
				+ path(brush(strip, 2, 2, 2, count=8), "#8f70a0", opacity=.5, stroke_dasharray="9 5"),
			round(x), round(y), .8, round(turn))
	return s


def tulip(x, y, h, colour, turn=0):
	s = (path(brush(f"0,0 6,{-h * .5:.0f} 0,{-h}", 9, 8, 7), "#5a9a6c")
		+ path(shape(f"0,0! -40,{-h * .4:.0f} -56,{-h * .75:.0f}! -16,{-h * .5:.0f}"), "#7ab888")
		+ path(shape(f"0,0! 44,{-h * .3:.0f} 60,{-h * .64:.0f}! 18,{-h * .4:.0f}"), "#4a8a60"))
	bud = (f"-34,{-h - 10} -38,{-h - 54} -26,{-h - 92}! -12,{-h - 74} 0,{-h - 104}! 12,{-h - 74} 26,{-h - 92}! "
		f"38,{-h - 54} 34,{-h - 10} 0,{-h + 14}")
	inner = f"-22,{-h - 4} -24,{-h - 50} 0,{-h - 100}! 24,{-h - 50} 22,{-h - 4}"
	return placed(
		s
			+ path(shape(bud), colour)
			+ crescent(bud, 10, -4, mix(colour, "#8f1c58", .45))
			+ path(shape(inner), mix(colour, "#ffffff", .22))
			+ crescent(inner, 6, -3, mix(colour, "#8f1c58", .3)),
		x, y, 1, turn)


def easter(stage):
	s = ground((0, "#8fc4b8"), (.3, "#cfe8c8"), (.55, "#ffeeb8"), (1, "#190b33"))
	# Two boards of the bookcase, and the morning that falls on them.
	wood, edge = "#5fa08f", "#e6f6dc"
	for y, seed in ((330, 3), (1060, 9)):
		s += (books(-280, y, 1640, 250, seed, .04, PASTEL, 0) if seed == 3
			else books(-280, y, 330, 290, 12, .04, PASTEL, 0) + books(1010, y, 360, 300, 15, .04, PASTEL, 0))
		s += (f'<rect x="-280" y="{y}" width="1640" height="40" fill="{wood}"/>'
			f'<rect x="-280" y="{y}" width="1640" height="8" fill="{edge}"/>'
			f'<rect x="-280" y="{y + 40}" width="1640" height="46" fill="#2c5a58" opacity=".35" '
			f'filter="url(#soft12)"/>')
	s += (glow(230, 470, 800, "#fff3a8", .9)
		+ path("M-280 200L1000 1060H400L-280 560z", "#fffbe0", opacity=.35, filter="url(#soft20)"))
	s += (tulip(160, 1010, 330, "#f37f9c", -7) + tulip(214, 1010, 400, "#ffc45c", 2)
		+ tulip(262, 1014, 300, "#c38ae4", 10))
	cup = "120,940! 300,940! 292,1020 262,1060! 158,1060! 128,1020"
	s += (stroke("M296 968q44 -6 40 30q-6 34 -50 30", "#fff6ea", 13)
		+ path(shape(cup), "#fff6ea")
		+ crescent(cup, 18, -8, "#c9b0d0")
		+ path("M126 968Q210 990 296 968v14Q210 1004 128 982z", "#e8a13c"))
	return s + dusk(1090, 250)


def painted(colour, trim, pattern):
	return lambda stage: placed(egg(colour, trim, pattern), 200, 204, 1.4)


SCENES = dict(easter=easter)
THINGS = dict(hen=(lambda stage: placed(hen(), 236, 300, .52) + placed(nest(True), 220, 300, .56), 440, 380),
	egg=(painted("#b473de", "#ffe9a8", "stars"), 400, 400), egg_gold=(painted("#f0b84c", "#fff6d8", "bands"), 400, 400))
