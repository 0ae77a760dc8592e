"""What stands in more than one place. What is drawn flat is measured in centimetres, with its foot at 0, 0."""
import random
from view import *
from pen import brush, crescent, group, mix, path, shape, stroke


def stand(view, p, drawing, turn=0, way=1):
	"""A flat drawing in the place, as large as it is there."""
	(x, y), k = view.spot(p), view.size(p) / 100
	return (f'<g transform="translate({x:.1f} {y:.1f}) rotate({turn}) scale({k * way:.3f} {k * view.flip:.3f})">'
		f'{drawing}</g>')


def paving(view, x0, x1, z0, z1, colours, seed=1, depth=.34, length=(.36, .6), share=.7):
	"""Stones in rows across the ground; between them one sees what lies below."""
	r, s, z = random.Random(seed), "", z0
	while z < z1:
		x, d = x0 + r.uniform(-.3, 0), depth * (1 + (z - z0) * .04)
		while x < x1:
			l = r.uniform(*length) * (1 + (z - z0) * .04)
			if r.random() < share:
				near, far = z + d * .06, z + d * .92
				s += view.face(
					[(a, 0, b)
						for a, b in ((x + .04, near + .03), (x + l / 2, near), (x + l - .04, near + .03),
							(x + l - .02, (near + far) / 2), (x + l - .04, far - .03), (x + l / 2, far),
							(x + .04, far - .03), (x + .02, (near + far) / 2))],
					r.choice(colours))
			x += l
		z += d
	return s


def couple(gown, rim, coat, skin):
	"""Two who dance. The light falls on her gown."""
	man = shape("18,-174 26,-165 21,-153 20,-147! 30,-140 34,-110 30,-78 33,-2! 12,-2! 12,-70 6,-100 4,-140 14,-148! "
		"10,-162")
	arm = shape("-2,-146! -24,-136 -44,-146! -46,-140! -26,-129 0,-136!")
	head = "M-11 -154a7 8.5 0 1 1 14 0a7 8.5 0 1 1 -14 0zM0 -161a4.5 4.5 0 1 1 9 0a4.5 4.5 0 1 1 -9 0zM-5 -149h5v8h-5z"
	dress = shape("-8,-146! 4,-144! 9,-126 4,-108! 22,-76 44,-30 58,-3! 20,2 -30,1 -52,-4! -36,-50 -18,-88 -8,-108! "
		"-12,-130")
	light = shape("4,-108! 22,-76 44,-30 58,-3! 40,0! 28,-40 12,-78")
	return path(man, coat) + path(dress, gown) + path(light, rim) + path(head, skin) + path(arm, coat)


def case(w, a, b, wide, high, colour, out=.42, back=.06):
	"""A suitcase on a board, with straps and brass."""
	dark = mix(colour, "#10142c", .45)
	s = w.box(a, b, a + wide, b + high, out, colour, dark, top=mix(colour, "#ffe8c0", .35), back=back)
	for t in (.18, .76):
		s += (w.fill(rect(a + wide * t, b, a + wide * t + .05, b + high), dark, out + .004)
			+ w.fill(rect(a + wide * t - .01, b + high * .52, a + wide * t + .06, b + high * .68), "#f0c878",
				out + .008))
	return s + w.fill(rect(a + wide * .42, b + high * .74, a + wide * .62, b + high * .86), dark, out + .006)


def cloud(x, y, w, h, colour, opacity, r):
	top = " ".join(f"{x - w / 2 + w * i / 9:.0f},{y - h * math.sin(math.pi * i / 9) ** .6 * r.uniform(.4, 1):.0f}"
		for i in range(1, 9))
	return path(
		shape(f"{x - w / 2},{y}! {top} {x + w / 2},{y}! {x + w * .2},{y + h * .14:.0f} {x - w * .2},{y + h * .1:.0f}"),
		colour, opacity=opacity)


def clock(x, y, k, hour, minute, rim="#d6a556", face="#fff4da", ink="#38204d"):
	"""k: its radius."""
	s = (f'<circle cx="{x + .08 * k:.1f}" cy="{y + .06 * k:.1f}" r="{1.06 * k:.1f}" fill="{ink}" opacity=".6"/>'
		f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{k:.1f}" fill="{rim}"/>'
		f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{.88 * k:.1f}" fill="{face}"/>')
	for i in range(12):
		t, a = math.pi * i / 6, .6 if i % 3 == 0 else .68
		s += stroke(
			f"M{x + a * k * math.sin(t):.1f} {y - a * k * math.cos(t):.1f}L{x + .78 * k * math.sin(t):.1f} "
				f"{y - .78 * k * math.cos(t):.1f}",
			ink, round((.08 if i % 3 == 0 else .04) * k, 1))
	for t, l, w in ((hour + minute / 60, .44, .1), (minute / 5, .66, .06)):
		t *= math.pi / 6
		s += stroke(
			f"M{x - .12 * k * math.sin(t):.1f} {y + .12 * k * math.cos(t):.1f}L{x + l * k * math.sin(t):.1f} "
				f"{y - l * k * math.cos(t):.1f}",
			ink, round(w * k, 1))
	return s + f'<circle cx="{x:.1f}" cy="{y:.1f}" r="{.07 * k:.1f}" fill="{rim}"/>'
