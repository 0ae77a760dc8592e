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

	// As in http::Transfer.
	int status;
};

struct Result_Asset_Bundle_Request
{
	bool IsSuccess = false;
	// Nothing had to be downloaded.
	bool IsLoadedFromCache = false;
	// None after a cancel, and when what came is not the bundle or can't be kept.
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

	// Hears how far each bundle is, from 0 to 1, and 1 at the end of each attempt, whatever its outcome.
	using Progress_Callback = std::function<void(const std::string& bundleId, double progress)>;
	void SetDownloadProgressCallback(Progress_Callback callback) { downloadProgressCallback = std::move(callback); }

	// The bundle with this hash, from the device or from the server.
	Task<Result_Asset_Bundle_Request> GetAssetBundleAsync(
		std::string bundleId, std::string bundleUrl, std::string hash, std::string bundleUrlAlt = {});
	// A download under way then ends without a bundle and without an error.
	void CancelBundleRequest(std::string_view bundleId);

	// With ignoreFailure, attempts that fail are not logged.
	Task<std::string> GetStringAsync(std::string requestUrl, bool ignoreFailure = false);

	// Posts a form and gives the answer, also a refusal.
	Task<http::Transfer> PostForm(std::string requestUrl, Content_Multipart_Form_Data form);
	// The same for an answer in JSON. A refusal is an error.
	template <typename T>
	Task<T> PostFormDataAndReturnAsData(std::string requestUrl, Content_Multipart_Form_Data form)
	{
		const http::Transfer transfer = co_await PostForm(std::move(requestUrl), std::move(form));
		co_return json::Read<T>(TextOf(transfer));
	}

	// Milliseconds from one attempt to the next one, after so many.
	static int CalculateNextRetryDelayTime(int attempts);

private:
	struct Order
	{
		http::Request request;
		std::string urlAlt = {};
		std::string bundleId = {};
		// Under which the bundle's progress is reported.
		std::string progressId = {};
		bool ignoreFailure = false;
	};
	// An answer that is an error raises one.
	static std::string TextOf(const http::Transfer& transfer);
	Task<http::Transfer> GetResponseRepeating(Order order);
	Task<> Watch(http::Transfer transfer, std::string progressId, Cancel_Token cancel);
	void ReportProgress(const std::string& bundleId, double progress) const;
	void ReportFreeze(const std::string& url) const;
	bool ShouldForceAltCdn() const;

	Facade& facade;
	Progress_Callback downloadProgressCallback;
	// The progress of an address goes by the id under which it was first asked for.
	std::map<std::string, std::string> bundleIdsForURLs;
	// By the bundle's id. Each belongs to a download and is gone with it.
	std::vector<std::pair<std::string, std::weak_ptr<Cancel_Source>>> cancelableRequests;
	int defaultCdnFailedRequests = 0;
	int altCdnFailedRequests = 0;
};
