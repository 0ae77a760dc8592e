#include "lobby/promotions/promotion_column.h"

#include "core/app/game_state.h"
#include "core/config/remote_config.h"
#include "core/time/main_loop.h"
#include "lobby/loading/splash_window.h"
#include "platform/scene/tween.h"

static const Component_Class<Promotion_Icon> icon;
static const Window_Class<Panel_Active_Promotions, Mediator_Active_Promotions_Panel> registered;

namespace
{
constexpr double slide_seconds = 0.3;
constexpr float spacing = 45;
// So many stand beside the lobby's picture. More of them would cover the button with which the player reads on.
constexpr std::size_t room = 4;

// Who stands how high, as the makers say it. Whoever is missing stands above all that are named.
struct VO_Promotions_Priority
{
	int priority = 0;
	std::vector<std::string> promotions;

	static void Fields(auto&& field, auto& row)
	{
		field("priority", row.priority);
		field("promotions", row.promotions);
	}
};

std::map<std::string, int> ReadRanks(const Facade& facade)
{
	std::map<std::string, int> ranks;
	for (const auto& row :
		Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<std::vector<VO_Promotions_Priority>>(
			"promotional_events_priorities"))
		for (const std::string& id : row.promotions)
			ranks[id] = row.priority;
	return ranks;
}
}

void Promotion_Icon::Parts(View_Parts& parts)
{
	button = GetNode().Get<Button>();
	parts("icon", icon);
	parts("countdown", countdown);
	parts("news", news);
}

void Promotion_Icon::Show(const Promotion& promotion)
{
	icon.SetPicture(LoadPicture(promotion.picture));
	const bool ends = promotion.end != Date::Forever();
	countdown->Start(ends ? promotion.end : Date());
	countdown->GetNode().SetActive(ends);
	news.SetActive(promotion.hasNews);
	button.RemoveListeners();
	button.OnTap(promotion.open);
}

void Promotion_Icon::SlideTo(Vec2 place, float newOutside)
{
	const std::optional<Vec2> before = std::exchange(goal, place);
	if (before == place)
		return;
	KillTweens(GetNode());
	outside = newOutside;
	// Never from one edge to the other.
	if (!before || before->x != place.x)
		GetNode().SetAnchoredPosition({outside, place.y});
	MoveTo(GetNode(), place, slide_seconds);
}

void Promotion_Icon::Leave()
{
	KillTweens(GetNode());
	MoveXTo(GetNode(), outside, slide_seconds).OnComplete([this] { GetNode().Destroy(); });
}

void Panel_Active_Promotions::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("list", list);
	parts("otherEdge", otherEdge);
	parts("icon", iconTemplate);
	parts.Value("outside", outside);
}

void Panel_Active_Promotions::Show(const std::vector<Promotion>& promotions)
{
	std::erase_if(icons, [&](const auto& entry) {
		const auto& [id, shown] = entry;
		const bool isOver = std::ranges::find(promotions, id, &Promotion::id) == promotions.end();
		if (isOver)
			shown->Leave();
		return isOver;
	});
	const Vec2 across = list.FromWorld(otherEdge.ToWorld({}));
	for (std::size_t i = 0; i < promotions.size(); ++i)
	{
		Ref<Promotion_Icon>& shown = icons[promotions[i].id];
		if (!shown)
			shown = Instantiate(iconTemplate, list).Get<Promotion_Icon>();
		shown->Show(promotions[i]);
		const float step = shown->GetNode().Size().y + spacing;
		if (i < room)
			shown->SlideTo({0, -step * float(i)}, outside);
		else
			shown->SlideTo({across.x, across.y - step * float(i - room)}, across.x - outside);
	}
}

Mediator_Active_Promotions_Panel::Mediator_Active_Promotions_Panel(Panel_Active_Promotions& view, Facade& facade)
	: View_Mediator(Name, view, facade), ranks(ReadRanks(facade))
{
	Hear(Command_Ticker::OneSecondHasPassed, [this] { Refresh(); });
	Hear(Mediator_Lobby_Window::SetActivePromotionIconsLayout, [this](const std::string& window) {
		SetWindow(window);
		this->window->MoveToFront();
	});
	Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, [this] {
		if (Get<Proxy_Current_Game_State>(this->facade).IsLobby() &&
			!Get<Proxy_Current_Closable_Window_Stack>(this->facade).HasSomeWindow())
			SetWindow(Mediator_Lobby_Window::Name);
	});
	Hear(SetVisibility, [this](const bool& visible) {
		isVisible = visible;
		Refresh();
	});
	Hear(ShowLockedSequence, [this](const std::string& id) {
		only = id;
		Refresh();
	});
	Hear({"ResetLockStatus", Mediator_Splash_Loading_Window::HideSplashEvent}, [this] {
		only.reset();
		Refresh();
	});
}

void Mediator_Active_Promotions_Panel::SetWindow(std::string_view name)
{
	front = name;
	isVisible = true;
	Refresh();
}

bool Mediator_Active_Promotions_Panel::IsSeen(const Promotion& promotion) const
{
	return only ? promotion.id == *only : isVisible && std::ranges::count(promotion.isSeenIn, front) > 0;
}

void Mediator_Active_Promotions_Panel::Refresh() const
{
	std::vector<Promotion> promotions = Promotions::All(facade);
	std::erase_if(promotions, [this](const Promotion& promotion) { return !IsSeen(promotion); });
	std::ranges::sort(promotions, {}, [this](const Promotion& promotion) {
		const auto rank = ranks.find(promotion.id);
		return std::tuple(rank == ranks.end() ? 0 : rank->second, promotion.start, promotion.id);
	});
	window->Show(promotions);
}
