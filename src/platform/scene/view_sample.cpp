/*
 * Fills views with sample content and checks that the operations they name exist. ShowSample runs
 * the view's own sample function or else copies its templates. CalledOperations gathers names from
 * two sources, the properties of each element and the text of the QML files, and asks
 * Item::FindOperation for each of them.
 */
#include "platform/scene/view_sample.h"

#include "platform/qt/item.h"
#include "platform/qt/template.h"
#include "platform/scene/view.h"

#include <QFile>
#include <QFileInfo>
#include <QRegularExpression>
#include <set>

namespace
{
// The names in call("...") of one file.
std::set<std::string> OperationsIn(const QString& path)
{
	// Finds names written as literals only: call("OnTabPressed", 2) gives OnTabPressed, a name
	// held in a variable gives nothing. A file that can't be opened yields an empty set.
	static const QRegularExpression call(R"-(\bcall\("(\w+)")-");
	std::set<std::string> operations;
	QFile file(path);
	if (file.open(QFile::ReadOnly))
		for (const QRegularExpressionMatch& match : call.globalMatch(QString::fromUtf8(file.readAll())))
			operations.insert(match.captured(1).toStdString());
	return operations;
}

// The operations that an element's properties name, as in closeOperation: "Close".
std::set<std::string> OperationsOf(const Item& item)
{
	std::set<std::string> operations;
	const QMetaObject& type = *item.metaObject();
	// The missing first letter lets the ending match both "operation" and "closeOperation".
	for (int i = 0; i < type.propertyCount(); ++i)
		if (const QMetaProperty property = type.property(i); QString(property.name()).endsWith("peration"))
			operations.insert(property.read(&item).toString().toStdString());
	// Properties left unset read as an empty text, which names no operation.
	operations.erase("");
	return operations;
}
}

void View_Template::copy(const QVariantMap& elements)
{
	const Node copy = Instantiate(Handle(), Node(qobject_cast<Item*>(parent())));
	for (const QString& name : elements.keys())
		for (const Node& element : copy.AllDown())
			if (element.Name() == name.toStdString())
				for (const auto& [property, value] : elements[name].toMap().toStdMap())
					element.GetItem()->setProperty(property.toUtf8(), value);
}

void ShowSample(const Node& view)
{
	Item* item = view.GetItem();
	if (!item)
		return;
	if (item->metaObject()->indexOfMethod("sample()") >= 0)
		QMetaObject::invokeMethod(item, "sample");
	else
		CopyTemplates(view);
}

void CopyTemplates(const Node& view)
{
	// The list is complete before the first copy is made, so new copies don't lengthen this loop.
	// Templates inside a copy are reached by the recursive call.
	if (Item* item = view.GetItem())
		for (const View_Template* source : item->findChildren<View_Template*>())
			CopyTemplates(Instantiate(source->Handle(), Node(qobject_cast<Item*>(source->parent()))));
}

std::map<std::string, bool> CalledOperations(const Node& view)
{
	std::map<QString, std::set<std::string>> files;
	std::map<std::string, bool> operations;
	for (const Node& node : view.AllDown())
	{
		const Item* item = node.GetItem();
		for (const std::string& operation : OperationsOf(*item))
			operations[PathOf(node) + " " + operation] = item->FindOperation(operation);
		const QQmlContext* context = qmlContext(item);
		if (!context)
			continue;
		// The path of a resource URL such as qrc:/views/A.qml is "/views/A.qml", and QFile opens
		// it as ":/views/A.qml".
		const QString path = ":" + context->baseUrl().path();
		if (!files.contains(path))
			files[path] = OperationsIn(path);
		for (const std::string& operation : files[path])
		{
			// The text doesn't tell which element makes the call, so one element of the file that
			// finds the operation is enough.
			bool& isAnswered = operations[QFileInfo(path).fileName().toStdString() + " " + operation];
			isAnswered = isAnswered || item->FindOperation(operation);
		}
	}
	return operations;
}
