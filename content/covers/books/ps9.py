"""Long Live the Impostor: the crown sits a little crooked, and a clothes peg holds the mantle."""
import random
import figure
import hair
import womenswear
from looks import PLAYER
from pen import brush, crescent, inside, mix, path, shape
from people import like
from stage import backlit, placed, shaded
from things import dusk, sparkle
from view import glow

BANNER = 385


def crown():
	band = "M-128 0Q0 34 128 0L150 -120L84 -62L46 -150L0 -74L-46 -150L-84 -62L-150 -120z"
	s = (path("M-118 -10Q0 -40 118 -10L84 -90H-84z", "#8a2c50")
		+ path(band, "#f0c060")
		+ path("M-128 0Q0 34 128 0V-22Q0 12 -128 -22z", "#b8762c")
		+ path("M46 -150L0 -74L40 14L84 8V-62zM150 -120L84 -62V8L128 0z", "#fff0b0", opacity=.6))
	s += "".join(
		f'<circle cx="{x}" cy="{y}" r="13" fill="#fff8e0"/><circle cx="{x + 3}" cy="{y - 3}" r="5" fill="#fff"/>'
		for x, y in ((-150, -124), (-46, -156), (46, -156), (150, -124)))
	return (s
		+ "".join(f'<circle cx="{x}" cy="{y}" r="9" fill="{c}"/>'
			for x, y, c in ((-88, -16, "#c8345c"), (-44, -4, "#5c9cf0"), (0, 2, "#c8345c"), (44, -4, "#5c9cf0"),
				(88, -16, "#c8345c"))))


def mantle():
	"""Ermine, in the space of figure.py, and what keeps it together."""
	fur = ("250,440 190,470 150,540 140,640 190,690 270,680 340,650 396,690 460,655 540,680 610,680 654,620 640,530 "
		"600,470 548,436! 500,500 420,560 390,560 320,510")
	r, tails = random.Random(3), ""
	for x, y in ((186, 560), (230, 640), (270, 560), (330, 610), (400, 630), (470, 610), (530, 560), (570, 640),
			(612, 570), (224, 500), (576, 500)):
		tails += path(shape("0,0 9,18 5,40 0,48 -6,38 -8,18"), "#2c2040",
			transform=f"translate({x} {y}) rotate({r.uniform(-20, 20):.0f})")
	cape = (path(shape("170,540! 110,760 70,1100 20,1640! 300,1640! 250,1100 240,800 260,660!"), "#a02c54")
		+ path(shape("630,540! 700,760 740,1100 790,1640! 520,1640! 560,1100 570,800 550,660!"), "#7a1c48"))
	cape += "".join(path(brush(t, 2, 16, 24), "#5c1038", opacity=.6)
		for t in ("200,680 150,1000 110,1600", "240,700 210,1000 210,1600", "600,680 640,1000 690,1600"))
	s = (cape
		+ path(shape(fur), "#c8bce4", transform="translate(-6 12)")
		+ path(shape(fur), "#fffaf4")
		+ crescent(fur, 12, -10, "#d4c8ec")
		+ inside(fur, tails))
	peg = (path("M-30 -74H-8L0 -20L8 -74H30L16 74H-16z", "#6c3c2c", transform="translate(-5 6)", opacity=.5)
		+ path("M-30 -74H-8L2 20V74H-16z", "#e0a45c")
		+ path("M30 -74H8L-2 20V74H16z", "#f8cf8c")
		+ path("M-1 -20V74H3V-20z", "#8a4c2c")
		+ path("M-22 -14H22V4H-22z", "#8a90b0")
		+ path("M-22 -14H22V-8H-22z", "#e4e8fa"))
	return s + f'<g transform="translate(400 610) rotate(9) scale(1.5)">{peg}</g>'


def subject(r, x, y, k, dark):
	"""Kneels with his back to us, and sees nothing but the floor."""
	coat, hair = (mix(r.choice(colours), "#0c1034", dark)
		for colours in (("#5068c8", "#7a54b8", "#3c88b4", "#a8508c", "#4c58a0"),
			("#d8a468", "#8a4c3c", "#c8c4e0", "#4c3450", "#b86038")))
	shine, back = .63 - .55 * dark, "-92,200! -90,40 -66,-14 -26,-32 26,-32 66,-14 90,40 92,200!"
	head = (f'<ellipse cy="-48" rx="31" ry="34" fill="{hair}"/>'
		+ path(brush("-26,-62 -12,-79 6,-81 22,-70", 1, 6, 6, 1), mix(hair, "#ffffff", shine)))
	body = (path(shape(back), coat)
		+ path(brush("-86,36 -64,-10 -26,-29 26,-29 64,-10 86,36", 1, 5, 4, 4, 5, 1), mix(coat, "#dce8ff", shine)))
	seams = (path(brush("0,-28 3,40 0,200", 2, 3, 2), mix(coat, "#0c1034", .5))
		+ path(brush("-24,-26 0,-16 24,-26", 3, 9, 3), "#e8ecff", opacity=round(1 - dark, 2)))
	return (f'<g transform="translate({x:.0f} {y:.0f}) rotate({r.uniform(-4, 4):.1f}) scale({k:.2f})">'
		f'{head}{body}{seams}</g>')


def draw(stage):
	hall = stage.place("ballroom", "ballroom", ("#141c58", "#6a86d8", "#fffaf0"), .72, left=230, height=1920, blur=1.5)
	laundress = like(PLAYER, "rosy", "auburn", "violet", hair=hair.UP, wears=womenswear.gown("violet"))
	dressed = (figure.whole(laundress, "surprised")
		+ mantle()
		+ f'<g transform="translate(418 112) rotate(13) scale(.86)">{crown()}</g>')
	woman = (shaded(backlit(stage.person(laundress, "", 530, 700, 1.05, low=1450, content=dressed), "#dce8ff", 26, .7),
			"#d8dcff", .3)
		+ sparkle(610, 452, 26))
	if stage.is_banner:
		# She stands beside her title, and the dark backs of the kneeling people lie under it.
		s = (placed(hall, 1080, 0, flip=True) + glow(783, 640, 620, "#cfe0ff", .6)
			+ placed(woman, 1196, 104, .78, flip=True))
		top, shade = 915, .62
	else:
		s = hall + glow(540, 640, 620, "#cfe0ff", .6) + woman
		top, shade = 1290, .1
	r = random.Random(2)
	for row, (low, k, dark) in enumerate(((0, .62, 0), (80, .8, .22), (190, 1.05, .46), (340, 1.4, .7))):
		for i in range(int(1740 / 176 / k) + 1):
			x, y = -330 + (i + .5 * (row % 2)) * 176 * k + r.uniform(-10, 10), top + low + r.uniform(-12, 12) * k
			# None hides the clothes peg.
			if not stage.is_banner or row > 1 or abs(x - 783) > 130:
				s += subject(r, x, y, k * r.uniform(.92, 1.06), shade + (1 - shade) * dark)
	return s + dusk(top + 190, 320, "#0c1034")
