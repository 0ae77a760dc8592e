"""Who plays in which series: the names are those before the colon in the stories."""
import accessories
from accessories import fan
from body import AKIMBO, CARRYING, CROSSED, FOLDED, HEART, HIP, LAPEL, RAISED, SHOWN
from costumes import evening, measure, ruffed
from face import DOUBTING, GRAVE, INNOCENT, KNOWING, SUNNY, TIMID, WRY
from hairdos import *
from hats import *
from people import *
from womenswear import *
from menswear import apron, cravat, open_shirt, oilskin, tie, uniform, waistcoat

THIN_BROW = 1, 7, 9, 9, 7, 5, 3, .5
THICK_BROW = 3, 16, 21, 20, 17, 12, 8, 2
STRAIGHT_BROW = 6, 14, 14, 13, 12, 9, 5, 1

EVENING = menswear.dinner_jacket("soot", "plum", menswear.bow_tie("violet"))
NOEL_OUT = like(NOEL, hair=CREST, height=.96, wears=EVENING, call=1, pose=LAPEL, lean=2, tilt=-3, temper=WRY)
VERA_OUT = like(VERA, hair=TOWER, wears=evening("midnight"), gloves=CLOTHS["ivory"], pose=SHOWN,
	holds=fan(139, 496, start=-44, end=40, reach=176), height=.9, frame=built(1),
	shape=dict(jaw=.9, chin=10, cheeks=.98), nose_shape=dict(width=.92, length=9), lips=.84,
	brow_line=(-34, -52, -57, -32), tilt=-2, temper=KNOWING)

TWIN = like(VERA, "rosy", "iron", "grey", hair=HIVE, height=.93, shape=dict(jaw=.84, chin=10, cheeks=1.06),
	nose_shape=dict(width=.84, length=8), brow=THIN_BROW, brow_line=(-34, -56, -60, -30), eye_size=.98,
	wears=suit("wine", True, pearls()), pose=CROSSED, tilt=-3, temper=GRAVE)

# Each is somebody: the line above says how to tell him by his silhouette. `./look OUT shapes` shows if that's so.
PEOPLE = {
	"waltz": dict(
		# A globe of curls on a straight neck, and a tape measure.
		Zola=like(ZOLA, wears=jewelled(halter("marigold"), measure()), pose=CROSSED, lean=2, tilt=-4, temper=DOUBTING),
		# Three storeys of hair, and a fan.
		Vera=VERA_OUT,
		# A loaf with a hat that has risen.
		Finn=like(FINN, hair=hatted(hair.TOUSLED, bakers_hat), wears=apron("slate"), height=.92, frame=built(1.28),
			head_at=(0, 8, 1.08), shape=dict(jaw=1.2, chin=-14, cheeks=1.12), beyond=(CHINS,),
			nose_shape=dict(width=1.16, length=-8), pose=FOLDED, lean=-2, tilt=4, temper=SUNNY),
		# A bun that has been through a hedge, a coat collar, and a glass that sees what it wants to.
		Tilda=like(VERA, "olive", "snow", "brown", hair=hair.UP, overlay=accessories.glasses,
			wears=shawl(lace_collar("moss"), "rust"), height=.8, frame=built(1.08), head_at=(18, 24, 1.07),
			shape=dict(jaw=1.04, chin=-20, cheeks=1.1), nose_shape=dict(width=1.08, length=-10), eye_size=1.16, lips=.9,
			pose=SHOWN, holds=accessories.loupe(138, 490), lean=-2, tilt=5, temper=INNOCENT),
		# One wave of hair. Masked, also a knot that is a disaster.
		Noel=NOEL_OUT, Mask=NOEL_OUT | dict(overlay=accessories.black),
		# The two of them by daylight, when nobody gives a ball.
		NoelSunday=NOEL_OUT | dict(wears=menswear.jersey("moss", "navy")),
		VeraSunday=VERA_OUT | dict(wears=suit("midnight", True, pearls()))),
	"starlight": dict(
		# A comet, seen from the front.
		Star=like(NOEL, "pale", "moon", "gold", hair=hair.BLOWN, wears=open_shirt("ivory", "slate"), stubble=0,
			frame=built(1), shines=True, call=1, lean=-2, tilt=-4, temper=INNOCENT),
		# Oilskin above, a beard in the middle, a barrel below.
		Father=like(FINN, "aged", "iron", "sea", hair=hatted(hair.TOUSLED, *souwester()[::-1]),
			wears=menswear.jersey("navy", "soot"), freckles=0, beard="full", moustache=.6, lines=VERA["lines"][4:],
			lid_drop=3, height=.96, frame=built(1.2), call=1, pose=FOLDED, lean=2, tilt=-3, temper=WRY),
		# A ball of wool, and below it somebody small.
		Pim=like(FINN, "rosy", "sand", "sea", hair=hatted(hair.TOUSLED, pompom_cap("rust")), wears=oilskin("marigold"),
			height=.87, shape=dict(jaw=1.05, chin=-12, cheeks=1.04), nose_shape=dict(width=1.1, length=-12),
			eye_size=1.16, pose=CARRYING, lean=-3, tilt=5, holds=accessories.letter(430, 620, -10), temper=SUNNY),
		# A wave before it breaks.
		Delamere=like(VERA, "pale", "snow", "sea", hair=WAVE, height=.93,
			wears=shawl(jewelled(gown("emerald"), pearls()), "sea"), shape=dict(jaw=.9, chin=8),
			nose_shape=dict(width=.86, length=6), eye_size=1.12, lid_drop=5, lips=1.05, tilt=-4, temper=KNOWING)),
	"bts": dict(
		# A cloud, tied on top.
		Amara=like(ZOLA, "brown", hair=hair.PUFF, wears=halter("rust"), shape=dict(jaw=.86, chin=14, cheeks=1.04),
			nose_shape=dict(width=.84, length=4), lips=1.3, mouth_width=48, eye_size=1.04, pose=HEART, lean=2, tilt=-4,
			temper=WRY),
		# No hair above, all of it below, and a toast.
		Milo=like(NOEL, "olive", "chestnut", "green", hair=BALD, wears=open_shirt("ivory", "soot"), beard="full",
			moustache=.2, stubble=.09, frame=built(1.12), head_at=(0, 10, 1.06),
			shape=dict(jaw=1.1, chin=4, cheeks=1.06), nose_shape=dict(width=1.34, length=4), mouth_width=57,
			pose=RAISED, holds=accessories.glass(136, 476), lean=3, tilt=-4, temper=SUNNY)),
	"ex": dict(
		# A top hat that has all the time in the world.
		Hale=like(NOEL, "fair", "night", "grey", hair=hatted(hair.LOOSE, top_hat()), wears=menswear.tail_coat(),
			height=.93, frame=built(.98), shape=dict(jaw=.9, chin=16, cheeks=.97), moustache=1, stubble=0,
			nose_shape=dict(width=.88, length=10), eye_size=0.93, lid_drop=5, brow=THIN_BROW, pose=LAPEL, tilt=-3,
			temper=WRY)),
	"hd": dict(
		# A roof, a chimney, and nobody has painted her for years.
		House=like(VERA, "aged", "snow", "amber", hair=GABLE, overlay=accessories.glasses,
			wears=shawl(lace_collar("slate"), "rust"), height=.86, head_at=(22, 22, 1.04), frame=built(1.16),
			shape=dict(jaw=1.08, chin=-8), nose_shape=dict(width=1.16, length=6), eye_size=1.1, lean=-2, tilt=5,
			temper=KNOWING)),
	"lp": dict(
		# A small head, a sharp nose, and a quill that is longer than both.
		Bell=like(ZOLA, "deep", hair=topped(hair.CROPPED, quill), overlay=accessories.glasses, height=.93,
			wears=suit("marigold", True, tied("midnight")), freckles=70, shape=dict(jaw=.84, chin=2, cheeks=.94),
			nose_shape=dict(width=.88, length=12), lips=1.15, mouth_width=46, brow=STRAIGHT_BROW,
			brow_line=(-34, -42, -45, -36), eye_size=1.02, pose=HEART, lean=2, tilt=-5,
			holds=accessories.letter(400, 640, -14), temper=DOUBTING)),
	"nv": dict(
		# A brim, and four cards.
		Stranger=like(ZOLA, "brown", "night", "grey", hair=hatted(hair.LONG, wide_hat("midnight", "marigold")),
			wears=shawl(halter("marigold"), "midnight"), height=.96, shape=dict(chin=20, jaw=.86, cheeks=1.02),
			nose_shape=dict(width=.8, length=10), lips=1.2, lid_drop=8, pose=SHOWN, holds=accessories.cards(139, 500),
			lean=2, tilt=-4, temper=WRY)),
	"ps": dict(
		# A crown that belongs to somebody else.
		King=like(NOEL, "tan", hair=topped(hair.SWEPT, crown), wears=uniform("navy", "rose"), height=.93,
			frame=built(1.14), beard="full", moustache=.4, shape=dict(jaw=1.03), pose=AKIMBO, lean=2, tilt=-2,
			temper=WRY),
		# A head on a plate, very high up.
		Chancellor=like(ZOLA, "deep", "iron", hair=hair.CROPPED, wears=ruffed(lace_collar("gold")),
			lines=VERA["lines"][:4], head_at=(0, -26, .94), frame="translate(0 44) " + built(.92),
			shape=dict(jaw=.82, chin=20, cheeks=1.03), nose_shape=dict(width=.9, length=14), lips=1.2, lid_drop=5,
			eye_size=1, pose=HEART, lean=-2, tilt=4, temper=TIMID)),
	"sm": dict(
		# A scarf that is still running.
		Elias=like(NOEL, "fair", "chestnut", "brown", hair=hair.LOOSE,
			wears=jewelled(menswear.coat("navy"), menswear.blown_scarf("rose")), height=.97, frame=built(.98),
			shape=dict(jaw=.94, chin=4), stubble=0, overlay=accessories.glasses, nose_shape=dict(width=.92, length=-4),
			eye_size=1.06, lid_drop=1, pose=LAPEL, lean=-2, tilt=4, temper=TIMID),
		# A ruler with a knot.
		Holm=like(VERA, "aged", "iron", "grey", hair=KNOT, wears=lace_collar("navy"), height=.95, frame=built(.86),
			head_at=(0, -14, .96), shape=dict(jaw=.86, chin=16, cheeks=.96), nose_shape=dict(width=.84, length=12),
			lips=0.74, mouth_width=46, pose=HEART, tilt=-2, holds=accessories.book(400, 660, -8, "wine"),
			temper=GRAVE)),
	"sn": dict(
		# A waterfall of tulle.
		Henrietta=like(VERA, hair=topped(hair.UP, accessories.flowers, veil), wears=gown("ivory"), height=.92,
			shape=dict(jaw=1.1, chin=-14, cheeks=1.08), nose_shape=dict(width=1.14, length=-10), eye_size=1.2, lips=1.2,
			blush=.6, pose=HEART, lean=2, tilt=-4, temper=SUNNY),
		# Ears, and between them somebody polite.
		Robin=like(listening(FINN), "fair", "chestnut", hair=FLAT,
			wears=waistcoat("moss", neck=menswear.bow_tie("plum"), bow=True), frame=built(.88), head_at=(0, -8, 1),
			shape=dict(jaw=.82, chin=14, cheeks=.95), nose_shape=dict(width=.9, length=14), brow=THIN_BROW,
			eye_size=1.04, mouth_width=47, lean=-2, tilt=4, temper=INNOCENT)),
	"uc": dict(
		# A cap that has slipped, a collar to the ears, a jaw.
		Anton=like(FINN, "fair", "copper", "grey", hair=hatted(hair.TOUSLED, forage_cap("slate", "wine")),
			wears=menswear.strapped(menswear.coat("slate"), "rust"), height=.94, frame=built(1.12), freckles=50,
			blush=.14, shape=dict(jaw=1.1, chin=8, cheeks=.96), nose_shape=dict(width=1.34, length=4), brow=THICK_BROW,
			eye_size=0.9, mouth_width=62, stubble=0.12, lean=2, tilt=-3, temper=SUNNY),
		# An egg in a scarf. With a ladle.
		Marta=like(VERA, "rosy", "iron", "sea",
			hair=(headscarf("wine")[0], lambda p: ("", "", headscarf("wine")[1](p))),
			wears=shawl(lace_collar("wine"), "slate"), shape=dict(jaw=1.12, cheeks=1.08, chin=-12), height=.84,
			head_at=(16, 26, 1.06), frame=built(1.24), nose_shape=dict(width=1.5, length=4), brow=THICK_BROW,
			eye_size=.92, lips=.8, pose=SHOWN, holds=accessories.ladle(138, 480), tilt=5)),
	# Two beehives. One is always on the right.
	"wlk": dict(Cornelia=TWIN, Beatrix=TWIN),
	"wz": dict(
		# Three feathers, and shoulders that can carry two.
		Odile=like(ZOLA, "brown", hair=topped(hair.UP, feathers("rose", "ivory")), wears=gown("rose"), height=.88,
			frame=built(1.1), mark=(74, 92), shape=dict(jaw=1, chin=-14, cheeks=1.08),
			nose_shape=dict(width=.84, length=-12), lips=1.3, mouth_width=42, eye_size=1.28, pose=HIP, lean=-3, tilt=4,
			temper=WRY),
		# A fur hat on a fur collar. In between, orders.
		Blanc=like(VERA, "olive", "snow", "brown", hair=hatted(hair.BOB, fur_hat("slate")),
			wears=furred(suit("navy", True), "slate"), height=.93, shape=dict(jaw=.92, chin=8),
			nose_shape=dict(length=5), pose=CROSSED, tilt=-2, temper=GRAVE)),
	"ym": dict(
		# A hedge with an umbrella.
		Emil=like(NOEL, "tan", "night", "amber", hair=HEDGE, wears=menswear.suit("moss", tie("rust"), "oat"),
			overlay=accessories.glasses, height=.92, frame=built(.94), shape=dict(jaw=.94, chin=4, cheeks=1.02),
			nose_shape=dict(width=1.2, length=-6), lips=1.05, eye_size=1.04, pose=RAISED,
			holds=accessories.umbrella(136, 470), lean=-2, tilt=3, temper=INNOCENT),
		# Somebody is sitting on her hat.
		Augusta=like(VERA, wears=suit("lilac", True, pearls()), hair=topped(hair.CROPPED, saucer("plum")), height=.84,
			frame=built(.96), shape=dict(jaw=1.08, chin=-22, cheeks=1.14), nose_shape=dict(width=.9, length=-14),
			lips=.96, mouth_width=42, eye_size=1.24, lid_drop=0, lean=2, tilt=-3, temper=KNOWING)),
	"ztq": dict(
		# An eruption. The other one is on Sunday.
		Matteo=like(FINN, "olive", "copper", "brown", hair=ERUPTION, wears=waistcoat("oat", "rust"), height=.88,
			frame=built(.96), shape=dict(jaw=.9, chin=12), nose_shape=dict(width=1.12, length=12), brow=THICK_BROW,
			eye_size=1.06, stubble=0.09, pose=CARRYING, lean=2, tilt=-4, holds=accessories.book(440, 640, -8, "moss"),
			temper=TIMID),
		# Three round things under one cap.
		Dora=like(ZOLA, "deep", hair=hatted(PUFFS, post_cap("navy")),
			wears=menswear.strapped(halter("marigold"), "rust"), height=.92, frame=built(1.2), head_at=(0, 6, 1.04),
			beyond=(CHINS,), shape=dict(jaw=1.22, chin=-18, cheeks=1.14), nose_shape=dict(width=1.26, length=-8),
			mouth_width=64, eye_size=1.06, brow_line=(-38, -52, -58, -42), pose=HEART, lean=2, tilt=-5,
			holds=accessories.letter(400, 640, -14, "rose"), temper=SUNNY)),
	"zyr": dict(
		# The wind is behind him, three capes are on him.
		Aurel=like(NOEL, "tan", hair=FORWARD,
			wears=menswear.caped(menswear.suit("plum", cravat("ivory"), "gold", pin=False), "plum"), height=.95,
			shape=dict(jaw=.92, chin=8, cheeks=1.02), nose_shape=dict(width=.9, length=8), pose=AKIMBO, lean=3, tilt=-4,
			temper=WRY),
		# A bow at the nape, and some hair to hold it.
		Bastian=like(FINN, "rosy", "sand", "sea", hair=QUEUE, wears=waistcoat("emerald", "oat", neck=cravat("ivory")),
			freckles=0, frame=built(1.04), shape=dict(jaw=1.08, chin=10, cheeks=.98),
			nose_shape=dict(width=1.12, length=8), brow=THICK_BROW, eye_size=.92, lid_drop=4, lips=.7, beard="sides",
			stubble=.1, pose=FOLDED, lean=-2, tilt=4, temper=DOUBTING)),
}

# Who breathes and blinks.
MOVING = {"waltz": ("Zola", "Mask", "Noel", "NoelSunday", "Vera", "VeraSunday", "Finn"),
	"starlight": ("Star", "Pim", "Father")}
