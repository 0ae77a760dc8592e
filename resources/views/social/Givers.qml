import QtQuick
import Game

// The three players who gave a book the most flowers. The first one is in the middle.
Node {
	id: givers

	classes: ["Flowers_Ranking_Items"]
	sizeDelta: "940x390"

	// For screenshots.
	property bool isSample: false
	onIsSampleChanged: sample()

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		const people = [[first, 17, 6, words("Odette", "أوديت"), "1 240"],
			[second, 3, 4, words("Tomás", "توماس"), "860"],
			[third, 20, 5, words("Granny Smith", "الجدة سميث"), "415"]]
		for (const [giver, face, frame, name, amount] of people) {
			giver.isThere = true
			giver.face = "portraits/" + face
			giver.frame = "frames/" + frame
			giver.name = name
			giver.amount = amount
		}
	}

	Giver { id: second; objectName: "SecondPlayerInfo"; rank: 2; place: "left" }
	Giver { id: third; objectName: "ThirdPlayerInfo"; rank: 3; place: "right" }
	Giver { id: first; objectName: "FirstPlayerInfo"; rank: 1; anchoredPosition: "0,26" }
}
