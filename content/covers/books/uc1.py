"""The Pear Tree: one pear, one spade, and in the lit window a man who lays the table for two."""
import random
import hair
import menswear
from cast import PEOPLE
from pen import brush, crescent, group, path, shape, stroke
from people import like
from stage import ground, placed, shaded
from things import stars
from view import clip, glow

BANNER = 440


def pear(x, y, k):
	body = "0,-58 16,-40 22,-10 44,24 36,62 0,76 -36,62 -44,24 -22,-10 -16,-40"
	return (f'<g transform="translate({x} {y}) scale({k})">'
		+ stroke("M0 -54Q4 -80 -6 -98", "#3a2430", 8)
		+ path(shape(body), "#f0b83c")
		+ crescent(body, 18, 0, "#a8602c")
		+ crescent(body, -12, 6, "#fff0a0")
		+ path(brush("16,-20 26,14 22,40", 2, 9, 2), "#fffbe0", opacity=.9)
		+ "</g>")


def leaf(x, y, turn, k, colour):
	return (f'<path transform="translate({x:.0f} {y:.0f}) rotate({turn:.0f}) scale({k:.2f})" '
		f'd="M0 0Q22 -26 62 -6Q40 26 0 0z" fill="{colour}"/>')


def tree():
	bark, r = "#241a28", random.Random(6)
	limbs = (("250,1420 270,1200 244,980 262,760 236,560 250,380", 62, 50, 40, 26, 8),
		("256,900 340,780 440,720 500,640", 30, 22, 14, 4), ("250,1010 160,880 90,800 40,680", 28, 20, 12, 4),
		("250,640 330,540 400,430", 20, 12, 4), ("246,700 170,590 130,460", 20, 12, 4),
		("440,720 500,730 545,770", 12, 8, 4))
	s = "".join(path(brush(text, *w, count=18), bark)
			+ group(path(brush(text, *(v * .22 for v in w), count=18), "#d89a54", opacity=.7),
				transform="translate(12 0)")
		for text, *w in limbs)
	for text, *_ in limbs[1:] + (("250,560 236,460 250,380",),):
		ends = [tuple(map(float, p.split(","))) for p in text.split()]
		for (a, b), (c, d) in zip(ends[1:], ends[2:] + [ends[-1]]):
			for _ in range(13):
				t = r.random()
				x, y = a + (c - a) * t + r.gauss(0, 38), b + (d - b) * t + r.gauss(0, 34)
				s += leaf(x, y, r.uniform(-180, 180), r.uniform(.6, 1.1),
					r.choice(("#8a3c28", "#b85c2c", "#5c2c2c", "#d88a34", "#6a4a2c")))
	return s


def spade():
	s = (path("M-8 -420H8V-40H-8z", "#8a5a3c")
		+ path("M2 -420H8V-40H2z", "#e0a878")
		+ path("M-46 -470H46V-446H-46zM-40 -450L-8 -400H8L40 -450H24L0 -412L-24 -450z", "#6a4230"))
	return (s
		+ path("M-52 -50H52V50Q40 110 0 132Q-40 110 -52 50z", "#6a6478")
		+ path("M14 -50H52V50Q44 90 14 122z", "#b8b0c0")
		+ path("M-10 -80H10V20H-10z", "#4a4458"))


def draw(stage):
	s = ground((0, "#0e1c24"), (.3, "#1f3a40"), (.62, "#3a4a40"), (1, "#0c1214")) + stars(90, 700, 4, "#f4e8c0")
	# The house, and the only light in the village.
	s += (path("M430 1330V520L770 300L1100 520V1330z", "#1a2028")
		+ path("M390 560L770 290L1140 530V490L770 240L380 520z", "#2c2a34")
		+ path("M900 380V240H980V430z", "#1a2028"))
	s += glow(770, 850, 620, "#ffae4c", .8)
	room = ('<rect x="540" y="600" width="460" height="560" fill="#ffc060"/>'
		+ glow(770, 690, 330, "#fff2b8", 1)
		+ "".join(path(f"M{x} 790h70v{h}h-70z", c) for x, h, c in ((590, 90, "#d88a3c"),)))
	room += shaded(
		stage.person(like(PEOPLE["uc"]["Anton"], hair=hair.TOUSLED, wears=menswear.open_shirt("oat", "soot")), "happy",
			842, 860, .56, low=1150),
		"#ffc890", .6)
	room += (path("M540 1080H1000V1160H540z", "#fff0d0")
		+ "".join(f'<ellipse cx="{x}" cy="1090" rx="62" ry="12" fill="#fffdf4" stroke="#c88a5c" stroke-width="3"/>'
			for x in (640, 900))
		+ path("M752 1084v-50q18 -14 36 0v50z", "#7a3c34"))
	s += (clip("M560 620H980V1140H560z", room)
		+ '<path d="M548 608H992V1152H548zM694 608V1152M548 736H992" fill="none" stroke="#3c2c30" stroke-width="24"/>'
			'<path d="M530 1150H1010V1180H530z" fill="#54403c"/>')
	# What the window throws on the grass ends at a mound.
	s += (path("M-280 1320Q300 1250 1360 1310V1990H-280z", "#182018")
		+ group(path("M590 1300H700L520 1640H330zM722 1300H960L880 1640H560z", "#ffae4c", opacity=.3),
			filter="url(#soft8)"))
	s += (path(shape("110,1440! 180,1360 330,1340 470,1372 560,1440! 330,1470"), "#3a2824")
		+ path(brush("180,1372 330,1344 470,1378", 4, 14, 4), "#c07a44", opacity=.8))
	return s + placed(spade(), 372, 1330, 1, -9) + tree() + pear(545, 860, .95)
