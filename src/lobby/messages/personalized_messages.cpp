/*
 * Turns a broadcast into a letter, waits until the player closes it and then carries out its
 * action. When the lobby has loaded, a few messages go through the handler one after another: the
 * payload is parsed, its texts, action and pictures are checked, and the letter takes its turn in
 * the window stack. A present is recorded under a key made from the message's id, by which a later
 * run recognises that it was already given and doesn't show the letter again.
 */
#include "lobby/messages/personalized_messages.h"

#include "assets/bundle_manager.h"
#include "assets/localization.h"
#include "core/after_lobby.h"
#include "core/logger.h"
#include "core/notification_wait.h"
#include "core/storage/sync_request.h"
#include "lobby/pages/shop_window.h"
#include "lobby/preview/open_book.h"
#include "wallet/reward_items.h"
#include "wallet/reward_windows.h"
#include "wallet/wallet.h"

namespace
{
// How many the player gets at once.
constexpr int MaxShownMessagesCount = 3;

// An argument that can't be read as a number counts as 0 and is refused, just like "0" itself.
bool IsAmount(const std::string& argument, Facade&)
{
	return ParseInt(argument).value_or(0) > 0;
}

// The message "42" gives "message/42". AddReward and HandleBroadcastAsync must build the same key,
// or a present that was already given would not be recognised.
std::string GiftOf(const std::string& messageId)
{
	return "message/" + messageId;
}

template <Currency currency>
Task<> AddReward(std::string argument, std::string messageId, Facade& facade)
{
	// Read before GiveItems changes the wallet, because ShowReward needs the earlier amount. If
	// GiveItems returns false, neither the synchronization nor the reward follows.
	const int before = Get<Proxy_Player_Monetary_Data>(facade).GetCurrencyAmount(currency);
	if (!GiveItems({.id = GiftOf(messageId),
					   .source = Proxy_Player_Monetary_Data::SourcePersonalizedMessage,
					   .reason = AddCurrencyObjectId::PersonalizedMessage,
					   .isForGood = true},
			{ItemOf(currency, ParseInt(argument).value_or(0))}, facade))
		co_return;
	facade.SendNotification(
		Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	co_await ShowReward(
		currency, before, Get<Mediator_UI_Personalized_Message_Window>(facade).GetRewardUI(currency), facade);
}

bool HasBook(const std::string& argument, Facade& facade)
{
	return bool(Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(argument));
}

// HasBook accepts the argument through the same lookup before this action is invoked.
Task<> OpenBook(std::string argument, std::string, Facade& facade)
{
	facade.SendNotification(Command_Open_Book_Preview::OpenBookPreview,
		Get<Proxy_Loaded_Lobby_Books>(facade).GetDataForBookIdOrNull(argument));
	co_return;
}

// An empty argument means the shop as a whole and passes at once. A product id loads the shop
// window, and this happens already while the letter is being prepared.
bool IsInShop(const std::string& argument, Facade& facade)
{
	return argument.empty() || LoadWindow<Mediator_UI_Shop_Window>(facade).ContainsProduct(argument);
}

// The next message waits until the player comes back.
Task<> VisitShop(std::string argument, std::string, Facade& facade)
{
	OpenShop(facade, Proxy_Player_Monetary_Data::SourcePersonalizedMessage);
	if (!argument.empty())
		Get<Mediator_UI_Shop_Window>(facade).FocusProduct(argument);
	co_await WaitForNotification(facade, Mediator_UI_Shop_Window::StoreClosed.name);
}

// Matched by the payload's action_name. Only the currency rows name a reward; for the others it
// stays Undefined, and the letter hides its reward area.
const Message_Action Actions[] = {
	{"open_shop", IsInShop, VisitShop},
	{"open_book_preview", HasBook, OpenBook},
	{"add_diamonds", IsAmount, AddReward<Currency::Diamonds>, Currency::Diamonds},
	{"add_keys", IsAmount, AddReward<Currency::Keys>, Currency::Keys},
	{"add_token", IsAmount, AddReward<Currency::Token>, Currency::Token},
};

// Null, and an error in the log, for an action that the game can't carry out.
const Message_Action* FindAction(const Broadcast_Vopa_Dto_Message& payload, Facade& facade)
{
	const auto* action = std::ranges::find(Actions, payload.action_name, &Message_Action::name);
	if (action == std::end(Actions))
		Logger_Orvane::LogError("Cannot find action with name " + payload.action_name);
	else if (!action->ValidateArgument(payload.action_arg, facade))
		Logger_Orvane::LogError(
			Format("Invalid argument {0} for action with name {1}", payload.action_arg, payload.action_name));
	else
		return action;
	return nullptr;
}

// False for a key that has no text.
bool TryLocalize(const std::string& text, std::string& localized, const Facade& facade)
{
	// A text that begins with '#' is a key and is looked up; other text is taken as it stands.
	// Plain empty text passes, but a key whose lookup comes out empty fails, and the message is
	// then not shown.
	localized = text.starts_with('#') ? ToLocalized(text, facade) : text;
	return !text.starts_with('#') || !localized.empty();
}

// None when one of them is missing.
Task<std::optional<std::vector<Picture>>> TryLoadIcons(std::vector<std::string> names, Facade& facade)
try
{
	// One picture for each name, in the same order. An empty name keeps its empty picture, and
	// when all names are empty the bundle isn't loaded.
	std::vector<Picture> pictures(names.size());
	if (std::ranges::all_of(names, &std::string::empty))
		co_return pictures;
	const Bundle bundle = co_await Get<Proxy_Runtime_Asset_Management_Helper>(facade).LoadAndReturnBundle(
		Handler_Personalized_Message_Broadcast::IconsStorageAssetBundleName);
	if (!bundle)
		throw Bundle_Error("The pictures of the messages can't be had");
	for (std::size_t i = 0; i < names.size(); ++i)
	{
		if (names[i].empty())
			continue;
		pictures[i] = co_await bundle.LoadAsync<Picture>(names[i]);
		if (!pictures[i])
			throw Bundle_Error("Message icon not found " + names[i]);
	}
	co_return pictures;
}
catch (const std::exception& error)
{
	// A missing bundle and a missing picture both end here. The caller then gives up the whole
	// message rather than show it without its picture.
	Logger_Orvane::LogError(Format("Cannot load message icons. {0}", error.what()));
	co_return std::nullopt;
}

// The coroutine ends with the lobby, its first parameter, so messages that are still waiting don't appear after it.
Task<> ShowLobbyStartupMessages([[maybe_unused]] Window_UI_Lobby& lobby, Facade& facade)
{
	// Kept in this coroutine's frame, because the handler's tasks use its members while they wait.
	Handler_Personalized_Message_Broadcast handler(facade, true);
	auto messages = Get<Proxy_Broadcasts>(facade).GetPersonalizedBroadcasts(handler.broadcastType());
	// The minimum keeps resize from adding empty messages: two messages stay two, and of seven the
	// first three remain.
	messages.resize(std::min<std::size_t>(messages.size(), MaxShownMessagesCount));
	for (const auto& message : messages)
	{
		// The next message isn't prepared until this letter is closed and its action is over.
		co_await handler.HandleBroadcastAsync(message);
		co_await NextFrame();
	}
}

// The rest of the lobby doesn't wait for the player to read them.
const After_Lobby startupMessages("messages", [](Facade& facade, Lobby_Source) -> Task<> {
	RunInScene(facade, ShowLobbyStartupMessages(*SceneRoot().GetDown<Window_UI_Lobby>(true), facade));
	co_return;
});
}

Task<bool> Handler_Personalized_Message_Broadcast::HandleBroadcastAsync(Broadcast_Vopa_Dto_Client_Side broadcast)
{
	// The game was killed after the player got the present, but before the message was consumed.
	if (_shouldConsumeBroadcast && Get<Proxy_Player_Monetary_Data>(_facade).HasGift(GiftOf(broadcast.id)))
	{
		Consume(broadcast.id);
		co_return true;
	}
	// A payload that can't be parsed, or a message that can't be built, also ends with true but
	// isn't consumed here.
	const auto payload = Extensions_Broadcasts::TryParsePayload<Broadcast_Vopa_Dto_Message>(broadcast);
	if (!payload)
		co_return true;
	if (const auto message = co_await TryCreatePersonalizedMessage(*payload))
		co_await ShowAndAct(*message, *payload, broadcast.id);
	else
		Logger_Orvane::LogError("Cannot show personalized message " + broadcast.payload);
	co_return true;
}

Task<std::optional<Dto_Personalized_Message>> Handler_Personalized_Message_Broadcast::TryCreatePersonalizedMessage(
	Broadcast_Vopa_Dto_Message payload) const
{
	Dto_Personalized_Message message;
	if (!TryLocalize(payload.title, message.title, _facade) ||
		!TryLocalize(payload.message, message.message, _facade) ||
		!TryLocalize(payload.button_name, message.buttonText, _facade))
		co_return std::nullopt;
	if (Extensions_Broadcasts::HasAction(payload))
	{
		// Checked before the letter is shown, so that it never offers an action that is unknown or
		// has an invalid argument. For "add_diamonds" with the argument "50", the letter shows 50
		// diamonds.
		const Message_Action* action = FindAction(payload, _facade);
		if (!action)
			co_return std::nullopt;
		message.rewardType = action->reward;
		message.reward = ParseInt(payload.action_arg).value_or(0);
	}
	const auto pictures = co_await TryLoadIcons({payload.icon_name, payload.background_name}, _facade);
	if (!pictures)
		co_return std::nullopt;
	// The places follow the order of the names handed to TryLoadIcons: the icon is 0, the
	// background 1.
	message.icon = pictures->at(0);
	message.background = pictures->at(1);
	co_return message;
}

Task<> Handler_Personalized_Message_Broadcast::ShowAndAct(
	Dto_Personalized_Message message, Broadcast_Vopa_Dto_Message payload, std::string id) const
{
	const Completion closed;
	// The letter may have to wait for its turn, so the function holds its own copy of the message.
	// Closing the letter, or replacing it by another message, sets closed and lets this coroutine
	// go on.
	Get<Proxy_Current_Closable_Window_Stack>(_facade).ShowInTurn([&facade = _facade, message, closed] {
		LoadWindow<Mediator_UI_Personalized_Message_Window>(facade).Show(message, [closed] { closed.Set(); });
	});
	co_await closed.Result();
	try
	{
		// A present is in the wallet before the message is consumed, so that none is lost. A message to everybody may
		// come again, with another present.
		Task<> action;
		// The action is checked again, because a book or product may have gone while the letter
		// was open; then nothing is invoked, but the message is still consumed. A consumed message
		// passes its own id, so its present can be recognised later. Otherwise a new GUID makes
		// each showing a present of its own.
		if (Extensions_Broadcasts::HasAction(payload))
			if (const Message_Action* found = FindAction(payload, _facade))
				action = found->Invoke(payload.action_arg, _shouldConsumeBroadcast ? id : device::NewGuid(), _facade);
		// Comes before the wait for the action, which can last as long as a visit to the shop.
		Consume(id);
		if (action)
			co_await std::move(action);
	}
	catch (const std::exception& error)
	{
		// The error stops here, so the messages that follow still get their turn.
		Extensions_Firebase::LogException(error, "The action of a message failed: ");
	}
}

void Handler_Personalized_Message_Broadcast::Consume(const std::string& id) const
{
	// Does nothing for a broadcast that isn't to be consumed. Otherwise the request runs on its
	// own and the caller doesn't wait for it.
	if (_shouldConsumeBroadcast)
		RunInScene(_facade, Get<Proxy_Broadcasts>(_facade).ConsumePersonalizedMessages({id}));
}
