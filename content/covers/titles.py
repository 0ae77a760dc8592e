"""Titles in gilt letters, in the script of each language."""
import itertools
from functools import cache
from PIL import Image, ImageDraw, ImageFilter, ImageFont, ImageOps

# File, the distance between lines and the room that a single one needs, both in sizes of type.
FONTS = {"ar": ("NotoNaskhArabic-Bold.ttf", 1.3, 1.5), "th": ("NotoSerifThai-Bold.ttf", 1.25, 1.5),
	"zh-chs": ("NotoSerifCJK-Bold.ttc", 1.15, 1.1)}
LATIN = ("NotoSerifDisplay-BoldItalic.ttf", .98, 1.25)
# Thai and Chinese have no spaces: a line may begin with these words.
BEGINNINGS = {
	"th": ("ของ", "กับ", "โปรด", "ที่สาม", "น้องสาว", "มื้อเช้า", "หายไป", "จงเจริญ", "ภายใน", "ยิงดวง"),
	"zh-chs": ("您", "朝"),
}
GILT = ("#c98a48", "#ffdca0", "#fff8e0")


@cache
def font(language, size):
	# The Chinese file holds the characters as several countries write them; the third set is simplified Chinese.
	return ImageFont.truetype(FONTS.get(language, LATIN)[0], size, index=2 if language == "zh-chs" else 0)


def words(text, language):
	for word in BEGINNINGS.get(language, ()):
		text = text.replace(word, " " + word)
	return text.split()


def broken(text, language, width, height):
	"""The lines, and the largest size in which they fit."""
	parts, join = words(text, language), "" if language in ("th", "zh-chs") else " "
	_, step, room = FONTS.get(language, LATIN)
	best = 0, []
	for count in range(min(3, len(parts))):
		ways = []
		for cuts in itertools.combinations(range(1, len(parts)), count):
			lines = [join.join(parts[a:b]) for a, b in zip((0, *cuts), (*cuts, len(parts)))]
			longest = max(font(language, 100).getlength(line) for line in lines)
			# The most even way, but no line should end with a word that leads on to the next.
			loose = any(len(line.split()[-1]) < 4 for line in lines[:-1])
			ways.append((longest * (1.3 if loose else 1), longest, lines))
		_, longest, lines = min(ways)
		size = min(100 * width / longest, height / (count * step + room))
		# Another line must be worth it.
		if size > best[0] * 1.08:
			best = size, lines
	return best


def title(text, language, width, height, largest, is_low=False):
	"""The title on nothing, in the middle or at the foot of its box; a shadow keeps it readable on any picture."""
	# Leaves room for letters that lean out, and for the shadow.
	size, lines = broken(text, language, width * .94, height * .94)
	size = min(int(size), largest)
	step = size * FONTS.get(language, LATIN)[1]
	letters = Image.new("L", (width, height))
	draw = ImageDraw.Draw(letters)
	# What one sees is in the middle, whatever room the font keeps above and below its letters.
	highest, lowest = (font(language, size).getbbox(line, anchor="mm") for line in (lines[0], lines[-1]))
	middle = height / 2 - (highest[1] + lowest[3]) / 2
	if is_low:
		middle = height * .96 - lowest[3] - (len(lines) - 1) / 2 * step
	for i, line in enumerate(lines):
		draw.text((width / 2, middle + (i - (len(lines) - 1) / 2) * step), line, 255, font(language, size), anchor="mm")
	# Each line has its own light from above.
	gilt = Image.new("L", (1, height))
	top = middle - len(lines) * step / 2
	for y in range(height):
		gilt.putpixel((0, y), round(255 * (1 - ((y - top) % step) / step)) if 0 <= y - top < len(lines) * step else 128)
	result = Image.new("RGBA", (width, height), "#0c0320")
	shadow = letters.filter(ImageFilter.GaussianBlur(size / 9))
	result.putalpha(shadow.point(lambda a: min(235, a * 3)))
	gold = ImageOps.colorize(gilt.resize((width, height)), *(GILT[0], GILT[2], GILT[1])).convert("RGBA")
	gold.putalpha(letters)
	result.alpha_composite(gold)
	return result
