"""What the player can be and wear: her phenotypes, and the looks of all books by their ids.

All of it is drawn on one build in one pose, so everything fits everything. A series may draw an id in its own way.
"""
import json
from pathlib import Path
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
PHENOTYPES = dict(rose=PLAYER, iris=like(PLAYER, "brown", eyes="green"),
	lily=like(PLAYER, "olive", eyes="brown", colours=dict(brow=HAIRS["night"]["brow"], lash=HAIRS["night"]["lash"]),
		nose_shape=dict(width=.94, length=-5), lid=.3, lid_drop=3.5, brow=(2, 10, 12, 11, 9, 7, 4, .5),
		brow_line=(-36, -47, -50, -37), lips=1.05, mouth_width=46),
	dahlia=like(ZOLA, "deep", "ebony", "amber", head=PLAYER["head"], hair=PLAYER["hair"], pose=PLAYER["pose"],
		wears=PLAYER["wears"], lips=1.5))

OUTFITS = dict(
	wz1_blouse=outfit(0, wear.blouse("ivory", "navy")),
	wz1_countess=outfit(2, wear.gown("violet")),
	wz1_carmen=outfit(100, wear.wrap("rose")),
	wz1_page=outfit(0, wear.suit("emerald")),
	wz2_nineteen=outfit(0, costumes.dungarees()),
	wz5_sunday=outfit(1, wear.wrap("marigold")),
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
# `./look OUT everybody` shows them beside all others, and Mina: no two have the same outline and the same colour.
OWN = dict(
	waltz=dict(wz1_countess=outfit(2, costumes.countess()), wz1_carmen=outfit(100, costumes.carmen()),
		wz1_page=outfit(0, costumes.page())),
	starlight=dict(long=haircut(0, hairdos.BRAID)),
	bts=dict(
		rose=like(PLAYER, "olive", "night", "brown", nose_shape=dict(width=1.08, length=4),
			brow=(2, 10, 14, 13, 11, 8, 5, .5), lips=1.25, lid_drop=3),
		up=haircut(0, hair.UP, "night")),
	ex=dict(
		rose=like(PLAYER, "fair", "chestnut", "grey", nose_shape=dict(width=.9, length=6),
			brow=(3, 9, 9, 8, 7, 5, 3, .5), brow_line=(-34, -44, -48, -38), lips=.95, freckles=50),
		wz1_blouse=outfit(0, wear.jewelled(wear.blouse("slate", "soot", bow=False), costumes.measure("marigold"))),
		up=haircut(0, hairdos.KNOT, "chestnut")),
	hd=dict(wz1_blouse=outfit(0, wear.blouse("sea", "navy")), long=haircut(0, hair.LONG, "copper")),
	lp=dict(long=haircut(0, hairdos.RIBBON, "chestnut")),
	nv=dict(wz1_page=outfit(0, costumes.apron("sea", "soot", "midnight")), long=haircut(0, hairdos.CROWN, "chestnut")),
	sm=dict(up=haircut(0, hats.topped(hair.UP, lambda p: "", hats.veil), "sand")),
	sn=dict(rose=like(PLAYER, "rosy", "sand", "green", nose_shape=dict(width=1.05, length=-6), freckles=90),
		wz1_carmen=outfit(0, wear.jewelled(wear.wrap("plum"), costumes.camera())),
		long=haircut(0, hair.CROPPED, "sand")),
	uc=dict(wz1_blouse=outfit(0, wear.shawl(wear.blouse("oat", "rust", bow=False), "moss")),
		up=haircut(0, hair.UP, "sand")),
	wlk=dict(wz1_carmen=outfit(0, wear.wrap("sea")), long=haircut(0, hair.BOB, "chestnut")),
	wz=dict(up=haircut(0, hats.topped(hair.UP, accessories.cap("rust")))),
	ym=dict(wz1_blouse=outfit(0, wear.jersey("marigold", "navy")), long=haircut(0, hairdos.TAIL)),
	ztq=dict(rose=like(PLAYER, "olive", "chestnut", "green"), long=haircut(0, hair.CURLS, "chestnut")),
	zyr=dict(wz1_blouse=outfit(0, costumes.apron("ivory", "rose", "ivory")), up=haircut(0, hair.UP, "chestnut")))


def heroine(series):
	"""How the player looks when a series begins."""
	book = sorted((Path(__file__).parent.parent / "stories").glob(f"{series}[0-9]/looks.json"))[0]
	own, names = OWN.get(series, {}), json.loads(book.read_text("utf-8-sig"))
	clothes, cut = (own.get(name) or known[name]
		for name, known in ((next(iter(names["outfits"])), OUTFITS), (next(iter(names["haircuts"])), HAIRCUTS)))
	face = own.get("rose", PLAYER)
	colours = {name: colour for name, colour in cut.worn["colours"].items() if name.startswith("hair")}
	return face | dict(wears=clothes.worn["wears"], hair=cut.worn["hair"], colours=face["colours"] | colours)
