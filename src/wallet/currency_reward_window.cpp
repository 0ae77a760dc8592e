/*
 * Shows a batch of rewards beside the balances of their currencies, and calls the caller back once
 * they are claimed or replaced by the next batch. The view binds one chip for each resource type,
 * and the mediator fills them and holds a single pending callback.
 */
#include "wallet/currency_reward_window.h"

#include "wallet/wallet.h"

static const Window_Class<Window_UI_Currency_Reward_Animation, Mediator_UI_Currency_Reward_Animation> registered;

void Window_UI_Currency_Reward_Animation::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	// Sized before the binding, because each chip is stored at the index of its enum value. A
	// further resource type needs a larger size.
	totals.resize(5);
	parts("diamonds", totals[std::size_t(ResourceType::Diamonds)]);
	parts("keys", totals[std::size_t(ResourceType::Keys)]);
	parts("token", totals[std::size_t(ResourceType::Token)]);
	parts("tickets", totals[std::size_t(ResourceType::Tickets)]);
	parts("flowers", totals[std::size_t(ResourceType::Flowers)]);
	parts("item", item);
	parts("list", list);
	parts.Call("OnClaimClick", [this] { mediator->OnClaimClick(); });
}

void Window_UI_Currency_Reward_Animation::Created()
{
	items = Pool_Template<Holder_Reward_UI>(item, list, 0);
}

void Mediator_UI_Currency_Reward_Animation::Show(
	const std::vector<Reward>& rewards, std::function<void()> onFinished, bool isFullScreen)
{
	const auto& wallet = Get<Proxy_Player_Monetary_Data>(facade);
	// Chips start hidden and come back only for currencies in this batch. Two diamond rewards make
	// two items but share one chip.
	for (const auto& total : _window->totals)
		total->GetNode().SetActive(false);
	_window->items.ReleaseAll();
	for (const Reward& reward : rewards)
	{
		const auto& total = _window->totals[std::size_t(GetCurrencyType(reward.currency))];
		total->GetNode().SetActive(true);
		total->amount.SetText(std::to_string(wallet.GetCurrencyAmount(reward.currency)));
		const auto item = _window->items.GetFirstAvailable();
		item->diamondImage.SetPicture(PictureOf(reward.currency));
		item->rewardText.SetText(std::to_string(reward.amount));
	}
	// The earlier callback runs last, when the new one is stored and the window is open, so it may
	// call Show itself without its rewards being overwritten.
	const auto earlier = std::exchange(onFinishedEnd, std::move(onFinished));
	Open();
	// The flag makes the notice go out once, however many batches follow, and pairs it with the
	// one in Close.
	if (isFullScreen && !std::exchange(showFullScreen, true))
		TellFullScreenShown();
	if (earlier)
		earlier();
}

void Mediator_UI_Currency_Reward_Animation::OnClaimClick()
{
	Close({});
	// The top menu takes their place at once.
	for (const auto& total : _window->totals)
		total->GetNode().SetActive(false);
	// Emptied before the call, so that a callback stored by a new Show inside it survives. It
	// doesn't wait for the window to finish closing.
	if (const auto call = std::exchange(onFinishedEnd, {}))
		call();
}

void Mediator_UI_Currency_Reward_Animation::Close(std::function<void()> onComplete)
{
	Window_Mediator::Close(std::move(onComplete));
	if (std::exchange(showFullScreen, false))
		TellFullScreenHidden();
}
