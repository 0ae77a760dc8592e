#pragma once

#include "assets/localized_text.h"
#include "platform/scene/figure.h"
#include "platform/scene/scroll.h"
#include "shop/purchase_records.h"
#include "ui/widgets/reward_widgets.h"
#include "ui/window/window.h"

struct VO_Piggy_Bank_Proxy;

// How full the bank is, with a mark at each checkpoint.
class Bar_Promo_Custom_Progress : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void SetData(const VO_Piggy_Bank_Proxy& bank) const;

private:
	Text value;
	Slider fill;
	Node checkpointRoot;
	Template checkpoint;
};

// A question mark that opens an explanation of the piggy bank.
class Panel_Piggy_Bank_Tips : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Enabled() override { tipsContent->GetNode().SetActive(false); }

private:
	void OnClickTips() const;

	Ref<Window_Common_Closable> tipsContent;
	Node tipsContentText1;
	Node tipsContentText2;
};

// Called when the player taps the bank. Opens the window that sells the full bank, or else the one that says what fills
// it.
void OpenPiggyBank(Facade& facade);
// Opens the window that pays out a bank, if the player has bought one.
void OpenBoughtPiggyBank(Facade& facade);

// A row that says what fills the bank, and with how many diamonds.
class View_Info_Window_Reward : public Component
{
public:
	void Parts(View_Parts& parts) override;

	Text description;
	Text amount;
	Node line;
};

class Mediator_UI_Piggy_Bank_Info_Window;

class Window_UI_Piggy_Bank_Info : public Window_View<Window_UI_Piggy_Bank_Info, Mediator_UI_Piggy_Bank_Info_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Figure chest;
	Ref<Bar_Promo_Custom_Progress> progressBar;
	Ref<Scroll_View> scrollRect;
	Node rewardsRoot;
	Template rewardView;
};

class Mediator_UI_Piggy_Bank_Info_Window
	: public Window_Mediator<Mediator_UI_Piggy_Bank_Info_Window, Window_UI_Piggy_Bank_Info>
{
public:
	static constexpr char Name[] = "Mediator_UI_Piggy_Bank_Info_Window";
	static constexpr Window_Source source{"Window_UI_Piggy_Bank_Info"};
	using Window_Mediator::Window_Mediator;

	void Show();
};

class Mediator_UI_Piggy_Bank_Promo_Window;

class Window_UI_Piggy_Bank_Promo : public Window_View<Window_UI_Piggy_Bank_Promo, Mediator_UI_Piggy_Bank_Promo_Window>
{};

// Announces a new piggy bank.
class Mediator_UI_Piggy_Bank_Promo_Window
	: public Window_Mediator<Mediator_UI_Piggy_Bank_Promo_Window, Window_UI_Piggy_Bank_Promo>
{
public:
	static constexpr char Name[] = "Mediator_UI_Piggy_Bank_Promo_Window";
	static constexpr Window_Source source{"Window_UI_Piggy_Bank_Promo"};
	static constexpr Topic<> OnPiggyBankPromoWindowClosed{"OnPiggyBankPromoWindowClosed"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Renew() override;
	void Close(std::function<void()> onComplete) override;
};

class Mediator_UI_Piggy_Bank_Checkpoint_Window;

class Window_UI_Piggy_Bank_Checkpoint
	: public Window_View<Window_UI_Piggy_Bank_Checkpoint, Mediator_UI_Piggy_Bank_Checkpoint_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Node art;
	Ref<Bar_Promo_Custom_Progress> progressBar;
	Ref<Reward_Tile> rewardAmount;
};

// Gives the player the free reward of a checkpoint.
class Mediator_UI_Piggy_Bank_Checkpoint_Window
	: public Window_Mediator<Mediator_UI_Piggy_Bank_Checkpoint_Window, Window_UI_Piggy_Bank_Checkpoint>
{
public:
	static constexpr char Name[] = "Mediator_UI_Piggy_Bank_Checkpoint_Window";
	static constexpr Window_Source source{"Window_UI_Piggy_Bank_Checkpoint"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Close(std::function<void()> onComplete) override;
	void OnGet();
};

class Mediator_UI_Piggy_Bank_Buyout_Window;

class Window_UI_Piggy_Bank_Buyout
	: public Window_View<Window_UI_Piggy_Bank_Buyout, Mediator_UI_Piggy_Bank_Buyout_Window>
{
public:
	void Parts(View_Parts& parts) override;

	Ref<Key_Localized_Text> description;
	Ref<Reward_Tile> diamondsTotal;
	Node bonus;
	Ref<Reward_Tile> diamondsBonus;
	Text unlockPrice;
};

class Mediator_UI_Piggy_Bank_Buyout_Window
	: public Window_Mediator<Mediator_UI_Piggy_Bank_Buyout_Window, Window_UI_Piggy_Bank_Buyout>
{
public:
	static constexpr char Name[] = "Mediator_UI_Piggy_Bank_Buyout_Window";
	static constexpr Window_Source source{"Window_UI_Piggy_Bank_Buyout"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void Renew() override;
	void OnButtonClick();

private:
	Executor_Purchase sold;
};

class Mediator_UI_Piggy_Bank_Final_Window;

class Window_UI_Piggy_Bank_Final : public Window_View<Window_UI_Piggy_Bank_Final, Mediator_UI_Piggy_Bank_Final_Window>
{
public:
	void Parts(View_Parts& parts) override;
};

// Pays out the bank that the player has bought.
class Mediator_UI_Piggy_Bank_Final_Window
	: public Window_Mediator<Mediator_UI_Piggy_Bank_Final_Window, Window_UI_Piggy_Bank_Final>
{
public:
	static constexpr char Name[] = "Mediator_UI_Piggy_Bank_Final_Window";
	static constexpr Window_Source source{"Window_UI_Piggy_Bank_Final"};
	using Window_Mediator::Window_Mediator;

	void Show();
	void OnButtonPressed();
	// The window closes only by its button, which gives the player what he has paid for.
	bool CanCloseNow() const override { return false; }
	bool HasAnotherCloseButton() const override { return true; }
};
