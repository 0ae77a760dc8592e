"""The things of the stories, each 600 x 600 on nothing. Light: from above, at the right."""
import math
import random
from pen import brush, crescent, group, inside, line, mix, path, points, sample, shape, stroke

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
	return solid(outline, colour, mix(colour, "#2a1450", .35), mix(colour, "#ffffff", .35), 8, 0) + inside(outline, "".join(stroke(f"M{x} {y0}V{y1}", mix(colour, "#2a1450", .3), 4, opacity=.6) for x in range(int(x0) + 8, int(x1), 15)))


def windmill():
	"""Painted on the lid by somebody who had seen one."""
	s = '<circle r="196" fill="#dcecf4"/>' + path("M-196 40Q-60 0 60 44T196 30V196H-196z", "#8fb8c8") + path("M-196 92Q-40 60 196 104V220H-196z", "#5a8fa8")
	s += '<circle cx="-104" cy="-92" r="32" fill="#fff4d8"/>' + path("M40 -130q24 -22 50 -6q30 -8 36 14q-60 8 -92 0z", "#ffffff")
	s += path("M-40 110L-24 -34H38L56 110z", "#3f6a94") + path("M12 -34H38L56 110H22z", "#f4d8c0") + path("M-34 -34Q7 -84 48 -34z", "#274a78") + path("M-4 110V70a13 13 0 0 1 26 0V110z", "#1c3560") + '<circle cx="7" cy="4" r="9" fill="#ffd890"/>'
	for i in range(4):
		s += f'<g transform="translate(7 -44) rotate({22 + 90 * i})">' + path("M-3 0V-138H3V0z", "#1c3560") + path("M3 -30H30V-134H3z", "#fffaf0", stroke="#1c3560", stroke_width="3") + "".join(f'<path d="M3 {-56 - 26 * k}H30" stroke="#1c3560" stroke-width="2.5"/>' for k in range(3)) + "</g>"
	s += "".join(path(f"M{x} {y}q-8 -22 0 -30q8 8 0 30z", "#d8506c") + f'<path d="M{x} {y}v22" stroke="#274a78" stroke-width="3"/>' for x, y in ((-120, 120), (-92, 140), (-62, 128), (92, 132), (118, 150), (142, 128)))
	return s + '<circle cx="7" cy="-44" r="8" fill="#d8a45c"/>'


def tin():
	"""Two hundred buttons, and a false bottom."""
	side = "M84 262V396A216 118 0 0 0 516 396V262z"
	s = path(side, "#3a6a98") + path("M84 262V396A216 118 0 0 0 210 500V380z", "#274a78") + path("M440 330V480A216 118 0 0 0 516 396V262z", "#a8ccd8")
	for i in range(9):
		t = math.radians(20 + 17.5 * i)
		x, y = 300 - 216 * math.cos(t), 330 + 118 * math.sin(t)
		s += f'<g transform="translate({x:.0f} {y + 22:.0f}) scale({.35 + .65 * math.sin(t):.2f} 1)">' + path("M0 -22L16 0L0 22L-16 0z", "#f4e4cc") + path("M0 -10L8 0L0 10L-8 0z", "#d8506c") + "</g>"
	s += path("M72 250V288A228 126 0 0 0 528 288V250z", GILT_DARK) + path("M72 250V282A228 126 0 0 0 528 282V250z", GILT) + path("M400 330V392A228 126 0 0 0 528 282V250z", GILT_LIGHT, opacity=.75)
	s += f'<ellipse cx="300" cy="250" rx="228" ry="126" fill="{GILT_LIGHT}"/><ellipse cx="300" cy="252" rx="218" ry="118" fill="{GILT_DARK}"/>'
	s += '<clipPath id="lid"><ellipse cx="300" cy="252" rx="210" ry="112"/></clipPath>' + group(group(windmill(), transform="translate(300 252) scale(1.08 .575)"), clip_path="url(#lid)")
	s += path("M110 214A210 112 0 0 1 330 142Q220 170 150 256z", "#ffffff", opacity=.34)
	# Where a thumb has opened it for sixty years.
	return s + path("M264 408q36 10 72 0v10q-36 10 -72 0z", "#7a4a34", opacity=.5)


def key(bow, x, y, turn, size, colours, teeth):
	base, dark, light = colours
	s = path("M-9 50H9V250H-9z", base) + path("M-9 50H-3V250H-9z", dark) + path("M4 50H9V250H4z", light) + path(teeth, base) + path("M-14 66H14V80H-14zM-12 90H12V98H-12z", dark) + path("M2 66H14V80H2z", light)
	return f'<g transform="translate({x} {y}) rotate({turn}) scale({size})">{s}{bow}</g>'


def keyring():
	iron = ("#5a5490", "#2a2258", "#c4b8ec")
	bow = path("M0 -62C52 -62 66 -10 34 22C22 34 12 42 10 56H-10C-12 42 -22 34 -34 22C-66 -10 -52 -62 0 -62zM0 -40C-32 -40 -40 -8 -18 8Q0 20 18 8C40 -8 32 -40 0 -40z", iron[0], fill_rule="evenodd") + path("M0 -62C52 -62 66 -10 34 22C52 -8 40 -52 0 -56z", iron[2])
	s = key(bow, 236, 250, 18, 1.22, iron, "M9 196H52V214H34V226H52V250H9z")
	small = ("#d8b48c", "#8a5a50", "#fff4dc")
	head = path(shape("-34,-48! 34,-48! 40,-10 30,34 0,50 -30,34 -40,-10"), "#d8405c") + path(shape("8,-48! 34,-48! 40,-10 30,34 0,50! 20,10"), "#ff8a90") + '<circle cy="-26" r="9" fill="#6a1c44"/>' + stroke("M-16 12a9 9 0 1 0 .1 0M16 12a9 9 0 1 0 .1 0M-14 21L-2 6H12L16 21M-2 6L4 21", "#ffe8e0", 3.4)
	s += key(head, 352, 262, -24, .8, small, "M9 170H24L18 180L26 190L18 200L24 212H9z")
	ring = "M300 66a84 84 0 1 0 .1 0z"
	return s + stroke(ring, "#6a4030", 19) + stroke(ring, GILT, 13) + stroke("M312 68a84 84 0 0 1 70 70", GILT_LIGHT, 5) + stroke("M226 112a84 84 0 0 0 -6 70", GILT_DARK, 5)


def scissors():
	"""Forty wedding dresses and one groom."""
	s = ""
	for way, front in ((-1, False), (1, True)):
		blade = "-15,-14! -10,-120 -2,-262! 12,-120 17,-8!"
		handle = shape("-10,0! 16,4! 24,40 44,70 74,104 78,156 44,190 2,176 -16,136 -12,96 0,60 -10,30") + shape("26,92 50,116 54,148 36,168 12,158 4,132 10,104")
		one = path(shape(blade), "#a8a8dc") + path(shape("-15,-14! -10,-120 -2,-262! 0,-120 0,-10!"), "#e8e8ff" if way > 0 else "#7a78b8")
		one += path(handle, GILT_DARK if not front else GILT, fill_rule="evenodd") + stroke("M70 104Q84 150 46 186", GILT_LIGHT, 5) + stroke("M6 60Q-14 110 -10 136", GILT_DARK, 4)
		s += f'<g transform="translate(300 318) rotate({-way * 13}) scale({way * 1.16} 1.16)">{one}</g>'
	return s + f'<circle cx="300" cy="310" r="19" fill="{GILT_DARK}"/><circle cx="302" cy="308" r="14" fill="{GILT}"/><path d="M294 315l17 -15" stroke="#6a4030" stroke-width="4"/>'


def magnet():
	"""It finds pins, needles and other people's keys."""
	u = "M146 124H246V310A54 54 0 0 0 354 310V124H454V310A154 154 0 0 1 146 310z"
	s = path(u, "#d0344c") + path("M146 124H180V310A120 120 0 0 0 300 430V464A154 154 0 0 1 146 310z", "#8a1c48") + path("M424 124H454V310A154 154 0 0 1 330 462Q424 420 424 310z", "#ff8a7c")
	for x in (146, 354):
		s += path(f"M{x} 124H{x + 100}V206H{x}z", "#b8b4e0") + path(f"M{x} 124H{x + 24}V206H{x}z", "#6a64a4") + path(f"M{x + 78} 124H{x + 100}V206H{x + 78}z", "#ffffff")
	r = random.Random(4)
	for x, y, t in ((160, 128, -14), (186, 124, 8), (214, 122, -4), (236, 128, 24), (370, 126, -20), (398, 122, 3), (424, 124, 14), (446, 128, 30)):
		l, c = r.uniform(70, 104), r.choice(("#f0d08a", "#58b0b8", "#f08aa0", "#fff4e4"))
		s += f'<g transform="translate({x} {y}) rotate({t})"><path d="M0 4V{-l:.0f}" stroke="#7a74b0" stroke-width="4"/><path d="M1.5 4V{-l:.0f}" stroke="#fff" stroke-width="1.5"/><circle cy="{-l:.0f}" r="9" fill="{c}"/><circle cx="3" cy="{-l - 3:.0f}" r="3" fill="#fff"/></g>'
	return s + stroke("M178 300A122 122 0 0 0 250 416", "#ffb0a8", 7, opacity=.5)


def thread():
	"""It once held up a tenor's trousers for a whole act."""
	s = path("M176 452A124 40 0 0 0 424 452V424H176z", "#8a5038") + f'<ellipse cx="300" cy="424" rx="124" ry="40" fill="#d89a64"/>'
	body = "M196 190V420A104 32 0 0 0 404 420V190z"
	s += path(body, "#2c2450") + path("M196 190V420A104 32 0 0 0 236 446V200z", "#140e30") + path("M350 205V448A104 32 0 0 0 392 430V195z", "#6a5c9c")
	s += "".join(stroke(f"M198 {y}A104 32 0 0 0 402 {y - 7}", "#8a7cc0" if i % 3 == 0 else "#4a3f78", 2.6, opacity=.75) for i, y in enumerate(range(206, 424, 11)))
	s += path("M176 150V176A124 40 0 0 0 424 176V150z", "#a8603c") + path("M372 196V168H424V176A124 40 0 0 1 372 208z", "#ffd0a0") + '<ellipse cx="300" cy="150" rx="124" ry="40" fill="#e8b07a"/><ellipse cx="300" cy="151" rx="100" ry="30" fill="#f4dcb8"/><ellipse cx="300" cy="152" rx="21" ry="8" fill="#5a3040"/>'
	tail = "402,380 452,392 478,340 452,300 498,250 520,190"
	s += stroke(line(tail), "#140e30", 6) + stroke(line(tail), "#5a4c8c", 2)
	return s + path("M512 62Q528 56 530 74L500 470L490 470z", "#b8b4e4") + path("M524 62Q530 64 530 74L500 470L496 470z", "#ffffff") + path("M517 78q5 -4 6 2l-3 34q-6 2 -6 -4z", "#4a4080")


GLOVE = "196,520! 194,430 176,360 150,300 112,252 104,216 132,204 168,236 196,270! 186,200 178,120 196,92 220,104 232,180 240,216! 244,130 252,62 278,46 300,66 300,140 298,212! 308,130 326,74 352,66 368,90 356,160 344,226! 366,168 388,134 412,136 420,164 398,240 392,320 398,420 404,520!"


def glove(wet=False):
	"""It still has the shape of a hand."""
	colour = "#4a4a8c" if wet else "#8a5440"
	s = solid(GLOVE, colour, mix(colour, "#1c0f38", .5), mix(colour, "#ffd8b8", .5), 20, 8)
	fold = mix(colour, "#1c0f38", .55)
	s += inside(GLOVE, "".join(path(brush(t, 0, w, 0), fold, opacity=.7) for t, w in (("200,300 240,330 290,322", 9), ("196,274 220,300 226,340", 8), ("240,216 244,250 252,280", 7), ("298,212 300,250 296,290", 7), ("344,226 338,262 330,290", 7), ("390,330 350,352 310,350", 8), ("200,410 250,430 300,420", 8))))
	s += "".join(stroke(line(t), mix(colour, "#ffe0c0", .55), 3, stroke_dasharray="9 8") for t in ("212,130 224,190 232,250", "276,84 274,160 272,246", "344,104 330,180 318,256"))
	cuff = "182,470! 300,486 418,470! 424,548! 300,566 176,548!"
	s += solid(cuff, mix(colour, "#2a1450", .25), mix(colour, "#1c0f38", .6), mix(colour, "#ffe0c0", .4), 12, 0) + stroke("M186 484Q300 500 414 484M182 536Q300 553 418 536", mix(colour, "#ffe0c0", .6), 3, stroke_dasharray="10 8")
	return s + f'<circle cx="300" cy="520" r="13" fill="{GILT_DARK}"/><circle cx="302" cy="517" r="10" fill="{GILT}"/>'


def drop(x, y, k):
	d = f"M{x} {y - 26 * k:.0f}C{x + 6 * k:.0f} {y - 10 * k:.0f} {x + 15 * k:.0f} {y:.0f} {x + 14 * k:.0f} {y + 9 * k:.0f}A14 14 0 0 1 {x - 14 * k:.0f} {y + 9 * k:.0f}C{x - 15 * k:.0f} {y:.0f} {x - 6 * k:.0f} {y - 10 * k:.0f} {x} {y - 26 * k:.0f}z"
	return path(d, "#8fb8f4") + path(f"M{x + 5 * k:.0f} {y + 2 * k:.0f}q3 8 -4 12", "none", stroke="#ffffff", stroke_width="4", stroke_linecap="round")


def wetglove():
	"""The left one. It is wet, and it is warm."""
	s = group(glove(True), transform="translate(600 -24) scale(-1 1)")
	weed = "430,250 470,300 440,360 480,420 452,490"
	s += path(brush(weed, 16, 22, 14, 4), "#2f7a7c") + stroke(line(weed), "#8fd0b8", 3) + path(brush("448,350 500,340 520,370", 12, 10, 0), "#2f7a7c") + path(brush("466,420 430,440 414,470", 12, 8, 0), "#3f8f88")
	return s + "".join(drop(*d) for d in ((212, 566, 1.1), (300, 584, .9), (380, 570, 1.2), (196, 236, .8), (330, 180, .7))) + "".join(f'<ellipse cx="{x}" cy="{y}" rx="8" ry="11" fill="#d8e8ff" opacity=".8"/>' for x, y in ((250, 330), (342, 300), (286, 410), (372, 400), (226, 450), (330, 470)))


def mitten(thumb=True):
	"""Knitted in the dark."""
	hand = "96,400! 92,300 100,190 150,120 210,126 248,190 256,300 250,400!"
	s = ""
	if thumb:
		t = "236,300! 262,240 304,208 326,232 306,290 252,362!"
		s += solid(t, "#b83458", "#7a1c4c", "#ff9aa0", 10, 6) + knitted(t, "#b83458")
	s += solid(hand, "#d04664", "#8a2450", "#ffa8a4", 18, 8) + knitted(hand, "#d04664")
	star = "".join(path(f"M0 0L9 -22L0 -46L-9 -22z", "#fff0dc", transform=f"translate(174 262) rotate({60 * i})") for i in range(6))
	cuff = "86,388! 172,402 260,388! 262,476! 172,492 84,476!"
	return s + star + ribbed(cuff, "#f4dcc4", 84, 262, 380, 495)


def mittens():
	return f'<g transform="translate(44 40) rotate(-9 170 300)">{mitten(False)}</g><g transform="translate(268 62) rotate(8 170 300)">{mitten()}</g>'


def cosy():
	"""For a pot, or for the hands of a countess at the opera."""
	body = "84,470! 78,340 130,212 230,154 300,146 370,154 470,212 522,340 516,470! 300,520"
	s = solid(body, "#3f8a94", "#235a78", "#a8e0d4", 24, 10) + knitted(body, "#3f8a94", step=20)
	for y, c, h in ((392, "#f4dcc4", 34), (330, "#e8946c", 18), (286, "#f4dcc4", 12)):
		s += inside(body, path(f"M60 {y}Q300 {y + 46} 540 {y}V{y + h}Q300 {y + 46 + h} 60 {y + h}z", c) + "".join(f'<path d="M{x} {y + 40 - abs(x - 300) ** 2 / 1900:.0f}l8 {h * .5:.0f}l8 {-h * .5:.0f}" stroke="#8a5a70" stroke-width="2.4" fill="none" opacity=".5"/>' for x in range(84, 520, 17)))
	hem = "72,452! 300,500 528,452! 530,500! 300,552 70,500!"
	s += ribbed(hem, "#e8946c", 70, 530, 440, 560)
	# The hole for the spout, and what keeps it together.
	s += path(shape("420,372 452,346 476,372 470,420 438,428"), "#1c3560") + stroke(shape("420,372 452,346 476,372 470,420 438,428"), "#f4dcc4", 6)
	r, pom = random.Random(2), ""
	for i in range(150):
		t, q = r.uniform(0, 2 * math.pi), 60 * math.sqrt(r.random())
		x, y = 300 + q * math.cos(t), 116 + q * math.sin(t)
		pom += f'<path d="M{x:.0f} {y:.0f}l{22 * math.cos(t):.0f} {22 * math.sin(t):.0f}" stroke="{mix("#c8506c", "#ffd8c4", min(1, max(0, (x - y - 130) / 170 + r.uniform(-.1, .2))))}" stroke-width="9" stroke-linecap="round"/>'
	return s + '<circle cx="300" cy="116" r="62" fill="#a83c64"/>' + pom


def letter():
	"""Four lines. Three of them praise the switch."""
	s = '<g transform="rotate(-6 300 300)">' + path("M112 68H488V536H112z", "#fff8ea") + path("M112 68H150V536H112z", "#d8bcc0", opacity=.5) + path("M112 292H488V304H112z", "#e4ccc0") + path("M112 304H488V536H112z", "#f8e8d6") + path("M440 68H488V116z", "#e8c8b4")
	s += path("M300 96l10 18l20 -12l-6 28h-48l-6 -28l20 12z", "#3a4a94") + '<path d="M262 142H338M236 156H364" stroke="#3a4a94" stroke-width="4"/>'
	for y, x in ((214, 440), (250, 426), (338, 444), (374, 330)):
		s += stroke(f"M156 {y}" + "".join(f"q6 {-9 if i % 3 else -18} 12 0t10 0" for i in range(int((x - 156) / 22))), "#4a3f78", 3.6)
	s += stroke("M330 458q20 -44 30 -8t26 -14q8 24 24 -2t30 0", "#274a98", 4.5)
	s += '<circle cx="196" cy="456" r="44" fill="none" stroke="#c8344c" stroke-width="6" opacity=".8"/><circle cx="196" cy="456" r="33" fill="none" stroke="#c8344c" stroke-width="3" opacity=".8"/>' + path("M188 474L192 436h8l4 38zM186 432h20v-8h-20z", "#c8344c", opacity=".8") + stroke("M176 426l-14 -6M216 426l14 -6", "#c8344c", 4, opacity=".8")
	# She has read it more than once, beside the bread.
	s += "".join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="#c88a50"/>' for x, y, r in ((402, 512, 5), (424, 500, 3), (388, 524, 3), (146, 120, 4)))
	return s + stroke("M488 70V536H114", "#c89a8c", 4) + "</g>"


def garnet(x, y, k, turn=0):
	"""A drop cut in facets, in a plain setting."""
	s = path(shape("0,-50! 34,-8 40,26 22,52 0,60 -22,52 -40,26 -34,-8"), GILT_DARK) + path(shape("0,-42! 28,-6 33,24 18,45 0,52 -18,45 -33,24 -28,-6"), "#8a1038")
	s += path("M0 -40L-27 -4L-31 24L-12 10z", "#5a0a34") + path("M0 -40L-12 10L12 10z", "#d0284c") + path("M0 -40L27 -4L31 24L12 10z", "#ff6a70") + path("M-31 24L-12 10L12 10L31 24L17 44L0 51L-17 44z", "#a81840") + path("M-12 10H12L0 51z", "#ff9a90") + path("M12 10L31 24L17 44z", "#e84860") + path("M6 -26L20 -4L12 4z", "#ffffff", opacity=".9")
	return f'<g transform="translate({x} {y}) rotate({turn}) scale({k})">{s}</g>'


def necklace():
	"""Full-screen: three garnets in an old red case, by candlelight."""
	s = '<defs><radialGradient id="velvet" gradientUnits="userSpaceOnUse" cx="700" cy="900" r="1150"><stop offset="0" stop-color="#a83c70"/><stop offset=".45" stop-color="#6a2060"/><stop offset="1" stop-color="#2a0f3c"/></radialGradient><radialGradient id="flare"><stop offset="0" stop-color="#ffe0a8" stop-opacity=".75"/><stop offset=".4" stop-color="#ff9a6c" stop-opacity=".2"/><stop offset="1" stop-color="#ff8a6c" stop-opacity="0"/></radialGradient><filter id="soft" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="14"/></filter></defs>'
	s += '<rect width="1200" height="2400" fill="url(#velvet)"/>'
	for i in range(9):
		x = 70 + i * 134
		s += path(brush(f"{x},-40 {x + 50},620 {x - 40},1400 {x + 30},2440", 30, 60, 44, 70), "#c85a84" if i % 2 else "#2a0f3c", opacity=".17", filter="url(#soft)")
	s += '<circle cx="860" cy="620" r="900" fill="url(#flare)"/>'
	chain = "250,420 232,700 300,960 430,1150 600,1226 770,1150 900,960 968,700 950,420"
	s += group(path(brush(moved(chain, 14, 34), 26, 26), "#1c0830", opacity=".7"), filter="url(#soft)")
	z = sample(chain, 118)
	for i, (p, q) in enumerate(zip(z, z[1:])):
		t = math.degrees(math.atan2((q - p).imag, (q - p).real))
		lit = min(1, max(0, (p.real - p.imag * .3) / 900))
		s += f'<ellipse cx="{p.real:.0f}" cy="{p.imag:.0f}" rx="15" ry="{9 if i % 2 else 4}" transform="rotate({t:.0f} {p.real:.0f} {p.imag:.0f})" fill="none" stroke="{mix(GILT_DARK, GILT_LIGHT, lit)}" stroke-width="5"/>'
	for x, y, k, t in ((430, 1200, 1.7, 14), (770, 1200, 1.7, -14), (600, 1310, 2.5, 0)):
		s += group(f'<ellipse cx="{x + 10}" cy="{y + 60}" rx="{50 * k}" ry="{62 * k}" fill="#1c0830" opacity=".6"/>', filter="url(#soft)") + garnet(x, y, k, t)
		s += f'<circle cx="{x + 14 * k}" cy="{y - 20 * k}" r="{60 * k}" fill="url(#flare)" opacity=".8"/>'
	# The clasp really is ugly.
	return s + path("M214 372H286V440H214zM914 372H986V440H914z", GILT_DARK) + path("M220 376H282V430H220zM920 376H982V430H920z", GILT) + path("M286 396H330V414H286z", GILT)


# Name: drawing, and its size when it fills the screen.
ITEMS = {f.__name__: (f, None) for f in (tin, keyring, scissors, magnet, thread, glove, wetglove, mittens, cosy, letter)} | {"necklace": (necklace, (1200, 2400))}
