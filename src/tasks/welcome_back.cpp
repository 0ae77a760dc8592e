/*
 * Gives a gift to a player who returns after some days, and plans the next one. Once the lobby is
 * reached, the step pays out the tier that is due under the stored schedule and queues a window
 * for it. The proxy then builds a new schedule from the remote config, as soon as the login has
 * come too. The config is stored beside the schedule, so a later visit pays the tiers that the
 * dates were made for. A config with a fault is dropped whole, which leaves nothing scheduled.
 */
#include "tasks/welcome_back.h"

#include "assets/localization.h"
#include "broadcasts/local_notification.h"
#include "core/after_lobby.h"
#include "core/config/remote_config.h"
#include "core/logger.h"
#include "core/time/calendar.h"
#include "core/time/time_server.h"
#include "lobby/loading/lobby_reload.h"
#include "platform/data/text.h"
#include "ui/widgets/list_rows.h"
#include "wallet/reward_items.h"

#include <algorithm>

static const Made_At_Start<Proxy_Welcome_Back_Gift> welcomeBackGift;
static const Window_Class<Window_UI_Welcome_Back_Gift, Mediator_UI_Welcome_Back_Gift_Window> registered;
static const End_With_Lobby end({Mediator_UI_Welcome_Back_Gift_Window::Name});

namespace
{
using Type = VO_Purchase_Item::Type;

constexpr char source_tag[] = "welcome_back_gift";
// There is a reminder for each tier.
constexpr int first_reminder = 4;
// Reminders take the ids from first_reminder up, so seven tiers use 4 to 10.
constexpr std::size_t most_tiers = 7;

void LogError(std::string_view message)
{
	Logger_Orvane::LogError(std::string(message), Proxy_Welcome_Back_Gift::Name);
}

bool IsSound(const Config_Welcome_Back_Gift& config)
{
	std::vector<std::string_view> faults;
	if (config.tiers.empty())
		faults.push_back("List of tiers is null or empty");
	if (config.tiers.size() > most_tiers)
		faults.push_back("Too many tiers");
	double previous = 0;
	for (const Welcome_Back_Tier& tier : config.tiers)
	{
		// Written as a negation so that NaN fails as well.
		if (!(tier.days > 0))
			faults.push_back("Days should be greater than zero");
		// Equal days pass: 3, 7, 7 is sorted, 7, 3 isn't. FindDueTier relies on this order to end
		// on the longest absence.
		if (previous > tier.days)
			faults.push_back("Tiers should be sorted by days");
		if (tier.GetRewards().empty())
			faults.push_back("Tier is empty");
		previous = tier.days;
	}
	std::ranges::for_each(faults, LogError);
	return faults.empty();
}

const After_Lobby step("welcome_back_gift", [](Facade& facade, Lobby_Source source) -> Task<> {
	auto& model = Get<Proxy_Welcome_Back_Gift>(facade);
	// Coming back from a book isn't a visit. But a new player first reaches the lobby from his first book, when nothing
	// is scheduled yet.
	if (source == Proxy_Lobby_Source::Source::Book && !model.data.scheduledTiersDateTicks.empty())
		co_return;
	// The old gift must be taken first: OnRewardChecked may call Refresh, which clears the
	// schedule and replaces the config that ReceiveGift reads.
	const std::vector<VO_Purchase_Item> gift = model.ReceiveGift();
	model.OnRewardChecked();
	if (gift.empty())
		co_return;
	Get<Proxy_Current_Closable_Window_Stack>(facade).ShowGiftInTurn([&facade, gift] {
		if (auto* window = LoadAndRegisterWindowIfNotPresent<Mediator_UI_Welcome_Back_Gift_Window>(facade))
			window->Show(gift);
	});
});
}

std::vector<VO_Purchase_Item> Welcome_Back_Tier::GetRewards() const
{
	std::vector<VO_Purchase_Item> rewards = GetItems();
	std::ranges::reverse(rewards);
	return rewards;
}

std::optional<std::size_t> Proxy_Welcome_Back_Gift::FindDueTier() const
{
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	const std::size_t tiers = data.config ? data.config->tiers.size() : 0;
	std::optional<std::size_t> due;
	// The last match wins. With tiers of 3, 7 and 14 days and an absence of 9, the first two times
	// have passed and the result is index 1. The shorter list sets the end, and a default Date is
	// passed over.
	for (std::size_t i = 0; i < std::min(tiers, data.scheduledTiersDateTicks.size()); ++i)
		if (const Date& time = data.scheduledTiersDateTicks[i]; time != Date() && time < now)
			due = i;
	return due;
}

std::vector<VO_Purchase_Item> Proxy_Welcome_Back_Gift::ReceiveGift()
{
	const auto tier = FindDueTier();
	if (!tier)
		return {};
	const std::vector<VO_Purchase_Item> rewards = data.config->tiers[*tier].GetRewards();
	// The id holds the due time of the tier, so a second attempt with the same schedule yields the
	// same id.
	const Gift gift{.id = Format("{0}/{1}", source_tag, data.scheduledTiersDateTicks[*tier].Ticks()),
		.source = source_tag,
		.reason = AddCurrencyObjectId::huanying_houtui_liwu};
	const bool isNew = GiveItems(gift, rewards, facade);
	// The schedule goes even when GiveItems reports that the gift isn't new. The caller then gets
	// an empty list and shows no window.
	data.scheduledTiersDateTicks.clear();
	SaveAndSynchronize();
	if (!isNew)
		return {};
	SendNotification(WelcomeBackBonusReceived, int(*tier) + 1);
	return rewards;
}

void Proxy_Welcome_Back_Gift::OnDravoLoggedIn()
{
	// Whichever of the two calls comes second runs Refresh. The flags are never cleared, so each
	// later call refreshes again.
	isLoggedIn = true;
	if (isChecked)
		Refresh();
}

void Proxy_Welcome_Back_Gift::OnRewardChecked()
{
	isChecked = true;
	if (isLoggedIn)
		Refresh();
}

void Proxy_Welcome_Back_Gift::Refresh()
{
	data.config =
		Get<Mediator_Firebase_Controller>(facade).GetObjectFromRemoteConfig<std::optional<Config_Welcome_Back_Gift>>(
			"welcome_back_gift");
	data.scheduledTiersDateTicks.clear();
	if (data.config && !IsSound(*data.config))
		data.config.reset();
	if (data.config)
		FillSchedule();
	SaveAndSynchronize();
}

void Proxy_Welcome_Back_Gift::FillSchedule()
{
	// Local time, because the allowed hours below are those of the player's day. The result goes
	// back to UTC, which FindDueTier compares with.
	const Date now = Get<Proxy_Time_Server>(facade).GetUtcDateNow().ToLocal();
	for (int i = 0; i < int(data.config->tiers.size()); ++i)
	{
		// The first three tiers have texts of their own and later ones share the third: tier 5
		// uses welcome_back_push3_title.
		const std::string text = Format("#welcome_back_push{0}_", std::min(i + 1, 3));
		SendNotification(
			Command_Send_Local_Notification::SendLocalNotification, Dto_Local_Notification{.id = first_reminder + i,
																		.title = ToLocalized(text + "title", facade),
																		.subtitle = {},
																		.body = ToLocalized(text + "desc", facade),
																		.iosBadgeNumber = i + 1,
																		.payload = {}});
		// In the daytime of the player's time zone.
		const Date due = now + Days(data.config->tiers[std::size_t(i)].days);
		data.scheduledTiersDateTicks.push_back(CorrectToAllowedHours(due, 12, 22).ToUtc());
	}
}

// The game service has said who the player is.
class Need_Refresh_Welcome_Back_Gift_Proxy_On_Dravo_Logged_In_If : public Command<>
{
public:
	explicit Need_Refresh_Welcome_Back_Gift_Proxy_On_Dravo_Logged_In_If(Facade& facade)
		: Command("DRAVO_LoggedIn", facade)
	{}
	void Execute() override { Get<Proxy_Welcome_Back_Gift>(facade).OnDravoLoggedIn(); }
};
static const Made_At_Start<Need_Refresh_Welcome_Back_Gift_Proxy_On_Dravo_Logged_In_If> loggedIn;

void Window_UI_Welcome_Back_Gift::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("topLine", topLine);
	parts("topGift", topGift);
	parts("bottomLine", bottomLine);
	parts("bottomGift", bottomGift);
}

// Up to three stand in one line, four in pairs.
void Window_UI_Welcome_Back_Gift::SetRewards(const std::vector<VO_Purchase_Item>& rewards) const
{
	static const std::map<Type, const char*> names = {
		{Type::quantaofuzhuang_piaos, "#nes_outfit_ticket"},
		{Type::lifa_piaos, "#nes_hair_ticket"},
		{Type::xuanze_piaos, "#nes_choice_ticket"},
		{Type::Keys, "#nes_keys_item"},
		{Type::Diamonds, "#nes_diamonds_item"},
	};
	// Five rewards make three and two, four make two and two. With three or fewer the bottom line
	// gets an empty span and is hidden.
	const auto onTop = std::min(rewards.size(), rewards.size() == 4 ? std::size_t(2) : std::size_t(3));
	const auto show = [](const Node& line, const Template& row, std::span<const VO_Purchase_Item> gifts) {
		line.SetActive(!gifts.empty());
		ShowRows<Reward_Row>(line, row, gifts, [](const Reward_Row& gift, const VO_Purchase_Item& item) {
			// A type without a name above makes at throw, so a new kind of reward needs its entry
			// in names.
			gift.Show(DrawingOf(item.type), ToLocalized(names.at(item.type)), Format("+{0}", item.amount));
		});
	};
	show(topLine, topGift, std::span(rewards).first(onTop));
	show(bottomLine, bottomGift, std::span(rewards).subspan(onTop));
}
