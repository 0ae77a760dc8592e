import QtQuick
import Game

// A part of the window for development that can be folded away.
Column {
	id: section

	default property alias content: rows.data
	property string title
	property bool initialStateExpanded: true

	sizeDelta: "940x0"
	padding: [36, 20, 36, 28]
	spacing: 16
	align: "top"
	radius: Style.corner
	color: Style.paper

	Pressable {
		objectName: "toggleButton"
		buttonId: section.title || "section"
		sizeDelta: "868x64"
		color: "transparent"
		Text { place: Style.start; text: section.title; font: "title"; bold: true; fontSize: 42; color: Style.ink }
		Icon { place: Style.end; name: section.initialStateExpanded ? "up" : "down"; color: Style.plum }
	}
	Column {
		id: rows
		objectName: "content"
		active: section.initialStateExpanded
		sizeDelta: "868x0"
		spacing: 14
		align: "top"
	}
}
