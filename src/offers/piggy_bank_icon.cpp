#include "offers/piggy_bank_icon.h"

#include "core/app/game_state.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/time/main_loop.h"
#include "lobby/promotions/promotion_column.h"
#include "lobby/suggestions/hint_overlay.h"
#include "offers/piggy_bank_windows.h"
#include "platform/scene/touch.h"
#include "player/playthrough_profile.h"
#include "shop/piggy_bank.h"
#include "shop/purchase_results.h"
#include "story/chapter/end_chapter.h"
#include "ui/window/common_canvas.h"

static const Component_Class<Button_UI_Piggy_Bank> button;
static const Made_At_Start<Mediator_Piggy_Bank> mediator;

namespace
{
using State = Button_UI_Piggy_Bank::State;

constexpr char icon_id[] = "Mediator_UI_Piggy_Bank_Button";
// How many seconds the icon stays after the diamonds have arrived, without and with a new state.
constexpr double hide_delay = 3;
constexpr double transition_delay = 4;
// How many seconds to wait for the icon. If it isn't there by then, something has come in between.
constexpr double patience = 2;

// The animations of the figure, in the order of the states.
constexpr const char* looks[] = {"closed", "half_opened", "opened"};
constexpr const char* transitions[] = {"closed", "to_half_opened", "to_opened"};

const Promotions icon([](Facade& facade) -> std::vector<Promotion> {
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	if (!bank.IsActive() || bank.IsPiggyBankPurchased())
		return {};
	return {{
		.id = icon_id,
		.open = [&facade] { OpenPiggyBank(facade); },
		.start = bank.data.startDate,
		.view = "Button_UI_Piggy_Bank",
	}};
});
}

void Button_UI_Piggy_Bank::Parts(View_Parts& parts)
{
	parts("buttonAnimation", buttonAnimation);
	parts("diamond", diamond);
	parts("targetPosition", targetPosition);
}

void Button_UI_Piggy_Bank::Enabled()
{
	if (const auto* bank = Find<Mediator_Piggy_Bank>(Facade::GetInstance()))
		SetStaticAnimation(bank->GetSeenState());
}

void Button_UI_Piggy_Bank::SetStaticAnimation(State state) const
{
	buttonAnimation.Play(looks[int(state)], true);
	buttonAnimation.SetSpeed(state == State::Closed ? 0 : 1);
}

void Button_UI_Piggy_Bank::SetTransitionAnimation(State state) const
{
	buttonAnimation.SetSpeed(1);
	buttonAnimation.Play(transitions[int(state)], false);
	buttonAnimation.Queue(looks[int(state)], true);
}

Tween Button_UI_Piggy_Bank::FlyIn(Vec2 from) const
{
	diamond.SetActive(true);
	diamond.SetScale(0);
	diamond.SetWorldPosition(from);
	Sequence flight(diamond);
	flight.Unscaled();
	flight.Append(ScaleTo(diamond, 1, 0.2).SetEase(Ease::in_out_cubic))
		.Append(MoveTo(diamond, targetPosition.AnchoredPosition(), 0.8).SetEase(Ease::in_out_quad))
		.Insert(0.9, ScaleTo(diamond, 0, 0.3).SetEase(Ease::in_out_cubic))
		.AppendCall([diamond = diamond] { diamond.SetActive(false); });
	return flight;
}

Mediator_Piggy_Bank::Mediator_Piggy_Bank(Facade& facade) : Mediator(Name, facade)
{
	Hear(Proxy_Piggy_Bank::DiamondsAdded, [this](const int& diamonds) {
		unseen += diamonds;
		const auto* canvas = Find<Mediator_Common_Canvas>(this->facade);
		if (canvas && !std::exchange(isComing, true))
			RunInScene(this->facade, ComeToBeFed(FingerPosition() * (1 / canvas->canvas.ScaleFactor())));
	});
	Hear({Command_Ticker::OneSecondHasPassed, Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged},
		[this] { RefreshHint(); });
	Hear(Purchase_Result::Closed, [this] { OpenBoughtPiggyBank(this->facade); });
	// The lobby offers a full bank only while this window isn't registered. So it offers the next one in the same run.
	Hear(Proxy_Piggy_Bank::Purchased, [&facade] { facade.RemoveMediator(Mediator_UI_Piggy_Bank_Buyout_Window::Name); });
}

State Mediator_Piggy_Bank::GetSeenState() const
{
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	if (unseen == 0 && bank.IsFull())
		return State::Opened;
	return bank.data.currentPiggyBankDiamonds > unseen ? State::HalfOpened : State::Closed;
}

// Not behind something else, and not while the player reads the end of a chapter.
bool Mediator_Piggy_Bank::CanComeToBeFed() const
{
	const auto* column = Find<Mediator_Active_Promotions_Panel>(facade);
	return column && !Get<Proxy_Current_Closable_Window_Stack>(facade).HasSomeWindow() &&
		   !facade.HasProxy(Proxy_Story_Ended::Name) && !column->IsBehindLoadingScreen();
}

Task<> Mediator_Piggy_Bank::ComeToBeFed(Vec2 tapped)
{
	// A reward may open its window with the same tap.
	co_await NextFrame();
	// The diamonds that are added meanwhile fly in together.
	while (unseen > 0)
	{
		if (!CanComeToBeFed())
		{
			co_await Until([this] { return CanComeToBeFed(); });
			tapped = Get<Mediator_Common_Canvas>(facade).canvas.ToWorld({});
		}
		if (!Get<Proxy_Piggy_Bank>(facade).IsActive())
			break;
		SendNotification(Mediator_Active_Promotions_Panel::ShowLockedSequence, icon_id);
		co_await BeFed(tapped);
		SendNotification(Mediator_Active_Promotions_Panel::ResetLockStatus, icon_id);
	}
	unseen = 0;
	isComing = false;
}

Task<> Mediator_Piggy_Bank::BeFed(Vec2 from)
{
	Cancel_Source tooLate;
	tooLate.CancelAfter(patience);
	co_await Until([] { return bool(FindPromotionIcon(icon_id)); }, tooLate.Token());
	const auto seen = FindPromotionIcon(icon_id).Get<Button_UI_Piggy_Bank>();
	const State before = GetSeenState();
	unseen = 0;
	const State after = GetSeenState();
	if (!seen)
		co_return;
	co_await seen->FlyIn(from).Ended();
	if (seen && before != after)
		seen->SetTransitionAnimation(after);
	co_await WaitUnscaled(before == after ? hide_delay : transition_delay);
}

// The player has met the bank and sees the lobby, but has never pressed it.
bool Mediator_Piggy_Bank::IsHintNeeded() const
{
	const auto& bank = Get<Proxy_Piggy_Bank>(facade);
	const auto& windows = Get<Proxy_Current_Closable_Window_Stack>(facade);
	return bank.IsActive() && !isComing && Get<Proxy_Current_Game_State>(facade).IsLobby() &&
		   !windows.HasSomeWindow() && !windows.IsOneWaiting() &&
		   Get<Proxy_Player_Playthrough_Progress>(facade).IsPromoWindowViewed(bank.data.piggyBankId);
}

// The hint lets the player press nothing but the icon, so it is removed when the icon disappears or moves. It comes
// back later.
void Mediator_Piggy_Bank::RefreshHint()
{
	// The player has pressed the icon, and the hint fades away by itself.
	if (Get<Proxy_Piggy_Bank>(facade).data.completedPiggyBankTutorial)
		return;
	Node bank = FindPromotionIcon(icon_id);
	if (bank && !IsHintNeeded())
		bank = {};
	if (hintedAt && (!bank || bank.WorldPosition() != hintedAt))
	{
		facade.RemoveMediator(Mediator_Tutorial_Overlay::Name);
		hintedAt.reset();
	}
	else if (bank && !hintedAt && LoadAndRegisterWindowIfNotPresent<Mediator_Tutorial_Overlay>(facade))
	{
		hintedAt = bank.WorldPosition();
		SendNotification(Mediator_Tutorial_Overlay::ShowTutorialHint, bank);
	}
}
