/*
 * Runs a quiz window that shows one question after another, judges each answer and then offers a
 * coupon. The mediator's phase steers it: a press reaches OnAnswer, which starts Judge while
 * questions are asked, and later takes the press as a yes or no to the coupon. Judge reports the
 * answer to Proxy_Halloween, shows the verdict, then fills in the next question or calls
 * OfferCoupon. Changes of the window stack reach Renew, which asks about the coupon again or
 * closes the window when the offer is gone. Close stops the routines and resets the phase, so the
 * window can be shown again.
 */
#include "events/halloween_quiz_window.h"

#include "assets/bundle_manager.h"
#include "core/logger.h"
#include "events/halloween.h"
#include "lobby/pages/lobby_window.h"
#include "platform/data/text.h"
#include "platform/scene/tween.h"
#include "shop/store_prices.h"
#include "sound/game_sounds.h"

static const Component_Class<Answer_Halloween_Quiz> answer;
static const Window_Class<Window_UI_Halloween_Quiz, Mediator_UI_Halloween_Quiz_Window> registered;

namespace
{
constexpr double fade_time = 0.15;
constexpr double judgement_time = 1;
constexpr char music_bundle[] = "quiz/hlw1/music";

// The fades start together and last equally long, so waiting for the last one waits for all. The
// nodes are taken by value because a coroutine keeps its own copy of such a parameter while it is
// suspended.
Task<> Fade(std::vector<Node> nodes, float alpha)
{
	Tween last;
	for (const Node& node : nodes)
		last = FadeTo(node, alpha, fade_time);
	co_await last.Ended();
}

std::string TextOf(std::string_view name)
{
	const auto& texts = Get<Proxy_Halloween>(Facade::GetInstance()).GetQuiz().texts;
	// A name without a text in the quiz gives an empty string, not an error.
	const auto text = texts.find(name);
	return text == texts.end() ? "" : text->second;
}
}

void Answer_Halloween_Quiz::Parts(View_Parts& parts)
{
	parts("animatedContainer", animatedContainer);
	// A state's number is its index in both vectors, so the four places must exist before the loop
	// fills them. A new state needs a place here and a row in the loop.
	looks.resize(4);
	texts.resize(4);
	for (const auto& [state, look, text] :
		{std::tuple(State::Default, "defaultOverlay", "text"), std::tuple(State::Right, "rightOverlay", "rightText"),
			std::tuple(State::Wrong, "wrongOverlay", "wrongText"), std::tuple(State::Buy, "buyOverlay", "buyText")})
	{
		parts(look, looks[std::size_t(state)]);
		parts(text, texts[std::size_t(state)]);
	}
}

void Answer_Halloween_Quiz::Show(std::string_view words, State state) const
{
	for (std::size_t i = 0; i < looks.size(); ++i)
		looks[i].SetActive(i == std::size_t(state));
	texts[std::size_t(state)].SetText(words);
}

void Window_UI_Halloween_Quiz::Parts(View_Parts& parts)
{
	Window_View::Parts(parts);
	parts("root", root);
	parts("pumpkinGroup", pumpkinGroup);
	parts("pumpkin", pumpkin);
	parts("npcNameText", npcNameText);
	parts("questionTitleText", questionTitleText);
	parts("questionGroup", questionGroup);
	parts("questionText", questionText);
	parts("answers", answers);
	parts.Call("OnAnswer", [this](const Node& pressed) { mediator->OnAnswer(pressed); });
}

Mediator_UI_Halloween_Quiz_Window::Mediator_UI_Halloween_Quiz_Window(Window_UI_Halloween_Quiz& window, Facade& facade)
	: Screen_Mediator(window, facade)
{
	Hear(Proxy_Current_Closable_Window_Stack::Window_ClosableStackChanged, [this] { Renew(); });
	// The lobby behind the window is ready, and its music would play along.
	Hear(Mediator_AudioClip::PlayLobbyBGM, WhileOpen([this] { SendNotification(Mediator_AudioClip::StopLobbyBGM); }));
}

std::vector<Node> Mediator_UI_Halloween_Quiz_Window::Everything() const
{
	std::vector<Node> all = {_window->pumpkinGroup, _window->questionGroup, _window->questionTitleText};
	for (const auto& one : _window->answers)
		all.push_back(one->animatedContainer);
	return all;
}

void Mediator_UI_Halloween_Quiz_Window::Show()
{
	auto& model = Get<Proxy_Halloween>(facade);
	if (!model.GetCurrentQuestion())
		return;
	_window->npcNameText.SetText(TextOf("NpcName"));
	for (const Node& node : Everything())
	{
		// An earlier showing may have ended in the middle of a fade. A tween that still ran would
		// overwrite the alpha that is set here.
		KillTweens(node);
		node.SetAlpha(1);
	}
	_window->root.SetActive(true);
	ShowQuestion();
	Open();
	SendNotification(Mediator_AudioClip::StopLobbyBGM);
	StartRoutine(*_window, PlayMusic());
}

Task<> Mediator_UI_Halloween_Quiz_Window::PlayMusic() const
try
{
	auto& bundles = Get<Proxy_Runtime_Asset_Management_Helper>(facade);
	const Bundle bundle = co_await bundles.LoadAndReturnBundle(music_bundle);
	if (!bundle)
		co_return;
	const Clip music = co_await bundle.LoadAsync<Clip>();
	// The bundle is released only after the clip has been loaded from it.
	Get<Proxy_Runtime_Asset_Management_Helper>(facade).Unload(music_bundle);
	auto& player = *Get<Mediator_Music_Player>(facade).player;
	player.Clear();
	player.AddAudioClip(music);
	player.ChangeClip(music.Name(), 0, 0, true);
}
catch (const std::exception& error)
{
	Logger_Orvane::LogError(Format("Can't load halloween music: {0}", error.what()), "Halloween");
}

void Mediator_UI_Halloween_Quiz_Window::Close(std::function<void()> onComplete)
{
	// Otherwise music that is still loading, or the offer of the coupon, would come after the window has closed.
	StopRoutines(*_window);
	// With the phase back at asks, Renew ignores any change of the stack that the closing causes,
	// and the next showing accepts answers.
	phase = Phase::asks;
	Screen_Mediator::Close(std::move(onComplete));
	Get<Mediator_Music_Player>(facade).player->StopAndClear(true);
	// Without a lobby, the player is on his way into a story.
	if (Find<Mediator_Lobby_Window>(facade))
		SendNotification(Mediator_AudioClip::PlayLobbyBGM);
}

// Needs a current question; Show and Judge check for one before they call. The index counts from
// 0, so index 2 of 5 questions is shown as 3/5.
void Mediator_UI_Halloween_Quiz_Window::ShowQuestion()
{
	auto& model = Get<Proxy_Halloween>(facade);
	const Halloween_Quiz::Question& question = *model.GetCurrentQuestion();
	_window->pumpkin.Play("neutral", true);
	_window->questionTitleText.SetText(Format("{0}: {1}/{2}", TextOf("QuestionTitle"),
		model.data.halloweenCurrentQuestionIndex + 1, model.GetQuiz().questions.size()));
	_window->questionText.SetText(question.text);
	// This is only logged. ShowAnswers then leaves out the answers that have no place in the
	// window.
	if (question.answers.size() > _window->answers.size())
		Logger_Orvane::LogError(
			Format("{0} answers in question, but {1} in window", question.answers.size(), _window->answers.size()),
			"Halloween");
	std::vector<std::pair<std::string, Answer_Halloween_Quiz::State>> answers;
	for (const auto& one : question.answers)
		answers.emplace_back(one.text, Answer_Halloween_Quiz::State::Default);
	ShowAnswers(answers);
}

void Mediator_UI_Halloween_Quiz_Window::ShowAnswers(
	const std::vector<std::pair<std::string, Answer_Halloween_Quiz::State>>& answers) const
{
	for (std::size_t i = 0; i < _window->answers.size(); ++i)
	{
		// With 4 places and 3 answers, places 0 to 2 are filled and place 3 is hidden. A later
		// question with 4 answers switches it on again.
		_window->answers[i]->GetNode().SetActive(i < answers.size());
		if (i < answers.size())
			_window->answers[i]->Show(answers[i].first, answers[i].second);
	}
}

void Mediator_UI_Halloween_Quiz_Window::OnAnswer(const Node& answer)
{
	const auto place = std::size_t(std::ranges::find(_window->answers, answer, [](const auto& one) {
		return one->GetNode();
	}) - _window->answers.begin());
	// Presses during judges and offers match no branch and do nothing.
	if (phase == Phase::asks)
		StartRoutine(*_window, Judge(place));
	else if (phase == Phase::asks_again && place == 0)
		Close({});
	else if (phase == Phase::asks_again)
		OfferCoupon();
}

Task<> Mediator_UI_Halloween_Quiz_Window::Judge(std::size_t place)
{
	// Set before the first wait, so that a second press during the fades isn't judged as well. The
	// phase returns to asks after four fades and one pause: 4 * 0.15 + 1 = 1.6.
	phase = Phase::judges;
	auto& model = Get<Proxy_Halloween>(facade);
	// Read before OnQuizAnswer, since GetCurrentQuestion may give the next question or null
	// afterwards.
	const bool isRight = model.GetCurrentQuestion()->answers.at(place).isRight;
	model.OnQuizAnswer(isRight);
	const Answer_Halloween_Quiz& answer = *_window->answers[place];
	// The pumpkin and the chosen answer change their looks between this fade and the next, while
	// they are invisible.
	co_await Fade({_window->pumpkinGroup, answer.animatedContainer}, 0);
	_window->pumpkin.Play(isRight ? "happy" : "sad", true);
	answer.Judge(TextOf(isRight ? "RightText" : "WrongText"), isRight);
	co_await Fade({_window->pumpkinGroup, answer.animatedContainer}, 1);
	co_await Wait(judgement_time);
	co_await Fade(Everything(), 0);
	// After the last question everything stays transparent behind the coupon. AskAgain sets the
	// alpha back to 1.
	if (!Get<Proxy_Halloween>(facade).GetCurrentQuestion())
		co_return OfferCoupon();
	ShowQuestion();
	co_await Fade(Everything(), 1);
	phase = Phase::asks;
}

void Mediator_UI_Halloween_Quiz_Window::OfferCoupon()
{
	_window->root.SetActive(false);
	OpenWindow<Mediator_UI_Halloween_End_Window>(facade);
	// Set last, so that Renew still finds the old phase if the stack changes while the coupon
	// window opens.
	phase = Phase::offers;
}

void Mediator_UI_Halloween_Quiz_Window::Renew()
{
	if (phase != Phase::offers && phase != Phase::asks_again)
		return;
	// A missing offer is checked first, as there is nothing left to ask about. In asks_again only
	// the answers are written anew, which keeps the price current. In offers the question returns
	// once this window is on top, when the coupon window no longer covers it.
	if (!Get<Proxy_Halloween>(facade).GetOffer())
		Close({});
	else if (phase == Phase::asks_again)
		ShowLastAnswers();
	else if (Get<Proxy_Current_Closable_Window_Stack>(facade).IsTopStackWindow(*this))
		AskAgain();
}

void Mediator_UI_Halloween_Quiz_Window::AskAgain()
{
	phase = Phase::asks_again;
	for (const Node& node : Everything())
		node.SetAlpha(1);
	_window->root.SetActive(true);
	_window->pumpkin.Play("winking", true);
	_window->questionTitleText.SetText(TextOf("StopScreenTitle"));
	_window->questionText.SetText(TextOf("StopScreenText"));
	ShowLastAnswers();
}

void Mediator_UI_Halloween_Quiz_Window::ShowLastAnswers() const
{
	const std::string price = Get<Proxy_Rec_Sys_Multiplier>(facade).ApplyMultiplierAndReturnLocalizedPrice(
		Get<Proxy_Halloween>(facade).data.halloweenConfig.couponSku);
	// The order matters: OnAnswer takes place 0 as the refusal and any other place as the wish to
	// see the coupon again.
	ShowAnswers({{TextOf("StopScreenCancelAnswer"), Answer_Halloween_Quiz::State::Default},
		{TextOf("StopScreenBuyAnswer") + " " + price, Answer_Halloween_Quiz::State::Buy}});
}
