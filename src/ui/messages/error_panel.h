#pragma once

#include "platform/scene/ui.h"
#include "platform/scene/view.h"

// A panel that unfolds with the name of an error and what it means, and folds up again. Its view calls it.
class ErrorPanel : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void FadeIn(std::string_view name, std::string_view message) const;
	void FadeOut() const;

private:
	Text header;
	Text description;
};
