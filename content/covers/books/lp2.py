"""A Third Opinion: two heads over one sheet of paper, and behind the window the comet reads it too."""
import math
from body import HEART
from cast import PEOPLE
from looks import heroine
from pen import brush, group, path, stroke
from stage import ground, shaded
from things import sheet, stars
from view import clip, glow


def draw(stage):
	s = ground((0, "#3c1c4c"), (.5, "#5c2c54"), (1, "#1c0c2c"))
	s += "".join(path(f"M{x} -60h2v2040h-2z", "#2c1238", opacity=.6) for x in range(-288, 1400, 72))
	night = ('<rect x="-280" y="0" width="1640" height="1300" fill="#141448"/>'
		+ stars(170, 1150, 9)
		+ glow(560, 640, 640, "#ff9a5c", .8))
	tail = "540,520 740,420 940,370 1200,280"
	night += (group(path(brush(tail, 150, 260, 330, 400), "#ffb46c", opacity=.55), filter="url(#soft32)")
		+ group(path(brush(tail, 110, 150, 170, 190), "#ffe4a8", opacity=.7), filter="url(#soft12)"))
	night += glow(540, 530, 400, "#fff0c0", 1) + '<circle cx="540" cy="530" r="118" fill="#fffbe8"/>'
	r = 500
	s += (f'<circle cx="540" cy="720" r="{r + 34}" fill="#c8843c"/>'
		f'<circle cx="540" cy="720" r="{r + 22}" fill="#ffd890"/>'
		f'<circle cx="540" cy="720" r="{r + 8}" fill="#8a4c34"/>')
	s += clip(f"M{540 - r} 720a{r} {r} 0 1 1 {2 * r} 0a{r} {r} 0 1 1 {-2 * r} 0z", night)
	s += ("".join(stroke(
				f"M{540 + 210 * math.cos(t):.0f} {720 + 210 * math.sin(t):.0f}L{540 + r * math.cos(t):.0f} "
					f"{720 + r * math.sin(t):.0f}",
				"#8a4c34", 15)
			for t in [math.pi * k / 4 + .39 for k in range(8)])
		+ '<circle cx="540" cy="720" r="210" fill="none" stroke="#8a4c34" stroke-width="15"/>')
	clara = heroine("lp") | dict(pose=HEART)
	s += shaded(
		stage.person(clara, "surprised", 340, 915, .92, turn=7)
			+ stage.person(PEOPLE["lp"]["Bell"] | dict(pose=HEART), "surprised", 752, 915, .92, flip=True, turn=-7),
		"#f0b8b0", .5, "#fff0b8")
	return s + glow(545, 1230, 330, "#ffe4a0", .8) + sheet(545, 1260, 1.35, -4, 9, seed=5)
