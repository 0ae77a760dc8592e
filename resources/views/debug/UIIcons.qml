import QtQuick
import Game

// The drawings for buttons and rows, and those for rewards, with their names.
Window_Screen {
	title: "Icons"

	function sample() {}

	Grid {
		place: "top"
		sizeDelta: "1020x0"
		columns: 6
		cellSize: "0x164"

		Repeater {
			model: [
				"close", "back", "next", "up", "down", "arrow", "plus", "minus", "check", "settings", "info", "help",
				"warning", "key", "diamond", "heart", "flower", "mail", "gift", "clock", "calendar", "lock", "play", "film",
				"home", "search", "star", "sparkle", "crown", "quill", "book", "person", "dress", "basket", "trophy",
				"ticket", "bell", "music", "sound", "globe", "replay", "share", "copy", "bin", "eye", "filter", "more",
				"no_connection"
			]
			Node {
				Icon { name: modelData; sizeDelta: "64x64"; color: Style.moon }
				Caption { anchoredPosition: "0,-58"; text: modelData; fontSize: 22; color: Style.faintMoon }
			}
		}
		Repeater {
			model: [
				"diamond", "key", "flower", "token", "heart", "gift", "choice_ticket", "outfit_ticket", "haircut_ticket",
				"gold_pass"
			]
			Node {
				Image { picture: "rewards/" + modelData; sizeDelta: "104x104" }
				Caption { anchoredPosition: "0,-70"; text: modelData; fontSize: 22; color: Style.faintMoon }
			}
		}
	}
}
