#pragma once

#include "platform/app/async.h"
#include "platform/scene/tween.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <optional>

// Animates the closet. It fades in while its icons pop up one after the other. When the player selects a look, the
// figure leaves on one side and comes back from the other wearing it. Meanwhile, only the latest selection is queued.
class Behaviour_Common_Closet_Animation : public Component
{
public:
	struct AnimationQueueInfo
	{
		Node fullbody;
		std::function<void()> AssignCallback;
		std::function<void()> FinalAction;
		// The pictures of the new look, unpacked while the figure leaves.
		std::vector<Picture> pictures;
	};

	void Parts(View_Parts& parts) override;
	void Disabled() override { StopChange(); }

	void SetActive(
		bool isActive, std::function<void()> onComplete, const Node& fullbody, std::vector<Node> activeIcons);
	void SetSomethingWithAnimation(AnimationQueueInfo change, bool moveToRight);
	bool IsChanging() const { return _animationInQueue || !changing.IsDone(); }
	// Completes a running fade-out at once, so that the closet can be opened again.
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

// An older picker of bodies, which a view may use with toggles of its own. The toggles are named after the bodies.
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
