import QtQuick
import Game

// What the coupon is for, whether it shall be used in this story, or that it is.
Window_Offer {
	id: window

	title: "#coupon_title"
	closeOperation: "Close"
	moon.sizeDelta: "760x760"

	function sample() {
		coupon.discount = "−30%"
		coupon.isBought = true
		time = "23:10"
		info.active = true
	}

	component Group: Column {
		property alias text: words.text

		active: false
		align: "top"
		Body {
			id: words
			objectName: "description"
			sizeDelta: "860x0"
			align: "center"
			fontSize: 40
			color: Style.moon
		}
	}

	subject: Coupon { id: coupon; objectName: "coupon"; rotation: -6 }
	Group { id: info; objectName: "groupInfo"; text: "#coupon_info" }
	Group { id: use; objectName: "groupToActivate"; text: "#coupon_activate" }
	Group { objectName: "groupAlreadyActivated"; text: "#coupon_active" }
	Space {}
	Button {
		objectName: "useButton"
		active: use.active
		kind: "coupon"
		sizeDelta: "872x132"
		text: "#coupon_use"
		onClicked: call("OnActivatePressed")
	}
	Button {
		objectName: "okButton"
		active: !use.active
		sizeDelta: "872x132"
		text: "#button_ok"
		onClicked: call("Close")
	}
}
