"""The moth at the lamp. It sits, thinks about its wings, and tries the light once more."""
from alive import *


def figure():
	c = Creature("moth", 1.5)
	c.joint("moth", 130, 112)
	c.joint("left shoulder", 130, 112, "moth")
	c.joint("right shoulder", 130, 112, "moth")
	c.layer("wing", "left shoulder")
	c.layer("other_wing", "right shoulder")
	c.layer("body", "moth")

	a = c.animation("idle", 24)
	a.rest("moth", turn=28)

	def wings(at, length, wide):
		for side in ("left shoulder", "right shoulder"):
			a.to(at, length, side, wide=wide)
	for at in (2.4, 3.7):
		wings(at, .5, .62)
		wings(at + .6, .6, 1)
	start, end = 13.6, 16.2
	for i in range(round((end - start) * 10)):
		wings(start + i * .1, .05, .35)
		wings(start + i * .1 + .05, .05, 1)
	# Up, straight at the lamp, off it, and round to where it sat.
	for at, length, x, y, turn in ((start, .4, 14, -34, 5), (start + .4, .45, -46, -2, -60),
			(start + .85, .3, -26, 18, -20), (start + 1.15, .5, 30, 26, 60), (start + 1.65, .5, 34, -18, 20),
			(start + 2.15, .45, 0, 0, 28)):
		a.to(at, length, "moth", x=x, y=y, turn=turn)
	return c
