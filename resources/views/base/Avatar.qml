import QtQuick
import Game

// A face in a gilt ring.
Image {
	id: avatar

	property string face

	sizeDelta: "144x144"
	radius: 500
	gradient: [Style.paleGold, Style.deepGold]
	shadowColor: Style.shadow
	shadowBlur: 12
	shadowOffset: "0,-4"
	takesTouches: false

	Image {
		objectName: "face"
		place: "fill"
		margin: 6
		radius: 500
		fit: "cover"
		picture: avatar.face
		gradient: avatar.face ? [] : [Style.lilac, Style.dusk]
		takesTouches: false

		Icon {
			active: avatar.face === ""
			name: "person"
			sizeDelta: Qt.size(avatar.sizeDelta.width / 2, avatar.sizeDelta.height / 2)
			color: Style.moon
		}
	}
}
