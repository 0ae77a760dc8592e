"""The Volcano Overslept: a whole town asleep in its best clothes, and one woman with her arm in a post box."""
import womenswear
from body import HIP
from looks import heroine
from pen import brush, mix, path, shape, stroke
from stage import ground, shaded
from things import dusk, street
from view import glow, soft

BANNER = 235
MINT = "#7fd8bc"
# Up to the elbow in somebody else's letters.
REACHING = (HIP
	| dict(
		far=("540,458 580,466 622,492 664,546 708,610 752,668 790,706",
			"546,556 590,604 634,668 680,728 726,768 770,790"),
		hands=dict(near=HIP["hands"]["near"])))


def volcano():
	s = path("M-280 1150C180 1060 330 800 420 590Q470 560 540 566T690 588C790 800 930 1060 1360 1130V1990H-280z",
		"#d0688c")
	s += (path("M690 588C790 800 930 1060 1360 1130V1300H700C760 1000 720 800 640 580z", "#f4a08c")
		+ path("M420 590Q540 640 690 588Q560 560 420 590z", "#8a3c68"))
	s += ("".join(path(brush(t, 4, 26, 10), "#b04c7c", opacity=.5)
			for t in ("470,620 420,800 300,1000", "560,640 560,800 500,980"))
		+ path(shape("420,590! 470,640 500,610 540,680 585,612 630,650 690,588! 600,562 500,562"), "#fff0e0"))
	# One small, embarrassed puff.
	return (s
		+ "".join(f'<circle cx="{x}" cy="{y}" r="{r}" fill="{c}"/>'
			for x, y, r, c in ((585, 520, 34, "#ffe4dc"), (622, 478, 46, "#ffeee4"), (576, 466, 38, "#fff4ec"),
				(640, 430, 24, "#fff8f0"), (668, 398, 12, "#fff8f0"))))


def garland(y, sag, seed):
	colours = ("#fff0c0", "#f06c84", MINT, "#ffc45c")
	s = stroke(f"M-300 {y}Q540 {y + sag * 2} 1380 {y}", "#a04c74", 4)
	for i in range(30):
		t = (i + .5) / 30
		x, z = -300 + 1680 * t, y + 4 * sag * t * (1 - t)
		s += path(f"M{x - 20:.0f} {z - 2:.0f}h40l-20 48z", colours[(i + seed) % 4])
	return s


def post_box(x, y):
	s = (f'<rect x="{x}" y="{y}" width="300" height="900" fill="{MINT}"/>'
		f'<rect x="{x}" y="{y}" width="60" height="900" fill="{mix(MINT, "#2a4c7c", .4)}"/>'
		f'<rect x="{x + 232}" y="{y}" width="34" height="900" fill="{mix(MINT, "#ffffff", .6)}"/>')
	s += (path(f"M{x - 22} {y + 8}Q{x + 150} {y - 120} {x + 322} {y + 8}v34H{x - 22}z", mix(MINT, "#2a4c7c", .22))
		+ path(
			f"M{x + 150} {y - 58}Q{x + 270} {y - 50} {x + 322} {y + 8}v10H{x + 210}"
				f"Q{x + 240} {y - 20} {x + 150} {y - 58}z",
			mix(MINT, "#ffffff", .5)))
	s += (f'<rect x="{x + 34}" y="{y + 92}" width="232" height="48" rx="10" fill="#1e4a58"/>'
		f'<rect x="{x + 34}" y="{y + 130}" width="232" height="16" rx="8" fill="#f4fff4"/>')
	horn = path(
		brush(
			f"{x + 96},{y + 250} {x + 130},{y + 216} {x + 190},{y + 226} {x + 196},{y + 276} {x + 150},{y + 296} "
				f"{x + 120},{y + 262}",
			8, 12, 14, 16, 22, 30),
		"#ffe08c")
	return s + horn


def draw(stage):
	s = (ground((0, "#e87c9c"), (.2, "#ffa89c"), (.42, "#ffd8a8"), (.6, "#ffe8c0"), (1, "#8a3c68"))
		+ glow(860, 640, 560, "#fff4c8", .9))
	s += "".join(soft(f'<ellipse cx="{x}" cy="{y}" rx="{w}" ry="13" fill="#fff0e0" opacity=".7"/>', 5)
		for x, y, w in ((180, 420, 190), (930, 380, 150), (880, 520, 220)))
	s += (volcano()
		+ street(1080, 92, ["#ffd0a8", "#f8b4a0", "#ffe4c0", "#f4a0a0"], ["#c8506c", "#b0487c"], ["#b86888"], seed=5))
	s += (street(1260, 150, ["#ffdcb0", "#f8a8a0", "#ffeccc", "#f0909c"], ["#b04468", "#983c70"], ["#a05884"], seed=11)
		+ garland(930, 70, 1)
		+ path("M-280 1255H1360V1990H-280z", "#a84c7c")
		+ "".join(f'<ellipse cx="{x + y % 3 * 30}" cy="{y}" rx="{26 + (y - 1270) * .12:.0f}" '
				f'ry="{9 + (y - 1270) * .04:.0f}" fill="#c06c94" opacity=".5"/>'
			for y in range(1280, 1900, 50) for x in range(-330, 1400, 110)))
	livia = heroine("ztq") | dict(wears=womenswear.blouse("ivory", "rose"), pose=REACHING)
	near = post_box(530, 1052) + shaded(stage.person(livia, "shy", 262, 700, .92), "#ffd8c8", .35, "#fff4d0")
	# The lower lip of the slot hides her hand.
	near += (path("M560 1182H800V1212H560z", mix(MINT, "#2a4c7c", .12))
		+ '<rect x="564" y="1180" width="232" height="16" rx="8" fill="#f4fff4"/>')
	if not stage.is_banner:
		return s + near
	# The title lies on the town, so that one is in the shadow.
	shadow = dusk(840, 260, "#4c1648", .8)
	return s + shadow + stage.farther(near, .78, 660) + shadow
