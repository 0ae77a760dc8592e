"""The records that the game reads, and their pictures: people, phenotypes, outfits, haircuts, decorations, bags.

A rectangle says where the middle of a picture lies, seen from the middle of its frame, y upwards.
"""
import body
import figure
import moving
from face import EXPRESSIONS

# The window on the drawings, and the size of the frame in which the game shows it.
PORTRAIT = (figure.PORTRAIT, (800, 1100))
FIGURE = (figure.FIGURE, (800, 1600))
HEAD_ICON = ((182, 0, 440, 484), (200, 220))
OUTFIT_ICON = ((60, 392, 690, 759), (200, 220))
CALL = (60, 0, 680, 680)
TO_THE_HIPS = (-172, -60, 1144, 1200)


def placed(box, frame):
	(left, top, width, height), (frame_width, frame_height) = frame
	x, y, w, h = box
	scale = frame_width / width
	return {"x": round((x + w / 2 - left) * scale - frame_width / 2, 1),
		"y": round(frame_height / 2 - (y + h / 2 - top) * scale, 1), "width": round(w * scale, 1),
		"height": round(h * scale, 1)}


class Record:
	"""One record and its pictures, as they will lie in their bundle."""

	def __init__(self, studio, person, **fields):
		self.studio, self.person = studio, person
		self.fields, self.pictures, self.texts = fields, {}, {}

	def add(self, name, content, window, scale=1., cut=True):
		"""Draws a picture of the record and tells where it lies."""
		file, box = self.studio.draw(self.person, content, window, scale, cut)
		self.pictures[name + ".png"] = file
		return box

	def show(self, field, name, content, frame, scale=None):
		"""A picture and its place, each in a field: bodySprite, bodyPosition."""
		box = self.add(name, content, frame[0], scale or frame[1][0] / frame[0][2])
		self.fields |= {field + "Sprite": name, field + "Position": placed(box, frame)}
		return box


def add_faces(record, frames):
	"""One face for each expression, all of one size, so that they fade into each other. frames: field and frame."""
	window = body.head_window(record.person)
	for mood in EXPRESSIONS:
		record.add("face_" + mood, figure.face_of(record.person, mood), window, cut=False)
	for field, frame in frames.items():
		record.fields[field] = placed(window, frame)
	place = record.fields["facePosition"]
	record.fields |= {"facialExpressionSprites": ["face_" + mood for mood in EXPRESSIONS],
		"facialExpressionPosition": {"x": 0, "y": 0, "width": place["width"], "height": place["height"]}}


def add_call(record):
	"""How the person looks on the phone."""
	record.add("call", figure.whole(record.person), CALL, record.person.get("call", .5))
	record.fields["audioCallSprite"] = "call"


def character(studio, name, p):
	record = Record(studio, p, characterType=0, storyNameId=name)
	record.show("body", "body", figure.behind(p) + figure.dressed(p), PORTRAIT)
	add_faces(record, {"facePosition": PORTRAIT})
	record.show("hair", "hair", figure.hair(p), PORTRAIT)
	if "overlay" in p:
		record.show("specialOverlay", "overlay", figure.overlay(p), PORTRAIT)
	add_call(record)
	return record


def moving_character(studio, name, p):
	"""The same person, alive: the game prefers this record to the still one."""
	record = Record(studio, p, characterType=0, storyNameId=name, animatedPortrait="figure")
	record.texts["figure.lottie"] = moving.portrait(studio, p)
	add_call(record)
	return record


def phenotype(studio, name, p):
	record = Record(studio, p, characterType=1, storyNameId="Player")
	bare = figure.bare(p)
	record.show("body", "body", bare, PORTRAIT)
	record.show("fullbody", "fullbody", bare, FIGURE)
	add_faces(record, {"facePosition": PORTRAIT, "fullbodyFacePosition": FIGURE})
	# The closet lays the icon of her haircut over them.
	record.show("bodyClosetIcon", "icon_body", bare, HEAD_ICON)
	for mood in ("neutral", "happy"):
		record.show(mood + "FaceClosetIcon", "icon_" + mood, figure.face_of(p, mood), HEAD_ICON)
	add_call(record)
	return record


def outfit(studio, name, look):
	p = look.worn
	record = Record(studio, p, priceTier=look.tier)
	garment = figure.garment(p)
	record.show("dialogue", "dialogue", garment, PORTRAIT)
	record.show("fullbody", "fullbody", garment, FIGURE)
	record.show("closetIcon", "icon", figure.hanging(p), OUTFIT_ICON)
	return record


def haircut(studio, name, look):
	p = look.worn
	record = Record(studio, p, priceTier=look.tier)
	front = record.add("hair", figure.hair(p), TO_THE_HIPS)
	back = record.add("back", figure.behind(p), TO_THE_HIPS)
	record.fields |= {"fullbodySprite": "hair", "fullbodyPosition": placed(front, FIGURE),
		"dialoguePosition": placed(front, PORTRAIT), "backSprite": "back", "fullbodyBackPosition": placed(back, FIGURE),
		"dialogueBackPosition": placed(back, PORTRAIT)}
	record.show("closetIcon", "icon", figure.locks(p), HEAD_ICON)
	box = record.add("icon_back", figure.behind(p), HEAD_ICON[0], 200 / 440)
	record.fields |= {"closetIconBackSprite": "icon_back", "closetBackPosition": placed(box, HEAD_ICON)}
	return record


def accessory(studio, name, look):
	"""A decoration or a bag: one drawing for portrait and figure, and how it hangs in the closet."""
	p = look.worn
	record = Record(studio, p, priceTier=look.tier)
	box = record.add("worn", look.drawing(p), TO_THE_HIPS)
	hanging = look.drawing(p | dict(hanging=True))
	x, y, w, h = studio.draw(p, hanging, TO_THE_HIPS)[1]
	side = max(w / 200, h / 220) * 1.12
	icon = ((x + w / 2 - 100 * side, y + h / 2 - 110 * side, 200 * side, 220 * side), (200, 220))
	record.fields |= {"fullbodySprite": "worn", "fullbodyPosition": placed(box, FIGURE),
		"dialoguePosition": placed(box, PORTRAIT)}
	record.show("closetIcon", "icon", hanging, icon)
	return record
