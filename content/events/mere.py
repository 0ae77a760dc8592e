"""The mere through the year: the same hills, the same boat, and two people who won't get out of it."""
import random
from body import FOLDED, HEART
from cloth import CLOTHS
from people import NOEL, ROSE, like
from pen import brush, crescent, inside, line, mix, path, sample, shape, stroke
from stage import placed
from view import glow, name

HORIZON, WATER = 800, 1020
# Where the cypresses stand on the two shores, and how large they are.
CYPRESSES = ((-60, 770, .8), (-10, 764, 1), (44, 768, .7), (1010, 782, .76), (1060, 770, 1.02), (1120, 760, .84))


def sphere(x, y, r, light, edge, halo, strength=.9):
	"""The moon, or the sun behind haze."""
	n = name()
	s = glow(x, y, r * 3.6, halo, strength)
	return (s
		+ (f'<radialGradient id="{n}" cx=".42" cy=".36" r=".75"><stop offset="0" stop-color="{light}"/>'
			f'<stop offset=".7" stop-color="{light}"/><stop offset="1" stop-color="{edge}"/></radialGradient>'
			f'<circle cx="{x}" cy="{y}" r="{r}" fill="url(#{n})"/>'))


def craters(x, y, r, colour):
	return "".join(f'<ellipse cx="{x + r * a:.0f}" cy="{y + r * b:.0f}" rx="{r * c:.0f}" ry="{r * c * .86:.0f}" '
			f'fill="{colour}" opacity=".35"/>'
		for a, b, c in ((-.3, -.36, .17), (.06, -.5, .08), (.34, -.2, .2), (-.52, .08, .1), (.02, .16, .13),
			(.5, .26, .08), (-.24, .46, .16), (.22, .56, .07)))


def upright(top, low, *stops):
	"""A gradient from one height to another."""
	n = name()
	return (n,
		f'<linearGradient id="{n}" gradientUnits="userSpaceOnUse" x1="0" y1="{top}" x2="0" y2="{low}">'
			+ "".join(f'<stop offset="{o}" stop-color="{c}"/>' for o, c in stops)
			+ "</linearGradient>")


def hills(far, near, mist):
	"""Two chains of hills, the castle on the first, cypresses before the second."""
	n, g = upright(HORIZON - 190, HORIZON, (0, far), (1, mix(far, mist, .7)))
	m, h = upright(HORIZON - 130, HORIZON, (0, near), (1, mix(near, mist, .4)))
	s = (g
		+ h
		+ castle(196, 690, 1.05, mix(far, near, .35), "#ffe9b8")
		+ path(
			shape("-300,810! -300,690 -180,660 -40,684 90,650 200,668 330,700 470,716 600,742 760,722 900,690 1040,668 "
				"1180,690 1380,650! 1380,810!"),
			f"url(#{n})"))
	s += (path(shape("-300,810! -300,740 -160,720 0,738 150,768 320,792 400,804!"), f"url(#{m})")
		+ path(shape("1380,810! 1380,700 1250,706 1120,736 980,768 820,790 700,804!"), f"url(#{m})"))
	return s


def castle(x, y, k, stone, light):
	"""Where all balls take place."""
	s = path("M-92 14V-46H-70V-96L-58 -132L-46 -96V-60H-26V-150L-8 -206L10 -150V-72H34V-110L48 -148L62 -110V-52H86V14z",
		stone)
	s += "".join(f'<path d="M{a} {b}v-11a4 4 0 0 1 8 0v11z" fill="{light}"/>'
		for a, b in ((-62, -66), (-12, -118), (-12, -76), (44, -76), (-40, -26), (16, -30), (66, -22)))
	return placed(s, x, y, k)


def cypress(x, y, k, colour, light):
	outline = "0,6! -22,-8 -27,-60 -15,-128 0,-186! 15,-128 27,-60 22,-8"
	return placed(path(shape(outline), colour) + crescent(outline, -7, 3, light, opacity=.6), x, y, k)


def glints(x, top, low, colour, seed=1, wide=60, count=46):
	"""Light on the water, in broken lines that widen towards the eye."""
	r, s = random.Random(seed), ""
	for i in range(count):
		t = (i / count) ** 1.2
		y, spread = top + (low - top) * t, wide * (1 + 3.4 * t)
		w, at = r.uniform(.25, 1) * (26 + 80 * t), x + r.gauss(0, .5) * spread
		s += (f'<ellipse cx="{at:.0f}" cy="{y:.0f}" rx="{w:.0f}" ry="{1.6 + 2.8 * t:.1f}" fill="{colour}" '
			f'opacity="{.8 - .55 * t:.2f}"/>')
	return s


def water(*stops):
	n, g = upright(HORIZON, 1920, *stops)
	return g + f'<rect x="-280" y="{HORIZON}" width="1640" height="1180" fill="url(#{n})"/>'


def feather(light, dark, quill="#f0c878"):
	"""The quill that is the boat's mast. Its point is its foot, at (0, 0)."""
	spine = "0,0 -6,-200 -24,-420 -80,-640 -190,-800"
	vane = ("-16,-170! 30,-250 52,-380 28,-520 -34,-660 -120,-760 -200,-812! -222,-760 -206,-650 -170,-520 -120,-380 "
		"-70,-260")
	lines = ""
	z = sample(spine, 40)
	for i in range(9, 39):
		along = (z[min(i + 1, 39)] - z[i - 1]) / abs(z[min(i + 1, 39)] - z[i - 1])
		for side in (-1, 1):
			end = z[i] + along * 96 + side * 1j * along * 100
			lines += path(brush([z[i], z[i] + along * 40 + side * .6j * along * 60, end], 1, 3.4, .6, count=5), dark,
				opacity=.42)
	s = (path(shape(vane), light)
		+ inside(vane,
			lines
				+ path(brush("-70,-260 -120,-380 -170,-520 -206,-650", 10, 50, 60, 10), dark, opacity=.35,
					filter="url(#soft8)")))
	return s + path(brush(spine, 15, 12, 9, 5, 1), "#9a6434") + path(brush(spine, 8, 7, 5, 3, 1), quill)


def hull(wood="#2a1858", rim="#e9b45c", light="#5a3f9c"):
	"""The boat, seen from the side; it floats at the height 0."""
	body = ("-420,-214! -404,-168 -352,-112 -262,-86 0,-70 262,-86 352,-112 404,-168 420,-214! 412,-120 350,-30 250,22 "
		"0,40 -250,22 -350,-30 -412,-120")
	planks = "".join(path(
			brush(
				f"-410,{-150 + d} -330,{-74 + d} -220,{-46 + d} 0,{-34 + d} 220,{-46 + d} 330,{-74 + d} 410,{-150 + d}",
				1, 4, 1, count=20),
			"#120a2c", opacity=.8)
		for d in (4, 34, 62))
	s = (path(shape(body), wood)
		+ inside(body,
			planks
				+ path(brush("-420,-60 -250,40 0,60 250,40 420,-60", 30, 60, 30), "#0c0624", opacity=.6,
					filter="url(#soft8)")))
	s += path(brush("-300,-62 0,-44 300,-62", 1, 8, 1), light, opacity=.5)
	for w, c in ((17, "#8a5424"), (9, rim)):
		s += path(
			brush("-422,-216 -404,-166 -352,-110 -262,-84 0,-68 262,-84 352,-110 404,-166 422,-216", w, w, w, count=40),
			c)
		s += "".join(stroke(
				line(f"{d * 420},-212 {d * 436},-252 {d * 470},-262 {d * 486},-236 {d * 468},-216 {d * 452},-230"), c,
				w * .8)
			for d in (-1, 1))
	return s


def afloat(boat, x, y, size, shade, shine):
	"""On the water, with its darkness below it."""
	s = (f'<ellipse cx="{x}" cy="{y + 26 * size:.0f}" rx="{430 * size:.0f}" ry="{44 * size:.0f}" fill="{shade}" '
		f'opacity=".75" filter="url(#soft8)"/>')
	r = random.Random(5)
	ripples = "".join(path(brush(f"{x + a - w},{y + b} {x + a},{y + b + 4} {x + a + w},{y + b}", .5, 5, .5, count=8),
			shine, opacity=.7)
		for a, b, w in ((r.uniform(-300, 300) * size, r.uniform(20, 84) * size, r.uniform(40, 130) * size)
			for _ in range(11)))
	return s + placed(boat, x, y, size) + ripples


# Who sits in it.
HER = like(ROSE, pose=HEART)
HIM = like(NOEL, pose=FOLDED)


def straw_hat(p):
	"""Wide enough for two, worn by one."""
	brim = ("-300,-92! -270,-140 -120,-176 20,-184 160,-172 270,-132 300,-80! 240,-104 120,-126 10,-134 -120,-128 "
		"-240,-108")
	crown = "-176,-150! -190,-250 -140,-322 10,-342 150,-318 194,-246 186,-146! 60,-186 -60,-186"
	weave = "".join(path(brush(f"-200,{y} 0,{y - 40} 210,{y + 4}", 1, 5, 1), "#b07f3a", opacity=.45)
		for y in range(-330, -120, 22))
	s = (path(shape(crown), "#f3cf86")
		+ inside(crown,
			weave
				+ path(brush("-170,-150 -190,-250 -140,-320", 50, 60, 30), "#a86a34", opacity=.5,
					filter="url(#soft10)")))
	s += path(shape("-182,-190! 0,-236 192,-186! 190,-140! 0,-190 -178,-144!"), "#c23768")
	return (s
		+ path(shape(brim), "#f8dc9c")
		+ crescent(brim, 0, -12, "#b98042", opacity=.6)
		+ path(brush("-280,-112 -100,-170 40,-180 280,-108", 1, 6, 1), "#fff3cf", opacity=.9))


def scarf(cloth):
	"""Knitted, round the neck, with one end in the wind."""
	light, middle, dark, deep, shine = CLOTHS[cloth]
	s = ""
	for outline in ("520,440! 600,470 640,560 628,690! 566,690! 574,590 540,520 480,480!",
			"290,400! 330,440 410,462 500,440 540,396! 566,440 548,498 470,524 400,530 320,516 268,470 270,420!"):
		ribs = "".join(path(brush([z, z + complex(8, 60)], 2, 5, 2, count=3), dark, opacity=.6)
			for z in sample("262,410 330,450 410,470 500,450 570,400", 26))
		s += (path(shape(outline), deep, opacity=.35, transform="translate(-4 12)")
			+ path(shape(outline), middle)
			+ inside(outline,
				ribs if outline.startswith("290")
					else "".join(path(brush(f"560,{v} 640,{v + 4}", 2, 5, 2, count=3), dark, opacity=.6)
						for v in range(470, 700, 17)))
			+ crescent(outline, -6, 8, light, opacity=.7))
	s += "".join(stroke(f"M{570 + 11 * i} 690l-4 34", middle, 6) for i in range(6))
	return s
