"""Mina, who keeps the stories of the lake: she welcomes new players, and they dress her.

She has one pose, and each of her clothes is a layer of its own, so every top goes with everything below it. `./welcome`
draws them, and the stories that she offers.
"""
from womenswear import *
from people import *


def hair_front(p):
	"""A bob, held by a crescent moon."""
	shadow, falls, locks = hair.bob_front(p)
	crescent = "M0 -34A34 34 0 1 0 24 24A38 38 0 0 1 0 -34Z"
	pin = "".join(f'<path d="{crescent}" fill="{fill}" transform="translate({x} {y})"/>'
		for fill, x, y in (("#170d26", -4, 8), ("#8a5a22", -2, 4), ("#f0c878", 0, 0)))
	star = path("M20 -18l5 11 11 5-11 5-5 11-5-11-11-5 11-5z", "#fff0c4")
	return shadow, falls, locks + group(pin + star, transform="translate(-158 -118) rotate(-24) scale(1.25)")


def camisole(cloth):
	"""What she wears beneath everything else: a plain top with thin straps."""
	top = ("262,588! 292,566 344,566 396,590 440,612! 474,590 510,566 540,566 558,584! 564,632 548,694 522,742 "
		"500,812! 396,830 288,812! 275,726 260,650")
	out = "".join(path(brush(s, 9, 9, 9), CLOTHS[cloth][1]) + path(brush(s, 2, 3, 2), CLOTHS[cloth][4])
		for s in ("300,572 296,520 306,462", "530,572 530,520 516,460"))
	return (out
		+ piece(cloth, top, 20, 0, folds=("288,806 330,760 350,716", "498,806 480,764 484,716"),
			soft=(("264,668 316,706 380,702 428,664", 20), ("440,664 480,700 526,694 562,650", 14))))


def slip(cloth):
	"""And a plain petticoat to the knee."""
	return (skirt(cloth, "290,800 258,892 232,1010 214,1200 204,1440", "500,800 532,892 562,1010 578,1200 588,1440",
			"236,1462 286,1466 320,1448! 366,1472 424,1474 462,1452! 500,1470 552,1464",
			((.2, .22, 36), (.46, .48, 46), (.74, .78, 36)))
		+ waistband(cloth))


def polo(cloth, trim):
	"""Short sleeves, a soft collar and three buttons."""
	front = ("344,414! 316,444 262,464 234,478! 246,560 254,650 270,730 286,818! 396,836 504,818! 526,744 552,694 "
		"568,632 560,560 564,474! 530,458 484,440 460,414! 446,470 424,530! 400,480 366,448")
	out = piece(cloth, front, 20, 0,
		folds=("288,806 330,770 352,720", "498,806 480,764 484,716", "396,826 398,780 404,740"),
		soft=(("264,668 316,706 380,702 428,664", 20), ("440,664 480,700 526,694 562,650", 14)))
	out += path(brush("424,530 426,600 422,640", 1, 4, 1), CLOTHS[cloth][3], opacity=.7)
	for y in (556, 592, 628):
		out += button(425, y, 5.4)
	for collar in ("344,406! 320,434 298,476 304,512! 352,508 424,532! 392,486 362,446",
			"460,406! 484,434 502,474 502,508! 468,508 424,532! 444,486 454,446"):
		out += raised(trim, collar)
	return out


def starred(cloth):
	"""A velvet shirt with a wide neck, embroidered with stars."""
	front = ("318,450! 276,462 234,478! 246,560 254,650 270,730 286,818! 396,836 504,818! 526,744 552,694 568,632 "
		"560,560 564,474! 540,460 510,450! 486,520 424,566! 356,530")
	out = piece(cloth, front, 20, 0,
		folds=("288,806 330,770 352,720", "498,806 480,764 484,716", "396,826 398,780 404,740"),
		soft=(("264,668 316,706 380,702 428,664", 20), ("440,664 480,700 526,694 562,650", 14)))
	r, stars_ = random.Random(4), ""
	for _ in range(46):
		x, y, s = r.uniform(250, 560), r.uniform(480, 810), r.uniform(3, 8)
		stars_ += (f'<path d="M{x:.0f} {y - s:.0f}q{s * .2:.1f} {s * .8:.1f} {s:.1f} {s:.1f}'
			f'q{-s * .8:.1f} {s * .2:.1f} {-s:.1f} {s:.1f}q{-s * .2:.1f} {-s * .8:.1f} {-s:.1f} {-s:.1f}'
			f'q{s * .8:.1f} {-s * .2:.1f} {s:.1f} {-s:.1f}z" fill="#f9e3ad"/>')
	return (out
		+ inside(front, stars_)
		+ path(brush("318,450 356,530 424,566 486,520 510,450", 4, 6, 4), "#f0c878")
		+ pendant())


MINA = like(ROSE, "olive", "night", "gold", shape=dict(jaw=.97, cheeks=1.03), nose_shape=dict(width=.96),
	hair=(hair.bob_back, hair_front), pose=body.HIP, lips=1.3, brow=(2, 10, 14, 13, 11, 8, 5, .5))

# Each of her clothes, by the id that the game knows: on the trunk, and on each arm.
SHIRTS = dict(
	plain_shirt=(lambda p: camisole("ivory"), no_sleeve),
	polo=(lambda p: polo("rose", "ivory"), short_sleeve("rose")),
	black_shirt=(lambda p: starred("midnight"), long_sleeve("midnight")))
PANTS = dict(
	plain_pants=(lambda p: slip("ivory"), no_sleeve),
	jeans=(lambda p: jeans("navy"), no_sleeve),
	black_pants=(lambda p: midi_skirt("plum") + waistband("plum"), no_sleeve))
