#pragma once

#include "platform/scene/particles.h"
#include "platform/scene/tween.h"
#include "platform/scene/view.h"
#include "platform/scene/world.h"
#include "story/reader/playback.h"
#include "story/scene/characters.h"

// The backgrounds of a chapter. Their pictures lie side by side in the story's world, and one camera shows the current
// one: it fades through black to the next, or pans there.

// What the bundle of a place holds: its pictures, and where the camera stands for each.
struct Background_Set : Asset_Record
{
	struct View
	{
		std::string name;
		// Half of the height that the camera sees, in units of the world.
		float size = 5;
		Packed_Picture sprite;
		// Further pictures that are seen together with `sprite`. One that other views use as well exists only once.
		std::vector<Packed_Picture> additionalSprites;
		Vec2 position;
		float rotation = 0;

		static void Fields(auto&& field, auto& view)
		{
			field("name", view.name);
			field("size", view.size);
			field("sprite", view.sprite);
			field("additionalSprites", view.additionalSprites);
			field("position", view.position);
			field("rotation", view.rotation);
		}
	};
	std::vector<View> views;
	// An effect that the place has, such as "rain".
	std::string particles;

	static void Fields(auto&& field, auto& set)
	{
		field("views", set.views);
		field("particles", set.particles);
	}
};

// One place in the world that the camera can show.
struct View_Background
{
	std::string name;
	float size = 5;
	Vec2 position;
	float rotation = 0;
	// The main one comes first.
	std::vector<Sprite> sprites;
	// Shared by all views of its set. It may have none.
	Particles particles;
};
using Background = std::shared_ptr<const View_Background>;

// Sits on the story's camera and moves it. It exists as long as the game runs.
class ViewFader : public Component
{
public:
	// Calls back when the new picture is halfway faded in, so that the story goes on meanwhile.
	void FadeFromTo(Background previous, Background target, std::function<void()> onComplete);
	void PanTo(Background target, std::function<void()> onComplete);
	// Towards the side of whoever speaks.
	void SmallPanWith(CharacterType speaker);
	void SmallPanToXOffset(float xOffset);
	// To be called when the chapter's backgrounds are destroyed.
	void Forget();

private:
	Task<> Fade(Background previous, Background target, std::function<void()> onComplete);
	Task<> Pan(Background target, std::function<void()> onComplete);

	Background _currentTargetView;
	CharacterType _currentCharacterTypeSmallPan = CharacterType::Npc;
};

class Mediator_View_Fader : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_View_Fader";
	Mediator_View_Fader(ViewFader& fader, Facade& facade) : Mediator(Name, facade), fader(&fader) {}

	const Ref<ViewFader> fader;
};

// The backgrounds of the current chapter. Their names are case-insensitive. When one is missing or has no picture, this
// is logged, and `onComplete` is called at once.
class Backgrounds
{
public:
	explicit Backgrounds(Ref<ViewFader> viewFader);
	~Backgrounds();

	// The origin is where the set stands in the world.
	void AddBackgroundsFromSet(const Background_Set& set, Vec2 origin = {});
	void FadeTo(std::string_view backgroundName, std::function<void()> onComplete);
	void PanTo(std::string_view backgroundName, std::function<void()> onComplete);
	void ShowWeather(bool isShown) const { weather.SetActive(isShown); }
	bool Has(std::string_view backgroundName) const { return bool(Find(backgroundName)); }
	// Empty before the first one.
	std::string GetCurrentBackgroundName() const { return _currentView ? _currentView->name : ""; }

private:
	// Null when it isn't there or has no picture.
	Background Find(std::string_view backgroundName) const;
	Background FindOrLog(std::string_view backgroundName, std::string_view purpose) const;

	const Ref<ViewFader> viewFader;
	// In the world. All pictures lie in it.
	const Node manager;
	const Node weather;
	std::vector<Background> views;
	Background _currentView;
};

class Mediator_Backgrounds : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Backgrounds";
	explicit Mediator_Backgrounds(Facade& facade);

	Backgrounds backgrounds;
};

class Command_Fade_To_Bg : public Story_Command<VO_Fade_To_Bg_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Fade_To_Bg_Cmd_Data& data) override;
};

class Command_Pan_To_Bg : public Story_Command<VO_Pan_To_Bg_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Pan_To_Bg_Cmd_Data& data) override;
};

// The story's scene sends it with each line.
class Command_Small_Pan_Bg : public Command<CharacterType>
{
public:
	static constexpr Topic<CharacterType> SmallPanBg{"Command_Small_Pan_Bg"};
	explicit Command_Small_Pan_Bg(Facade& facade) : Command(SmallPanBg, facade) {}
	void Execute(const CharacterType& speaker) override;
};
