import QtQuick
import Game

// Sells the progress offer: some diamonds at once, and more after certain numbers of chapters that the player reads.
Window_Offer {
	id: window

	classes: ["Window_UI_Progress_Offer"]
	title: "#progress_offer_title"
	closeOperation: "Close"
	moon.sizeDelta: "720x720"

	function sample() { show(true) }
	// For screenshots: before or after the purchase.
	function show(isBought) {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		frame.sample()
		frame.isForSale = !isBought
		before.active = !isBought
		after.active = isBought
		buy.text = words("Buy for $4.99", "اشتريه مقابل $4.99")
		description.text = words("60 diamonds at once. The rest grows between the lines.",
			"لك الآن 60 من الماس، والباقي ينبت بين السطور.")
		progress.text = words("Chapters: 7/20", "الفصول: 7/20")
		collected.text = words("Picked so far: 90", "ما قطفتِه حتى الآن: 90")
		const steps = [[5, 40], [10, 60], [20, 120]]
		steps.forEach(([chapters, diamonds], i) => step.copy({checkpoint: {isFirst: i === 0, amount: diamonds,
			text: words("Chapters: ", "الفصول: ") + chapters, progress: 7 / chapters, remark: "7/" + chapters,
			opacity: i > 1 ? 0.5 : 1}, progress: {opacity: i > 1 ? 0 : 1}}))
	}

	subject: Image { anchoredPosition: "0,-10"; sizeDelta: "940x800"; picture: "offers/book"; takesTouches: false }
	Progress_Frame { id: frame; objectName: "frame" }
	Column {
		id: before
		objectName: "notBoughtStateElementsContainer"
		align: "top"
		spacing: Style.gap
		Body {
			id: description
			objectName: "buyDescriptionText"
			sizeDelta: "860x0"
			align: "center"
			color: Style.moon
		}
		Button {
			id: buy
			objectName: "buyButton"
			kind: "gold"
			captionName: "buyButtonText"
			sizeDelta: "872x132"
			onClicked: call("OnBuyPressed")
		}
	}
	Column {
		id: after
		objectName: "boughtStateElementsContainer"
		active: false
		align: "top"
		spacing: 14
		Row {
			spacing: 60
			Text { id: progress; objectName: "progressText"; fontSize: 36; color: Style.moon }
			Text { id: collected; objectName: "collectedDiamondsAmountText"; fontSize: 36; color: Style.moon }
		}
		Scroll_View {
			objectName: "scrollRect"
			sizeDelta: Qt.size(872, Math.min(steps.height, 520))

			Column {
				id: steps
				objectName: "checkpointsLayout"
				place: "top"
				sizeDelta: "872x0"

				Template {
					id: step
					objectName: "checkpointTemplate"
					Claim_Row { objectName: "checkpoint"; isNight: true; reward: "diamond" }
				}
			}
		}
	}
}
