"""The cloud that holds on to what the player has read. It sleeps, and doesn't let go."""
from alive import *


def figure():
	c = Creature("cloud", 1.35)
	c.joint("breath", 306, 420)
	c.joint("cap's edge", 280, 140, "breath")
	c.joint("cap's end", 336, 84, "cap's edge")
	c.joint("face", 296, 235, "breath")
	c.joint("lips", 296, 254, "face")
	c.joint("elbow", 130, 350, "breath")
	c.joint("other elbow", 474, 350, "breath")
	c.layer("ground")
	c.layer("body", "breath")
	c.layer("cap", "cap's edge")
	c.layer("tassel", "cap's end")
	c.layer("brim", "cap's edge")
	for name in ("eyes", "cheeks"):
		c.layer(name, "face")
	c.layer("mouth", "lips")
	c.layer("books")
	c.layer("arm", "elbow")
	c.layer("other_arm", "other elbow")

	a = c.animation("idle", 18, 2)
	for at in (0, 6, 12):
		a.breathe(at + .3, "breath", 3.2, .022)
	a.follow("cap's end", "breath", by="tall", weight=-260, beat=.8, damping=.35)
	# Somebody has dreamt that the books were gone.
	a.look(3.6, 10.2, "elbow", .5, x=9, y=-4, turn=-4)
	a.look(3.6, 10.2, "other elbow", .5, x=-9, y=-4, turn=4)
	a.look(3.8, 10.2, "lips", .5, wide=1.25)
	a.look(3.7, 10.2, "face", .5, y=5)
	return c
