/*
 * Plays a reward as one timed sequence: the picture and the amount grow into place, copies of the
 * picture fly to a counter, and the counter goes up to the new balance. Show() stops the last run,
 * resets the nodes and lets Reveal(), Fly(), Count() and FadeAway() insert their tweens at
 * absolute times, so that they can overlap. LeaveCounter() appends to the end of what is there, so
 * it must come after them. They share _sequence and the rest positions that Created() reads from
 * the view.
 */
#include "wallet/reward_animation.h"

#include "platform/app/device.h"
#include "platform/scene/view.h"
#include "sound/game_sounds.h"

static const Component_Class<Animation_Reward> animation;

namespace
{
// When the parts of the animation begin, in seconds.
constexpr double settled = 0.4;
constexpr double revealed = 1;
constexpr double take_off = revealed + 0.8;
// How long a number takes to count, in all its steps.
constexpr double counting = 0.2;
constexpr double landing_punch = 0.45;
constexpr int copies_ahead = 6;

// At most 20 steps, so that large numbers also count within the fixed time. An amount of 4 takes 4
// steps, 15 takes 6 and 50 takes 20.
int StepsFor(int amount)
{
	return amount < 6 ? amount : amount < 20 ? 6 : 20;
}

// The scale at which the node looks as wide as the other one.
float ScaleToCover(const Node& node, const Node& other)
{
	// Only the parent's scale matters, as the result replaces the node's own. If the other node
	// looks 60 wide and this one is 200 wide under a parent of scale 1, the result is 0.3. The
	// lower limit of 1 prevents a division by zero.
	const float parentScale = node.Parent().WorldScale().x;
	return other.Size().x * other.WorldScale().x / std::max(1.f, node.Size().x * parentScale);
}
}

Picture PictureOf(Currency currency)
{
	static const std::map<Currency, std::string_view> drawings = {
		{Currency::Keys, "key"},
		{Currency::Token, "token"},
		{Currency::lifa_piao, "haircut_ticket"},
		{Currency::quantaofuzhuang_piao, "outfit_ticket"},
		{Currency::xuanze_piao, "choice_ticket"},
		{Currency::Flowers, "flower"},
	};
	// A currency without a row, such as Diamonds or DayPass, gets the diamond.
	const auto drawing = drawings.find(currency);
	return LoadPicture("rewards/" + std::string(drawing == drawings.end() ? "diamond" : drawing->second));
}

void Animation_Reward::Parts(View_Parts& parts)
{
	parts("background", background);
	parts("topVeil", topVeil);
	parts("animatedOverlay", animatedOverlay);
	parts("animatedGlowBack", animatedGlowBack);
	parts("animatedGlowFront", animatedGlowFront);
	parts("topMenuCounter", topMenuCounter);
	parts("title", title);
	parts("resourceImage", resourceImage);
	parts("centerStarsParticles", centerStarsParticles);
	parts("rewardText", rewardText);
	parts("flyingImage", flyingImage);
	parts("flyingImages", flyingImages);
}

void Animation_Reward::Created()
{
	_resourceImagesPool = Pool_Template<Image>(flyingImage, flyingImages, copies_ahead);
	// Read before any run moves the nodes, since each run must end at these places.
	imageCenter = resourceImage.Position();
	textCenter = rewardText.Position();
}

void Animation_Reward::HideAll() const
{
	// topVeil and the counter are missing here because Show() sets their alpha itself.
	for (const Node& part : std::initializer_list<Node>{
			 background, animatedOverlay, animatedGlowBack, animatedGlowFront, title, resourceImage, rewardText})
		part.SetAlpha(0);
	centerStarsParticles.Stop();
	topMenuCounter->particles.Stop();
}

void Animation_Reward::Show(int oldValue, int newValue, std::function<void()> onFinished)
{
	// A balance that fell counts as a reward of 0, and the counter then stays at oldValue.
	const int amount = std::max(0, newValue - oldValue);
	const int steps = StepsFor(amount);
	// Integer division: 50 in 20 steps gives 2 a step. Count() makes up for the remainder with its
	// last call.
	const int step = steps > 0 ? amount / steps : 0;
	Abort();
	HideAll();
	topVeil.SetActive(!_barCounter);
	topVeil.SetAlpha(0);
	topMenuCounter->GetNode().SetAlpha(1);
	// An aborted punch may have left the icon enlarged, and FlyOne() measures it to find the size
	// at which the copies land.
	topMenuCounter->icon.SetScale(1);
	topMenuCounter->amount.SetText(std::to_string(oldValue));
	rewardText.SetText(std::to_string(amount));
	PutOnStart();

	_sequence = Sequence(GetNode());
	_sequence.Unscaled();
	Reveal();
	const bool isLarge = amount > 10;
	const Particles& sparks = topMenuCounter->particles;
	sparks.SetSpeed(isLarge ? 400 : 300, isLarge ? 600 : 500);
	sparks.SetLifetime(isLarge ? 0.5f : 0.3f, isLarge ? 0.8f : 0.6f);
	sparks.SetDuration(isLarge ? 0.2f : 0.1f);
	sparks.SetRate(isLarge ? 300 : 200);
	const double flight = isLarge ? Fly(20, 0.35) : Fly(7, 0.25);
	// With a flight of 0.7 s this is 0.8 + 0.7 + 0.45 = 1.95 s. The counter then starts to count
	// 1.45 s after take_off, when the last copy has landed and the punch is over.
	const double length = take_off - revealed + flight + landing_punch;
	Count(rewardText, amount, -step, 0, take_off);
	_sequence.Insert(take_off + counting, FadeTo(Node(rewardText), 0, 0.3));
	Count(topMenuCounter->amount, oldValue, step, oldValue + amount, take_off + length - 0.5);
	FadeAway(length);
	LeaveCounter();
	_sequence.OnComplete(std::move(onFinished));
}

void Animation_Reward::Abort()
{
	_sequence.Kill();
	_resourceImagesPool.ReleaseAll();
}

void Animation_Reward::PutOnStart() const
{
	// Fly() switches it off at take_off, so a second run has to switch it on again.
	resourceImage.SetActive(true);
	resourceImage.SetPosition(imageCenter);
	resourceImage.SetRotation(0);
	resourceImage.SetScale(0.3f);
	rewardText.SetPosition(textCenter);
	rewardText.SetScale(0.3f);
	if (!_startPositions)
		return;
	const Image& image = _startPositions->diamondImage;
	resourceImage.SetWorldPosition(image.WorldPosition());
	resourceImage.SetRotation(image.WorldRotation());
	resourceImage.SetScale(ScaleToCover(resourceImage, image));
	const Text& text = _startPositions->rewardText;
	rewardText.SetWorldPosition(text.WorldPosition());
	// The font sizes matter too: a text of size 40 at scale 1 gives 0.5 for a rewardText of size
	// 80.
	rewardText.SetScale(text.WorldScale().x * float(text.FontSize()) / float(rewardText.FontSize()));
}

void Animation_Reward::Reveal()
{
	// The scale changes in three stages that don't overlap: to 0.9 until 0.4, the punch until
	// 0.85, then to 1 until revealed.
	_sequence
		.Insert(0, TweenTo(resourceImage, &Node::Position, &Node::SetPosition, &Vec2::x, imageCenter.x, settled)
					   .SetEase(Ease::out_sine))
		.Insert(0, TweenTo(resourceImage, &Node::Position, &Node::SetPosition, &Vec2::y, imageCenter.y, settled))
		.Insert(0, TurnTo(resourceImage, 0, settled))
		.Insert(0, ScaleTo(resourceImage, 0.9f, settled).SetEase(Ease::out_back))
		.InsertCall(settled, [this] { centerStarsParticles.Play(); })
		.Insert(settled, PunchScale(resourceImage, {0.35f, 0.35f}, 0.45, 0, 1).SetEase(Ease::out_back))
		.Insert(0.85, ScaleTo(resourceImage, 1, 0.15).SetEase(Ease::out_sine))
		.Insert(
			0.05, TweenTo(rewardText, &Node::Position, &Node::SetPosition, textCenter, 0.4).SetEase(Ease::in_out_sine))
		.Insert(0.05, ScaleTo(rewardText, 1, 0.4).SetEase(Ease::in_out_cubic));
	_sequence.Insert(0, FadeTo(background, 1, 0.3))
		.Insert(0, FadeTo(animatedGlowBack, 0.5f, 0.4))
		.Insert(0, FadeTo(animatedGlowFront, 0.8f, 0.4))
		.Insert(0, FadeTo(title, 1, 0.4))
		.Insert(0, FadeTo(animatedOverlay, 1, 0.4).SetEase(Ease::out_sine))
		.Insert(0, FadeTo(Node(resourceImage), 1, 0.3))
		.Insert(0, FadeTo(Node(rewardText), 1, 0.3))
		.Insert(revealed + 0.3, FadeTo(animatedOverlay, 0, 0.5).SetEase(Ease::in_sine));
}

double Animation_Reward::Fly(int count, double seconds)
{
	// The copies appear at the same moment. The one with index 0 starts exactly at imageCenter, so
	// it takes the place of this picture.
	_sequence.InsertCall(take_off, [this] { resourceImage.SetActive(false); });
	double longest = 0;
	for (int i = 0; i < count; ++i)
		longest = std::max(longest, FlyOne(i, count, seconds));
	_sequence.Insert(take_off + longest,
		PunchScale(topMenuCounter->icon, {1.1f, 1.1f}, landing_punch, 0, 1).SetEase(Ease::in_out_back));
	return longest;
}

// Images with a higher index fly longer, fade more and lie below the others.
double Animation_Reward::FlyOne(int index, int count, double seconds)
{
	// Runs from 0 for the first image to 1 for the last, so count must be at least 2.
	const float part = float(index) / float(count - 1);
	// The first image takes exactly the given seconds, the last one 1.7 to 2 times as long: 0.595
	// to 0.7 for 0.35.
	const double time = seconds + part * device::Random(0.7f, 1.f) * seconds;
	const double timeAside = time + part * device::Random(-0.05f, 0.05f);
	const Image image = _resourceImagesPool.GetFirstAvailable();
	image.SetPicture(resourceImage.GetPicture());
	// Spreads the images a little.
	image.SetPosition(imageCenter + Vec2{device::Random(-130.f, 130.f), device::Random(-90.f, 90.f)} * part);
	image.SetScale(1);
	// Invisible until take_off, as the copies are taken from the pool when the sequence is built.
	image.SetAlpha(0);
	image.MoveToBack();
	const Image& icon = topMenuCounter->icon;
	// Worked out now and not at landing, so the counter must already stand in its final place when
	// Show() is called.
	const Vec2 place = image.Parent().FromWorld(icon.ToWorld({}));
	const float scale = ScaleToCover(image, icon) * (1 - part * device::Random(0.3f, 0.4f));

	_sequence.InsertCall(take_off, [image] { image.SetAlpha(1); })
		.Insert(take_off,
			FadeTo(Node(image), 1 - 0.5f * part, device::Random(0.9f, 1.1f) * seconds).SetEase(Ease::out_sine))
		.Insert(take_off, ScaleTo(image, scale, seconds).SetEase(Ease::out_sine))
		.Insert(take_off,
			TweenTo(image, &Node::Position, &Node::SetPosition, &Vec2::x, place.x, timeAside).SetEase(Ease::in_sine))
		.Insert(take_off,
			TweenTo(image, &Node::Position, &Node::SetPosition, &Vec2::y, place.y, time).SetEase(Ease::in_sine))
		.InsertCall(take_off + std::max(time, timeAside), [this, image, isFirst = index == 0] {
			// Copies that haven't landed go back to the pool in Abort().
			_resourceImagesPool.Release(image);
			if (isFirst)
				topMenuCounter->particles.Play();
			// Sent for each copy that lands, so 7 or 20 times in a reward.
			Facade::GetInstance().SendNotification(Mediator_AudioClip::RewardFlyFinishAudio);
		});
	return std::max(time, timeAside);
}

void Animation_Reward::Count(const Text& text, int from, int step, int to, double begin)
{
	// The distance is the amount again, so this gives the number of steps for which Show() worked
	// out the step. From 100 to 150 the text shows 100, 102 and so on up to 138, then 150.
	const int steps = step == 0 ? 0 : StepsFor(std::abs(to - from));
	for (int i = 0; i < steps; ++i)
		_sequence.InsertCall(
			begin + i * counting / steps, [text, shown = from + i * step] { text.SetText(std::to_string(shown)); });
	_sequence.InsertCall(begin + counting, [text, to] { text.SetText(std::to_string(to)); });
}

void Animation_Reward::FadeAway(double length)
{
	const double begin = take_off + 0.2;
	_sequence.Insert(take_off, FadeTo(topVeil, 1, 0.2));
	for (const Node& part : {title, background})
		_sequence.Insert(begin, FadeTo(part, 0, 0.9 * length).SetEase(Ease::in_sine));
	for (const Node& glow : {animatedGlowBack, animatedGlowFront})
		_sequence.Insert(begin, FadeTo(glow, 0, 0.45 * length).SetEase(Ease::in_sine));
}

void Animation_Reward::LeaveCounter()
{
	constexpr double fading = 0.3;
	// The wait starts where the longest tween so far ends, which is the fade of title and
	// background. Wait and fade together take half a second.
	_sequence.AppendWait(0.5 - fading);
	if (_barCounter)
		_sequence.Append(FadeTo(_barCounter, 1, fading));
	else
		_sequence.Append(FadeTo(topVeil, 0, fading)).Join(FadeTo(topMenuCounter->GetNode(), 0, fading));
}
