import QtQuick
import Game

// What a strip says of the books in it, and of one that stands alone.
Node {
	place: "fill"

	function sample() {
		const tags = Style.forward > 0 ? {waltz: "Suspense", starlight: "Fantasy"}
									   : {waltz: "تشويق", starlight: "فانتازيا"}
		const book = (name, more) => Object.assign({picture: "splash/" + name, tag: tags[name]}, more)
		exclusive.sample([book("waltz"), book("starlight", {group: "boughtExclusiveGroup"}),
			book("waltz", {group: "notBoughtExclusiveGroup", time: "05:12:44", oldPrice: "180"})])
		novels.sample([book("starlight", {group: "notBoughtNovelGroup"}), book("waltz", {group: "boughtNovelGroup"}),
			book("starlight", {isLocked: true})])
		alone.sample([book("waltz", {freeTime: "23:59:41"})], true)
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky }
	Column {
		place: "center"
		spacing: 44
		Series_Strip { id: exclusive }
		Series_Strip { id: novels }
		Series_Strip { id: alone }
	}
}
