import QtQuick
import Game

// A line of the story, written letter by letter. A tap writes it again.
Node {
	place: "fill"

	function sample() {
		line.call("EnableWriter")
	}

	Image {
		place: "fill"
		gradient: [Style.night, Style.dusk]
	}
	Plain_Button {
		place: "fill"
		color: "transparent"
		onClicked: line.call("EnableWriter")
	}
	Row {
		place: "bottom"
		anchoredPosition: "0,430"
		spacing: Style.smallGap

		Tag { text: "#book_tag_heist" }
		Tag { text: "#book_tag_rivals" }
		Tag { text: "#book_tag_slow_burn" }
	}
	Image {
		place: "bottom stretch"
		margin: Style.margin
		sizeDelta: "0x330"
		radius: Style.corner
		color: Style.paper
		outlineWidth: 4
		outlineColor: Style.gold
		takesTouches: false

		Heading {
			property real offsetX: 56

			classes: ["Text_Image_After", "Inverter_Localized_Image_After_Text"]
			place: "top stretch"
			margin: Style.margin
			text: "#author_waltz"
			color: Style.plum

			Icon {
				objectName: "image"
				name: "heart"
				color: Style.rose
				sizeDelta: "44x44"
			}
		}
		Body {
			id: line
			classes: ["TextWriter"]
			place: "top stretch"
			margin: Style.margin
			anchoredPosition: "0,-90"
			text: "#recommendation_waltz"
		}
	}
}
