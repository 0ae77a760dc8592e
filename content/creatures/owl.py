"""The owl who brings the mail. She tilts her head as if the address stood on its side, and blinks one eye at a time."""
from alive import *


def owl(*parts):
	c = Creature("owl", 1.5)
	c.joint("feet", 260, 440)
	c.joint("neck", 260, 236, "feet")
	c.joint("gaze", 260, 190, "neck")
	c.joint("crown", 260, 116, "neck")
	c.joint("beak's tip", 260, 250, "neck")
	c.joint("shoulder", 168, 236, "feet")
	c.joint("other shoulder", 352, 236, "feet")
	c.joint("dream", 404, 110)
	c.joint("deeper dream", 438, 72)
	c.layer("feet")
	c.layer("body", "feet")
	c.layer("wing", "shoulder")
	c.layer("other_wing", "other shoulder")
	for name in ("head", "eye", "other_eye"):
		c.layer(name, "neck")
	c.layer("pupils", "gaze")
	c.layer("lid", "neck", hidden=True)
	c.layer("other_lid", "neck", hidden=True)
	if "letter" in parts:
		c.layer("letter", "beak's tip")
	c.layer("beak", "neck")
	c.layer("cap", "crown")
	if "z" in parts:
		c.layer("z", "dream")
		c.layer("Z", "deeper dream")
	return c


def awake():
	c = owl("letter")
	a = c.animation("idle", 18)
	for at in (1.3, 8.4, 14.6):
		a.to(at, 0, "lid", seen=1)
		a.to(at + .18, 0, "lid", seen=0)
		a.to(at + .25, 0, "other_lid", seen=1)
		a.to(at + .43, 0, "other_lid", seen=0)
	a.look(3, 5.6, "neck", .7, turn=13)
	a.look(3.1, 5.7, "gaze", .3, soft, x=-3, y=5)
	a.follow("crown", "neck", weight=.35, beat=1.7, damping=.4)
	a.follow("beak's tip", "neck", weight=1.2, beat=1.2, damping=.3)
	# The feathers are shaken into place.
	for i, degrees in enumerate((5, 0, 4, 0)):
		a.to(11.4 + i * .12, .12, "shoulder", turn=degrees)
		a.to(11.4 + i * .12, .12, "other shoulder", turn=-degrees)
	a.to(11.35, .15, "feet", tall=1.015)
	a.to(11.8, .5, "feet", settle, tall=1)
	return c


def asleep():
	c = owl("z")
	a = c.animation("idle", 16, 2)
	a.rest("lid", seen=1)
	a.rest("other_lid", seen=1)
	a.rest("neck", turn=-4, y=4)
	a.rest("crown", turn=13, x=4)
	for at in (0, 5.3, 10.6):
		a.breathe(at + .2, "feet", 3, .014)
	# One eye makes sure that it is still night.
	a.to(9.9, 0, "lid", seen=0)
	a.to(10.9, 0, "lid", seen=1)
	for at, dream in ((0, "dream"), (.5, "deeper dream")):
		a.to(9.7, .2, dream, wide=.05, tall=.05)
		a.to(11.8 + at, .6, dream, settle, wide=1, tall=1)
	return c
