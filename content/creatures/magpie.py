"""The magpie who keeps the shop. Birds don't glide from one look to the next: they are there, and hold still."""
from alive import *


def magpie(has_diamond):
	c = Creature("magpie")
	c.joint("feet", 436, 690)
	c.joint("tail's root", 520, 520, "feet")
	c.joint("neck", 349, 232, "feet")
	c.joint("beak's tip", 122, 216, "neck")
	c.joint("monocle's rim", 346, 171, "neck")
	c.joint("wing's root", 420, 290, "feet")
	c.joint("button", 260, 331, "feet")
	c.layer("legs")
	c.layer("tail", "tail's root")
	c.layer("body", "feet")
	for name in ("beak", "head"):
		c.layer(name, "neck")
	c.layer("wing", "wing's root")
	c.layer("eye", "neck")
	c.layer("lid", "neck", hidden=True)
	c.layer("monocle", "neck")
	c.layer("chain", "monocle's rim")
	c.layer("tie", "button")
	if has_diamond:
		c.layer("diamond", "beak's tip")
	return c


def follows(a):
	a.follow("beak's tip", "neck", weight=1.8, beat=1.5, damping=.3)
	a.follow("monocle's rim", "neck", weight=.7, beat=2, damping=.45)


def keeper():
	"""He looks at the customer, and then past him for the next one."""
	c = magpie(True)
	a = c.animation("idle", 19)
	a.look(1.5, 3.2, "neck", .3, turn=-7)
	a.look(8, 9.7, "neck", .3, turn=6)
	a.blink(1.5, 3.2, 5.6, 5.85, 9.7, 13.4, 17, eyes="eye", shut="lid", length=.1)
	# His tail keeps the balance.
	a.look(8, 9.7, "tail's root", .4, turn=-3.5)
	a.look(8, 9.7, "feet", .35, turn=-1.5)
	follows(a)
	return c


def sorry():
	"""He has nothing to sell, and bows."""
	c = magpie(False)
	a = c.animation("idle", 17)
	a.look(.9, 2.7, "feet", .6, turn=-8)
	a.look(1, 2.8, "neck", .5, turn=-11)
	a.look(1, 2.7, "tail's root", .6, turn=4)
	a.blink(1.1, length=1.4, eyes="eye", shut="lid")
	a.blink(5.5, 9.1, 12.6, 12.9, eyes="eye", shut="lid", length=.1)
	a.look(7.5, 9.1, "neck", .3, turn=6)
	follows(a)
	return c
