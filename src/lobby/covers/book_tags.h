#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// A book's tags with a jewel between two of them: the types Book_Tags and Book_Tag_Lines of the views.
class Layout_Book_Recommended_Tags : public Component
{
public:
	void Parts(View_Parts& parts) override;

	// The first ones; below 1, all.
	void OnSetItem(const std::vector<std::string>& tags, int tagNum) const;

private:
	Template tagTemplate;
	// The view does, and the first tag has one too.
	bool cutsFirstJewel = false;
};
