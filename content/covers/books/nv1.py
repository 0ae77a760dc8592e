"""Where Thursday Went: out of a small suitcase falls rain, and deep inside a woman waits under a station clock."""
import hair
import womenswear
from looks import PLAYER
from pen import brush, group, mix, path, stroke
from people import like
from stage import placed, shaded
from things import dusk, rain
from view import clip

BANNER = 340
LEATHER = "#b8683c"


def card(x, y, turn, mark, colour):
	return (f'<g transform="translate({x} {y}) rotate({turn}) scale(1 .62)">'
		f'<rect x="-46" y="-64" width="92" height="128" rx="10" fill="#2c4c3c" opacity=".5" '
		f'transform="translate(5 9)"/><rect x="-46" y="-64" width="92" height="128" rx="10" fill="#fffaec"/>'
		f'<path d="{mark}" fill="{colour}"/></g>')


def draw(stage):
	street = stage.place("bakery", "street", ("#1c5060", "#7cc0a8", "#fff6c4"), .6, left=240, blur=3)
	# The lid is a door to another weather.
	lid = "M190 930V430Q190 380 240 380H840Q890 380 890 430V930z"
	s = (path("M150 950V420Q150 340 230 340H850Q930 340 930 420V950z", mix(LEATHER, "#3c1c30", .3))
		+ path("M162 950V424Q162 352 234 352H846Q918 352 918 424V950z", LEATHER)
		+ stroke("M178 940V432Q178 368 242 368H838Q902 368 902 432V940", "#ffd8a0", 4, stroke_dasharray="16 11"))
	inner = placed(
		stage.place("station", "platform", ("#141c50", "#5c68b8", "#ffe0a8"), .45, left=330, top=130, height=1500), 150,
		290, .72)
	mother = like(PLAYER, "brown", "night", "grey", hair=hair.LONG,
		wears=womenswear.shawl(womenswear.lace_collar("marigold"), "midnight"))
	inner += (shaded(stage.person(mother, "sad", 470, 720, .62, low=960), "#a8b4ec", .55, "#ffe8c0")
		+ rain(130, top=360, low=940, left=180, right=920))
	s += clip(lid,
		inner + f'<path d="{lid}" fill="none" stroke="#0c1030" stroke-width="26" opacity=".6" filter="url(#soft5)"/>')
	# The table.
	s += (group('<ellipse cx="540" cy="1270" rx="560" ry="70" fill="#10303c" opacity=".6"/>', filter="url(#soft12)")
		+ '<path d="M500 1230H580V1920H500z" fill="#5c3430"/>'
		+ '<ellipse cx="540" cy="1210" rx="560" ry="116" fill="#6c3c34"/>'
			'<ellipse cx="540" cy="1192" rx="556" ry="112" fill="#d8945c"/>'
			'<ellipse cx="540" cy="1190" rx="524" ry="98" fill="#2c8068"/>')
	heart = "M0 30L-26 0Q-30 -28 -12 -28Q0 -26 0 -12Q0 -26 12 -28Q30 -28 26 0z"
	spade = "M0 -32L26 2Q28 24 10 20L14 36H-14L-10 20Q-28 24 -26 2z"
	s += (card(118, 1172, -28, heart, "#d8405c") + card(960, 1176, 24, spade, "#2c2450")
		+ card(890, 1222, -8, heart, "#d8405c"))
	# Its other half, full to the brim.
	s += (path("M170 950H910L950 1130Q952 1160 920 1160H160Q128 1160 130 1130z", mix(LEATHER, "#3c1c30", .22))
		+ path("M130 1060H950L950 1130Q952 1160 920 1160H160Q128 1160 130 1130z", LEATHER)
		+ path("M180 952H900L930 1050H150z", "#24407c"))
	s += ("".join(f'<ellipse cx="{x}" cy="{y}" rx="{w}" ry="{w * .2:.0f}" fill="none" stroke="#a8ccff" '
				f'stroke-width="4" opacity=".8"/>'
			for x, y, w in ((300, 1000, 54), (300, 1000, 26), (560, 1022, 64), (560, 1022, 30), (760, 990, 46)))
		+ path("M150 1050H930V1066H150z", "#ffcf98"))
	falls = "".join(path(brush(f"{x},1046 {x + 4},1090 {x - 3},{y}", 18, w, 10, 2), "#a8d4ff", opacity=.85)
		for x, y, w in ((250, 1190, 20), (410, 1230, 26), (470, 1180, 14), (690, 1240, 24), (840, 1200, 18)))
	s += (falls
		+ "".join(f'<ellipse cx="{x}" cy="{y}" rx="{w}" ry="{w * .2:.0f}" fill="#8fc8f4" opacity=".7"/>'
			for x, y, w in ((410, 1232, 64), (690, 1242, 58), (250, 1192, 40), (840, 1202, 44))))
	s += (stroke("M480 1104v-10q0 -12 12 -12h96q12 0 12 12v10", "#6c3428", 15)
		+ "".join(f'<rect x="{x}" y="1078" width="56" height="44" rx="6" fill="#f0c878"/>'
				f'<circle cx="{x + 28}" cy="1100" r="7" fill="#8a5a2c"/>'
			for x in (320, 704)))
	if not stage.is_banner:
		return street + s
	# Smaller and to the side, so that the title lies below it on a banner, and beside it on a wide card.
	shadow = dusk(720, 410, "#0c2434", .85)
	return street + shadow + placed(s, 310, 200, .72) + shadow
