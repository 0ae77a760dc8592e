#pragma once

#include "platform/qt/controls.h"
#include "platform/scene/figure.h"

#include <deque>
#include <optional>

// The type "Figure" of the views. It is painted anew with each frame of its file, at the resolution of the screen.
class Figure_Item : public Masked_Item
{
	Q_OBJECT
	// A figure of the program, as LoadFigure takes it.
	Q_PROPERTY(QString figure READ FigureName WRITE SetFigureName NOTIFY restyled)
	// The animation that is repeated until code plays another one. A file without named animations plays as a whole.
	Q_PROPERTY(QString animation READ GetAnimation WRITE SetAnimation NOTIFY restyled)

public:
	explicit Figure_Item(QQuickItem* parent = nullptr);
	~Figure_Item() override;

	const Figure_Data& GetData() const { return figure; }
	void SetData(const Figure_Data& data);
	QString FigureName() const { return QString::fromStdString(figure.Name()); }
	void SetFigureName(const QString& name) { SetData(LoadFigure(name.toStdString())); }
	QString GetAnimation() const { return animation; }
	void SetAnimation(const QString& name);

	void Play(std::string_view name, bool isLooping);
	bool Queue(std::string_view name, bool isLooping);
	void Reset();
	void Step(double seconds);

	double speed = 1;
	Listeners<std::string> completionListeners;

protected:
	QSizeF ContentSize() override;
	QRectF PaintedArea() override;
	QImage Paint(const QRectF& area, qreal pixelsPerUnit) override;

private:
	// In frames of the file.
	struct Animation
	{
		std::string name;
		int from = 0;
		int length = 0;
		bool isLooping = false;
	};

	// Where it is painted: a part of the whole figure, in units.
	struct Painted_Area
	{
		QRectF area;
		QSizeF whole;
		qreal pixelsPerUnit;
		Mask mask;
		bool operator==(const Painted_Area&) const = default;
	};

	void Begin();
	bool IsBetweenLoops() const;
	void ShowFrame(int to);
	void PaintFrame();
	Task<> PaintBesideTheGame();
	static QImage Render(const Figure_Data::Data& data, int frame, const Painted_Area& to);

	Figure_Data figure;
	QString animation;
	// The first one plays.
	std::deque<Animation> animations;
	double played = 0;
	int frame = 0;

	// Null from a Reset until the figure is painted again.
	std::optional<Painted_Area> lastPainted;
	bool isPainting = false;
	// Counts the calls of Play and Reset, so that an image painted for an earlier animation is dropped; and whether the
	// current animation has been shown yet.
	int beginnings = 0;
	bool hasBegun = true;
	// Painted on another thread, and not shown yet.
	QImage arrived;
};
