import QtQuick
import Game

// Where does the player read? All regions, by their first letter.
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
		for (const [letter, names] of regions)
			groups.copy({group: {letter: letter, names: names}})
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
			sizeDelta: Qt.size(872, window.height - 168 - 412 - 160)
			Column {
				objectName: "regionParent"
				place: "top"
				sizeDelta: "872x0"
				Template { id: groups; objectName: "ItemContent"; Region_Group { objectName: "group" } }
			}
		}
	}
}
