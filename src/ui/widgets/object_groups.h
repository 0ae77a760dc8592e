#pragma once

#include "platform/scene/view.h"

class Master_Game_Object_Group;

// Elements that are shown and hidden together, wherever they are in a window.
class Group_Game_Object : public Component
{
public:
	void Parts(View_Parts& parts) override;
	// A group with a master is seen only when it is the current one.
	void Created() override;

	void SetEnabled(bool enable) const;
	// Takes the place of the master's current group.
	void EnableGroup();
	// Shows the books, or their icons instead.
	void SetGroupIconAndBookEnabled(bool enable) const;

private:
	Ref<Master_Game_Object_Group> Master() const;

	std::vector<Node> objects;
	Node master;
	std::vector<Node> groupIconList;
	std::vector<Node> groupBookList;
};

// Shows one of its groups at a time.
class Master_Game_Object_Group : public Component
{
public:
	void SetCurrentGroup(Ref<Group_Game_Object> objectGroup);
	const Ref<Group_Game_Object>& Current() const { return _currentGroup; }

private:
	Ref<Group_Game_Object> _currentGroup;
};
