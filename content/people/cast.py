"""Who plays in which series: the names are those before the colon in the stories."""
import accessories
from people import *
from womenswear import *
from menswear import cravat, open_shirt, oilskin, tie, uniform, waistcoat

EVENING = menswear.suit("midnight", tie("rose"))
NOEL_OUT = like(NOEL, wears=EVENING, call=1)

STAR = like(NOEL, "pale", "moon", "gold", hair=hair.LOOSE, wears=open_shirt("ivory", "slate"), call=1)
FATHER = like(FINN, "aged", "iron", "sea", wears=menswear.jersey("navy", "soot"), freckles=0, call=1)

PEOPLE = {
	"waltz": dict(Zola=ZOLA, Vera=VERA, Finn=FINN, Noel=NOEL_OUT, Mask=NOEL_OUT | dict(overlay=accessories.black)),
	"starlight": dict(
		Star=STAR, Father=FATHER,
		Pim=like(FINN, "rosy", "sand", "sea", wears=oilskin("marigold")),
		Delamere=like(VERA, "pale", "snow", "sea", wears=shawl(gown("emerald"), "sea"))),
	"bts": dict(Amara=like(ZOLA, "brown", wears=halter("rust")), Milo=like(NOEL, "olive", "chestnut", "green", wears=open_shirt("ivory", "soot"))),
	"ex": dict(Hale=like(NOEL, "fair", "night", "grey", hair=hair.LOOSE, wears=menswear.suit("soot", cravat("ivory"), "slate"))),
	"hd": dict(House=like(VERA, "aged", "snow", "amber", wears=shawl(lace_collar("slate"), "rust"))),
	"lp": dict(Bell=like(ZOLA, "deep", wears=suit("marigold", True))),
	"nv": dict(Stranger=like(ZOLA, "brown", wears=shawl(halter("marigold"), "midnight"))),
	"ps": dict(King=like(NOEL, "tan", wears=uniform("navy", "rose")), Chancellor=like(ZOLA, "deep", "iron", wears=halter("gold"))),
	"sm": dict(Elias=like(NOEL, "fair", "chestnut", "brown", hair=hair.LOOSE, wears=menswear.suit("slate", tie("rose"), "navy")), Holm=like(VERA, "aged", "iron", "grey", hair=hair.UP, wears=lace_collar("navy"))),
	"sn": dict(Henrietta=like(VERA, wears=gown("ivory")), Robin=like(FINN, wears=waistcoat("moss", neck=tie("plum")))),
	"uc": dict(Anton=like(FINN, wears=open_shirt("oat", "soot")), Marta=like(VERA, "rosy", "iron", "sea", hair=hair.UP, wears=shawl(lace_collar("wine"), "slate"))),
	"wlk": dict(Cornelia=VERA, Beatrix=VERA),
	"wz": dict(Odile=like(ZOLA, "brown", wears=gown("rose")), Blanc=like(VERA, "olive", "snow", "brown", hair=hair.UP, wears=suit("navy", True))),
	"ym": dict(Emil=like(NOEL, "tan", "night", "amber", hair=hair.LOOSE, wears=menswear.suit("moss", tie("rust"), "oat")), Augusta=like(VERA, wears=suit("lilac", True, pearls()))),
	"ztq": dict(Matteo=like(FINN, "olive", "copper", "brown", wears=waistcoat("oat", "rust")), Dora=like(ZOLA, "deep", wears=halter("marigold"))),
	"zyr": dict(Aurel=like(NOEL, "tan", wears=menswear.suit("plum", cravat("ivory"), "gold")), Bastian=like(FINN, wears=waistcoat("sea", "oat", neck=cravat("ivory")))),
}
