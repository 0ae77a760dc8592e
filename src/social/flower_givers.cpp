/*
 * Fills the places of people who gave flowers, one by one or as a podium of three. Show keeps the
 * user's id and amount on display, then leaves name and pictures to Refresh, which takes them from
 * the profile cache and can therefore run again when a profile has arrived. An empty userId marks
 * a free place, and Refresh passes over it.
 */
#include "social/flower_givers.h"

#include "player/other_players.h"
#include "player/public_profile.h"

static const Component_Class<Flower_Giver> giver;
static const Component_Class<Flowers_Ranking_Items> podium;

void Flower_Giver::Parts(View_Parts& parts)
{
	parts("PlayerHeadIcon", PlayerHeadIcon);
	parts("PlayerHeadFrame", PlayerHeadFrame);
	parts("FlowersAmount", FlowersAmount);
	parts.Optional("PlayerName", PlayerName);
	parts.Optional("RankText", RankText);
	parts.Optional("PlayerInfo", PlayerInfo);
	parts.Optional("NonePlayerInfo", NonePlayerInfo);
	// The name comes from another player's profile, so its characters are shown as they are and
	// not read as formatting.
	PlayerName.SetMarkup(false);
}

void Flower_Giver::Show(const UserLeaderboardData& row)
{
	userId = row.UserId;
	PlayerInfo.SetActive(true);
	NonePlayerInfo.SetActive(false);
	RankText.SetText(row.Rank > 0 ? std::to_string(row.Rank) : "-");
	FlowersAmount.SetText(std::to_string(row.Amount));
	Refresh();
}

void Flower_Giver::ShowFree()
{
	// Without this, a later Refresh would fill the free place with the previous giver's name and
	// pictures.
	userId.clear();
	PlayerInfo.SetActive(false);
	NonePlayerInfo.SetActive(true);
}

void Flower_Giver::Refresh() const
{
	if (userId.empty())
		return;
	const Facade& facade = Facade::GetInstance();
	const UserMetadata player = Get<Proxy_User_Metadata_Cache>(facade).GetUserMetadata(userId);
	const auto& pictures = Get<Proxy_PlayerHead>(facade);
	PlayerHeadIcon.SetPicture(pictures.GetHeadIcon(player.profile_image));
	PlayerHeadFrame.SetPicture(pictures.GetFrameIcon(player.profile_frame));
	PlayerName.SetText(player.tag);
}

void Flowers_Ranking_Items::Parts(View_Parts& parts)
{
	// This order is the order of the ranking: Show puts row 0 into the first place.
	for (const char* place : {"FirstPlayerInfo", "SecondPlayerInfo", "ThirdPlayerInfo"})
		parts(place, places.emplace_back());
}

void Flowers_Ranking_Items::Show(const std::vector<UserLeaderboardData>& rows) const
{
	// With two rows the third place is shown as free. Rows after the third are ignored.
	for (std::size_t i = 0; i < places.size(); ++i)
		i < rows.size() ? places[i]->Show(rows[i]) : places[i]->ShowFree();
}

void RefreshGivers(const Node& window)
{
	for (const auto& shown : window.GetAllDown<Flower_Giver>(true))
		shown->Refresh();
}
