import Game

// The top menu of a chapter: the home button, and the currencies that the player can pay with.
Node {
	classes: ["Panel_Story_Top_Menu"]
	place: "fill"

	function sample() { diamonds.opacity = 1; diamonds.amount = "240"; token.amount = "85" }

	Node {
		objectName: "topMenu"
		sizeDelta: Qt.size(parent.width, parent.height)

		Top_Bar {
			component Way_Out: Icon_Button {
				isNight: true
				place: Style.start
				sizeDelta: "68x68"
				onClicked: call("OnHomeButtonPressed")
			}
			Way_Out { objectName: "homeButton"; icon: "home" }
			// Leads from the closet back into the story.
			Way_Out { objectName: "closeButton"; active: false; icon: "close" }
			Currency_Chip {
				id: token
				objectName: "token"
				currency: "token"
				hasPlus: false
				place: Style.start
				margin: 82
			}
		}
	}
	// Shown while something costs diamonds, even when the menu is hidden.
	Top_Bar {
		Currency_Chip {
			id: diamonds
			objectName: "diamonds"
			hasPlus: false
			opacity: 0
			blocksTouches: false
			place: Style.end
			onClicked: call("OnDiamondsPressed")
		}
		Currency_Chip {
			objectName: "tickets"
			currency: "choice_ticket"
			hasPlus: false
			opacity: 0
			blocksTouches: false
			place: Style.end
		}
	}
}
