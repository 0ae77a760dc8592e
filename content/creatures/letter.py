"""The letter that can't find its end, its last envelope, and the locks on its postscripts."""
import re
from alive import *

SEAL = 500, 410


def piece(name, picture, place=""):
	"""A drawing of the program as a group of another."""
	svg = drawing(picture)
	content = svg[svg.index(">", svg.index("<svg")) + 1:svg.rindex("</svg>")]
	content = re.sub(r'((?<= )id="|url\(#|href="#)', rf"\g<1>{name}_", content)
	return f'<g id="{name}"{place}>{content}</g>'


def arriving():
	"""It has been folded for too long."""
	c = Creature(drawing("offers/letter"))
	c.joint("envelope", 480, 850)
	c.joint("letter", 480, 640, "envelope")
	c.joint("nib", 560, 146)
	c.layer("ground")
	c.layer("inside", "envelope")
	c.layer("folds", "letter")
	c.layer("quill", "nib")
	c.layer("pocket", "envelope")
	c.layer("stars")

	a = c.animation("loop", 11)
	# One more line, and it grows again.
	for line in (0, 1):
		for word in range(4):
			at = 1.6 + line * .95 + word * .2
			a.to(at, .1, "nib", x=word * 11 + 5, y=line * 7 - 4, turn=-5)
			a.to(at + .1, .1, "nib", x=word * 11 + 11, y=line * 7, turn=2)
		a.to(2.45 + line * .95, .12, "nib", x=0, y=7 - line * 7, turn=0)
	a.look(5.4, 8.2, "letter", .6, tall=1.035)
	a.look(5.4, 8.2, "nib", .6, y=-20)

	a = c.animation("opening", 2.6)
	a.rest("letter", tall=.1)
	a.rest("nib", y=-330, turn=40)
	a.rest("quill", seen=0)
	a.rest("stars", seen=0)
	a.to(.25, .3, "envelope", tall=.94, wide=1.02)
	a.to(.55, .5, "envelope", settle, tall=1, wide=1)
	a.to(.55, 1, "letter", settle, tall=1)
	a.to(1.1, 0, "quill", seen=1)
	a.to(1.1, .5, "nib", fall, y=0)
	a.to(1.2, .7, "nib", settle, turn=0)
	a.to(1.5, 0, "stars", seen=1)
	return c


def ending():
	"""Sealed. What is in it doesn't quite agree."""
	seal = f' transform="translate({SEAL[0] - 88} {SEAL[1] - 88}) scale(.88)"'
	relief = f' transform="translate({SEAL[0] - 38} {SEAL[1] - 38}) scale(3.167)"'
	svg = "".join(piece(*p)
		for p in (("inside", "offers/envelope_back"), ("open", "offers/envelope_open"),
			("front", "offers/envelope_front"), ("flap", "offers/envelope_closed"), ("seal", "window/seal", seal)))
	svg += (f'<g id="relief"{relief} fill="none" stroke="#ffd9e0" stroke-width="1.7" stroke-linecap="round" '
		f'stroke-linejoin="round">{piece("quill", "icons/quill")}</g>')
	c = Creature(f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 560">{svg}</svg>')
	c.joint("envelope", 500, 546)
	c.joint("fold", 500, 190, "envelope")
	c.joint("wax", *SEAL, "envelope")
	c.layer("inside", "envelope")
	c.layer("open", "fold", hidden=True)
	c.layer("front", "envelope")
	c.layer("flap", "fold")
	c.layer("seal", "wax")
	c.layer("relief", "wax")

	a = c.animation("closing", 2.2)
	for name, seen in dict(open=1, flap=0, seal=0, relief=0).items():
		a.rest(name, seen=seen)
	a.to(.3, .22, "fold", fall, tall=.02)
	a.to(.52, 0, "open", seen=0)
	a.to(.52, 0, "flap", seen=1)
	a.to(.52, .3, "fold", settle, tall=1)
	a.rest("wax", wide=1.9, tall=1.9, turn=-14)
	for name in ("seal", "relief"):
		a.to(1, 0, name, seen=1)
	a.to(1, .2, "wax", fall, wide=1, tall=1, turn=0)
	a.to(1.2, .06, "envelope", tall=.95, wide=1.012)
	a.to(1.26, .5, "envelope", settle, tall=1, wide=1)

	a = c.animation("loop_final", 10)
	for at, far in ((3, .035), (3.5, .06), (6.9, .05)):
		a.to(at, .16, "fold", tall=1 + far)
		a.to(at, .16, "wax", y=far * 210, turn=far * 60)
		a.to(at + .16, .3, "fold", settle, tall=1)
		a.to(at + .16, .3, "wax", settle, y=0, turn=0)
	return c


def lock():
	"""It is asked, and says no; in the end it says yes."""
	svg = '''<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">
		<g fill="none" stroke="#7d6789" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round">
		<g id="shackle"><path d="M8 10.8V8a4 4 0 0 1 8 0v2.8"/></g>
		<g id="body"><rect x="5" y="10.8" width="14" height="9.4" rx="2.2"/><path d="M12 14.4v2.2"/></g></g></svg>'''
	c = Creature(svg, 6)
	c.joint("lock", 12, 7)
	c.joint("hinge", 16, 10.8, "lock")
	c.layer("shackle", "hinge")
	c.layer("body", "lock")
	a = c.animation("idle", .8)
	for i, degrees in enumerate((14, -12, 8, -4, 0)):
		a.to(i * .12, .12, "lock", turn=degrees)
	a = c.animation("lock_op", .9)
	a.to(0, .14, "lock", turn=-8)
	a.to(.14, .14, "lock", turn=0)
	a.to(.2, .3, "hinge", settle, y=-1.2, turn=30)
	return c
