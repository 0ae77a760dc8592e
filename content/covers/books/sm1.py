"""Married to a Glove: a bride at a train window, and the man who isn't in it."""
import random
import hair
import womenswear
from body import HEART
from cast import PEOPLE
from items import glove
from looks import PLAYER
from pen import brush, group, path, shape
from people import like
from stage import ground, placed, shaded
from things import rain
from view import clip, glow

BANNER = 285
WINDOW = "M150 420Q150 340 230 340H850Q930 340 930 420V1150H150z"


def veil():
	"""Fine enough that the carriage is seen through it."""
	folds = ("420,520 320,800 290,1190", "660,520 770,800 800,1190", "460,500 380,800 350,1190")
	return (path(shape("540,470 700,500 790,650 830,900 850,1200! 230,1200! 250,900 290,650 380,500"), "#ffffff",
			opacity=.5)
		+ "".join(path(brush(t, 2, 12, 20), "#ffffff", opacity=.5) for t in folds))


def draw(stage):
	r = random.Random(8)
	s = ground((0, "#1c3a5c"), (.5, "#2f5c80"), (1, "#0e2038"))
	s += "".join(f'<rect x="{x}" y="-60" width="4" height="2040" fill="#10263e" opacity=".6"/>'
			f'<rect x="{x + 4}" y="-60" width="3" height="2040" fill="#7fa8c8" opacity=".3"/>'
		for x in range(-310, 1400, 100))
	s += ('<rect x="-280" y="1260" width="1640" height="26" fill="#f0e2c0"/>'
		'<rect x="-280" y="1296" width="1640" height="7" fill="#f0e2c0"/>')
	train = (path("M110 420Q110 300 230 300H850Q970 300 970 420V1190H110z", "#e8d4ac")
		+ path(
			"M110 420Q110 300 230 300H850Q970 300 970 420V1190H940V420Q940 330 850 330H230Q140 330 140 420V1190H110z",
			"#b08858"))
	inner = ('<rect width="1080" height="1300" fill="#f7dfb8"/>'
		+ glow(540, 430, 620, "#fff4d0", .9)
		+ path("M0 860H1080V1300H0z", "#b8604c")
		+ path("M0 850H1080V870H0z", "#e09070"))
	bride = like(PLAYER, "rosy", "sand", "sea", hair=hair.UP, wears=womenswear.blouse("ivory", "navy"), pose=HEART)
	inner += veil() + stage.person(bride, "shy", 520, 660, .98, low=1160)
	inner += group(
		shaded(stage.person(PEOPLE["sm"]["Elias"], "sad", 858, 800, .8, flip=True, turn=-8, low=1200), "#6a94c0", .85),
		opacity=.5)
	inner += (path("M150 340H330L150 760z", "#fff", opacity=.16)
		+ path("M420 340H520L150 1150V960z", "#fff", opacity=.12))
	for _ in range(90):
		x, y, k = r.uniform(160, 920), r.uniform(350, 1140), r.uniform(3, 8)
		if abs(x - 520) > 190 or not 480 < y < 860:
			inner += (f'<ellipse cx="{x:.0f}" cy="{y:.0f}" rx="{k:.1f}" ry="{k * 1.35:.1f}" fill="#d4e8f8" '
				f'opacity=".75"/><ellipse cx="{x + k * .2:.1f}" cy="{y + k * .4:.1f}" rx="{k * .5:.1f}" '
				f'ry="{k * .6:.1f}" fill="#fff"/>')
	train += (clip(WINDOW, inner)
		+ '<rect x="80" y="1140" width="920" height="56" rx="12" fill="#e8d4ac"/>'
			'<rect x="80" y="1140" width="920" height="12" rx="6" fill="#fff6dc"/>')
	train += placed(glove(), 590, 850, .62, 14)
	return s + stage.farther(train, .76) + rain(150)
