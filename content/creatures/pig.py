"""The piggy bank. What she has eaten shows, and so does how she feels about it."""
from alive import *

# The outline of the glass, as Bezier points.
GLASS = ((196, 410, 0, 156, 0, -148), (506, 176, -176, 0, 188, 0), (806, 424, 0, -140, 0, 142),
	(506, 652, 188, 0, -180, 0))
# How far her heap sinks when she is empty.
DEPTH = 366


def pig():
	c = Creature("pig")
	c.joint("pig", 500, 736)
	c.joint("tail's root", 800, 376, "pig")
	c.joint("diamonds", 506, 652, "pig")
	c.joint("falling", 548, 108)
	c.joint("top", 540, 190, "pig")
	c.joint("neck", 284, 390, "pig")
	c.joint("far ear's root", 396, 262, "neck")
	c.joint("ear's root", 240, 244, "neck")
	c.joint("face", 276, 380, "neck")
	c.joint("cheeks", 338, 440, "face")
	c.joint("nose", 166, 424, "face")
	c.joint("bolt", 375, 586, "pig")

	c.layer("ground")
	c.layer("tail", "tail's root")
	c.layer("legs_behind", "pig")
	c.layer("far_ear", "far ear's root")
	c.layer("back", "pig")
	c.layer("heap", "diamonds", within=GLASS)
	c.layer("glass", "pig")
	c.layer("gem", "falling")
	c.layer("topping", "top", hidden=True)
	c.layer("fountain", "top", hidden=True)
	c.layer("spray", "top", hidden=True)
	for name in ("rim", "legs", "collar"):
		c.layer(name, "pig")
	c.layer("head", "neck")
	c.layer("ear", "ear's root")
	c.layer("cheek", "cheeks")
	c.layer("snout", "nose")
	for name in ("left_open", "right_open", "brows"):
		c.layer(name, "face")
	for name in ("left_shut", "right_shut", "laughing"):
		c.layer(name, "face", hidden=True)
	c.layer("modest", "nose")
	c.layer("smile", "nose", hidden=True)
	c.layer("laugh", "nose", hidden=True)
	c.layer("shackle", "bolt")
	c.layer("shackle_open", "bolt", hidden=True)
	c.layer("lock", "bolt")
	c.layer("stars")
	return c


FACES = dict(hungry=("left_open", "right_open", "brows", "modest"),
	hopeful=("left_open", "right_open", "brows", "smile"), content=("left_shut", "right_shut", "smile"),
	glad=("laughing", "smile"), full=("laughing", "laugh"))


def show(a, face, at=None):
	for name in {name for names in FACES.values() for name in names}:
		seen = int(name in FACES[face])
		a.rest(name, seen=seen) if at is None else a.to(at, 0, name, seen=seen)


def fed(a, part, face):
	"""What hangs on her, and how she stands at the beginning."""
	a.rest("diamonds", y=round(DEPTH * (1 - part)))
	a.rest("cheeks", wide=.92 + .5 * part ** 3, tall=.92 + .4 * part ** 3)
	show(a, face)
	if part == 1:
		a.rest("gem", seen=0)
		a.rest("topping", seen=1)
	a.follow("ear's root", "neck", weight=1.3)
	a.follow("far ear's root", "neck", weight=1.1, beat=1.7)
	a.follow("ear's root", "pig", by="y", weight=.5, beat=1.9)
	a.follow("far ear's root", "pig", by="y", weight=-.5, beat=2.1)
	a.follow("tail's root", "pig", by="y", weight=.6, beat=2.4)
	a.follow("bolt", "pig", by="y", weight=.35, beat=2)


def turn(a, at, until, x=0, y=0, tilt=0):
	"""Her head is a ball: the face moves on it, and the snout farther."""
	a.look(at, until, "neck", turn=tilt)
	a.look(at + .04, until + .04, "face", x=x, y=y)
	a.look(at + .04, until + .04, "nose", x=x * .6, y=y * .6)


def blink(a, *times, length=.15):
	for at in times:
		a.swap(at, length, "left_open", "left_shut")
		a.swap(at, length, "right_open", "right_shut")


def hopes(a):
	"""She looks up to the diamond, which keeps its distance."""
	blink(a, 1.1, 8.2, 8.5, 12)
	turn(a, 2.5, 5, x=14, y=-15, tilt=7)
	a.look(3.1, 5.4, "falling", length=.6, y=-20, turn=-7)
	for at in (3.5, 3.85):
		a.to(at, .1, "nose", wide=1.06, tall=.95)
		a.to(at + .1, .18, "nose", wide=1, tall=1)
	blink(a, 4.3)
	a.breathe(5.5, "pig", 2, .01)


def digests(a):
	"""Once in a while one eye checks whether somebody wants to take something away."""
	a.breathe(.8, "pig", 2.4, .008)
	for name, other in (("left_shut", "left_open"), ("right_shut", "right_open")):
		if name == "left_shut":
			a.swap(4.1, 1.15, name, other)
	turn(a, 4.1, 5.15, x=-7, y=2, tilt=-2)
	for i, degrees in enumerate((16, -10, 12, 0)):
		a.to(7.2 + i * .17, .2, "tail's root", turn=degrees)


def hiccups(a):
	"""One too many."""
	for at in (1.6, 5.2):
		a.hop(at, "pig", 15, .26)
		show(a, "hopeful", at + .14)
		show(a, "full", at + .6)
		a.to(at + .2, .17, "top", rise, y=-34)
		a.to(at + .37, .17, "top", fall, y=0)
		a.to(at + .54, .07, "top", rise, y=-7)
		a.to(at + .61, .07, "top", fall, y=0)
	for at in (6.6, 6.95):
		a.to(at, .14, "neck", turn=3)
		a.to(at + .14, .2, "neck", turn=0)


def eats(a, before, after, face):
	"""The diamond falls, she swallows, and her heap grows."""
	fed(a, before, "hungry" if before < .2 else "content")
	a.to(.1, .22, "falling", rise, y=-16)
	a.to(.32, .24, "falling", fall, y=74)
	a.to(.44, .12, "falling", wide=.7, tall=.7)
	a.to(.56, 0, "gem", seen=0)
	show(a, "hopeful", .3)
	a.to(.56, .12, "pig", tall=.965, wide=1.02)
	a.to(.68, .7, "pig", settle, tall=1, wide=1)
	a.to(.62, 1.1, "diamonds", settle, y=round(DEPTH * (1 - after)))
	a.to(.7, .8, "cheeks", settle, wide=.92 + .5 * after ** 3, tall=.92 + .4 * after ** 3)
	show(a, face, .95)
	if after == 1:
		a.rest("top", wide=.2, tall=.2)
		a.to(1.25, 0, "topping", seen=1)
		a.to(1.25, .6, "top", settle, wide=1, tall=1)
	else:
		a.to(1.4, 0, "falling", y=-30, wide=.1, tall=.1)
		a.to(1.42, 0, "gem", seen=1)
		a.to(1.42, .7, "falling", settle, y=0, wide=1, tall=1)


def is_free(a):
	"""Her lock is open, and all of it comes out."""
	fed(a, .38, "full")
	for name, seen in dict(gem=0, fountain=1, spray=1, shackle=0, shackle_open=1).items():
		a.rest(name, seen=seen)
	for at, height in ((.5, 26), (1.25, 12)):
		a.hop(at, "pig", height, .4 if height > 20 else .28)
		a.to(at + .2, .25, "top", rise, y=-height * 1.2)
		a.to(at + .45, .3, "top", fall, y=0)
	turn(a, 3.6, 5, x=-8, y=-4, tilt=-4)


def figure():
	c = pig()
	a = c.animation("closed", 14)
	fed(a, .02, "hungry")
	hopes(a)
	for name, part, face, does in (("20", .2, "hopeful", hopes), ("40", .4, "content", digests),
			("half_opened", .5, "content", digests), ("60", .6, "content", digests), ("80", .8, "glad", digests),
			("opened", 1, "full", hiccups)):
		a = c.animation(name, 14)
		fed(a, part, face)
		does(a)
	eats(c.animation("to_half_opened", 2.4), .02, .5, "content")
	eats(c.animation("to_opened", 2.2), .5, 1, "full")
	is_free(c.animation("bought", 9))
	return c
