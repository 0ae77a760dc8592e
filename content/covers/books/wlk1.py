"""Tell My Sister: two sisters, one chalk line, and a dead man across it."""
from body import CLASPED
from cast import PEOPLE
from pen import brush, crescent, group, path, shape
from stage import faded, placed, shaded
from view import clip

BANNER = 215


def shoe():
	"""The sole of a man who lies on his back, polished to the last."""
	sole = "-50,-40 -66,-120 -56,-210 -14,-256 34,-246 62,-190 60,-110 44,-40 46,20 40,66 0,80 -40,66 -46,20"
	s = (path(shape(sole), "#140c1c", transform="translate(-9 -10) scale(1.08)")
		+ path(shape(sole), "#c88a58")
		+ crescent(sole, 14, 0, "#8a4e34"))
	return (s
		+ path("M-45 6Q0 -8 45 6L40 66Q0 90 -40 66z", "#3a2030")
		+ path("M-40 30Q0 22 41 30", "none", stroke="#5c3a48", stroke_width="4")
		+ path(brush("40,-200 48,-140 36,-60", 2, 10, 2), "#ffd8a0", opacity=.8))


def draw(stage):
	left = stage.place("ballroom", "ballroom", ("#4a1430", "#e8705c", "#fff0c0"), .8, left=220, height=1920)
	right = stage.place("ballroom", "ballroom", ("#10204c", "#5a8cc0", "#f4fbff"), .8, left=220, height=1920)
	s = right + clip("M-280 -60H540V1990H-280z", left)
	one, other = PEOPLE["wlk"]["Cornelia"] | dict(pose=CLASPED), PEOPLE["wlk"]["Beatrix"] | dict(pose=CLASPED)
	sisters = (faded(shaded(stage.person(one, "angry", 262, 730, .94, flip=True, low=1420), "#ffc0a0", .5, "#fff0c0"),
			1080, 1420)
		+ faded(shaded(stage.person(other, "angry", 818, 730, .94, low=1420), "#a8c4f4", .6, "#e8f4ff"), 1080, 1420))
	s += stage.farther(sisters, .8, 700)
	chalk = "M535 340L545 340L562 1920H518z"
	s += group(path(chalk, "#ffffff", opacity=.7), filter="url(#soft3)") + path(chalk, "#fffdf4")
	# He lies with his feet towards us, exactly on it.
	s += (group('<ellipse cx="540" cy="1262" rx="230" ry="44" fill="#0c0616" opacity=".75"/>', filter="url(#soft12)")
		+ path("M400 1260Q420 1120 540 1112Q660 1120 680 1260z", "#1c1226"))
	return s + placed(shoe(), 478, 1190, .8, -9) + placed(shoe(), 602, 1190, .8, 9, flip=True)
