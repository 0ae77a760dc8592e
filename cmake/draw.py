#!/usr/bin/python3 -B
"""draw.py DRAWING.svg PICTURE.png: draws a picture that ships with the program."""
import os
import subprocess
import sys

os.environ["OMP_NUM_THREADS"] = "1"  # Pictures are drawn side by side; threads within one would only be in the way.
from PIL import Image, ImageStat


def save(picture, file, **options):
	"""With 256 colours of its own it takes a third of the room and looks the same."""
	drawn = picture.quantize(256, Image.Quantize.LIBIMAGEQUANT)
	# The library gets a colour wrong now and then, so each is replaced by the mean of the pixels that it stands for.
	palette = drawn.getpalette("RGBA")
	for colour, pixels in enumerate(drawn.histogram()):
		if pixels:
			alike = drawn.point([255 * (i == colour) for i in range(256)], "L")
			palette[4 * colour:4 * colour + 4] = map(round, ImageStat.Stat(picture, alike).mean)
	drawn.putpalette(palette, "RGBA")
	drawn.save(file, "PNG", optimize=True, **options)


if __name__ == "__main__":
	drawing, file = sys.argv[1:]
	subprocess.run(["rsvg-convert", drawing, "-o", file], check=True)
	picture = Image.open(file)
	if picture.mode == "RGBA" and picture.getextrema()[3][0] < 255:
		save(picture, file)
	elif picture.width >= 1000:
		# Scenes that fill the screen keep all their colours, for their skies. As a JPEG they are unpacked in a third of
		# the time; the game looks at the content, not at the name.
		picture.convert("RGB").save(file, "JPEG", quality=95, subsampling=0)
