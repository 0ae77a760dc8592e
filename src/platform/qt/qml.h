#pragma once

#include <QtQml>
#include <functional>

// The one QML engine of the process. It keeps what it has compiled, so that the second window opens faster.
QQmlEngine& Qml();

// A type that views can use, by one line beside the class: static const View_Type<Text_Item> registered("Text");
template <typename T>
class View_Type
{
public:
	explicit View_Type(const char* name);
};

// Registers when the QML engine starts: Qt is not ready before.
void AddViewType(std::function<void()> registerIt);

template <typename T>
View_Type<T>::View_Type(const char* name)
{
	AddViewType([name] { qmlRegisterType<T>("Game", 1, 0, name); });
}
