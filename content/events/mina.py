"""Mina at her desk: what she hands out, she has in her hand."""
import accessories
import mascot
from body import HEART
from parcels import present
from pen import path, shape
from people import like
from stage import placed


def stamp(x, y, turn):
	"""She breathes on it first."""
	s = (path(shape("-16,-30! 16,-30! 20,10 50,40! -50,40! -20,10"), "#8a4a3c")
		+ path(shape("-16,-30! -6,-30! -8,10 -26,40! -50,40! -20,10"), "#c98a6c"))
	s += ('<circle cy="-46" r="30" fill="#8a4a3c"/><circle cx="-8" cy="-54" r="13" fill="#d9a488"/>'
		+ path("M-58 40H58V62H-58z", "#f0c878")
		+ path("M-58 40H58V46H-58z", "#fff0c4")
		+ path("M-54 62H54V76H-54z", "#c23768"))
	return placed(s, x, y, 1.15, turn)


def mina(mood, holds, top="black_shirt", size=1., **more):
	"""Smaller ones show more of her above the edge of a letter."""
	def draw(stage):
		shirt, skirt = mascot.SHIRTS[top], mascot.PANTS["black_pants"]
		her = like(mascot.MINA, wears=(lambda p: skirt[0](p) + shirt[0](p), shirt[1]), pose=HEART, holds=holds, **more)
		return stage.person(her, mood, 402, 250 - 200 * (1 - size), size, low=1100)
	return draw


THINGS = dict(
	mina_stamp=(mina("happy", stamp(420, 600, 160), lean=2, tilt=-4), 800, 1100),
	mina_parcel=(mina("surprised", present(420, 640, .92, "#e59ac0", -6), lean=-2, tilt=7, top="polo"), 800, 1100),
	mina_gift=(mina("happy", present(420, 650, .66, "#2f8f86", -10, 220, 130), size=.86, lean=2, tilt=-5), 800, 1100),
	mina_book=(mina("happy", accessories.book(410, 640, -8, "wine"), size=.9, lean=2, tilt=5), 800, 1100))
