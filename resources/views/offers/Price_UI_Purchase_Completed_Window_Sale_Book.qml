import QtQuick
import Game

// The receipt for a book coupon: the coupon comes out of a till, then flies to its icon in the lobby.
Window_Offer {
	id: window

	title: "#coupon_title"
	classes: ["Window_UI_Purchase_Completed_Unique_Item"]
	isModal: true
	moon.sizeDelta: "760x760"

	function sample() { coupon.discount = "−30%" }

	subject: Node {
		objectName: "couponAnimation"
		classes: ["Animation_Coupon"]
		sizeDelta: "960x760"

		Image {
			anchoredPosition: "0,270"
			sizeDelta: "880x44"
			radius: 22
			gradient: Style.gilt
			shadowColor: Style.deepShadow
			shadowBlur: 30
			takesTouches: false

			Image { place: "fill"; margin: 12; radius: 10; color: Style.night; takesTouches: false }
		}
		// Clips the coupon at the till's slot.
		Node {
			objectName: "slot"
			place: "bottom"
			sizeDelta: "960x650"
			clip: true

			Coupon {
				id: coupon
				objectName: "coupon"
				anchoredPosition: "0,10"
				size: 800
				rotation: -4
				// Glides over it once it has come out.
				Glare { active: success.active; mask: "offers/coupon"; animationDelay: 1.8; animationTime: 0.7 }
			}
		}
	}
	Column {
		id: success
		objectName: "success"
		align: "top"
		spacing: Style.gap
		Body { sizeDelta: "860x0"; align: "center"; text: "#coupon_bought"; fontSize: 40; color: Style.moon }
		Space {}
		Button {
			objectName: "collectButton"
			sizeDelta: "872x132"
			text: "#purchase_button_collect"
			onClicked: call("OnButtonClick")
		}
	}
	Purchase_Failed { isNight: true }
}
