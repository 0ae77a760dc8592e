"""Who belongs to an event: the hen of Easter, the lamp of Halloween, the magpie of the fair, ducks and flowers."""
from alive import *
import easter
import fair
import reading_room
import seasons
from pen import group
from stage import placed
from view import name_anew, svg


def hen():
	"""She looks at what happens with one eye, then with the other, and sits on her opinion."""
	name_anew()
	c = Creature(svg(960, 800, easter.brood()))
	at = lambda x, y: (460 + 1.06 * x, 606 + 1.06 * y)
	c.joint("seat", *at(0, 40))
	c.joint("tail's root", *at(-190, -140), "seat")
	c.joint("neck", *at(140, -342), "seat")
	c.joint("comb's root", *at(164, -456), "neck")
	c.joint("chin", *at(216, -372), "neck")
	c.joint("gaze", *at(176, -404), "neck")
	c.joint("shoulder", *at(-120, -130), "seat")
	c.layer("nest_behind")
	c.layer("tail", "tail's root")
	c.layer("comb", "comb's root")
	c.layer("body", "seat")
	for name in ("head", "eye"):
		c.layer(name, "neck")
	c.layer("pupil", "gaze")
	c.layer("shut", "neck", hidden=True)
	c.layer("brow", "neck")
	c.layer("wattle", "chin")
	c.layer("wing", "shoulder")
	c.layer("pearls", "seat")
	c.layer("nest")
	c.layer("eggs")

	a = c.animation("idle", 20)
	for at, degrees, forward in ((1.5, 9, 5), (2.6, -5, -2), (3.9, 0, 0), (8.2, 12, 8), (9.9, 0, 0)):
		a.to(at, .24, "neck", settle, turn=degrees, x=forward)
	a.blink(1.5, 2.65, 5.8, 8.2, 9.95, 15.6, 18.1, eyes="pupil", shut="shut", length=.1)
	a.follow("comb's root", "neck", weight=.7, beat=2.6, damping=.45)
	a.follow("chin", "neck", weight=1.4, beat=2.2, damping=.45)
	# She makes herself comfortable.
	for i, (degrees, low) in enumerate(((2.2, 5), (-2.2, 8), (1.6, 5), (0, 0))):
		a.to(11 + i * .2, .2, "seat", turn=degrees, y=low)
	a.follow("tail's root", "seat", weight=1.6, beat=2.2, damping=.3)
	a.follow("shoulder", "seat", weight=.8, beat=2.6, damping=.35)
	return c


def pumpkin():
	"""It reads. What it thinks of an answer shows on its whole face."""
	name_anew()
	c = Creature(svg(900, 760, reading_room.lamp("neutral", "happy", "sad", "winking")))
	c.joint("foot", 450, 690)
	c.joint("tendril's root", 490, 216, "foot")
	c.joint("nose", 450, 400, "foot")
	c.joint("ear", 690, 380, "nose")
	c.joint("gaze", 450, 400, "foot")
	c.layer("fruit", "foot")
	c.layer("tendril", "tendril's root")
	for mood in ("neutral", "happy", "sad", "winking"):
		c.layer(mood, "foot", hidden=True)
		if mood != "happy":
			c.layer(f"{mood}_gaze", "gaze", hidden=True)
	c.layer("pencil", "ear")
	c.layer("spectacles", "nose")

	def begin(mood, seconds):
		a = c.animation(mood, seconds)
		a.rest(mood, seen=1)
		if mood != "happy":
			a.rest(f"{mood}_gaze", seen=1)
		a.follow("tendril's root", "foot", weight=2.5, beat=1.8, damping=.3)
		a.follow("tendril's root", "foot", by="y", weight=.5, beat=1.8, damping=.3)
		a.follow("ear", "foot", weight=1, beat=2.4, damping=.35)
		return a

	a = begin("neutral", 15)
	# Two lines, and the spectacles slip.
	a.to(1.6, .2, "gaze", x=-24, y=6)
	for line in (0, 1):
		for word in range(4):
			a.to(2 + line * 1.5 + word * .3, .1, "gaze", x=-24 + (word + 1) * 10, y=6 + line * 5)
		a.to(3.3 + line * 1.5, .12, "gaze", x=-24 if line == 0 else 0, y=11 if line == 0 else 0)
	a.to(2.4, 2.4, "nose", y=15, turn=1.5)
	a.to(5.9, .16, "foot", turn=2.5)
	a.to(6.06, .14, "nose", rise, y=-3, turn=0)
	a.to(6.08, .5, "foot", settle, turn=0)
	a.to(6.25, .3, "nose", y=0)

	a = begin("happy", 9)
	for at, height in ((.3, 16), (.95, 9), (5.6, 10)):
		a.hop(at, "foot", height, .26)
	a.follow("nose", "foot", channel="y", by="y", weight=.25, beat=2.6, damping=.35)

	a = begin("sad", 10)
	a.to(.4, 1.1, "foot", tall=.972, wide=1.012)
	a.to(.7, 1, "nose", y=14, turn=-2)
	a.to(1, .6, "gaze", y=5)
	a.to(6.6, .3, "gaze", y=-6, x=4)
	a.to(8, .4, "gaze", y=0, x=0)
	a.to(8.4, .8, "foot", tall=1, wide=1)
	a.to(8.5, .7, "nose", y=0, turn=0)

	a = begin("winking", 10)
	a.look(1.4, 3.2, "foot", .5, turn=3)
	a.look(6.4, 7.6, "gaze", .14, soft, x=-14, y=3)
	return c


def magpie():
	"""He has hung the stone where he wants it to point, and pretends that it was the wheel."""
	name_anew()
	c = Creature(svg(560, 480, placed(fair.magpie(None), 0, 40)))
	c.joint("feet", 356, 306)
	c.joint("tail's root", 286, 216, "feet")
	c.joint("neck", 404, 216, "feet")
	c.joint("thread", 484, 282)
	c.layer("branch")
	c.layer("legs")
	c.layer("tail", "tail's root")
	c.layer("body", "feet")
	c.layer("head", "neck")
	c.layer("wing", "feet")
	c.layer("eye", "neck")
	c.layer("lid", "neck", hidden=True)
	c.layer("monocle", "neck")
	c.layer("tie", "feet")
	c.layer("gem", "thread")

	a = c.animation("idle", 15)
	a.blink(1.9, 5.3, 5.55, 8.9, 12.7, eyes="eye", shut="lid", length=.1)
	a.look(7, 8.9, "neck", .28, turn=-6)
	for at, degrees in ((2.4, 6), (2.62, -2), (2.85, 0), (9.2, 5), (9.45, 0)):
		a.to(at, .22, "tail's root", turn=degrees)
	a.follow("thread", "neck", weight=.9, beat=1.1, damping=.3)
	return c


def ducks():
	"""The last one always finds something on the way."""
	name_anew()
	family = dict(mother=(450, 150, 1.5), first=(270, 190, .8), second=(178, 200, .76), last=(100, 206, .7))
	c = Creature(svg(620, 240, "".join(group(seasons.duck(*place), id=name) for name, place in family.items())))
	for name, (x, y, _) in family.items():
		c.joint(f"{name}'s place", x, y)
		c.layer(name, f"{name}'s place")
	a = c.animation("idle", 14, 2)
	for i, name in enumerate(family):
		a.to(7.4 + i * .25, .7, f"{name}'s place", turn=-2.5, y=2)
		a.to(8.1 + i * .25, .9, f"{name}'s place", turn=0, y=0)
	a.to(3.2, .3, "last's place", turn=24)
	a.to(4.4, .3, "last's place", turn=0)
	a.to(3.2, 1.5, "last's place", x=-9)
	for i in range(4):
		a.to(4.9 + i * .16, .16, "last's place", x=-9 + (i + 1) * 9 / 4, turn=-6 if i % 2 == 0 else 4)
	a.to(5.6, .3, "last's place", turn=0)
	return c


def flowers():
	"""A boat full of them rocks on the news."""
	c = Creature(drawing("flowers/999"))
	c.joint("keel", 300, 500)
	c.joint("mast", 306, 6, "keel")
	for name, joint in dict(load="keel", pole="keel", flag="mast", boat="keel").items():
		c.layer(name, joint)
	a = c.animation("idle", 5)
	for at, degrees in ((0, 2.4), (1.25, -2.4), (3.2, 0)):
		a.to(at, 1.6, "keel", turn=degrees)
	for i, wide in enumerate((.84, 1, .88, 1, .84, 1)):
		a.to(.4 + i * .6, .5, "mast", wide=wide, turn=0 if wide == 1 else 4)
	return c
