"""Nobody Shoots the Moon: two moons over a besieged city, and under one of them hangs a basket."""
import math
import random
from cast import PEOPLE
from looks import heroine
from pen import brush, mix, path, stroke
from stage import ground, shaded
from things import snow, stars, street
from view import clip, glow

BANNER = 430


def moon(x, y, r, seed):
	s = glow(x, y, r * 2.6, "#a9c8ff", .75) + f'<circle cx="{x}" cy="{y}" r="{r}" fill="#fff6dc"/>'
	rnd, spots = random.Random(seed), ""
	for _ in range(13):
		t, q, k = rnd.uniform(0, 6.3), r * math.sqrt(rnd.random()) * .86, r * rnd.uniform(.05, .2)
		spots += f'<ellipse cx="{x + q * math.cos(t):.0f}" cy="{y + q * math.sin(t):.0f}" rx="{k:.0f}" ry="{k * .86:.0f}" fill="#e9d7c0" opacity=".7"/>'
	return s + spots


def balloon(x, y, r):
	"""Silk, painted as the moon: only seams and ropes give it away."""
	s = moon(x, y, r, 5)
	for k in (-.82, -.5, -.17, .17, .5, .82):
		s += stroke(f"M{x} {y - r}C{x + k * r * 1.3:.0f} {y - r * .6:.0f} {x + k * r * 1.3:.0f} {y + r * .6:.0f} {x + k * 60:.0f} {y + r}", "#b9a08c", 3, opacity=.7)
	s += path(f"M{x - r} {y}A{r} {r} 0 0 0 {x + r} {y}A{r} {r * .78:.0f} 0 0 1 {x - r} {y}z", "#6f7cc0", opacity=.42)
	return s


def basket(x, y, w, h):
	"""Willow, woven over and under its stakes."""
	outline, s = f"M{x - w} {y}H{x + w}L{x + w * .86:.0f} {y + h}H{x - w * .86:.0f}z", ""
	step, rows = w * 2 / 13, 9
	for row in range(rows):
		for k in range(-1, 14):
			a, b = x - w + (k + .5 * (row % 2)) * step, y + row * h / rows
			tone = mix("#d09a64", "#5c3448", min(1, abs(k - 9) / 12 + row * .045))
			s += path(brush(f"{a - step * .08:.0f},{b + h / rows * .6:.0f} {a + step / 2:.0f},{b + h / rows * .3:.0f} {a + step * 1.08:.0f},{b + h / rows * .6:.0f}", h / rows * .5, h / rows * .92, h / rows * .5, count=7), tone)
	s = path(outline, "#3c2238") + clip(outline, s)
	s += f'<rect x="{x - w - 10}" y="{y - 15}" width="{w * 2 + 20}" height="34" rx="17" fill="#6c3c3c"/>'
	for k in range(20):
		a = x - w - 8 + k * w * 2 / 20
		s += path(brush(f"{a:.0f},{y + 13} {a + w * .06:.0f},{y + 2} {a + w * .12:.0f},{y - 11}", 8, 19, 8, count=6), mix("#f0c08a", "#8a5448", min(1, abs(k - 13) / 14)))
	return s


def draw(stage):
	s = ground((0, "#070c2c"), (.25, "#14246a"), (.55, "#4a72c4"), (.68, "#b4cef4"), (.8, "#1c2c68"), (1, "#0a1238")) + stars(150, 900)
	s += moon(905, 520, 96, 5)
	for y, size, wall, cap, lit in ((1330, 70, "#7d9ad8", "#dfeafd", 0), (1450, 108, "#3c58a8", "#cfdef9", 1), (1640, 176, "#1a2a6c", "#b9cdf4", 1)):
		s += street(y, size, [wall, mix(wall, "#0a1238", .2)], [cap], [mix(wall, "#0a1238", .3)] * 5 + ["#ffc46c"] * lit, seed=y, snow=cap) + f'<rect x="-280" y="{y - 2}" width="1640" height="600" fill="{mix(wall, "#0a1238", .3)}"/>'
	x, top = 430, 560
	s += balloon(x, top, 262)
	for k in (-1, -.62, .62, 1):
		a, b = x + k * 236, top + 116 + (1 - abs(k)) * 250
		s += stroke(f"M{a:.0f} {b:.0f}L{x + k * 232:.0f} 1160", "#3a2c58", 7) + stroke(f"M{a + 2:.0f} {b:.0f}L{x + k * 232 + 2:.0f} 1160", "#e8d4b8", 2)
	women = stage.person(PEOPLE["wz"]["Odile"], "happy", 524, 905, .6, flip=True, turn=3, low=1190) + stage.person(heroine("wz"), "surprised", 344, 925, .6, turn=-3, low=1190)
	s += clip("M196 0H664V1165H196z", shaded(women, "#a9bcf4", .45, "#fff4d8"))
	return s + basket(x, 1150, 250, 210) + snow(190, free=((344, 925, 130), (524, 905, 130)))
