import QtQuick
import Game

// Two buttons: one shows an advert for a few diamonds, the other opens the membership.
Row {
	id: doors

	function sample() { film.sample() }

	classes: ["Member_Door"]
	spacing: 20

	Ads_Tile {
		id: film
		sizeDelta: Qt.size(member.active ? 490 : 1000, 120)
		text: "#shop_film"
		hasRoom: !member.active
	}
	Pressable {
		id: member
		objectName: "memberButton"
		sizeDelta: "490x120"
		radius: Style.corner
		color: Style.glass
		outlineWidth: 2
		outlineColor: Style.hairline

		Row {
			place: "center"
			align: "center"
			spacing: 18
			Image { sizeDelta: "110x92"; fit: "inside"; picture: "shop/opera_glasses"; takesTouches: false }
			Label {
				sizeDelta: "310x60"
				wraps: false
				text: "#member_title"
				fontSize: 36
				smallestFontSize: Style.smallest
				color: Style.moon
			}
		}
	}
}
