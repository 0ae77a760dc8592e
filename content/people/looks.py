"""What the player can be and wear: her phenotypes, and the looks of all books by their ids.

All of it is drawn on one build in one pose, so everything fits everything. A series may have its own way with an id.
"""
from typing import Callable, NamedTuple
import accessories
import costumes
import hair
import hairdos
import hats
import womenswear as wear
from people import *

PLAYER = like(ROSE, pose=body.HIP)


class Look(NamedTuple):
	tier: int  # of its price: 0 is free, 100 is free but shown as precious, 101 and more cost diamonds
	worn: dict
	drawing: Callable = None


def outfit(tier, clothes):
	return Look(tier, PLAYER | dict(wears=clothes))


def haircut(tier, cut, colour="auburn"):
	return Look(tier, like(PLAYER, hair_colour=colour, hair=cut))


def accessory(tier, drawing):
	return Look(tier, PLAYER, drawing)


# Their skulls are the same, for every haircut throws its shadow on all of them.
PHENOTYPES = dict(
	rose=PLAYER,
	iris=like(PLAYER, "brown", eyes="green"),
	lily=like(PLAYER, "olive", eyes="brown", colours=dict(brow=HAIRS["night"]["brow"], lash=HAIRS["night"]["lash"]), nose_shape=dict(width=.94, length=-5),
		lid=.3, lid_drop=3.5, brow=(2, 10, 12, 11, 9, 7, 4, .5), brow_line=(-36, -47, -50, -37), lips=1.05, mouth_width=46),
	dahlia=like(ZOLA, "deep", "ebony", "amber", head=PLAYER["head"], hair=PLAYER["hair"], pose=PLAYER["pose"], wears=PLAYER["wears"], lips=1.5))

OUTFITS = dict(
	wz1_blouse=outfit(0, wear.blouse("ivory", "navy")),
	wz1_countess=outfit(2, wear.gown("violet")),
	wz1_carmen=outfit(100, wear.wrap("rose")),
	wz1_page=outfit(0, wear.suit("emerald")),
	wz2_nineteen=outfit(0, costumes.dungarees()),
	sl1_jersey=outfit(0, wear.jersey("oat", "navy")),
	sl1_wrap=outfit(1, wear.wrap("sea")),
	sl2_suit=outfit(0, wear.suit("plum")),
	sl2_velvet=outfit(4, wear.gown("midnight", True, wear.long_off_shoulder("midnight"))))

HAIRCUTS = dict(
	long=haircut(0, hair.LONG),
	up=haircut(1, hair.UP),
	bob=haircut(102, hair.BOB, "chestnut"),
	curls=haircut(1, hair.CURLS, "ebony"),
	puff=haircut(2, hair.PUFF, "ebony"),
	ponytail=haircut(0, hairdos.TAIL))

DECORATES = dict(
	mask_swan=accessory(0, accessories.swan),
	mask_fox=accessory(1, accessories.fox),
	mask_moth=accessory(2, accessories.moth))

BAGS = dict(
	basket=accessory(0, accessories.basket),
	moon=accessory(102, accessories.moon),
	shell=accessory(1, accessories.shell),
	garnets=accessory(0, accessories.garnets))  # A necklace, but a mask is worn at the same time.

# What a series draws in its own way. Its heroine is somebody, too: at work, on her way, or in a costume of the opera.
OWN = dict(
	waltz=dict(wz1_countess=outfit(2, costumes.countess()), wz1_carmen=outfit(100, costumes.carmen()), wz1_page=outfit(0, costumes.page())),
	bts=dict(up=haircut(0, hair.UP, "night")),
	ex=dict(wz1_blouse=outfit(0, wear.jewelled(wear.blouse("slate", "soot", bow=False), costumes.measure("marigold"))), up=haircut(0, hair.UP, "night")),
	hd=dict(wz1_blouse=outfit(0, wear.blouse("sea", "navy")), long=haircut(0, hair.LONG, "copper")),
	lp=dict(long=haircut(0, hair.LONG, "chestnut")),
	nv=dict(wz1_page=outfit(0, costumes.apron("sea", "soot", "midnight")), long=haircut(0, hairdos.TAIL, "chestnut")),
	sm=dict(up=haircut(0, hats.topped(hair.UP, lambda p: "", hats.veil), "sand")),
	sn=dict(wz1_carmen=outfit(0, wear.jewelled(wear.wrap("rose"), costumes.camera())), long=haircut(0, hair.BOB, "night")),
	uc=dict(wz1_blouse=outfit(0, wear.shawl(wear.blouse("oat", "rust", bow=False), "moss")), up=haircut(0, hair.UP, "sand")),
	wlk=dict(wz1_carmen=outfit(0, wear.wrap("sea")), long=haircut(0, hair.BOB, "chestnut")),
	ym=dict(wz1_blouse=outfit(0, wear.jersey("marigold", "navy")), long=haircut(0, hairdos.TAIL)),
	ztq=dict(long=haircut(0, hair.LONG, "chestnut")),
	zyr=dict(wz1_blouse=outfit(0, costumes.apron("ivory", "rose", "ivory")), up=haircut(0, hair.UP, "chestnut")))
