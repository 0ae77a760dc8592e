import QtQuick
import Game

// Lets the player choose his region from a list sorted by first letters.
Window_Screen {
	id: window
	classes: ["Window_UI_SelectRegion"]
	title: "#profile_region"
	closeOperation: "ChangeRegion"

	function sample() {
		current.text = Style.forward > 0 ? "Portugal" : "البرتغال"
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		const regions = words([["A", ["Afghanistan", "Albania", "Algeria", "Andorra", "Angola"]],
			["B", ["Bahamas", "Bahrain", "Bangladesh", "Barbados", "Belarus", "Belgium"]]],
			[["A", ["أفغانستان", "ألبانيا", "الجزائر", "أندورا", "أنغولا"]],
			["B", ["البهاما", "البحرين", "بنغلاديش", "بربادوس", "بيلاروس", "بلجيكا"]]])
		for (const [first, names] of regions) {
			letter.copy({letter: {text: first}})
			names.forEach(name => row.copy({region: {text: name}}))
		}
	}

	Image { place: "top"; anchoredPosition: "0,10"; sizeDelta: "420x403"; picture: "desk/globe"; takesTouches: false }
	Paper {
		place: "top"
		anchoredPosition: "0,-372"
		sizeDelta: Qt.size(1000, window.height - 168 - 412)
		padding: [Style.margin, 40, Style.margin, 30]
		shadowColor: Style.deepShadow
		shadowBlur: 60

		Heading {
			id: current
			objectName: "currentRegionName"
			sizeDelta: "872x0"
			align: "center"
		}
		Scroll_View {
			property real letterLength: 100
			property real rowLength: 92

			objectName: "regions"
			scroller: "Region_List"
			sizeDelta: Qt.size(872, window.height - 168 - 412 - 160)
			Column {
				place: "top"
				align: "top"
				Template {
					id: letter
					objectName: "letter"
					Node {
						property alias text: first.text

						objectName: "letter"
						place: "top"
						sizeDelta: "872x100"
						Text {
							id: first
							place: Style.start
							anchoredPosition: "0,-12"
							font: "title"
							bold: true
							fontSize: 56
							color: Style.plum
						}
						Image { place: "bottom stretch"; sizeDelta: "0x3"; gradient: [Style.paleGold, Style.gold]; takesTouches: false }
					}
				}
				Template {
					id: row
					objectName: "region"
					Pressable {
						property alias text: name.text

						objectName: "region"
						classes: ["RegionItem"]
						isTemplate: true
						place: "top"
						sizeDelta: "872x92"
						color: pressed ? Style.parchment : "transparent"
						onClicked: call("OnRegionClick")
						Label {
							id: name
							objectName: "regionName"
							place: "fill"
							align: "left"
							fontSize: 38
							color: Style.ink
						}
						Image { place: "bottom stretch"; sizeDelta: "0x2"; color: Style.line; takesTouches: false }
					}
				}
			}
		}
	}
}
