// Turns a drawing into a picture of the drawing's own size: draw IN.svg OUT.png
#include <QDir>
#include <QFileInfo>
#include <QGuiApplication>
#include <QImage>
#include <QPainter>
#include <QSvgRenderer>
#include <cstdio>

int main(int argc, char** argv)
{
	// Must come before the application is made, which chooses its platform then. This one needs no
	// display.
	qputenv("QT_QPA_PLATFORM", "offscreen");
	QGuiApplication app(argc, argv);
	if (argc != 3)
	{
		std::fprintf(stderr, "usage: draw IN.svg OUT.png\n");
		return 2;
	}
	QSvgRenderer drawing(QString::fromLocal8Bit(argv[1]));
	if (!drawing.isValid())
	{
		std::fprintf(stderr, "%s is no drawing\n", argv[1]);
		return 1;
	}
	QImage picture(drawing.defaultSize(), QImage::Format_ARGB32_Premultiplied);
	// A new image holds undefined pixels.
	picture.fill(Qt::transparent);
	QPainter painter(&picture);
	drawing.render(&painter);
	// Drawing must have ended before the image is saved.
	painter.end();

	const QString out = QString::fromLocal8Bit(argv[2]);
	// Saving doesn't make missing folders.
	QDir().mkpath(QFileInfo(out).path());
	return picture.save(out) ? 0 : 1;
}
