"""Who plays in which series: the names are those before the colon in the stories."""
import accessories
from body import AKIMBO, CROSSED, FOLDED, HEART, LAPEL
from face import DOUBTING, GRAVE, INNOCENT, KNOWING, SUNNY, TIMID, WRY
from people import *
from womenswear import *
from menswear import cravat, open_shirt, oilskin, tie, uniform, waistcoat

THIN_BROW, THICK_BROW = (1, 7, 9, 9, 7, 5, 3, .5), (3, 16, 21, 20, 17, 12, 8, 2)

EVENING = menswear.suit("midnight", tie("rose"))
NOEL_OUT = like(NOEL, wears=EVENING, call=1, pose=LAPEL, lean=2, tilt=-3, temper=WRY)

STAR = like(NOEL, "pale", "moon", "gold", hair=hair.BLOWN, wears=open_shirt("ivory", "slate"), stubble=0, frame=built(1), shines=True, call=1, lean=-2, tilt=-4, temper=INNOCENT)
FATHER = like(FINN, "aged", "iron", "sea", wears=menswear.jersey("navy", "soot"), freckles=0, beard="full", moustache=.6, lines=VERA["lines"][4:], lid_drop=3, frame=built(1.12), call=1, pose=FOLDED, lean=2, tilt=-3, temper=WRY)

TWIN = like(VERA, "rosy", "iron", "grey", shape=dict(jaw=.94, cheeks=1.03), wears=suit("wine", True, pearls()), pose=CROSSED, tilt=-3, temper=GRAVE)

PEOPLE = {
	"waltz": dict(
		Zola=like(ZOLA, pose=CROSSED, lean=2, tilt=-4, temper=DOUBTING), Vera=like(VERA, tilt=-2, temper=KNOWING), Finn=like(FINN, pose=FOLDED, lean=-2, tilt=4, temper=SUNNY),
		Noel=NOEL_OUT, Mask=NOEL_OUT | dict(overlay=accessories.black)),
	"starlight": dict(
		Star=STAR, Father=FATHER,
		Pim=like(FINN, "rosy", "sand", "sea", hair=hair.topped(hair.TOUSLED, accessories.cap("rust")), wears=oilskin("marigold"), shape=dict(jaw=1.05, chin=-12, cheeks=1.04), nose_shape=dict(width=1.1, length=-12), eye_size=1.16, pose=LAPEL, lean=-3, tilt=5, holds=accessories.letter(430, 620, -10), temper=SUNNY),
		Delamere=like(VERA, "pale", "snow", "sea", hair=hair.LONG, wears=shawl(jewelled(gown("emerald"), pearls()), "sea"), shape=dict(jaw=.9, chin=8), nose_shape=dict(width=.86, length=6), eye_size=1.12, lid_drop=5, lips=1.05, tilt=-4, temper=KNOWING)),
	"bts": dict(
		Amara=like(ZOLA, "brown", hair=hair.PUFF, wears=halter("rust"), shape=dict(jaw=.94, chin=8), nose_shape=dict(width=.9), mouth_width=48, pose=HEART, lean=2, tilt=-4, temper=WRY),
		Milo=like(NOEL, "olive", "chestnut", "green", hair=hair.TOUSLED, wears=open_shirt("ivory", "soot"), stubble=.09, shape=dict(jaw=1.02, chin=4, cheeks=.98), nose_shape=dict(width=1.08), mouth_width=57, pose=AKIMBO, lean=3, tilt=-4, temper=SUNNY)),
	"ex": dict(Hale=like(NOEL, "fair", "night", "grey", hair=hair.LOOSE, wears=menswear.suit("soot", cravat("ivory"), "slate"), shape=dict(jaw=.93, chin=14, cheeks=.98), moustache=1, stubble=0, nose_shape=dict(width=.88, length=10), eye_size=0.93, lid_drop=5, brow=THIN_BROW, pose=LAPEL, tilt=-3, temper=WRY)),
	"hd": dict(House=like(VERA, "aged", "snow", "amber", hair=hair.UP, overlay=accessories.glasses, wears=shawl(lace_collar("slate"), "rust"), shape=dict(jaw=1.05, chin=-8), nose_shape=dict(width=1.12, length=4), eye_size=1.1, lean=-2, tilt=4, temper=KNOWING)),
	"lp": dict(Bell=like(ZOLA, "deep", hair=hair.CROPPED, overlay=accessories.glasses, wears=suit("marigold", True), shape=dict(jaw=.95, cheeks=.98), nose_shape=dict(width=.94, length=6), lips=1.4, pose=HEART, lean=2, tilt=-5, holds=accessories.letter(400, 640, -14), temper=DOUBTING)),
	"nv": dict(Stranger=like(ZOLA, "brown", "night", "grey", hair=hair.LONG, wears=shawl(halter("marigold"), "midnight"), shape=dict(chin=10, jaw=.92), nose_shape=dict(width=.82, length=6), lid_drop=4, lean=2, tilt=-4, temper=WRY)),
	"ps": dict(
		King=like(NOEL, "tan", hair=hair.SWEPT, wears=uniform("navy", "rose"), frame=built(1.1), beard="full", moustache=.4, shape=dict(jaw=1.03), pose=AKIMBO, lean=2, tilt=-2, temper=WRY),
		Chancellor=like(ZOLA, "deep", "iron", hair=hair.CROPPED, wears=halter("gold"), lines=VERA["lines"][:4], shape=dict(jaw=1.06, cheeks=1.02), nose_shape=dict(width=1.08, length=4), eye_size=1.05, pose=HEART, lean=-2, tilt=4, temper=TIMID)),
	"sm": dict(
		Elias=like(NOEL, "fair", "chestnut", "brown", hair=hair.LOOSE, wears=menswear.suit("slate", tie("rose"), "navy"), shape=dict(jaw=.94, chin=4), stubble=0, overlay=accessories.glasses, nose_shape=dict(width=.92, length=-4), eye_size=1.06, lid_drop=1, pose=LAPEL, lean=-2, tilt=4, temper=TIMID),
		Holm=like(VERA, "aged", "iron", "grey", hair=hair.UP, wears=lace_collar("navy"), shape=dict(jaw=.92, chin=10, cheeks=.98), nose_shape=dict(width=.9, length=9), lips=0.74, mouth_width=46, pose=HEART, tilt=-2, holds=accessories.book(400, 660, -8, "wine"), temper=GRAVE)),
	"sn": dict(
		Henrietta=like(VERA, hair=hair.topped(hair.UP, accessories.flowers), wears=gown("ivory"), shape=dict(jaw=1, chin=-6, cheeks=1.04), nose_shape=dict(width=1.04, length=-5), eye_size=1.14, pose=HEART, lean=2, tilt=-4, temper=SUNNY),
		Robin=like(FINN, hair=hair.SWEPT, wears=waistcoat("moss", neck=tie("plum")), shape=dict(jaw=.89, chin=12, cheeks=.98), nose_shape=dict(width=.9, length=12), brow=THIN_BROW, eye_size=0.98, mouth_width=47, lean=-2, tilt=4, temper=INNOCENT)),
	"uc": dict(
		Anton=like(FINN, "fair", "copper", "grey", wears=open_shirt("oat", "soot"), freckles=50, shape=dict(jaw=1.1, chin=-4, cheeks=1.03), nose_shape=dict(width=1.22, length=2), brow=THICK_BROW, eye_size=0.97, mouth_width=58, stubble=0.08, lean=2, tilt=-3, temper=SUNNY),
		Marta=like(VERA, "rosy", "iron", "sea", hair=hair.topped(hair.UP, accessories.scarf("wine")), wears=shawl(lace_collar("wine"), "slate"), shape=dict(jaw=1.06, cheeks=1.04, chin=-8), frame=built(1.14), nose_shape=dict(width=1.2, length=0), brow=THICK_BROW, eye_size=1, tilt=3)),
	"wlk": dict(Cornelia=TWIN, Beatrix=TWIN),
	"wz": dict(
		Odile=like(ZOLA, "brown", hair=hair.UP, wears=gown("rose"), shape=dict(jaw=.95, cheeks=1.02), nose_shape=dict(width=.86, length=-5), eye_size=1.22, lean=-3, tilt=4, temper=WRY),
		Blanc=like(VERA, "olive", "snow", "brown", hair=hair.BOB, wears=suit("navy", True), shape=dict(jaw=.92, chin=8), nose_shape=dict(length=5), pose=CROSSED, tilt=-2, temper=GRAVE)),
	"ym": dict(
		Emil=like(NOEL, "tan", "night", "amber", hair=hair.CROPPED, wears=menswear.suit("moss", tie("rust"), "oat"), overlay=accessories.glasses, shape=dict(jaw=1.03, chin=-6, cheeks=1.02), nose_shape=dict(width=1.2, length=-6), lips=1.05, eye_size=1.04, pose=FOLDED, lean=-2, tilt=3, temper=INNOCENT),
		Augusta=like(VERA, wears=suit("lilac", True, pearls()), hair=hair.CROPPED, shape=dict(jaw=.95, chin=-2, cheeks=1.03), nose_shape=dict(width=.92, length=-2), lips=1.1, eye_size=1.1, lean=2, tilt=-3, temper=KNOWING)),
	"ztq": dict(
		Matteo=like(FINN, "olive", "copper", "brown", hair=hair.CROPPED, wears=waistcoat("oat", "rust"), shape=dict(jaw=.96, chin=10), nose_shape=dict(width=1.12, length=10), brow=THICK_BROW, eye_size=1, stubble=0.09, pose=LAPEL, lean=2, tilt=-4, holds=accessories.book(440, 640, -8, "moss"), temper=TIMID),
		Dora=like(ZOLA, "deep", hair=hair.topped(hair.CURLS, accessories.scarf("rose", 1.28)), wears=halter("marigold"), shape=dict(jaw=1.05, chin=-8, cheeks=1.03), nose_shape=dict(width=1.1, length=-4), mouth_width=58, pose=HEART, lean=2, tilt=-5, holds=accessories.letter(400, 640, -14, "rose"), temper=SUNNY)),
	"zyr": dict(
		Aurel=like(NOEL, "tan", hair=hair.BLOWN, wears=menswear.suit("plum", cravat("ivory"), "gold"), shape=dict(jaw=.92, chin=8, cheeks=1.02), nose_shape=dict(width=.9, length=8), pose=AKIMBO, lean=3, tilt=-4, temper=WRY),
		Bastian=like(FINN, hair=hair.LOOSE, wears=waistcoat("sea", "oat", neck=cravat("ivory")), shape=dict(jaw=.9, chin=4, cheeks=.98), nose_shape=dict(width=.86, length=7), brow=THIN_BROW, eye_size=1.12, lips=1.05, pose=FOLDED, lean=-2, tilt=4, temper=DOUBTING)),
}

# Who breathes and blinks.
MOVING = {"waltz": ("Zola", "Mask", "Noel", "Vera", "Finn"), "starlight": ("Star", "Pim", "Father")}
