"""Things and weather that more than one cover shows."""
import math
import random
from pen import brush, group, mix, path, stroke
from view import down, flame, glow


def stars(count, low, seed=1, colour="#fff"):
	r = random.Random(seed)
	s = "".join(f'<circle cx="{r.uniform(-250, 1330):.0f}" cy="{r.uniform(0, low):.0f}" r="{r.uniform(.8, 3):.1f}" '
			f'fill="{colour}" opacity="{r.uniform(.3, 1):.2f}"/>'
		for _ in range(count))
	for _ in range(count // 16):
		x, y, k = r.uniform(40, 1040), r.uniform(340, low), r.uniform(9, 20)
		s += sparkle(x, y, k, colour)
	return s


def sparkle(x, y, k, colour="#fff"):
	return (f'<path transform="translate({x:.0f} {y:.0f}) scale({k:.1f})" d="M0 -1Q.1 -.1 1 0Q.1 .1 0 1Q-.1 .1 -1 0'
		f'Q-.1 -.1 0 -1z" fill="{colour}"/>')


def snow(count, seed=3, free=()):
	"""Flakes; none falls on the faces, which are circles (x, y, radius)."""
	r, s = random.Random(seed), ""
	for _ in range(count):
		x, y, k = r.uniform(-250, 1330), r.uniform(0, 1900), 2 + 7 * r.random() ** 4
		if all(math.dist((x, y), face[:2]) > face[2] for face in free):
			s += f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{k:.1f}" fill="#fff" opacity="{r.uniform(.4, .95):.2f}"/>'
	return s


def rain(count, seed=2, colour="#d8ecff", slant=.18, top=0, low=1920, left=-250, right=1330):
	r, s = random.Random(seed), ""
	for _ in range(count):
		x, y, k = r.uniform(left, right), r.uniform(top, low), r.uniform(30, 110)
		s += (f'<path d="M{x:.0f} {y:.0f}l{-k * slant:.0f} {k:.0f}" stroke="{colour}" '
			f'stroke-width="{r.uniform(1.2, 3):.1f}" opacity="{r.uniform(.15, .6):.2f}"/>')
	return s


def dusk(top, height, colour="#190b33", strength=1):
	"""From here down it gets dark, and stays dark: this is where the words stand."""
	shade, fill = down(top, top + height, (0, colour, 0), (1, colour, strength))
	return shade + f'<rect x="-280" y="{top}" width="1640" height="{1990 - top}" fill="{fill}"/>'


def candle(x, y, height, width=34, colour="#fff3dc"):
	s = glow(x, y - height - 30, height * 1.5 + 120, "#ffb25c", .75)
	s += (path(f"M{x - width / 2} {y}V{y - height}Q{x} {y - height - 12} {x + width / 2} {y - height}V{y}z", colour)
		+ path(f"M{x - width / 2} {y}V{y - height}h{width * .3:.0f}V{y}z", mix(colour, "#a85a6c", .4)))
	s += path(
		f"M{x + width * .2:.0f} {y - height}h{width * .3:.0f}v{height * .3:.0f}"
			f"q{-width * .16:.0f} 16 {-width * .3:.0f} 0z",
		mix(colour, "#ffffff", .6))
	return (s
		+ f'<path d="M{x} {y - height - 2}v-12" stroke="#4a2030" stroke-width="4"/>'
		+ flame(x, y - height - 8, width * 1.7))


def sheet(x, y, size, turn, lines=7, colour="#fff8ea", ink="#4a3f78", seed=1):
	"""A written page."""
	r = random.Random(seed)
	s = (path("M-100 -130H100V130H-100z", mix(colour, "#5a3a70", .35), transform="translate(7 10)", opacity=.5)
		+ path("M-100 -130H100V130H-100z", colour)
		+ path("M-100 -130H-70V130H-100z", mix(colour, "#a87890", .25)))
	for i in range(lines):
		w = r.uniform(110, 150) if i < lines - 1 else 60
		y0 = -92 + i * 200 / lines
		s += stroke(f"M-78 {y0:.0f}" + "".join(f"q5 {r.choice((-9, -14, -6))} 10 0t8 0" for _ in range(int(w / 18))),
			ink, 3.4)
	return f'<g transform="translate({x} {y}) rotate({turn}) scale({size})">{s}</g>'


def steam(x, y, height, colour="#ffffff", opacity=.5):
	s = path(
		brush(
			f"{x},{y} {x - height * .12:.0f},{y - height * .3:.0f} {x + height * .12:.0f},{y - height * .62:.0f} "
				f"{x},{y - height}",
			2, height * .08, height * .07, 1),
		colour, opacity=opacity)
	return group(s, filter="url(#soft3)")


def house(x, y, w, h, wall, roof, panes, floors=3, across=2, snow="", seed=1):
	"""A narrow house with its gable to the street, standing at the height y. Panes: colours of its windows."""
	r, top, dark, light = random.Random(seed), y - h, mix(wall, "#1c1040", .35), mix(wall, "#ffffff", .25)
	s = path(f"M{x + w * .7:.0f} {top - w * .1:.0f}v{-w * .42:.0f}h{w * .12:.0f}v{w * .56:.0f}z", dark)
	s += (path(f"M{x} {y}V{top}L{x + w / 2} {top - w * .5:.0f}L{x + w} {top}V{y}z", wall)
		+ path(f"M{x} {y}V{top}l{w * .06:.0f} {-w * .06:.0f}V{y}z", light)
		+ path(f"M{x + w} {y}V{top}l{-w * .1:.0f} {-w * .1:.0f}V{y}z", dark))
	s += path(
		f"M{x - w * .06:.0f} {top + w * .04:.0f}L{x + w / 2} {top - w * .54:.0f}L{x + w * 1.06:.0f} {top + w * .04:.0f}"
			f"V{top - w * .07:.0f}L{x + w / 2} {top - w * .66:.0f}L{x - w * .06:.0f} {top - w * .07:.0f}z",
		snow or roof)
	s += (f'<circle cx="{x + w / 2}" cy="{top - w * .18:.0f}" r="{w * .07:.0f}" fill="{r.choice(panes)}" '
		f'stroke="{light}" stroke-width="{w * .02:.1f}"/>')
	step, pane = h / floors, w * .5 / across
	for floor in range(floors):
		for k in range(across):
			a, b = x + w * (k + .5) / across - pane / 2, top + step * floor + step * .2
			s += (f'<rect x="{a:.0f}" y="{b:.0f}" width="{pane:.0f}" height="{step * .56:.0f}" '
				f'fill="{r.choice(panes)}" stroke="{light}" stroke-width="{w * .022:.1f}"/>')
			s += (stroke(f"M{a + pane / 2:.0f} {b:.0f}v{step * .56:.0f}M{a:.0f} {b + step * .24:.0f}h{pane:.0f}", light,
					round(w * .014, 1))
				+ f'<rect x="{a - pane * .1:.0f}" y="{b + step * .56:.0f}" width="{pane * 1.2:.0f}" '
					f'height="{w * .03:.0f}" fill="{snow or light}"/>')
	return s


def street(y, size, walls, roofs, panes, seed=1, **more):
	"""A row of houses from side to side."""
	r, s, x = random.Random(seed), "", -300
	while x < 1380:
		w = round(size * r.uniform(.8, 1.15))
		s += house(x, y, w, round(size * r.uniform(.9, 1.8)), r.choice(walls), r.choice(roofs), panes, floors=2,
			seed=r.randrange(99), **more)
		x += w
	return s
