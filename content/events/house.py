"""The house at the mere: seven evenings, six windows and a door. Its cat has already chosen."""
import random
from pen import brush, crescent, group, mix, path, sample, shape, stroke
from stage import placed
from view import glow, name

# Where views put what stands in the windows, from the upper left corner of the house: three in a row, and the door.
WINDOWS = [(134 + 262 * k, 410 + 290 * row) for row in (0, 1) for k in (0, 1, 2)]
PANE, DOOR = (208, 236), (352, 1068, 296, 396)


def cornice(y, colour, light, w=900, x=50):
	return f'<rect x="{x}" y="{y}" width="{w}" height="26" fill="{colour}"/><rect x="{x}" y="{y}" width="{w}" height="6" fill="{light}"/><rect x="{x}" y="{y + 26}" width="{w}" height="14" fill="#3a1648" opacity=".35"/>'


def flowerbox(x, y, w, seed):
	r = random.Random(seed)
	s = "".join(placed(path("M0 0Q-10 -16 0 -34Q10 -16 0 0z", r.choice(("#4a8a60", "#6cae7c"))), x + r.uniform(4, w - 4), y + 4, r.uniform(.7, 1.1), r.uniform(-40, 40)) for _ in range(26))
	s += "".join(f'<circle cx="{x + r.uniform(6, w - 6):.0f}" cy="{y - r.uniform(2, 24):.0f}" r="{r.uniform(6, 10):.0f}" fill="{r.choice(("#ff9db8", "#e8638c", "#ffd0dc"))}"/>' for _ in range(12))
	return s + f'<rect x="{x - 4}" y="{y}" width="{w + 8}" height="26" rx="5" fill="#7a3f54"/><rect x="{x - 4}" y="{y}" width="{w + 8}" height="6" rx="3" fill="#c9788c"/>'


def house(stage):
	wall, dark, light = "#a56a9c", "#6c3c7a", "#e0a8c0"
	n, roof = name(), "20,348! 150,150 330,60! 500,14! 670,60! 850,150 980,348!"
	s = "".join(f'<rect x="{x}" y="{y}" width="74" height="210" fill="#5a2f6c"/><rect x="{x - 8}" y="{y}" width="90" height="24" fill="#8a5490"/><rect x="{x + 52}" y="{y + 24}" width="22" height="190" fill="#3c1c54"/>' for x, y in ((212, 20), (730, 36)))
	s += path("M20 350L500 10L980 350z", "#3b2168") + path("M20 350L500 10L500 350z", "#4d2c80")
	s += group("".join(path(brush(f"{x},{y} {x + 17},{y + 15} {x + 34},{y}", .5, 4, .5, count=6), "#7a54a8", opacity=.6) for y in range(40, 350, 26) for x in range(-10 + y % 52 // 26 * 17, 1000, 34)), clip_path=f"url(#{n})") + f'<clipPath id="{n}"><path d="M20 350L500 10L980 350z"/></clipPath>'
	s += stroke("M20 350L500 10L980 350", "#f0c878", 10) + stroke("M20 350L500 10L980 350", "#fff0c4", 3)
	# The round window in the gable, where somebody is still writing.
	s += glow(500, 216, 190, "#ffc05c", .8) + '<circle cx="500" cy="216" r="72" fill="#ffdf98"/><path d="M458 262v-34q0 -30 30 -32a22 22 0 1 1 26 0q28 4 28 34v32z" fill="#5a2f6c"/><path d="M548 240l34 -74q-4 46 -28 78z" fill="#5a2f6c"/>'
	s += '<circle cx="500" cy="216" r="72" fill="none" stroke="#7a3f54" stroke-width="16"/><circle cx="500" cy="214" r="73" fill="none" stroke="#f0c878" stroke-width="5"/>' + stroke("M500 144V288", "#7a3f54", 7)
	w = name()
	s += f'<linearGradient id="{w}" x2="1" y2="1"><stop offset="0" stop-color="{mix(wall, light, .35)}"/><stop offset=".5" stop-color="{wall}"/><stop offset="1" stop-color="{dark}"/></linearGradient><rect x="66" y="340" width="868" height="1130" fill="url(#{w})"/>'
	r = random.Random(4)
	s += "".join(f'<rect x="{r.uniform(76, 880):.0f}" y="{r.uniform(380, 1440):.0f}" width="{r.choice((34, 46))}" height="15" rx="3" fill="{r.choice((light, dark))}" opacity=".3"/>' for _ in range(46))
	s += cornice(344, "#8a5490", "#f3c9d4") + cornice(996, "#8a5490", "#f3c9d4")
	for i, (x, y) in enumerate(WINDOWS):
		pw, ph = PANE
		s += f'<rect x="{x - 16}" y="{y - 16}" width="{pw + 32}" height="{ph + 32}" rx="14" fill="#f6dce0"/><rect x="{x - 16}" y="{y - 16}" width="{pw + 32}" height="{ph + 32}" rx="14" fill="none" stroke="#8a5490" stroke-width="4"/><rect x="{x}" y="{y}" width="{pw}" height="{ph}" rx="6" fill="#1d0f42"/>' + flowerbox(x - 6, y + ph + 14, pw + 12, i)
	x, y, dw, dh = DOOR
	s += f'<path d="M{x - 34} 1470V{y + 20}q0 -56 56 -56h{dw - 44}q56 0 56 56V1470z" fill="#f6dce0"/><path d="M{x - 34} 1470V{y + 20}q0 -56 56 -56h{dw - 44}q56 0 56 56V1470z" fill="none" stroke="#e0ac5c" stroke-width="6"/><rect x="{x}" y="{y}" width="{dw}" height="{dh}" rx="16" fill="#2a1458"/>'
	for lx in (250, 750):
		s += glow(lx, 1180, 230, "#ffc05c", .85) + stroke(f"M{lx} 1120V1096q0 -16 {18 if lx < 500 else -18} -16", "#3c1c54", 8) + path(f"M{lx - 24} 1140L{lx} 1112L{lx + 24} 1140L{lx + 18} 1206H{lx - 18}z", "#ffe9a8") + stroke(f"M{lx - 24} 1140L{lx} 1112L{lx + 24} 1140L{lx + 18} 1206H{lx - 18}z", "#5a2f6c", 6)
	# Roses have climbed up at one side.
	s += path(brush("70,1470 96,1250 60,1060 104,860 76,700", 16, 12, 9, 6, 2), "#3f6a4c")
	for z in sample("70,1440 96,1250 60,1060 104,860 76,700", 34):
		s += placed(path("M0 0Q-16 -18 0 -42Q16 -18 0 0z", r.choice(("#4a8a60", "#6cae7c", "#35704c"))), z.real, z.imag, r.uniform(.8, 1.3), r.uniform(-150, 150))
	for z in sample("76,1420 100,1250 64,1060 104,860 80,730", 13):
		x, y, k = z.real + r.uniform(-26, 26), z.imag, r.uniform(10, 17)
		s += f'<circle cx="{x:.0f}" cy="{y:.0f}" r="{k:.0f}" fill="#c23768"/><circle cx="{x + 2:.0f}" cy="{y - 2:.0f}" r="{k * .7:.0f}" fill="#e8638c"/><circle cx="{x + 3:.0f}" cy="{y - 3:.0f}" r="{k * .34:.0f}" fill="#ffb9cc"/>'
	return s + "".join(f'<rect x="{300 - 40 * i}" y="{1464 + 26 * i}" width="{400 + 80 * i}" height="28" rx="4" fill="{mix("#c9a9c4", "#5a2f6c", .2 * i)}"/><rect x="{300 - 40 * i}" y="{1464 + 26 * i}" width="{400 + 80 * i}" height="5" rx="2" fill="#f6e4ec"/>' for i in range(3))


def cat(stage):
	"""It sits in the window that is open, and looks as if it had opened it."""
	s = path(brush("70,160 128,150 150,110 136,64 150,40", 20, 22, 19, 15, 6), "#22123c")
	body = "-62,166! -74,100 -50,40 -34,10 -52,-30 -46,-74! -62,-128! -30,-112! 0,-118 30,-112! 62,-128! 48,-74! 54,-30 36,10 56,50 80,110 70,166!"
	s += path(shape(body), "#2a1748") + crescent(body, 7, -3, "#120826") + crescent(body, -5, 5, "#c9a0f0", opacity=.85)
	s += path("M-54 -118L-32 -104L-46 -90z", "#c9607c") + path("M54 -118L32 -104L44 -90z", "#c9607c")
	s += "".join(f'<ellipse cx="{x}" cy="-64" rx="13" ry="11" fill="#ffe08c"/><ellipse cx="{x + 2}" cy="-64" rx="4" ry="10" fill="#1b0d2e"/><circle cx="{x + 4}" cy="-68" r="2.500" fill="#fff"/>' for x in (-20, 24)) + path("M-4 -44h12l-6 8z", "#e8638c")
	s += stroke("M2 -36q-8 10 -16 2M2 -36q8 10 16 2", "#8a68b4", 3) + stroke("M-30 -44l-40 -6M-30 -38l-38 6M34 -44l40 -6M34 -38l38 6", "#cbb4e4", 2, opacity=.7)
	s += path(brush("-42,-8 0,8 42,-8", 9, 11, 9), "#c23768") + '<circle cx="4" cy="14" r="10" fill="#f0c878"/><circle cx="4" cy="16" r="3" fill="#7a4a1c"/>'
	return placed(s + stroke("M-18 166v-40M22 166v-40", "#120826", 4, opacity=.7), 100, 130, .9)


def pane(lit):
	"""One window alone, for the lobby."""
	def draw(stage):
		n = name()
		s = f'<linearGradient id="{n}" x2="0" y2="1"><stop offset="0" stop-color="{"#ffe9a8" if lit else "#3a2a7c"}"/><stop offset="1" stop-color="{"#ffa84c" if lit else "#1d0f42"}"/></linearGradient>'
		s += (glow(180, 200, 200, "#ffc05c", .9, mode="normal") if lit else "") + f'<rect x="40" y="26" width="280" height="326" rx="18" fill="#f6dce0"/><rect x="40" y="26" width="280" height="326" rx="18" fill="none" stroke="#8a5490" stroke-width="5"/><rect x="62" y="48" width="236" height="282" rx="8" fill="url(#{n})"/>'
		s += placed(cat(stage), 72, 66, .92) if lit else stroke("M180 50V328M64 170H296", "#f6dce0", 9)
		return s + placed(flowerbox(0, 0, 300, 3), 30, 346)
	return draw


THINGS = dict(window=(pane(False), 360, 400), window_lit=(pane(True), 360, 400), house=(house, 1000, 1560), cat=(cat, 250, 290))
