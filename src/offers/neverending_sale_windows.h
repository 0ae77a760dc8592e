#pragma once

#include "assets/localized_text.h"
#include "offers/neverending_sale_blocks.h"
#include "platform/scene/figure.h"
#include "ui/widgets/countdown.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/screen_window.h"

// One pack of the sale.
class NesCard : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void Show(const VO_Neverending_Sale_Pack& pack, bool isLocked) const;
	void ShowPrice(const VO_Neverending_Sale_Pack& pack) const;
	// Returns the animation in which the lock opens. After it, the pack can be taken.
	Sequence Unlock() const;
	void ShakeLock();

	std::function<void()> onPressed;
	// Lies over a locked card.
	Node shadow;

private:
	Ref<Key_Localized_Text> postscript;
	Node items;
	Template itemTemplate;
	Node isFree;
	Ref<Price_Button> availableButton;
	Node lockedButton;
	Text lockedButtonText;
	Figure lockSpine;
	Tween shaking;
};

class Mediator_UI_Nes_Main_Window;

class Window_UI_Nes_Main : public Window_View<Window_UI_Nes_Main, Mediator_UI_Nes_Main_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Countdown> countdown;
	// From the top down.
	std::vector<Ref<NesCard>> cards;
	Node timerArrow;
	// The front of the envelope lies over the cards, its back behind them.
	Node envelope;
	Node envelopeZBack;
	Node envelopeTopClosed;
	Node envelopeTopOpened;
	Node envelopeOutToPoint;
	Node envelopeInFromPoint;
};

// The next three packs. When one is taken the others move up, and another one comes out of the envelope.
class Mediator_UI_Nes_Main_Window : public Screen_Mediator<Mediator_UI_Nes_Main_Window, Window_UI_Nes_Main>
{
public:
	static constexpr char Name[] = "Mediator_UI_Nes_Main_Window";
	static constexpr Window_Source source{"Window_UI_Nes_Main"};
	Mediator_UI_Nes_Main_Window(Window_UI_Nes_Main& window, Facade& facade);

	void Show();
	void Renew() override;
	void Close(std::function<void()> onComplete) override;
	// Moves the cards up if the player has the first pack now.
	void MoveOn();

private:
	void ShowCards();
	void TakeFirst();
	void TakeOutNext();
	void PutIntoEnvelope(const NesCard& card) const;
	void PutEnvelope(Vec2 position) const;
	void FirstIsSeen();
	void TellWhenOver() const;

	// Where the cards stand, and how large they are there.
	struct Slot
	{
		Vec2 position;
		Vec2 scale;
	};
	std::vector<Slot> slots;
	// The number of the pack on the first card.
	int firstPack = -1;
	Sequence sequence;
	bool isMoving = false;
};

class Mediator_UI_Nes_Promo_Window;

class Window_UI_Nes_Promo : public Window_View<Window_UI_Nes_Promo, Mediator_UI_Nes_Promo_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Figure spine;
};

// Announces a new sale.
class Mediator_UI_Nes_Promo_Window : public Window_Mediator<Mediator_UI_Nes_Promo_Window, Window_UI_Nes_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Nes_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Nes_Promo"};
	static constexpr Topic<> NeverendingSalePromoWindowClosed{"NeverendingSalePromoWindowClosed"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Close(std::function<void()> onComplete) override;
	void OnButtonClick();
};

class Mediator_UI_Nes_Info_Window;

class Window_UI_Nes_Info : public Window_View<Window_UI_Nes_Info, Mediator_UI_Nes_Info_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Countdown> countdown;
};

class Mediator_UI_Nes_Info_Window : public Window_Mediator<Mediator_UI_Nes_Info_Window, Window_UI_Nes_Info>
{
public:
	static constexpr char Name[] = "Mediator_UI_Nes_Info_Window";
	static constexpr Window_Source source{"Window_UI_Nes_Info"};
	using Window_Mediator::Window_Mediator;

	void Show();
};

class Mediator_UI_Nes_Completion_Window;

class Window_UI_Nes_Completion : public Window_View<Window_UI_Nes_Completion, Mediator_UI_Nes_Completion_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Figure spine;
};

// Tells the player that the sale is over.
class Mediator_UI_Nes_Completion_Window
	: public Window_Mediator<Mediator_UI_Nes_Completion_Window, Window_UI_Nes_Completion>
{
public:
	static constexpr char Name[] = "Mediator_UI_Nes_Completion_Window";
	static constexpr Window_Source source{"Window_UI_Nes_Completion"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Close(std::function<void()> onComplete) override;
};
