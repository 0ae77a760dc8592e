"""Hair, in head space: locks between two edges, and the haircuts made of them.

A haircut is a back (behind the body) and a front: shadow on the face, what casts shadow on the figure, the locks.
"""
import math
import random
from pen import *
from pen import _run, _width


def lock(p, one, other, seed=1, dark=4, light=6, glow=((.12, .3),), first=.1):
	"""A lock of hair between two edges: flat tone, broad ribbons, a few grooves, then light where it bends."""
	c = p["colours"]
	a, b = one.split(), other.split()
	outline = " ".join([a[0] + "!", *a[1:-1], a[-1] + "!"] + ([b[-1] + "!"] if b[-1] != a[-1] else []) + b[-2:0:-1]
		+ [b[0] + "!"])
	s = path(strands(one, other, max(2, dark * 2 // 3), 1, 16, 22, 16, .5, start=.04, ragged=.1, seed=seed + 40),
		c["hair_mid"], opacity=.55)
	s += path(strands(one, other, dark, .5, 5, 9, 7, .4, start=.02, ragged=.14, seed=seed), c["hair_dark"], opacity=.6)
	s += path(strands(one, other, dark, .3, 2.4, 3, 2, .3, start=.06, ragged=.2, seed=seed + 20), c["hair_dark"],
		opacity=.5)
	for i, (start, end) in enumerate(glow):
		s += path(
			strands(one, other, light, .2, 9, .2, start=start, end=end, ragged=.06, seed=seed + 3 + i, first=first,
				last=.92),
			c["hair_light"], opacity=.8 if i == 0 else .65)
		s += path(
			strands(one, other, light // 2, .2, 4, .2, start=start + .04, end=end - .04, ragged=.04, seed=seed + 9 + i,
				first=first + .1, last=.8),
			c["hair_glow"], opacity=.7)
	return path(shape(outline), "url(#hair)") + inside(outline, s), outline


def loose_hairs(p, edge, by, n=5, start=.02, end=.4, seed=3):
	"""Fine hairs that have left a lock's edge: without them hair looks like a cap."""
	dx, dy = by
	moved = " ".join(f"{x + dx * min(1, i)},{y + dy * min(1, i)}" for i, (x, y, _) in enumerate(points(edge)))
	return path(strands(edge, moved, n, .3, 2.6, .3, start=start, end=end, ragged=.12, seed=seed), p["colours"]["hair"],
		opacity=.85)


def parting(p):
	"""Fine roots that lie across the parting, so that it isn't a drawn line."""
	r, out = random.Random(2), ""
	for i, z in enumerate(sample("48,-282 57,-246 76,-178", 22)):
		side = -1 if i % 2 else 1
		reach = r.uniform(34, 80) * side
		out += brush(
			[z - reach * .1, z + complex(reach * .45, -5 + i * .3), z + complex(reach, r.uniform(0, 8) + i * .9)], .4,
			2.2, .2)
	return path(out, p["colours"]["hair_dark"], opacity=.6)


def long_back(p):
	c = p["colours"]
	mass = ("-200,-60 -190,-200 -60,-290 40,-291 100,-282 200,-180 216,-60 212,60 222,160 250,270 240,380 200,450 "
		"100,520! 0,560 -120,540 -200,420 -220,300 -216,100")
	return (path(shape(mass), c["hair_dark"])
		+ path(
			strands("150,0 190,100 200,240 210,380 190,480", "60,100 90,200 110,300 120,400 110,520", 5, .6, 8, 10, .4,
				seed=4),
			c["hair"], opacity=.6))


def long_front(p):
	c = p["colours"]
	far, far_text = lock(p,
		"44,-292 120,-288 196,-232 232,-130 230,-10 212,90 228,190 274,290 270,390 214,450 196,500 214,540",
		"76,-172 126,-156 160,-104 172,-34 172,50 168,130 182,220 210,300 196,370 150,430 140,490 214,540", seed=4,
		dark=4, light=5, glow=((.14, .28), (.52, .66)))
	near, near_text = lock(p,
		"44,-292 -64,-316 -184,-256 -242,-130 -246,0 -270,110 -322,220 -330,340 -284,440 -262,530 -290,620 -340,670",
		"76,-172 16,-136 -62,-98 -122,-38 -150,50 -146,150 -180,250 -200,340 -160,440 -140,540 -190,640 -340,670",
		seed=2, dark=6, light=9, glow=((.12, .25), (.46, .6), (.78, .9)))
	mid, mid_text = lock(p, "-190,60 -210,170 -200,280 -150,380 -160,480 -210,570 -200,650 -130,690",
		"-160,60 -146,170 -110,270 -50,370 -50,470 -100,570 -120,640 -130,690", seed=9, dark=4, light=5,
		glow=((.3, .45), (.7, .84)))
	wisp, wisp_text = lock(p, "-128,-20 -160,80 -146,190 -96,290 -70,390 -100,480 -90,540 -50,560",
		"-112,-40 -134,80 -114,190 -62,280 -30,380 -60,480 -70,530 -50,560", seed=7, dark=2, light=3, glow=((.4, .56),))
	shadow = group(shaded(c, near_text, 14, 14) + shaded(c, far_text, -8, 14), clip_path="url(#face)", opacity=.5)
	out = far + wisp + mid + near + parting(p)
	out += inside(near_text,
		path(brush("30,-284 50,-230 80,-166", 8, 18, 6), c["hair_dark"], opacity=.45, filter="url(#soft6)"))
	falls = "".join(path(shape(t), "#4a1440") for t in (near_text, mid_text, wisp_text, far_text))
	shadow += (loose_hairs(p, "76,-172 16,-136 -62,-98 -122,-38 -150,50 -146,150", (16, 14))
		+ loose_hairs(p, "76,-172 126,-156 160,-104 172,-34 172,50", (-8, 12), 3))
	return shadow, falls, out


def up_back(p):
	"""A chignon low behind the ear."""
	c = p["colours"]
	knot = "-150,20 -180,-10 -240,-4 -276,50 -270,120 -224,164 -166,160 -130,110"
	out = path(shape("-200,-60 -190,-200 -60,-290 40,-291 100,-282 190,-190 190,-60 100,60 -60,120 -150,150 -190,60"),
		c["hair_dark"])
	out += path(shape(knot), "url(#hair)")
	s = path(
		strands("-150,0 -230,-8 -280,60 -250,150 -170,170", "-150,60 -190,60 -200,80 -186,100 -160,100", 7, .5, 9, 8,
			.5, seed=3),
		c["hair_dark"], opacity=.6)
	s += path(
		strands("-150,0 -230,-8 -280,60 -250,150 -170,170", "-150,60 -190,60 -200,80 -186,100 -160,100", 6, .3, 7, .3,
			start=.2, end=.5, ragged=.05, seed=5),
		c["hair_light"], opacity=.85)
	return out + inside(knot, s)


def up_front(p):
	c = p["colours"]
	far, far_text = lock(p, "44,-292 118,-288 190,-232 214,-140 208,-40 190,40",
		"76,-172 124,-156 154,-106 164,-50 172,0 190,40", seed=4, dark=4, light=5, glow=((.3, .6),))
	near, near_text = lock(p, "44,-292 -64,-318 -186,-252 -226,-130 -222,-20 -200,70 -160,110",
		"76,-172 16,-134 -62,-96 -124,-60 -164,-38 -196,0 -190,60 -160,110", seed=2, dark=8, light=10,
		glow=((.2, .44),))
	curl, curl_text = lock(p, "-126,-66 -152,10 -146,80 -124,140 -136,200 -160,240 -140,270",
		"-112,-74 -134,10 -122,80 -98,140 -112,200 -140,236 -140,270", seed=7, dark=1, light=3,
		glow=((.3, .5), (.7, .84)))
	tress, tress_text = lock(p, "168,-96 190,-20 188,50 172,110 182,160 196,190",
		"150,-110 164,-20 168,50 158,110 168,160 196,190", seed=8, dark=1, light=2, glow=((.3, .55),))
	shadow = group(shaded(c, near_text, 12, 14) + shaded(c, far_text, -8, 12) + shaded(c, curl_text, 9, 6),
		clip_path="url(#face)", opacity=.5)
	out = far + tress + near + parting(p)
	out += inside(near_text,
		path(brush("30,-284 50,-230 80,-166", 8, 18, 6), c["hair_dark"], opacity=.45, filter="url(#soft6)"))
	shadow += (f'<path d="M-164 72v26" stroke="#d6a556" stroke-width="2.5"/>'
		f'<path d="M-164 94l8 14-8 16-8-16z" fill="#f0c878"/><path d="M-164 94l8 14-8 16z" fill="#b98336"/>')
	shadow += (loose_hairs(p, "76,-172 16,-134 -62,-96 -124,-60 -164,-38", (12, 16), 6, end=.8)
		+ loose_hairs(p, "-196,60 -170,110 -150,150 -166,200", (30, 10), 4, 0, .9))
	return shadow, path(shape(curl_text), "#4a1440"), out + curl


def tuft(p, spine, *widths, seed=1, n=4, glow=(.25, .55), light=3):
	"""One curved lock along its own middle line, ending in a point."""
	c = p["colours"]
	z = sample(spine, 12)
	left, right = [], []
	for i, q in enumerate(z):
		t = z[min(i + 1, 11)] - z[max(i - 1, 0)]
		m = t / abs(t) * 1j * _width(widths, i / 11) / 2
		left.append(q + m)
		right.append(q - m)
	outline = ([(q.real, q.imag, i in (0, 11)) for i, q in enumerate(left)]
		+ [(q.real, q.imag, i == 10) for i, q in enumerate(right[-2::-1])])
	a, b = _run(left), _run(right)
	s = path(strands(a, b, 2, 1, 14, 16, .5, start=.04, end=.98, ragged=.08, seed=seed + 5), c["hair_mid"], opacity=.7)
	s += path(strands(a, b, n, .5, 5, 6, .5, start=.02, end=.98, ragged=.1, seed=seed), c["hair_dark"], opacity=.6)
	s += path(strands(a, b, light, .2, 6, .2, start=glow[0], end=glow[1], ragged=.05, seed=seed + 9), c["hair_light"],
		opacity=.85)
	return path(shape(outline), "url(#hair)") + inside(outline, s), outline


def shaded(c, text, dx, dy):
	return path(shape(text), c["shade"], transform=f"translate({dx} {dy})")


def bob_back(p):
	c = p["colours"]
	mass = ("-160,-60 -190,-200 -60,-290 40,-291 100,-282 200,-180 214,-60 212,60 190,150 150,190 40,200 -80,210 "
		"-170,190 -200,100")
	return (path(shape(mass), c["hair_dark"])
		+ path(strands("150,0 190,60 180,130 150,190", "40,100 60,130 60,170 40,200", 6, .6, 8, 8, .4, seed=4),
			c["hair"], opacity=.7))


def bob_front(p):
	"""Chin-long, parted on her left and swept across the forehead."""
	c = p["colours"]
	far, far_text = lock(p, "92,-290 156,-284 214,-222 236,-120 230,0 222,90 178,160 150,176",
		"120,-186 152,-160 170,-110 176,-40 180,40 186,100 172,140 150,176", seed=4, dark=4, light=5,
		glow=((.14, .3), (.6, .78)))
	near, near_text = lock(p, "92,-290 20,-336 -120,-316 -222,-220 -252,-90 -250,40 -222,140 -160,206 -96,214",
		"120,-186 70,-132 -10,-108 -86,-76 -132,-14 -146,60 -140,130 -124,180 -96,214", seed=2, dark=7, light=10,
		glow=((.14, .3), (.55, .72)))
	wave, wave_text = lock(p, "104,-262 40,-286 -60,-266 -136,-190 -160,-90 -176,10 -170,90 -140,150",
		"120,-186 60,-130 -14,-110 -84,-74 -124,-20 -134,50 -140,100 -140,150", seed=12, dark=4, light=6,
		glow=((.3, .46), (.7, .84)))
	shadow = group(shaded(c, near_text, 12, 14) + shaded(c, far_text, -8, 12), clip_path="url(#face)", opacity=.5)
	shadow += loose_hairs(p, "120,-186 70,-132 -10,-108 -86,-76 -132,-14 -146,60", (14, 14), 5)
	falls = "".join(path(shape(t), "#4a1440") for t in (near_text, far_text))
	return shadow, falls, far + near + wave


def scatter(outline, step, seed):
	"""Points spread evenly, not regularly, inside a shape."""
	r = random.Random(seed)
	edge = sample(points(outline) + points(outline)[:1], 90)
	box = [f(v) for v in ([z.real for z in edge], [z.imag for z in edge]) for f in (min, max)]
	result, y, odd = [], box[2], 0
	while y < box[3]:
		x = box[0] + odd * step / 2
		while x < box[1]:
			q = complex(x + r.uniform(-.3, .3) * step, y + r.uniform(-.3, .3) * step)
			crossings = sum((a.imag > q.imag) != (b.imag > q.imag)
					and q.real < a.real + (q.imag - a.imag) * (b.real - a.real) / (b.imag - a.imag)
				for a, b in zip(edge, edge[1:]))
			if crossings % 2:
				result.append(q)
			x += step
		y += step * .82
		odd = 1 - odd
	return result


def ringlets(p, places, size, seed=1, turns=2.2, fall=.7):
	"""Natural curls: corkscrews seen from the side. A waving ribbon, dark beneath, with light on every crest."""
	c, r, out = p["colours"], random.Random(seed), ""
	for z in places:
		s = size * r.uniform(.8, 1.2)
		away = z - complex(10, -150)
		d = away / abs(away) + fall * 1j + complex(r.uniform(-.35, .35), r.uniform(-.25, .25))
		d /= abs(d)
		n = d * 1j * r.choice((-1, 1))
		lit = max(0, min(1, .42 + (z.real - z.imag - 60) / 620))
		tone = mix(c["hair"], c["hair_mid"], lit * r.uniform(.2, 1))
		count = round(turns * 8)
		wave = [z + d * s * (i / 8 - turns / 2) * 1.05 + n * s * .36 * (1 - .3 * i / count) * math.sin(math.tau * i / 8)
			for i in range(count + 1)]
		w = s * .56
		out += path(brush(wave, 1, w * 1.3, w * 1.42, w * 1.4, w * 1.3, w * .9, .5), c["hair_dark"])
		out += path(brush(wave, .5, w * .9, w, w, w * .9, w * .6, .3), tone)
		for i in range(2, count - 2, 4):
			if r.random() < .25 + .7 * lit:
				out += path(
					brush([q - n * w * .1 * (1 if i % 8 < 4 else -1) for q in wave[i - 1:i + 2]], w * .34, count=3),
					c["hair_light"], opacity=f"{.3 + .5 * lit:.2f}")
	return out


def curls_back(p):
	"""Only what is seen behind the neck: the front holds the whole outline, so the rim light has one edge to follow."""
	return path(shape("-190,-60 -150,-220 40,-270 180,-200 230,-40 220,110 160,170 60,180 -60,184 -170,170 -220,80"),
		p["colours"]["hair_dark"])


def curls_front(p):
	c = p["colours"]
	ring = ("-180,186! -172,110 -150,40 -150,-40 -118,-120 -40,-176 50,-188 126,-174 180,-104 204,-10 206,80 186,160! "
		"230,176 272,110 294,10 286,-104 236,-210 146,-280 30,-300 -100,-288 -206,-236 -280,-140 -304,0 -288,120 "
		"-236,190!")
	hairline = ("-176,110! -130,60 -140,-30 -112,-110 -40,-158 50,-172 124,-156 166,-96 176,-10 182,80! 210,-60 "
		"150,-220 20,-250 -120,-210 -200,-60!")
	places = sorted(scatter(ring, 45, 8), key=lambda z: -z.imag)
	rim = sample(
		"-210,180 -276,116 -296,0 -272,-130 -200,-226 -100,-276 30,-290 142,-270 226,-202 278,-100 286,10 264,104 "
			"216,160",
		30)
	edge = sample("-160,60 -152,-36 -120,-116 -44,-170 48,-184 126,-174 184,-108 210,-10 212,56", 17)
	shadow = group(shaded(c, hairline, 6, 20), clip_path="url(#face)", opacity=.5)
	shadow += group(path(shape(hairline), c["hair_dark"], filter="url(#soft4)"), opacity=.7)
	falls = path(shape(ring), "#1d0a20")
	hoop = ('<ellipse cx="-170" cy="120" rx="27" ry="39" fill="none" stroke="#8a5a22" stroke-width="9"/>'
		'<ellipse cx="-171" cy="119" rx="27" ry="39" fill="none" stroke="#f3c765" stroke-width="5"/>')
	return (shadow, falls,
		path(shape(ring), c["hair_dark"]) + ringlets(p, rim, 42, 6, 2.2, .25) + ringlets(p, places, 43, 2)
			+ ringlets(p, edge, 28, 4, 1.6, 0) + hoop)


def tousled_back(p):
	return path(shape("-150,-200 -206,-130 -214,-40 -206,40 -184,110 -140,146! -100,100 -60,-60"),
		p["colours"]["hair_dark"])


def tousled_front(p):
	"""Short at the sides, thick waves on top that will not lie down."""
	c = p["colours"]
	side = ("-60,-190! -92,-142 -112,-96 -122,-40 -134,-6 -140,48! -156,44! -156,-22 -178,-36 -198,-20 -208,24! "
		"-222,-50 -218,-150 -170,-230")
	cap = ("-128,-60! -108,-120 -64,-156 20,-172 104,-164 146,-130 166,-80 174,-24! 190,-80 192,-170 150,-250 60,-296 "
		"-60,-292 -150,-246 -206,-150!")
	# From the far temple over to the near one: each wave lies on the one before, their tips leave the forehead free.
	tufts = [
		("140,-190 184,-190 202,-140 196,-90 182,-50 184,-16", (24, 42, 42, 30, 18, 1)),
		("-60,-180 -130,-240 -190,-214 -212,-150 -206,-90 -186,-50", (30, 60, 64, 50, 32, 1)),
		("-20,-176 -90,-262 -170,-240 -190,-170 -172,-110 -150,-72", (30, 70, 76, 58, 34, 1)),
		("150,-150 170,-226 130,-284 50,-300 -10,-286 -50,-300", (20, 56, 74, 66, 42, 1)),
		("128,-164 140,-230 90,-280 10,-290 -60,-264 -100,-280", (24, 60, 78, 70, 44, 1)),
		("100,-176 104,-236 50,-270 -30,-270 -100,-226 -150,-236", (26, 62, 80, 72, 46, 1)),
		("66,-182 60,-236 0,-256 -70,-236 -120,-180 -172,-176", (26, 62, 78, 68, 42, 1)),
		("104,-186 60,-150 40,-196 -10,-212 -70,-180 -100,-126 -138,-104", (1, 30, 54, 66, 58, 36, 1)),
		("156,-160 150,-196 110,-206 84,-176 92,-140 124,-122", (16, 40, 46, 38, 24, 1)),
	]
	drawn = [tuft(p, t, *w, seed=i + 3, n=3, light=4, glow=(.26, .6)) for i, (t, w) in enumerate(tufts)]
	shadow = group(shaded(c, cap, 3, 12) + "".join(shaded(c, t, 6, 12) for _, t in drawn) + shaded(c, side, 8, 3),
		clip_path="url(#face)", opacity=.5)
	out = (path(shape(side), c["hair"])
		+ inside(side,
			path(
				strands("-90,-200 -150,-190 -196,-120 -208,0", "-90,-140 -116,-80 -130,-20 -142,46", 12, .3, 4, .3,
					ragged=.1, seed=4),
				c["hair_dark"], opacity=.6)))
	return shadow, "", out + path(shape(cap), c["hair"]) + "".join(d for d, _ in drawn)


def short_back(p):
	c = p["colours"]
	nape = "-150,-200 -206,-130 -214,-40 -206,40 -184,104 -140,140! -100,100 -60,-60"
	return path(shape(nape), c["hair_dark"])


def swept_front(p):
	c = p["colours"]
	# The short side grows out of the temple and round the ear.
	side = ("-60,-190! -92,-142 -112,-96 -122,-40 -134,-6 -140,48! -156,44! -156,-22 -178,-36 -198,-20 -208,24! "
		"-218,-50 -214,-150 -170,-230")
	cap = ("-92,-142! -70,-160 -20,-172 40,-178 104,-170 144,-142 160,-100 172,-34! 184,-70 192,-160 160,-262 60,-316 "
		"-60,-312 -160,-262 -212,-160")
	locks = [
		("156,-138 180,-196 160,-268 90,-314 0,-318 -60,-300", (16, 52, 66, 60, 40, 1)),
		("122,-172 140,-226 100,-284 20,-312 -70,-304 -130,-270", (18, 56, 70, 62, 44, 1)),
		("74,-184 80,-232 30,-280 -50,-296 -130,-268 -180,-214", (18, 58, 72, 64, 44, 1)),
		("20,-186 10,-230 -50,-264 -126,-256 -186,-204 -212,-140", (18, 56, 70, 62, 42, 1)),
		("-32,-180 -50,-214 -104,-232 -164,-204 -204,-146 -216,-80", (16, 48, 60, 54, 36, 1)),
		("-80,-160 -100,-182 -146,-184 -188,-150 -210,-90 -212,-40", (12, 34, 46, 42, 28, 1)),
	]
	drawn = [tuft(p, s, *w, seed=i + 2, n=4, light=5, glow=(.3, .62)) for i, (s, w) in enumerate(locks)]
	shadow = group(shaded(c, cap, 2, 14) + shaded(c, side, 8, 3), clip_path="url(#face)", opacity=.5)
	out = ""
	out += path(shape(side), c["hair"]) + path(shape(cap), "url(#hair)")
	out += inside(side,
		path(
			strands("-90,-200 -150,-190 -196,-120 -208,0", "-90,-140 -116,-80 -130,-20 -142,46", 12, .3, 4, .3,
				ragged=.1, seed=4),
			c["hair_mid"], opacity=.8))
	# The hairline isn't a sharp edge.
	shadow += path(shape(cap), c["hair"], opacity=.7, filter="url(#soft4)", transform="translate(0 4)")
	return shadow, "", out + "".join(d for d, _ in drawn)


def loose_back(p):
	c = p["colours"]
	out = path(
		shape("-60,-260 -200,-200 -224,-60 -214,60 -190,140 -130,170! -90,120 0,60 120,20 190,20! 200,-60 180,-200 "
			"80,-280"),
		c["hair_dark"])
	for i, (s, w) in enumerate((("-190,0 -216,70 -196,140 -230,206", (50, 66, 44, 1)),
			("-160,40 -176,110 -146,170 -166,226", (40, 54, 40, 1)))):
		lock_, line_ = tuft(p, s, *w, seed=i + 3, glow=(.4, .7))
		out += lock_
	return out


def loose_front(p):
	c = p["colours"]
	far, far_text = lock(p, "40,-300 120,-306 200,-244 224,-140 214,-40 192,20 214,64",
		"66,-186 104,-206 146,-160 164,-90 168,-20 172,20 214,64", seed=4, dark=4, light=6, glow=((.22, .42),))
	near, near_text = lock(p, "40,-300 -60,-326 -182,-268 -236,-150 -232,-40 -214,50 -236,110",
		"66,-186 16,-206 -56,-160 -114,-80 -142,0 -150,90 -236,110", seed=2, dark=7, light=9,
		glow=((.18, .36), (.66, .8)))
	fringe, fringe_text = lock(p, "50,-262 -6,-250 -76,-180 -124,-86 -126,0 -160,52",
		"66,-186 30,-192 -30,-148 -86,-66 -96,0 -160,52", seed=7, dark=3, light=4, glow=((.3, .5),))
	stray, stray_text = lock(p, "60,-230 110,-216 142,-160 146,-100 168,-60",
		"66,-186 96,-190 118,-150 124,-100 168,-60", seed=9, dark=2, light=3, glow=((.3, .55),))
	shadow = group(shaded(c, fringe_text, 12, 14) + shaded(c, stray_text, -6, 14) + shaded(c, far_text, -6, 14),
		clip_path="url(#face)", opacity=.5)
	out = ""
	out += far + stray + near + fringe
	shadow += loose_hairs(p, "66,-186 30,-192 -30,-148 -86,-66 -96,0 -160,52", (14, 10), 3, .1, .7)
	return shadow, "", out


def cropped_front(p):
	"""Short natural curls, close to the head."""
	c = p["colours"]
	ring = ("-142,22! -146,-40 -120,-116 -44,-170 48,-184 126,-174 180,-108 188,-40 184,20! 212,-20 214,-96 184,-196 "
		"112,-262 10,-288 -94,-268 -178,-200 -214,-110 -208,-30 -176,-22!")
	hairline = ("-146,40! -126,24 -134,-36 -106,-106 -40,-154 50,-168 122,-152 164,-96 172,-10 184,44! 206,-60 "
		"150,-220 20,-250 -120,-210 -200,-60!")
	rim = sample("-196,-26 -206,-110 -168,-198 -90,-258 10,-278 108,-252 176,-190 206,-96 202,-10", 31)
	edge = sample("-140,30 -144,-36 -114,-112 -42,-166 48,-180 124,-170 178,-106 188,-30 184,10", 23)
	places = sorted(scatter(ring, 30, 8), key=lambda z: -z.imag)
	shadow = group(shaded(c, hairline, 6, 16), clip_path="url(#face)", opacity=.5)
	shadow += group(path(shape(hairline), c["hair_dark"], filter="url(#soft4)"), opacity=.7)
	return (shadow, "",
		path(shape(ring), c["hair_dark"]) + ringlets(p, rim, 25, 6, 1.7, .1) + ringlets(p, places, 29, 2, 1.7, .2)
			+ ringlets(p, edge, 19, 4, 1.4, 0))


def puff_back(p):
	"""All of it tied together high behind the head, where it does as it likes."""
	places = sorted(scatter("-40,-276 -90,-316 -170,-314 -236,-266 -254,-186 -226,-112 -160,-86 -90,-106", 38, 5),
		key=lambda z: -z.imag)
	rim = sample("-40,-290 -110,-322 -200,-300 -256,-232 -258,-156 -216,-96", 15)
	c = p["colours"]
	ball = "-40,-276 -100,-318 -190,-302 -248,-232 -250,-156 -210,-100 -130,-86"
	return (path(shape("-60,-260 -200,-200 -214,-60 -200,40 -170,90! -120,60 0,-60"), c["hair_dark"])
		+ path(shape(ball), c["hair_dark"])
		+ ringlets(p, rim, 40, 6, 2, .1)
		+ ringlets(p, places, 41, 2))


def puff_front(p):
	c = p["colours"]
	cap = ("-158,70! -152,-36 -120,-116 -44,-170 48,-184 126,-174 176,-108 186,-30 184,30! 200,-60 188,-170 116,-246 "
		"14,-274 -90,-258 -170,-196 -204,-100 -198,10 -182,76!")
	near, far = "-166,60 -196,-40 -196,-130 -176,-210", "184,10 190,-150 80,-250 -110,-262"
	s = (path(strands(near, far, 26, .4, 5, 8, 6, .5, ragged=.06, seed=3), c["hair_mid"], opacity=.7)
		+ path(strands(near, far, 30, .4, 3, 4, 3, .5, ragged=.06, seed=8), c["hair_dark"], opacity=.8))
	s += path(strands(near, far, 22, .2, 6, .2, start=.3, end=.56, ragged=.08, seed=5, first=.2, last=.9),
		c["hair_light"], opacity=.6)
	shadow = (group(shaded(c, cap, 5, 13), clip_path="url(#face)", opacity=.45)
		+ group(path(shape(cap), c["hair_dark"], filter="url(#soft4)"), opacity=.6))
	small = ringlets(p, sample("-150,60 -148,-20 -130,-90", 7) + sample("150,-150 178,-90 186,-20", 6), 15, 4, 1.3, .4)
	hoop = ('<ellipse cx="-170" cy="108" rx="17" ry="25" fill="none" stroke="#8a5a22" stroke-width="8"/>'
		'<ellipse cx="-171" cy="107" rx="17" ry="25" fill="none" stroke="#f3c765" stroke-width="4.4"/>')
	return shadow, "", path(shape(cap), c["hair"]) + inside(cap, s) + small + hoop


def blown_back(p):
	"""Ends that the wind has taken along."""
	out = path(shape("-60,-260 -200,-200 -224,-60 -214,40 -184,110 -140,146! -100,100 -60,-60"),
		p["colours"]["hair_dark"])
	for i, (spine, widths) in enumerate((("-120,60 -190,80 -226,130 -250,190", (50, 60, 40, 1)),
			("-140,10 -214,20 -256,70 -296,104", (50, 64, 42, 1)),
			("-150,-60 -230,-60 -280,-16 -330,-8", (60, 66, 42, 1)))):
		out += tuft(p, spine, *widths, seed=i + 3, glow=(.4, .7))[0]
	return out


def blown_front(p):
	"""Half long and swept back from the brow, as if he had come a long way down."""
	c = p["colours"]
	side = ("-60,-190! -92,-142 -112,-96 -122,-40 -134,-6 -140,48! -156,44! -156,-22 -178,-36 -198,-20 -208,24! "
		"-222,-50 -218,-150 -170,-230")
	cap = ("-110,-90! -84,-150 -20,-176 40,-182 104,-172 144,-142 160,-100 172,-34! 186,-70 192,-160 160,-262 60,-312 "
		"-60,-308 -160,-262 -212,-160")
	locks = [
		("160,-120 192,-190 170,-268 96,-318 -4,-330 -90,-350", (14, 50, 68, 62, 40, 1)),
		("140,-150 160,-226 110,-290 16,-316 -84,-310 -170,-326", (18, 56, 74, 66, 44, 1)),
		("-80,-120 -110,-150 -160,-130 -200,-70 -230,-10 -280,26", (14, 40, 56, 50, 34, 1)),
		("-40,-160 -80,-196 -146,-182 -206,-120 -246,-66 -306,-50", (16, 50, 68, 60, 38, 1)),
		("10,-180 -20,-232 -100,-246 -186,-196 -240,-150 -306,-140", (18, 58, 76, 66, 42, 1)),
		("100,-176 100,-240 34,-288 -62,-292 -160,-250 -246,-246", (18, 58, 78, 68, 44, 1)),
		("60,-186 44,-240 -30,-270 -120,-258 -200,-212 -280,-206", (18, 58, 78, 68, 42, 1)),
		("66,-190 104,-200 136,-166 138,-122 122,-84", (10, 26, 28, 18, 1)),
	]
	drawn = [tuft(p, spine, *widths, seed=i + 2, n=4, light=5, glow=(.26, .6))
		for i, (spine, widths) in enumerate(locks)]
	shadow = group(shaded(c, cap, 2, 14) + shaded(c, side, 8, 3) + shaded(c, drawn[-1][1], -7, 10),
		clip_path="url(#face)", opacity=.5)
	shadow += path(shape(cap), c["hair"], opacity=.6, filter="url(#soft4)", transform="translate(0 4)")
	out = path(shape(side), c["hair"]) + path(shape(cap), "url(#hair)")
	out += inside(side,
		path(
			strands("-90,-200 -150,-190 -196,-120 -208,0", "-90,-140 -116,-80 -130,-20 -142,46", 12, .3, 4, .3,
				ragged=.1, seed=4),
			c["hair_dark"], opacity=.5))
	return shadow, "", out + "".join(d for d, _ in drawn)


LONG, UP, BOB, CURLS = (long_back, long_front), (up_back, up_front), (bob_back, bob_front), (curls_back, curls_front)
TOUSLED, SWEPT, LOOSE = (tousled_back, tousled_front), (short_back, swept_front), (loose_back, loose_front)
BLOWN, CROPPED, PUFF = (blown_back, blown_front), (short_back, cropped_front), (puff_back, puff_front)



def beard(p):
	"""What grows on a face. A full beard runs from the temples down the jaw and round the mouth, whiskers end on the
	cheeks; a moustache lies on it or alone."""
	c, out = p["colours"], ""
	if p.get("beard") == "sides":
		for spine, widths, seed in (("-140,-40 -142,30 -128,92 -92,140 -50,150", (20, 40, 58, 50, 1), 3),
				("-146,-30 -150,50 -132,120 -96,168", (20, 36, 44, 1), 8),
				("168,-30 166,30 160,80 142,112", (8, 18, 26, 1), 5)):
			drawn, outline = tuft(p, spine, *widths, seed=seed, n=6, light=5)
			out += (path(shape(outline), c["shade"], opacity=.4, transform="translate(5 5)", filter="url(#soft2)")
				+ drawn)
	if p.get("beard") == "full":
		jaw = "-138,-36! -152,50 -146,118 -122,182 -78,234 -20,264 40,272 90,262 130,224 152,166 163,104 165,62!"
		cheeks = ("160,62! 150,94 130,116 118,140 116,170 100,192 58,199 18,192 0,170 -6,142 -36,118 -80,92 -112,44 "
			"-122,-34!")
		out += softened(6,
			path(brush("-124,-26 -112,44 -80,92 -36,118 -6,142", 6, 20, 24, 16, 6), c["hair_dark"], opacity=.4)
				+ path(brush("164,50 152,92 130,116 118,140", 6, 20, 16, 6), c["hair_dark"], opacity=.4))
		out += path(shape(jaw + " " + cheeks), c["hair_dark"])
		# Hair grows downwards and towards the chin; the upper hairs lie on the lower ones.
		r = random.Random(5)
		for z in sorted(scatter(jaw + " " + cheeks, 14, 4), key=lambda z: -z.imag):
			way = complex((40 - z.real) / 300 + r.uniform(-.16, .16), 1)
			length = r.uniform(24, 36) * (1 if z.imag > 100 else .7)
			lit = max(0, min(1, .5 + (z.real - z.imag + 130) / 420 + r.uniform(-.3, .3)))
			tone = mix(c["hair_dark"], c["hair"], lit * 2) if lit < .5 else mix(c["hair"], c["hair_mid"], lit * 2 - 1)
			strand = [z - way * length * .6, z + way * length * .2 + r.uniform(-4, 4), z + way * length]
			out += path(brush(strand, 1, 8.5, .5, count=6), tone)
			if lit > .72:
				out += path(brush(strand, .3, 2.4, .3, count=5), c["hair_light"], opacity=.6)
	if "moustache" in p:
		long = p["moustache"]
		for spine, widths, seed in (
				(f"62,126 88,130 110,146 {110 + 18 * long:.0f},{160 + 4 * long:.0f}", (10, 24, 16, 1), 5),
				(f"60,126 30,131 4,150 {-6 - 22 * long:.0f},{164 + 4 * long:.0f}", (10, 28, 19, 1), 2)):
			drawn, outline = tuft(p, spine, *widths, seed=seed, n=5, light=4)
			out += (path(shape(outline), c["shade"], opacity=.5, transform="translate(0 6)", filter="url(#soft2)")
				+ drawn)
	return group(out, transform=f'translate(0 {p.get("mouth_y", 0)})') if out else ""
