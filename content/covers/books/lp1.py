"""Dear Sir, You’re Wrong: back to back beneath a comet whose tail asks a question."""
from body import HEART
from cast import PEOPLE
from looks import heroine
from pen import brush, group, path
from stage import shaded
from things import sheet
from view import glow

BANNER = 440


def comet():
	"""The tail bends like a question mark; the head is its dot."""
	tail = "452,520 400,440 430,350 520,318 616,350 640,440 596,520 536,570 520,630"
	s = group(path(brush(tail, 10, 90, 130, 120, 100, 70, 40), "#7fe0d8", opacity=.35), filter="url(#soft20)")
	s += (group(path(brush(tail, 4, 40, 62, 60, 50, 34, 16, count=24), "#d8fff0", opacity=.85), filter="url(#soft3)")
		+ path(brush(tail, 1, 16, 26, 24, 20, 14, 5, count=24), "#ffffff"))
	return s


def draw(stage):
	s = stage.place("observatory", "dome", ("#06202e", "#2f8088", "#fff0b8"), .72, left=330, height=1700)
	s += (glow(520, 500, 620, "#7fe0d8", .5) + comet() + glow(520, 700, 150, "#eafff4", 1)
		+ '<circle cx="520" cy="700" r="26" fill="#fff"/>')
	clara = heroine("lp") | dict(pose=HEART)
	bell = PEOPLE["lp"]["Bell"] | dict(pose=HEART)
	s += stage.farther(
		shaded(
			stage.person(clara, "angry", 268, 900, .95, flip=True, turn=-3)
				+ stage.person(bell, "angry", 800, 900, .95, turn=3),
			"#9fd0cc", .42, "#c8fff0"),
		.85, 900)
	for i, (x, y, k, t) in enumerate(((110, 470, .5, -24), (930, 420, .46, 18), (1000, 640, .36, 40), (70, 690, .3, 12),
			(250, 380, .26, -8), (820, 560, .24, -30))):
		s += sheet(x, y, k, t, seed=i)
	return s
