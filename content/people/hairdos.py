"""Hair that only one person wears, or two sisters. Made as in hair.py."""
from hair import *


def drawn_back(p):
	"""Hair that is combed tight to the skull, as a ground for what stands on it."""
	return path(shape("-60,-260 -200,-200 -214,-60 -200,40 -170,90! -120,60 0,-60"), p["colours"]["hair_dark"])


def tight(p, top=-274):
	c = p["colours"]
	cap = (f"-158,70! -152,-36 -120,-116 -44,-170 48,-184 126,-174 176,-108 182,-64! 192,-110 182,-176 116,{top + 28} "
		f"14,{top} -90,{top + 16} -170,-196 -204,-100 -198,10 -182,76!")
	near, far = "-166,60 -196,-40 -196,-130 -176,-210", "184,10 190,-150 80,-250 -110,-262"
	s = (path(strands(near, far, 26, .4, 5, 8, 6, .5, ragged=.06, seed=3), c["hair_mid"], opacity=.7)
		+ path(strands(near, far, 30, .4, 3, 4, 3, .5, ragged=.06, seed=8), c["hair_dark"], opacity=.7))
	s += path(strands(near, far, 22, .2, 6, .2, start=.3, end=.56, ragged=.08, seed=5, first=.2, last=.9),
		c["hair_light"], opacity=.6)
	shadow = (group(shaded(c, cap, 5, 13), clip_path="url(#face)", opacity=.45)
		+ group(path(shape(cap), c["hair_dark"], filter="url(#soft4)"), opacity=.5))
	return shadow, path(shape(cap), c["hair"]) + inside(cap, s)


def rolled(p, tufts, seed=2):
	return "".join(tuft(p, spine, *widths, seed=seed + i, n=5, light=6, glow=(.2, .7))[0]
		for i, (spine, widths) in enumerate(tufts))


def tower_front(p):
	"""Like whipped cream, three storeys high, with a comb."""
	shadow, cap = tight(p)
	rolls = rolled(p,
		(("-196,-60 -216,-190 -150,-270 -30,-300", (20, 70, 84, 60, 1)),
			("196,-60 214,-180 160,-262 40,-300", (16, 50, 70, 60, 1)),
			("-150,-170 -160,-300 -20,-350 120,-320 176,-240", (30, 110, 130, 110, 1)),
			("150,-230 130,-330 0,-372 -110,-340 -170,-270", (20, 70, 90, 80, 1)),
			("-110,-330 -60,-430 60,-440 130,-370", (30, 100, 104, 1)),
			("100,-380 70,-460 -20,-470 -76,-410", (16, 56, 60, 1))))
	gold = ("#8a5a22", "#f0c878", "#fff0c4")
	comb = (path(brush("-176,-262 -120,-330 -40,-366", 22, 26, 20), gold[0], transform="translate(-2 5)")
		+ path(brush("-176,-262 -120,-330 -40,-366", 20, 24, 18), gold[1])
		+ path(brush("-172,-268 -120,-334 -44,-370", 2, 6, 2), gold[2]))
	stones = "".join(f'<circle cx="{z.real:.0f}" cy="{z.imag:.0f}" r="8" fill="#7b3fa6"/>'
			f'<circle cx="{z.real + 2:.0f}" cy="{z.imag - 3:.0f}" r="2.6" fill="#e9ccff"/>'
		for z in sample("-166,-272 -118,-330 -50,-362", 4))
	drop = ('<path d="M-164 72v30" stroke="#d6a556" stroke-width="3"/>'
		'<path d="M-164 98l10 17-10 20-10-20z" fill="#b473de"/><path d="M-164 98l10 17-10 20z" fill="#7b3fa6"/>')
	ground = path(shape("-170,-200! -150,-330 0,-400 140,-330 180,-200 0,-250"), p["colours"]["hair_dark"])
	return shadow + drop, "", ground + cap + rolls + comb + stones


def wave_front(p):
	"""Long, and on top it is about to break."""
	shadow, falls, locks = long_front(p)
	c = p["colours"]
	hollow = path(shape("-60,-250! -40,-350 60,-392 180,-372 250,-300 236,-226 196,-200 120,-222 40,-250"),
		mix(c["hair_dark"], "#1f5a78", .55))
	crest = rolled(p,
		(("-60,-210 -60,-300 40,-350 140,-330 190,-280 190,-236", (40, 60, 56, 46, 34, 1)),
			("-226,-20 -270,-200 -210,-350 -60,-424 110,-424 240,-366 296,-270 270,-190 220,-180",
				(30, 100, 120, 110, 96, 80, 64, 44, 1)),
			("-190,-90 -210,-220 -130,-330 10,-384 140,-372 230,-310 254,-240", (40, 90, 100, 84, 64, 46, 1))),
		5)
	water = path(
		strands("-226,-20 -290,-210 -210,-372 -60,-444 110,-444 250,-380 306,-270",
			"-150,-90 -160,-210 -90,-300 20,-344 130,-336 220,-290 250,-240", 15, .4, 7, 9, 7, .4, start=.1, end=.96,
			ragged=.1, seed=8),
		"#5fb3bd", opacity=.55)
	water += path(
		strands("-190,60 -230,180 -240,300 -200,420 -230,540", "-140,60 -150,180 -150,300 -110,400 -130,560", 5, .4, 6,
			7, .4, start=.1, ragged=.1, seed=5),
		"#5fb3bd", opacity=.4)
	r = random.Random(2)
	foam = "".join(f'<circle cx="{z.real + r.uniform(-20, 20):.0f}" cy="{z.imag + r.uniform(-14, 14):.0f}" '
			f'r="{r.uniform(4, 13):.1f}" fill="#ffffff" opacity="{r.uniform(.7, 1):.2f}"/>'
		for z in sample("60,-466 180,-440 280,-360 326,-260 290,-176 226,-168", 30))
	return shadow, falls, hollow + locks + crest + water + foam


def gable_back(p):
	return path(shape("20,-330! -180,-120 -262,60 -250,130! -120,150 120,130 236,110! 240,40 190,-120"),
		p["colours"]["hair_dark"])


def gable_front(p):
	"""Parted like a roof, with a chimney. It smokes a little when she thinks."""
	c = p["colours"]
	far, far_text = lock(p, "24,-372 120,-262 216,-120 296,40 300,92", "24,-190 96,-166 150,-110 178,-20 190,70 300,92",
		seed=4, dark=8, light=9, glow=((.16, .3), (.6, .74)))
	near, near_text = lock(p, "24,-372 -100,-262 -220,-116 -320,56 -322,112",
		"24,-190 -50,-150 -116,-84 -150,0 -170,90 -322,112", seed=2, dark=12, light=13, glow=((.16, .3), (.6, .74)))
	shadow = group(shaded(c, near_text, 12, 12) + shaded(c, far_text, -8, 12), clip_path="url(#face)", opacity=.5)
	chimney = "-176,-190! -180,-372! -84,-372! -82,-300!"
	rows = "".join(path(brush(f"-184,{y} -130,{y + 5} -78,{y}", 2, 5, 2), c["hair_dark"], opacity=.75)
		for y in range(-346, -200, 26))
	stack = (path(shape(chimney), "url(#hair)")
		+ inside(chimney,
			path(strands("-176,-190 -180,-372", "-82,-300 -84,-372", 8, 1, 5, 5, 1, seed=3), c["hair_dark"], opacity=.4)
				+ rows)
		+ path(brush("-194,-374 -132,-368 -70,-374", 30, 32, 30), c["hair_mid"])
		+ path(brush("-190,-382 -132,-376 -74,-382", 2, 6, 2), c["hair_light"]))
	smoke = tuft(p, "-130,-380 -164,-420 -120,-450 -150,-500 -116,-520", 6, 17, 15, 12, 1, seed=8)[0]
	return shadow, "", smoke + stack + far + near + parting(p)


def knot_front(p):
	"""Everything is tied up, and nothing has got away."""
	shadow, cap = tight(p, -266)
	c = p["colours"]
	ball = "-70,-270 -110,-330 -84,-400 -10,-424 64,-400 88,-334 54,-270"
	s = (path(strands("-90,-290 -100,-380 0,-416 80,-350", "40,-280 30,-340 0,-340 -30,-300", 8, .5, 9, 8, .5, seed=3),
			c["hair_dark"], opacity=.6)
		+ path(
			strands("-90,-290 -100,-380 0,-416 80,-350", "40,-280 30,-340 0,-340 -30,-300", 6, .3, 7, .3, start=.4,
				end=.7, seed=5),
			c["hair_light"], opacity=.85))
	pin = (stroke("M-150 -296L132 -392", "#2c0f33", 8)
		+ stroke("M-150 -298L132 -394", "#8f78cc", 3)
		+ '<circle cx="134" cy="-394" r="13" fill="#7c2038"/><circle cx="137" cy="-398" r="4" fill="#ffb3b0"/>')
	return (shadow, "",
		pin
			+ path(shape(ball), "url(#hair)")
			+ inside(ball, s)
			+ path(brush("-74,-268 -10,-284 58,-268", 14, 18, 14), c["hair_dark"])
			+ cap)


def hive_back(p):
	return path(
		shape("-160,-60 -190,-200 -60,-290 40,-291 100,-282 200,-180 214,-60 212,60 196,130 150,170 40,180 -80,190 "
			"-180,170 -206,100"),
		p["colours"]["hair_dark"])


def hive_front(p):
	"""Combed up over something that nobody has ever seen, lacquered, and turned out at the ends."""
	c = p["colours"]
	far, far_text = lock(p, "40,-404 160,-390 232,-280 238,-130 222,0 226,90 256,140 320,150",
		"110,-176 150,-150 172,-100 178,-30 182,40 190,110 230,160 320,150", seed=4, dark=5, light=7,
		glow=((.2, .4), (.66, .8)))
	near, near_text = lock(p, "40,-404 -110,-410 -226,-300 -248,-140 -226,10 -234,110 -270,164 -340,170",
		"110,-176 40,-140 -40,-110 -110,-60 -146,20 -154,110 -200,200 -340,170", seed=2, dark=8, light=11,
		glow=((.16, .34), (.62, .78)))
	shadow = group(shaded(c, near_text, 12, 14) + shaded(c, far_text, -8, 12), clip_path="url(#face)", opacity=.5)
	band = (path(brush("-236,-170 -150,-256 20,-296 150,-270 232,-176", 3, 24, 28, 24, 3), "#4a0f28")
		+ path(brush("-226,-184 -150,-262 20,-302 150,-276 224,-188", 1, 6, 1), "#e07f90"))
	return shadow, "", far + near + band


def hedge_front(p):
	"""Natural curls, cut flat on top like a hedge."""
	c = p["colours"]
	ring = ("-142,22! -146,-40 -120,-116 -44,-170 48,-184 126,-174 180,-108 188,-40 184,20! 208,-20 216,-96 222,-220 "
		"236,-340 214,-396! 20,-412 -180,-400! -214,-340 -212,-220 -214,-110 -200,-30 -176,-22!")
	hairline = ("-146,40! -126,24 -134,-36 -106,-106 -40,-154 50,-168 122,-152 164,-96 172,-10 184,44! 206,-60 "
		"150,-220 20,-250 -120,-210 -200,-60!")
	rim = sample(
		"-194,-26 -204,-120 -204,-220 -206,-330 -176,-388 -60,-400 60,-402 208,-386 226,-330 214,-220 206,-96 202,-10",
		34)
	edge = sample("-140,30 -144,-36 -114,-112 -42,-166 48,-180 124,-170 178,-106 188,-30 184,10", 21)
	places = sorted(scatter(ring, 36, 8), key=lambda z: -z.imag)
	shadow = (group(shaded(c, hairline, 6, 16), clip_path="url(#face)", opacity=.5)
		+ group(path(shape(hairline), c["hair_dark"], filter="url(#soft4)"), opacity=.7))
	return (shadow, "",
		path(shape(ring), c["hair_dark"]) + ringlets(p, rim, 26, 6, 1.7, .1) + ringlets(p, places, 34, 2, 1.7, .2)
			+ ringlets(p, edge, 19, 4, 1.4, 0))


def eruption_front(p):
	"""It has been standing up since he saw the figures."""
	c = p["colours"]
	side = ("-60,-190! -92,-142 -112,-96 -122,-40 -134,-6 -140,48! -156,44! -156,-22 -178,-36 -198,-20 -208,24! "
		"-222,-50 -218,-150 -170,-230")
	cap = ("-128,-60! -108,-120 -64,-156 20,-172 104,-164 146,-130 166,-80 174,-24! 190,-80 196,-170 150,-250 60,-286 "
		"-60,-282 -150,-246 -206,-150!")
	flames = [("-170,-60 -220,-120 -250,-200 -330,-250", (40, 62, 44, 1)),
		("-160,-130 -214,-210 -220,-300 -290,-370", (50, 80, 56, 1)),
		("176,-40 220,-110 236,-180 300,-220", (26, 48, 34, 1)),
		("160,-130 210,-210 210,-290 280,-350", (40, 70, 50, 1)),
		("-110,-180 -150,-290 -120,-370 -170,-470", (56, 90, 60, 1)),
		("110,-170 150,-280 120,-370 180,-450", (50, 84, 58, 1)),
		("-40,-180 -70,-300 -10,-390 -50,-500", (60, 96, 64, 1)), ("50,-180 40,-290 80,-370 50,-470", (50, 80, 56, 1)),
		("20,-176 -20,-240 30,-300 0,-370", (40, 66, 44, 1)),
		("-90,-140 -120,-210 -70,-270 -110,-330", (40, 64, 44, 1)),
		("120,-150 130,-210 90,-260 120,-320", (34, 58, 40, 1))]
	drawn = [tuft(p, t, *w, seed=i + 3, n=3, light=5, glow=(.4, .85)) for i, (t, w) in enumerate(flames)]
	shadow = group(shaded(c, cap, 3, 12) + shaded(c, side, 8, 3), clip_path="url(#face)", opacity=.5)
	return shadow, "", path(shape(side), c["hair"]) + path(shape(cap), c["hair_dark"]) + "".join(d for d, _ in drawn)


def puffs_back(p):
	"""Two balls, one behind each ear."""
	out = path(shape("-60,-260 -200,-200 -214,-60 -200,40 -170,90! 180,60! 200,-60"), p["colours"]["hair_dark"])
	for centre, size in ((-282 + 6j, 92), (268 - 4j, 70)):
		ring = [centre + size * complex(math.cos(a), math.sin(a)) for a in (i * math.tau / 14 for i in range(14))]
		inner = [centre + size * .5 * complex(math.cos(a), math.sin(a)) for a in (i * math.tau / 7 for i in range(7))]
		out += (f'<circle cx="{centre.real}" cy="{centre.imag}" r="{size}" fill="{p["colours"]["hair_dark"]}"/>'
			+ ringlets(p, ring, 36, 6, 1.9, .1)
			+ ringlets(p, [*inner, centre], 40, 3))
	return out


def puffs_front(p):
	shadow, cap = tight(p)
	bands = "".join(path(brush(t, 15, 17, 15), "#c23768") + path(brush(t, 2, 5, 2), "#ff9db8")
		for t in ("-206,-60 -196,0 -204,60", "200,-56 198,-10 200,44"))
	return shadow, "", cap + bands


def forward_front(p):
	"""The wind was behind him, and so was the mirror."""
	c = p["colours"]
	side = ("-60,-190! -92,-142 -112,-96 -122,-40 -134,-6 -136,90! -160,110! -160,-22 -178,-36 -198,-20 -208,24! "
		"-222,-50 -218,-150 -170,-230")
	cap = ("-128,-60! -108,-120 -64,-156 20,-172 104,-164 146,-130 166,-80 174,-24! 190,-80 196,-170 150,-250 60,-296 "
		"-60,-292 -150,-246 -206,-150!")
	tufts = [("-200,-40 -240,-150 -180,-260 -70,-310", (36, 80, 76, 1)),
		("-180,-110 -190,-240 -60,-330 80,-340 170,-390", (40, 96, 100, 76, 1)),
		("-110,-150 -110,-260 30,-330 160,-310 262,-340", (40, 90, 96, 74, 1)),
		("-50,-170 -40,-250 80,-290 200,-256 310,-270", (36, 80, 84, 64, 1)),
		("10,-180 40,-236 130,-246 216,-196 300,-190", (30, 66, 70, 54, 1)),
		("70,-176 110,-206 170,-180 200,-120 252,-100", (22, 44, 46, 34, 1)),
		("-90,-150 -70,-200 0,-190 40,-140 30,-104", (24, 46, 46, 30, 1)),
		("0,-176 50,-196 100,-160 104,-116 84,-92", (20, 40, 40, 28, 1))]
	drawn = [tuft(p, t, *w, seed=i + 3, n=3, light=4, glow=(.3, .7)) for i, (t, w) in enumerate(tufts)]
	shadow = group(shaded(c, cap, 3, 12) + "".join(shaded(c, t, 5, 12) for _, t in drawn[-2:]) + shaded(c, side, 8, 3),
		clip_path="url(#face)", opacity=.5)
	return shadow, "", path(shape(side), c["hair"]) + path(shape(cap), c["hair"]) + "".join(d for d, _ in drawn)


def queue_back(p):
	"""Tied at the nape with more ribbon than hair."""
	out = path(
		shape("-60,-260 -200,-200 -216,-60 -214,60 -210,130 -150,170! -90,120 0,60 120,20! 200,-60 180,-200 80,-280"),
		p["colours"]["hair_dark"])
	out += rolled(p,
		(("-170,90 -230,170 -262,270 -240,380 -290,480", (50, 84, 92, 66, 1)),
			("-170,110 -216,210 -226,310 -196,410", (30, 54, 50, 1))),
		4)
	for loop in ("-190,120! -240,50 -310,40 -340,90 -316,140 -250,150",
			"-190,120! -230,180 -292,222 -330,204 -330,156 -266,136",
			"-196,116! -160,160 -160,230 -186,286! -220,270 -214,200"):
		out += (path(shape(loop), "#35225f") + crescent(loop, 6, -6, "#120928", opacity=.6)
			+ stroke(shape(loop), "#8f78cc", 3, opacity=.6))
	return out + '<circle cx="-196" cy="126" r="22" fill="#56408f"/>'


def flat_front(p):
	"""Combed with water, and a parting drawn with a ruler."""
	c = p["colours"]
	side = ("-60,-190! -92,-142 -112,-96 -122,-40 -134,-6 -140,48! -156,44! -156,-22 -178,-36 -190,-20 -196,24! "
		"-206,-50 -200,-150 -160,-216")
	near, near_text = lock(p, "-60,-258 -140,-226 -190,-150 -196,-60", "-60,-182 -92,-150 -118,-100 -136,-40 -196,-60",
		seed=3, dark=5, light=5, glow=((.3, .6),))
	far, far_text = lock(p, "-60,-258 20,-276 120,-250 186,-170 194,-70 176,-20",
		"-60,-182 10,-150 90,-146 140,-124 166,-80 176,-20", seed=6, dark=8, light=9, glow=((.2, .44),))
	shadow = group(shaded(c, far_text, 0, 12) + shaded(c, side, 8, 3), clip_path="url(#face)", opacity=.5)
	stray = tuft(p, "-70,-250 -90,-300 -60,-330 -20,-336", 12, 18, 12, 1, seed=3)[0]
	return (shadow, "",
		path(shape(side), c["hair"])
			+ stray
			+ far
			+ near
			+ path(brush("-66,-260 -64,-220 -58,-180", 2, 5, 2), c["skin_low"]))


def tail_back(p):
	"""A pony tail that was tied while running."""
	out = path(shape("-60,-260 -200,-200 -214,-60 -200,40 -170,90! -120,60 0,-60"), p["colours"]["hair_dark"])
	out += rolled(p,
		(("-130,-250 -270,-300 -350,-180 -340,-20 -390,120", (40, 90, 110, 84, 1)),
			("-140,-230 -250,-230 -300,-110 -280,40 -320,170", (30, 70, 90, 70, 1)),
			("-150,-210 -230,-180 -256,-80 -236,30 -262,110", (20, 50, 60, 40, 1))),
		3)
	return (out
		+ path(brush("-150,-276 -176,-240 -176,-196", 26, 30, 26), "#c23768")
		+ path(brush("-144,-274 -168,-240 -168,-200", 3, 6, 3), "#ff9db8"))


def tail_front(p):
	"""With a fringe that she cut herself."""
	shadow, cap = tight(p)
	c = p["colours"]
	fringe = [tuft(p, t, *w, seed=i + 3, n=3, light=4, glow=(.3, .6))
		for i, (t, w) in enumerate((("60,-240 130,-200 160,-130 158,-66", (30, 50, 44, 1)),
			("50,-246 96,-190 118,-120 112,-62", (30, 54, 46, 1)), ("40,-250 56,-190 66,-120 58,-64", (30, 54, 46, 1)),
			("30,-250 10,-190 8,-120 -6,-66", (30, 54, 46, 1)), ("20,-250 -40,-200 -60,-130 -74,-66", (30, 54, 46, 1)),
			("10,-250 -80,-210 -120,-130 -130,-50", (30, 54, 46, 1))))]
	wisp = tuft(p, "-150,-40 -176,40 -160,120 -180,190", 8, 18, 14, 1, seed=6)[0]
	shadow += group("".join(shaded(c, t, 5, 14) for _, t in fringe), clip_path="url(#face)", opacity=.45)
	return shadow, "", cap + wisp + "".join(d for d, _ in fringe)


def plait(p, spine, width, count, seed=2):
	"""Strands that cross along a line, each over the one before."""
	z = sample(spine, count + 1)
	out = path(brush(spine, width * .5, width * .8, width * .7, width * .4), p["colours"]["hair_dark"])
	for i in range(count):
		along, size = z[i + 1] - z[i], width * (1 - .35 * i / count)
		across = along / abs(along) * size * (1j if i % 2 else -1j)
		strand = (z[i] - along * .6 + across * .1, z[i] + along * .1 + across * .36, z[i] + along * 1.1 + across * .24,
			z[i] + along * 1.9 - across * .22)
		out += tuft(p, " ".join(f"{q.real:.1f},{q.imag:.1f}" for q in strand), size * .3, size * .62, size * .56, 2,
			seed=seed + i, n=3, light=4, glow=(.25, .7))[0]
	return out


def braid_back(p):
	return path(shape("-60,-260 -200,-200 -214,-60 -210,60 -180,150! -90,120 60,60 150,0 190,-60 180,-190 80,-280"),
		p["colours"]["hair_dark"])


def braid_front(p):
	"""One long plait over the shoulder, tied with what was at hand."""
	shadow, falls, locks = up_front(p)
	way = "-176,70 -226,160 -232,270 -196,380 -184,480 -210,580"
	end = rolled(p, (("-208,580 -224,630 -206,690", (34, 44, 1)), ("-212,580 -240,630 -244,676", (24, 30, 1))), 9)
	tie = (path(brush("-236,566 -208,580 -180,578", 20, 24, 20), "#c23768")
		+ path(brush("-232,560 -208,573 -184,571", 2, 5, 2), "#ff9db8"))
	return shadow, falls + path(brush(way, 60, 84, 50), "#4a1440"), plait(p, way, 100, 12) + end + tie + locks


def crown_front(p):
	"""A plait that goes round the head, as on a coin."""
	shadow, falls, locks = up_front(p)
	return shadow, falls, locks + plait(p, "-206,40 -214,-90 -150,-214 -20,-276 110,-262 190,-176 208,-60", 92, 14, 5)


def crest_front(p):
	"""Swept back, but one wave of it has ideas of its own."""
	shadow, falls, locks = swept_front(p)
	return (shadow, falls,
		locks
			+ rolled(p,
				(("-90,-200 -60,-290 40,-340 150,-330 214,-276", (30, 80, 84, 60, 1)),
					("20,-190 40,-270 120,-310 196,-272 212,-220", (24, 60, 66, 48, 1))),
				7))


def bald_front(p):
	"""What is left of it is in his face. The light has found a new home."""
	c = p["colours"]
	shaved = path(shape("-150,60 -168,-60 -140,-160 -90,-210 -110,-120 -124,-40 -136,20"), c["hair_dark"], opacity=.3,
		filter="url(#soft10)")
	shine = (path(brush("-20,-214 50,-224 104,-196", 6, 24, 6), c["light"], opacity=.8, filter="url(#soft6)")
		+ path(brush("30,-206 64,-204 88,-190", 2, 9, 2), "#ffffff", opacity=.5, filter="url(#soft2)"))
	top = "M-600 -600H600V-20H-600Z"
	edge = (f'<clipPath id="dome"><path d="{top}"/></clipPath>'
		+ group(crescent(p["head"], 6, 3, c["rim"], opacity=.85) + crescent(p["head"], -5, 3, c["gold"], opacity=.85),
			clip_path="url(#dome)"))
	return group(shaved + shine, clip_path="url(#face)") + edge, "", ""


BALD = (lambda p: ""), bald_front
TOWER = (drawn_back, tower_front)
WAVE = (long_back, wave_front)
GABLE = (gable_back, gable_front)
KNOT = (drawn_back, knot_front)
HIVE = (hive_back, hive_front)
HEDGE = (short_back, hedge_front)
ERUPTION = (tousled_back, eruption_front)
PUFFS = (puffs_back, puffs_front)
FORWARD = (tousled_back, forward_front)
CREST, BRAID, CROWN = (short_back, crest_front), (braid_back, braid_front), (braid_back, crown_front)
QUEUE = (queue_back, swept_front)
RIBBON = (queue_back, up_front)
FLAT = (short_back, flat_front)
TAIL = (tail_back, tail_front)
