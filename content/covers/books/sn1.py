"""Her Husband Objects: an old photograph of a bride and of somebody who isn't there."""
import hair
import menswear
from cast import PEOPLE
from people import NOEL, like
from pen import brush, group, path, shape
from stage import ground, placed, toned
from view import clip, glow

BANNER = 285
SEPIA = ("#2c2a24", "#a08a64", "#fbf0d4")


def veil():
	s = path(shape("-20,-190 120,-170 210,-40 260,200 330,640! -330,640! -270,200 -230,-40 -150,-170"), "#ffffff",
		opacity=.55)
	return (s
		+ "".join(path(brush(t, 2, 10, 16), "#ffffff", opacity=.6)
			for t in ("-130,-130 -210,200 -270,630", "120,-130 200,200 270,630", "-60,-170 -170,200 -210,630")))


def wreath():
	return "".join(f'<g transform="translate({x} {y}) rotate({t})">'
			+ "".join(f'<ellipse cx="0" cy="-13" rx="9" ry="14" fill="#fff" transform="rotate({72 * k})"/>'
				for k in range(5))
			+ '<circle r="6" fill="#ffe08c"/></g>'
		for x, y, t in ((-142, -64, 0), (-112, -112, 30), (-64, -144, 10), (-8, -158, 50), (48, -148, 20),
			(96, -118, 70)))


def draw(stage):
	s = ground((0, "#8fa088"), (.5, "#7c9078"), (1, "#2c3c34"))
	s += "".join(f'<circle cx="{x + (y // 90 % 2) * 60}" cy="{y}" r="5" fill="#a8b8a0" opacity=".6"/>'
		for x in range(-360, 1440, 120) for y in range(0, 1920, 90))
	picture = (stage.place("ballroom", "ballroom", left=250, top=120, height=1700, blur=3)
		+ glow(540, 700, 560, "#fff4d8", .5))
	husband = like(NOEL, "fair", "night", wears=menswear.suit("soot", menswear.tie("midnight"), "soot"))
	picture += group(stage.person(husband, "angry", 720, 640, .92, flip=True, low=1330), opacity=.62)
	bride = like(PEOPLE["sn"]["Henrietta"], hair=hair.UP)
	picture += (placed(veil(), 424, 760, 1.02)
		+ stage.person(bride, "happy", 424, 770, .95, low=1330)
		+ placed(wreath(), 424, 770, .98, -3))
	photograph = ('<rect x="112" y="352" width="856" height="1010" fill="#1c2a24" opacity=".5" filter="url(#soft12)"/>'
		'<rect x="104" y="340" width="872" height="1010" fill="#fdf6e4"/>')
	photograph += clip("M144 380H936V1290H144z",
		toned(picture, SEPIA, .82)
			+ '<path d="M144 380H936V1290H144z" fill="none" stroke="#4a3c28" stroke-width="60" opacity=".35" '
				'filter="url(#soft20)"/>')
	photograph += "".join(f'<path d="M0 0H120L0 120z" fill="#3c5044" transform="translate({x} {y}) rotate({t})"/>'
		for x, y, t in ((96, 332, 0), (984, 332, 90), (984, 1358, 180), (96, 1358, 270)))
	return s + stage.farther(f'<g transform="rotate(-3 540 850)">{photograph}</g>', .74)
