#include "platform/app/engine.h"

#include "platform/app/device.h"
#include "platform/app/frame.h"
#include "platform/app/phone_page.h"
#include "platform/data/storage.h"
#include "platform/net/assets.h"
#include "platform/qt/drawn_item.h"
#include "platform/qt/hooks.h"
#include "platform/qt/image_item.h"
#include "platform/qt/layout_item.h"
#include "platform/qt/qt_values.h"
#include "platform/qt/touch_input.h"

#include <QAnimationDriver>
#include <QBasicTimer>
#include <QDeadlineTimer>
#include <QDir>
#include <QElapsedTimer>
#include <QGuiApplication>
#include <QIcon>
#include <QInputMethod>
#include <QKeyEvent>
#include <QOpenGLContext>
#include <QQuickRenderControl>
#include <QQuickRenderTarget>
#include <QQuickWindow>
#include <QScreen>
#include <QThread>
#include <QThreadPool>
#include <QVariantAnimation>
#include <malloc.h>
#include <sys/resource.h>

namespace
{
Engine* running = nullptr;
Item* sceneRoot = nullptr;
Item* phoneRoot = nullptr;
bool hasPictureChanged = true;
std::optional<Rect> safeArea;
std::vector<Any_Task> lastTasks;

// Makes Qt's own animations, such as those in the views, follow the time of our frames.
class Frame_Driver : public QAnimationDriver
{
public:
	Frame_Driver()
	{
		install();
		// Without a running animation, the driver would stop for good.
		always.setDuration(1000);
		always.setLoopCount(-1);
		always.start();
	}
	qint64 elapsed() const override { return qint64(milliseconds); }
	void Step(double seconds)
	{
		milliseconds += seconds * 1000;
		advanceAnimation();
	}

private:
	double milliseconds = 0;
	QVariantAnimation always;
};

// Every cover keeps its bundle open. The usual limit is reached with a few hundred books.
void AllowManyOpenFiles()
{
	rlimit files;
	getrlimit(RLIMIT_NOFILE, &files);
	files.rlim_cur = files.rlim_max;
	setrlimit(RLIMIT_NOFILE, &files);
}

// Phones always have one. Without it, OpenGL is emulated in software, which draws the whole window for each change, on
// all cores.
bool HasGraphicsChip()
{
	const bool isDesktop = QGuiApplication::platformName() == "xcb" || QGuiApplication::platformName() == "wayland";
	return !isDesktop || !QDir("/dev/dri").entryList({"renderD*"}, QDir::System).isEmpty();
}

// Qt allows one application per process. Engines of one process share it.
void StartApplication(bool hasWindow)
{
	if (qGuiApp)
		return;
	AllowManyOpenFiles();
	// With a heap for each thread, much of the memory used for decoding pictures would never be returned to the system.
	mallopt(M_ARENA_MAX, 1);
	// Qt takes the first of these platforms that works, and would end the program if none did.
	const bool isWayland = qgetenv("XDG_SESSION_TYPE") == "wayland";
	if (!hasWindow)
		qputenv("QT_QPA_PLATFORM", "offscreen");
	else if (qEnvironmentVariableIsEmpty("QT_QPA_PLATFORM"))
		qputenv("QT_QPA_PLATFORM", isWayland ? "wayland;xcb;offscreen" : "xcb;wayland;offscreen");
	// Since 6.8, Qt's garbage collector works in many small steps, and crashes when a view is made between them. 0
	// makes it work in one step.
	qputenv("QV4_GC_TIMELIMIT", "0");
	// Draw on the game's own thread: one frame is one step.
	qputenv("QSG_RENDER_LOOP", "basic");
	// The canvas scales itself to the screen's pixels, so Qt must not.
	qputenv("QT_ENABLE_HIGHDPI_SCALING", "0");
	// Tells OpenAL which drivers to try. Without a window it needs neither a sound device nor a sound server. Without a
	// sound card only a sound server can play; the other drivers would log many errors. This has to be set before there
	// are other threads, because those read the environment.
	if (qEnvironmentVariableIsEmpty("ALSOFT_DRIVERS") && !(hasWindow && QDir("/dev/snd").exists()))
		qputenv("ALSOFT_DRIVERS", hasWindow ? "pulse,null" : "null");
	static int argumentCount = 1;
	static char name[] = "quillmere";
	static char* arguments[] = {name, nullptr};
	new QGuiApplication(argumentCount, arguments);
	// Qt's painter would share each small piece of a frame among all cores, which costs more than it saves.
	QThreadPool::globalInstance()->setMaxThreadCount(1);
	// Qt's software renderer draws only what has changed. It is also used when the graphics chip has no working driver
	// or doesn't serve this screen: with OpenGL, Qt would then end the program.
	const bool isOpenGLWanted = HasGraphicsChip() || !qEnvironmentVariableIsEmpty("QSG_RHI_BACKEND");
	if (QGuiApplication::platformName() == "offscreen" || !isOpenGLWanted || !QOpenGLContext().create())
		QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
}

Frame_Driver& Driver()
{
	static auto* driver = new Frame_Driver;
	return *driver;
}

class Window : public QQuickWindow
{
public:
	explicit Window(QQuickRenderControl* control) : QQuickWindow(control) { clock.start(); }

	// Ends the frame that was drawn, and makes the next one.
	std::function<void()> nextFrame;
	std::function<void()> goBack;

protected:
	// Qt draws when something has changed, and so one frame after the other while something moves.
	bool event(QEvent* event) override
	{
		if (event->type() != QEvent::UpdateRequest || !nextFrame)
			return QQuickWindow::event(event);
		// Most drivers wait until the screen shows the picture. Where one doesn't, this delays the drawing.
		const double early = due - Milliseconds();
		if (early >= 1)
			nextDrawing.start(int(early), Qt::PreciseTimer, this);
		else
			Draw();
		return true;
	}

	// The game's frames go on while nothing changes on the screen, but aren't drawn: that would only empty the battery.
	void timerEvent(QTimerEvent* event) override
	{
		if (event->timerId() == stillFrame.timerId())
			GoOn();
		else if (event->timerId() == nextDrawing.timerId())
			Draw();
		else
			QQuickWindow::timerEvent(event);
	}

	void exposeEvent(QExposeEvent* event) override
	{
		// Qt draws at once, maybe because the window has another size.
		SettleLayouts();
		QQuickWindow::exposeEvent(event);
		GoOn();
	}

	// A text field with the focus gets the key first. If the window didn't accept it either, Android would close the
	// game.
	void keyPressEvent(QKeyEvent* event) override
	{
		if (event->key() != Qt::Key_Back && event->key() != Qt::Key_Escape)
			return QQuickWindow::keyPressEvent(event);
		event->accept();
		if (event->isAutoRepeat())
			return;
		// What the player has typed counts, even if the phone's keyboard still offers other spellings of the last word.
		QGuiApplication::inputMethod()->commit();
		goBack();
	}

private:
	void Draw()
	{
		nextDrawing.stop();
		// A frame that is late by less than half of one doesn't delay those after it.
		const double frame = 1000 / std::max(30., screen()->refreshRate());
		due = std::max(due, Milliseconds() - frame / 2) + frame;
		// Since the frame was made, a touch may have opened something, or the window may have another size.
		SettleLayouts();
		QEvent request(QEvent::UpdateRequest);
		QQuickWindow::event(&request);
		GoOn();
	}

	void GoOn()
	{
		nextFrame();
		constexpr int longer_than_a_drawn_frame = 17;
		stillFrame.start(longer_than_a_drawn_frame, Qt::PreciseTimer, this);
	}

	double Milliseconds() const { return double(clock.nsecsElapsed()) / 1e6; }

	QBasicTimer stillFrame;
	QBasicTimer nextDrawing;
	QElapsedTimer clock;
	// When the next picture may be drawn.
	double due = 0;
};
}

bool HasScreen()
{
	if (qEnvironmentVariableIsEmpty("DISPLAY") && qEnvironmentVariableIsEmpty("WAYLAND_DISPLAY"))
		return false;
	StartApplication(true);
	return QGuiApplication::platformName() != "offscreen";
}

struct Engine::State
{
	explicit State(const Settings& settings)
		: control(settings.window ? nullptr : new QQuickRenderControl), window(control.get())
	{
		window.setTitle("Quillmere");
		window.setIcon(QIcon(":/pictures/app/icon.png"));
		window.setColor(Qt::black);
		window.goBack = [] {
			Hooks::ForAll(
				HasPhonePage() ? *phoneRoot : *sceneRoot, [](Component& component) { component.BackPressed(); });
		};
		QObject::connect(&window, &QQuickWindow::widthChanged, [this] { FitScreen(); });
		QObject::connect(&window, &QQuickWindow::heightChanged, [this] { FitScreen(); });
		screen.setParentItem(window.contentItem());
		screen.setTransformOrigin(QQuickItem::TopLeft);
		for (Image_Item* ground : {&left, &right})
		{
			ground->setParentItem(window.contentItem());
			ground->SetColor("#0e0620");
		}
		left.SetAnchors({0, 0}, {0, 1}, {0, 0.5});
		right.SetAnchors({1, 0}, {1, 1}, {1, 0.5});
		window.resize(int(settings.size.x), int(settings.size.y));
		FitScreen();
		if (control)
		{
			QObject::connect(control.get(), &QQuickRenderControl::sceneChanged, [] { hasPictureChanged = true; });
			// A window that isn't shown gets no keyboard focus by itself.
			QFocusEvent focus(QEvent::FocusIn);
			QCoreApplication::sendEvent(&window, &focus);
		}
	}

	// The canvas shows at least the reference size, and more along one side, up to the shape of a tablet (3:4). A wider
	// window shows a plain dark ground to the left and right of it.
	void FitScreen()
	{
		const QSizeF reference(1080, 1920);
		const int beside = std::max(0, (window.width() - window.height() * 3 / 4) / 2);
		const QSizeF shown(window.width() - 2 * beside, window.height());
		const qreal scale = std::min(shown.width() / reference.width(), shown.height() / reference.height());
		if (scale <= 0)
			return;
		// A window that isn't shown doesn't resize its content by itself.
		window.contentItem()->setSize(window.size());
		screen.setX(beside);
		screen.setScale(scale);
		screen.setSize(shown / scale);
		left.SetSizeDelta({qreal(beside), 0});
		right.SetSizeDelta({qreal(beside), 0});
		Drawn_Item::RepaintAll(screen);
	}

	static bool HasPhonePage() { return !phoneRoot->childItems().isEmpty(); }

	void BeforeDrawing(double seconds)
	{
		if (HasPhonePage() != isBehindPage)
			LeaveOrReturn();
		if (isBehindPage)
			return MovePhonePage(seconds);
		MoveClocks(seconds);
		StepSound(seconds);
		StepTasks();
		Hooks::Update();
		Driver().Step(seconds);
		StepTweens();
		StepParticles();
		StepFigures();
		SettleLayouts();
		Hooks::LateUpdate();
	}

	void LeaveOrReturn()
	{
		isBehindPage = !isBehindPage;
		isBehindPage ? LeaveGameTime() : ReturnToGameTime();
		// The game's clock was set back, so the last taps on the page would lie in the future.
		if (!isBehindPage)
			touches.timeOfTouch = touches.timeOfTap = UnscaledTime();
		RestSounds();
		TellFocus();
	}

	static void MovePhonePage(double seconds)
	{
		MoveClocks(seconds);
		Hooks::Update(phoneRoot);
		StepTweens(phoneRoot);
		StepFigures(phoneRoot);
		SettleLayouts();
		Hooks::LateUpdate(phoneRoot);
	}

	void RestSounds() const { RestSound(isPaused || isBehindPage); }

	void TellFocus()
	{
		const bool isFocused = isInFront && !isBehindPage;
		if (std::exchange(wasFocused, isFocused) != isFocused)
			Hooks::ForAll(*sceneRoot, [isFocused](Component& component) { component.FocusChanged(isFocused); });
	}

	// Qt paints only what has changed since the last time, so the picture is kept.
	void Draw()
	{
		if (picture.size() != window.size())
		{
			picture = QImage(window.size(), QImage::Format_ARGB32_Premultiplied);
			window.setRenderTarget(QQuickRenderTarget::fromPaintDevice(&picture));
		}
		control->polishItems();
		control->sync();
		control->render();
		hasPictureChanged = false;
	}

	void AfterDrawing()
	{
		if (!isBehindPage)
			StepEndOfFrame();
		StepPictures();
		Hooks::FreeDestroyed();
		preferences::Save();
		WriteKeptTexts();
	}

	// The player has closed the game: runs on until the tasks from FinishBeforeEnd are done.
	void FinishLastTasks()
	{
		window.hide();
		isPaused = true;
		RestSounds();
		// The tasks would wait behind an open page of the phone, so it is closed.
		if (HasPhonePage())
			window.goBack();
		const QDeadlineTimer patience(2000);
		while (!std::ranges::all_of(lastTasks, &Any_Task::IsDone) && !patience.hasExpired())
		{
			QCoreApplication::processEvents();
			AfterDrawing();
			BeforeDrawing(TimeSinceFrame());
			QThread::msleep(1);
		}
		lastTasks.clear();
	}

	// Comes through the window, like the events of a real mouse.
	void SendMouse(QEvent::Type type, Vec2 point)
	{
		const QPointF place = screen.mapToScene({point.x, screen.height() - point.y});
		const Qt::MouseButton button = type == QEvent::MouseMove ? Qt::NoButton : Qt::LeftButton;
		QMouseEvent mouse(type, place, place, button, button, Qt::NoModifier);
		QCoreApplication::sendEvent(&window, &mouse);
	}

	std::unique_ptr<QQuickRenderControl> control;
	QImage picture;
	Window window;
	QQuickItem screen;
	Image_Item left;
	Image_Item right;
	Touch_Input touches{window};
	// Whether the window is in front of those of other programs.
	bool isInFront = true;
	bool isBehindPage = false;
	bool wasFocused = true;
	bool isPaused = false;
	bool isQuitting = false;
};

Engine::Engine(const Settings& settings)
{
	StartApplication(settings.window);
	StartTime(!settings.window);
	if (settings.window)
		StartSound();
	SetDataFolder(settings.dataFolder.empty() ? UsualDataFolder() : settings.dataFolder);
	Driver();
	state = std::make_unique<State>(settings);

	const auto makeRoot = [this](const char* name) {
		auto* root = new Item;
		root->setObjectName(name);
		root->SetAnchors({0, 0}, {1, 1}, {0.5, 0.5});
		root->setParentItem(&state->screen);
		return root;
	};
	sceneRoot = makeRoot("Scene");
	phoneRoot = makeRoot("Phone");
	running = this;
}

Engine::~Engine()
{
	lastTasks.clear();
	Hooks::Destroy(*phoneRoot);
	Hooks::Destroy(*sceneRoot);
	Hooks::FreeDestroyed();
	EndTime();
	EndNetwork();
	EndSound();
	SetDataFolder({});
	sceneRoot = phoneRoot = nullptr;
	running = nullptr;
	safeArea.reset();
	ForgetSharedRecords();
}

void FinishBeforeEnd(Any_Task task)
{
	lastTasks.push_back(std::move(task));
}

bool HasPictureChanged()
{
	return hasPictureChanged;
}

Node SceneRoot()
{
	return Node(sceneRoot);
}

Node PhoneRoot()
{
	return Node(phoneRoot);
}

void Engine::Frame(double seconds)
{
	QCoreApplication::processEvents();
	state->BeforeDrawing(seconds);
	state->control->polishItems();
	state->AfterDrawing();
}

int Engine::Run()
{
	state->window.nextFrame = [this] {
		state->AfterDrawing();
		state->BeforeDrawing(TimeSinceFrame());
	};
	QObject::connect(qGuiApp, &QGuiApplication::applicationStateChanged, &state->window, [this](auto appState) {
		SetFocus(appState == Qt::ApplicationActive);
		SetPaused(appState == Qt::ApplicationSuspended);
	});
	// On a desktop, the window keeps the shape of a phone and leaves room for other windows. The desktop decides on
	// which screen it opens, and a tablet may be turned: then it is fitted again if its bottom is out of reach.
	const auto fit = [&window = state->window] {
		const QSize room = window.screen()->availableSize();
		const bool isTooHigh = window.visibility() == QWindow::Windowed && window.height() > room.height();
		// While no monitor is on, Qt reports a screen of size 0. The window would keep that size, or even be closed.
		if ((isTooHigh || !window.isVisible()) && !room.isEmpty())
			window.resize(window.size().scaled(room * 0.9, Qt::KeepAspectRatio));
	};
	const auto follow = [fit, &window = state->window] {
		fit();
		QObject::connect(window.screen(), &QScreen::geometryChanged, &window, fit);
	};
	follow();
	QObject::connect(&state->window, &QWindow::screenChanged, &state->window, follow);
	state->BeforeDrawing(0);
	state->window.show();
	const int result = QGuiApplication::exec();
	Quit();
	state->FinishLastTasks();
	return result;
}

void Engine::Press(Vec2 point)
{
	state->SendMouse(QEvent::MouseButtonPress, point);
}

void Engine::Move(Vec2 point)
{
	state->SendMouse(QEvent::MouseMove, point);
}

void Engine::Release(Vec2 point)
{
	state->SendMouse(QEvent::MouseButtonRelease, point);
}

void Engine::CancelTouch()
{
	QTouchEvent taken(QEvent::TouchCancel);
	QCoreApplication::sendEvent(&state->window, &taken);
}

void Engine::Tap(Vec2 point)
{
	Press(point);
	Release(point);
}

void Engine::Type(std::string_view text)
{
	for (const char32_t letter : ToQt(text).toStdU32String())
	{
		const int key = letter == '\n' ? Qt::Key_Return : letter == '\x1b' ? Qt::Key_Escape : 0;
		QKeyEvent press(QEvent::KeyPress, key, Qt::NoModifier, QString::fromUcs4(&letter, 1));
		QCoreApplication::sendEvent(&state->window, &press);
	}
}

void Engine::SetFocus(bool focused)
{
	state->isInFront = focused;
	state->TellFocus();
}

void Engine::SetPaused(bool paused)
{
	if (std::exchange(state->isPaused, paused) == paused)
		return;
	Hooks::ForAll(*sceneRoot, [paused](Component& component) { component.PauseChanged(paused); });
	state->RestSounds();
	// The phone may end a game that it has paused.
	preferences::Save();
}

void Engine::Quit()
{
	if (std::exchange(state->isQuitting, true))
		return;
	SetFocus(false);
	Hooks::ForAll(*sceneRoot, [](Component& component) { component.Quitting(); });
	QCoreApplication::exit(); // quit() would close the window, maybe in the middle of a frame.
}

void Engine::SavePicture(const std::string& file)
{
	QImage picture;
	if (state->control)
	{
		state->Draw();
		picture = state->picture;
	}
	else
		picture = state->window.grabWindow();
	constexpr int fast_rather_than_small = 80;
	if (!picture.save(QString::fromStdString(file), "PNG", fast_rather_than_small))
		throw std::runtime_error("the picture can't be written to " + file);
}

bool Engine::IsFocused() const
{
	return state->wasFocused;
}

bool device::IsFocused()
{
	return running && running->IsFocused();
}

void device::Quit()
{
	if (running)
		running->Quit();
}

Vec2 device::ScreenSize()
{
	const QQuickItem* screen = sceneRoot ? sceneRoot->parentItem() : nullptr;
	const QSizeF pixels = screen ? screen->size() * screen->scale() : QSizeF();
	return {float(std::round(pixels.width())), float(std::round(pixels.height()))};
}

Rect device::SafeArea()
{
	return safeArea.value_or(Rect{{}, ScreenSize()});
}

void device::SetSafeArea(const std::optional<Rect>& area)
{
	safeArea = area;
}
