/*
 * Redeems a code that the player types into a window. The trimmed text gets a request id, which is
 * saved before anything is sent; then the player is authenticated and the request goes out. The
 * diamonds and keys in the answer are given under an id made from the request id, and only then is
 * the request id dropped. That order must stay: whatever fails in between leaves the request id in
 * the cache, and the next try with the same code uses it again.
 */
#include "settings/support_code.h"

#include "accounts/game_session.h"
#include "core/logger.h"
#include "core/made_at_start.h"
#include "core/runner_coroutine.h"
#include "core/storage/sync_request.h"
#include "core/time/time_server.h"
#include "net/client_request_records.h"
#include "platform/scene/view.h"
#include "ui/messages/message_panel.h"
#include "wallet/reward_items.h"
#include "wallet/wallet.h"

static const Made_At_Start<Proxy_Promo_Codes> promoCodes;
static const Component_Class<Window_Support_Code> registered;

namespace
{
struct VO_Support_Code_Payload
{
	int diamonds = 0;
	int keys = 0;

	static void Fields(auto&& field, auto& payload)
	{
		field("diamonds", payload.diamonds);
		field("keys", payload.keys);
	}
};

// When an answer was lost, its reward is given with the next answer. Because of the request id, no reward is given
// twice.
void HandlePromoCodePayload(const VO_Support_Code_Payload& payload, const std::string& requestId, Facade& facade)
{
	using Type = VO_Purchase_Item::Type;
	GiveItems({.id = "support_code/" + requestId,
				  .source = Proxy_Player_Monetary_Data::SourceSupportCode,
				  .reason = AddCurrencyObjectId::SupportCode,
				  .isForGood = true},
		{{Type::Diamonds, payload.diamonds}, {Type::Keys, payload.keys}}, facade);
}

// Two refusals have a text of their own; whatever else went wrong gets the general message with a
// title.
void ShowErrorMessageFor(std::string_view errorCode, const Facade& facade)
{
	auto& panel = Get<Mediator_Common_Message_Panel>(facade);
	if (errorCode == Error_Promo_Codes::ErrorCodeAlreadyConsumed)
		panel.ShowMessageFromKey("#error_promo_code_already_consumed", true);
	else if (errorCode == Error_Promo_Codes::ErrorCodeUnknown)
		panel.ShowMessageFromKey("#error_promo_code_unknown", true);
	else
		panel.ShowMessageWithTitleFromKey(
			"#notification_something_went_wrong", true, "#notification_something_went_wrong1");
}

// Continues even when the window is closed.
Task<> TryToConsumeCode(std::string code, Ref<Window_Support_Code> window, Facade& facade)
{
	// The code comes by value, because this coroutine can outlive the local string in OnConfirm().
	Get<Mediator_Common_Message_Panel>(facade).ShowMessageFromKey("#notification_wait", false);
	Request_Consume_Promo_Code request;
	request.promoCode = code;
	// This call also saves the id, so a game that is killed while waiting still knows it at the
	// next start.
	request._reqId = Get<Proxy_Promo_Codes>(facade).GetCachedGuidOrCreateNew(code);
	try
	{
		// The code is good for one player.
		co_await NakamaSessionApi::Instance()->Authenticate();
		request.braskToken = NakamaSessionApi::Instance()->Token();
		const Consumption_Prm_Dto_Code answer = co_await SendAsync(request);
		const auto payload = json::ReadRecord<VO_Support_Code_Payload>(answer.payload);
		// Thrown into the second handler below, which keeps the request id, so the player can send
		// the code again under it.
		if (!payload)
			throw std::runtime_error("the answer to a support code says nothing");
		HandlePromoCodePayload(*payload, request._reqId, facade);
		Get<Mediator_Common_Message_Panel>(facade).ShowMessageFromKey("#notification_promo_code_consumed", true);
		facade.SendNotification(
			Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
		Get<Proxy_Promo_Codes>(facade).RemoveGuidFromCache(code);
		// The window may have gone during the waits above, so it is checked before it is touched.
		if (window)
			window->ClearInputField();
	}
	catch (const Exception_Network& error)
	{
		// After these two answers there is nothing left to repeat. After any other network error
		// it is open whether the server has used up the code, so the id stays.
		if (error.code == Error_Promo_Codes::ErrorCodeUnknown ||
			error.code == Error_Promo_Codes::ErrorCodeAlreadyConsumed)
			Get<Proxy_Promo_Codes>(facade).RemoveGuidFromCache(code);
		ShowErrorMessageFor(error.code, facade);
	}
	catch (const std::exception& error)
	{
		Extensions_Firebase::LogException(error, "A support code was not redeemed: ");
		ShowErrorMessageFor({}, facade);
	}
}
}

std::string Proxy_Promo_Codes::GetCachedGuidOrCreateNew(const std::string& code)
{
	const std::string sent = AsSent(code);
	if (!HasCachedGuid(sent))
	{
		data.cachedGuidsMap[sent] = {device::NewGuid(), Get<Proxy_Time_Server>(facade).GetUtcDateNow()};
		Save();
	}
	// The entry was either found or added just now, so at() finds it.
	return data.cachedGuidsMap.at(sent).guid;
}

void Proxy_Promo_Codes::RemoveGuidFromCache(const std::string& code)
{
	// Writes the file only when an entry was really removed.
	if (data.cachedGuidsMap.erase(AsSent(code)))
		Save();
}

std::string Proxy_Promo_Codes::AsSent(const std::string& code) const
{
	// The spelling that was sent first is the key. With "Gift5" in the cache, "GIFT5" gives
	// "Gift5" and so the same id; a code that isn't there comes back as typed.
	for (const auto& [sent, request] : data.cachedGuidsMap)
		if (EqualsIgnoreCase(sent, code))
			return sent;
	return code;
}

void Window_Support_Code::Parts(View_Parts& parts)
{
	parts("inputField", inputField);
	parts.Call("OnConfirm", [this] { OnConfirm(); });
}

void Window_Support_Code::OnConfirm()
{
	Facade& facade = Facade::GetInstance();
	if (const std::string code = Trim(inputField.GetText()); !code.empty())
		RunInScene(facade, TryToConsumeCode(code, Ref(this), facade));
}
