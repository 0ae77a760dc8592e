"""Henrietta's drawing room, tonight, cleared for a photographer. Light: her lamp. It throws one shadow too many."""
import random
from scenery import *

LAMP = (1.28, 2.5, 4.3)
V = View(1536, 1920, 790, 1060, 1250, eye=1.55, air="#a8b494", clear=130, dim=.6,
	lamps=(((.2, 2.0, 5.4), "#fff0cc", 2.6, .7),))
BACK, LEFT, RIGHT, HIGH = 6.4, -2.75, 2.75, 5.3
W = Plane(V, (0, 0, BACK), (1, 0, 0))
SAGE, DEEP, CREAM = "#8ca084", "#28342c", "#fff4dc"


def paper(w, a0, a1):
	"""Sage green, with a small leaf that he chose in 1961."""
	s = w.wash(rect(a0, 0, a1, HIGH), SAGE)
	n = int((a1 - a0) / .3)
	for i in range(n):
		a = a0 + .16 + i * (a1 - a0) / n
		for j in range(14):
			b = 1.12 + j * .34 + (.17 if i % 2 else 0)
			if b < HIGH - .36:
				s += w.fill([(a, b - .07), (a + .045, b), (a, b + .08), (a - .045, b)], "#a0b294", .003)
	return (s
		+ w.wash(rect(a0, 0, a1, .92), "#e4dcc0", .01)
		+ w.wash(rect(a0, .9, a1, .98), CREAM, .02)
		+ "".join(w.fill(rect(a0 + .1 + i * .72, .16, a0 + .68 + i * .72, .78), "#ccc4a8", .014)
			for i in range(int((a1 - a0) / .72)))
		+ w.box(a0, HIGH - .28, a1, HIGH, .16, CREAM, "#b0a88c", under="#8c8870"))


def anselm():
	"""Dark suit, hair combed back, very cross."""
	s = (path(shape("-30,44! -26,12 -11,4 11,4 26,12 30,44!"), "#3c342c")
		+ path("M-7 4L0 26L7 4z", "#f4ead0")
		+ path("M-2 9H2L3 25L0 30L-3 25z", "#5c4c3c")
		+ path("M-5 -4H5V7H-5z", "#c8a880")
		+ '<ellipse cy="-13" rx="12" ry="15" fill="#dcc09c"/>')
	s += (path("M-13 -14Q-15 -33 0 -33T13 -14Q10 -24 0 -25T-13 -14z", "#2c241c")
		+ stroke("M-8 -18L-2 -15M8 -18L2 -15", "#2c241c", 2)
		+ stroke("M-4 -4q4 -3 8 0", "#6c4c3c", 1.8)
		+ '<circle cx="-5" cy="-13" r="1.5" fill="#2c241c"/><circle cx="5" cy="-13" r="1.5" fill="#2c241c"/>')
	return s


def frame(a, b, wide, high, content, turn=0, oval=False):
	(x, y), k = V.spot(W.at(a, b, .04)), V.size(W.at(a, b, .04)) / 100
	box = ((lambda w, h, c: f'<ellipse rx="{w}" ry="{h}" fill="{c}"/>') if oval
		else (lambda w, h, c: path(f"M{-w} {-h}H{w}V{h}H{-w}z", c)))
	w, h = wide / 2, high / 2
	cut = (f"M{-w + 4} 0a{w - 4} {h - 4} 0 1 0 {2 * w - 8} 0a{w - 4} {h - 4} 0 1 0 {8 - 2 * w} 0z" if oval
		else f"M{4 - w} {4 - h}H{w - 4}V{h - 4}H{4 - w}z")
	s = (f'<g opacity=".4" transform="translate(-5 6)">{box(w, h, DEEP)}</g>'
		+ box(w, h, "#8a6438")
		+ box(w - 1.6, h - 1.6, "#e8c484")
		+ box(w - 4, h - 4, "#d8c49c")
		+ clip(cut, content))
	return f'<g transform="translate({x:.0f} {y:.0f}) rotate({turn}) scale({k:.3f})">{s}</g>'


def bride(x, veil="#fffaec"):
	return (path(shape(f"{x - 22},44! {x - 20},6 {x - 14},-24 {x},-31 {x + 14},-24 {x + 20},6 {x + 22},44!"), veil,
			opacity=.75)
		+ path(f"M{x - 17} 44Q{x - 14} 8 {x} 6T{x + 17} 44z", veil)
		+ f'<ellipse cx="{x}" cy="-10" rx="10" ry="13" fill="#e8d0ac"/>'
		+ path(f"M{x - 11} -10Q{x - 12} -26 {x} -26T{x + 11} -10Q{x + 7} -19 {x} -19T{x - 11} -10z", "#8c6c4c")
		+ stroke(f"M{x - 4} -4q4 4 8 0", "#8c5c4c", 1.6))


def pictures():
	"""Sixty years on one wall. He is in all of them, even in those that were taken after 1976."""
	him = lambda x, k, y=0: f'<g transform="translate({x} {y}) scale({k})">{anselm()}</g>'
	child = lambda x, c: (f'<circle cx="{x}" cy="8" r="5" fill="#e8d0ac"/>'
		f'<path d="M{x - 6} 26q0 -13 6 -13t6 13z" fill="{c}"/>')
	sea = path("M-40 2H40V40H-40z", "#a8a47c") + path("M-40 16H40V40H-40z", "#c8b88c")
	cake = path("M-27 24V10h22v14zM-24 10V-1h16v11zM-21 -1v-9h10v9z", "#fffaec") + path("M-30 24H-2v4h-28z", "#8c7c5c")
	car = (path(shape("-44,22! -42,6 -24,2 -14,-12 12,-12 20,4 30,8 30,22!"), "#7c6c4c")
		+ '<circle cx="-26" cy="23" r="7" fill="#3c342c"/><circle cx="14" cy="23" r="7" fill="#3c342c"/>')
	s = frame(.02, 3.62, 92, 116, f'<g transform="translate(0 12) scale(1.24)">{anselm()}</g>', oval=True)
	for a, b, w, h, content, turn in ((-.86, 3.9, 66, 52, bride(-13) + him(14, .9, 8), -1.5),
			(-.84, 3.2, 58, 68, sea + him(6, .84, 8), 1), (.9, 3.96, 60, 48, car + him(14, .62, 4), 1.5),
			(.88, 3.26, 56, 70, cake + him(13, .78, 10), -1),
			(-.02, 2.6, 88, 58, child(-30, "#fffaec") + child(-16, "#8c7c5c") + child(26, "#a8946c") + him(4, .9, 10),
				.6),
			(-.94, 2.46, 50, 50, him(0, .84, 12), -2),
			(.94, 2.48, 52, 46,
				path("M-30 -30H30V6H-30z", "#b8ac84") + path("M-4 -20h22v40H-4z", "#f4ead0")
					+ '<circle cx="7" cy="0" r="7" fill="#8c7c5c"/>' + him(-12, .66, 6),
				2),
			(-.02, 4.66, 62, 40, path("M-40 24L-10 -8L8 10L20 -2L44 24z", "#a89c74") + him(0, .52, 8), 0)):
		s += frame(a, b, w, h, content, turn)
	return s


def shadow():
	"""Her lamp stands there, nobody stands here, and his arms are crossed."""
	s = (path(shape("-60,0! -58,-60 -62,-132 -50,-166 -22,-178 22,-178 50,-166 62,-132 58,-60 60,0!"), DEEP)
		+ path("M-15 -192H15V-172H-15z", DEEP)
		+ path(shape("-25,-212 -25,-234 0,-252 25,-236 26,-212 14,-190 -12,-190"), DEEP)
		+ path(shape("-26,-226! -28,-250 0,-264 28,-248 27,-226!"), DEEP))
	s += (path(shape("-62,-140! -84,-112 -78,-88 -40,-92 30,-102 36,-116 -30,-116!"), DEEP)
		+ path(shape("62,-140! 84,-112 78,-92 40,-88 -30,-98 -36,-112 30,-112!"), DEEP))
	(x, y), k = V.spot(W.at(-1.72, 0, .03)), V.size(W.at(0, 0, .03)) / 100
	return group(f'<g transform="translate({x:.0f} {y:.0f}) skewX(-3) scale({k * 1.56:.3f})">{s}</g>', opacity=.62,
		filter="url(#soft3)")


def lamp():
	"""On three legs, with its umbrella turned towards the wall."""
	(x, y), k = V.spot(LAMP), V.size(LAMP) / 100
	foot = V.spot((LAMP[0], 0, LAMP[2]))[1]
	s = (stroke(
			f"M{x:.0f} {y:.0f}V{foot - 90 * k:.0f}M{x:.0f} {foot - 96 * k:.0f}L{x - 46 * k:.0f} {foot:.0f}"
				f"M{x:.0f} {foot - 96 * k:.0f}L{x + 44 * k:.0f} {foot - 4:.0f}M{x:.0f} {foot - 96 * k:.0f}"
				f"L{x + 8 * k:.0f} {foot + 18:.0f}",
			DEEP, 10)
		+ stroke(f"M{x + 3:.0f} {y:.0f}V{foot - 90 * k:.0f}", "#a8b494", 3))
	s += glow(x - 30 * k, y, 480, "#fff0c0", .75)
	dome = (f"{x + 24 * k:.0f},{y - 58 * k:.0f}! {x + 54 * k:.0f},{y - 24 * k:.0f} {x + 54 * k:.0f},{y + 24 * k:.0f} "
		f"{x + 24 * k:.0f},{y + 58 * k:.0f}!")
	s += (path(shape(dome), "#3c4c40")
		+ f'<ellipse cx="{x + 22 * k:.0f}" cy="{y:.0f}" rx="{17 * k:.0f}" ry="{59 * k:.0f}" fill="#fffdf0"/>'
		+ "".join(stroke(
				f"M{x + 48 * k:.0f} {y:.0f}Q{x + 36 * k:.0f} {y + t * 40 * k:.0f} "
					f"{x + 22 * k + 17 * k * math.cos(t * 1.57) * (-1 if i % 2 else 1):.0f} {y + 58 * k * t:.0f}",
				"#c8ccac", 2)
			for i, t in enumerate((-.9, -.5, .1, .5, .9))))
	s += (stroke(f"M{x + 48 * k:.0f} {y:.0f}H{x - 16 * k:.0f}", DEEP, 6)
		+ path(f"M{x - 14 * k:.0f} {y - 13 * k:.0f}h{26 * k:.0f}v{26 * k:.0f}h{-26 * k:.0f}z", "#28342c")
		+ f'<circle cx="{x + 15 * k:.0f}" cy="{y:.0f}" r="{9 * k:.0f}" fill="#ffffff"/>')
	return s + glow(x + 16 * k, y, 250, "#ffffff", .85)


def chair():
	"""For the bride. White roses, and a plate with one pancake."""
	t = Plane(V, (-.1, 0, 5.4), (1, 0, 0))
	s = '<ellipse rx="74" ry="9" fill="#28342c" opacity=".4"/>' + stroke("M-46 0L-42 -44M46 0L42 -44", "#8a6438", 8)
	back = "-48,-60! -52,-130 -30,-156 0,-162 30,-156 52,-130 48,-60!"
	s += (path(shape(back), "#8a6438")
		+ path(shape("-41,-60! -44,-126 -26,-148 0,-153 26,-148 44,-126 41,-60!"), "#c87868")
		+ crescent("-41,-60! -44,-126 -26,-148 0,-153 26,-148 44,-126 41,-60!", -6, 5, "#f4b09c")
		+ "".join(f'<circle cx="{x}" cy="{y}" r="2.8" fill="#8c4c48"/>'
			for x, y in ((-20, -128), (20, -128), (0, -112), (-20, -94), (20, -94))))
	s += path(shape("-58,-44! -60,-66 0,-76 60,-66 58,-44!"), "#d88c78") + path("M-56 -46H56V-38H-56z", "#8a6438")
	r = random.Random(3)
	for _ in range(24):
		x, y = r.uniform(-34, 26), -74 - r.uniform(0, 20)
		s += (f'<circle cx="{x:.0f}" cy="{y:.0f}" r="7" '
			f'fill="{r.choice(("#fffaf0", "#f4ead8", "#ffffff", "#6c8c6c"))}"/>')
	return stand(V, t.at(0, 0), s)


def floor():
	g = Plane(V, (0, 0, 0), (0, 0, 1), (1, 0, 0))
	s = g.wash(rect(.7, LEFT, BACK, RIGHT), "#a8845c")
	r = random.Random(3)
	for i in range(-10, 10):
		s += (g.fill(rect(.8, i * .3, BACK, i * .3 + .016), "#6c5038")
			+ "".join(
				g.fill(rect(z, i * .3 + .016, z + r.uniform(.7, 1.4), i * .3 + .3), r.choice(("#b48c64", "#9c7850")))
				for z in (1.0 + r.uniform(0, .6), 3.0 + r.uniform(0, .8), 4.9)))
	m = (4.7, -.1)
	for k, c in ((1.0, "#5c7460"), (.94, "#e4d4ac"), (.86, "#7c9478"), (.5, "#e4d4ac"), (.46, "#94a888")):
		s += g.fill(
			[(m[0] + 1.05 * k * math.sin(t), m[1] + 1.95 * k * math.cos(t))
				for t in [2 * math.pi * i / 48 for i in range(48)]],
			c)
	# Three marks of tape, where they are to stand. One of them isn't hers.
	for x in (-.75, -.1, .5):
		for way in (-1, 1):
			s += g.fill(
				[(3.5 - .11, x - way * .1 - .025), (3.5 - .11, x - way * .1 + .025), (3.5 + .11, x + way * .1 + .025),
					(3.5 + .11, x + way * .1 - .025)],
				"#fffaec")
	return s


def picture():
	s = f'<rect x="-60" y="-60" width="1660" height="2040" fill="{DEEP}"/>'
	s += (V.wash([(LEFT, HIGH, 1), (RIGHT, HIGH, 1), (RIGHT, HIGH, BACK), (LEFT, HIGH, BACK)], "#ccc8a8",
			(0, HIGH, BACK), (0, HIGH, 1.6))
		+ V.face(
			[(1.1 * math.cos(t), HIGH, 4.4 + 1.1 * math.sin(t)) for t in [2 * math.pi * i / 30 for i in range(30)]],
			"#e4dcc0")
		+ V.face(
			[(.92 * math.cos(t), HIGH, 4.4 + .92 * math.sin(t)) for t in [2 * math.pi * i / 30 for i in range(30)]],
			"#b8b494"))
	s += (paper(W, LEFT, RIGHT)
		+ paper(Plane(V, (LEFT, 0, 0), (0, 0, 1)), 1.4, BACK)
		+ paper(Plane(V, (RIGHT, 0, 0), (0, 0, 1)), 1.4, BACK))
	x, y = V.spot(W.at(0, 2.9, 0))
	s += glow(x, y, 760, "#fff4d0", .5) + pictures() + shadow() + floor() + chair() + lamp()
	return (s
		+ veil(1536, 0, 420, (0, "#1c281c", .55), (1, "#1c281c", 0))
		+ veil(1536, 1380, 1920, (0, "#1c241c", 0), (1, "#1c241c", .7)))


PICTURES = {("wedding_room",): picture}
