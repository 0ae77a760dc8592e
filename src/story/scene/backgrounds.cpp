/*
 * Takes the story from one background to the next. A command saves the new name, lets the speaker
 * leave the stage, and then asks Backgrounds, which looks up the view and hands it to ViewFader.
 * The fader runs one coroutine at a time that recolours pictures and moves the camera, and its
 * callback lets the story continue. The fader outlives the backgrounds of a chapter, so it has to
 * forget them before their nodes are destroyed.
 */
#include "story/scene/backgrounds.h"

#include "core/made_at_start.h"
#include "story/chapter/chapter_state.h"
#include "story/chapter/neighbours.h"
#include "story/scene/story_scene.h"
#include "ui/effects/settings_animation.h"

static const Component_Class<ViewFader> faderClass;
static const Made_At_Start<Mediator_View_Fader, ViewFader> fader;
static const Made_At_Start<Command_Fade_To_Bg> fadeToBackground;
static const Made_At_Start<Command_Pan_To_Bg> panToBackground;
static const Made_At_Start<Command_Small_Pan_Bg> smallPan;

namespace
{
constexpr Color black{0, 0, 0, 1};
// Backgrounds are drawn with this many pixels per unit of the world.
constexpr float pixels_per_unit = 192;

Tween ColorTo(const Sprite& sprite, const Color& color, double seconds)
{
	// An earlier tween would go on writing its own colour into the sprite, so it ends before the
	// new one starts.
	KillTweens(sprite);
	return TweenTo(
		sprite, [sprite] { return sprite.GetColor(); }, [sprite](const Color& now) { sprite.SetColor(now); }, color,
		seconds);
}

// On wider screens the camera is closer to the picture, so that it fills them.
float SizeOnThisScreen(float size)
{
	const Vec2 screen = SceneRoot().Size();
	// With a size of 5, a 3:4 screen or a narrower one keeps 5, while a square one gets 5 - 0.25 *
	// 5 = 3.75. The result is stored in the view when its set is added, so it doesn't follow a
	// later change of the screen.
	return size - std::max(0.f, screen.x / screen.y - 0.75f) * 5;
}

// Returns the tween of the main picture.
Tween ColorTo(const Background& view, const Color& color, double seconds)
{
	for (std::size_t i = 1; i < view->sprites.size(); ++i)
		ColorTo(view->sprites[i], color, seconds);
	// The view must have at least one picture. Backgrounds::Find ensures this by treating a view
	// without pictures as missing.
	return ColorTo(view->sprites.front(), color, seconds);
}

void SetColor(const Background& view, const Color& color)
{
	for (const Sprite& sprite : view->sprites)
	{
		KillTweens(sprite);
		sprite.SetColor(color);
	}
}

// Unpacks the view's pictures in the background, so that no frame waits for them.
Task<> MakeReady(const Background& view)
{
	std::vector<Picture> pictures;
	for (const Sprite& sprite : view->sprites)
		pictures.push_back(sprite.GetPicture());
	return MakeReady(pictures);
}

void ShowParticles(const Background& view, bool isShown)
{
	// All views of a set share one effect, so it has to be moved to this view before it is seen
	// there.
	view->particles.SetPosition(view->position);
	view->particles.SetActive(isShown);
}

// Saves the background for a player who resumes the chapter, unless it can't be shown.
void TellChange(const std::string& backgroundName, Facade& facade)
{
	if (Get<Mediator_Backgrounds>(facade).backgrounds.Has(backgroundName))
		facade.SendNotification(Command_Save_Current_beijing_To_Custom_State::StoryBackgroundChanged, backgroundName);
}
}

void ViewFader::FadeFromTo(Background previous, Background target, std::function<void()> onComplete)
{
	_currentTargetView = target;
	// Only one fade or pan runs at a time. One that is cut off before it reaches its callback
	// doesn't call it any more.
	StopRoutines(*this);
	StartRoutine(*this, Fade(std::move(previous), std::move(target), std::move(onComplete)));
}

Task<> ViewFader::Fade(Background previous, Background target, std::function<void()> onComplete)
{
	const Settings_Animation& settings = Settings_Animation::Shared();
	// The pictures are unpacked while the previous background fades out.
	const Task<> preparation = MakeReady(target);
	// The first background of a chapter has no predecessor, so it fades in without the fade-out
	// and the delay.
	if (previous)
	{
		ShowParticles(previous, false);
		co_await ColorTo(previous, black, settings.bgFadeDuration).Ended();
		co_await Wait(settings.bgFadeDelay);
	}
	// If unpacking takes longer than the fade-out and the delay, the screen stays black until it
	// is done.
	co_await preparation;
	const Camera camera(GetNode());
	// A pan that is still running would pull the camera away from the new place.
	KillTweens(camera);
	// The target turns black before the camera jumps to it. Otherwise it would flash up in full
	// colour before fading in.
	SetColor(target, black);
	camera.SetOrthographicSize(target->size);
	camera.SetPosition(target->position);
	camera.SetRotation(target->rotation);
	// The particles wait for the whole fade, the story only for half of it. With a duration of 1
	// second, the story goes on after 0.5 seconds and the particles appear after 1.
	ColorTo(target, {}, settings.bgFadeDuration).OnComplete([target] { ShowParticles(target, true); });
	co_await Wait(settings.bgFadeDuration / 2);
	onComplete();
}

void ViewFader::PanTo(Background target, std::function<void()> onComplete)
{
	_currentTargetView = target;
	StopRoutines(*this);
	StartRoutine(*this, Pan(std::move(target), std::move(onComplete)));
}

Task<> ViewFader::Pan(Background target, std::function<void()> onComplete)
{
	// The camera stays where it is until the pictures are unpacked, so that it doesn't move
	// towards one that isn't ready.
	co_await MakeReady(target);
	const double seconds = Settings_Animation::Shared().bgFadeDuration;
	const Camera camera(GetNode());
	KillTweens(camera);
	// The target may still be black or half faded in after an earlier fade.
	ColorTo(target, {}, seconds);
	// The particles of the set move along with the camera. If an interrupted fade hasn't shown them yet, they appear on
	// arrival.
	const auto arrive = [target, onComplete] {
		ShowParticles(target, true);
		onComplete();
	};
	// Without a duration the camera jumps to its place, and arrival is reported here instead of by
	// a tween.
	if (Approximately(float(seconds), 0))
	{
		camera.SetOrthographicSize(target->size);
		camera.SetPosition(target->position);
		camera.SetRotation(target->rotation);
		arrive();
		co_return;
	}
	TweenTo(target->particles, &Node::Position, &Node::SetPosition, target->position, seconds)
		.SetEase(Ease::in_out_sine);
	const auto getSize = [camera] { return camera.OrthographicSize(); };
	const auto setSize = [camera](float size) { camera.SetOrthographicSize(size); };
	TweenTo(camera, getSize, setSize, target->size, seconds).SetEase(Ease::in_out_sine);
	TweenTo(camera, &Node::Position, &Node::SetPosition, target->position, seconds).SetEase(Ease::in_out_sine);
	// The camera's tweens last equally long, so the end of this one stands for all of them. Unlike
	// a fade, a pan lets the story go on only on arrival.
	TurnTo(camera, target->rotation, seconds).SetEase(Ease::in_out_sine).OnComplete(arrive);
}

void ViewFader::SmallPanWith(CharacterType speaker)
{
	// Only a change of speaker moves the camera. The remembered speaker starts as Npc, so an Npc
	// who speaks first causes no pan. A narrator is remembered too, but leaves the camera where it
	// is.
	if (std::exchange(_currentCharacterTypeSmallPan, speaker) == speaker)
		return;
	const float distance = Settings_Animation::Shared().bgSmallPanDistance;
	if (speaker == CharacterType::Npc)
		SmallPanToXOffset(distance);
	else if (speaker == CharacterType::Player)
		SmallPanToXOffset(-distance);
}

void ViewFader::SmallPanToXOffset(float xOffset)
{
	// There is no target before the first fade or pan, nor after Forget.
	if (!_currentTargetView)
		return;
	const Settings_Animation& settings = Settings_Animation::Shared();
	// The offset counts from the view's own position, not from where the camera is now, so changes
	// of speaker don't add up. With the view at x = 10 and a distance of 0.5, the camera goes to
	// 10.5 for an Npc and to 9.5 for the player.
	TweenTo(GetNode(), &Node::Position, &Node::SetPosition, &Vec2::x, _currentTargetView->position.x + xOffset,
		settings.bgSmallPanDuration)
		.SetEase(Ease::in_out_sine)
		.Delay(settings.bgSmallPanDelay);
}

void ViewFader::Forget()
{
	// A routine that went on would recolour sprites that are about to be destroyed.
	StopRoutines(*this);
	KillTweens(GetNode());
	_currentTargetView = nullptr;
}

// The manager is a sibling of the camera's node, not its child, so the pictures stay in place when
// the camera moves. The weather node is created inside the manager, so the manager must be
// declared before it.
Backgrounds::Backgrounds(Ref<ViewFader> viewFader)
	: viewFader(viewFader),
	  manager(NewNode("Backgrounds Manager", viewFader->GetNode().Parent())),
	  weather(NewNode("Weather", manager))
{
	// Until the story calls for its first background, the camera sees none.
	viewFader->GetNode().SetPosition({-50, 0});
}

Backgrounds::~Backgrounds()
{
	// This comes before the nodes are destroyed, because the fader may still be working on their
	// sprites.
	if (viewFader)
		viewFader->Forget();
	manager.Destroy();
}

void Backgrounds::AddBackgroundsFromSet(const Background_Set& set, Vec2 origin)
{
	std::map<std::string, Sprite> sprites;
	const auto place = [&](const Packed_Picture& picture, const Background_Set::View& view) {
		// A camera of size 5 sees 10 units of height, which is 1920 pixels of a picture.
		picture.SetPixelsPerUnit(pixels_per_unit);
		Sprite& sprite = sprites[picture.Name()];
		sprite = Sprite(Instantiate(LoadTemplate("Background_Sprite"), manager));
		sprite.SetPicture(picture);
		sprite.SetPosition(origin + view.position);
		sprite.SetRotation(view.rotation);
	};
	// All main pictures are placed before any additional ones. A picture that is additional in one
	// view but the main one of a later view thus stands where that later view wants it, and the
	// first view reuses it there.
	for (const Background_Set::View& view : set.views)
		if (view.sprite)
			place(view.sprite, view);

	// A set with "rain" loads the template "Weather_rain". Without a name the node stays empty.
	const Particles particles(
		set.particles.empty() ? Node() : Instantiate(LoadTemplate("Weather_" + set.particles), weather, false));
	weather.MoveToFront();
	for (const Background_Set::View& view : set.views)
	{
		const auto added = std::make_shared<View_Background>(view.name, SizeOnThisScreen(view.size),
			origin + view.position, view.rotation, std::vector<Sprite>(), particles);
		// The main picture has to go in first, since a fade waits for the tween of the front one.
		if (view.sprite)
			added->sprites.push_back(sprites[view.sprite.Name()]);
		for (const Packed_Picture& picture : view.additionalSprites)
		{
			if (!sprites.contains(picture.Name()))
				place(picture, view);
			added->sprites.push_back(sprites[picture.Name()]);
		}
		views.push_back(added);
	}
}

Background Backgrounds::Find(std::string_view backgroundName) const
{
	const auto found = std::ranges::find_if(
		views, [&](const Background& view) { return EqualsIgnoreCase(view->name, backgroundName); });
	// The first view with the name decides. If it has no pictures, later ones of the same name
	// aren't tried.
	return found != views.end() && !(*found)->sprites.empty() ? *found : nullptr;
}

Background Backgrounds::FindOrLog(std::string_view backgroundName, std::string_view purpose) const
{
	const Background found = Find(backgroundName);
	if (!found)
		Logger_Orvane::LogError(Format("{0} image not found. Nothing to {1}", backgroundName, purpose));
	return found;
}

void Backgrounds::FadeTo(std::string_view backgroundName, std::function<void()> onComplete)
{
	const Background target = FindOrLog(backgroundName, "FadeTo");
	if (!target)
		return onComplete();
	// The target becomes the current view before the fade starts, so GetCurrentBackgroundName
	// already gives the new name while the old picture is still visible.
	viewFader->FadeFromTo(std::exchange(_currentView, target), target, std::move(onComplete));
}

void Backgrounds::PanTo(std::string_view backgroundName, std::function<void()> onComplete)
{
	const Background target = FindOrLog(backgroundName, "PanTo");
	if (!target)
		return onComplete();
	_currentView = target;
	viewFader->PanTo(target, std::move(onComplete));
}

Mediator_Backgrounds::Mediator_Backgrounds(Facade& facade)
	: Mediator(Name, facade), backgrounds(Get<Mediator_View_Fader>(facade).fader)
{
	// The closet covers it. Rain that nobody sees would still have the whole screen drawn, thirty times a second.
	Hear(Closet_News::OnClosetWindowShown, [this] { backgrounds.ShowWeather(false); });
	Hear(Closet_News::OnClosetWindowHidden, [this] { backgrounds.ShowWeather(true); });
}

void Command_Fade_To_Bg::Execute(const VO_Fade_To_Bg_Cmd_Data& data)
{
	Get<Proxy_Ink_Story>(facade).UpdateSavableState();
	// When the story is already there, nothing is saved or faded; the speaker just leaves and the
	// story goes on.
	const bool isThere =
		Get<Mediator_Backgrounds>(facade).backgrounds.GetCurrentBackgroundName() == data.backgroundName;
	// Saved before the speaker leaves the stage: a player who quits meanwhile may resume after this line.
	if (!isThere)
		TellChange(data.backgroundName, facade);
	// The name is copied, as the callback may run after the command's data is gone.
	Get<Mediator_UI_Story>(facade).uiStory->HideCurrentCharacterIfPresent(
		[&facade = facade, name = data.backgroundName, isThere] {
			if (isThere)
				return ContinueStory(facade);
			Get<Mediator_Backgrounds>(facade).backgrounds.FadeTo(name, [&facade] { ContinueStory(facade); });
		});
}

void Command_Pan_To_Bg::Execute(const VO_Pan_To_Bg_Cmd_Data& data)
{
	Get<Proxy_Ink_Story>(facade).UpdateSavableState();
	// A pan has no check for the current background. Panning to the same one brings the camera
	// back from a small pan to the view's own position.
	TellChange(data.backgroundName, facade);
	Get<Mediator_UI_Story>(facade).uiStory->HideCurrentCharacterIfPresent(
		[&facade = facade, name = data.backgroundName] {
			Get<Mediator_Backgrounds>(facade).backgrounds.PanTo(name, [&facade] { ContinueStory(facade); });
		});
}

void Command_Small_Pan_Bg::Execute(const CharacterType& speaker)
{
	Get<Mediator_View_Fader>(facade).fader->SmallPanWith(speaker);
}
