import QtQuick
import Game

// A question with yes and no that a phone asks: about messages, or about adverts.
Stand_In {
	thing: "creatures/cat_question"
	remark: "#sandbox_question"

	function sample() {}

	Heading { objectName: "question"; sizeDelta: "760x0"; align: "center"; text: "#sandbox_notices" }
	Button { objectName: "yes"; sizeDelta: "872x124"; text: "#sandbox_yes"; onClicked: call("OnYesPressed") }
	Button { objectName: "no"; kind: "quiet"; sizeDelta: "872x76"; text: "#sandbox_no"; onClicked: call("OnNoPressed") }
}
