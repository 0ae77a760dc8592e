"""Cloth: its colours, and pieces of it with shadow and folds.

What somebody wears is a pair of functions: `under` draws the trunk, legs and shoes, then come the arms, and `over`
draws the sleeve of one of them.
"""
from body import *
from hair import scatter

# name: light, middle, dark, deep (lines), shine
CLOTHS = dict(
	plum=("#a04486", "#742c68", "#451a4a", "#2c0f33", "#e08fc6"),
	marigold=("#ffc85e", "#eda02f", "#b9621d", "#7f3a14", "#ffedb0"),
	moss=("#7f9c62", "#56774b", "#304f3a", "#1d3429", "#bcd69a"),
	violet=("#a866d4", "#7b3fa6", "#4d2080", "#34145c", "#c58bea"),
	rose=("#e8638c", "#c23768", "#82194c", "#5a0f38", "#ff9db8"),
	emerald=("#2f8f86", "#1d6667", "#0f3f4c", "#08283a", "#7fd0bd"),
	sea=("#5fb3bd", "#38879c", "#1f5a78", "#123c58", "#b9ecec"),
	midnight=("#56408f", "#35225f", "#1e123d", "#120928", "#8f78cc"),
	navy=("#4a5ea0", "#2c3a72", "#182148", "#0e1430", "#8fa2dc"),
	ivory=("#fffaf0", "#fbf0e6", "#d9c3dd", "#a386b4", "#ffffff"),
	oat=("#f5e6cf", "#e6cfae", "#b8977f", "#80604f", "#fff8ea"),
	slate=("#8f93b4", "#666a90", "#404468", "#292c4a", "#c3c7e2"),
	soot=("#4d4559", "#302a3c", "#1b1626", "#0f0b18", "#8b809c"),
	rust=("#d98055", "#b3532f", "#742d22", "#4c1a18", "#ffbd92"),
	wine=("#a83a52", "#7c2038", "#4a0f28", "#2e0819", "#e07f90"),
	lilac=("#d3b6ec", "#ae8bd3", "#7658a6", "#503a80", "#f0e0ff"),
	gold=("#f9e3ad", "#e0b56a", "#b07f3a", "#7d5220", "#fff8e0"))


def gradients():
	out = ""
	for name, (light, middle, dark, *_) in CLOTHS.items():
		out += (f'<linearGradient id="{name}" gradientUnits="userSpaceOnUse" x1="620" y1="440" x2="200" y2="1000">'
			f'<stop offset="0" stop-color="{light}"/><stop offset=".5" stop-color="{middle}"/>'
			f'<stop offset="1" stop-color="{mix(middle, dark, .8)}"/></linearGradient>\n')
		# From the waist down: as dark as the waist above, then light on hips and thighs, dark at the hem.
		stops = ((0, mix(middle, dark, .15)), (.2, mix(light, middle, .3)), (.55, middle), (1, mix(middle, dark, .85)))
		out += (f'<linearGradient id="{name}-long" gradientUnits="userSpaceOnUse" x1="600" y1="770" x2="260" y2="2120">'
			+ "".join(f'<stop offset="{o}" stop-color="{c}"/>' for o, c in stops)
			+ "</linearGradient>\n")
	return out


def piece(cloth, outline, dx=14, dy=-4, fill="", shade=.5, folds=(), soft=()):
	"""A piece of cloth: gradient, shadow along one edge, folds as a dark line with its light beside it."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	s = crescent(outline, dx, dy, dark, opacity=shade)
	s += softened(4, "".join(path(brush(f, 1, w, 1), dark, opacity=.5) for f, w in soft))
	for f in folds:
		s += (path(brush(f, .5, 8, .5), dark, opacity=.55)
			+ path(brush(f, .4, 3.4, .4), shine, opacity=.5, transform="translate(3 -6)"))
	return path(shape(outline), f"url(#{fill or cloth})") + inside(outline, s)


def raised(cloth, outline, dx=-3, dy=8, **more):
	"""A piece that lies on another one and throws a narrow shadow on it."""
	shadow = "".join(
		path(shape(outline), CLOTHS[cloth][3], opacity=.25, transform=f"translate({dx * far:.1f} {dy * far:.1f})")
		for far in (.75, 1.2))
	return shadow + piece(cloth, outline, **more)


def revers(cloth, outline, fold, facing=None):
	"""A lapel of a jacket, turned over along the fold; `facing` is its own cloth if that is another one."""
	_, _, dark, _, shine = CLOTHS[facing or cloth]
	return (path(shape(outline), CLOTHS[cloth][3], opacity=.55, transform="translate(-3 8)")
		+ path(shape(outline), f"url(#{facing or cloth})")
		+ crescent(outline, 5, -8, dark, opacity=.4)
		+ stroke(shape(outline), shine, 1.8, opacity=.45)
		+ path(brush(fold, 1, 4, 1), CLOTHS[cloth][4], opacity=.7))


def skirt(cloth, left, right, hem, cones, fill="", start=0):
	"""A hanging skirt between two edges. cones: (place 0..1 at the waist, at the hem, width at the hem)."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	a, b = sample(left, 14), sample(right, 14)
	outline = left + "! " + hem + " " + " ".join(reversed((right + "!").split()))
	low = [z + (z - e[-2]) / abs(z - e[-2]) * 70 for e in (a, b) for z in e[-1:]]
	a, b, s, ridges = a + low[:1], b + low[1:], "", ""
	for top, low, w in cones:
		z = [p + (q - p) * (top + (low - top) * (i / 14) ** .8) for i, (p, q) in enumerate(zip(a, b))][start:]
		at = lambda k: [p + w * k * (i / (len(z) - 1)) ** 1.3 for i, p in enumerate(z)]
		# A valley: soft and wide, then crisp on its near side; the ridge beside it has the light.
		s += path(brush(at(0), 1, w * .3, w * .6, w), dark, opacity=.5)
		s += path(brush(at(-.28), .5, w * .06, w * .2, w * .36), deep, opacity=.4)
		ridges += path(brush(at(.9), .3, 4, w * .1, w * .42), shine, opacity=.3)
	return path(shape(outline), f"url(#{fill or cloth + '-long'})") + inside(outline, s + softened(2, ridges))


def sewn(cloth, p, which, start, end, *ease, folds=()):
	"""A sleeve, in shade on the side towards the body; the shade fades out at the shoulder, so that no joint shows."""
	s = sleeve(p["pose"], which, start, end, *ease)
	dark = CLOTHS[cloth][2]
	inner = p["pose"][which][1]
	# At the shoulder the cloth reaches a little over its own edge, or skin would shine through the seam.
	(ax, ay, _), (bx, by, _) = s[0], s[-1]
	seam = (stroke(f"M{ax + (bx - ax) * .07:.1f} {ay + (by - ay) * .07:.1f}L{bx:.1f} {by - 6:.1f}", f"url(#{cloth})", 7)
		if start == 0 else "")
	# In the crook of a bent arm the two halves of the sleeve meet; nothing shines through between them.
	crook = (path(brush(inner, 0, 12, 19, 19, 0, count=24, start=.4, end=min(.8, end + .02)), f"url(#{cloth})")
		if end > .5 and which in p["pose"]["bent"] else "")
	return (seam
		+ crook
		+ piece(cloth, s, 0, -7, shade=.4, folds=folds)
		+ inside(s, path(brush(inner, 0, 30, 40, 34, 40, 30, 20, count=20), dark, opacity=.5, filter="url(#soft2)")))


def long_sleeve(cloth, end=.97, *ease, cuff=""):
	"""To the wrist; with a cuff of another cloth that looks out below."""
	def over(p, which):
		under = sewn(cuff, p, which, end - .05, min(1, end + .03), 8, 8) if cuff else ""
		return under + sewn(cloth, p, which, 0, end, *(ease or (4, 8, 8, 10, 11)), folds=elbow_folds(p["pose"], which))
	return over


def short_sleeve(cloth, end=.36, *ease):
	return lambda p, which: sewn(cloth, p, which, 0, end, *(ease or (2, 7, 12, 22)))


def rolled_sleeve(cloth):
	"""Turned up to the elbow."""
	return lambda p, which: (sewn(cloth, p, which, 0, .58, 4, 10, 12, 12, folds=elbow_folds(p["pose"], which)[:1])
		+ piece(cloth, sleeve(p["pose"], which, .54, .63, 15, 15), 0, -10, shade=.9))


def no_sleeve(p, which):
	return ""


def button(x, y, r=7, cloth="gold"):
	light, middle, dark, *_ = CLOTHS[cloth]
	return (f'<circle cx="{x}" cy="{y}" r="{r}" fill="{dark}"/>'
		f'<circle cx="{x - r * .12}" cy="{y - r * .2:.1f}" r="{r * .78:.1f}" fill="{middle}"/>'
		f'<circle cx="{x - r * .35:.1f}" cy="{y - r * .5:.1f}" r="{r * .3:.1f}" fill="{light}"/>')


def fur(cloth, outline, step=15, length=34, seed=2):
	"""Short hairs that point outwards and down, each over the one above it."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	r = random.Random(seed)
	edge = sample(points(outline) + points(outline)[:1], 90)
	centre, out = sum(edge) / len(edge), path(shape(outline), mix(middle, dark, .5))
	for z in sorted(scatter(outline, step, seed) + edge, key=lambda z: z.imag):
		away = z - centre
		way = away / (abs(away) or 1) * .7 + .6j + complex(r.uniform(-.35, .35), r.uniform(-.3, .3))
		size = length * r.uniform(.6, 1.2)
		lit = max(0, min(1, .45 + (away.real - away.imag) / 460 + r.uniform(-.18, .18)))
		out += path(
			brush([z - way * size * .4, z + way * size * .2 + r.uniform(-3, 3), z + way * size], 1, step * .46, .4,
				count=4),
			mix(dark, light, lit))
	return out
