#pragma once

#include "platform/qt/qml.h"
#include "platform/scene/scene.h"

#include <QPointer>

// What a Template handle points to.
struct Template::Source
{
	QPointer<QQmlComponent> component;
	// The name of a copy that has none of its own.
	QString name;
};

// The type "Template" of the views: an element that is copied many times instead of being shown.
//   Template { objectName: "row"; Some_Row {} }
class View_Template : public QObject
{
	Q_OBJECT
	Q_PROPERTY(QQmlComponent* content MEMBER content)
	Q_CLASSINFO("DefaultProperty", "content")

public:
	Template Handle() const { return Template(std::make_shared<Template::Source>(content, QString())); }

	// Adds a copy beside the template and sets properties of its elements, found by their names.
	Q_INVOKABLE void copy(const QVariantMap& elements = {});

private:
	QQmlComponent* content = nullptr;
};
