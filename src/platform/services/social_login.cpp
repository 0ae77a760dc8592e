/*
 * Signs a player in by a name, taken from the Sandbox or typed on a page, and remembers him for
 * each service until LogOut. The page hands its text to the waiting LogIn through a Completion,
 * and an empty text means that he cancelled.
 */
#include "platform/services/social_login.h"

#include "platform/app/async.h"
#include "platform/app/phone_page.h"
#include "platform/data/enum_name.h"
#include "platform/data/text.h"
#include "platform/net/assets.h"
#include "platform/scene/ui.h"
#include "platform/scene/view.h"

#include <QString>
#include <map>

namespace
{
using namespace social_login;

struct State
{
	Sandbox sandbox;
	std::map<Service, Player> players;
};

State& Current()
{
	return SharedState<State>("social_login");
}

class Login_Page : public Component
{
public:
	void Parts(View_Parts& parts) override
	{
		parts("name", name);
		parts("remark", remark);
		parts.Call("OnEnterPressed", [this] { Close(name.GetText()); });
		parts.Call("OnCancelPressed", [this] { Close(""); });
	}
	void BackPressed() override { Close(""); }
	// Ends the waiting LogIn even if something other than Close removes the page.
	void Destroyed() override { answer.Set(""); }

	Text_Field name;
	Text remark;
	const Completion<std::string> answer;

private:
	void Close(const std::string& text) const
	{
		// Must come before Destroy(), or the empty answer of Destroyed() would be first. Spaces
		// are tidied: "  Ann   Lee " becomes "Ann Lee", and spaces alone count as cancelling.
		answer.Set(QString::fromStdString(text).simplified().toStdString());
		GetNode().Destroy();
	}
};
const Component_Class<Login_Page> registered;

Task<std::string> AskForName(Service service)
{
	if (const auto& name = GetSandbox().name)
		co_return *name;
	const Ref<Login_Page> page = Instantiate(LoadTemplate("UIStand_In_Login"), PhoneRoot()).Get<Login_Page>();
	// Indexed by Service, so the order must be the same.
	constexpr const char* names[] = {"Facebook", "Google Play", "Apple"};
	page->remark.SetText(ReplaceAll(page->remark.GetText(), "{$network}", names[std::size_t(service)]));
	// The task keeps its own copy, because the page is destroyed once it has answered.
	const Completion answer = page->answer;
	co_return co_await answer.Result();
}
}

Sandbox& social_login::GetSandbox()
{
	return Current().sandbox;
}

Task<Player> social_login::LogIn(Service service)
{
	if (const auto known = Current().players.find(service); known != Current().players.end())
		co_return known->second;
	const std::string name = co_await AskForName(service);
	// Cancelling isn't remembered, so the next call asks again.
	if (name.empty())
		co_return Player{};
	// Made from the service and the name alone, so the same name gives the same player after a
	// LogOut.
	co_return Current().players[service] = {name, "sandbox/" + EnumName(service) + "/" + name};
}

void social_login::LogOut(Service service)
{
	Current().players.erase(service);
}

Task<Link> social_login::FetchLink()
{
	co_await NextFrame();
	// Nobody sets this Completion, so the task stays open forever.
	if (GetSandbox().isLinkSilent)
		co_await Completion<>().Result();
	Link link;
	// A link in the Sandbox wins over the environment. With neither, the target stays unset.
	if (GetSandbox().link)
		link.target = GetSandbox().link;
	else if (const char* target = std::getenv("LINK"))
		link.target = target;
	co_return link;
}
