"""Sets of colours for skin, hair and eyes."""
from pen import mix

SKINS = dict(
	fair=dict(skin="#f8cfb6", skin_low="#eeb49f", skin_high="#ffe3cd", shade="#c9737c", light="#fff1e0",
		blush="#ee7f84", lid="#c9788a", white="#fdf4f2", crease="#a9505f", crease_dark="#7c2f45", nail="#d98390",
		lip="#e0707a", lip_dark="#cb5763", lip_light="#ffb3b0", mouth="#6d1f35"),
	rosy=dict(skin="#fbd3bb", skin_low="#efb19b", skin_high="#ffe6d2", shade="#c4696b", light="#fff1e0",
		blush="#f0806f", lid="#d98f80", white="#fdf4f2", crease="#a9584c", crease_dark="#7a3328", nail="#e09a90",
		lip="#d97f78", lip_dark="#bd625e", lip_light="#f5b5a6", mouth="#6d1f35"),
	aged=dict(skin="#f1c7ae", skin_low="#dfa593", skin_high="#fbdcc4", shade="#b5646f", light="#fff1e0",
		blush="#dd7a78", lid="#a77f9e", white="#fdf4f2", crease="#94505f", crease_dark="#7c2f45", nail="#d98390",
		lip="#c65b6c", lip_dark="#a94559", lip_light="#eea3a6", mouth="#6d1f35"),
	tan=dict(skin="#c98d69", skin_low="#a8684f", skin_high="#e3ad83", shade="#713443", light="#f8d5aa", blush="#c0504c",
		lid="#7c3f42", white="#f7ece6", crease="#70353b", crease_dark="#47202e", nail="#d99a84", lip="#b2605a",
		lip_dark="#94484a", lip_light="#dc9484", mouth="#4c1c2b"),
	deep=dict(skin="#8d5439", skin_low="#6b3830", skin_high="#b97850", shade="#45192b", light="#f0b887",
		blush="#b4433f", lid="#5f2a3c", white="#f8efe9", crease="#42182a", crease_dark="#2b0f1e", nail="#f0b04a",
		lip="#b04f58", lip_dark="#87343f", lip_light="#ec9c93", mouth="#3d1020"))


def between(a, b, t):
	return {name: mix(a[name], b[name], t) for name in a}


SKINS |= dict(olive=between(SKINS["fair"], SKINS["tan"], .45), brown=between(SKINS["tan"], SKINS["deep"], .5),
	pale=between(SKINS["fair"], dict.fromkeys(SKINS["fair"], "#e9e4ff"), .22))
SKINS["pale"]["white"] = "#ffffff"

HAIRS = dict(
	auburn=dict(hair="#6e2b3f", hair_dark="#43162f", hair_mid="#8d3d48", hair_light="#d98a66", hair_glow="#ffd29a",
		brow="#7a3b45", lash="#3a1631"),
	chestnut=dict(hair="#5a3030", hair_dark="#331a22", hair_mid="#764238", hair_light="#b97b55", hair_glow="#f0c48e",
		brow="#4f2a2c", lash="#2a1420"),
	copper=dict(hair="#c4501f", hair_dark="#7d2716", hair_mid="#dd7030", hair_light="#fba750", hair_glow="#ffdb92",
		brow="#a4481f", lash="#5a2a20"),
	sand=dict(hair="#c49658", hair_dark="#84593a", hair_mid="#dab272", hair_light="#f6dca0", hair_glow="#fff3d0",
		brow="#97693f", lash="#553225"),
	night=dict(hair="#2c1c40", hair_dark="#170d26", hair_mid="#46305f", hair_light="#7d5fa8", hair_glow="#c3a8ea",
		brow="#24142c", lash="#1d0f22"),
	ebony=dict(hair="#3a2030", hair_dark="#170c1c", hair_mid="#573044", hair_light="#a9637a", hair_glow="#e0a08a",
		brow="#1f0f1b", lash="#160a18"),
	silver=dict(hair="#bcb3cd", hair_dark="#7d7299", hair_mid="#d6cfe2", hair_light="#f6f1fb", hair_glow="#ffffff",
		brow="#8a7f96", lash="#3b2438"),
	iron=dict(hair="#77728a", hair_dark="#47425c", hair_mid="#9691a8", hair_light="#cfcbdc", hair_glow="#f6f3ff",
		brow="#5a5468", lash="#33283a"),
	snow=dict(hair="#e9e2f4", hair_dark="#a89cc8", hair_mid="#f7f2fd", hair_light="#ffffff", hair_glow="#ffffff",
		brow="#a79ab8", lash="#4c3a5c"),
	moon=dict(hair="#dfe0f8", hair_dark="#9a98d2", hair_mid="#f0f1ff", hair_light="#ffffff", hair_glow="#fff6d8",
		brow="#aaa4cf", lash="#5a5090"))

EYES = dict(
	violet=dict(iris_top="#3d2a63", iris_low="#9a78d6", iris_rim="#2c1a48", iris_glow="#cbb1f5", pupil="#180c2b"),
	sea=dict(iris_top="#24485a", iris_low="#7fb4bd", iris_rim="#1b3242", iris_glow="#bfe3df", pupil="#0f1a2b"),
	green=dict(iris_top="#1f4a3a", iris_low="#7fbf7a", iris_rim="#173a30", iris_glow="#c9eba0", pupil="#0f1f1b"),
	amber=dict(iris_top="#3a1c10", iris_low="#b06f30", iris_rim="#25100c", iris_glow="#eab668", pupil="#120810"),
	brown=dict(iris_top="#25100c", iris_low="#8a4c25", iris_rim="#190a0b", iris_glow="#d08a4a", pupil="#0d0508"),
	grey=dict(iris_top="#3a4258", iris_low="#9aa6bd", iris_rim="#2a3046", iris_glow="#d8e2ee", pupil="#141828"),
	gold=dict(iris_top="#8a5a1c", iris_low="#ffd873", iris_rim="#7a4a1a", iris_glow="#fffbe0", pupil="#3a2010"))


def coloured(skin, hair, eyes, **more):
	return dict(rim="#d9b4ff", gold="#ffe9b8", freckle="#b8562f") | SKINS[skin] | HAIRS[hair] | EYES[eyes] | more
