import QtQuick
import Game

// One of two saves, drawn as a bookmark: how far the stories are in it, and what the player owns.
Column {
	id: card

	property alias header: header.text
	property alias lastSave: date.text
	property alias diamonds: diamonds.text
	property alias keys: keys.text
	property alias tickets: tickets.text
	property alias chaptersPlayed: chapters.text
	property string operation

	component Line: Row {
		property string icon
		property string reward
		property alias text: number.text
		property alias textName: number.objectName

		sizeDelta: "330x72"
		align: "left"
		spacing: 20
		Node {
			sizeDelta: "56x56"
			Icon { active: parent.parent.icon !== ""; name: parent.parent.icon; color: Style.plum }
			Image {
				active: parent.parent.reward !== ""
				sizeDelta: "56x56"
				picture: active ? "rewards/" + parent.parent.reward : ""
				takesTouches: false
			}
		}
		Text { id: number; bold: true; fontSize: 42; color: Style.ink }
	}

	classes: ["Holder_State_UI"]
	sizeDelta: "470x0"
	padding: [30, 56, 30, 34]
	spacing: 4
	align: "top"
	radius: Style.corner
	color: "white"
	gradient: [Style.paper, Style.parchment]
	outlineWidth: 3
	outlineColor: Style.gold
	shadowColor: Style.deepShadow
	shadowBlur: 40
	shadowOffset: "0,-14"

	// The slot that the ribbon runs through.
	Node {
		place: "fill"
		Image {
			place: "top"
			anchoredPosition: "0,-14"
			sizeDelta: "128x18"
			radius: 9
			color: Style.night
			outlineWidth: 3
			outlineColor: Style.gold
			takesTouches: false
		}
	}
	Heading { id: header; objectName: "header"; sizeDelta: "400x70"; align: "center"; smallestFontSize: Style.smallest }
	Fact { id: date; textName: "lastSave"; icon: "calendar"; color: Style.faintInk }
	Space { sizeDelta: "0x10" }
	Line { id: chapters; icon: "book"; textName: "chaptersPlayed" }
	Line { id: diamonds; reward: "diamond"; textName: "diamonds" }
	Line { id: keys; reward: "key"; textName: "keys" }
	Line { id: tickets; objectName: "ticketsPanel"; reward: "choice_ticket"; textName: "tickets" }
	Space { sizeDelta: "0x16" }
	Button {
		objectName: "keep"
		buttonId: card.objectName + "_keep"
		sizeDelta: "410x104"
		text: "#conflict_keep"
		onClicked: call(card.operation)
	}
}
