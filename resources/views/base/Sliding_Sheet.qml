import Game

// A window, or its content, that slides up or down by its own height. That includes what its ground reaches beyond the
// screen, to lie under a notch: otherwise a strip of it would be seen before it comes and after it has gone.
Node {
	default property alias parts: inner.data

	place: "fill"
	sizeDelta: "0x300"

	Node { id: inner; place: "fill"; sizeDelta: "0x-300" }
}
