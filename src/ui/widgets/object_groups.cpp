/*
 * Switches sets of nodes on and off, either freely or through a master that remembers which group
 * is current. With a master, EnableGroup goes through SetCurrentGroup, so that the former group is
 * hidden; without one it only shows its own nodes.
 */
#include "ui/widgets/object_groups.h"

static const Component_Class<Group_Game_Object> group;
static const Component_Class<Master_Game_Object_Group> masterOfGroups;

void Group_Game_Object::Parts(View_Parts& parts)
{
	parts.Value("objects", objects);
	parts.Value("master", master);
	parts.Value("groupIconList", groupIconList);
	parts.Value("groupBookList", groupBookList);
}

void Group_Game_Object::Created()
{
	// Without a master the group keeps the state that the view gave it.
	if (Master())
		SetEnabled(Master()->Current().Get() == this);
}

void Group_Game_Object::SetEnabled(bool enable) const
{
	for (const Node& object : objects)
		object.SetActive(enable);
	GetNode().SetActive(enable);
}

void Group_Game_Object::EnableGroup()
{
	if (Master())
		Master()->SetCurrentGroup(Ref(this));
	else
		SetEnabled(true);
}

void Group_Game_Object::SetGroupIconAndBookEnabled(bool enable) const
{
	for (const Node& book : groupBookList)
		book.SetActive(enable);
	for (const Node& icon : groupIconList)
		icon.SetActive(!enable);
}

Ref<Master_Game_Object_Group> Group_Game_Object::Master() const
{
	return master.Get<Master_Game_Object_Group>();
}

void Master_Game_Object_Group::SetCurrentGroup(Ref<Group_Game_Object> objectGroup)
{
	// Hidden before the new group is shown, so that a node listed in both stays visible.
	if (_currentGroup)
		_currentGroup->SetEnabled(false);
	_currentGroup = std::move(objectGroup);
	_currentGroup->SetEnabled(true);
}
