import QtQuick
import Game

// Stands in for signing in to an account: asks only for a name.
Stand_In {
	classes: ["Login_Page"]
	thing: "creatures/cat_door"
	remark: "#sandbox_login"

	function sample() {
		remark = Style.forward > 0 ? "On a phone, Google Play would let you in. The cat only wants a name."
			: "على الهاتف كان Google Play سيفتح لك. القطة لا تريد إلا اسمًا."
		name.text = Style.forward > 0 ? "Henrietta" : "هنرييتا"
	}

	Title { sizeDelta: "760x0"; text: "#sandbox_login_title" }
	Text_Field {
		id: name
		objectName: "name"
		isSigned: true
		sizeDelta: "700x120"
		limit: 30
		placeholder: "#sandbox_login_hint"
	}
	Space { sizeDelta: "0x4" }
	Button { objectName: "enter"; sizeDelta: "872x124"; text: "#sandbox_enter"; onClicked: call("OnEnterPressed") }
	Button {
		objectName: "cancel"
		kind: "quiet"
		sizeDelta: "872x76"
		text: "#sandbox_go"
		onClicked: call("OnCancelPressed")
	}
}
