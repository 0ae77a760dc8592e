/*
 * Fetches bundles, texts and form answers over HTTP, with repeated attempts, a second server and
 * cancelling. Whatever isn't in the bundle cache goes through GetResponseRepeating, which sends an
 * attempt, lets Watch follow it to its end, and then returns the transfer or pauses before the
 * next attempt. The last transfer is returned even when it failed: bundles and texts turn that
 * into an exception, while PostForm hands it on as it is. The two failure counters belong to the
 * client, not to one request, so failures of one download can send the others to the second
 * server.
 */
#include "net/web_client.h"

#include "core/logger.h"
#include "net/environment.h"
#include "platform/app/clock.h"
#include "platform/app/errors.h"
#include "platform/data/text.h"

namespace
{
constexpr int max_request_attempts = 5;
constexpr double request_timeout = 8;
// After a timeout there is only one more attempt, for a player who was in another app meanwhile.
constexpr double last_request_timeout = 4;
constexpr double probe_timeout = 10;
constexpr int request_freeze_check_timeout = 60;
constexpr int fails_difference_to_force_alt_cdn = 3;

// In milliseconds.
constexpr int request_min_repeat_delay = 2000;
constexpr int request_max_repeat_delay = 10000;
constexpr int request_repeat_delay_max_jitter = 100;

// A 408 or a 5xx may pass, so it is worth another attempt, while a 404 is returned at once. An
// aborted transfer is left out so that a cancel ends the loop.
bool ShouldBeRepeated(const http::Transfer& transfer)
{
	if (transfer.GetOutcome() == http::Outcome::protocol_error)
		return transfer.Status() == 408 || (transfer.Status() >= 500 && transfer.Status() <= 599);
	return transfer.GetOutcome() == http::Outcome::connection_error && !transfer.IsAborted();
}

// An answer that can't be unpacked counts too.
bool HasAnswer(const http::Transfer& transfer)
{
	return transfer.IsSuccess() || transfer.GetOutcome() == http::Outcome::unusable_data;
}

// A cancelled transfer passes without an exception, so the code after this call must cope with a
// transfer that holds no answer.
void ExceptionIfNotSuccess(const http::Transfer& transfer, std::string_view detail)
{
	if (HasAnswer(transfer) || transfer.IsAborted())
		return;
	EngineError("Failed request url: " + transfer.Url());
	throw Exception_Web_Request("Request failed to complete successfully." + std::string(detail), transfer.Status());
}

Task<bool> Probe(std::string address)
{
	const http::Transfer transfer =
		http::Send({.url = std::move(address), .method = http::Method::head, .timeout = probe_timeout});
	co_await transfer.Finished();
	co_return transfer.Status() == 200;
}

// Whether any of the probed pages answers.
Task<bool> CheckInternet()
{
	std::vector<Task<bool>> probes;
	for (const std::string& address : Defines::Environment().InternetConnectionCheckAddresses)
		probes.push_back(Probe(address));
	// Each round waits for whichever probe ends first. A failed one is removed, so that the next
	// round waits only for the others. The result is false once all have failed, and also when
	// there are no addresses.
	while (!probes.empty())
	{
		const auto first = probes.begin() + std::ptrdiff_t(co_await Any({probes.begin(), probes.end()}));
		if (first->Result())
			co_return true;
		probes.erase(first);
	}
	co_return false;
}

// Callers that ask while a check runs share it.
Task<bool> SharedInternetCheck()
{
	// One check serves all clients. A finished one is replaced and not reused, because the device
	// may have gone online or offline since.
	static Task<bool> running;
	if (running.IsDone())
		running = CheckInternet();
	return running;
}

// The next attempt may start as soon as the device is known to be online.
Task<> WaitForNextAttempt(int attempts, Cancel_Token cancel)
{
	const double pause = Client_Web_Request::CalculateNextRetryDelayTime(attempts) / 1000.;
	const Task<bool> isOnline = SharedInternetCheck();
	// Ends with the pause, the cancel or the check, whichever comes first. If the check is still
	// running by then, the next attempt starts anyway. Only a check that has ended with false
	// throws, and that exception goes through GetResponseRepeating to the caller.
	co_await Any({WaitUnscaled(pause, cancel), isOnline});
	if (isOnline.IsDone() && !isOnline.Result() && !cancel.IsCancelled())
		throw std::runtime_error("No internet");
}
}

int Client_Web_Request::CalculateNextRetryDelayTime(int attempts)
{
	// The delay doubles up to the cap: 2000, 4000 and 8000 after attempts 1 to 3, then 10000 in
	// place of 16000. The count must be at least 1, because shifting by a negative number is
	// undefined.
	const int delay = std::min(request_min_repeat_delay << (attempts - 1), request_max_repeat_delay);
	// The random part keeps devices that failed together from repeating in step.
	return delay + device::Random(0, request_repeat_delay_max_jitter);
}

Task<Result_Asset_Bundle_Request> Client_Web_Request::GetAssetBundleAsync(
	std::string bundleId, std::string bundleUrl, std::string hash, std::string bundleUrlAlt)
{
	// The first id for an address stays: if "a" and later "b" are requested from the same address,
	// the progress of both is reported as "a".
	const std::string progressId = bundleIdsForURLs.try_emplace(bundleUrl, bundleId).first->second;
	if (const Bundle bundle = bundle_cache::Open(bundleId, hash))
	{
		ReportProgress(progressId, 1);
		co_return Result_Asset_Bundle_Request{
			.IsSuccess = true, .IsLoadedFromCache = true, .AssetBundle = bundle, .DownloadedBytes = 0};
	}

	const http::Transfer transfer = co_await GetResponseRepeating(
		{.request = {.url = bundleUrl}, .urlAlt = bundleUrlAlt, .bundleId = bundleId, .progressId = progressId});
	ExceptionIfNotSuccess(transfer, " Bundle failed to load");
	Result_Asset_Bundle_Request result;
	// Past the check above, only a cancelled transfer has no answer. IsSuccess is therefore also
	// true for an answer that couldn't be unpacked or stored, and callers must look at AssetBundle
	// before they use it.
	result.IsSuccess = HasAnswer(transfer);
	result.DownloadedBytes = transfer.DownloadedBytes();
	try
	{
		if (transfer.IsSuccess())
			result.AssetBundle = co_await bundle_cache::Store(bundleId, hash, transfer.TakeBody());
	}
	catch (const Bundle_Error& error)
	{
		EngineWarning(error.what());
	}
	co_return result;
}

void Client_Web_Request::CancelBundleRequest(std::string_view bundleId)
{
	// Doesn't stop at the first match, because the same bundle may be downloading more than once.
	// Entries of finished downloads stay in the list until the next request removes them, hence
	// the lock.
	for (const auto& [id, request] : cancelableRequests)
	{
		if (const auto cancel = request.lock(); cancel && id == bundleId)
			cancel->Cancel();
	}
}

Task<std::string> Client_Web_Request::GetStringAsync(std::string requestUrl, bool ignoreFailure)
{
	const http::Transfer transfer =
		co_await GetResponseRepeating({.request = {.url = requestUrl}, .ignoreFailure = ignoreFailure});
	co_return TextOf(transfer);
}

std::string Client_Web_Request::TextOf(const http::Transfer& transfer)
{
	// Read before the check, so that the server's own words get into the exception's message.
	const std::string text = transfer.Text();
	ExceptionIfNotSuccess(transfer, " Server error message:\n" + text);
	return text;
}

Task<http::Transfer> Client_Web_Request::PostForm(std::string requestUrl, Content_Multipart_Form_Data form)
{
	return GetResponseRepeating(
		{.request = {.url = requestUrl, .method = http::Method::post, .form = std::move(form.multipartFormSections)}});
}

Task<http::Transfer> Client_Web_Request::GetResponseRepeating(Order order)
{
	// This coroutine owns the source and the list holds only a weak pointer, so the entry expires
	// however the request ends, by an exception too. Requests without a bundle id are not listed
	// and can't be cancelled by id.
	const auto cancel = std::make_shared<Cancel_Source>();
	std::erase_if(cancelableRequests, [](const auto& request) { return request.second.expired(); });
	if (!order.bundleId.empty())
		cancelableRequests.emplace_back(order.bundleId, cancel);

	order.request.timeout = request_timeout;
	const std::string url = order.request.url;
	int attempts = max_request_attempts;
	for (int retryCount = 0;;)
	{
		const bool isForced = ShouldForceAltCdn();
		// Chosen anew for each attempt. Normally the second server gets the third and the fifth
		// attempt, when retryCount is 2 and 4. In forced mode it gets all of them, from the first
		// one on.
		const bool isAltCdn = !order.urlAlt.empty() && (isForced || (retryCount >= 2 && retryCount % 2 == 0));
		if (isAltCdn && isForced)
			Logger_Orvane::LogWarning(
				Format("Sending request in forced alternative cdn mode. Defualt cdn fails = {0}, alt cdn fails = {1}",
					defaultCdnFailedRequests, altCdnFailedRequests));
		order.request.url = isAltCdn ? order.urlAlt : url;
		const http::Transfer transfer = http::Send(order.request);
		co_await Watch(transfer, order.progressId, cancel->Token());
		if (!ShouldBeRepeated(transfer))
			co_return transfer;

		++retryCount;
		// With ignoreFailure the failure isn't counted either, so such requests don't influence
		// the choice of the server.
		if (!order.ignoreFailure)
		{
			Logger_Orvane::LogWarning(Format("[Attempt {0}] An error occurred when sending a web request Error: '{1}' "
											 "Response code: {2}\nUrl: {3}",
				retryCount, transfer.Error(), transfer.Status(), transfer.Url()));
			if (!order.urlAlt.empty())
				++(isAltCdn ? altCdnFailedRequests : defaultCdnFailedRequests);
		}
		if (retryCount >= attempts)
			co_return transfer;
		if (transfer.IsTimedOut())
		{
			// This can only lower the limit: a timeout in the first attempt leaves two in all, one
			// in the fourth still leaves five.
			attempts = retryCount + 1;
			order.request.timeout = last_request_timeout;
		}
		// After a cancel the next attempt is aborted at once.
		co_await WaitForNextAttempt(retryCount, cancel->Token());
	}
}

bool Client_Web_Request::ShouldForceAltCdn() const
{
	// With 4 failures against 1 the difference is 3 and the second server is forced. If it then
	// fails once more, the difference is 2 and the servers take turns again.
	return defaultCdnFailedRequests - altCdnFailedRequests >= fails_difference_to_force_alt_cdn;
}

// Returns only when the transfer is done. A cancel aborts the transfer, but the loop still waits
// for it to end, so the caller can read its final outcome.
Task<> Client_Web_Request::Watch(http::Transfer transfer, std::string progressId, Cancel_Token cancel)
{
	double lastSignOfLife = UnscaledTime();
	bool isFreezeReported = false;
	while (!transfer.IsDone())
	{
		if (cancel.IsCancelled())
			transfer.Abort();
		ReportProgress(progressId, transfer.DownloadProgress());
		co_await Any({transfer.Finished(), WaitUnscaled(0.1, cancel)});
		// Once a transfer has moved at all, each round renews the time. Only one that stays at
		// zero in both directions is reported, and just once.
		if (transfer.DownloadProgress() > 0 || transfer.UploadProgress() > 0)
			lastSignOfLife = UnscaledTime();
		else if (!isFreezeReported && UnscaledTime() >= lastSignOfLife + request_freeze_check_timeout)
		{
			isFreezeReported = true;
			ReportFreeze(transfer.Url());
		}
	}
	ReportProgress(progressId, 1);
}

void Client_Web_Request::ReportProgress(const std::string& bundleId, double progress) const
{
	// Texts and forms have no progress id, so nothing is reported for them.
	if (!bundleId.empty() && downloadProgressCallback)
		Guarded([&] { downloadProgressCallback(bundleId, progress); });
}

void Client_Web_Request::ReportFreeze(const std::string& url) const
{
	EngineWarning(Format("Request appears to be hanging after {0} seconds, sending analytics event; url = {1}",
		request_freeze_check_timeout, url));
	Guarded([&] { facade.SendNotification(RequestFreezeNotification, url); });
}
