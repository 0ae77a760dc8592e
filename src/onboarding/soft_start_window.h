/*
 * Declares the mediator between the onboarding window and its model: it holds a reference to each,
 * shows the step that the player has reached and takes in the outcome of a step through private
 * handlers.
 */
#pragma once

#include "onboarding/soft_start.h"
#include "onboarding/soft_start_view.h"

// Leads through the steps of the model.
class Mediator_UI_Soft_Start_Window : public Mediator_UI_Window
{
public:
	static constexpr char Name[] = "Mediator_UI_Soft_Start_Window";
	static constexpr Window_Source source{"Window_UI_Soft_Start"};
	static constexpr Topic<> TryContinueSoftStartStory{"TryContinueSoftStartStory"};

	Mediator_UI_Soft_Start_Window(Window_UI_Soft_Start& window, Facade& facade);

	// At the step where the player is.
	void Show();
	void Close(std::function<void()> onComplete) override;
	void OnRemove() override;

private:
	void ShowStep();
	void ShowNextStep(const std::string& tag = {});
	void ShowBooks();
	void ShowAnswers(const std::string& content);
	void LoadBook();
	void ShowLobby();
	void FadeOut(std::function<void()> then);
	void ReturnToLobby();

	void Report(SoftStartAnalyticsEvent event) const;
	void OnScratched();
	void OnDressed();
	Task<> TakeReward();
	void OnBookSelected(const std::string& genre, const std::string& bookId);
	void OnSkipped();

	// Both are bound once, in the constructor, so a mediator keeps the same window and model for
	// its whole life.
	const Ref<Window_UI_Soft_Start> _window;
	Proxy_Soft_Start& _proxy;
};
