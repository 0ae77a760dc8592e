"""Who plays in which series: the names are those before the colon in the stories."""
import accessories
from body import AKIMBO, CROSSED, FOLDED, HEART, LAPEL
from people import *
from womenswear import *
from menswear import cravat, open_shirt, oilskin, tie, uniform, waistcoat

EVENING = menswear.suit("midnight", tie("rose"))
NOEL_OUT = like(NOEL, wears=EVENING, call=1, pose=LAPEL, lean=2, tilt=-3)

STAR = like(NOEL, "pale", "moon", "gold", hair=hair.BLOWN, wears=open_shirt("ivory", "slate"), stubble=0, frame=built(1), shines=True, call=1, lean=-2, tilt=-4)
FATHER = like(FINN, "aged", "iron", "sea", wears=menswear.jersey("navy", "soot"), freckles=0, beard="full", moustache=.6, lines=VERA["lines"][4:], lid_drop=3, frame=built(1.12), call=1, pose=FOLDED, lean=2, tilt=-3)

TWIN = like(VERA, "rosy", "iron", "grey", shape=dict(jaw=.94, cheeks=1.03), wears=suit("wine", True, pearls()), pose=CROSSED, tilt=-3)

PEOPLE = {
	"waltz": dict(
		Zola=like(ZOLA, pose=CROSSED, lean=2, tilt=-4), Vera=like(VERA, tilt=-2), Finn=like(FINN, pose=FOLDED, lean=-2, tilt=4),
		Noel=NOEL_OUT, Mask=NOEL_OUT | dict(overlay=accessories.black)),
	"starlight": dict(
		Star=STAR, Father=FATHER,
		Pim=like(FINN, "rosy", "sand", "sea", hair=hair.topped(hair.TOUSLED, accessories.cap("rust")), wears=oilskin("marigold"), shape=dict(jaw=1.05, chin=-12, cheeks=1.04), nose_shape=dict(width=1.1, length=-6), pose=LAPEL, lean=-3, tilt=5, holds=accessories.letter(430, 620, -10)),
		Delamere=like(VERA, "pale", "snow", "sea", hair=hair.LONG, wears=shawl(jewelled(gown("emerald"), pearls()), "sea"), tilt=-4)),
	"bts": dict(
		Amara=like(ZOLA, "brown", hair=hair.PUFF, wears=halter("rust"), shape=dict(jaw=.94, chin=8), nose_shape=dict(width=.9), pose=HEART, lean=2, tilt=-4),
		Milo=like(NOEL, "olive", "chestnut", "green", hair=hair.TOUSLED, wears=open_shirt("ivory", "soot"), shape=dict(jaw=.95, chin=6), stubble=.09, pose=AKIMBO, lean=3, tilt=-4)),
	"ex": dict(Hale=like(NOEL, "fair", "night", "grey", hair=hair.LOOSE, wears=menswear.suit("soot", cravat("ivory"), "slate"), shape=dict(jaw=.93, chin=14, cheeks=.98), nose_shape=dict(width=.92, length=6), moustache=1, stubble=0, pose=LAPEL, tilt=-3)),
	"hd": dict(House=like(VERA, "aged", "snow", "amber", hair=hair.UP, overlay=accessories.glasses, wears=shawl(lace_collar("slate"), "rust"), shape=dict(jaw=1.05, chin=-8), lean=-2, tilt=4)),
	"lp": dict(Bell=like(ZOLA, "deep", hair=hair.CROPPED, overlay=accessories.glasses, wears=suit("marigold", True), shape=dict(jaw=.95, cheeks=.98), pose=HEART, lean=2, tilt=-5, holds=accessories.letter(400, 640, -14))),
	"nv": dict(Stranger=like(ZOLA, "brown", "night", "grey", hair=hair.LONG, wears=shawl(halter("marigold"), "midnight"), shape=dict(chin=10, jaw=.92), lean=2, tilt=-4)),
	"ps": dict(
		King=like(NOEL, "tan", hair=hair.SWEPT, wears=uniform("navy", "rose"), frame=built(1.1), beard="full", moustache=.4, shape=dict(jaw=1.03), pose=AKIMBO, lean=2, tilt=-2),
		Chancellor=like(ZOLA, "deep", "iron", hair=hair.CROPPED, wears=halter("gold"), lines=VERA["lines"][:4], shape=dict(jaw=1.06, cheeks=1.02), pose=HEART, lean=-2, tilt=4)),
	"sm": dict(
		Elias=like(NOEL, "fair", "chestnut", "brown", hair=hair.LOOSE, wears=menswear.suit("slate", tie("rose"), "navy"), shape=dict(jaw=.94, chin=4), stubble=0, overlay=accessories.glasses, pose=LAPEL, lean=-2, tilt=4),
		Holm=like(VERA, "aged", "iron", "grey", hair=hair.UP, wears=lace_collar("navy"), pose=HEART, tilt=-2, holds=accessories.book(400, 690, -8, "wine"))),
	"sn": dict(
		Henrietta=like(VERA, hair=hair.topped(hair.UP, accessories.flowers), wears=gown("ivory"), pose=HEART, lean=2, tilt=-4),
		Robin=like(FINN, hair=hair.SWEPT, wears=waistcoat("moss", neck=tie("plum")), shape=dict(jaw=.95, chin=8), nose_shape=dict(length=5), lean=-2, tilt=4)),
	"uc": dict(
		Anton=like(FINN, "fair", "copper", "grey", wears=open_shirt("oat", "soot"), freckles=50, shape=dict(jaw=1.05, chin=2, cheeks=1.02), nose_shape=dict(width=1.08), lean=2, tilt=-3),
		Marta=like(VERA, "rosy", "iron", "sea", hair=hair.topped(hair.UP, accessories.scarf("wine")), wears=shawl(lace_collar("wine"), "slate"), shape=dict(jaw=1.06, cheeks=1.04, chin=-8), frame=built(1.14), tilt=3)),
	"wlk": dict(Cornelia=TWIN, Beatrix=TWIN),
	"wz": dict(
		Odile=like(ZOLA, "brown", hair=hair.UP, wears=gown("rose"), shape=dict(jaw=.95, cheeks=1.02), lean=-3, tilt=4),
		Blanc=like(VERA, "olive", "snow", "brown", hair=hair.BOB, wears=suit("navy", True), shape=dict(jaw=.92, chin=8), nose_shape=dict(length=5), pose=CROSSED, tilt=-2)),
	"ym": dict(
		Emil=like(NOEL, "tan", "night", "amber", hair=hair.CROPPED, wears=menswear.suit("moss", tie("rust"), "oat"), shape=dict(jaw=.96, chin=4), overlay=accessories.glasses, pose=FOLDED, lean=-2, tilt=3),
		Augusta=like(VERA, wears=suit("lilac", True, pearls()), hair=hair.CROPPED, lean=2, tilt=-3)),
	"ztq": dict(
		Matteo=like(FINN, "olive", "copper", "brown", hair=hair.CROPPED, wears=waistcoat("oat", "rust"), shape=dict(jaw=.97, chin=6), pose=LAPEL, lean=2, tilt=-4, holds=accessories.book(440, 660, -8, "moss")),
		Dora=like(ZOLA, "deep", hair=hair.topped(hair.CURLS, accessories.scarf("rose", 1.28)), wears=halter("marigold"), shape=dict(jaw=1.05, chin=-8, cheeks=1.03), pose=HEART, lean=2, tilt=-5, holds=accessories.letter(400, 640, -14, "rose"))),
	"zyr": dict(
		Aurel=like(NOEL, "tan", hair=hair.BLOWN, wears=menswear.suit("plum", cravat("ivory"), "gold"), shape=dict(jaw=.96, chin=6), pose=AKIMBO, lean=3, tilt=-4),
		Bastian=like(FINN, hair=hair.LOOSE, wears=waistcoat("sea", "oat", neck=cravat("ivory")), shape=dict(jaw=.97, cheeks=.98), pose=FOLDED, lean=-2, tilt=4)),
}

# Who breathes and blinks. Somebody who is also seen on a phone or in a window of light stands still, for only pictures
# can be cut to its shape.
MOVING = {"waltz": ("Mask", "Noel", "Vera", "Finn")}
