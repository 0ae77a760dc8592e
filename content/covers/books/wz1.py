"""Nobody Shoots the Moon: two moons over a besieged city, and under one of them hangs a basket."""
import math
import random
from cast import PEOPLE
from looks import heroine
from pen import brush, mix, path
from stage import ground, shaded
from things import snow, stars, street
from view import clip, down, glow, name

BANNER = 492


def moon(x, y, r, seed):
	"""Lit from the upper left."""
	n, rnd, seas = name(), random.Random(seed), ""
	for _ in range(15):
		t, q, k = rnd.uniform(0, 6.3), r * math.sqrt(rnd.random()) * .9, r * rnd.uniform(.05, .24)
		# Towards the edge one sees them from the side.
		seas += (f'<ellipse transform="translate({x + q * math.cos(t):.0f} {y + q * math.sin(t):.0f}) '
			f'rotate({math.degrees(t):.0f})" rx="{k * math.sqrt(1 - (q / r) ** 2):.0f}" ry="{k:.0f}"/>')
	ball = f"M{x - r} {y}a{r} {r} 0 0 1 {2 * r} 0a{r} {r} 0 0 1 {-2 * r} 0z"
	light = (f'<radialGradient id="{n}" cx=".36" cy=".34" r=".74"><stop offset="0" stop-color="#fffdf2"/>'
		f'<stop offset=".55" stop-color="#f7e9d0"/><stop offset="1" stop-color="#b9b4e0"/></radialGradient>')
	return (glow(x, y, r * 2.5, "#a9c8ff", .8)
		+ light
		+ path(ball, f"url(#{n})")
		+ clip(ball, f'<g fill="#b08f9c" opacity=".3">{seas}</g>'))


def balloon(x, y, r):
	"""Silk, painted as the moon: only seams and ropes give it away."""
	s = moon(x, y, r, 5)
	for k in (-.86, -.56, -.19, .19, .56, .86):
		s += path(brush(f"{x},{y - r} {x + k * r:.0f},{y} {x + k * r * .3:.0f},{y + r * .97:.0f}", 1, 5, 3), "#8a6f8c",
			opacity=.5)
	return s


def basket(x, y, w, h):
	"""Willow, woven over and under its stakes."""
	outline = (f"M{x - w} {y}H{x + w}L{x + w * .88:.0f} {y + h - 26}q-8 26 -44 26H{x - w * .88 + 44:.0f}"
		f"q-36 0 -44 -26z")
	s = ""
	step, rows = w * 2 / 13, 9
	for row in range(rows):
		for k in range(-1, 14):
			a, b = x - w + (k + .5 * (row % 2)) * step, y + row * h / rows
			tone = mix("#d09a64", "#5c3448", min(1, abs(k - 9) / 12 + row * .045))
			s += path(
				brush(
					f"{a - step * .08:.0f},{b + h / rows * .6:.0f} {a + step / 2:.0f},{b + h / rows * .3:.0f} "
						f"{a + step * 1.08:.0f},{b + h / rows * .6:.0f}",
					h / rows * .5, h / rows * .92, h / rows * .5, count=7),
				tone)
	shade, dark = down(y, y + h, (0, "#1c1446", .5), (.25, "#1c1446", 0), (1, "#1c1446", .75))
	s = path(outline, "#3c2238") + clip(outline, s + shade + path(outline, dark))
	s += f'<rect x="{x - w - 10}" y="{y - 15}" width="{w * 2 + 20}" height="34" rx="17" fill="#6c3c3c"/>'
	for k in range(20):
		a = x - w - 8 + k * w * 2 / 20
		s += path(brush(f"{a:.0f},{y + 13} {a + w * .06:.0f},{y + 2} {a + w * .12:.0f},{y - 11}", 8, 19, 8, count=6),
			mix("#f0c08a", "#8a5448", min(1, abs(k - 13) / 14)))
	return s


def draw(stage):
	s = ground((0, "#060b2a"), (.3, "#15297a"), (.52, "#3560b8"), (.68, "#1c3584"), (1, "#0a1238")) + stars(170, 1150)
	for y, size, wall, cap in ((1560, 60, "#2a4796", "#6d8fd4"), (1640, 92, "#1f377f", "#5b7cc4"),
			(1780, 150, "#131f58", "#4a66ac")):
		s += (street(y, size, [wall, mix(wall, "#0a1238", .2)], [cap], [mix(wall, "#0a1238", .3)] * 7 + ["#d9a066"],
				seed=y, snow=cap)
			+ f'<rect x="-280" y="{y - 2}" width="1640" height="600" fill="{mix(wall, "#0a1238", .3)}"/>')
	s += moon(905, 890, 92, 8)
	x, y, r = 430, 640, 330
	s += balloon(x, y, r)
	for k in (-1, -.6, .6, 1):
		a, b = x + k * r * .93, y + r * math.sqrt(1 - (k * .93) ** 2)
		s += path(brush(f"{a:.0f},{b:.0f} {x + k * 224:.0f},1128", 4, 7), "#2c2050")
	women = (stage.person(PEOPLE["wz"]["Odile"], "happy", 520, 914, .57, flip=True, turn=3, low=1190)
		+ stage.person(heroine("wz"), "surprised", 348, 930, .57, turn=-3, low=1190))
	s += clip("M196 0H664V1142H196z", shaded(women, "#a9bcf4", .45, "#fff4d8"))
	return s + basket(x, 1128, 238, 88) + snow(190, free=((344, 960, 190), (524, 960, 190)))
