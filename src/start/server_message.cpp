/*
 * Fetches the server's configuration and, if it holds a message for the player, shows it in the
 * common message panel. An ordinary message keeps the caller waiting until it is closed, while an
 * error returns at once and leaves hasErrorReceived for the caller to check.
 */
#include "start/server_message.h"

#include "assets/localization.h"
#include "core/made_at_start.h"
#include "net/config_server.h"
#include "platform/data/text.h"
#include "ui/messages/message_panel.h"

static const Made_At_Start<Proxy_Server_Message_Handler> messageHandler;

Task<> Proxy_Server_Message_Handler::HandleServerMessageAsync()
{
	const auto config = co_await Get<Proxy_Config_Server_Data>(facade).GetServerData();
	if (!config.hasUserMessage())
		co_return;
	auto& panel = Get<Mediator_Common_Message_Panel>(facade);
	const std::string message = LocalizedMessageIfNeeded(config.messageToClient.message);
	hasErrorReceived = config.messageToClient.type == "error";
	if (hasErrorReceived)
		co_return panel.ShowMessage(message, false);
	// The callback holds its own copy of closed, and setting that copy ends the wait below.
	const Completion<> closed;
	panel.ShowMessage(message, true, {}, [closed] { closed.Set(); });
	co_await closed.Result();
}

std::string Proxy_Server_Message_Handler::LocalizedMessageIfNeeded(const std::string& message) const
{
	if (!message.starts_with('#'))
		return message;
	const auto& texts = Get<Proxy_Resources_Localization>(facade);
	// What follows the key takes the place of "{0}", as in "#server_file_damaged accounts.json".
	const std::size_t key = std::min(message.find(' '), message.size());
	// In the example above, key is 20 and "accounts.json" starts at 21. Without a space, key
	// equals the message's size and the text is returned unformatted.
	const std::string text = texts.GetLocalizedStringOrEmpty(message.substr(0, key));
	return text.empty()           ? texts.GetLocalizedStringOrEmpty("#server_connection_issues_message")
		   : key < message.size() ? Format(text, message.substr(key + 1))
								  : text;
}
