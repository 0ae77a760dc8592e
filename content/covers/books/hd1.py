"""The House Gives Notice: a row of houses, one of them missing, and what was in it stands on the grass."""
import random
import womenswear
from looks import PLAYER
from pen import path
from people import like
from stage import ground, placed, shaded
from things import house, stars
from view import clip, glow

BANNER = 335


def bed():
	s = (path("M0 0V-150M330 0V-96", "none", stroke="#c89a5c", stroke_width="15", stroke_linecap="round")
		+ path("M0 -140Q-4 -172 20 -172V-60H0zM330 -90q14 -14 0 -30", "none", stroke="#c89a5c", stroke_width="9"))
	return (s
		+ path("M6 -34H326V-78Q170 -96 6 -78z", "#f4ecff")
		+ path("M90 -34H326V-84Q200 -104 90 -84z", "#e8707c")
		+ path("M90 -84Q200 -104 326 -84V-70Q200 -90 90 -70z", "#ffc0b0")
		+ '<rect x="14" y="-110" width="84" height="36" rx="16" fill="#ffffff"/>'
			'<rect x="0" y="-40" width="332" height="14" fill="#8a5a3c"/>')


def mirror():
	"""It still shows the window that was opposite."""
	frame = "M-100 0V-330Q-100 -430 0 -430Q100 -430 100 -330V0z"
	s = (path("M-60 0L-84 44M60 0L84 44", "none", stroke="#8a5a2c", stroke_width="13")
		+ path(frame, "#e0ac5c")
		+ path("M-82 -16V-326Q-82 -410 0 -410Q82 -410 82 -326V-16z", "#1c3c8c"))
	s += clip("M-82 -16V-326Q-82 -410 0 -410Q82 -410 82 -326V-16z",
		glow(6, -230, 190, "#7fc4ff", 1)
			+ '<rect x="-42" y="-310" width="96" height="150" fill="#a8e0ff" stroke="#f4fbff" stroke-width="7"/>'
				'<path d="M6 -310V-160M-42 -240H54" stroke="#f4fbff" stroke-width="6"/>'
				'<path d="M-60 -320Q-40 -250 -66 -140V-320zM72 -320Q54 -250 78 -140V-320z" fill="#4c7ce0"/>'
			+ path("M-90 -60L40 -430H84L-60 0z", "#fff", opacity=.14))
	return s


def draw(stage):
	r = random.Random(5)
	sky = (ground((0, "#1c2468"), (.3, "#5058b4"), (.5, "#c87cb0"), (.62, "#ffc0a0"), (1, "#1a2450"))
		+ stars(70, 560, 3)
		+ glow(540, 1000, 600, "#ffd0a0", .8))
	s = path("M-280 1010Q200 950 420 990T800 970T1360 1000V1300H-280z", "#7c5ca4", opacity=.8)
	lit = ["#ffd47c", "#ffc05c", "#34408c"]
	for x, w, h, wall, roof in ((-904, 236, 680, "#b8607c", "#4c2c68"), (-668, 236, 650, "#8c5c94", "#3c2c6c"),
			(-432, 236, 690, "#4c78a8", "#2c3470"), (-196, 236, 600, "#6c4c8c", "#34286c"),
			(40, 236, 690, "#b8607c", "#4c2c68"), (806, 236, 640, "#4c78a8", "#2c3470"),
			(1042, 236, 700, "#8c5c94", "#3c2c6c"), (1278, 236, 620, "#b8607c", "#4c2c68")):
		s += house(x, 1180, w, h, wall, roof, lit, floors=4, seed=x + 500)
	# Where the wallpaper of the missing one still sticks to its neighbours.
	s += "".join(path(f"M{x} {y}h{w}v150h{-w}z", c)
		for x, y, w, c in ((276, 560, 22, "#ffc4a0"), (276, 712, 16, "#a8d8c8"), (276, 864, 26, "#ffe4a8"),
			(784, 600, 22, "#ffc4a0"), (790, 752, 16, "#a8d8c8"), (780, 904, 26, "#ffe4a8")))
	s += (path("M-910 1176H1520V2500H-910z", "#3a3c70") + path("M276 1176H806L980 1400H100z", "#3c7c6c")
		+ path("M-910 1396H1520V1412H-910z", "#8c8cc4") + path("M-910 1412H1520V1440H-910z", "#2c2c5c"))
	for _ in range(260):
		y = r.uniform(1182, 1396)
		x, k = r.uniform(280 - (y - 1176) * .76, 800 + (y - 1176) * .76), .6 + (y - 1176) / 380
		s += (f'<path d="M{x:.0f} {y:.0f}q{4 * k:.0f} {-14 * k:.0f} {r.uniform(-6, 10) * k:.0f} {-26 * k:.0f}" '
			f'stroke="{r.choice(("#6cb48c", "#a8dca4", "#2c5c5c"))}" stroke-width="{2.4 * k:.1f}" fill="none"/>')
	hanna = like(PLAYER, "fair", "copper", "sea", wears=womenswear.blouse("sea", "navy"))
	woman = lambda x, y, size: shaded(stage.person(hanna, "surprised", x, y, size), "#d8c0f0", .4, "#ffe0c0")
	if stage.is_banner:
		# She sees it from the street, and the title lies below the grass.
		return (placed(sky, 60, -250)
			+ placed(s + placed(bed(), 300, 1340, 1.45) + placed(mirror(), 870, 1350, 1.25), 309, 0, .72)
			+ woman(290, 728, .5))
	return sky + s + placed(bed(), 200, 1300, 1.06) + placed(mirror(), 724, 1290, 1.42) + woman(548, 576, .385)
