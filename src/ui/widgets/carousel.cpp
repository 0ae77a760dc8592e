/*
 * Lays panels side by side and glides to the one whose dot is on. The dots hold the target: a tap,
 * a swipe or MoveToPanel changes the chosen dot, and LateUpdate moves the content towards it frame
 * by frame. Update follows the drag, during which the scroll view moves the content itself. Panels
 * and dots must agree in number and order, so each change of the row goes through OnPanelsChanged.
 */
#include "ui/widgets/carousel.h"

#include "core/logger.h"
#include "platform/app/clock.h"
#include "platform/scene/ease.h"
#include "platform/scene/view.h"

#include <algorithm>
#include <cmath>

namespace
{
const Component_Class<Page_Dots> dotsClass;
const Component_Class<Carousel> carouselClass;

// From 0 to 1. Unlike SetNormalizedPosition, this also moves panels that the player can't swipe.
void ScrollTo(float position, const Scroll_View& panels)
{
	// Three panels of 400 with gaps of 50 make the content 1300 wide, of which 900 are hidden.
	// Position 0.5 then moves it by -450, just where the second panel begins.
	const float hidden = panels.content.Size().x - panels.GetNode().Size().x;
	panels.content.SetAnchoredPosition({-position * hidden, 0});
}
}

void Page_Dots::Parts(View_Parts& parts)
{
	parts("row", row);
	parts("dot", dot);
}

void Page_Dots::SetCount(int count)
{
	const auto wanted = std::size_t(std::max(0, count));
	// Dots are added and removed at the end, so the others keep their pages.
	for (; dots.size() > wanted; dots.pop_back())
		dots.back().Destroy();
	while (dots.size() < wanted)
		dots.emplace_back(Instantiate(dot, row));
}

void Page_Dots::Choose(int page) const
{
	if (page >= 0 && page < int(dots.size()))
		dots[std::size_t(page)].SetOn(true);
}

int Page_Dots::Chosen() const
{
	const auto chosen = std::ranges::find_if(dots, &Toggle::IsOn);
	return chosen == dots.end() ? 0 : int(chosen - dots.begin());
}

void Carousel::Parts(View_Parts& parts)
{
	parts("panels", scrollRect);
	parts("dots", pagination);
	parts.Value("panelsOffset", panelsOffset);
	parts.Value("smoothDampTime", smoothDampTime);
	parts.Value("gestureThreshold", gestureThreshold);
	parts.Value("maxOnePanelAtATime", maxOnePanelAtATime);
}

void Carousel::Created()
{
	_panels = scrollRect->content.Children();
	OnPanelsChanged();
}

void Carousel::Add(const Node& panel, int index)
{
	if (index < 0 || index > PanelsCount())
		index = 0;
	_panels.insert(_panels.begin() + index, panel);
	panel.SetParent(scrollRect->content);
	panel.SetActive(true);
	OnPanelsChanged();
}

void Carousel::Remove(const Node& panel)
{
	const auto found = std::ranges::find(_panels, panel);
	if (found == _panels.end())
	{
		Logger_Orvane::LogError("You're trying to remove a panel that hasn't been added");
		return;
	}
	_panels.erase(found);
	panel.SetActive(false);
	OnPanelsChanged();
}

void Carousel::OnPanelsChanged()
{
	UpdateLayout();
	// Must be read before SetCount, which may destroy the chosen dot. If the last of three panels
	// was the target and one goes, 2 becomes 1, the new last panel. With no panels left, Choose
	// gets -1 and ignores it.
	const int target = targetPanelId();
	pagination->SetCount(PanelsCount());
	pagination->Choose(std::min(target, PanelsCount() - 1));

	// A single panel stands still.
	const bool isSingle = PanelsCount() == 1;
	pagination->GetNode().SetActive(!isSingle);
	scrollRect->horizontal = !isSingle;
	// LateUpdate leaves a single panel alone, so any scrolling left over is undone here.
	if (isSingle)
		scrollRect->content.SetAnchoredPosition({0, 0});
}

// Each panel fills the window.
void Carousel::UpdateLayout() const
{
	const Vec2 window = scrollRect->GetNode().Size();
	const float step = window.x + panelsOffset;
	// No gap follows the last panel. For an empty row the sum would be negative.
	scrollRect->content.SetWidth(std::max(0.f, step * float(PanelsCount()) - panelsOffset));
	for (int i = 0; i < PanelsCount(); ++i)
	{
		const Node& panel = _panels[std::size_t(i)];
		panel.SetPivot({0, 0});
		panel.SetAnchorMin({0, 0});
		panel.SetAnchorMax({0, 0});
		if (const Graphic sized(panel); sized)
			sized.SetFit(false, false);
		panel.SetSizeDelta(window);
		panel.SetAnchoredPosition({float(i) * step, 0});
	}
}

void Carousel::MoveToPanel(int id, bool instant)
{
	// Without a jump this is all, as LateUpdate then glides to the new target. A jump isn't made
	// under the player's finger.
	pagination->Choose(id);
	if (!instant || _dragging)
		return;
	ScrollTo(TargetPosition(), *scrollRect);
	// Speed left from an earlier glide would carry the content past the target.
	_smoothDampVelocity = 0;
}

float Carousel::TargetPosition() const
{
	return PanelsCount() > 1 ? float(targetPanelId()) / float(PanelsCount() - 1) : 0;
}

int Carousel::GetCentralPanelId() const
{
	// lrint rounds halves to even.
	const float position = scrollRect->NormalizedPosition().x * float(PanelsCount() - 1);
	// Of three panels, position 0.7 gives 1.4 and so panel 1. An empty row gives 0.
	return std::clamp(int(std::lrint(position)), 0, std::max(0, PanelsCount() - 1));
}

void Carousel::Update()
{
	if (onUserInteractionStarted && PressBeganInThisFrame() &&
		std::ranges::any_of(
			ObjectsAt(FingerPosition()), [this](const Node& object) { return object.GetUp<Carousel>().Get() == this; }))
		onUserInteractionStarted();

	// A swipe ends without effect when the panels are locked meanwhile.
	const bool canSwipe = scrollRect->horizontal;
	// The state of the last frame is compared with the new one to find where a drag begins and
	// ends.
	const bool wasDragging = std::exchange(_dragging, canSwipe && scrollRect->IsDragging());
	if (_dragging && !wasDragging)
		_dragStartPanelId = GetCentralPanelId();
	if (!_dragging && wasDragging && canSwipe)
		OnDragEnded();
}

void Carousel::OnDragEnded()
{
	// The glide begins as fast as the finger was.
	_smoothDampVelocity = -scrollRect->velocity.x / std::max(1.f, scrollRect->content.Size().x);
	int id = GetCentralPanelId();
	// The content moves left towards later panels, hence the changed sign above. With a content
	// width of 1300, a velocity of -650 gives 0.5, which is over the default threshold and adds
	// one panel.
	if (std::abs(_smoothDampVelocity) >= gestureThreshold)
		id += _smoothDampVelocity > 0 ? 1 : -1;
	// A fast swipe from panel 0 that is released nearest to panel 1 would reach 2; the limit
	// brings it back to 1.
	if (maxOnePanelAtATime)
		id = std::clamp(id, _dragStartPanelId - 1, _dragStartPanelId + 1);
	MoveToPanel(std::max(0, std::min(id, PanelsCount() - 1)), false);
}

void Carousel::LateUpdate()
{
	if (_dragging || PanelsCount() < 2)
		return;
	// Stops the scroll view's own movement, which would work against the glide.
	scrollRect->velocity = {};
	const float position = SmoothDamp(
		scrollRect->NormalizedPosition().x, TargetPosition(), _smoothDampVelocity, smoothDampTime, float(FrameTime()));
	ScrollTo(position, *scrollRect);
}
