"""The wheel of fortune, and the magpie that points at what it would take itself. By day it keeps the shop."""
import math
from pen import brush, crescent, group, line, mix, path, shape, stroke
from stage import ground, placed
from festival import garland
from things import dusk, sparkle
from view import glow, name


def wheel(tones, edge, jewel):
	def draw(stage):
		"""Eight sectors of 45 degrees; the first begins at the top and goes on clockwise."""
		n, R = name(), 470
		s = (f'<radialGradient id="{n}"><stop offset=".2" stop-color="#fff" stop-opacity=".28"/>'
			f'<stop offset=".7" stop-color="#fff" stop-opacity="0"/>'
			f'<stop offset="1" stop-color="#150828" stop-opacity=".45"/></radialGradient>')
		s += (f'<circle r="{R}" fill="#8a5424"/><circle r="{R - 5}" fill="#f0c878"/>'
			f'<circle r="{R - 13}" fill="{edge}"/><circle r="{R - 66}" fill="#f0c878"/>')
		at = lambda a, r: (r * math.sin(math.radians(a)), -r * math.cos(math.radians(a)))
		for i in range(8):
			(x, y), (u, v) = at(45 * i, R - 72), at(45 * i + 45, R - 72)
			s += path(f"M0 0L{x:.1f} {y:.1f}A{R - 72} {R - 72} 0 0 1 {u:.1f} {v:.1f}z", tones[i % len(tones)])
			s += sparkle(*at(45 * i + 22.5, 150), 13, "#ffe9b8")
		s += f'<circle r="{R - 72}" fill="url(#{n})"/>'
		for i in range(8):
			x, y = at(45 * i, R - 72)
			s += stroke(f"M0 0L{x:.1f} {y:.1f}", "#8a5424", 11) + stroke(f"M0 0L{x:.1f} {y:.1f}", "#f6d48c", 5)
		for i in range(24):
			x, y = at(15 * i, R - 40)
			s += (f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{24 if i % 3 else 30}" fill="#ffcf6c" opacity=".3"/>'
				f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{10 if i % 3 else 14}" fill="#fff6d4"/>'
				f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{10 if i % 3 else 14}" fill="none" stroke="#8a5424" '
				f'stroke-width="3"/>')
		s += '<circle r="98" fill="#8a5424"/><circle r="93" fill="#f6d48c"/><circle r="80" fill="#8a5424"/>'
		m = name()
		s += (f'<radialGradient id="{m}" cx=".4" cy=".32" r=".8">'
			f'<stop offset="0" stop-color="{mix(jewel, "#ffffff", .6)}"/><stop offset=".5" stop-color="{jewel}"/>'
			f'<stop offset="1" stop-color="{mix(jewel, "#1a0836", .6)}"/></radialGradient>'
			f'<circle r="76" fill="url(#{m})"/>')
		facets = "".join(path(
				f"M{at(a, 34)[0]:.0f} {at(a, 34)[1]:.0f}L{at(a + 45, 34)[0]:.0f} {at(a + 45, 34)[1]:.0f}"
					f"L{at(a + 22.5, 76)[0]:.0f} {at(a + 22.5, 76)[1]:.0f}z",
				"#ffffff", opacity=o)
			for a, o in zip(range(0, 360, 45), (.3, .12, .04, .02, .05, .1, .26, .42)))
		return placed(
			s
				+ facets
				+ "".join(stroke(
						f"M{at(a, 34)[0]:.0f} {at(a, 34)[1]:.0f}L{at(a + 45, 34)[0]:.0f} {at(a + 45, 34)[1]:.0f}",
						"#ffffff", 2, opacity=.5)
					for a in range(0, 360, 45)),
			480, 480)
	return draw


def magpie(stage):
	"""It holds the stone on a thread, as it found it: round a neck."""
	n = name()
	sheen = (f'<linearGradient id="{n}" x2="1" y2="1"><stop offset="0" stop-color="#3f7cb0"/>'
		f'<stop offset=".5" stop-color="#2a3a7c"/><stop offset="1" stop-color="#3f9c8c"/></linearGradient>')
	branch, tail = "", ""
	# The gilt branch that it sits on.
	for w, c in ((24, "#8a5424"), (15, "#e9b45c"), (5, "#fff0c4")):
		branch += path(brush("30,236 150,222 270,240 390,226 470,240", w, w, w, w, w * .6), c,
			transform=f"translate(0 {-w * .12:.0f})")
	for spine, w in (("210,150 130,90 40,30 -40,-14", 42), ("214,160 140,116 66,70 0,44", 38),
			("220,170 156,140 96,112 46,100", 30)):
		tail += (path(brush(spine, w, w, w, w, w * .9, w * .7, 2), "#120c2c")
			+ path(brush(spine, w * .5, w * .55, w * .4, 2), f"url(#{n})", opacity=.9))
	body = "196,130! 240,104 300,100 340,116 372,110 396,130 400,160 384,184 350,196 330,214 280,226 230,214 196,180"
	head = "306,102! 334,92 366,92 398,108 410,136 404,168 384,190 356,196! 330,180 318,140"
	# It looks down along its beak.
	face = (path(shape(head), "#150d30") + crescent(head, -5, 6, "#5a7cc0", opacity=.9)
		+ path("M372 186L420 226L406 168z", "#241a40") + path("M386 180L420 226L410 170z", "#4a4070"))
	wing = "306,128! 260,112 204,116 150,138! 168,166 196,190! 232,198 270,190 300,168"
	feathers = (path(shape(wing), "#150d30")
		+ path(shape("262,122! 232,124 204,140 196,160! 230,160 258,148"), "#fffaff")
		+ path(shape("214,176! 180,160 150,140! 184,136 214,150 246,176"), f"url(#{n})")
		+ crescent(wing, 0, 5, "#7ca0e0", opacity=.8))
	eye = ('<circle cx="378" cy="138" r="14" fill="#ffe08c"/><circle cx="381" cy="142" r="8" fill="#120c2c"/>'
			'<circle cx="384" cy="138" r="3" fill="#fff"/>'
		+ path(brush("360,126 378,118 396,128", 2, 5, 2), "#5a7cc0"))
	# A monocle, and a tie.
	monocle = (stroke(line("392,140 424,168 402,206 356,204"), "#f0c878", 3)
		+ '<circle cx="380" cy="139" r="19" fill="#fff" fill-opacity=".12" stroke="#f0c878" stroke-width="5"/>')
	tie = "342,196! 306,180 300,204 308,228! 342,212! 374,232 384,208 378,186!"
	legs = stroke("M272 222v22M300 222v20M262 246q10 -10 20 0M290 244q10 -10 20 0", "#3c2c54", 7)
	gem = glow(416, 330, 120, "#d9a8ff", .9) + stroke(line("414,220 404,244 420,262 416,282"), "#f6d48c", 4)
	gem += (path("M416 404L362 318L386 282H446L470 318z", "#8a5424")
		+ path("M416 396L370 318L390 288H442L462 318z", "#b473de")
		+ path("M390 288L402 318H370z", "#e6c4fb")
		+ path("M390 288H442L430 318H402z", "#f6e6ff")
		+ path("M442 288L462 318H430z", "#c78cf0")
		+ path("M370 318H402L416 396z", "#9a5cd0")
		+ path("M402 318H430L416 396z", "#c78cf0")
		+ path("M430 318H462L416 396z", "#6c2fa8"))
	s = (group(branch, id="branch")
		+ group(tail, id="tail")
		+ group(path(shape(body), "#fffaff") + crescent(body, 8, -10, "#b0a0d4"), id="body")
		+ group(face, id="head")
		+ group(feathers, id="wing")
		+ group(eye, id="eye"))
	s += group(
		'<circle cx="379" cy="139" r="15" fill="#241a40"/>'
			+ path(brush("366,142 379,148 393,142", 2, 4, 2), "#7ca0e0"),
		id="lid", display="none")
	s += (group(monocle, id="monocle")
		+ group(
			path(shape(tie), "#c23768")
				+ crescent(tie, 4, -6, "#82194c")
				+ '<circle cx="342" cy="205" r="9" fill="#e8638c"/>',
			id="tie")
		+ group(legs, id="legs")
		+ group(gem, id="gem"))
	return placed(sheen + s, 70, 20, 1)


def fortune(stage):
	"""Both, as a sign that leads to them."""
	return placed(GOLD(stage), 20, 330) + placed(magpie(stage), 14, 0)


def fair(stage):
	"""A tent at night, seen from inside."""
	s = ground((0, "#0b2c3c"), (.5, "#10364a"), (1, "#190b33"))
	for i in range(-7, 8):
		a, b = 540 + i * 34, 540 + i * 210
		s += path(f"M{a} -40L{a + 34} -40L{b + 210} 1300L{b} 1300z", "#17606a" if i % 2 else "#0f3f52")
	s += (glow(540, 560, 900, "#ffe0a0", .5)
		+ "".join(path(f"M{x} -20h180v60q-90 70 -180 0z", "#e9b45c" if k % 2 else "#c23768")
				+ stroke(f"M{x} 40q90 70 180 0", "#fff0c4", 5)
			for k, x in enumerate(range(-280, 1360, 180))))
	s += (garland("-280,100 0,250 330,220 600,80", 5, ("#f0a03c", "#e8638c", "#f6d48c"), 2)
		+ garland("480,80 750,220 1080,250 1360,100", 5, ("#e8638c", "#f6d48c", "#f0a03c"), 3))
	return s + dusk(900, 500)


GOLD = wheel(("#a8284c", "#cf8a34"), "#5a0f38", "#e8638c")
SCENES = dict(fair=fair)
THINGS = dict(wheel=(wheel(("#5a2f8f", "#8a5cc0"), "#2a1458", "#b473de"), 960, 960), wheel_gold=(GOLD, 960, 960),
	fortune=(fortune, 1000, 1300))
