"""The lost property office of a station, today, in the rain. Light: a green lamp, and a train that is leaving."""
import random
from scenery import *

LAMP = (.1, 3.25, 4.9)
V = View(1536, 1920, 790, 1060, 1250, eye=1.55, air="#1c5058", clear=110, dim=.52,
	lamps=((LAMP, "#ffcf84", 2.5, 1.15),))
BACK, LEFT, RIGHT, HIGH = 6.4, -2.75, 2.7, 4.7
W = Plane(V, (0, 0, BACK), (1, 0, 0))
WOOD, EDGE, DEEP = "#3a8088", "#84b8a8", "#0c2430"


def tag(x, y, turn=0):
	"""What hangs on everything here."""
	return (f'<g transform="translate({x} {y}) rotate({turn})">'
		+ stroke("M0 -9Q-2 -4 0 1", "#d8344c", 1.2)
		+ path("M-5 3L-2.5 0H2.5L5 3V15H-5z", "#fff0c8")
		+ stroke("M-2.6 7H2.6M-2.6 10H1", "#5a4668", .9)
		+ "</g>")


def umbrella(colour, long=78):
	"""Closed; hangs by its crook."""
	body = (f"-3,15! 3,15! 7,{long * .45:.0f} 4,{long * .8:.0f} .6,{long - 4}! -.6,{long - 4}! -5,{long * .8:.0f} "
		f"-7,{long * .45:.0f}")
	s = (stroke("M0 20V4q0 -7 -6 -7q-5 0 -5 6", "#8a5230", 2.6)
		+ stroke(f"M0 {long - 6}V{long}", "#e8d8b8", 1.6)
		+ path(shape(body), colour)
		+ crescent(body, 3, 0, mix(colour, "#0c1830", .5))
		+ crescent(body, -2.2, 0, mix(colour, "#ffffff", .42)))
	return (s
		+ path(
			f"M-6.6 {long * .42:.0f}Q0 {long * .46:.0f} 6.6 {long * .4:.0f}v3.4"
				f"Q0 {long * .46 + 4:.0f} -6.6 {long * .42 + 3:.0f}z",
			mix(colour, "#ffffff", .35)))


def trombone():
	"""Stands on its bell until somebody remembers it."""
	tube = "M0 -14V-104A7.5 7.5 0 0 1 15 -104V-24A6 6 0 0 0 27 -24V-94"
	s = "".join(stroke(tube, c, w, transform=f"translate({d} 0)")
		for c, w, d in (("#7a4420", 4.2, 0), ("#eab050", 2.9, 0), ("#fff4c4", .9, .6)))
	bell = "-1.4,-30! 1.4,-30! 2.4,-16 7,-6 19,0! -19,0! -7,-6 -2.4,-16"
	s += (path(shape(bell), "#eab050")
		+ crescent(bell, 3.4, 0, "#a0622c")
		+ crescent(bell, -2.2, 0, "#fff0b8")
		+ '<ellipse cy=".4" rx="19" ry="2.2" fill="#8a4e24"/>')
	return (s + stroke("M0 -86H15M15 -52H27", "#c88c3c", 1.9) + path("M24 -94h6l-1.3 -7h-3.4z", "#f4d88c")
		+ tag(30, -80, 8))


def hat(colour, band):
	s = (f'<ellipse cy="-2" rx="19" ry="2.8" fill="{mix(colour, "#0c1830", .35)}"/>'
		+ path("M-11 -3Q-12 -18 -4.5 -18Q0 -15.5 4.5 -18Q12 -18 11 -3z", colour)
		+ path("M4 -18Q12 -18 11 -3H6Q8 -14 4 -18z", mix(colour, "#ffe8c0", .4)))
	return s + path("M-11.4 -8Q0 -5.6 11.4 -8v5Q0 -.6 -11.4 -3z", band)


def globe():
	s = stroke("M-9 0H9M0 0V-6", "#8a5230", 2.6) + stroke("M-15 -22A15.5 15.5 0 0 0 9 -9.5", "#eab050", 1.6)
	return (s
		+ '<circle cy="-22" r="14" fill="#4a90b8"/>'
		+ path("M-9 -32q8 -5 13 1q-2 8 -8 7q-2 6 -7 1zM2 -20q9 -2 10 4q-4 9 -8 8q-4 -6 -2 -12z", "#a8cc84")
		+ path("M-14 -22A14 14 0 0 0 8 -10.5A16 16 0 0 1 -8 -33.5A14 14 0 0 0 -14 -22z", "#1c4468", opacity=".5"))


def cage():
	"""Its bird is lost too."""
	bars = "".join(stroke(f"M{x} -2V-24Q{x} -36 0 -40", "#f0cd8a", 1) for x in (-13, -8.6, -4.3, 0, 4.3, 8.6, 13))
	return (stroke("M0 -40v-5", "#eab050", 1.6)
		+ '<circle cy="-47" r="2.4" fill="none" stroke="#eab050" stroke-width="1.2"/>'
		+ bars
		+ path("M-14 -3H14V0H-14zM-13.4 -21H13.4V-19.6H-13.4z", "#eab050")
		+ stroke("M-5 -12H5M-5 -12V-26M5 -12V-26", "#8a5230", 1))


def skis():
	return ("".join(path(f"M{x} 0V-142q0 -10 5 -15q3 4 2 15V0z", c) + stroke(f"M{x + 1.4} -4V-140", "#ffe8c8", .8)
			for x, c in ((-9, "#c8443c"), (2, "#d8583c")))
		+ stroke("M-10 -60H10", "#f0cd8a", 2.4)
		+ tag(12, -58, -6))


def shelf(a0, a1, b, deep=.46):
	return (W.fill(rect(a0, b - .3, a1, b - .05), DEEP, .012, opacity=.45)
		+ W.box(a0, b - .06, a1, b, deep, WOOD, "#1f5260", top=EDGE, under="#123844"))


def hatch():
	"""The window to the platform. The 8:15 is late, and leaves without him."""
	o = arch(-.92, 1.0, 1.02, 3.1, .34)
	far = path(W.d(rect(-6, -2, 6, 6), -.5), "#123a68") + W.fill(rect(-6, 3.0, 6, 6), "#0c2850", -1.2)
	x, y = V.spot(W.at(.6, 3.0, -1.4))
	# A carriage goes by: its windows, and somebody who looks at his newspaper.
	c = -2.2
	far += (path(W.d(rect(-6, .2, 6, 3.05), c), "#8a2f4c") + path(W.d(rect(-6, 2.9, 6, 3.3), c), "#4a2448")
		+ path(W.d(rect(-6, 1.36, 6, 1.42), c), "#f0c89c"))
	for i in range(-3, 4):
		a = i * 1.16 + .1
		far += (path(W.d(arch(a - .5, 1.56, a + .5, 2.72, .12), c), "#f0c89c")
			+ path(W.d(arch(a - .44, 1.62, a + .44, 2.66, .1), c), "#ffc56c")
			+ path(W.d(rect(a - .44, 2.3, a + .44, 2.6), c), "#ffe0a0"))
		if i in (-1, 1):
			far += (path(W.d(disc(a + .1, 2.08, .12), c), "#7a3a4c")
				+ path(W.d([(a - .12, 1.6), (a - .1, 1.86), (a + .3, 1.86), (a + .36, 1.6)], c), "#4a2448")
				+ (path(W.d([(a - .34, 1.66), (a - .34, 2.02), (a + .12, 1.98), (a + .12, 1.62)], c), "#fff4e0")
					if i < 0 else ""))
	far += glow(x, y, 260, "#ffb868", .7)
	r, drops = random.Random(4), ""
	for _ in range(170):
		u, v, l = r.uniform(560, 1040), r.uniform(560, 1180), r.uniform(26, 84)
		drops += f"M{u:.0f} {v:.0f}l{-l * .16:.1f} {l:.1f}"
	far += stroke(drops, "#d8f0ff", 2, opacity=.5)
	s = (W.fill(arch(-1.1, .9, 1.2, 3.28, .4), EDGE, .02)
		+ W.fill(arch(-1.04, .9, 1.14, 3.22, .38), "#2a6470", .025)
		+ W.recess(o, .34, "#1f5260", far, floor="#c8e0bc"))
	# A sliding pane, half up, with the evening's drops on it.
	s += (W.fill(rect(-.92, 2.04, 1.02, 2.1), EDGE, -.1)
		+ W.fill([(-.7, 2.1), (-.1, 2.1), (.5, 3.1), (-.1, 3.1)], "#ffffff", -.1, opacity=.1)
		+ W.fill(rect(.03, 2.04, .07, 3.1), EDGE, -.1))
	return s


def room():
	left, right = Plane(V, (LEFT, 0, 0), (0, 0, 1)), Plane(V, (RIGHT, 0, 0), (0, 0, 1))
	s = f'<rect x="-60" y="-60" width="1660" height="2040" fill="{DEEP}"/>'
	s += V.wash([(LEFT, HIGH, 1), (RIGHT, HIGH, 1), (RIGHT, HIGH, BACK), (LEFT, HIGH, BACK)], "#2f6c74",
		(0, HIGH, BACK), (0, HIGH, 1.5))
	for i in range(-4, 5):
		s += V.face([(i * .62, HIGH, 1), (i * .62 + .03, HIGH, 1), (i * .62 + .03, HIGH, BACK), (i * .62, HIGH, BACK)],
			"#123844")
	s += (W.wash(rect(LEFT, 0, RIGHT, HIGH), "#2f7078")
		+ "".join(W.fill(rect(a * .22, 0, a * .22 + .018, HIGH), "#1c5058", .004) for a in range(-12, 13)))
	# The side walls: pigeonholes from floor to ceiling, each with something in it.
	r = random.Random(6)
	for w in (left, right):
		s += w.wash(rect(1.2, 0, BACK, HIGH), "#1f5560")
		for j in range(6):
			b = .5 + j * .7
			for i in reversed(range(6)):
				a = 1.75 + i * .78
				c = r.choice(("#b8543c", "#d89a44", "#5c8c6c", "#3c5a98", "#8a3c54", "#c8784c"))
				s += w.fill(rect(a + .03, b, a + .75, b + .62), DEEP, .01)
				if r.random() < .85:
					s += (w.box(a + .1, b + .02, a + r.uniform(.45, .7), b + r.uniform(.24, .5), .2, c,
							mix(c, DEEP, .5), top=mix(c, "#ffe8c0", .4), back=.01)
						+ w.fill(rect(a + .2, b + .12, a + .36, b + .24), "#fff0c8", .205))
			s += w.box(1.2, b - .06, BACK, b, .24, WOOD, "#1f5260", top=EDGE, under="#123844")
		s += w.box(1.2, HIGH - .22, BACK, HIGH, .1, "#2f7078", "#1f5260", under="#123844")
	return s


def things():
	s = W.box(LEFT, 3.72, RIGHT, 3.78, .5, WOOD, "#1f5260", top=EDGE, under="#123844")
	for a, wide, high, c in ((-2.5, .72, .36, "#c8603c"), (-1.7, .5, .5, "#5c8c6c"), (-.36, .76, .3, "#e0a04c"),
			(1.22, .58, .44, "#4c64a4"), (1.92, .62, .32, "#a8445c")):
		s += case(W, a, 3.78, wide, high, c)
	s += (stand(V, W.at(-.86, 3.78, .3), hat("#4c64a4", "#ffd06c"))
		+ stand(V, W.at(.76, 3.78, .3), hat("#8a3c54", "#f0b8a0")))
	# At the left the umbrellas, on a rail. It has been raining since April.
	s += shelf(LEFT, -1.2, 2.86) + W.fill(rect(LEFT, .6, -1.2, 2.5), "#245c66", .006)
	s += stand(V, W.at(-2.46, 2.86, .3), globe()) + case(W, -2.12, 2.86, .62, .34, "#8a3c54")
	s += W.fill(rect(LEFT, 2.62, -1.16, 2.665), "#f0cd8a", .16) + W.fill(rect(LEFT, 2.61, -1.16, 2.625), "#8a5230", .16)
	for i, c in enumerate(("#e0485c", "#ffc04c", "#4c6cb8", "#f0e8d8", "#e07a3c", "#8a54a8")):
		s += stand(V, W.at(-2.58 + i * .25, 2.62, .2),
			f'<g transform="scale(1.42)">{umbrella(c, 78 + (i * 5) % 9) + tag(-2, 26, (-8, 5, 0)[i % 3])}</g>',
			(i * 7) % 5 - 2)
	# At the right the trombone, a cage, two skis.
	s += shelf(1.34, RIGHT, 1.6) + shelf(1.34, RIGHT, 3.02) + W.box(1.3, .6, 1.36, 3.72, .48, WOOD, "#1f5260")
	s += (stand(V, W.at(1.66, 1.6, .3), f'<g transform="scale(1.22)">{trombone()}</g>')
		+ stand(V, W.at(2.38, 1.6, .3), f'<g transform="scale(1.3)">{cage() + tag(12, -20)}</g>')
		+ stand(V, W.at(1.72, 3.02, .3), hat("#d8a44c", "#8a3c54") + tag(15, -3))
		+ case(W, 2.06, 3.02, .5, .36, "#3c9c84"))
	return s


def lamp():
	(x, y), k = V.spot(LAMP), V.size(LAMP)
	top = V.spot((LAMP[0], HIGH, LAMP[2]))[1]
	s = stroke(f"M{x:.0f} {top:.0f}V{y - .4 * k:.0f}", "#0c2430", 6) + glow(x, y, 760, "#ffb85c", .5)
	s += (path(
			f"M{x - .46 * k:.0f} {y:.0f}Q{x - .4 * k:.0f} {y - .3 * k:.0f} {x - .08 * k:.0f} {y - .34 * k:.0f}"
				f"v{-.08 * k:.0f}h{.16 * k:.0f}v{.08 * k:.0f}Q{x + .4 * k:.0f} {y - .3 * k:.0f} "
				f"{x + .46 * k:.0f} {y:.0f}z",
			"#2f9c7c")
		+ path(
			f"M{x + .1 * k:.0f} {y - .34 * k:.0f}Q{x + .4 * k:.0f} {y - .3 * k:.0f} {x + .46 * k:.0f} {y:.0f}"
				f"h{-.13 * k:.0f}Q{x + .26 * k:.0f} {y - .24 * k:.0f} {x + .02 * k:.0f} {y - .34 * k:.0f}z",
			"#b8f0c8"))
	return (s
		+ f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{.46 * k:.0f}" ry="{.055 * k:.0f}" fill="#ffe6a8"/>'
			f'<circle cx="{x:.0f}" cy="{y + .03 * k:.0f}" r="{.12 * k:.0f}" fill="#fffaec"/>'
		+ glow(x, y, 300, "#ffe0a0", .9))


def snail():
	"""In red crayon, at the height of a child of seven. It works out the timetable."""
	return stroke(
		"M-46 0Q-20 6 34 0Q48 -4 46 -26M46 -26l-8 -14M46 -26l8 -14M-26 -2Q-40 -40 -4 -44Q30 -40 22 -10Q10 4 -10 -6"
			"Q-20 -24 -2 -28Q12 -24 4 -14",
		"#f0667c", 6, transform="translate(466 1756) rotate(-4) scale(1.15)")


def counter():
	"""Between those who have lost and those who have found."""
	f = Plane(V, (0, 0, 2.2), (1, 0, 0))
	s = V.wash([(-3, 1.0, 2.2), (3, 1.0, 2.2), (3, 1.0, 2.85), (-3, 1.0, 2.85)], "#6cb0a4", (0, 1, 2.85), (0, 1, 2.2))
	s += (f.fill(rect(-3, .93, 3, 1.0), "#a8dcc0", .01)
		+ f.wash(rect(-3, -.6, 3, .93), "#2f7480")
		+ f.fill(rect(-3, .84, 3, .93), DEEP, .005, opacity=.4))
	for i in range(-3, 3):
		a = i * .74 + .36
		s += (f.fill(rect(a, .1, a + .68, .76), "#3f8c94", .01)
			+ f.fill(rect(a, .735, a + .68, .76), EDGE, .012)
			+ f.fill(rect(a, .1, a + .03, .76), "#8fc8b4", .012, opacity=.5)
			+ f.fill(rect(a + .04, .14, a + .64, .72), "#2f7480", .014))
		s += (f.fill(rect(a + .22, .46, a + .46, .58), "#f0cd8a", .02)
			+ f.fill(rect(a + .235, .475, a + .445, .565), "#fff4d4", .024)
			+ f.fill(disc(a + .34, .3, .035), "#f0cd8a", .03))
	return s


def picture():
	s = room() + hatch() + things() + lamp() + counter()
	s += (veil(1536, 0, 520, (0, "#06141e", .62), (1, "#06141e", 0))
		+ veil(1536, 1400, 1920, (0, "#061824", 0), (1, "#061824", .6)))
	return s + snail()


PICTURES = {("lost_property",): picture}
