/*
 * Moves objects over time, frame by frame. A tween joins the running list as soon as it is made;
 * StepTweens then adds the passed time to its moment, and GoTo turns the moment into a run and a
 * progress from 0 to 1 for Show. A sequence is itself such a tween, whose Show moves its own time
 * line and from there calls GoTo on the tweens inside, which have left the list. Handles and the
 * list share each state, so a finished tween can be rewound while a handle remains. Callbacks may
 * kill, start or restart tweens at nearly any point, which is why the code checks IsDead so often.
 */
#include "platform/scene/tween.h"

#include "platform/app/async.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/app/frame.h"
#include "platform/qt/item.h"
#include "platform/services/crash_report.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <optional>
#include <string>

// The state of a tween. Its moment is counted on the tween's own time line, which begins with the delay and contains
// all runs.
struct Tween::State
{
	virtual ~State() = default;
	virtual double Duration() const = 0;
	// Brings the object to a point of one run, from 0 to 1.
	virtual void Show(float progress, bool withCalls) = 0;
	// Before another run begins.
	virtual void EndRun(bool /*withCalls*/) {}
	virtual bool IsFoundBy(const Node& object) const { return target == object; }
	virtual void Kill();
	// Back to the beginning, without callbacks.
	virtual void Reset();

	void GoTo(double newMoment, bool withCalls);
	void Step();
	void End(bool completed);

	// A delay of 0.5 and three runs of 2 seconds make 6.5. An endless tween has an infinite
	// length, which GoTo refuses, so completing it does nothing.
	double Length() const { return loops < 0 ? std::numeric_limits<double>::infinity() : delay + loops * Duration(); }
	double Now() const { return isUnscaled ? UnscaledTime() : GameTime(); }
	bool IsDead() const { return isKilled || !target; }
	// Puts lastStep ahead of the frame's clock by the time already spent in this frame, so that
	// the first step doesn't count time from before the start.
	void StartClock() { lastStep = Now() + TimeSinceFrame() * (isUnscaled ? 1 : TimeScale()); }

	Node target;
	std::string id;
	Easing easing;
	double delay = 0;
	std::int64_t loops = 1;
	bool isBackAndForth = false;
	bool isUnscaled = false;
	bool isReversed = false;
	std::function<void()> onStart;
	std::function<void()> onComplete;
	std::function<void()> onKill;
	std::optional<Completion<bool>> ended;

	double moment = 0;
	double lastStep = 0;
	std::int64_t run = 0;
	bool isListed = false;
	bool isInSequence = false;
	bool isPlaying = false;
	bool isStarted = false;
	bool isOver = false;
	bool isKilled = false;
};

namespace
{
using State = Tween::State;

// All playing and paused tweens except those in sequences, in the order of their start.
std::vector<std::shared_ptr<State>> running;

// Calls a copy, because the callback may set another callback on its tween.
void Call(std::function<void()> call)
{
	if (call)
		Guarded(call);
}

void Start(const std::shared_ptr<State>& tween)
{
	if (tween->isInSequence)
		return;
	tween->StartClock();
	tween->isPlaying = true;
	// A paused tween may still be in the list, and a second entry would step it twice in a frame.
	if (!std::exchange(tween->isListed, true))
		running.push_back(tween);
}

bool IsPending(const State& tween)
{
	return !tween.isInSequence && !tween.isOver && !tween.isKilled;
}

// Applies the action to all pending tweens for which isMeant is true. Their callbacks may start and end other tweens
// meanwhile.
template <typename Is_Meant, typename Action>
void ForPending(Is_Meant isMeant, Action action)
{
	// Works on a copy, because callbacks may add to the list. The second check skips tweens that
	// an earlier action has ended.
	std::vector<std::shared_ptr<State>> meant;
	std::ranges::copy_if(running, std::back_inserter(meant), isMeant);
	for (const auto& tween : meant)
		if (IsPending(*tween))
			action(*tween);
}

auto MadeFor(const Node& target)
{
	// Refers to the caller's handle, so the result mustn't outlive the call. An empty handle finds
	// nothing.
	return [&target](const auto& tween) { return target && tween->IsFoundBy(target); };
}

auto Named(std::string_view id)
{
	return [id](const auto& tween) { return tween->id == id; };
}

constexpr auto kill = [](State& tween) { tween.Kill(); };
constexpr auto complete = [](State& tween) { tween.GoTo(tween.Length(), false); };

struct Value_Tween : State
{
	double duration = 0;
	std::function<Tween::Motion()> start;
	Tween::Motion motion;

	double Duration() const override { return duration; }
	void Show(float progress, bool) override
	{
		// The motion is made when something is first shown, normally after the delay. It outlives
		// Reset, so a restarted tween repeats the same motion.
		if (!motion)
			motion = start();
		motion(progress, easing);
	}
};
}

void Tween::State::Kill()
{
	// Set before anything is called, so that a callback that kills the tween again returns here.
	if (std::exchange(isKilled, true))
		return;
	End(false);
	if (target && !isOver)
		Call(onKill);
}

void Tween::State::End(bool completed)
{
	isPlaying = false;
	// Emptied before it is set, so that it is set once and a task that goes on from here can wait
	// anew.
	if (ended)
		std::exchange(ended, {})->Set(completed);
}

void Tween::State::Reset()
{
	// A tween that hasn't started has nothing to take back, and Show would make its motion too
	// early.
	if (isStarted && target)
		Show(0, false);
	moment = 0;
	run = 0;
	isStarted = false;
	isOver = false;
}

void Tween::State::Step()
{
	if (!target)
		return Kill();
	const double now = Now();
	double passed = std::max(0., now - lastStep);
	// What opens takes long to draw for the first time. That doesn't count, or its movement would begin in the middle.
	constexpr double beginning = 1 / 30.;
	if (moment < beginning && !ClocksAreMovedByFrames())
		passed = std::min(passed, beginning);
	// A first frame of 0.2 seconds thus moves the tween by 1/30, and the rest is dropped. The
	// maximum keeps a lastStep that StartClock has put ahead of now.
	lastStep = std::max(now, lastStep);
	try
	{
		GoTo(moment + passed, true);
	}
	catch (...)
	{
		// A tween whose motion throws would otherwise throw again in every frame.
		Kill();
		throw;
	}
}

void Tween::State::GoTo(double newMoment, bool withCalls)
{
	// withCalls matters only to the calls inside a sequence: onStart and onComplete run either
	// way.
	const double length = Length();
	if (IsDead() || newMoment == std::numeric_limits<double>::infinity())
		return;
	// Rounding leaves sums of frame times a little short.
	const bool isAtEnd = newMoment >= length - 1e-6;
	moment = isAtEnd ? length : std::max(newMoment, 0.);
	// Once started, a tween goes on from here even before its delay is over, so that a sequence
	// running backwards can bring the object back to the beginning.
	if (!isStarted && moment < delay - 1e-6)
		return;
	if (!std::exchange(isStarted, true))
		Call(onStart);

	const double duration = Duration();
	// With a delay of 0.5 and runs of 2 seconds, moment 4 gives 1.75: run 1 at progress 0.75, or
	// 0.25 when it goes back and forth. The end counts as progress 1 of the last run, not as
	// progress 0 of one more.
	const double runs = duration > 0 ? std::max(moment - delay, 0.) / duration : 1;
	const std::int64_t newRun = isAtEnd ? loops - 1 : std::int64_t(runs);
	// A long step may go through several runs.
	for (; run < newRun && !IsDead(); ++run)
		EndRun(withCalls);
	run = newRun;
	const float progress = isAtEnd ? 1 : float(runs - double(run));
	if (!IsDead())
		Show(isBackAndForth && run % 2 == 1 ? 1 - progress : progress, withCalls);

	// isOver follows every move, so a tween that was taken back from its end can complete again,
	// while one that stays there doesn't repeat onComplete.
	if (IsDead() || std::exchange(isOver, isAtEnd) || !isAtEnd)
		return;
	// Comes before onComplete, because it clears isPlaying and would stop a tween that the
	// callback restarts.
	End(true);
	Call(onComplete);
}

Tween::Tween(const Node& target, double seconds, std::function<Motion()> start)
{
	const auto tween = std::make_shared<Value_Tween>();
	tween->target = target;
	tween->duration = std::max(seconds, 0.);
	tween->start = std::move(start);
	state = tween;
	Start(state);
}

Tween::operator bool() const
{
	return state && !state->isKilled;
}

Tween& Tween::SetEase(Easing easing)
{
	// Gives the same result whether From is called before or after this.
	state->easing = state->isReversed ? easing.Reversed() : easing;
	return *this;
}

Tween& Tween::Delay(double seconds)
{
	// Delay and loops must be set before the tween goes into a sequence, which reads its length
	// once, on insertion.
	state->delay = std::max(seconds, 0.);
	return *this;
}

Tween& Tween::Loops(int count, bool backAndForth)
{
	state->loops = count == 0 ? 1 : count;
	state->isBackAndForth = backAndForth;
	return *this;
}

Tween& Tween::Unscaled()
{
	state->isUnscaled = true;
	// The two clocks can't be compared, so lastStep is taken anew from the other one.
	state->StartClock();
	return *this;
}

Tween& Tween::Id(std::string_view id)
{
	state->id = id;
	return *this;
}

Tween& Tween::From()
{
	if (!std::exchange(state->isReversed, true))
		state->easing = state->easing.Reversed();
	// Shown at once, so that the object doesn't wait at its old place for the delay or the next
	// frame.
	if (state->target)
		state->Show(0, false);
	return *this;
}

Tween& Tween::OnStart(std::function<void()> call)
{
	state->onStart = std::move(call);
	return *this;
}

Tween& Tween::OnComplete(std::function<void()> call)
{
	state->onComplete = std::move(call);
	return *this;
}

Tween& Tween::OnKill(std::function<void()> call)
{
	state->onKill = std::move(call);
	return *this;
}

void Tween::Kill() const
{
	if (state)
		state->Kill();
}

void Tween::Complete(bool withCalls) const
{
	if (state && !state->isOver)
		state->GoTo(state->Length(), withCalls);
}

void Tween::Play() const
{
	// A finished tween must be rewound first. Start also resets the clock, so the time of a pause
	// doesn't count.
	if (*this && !state->isOver && !state->isPlaying)
		Start(state);
}

void Tween::Pause() const
{
	if (state)
		state->isPlaying = false;
}

void Tween::Rewind() const
{
	if (!*this)
		return;
	Pause();
	state->Reset();
}

void Tween::Restart() const
{
	Rewind();
	Play();
}

bool Tween::IsPlaying() const
{
	return state && state->isPlaying;
}

Task<bool> Tween::Ended() const
{
	// A finished tween gives true at once, a killed one or an empty handle false.
	if (!*this || state->isOver)
	{
		const Completion<bool> known;
		known.Set(bool(*this));
		return known.Result();
	}
	if (!state->ended)
		state->ended.emplace();
	return state->ended->Result();
}

// The time line of a sequence: its tweens and calls, in the order of time.
struct Sequence::Line : Tween::State
{
	struct Entry
	{
		double at = 0;
		std::shared_ptr<State> tween = {};
		std::function<void()> call = {};
		bool isCalled = false;
	};
	std::vector<Entry> entries;
	// The moments at which a tween or call starts or ends. A long step stops at each of them, so that all callbacks run
	// in order.
	std::vector<double> marks;
	double length = 0;
	double lastStart = 0;
	// Before every entry, so that those at 0 are still ahead of the first move.
	double position = -1;

	double Duration() const override { return length; }
	// Killing or completing by object passes a sequence over, even for its owner; its id finds it.
	bool IsFoundBy(const Node&) const override { return false; }

	void Insert(double at, Entry entry, double duration)
	{
		entry.at = lastStart = std::max(at, 0.);
		length = std::max(length, entry.at + duration);
		entries.insert(std::ranges::upper_bound(entries, entry.at, {}, &Entry::at), std::move(entry));
	}

	void Mark(double at) { marks.insert(std::ranges::upper_bound(marks, at), at); }

	void InsertTween(double at, const std::shared_ptr<State>& tween)
	{
		if (!tween)
			return;
		if (tween->loops < 0)
		{
			EngineWarning("A tween without end can't be part of a sequence: it runs once");
			tween->loops = 1;
		}
		// StepTweens now drops the tween from the list, and from here on the sequence moves it.
		tween->isInSequence = true;
		tween->isPlaying = false;
		at = std::max(at, 0.);
		Mark(at + tween->delay);
		Mark(at + tween->Length());
		// The marks of an inner sequence move to the outer time line: inserted at 2 with a delay
		// of 0.5, its mark at 1 becomes 3.5.
		if (const auto* line = dynamic_cast<const Line*>(tween.get()))
			for (const double mark : line->marks)
				Mark(at + tween->delay + mark);
		Insert(at, {.tween = tween}, tween->Length());
	}

	void InsertCall(double at, std::function<void()> call)
	{
		Mark(std::max(at, 0.));
		Insert(at, {.call = std::move(call)}, 0);
	}

	void Show(float progress, bool withCalls) override
	{
		// Easings that overshoot are cut to the time line. A step from 1 to 3 with marks at 1.5
		// and 2 moves to 1.5, 2 and 3; a step backwards is made in one move.
		const double to = std::clamp(double(easing(progress)), 0., 1.) * length;
		for (std::size_t i = 0; i < marks.size() && !IsDead(); ++i)
			if (marks[i] > position && marks[i] < to)
				Move(marks[i], withCalls);
		Move(to, withCalls);
	}

	void Move(double to, bool withCalls)
	{
		// Backwards, the entries go in reverse, so that of several tweens on one object the
		// earliest has the last word.
		const bool isForward = to >= std::exchange(position, to);
		for (std::size_t i = 0; i < entries.size() && !IsDead(); ++i)
			Move(entries[isForward ? i : entries.size() - 1 - i], withCalls);
	}

	void Move(Entry& entry, bool withCalls)
	{
		// For a tween of length 1 at 2, position 2.5 shows its middle and 4 its end, once. Going
		// back to 1 gives -1, which GoTo raises to 0.
		const double moment = position - entry.at;
		if (!entry.tween)
		{
			// Going back before a call clears its mark, so the next pass forwards calls it again.
			const bool wasCalled = std::exchange(entry.isCalled, moment >= 0);
			if (entry.isCalled && !wasCalled && withCalls)
				Call(entry.call);
		}
		else if (moment >= 0 ? !entry.tween->isOver || moment < entry.tween->Length() : entry.tween->isStarted)
			entry.tween->GoTo(moment, withCalls);
	}

	void EndRun(bool withCalls) override
	{
		// Finishes the run at the end it was heading for. Without a way back, the entries must be
		// fresh for the next run.
		Show(isBackAndForth && run % 2 == 1 ? 0 : 1, withCalls);
		if (!isBackAndForth)
			ResetEntries();
	}

	void Reset() override
	{
		ResetEntries();
		// Keeps State::Reset from showing position 0, which would mark the calls there as done
		// without running them.
		isStarted = false;
		State::Reset();
	}

	void ResetEntries()
	{
		for (auto entry = entries.rbegin(); entry != entries.rend(); ++entry)
		{
			entry->isCalled = false;
			if (entry->tween)
				entry->tween->Reset();
		}
		position = -1;
	}

	void Kill() override
	{
		if (isKilled)
			return;
		// Marks the sequence dead first, so that its loops stop even if an inner onKill runs code.
		State::Kill();
		for (std::size_t i = 0; i < entries.size(); ++i)
			if (entries[i].tween)
				entries[i].tween->Kill();
	}
};

Sequence::Sequence(const Node& owner)
{
	state = std::make_shared<Line>();
	state->target = owner;
	state->easing = Ease::linear;
	Start(state);
}

Sequence::Line& Sequence::GetLine() const
{
	return static_cast<Line&>(*state);
}

Sequence& Sequence::Append(const Tween& tween)
{
	return Insert(GetLine().length, tween);
}

Sequence& Sequence::Join(const Tween& tween)
{
	return Insert(GetLine().lastStart, tween);
}

Sequence& Sequence::Insert(double at, const Tween& tween)
{
	GetLine().InsertTween(at, tween.GetState());
	return *this;
}

Sequence& Sequence::AppendWait(double seconds)
{
	// Taken before the length grows, so a tween joined after a wait starts together with the wait.
	GetLine().lastStart = GetLine().length;
	GetLine().length += std::max(seconds, 0.);
	return *this;
}

Sequence& Sequence::AppendCall(std::function<void()> call)
{
	return InsertCall(GetLine().length, std::move(call));
}

Sequence& Sequence::InsertCall(double at, std::function<void()> call)
{
	GetLine().InsertCall(at, std::move(call));
	return *this;
}

void KillTweens(const Node& target)
{
	ForPending(MadeFor(target), kill);
}

void KillTweens(std::string_view id)
{
	ForPending(Named(id), kill);
}

void CompleteTweens(const Node& target)
{
	ForPending(MadeFor(target), complete);
}

void CompleteTweens(std::string_view id)
{
	ForPending(Named(id), complete);
}

void StepTweens(const Item* top)
{
	// A tween that starts during this step takes its first step in the next frame.
	const std::size_t count = running.size();
	for (std::size_t i = 0; i < count; ++i)
	{
		// Holds the tween through its step and doesn't depend on the list, whose storage may move
		// when a callback starts another tween.
		const std::shared_ptr<State> tween = running[i];
		if (tween->isPlaying && Item::IsBelow(tween->target.GetItem(), top))
			Guarded([&tween] { tween->Step(); });
	}
	std::erase_if(running, [](const auto& tween) {
		// A count above 1 means that a handle or a sequence still holds the tween. Clearing
		// isListed lets a later Restart enter it again.
		const bool canGoOn = tween->isPlaying || tween.use_count() > 1;
		tween->isListed = IsPending(*tween) && canGoOn;
		// No handle is left that could start it again, so the tasks that await its end go on.
		if (!canGoOn)
			tween->End(false);
		return !tween->isListed;
	});
}

void DropTweens()
{
	// Only marks the tweens: no onKill is called and no waiting task is told.
	for (const auto& tween : std::exchange(running, {}))
		tween->isKilled = true;
}
