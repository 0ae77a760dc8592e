"""What people wear on their heads, in head space. `topped` puts it on a haircut, `hatted` presses the hair down."""
import cmath
from accessories import *
from cloth import CLOTHS, button, fur, raised
from hair import scatter, tuft
from womenswear import brooch

# Where a hat ends on the brow, from the near temple to the far one.
EDGE = "-224,-92 -140,-146 -20,-172 90,-172 170,-142 214,-98"


def topped(cut, thing, behind=None):
	"""A haircut with something on it, and perhaps something that hangs down behind."""
	def front(p):
		shadow, falls, locks = cut[1](p)
		return shadow, falls, locks + thing(p)
	return (lambda p: behind(p) + cut[0](p)) if behind else cut[0], front


def hatted(cut, hat, behind=None):
	"""A haircut under a hat: what would stand above its edge lies below it. The brim throws a shadow on the brow."""
	room = "-900,-92! " + EDGE.replace(" ", "! ", 1) + "! 900,-98! 900,1600! -900,1600!"

	def front(p):
		shadow, falls, locks = cut[1](p)
		brow = path(shape(EDGE.replace(" ", "! ", 1) + "! 206,-40! 100,-122 -20,-124 -130,-92 -210,-30!"),
			p["colours"]["shade"], opacity=.5, clip_path="url(#face)")
		return shadow + brow, falls, inside(room, locks) + hat(p)
	return lambda p: (behind(p) if behind else "") + inside(room, cut[0](p)), front


def felt(cloth, outline, glow="", shade=.55):
	"""A part of a hat: dark on the near side, with a soft light where it bends."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	return (path(shape(outline), middle)
		+ crescent(outline, 26, -4, dark, opacity=shade)
		+ (inside(outline, path(brush(glow, 8, 34, 8), light, opacity=.6, filter="url(#soft6)")) if glow else ""))


def brim(cloth, outline, edge):
	"""It lies on hair and brow, and light runs along its edge."""
	dark, deep, shine = CLOTHS[cloth][2:]
	return (path(shape(outline), deep, opacity=.45, transform="translate(0 13)", filter="url(#soft3)")
		+ path(shape(outline), CLOTHS[cloth][1])
		+ crescent(outline, 0, -9, dark, opacity=.7)
		+ path(brush(edge, 1, 5, 1), shine, opacity=.6))


def ribbon(cloth, line_, width):
	return (path(brush(line_, width, width, width, count=16), CLOTHS[cloth][1])
		+ path(brush(line_, width * .2, width * .24, width * .2, count=16), CLOTHS[cloth][4], opacity=.35))


def top_hat(cloth="soot", band="slate"):
	def drawing(p):
		crown = "-186,-120! -168,-230 -186,-420! 0,-434 206,-416! 186,-230 194,-122! 90,-180 -20,-182"
		out = (felt(cloth, crown, "120,-400 112,-300 120,-190")
			+ inside(crown,
				path(brush("-120,-420 -110,-300 -124,-170", 4, 12, 4), CLOTHS[cloth][4], opacity=.35,
					filter="url(#soft3)")))
		out += ribbon(band, "-184,-152 -100,-192 20,-212 120,-202 194,-158", 42)
		return (out
			+ brim(cloth,
				"-300,-146! -252,-96 -150,-136 -20,-160 90,-160 170,-132 252,-104 296,-150! 250,-142 184,-168 90,-196 "
					"-20,-198 -140,-172 -246,-134",
				"-290,-142 -246,-108 -150,-146 -20,-170 90,-170 170,-142 246,-114 288,-146"))
	return drawing


def bakers_hat(p):
	"""It has risen well."""
	light, middle, dark, deep, shine = CLOTHS["ivory"]
	top = ("-206,-150! -300,-196 -320,-300 -240,-378 -120,-372 -40,-420 80,-404 150,-366 250,-372 312,-290 286,-196 "
		"202,-146!")
	band = "-224,-88! -140,-142 -20,-168 90,-168 170,-138 214,-94! 214,-164! 120,-226 0,-238 -120,-218 -222,-160!"
	folds = "".join(path(brush(f"{a},{b} {c},{d} {e},{f}", 14, 9, 1), dark, opacity=.55)
			+ path(brush(f"{a + 12},{b} {c + 15},{d} {e + 16},{f}", 8, 7, 1), shine, opacity=.9)
		for a, b, c, d, e, f in ((-170, -190, -236, -246, -262, -310), (-110, -214, -150, -290, -168, -350),
			(-30, -232, -44, -300, -40, -380), (60, -232, 84, -300, 88, -380), (130, -206, 178, -280, 190, -346),
			(180, -176, 236, -230, 262, -290)))
	return (path(shape(top), middle)
		+ inside(top,
			folds
				+ path(brush("-320,-240 -260,-180 -100,-200 200,-190", 30, 50, 50, 20), dark, opacity=.6,
					filter="url(#soft10)"))
		+ on_hair("ivory", band)
		+ path(brush("-206,-110 -120,-166 10,-194 110,-186 204,-122", 1, 4, 1), dark, opacity=.6))


def souwester(cloth="marigold"):
	"""Oilskin, turned up in front. Behind, the rain runs off it, not into his collar."""
	def behind(p):
		flap = "-200,-120! -300,-60 -370,40 -390,120! -300,130 -190,90 -120,40!"
		return path(shape(flap), CLOTHS[cloth][2]) + crescent(flap, -6, -12, CLOTHS[cloth][3], opacity=.5)

	def drawing(p):
		light, middle, dark, deep, shine = CLOTHS[cloth]
		dome = "-206,-130! -214,-250 -120,-340 20,-356 150,-322 210,-230 204,-120!"
		out = (felt(cloth, dome, "70,-330 150,-270 170,-190")
			+ "".join(path(brush(seam, 2, 5, 3), dark)
					+ path(brush(seam, 1, 3, 1), shine, opacity=.6, transform="translate(7 0)")
				for seam in ("10,-354 -70,-290 -96,-160", "20,-354 96,-290 110,-170")))
		front = ("-226,-86! -140,-140 -20,-166 90,-166 170,-136 216,-92! 240,-150 214,-214! 110,-250 0,-256 -120,-236 "
			"-200,-196!")
		side = "-190,-186! -262,-130 -340,-20 -392,118! -300,90 -230,10 -210,-80!"
		return (out
			+ brim(cloth, side, "-200,-170 -280,-90 -380,100")
			+ on_hair(cloth, front)
			+ path(brush("-196,-196 -120,-236 0,-256 110,-250 212,-214", 4, 8, 4), shine, opacity=.8))
	return behind, drawing


def pompom_cap(cloth, ball="ivory"):
	"""Knitted, with a ball that somebody has made too large."""
	knitted = cap(cloth)

	def drawing(p):
		r, out = random.Random(3), ""
		for i in range(150):
			way = cmath.rect(1, r.uniform(0, math.tau))
			z = complex(-30, -392) + way * 74 * r.random() ** .5
			lit = max(0, min(1, .5 + (z.real + 30 - z.imag - 392) / 170))
			out += path(brush([z, z + way * 14, z + way * 30 + 5j], 7, 9, 1, count=4),
				mix(CLOTHS[ball][2], CLOTHS[ball][0], lit))
		return f'<circle cx="-30" cy="-392" r="80" fill="{CLOTHS[ball][2]}"/>' + out + knitted(p)
	return drawing


def wide_hat(cloth, band):
	"""The brim hides one eye from those who mustn't see it."""
	def drawing(p):
		crown = "-170,-170! -180,-270 -130,-336 -20,-320 20,-312 110,-340 168,-286 176,-180!"
		out = (felt(cloth, crown, "70,-320 120,-260 130,-190")
			+ path(brush("-60,-330 0,-280 50,-326", 2, 16, 2), CLOTHS[cloth][3], opacity=.5, filter="url(#soft3)")
			+ ribbon(band, "-172,-184 -90,-206 20,-212 110,-204 178,-186", 44))
		out += brim(cloth,
			"-440,-60! -400,-160 -240,-200 -20,-212 200,-200 360,-176 416,-116! 330,-84 200,-108 90,-126 -40,-126 "
				"-160,-100 -280,-42 -390,-22",
			"-420,-50 -280,-56 -160,-112 -40,-138 90,-138 200,-120 330,-96 404,-114")
		return group(out, transform="rotate(-7)")
	return drawing


def crown(p):
	"""Heavy, and a little crooked."""
	light, middle, dark, deep, shine = CLOTHS["gold"]
	ring = "-176,-190! -196,-352! -116,-280! -70,-400! 0,-292! 62,-408! 108,-286! 196,-350! 176,-190! 90,-232 -80,-234"
	out = (path(shape(ring), deep, opacity=.5, transform="translate(-2 12)", filter="url(#soft3)")
		+ path(shape(ring), middle)
		+ crescent(ring, 16, -6, dark, opacity=.7)
		+ stroke(shape(ring), shine, 4, opacity=.7))
	out += (path(brush("-176,-204 -80,-248 90,-246 176,-204", 26, 26, 26), dark, opacity=.6)
		+ path(brush("-174,-216 -80,-262 90,-260 174,-216", 3, 5, 3), shine))
	for x, y, fill in ((-120, -228, "#c23768"), (-36, -246, "#2c3a72"), (54, -246, "#c23768"), (132, -226, "#2c3a72")):
		out += (f'<ellipse cx="{x}" cy="{y}" rx="13" ry="11" fill="{deep}"/>'
			f'<ellipse cx="{x + 1}" cy="{y - 1}" rx="10" ry="8.5" fill="{fill}"/>'
			f'<circle cx="{x + 4}" cy="{y - 4}" r="3" fill="#fff" opacity=".8"/>')
	out += "".join(
		f'<circle cx="{x}" cy="{y}" r="15" fill="{deep}"/><circle cx="{x + 1}" cy="{y - 2}" r="12" fill="{light}"/>'
		for x, y in ((-196, -356), (-70, -404), (62, -412), (196, -354)))
	return group(out, transform="translate(0 6) rotate(9)")


def forage_cap(cloth, trim):
	"""A soldier's round cap, without a peak. It has been slept on."""
	def drawing(p):
		top = "-206,-150! -300,-170 -336,-236 -280,-296 -120,-318 60,-322 180,-296 236,-226 206,-140!"
		band = "-226,-88! -140,-142 -20,-168 90,-168 170,-138 216,-94! 214,-168! 120,-216 0,-230 -120,-216 -222,-170!"
		out = (felt(cloth, top, "60,-300 150,-270 196,-210")
			+ inside(top,
				path(brush("-300,-190 -200,-240 -60,-250", 4, 20, 4), CLOTHS[cloth][2], opacity=.7,
					filter="url(#soft3)"))
			+ on_hair(trim, band))
		return (out
			+ f'<circle cx="56" cy="-262" r="17" fill="{CLOTHS["gold"][2]}"/>'
				f'<circle cx="57" cy="-264" r="13" fill="{CLOTHS["ivory"][1]}"/>'
				f'<circle cx="57" cy="-264" r="7" fill="{CLOTHS["soot"][1]}"/>')
	return drawing


def headscarf(cloth, flower="marigold"):
	"""Tied below the chin. Nothing looks out of it but the face."""
	def behind(p):
		return path(
			shape("-210,-180 -262,0 -240,160 -170,290 -60,330 90,320 190,240 230,80 220,-120 100,-280 -100,-280"),
			CLOTHS[cloth][3])

	def drawing(p):
		light, middle, dark, deep, shine = CLOTHS[cloth]
		ring = ("44,292! 150,250 206,150 226,20 228,-110 182,-232 90,-296 -20,-312 -140,-280 -230,-186 -262,-40 "
			"-254,90 -214,200 -120,282 -10,304!"
			" 0,262! -92,214 -142,130 -158,20 -154,-70 -118,-150 -40,-192 50,-200 124,-178 166,-110 178,-20 176,70 "
			"150,170 104,232 40,266!")
		r, spots = random.Random(4), ""
		for z in scatter(
				"-262,-40 -230,-186 -140,-280 -20,-312 90,-296 182,-232 "
					"228,-110 226,20 150,250 44,292 -120,282 -254,90",
				62, 3):
			spots += ("".join(f'<circle cx="{z.real + 8 * math.cos(a):.1f}" cy="{z.imag + 8 * math.sin(a):.1f}" r="6" '
						f'fill="{CLOTHS[flower][1]}"/>'
					for a in (0, 1.57, 3.14, 4.71))
				+ f'<circle cx="{z.real:.1f}" cy="{z.imag:.1f}" r="4.6" fill="{deep}"/>')
		folds = "".join(path(brush(f, 1, 12, 2), dark, opacity=.6)
				+ path(brush(f, .5, 5, .5), shine, opacity=.35, transform="translate(9 -5)")
			for f in ("-10,290 -140,230 -206,100 -200,-60", "-10,296 -180,220 -238,60 -230,-80",
				"40,284 150,200 200,80 204,-60", "-150,-90 -90,-210 10,-250"))
		curl = (tuft(p, "40,-190 -40,-176 -100,-120 -120,-50", 20, 40, 30, 1, seed=3)[0]
			+ tuft(p, "50,-192 110,-170 150,-110 158,-60", 14, 28, 20, 1, seed=5)[0])
		out = (path(shape("50,-196 -50,-170 -130,-90 -140,-30 -90,-110 50,-150 140,-110 166,-40 160,-130"),
				p["colours"]["shade"], opacity=.4, clip_path="url(#face)")
			+ curl
			+ path(shape(ring), deep, opacity=.4, transform="translate(4 10)", clip_path="url(#face)")
			+ path(shape(ring), middle)
			+ inside(ring, spots + folds)
			+ crescent(ring, 14, -8, dark, opacity=.4))
		for end, fold in (("20,286! -60,330 -110,400 -120,470! -60,476 -10,430 24,320!", "10,300 -50,360 -90,450"),
				("24,286! 90,320 140,390 160,450! 110,470 60,420 16,320!", "30,300 80,350 124,440")):
			out += raised(cloth, end, folds=(fold,))
		return out + raised(cloth, "-16,276! 60,272! 66,316 20,330 -18,316!")
	return behind, drawing


def fur_hat(cloth, badge=True):
	def drawing(p):
		block = ("-228,-96 -238,-200 -224,-320 -120,-360 20,-368 150,-350 226,-300 230,-190 216,-104 120,-168 -20,-180 "
			"-150,-150")
		return (path(shape(block), "#2c0f33", opacity=.4, transform="translate(0 14)", filter="url(#soft3)")
			+ fur(cloth, block, 19, 44)
			+ (brooch(60, -226) if badge else ""))
	return drawing


def saucer(cloth, band="ivory"):
	"""A very small hat, on which somebody sits."""
	def drawing(p):
		out = brim(cloth, "-190,-250! -200,-290 -60,-344 100,-344 206,-300 210,-254! 120,-232 0,-222 -110,-230",
			"-180,-256 -100,-240 0,-232 120,-242 200,-262")
		out += (felt(cloth, "-104,-300! -90,-350 0,-368 100,-354 118,-304! 0,-288", "60,-350 90,-330 100,-310")
			+ ribbon(band, "-100,-306 0,-296 114,-310", 18))
		bird = (path(brush("-58,-398 -104,-424 -150,-462", 24, 20, 18, 4), "#6b4a3a")
			+ path(shape("-70,-386 -40,-352 10,-350 44,-376 56,-416 40,-446 8,-448 -16,-420 -50,-410"), "#8a5f48"))
		bird += (path(shape("-20,-352 14,-350 42,-376 54,-410! 26,-404 0,-380"), "#e08a4a")
			+ path(brush("-64,-394 -30,-376 6,-384", 4, 18, 6), "#4f342c")
			+ path(shape("52,-430! 84,-420! 52,-412!"), "#f0c878"))
		bird += '<circle cx="34" cy="-426" r="6.4" fill="#1d0f1b"/><circle cx="36" cy="-428" r="2" fill="#fff"/>'
		return group(out + bird, transform="translate(-24 14) rotate(-9)")
	return drawing


def post_cap(cloth, badge="gold"):
	def drawing(p):
		top = "-214,-160! -190,-270 -176,-318! -60,-352 60,-354 178,-322! 196,-270 206,-150!"
		band = "-224,-92! -140,-146 -20,-172 90,-172 170,-142 214,-98! 212,-166! 120,-212 0,-224 -120,-210 -218,-166!"
		out = (felt(cloth, top, "100,-330 130,-280 140,-220")
			+ path(brush("-176,-316 -60,-350 60,-352 178,-320", 4, 7, 4), CLOTHS[badge][1])
			+ on_hair(cloth, band)
			+ path(brush("-218,-168 -120,-212 0,-226 120,-214 212,-168", 4, 7, 4), CLOTHS[badge][1]))
		horn = (stroke(line("14,-262 44,-246 76,-262 66,-292 36,-290 30,-268 60,-256 96,-270"), CLOTHS[badge][2], 12)
			+ stroke(line("14,-264 44,-248 76,-264 66,-294 36,-292 30,-270 60,-258 96,-272"), CLOTHS[badge][0], 6))
		return (out
			+ horn
			+ brim("soot", "-86,-160! -20,-178 90,-178 180,-140! 226,-84 200,-56 110,-84 0,-88 -70,-106! -90,-136",
				"-56,-112 10,-98 110,-94 200,-66"))
	return drawing


def feathers(cloth="ivory", jewel="rose"):
	"""Three ostrich feathers that stand up straight for her."""
	def drawing(p):
		light, middle, dark, deep, shine = CLOTHS[cloth]
		still = lambda x, y: (x, y)
		out = "".join(plume(s, w, still, light, dark)
			for s, w in (("10,-250 -50,-330 -130,-390 -220,-380", 62), ("30,-250 120,-330 200,-370 286,-340", 62),
				("20,-240 14,-340 40,-420 110,-468", 68)))
		return (out
			+ path(brush("-150,-196 -40,-246 90,-246 168,-196", 15, 17, 15), CLOTHS["gold"][1])
			+ path(brush("-146,-200 -40,-250 90,-250 164,-200", 3, 5, 3), CLOTHS["gold"][4])
			+ f'<ellipse cx="24" cy="-244" rx="24" ry="28" fill="{CLOTHS["gold"][2]}"/>'
				f'<ellipse cx="25" cy="-246" rx="18" ry="22" fill="{CLOTHS[jewel][1]}"/>'
				f'<circle cx="31" cy="-254" r="5.5" fill="#fff" opacity=".85"/>')
	return drawing


def veil(p):
	"""Tulle from the crown of her head down to the floor."""
	fall = ("20,-292! -130,-290 -260,-180 -330,60 -390,420 -440,900 -460,1400! 500,1400! 470,900 400,420 330,60 "
		"262,-160 150,-284!")
	folds = "".join(path(brush(f, 2, 16, 26, 30), "#ffffff", opacity=.5)
		for f in ("-120,-270 -250,-60 -300,300 -360,800 -380,1400", "-160,-200 -230,100 -250,400 -290,900 -300,1400",
			"140,-270 250,-60 320,300 380,800 400,1400", "150,-200 230,100 270,400 310,900 330,1400"))
	return (path(shape(fall), "#f1e8fb", opacity=.62) + inside(fall, folds)
		+ stroke(shape(fall), "#ffffff", 5, opacity=.7))


def quill(p):
	"""Behind the ear, where her answers grow."""
	still = lambda x, y: (x, y)
	return (plume("-150,40 -186,-90 -236,-230 -280,-380", 68, still, "#fffaf0", "#a386b4")
		+ path(shape("-146,52! -158,20! -144,22!"), "#2c0f33"))
