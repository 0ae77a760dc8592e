#pragma once

#include "platform/scene/scene.h"

#include <map>

// Shows views with sample content, without the game behind them: for screenshots, and for the test that loads all
// views.

// The resource names of all views.
std::vector<std::string> ViewNames();

// Fills a copy of a view with the sample values that its QML file sets in this function:
//   function sample()
//   {
//   	versionText.text = "1.2"
//   	row.copy({ nameText: { text: "Rose" }, icon: { picture: "lobby/heart" } })
//   }
// Without this function each template inside the view is copied once.
void ShowSample(const Node& view);

// Copies each template inside a view once, and those inside the copies.
void CopyTemplates(const Node& view);

// The operations that the controls of a view call, and whether a component has them. The keys name the QML file, as in
// "File.qml OnClosePressed", or the element whose property names the operation, as in "UISettings/panel Close".
std::map<std::string, bool> CalledOperations(const Node& view);
