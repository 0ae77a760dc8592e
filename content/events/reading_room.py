"""The reading room: by day with tea, and at Halloween after closing time, with the lamp that has read everything."""
import random
from pen import brush, crescent, group, inside, mix, path, points, shape, stroke
from stage import ground, placed
from view import down, glow, name
from things import candle, dusk, sheet, stars, steam

BINDINGS = ("#7c2038", "#2c3a72", "#1d6667", "#742c68", "#b3532f", "#304f3a", "#4d2080", "#8a5a22")


def books(x, y, width, height, seed, gap=.1, tones=BINDINGS, dim=.35):
	"""A row of books between two boards, some of them leaning."""
	r, s, at = random.Random(seed), "", x
	while at < x + width - 20:
		w, h = r.uniform(22, 46), height * r.uniform(.72, .96)
		colour = mix(r.choice(tones), "#150a2c", dim)
		if r.random() < gap:
			at += w * 1.4
			continue
		turn = r.choice((0, 0, 0, 0, -5, 4)) if at > x + 30 else 0
		s += (f'<g transform="rotate({turn} {at:.0f} {y})">'
				f'<rect x="{at:.0f}" y="{y - h:.0f}" width="{w:.0f}" height="{h:.0f}" rx="3" fill="{colour}"/>'
				f'<rect x="{at:.0f}" y="{y - h:.0f}" width="{w * .2:.0f}" height="{h:.0f}" '
				f'fill="{mix(colour, "#ffffff", .14)}"/>'
			+ "".join(f'<rect x="{at + 2:.0f}" y="{y - h * k:.0f}" width="{w - 4:.0f}" height="4" fill="#e0ac5c" '
					f'opacity=".65"/>'
				for k in r.choice(((.84, .78), (.86, .2), (.8, .5, .24))))
			+ "</g>")
		at += w + 2
	return s


def shelves(x, width, top, low, wood, seed, step=172, **more):
	s = f'<rect x="{x}" y="{top}" width="{width}" height="{low - top}" fill="{mix(wood, "#0c0620", .6)}"/>'
	for i, y in enumerate(range(low, top, -step)):
		s += (books(x + 14, y, width - 28, step - 26, seed + i, **more)
			+ f'<rect x="{x}" y="{y}" width="{width}" height="20" fill="{wood}"/>'
				f'<rect x="{x}" y="{y}" width="{width}" height="4" fill="{mix(wood, "#ffd8a0", .4)}"/>')
	return (s
		+ f'<rect x="{x - 8}" y="{top - 20}" width="22" height="{low - top + 40}" fill="{wood}"/>'
			f'<rect x="{x + width - 14}" y="{top - 20}" width="22" height="{low - top + 40}" fill="{wood}"/>')


def lying(x, y, w, h, colour, turn=0):
	"""A thick book on its side; its pages look to the front."""
	s = (f'<rect x="{-w / 2}" y="{-h}" width="{w}" height="{h}" rx="9" fill="{colour}"/>'
		f'<rect x="{-w / 2 + 16}" y="{-h + 9}" width="{w - 10}" height="{h - 18}" fill="#f3dfc0"/>')
	s += "".join(f'<rect x="{-w / 2 + 18}" y="{-h + 12 + i * (h - 24) / 5:.0f}" width="{w - 14}" height="2" '
			f'fill="#b08a70" opacity=".7"/>'
		for i in range(6))
	s += (f'<rect x="{-w / 2}" y="{-h}" width="{w}" height="{max(7, h * .14):.0f}" rx="4" '
		f'fill="{mix(colour, "#ffc98c", .3)}"/><rect x="{-w / 2 + w * .1:.0f}" y="{-h}" width="9" height="{h}" '
		f'fill="#e0ac5c"/>')
	return placed(s, x, y, 1, turn)


def bat(x, y, k, turn=0):
	half = "0,-16! 12,-30 14,-14! 46,-44 96,-52 140,-30! 112,-26 104,2! 78,-10 58,14! 36,2 16,30 0,34!"
	flip = " ".join(f"{-float(p.split(',')[0])},{p.split(',')[1]}" for p in reversed(half.split()[1:-1]))
	return placed(
		path(shape(half + " " + flip), "#0f0822")
			+ '<circle cx="-6" cy="-4" r="2.600" fill="#ffb04c"/><circle cx="6" cy="-4" r="2.600" fill="#ffb04c"/>',
		x, y, k, turn)


def room(stage, wood, view, sky, frame, light):
	"""Shelves at both sides, an arched window with `view` in it, and the desk before it; `light` lies on all of it."""
	s = ground((0, mix(wood, "#160d2e", .72)), (.5, mix(wood, "#2c1a34", .6)), (1, "#190b33"))
	s += shelves(-270, 420, 120, 1060, wood, 3, dim=light) + shelves(930, 420, 120, 1060, wood, 20, dim=light)
	n = name()
	arch = "M170 980V380C170 90 910 90 910 380V980z"
	s += (f'<linearGradient id="{n}" x2="0" y2="1">'
		+ "".join(f'<stop offset="{o}" stop-color="{c}"/>' for o, c in sky)
		+ "</linearGradient>"
		+ path(arch, f"url(#{n})"))
	s += f'<clipPath id="{n}c"><path d="{arch}"/></clipPath>' + group(view, clip_path=f"url(#{n}c)")
	s += (stroke(arch, frame, 34)
		+ stroke(arch, mix(frame, "#ffc98c", .6), 5)
		+ stroke("M540 165V980M170 420H910M170 700H910", frame, 17)
		+ stroke("M540 165V980M170 420H910M170 700H910", mix(frame, "#ffc98c", .4), 4))
	return s


def desk(wood, edge, shine):
	return (f'<rect x="-280" y="1052" width="1640" height="900" fill="{wood}"/>'
		f'<rect x="-280" y="1052" width="1640" height="16" fill="{edge}"/>'
		f'<ellipse cx="540" cy="1072" rx="560" ry="52" fill="{shine}" opacity=".4" filter="url(#soft20)"/>')


def halloween(stage):
	view = (stars(60, 700, 8, "#fff0d8")
		+ glow(690, 380, 420, "#ffe0a0", .6)
		+ '<circle cx="690" cy="380" r="104" fill="#fff2d0"/>'
		+ bat(500, 340, .9, -8)
		+ bat(360, 470, .56, 10)
		+ bat(760, 330, .5, 4))
	s = room(stage, "#4a2c34", view + path("M150 990V850Q300 800 460 850T760 830T930 860V990z", "#241a44"),
		((0, "#1b2a54"), (.6, "#4a4a84"), (1, "#a0687c")), "#3c2230", .35)
	# The desk, and the lamp's supper.
	s += glow(540, 760, 780, "#ff9a3c", .75) + desk("#2a1626", "#c9743c", "#ffb45c")
	s += (lying(540, 1062, 620, 66, "#4d2080", 0) + lying(524, 996, 540, 58, "#1d6667", 0)
		+ lying(556, 938, 480, 50, "#7c2038", 0))
	return (s
		+ sheet(130, 1030, .62, -64, seed=4, colour="#ffe6bc")
		+ sheet(940, 1026, .6, 58, seed=9, colour="#ffe6bc")
		+ dusk(1100, 300))


def teapot():
	body = "-96,0! -120,-60 -104,-128 -50,-160 50,-160 104,-128 120,-60 96,0!"
	spout = "96,-50! 150,-64 168,-120 196,-150! 214,-138! 196,-84 160,-30 100,-14!"
	s = (stroke("M-104 -120C-190 -150 -190 -30 -108 -34", "#c9a0d0", 24)
		+ stroke("M-104 -120C-190 -150 -190 -30 -108 -34", "#f6e4f3", 15)
		+ path(shape(spout), "#e6cbe6")
		+ crescent(spout, 4, -8, "#a884bc"))
	s += path(shape(body), "#f9ecf6") + crescent(body, 22, -10, "#b994cc") + crescent(body, -8, 6, "#ffffff")
	s += "".join(placed(
			"".join(f'<ellipse cx="0" cy="-12" rx="8" ry="13" fill="#d9487a" transform="rotate({72 * k})"/>'
					for k in range(5))
				+ '<circle r="6" fill="#ffe08c"/>',
			x, y, k)
		for x, y, k in ((-30, -70, 1.1), (30, -44, .8), (16, -108, .7)))
	return (s
		+ path("M-58 -158H58Q50 -192 0 -194T-58 -158z", "#f3d9ec")
		+ '<circle cy="-204" r="15" fill="#e0ac5c"/>'
		+ path("M-100 -6H100V8H-100z", "#e0ac5c"))


def cup():
	side = "-66,-70! 66,-70! 58,-20 30,0! -30,0! -58,-20"
	return (steam(0, -74, 190, "#ffffff", .55)
		+ stroke("M60 -56q46 -4 38 26q-10 26 -48 22", "#e6cbe6", 12)
		+ path(shape(side), "#f9ecf6")
		+ crescent(side, 14, -6, "#b994cc")
		+ '<ellipse cy="-70" rx="66" ry="13" fill="#b0683c"/>'
			'<ellipse cy="-70" rx="66" ry="13" fill="none" stroke="#fff" stroke-width="5"/>'
		+ '<ellipse cy="6" rx="96" ry="14" fill="#f3d9ec"/><ellipse cy="2" rx="90" ry="11" fill="#fff6fb"/>')


def sleeping_cat():
	"""It has read to the end."""
	body = "-190,0! -200,-60 -150,-116 -60,-130 40,-120 120,-96 176,-40 180,0!"
	s = (path(brush("150,-30 210,-20 200,10 120,6 40,2", 30, 32, 30, 22, 10), "#22123c")
		+ path(shape(body), "#2a1748")
		+ crescent(body, 0, 9, "#c9a0f0", opacity=.8)
		+ crescent(body, 10, -10, "#120826"))
	head = "-230,0! -240,-50 -214,-84! -206,-116! -176,-96! -140,-98! -112,-120! -102,-80! -92,-40 -104,0!"
	s += (path(shape(head), "#331c56") + crescent(head, -4, 6, "#c9a0f0", opacity=.8)
		+ path("M-204 -108L-182 -94L-202 -84z", "#c9607c") + path("M-114 -112L-136 -98L-112 -84z", "#c9607c"))
	s += (stroke("M-206 -48q12 10 24 0M-148 -48q12 10 24 0", "#f0c878", 5)
		+ path("M-172 -32h14l-7 9z", "#e8638c")
		+ stroke("M-165 -22q-8 9 -16 2M-165 -22q8 9 16 2", "#8a68b4", 3))
	return s + path(brush("-104,-14 -70,-8 -40,-14", 8, 10, 8), "#c23768")


def by_day(stage):
	hill = (path("M150 990V800Q300 740 460 800T760 770T930 810V990z", "#8fc48c")
		+ path("M150 990V880Q360 820 560 870T930 850V990z", "#5fa07c"))
	clouds = "".join(
		placed(path("M-160 20q10 -50 70 -44q30 -60 100 -30q60 -20 70 30q50 0 60 44z", "#ffffff", opacity=.85), x, y, k)
		for x, y, k in ((350, 380, .9), (740, 300, .7), (660, 560, .5)))
	s = room(stage, "#a8684c", glow(760, 280, 420, "#fff3c0", .9) + clouds + hill,
		((0, "#6cb4dc"), (.6, "#bfe4ec"), (1, "#fff0cc")), "#fff0dc", 0)
	return (s
		+ path("M170 420L910 420L1500 1500H-100z", "#fff6d0", opacity=.22, filter="url(#soft20)")
		+ glow(560, 640, 800, "#fff0b8", .55)
		+ desk("#8a4a3c", "#f0b47c", "#fff0c0"))


def afternoon(stage):
	"""The same room by day. Nobody has to be anywhere."""
	s = (by_day(stage) + lying(196, 1062, 330, 54, "#2f8f86", 0) + lying(190, 1008, 290, 46, "#c23768", 0)
		+ placed(sleeping_cat(), 204, 964, .74))
	s += placed(teapot(), 868, 1062, .84) + placed(cup(), 776, 1086, .66)
	return s + dusk(1090, 290)


def open_book():
	"""It leans towards the reader, and the light reads along."""
	s = path("M-330 6Q-170 -34 0 10Q170 -34 330 6V22Q170 -14 0 30Q-170 -14 -330 22z", "#7c2038")
	for side in (-1, 1):
		for k, colour in ((0, "#c9a58c"), (6, "#ead2b4"), (12, "#fff8ea")):
			s += path(
				f"M0 {4 - k}Q{side * 150} {-46 - k} {side * 316} {-6 - k}L{side * 270} {-250 - k}"
					f"Q{side * 130} {-286 - k} 0 {-236 - k}z",
				colour)
		s += path(f"M0 -8Q{side * 40} -30 {side * 70} -34L{side * 58} -266Q{side * 30} -264 0 -248z", "#b98a8c",
			opacity=.35)
		s += "".join(stroke(
				f"M{side * (58 + t * 6)} {-74 - t * 34}Q{side * 150} {-98 - t * 34} "
					f"{side * (264 - t * 7)} {-68 - t * 34}",
				"#8a6a8c", 5, opacity=.6)
			for t in range(5))
	return (s
		+ path("M30 -246Q34 -120 26 0L24 74L40 58L56 74Q52 -120 50 -254z", "#d9487a")
		+ path("M42 -250Q46 -120 40 40L40 58L56 74Q52 -120 50 -254z", "#a82c5c"))


def day_off(stage):
	"""A whole day, and one book."""
	s = (by_day(stage) + lying(540, 1066, 560, 58, "#2f8f86", 0) + lying(552, 1008, 500, 50, "#4d2080", 0)
		+ placed(open_book(), 540, 950, 1.06))
	s += placed(cup(), 930, 1082, .84) + lying(130, 1066, 230, 46, "#c23768", 0)
	return s + glow(620, 620, 420, "#fff6d0", .6) + dusk(1090, 290)


def hourglass():
	"""Half of the hour is still above."""
	glass = ("-100,-410! 100,-410! 104,-330 64,-262 14,-214! 14,-196! 64,-148 104,-80 100,0! -100,0! -104,-80 -64,-148 "
		"-14,-196! -14,-214! -64,-262 -104,-330")
	s = path(shape(glass), "#a9c8ff", opacity=.3)
	sand = (path("M-120 -318Q0 -296 120 -318V-205H-120z", "#ffd98c")
		+ path("M-120 -318Q0 -296 120 -318V-304Q0 -282 -120 -304z", "#fff3c8")
		+ path("M-120 10V-40Q-60 -50 0 -112Q60 -50 120 -40V10z", "#f0b45c")
		+ path("M0 -112Q60 -50 120 -40V10H30Q40 -50 0 -112z", "#c9803c")
		+ path("M-4 -214H4V-104H-4z", "#ffe6a8"))
	s += (inside(glass, sand)
		+ crescent(glass, 8, 0, "#6c84c8", opacity=.6)
		+ stroke(shape(glass), "#dcecff", 5, opacity=.9)
		+ path(brush("-76,-380 -80,-330 -50,-276", 2, 11, 2), "#ffffff", opacity=.85)
		+ path(brush("-60,-132 -84,-84 -82,-30", 2, 11, 2), "#ffffff", opacity=.7))
	for x in (-134, 134):
		s += (f'<rect x="{x - 9}" y="-414" width="18" height="420" rx="8" fill="#a8642c"/>'
			f'<rect x="{x - 5}" y="-414" width="5" height="420" fill="#ffdc98"/>'
			f'<circle cx="{x}" cy="-205" r="16" fill="#e0ac5c"/><circle cx="{x - 4}" cy="-210" r="5" fill="#fff3c8"/>')
	for y in (-446, 2):
		s += (f'<rect x="-166" y="{y}" width="332" height="38" rx="13" fill="#b8742c"/>'
			f'<rect x="-166" y="{y}" width="332" height="20" rx="10" fill="#f0c878"/>'
			f'<rect x="-150" y="{y + 4}" width="300" height="5" rx="2" fill="#fff6dc"/>')
	return s


def hour(stage):
	"""The same room at night, as long as the sand runs."""
	view = (stars(110, 800, 5, "#eaf0ff")
		+ glow(330, 330, 330, "#cfe0ff", .7)
		+ path("M330 250A84 84 0 1 0 404 384A92 92 0 0 1 330 250z", "#fff6e0")
		+ path("M150 990V850Q300 800 460 850T760 830T930 860V990z", "#1c2050"))
	s = room(stage, "#3c3468", view, ((0, "#141848"), (.6, "#34408c"), (1, "#8a7cc4")), "#2c2654", .4)
	s += (glow(540, 760, 640, "#ffc46c", .7) + desk("#241a44", "#c98a5c", "#ffcf8c")
		+ lying(540, 1062, 520, 58, "#4262ad", 0) + lying(528, 1004, 440, 50, "#7c2038", 0))
	s += (placed(hourglass(), 536, 914, 1.06)
		+ placed(sleeping_cat(), 826, 1070, .68, flip=True)
		+ candle(150, 1066, 190, 40))
	return s + dusk(1100, 290)


def bare_shelf(stage):
	"""All others are full. In this one there is room, and the cat has found it."""
	wood, light = "#6a4270", "#d9a0c0"
	s = (ground((0, "#2a1650"), (.5, "#3b1f66"), (1, "#190b33"))
		+ shelves(-290, 400, 130, 1170, wood, 3, step=208, dim=.3)
		+ shelves(970, 400, 130, 1170, wood, 20, step=208, dim=.3))
	back, fill = down(150, 1170, (0, "#1c0f3a", 1), (1, "#33205c", 1))
	s += back + f'<rect x="110" y="130" width="860" height="1040" fill="{fill}"/>' + glow(540, 620, 560, "#b98ae8", .5)
	for y in (442, 806, 1170):
		s += (f'<rect x="110" y="{y + 26}" width="860" height="44" fill="#0c0620" opacity=".35"/>'
			f'<rect x="104" y="{y}" width="872" height="28" fill="{wood}"/>'
			f'<rect x="104" y="{y}" width="872" height="6" fill="{light}"/>')
	s += (f'<rect x="84" y="100" width="30" height="1098" fill="{wood}"/>'
		f'<rect x="966" y="100" width="30" height="1098" fill="{wood}"/>'
		f'<rect x="108" y="100" width="5" height="1098" fill="{light}" opacity=".7"/>'
		f'<rect x="966" y="100" width="5" height="1098" fill="{light}" opacity=".7"/>')
	# The moon looks in from the left.
	s += path("M-280 -60H330L1010 1170H420z", "#d8c4ff", opacity=.13, filter="url(#soft20)")
	s += (placed(sleeping_cat(), 500, 806, 1.36)
		+ path(brush("690,790 760,800 790,850 776,920 800,960", 30, 28, 24, 20, 8), "#2a1748")
		+ path(brush("700,784 764,794 796,850 784,916", 2, 5, 4, 2), "#c9a0f0", opacity=.7))
	s += candle(830, 442, 120, 36) + placed(cup(), 690, 438, .8)
	return s + dusk(1130, 300)


# What the knife has taken out, for each mood: the eye at the left and whether the other one is its mirror, where the
# pupils are, the mouth, and the teeth that were spared: (x, width, from above).
ROUND = "-186,10! -168,-44 -112,-64 -58,-46 -38,4! -62,42 -112,54 -164,40"
MOODS = dict(
	neutral=(ROUND, True, (10, 6), "-150,132! -70,166 70,166 150,132! 112,196 50,214 0,216 -50,214 -112,196",
		((-34, 40, True), (30, 36, True))),
	happy=("-188,26! -166,-46 -62,-46 -40,26! -66,-8 -162,-8", True, None,
		"-196,108! -100,138 100,138 196,108! 176,210 92,268 0,274 -92,268 -176,210",
		((-66, 48, True), (14, 52, True), (78, 44, False))),
	sad=("-190,30! -150,-6 -92,-34 -42,-50! -36,10 -76,46 -134,50", True, (0, 14),
		"-124,226! -76,164 0,146 76,164 124,226! 64,194 0,186 -64,194", ()),
	winking=(ROUND, False, (22, 2), "-160,128! -60,160 90,148 188,84! 176,186 96,240 10,238 -90,214",
		((-24, 44, True), (52, 46, True))))


def lobe(x, rx, ry, light, middle, dark):
	n = name()
	return (f'<radialGradient id="{n}" cx="{.5 - x / 1400:.2f}" cy=".36" r=".62">'
		f'<stop offset="0" stop-color="{light}"/><stop offset=".5" stop-color="{middle}"/>'
		f'<stop offset=".86" stop-color="{dark}"/><stop offset="1" stop-color="{mix(dark, "#4a1436", .45)}"/>'
		f'</radialGradient>'
		f'<ellipse cx="{x}" cy="60" rx="{rx}" ry="{ry}" fill="url(#{n})"/>')


def fruit():
	"""Since Tuesday it has been the reading lamp."""
	s = ""
	for x, rx, ry, k in ((-236, 122, 186, .3), (236, 122, 186, .3), (-140, 150, 216, .12), (140, 150, 216, .12),
			(0, 132, 228, 0)):
		s += lobe(x, rx, ry, mix("#ffb650", "#8a2c3c", k), mix("#f08330", "#8a2c3c", k), mix("#c94f24", "#6c1c3c", k))
	for d in (-1, 1):
		s += path(brush(f"{d * 330},-40 {d * 356},50 {d * 320},150", 1, 8, 1), "#d9a4f0" if d < 0 else "#ffe0a0",
			opacity=.75)
		s += path(brush(f"{d * 176},-130 {d * 228},-70 {d * 246},10", 2, 20, 2), "#ffd48a", opacity=.4,
			filter="url(#soft5)")
	s += path(brush("-40,-152 -60,-90 -64,-40", 2, 22, 2), "#ffe6ac", opacity=.5, filter="url(#soft5)")
	s += '<ellipse cx="6" cy="-148" rx="92" ry="26" fill="#7a2a24" opacity=".6" filter="url(#soft5)"/>'
	stem = "-44,-146! -30,-206 -62,-246 -108,-258! -94,-304! -24,-296 24,-250 40,-150! 0,-134"
	s += path(shape(stem), "#4a6c4c") + crescent(stem, 14, -4, "#1f3a34") + crescent(stem, -6, 6, "#b5cf88")
	s += "".join(path(brush(t, 1, 5, 2), "#1f3a34", opacity=.6)
		for t in ("-86,-286 -30,-270 6,-160", "-98,-266 -46,-246 -14,-156"))
	tendril = (path(brush("38,-176 96,-236 150,-212 144,-172 116,-178", 9, 8, 6, 1), "#4a6c4c")
		+ path(brush("38,-180 96,-240 148,-216", 2, 3, 1), "#b5cf88"))
	return group(s, id="fruit") + group(tendril, id="tendril")


def face(mood):
	eye, both, pupils, mouth, teeth = MOODS[mood]
	mirrored, s, gaze = [(-x, y, c) for x, y, c in points(eye)][::-1], "", ""
	for outline in (eye, mirrored, mouth) if both else (eye, mouth):
		moved = [(x + 8, y + 10, c) for x, y, c in points(outline)]
		inner = path(shape(moved), "#fff1a8") + glow(0, 110, 260, "#ffb83c", .8, mode="normal")
		if outline is mouth:
			for x, w, above in teeth:
				tooth = (f"{x - w / 2},{90 if above else 300}! {x + w / 2},{90 if above else 300}! "
					f"{x + w * .42:.0f},{184 if above else 226}! {x - w * .42:.0f},{184 if above else 226}!")
				inner += (path(shape(tooth), "#8a2c1c", transform="translate(7 8)")
					+ path(shape(tooth), "#f08a34")
					+ crescent(tooth, 0, 8 if above else -8, "#ffc06a"))
		elif pupils:
			x = (-112 if outline is eye else 112) + pupils[0]
			gaze += inside(outline,
				f'<circle cx="{x + 5}" cy="{pupils[1] + 5}" r="25" fill="#8a2c1c"/>'
					f'<circle cx="{x}" cy="{pupils[1]}" r="25" fill="#c9501f"/>'
					f'<circle cx="{x - 8}" cy="{pupils[1] - 9}" r="7" fill="#fff6cf"/>')
		s += path(shape(outline), "#7c2018") + inside(outline, inner) + crescent(outline, 0, -4, "#ffc46a", opacity=.8)
	if not both:
		s += (path(brush("44,2 90,30 140,24 190,-14", 3, 20, 18, 3), "#7c2018")
			+ path(brush("50,8 92,36 142,30 186,-4", 1, 9, 8, 1), "#fff1a8"))
	return group(s, id=mood) + (group(gaze, id=f"{mood}_gaze") if gaze else "")


def spectacles():
	"""It is long-sighted, and it makes notes."""
	s = ""
	for x in (-112, 112):
		s += (f'<circle cx="{x}" cy="0" r="98" fill="#fff6dc" opacity=".1"/>'
				f'<circle cx="{x}" cy="6" r="98" fill="none" stroke="#6c1c24" stroke-width="13" opacity=".35"/>'
				f'<circle cx="{x}" cy="0" r="98" fill="none" stroke="#8a5a22" stroke-width="12"/>'
				f'<circle cx="{x + 1}" cy="-2" r="98" fill="none" stroke="#ffe09a" stroke-width="5"/>'
			+ path(brush(f"{x - 70},-36 {x - 44},-66 {x - 6},-78", 2, 11, 2), "#ffffff", opacity=.7))
	for d, w, c in (("M-17 -14Q0 -36 17 -14M-208 -14L-316 -50M208 -14L316 -50", 11, "#8a5a22"),
			("M-17 -16Q0 -38 17 -16M-208 -16L-316 -52M208 -16L316 -52", 4, "#ffe09a")):
		s += stroke(d, c, w)
	pencil = placed(
		path("M-9 -92H9V70L0 96L-9 70z", "#e8638c") + path("M-9 -92H-3V70H-9z", "#ff9db8")
			+ path("M-9 70H9L0 96z", "#f3dcb8") + path("M-4 85H4L0 96z", "#2a1650")
			+ path("M-9 -92H9V-110q-9 -8 -18 0z", "#f0c878"),
		292, -62, 1.15, 64)
	return group(pencil, id="pencil") + group(s, id="spectacles")


def lamp(*moods):
	return placed(fruit() + "".join(map(face, moods)) + spectacles(), 450, 400, 1.04)


SCENES = dict(halloween=halloween, afternoon=afternoon, day_off=day_off, hour=hour, bare_shelf=bare_shelf)
THINGS = dict(pumpkin_neutral=(lambda stage: lamp("neutral"), 900, 760))
