"""What the days and the tasks bring: pins to collect, and a moon that needs only a week."""
import math
from pen import crescent, group, inside, line, mix, path, points, shape, stroke
from stage import placed
from things import sparkle
from view import glow, name

GOLD = ("#8a5424", "#e9b45c", "#fff0c4")


def plate(outline, colour, detail=""):
	"""Enamel in gilt, as a pin has it."""
	d, n = shape(outline), name()
	s = path(d, "#2a0f3c", opacity=.4, transform="translate(0 9)", filter="url(#soft5)")
	s += "".join(stroke(d, c, w, stroke_linejoin="round", transform=f"translate(0 {y})")
		for c, w, y in ((GOLD[0], 25, 2), (GOLD[1], 20, 0), (GOLD[2], 5, -7)))
	s += (f'<linearGradient id="{n}" x2=".6" y2="1"><stop offset="0" stop-color="{mix(colour, "#ffffff", .32)}"/>'
		f'<stop offset=".5" stop-color="{colour}"/><stop offset="1" stop-color="{mix(colour, "#1a0836", .38)}"/>'
		f'</linearGradient>')
	return s + path(d, f"url(#{n})") + inside(outline, detail) + crescent(outline, -5, 7, "#ffffff", opacity=.5)


def wire(d, width=7):
	"""A line between two colours of enamel."""
	return stroke(d, GOLD[0], width + 2) + stroke(d, GOLD[1], width - 1) + stroke(d, GOLD[2], max(1.5, width * .28))


def box(x, y, w, h):
	return f"{x},{y}! {x + w},{y}! {x + w},{y + h}! {x},{y + h}!"


def dress():
	gown = ("-44,-92! -30,-74 0,-62 30,-74 44,-92! 52,-50 34,-8! 66,40 96,104! 50,118 0,122 -50,118 -96,104! -66,40 "
		"-34,-8! -52,-50")
	folds = "".join(wire(line(t), 5) for t in ("-16,-4 -34,60 -48,120", "0,-4 0,60 0,126", "16,-4 34,60 48,120"))
	return (plate(gown, "#c23768", folds + path(box_d(-50, -18, 100, 18), "#f6d48c"))
		+ wire("M0 -62V-98q0 -18 14 -18q12 0 10 12", 8)
		+ wire("M-44 -92Q0 -128 44 -92", 8))


def box_d(x, y, w, h):
	return f"M{x} {y}h{w}v{h}h{-w}z"


def signpost(rich=False):
	"""Left or right? It has never been wrong, because it says both."""
	post = plate(box(-9, -96, 18, 214), "#8a5a3c")
	one, two = "-14,-84! 84,-84! 116,-56! 84,-28! -14,-28!", "14,-16! -84,-16! -116,12! -84,40! 14,40!"
	s = post + plate(one, "#e0a03c" if rich else "#7b3fa6") + plate(two, "#c23768" if rich else "#3b8fa0")
	s += (path("M36 -48C20 -60 26 -74 36 -64C46 -74 52 -60 36 -48z", "#fff6dc") if not rich
		else placed(gem(), 36, -56, .3))
	return s + (sparkle(-48, 12, 20, "#fff6dc") if not rich else placed(gem(), -50, 12, .3))


def gem():
	return (path("M-60 -30H60L100 10L0 110L-100 10z", "#b473de")
		+ path("M-60 -30L-36 10H-100z", "#e6c4fb")
		+ path("M-60 -30H60L36 10H-36z", "#fbf0ff")
		+ path("M60 -30L100 10H36z", "#c78cf0")
		+ path("M-100 10H-36L0 110z", "#9a5cd0")
		+ path("M-36 10H36L0 110z", "#d3a0f6")
		+ path("M36 10H100L0 110z", "#6c2fa8"))


def open_book():
	left = "0,-52! -40,-80 -90,-80 -124,-66! -124,66! -90,54 -40,56 0,84!"
	right = " ".join(f"{-x:.0f},{y:.0f}{'!' if c else ''}" for x, y, c in reversed(points(left)))
	lines = lambda d: "".join(stroke(f"M{d * 24} {y}Q{d * 66} {y - 20} {d * 104} {y - 12}", "#a486b4", 5)
		for y in (-34, -10, 14, 38))
	return (plate("-134,-50! 134,-50! 134,92! -134,92!", "#7b3fa6")
		+ plate(left, "#fff3df", lines(-1))
		+ plate(right, "#fff3df", lines(1))
		+ path("M52 -70h22v96l-11 -12l-11 12z", "#c23768"))


def books():
	s = ""
	for x, y, w, h, c, t in ((0, 74, 220, 46, "#2c3a72", 0), (8, 22, 190, 44, "#c23768", 0),
			(-8, -28, 200, 42, "#2f8f86", 0)):
		s += placed(
			plate(box(-w / 2, -h / 2, w, h), c,
				path(box_d(-w / 2 + 20, -h / 2, 12, h), GOLD[1]) + path(box_d(w / 2 - 36, -h / 2, 12, h), GOLD[1])),
			x, y, 1, t)
	star = " ".join(f"{(58 if i % 2 == 0 else 25) * math.sin(i * math.pi / 5):.0f},"
			f"{-(58 if i % 2 == 0 else 25) * math.cos(i * math.pi / 5):.0f}!"
		for i in range(10))
	return s + placed(plate(star, "#f0b84c"), 0, -84, .9, 8)


def ring():
	s = "".join(f'<ellipse cy="44" rx="72" ry="70" fill="none" stroke="{c}" stroke-width="{w}"/>'
		for c, w in ((GOLD[0], 30), (GOLD[1], 24), (GOLD[2], 6)))
	return (path("M0 0", "none")
		+ s
		+ placed(gem(), 0, -62, .92)
		+ stroke("M-55 -90H55L92 -53L0 39L-92 -53z", GOLD[1], 8, stroke_linejoin="round")
		+ stroke("M-55 -90H55L92 -53L0 39L-92 -53z", GOLD[2], 2.5, stroke_linejoin="round"))


def key():
	s = ('<circle cx="-46" cy="-46" r="52" fill="none" stroke="#8a5424" stroke-width="37"/>'
		'<circle cx="-46" cy="-46" r="52" fill="none" stroke="#e9b45c" stroke-width="31"/>')
	s += (stroke("M-10 -10L88 88M56 56L84 28M80 80L108 52", "#8a5424", 33)
		+ stroke("M-10 -10L88 88M56 56L84 28M80 80L108 52", "#e9b45c", 26)
		+ stroke("M-6 -16L86 76", "#fff0c4", 5))
	heart = "0,26! -34,0 -30,-30 0,-12! 30,-30 34,0"
	return (s
		+ '<path d="M-84 -72A46 46 0 0 1 -30 -94" stroke="#fff0c4" stroke-width="7" fill="none" '
			'stroke-linecap="round"/>'
		+ placed(plate(heart, "#c23768"), -46, -44, .78))


def lamp():
	"""Somebody has left it on."""
	shade = "-34,-100! 34,-100! 86,-6! -86,-6!"
	s = (glow(0, 40, 150, "#ffd06c", .9)
		+ plate(box(-10, -8, 20, 96), "#e0a03c")
		+ plate("-56,112! -40,86 40,86 56,112!", "#2c3a72"))
	return (s
		+ plate(shade, "#f0a03c", path("M-20 -100L-46 -6H-10L-6 -100z", "#ffe6a8", opacity=.6))
		+ wire("M44 -4V34", 5)
		+ '<circle cx="44" cy="42" r="9" fill="#e9b45c"/>')


def film():
	reel = " ".join(f"{104 * math.cos(a):.0f},{104 * math.sin(a):.0f}" for a in (i * math.tau / 12 for i in range(12)))
	holes = "".join(f'<circle cx="{58 * math.cos(a):.0f}" cy="{58 * math.sin(a):.0f}" r="25" fill="{GOLD[0]}"/>'
			f'<circle cx="{58 * math.cos(a):.0f}" cy="{58 * math.sin(a):.0f}" r="20" fill="#fff0c4"/>'
		for a in (i * math.tau / 5 - math.pi / 2 for i in range(5)))
	return (plate("40,70! 130,70! 130,112! 0,112!", "#3c2a5c",
			"".join(path(box_d(x, 80, 12, 10), "#fff0c4") for x in range(46, 130, 24)))
		+ plate(reel, "#5a6cb0", holes + f'<circle r="15" fill="{GOLD[0]}"/><circle r="10" fill="{GOLD[1]}"/>'))


def pin(draw, *more):
	return lambda stage: placed(draw(*more), 160, 160, 1.02)


def moon(day):
	"""Of the seven nights: a sliver at first, and full on the last."""
	def draw(stage):
		R, n = 170, name()
		lit = (day / 7) * 2 - 1  # -1: new, 1: full.
		s = (f'<radialGradient id="{n}" cx=".58" cy=".36" r=".8"><stop offset="0" stop-color="#fffdf4"/>'
			f'<stop offset=".6" stop-color="#fff0d8"/><stop offset="1" stop-color="#e9b9c4"/></radialGradient>')
		s += (f'<circle r="{R}" fill="#3a2470"/><circle r="{R}" fill="none" stroke="#8a68cc" stroke-width="4" '
			f'opacity=".7"/>')
		sweep = 1 if lit > 0 else 0
		d = f"M0 {-R}A{R} {R} 0 0 1 0 {R}A{abs(lit) * R:.1f} {R} 0 0 {sweep} 0 {-R}z"
		m = name()
		craters = "".join(f'<ellipse cx="{R * a:.0f}" cy="{R * b:.0f}" rx="{R * c:.0f}" ry="{R * c * .88:.0f}" '
				f'fill="#e3a9b8" opacity=".42"/>'
			for a, b, c in ((-.3, -.4, .17), (.12, -.56, .09), (.4, -.2, .2), (-.56, .04, .11), (-.02, .14, .12),
				(.56, .26, .09), (-.26, .5, .17), (.24, .58, .08)))
		glowing = glow(0, 0, 250, "#ffe4c0", .25 + .08 * day, mode="normal")
		return placed(
			glowing + s + path(d, f"url(#{n})") + f'<clipPath id="{m}"><path d="{d}"/></clipPath>'
				+ group(craters, clip_path=f"url(#{m})"),
			250, 250)
	return draw


PINS = dict(dress=(dress,), signpost=(signpost,), signpost_gilt=(signpost, True), open_book=(open_book,),
	books=(books,), ring=(ring,), key=(key,), lamp=(lamp,), film=(film,))
THINGS = {f"pin_{pin_name}": (pin(*how), 320, 320) for pin_name, how in PINS.items()}
THINGS |= {f"moon_{day}": (moon(day), 500, 500) for day in range(1, 8)}
