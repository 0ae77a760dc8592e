/*
 * Keeps a register of the active buttons by their full ids and reports taps on them. A button
 * looks up its parent when it is enabled, settles its own name and enters the register, then
 * leaves it when disabled. Full ids are put together from the parents at each call, so a parent's
 * name is part of the key of every button inside it.
 */
#include "ui/widgets/button_id.h"

#include "core/logger.h"

static const Component_Class<Id_Clickable_Button> clickable;
static const Component_Class<ButtonId> named;

namespace
{
// The active buttons, by their full ids.
std::map<std::string, Ref<ButtonId>, std::less<>> AllButtons;
}

std::function<void(const Id_Clickable_Button&)> Id_Clickable_Button::onButtonClick;

Ref<ButtonId> ButtonId::TryGetButton(std::string_view fullId)
{
	const auto found = AllButtons.find(fullId);
	return found != AllButtons.end() ? found->second : Ref<ButtonId>();
}

void ButtonId::Parts(View_Parts& parts)
{
	parts.Value("buttonId", id);
	parts.Value("isTemplate", isTemplate);
}

void ButtonId::Enabled()
{
	if (!IsValid())
		return Logger_Orvane::LogError("Button id is invalid '" + id + "'. Name: " + PathOf(GetNode()));

	FindParent();
	_buttonId = id;
	// Takes the first free number: while "Shop/buy_1" and "Shop/buy_2" are active, the next copy
	// becomes "Shop/buy_3". Numbers of disabled copies are given out again.
	if (isTemplate || OriginOf(GetNode()).isRepeated)
		for (int number = 1; number == 1 || TryGetButton(GetButtonId()); ++number)
			_buttonId = id + "_" + std::to_string(number);

	if (TryGetButton(GetButtonId()))
		Logger_Orvane::LogError("Duplicated button id " + GetButtonId());
	else
		AllButtons[GetButtonId()] = Ref<ButtonId>(this);
}

void ButtonId::Disabled()
{
	// A duplicate was never entered, so it must not remove the button that holds the id.
	if (TryGetButton(GetButtonId()).Get() == this)
		AllButtons.erase(GetButtonId());
}

void ButtonId::FindParent()
{
	// Searched again each time, as the node may have moved. Buttons without an id are passed over.
	_parent = {};
	for (Node above = GetNode().Parent(); above && !_parent; above = above.Parent())
		if (const auto button = above.Get<ButtonId>(); button && button->IsValid())
			_parent = button;
}

std::string ButtonId::GetButtonId() const
{
	if (_parent)
		return _parent->GetButtonId() + "/" + _buttonId;
	const std::string view = OriginOf(GetNode()).view;
	return view.empty() ? _buttonId : view + "/" + _buttonId;
}

Ref<Id_Clickable_Button> Id_Clickable_Button::GetButtonById(std::string_view fullId)
{
	// The cast gives null when the id belongs to a plain ButtonId.
	return Ref(dynamic_cast<Id_Clickable_Button*>(TryGetButton(fullId).Get()));
}

void Id_Clickable_Button::Parts(View_Parts& parts)
{
	ButtonId::Parts(parts);
	parts.Value("ignoresClickSound", IsIgnoreGeneralAudio);
	parts.Value("ignoresAnalytics", ignoreAnalytics);
}

void Id_Clickable_Button::Tapped(const Touch&)
{
	if (IsValid() && onButtonClick)
		onButtonClick(*this);
}
