#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// A book's tags with a jewel between two of them: the types Book_Tags and Book_Tag_Lines of the views.
class Layout_Book_Recommended_Tags : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// Shows the first tagNum tags, or all when tagNum is below 1.
	void OnSetItem(const std::vector<std::string>& tags, int tagNum) const;

private:
	Template tagTemplate;
	// The view hides the jewel before the first tag of each line, so the very first tag has one too.
	bool cutsFirstJewel = false;
};
