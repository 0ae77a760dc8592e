import QtQuick
import Game

// The lamp on the desk, and a moth that flies around it.
Image {
	sizeDelta: "420x484"
	picture: "desk/lamp"
	takesTouches: false

	Figure { anchoredPosition: "112,146"; sizeDelta: "260x220"; figure: "desk/moth"; animation: "idle" }
}
