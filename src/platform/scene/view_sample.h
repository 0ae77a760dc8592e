#pragma once

#include "platform/scene/scene.h"

#include <map>

// Views without their game: for pictures of them, and for the test that loads them all.

// The resource names of all views.
std::vector<std::string> ViewNames();

// Fills a copy with the sample values that its file gives in a function of its own:
//   function sample()
//   {
//   	versionText.text = "1.2"
//   	row.copy({ nameText: { text: "Rose" }, icon: { picture: "lobby/heart" } })
//   }
// Without this function each template inside the view is copied once.
void ShowSample(const Node& view);

// Copies each template inside a view once, and those inside the copies.
void CopyTemplates(const Node& view);

// The operations that a copy calls, and whether a component has them: by its files, as "File.qml OnClosePressed", and
// by what its elements are told, as "UISettings/panel Close".
std::map<std::string, bool> CalledOperations(const Node& view);
