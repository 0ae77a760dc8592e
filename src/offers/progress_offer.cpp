/*
 * Runs an offer that the player pays for once, and that then gives more diamonds as he finishes
 * chapters. Coming back to the lobby from a book can start an offer from a broadcast, which then
 * appears as an icon, a shop entry and a window. A purchase carries its own copy of the config,
 * and OnOfferBought makes that the running offer with its progress at zero. From then on each
 * finished chapter raises a counter, and the window lets the player collect the checkpoints
 * reached. Collecting the last one ends the offer and makes room for the next broadcast. All this
 * state is in the data of Proxy_Progress_Offer, which is saved after each change.
 */
#include "offers/progress_offer.h"

#include "assets/language_extensions.h"
#include "assets/localization.h"
#include "broadcasts/broadcasts.h"
#include "core/app/game_state.h"
#include "core/lists/collection_extensions.h"
#include "core/made_at_start.h"
#include "lobby/promotions/promotion.h"
#include "player/playthrough_profile.h"
#include "shop/after_purchase.h"
#include "shop/currency_tip.h"
#include "shop/for_sale.h"
#include "shop/offer_action.h"
#include "shop/purchase_results.h"
#include "shop/shortage.h"
#include "shop/store_prices.h"
#include "story/chapter/end_chapter.h"
#include "story/scene/story_menus.h"
#include "wallet/product_catalogue.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

#include <numeric>
#include <ranges>

// Counts one chapter for each notification and doesn't read the player's total, so the progress of
// an offer is independent of what he played before he bought it.
class Command_Count_Chapter_For_Progress_Offer : public Command<>
{
public:
	explicit Command_Count_Chapter_For_Progress_Offer(Facade& facade)
		: Command(Command_Write_Completed_Chapter_Progress::ChaptersPlayedChanged, facade)
	{}

	void Execute() override { Get<Proxy_Progress_Offer>(facade).TryToIncreaseChaptersCounter(); }
};

static const Made_At_Start<Proxy_Progress_Offer> progressOffer;
static const Made_At_Start<Command_Count_Chapter_For_Progress_Offer> countChapter;
static const Component_Class<Frame_UI_Progress_Offer> frame;
static const Window_Class<Window_UI_Progress_Offer, Mediator_UI_Progress_Offer_Window> registered;

namespace
{
constexpr std::size_t most_checkpoints = 100;

// The payload of a purchase, which may be delivered when another offer is running.
struct VO_Sold_Progress_Offer
{
	// Tells OnOfferBought which broadcast to mark as consumed.
	std::string broadcastId;
	// The terms as they were at the sale. The rewards are taken from here, even if the broadcast
	// has changed or gone since.
	Config_Progress_Offer config;

	// One list of fields serves both reading and writing, as offer may be const or not. The names
	// are the keys in the payload, so renaming one would break purchases that are paid for but not
	// yet delivered.
	static void Fields(auto&& field, auto& offer)
	{
		field("broadcastId", offer.broadcastId);
		field("config", offer.config);
	}
};

bool IsSound(const Config_Progress_Offer& config)
{
	// Each condition is true when something is wrong. All of them are evaluated when the list is
	// built, so none may rely on an earlier one having passed. Exactly 100 checkpoints are still
	// accepted.
	return Extensions_Broadcasts::IsSound(
		{
			LacksContent({{VO_Purchase_Item::Type::Diamonds, config.diamondsForBuying}}),
			{config.hoursOfActivity <= 0, "Hours of activity must be greater than zero"},
			{config.sku.empty(), "Sku is null or empty"},
			Controller_Dravo::LacksPrice(config.sku),
			{config.checkpoints.size() > most_checkpoints, "So many checkpoints can't be meant"},
			{!AreSound(config.GetCheckpoints()), "Config doesn't have checkpoints, or they don't lead on"},
		},
		Proxy_Progress_Offer::Name);
}

const After_Prices step("progress_offer", [](Facade& facade, Lobby_Source source) -> Task<> {
	auto& offer = Get<Proxy_Progress_Offer>(facade);
	const bool comesFromBook = source == Proxy_Lobby_Source::Source::Book;
	// Coming from a book can start a new offer. On other ways into the lobby just a running offer
	// is refreshed, so a new one starts there only if the old one has run out.
	if (offer.IsActive() || comesFromBook)
		offer.RefreshActivation();
	// The window opens by itself only after a book, and not again until its cooldown is over. The
	// icon and the shop entry open it at any time.
	if (comesFromBook && offer.IsSeen() && !offer.IsWindowCooldownInProgress())
		OpenWindowInTurn<Mediator_UI_Progress_Offer_Window>(facade);
	co_return;
});

const Way_To_More wayToMore(
	ObtainChannel::SpecialPack,
	[](Currency, const Facade& facade) { return Get<Proxy_Progress_Offer>(facade).IsSeen(); },
	OpenWindow<Mediator_UI_Progress_Offer_Window>);

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& offer = Get<Proxy_Progress_Offer>(facade);
	if (!offer.IsSeen())
		return {};
	// Stays 0 until the offer is bought, because GetCheckpoints is empty before that; the icon
	// then has no tag.
	const int ready = CountToClaim(offer.GetCheckpoints());
	Promotion promotion{.id = "Mediator_UI_Progress_Offer_Icon",
		.picture = "offers/book",
		.open = [&facade] { OpenWindow<Mediator_UI_Progress_Offer_Window>(facade); },
		.start = offer.data.activationDate,
		.end = offer.GetEnd(),
		.tag = ready > 0 ? std::to_string(ready) : ""};
	// Chapters count once the offer is bought, so its icon then appears in the story menu as well.
	if (offer.data.isBought)
		promotion.isSeenIn.push_back(Mediator_Story_Menu_Hiding::Name);
	return {promotion};
});

const Shop_Entries entry([](Facade& facade) -> std::optional<Shop_Entry> {
	const auto& offer = Get<Proxy_Progress_Offer>(facade);
	if (!offer.IsSeen())
		return std::nullopt;
	return Shop_Entry{.id = "indulgenceGift",
		.picture = "offers/book",
		.title = "#progress_offer_title",
		.open = [&facade] { OpenWindow<Mediator_UI_Progress_Offer_Window>(facade); },
		.end = offer.GetEnd(),
		.hasNews = CountToClaim(offer.GetCheckpoints()) > 0,
		.priority = 3};
});

const Instant_Pack atShortage(PackType::ProgressOffer, [](Facade& facade) -> std::vector<Shop_Card> {
	return {{.id = "progress_offer",
		.offer = Get<Proxy_Progress_Offer>(facade).GetOffer(),
		.picture = "offers/book",
		.title = "#progress_offer_title"}};
});

// Must stay above the objects that use it: those in one file are constructed in the order of their
// definitions.
const Product_Kind product({.number = 21,
	.name = "ProgressOffer",
	.source = "progress_offer",
	.feature = "progress_offer",
	.offers = {{55, "ProgressOffer"}},
	.window = OfferWindow::ProgressOffer});

const Purchase_Result result({.view = "Offer_UI_Purchase_Completed_Window_Progress",
	.products = {&product},
	.fill =
		[](View_Parts& view, const Executor_Purchase& purchase, bool, Facade&) {
			Ref<Frame_UI_Progress_Offer> frame;
			view("frame", frame);
			// Shows the config from the payload, since the running offer may be a different one.
			// If the payload can't be read, the frame is left as it is.
			if (const auto sold = json::ReadRecord<VO_Sold_Progress_Offer>(purchase.payload))
				frame->Show(sold->config);
		},
	.onClosed =
		[](const Executor_Purchase&, bool isFailed, Facade& facade) {
			// The offer's window closed when the purchase arrived. It comes back here with the
			// checkpoints, unless the purchase failed or the player is not in the lobby.
			if (!isFailed && Get<Proxy_Current_Game_State>(facade).IsLobby())
				OpenWindow<Mediator_UI_Progress_Offer_Window>(facade);
		}});

const After_Purchase bought(product, [](Facade& facade, const Executor_Purchase& purchase) {
	Get<Proxy_Progress_Offer>(facade).OnOfferBought(purchase);
});
}

std::vector<Checkpoint> Config_Progress_Offer::GetCheckpoints() const
{
	// Inside this class, Checkpoint means the config's own pair of chapters and diamonds; the
	// leading :: picks the shared type. Each one gets exactly one reward, which
	// GetCollectedDiamonds relies on.
	std::vector<::Checkpoint> list;
	for (const auto& [chapters, diamonds] : checkpoints)
		list.push_back({chapters, {{VO_Purchase_Item::Type::Diamonds, diamonds}}});
	return list;
}

int Config_Progress_Offer::CountCheckpointDiamonds() const
{
	return std::accumulate(checkpoints.begin(), checkpoints.end(), 0,
		[](int sum, const Checkpoint& checkpoint) { return sum + checkpoint.diamondsReward; });
}

Date Proxy_Progress_Offer::GetEnd() const
{
	// The time limit applies to the sale alone. Once bought, the offer lasts until its checkpoints
	// are collected.
	return data.isBought ? Date::Forever() : data.activationDate + Hours(data.config.hoursOfActivity);
}

void Proxy_Progress_Offer::OnOneSecondHasPassed()
{
	// An offer must not run out in front of the player. While its window is open the check is
	// skipped, and the first tick after closing catches up.
	const auto* window = Find<Mediator_UI_Progress_Offer_Window>(facade);
	if (!window || !window->IsOpen())
		Timed_Activity::OnOneSecondHasPassed();
}

void Proxy_Progress_Offer::RefreshActivation()
{
	// Ends an offer whose time is up first, so that its successor can start in the same call.
	OnOneSecondHasPassed();
	if (!IsActive())
		TryToActivate();
}

void Proxy_Progress_Offer::TryToActivate()
{
	const auto next = FindNextBroadcast<Config_Progress_Offer>(Names_Broadcast::ProgressOffer,
		data.consumedBroadcastIds, facade, [](const auto& config, const std::string&) { return IsSound(config); });
	if (!next)
		return;
	const auto& [id, config] = *next;
	// The broadcast is not consumed yet at this point, so one that lacks a price or needs more
	// chapters is tried again at the next refresh.
	if (!Get<Proxy_Rec_Sys_Multiplier>(facade).HasPrice(config.sku) ||
		Get<Proxy_Player_Playthrough_Progress>(facade).totalChaptersPlayed() < config.totalChaptersToActivate)
		return;
	// Starts from a fresh record, so that no purchase, counter or collected checkpoint of the last
	// offer is carried over. Only the list of consumed broadcasts is.
	VO_Progress_Offer started;
	started.consumedBroadcastIds = data.consumedBroadcastIds;
	// While an offer is for sale, its id is the last in this list; GetOffer and OnOfferBought
	// depend on that.
	started.consumedBroadcastIds.push_back(id);
	started.isActive = true;
	started.config = config;
	started.activationDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	data = std::move(started);
	SaveAndSynchronize();
}

void Proxy_Progress_Offer::End()
{
	// The broadcast's id stays in the consumed list, so an offer that ran out doesn't start again.
	data.isActive = false;
	SaveAndSynchronize();
}

std::optional<Offer> Proxy_Progress_Offer::GetOffer() const
{
	if (!IsActive() || data.isBought)
		return std::nullopt;
	Offer offer{.purchase = product.Sell(), .end = GetEnd()};
	offer.purchase.diamonds = data.config.diamondsForBuying;
	// Broadcast and terms travel with the purchase, because it may be delivered after this offer
	// has been replaced.
	offer.purchase.payload = json::WriteRecord(VO_Sold_Progress_Offer{data.consumedBroadcastIds.back(), data.config});
	offer.purchase.originalSku = data.config.sku;
	offer.purchase.source = "progress_offer";
	return IsForSale(offer.purchase, facade) ? std::optional(offer) : std::nullopt;
}

void Proxy_Progress_Offer::OnOfferBought(const Executor_Purchase& purchase)
{
	const auto sold = json::ReadRecord<VO_Sold_Progress_Offer>(purchase.payload);
	// Skips a payload that can't be read, and a second delivery of the purchase that is already
	// running, which would otherwise reset its progress.
	if (!sold || data.purchase == purchase.internalId)
		return;
	// If the player has paid for two offers at the same time, the later one gives all its rewards at once.
	if (IsActive() && data.isBought)
		return Give(Format("progress_offer/{0}", purchase.internalId), sold->config.CountCheckpointDiamonds());
	// An offer that is still for sale makes way for the one that was bought, and comes again afterwards.
	if (IsActive() && data.consumedBroadcastIds.back() != sold->broadcastId)
		data.consumedBroadcastIds.pop_back();
	// With A and B consumed and B for sale, a late purchase of A removes B above and finds A still
	// listed here. B is then free to be found again once A is finished.
	AddIfNotPresent(data.consumedBroadcastIds, sold->broadcastId);
	data.isActive = data.isBought = true;
	data.config = sold->config;
	// Indexes and counter belong to the previous config and mean nothing for this one.
	data.collectedCheckpointIndexes.clear();
	data.chaptersCounter = 0;
	data.purchase = purchase.internalId;
	SaveAndSynchronize();
	SendNotification(OfferBought);
}

void Proxy_Progress_Offer::TryToIncreaseChaptersCounter()
{
	// Chapters finished before the purchase don't count.
	if (!IsActive() || !data.isBought)
		return;
	// Must be taken before the counter goes up. With checkpoints at 3 and 6 chapters, going from 2
	// to 3 raises the count from 0 to 1 and is announced; going from 3 to 4 is not. The number
	// sent counts the claimed ones too, so it is 2 at the sixth chapter.
	const int before = CountToClaim(GetCheckpoints());
	++data.chaptersCounter;
	Save();
	const auto checkpoints = GetCheckpoints();
	if (CountToClaim(checkpoints) > before)
		SendNotification(CheckpointUnblocked, int(std::ranges::count_if(checkpoints, &Player_Task::IsCompleted)));
}

std::vector<Player_Task> Proxy_Progress_Offer::GetCheckpoints() const
{
	if (!data.isBought)
		return {};
	// A checkpoint is known by its position in the config. The saved indexes stay right because
	// the config is saved beside them.
	return GetTasks(data.config.GetCheckpoints(), data.chaptersCounter,
		[this](int index) { return Contains(data.collectedCheckpointIndexes, index); });
}

bool Proxy_Progress_Offer::CollectCheckpoint(int index)
{
	const auto checkpoints = GetCheckpoints();
	// The range is tested before the cast, which would turn a negative index into a huge one. A
	// checkpoint that is not reached or already claimed is refused as well.
	if (index < 0 || index >= std::ssize(checkpoints) || !checkpoints[std::size_t(index)].CanBeClaimed())
		return false;
	// Purchase and index together give each checkpoint of each purchase its own id.
	Give(Format("progress_offer/{0}/{1}", data.purchase, index),
		data.config.checkpoints[std::size_t(index)].diamondsReward);
	data.collectedCheckpointIndexes.push_back(index);
	// With three checkpoints, the third claim makes this 3 < 3, which ends the offer. They can be
	// collected in any order, as only their number is compared.
	data.isActive = data.collectedCheckpointIndexes.size() < checkpoints.size();
	SaveAndSynchronize();
	// Checkpoints are numbered from 1 for the listeners.
	SendNotification(CheckpointCollected, index + 1);
	return true;
}

void Proxy_Progress_Offer::Give(const std::string& id, int diamonds) const
{
	GiveItems({.id = id,
				  .source = Proxy_Player_Monetary_Data::SourceProgressOffer,
				  .reason = AddCurrencyObjectId::ProgressOfferCheckpoint,
				  .isBought = true},
		{{VO_Purchase_Item::Type::Diamonds, diamonds}}, facade);
}

int Proxy_Progress_Offer::GetCollectedDiamonds() const
{
	// The diamonds paid out at the purchase count as collected: 100 of them and one claimed
	// checkpoint of 20 make 120.
	int diamonds = data.config.diamondsForBuying;
	for (const Player_Task& checkpoint : GetCheckpoints())
		if (checkpoint.isClaimed)
			diamonds += checkpoint.rewards.front().amount;
	return diamonds;
}

bool Proxy_Progress_Offer::IsWindowCooldownInProgress() const
{
	// The comparison is strict, so the cooldown is over at the very moment it reaches its end.
	return Get<Proxy_Time_Server>(facade).GetUtcDateNow() <
		   data.lastWindowShowDate + Hours(data.config.showWindowCooldownHours);
}

void Proxy_Progress_Offer::OnWindowShown()
{
	data.lastWindowShowDate = Get<Proxy_Time_Server>(facade).GetUtcDateNow();
	SaveAndSynchronize();
}

void Frame_UI_Progress_Offer::Parts(View_Parts& parts)
{
	parts("valuePercentText", valuePercentText);
	parts("getUpValueText", getUpValueText);
	parts("activePanel", activePanel);
	parts("activeText", activeText);
}

void Frame_UI_Progress_Offer::Show(const Config_Progress_Offer& offer, Time_Span timeLeft) const
{
	valuePercentText.SetText(Format("{0} %", offer.valuePercent));
	// The full value of the offer: 100 diamonds at once and checkpoints of 10, 20 and 30 show as
	// 160.
	getUpValueText.SetText(std::to_string(offer.diamondsForBuying + offer.CountCheckpointDiamonds()));
	// A time of zero hides the panel; that is how Renew shows a bought offer, which has no
	// deadline.
	activePanel.SetActive(timeLeft > Time_Span());
	activeText.SetText(Format("{0} {1}", ToLocalized("#progress_offer_active"),
		ConvertToLocalizedTimerText(timeLeft, Facade::GetInstance(), 1, 1, false)));
}

void Window_UI_Progress_Offer::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("frame", frame);
	parts("notBoughtStateElementsContainer", notBoughtStateElementsContainer);
	parts("buyDescriptionText", buyDescriptionText);
	parts("buyButtonText", buyButtonText);
	parts("boughtStateElementsContainer", boughtStateElementsContainer);
	parts("progressText", progressText);
	parts("collectedDiamondsAmountText", collectedDiamondsAmountText);
	parts("scrollRect", scrollRect);
	parts("checkpointsLayout", checkpointsLayout);
	parts("checkpointTemplate", checkpointTemplate);
	parts.Call("OnBuyPressed", [this] { mediator->Buy(); });
}

Mediator_UI_Progress_Offer_Window::Mediator_UI_Progress_Offer_Window(Window_UI_Progress_Offer& window, Facade& facade)
	: Window_Mediator(window, facade)
{
	// The window opens again after the one that confirms the purchase.
	Hear(Proxy_Progress_Offer::OfferBought, WhileOpen([this] { Close({}); }));
}

void Mediator_UI_Progress_Offer_Window::Show()
{
	auto& offer = Get<Proxy_Progress_Offer>(facade);
	if (!offer.IsSeen())
		return;
	// The list is built here and after a claim, but not in Renew, so a renewal leaves the rows and
	// the scroll position alone.
	ShowCheckpoints(offer);
	_window->scrollRect->SetNormalizedPosition({0, 1});
	Open();
	// Starts the cooldown however the window was opened, so a visit through the icon also puts off
	// the automatic one.
	offer.OnWindowShown();
	if (const auto forSale = offer.GetOffer())
		SendNotification(VO_Dravo_Recommendations_Offer_Action::OfferAction,
			VO_Dravo_Recommendations_Offer_Action{forSale->purchase, ActionType::View});
}

void Mediator_UI_Progress_Offer_Window::Renew()
{
	const auto& offer = Get<Proxy_Progress_Offer>(facade);
	const Config_Progress_Offer& config = offer.data.config;
	const bool isBought = offer.data.isBought;
	_window->frame->Show(config, isBought ? Time_Span() : offer.GetTimeLeft());
	_window->notBoughtStateElementsContainer.SetActive(!isBought);
	_window->boughtStateElementsContainer.SetActive(isBought);
	// What follows is the price and text of the sale, which are hidden once the offer is bought.
	if (isBought)
		return;
	_window->buyDescriptionText.SetText(
		ReplaceAll(ToLocalized("#progress_offer_desc"), "{$amount}", std::to_string(config.diamondsForBuying)));
	// The isolate marks keep the price in its order in an Arabic line.
	_window->buyButtonText.SetText(Format("{0} \u2068{1}\u2069", ToLocalized("#shop_buy"),
		Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(config.sku)));
}

void Mediator_UI_Progress_Offer_Window::ShowCheckpoints(const Proxy_Progress_Offer& offer)
{
	// A copy, because the claimed tasks are removed from it and the others get a text.
	std::vector<Player_Task> checkpoints = offer.GetCheckpoints();
	const std::string chapters = ToLocalized("#progress_offer_chapters");
	// The target of the last checkpoint is the goal of the whole offer, for instance 4/9. It must
	// be read before the claimed ones are removed, since the last one may be among them.
	if (!checkpoints.empty())
		_window->progressText.SetText(
			Format("{0} {1}/{2}", chapters, checkpoints.back().stage, checkpoints.back().target));
	std::erase_if(checkpoints, [](const Player_Task& task) { return task.isClaimed; });
	for (Player_Task& checkpoint : checkpoints)
		checkpoint.text = Format("{0} {1}", chapters, checkpoint.target);
	// The name of a task holds its index in the full list, so Collect still finds the right one
	// after the claimed rows are gone.
	ShowTasks(_window->checkpointsLayout, _window->checkpointTemplate, checkpoints,
		[this](const std::string& name, const Ref<Holder_Reward_UI>& seenAt) { Collect(std::stoi(name), seenAt); });
	// The checkpoints after the next one are dimmed and have no progress bar.
	const auto begun = std::ranges::count_if(checkpoints, &Player_Task::IsCompleted) + 1;
	// With one completed checkpoint among four rows, begun is 2: that row and the next one stay
	// bright, and the last two are dimmed. This needs the completed ones to come first. If begun
	// exceeds the number of rows, nothing is dropped in error and none is dimmed.
	for (const Node& later : _window->checkpointsLayout.Children() | std::views::drop(begun))
	{
		later.SetAlpha(0.5f);
		later.GetDown<Slider>(true).SetAlpha(0);
	}
	_window->collectedDiamondsAmountText.SetText(ReplaceAll(
		ToLocalized("#progress_offer_collected"), "{$amount}", std::to_string(offer.GetCollectedDiamonds())));
}

void Mediator_UI_Progress_Offer_Window::Buy() const
{
	// Asks for the offer anew at the press, so one that has been bought or has ended in the
	// meantime starts no payment.
	if (const auto offer = Get<Proxy_Progress_Offer>(facade).GetOffer())
		SendNotification(Executor_Purchase::InitializePayment, offer->purchase);
}

void Mediator_UI_Progress_Offer_Window::Collect(int index, const Ref<Holder_Reward_UI>& seenAt)
{
	auto& offer = Get<Proxy_Progress_Offer>(facade);
	// Taken before the claim, so the rewards are still at hand when the claimed row leaves the
	// window.
	const auto checkpoints = offer.GetCheckpoints();
	// A refused claim, such as a second tap on the same row, shows no reward.
	if (!offer.CollectCheckpoint(index))
		return;
	// Before the reward, which counts in the lobby's bar when no window covers that.
	if (!offer.IsActive())
		Close({});
	// Its reward flies from where it stood.
	Forget(ShowTaskRewards(checkpoints[std::size_t(index)].rewards, seenAt, facade));
	// Redrawing removes the claimed row, so the flight that begins at it has to be started first.
	// A finished offer needs no redraw, as its window is closing.
	if (offer.IsActive())
		ShowCheckpoints(offer);
}
