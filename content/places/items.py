"""The things of the stories, each 600 x 600 on nothing. Light: from above, at the right."""
import math
import random
import re
from pathlib import Path
from pen import brush, crescent, group, inside, line, mix, path, points, sample, shape, strands, stroke
from view import flame

GILT, GILT_DARK, GILT_LIGHT = "#e0ac5c", "#9a6434", "#fff0c4"


def moved(text, dx, dy, k=1.):
	"""The same outline elsewhere."""
	return [(x * k + dx, y * k + dy, c) for x, y, c in points(text)]


def solid(outline, colour, dark, light, dx=16, dy=14):
	"""A body with a crisp shadow at the left and a rim of light at the right."""
	return path(shape(outline), colour) + crescent(outline, dx, -dy, dark) + crescent(outline, -dx * .5, dy * .5, light)


def knitted(outline, colour, seed=1, step=17):
	"""Rows of stitches, as wool has them."""
	x0, x1 = (f(p[0] for p in points(outline)) for f in (min, max))
	y0, y1 = (f(p[1] for p in points(outline)) for f in (min, max))
	dark, light, d, e = mix(colour, "#1c1040", .3), mix(colour, "#ffe8d0", .32), "", ""
	x = x0
	while x < x1:
		y = y0
		while y < y1:
			d += f"M{x:.0f} {y:.0f}l{step * .5:.1f} {step * .62:.1f}l{step * .5:.1f} {-step * .62:.1f}"
			e += f"M{x + 2:.0f} {y - 5:.0f}l{step * .5 - 2:.1f} {step * .6:.1f}"
			y += step * .82
		x += step
	return inside(outline, stroke(d, dark, 3.4, opacity=.55) + stroke(e, light, 2.2, opacity=.5))


def ribbed(outline, colour, x0, x1, y0, y1):
	return (solid(outline, colour, mix(colour, "#2a1450", .35), mix(colour, "#ffffff", .35), 8, 0)
		+ inside(outline,
			"".join(stroke(f"M{x} {y0}V{y1}", mix(colour, "#2a1450", .3), 4, opacity=.6)
				for x in range(int(x0) + 8, int(x1), 15))))


def windmill():
	"""Painted on the lid by somebody who had seen one."""
	s = ('<circle r="196" fill="#dcecf4"/>'
		+ path("M-196 40Q-60 0 60 44T196 30V196H-196z", "#8fb8c8")
		+ path("M-196 92Q-40 60 196 104V220H-196z", "#5a8fa8"))
	s += ('<circle cx="-104" cy="-92" r="32" fill="#fff4d8"/>'
		+ path("M40 -130q24 -22 50 -6q30 -8 36 14q-60 8 -92 0z", "#ffffff"))
	s += (path("M-40 110L-24 -34H38L56 110z", "#3f6a94")
		+ path("M12 -34H38L56 110H22z", "#f4d8c0")
		+ path("M-34 -34Q7 -84 48 -34z", "#274a78")
		+ path("M-4 110V70a13 13 0 0 1 26 0V110z", "#1c3560")
		+ '<circle cx="7" cy="4" r="9" fill="#ffd890"/>')
	for i in range(4):
		s += (f'<g transform="translate(7 -44) rotate({22 + 90 * i})">'
			+ path("M-3 0V-138H3V0z", "#1c3560")
			+ path("M3 -30H30V-134H3z", "#fffaf0", stroke="#1c3560", stroke_width="3")
			+ "".join(f'<path d="M3 {-56 - 26 * k}H30" stroke="#1c3560" stroke-width="2.5"/>' for k in range(3))
			+ "</g>")
	s += "".join(path(f"M{x} {y}q-8 -22 0 -30q8 8 0 30z", "#d8506c")
			+ f'<path d="M{x} {y}v22" stroke="#274a78" stroke-width="3"/>'
		for x, y in ((-120, 120), (-92, 140), (-62, 128), (92, 132), (118, 150), (142, 128)))
	return s + '<circle cx="7" cy="-44" r="8" fill="#d8a45c"/>'


def tin():
	"""Two hundred buttons, and a false bottom."""
	side = "M84 262V396A216 118 0 0 0 516 396V262z"
	s = (path(side, "#3a6a98")
		+ path("M84 262V396A216 118 0 0 0 210 500V380z", "#274a78")
		+ path("M440 330V480A216 118 0 0 0 516 396V262z", "#a8ccd8"))
	for i in range(9):
		t = math.radians(20 + 17.5 * i)
		x, y = 300 - 216 * math.cos(t), 330 + 118 * math.sin(t)
		s += (f'<g transform="translate({x:.0f} {y + 22:.0f}) scale({.35 + .65 * math.sin(t):.2f} 1)">'
			+ path("M0 -22L16 0L0 22L-16 0z", "#f4e4cc")
			+ path("M0 -10L8 0L0 10L-8 0z", "#d8506c")
			+ "</g>")
	s += (path("M72 250V288A228 126 0 0 0 528 288V250z", GILT_DARK)
		+ path("M72 250V282A228 126 0 0 0 528 282V250z", GILT)
		+ path("M400 330V392A228 126 0 0 0 528 282V250z", GILT_LIGHT, opacity=.75))
	s += (f'<ellipse cx="300" cy="250" rx="228" ry="126" fill="{GILT_LIGHT}"/>'
		f'<ellipse cx="300" cy="252" rx="218" ry="118" fill="{GILT_DARK}"/>')
	s += ('<clipPath id="lid"><ellipse cx="300" cy="252" rx="210" ry="112"/></clipPath>'
		+ group(group(windmill(), transform="translate(300 252) scale(1.08 .575)"), clip_path="url(#lid)"))
	s += path("M110 214A210 112 0 0 1 330 142Q220 170 150 256z", "#ffffff", opacity=.34)
	# Where a thumb has opened it for sixty years.
	return s + path("M264 408q36 10 72 0v10q-36 10 -72 0z", "#7a4a34", opacity=.5)


def key(bow, x, y, turn, size, colours, teeth):
	base, dark, light = colours
	s = (path("M-9 50H9V250H-9z", base)
		+ path("M-9 50H-3V250H-9z", dark)
		+ path("M4 50H9V250H4z", light)
		+ path(teeth, base)
		+ path("M-14 66H14V80H-14zM-12 90H12V98H-12z", dark)
		+ path("M2 66H14V80H2z", light))
	return f'<g transform="translate({x} {y}) rotate({turn}) scale({size})">{s}{bow}</g>'


def keyring():
	iron = ("#5a5490", "#2a2258", "#c4b8ec")
	bow = (path(
			"M0 -62C52 -62 66 -10 34 22C22 34 12 42 10 56H-10C-12 42 -22 34 -34 22C-66 -10 -52 -62 0 -62zM0 -40"
				"C-32 -40 -40 -8 -18 8Q0 20 18 8C40 -8 32 -40 0 -40z",
			iron[0], fill_rule="evenodd")
		+ path("M0 -62C52 -62 66 -10 34 22C52 -8 40 -52 0 -56z", iron[2]))
	s = key(bow, 236, 250, 18, 1.22, iron, "M9 196H52V214H34V226H52V250H9z")
	small = ("#d8b48c", "#8a5a50", "#fff4dc")
	head = (path(shape("-34,-48! 34,-48! 40,-10 30,34 0,50 -30,34 -40,-10"), "#d8405c")
		+ path(shape("8,-48! 34,-48! 40,-10 30,34 0,50! 20,10"), "#ff8a90")
		+ '<circle cy="-26" r="9" fill="#6a1c44"/>'
		+ stroke("M-16 12a9 9 0 1 0 .1 0M16 12a9 9 0 1 0 .1 0M-14 21L-2 6H12L16 21M-2 6L4 21", "#ffe8e0", 3.4))
	s += key(head, 352, 262, -24, .8, small, "M9 170H24L18 180L26 190L18 200L24 212H9z")
	ring = "M300 66a84 84 0 1 0 .1 0z"
	return (s
		+ stroke(ring, "#6a4030", 19)
		+ stroke(ring, GILT, 13)
		+ stroke("M312 68a84 84 0 0 1 70 70", GILT_LIGHT, 5)
		+ stroke("M226 112a84 84 0 0 0 -6 70", GILT_DARK, 5))


def scissors():
	"""Forty wedding dresses and one groom."""
	s = ""
	for way, front in ((-1, False), (1, True)):
		blade = "-15,-14! -10,-120 -2,-262! 12,-120 17,-8!"
		handle = (shape("-10,0! 16,4! 24,40 44,70 74,104 78,156 44,190 2,176 -16,136 -12,96 0,60 -10,30")
			+ shape("26,92 50,116 54,148 36,168 12,158 4,132 10,104"))
		one = (path(shape(blade), "#a8a8dc")
			+ path(shape("-15,-14! -10,-120 -2,-262! 0,-120 0,-10!"), "#e8e8ff" if way > 0 else "#7a78b8"))
		one += (path(handle, GILT_DARK if not front else GILT, fill_rule="evenodd")
			+ stroke("M70 104Q84 150 46 186", GILT_LIGHT, 5)
			+ stroke("M6 60Q-14 110 -10 136", GILT_DARK, 4))
		s += f'<g transform="translate(300 318) rotate({-way * 13}) scale({way * 1.16} 1.16)">{one}</g>'
	return (s
		+ f'<circle cx="300" cy="310" r="19" fill="{GILT_DARK}"/><circle cx="302" cy="308" r="14" fill="{GILT}"/>'
			f'<path d="M294 315l17 -15" stroke="#6a4030" stroke-width="4"/>')


def magnet():
	"""It finds pins, needles and other people's keys."""
	u = "M146 124H246V310A54 54 0 0 0 354 310V124H454V310A154 154 0 0 1 146 310z"
	s = (path(u, "#d0344c")
		+ path("M146 124H180V310A120 120 0 0 0 300 430V464A154 154 0 0 1 146 310z", "#8a1c48")
		+ path("M424 124H454V310A154 154 0 0 1 330 462Q424 420 424 310z", "#ff8a7c"))
	for x in (146, 354):
		s += (path(f"M{x} 124H{x + 100}V206H{x}z", "#b8b4e0")
			+ path(f"M{x} 124H{x + 24}V206H{x}z", "#6a64a4")
			+ path(f"M{x + 78} 124H{x + 100}V206H{x + 78}z", "#ffffff"))
	r = random.Random(4)
	for x, y, t in ((160, 128, -14), (186, 124, 8), (214, 122, -4), (236, 128, 24), (370, 126, -20), (398, 122, 3),
			(424, 124, 14), (446, 128, 30)):
		l, c = r.uniform(70, 104), r.choice(("#f0d08a", "#58b0b8", "#f08aa0", "#fff4e4"))
		s += (f'<g transform="translate({x} {y}) rotate({t})">'
			f'<path d="M0 4V{-l:.0f}" stroke="#7a74b0" stroke-width="4"/>'
			f'<path d="M1.5 4V{-l:.0f}" stroke="#fff" stroke-width="1.5"/><circle cy="{-l:.0f}" r="9" fill="{c}"/>'
			f'<circle cx="3" cy="{-l - 3:.0f}" r="3" fill="#fff"/></g>')
	return s + stroke("M178 300A122 122 0 0 0 250 416", "#ffb0a8", 7, opacity=.5)


def thread():
	"""It once held up a tenor's trousers for a whole act."""
	s = (path("M176 452A124 40 0 0 0 424 452V424H176z", "#8a5038")
		+ f'<ellipse cx="300" cy="424" rx="124" ry="40" fill="#d89a64"/>')
	body = "M196 190V420A104 32 0 0 0 404 420V190z"
	s += (path(body, "#2c2450")
		+ path("M196 190V420A104 32 0 0 0 236 446V200z", "#140e30")
		+ path("M350 205V448A104 32 0 0 0 392 430V195z", "#6a5c9c"))
	s += "".join(stroke(f"M198 {y}A104 32 0 0 0 402 {y - 7}", "#8a7cc0" if i % 3 == 0 else "#4a3f78", 2.6, opacity=.75)
		for i, y in enumerate(range(206, 424, 11)))
	s += (path("M176 150V176A124 40 0 0 0 424 176V150z", "#a8603c")
		+ path("M372 196V168H424V176A124 40 0 0 1 372 208z", "#ffd0a0")
		+ '<ellipse cx="300" cy="150" rx="124" ry="40" fill="#e8b07a"/>'
			'<ellipse cx="300" cy="151" rx="100" ry="30" fill="#f4dcb8"/>'
			'<ellipse cx="300" cy="152" rx="21" ry="8" fill="#5a3040"/>')
	tail = "402,380 452,392 478,340 452,300 498,250 520,190"
	s += stroke(line(tail), "#140e30", 6) + stroke(line(tail), "#5a4c8c", 2)
	return (s
		+ path("M512 62Q528 56 530 74L500 470L490 470z", "#b8b4e4")
		+ path("M524 62Q530 64 530 74L500 470L496 470z", "#ffffff")
		+ path("M517 78q5 -4 6 2l-3 34q-6 2 -6 -4z", "#4a4080"))


GLOVE = ("196,520! 194,430 176,360 150,300 112,252 104,216 132,204 168,236 196,270! 186,200 178,120 196,92 220,104 "
	"232,180 240,216! 244,130 252,62 278,46 300,66 300,140 298,212! 308,130 326,74 352,66 368,90 356,160 344,226! "
	"366,168 388,134 412,136 420,164 398,240 392,320 398,420 404,520!")


def glove(wet=False):
	"""It still has the shape of a hand."""
	colour = "#4a4a8c" if wet else "#8a5440"
	s = solid(GLOVE, colour, mix(colour, "#1c0f38", .5), mix(colour, "#ffd8b8", .5), 20, 8)
	fold = mix(colour, "#1c0f38", .55)
	s += inside(GLOVE,
		"".join(path(brush(t, 0, w, 0), fold, opacity=.7)
			for t, w in (("200,300 240,330 290,322", 9), ("196,274 220,300 226,340", 8), ("240,216 244,250 252,280", 7),
				("298,212 300,250 296,290", 7), ("344,226 338,262 330,290", 7), ("390,330 350,352 310,350", 8),
				("200,410 250,430 300,420", 8))))
	s += "".join(stroke(line(t), mix(colour, "#ffe0c0", .55), 3, stroke_dasharray="9 8")
		for t in ("212,130 224,190 232,250", "276,84 274,160 272,246", "344,104 330,180 318,256"))
	cuff = "182,470! 300,486 418,470! 424,548! 300,566 176,548!"
	s += (solid(cuff, mix(colour, "#2a1450", .25), mix(colour, "#1c0f38", .6), mix(colour, "#ffe0c0", .4), 12, 0)
		+ stroke("M186 484Q300 500 414 484M182 536Q300 553 418 536", mix(colour, "#ffe0c0", .6), 3,
			stroke_dasharray="10 8"))
	return s + f'<circle cx="300" cy="520" r="13" fill="{GILT_DARK}"/><circle cx="302" cy="517" r="10" fill="{GILT}"/>'


def drop(x, y, k):
	d = (f"M{x} {y - 26 * k:.0f}C{x + 6 * k:.0f} {y - 10 * k:.0f} {x + 15 * k:.0f} {y:.0f} "
		f"{x + 14 * k:.0f} {y + 9 * k:.0f}A14 14 0 0 1 {x - 14 * k:.0f} {y + 9 * k:.0f}"
		f"C{x - 15 * k:.0f} {y:.0f} {x - 6 * k:.0f} {y - 10 * k:.0f} {x} {y - 26 * k:.0f}z")
	return (path(d, "#8fb8f4")
		+ path(f"M{x + 5 * k:.0f} {y + 2 * k:.0f}q3 8 -4 12", "none", stroke="#ffffff", stroke_width="4",
			stroke_linecap="round"))


def wetglove():
	"""The left one. It is wet, and it is warm."""
	s = group(glove(True), transform="translate(600 -24) scale(-1 1)")
	weed = "430,250 470,300 440,360 480,420 452,490"
	s += (path(brush(weed, 16, 22, 14, 4), "#2f7a7c")
		+ stroke(line(weed), "#8fd0b8", 3)
		+ path(brush("448,350 500,340 520,370", 12, 10, 0), "#2f7a7c")
		+ path(brush("466,420 430,440 414,470", 12, 8, 0), "#3f8f88"))
	return (s
		+ "".join(drop(*d) for d in ((212, 566, 1.1), (300, 584, .9), (380, 570, 1.2), (196, 236, .8), (330, 180, .7)))
		+ "".join(f'<ellipse cx="{x}" cy="{y}" rx="8" ry="11" fill="#d8e8ff" opacity=".8"/>'
			for x, y in ((250, 330), (342, 300), (286, 410), (372, 400), (226, 450), (330, 470))))


def mitten(thumb=True):
	"""Knitted in the dark."""
	hand = "96,400! 92,300 100,190 150,120 210,126 248,190 256,300 250,400!"
	s = ""
	if thumb:
		t = "236,300! 262,240 304,208 326,232 306,290 252,362!"
		s += solid(t, "#b83458", "#7a1c4c", "#ff9aa0", 10, 6) + knitted(t, "#b83458")
	s += solid(hand, "#d04664", "#8a2450", "#ffa8a4", 18, 8) + knitted(hand, "#d04664")
	star = "".join(path(f"M0 0L9 -22L0 -46L-9 -22z", "#fff0dc", transform=f"translate(174 262) rotate({60 * i})")
		for i in range(6))
	cuff = "86,388! 172,402 260,388! 262,476! 172,492 84,476!"
	return s + star + ribbed(cuff, "#f4dcc4", 84, 262, 380, 495)


def mittens():
	return (f'<g transform="translate(44 40) rotate(-9 170 300)">{mitten(False)}</g>'
		f'<g transform="translate(268 62) rotate(8 170 300)">{mitten()}</g>')


def cosy():
	"""For a pot, or for the hands of a countess at the opera."""
	body = "84,470! 78,340 130,212 230,154 300,146 370,154 470,212 522,340 516,470! 300,520"
	s = solid(body, "#3f8a94", "#235a78", "#a8e0d4", 24, 10) + knitted(body, "#3f8a94", step=20)
	for y, c, h in ((392, "#f4dcc4", 34), (330, "#e8946c", 18), (286, "#f4dcc4", 12)):
		s += inside(body,
			path(f"M60 {y}Q300 {y + 46} 540 {y}V{y + h}Q300 {y + 46 + h} 60 {y + h}z", c)
				+ "".join(f'<path d="M{x} {y + 40 - abs(x - 300) ** 2 / 1900:.0f}l8 {h * .5:.0f}l8 {-h * .5:.0f}" '
						f'stroke="#8a5a70" stroke-width="2.4" fill="none" opacity=".5"/>'
					for x in range(84, 520, 17)))
	hem = "72,452! 300,500 528,452! 530,500! 300,552 70,500!"
	s += ribbed(hem, "#e8946c", 70, 530, 440, 560)
	# The hole for the spout, and what keeps it together.
	s += (path(shape("420,372 452,346 476,372 470,420 438,428"), "#1c3560")
		+ stroke(shape("420,372 452,346 476,372 470,420 438,428"), "#f4dcc4", 6))
	r, pom = random.Random(2), ""
	for i in range(150):
		t, q = r.uniform(0, 2 * math.pi), 60 * math.sqrt(r.random())
		x, y = 300 + q * math.cos(t), 116 + q * math.sin(t)
		pom += (f'<path d="M{x:.0f} {y:.0f}l{22 * math.cos(t):.0f} {22 * math.sin(t):.0f}" '
			f'stroke="{mix("#c8506c", "#ffd8c4", min(1, max(0, (x - y - 130) / 170 + r.uniform(-.1, .2))))}" '
			f'stroke-width="9" stroke-linecap="round"/>')
	return s + '<circle cx="300" cy="116" r="62" fill="#a83c64"/>' + pom


def letter():
	"""Four lines. Three of them praise the switch."""
	s = ('<g transform="rotate(-6 300 300)">'
		+ path("M112 68H488V536H112z", "#fff8ea")
		+ path("M112 68H150V536H112z", "#d8bcc0", opacity=.5)
		+ path("M112 292H488V304H112z", "#e4ccc0")
		+ path("M112 304H488V536H112z", "#f8e8d6")
		+ path("M440 68H488V116z", "#e8c8b4"))
	s += (path("M300 96l10 18l20 -12l-6 28h-48l-6 -28l20 12z", "#3a4a94")
		+ '<path d="M262 142H338M236 156H364" stroke="#3a4a94" stroke-width="4"/>')
	for y, x in ((214, 440), (250, 426), (338, 444), (374, 330)):
		s += stroke(f"M156 {y}" + "".join(f"q6 {-9 if i % 3 else -18} 12 0t10 0" for i in range(int((x - 156) / 22))),
			"#4a3f78", 3.6)
	s += stroke("M330 458q20 -44 30 -8t26 -14q8 24 24 -2t30 0", "#274a98", 4.5)
	s += ('<circle cx="196" cy="456" r="44" fill="none" stroke="#c8344c" stroke-width="6" opacity=".8"/>'
			'<circle cx="196" cy="456" r="33" fill="none" stroke="#c8344c" stroke-width="3" opacity=".8"/>'
		+ path("M188 474L192 436h8l4 38zM186 432h20v-8h-20z", "#c8344c", opacity=".8")
		+ stroke("M176 426l-14 -6M216 426l14 -6", "#c8344c", 4, opacity=".8"))
	# She has read it more than once, beside the bread.
	s += "".join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="#c88a50"/>'
		for x, y, r in ((402, 512, 5), (424, 500, 3), (388, 524, 3), (146, 120, 4)))
	return s + stroke("M488 70V536H114", "#c89a8c", 4) + "</g>"


def umbrella():
	"""Stolen in May."""
	folded = "292,84! 322,190 358,326 346,424! 330,444 316,428 300,446 284,428 270,444 254,424! 242,326 278,190!"
	s = (path(brush("300,60 300,300 300,500 304,540 330,560 362,548 372,514", 13, 15, 17, 17, 17, 16, 12), "#8a5038")
		+ path(brush("304,450 304,500 309,534 331,550 354,541", 2, 5, 5, 5, 2), "#e8b07a"))
	s += (path(shape(folded), "#f0a828")
		+ inside(folded,
			path(shape("292,84! 272,190 236,326 250,440! 282,440! 288,280!"), "#c06c20")
				+ path(shape("306,84! 330,200 364,326 350,440! 322,440! 314,280!"), "#ffd468")))
	s += "".join(path(brush(f"300,110 {x},280 {x + (x - 300) * .3:.0f},432", 2, 6, 3), "#9a4c1c", opacity=.7)
		for x in (272, 300, 328))
	return (f'<g transform="rotate(28 300 300)">{s}'
		+ path(brush("240,336 300,352 360,336", 18, 20, 18), "#b85c1c")
		+ '<circle cx="322" cy="348" r="11" fill="#fff0c4"/></g>')


def tram(x, y, k):
	"""It's yellow."""
	s = (path("M-120 -70H120V50H-120z", "#f4b824")
		+ path("M-120 10H120V50H-120z", "#fff0d0")
		+ path("M-132 -84H132L120 -68H-120z", "#c88418")
		+ path("M70 -70H120V50H70z", "#d89018", opacity=.45))
	s += "".join(path(f"M{a} -54h38v50h-38z", "#4a6cb0") + path(f"M{a} -54h16l-16 34z", "#b8dcf8")
		for a in (-108, -62, -16, 30, 76))
	return (f'<g transform="translate({x} {y}) scale({k})">{s}'
		+ stroke("M0 -84L30 -126M-18 -126H70", "#4a3058", 6)
		+ "".join(f'<circle cx="{a}" cy="56" r="19" fill="#4a3058"/><circle cx="{a}" cy="56" r="8" fill="#c8b0d0"/>'
			for a in (-66, 66))
		+ "</g>")


def ticket():
	"""Nine years in a coat, and still good for one ride."""
	edge = "M150 176" + "a12 12 0 0 0 24 0h6" * 10 + "V424" + "a12 12 0 0 0 -24 0h-6" * 10 + "z"
	s = (path(edge, "#f8e4b8")
		+ path("M150 176h34V424h-34z", "#d8a878", opacity=.4)
		+ stroke("M196 214H404M196 386H404", "#b8583c", 5)
		+ tram(300, 300, .72))
	# It has been folded, washed and ironed.
	return ('<g transform="rotate(-12 300 300) translate(-120 -120) scale(1.4)">'
		+ s
		+ stroke("M300 180V420", "#fff8e0", 4, opacity=.8)
		+ stroke("M303 180V420", "#c89868", 2, opacity=.8)
		+ '<circle cx="418" cy="246" r="13" fill="#5a3058" opacity=".55"/></g>')


def cake():
	"""It isn't for eating. It's for confessing."""
	s = ('<ellipse cx="300" cy="470" rx="236" ry="56" fill="#c8b8e4"/>'
		'<ellipse cx="300" cy="460" rx="236" ry="56" fill="#f4eeff"/>')
	s += (path("M116 270V430A184 62 0 0 0 484 430V270z", "#f4c4a8")
		+ path("M116 270V430A184 62 0 0 0 196 482V270z", "#c88468")
		+ path("M430 270V470A184 62 0 0 0 484 430V270z", "#ffe4cc")
		+ stroke("M116 356A184 62 0 0 0 484 356", "#b0405c", 12))
	icing = ("M116 270"
		+ "".join(f"q{11.5} {d} 23 0" for d in (60, 34, 78, 40, 66, 96, 44, 84, 50, 92, 38, 70, 46, 80, 36, 58))
		+ "z")
	s += (path(icing, "#ffffff", transform="translate(0 6)")
		+ '<ellipse cx="300" cy="268" rx="184" ry="62" fill="#fff6ee"/>'
			'<ellipse cx="300" cy="266" rx="160" ry="50" fill="#ffffff"/>')
	s += ('<g transform="translate(300 270) scale(1 .42)" fill="none" stroke="#c8344c" stroke-width="17">'
		'<ellipse cx="-46" cy="-34" rx="27" ry="27"/><ellipse cx="-46" cy="34" rx="34" ry="36"/>'
		'<ellipse cx="50" rx="36" ry="66"/></g>')
	for x, y in ((168, 236), (432, 236), (300, 206)):
		s += (path(f"M{x - 8} {y}V{y - 92}H{x + 8}V{y}z", "#e8688c")
			+ path(f"M{x + 2} {y}V{y - 92}H{x + 8}V{y}z", "#ffb0c4")
			+ flame(x, y - 92, 34))
	return s


def postcard():
	"""The trams are yellow, and the stamp is real."""
	lines = "".join(stroke(f"M76 {y}" + "q8 -11 16 0t14 0" * n, "#3a4a94", 4)
		for y, n in ((232, 6), (264, 5), (296, 6), (328, 3), (380, 4)))
	s = (path("M56 146H544V454H56z", "#b89ac0", transform="translate(8 12)", opacity=.5)
		+ path("M56 146H544V454H56z", "#fff8ea")
		+ path("M56 146H80V454H56z", "#e8d4c4", opacity=.6)
		+ stroke("M300 176V424", "#d8bca8", 4)
		+ lines)
	s += (stroke("M330 330H516M330 370H516M330 410H450", "#d8bca8", 4)
		+ path("M416 164H528V266H416z", "#ffffff", stroke="#d8bca8", stroke_width="3", stroke_dasharray="7 5")
		+ path("M424 172H520V258H424z", "#7cc4e0")
		+ path("M424 238Q470 214 520 230V258H424z", "#58945c")
		+ tram(472, 224, .3))
	return (f'<g transform="rotate(-7 300 300)">{s}'
		+ "".join(stroke(f"M350 {y}q14 -12 28 0t28 0t28 0t28 0", "#5a3058", 4, opacity=.7) for y in (192, 208, 224))
		+ '<circle cx="392" cy="208" r="38" fill="none" stroke="#5a3058" stroke-width="4" opacity=".7"/></g>')


def garnet(x, y, k, turn=0):
	"""A drop cut in facets, in a plain setting."""
	s = (path(shape("0,-50! 34,-8 40,26 22,52 0,60 -22,52 -40,26 -34,-8"), GILT_DARK)
		+ path(shape("0,-42! 28,-6 33,24 18,45 0,52 -18,45 -33,24 -28,-6"), "#8a1038"))
	s += (path("M0 -40L-27 -4L-31 24L-12 10z", "#5a0a34")
		+ path("M0 -40L-12 10L12 10z", "#d0284c")
		+ path("M0 -40L27 -4L31 24L12 10z", "#ff6a70")
		+ path("M-31 24L-12 10L12 10L31 24L17 44L0 51L-17 44z", "#a81840")
		+ path("M-12 10H12L0 51z", "#ff9a90")
		+ path("M12 10L31 24L17 44z", "#e84860")
		+ path("M6 -26L20 -4L12 4z", "#ffffff", opacity=".9"))
	return f'<g transform="translate({x} {y}) rotate({turn}) scale({k})">{s}</g>'


def necklace():
	"""Full-screen: three garnets in an old red case, by candlelight."""
	s = ('<defs><radialGradient id="velvet" gradientUnits="userSpaceOnUse" cx="700" cy="900" r="1150">'
		'<stop offset="0" stop-color="#a83c70"/><stop offset=".45" stop-color="#6a2060"/>'
		'<stop offset="1" stop-color="#2a0f3c"/></radialGradient><radialGradient id="flare">'
		'<stop offset="0" stop-color="#ffe0a8" stop-opacity=".75"/>'
		'<stop offset=".4" stop-color="#ff9a6c" stop-opacity=".2"/>'
		'<stop offset="1" stop-color="#ff8a6c" stop-opacity="0"/></radialGradient>'
		'<filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="14"/></filter>'
		'</defs>')
	s += '<rect width="1200" height="2400" fill="url(#velvet)"/>'
	for i in range(9):
		x = 70 + i * 134
		s += path(brush(f"{x},-40 {x + 50},620 {x - 40},1400 {x + 30},2440", 30, 60, 44, 70),
			"#c85a84" if i % 2 else "#2a0f3c", opacity=".17", filter="url(#soft)")
	s += '<circle cx="860" cy="620" r="900" fill="url(#flare)"/>'
	chain = "250,420 232,700 300,960 430,1150 600,1226 770,1150 900,960 968,700 950,420"
	s += group(path(brush(moved(chain, 14, 34), 26, 26), "#1c0830", opacity=".7"), filter="url(#soft)")
	z = sample(chain, 118)
	for i, (p, q) in enumerate(zip(z, z[1:])):
		t = math.degrees(math.atan2((q - p).imag, (q - p).real))
		lit = min(1, max(0, (p.real - p.imag * .3) / 900))
		s += (f'<ellipse cx="{p.real:.0f}" cy="{p.imag:.0f}" rx="15" ry="{9 if i % 2 else 4}" '
			f'transform="rotate({t:.0f} {p.real:.0f} {p.imag:.0f})" fill="none" '
			f'stroke="{mix(GILT_DARK, GILT_LIGHT, lit)}" stroke-width="5"/>')
	for x, y, k, t in ((430, 1200, 1.7, 14), (770, 1200, 1.7, -14), (600, 1310, 2.5, 0)):
		s += (group(f'<ellipse cx="{x + 10}" cy="{y + 60}" rx="{50 * k}" ry="{62 * k}" fill="#1c0830" opacity=".6"/>',
				filter="url(#soft)")
			+ garnet(x, y, k, t))
		s += f'<circle cx="{x + 14 * k}" cy="{y - 20 * k}" r="{60 * k}" fill="url(#flare)" opacity=".8"/>'
	# The clasp really is ugly.
	return (s
		+ path("M214 372H286V440H214zM914 372H986V440H914z", GILT_DARK)
		+ path("M220 376H282V430H220zM920 376H982V430H920z", GILT)
		+ path("M286 396H330V414H286z", GILT))


# What two thieves do for four minutes, and for nine seconds. Full-screen; on a wide one only the middle is seen.

COTTON = "#fff0f4", "#b08cc8", "#ffffff" # Its colour, its edge, the light on it.


def night(x, y, r):
	"""The moon behind them."""
	s = ('<defs><linearGradient id="dark" x2="0" y2="1"><stop offset="0" stop-color="#120830"/>'
		'<stop offset=".34" stop-color="#3a1a70"/><stop offset=".6" stop-color="#7c3c98"/>'
		'<stop offset=".8" stop-color="#42197a"/><stop offset="1" stop-color="#180a38"/></linearGradient>'
		'<radialGradient id="shine"><stop offset="0" stop-color="#ffe3ec" stop-opacity=".9"/>'
		'<stop offset=".4" stop-color="#eba6dd" stop-opacity=".4"/>'
		'<stop offset="1" stop-color="#b473de" stop-opacity="0"/></radialGradient></defs>')
	s += '<rect x="-60" y="-60" width="1320" height="2520" fill="url(#dark)"/>'
	q = random.Random(6)
	s += group(
		"".join(f'<circle cx="{q.uniform(0, 1200):.0f}" cy="{q.uniform(0, 1500):.0f}" r="{q.uniform(1, 3.4):.1f}" '
				f'opacity="{q.uniform(.3, 1):.2f}"/>'
			for _ in range(150)),
		fill="#fff")
	return (s
		+ f'<circle cx="{x}" cy="{y}" r="{r * 2}" fill="url(#shine)"/>'
			f'<circle cx="{x}" cy="{y}" r="{r}" fill="#fff0e4"/>'
		+ "".join(f'<circle cx="{x + a * r:.0f}" cy="{y + b * r:.0f}" r="{k * r:.0f}" fill="#f4d4dc" opacity=".6"/>'
			for a, b, k in ((-.5, -.42, .16), (.42, -.6, .1), (.62, .1, .13), (-.66, .2, .09), (.1, -.78, .06))))


def finger(d, width):
	"""In a white glove."""
	colour, dark, light = COTTON
	return (stroke(line(d), dark, width + 9, stroke_linejoin="round")
		+ stroke(line(d), colour, width, stroke_linejoin="round")
		+ stroke(line(moved(d, width * .1, -width * .24)), light, round(width * .26), opacity=.85))


def thieves(start, end, transform=None):
	"""A part of the book's first picture."""
	text = (Path(__file__).resolve().parents[2] / "resources/pictures/splash/waltz.svg").read_text()
	part = text[text.index(start):text.index(end)]
	return re.sub(r'transform="[^"]*"', f'transform="{transform}"', part, count=1) if transform else part


def dance():
	"""There is no music out here. Two gloves, and nobody leads."""
	s = night(600, 1010, 450) + thieves("<defs>", "</defs>") + "</defs>"
	# Far below, behind the hedge, a torch goes by.
	s += (path(shape("-80,1700! 160,1640 420,1676 700,1630 980,1668 1280,1620! 1280,2460! -80,2460!"), "#4a2484")
		+ '<circle cx="905" cy="1640" r="170" fill="url(#shine)"/><circle cx="905" cy="1640" r="14" fill="#fff4c0"/>'
		+ path(shape("-80,1790! 200,1716 520,1760 860,1700 1280,1750! 1280,2460! -80,2460!"), "#34186c")
		+ path(shape("-80,2010! 260,1930 600,1990 940,1920 1280,1990! 1280,2460! -80,2460!"), "#28125a"))
	# His arm comes from the left, palm up; hers comes from the right and lies down in it.
	s += (path(shape("-80,1500! 90,1420 250,1330! 346,1500! 210,1620 -80,1830!"), "#1c0d40")
		+ path(shape("-80,1500! 90,1420 250,1330! 260,1350 100,1446 -80,1536!"), "#8a64c8"))
	for d, w in (("470,1452 610,1478 740,1452 806,1402", 47), ("470,1428 630,1450 776,1412 846,1352", 51),
			("470,1400 640,1410 790,1366 866,1300", 52), ("470,1366 630,1366 780,1324 850,1262", 49)):
		s += finger(d, w)
	s += thieves('<g id="arm"', '<g id="roses"', "translate(872 1130) rotate(-29) scale(1.95)")
	s += (path(shape("238,1338! 292,1304! 392,1474! 336,1508!"), "#fffaff")
		+ path(shape("318,1440! 362,1424! 392,1474! 336,1508!"), "#b89ad0")
		+ '<circle cx="318" cy="1424" r="12" fill="#e0ac5c"/><circle cx="321" cy="1420" r="6" fill="#fff0c4"/>')
	palm = "290,1316! 346,1262 410,1232 470,1240 508,1290 516,1360 500,1430 470,1470! 420,1476 384,1462!"
	s += (path(shape(palm), COTTON[1], stroke=COTTON[1], stroke_width="9")
		+ path(shape(palm), COTTON[0])
		+ crescent(palm, -14, -18, "#d8bce4")
		+ "".join(path(brush(d, 0, 7, 0), COTTON[1], opacity=.7)
			for d in ("366,1420 410,1400 440,1360", "346,1384 384,1366 410,1330")))
	s += (finger("408,1290 460,1222 540,1190 622,1206", 52)
		+ path(shape("372,1300! 398,1254 440,1232 470,1250 468,1300 430,1334!"), COTTON[0]))
	s += thieves('<g id="roses"', '<g><use xlink', None).replace('<g id="roses"',
		'<g transform="translate(-30 60) scale(1.167)"', 1)
	return s + "".join(sparkle(*p) for p in ((560, 1090, 40), (676, 1000, 20), (452, 1120, 22), (780, 950, 15)))


def sparkle(x, y, k, colour="#ffffff"):
	return (f'<path transform="translate({x} {y}) scale({k})" d="M0 -1Q.1 -.1 1 0Q.1 .1 0 1Q-.1 .1 -1 0Q-.1 -.1 0 -1z" '
		f'fill="{colour}"/>')


def noses():
	"""The two of the book's first picture, much nearer. His mask gets there first."""
	leaning = lambda x, y, size, turn, way: (f"translate(600 1010) rotate({turn}) scale({way * size} {size}) "
		f"translate({-x} {-y})")
	s = night(600, 900, 500) + thieves("<defs>", "</defs>") + "</defs>"
	s += (thieves('<g id="woman"', '<g id="necklace"', leaning(11, 92, 2.45, -15, -1))
		+ thieves('<g id="man"', '<g id="woman"', leaning(17, 92, 2.6, 17, 1)))
	return (s
		+ '<circle cx="600" cy="1010" r="150" fill="url(#shine)"/>'
		+ sparkle(600, 1010, 62, "#fffaf0")
		+ "".join(sparkle(*p, "#fff0c4") for p in ((560, 930, 20), (652, 944, 26), (616, 870, 14))))


def unmasked(who, pushed_up=None):
	"""One of the two thieves without the mask, or with the mask on the forehead."""
	text = re.sub(r'transform="[^"]*"', "TRANSFORM", thieves(*who), count=1)
	for start in ('<path d="M15 80C', '<path d="M-122 98C', '<path d="M9 70C', '<circle cx="-142" cy="44"'):
		thing = text[text.index(start):][:text[text.index(start):].index("/>") + 2] if start in text else ""
		text = text.replace(thing, group(thing, transform=pushed_up) if pushed_up else "") if thing else text
	brow = stroke("M-8 84Q-34 62 -66 80", "#2a1040", 7, opacity=.85)
	return text[:text.rindex("</g>")] + brow + "</g>"


HIM, HER = ('<g id="man"', '<g id="woman"'), ('<g id="woman"', '<g id="necklace"')


def goodbye():
	"""His mask looks surprised, up there. Theirs is the only one that does."""
	leaning = lambda x, y, size, turn, way: (f'transform="translate(600 1110) rotate({turn}) '
		f'scale({way * size} {size}) translate({-x} {-y})"')
	s = night(600, 900, 500) + thieves("<defs>", "</defs>") + "</defs>"
	s += thieves(*HER).replace(re.search('transform="[^"]*"', thieves(*HER))[0], leaning(20, 226, 2.4, -20, -1), 1)
	return (s
		+ unmasked(HIM, "translate(-30 -104) rotate(-16)").replace("TRANSFORM", leaning(20, 236, 2.5, 14, 1))
		+ "".join(sparkle(*p, "#fff0c4") for p in ((600, 760, 26), (664, 820, 14), (548, 700, 12))))


def last_waltz():
	"""Six hundred eyes, and they look into four."""
	s = ('<defs><radialGradient id="hall" gradientUnits="userSpaceOnUse" cx="600" cy="420" r="1900">'
		'<stop offset="0" stop-color="#ffd9a0"/><stop offset=".22" stop-color="#e8848c"/>'
		'<stop offset=".55" stop-color="#7c2f80"/><stop offset="1" stop-color="#240f48"/></radialGradient>'
		'<radialGradient id="shine"><stop offset="0" stop-color="#fff2c8" stop-opacity=".95"/>'
		'<stop offset=".3" stop-color="#ffc890" stop-opacity=".5"/>'
		'<stop offset="1" stop-color="#ffb080" stop-opacity="0"/></radialGradient></defs>'
		'<rect x="-60" y="-60" width="1320" height="2520" fill="url(#hall)"/>')
	q = random.Random(3)
	# The chandelier, out of focus: one candle after the other.
	s += "".join(f'<circle cx="{600 + 470 * math.cos(t):.0f}" cy="{330 + 120 * math.sin(t) - 90 * (i % 2):.0f}" '
			f'r="{q.uniform(60, 110):.0f}" fill="url(#shine)"/>'
		for i, t in enumerate(2 * math.pi * k / 16 for k in range(16)))
	s += "".join(f'<circle cx="{q.uniform(0, 1200):.0f}" cy="{q.uniform(700, 1700):.0f}" r="{q.uniform(20, 64):.0f}" '
			f'fill="#ffe0b0" opacity="{q.uniform(.06, .2):.2f}"/>'
		for _ in range(46))
	s += thieves("<defs>", "</defs>") + "</defs>"
	s += (unmasked(HIM).replace("TRANSFORM", 'transform="translate(500 900) rotate(6) scale(2)"')
		+ unmasked(HER).replace("TRANSFORM", 'transform="translate(668 960) rotate(-7) scale(-1.9 1.9)"'))
	return s + thieves('<g id="arm"', '<g id="roses"', "translate(742 1900) rotate(17) scale(1.72)")


def knot():
	"""A disaster, tied in a van full of rolls. It takes nine seconds; he doesn't breathe in any of them."""
	s = ('<defs><radialGradient id="cellar" gradientUnits="userSpaceOnUse" cx="930" cy="820" r="1400">'
		'<stop offset="0" stop-color="#b8607c"/><stop offset=".35" stop-color="#6a3480"/>'
		'<stop offset="1" stop-color="#1c0d40"/></radialGradient><radialGradient id="shine">'
		'<stop offset="0" stop-color="#ffd8a0" stop-opacity=".95"/>'
		'<stop offset=".35" stop-color="#ff9a6c" stop-opacity=".4"/>'
		'<stop offset="1" stop-color="#ff8a6c" stop-opacity="0"/></radialGradient></defs>'
		'<rect x="-60" y="-60" width="1320" height="2520" fill="url(#cellar)"/>')
	s += ('<circle cx="1090" cy="620" r="620" fill="url(#shine)"/>'
		'<circle cx="110" cy="760" r="380" fill="url(#shine)" opacity=".6"/>')
	s += flame(1090, 690, 150) + flame(110, 800, 96)
	# Shoulders, collar, neck: he has turned round.
	coat = "-80,2460! -80,1880 120,1740 400,1640! 600,1700 800,1640! 1080,1740 1280,1880 1280,2460!"
	s += (path(shape(coat), "#1e1248")
		+ crescent(coat, -14, 16, "#c88a9c")
		+ path(brush("600,1690 606,1960 596,2460", 3, 5, 7), "#0c0628"))
	s += (path(shape("424,1350! 414,1500 400,1650! 600,1720 800,1650! 786,1500 776,1350!"), "#a8684c")
		+ path(shape("424,1350! 414,1500 400,1650! 470,1690! 470,1500 480,1350!"), "#6c3850")
		+ path(shape("740,1350! 744,1500 756,1668! 800,1650! 786,1500 776,1350!"), "#f0b080"))
	collar = "372,1610! 480,1660 600,1672 720,1660 828,1610! 850,1730! 720,1786 600,1796 480,1786 350,1730!"
	s += (path(shape(collar), "#fff4f0")
		+ crescent(collar, 26, -6, "#b48cb8")
		+ stroke("M362 1716Q600 1790 838 1716", "#d8b0c8", 5))
	for x, way in ((286, 1), (914, -1)):
		ear = (f"{x + way * 30},1000! {x - way * 26},960 {x - way * 50},1010 {x - way * 36},1090 {x + way * 4},1160 "
			f"{x + way * 40},1140!")
		s += (path(shape(ear), "#d8705c" if way > 0 else "#f09070")
			+ path(
				shape(f"{x + way * 20},1020! {x - way * 14},1000 {x - way * 26},1036 {x - way * 10},1090 "
					f"{x + way * 20},1110!"),
				"#a84850"))
	# His hair, combed by somebody who was late.
	hair = ("292,1010 280,830 340,640 470,536 620,506 780,540 890,660 922,830 908,1010 880,1150 806,1270 752,1372 "
		"690,1430 600,1446 510,1430 448,1372 394,1270 320,1150")
	s += path(shape(hair), "#2a1c58")
	crown = "596,566"
	locks = "".join(path(strands(f"{crown} {a}", f"{crown} {b}", n, 0, w, w, 0, ragged=.12, seed=i), c, opacity=o)
		for i, (a, b, n, w, c, o) in enumerate((
			("430,600 306,800 340,1100 420,1330", "560,800 560,1100 570,1440", 26, 8, "#170d3a", 1),
			("560,800 560,1100 570,1440", "680,800 690,1100 650,1440", 14, 6, "#170d3a", .8),
			("640,800 650,1100 620,1440", "800,620 904,820 870,1100 770,1350", 24, 9, "#44337f", 1),
			("700,760 740,1060 690,1420", "820,640 900,840 862,1100 770,1340", 16, 5, "#b48cd0", .85))))
	s += inside(hair, locks) + crescent(hair, -9, 7, "#f0b0a0")
	# At the nape it gets short.
	q = random.Random(4)
	s += "".join(stroke(
			f"M{x:.0f} {1420 - abs(x - 600) * .42:.0f}q{q.uniform(-5, 5):.0f} {q.uniform(14, 26):.0f} "
				f"{(600 - x) * .04:.0f} {q.uniform(30, 52):.0f}",
			"#2a1c58", q.uniform(3, 6))
		for x in range(452, 750, 7))
	# A cowlick that no comb has ever reached.
	for d, w in (("560,560 536,500 552,452 520,430", 40), ("600,556 596,490 626,446 672,440", 46),
			("640,566 660,520 706,492 740,500", 38)):
		s += path(brush(d, w, w * .7, w * .4, 0), "#2a1c58") + path(brush(moved(d, 5, -2), 3, 6, 4, 0), "#b48cd0")
	# The ribbon, and what he did to it.
	band = "278,930! 440,990 600,1010 760,990 922,930! 926,986! 760,1052 600,1072 440,1052 274,986!"
	s += (path(shape(moved(band, 0, 16)), "#0c0628", opacity=.5)
		+ path(shape(band), "#c83058")
		+ crescent(band, 0, -14, "#7a1444")
		+ crescent(band, 0, 9, "#ff8c98"))
	loop = lambda d, c, w: path(brush(d, *w), c)
	s += (loop("596,1040 540,1150 470,1240 440,1380 476,1520", "#7a1444", (44, 60, 54, 50, 62))
		+ loop("590,1040 530,1150 462,1240 432,1380 468,1520", "#d83c60", (36, 50, 42, 40, 50)))
	s += (loop("590,1030 470,930 400,960 424,1050 590,1046", "#7a1444", (30, 52, 50, 48, 30))
		+ loop("590,1026 474,934 408,962 432,1044 590,1040", "#e04868", (20, 38, 36, 34, 20)))
	s += (loop("610,1036 720,1100 800,1180 862,1232", "#7a1444", (44, 54, 50, 50))
		+ loop("612,1030 722,1092 804,1172 866,1224", "#e04868", (34, 42, 38, 38))
		+ loop("640,1038 722,1082 800,1158", "#ffa8a8", (0, 9, 0)))
	for d, w in (("540,990 600,1060 660,1086", 62), ("546,1080 604,1036 664,996", 66),
			("560,1024 602,1042 650,1040", 50)):
		s += (stroke(line(d), "#7a1444", w + 10)
			+ stroke(line(d), "#d83c60", w)
			+ stroke(line(moved(d, 4, -w * .24)), "#ff9ca4", 9, opacity=.9))
	# Her fingers. They aren't in a hurry.
	hand = lambda transform: thieves('<g id="arm"', '<g id="roses"', transform)
	return (s
		+ thieves("<defs>", "</defs>")
		+ "</defs>"
		+ hand("translate(1236 1236) rotate(6) scale(1.55)")
		+ hand("translate(66 1150) scale(-1.55 1.55) rotate(13)"))


# Name: drawing, and its size when it fills the screen.
ITEMS = ({f.__name__: (f, None)
		for f in (tin, keyring, scissors, magnet, thread, glove, wetglove, mittens, cosy, letter, umbrella, ticket,
			cake, postcard)}
	| {f.__name__: (f, (1200, 2400)) for f in (necklace, dance, noses, knot, goodbye, last_waltz)})
