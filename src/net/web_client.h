#pragma once

#include "core/facade.h"
#include "net/form_content.h"
#include "platform/data/json.h"
#include "platform/net/bundle.h"

#include <map>

// A request that failed for good.
struct Exception_Web_Request : std::runtime_error
{
	Exception_Web_Request(const std::string& message, int status) : runtime_error(message), status(status) {}

	// The HTTP status, as in http::Transfer.
	int status;
};

struct Result_Asset_Bundle_Request
{
	bool IsSuccess = false;
	// Nothing had to be downloaded.
	bool IsLoadedFromCache = false;
	// None after a cancel, and when the download isn't the bundle or can't be stored.
	Bundle AssetBundle;
	std::int64_t DownloadedBytes = 0;
};

// The client of the content server. It tries each request up to five times, with growing pauses, and gives up sooner
// when the device is offline or the server stays silent. A second server may stand in for the first.
class Client_Web_Request
{
public:
	// A transfer has shown no progress for a minute. The body is its address.
	static constexpr Topic<std::string> RequestFreezeNotification{"RequestFreezeNotification"};

	explicit Client_Web_Request(Facade& facade = Facade::GetInstance()) : facade(facade) {}

	// Called with the progress of each bundle, from 0 to 1. It is 1 at the end of each attempt, whatever its outcome.
	using Progress_Callback = std::function<void(const std::string& bundleId, double progress)>;
	void SetDownloadProgressCallback(Progress_Callback callback) { downloadProgressCallback = std::move(callback); }

	// Returns the bundle with this hash, from the cache or from the server.
	Task<Result_Asset_Bundle_Request> GetAssetBundleAsync(
		std::string bundleId, std::string bundleUrl, std::string hash, std::string bundleUrlAlt = {});
	// Ends a running download without a bundle and without an error.
	void CancelBundleRequest(std::string_view bundleId);

	// With ignoreFailure, attempts that fail are not logged.
	Task<std::string> GetStringAsync(std::string requestUrl, bool ignoreFailure = false);

	// Posts a form and returns the answer, even when the server refuses.
	Task<http::Transfer> PostForm(std::string requestUrl, Content_Multipart_Form_Data form);
	// The same for an answer in JSON. Throws when the server refuses.
	template <typename T>
	Task<T> PostFormDataAndReturnAsData(std::string requestUrl, Content_Multipart_Form_Data form)
	{
		const http::Transfer transfer = co_await PostForm(std::move(requestUrl), std::move(form));
		co_return json::Read<T>(TextOf(transfer));
	}

	// Milliseconds from one attempt to the next one, after this many attempts.
	static int CalculateNextRetryDelayTime(int attempts);

private:
	struct Order
	{
		http::Request request;
		std::string urlAlt = {};
		std::string bundleId = {};
		// The id under which the bundle's progress is reported.
		std::string progressId = {};
		bool ignoreFailure = false;
	};
	// The text of an answer. Throws when the request has failed.
	static std::string TextOf(const http::Transfer& transfer);
	Task<http::Transfer> GetResponseRepeating(Order order);
	Task<> Watch(http::Transfer transfer, std::string progressId, Cancel_Token cancel);
	void ReportProgress(const std::string& bundleId, double progress) const;
	void ReportFreeze(const std::string& url) const;
	bool ShouldForceAltCdn() const;

	Facade& facade;
	Progress_Callback downloadProgressCallback;
	// By address, the id of the bundle that was first asked for there. Progress is reported under this id.
	std::map<std::string, std::string> bundleIdsForURLs;
	// The running downloads, by the bundle's id. A pointer expires with its download.
	std::vector<std::pair<std::string, std::weak_ptr<Cancel_Source>>> cancelableRequests;
	int defaultCdnFailedRequests = 0;
	int altCdnFailedRequests = 0;
};
