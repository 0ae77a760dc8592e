/*
 * Carries packets to the command server and answers back. Post encrypts the JSON, waits for the
 * transfer, then checks and decrypts the answer before it calls the reader; Get does the same
 * without encryption. Both catch and log what goes wrong, so the default answer prepared by the
 * calling templates stays as it was. The constructor of IRequest fills in the fields that packets
 * share.
 */
#include "net/network_controller.h"

#include "core/app/build_info.h"
#include "core/app/user_id.h"
#include "core/logger.h"
#include "core/storage/packed_text.h"
#include "core/time/calendar.h"
#include "net/environment.h"
#include "platform/app/clock.h"
#include "platform/data/text.h"
#include "platform/net/http.h"

#include <algorithm>

namespace
{
std::string BodyOf(const http::Transfer& transfer)
{
	// The transfer is checked first, because a status means something only if an answer came.
	// Redirects, from 300 on, count as failures too.
	if (!transfer.IsSuccess())
		throw std::runtime_error(transfer.Error());
	if (transfer.Status() >= 300)
		throw std::runtime_error("The server answered with the status " + std::to_string(transfer.Status()));
	return transfer.Text();
}

std::string Encrypt(std::string_view json)
{
	if (const auto packet = CryptoUtil::EncryptAes128ToBase64(json, Defines::Environment().NetworkKey))
		return *packet;
	throw std::runtime_error("The packet can't be encrypted");
}

std::string Decrypt(std::string_view packet)
{
	const auto json = CryptoUtil::DecryptAes128FromBase64(packet, Defines::Environment().NetworkKey);
	// An empty text is refused as well, since it holds no record to read.
	if (!json || json->empty())
		throw std::runtime_error("The answer can't be decrypted");
	return *json;
}
}

// CommandUrl ends with "/", so the path must not begin with one, as in "redeem/mail". The time is
// taken here and not when the packet is sent.
IRequest::IRequest(std::string_view path)
	: url(Defines::Environment().CommandUrl + std::string(path)),
	  RequestTimestamp(TimeUtil::GetEpochTimestamp()),
	  AppID(Defines::Environment().AppId),
	  AppVersion(device::AppVersion()),
	  Platform(Defines::platform),
	  device_id(Defines::Environment().UDID),
	  version(ParseInt(Builder::BuildInfo::BuildNumber()).value_or(1))
{
	// An empty id leaves UserID without a value, so the field isn't sent at all.
	if (std::string id = UidController::Id(); !id.empty())
		UserID = std::move(id);
}

Task<> NetWorkController::Post(std::string url, std::string json, Reader readAnswer)
{
	try
	{
		const http::Transfer transfer = http::Send({
			.url = url,
			.method = http::Method::post,
			.headers = {{"Content-Type", "application/json; charset=UTF-8"}},
			.body = Encrypt(json),
			.timeout = Defines::NET_TIMEOUT,
			.isShort = true,
		});
		co_await transfer.Finished();
		// The reader runs inside the try block, so an answer that it can't parse is logged like a
		// failed transfer.
		readAnswer(Decrypt(BodyOf(transfer)));
	}
	catch (const std::exception& error)
	{
		Logger_Orvane::LogError(Format("[Network|Recv|{0}] Error \n {1}", url, error.what()));
	}
}

Task<> NetWorkController::Get(std::string url, Reader readAnswer)
{
	const double begin = RealTime();
	try
	{
		const http::Transfer transfer = http::Send({.url = url, .timeout = Defines::NET_TIMEOUT, .isShort = true});
		co_await transfer.Finished();
		readAnswer(BodyOf(transfer));
	}
	catch (const std::exception& error)
	{
		const int milliseconds = int((RealTime() - begin) * 1000);
		Logger_Orvane::LogError(Format("[Network|Recv|{0}|{1}ms] Error \n {2}", url, milliseconds, error.what()));
	}
}

bool NetWorkController::IsNetworkAvailable(
	std::int64_t minimumSpeed, const std::vector<device::Network_Interface>& interfaces)
{
	const auto isVirtual = [](const device::Network_Interface& connection) {
		return connection.isLoopback || connection.isTunnel || ContainsIgnoreCase(connection.name, "virtual") ||
			   ContainsIgnoreCase(connection.description, "virtual") ||
			   connection.description == "Microsoft Loopback Adapter";
	};
	return device::IsNetworkReachable() && std::ranges::any_of(interfaces, [&](const auto& connection) {
		// An unknown speed is taken as the minimum itself and passes: with a minimum of 1000, a
		// speed of 500 fails.
		return connection.isUp && !isVirtual(connection) && connection.speed.value_or(minimumSpeed) >= minimumSpeed;
	});
}
