"""The people: their colours, skulls, features, bearing, and what they wear.

A new person is somebody else with changes: `like(VERA, ...)`. Whole sets of colours come from SKINS, HAIRS and EYES,
`skull` and `nose` reshape a face.
"""
import body
import hair
import menswear
import womenswear
from palette import EYES, HAIRS, SKINS, coloured
from pen import points

def reshaped(text, change):
	"""The same curve with each of its points moved."""
	return " ".join("{:.1f},{:.1f}{}".format(*change(x, y), "!" if corner else "") for x, y, corner in points(text))


def skull(outline, jaw=1, chin=0, cheeks=1):
	"""A face that is wider or narrower at the jaw or the cheekbones, longer or shorter below the nose."""
	def change(x, y):
		low, middle = max(0, min(1, (y - 20) / 170)), max(0, 1 - abs(y - 40) / 110)
		return 12 + (x - 12) * (1 + (jaw - 1) * low + (cheeks - 1) * middle), y + chin * low ** 1.5
	return reshaped(outline, change)


NOSE = ("nose_side", "nose_under", "ridge", "wing")


def nose(p, width=1, length=0):
	change = lambda x, y: (62 + (x - 62) * width, y + length * max(0, min(1, (y + 20) / 100)))
	(x, y), = ([change(*p["tip"])])
	return ({name: reshaped(p[name], change) for name in NOSE}
		| dict(nostrils=[reshaped(n, change) for n in p["nostrils"]], tip=(x, y)))


def like(p, skin=None, hair_colour=None, eyes=None, shape=None, nose_shape=None, **changes):
	"""Somebody who takes after somebody else."""
	colours = (p["colours"] | SKINS.get(skin, {}) | HAIRS.get(hair_colour, {}) | EYES.get(eyes, {})
		| changes.pop("colours", {}))
	p = p | changes | dict(colours=colours)
	if shape:
		p["head"] = skull(p["head"], **shape)
	return p | nose(p, **nose_shape) if nose_shape else p


# What is seen beyond a skull: the ear on its far side, a second chin.
FAR_EAR = "150,-6! 176,-44 206,-46 222,-18 214,26 196,60 172,74 150,70!"
CHINS = "-96,176! -76,240 -20,284 50,290 112,256 142,196!"


def listening(p):
	"""Ears that stand out."""
	out = lambda x, y: (-140 + (x + 140) * 1.5, 20 + (y - 20) * 1.16)
	return p | {part: reshaped(p[part], out) for part in ("ear", "ear_in", "ear_fold")} | dict(beyond=(FAR_EAR,))


def built(width):
	"""A body that is broader or slighter below the same head."""
	return f"translate({400 - 400 * width:.0f} 0) scale({width} 1)"


ROSE = dict(build=body.WOMAN, hair=hair.LONG, pose=body.HIP, wears=womenswear.gown("violet"),
	colours=coloured("fair", "auburn", "violet"),
	head="-168,-60 -150,-160 -80,-228 10,-248 100,-222 154,-150 173,-70 172,-28 168,6 171,44 167,94 151,150 122,200 "
		"91,231 61,242 30,237 -14,220 -72,186 -122,140 -148,84 -158,10",
	ear="-140,-14! -160,-30 -184,-24 -195,6 -188,38 -176,60 -162,72 -150,66 -140,40!",
	ear_in="-152,4 -168,4 -174,20 -166,42 -152,46", ear_fold="-156,-16 -176,-14 -184,8 -178,36 -166,54",
	side="-180,-120 -130,-60 -128,20 -104,110 -50,178 20,226 60,252 0,290 -200,220",
	nose_side="34,-26 46,-6 52,30 54,66 46,92 32,92 34,70 36,30 28,0",
	nose_under="34,101! 46,106 60,104 72,107 86,102 92,95! 92,105 78,114 62,115 46,111",
	ridge="66,-20 68,20 74,60 78,84", tip=(79, 88), nostrils=["44,106 52,101 62,105", "78,106 84,102 89,104"],
	wing="40,80 32,90 33,100 40,106", cheek_light="162,10 167,50 163,100 146,152", blush=.3,
	lashes=(2.5, 5, 7.5, 8, 9, 7, .5), lash_end=(136, -3), flicks=[(116, -1, 133, -13, 3)],
	brow=(1, 8, 11, 11, 10, 7, 4, .5), brow_line=(-35, -49, -54, -36), eye_y=6, brow_y=6, lips=1.15, mouth_width=49,
	eye_size=1.18, mouth_y=-5)

# Sixty: the cheeks have sunk a little, the lids are heavier, and she has laughed much.
VERA = (ROSE
	| dict(hair=hair.BOB, pose=body.CLASPED, wears=womenswear.suit("midnight", True, womenswear.pearls()),
		frame=built(1.07), colours=coloured("aged", "silver", "sea"),
		head="-168,-60 -150,-160 -80,-228 10,-248 100,-222 154,-150 173,-70 172,-28 168,8 171,50 171,104 162,158 "
			"138,206 102,236 64,247 28,243 -22,232 -86,204 -136,152 -154,90 -160,10",
		nose_side="32,-26 46,-6 54,30 56,68 46,96 28,96 32,72 36,30 26,0", tip=(81, 92),
		ridge="66,-20 70,20 77,60 80,86",
		nose_under="30,104! 44,110 60,108 74,111 90,106 97,98! 97,109 80,118 62,119 42,115",
		nostrils=["42,110 52,105 62,109", "80,110 87,106 93,108"], wing="36,82 28,93 29,104 37,110", eye_size=1.05,
		lid_drop=3.5, lashes=(2, 4, 6, 6.5, 7, 5, .5), flicks=[], lash_end=(131, 3), brow=(1, 8, 10, 9, 8, 5, 3, .5),
		brow_line=(-36, -47, -51, -30), lips=.92, mouth_width=51, mouth_y=2,
		lines=[("-34,88 -52,106 -66,132", 6, .55), ("34,88 52,106 64,130", 5, .45), ("-52,52 -80,60 -108,54", 4, .5),
			("52,52 80,60 104,54", 4, .45), ("-134,10 -146,6 -154,-2", 3.4, .6), ("-134,18 -148,20 -157,19", 3.4, .6),
			("-132,26 -143,33 -150,39", 3, .5), ("-50,-104 0,-110 52,-104", 3, .28), ("-40,-84 0,-89 42,-84", 3, .24)]))

ZOLA = (ROSE
	| dict(hair=hair.CURLS, pose=body.HIP, wears=womenswear.halter("marigold"),
		colours=coloured("deep", "ebony", "brown", gold="#ffd48a"),
		head="-168,-60 -150,-160 -80,-228 10,-248 100,-222 156,-150 176,-70 177,-28 173,8 180,42 173,92 152,146 "
			"122,194 90,226 60,238 28,233 -18,216 -78,180 -128,134 -152,80 -160,10",
		nose_side="36,-16 46,4 50,34 50,70 40,98 24,98 28,74 34,36 30,6", ridge="67,0 70,32 74,62 78,84", tip=(76, 88),
		nose_under="20,100! 36,109 54,106 72,110 90,106 104,95! 103,107 84,119 62,120 38,115",
		nostrils=["33,108 46,101 60,106", "80,107 91,101 99,103"], wing="30,76 17,88 18,101 28,108", eye_size=1.15,
		lashes=(2.5, 5, 8, 9, 9.5, 7, .5), brow=(2, 12, 15, 14, 12, 8, 5, .5), brow_line=(-36, -46, -54, -37),
		lips=1.62, mouth_width=53, mouth_y=-4, blush=.34, glow=.8))

FINN = (ROSE
	| dict(build=body.MAN, frame=built(1.04), hair=hair.TOUSLED, pose=body.EASY, wears=menswear.waistcoat("moss"),
		colours=coloured("rosy", "copper", "green"),
		head="-166,-60 -150,-160 -80,-228 10,-248 100,-222 152,-150 170,-72 170,-34 165,6 167,46 163,104 150,164 "
			"128,216 100,250 70,264 34,261 -2,246 -62,212 -120,164 -146,100 -158,10",
		nose_side="34,-28 46,-6 52,32 54,72 46,100 30,100 32,74 36,30 28,0",
		nose_under="32,106! 45,112 62,110 76,114 90,108 97,99! 97,111 80,121 62,122 43,118",
		ridge="66,-24 69,20 77,64 84,88", tip=(85, 92), nostrils=["43,112 53,106 63,111", "80,112 88,107 94,109"],
		wing="38,84 29,96 30,107 38,113", eye_size=1.06, lid=.3, lashes=(1.5, 4, 5.5, 6, 6, 4.5, 1), lash_end=(129, 5),
		flicks=[], brow=(2, 12, 16, 15, 13, 9, 6, 1), brow_line=(-32, -43, -47, -31), lips=.84, mouth_width=53,
		mouth_y=5, freckles=120, lipstick=.6))

NOEL = dict(build=body.MAN, frame=built(1.06), hair=hair.SWEPT, pose=body.EASY,
	wears=menswear.suit("midnight", menswear.tie("rose")),
	colours=coloured("tan", "night", "amber", gold="#ffe0a0", rim="#cfa8ff"),
	head="-168,-60 -150,-160 -80,-228 10,-248 100,-222 156,-150 176,-72 176,-34 170,6 173,46 168,100 156,156 136,204 "
		"108,240 76,255 34,253 -4,240 -66,214 -126,170 -152,104 -160,10",
	ear="-140,-14! -160,-32 -186,-26 -198,6 -191,42 -178,66 -162,78 -150,70 -140,40!",
	ear_in="-152,4 -168,4 -174,20 -166,42 -152,46", ear_fold="-156,-16 -176,-14 -184,8 -178,36 -166,54",
	side="-180,-120 -130,-60 -128,20 -110,120 -50,186 20,232 60,256 0,290 -200,220",
	nose_side="32,-30 46,-8 54,30 58,72 48,102 28,102 30,76 34,30 26,0",
	nose_under="30,108! 44,114 62,113 76,116 92,111 100,102! 101,114 82,124 64,126 42,122",
	ridge="66,-24 70,20 78,64 84,90", tip=(86, 96), nostrils=["42,115 52,109 64,114", "82,115 90,110 96,112"],
	wing="36,86 26,98 27,109 36,115", cheek_light="164,10 170,50 167,100 154,152", blush=.2, lid=.4,
	lashes=(1.5, 4, 6, 6.5, 6.5, 5, 1), lash_end=(129, 5), flicks=[], brow=(2, 14, 18, 17, 14, 10, 6, 1),
	brow_line=(-28, -38, -44, -27), lips=.78, mouth_width=52, eyes=.97, eye_y=6, brow_y=6, stubble=.13, lipstick=.6,
	lid_drop=3, glow=.2, mouth_y=4)
