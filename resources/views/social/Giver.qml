import QtQuick
import Game

// One of the three who gave a book the most flowers, or a place that is still free.
Pressable {
	id: giver

	property int rank: 1
	property alias face: portrait.face
	property alias frame: portrait.frame
	property alias name: name.text
	property alias amount: amount.text
	property bool isThere: false

	readonly property real breadth: rank === 1 ? 190 : 144

	classes: ["Flower_Giver"]
	buttonId: "giver" + rank
	sizeDelta: "300x390"
	color: "transparent"
	onClicked: call("OnClickedOpenPlayerRank")

	Node {
		objectName: "PlayerInfo"
		active: giver.isThere
		place: "fill"

		Portrait {
			id: portrait
			place: "bottom"
			anchoredPosition: "0,150"
			sizeDelta: Qt.size(giver.breadth, giver.breadth)
		}
		Label {
			id: name
			objectName: "PlayerName"
			place: "bottom"
			anchoredPosition: "0,44"
			sizeDelta: "290x56"
			wraps: false
			shortens: true
			bold: true
			align: "center"
			fontSize: 34
			color: Style.moon
		}
		Row {
			place: "bottom"
			align: "center"
			spacing: 8
			Image { sizeDelta: "40x40"; picture: "rewards/flower"; takesTouches: false }
			Text { id: amount; objectName: "FlowersAmount"; bold: true; fontSize: 34; color: Style.paleGold }
		}
	}
	Node {
		objectName: "NonePlayerInfo"
		active: !giver.isThere
		place: "fill"

		Image {
			place: "bottom"
			anchoredPosition: "0,150"
			sizeDelta: Qt.size(giver.breadth, giver.breadth)
			radius: giver.breadth / 2
			color: Style.glass
			outlineWidth: 3
			outlineColor: Style.hairline
			takesTouches: false
			Icon {
				name: "flower"
				sizeDelta: Qt.size(giver.breadth / 2.4, giver.breadth / 2.4)
				color: Style.faintMoon
			}
		}
		Label {
			place: "bottom"
			anchoredPosition: "0,44"
			sizeDelta: "290x56"
			text: "#givers_free"
			align: "center"
			fontSize: 32
			color: Style.faintMoon
		}
	}
	// The player's rank, on the edge of the portrait.
	Image {
		place: "bottom"
		anchoredPosition: "0,122"
		sizeDelta: giver.rank === 1 ? "64x64" : "54x54"
		radius: 32
		color: "white"
		gradient: [Style.gilt, Style.silver, Style.bronze][giver.rank - 1]
		outlineWidth: 3
		outlineColor: Style.night
		takesTouches: false
		Text { text: giver.rank; font: "title"; bold: true; fontSize: 34; color: Style.giltInk }
	}
}
