"""The black cat: with a purse that she has found, in a box, and asleep."""
from alive import *


def flick(a, at, ear, degrees=9):
	"""An ear hears something."""
	for i, turn in enumerate((-degrees, degrees * .3, -degrees * .7, 0)):
		a.to(at + i * .09, .09, ear, turn=turn)


def lucky():
	"""Innocence itself. She looks away, and then into the purse."""
	c = Creature("cat")
	c.joint("tail's root", 660, 776)
	c.joint("neck", 440, 450)
	c.joint("left ear's root", 322, 226, "neck")
	c.joint("right ear's root", 558, 226, "neck")
	c.joint("gaze", 440, 320, "neck")
	c.joint("mouth", 440, 404, "neck")
	c.layer("ground")
	c.layer("tail", "tail's root")
	c.layer("body")
	c.layer("left_ear", "left ear's root")
	c.layer("right_ear", "right ear's root")
	for name in ("head", "left_eye", "right_eye"):
		c.layer(name, "neck")
	c.layer("left_pupil", "gaze")
	c.layer("right_pupil", "gaze")
	c.layer("shut", "neck", hidden=True)
	for name in ("whiskers", "right_whiskers", "nose"):
		c.layer(name, "neck")
	c.layer("purse", "mouth")
	c.layer("stars")

	a = c.animation("idle", 20)
	a.blink(1.4, eyes="left_pupil", shut="shut", length=.5)  # Slowly: so cats say that all is well.
	a.look(3.2, 5.2, "gaze", .2, soft, x=11, y=-2)
	a.look(3.4, 5.3, "neck", .55, turn=3.5)
	a.look(9.4, 11.2, "gaze", .2, soft, y=9)
	a.look(9.5, 11.3, "neck", .5, turn=-2, y=4)
	a.blink(7.3, 11.25, 17.6, eyes="left_pupil", shut="shut", length=.15)
	flick(a, 4.3, "left ear's root")
	for at, degrees in ((14.2, 5), (14.8, -3), (15.4, 0)):
		a.to(at, .7, "tail's root", turn=degrees)
	a.follow("mouth", "neck", weight=1.4, beat=1.2, damping=.4)
	return c


def boxed(*things):
	"""She stands in for a shop, a page or a film, and hopes that nobody asks."""
	c = Creature("cat_in_box", 1.35)
	c.joint("tail's root", 442, 300)
	c.joint("neck", 300, 236)
	c.joint("ear's root", 256, 118, "neck")
	c.joint("other ear's root", 344, 118, "neck")
	c.joint("gaze", 300, 158, "neck")
	c.joint("reel's axis", 146, 156)
	c.joint("other reel's axis", 462, 140)
	hangs = dict(reel="reel's axis", other_reel="other reel's axis")
	order = ("reel", "other_reel", "posts", "ground", "tail", "chest", "ear", "other_ear", "head", "eyes", "pupils",
		"shut", "nose", "box", "page", "sign", "lens", "paw", "other_paw", "quill", "bow", "awning", "bell")
	extras = {"reel", "other_reel", "posts", "page", "sign", "lens", "quill", "bow", "awning", "bell"}
	hangs |= {"tail": "tail's root", "ear": "ear's root", "other_ear": "other ear's root", "head": "neck",
		"eyes": "neck", "pupils": "gaze", "shut": "neck", "nose": "neck"}
	for name in order:
		if name not in extras or name in things:
			c.layer(name, hangs.get(name), hidden=name == "shut")

	a = c.animation("idle", 17)
	a.blink(1.2, 5.9, 6.2, 11.4, 15.3, eyes="pupils", shut="shut", length=.14)
	# First the eyes, then the head.
	a.look(2.6, 4.3, "gaze", .12, soft, x=-6)
	a.look(2.7, 4.4, "neck", .45, turn=-4)
	a.look(8.2, 10, "gaze", .12, soft, x=6)
	a.look(8.3, 10.1, "neck", .45, turn=4)
	flick(a, 9.1, "other ear's root", -10)
	for at, degrees in ((12.8, 9), (13.3, -6), (13.8, 0)):
		a.to(at, .6, "tail's root", turn=degrees)
	if "reel" in things:
		a.to(2.6, 1.4, "reel's axis", turn=72)
		a.to(2.6, 1.4, "other reel's axis", turn=72)
	return c


def asleep():
	"""She breathes, and dreams of something that runs."""
	c = Creature("cat_asleep", 1.5)
	c.joint("breath", 190, 150)
	c.joint("chin", 76, 148)
	c.joint("ear's root", 44, 80, "chin")
	c.joint("other ear's root", 108, 78, "chin")
	c.joint("tail's middle", 268, 172)
	c.layer("books")
	c.layer("back", "breath")
	c.layer("ear", "ear's root")
	c.layer("other_ear", "other ear's root")
	c.layer("head", "chin")
	c.layer("tail_tip", "tail's middle")
	c.layer("tail")
	c.layer("paw")
	a = c.animation("idle", 18, 3)
	for at in (0, 4.5, 9, 13.5):
		a.breathe(at + .3, "breath", 2.8, .035)
	flick(a, 7.6, "ear's root", 12)
	for at, degrees in ((12.1, 7), (12.4, -2), (12.7, 5), (13, 0)):
		a.to(at, .25, "tail's middle", turn=degrees)
	return c
