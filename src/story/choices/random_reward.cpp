/*
 * Gives a gift from the story once for each id and shows it as pictures flying from the last
 * answer to a counter. Command_Random_Reward first checks the record of received gifts, then
 * changes the wallet, starts the animation, records the id and asks for synchronization. The
 * animation is decoration only: the story continues without waiting for it, and a gift whose
 * pictures can't be shown has still been given. The window reuses pooled images, and a new gift
 * stops the flights of the one before.
 */
#include "story/choices/random_reward.h"

#include "books/premium_content.h"
#include "core/made_at_start.h"
#include "core/storage/sync_request.h"
#include "platform/app/device.h"
#include "story/choices/choices.h"
#include "story/scene/ad_banner.h"
#include "story/scene/story_scene.h"
#include "ui/effects/settings_animation.h"
#include "wallet/reward_animation.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

#include <cmath>
#include <numbers>

static const Window_Class<Window_Random_Reward_Animation, Mediator_Random_Reward_Animation_Window> registered;
static const Made_At_Start<Command_Random_Reward> randomReward;

namespace
{
// Equal to most_gifts, so the largest burst finds all its images in the pool.
constexpr int copies_ahead = 9;
// A tenth one would fly off the screen.
constexpr int most_gifts = 9;
constexpr double panel_fade = 0.25;

// None for a word that a story must not use.
std::optional<Currency> RewardOf(std::string_view word)
{
	for (const Currency currency : {Currency::Diamonds, Currency::Keys, Currency::Token})
		if (EnumName(currency) == word)
			return currency;
	return std::nullopt;
}
}

void Window_Random_Reward_Animation::Parts(View_Parts& parts)
{
	UIWindow::Parts(parts);
	parts("gift", gift);
	parts("gifts", gifts);
	parts("panel", panel);
	parts("panelIcon", panelIcon);
	parts("panelText", panelText);
	parts("startPosition", startPosition);
	parts("intermediatePosition", intermediatePosition);
}

void Window_Random_Reward_Animation::Created()
{
	_pool = Pool_Template<Image>(gift, gifts, copies_ahead);
}

void Window_Random_Reward_Animation::ShowSomethingReceived(
	Currency currency, Vec2 origin, int quantity, int originalQuantity, std::function<void()> onAnimationCompleted)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	// Limits the pictures, not the gift: 20 diamonds on top of 50 fly as 9 pictures, and the
	// counter still goes from 50 to 70.
	const int count = std::min(quantity, most_gifts);
	isAnimationRunning = true;
	startPosition.SetWorldPosition(origin);
	// Flights are stopped before their images are released. One left running would go on moving an
	// image that now belongs to the new burst, and would release it at its end.
	for (const Sequence& flight : _flights)
		flight.Kill();
	_flights.clear();
	_pool.ReleaseAll();
	panelIcon.SetPicture(PictureOf(currency));
	panelText.SetText(std::to_string(originalQuantity));
	// The fade-out of an earlier gift may still be waiting and would hide the panel in the middle
	// of this one.
	KillTweens(panel);
	FadeTo(panel, 1, panel_fade).Unscaled();

	// The random start turns the whole burst, so that two gifts don't look alike.
	float angle = device::Random(0.f, 2 * std::numbers::pi_v<float>);
	float radius = settings.randomRewardInitialBurstRadius;
	for (int i = 0; i < count; ++i)
	{
		angle += std::numbers::phi_v<float> * float(i);
		// Step i multiplies the radius by 1 - 0.618 * i. The radii are thus 1, 0.38, -0.09, 0.08,
		// -0.11, 0.24, -0.64, 2.13 and -8.42 times the first. A negative one puts the picture on
		// the opposite side. The growth at the end is the reason for most_gifts: the tenth would
		// be at about 38 times.
		radius -= radius * (std::numbers::phi_v<float> - 1) * float(i);
		_flights.push_back(Fly(i, Vec2{std::cos(angle), std::sin(angle)} * radius, originalQuantity + quantity));
	}
	// The wait grows with the number of pictures so that the counter outlasts them. For 3 pictures
	// and a rewardMoveDuration of 0.5 s it is 0.6 + 0.5 + 3 = 4.1 s, while the last one lands 1.55
	// s plus one rewardFadeDuration after the start.
	FadeTo(panel, 0, panel_fade)
		.Delay(0.2 * count + 0.5 + 2 * settings.rewardMoveDuration * count)
		.Unscaled()
		.OnComplete([this, onAnimationCompleted] {
			isAnimationRunning = false;
			onAnimationCompleted();
		});
}

// Each picture flies out of the answer, gathers with the others in the middle, and then flies to the counter.
Sequence Window_Random_Reward_Animation::Fly(int index, Vec2 offset, int newBalance)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	const double move = settings.rewardMoveDuration;
	const double fade = settings.rewardFadeDuration;
	const Image image = _pool.GetFirstAvailable();
	image.SetPicture(panelIcon.GetPicture());
	image.SetPosition(startPosition.Position());
	image.SetAlpha(0);
	image.SetScale(settings.diamondSatrtScale);
	const auto moveTo = [&image](Vec2 place, double seconds) {
		return TweenTo(image, &Node::Position, &Node::SetPosition, place, seconds).SetEase(Ease::out_back);
	};
	// Gathering takes one move. Picture 0 flies on as soon as it has gathered, while picture 4
	// starts to gather 0.2 s later and then rests for 0.6 s, so they reach the counter one by one.
	const double gathers = fade + 0.15 + 0.05 * index;
	const double leaves = gathers + move + 0.15 * index;

	Sequence flight(image);
	flight.Insert(0, moveTo(startPosition.Position() + offset, 0.2).SetEase(Ease::out_cubic))
		.Insert(0, FadeTo(Node(image), 1, fade))
		.Insert(0, ScaleTo(image, settings.diamondMaxScale, fade).SetEase(Ease::out_back))
		.Insert(gathers, moveTo(intermediatePosition.Position() + offset, move))
		.Insert(leaves, moveTo(image.Parent().FromWorld(panelIcon.WorldPosition()), move))
		.Insert(leaves + settings.rewardFadeOutDelay, FadeTo(Node(image), 0, fade))
		.Insert(leaves + settings.rewardFadeOutDelay, ScaleTo(image, settings.diamondSatrtScale, fade))
		.OnComplete([this, image, newBalance] {
			// The image goes back to the pool for the next gift. Each flight writes the same final
			// balance, so the number changes once, when the first one ends.
			_pool.Release(image);
			panelText.SetText(std::to_string(newBalance));
		});
	return flight;
}

void Mediator_Random_Reward_Animation_Window::PutOnTopAndSetActive() const
{
	window->GetNode().MoveToFront();
	window->GetNode().SetActive(true);
}

void Command_Random_Reward::Execute(const VO_Random_Reward_Cmd_Data& data)
{
	// A gift already received is passed over silently, and the story goes on either way.
	if (!Get<Proxy_Premium_Content_Save_Data>(facade).IsRandomRewardAlreadyReceived(data.id))
		Give(data);
	Continue();
}

void Command_Random_Reward::Give(const VO_Random_Reward_Cmd_Data& data) const
{
	if (const auto currency = RewardOf(data.rewardType))
	{
		auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
		// Read before the gift is added, because the counter starts from the old balance.
		const int balance = wallet.GetCurrencyAmount(*currency);
		const std::string book = Get<Proxy_Current_Chapter_Manifest>(facade).chapter->GetFullId();
		// The id is joined to the book's, as in "book/gift", so equal ids in two books stay apart.
		if (GiveItems({.id = Format("{0}/{1}", book, data.id),
						  .source = Proxy_Player_Monetary_Data::SourceRandomReward,
						  .reason = AddCurrencyObjectId::RandomReward},
				{ItemOf(*currency, data.quantity)}, facade))
			Show(*currency, data.quantity, balance);
	}
	// Also reached when the word names no reward, so such an id isn't tried again at the next
	// reading.
	Get<Proxy_Premium_Content_Save_Data>(facade).AddRandomRewardReceived(data.id);
	SendNotification(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
}

// The pictures fly out of the answer that the player gave last.
void Command_Random_Reward::Show(Currency currency, int quantity, int originalQuantity) const
{
	const auto* last = Find<Proxy_Last_Choice_Clicked_Index>(facade);
	const auto* window = Find<Mediator_Random_Reward_Animation_Window>(facade);
	const auto* scene = Find<Mediator_UI_Story>(facade);
	// Leaving here or below costs only the show, as the wallet has already been changed.
	if (!last || !window || !scene)
		return;
	const Node answer = scene->uiStory->storyChoicePanel->GetButton(last->choiceIndex);
	if (!answer)
		return;
	window->PutOnTopAndSetActive();
	// The banner stays hidden until the callback below, which runs when the counter has faded out.
	SendNotification(Proxy_Ad_Banner::HideAdBanner);
	window->panel()->ShowSomethingReceived(currency, answer.WorldPosition(), quantity, originalQuantity,
		[&facade = facade] { facade.SendNotification(Proxy_Ad_Banner::ShowAdBanner); });
}
