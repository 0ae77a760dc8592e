import QtQuick
import Game

// A book as it stands on the shelf. Its own look is the shadow and the gilt edge; the cover lies in between.
Image {
	id: cover

	property string book
	property string title

	sizeDelta: "300x420"
	radius: Style.corner
	color: Style.dusk
	shadowColor: Style.shadow
	shadowBlur: Style.shadowBlur
	shadowOffset: Style.shadowOffset
	takesTouches: false

	Image {
		objectName: "cover"
		place: "fill"
		fit: "cover"
		radius: Style.corner
		picture: cover.book
		gradient: cover.book ? [] : [Style.plum, Style.night]
		takesTouches: false
	}
	Image {
		active: cover.title !== ""
		place: "bottom stretch"
		sizeDelta: "0x230"
		gradient: ["#00190b33", "#33190b33", "#99190b33", "#eb190b33"]
		radius: Style.corner
		takesTouches: false

		Heading {
			objectName: "title"
			place: "bottom stretch"
			margin: 22
			sizeDelta: "-44x100"
			align: "bottom"
			text: cover.title
			fontSize: 36
			smallestFontSize: Style.smallest
			color: Style.moon
		}
	}
	Image {
		place: "fill"
		radius: Style.corner
		color: "transparent"
		outlineWidth: 3
		outlineColor: Style.gold
		takesTouches: false
	}
}
