"""A Widow by Friday: black on black, and one line of silver."""
import figure
import womenswear
from cast import PEOPLE
from looks import PLAYER
from people import like
from pen import brush, path, sample, shape
from stage import faded, ground, placed, shaded, toned
from view import glow

BANNER = 270
MOURNING = ("#08080e", "#4c4c60", "#f0f0fa")


def tape(text, width=34):
	"""A tape measure, with a mark for each finger's breadth."""
	z = sample(text, 130)
	s = (path(brush(text, width, width, count=60), "#5c5c70", transform="translate(-5 9)", opacity=.6)
		+ path(brush(text, width, width, count=60), "#f0f0f8")
		+ path(brush(text, width * .2, width * .2, count=60), "#ffffff", opacity=.6))
	for i in range(1, 129):
		t = (z[i + 1] - z[i - 1]) / abs(z[i + 1] - z[i - 1]) * 1j
		a, b = z[i] + t * width * .48, z[i] + t * width * (.02 if i % 5 == 0 else .26)
		s += f'<path d="M{a.real:.1f} {a.imag:.1f}L{b.real:.1f} {b.imag:.1f}" stroke="#1c1c28" stroke-width="2.6"/>'
	return s


def dummy(p):
	"""The dress stands by itself: nobody wears it yet."""
	neck = (path(
			shape("346,300! 352,380 330,432 270,460 232,486! "
				"300,640 500,640 566,480! 520,452 466,420 452,380 452,300!"),
			"#4c4c5c")
		+ path(brush("440,310 444,390 500,446", 4, 14, 4), "#a8a8bc"))
	return (neck
		+ '<ellipse cx="399" cy="300" rx="54" ry="15" fill="#8a8aa0"/><path d="M392 292V236h14V292z" fill="#8a8aa0"/>'
			'<circle cx="399" cy="226" r="22" fill="#c8c8d8"/>'
		+ figure.hanging(p))


def draw(stage):
	s = ground((0, "#08080e"), (.45, "#20202c"), (1, "#050508"))
	s += ("".join(path(f"M{x} -60h52v2040h-52z", "#2c2c3c", opacity=.5) for x in range(-332, 1400, 104))
		+ glow(600, 700, 800, "#b8b8d4", .6))
	hale = stage.person(PEOPLE["ex"]["Hale"], "neutral", 760, 640, .98, flip=True)
	mourners = toned(shaded(hale, "#8484a0", .62, "#f0f0ff"), MOURNING, .9)
	dress = like(PLAYER, wears=womenswear.gown("soot"))
	mourners += toned(shaded(stage.person(dress, "", 340, 620, 1.08, content=dummy(dress)), "#e4e4f4", .5, "#ffffff"),
		MOURNING, .9)
	mourners += (tape("826,806 862,900 858,1040 846,1240")
		+ tape("694,812 650,900 600,1020 500,1090 390,1104 280,1084 228,1040 250,990 330,1010 420,1060 470,1160 "
			"452,1300 480,1420"))
	if stage.is_banner:
		# The title lies below the dress on a banner, and beside it on a wide card.
		mourners = placed(faded(mourners, 1220, 1650), 470, 285, .5)
	return s + mourners
