"""Not Before Breakfast: two gentlemen back to back at sunrise, and the baker who guards her window."""
import body
import figure
import hair
from body import EASY
from cast import PEOPLE
from looks import OWN, PLAYER
from pen import brush, crescent, group, inside, path, shape
from people import like
from stage import backlit, shaded
from things import steam
from view import glow

BANNER = 303

# The outer arm raised, as duellists hold a pistol.
READY = (EASY
	| dict(bent=("far",),
		far=("560,460 600,474 628,508 642,570 650,630 657,676! 663,640 668,590 673,548",
			"584,580 590,650 598,720 614,786 648,816 688,796 712,740 720,660 718,554"),
		hands=dict(near=EASY["hands"]["near"], far=(695, 560, -93, "grip"))))


def roll():
	"""Still hot, and held like a pistol."""
	body = "-104,34! -96,-10 -62,-44 -10,-58 48,-52 92,-24 112,22! 84,12 50,8 10,8 -30,12 -70,22"
	s = path(shape(body), "#e39a44") + crescent(body, 0, -18, "#a85a2c") + crescent(body, -4, 12, "#ffd894")
	s += inside(body,
		"".join(path(brush(t, 1, 8, 3), "#93481f", opacity=.8)
			for t in ("-62,-50 -50,-16 -56,26", "-22,-62 -8,-20 -16,20", "26,-62 36,-20 30,20", "70,-44 76,-12 78,20")))
	return s


def armed(p):
	closed = group(body.hand(p, "far"), transform=body.frame(p))
	return (figure.whole(p, "angry")
		+ group(roll(), transform="translate(700 482) rotate(-80) scale(.95)")
		+ closed
		+ steam(740, 372, 130))


def draw(stage):
	s = stage.place("bakery", "street", ("#4a3a86", "#f0a08c", "#fff2c4"), .35, left=240, blur=2)
	s += glow(540, 880, 760, "#ffd890", .75)
	men = [p | dict(pose=READY, lean=0) for p in (PEOPLE["zyr"]["Aurel"], PEOPLE["zyr"]["Bastian"])]
	crowd = shaded(
		stage.person(men[0], "", 318, 700, .88, flip=True, turn=-2, content=armed(men[0]))
			+ stage.person(men[1], "", 762, 700, .88, turn=2, content=armed(men[1])),
		"#f0b4b8", .5, "#ffe6a8")
	baker = like(PLAYER, "rosy", "chestnut", "brown", hair=hair.UP, wears=OWN["zyr"]["wz1_blouse"].worn["wears"])
	crowd += backlit(shaded(stage.person(baker, "angry", 540, 905, .98), "#ffd8c0", .35), "#ffdf9c", 30, .5)
	return s + stage.farther(crowd, .75)
