/*
 * Keeps the column of promotion icons in step with what the features offer. Each second, and on
 * messages about windows, locks and visibility, the mediator gathers all promotions, drops those
 * that may not be seen now, sorts the rest and hands them to the panel. The panel matches them by
 * id with the icons it has: a new one slides in, a missing one slides out and is destroyed, and
 * the others move only if their place has changed. Attention is asked for last, since it needs
 * icons that are already in the column.
 */
#include "lobby/promotions/promotion_column.h"

#include "core/after_lobby.h"
#include "core/app/game_state.h"
#include "core/config/remote_config.h"
#include "core/lists/collection_extensions.h"
#include "core/time/main_loop.h"
#include "core/time/time_server.h"
#include "lobby/loading/splash_window.h"
#include "lobby/preview/book_preview.h"
#include "passes/pass_windows.h"
#include "platform/scene/touch.h"
#include "platform/scene/tween.h"
#include "story/reader/chapter_controller.h"
#include "ui/messages/tooltip.h"
#include "ui/window/common_canvas.h"

static const Component_Class<Promotion_Icon> icon;
static const Window_Class<Panel_Active_Promotions, Mediator_Active_Promotions_Panel> registered;

namespace
{
constexpr double slide_seconds = 0.3;
constexpr double jump_seconds = 0.2;
constexpr double glow_seconds = 2;
// This many stand beside the lobby's picture, and fewer at the other edge, below the marks of the story. More of them
// would cover the button with which the player reads on.
constexpr std::size_t usual_room = 4;
// Up to 7 icons keep the usual spacing: 4 at the usual edge and 3 at the other. From 8 on the
// panel counts as crowded.
constexpr std::size_t usual_icons = 7;
constexpr float usual_spacing = 45;
// When there are still more, all become smaller.
constexpr float shared_height = 720;
constexpr float small_spacing = 14;
constexpr float icon_height = 168;

// These windows don't send SetActivePromotionIconsLayout: they are in front when they are on top of the stack.
const std::vector<std::string_view> tell_by_being_on_top = {
	Mediator_UI_Daily_Pass_Promo_Window::Name,
	"Mediator_UI_Wheel_Of_Fortune_Window",
};

// The ranks of the icons in the remote config. Icons that it doesn't name stand above all others.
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

// Called once, by the mediator's constructor, so a later change of the config has no effect on
// this column. An id named in several rows gets the priority of the last one.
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
	parts("glow", glow);
	parts("icon", icon);
	parts("shine", shine);
	parts("countdown", countdown);
	parts("news", news);
	parts("badgeText", tag);
}

void Promotion_Icon::Created()
{
	glow.SetAlpha(0);
	glowing = FadeTo(glow, 1, glow_seconds).Loops(-1, true);
}

void Promotion_Icon::Update()
{
	// Asked each frame. The endless tween rests while the glow is hidden, and goes on from where
	// it stopped.
	if (glow.IsActive() && IsPlayerThere())
		glowing.Play();
	else
		glowing.Pause();
}

void Promotion_Icon::Show(const Promotion& promotion) const
{
	icon.SetPicture(LoadPicture(promotion.picture));
	icon.SetActive(!promotion.picture.empty());
	const bool ends = promotion.end != Date::Forever();
	countdown->Start(ends ? promotion.end : Date());
	countdown->GetNode().SetActive(ends);
	tag.SetText(promotion.tag);
	news.SetActive(promotion.hasNews || !promotion.tag.empty());
	glow.SetActive(promotion.hasNews);
	// Show runs again at each refresh for an icon that stays, so the old listener must go first.
	// Otherwise one tap would open the promotion as many times as it was refreshed.
	button.RemoveListeners();
	if (promotion.open)
		return button.OnTap(promotion.open);
	// The words are copied, because the promotion belongs to a list that is gone by the time the
	// player taps.
	button.OnTap([button = button, words = promotion.words] {
		Facade::GetInstance().SendNotification(
			Mediator_Text_Tooltip_Panel::ShowTextPopupTooltip, VO_Text_Tooltip{words, button});
	});
}

void Promotion_Icon::JumpAndShine() const
{
	shine.SetActive(true);
	shine.SetAlpha(0);
	// The wait is as long as a slide, so that a new icon has reached its place before it jumps.
	Sequence(icon)
		.AppendWait(slide_seconds)
		.Append(ScaleTo(icon, 1.2f, jump_seconds))
		.Join(FadeTo(shine, 1, jump_seconds))
		.Join(TurnBy(shine, 45, 3 * jump_seconds))
		.Append(ScaleTo(icon, 1, jump_seconds))
		.Append(FadeTo(shine, 0, jump_seconds))
		.AppendCall([shine = shine] { shine.SetActive(false); });
}

// Does nothing for an icon that already has this goal at this edge. Refreshes come each second,
// and a slide that is under way must not start anew.
void Panel_Active_Promotions::Place::SlideTo(const Node& edge, float y, float newOutside)
{
	const Vec2 place{0, y};
	// Read before `goal` is replaced below. A new Place has no goal yet, so its icon counts as not
	// at the edge and starts from outside.
	const bool isAtEdge = goal && icon.Parent() == edge;
	if (std::exchange(goal, place) == place && isAtEdge)
		return;
	// An earlier slide would pull the icon towards its old goal.
	KillTweens(icon);
	outside = newOutside;
	// Never from one edge to the other.
	if (!isAtEdge)
	{
		icon.SetParent(edge);
		icon.SetAnchoredPosition({outside, y});
	}
	MoveTo(icon, place, slide_seconds);
}

void Panel_Active_Promotions::Place::Leave() const
{
	KillTweens(icon);
	// The callback holds its own copy of the node, because Show erases this Place right after the
	// call.
	MoveXTo(icon, outside, slide_seconds).OnComplete([icon = icon] { icon.Destroy(); });
}

void Panel_Active_Promotions::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("list", list);
	parts("otherEdge", otherEdge);
	parts("icon", iconTemplate);
	parts.Value("outside", outside);
}

void Panel_Active_Promotions::Update()
{
	// Looks each frame, so the icons give way at once and not only at the next second.
	if (mediator)
		mediator->LookForRoom();
}

void Panel_Active_Promotions::Show(const std::vector<Promotion>& promotions, bool isEdgeTaken)
{
	std::erase_if(icons, [&](const auto& entry) {
		const auto& [id, place] = entry;
		const bool isOver = std::ranges::find(promotions, id, &Promotion::id) == promotions.end();
		if (isOver)
		{
			place.Leave();
			// Remembered so that Make can take the icon back if the promotion returns before the
			// slide is over.
			leaving[id] = place.icon;
		}
		return isOver;
	});
	const bool isCrowded = promotions.size() > usual_icons;
	// With 10 icons, 5 stand at each edge with the small spacing. They need 5 * (168 + 14) = 910,
	// so both edges shrink to 720 / 910, about 0.79. An odd one goes to the usual edge: 9 icons
	// are split into 5 and 4.
	const std::size_t room = isEdgeTaken ? 0 : isCrowded ? (promotions.size() + 1) / 2 : usual_room;
	const float spacing = isCrowded ? small_spacing : usual_spacing;
	for (const Node& edge : {list, otherEdge})
		edge.SetScale(isCrowded ? std::min(1.f, shared_height / (float(room) * (icon_height + spacing))) : 1);
	float y = 0;
	for (std::size_t i = 0; i < promotions.size(); ++i)
	{
		// The other edge begins again at the top.
		if (i == room)
			y = 0;
		// Adds an empty Place for an id that is new to the column. Its null icon is the sign to
		// make one.
		Place& place = icons[promotions[i].id];
		if (!place.icon)
			place.icon = Make(promotions[i]);
		if (const auto usual = place.icon.Get<Promotion_Icon>())
			usual->Show(promotions[i]);
		if (promotions[i].fill)
			promotions[i].fill(place.icon);
		// The edges lie on opposite sides, so the way out at the other one has the opposite sign.
		place.SlideTo(i < room ? list : otherEdge, y, i < room ? outside : -outside);
		// Down is negative. Icons 168 high with the usual spacing stand at 0, -213 and -426. When
		// the first one leaves, the second gets the goal 0 and slides up.
		y -= place.icon.Size().y + spacing;
	}
}

// Only for an id that was in the last call of Show: `at` throws for an unknown one.
void Panel_Active_Promotions::AskForAttention(const std::string& id) const
{
	if (const auto icon = icons.at(id).icon.Get<Promotion_Icon>())
		icon->JumpAndShine();
}

Node Panel_Active_Promotions::FindIcon(const std::string& id) const
{
	const auto place = icons.find(id);
	// A slide ends exactly on the goal, so any other position means that the icon still moves.
	const bool isInPlace = place != icons.end() && place->second.icon.AnchoredPosition() == place->second.goal;
	return isInPlace && GetNode().IsActiveInTree() ? place->second.icon : Node();
}

Node Panel_Active_Promotions::Make(const Promotion& promotion)
{
	// Takes the node out of `leaving`, so it can't be handed out twice. For an id that isn't there
	// this gives a null node, and a new icon is made below.
	if (const Node icon = std::exchange(leaving[promotion.id], {}))
	{
		// Stops the slide outwards together with its callback, which would destroy the icon that
		// is used again.
		KillTweens(icon);
		return icon;
	}
	const Node icon = Instantiate(promotion.view.empty() ? iconTemplate : LoadTemplate(promotion.view), list);
	// The upper corner at the edge.
	const Vec2 corner{outside > 0 ? 1.f : 0.f, 1};
	icon.SetAnchorMin(corner);
	icon.SetAnchorMax(corner);
	icon.SetPivot(corner);
	return icon;
}

Mediator_Active_Promotions_Panel::Mediator_Active_Promotions_Panel(Panel_Active_Promotions& view, Facade& facade)
	: View_Mediator(Name, view, facade), ranks(ReadRanks(facade))
{
	Hear(Command_Ticker::OneSecondHasPassed, [this] { Refresh(); });
	Hear(Mediator_Lobby_Window::SetActivePromotionIconsLayout, [this](const std::string& window) {
		SetWindow(window);
		Get<Mediator_Common_Canvas>(this->facade).PutAbove(window, this->window->GetNode());
	});
	Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, [this] { FollowTopWindow(); });
	Hear(Command_Lobby_Shown_After_Launch_Or_Chapter::LobbyShown, [this] {
		noticed.clear();
		// What has begun by now may ask for attention once more. What begins while the player is
		// in the lobby just slides in.
		newSince = Get<Proxy_Time_Server>(this->facade).GetUtcDateNow();
	});
	Hear(Mediator_Chapter_Controller::ChapterInitialized, [this] {
		noticed.clear();
		// In a chapter there is no such limit: a promotion that begins in the middle of it asks
		// too.
		newSince = Date::Forever();
	});
	Hear(SetVisibility, [this](const bool& visible) {
		isVisible = visible;
		Refresh();
	});
	Hear(ShowLockedSequence, [this](const std::string& id) {
		// An id that is sent twice moves to the end instead of standing there twice, so one
		// ResetLockStatus is enough to release it.
		std::erase(locks, id);
		locks.push_back(id);
		Refresh();
	});
	Hear(ResetLockStatus, [this](const std::string& id) {
		std::erase(locks, id);
		Refresh();
	});
	Hear(Mediator_Splash_Loading_Window::HideSplashEvent, [this] {
		// Drops all locks together, also the one that the list starts with.
		locks.clear();
		Refresh();
	});
}

// Asks the features and not the panel, because a lock hides icons whose promotions still run. A
// lock on the id of a running promotion doesn't count as a loading screen.
bool Mediator_Active_Promotions_Panel::IsBehindLoadingScreen() const
{
	const std::vector<Promotion> promotions = Promotions::All(facade);
	return std::ranges::any_of(
		locks, [&](const std::string& id) { return std::ranges::count(promotions, id, &Promotion::id) == 0; });
}

void Mediator_Active_Promotions_Panel::FollowTopWindow()
{
	const auto* lobby = Find<Mediator_Lobby_Window>(facade);
	if (!lobby || !Get<Proxy_Current_Game_State>(facade).IsLobby())
		return;
	const auto& stack = Get<Proxy_Current_Closable_Window_Stack>(facade);
	const auto top = stack.GetTopStackWindow();
	// Not every window sends SetActivePromotionIconsLayout again when it is on top again. While the lobby is in front,
	// `before` is null, because the lobby isn't a Mediator_UI_Window.
	const auto* before = dynamic_cast<const Mediator_UI_Window*>(facade.GetMediator(front));
	// A lobby that has appeared below a window hasn't done this yet.
	if (!top)
		lobby->ShowIcons();
	else if (Contains(tell_by_being_on_top, top->mediatorName) || (before && !stack.ContainsWindow(*before)))
		SetWindow(top->mediatorName);
}

void Mediator_Active_Promotions_Panel::SetWindow(std::string_view name)
{
	front = name;
	// SetVisibility hides the icons only until the next window comes to the front.
	isVisible = true;
	Refresh();
}

bool Mediator_Active_Promotions_Panel::HasRoom() const
{
	const auto* lobby = Find<Mediator_Lobby_Window>(facade);
	return front != Mediator_Lobby_Window::Name || !lobby || lobby->HasRoomForIcons();
}

void Mediator_Active_Promotions_Panel::LookForRoom()
{
	// Called each frame, but only a change leads to a refresh, which asks every feature.
	const bool hasRoom = HasRoom();
	if (std::exchange(hadRoom, hasRoom) != hasRoom)
		Refresh();
}

bool Mediator_Active_Promotions_Panel::IsSeen(const Promotion& promotion) const
{
	// A lock overrules all else: its icon is seen even if the window in front doesn't list it, the
	// lobby has no room or SetVisibility has hidden the column.
	if (!locks.empty())
		return promotion.id == locks.back();
	return isVisible && HasRoom() && std::ranges::count(promotion.isSeenIn, front) > 0;
}

void Mediator_Active_Promotions_Panel::Refresh()
{
	std::vector<Promotion> promotions = Promotions::All(facade);
	std::erase_if(promotions, [this](const Promotion& promotion) { return !IsSeen(promotion); });
	std::ranges::sort(promotions, {}, [this](const Promotion& promotion) {
		const auto rank = ranks.find(promotion.id);
		// Lower numbers stand higher, and an id without a rank counts as 0. The id comes last to
		// settle ties, so that equal promotions don't change places from one second to the next.
		return std::tuple(rank == ranks.end() ? 0 : rank->second, promotion.start, promotion.id);
	});
	// In the preview of a book, the panel with its admirers takes the usual edge.
	window->Show(promotions, front == Mediator_Play_Book_Preview_Window::Name);
	// Comes after Show, which has made the icons. The id is noted only when all else holds, so a
	// promotion that is hidden now can still ask when it is first seen.
	for (const Promotion& promotion : promotions)
		if (promotion.asksForAttention && promotion.start < newSince && noticed.insert(promotion.id).second)
			window->AskForAttention(promotion.id);
}

Node FindPromotionIcon(const std::string& id)
{
	const auto* column = Find<Mediator_Active_Promotions_Panel>(Facade::GetInstance());
	return column ? column->FindIcon(id) : Node();
}
