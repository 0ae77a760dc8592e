#pragma once

#include "platform/app/async.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <optional>

// Moves the closet: it fades in while its looks pop up one after the other, and the figure leaves on one side and comes
// back from the other in what the player wants to see. While she is on her way, only the latest wish waits.
class Behaviour_Common_Closet_Animation : public Component
{
public:
	struct AnimationQueueInfo
	{
		Node fullbody;
		std::function<void()> AssignCallback;
		std::function<void()> FinalAction;
		// What she will wear: unpacked while she leaves.
		std::vector<Picture> pictures;
	};

	void Parts(View_Parts& parts) override;
	void Disabled() override { StopChange(); }

	void SetActive(
		bool isActive, std::function<void()> onComplete, const Node& fullbody, std::vector<Node> activeIcons);
	void SetSomethingWithAnimation(AnimationQueueInfo change, bool moveToRight);
	bool IsChanging() const { return _animationInQueue || !changing.IsDone(); }
	// Whoever opens the closet while it fades away finds it closed, and the scene behind it as it was.
	void DestroyFadeOutTweenSequenceIfExists() const { _fadeOutTweenSequence.Complete(true); }
	void SetTouchable(bool isTouchable) const { canvasGroup.SetBlocksTouches(isTouchable); }

private:
	void Show(std::function<void()> onComplete, const std::vector<Node>& activeIcons) const;
	void Hide(std::function<void()> onComplete, const Node& fullbody, const std::vector<Node>& activeIcons);
	Task<> ChangeFullbody(bool moveToRight);
	void StopChange();

	Node canvasGroup;
	Node fullbodyLeftPosition;
	Node fullbodyCenterPosition;
	Node fullbodyRightPosition;

	Any_Task changing;
	std::optional<AnimationQueueInfo> _animationInQueue;
	Sequence _fadeOutTweenSequence;
};

// An older picker of bodies, which a view may use with toggles of its own. They are named after the bodies.
class Animation_Look_Closet : public Component
{
public:
	void Parts(View_Parts& parts) override;

	void Enable(bool isEnabled, std::function<void()> onComplete);
	void OnPhenotypeChanged(const std::string& newPhenotype);
	void SetFullbodyLook(const std::string& newPhenotype) { phenotype = newPhenotype; }

private:
	void FadeInIconPanel() const;
	void FadeOutIconPanel() const;
	void PrepareObject(const std::string& newPhenotype);
	void FadeInLook(const std::string& newPhenotype);

	std::string phenotype = "H1";
	Node playerFullBody;
	Node leftPosition;
	Node centrePosition;
	Node rightPosition;
	Toggle_Group phenotypesToggleGroup;
	Node mainCanvasGroup;
	std::vector<Toggle> toggles;
	bool firstFadeIn = false;
};
