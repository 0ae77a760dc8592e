/*
 * Turns QML components into templates, and templates into copies in the node tree. LoadTemplate
 * looks a view up by name and keeps its handle, while ParseTemplate compiles a text; both report
 * errors through MakeTemplate. Instantiate goes through Create, which makes the copy, prepares it
 * and then runs its hooks. Copy leaves the view's name on the root item, and OriginOf and PathOf
 * climb the parents to find it again.
 */
#include "platform/qt/template.h"

#include "platform/qt/hooks.h"
#include "platform/qt/qt_values.h"
#include "platform/scene/view.h"
#include "platform/scene/view_sample.h"
#include "platform/services/crash_report.h"

#include <QFile>
#include <map>

namespace
{
const View_Type<View_Template> registered("Template");

// The addresses of the views by resource name, from the list that makes them a QML module.
std::map<std::string, QUrl, std::less<>> FindViews()
{
	std::map<std::string, QUrl, std::less<>> views;
	QFile list(":/Game/qmldir");
	if (!list.open(QFile::ReadOnly))
		return views;
	while (!list.atEnd())
	{
		const QStringList words = QString::fromUtf8(list.readLine()).trimmed().split(' ');
		// A line such as "Shop 1.0 Shop.qml" gives Shop the address qrc:/Game/Shop.qml. The line
		// that names the module has two words and is skipped.
		if (words.size() == 3)
			views[words[0].toStdString()] = QUrl("qrc:/Game/" + words[2]);
	}
	return views;
}

const std::map<std::string, QUrl, std::less<>>& Views()
{
	static const auto views = FindViews();
	return views;
}

Template MakeTemplate(QQmlComponent* component, const QString& name)
{
	if (component->isError())
	{
		EngineError(component->errorString().toStdString());
		return {};
	}
	return Template(std::make_shared<Template::Source>(component, name));
}
}

Template::Source* Template::GetSource() const
{
	// The component is a QPointer, so a handle that outlives it gives null.
	return source && source->component ? source.get() : nullptr;
}

Template LoadTemplate(std::string_view name)
{
	static std::map<std::string, Template, std::less<>> loaded;

	// Resource names may begin with a folder, but no two views have the same name.
	name.remove_prefix(name.rfind('/') + 1);
	const auto view = Views().find(name);
	if (view == Views().end())
		return {};
	// A view that failed to load leaves an empty handle here, so the next call tries again.
	Template& source = loaded[view->first];
	if (!source)
		source = MakeTemplate(new QQmlComponent(&Qml(), view->second, &Qml()), ToQt(name));
	return source;
}

Template ParseTemplate(std::string_view qml)
{
	auto* component = new QQmlComponent(&Qml(), &Qml());
	// The address lets the text find other types as if it lay in the module's folder.
	component->setData(QByteArray(qml.data(), qsizetype(qml.size())), QUrl("qrc:/Game/test.qml"));
	return MakeTemplate(component, {});
}

namespace
{
// Makes the copy with all its bindings, but runs no hook yet.
Item* Copy(const Template& source, const Node& parent)
{
	Template::Source* from = source.GetSource();
	Item* above = parent.GetItem();
	if (!from || !above)
		return nullptr;

	// A component written inside a QML document has a creation context, and its copies need it to
	// see the ids around them. One made by LoadTemplate or ParseTemplate has none.
	QQmlContext* context = from->component->creationContext();
	QObject* object = from->component->beginCreate(context ? context : Qml().rootContext());
	Item* copy = qobject_cast<Item*>(object);
	// Done between beginCreate and completeCreate, so that the bindings already find the name and
	// the parent.
	if (copy)
	{
		if (copy->objectName().isEmpty())
			copy->setObjectName(from->name);
		copy->viewName = from->name;
		copy->isElementCopy = context != nullptr;
		copy->BecomeCopyIn(*above);
	}
	from->component->completeCreate();
	if (!copy)
	{
		EngineError("a view must be a Node: " + from->component->url().toString().toStdString());
		delete object;
	}
	return copy;
}

// Calls prepare with the copy before its first hook runs.
Node Create(const Template& source, const Node& parent, auto&& prepare)
{
	Item* copy = Copy(source, parent);
	const Node node(copy);
	prepare(node);
	if (copy)
		Hooks::Create(*copy);
	return node;
}
}

Node Instantiate(const Template& source, const Node& parent)
{
	return Create(source, parent, [](const Node&) {});
}

Node Instantiate(const Template& source, const Node& parent, bool active)
{
	return Create(source, parent, [&](const Node& copy) { copy.SetActive(active); });
}

Node NewNode(std::string_view name, const Node& parent)
{
	if (!parent)
		return {};
	auto* item = new Item;
	item->BecomeCopyIn(*parent.GetItem());
	const Node node(item);
	node.SetName(name);
	return node;
}

// A copy of a Template element has no view name, so the search goes on above it: for an icon in a
// copied row of Shop, the row sets isRepeated and Shop gives the name.
View_Origin OriginOf(const Node& node)
{
	View_Origin origin;
	for (Node above = node; above && origin.view.empty(); above = above.Parent())
	{
		origin.view = above.GetItem()->viewName.toStdString();
		origin.isRepeated |= above.GetItem()->isElementCopy;
	}
	return origin;
}

std::string PathOf(const Node& node)
{
	QStringList path;
	for (const Item* item = node.GetItem(); item; item = item->Parent())
	{
		// Qt names the class of a QML type like Shop_QMLTYPE_12, of which Shop is kept.
		const QString type = QString(item->metaObject()->className()).section("_QML", 0, 0);
		path.prepend(item->objectName().isEmpty() ? type : item->objectName());
		if (!item->viewName.isEmpty())
			break;
	}
	return path.join('/').toStdString();
}

std::vector<std::string> ViewNames()
{
	std::vector<std::string> names;
	for (const auto& [name, file] : Views())
		if (!file.path().startsWith("/Game/base/"))
			names.push_back(name);
	return names;
}
