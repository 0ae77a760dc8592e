import QtQuick
import Game

// Shows a Series_Strip with several books, and one for a book that has no series.
Node {
	place: "fill"

	function sample() {
		const words = (english, arabic) => Style.forward > 0 ? english : arabic
		const genres = {waltz: words("Suspense", "تشويق"), starlight: words("Fantasy", "فانتازيا")}
		const emblems = {waltz: "suspense", starlight: "fantasy"}
		const book = (name, more) => Object.assign(
			{picture: "splash/" + name, genre: genres[name], genreId: emblems[name]}, more)
		const exclusiveBook = (name, group, more) => book(name, Object.assign({group: group, tag: genres[name],
			genre: group.includes("Novel") ? words("Novel", "رواية") : words("Exclusive", "حصرية")}, more))
		usual.sample([book("waltz", {isNew: true}), book("starlight", {coupon: "−30%"}),
			book("waltz", {genre: words("Second Chance", "فرصة ثانية"), isNew: true, coupon: "−30%"}),
			book("starlight", {isLocked: true}), book("waltz")])
		exclusive.sample([book("waltz"), exclusiveBook("starlight", "boughtExclusiveGroup"),
			exclusiveBook("waltz", "notBoughtExclusiveGroup", {time: "05:12:44", oldPrice: "180"})])
		novels.sample([exclusiveBook("starlight", "notBoughtNovelGroup", {oldPrice: "150"}),
			exclusiveBook("waltz", "boughtNovelGroup"), book("starlight", {isNew: true, freeTime: "23:59:41"}),
			book("waltz", {hasPass: true})])
		alone.sample([book("waltz", {freeTime: "23:59:41"})], true)
	}

	Image { place: "fill"; sizeDelta: "0x600"; gradient: Style.sky }
	Column {
		place: "center"
		spacing: 44
		Series_Strip { id: usual }
		Series_Strip { id: exclusive }
		Series_Strip { id: novels }
		Series_Strip { id: alone }
	}
}
