"""Turns drawings into PNGs cut to their content, and remembers them: what looks the same is not drawn again."""
import hashlib
import io
import json
import os
import subprocess
import sys
from pathlib import Path

# Several pictures are drawn at a time: the threads that each would start only get in each other's way.
os.environ["OMP_NUM_THREADS"] = os.environ["RAYON_NUM_THREADS"] = "1"
# Each filter works on pictures of its own: let their memory be used again, not returned to the system and zeroed anew.
os.environ["MALLOC_MMAP_THRESHOLD_"] = os.environ["MALLOC_TRIM_THRESHOLD_"] = str(1 << 30)
from PIL import Image, PngImagePlugin
sys.path.append(str(Path(__file__).resolve().parents[2] / "cmake"))
import draw
import figure


class Studio:
	def __init__(self, cache):
		self.cache = Path(cache)
		self.cache.mkdir(parents=True, exist_ok=True)

	def draw(self, p, content, window, scale=1., cut=True):
		"""The picture's file, and where its content lies in the space of all drawings: (x, y, width, height)."""
		svg = figure.picture(p, content, window, window[2] * scale)
		file = self.cache / (hashlib.sha256(svg.encode() + bytes([cut])).hexdigest()[:32] + ".png")
		if not file.exists():
			self._render(svg, file, cut)
		file.touch()
		with Image.open(file) as picture:
			x, y, width, height = json.loads(picture.text["box"])
		return file, (window[0] + x / scale, window[1] + y / scale, width / scale, height / scale)

	def _render(self, svg, file, cut):
		png = subprocess.run(["rsvg-convert", "--unlimited"], input=svg.encode(), capture_output=True,
			check=True).stdout
		picture = Image.open(io.BytesIO(png)).convert("RGBA")
		box = picture.getbbox() if cut else (0, 0, *picture.size)
		notes = PngImagePlugin.PngInfo()
		notes.add_text("box", json.dumps([box[0], box[1], box[2] - box[0], box[3] - box[1]]))
		# Others may draw the same picture at the same time.
		unfinished = file.with_suffix(f".{os.getpid()}")
		draw.save(picture.crop(box), unfinished, pnginfo=notes)
		unfinished.replace(file)

	def forget(self, age):
		"""Removes what no build has used for `age` seconds before the newest picture."""
		files = {file: file.stat().st_mtime for file in self.cache.glob("*.png")}
		for file, used in files.items():
			if used < max(files.values()) - age:
				file.unlink()
