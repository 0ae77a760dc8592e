#pragma once

#include "net/book_packets.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <vector>

// Somebody who gave flowers to a book, wherever he is seen: on the podium, in a list, in a book's preview.
class Flower_Giver : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void Show(const UserLeaderboardData& row);
	// A place on the podium that nobody has yet.
	void ShowFree();
	// To be called when the player's profile may have been loaded.
	void Refresh() const;

private:
	std::string userId;
	Image PlayerHeadIcon;
	Image PlayerHeadFrame;
	Text PlayerName;
	Text RankText;
	Text FlowersAmount;
	Node PlayerInfo;
	Node NonePlayerInfo;
};

// The three who gave a book the most flowers.
class Flowers_Ranking_Items : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Show(const std::vector<UserLeaderboardData>& rows) const;

private:
	// Best first.
	std::vector<Ref<Flower_Giver>> places;
};

// For a window that hears SyncUserInfoChanged.
void RefreshGivers(const Node& window);
