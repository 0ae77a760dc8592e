"""All pictures of events, by the names under which views show them."""
import easter
import fair
import feasts
import festival
import house
import mina
import parcels
import reading_room
import rewards
import seasons

MODULES = seasons, reading_room, easter, festival, house, fair, feasts, rewards, parcels, mina
SCENES, THINGS = {}, {}
for module in MODULES:
	SCENES |= getattr(module, "SCENES", {})
	THINGS |= getattr(module, "THINGS", {})
