"""The creatures that move, by the names under which views ask for them."""
import cats
import cloud
import guests
import letter
import magpie
import moth
import owl
import pig

FIGURES = {"offers/pig": pig.figure, "offers/cat": cats.lucky, "offers/letter": letter.arriving,
	"offers/last_letter": letter.ending, "offers/lock": letter.lock, "shop/magpie_person": magpie.keeper,
	"shop/magpie_bow": magpie.sorry, "events/brood": guests.hen, "events/pumpkin": guests.pumpkin,
	"events/magpie": guests.magpie, "events/ducks": guests.ducks, "flowers/boat": guests.flowers,
	"creatures/owl": owl.awake, "creatures/owl_asleep": owl.asleep, "creatures/cloud": cloud.figure,
	"desk/cat": cats.asleep, "desk/moth": moth.figure, "creatures/cat_door": lambda: cats.boxed("page", "quill", "bow"),
	"creatures/cat_shop": lambda: cats.boxed("posts", "sign", "awning", "bell"),
	"creatures/cat_film": lambda: cats.boxed("reel", "other_reel", "lens"),}
# Pictures for small places: how an animation begins.
STILLS = {"offers/pig_content": ("offers/pig", "half_opened"), "offers/pig_full": ("offers/pig", "opened"),
	"offers/cat": ("offers/cat", "idle")}
