"""If Found, Return to Me: on the shelf of a lost property office, between umbrellas and a trombone, an old lady."""
from body import CLASPED
from cast import PEOPLE
from pen import brush, crescent, inside, mix, path, shape, stroke
from stage import ground, placed, shaded
from view import clip, glow

BANNER = 270
WOOD, DARK, EDGE = "#2d6470", "#12303f", "#7fb6a8"


def board(x0, x1, y, h=34):
	return (f'<rect x="{x0}" y="{y}" width="{x1 - x0}" height="{h}" fill="{WOOD}"/>'
		f'<rect x="{x0}" y="{y}" width="{x1 - x0}" height="7" fill="{EDGE}"/>'
		f'<rect x="{x0}" y="{y + h}" width="{x1 - x0}" height="26" fill="#0a1c28" opacity=".45"/>')


def umbrella(colour, length=560):
	"""Closed, standing on its tip."""
	s = (stroke(f"M0 {-length + 40}V{-length - 40}q0 -54 44 -54q40 0 40 40", "#8a4a2c", 17)
		+ stroke(f"M4 {-length + 40}V{-length - 40}q0 -48 40 -48", "#f0b070", 4))
	body = (f"-20,{-length + 40}! 20,{-length + 40}! 46,{-length * .55:.0f} 30,{-length * .2:.0f} 4,-22! -4,-22! "
		f"-34,{-length * .2:.0f} -46,{-length * .55:.0f}")
	s += (stroke("M0 -30V0", "#e8d8b8", 9)
		+ path(shape(body), colour)
		+ crescent(body, 18, 0, mix(colour, "#10142c", .55))
		+ crescent(body, -12, 0, mix(colour, "#ffffff", .45)))
	s += inside(body,
		"".join(path(brush(f"{x * .4:.0f},{-length} {x},{-length * .5:.0f} 0,-10", 1, 6, 1), mix(colour, "#10142c", .5))
			for x in (-20, 14)))
	return (s
		+ path(
			f"M-42 {-length * .44:.0f}Q0 {-length * .4:.0f} 42 {-length * .46:.0f}v18"
				f"Q0 {-length * .4 + 22:.0f} -42 {-length * .44 + 18:.0f}z",
			mix(colour, "#ffffff", .3)))


def trombone():
	"""Stands on its bell until somebody remembers it."""
	tube = "M0 -60V-520A38 38 0 0 1 76 -520V-120A30 30 0 0 0 136 -120V-470"
	s = "".join(stroke(tube, c, w, transform=f"translate({d} 0)")
		for c, w, d in (("#7a4420", 19, 0), ("#e2a84c", 13, 0), ("#fff0b8", 4, 3)))
	bell = "-7,-150! 7,-150! 12,-80 34,-30 92,0! -92,0! -34,-30 -12,-80"
	s += (path(shape(bell), "#e2a84c")
		+ crescent(bell, 16, 0, "#a0622c")
		+ crescent(bell, -10, 0, "#fff0b8")
		+ '<ellipse cx="0" cy="2" rx="92" ry="11" fill="#8a4e24"/>')
	return s + stroke("M0 -430H76M76 -260H136", "#c88c3c", 9) + path("M122 -470h28l-6 -36h-16z", "#f4d88c")


def suitcase(x, y, w, h, colour):
	s = (f'<rect x="{x}" y="{y - h}" width="{w}" height="{h}" rx="14" fill="{colour}"/>'
		f'<rect x="{x}" y="{y - h}" width="{w * .12:.0f}" height="{h}" rx="14" fill="{mix(colour, "#10142c", .4)}"/>')
	s += stroke(f"M{x + w * .4:.0f} {y - h}v-18q0 -10 10 -10h{w * .2 - 20:.0f}q10 0 10 10v18", "#5a3028", 9)
	return (s
		+ "".join(f'<rect x="{x + w * k:.0f}" y="{y - h}" width="16" height="{h}" fill="{mix(colour, "#4a1c20", .5)}"/>'
				f'<rect x="{x + w * k - 3:.0f}" y="{y - h * .62:.0f}" width="22" height="18" rx="3" fill="#f0c878"/>'
			for k in (.2, .74)))


def hat(x, y, colour):
	s = (f'<ellipse cx="{x}" cy="{y - 10}" rx="96" ry="13" fill="{mix(colour, "#10142c", .3)}"/>'
		+ path(
			f"M{x - 56} {y - 14}Q{x - 60} {y - 92} {x - 22} {y - 90}Q{x} {y - 78} {x + 22} {y - 90}"
				f"Q{x + 60} {y - 92} {x + 56} {y - 14}z",
			colour))
	return s + path(f"M{x - 57} {y - 38}Q{x} {y - 26} {x + 57} {y - 38}v24Q{x} {y - 4} {x - 57} {y - 14}z", "#ffd06c")


def label():
	"""Tied to her, as to everything else here."""
	s = (path("M-44 -30L-24 -52H24L44 -30V66H-44z", "#7a5a48", transform="translate(5 7)", opacity=.5)
		+ path("M-44 -30L-24 -52H24L44 -30V66H-44z", "#ffeec4")
		+ '<circle cy="-34" r="8" fill="#35225f"/>')
	return (stroke("M0 -34Q-20 -90 -34 -120", "#c8344c", 5)
		+ s
		+ '<path d="M-28 -6H28M-28 14H28M-28 34H4" stroke="#35225f" stroke-width="5"/>'
			'<circle cx="22" cy="44" r="12" fill="none" stroke="#c8344c" stroke-width="4"/>')


def draw(stage):
	s = ground((0, "#0c2434"), (.35, "#1b4a58"), (.65, "#163c4c"), (1, "#081824"))
	# The wall behind the shelves, lit by the lamp above her.
	s += "".join(f'<rect x="{x}" y="0" width="3" height="1920" fill="#0a1c28" opacity=".5"/>'
		for x in range(-270, 1400, 90))
	s += glow(540, 520, 720, "#ffc05c", .85)
	s += (board(-280, 1360, 456) + suitcase(40, 456, 250, 128, "#b8543c") + hat(420, 456, "#3c4a88")
		+ suitcase(770, 456, 230, 108, "#d89a44"))
	s += (suitcase(1040, 456, 220, 150, "#5c8c6c") + suitcase(-250, 1150, 230, 190, "#c8783c")
		+ hat(-140, 456, "#8a3c54") + suitcase(1040, 1150, 240, 230, "#3c4a88"))
	s += (placed(umbrella("#c8344c"), 92, 1150, 1, -3)
		+ placed(umbrella("#ffb83c", 610), 186, 1150, 1, 4)
		+ placed(trombone(), 860, 1146, .98))
	lady = PEOPLE["ym"]["Augusta"] | dict(pose=CLASPED)
	s += (clip("M0 0H1080V1152H0z", shaded(stage.person(lady, "happy", 520, 690, .66, low=1160), "#ffe2b0", .45))
		+ placed(label(), 652, 962, .82, 8))
	s += board(-280, 1360, 1150, 44)
	for x in range(-360, 1400, 360):
		s += (f'<rect x="{x + 16}" y="1222" width="328" height="250" rx="8" fill="#245462"/>'
			f'<rect x="{x + 16}" y="1222" width="328" height="8" fill="{EDGE}" opacity=".6"/>'
			f'<rect x="{x + 120}" y="1290" width="120" height="56" rx="4" fill="#ffeec4"/>'
			f'<circle cx="{x + 180}" cy="1386" r="15" fill="#e2a84c"/>')
	return s
