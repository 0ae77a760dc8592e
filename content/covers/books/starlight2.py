"""The Sea Returns the Invitation: a table laid under water, and a guest who floats."""
import random
from cast import PEOPLE
from pen import brush, group, mix, path, stroke
from stage import faded, ground, placed, shaded
from things import candle, sparkle
from view import clip, glow


def chair(colour="#1c4c64", light="#7fd4d0"):
	"""An empty one, from behind."""
	s = (path("M-90 0L-84 -330Q-80 -400 0 -404Q80 -400 84 -330L90 0H62L58 -310Q54 -370 0 -372Q-54 -370 -58 -310L-62 0z",
			colour)
		+ path("M-40 -366Q-20 -200 -30 0H-14Q-4 -200 -16 -372zM40 -366Q20 -200 30 0H14Q4 -200 16 -372z", colour))
	return (s
		+ path("M-92 -120H92V-88H-92z", colour)
		+ path(brush("-82,-330 -74,-384 0,-402 74,-384 82,-330", 2, 6, 7, 6, 2), light)
		+ stroke("M86 -320L91 -10", light, 4, opacity=.6))


def weed(x, y, h, colour, seed):
	r, s = random.Random(seed), ""
	for _ in range(5):
		a, k = x + r.uniform(-50, 50), h * r.uniform(.6, 1)
		s += path(
			brush(f"{a:.0f},{y} {a + 30:.0f},{y - k * .3:.0f} {a - 24:.0f},{y - k * .65:.0f} {a + 20:.0f},{y - k:.0f}",
				26, 34, 24, 2),
			mix(colour, "#04202c", r.uniform(0, .5)))
	return s


def fish(x, y, k, flip=False):
	return placed(
		path("M0 0Q40 -34 92 0L124 -22V22L92 0Q40 34 0 0z", "#a8f0e0")
			+ '<circle cx="22" cy="-4" r="4" fill="#0c3444"/>',
		x, y, k, flip=flip)


def draw(stage):
	r = random.Random(4)
	s = ground((0, "#8fe8d8"), (.18, "#3cb0b4"), (.45, "#14708c"), (.75, "#0c3c5c"), (1, "#04182c"))
	# The day above, and how far it reaches.
	rays = "".join(path(f"M{x} -60h{w}L{x + w + d + w} 1300H{x + d}z", "#e8fff0", opacity=o)
		for x, w, d, o in ((120, 70, -140, .13), (330, 110, -60, .16), (560, 60, 40, .12), (720, 130, 130, .15),
			(960, 60, 190, .1)))
	s += (faded(group(rays, filter="url(#soft12)"), 300, 1200)
		+ "".join(fish(*f) for f in ((120, 520, .6), (200, 566, .42), (90, 600, .36), (890, 700, .5, True))))
	s += (weed(50, 1470, 760, "#1c7c6c", 3)
		+ weed(1040, 1480, 840, "#1c7c6c", 8)
		+ path("M-280 1450Q200 1390 560 1420T1360 1440V1990H-280z", "#0c3c50"))
	lady = PEOPLE["starlight"]["Delamere"]
	s += clip("M0 0H1080V1000H0z",
		shaded(stage.person(lady, "happy", 540, 600, .74, low=1010), "#a8f0e4", .5, "#e8fff4"))
	s += (path("M330 930H750L980 1190V1420H100V1190z", "#8fc8cc")
		+ path("M330 930H750L980 1190H100z", "#dcf6ee")
		+ path("M330 930H750L758 940H322z", "#ffffff")
		+ path("M100 1190H980V1198H100z", "#ffffff")
		+ "".join(path(f"M{x} 1198q14 110 0 222h-22q14 -110 0 -222z", "#5ca0ac", opacity=.5)
			for x in range(150, 980, 74)))
	s += "".join(
		f'<ellipse cx="{x}" cy="{y}" rx="{w}" ry="{w * .28:.0f}" fill="#fffef4" stroke="#5ca8b0" stroke-width="4"/>'
		for x, y, w in ((540, 962, 50), (300, 1130, 76), (780, 1130, 76)))
	s += candle(436, 1030, 140, 24) + candle(644, 1030, 140, 24)
	s += placed(chair(), 300, 1540, 1.06, -2) + placed(chair(), 790, 1540, 1.06, 2)
	# The guest who floats.
	s += (stroke("M792 1114Q850 900 860 760T884 540", "#fff4c0", 5)
		+ glow(884, 450, 300, "#ffe88c", 1)
		+ sparkle(884, 450, 120, "#fffbe0")
		+ f'<g transform="rotate(45 884 450)">{sparkle(884, 450, 62, "#fffbe0")}</g>')
	return (s
		+ "".join(f'<circle cx="{r.uniform(-250, 1330):.0f}" cy="{r.uniform(200, 1900):.0f}" '
				f'r="{r.uniform(3, 13):.0f}" fill="none" stroke="#d8fff4" stroke-width="2.5" opacity=".6"/>'
			for _ in range(46)))
