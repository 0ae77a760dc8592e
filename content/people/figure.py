"""Puts the layers of a person on one another and frames them as pictures in SVG.

All layers of everybody are drawn in one space. The portrait is a window on it, the whole figure a larger one.
"""
import re
import body
import cloth as cloths
import face
from hair import beard
from pen import group, path, shape

PORTRAIT, FIGURE = (0, 0, 800, 1100), (-172, -14, 1144, 2288)
SPACE = 'x="-400" y="-200" width="1600" height="2600"'
SOFTNESS = (1, 2, 3, 4, 6, 10, 14, 24)


def gradient(name, x1, y1, x2, y2, *stops):
	stops = "".join(f'<stop offset="{s}" stop-color="{c}"/>' for s, c in stops)
	return (f'<linearGradient id="{name}" gradientUnits="userSpaceOnUse" x1="{x1}" y1="{y1}" x2="{x2}" y2="{y2}">'
		f'{stops}</linearGradient>\n')


def rim(name, lilac, gold, c):
	"""Light from behind, along whatever outline a layer has: lilac from the left and above, gold from the right."""
	attributes = lambda box: 'x="{}" y="{}" width="{}" height="{}"'.format(*box.split())
	out = f'<filter id="{name}" x="-5%" y="-5%" width="110%" height="110%" color-interpolation-filters="sRGB">\n'
	lights = ""
	for side, colour, dx, dy, boxes in (("lilac", c["rim"], 4, 2, lilac), ("gilt", c["gold"], -3.2, 1.6, gold)):
		out += f'<feOffset in="SourceGraphic" dx="{dx}" dy="{dy}" result="moved"/>'
		for i, box in enumerate(boxes):
			out += (f'<feFlood flood-color="{colour}" flood-opacity=".85" {attributes(box)}/>'
				f'<feComposite in2="moved" operator="out" {attributes(box)}/>'
				f'<feComposite in2="SourceGraphic" operator="in" {attributes(box)} result="{side}{i}"/>\n')
			lights += f'<feMergeNode in="{side}{i}"/>'
	return out + f'<feMerge><feMergeNode in="SourceGraphic"/>{lights}</feMerge></filter>\n'


def defs(p):
	c = p["colours"]
	out = "".join(f'<filter id="soft{n}" x="-50%" y="-50%" width="200%" height="200%">'
			f'<feGaussianBlur stdDeviation="{n}"/></filter>\n'
		for n in SOFTNESS)
	out += rim("rim", ["-400 432 800 1968"], ["400 432 800 1968"], c)
	# Only where hair ends against the air, not where it lies on the face.
	out += rim("rimhair", ["-400 128 672 2272", "-400 -200 842 328"], ["442 -200 758 290", "494 90 706 2310"], c)
	out += (f'<filter id="cast" x="-20%" y="-10%" width="140%" height="120%">'
		f'<feGaussianBlur in="SourceAlpha" stdDeviation="5"/><feOffset dx="-5" dy="11" result="fallen"/>'
		f'<feFlood flood-color="#43207a"/><feComposite in2="fallen" operator="in"/></filter>')
	skin = ((0, c["skin_high"]), (.5, c["skin"]), (1, c["skin_low"]))
	out += gradient("skin", 170, -100, -170, 140, *skin) + gradient("flesh", 600, 420, 180, 760, *skin)
	out += gradient("leg", 600, 1200, 240, 1700, *skin)
	out += gradient("hair", 120, -280, -160, 640, (0, c["hair_mid"]), (.3, c["hair"]), (.6, c["hair"]),
		(1, c["hair_mid"]))
	out += (f'<linearGradient id="iris" x2="0" y2="1"><stop offset=".1" stop-color="{c["iris_top"]}"/>'
		f'<stop offset="1" stop-color="{c["iris_low"]}"/></linearGradient>\n')
	out += (f'<radialGradient id="warmth"><stop stop-color="{c["blush"]}" stop-opacity=".2"/>'
		f'<stop offset=".4" stop-color="{c["blush"]}" stop-opacity=".13"/>'
		f'<stop offset="1" stop-color="{c["blush"]}" stop-opacity="0"/></radialGradient>\n')
	out += cloths.gradients()
	out += (f'<clipPath id="face"><path d="{shape(p["head"])}"/></clipPath>'
		f'<clipPath id="figure">{body.outline(p)}</clipPath>\n')
	return out


def on_head(p, content, **more):
	return group(content, transform=body.head_place(p), **more)


def lit_hair(p, content):
	return group(on_head(p, content), filter="url(#rimhair)")


def lit(p, content):
	return group(group(content, transform=body.frame(p)), filter="url(#rim)")


def behind(p):
	return lit_hair(p, p["hair"][0](p))


def hair(p):
	"""The hair before the face, with the shadows that it throws on face and shoulders."""
	shadow, falls, locks = p["hair"][1](p)
	cast = (group(group(on_head(p, falls), transform="translate(7 13)", opacity=.3), clip_path="url(#figure)") if falls
		else "")
	return on_head(p, shadow) + cast + lit_hair(p, locks)


def locks(p):
	return lit_hair(p, p["hair"][1](p)[2])


def arm(p, which):
	"""With what the near hand holds."""
	held = lit(p, p["holds"]) if which == "near" and "holds" in p else ""
	return lit(p, body.arm(p, which)) + held + group(body.hand(p, which), transform=body.frame(p))


def bare(p):
	return lit(p, body.body(p)) + arm(p, "far") + arm(p, "near")


def dressed(p):
	"""Trunk, clothes and arms; each arm throws its shadow on the cloth behind it, and only there."""
	under, over = p["wears"]
	cloth = lit(p, under(p))
	out = lit(p, body.body(p)) + cloth
	for which in ("far", "near"):
		limb, sleeve = arm(p, which), lit(p, over(p, which))
		out += shadow_on(cloth, limb, which) + limb + sleeve
		cloth += sleeve
	return out


def garment(p):
	"""An outfit alone, to lie on any body of the same build: cloth behind the arms is left out where they are."""
	under, over = p["wears"]
	cloth, limbs = lit(p, under(p)), arm(p, "far") + arm(p, "near")
	# The gap is a little narrower than the arm, or the background would shine through its edge.
	gap = (f'<filter id="gap" filterUnits="userSpaceOnUse" {SPACE}><feMorphology in="SourceAlpha" radius=".8"/>'
		f'</filter>'
		f'<mask id="free" maskUnits="userSpaceOnUse" {SPACE}>'
		f'<rect {SPACE} fill="#fff"/>{group(limbs, filter="url(#gap)")}</mask>')
	return (gap
		+ group(cloth + shadow_on(cloth, limbs, "both"), mask="url(#free)")
		+ lit(p, over(p, "far") + over(p, "near")))


def hanging(p):
	"""An outfit as it hangs in the closet."""
	under, over = p["wears"]
	return lit(p, under(p)) + lit(p, over(p, "far") + over(p, "near"))


def solid(content):
	"""A drawing without its soft shadows and its rim of light: it covers the same place, and is drawn much faster."""
	return re.sub(r' filter="url\(#rim\)"', "", re.sub(r'<path [^>]*filter="[^>]*>', "", content))


def visible(content, bottom):
	"""What nobody sees costs as much as what is seen, so soft strokes below the picture are left out."""
	height = lambda stroke: min(map(float, re.findall(r"[ML][-\d.]+ ([-\d.]+)", stroke)))
	return re.sub(r'<path [^>]*filter="[^>]*>', lambda stroke: stroke[0] if height(stroke[0]) < bottom + 40 else "",
		content)


def shadow_on(cloth, limb, name):
	limb = solid(limb)
	return (f'<mask id="cloth-{name}" mask-type="alpha" maskUnits="userSpaceOnUse" {SPACE}>{solid(cloth)}</mask>'
		+ group(group(limb, filter="url(#cast)", opacity=.34), mask=f"url(#cloth-{name})"))


def face_of(p, mood):
	return on_head(p,
		(face.halo() if face.shines(p, mood) else "") + face.face(p) + beard(p) + face.expression(p, mood))


def overlay(p):
	return on_head(p, p["overlay"](p)) if "overlay" in p else ""


def whole(p, mood="neutral"):
	return behind(p) + dressed(p) + face_of(p, mood) + overlay(p) + hair(p)


def picture(p, content, window, width):
	x, y, w, h = window
	if height := p.get("height"):
		left, top = body.standing(p, 0, 0)
		content = group(visible(content, (y + h - top) / height),
			transform=f"translate({left:.1f} {top:.1f}) scale({height})")
	return (f'<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="{width:.0f}" '
		f'height="{width * h / w:.0f}" viewBox="{x} {y} {w} {h}">\n'
		f'<defs>{defs(p)}</defs>\n{visible(content, y + h)}</svg>\n')
