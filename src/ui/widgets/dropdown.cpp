/*
 * Builds a row for each option when the list opens and destroys the rows when it closes. Whether
 * the shade is active is the only record of the list being open. A tap on a row ends in Select,
 * which updates the caption and tells the listeners.
 */
#include "ui/widgets/dropdown.h"

namespace
{
const Component_Class<Dropdown> registered;
}

void Dropdown::Parts(View_Parts& parts)
{
	parts("caption", caption);
	parts("shade", shade);
	parts("list", list);
	parts("rows", rows);
	parts("option", option);
	parts.Call("OnDropdownPressed", [this] { Toggle(); });
}

void Dropdown::SetOptions(std::vector<std::string> newOptions)
{
	// Open rows carry indexes into the old options, so they have to go first.
	Close();
	options = std::move(newOptions);
	selected = 0;
	caption.SetText(options.empty() ? "" : options[0]);
}

void Dropdown::Select(int index)
{
	if (index == selected || index < 0 || index >= int(options.size()))
		return;
	selected = index;
	caption.SetText(options[std::size_t(index)]);
	// Loops over a copy, so that a listener can add another one meanwhile.
	for (const auto& listener : std::vector(listeners))
		listener(index);
}

void Dropdown::Toggle()
{
	shade.IsActive() ? Close() : Open();
}

void Dropdown::Open()
{
	for (int i = 0; i < int(options.size()); ++i)
	{
		const Button row(Instantiate(option, rows));
		row.GetDown<Text>(true).SetText(options[std::size_t(i)]);
		row.OnTap([this, i] {
			Close();
			Select(i);
		});
	}
	// Over everything else, with the list right below the caption.
	const Vec2 corner = GetNode().WorldCorners()[0];
	shade.SetParent(SceneRoot());
	shade.SetActive(true);
	list.SetWorldPosition(corner);
}

void Dropdown::Close()
{
	shade.SetActive(false);
	shade.SetParent(GetNode());
	for (const Node& row : rows.Children())
		row.Destroy();
}
