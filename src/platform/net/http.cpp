#include "platform/net/http.h"

#include "platform/app/device.h"
#include "platform/app/frame.h"
#include "platform/data/crypto.h"

#include <QIODevice>
#include <QNetworkAccessManager>
#include <QNetworkReply>

#include <algorithm>

namespace http
{
namespace
{
// Qt sends this many requests to one host at a time and lets the others wait.
constexpr int transfers_at_once = 6;

// Far above any bundle: no server can claim the phone's whole memory.
constexpr std::int64_t longest_answer = 128 << 20;

constexpr std::int64_t read_buffer = 256 << 10;

// An answer shows that the connection is alive each time this many bytes have come.
constexpr std::int64_t life_sign = 1000;

constexpr std::string_view aborted = "Request aborted";
constexpr std::string_view timed_out = "Request timeout";

struct Network
{
	QNetworkAccessManager manager;
	int transfers = 0;
	// A transfer failed here, so the manager's open connections may be dead as well. New transfers use another manager.
	bool isBroken = false;
};

std::vector<std::shared_ptr<Network>> networks;

// Takes another manager as soon as the others are busy, so that no transfer waits behind a slow one.
std::shared_ptr<Network> FreeNetwork()
{
	std::erase_if(networks, [](const auto& network) { return network->isBroken && network->transfers == 0; });
	for (const auto& network : networks)
	{
		if (!network->isBroken && network->transfers < transfers_at_once)
			return network;
	}
	return networks.emplace_back(std::make_shared<Network>());
}

QByteArray Bytes(const std::string& text)
{
	return QByteArray::fromStdString(text);
}

// A body that can't be read twice. When a connection breaks before the answer, Qt would send the request again; but the
// server may have carried out the first one, and a gift must not be given twice.
class Upload : public QIODevice
{
public:
	explicit Upload(std::string body) : body(std::move(body)) { open(QIODevice::ReadOnly | QIODevice::Unbuffered); }
	qint64 size() const override { return qint64(body.size()); }
	bool seek(qint64) override { return false; }

protected:
	qint64 readData(char* data, qint64 length) override
	{
		return qint64(body.copy(data, std::size_t(length), std::size_t(pos())));
	}
	qint64 writeData(const char*, qint64) override { return -1; }

private:
	const std::string body;
};

std::string WriteForm(const std::vector<Form_Section>& sections, const std::string& boundary)
{
	std::string form;
	for (const Form_Section& section : sections)
	{
		form += "--" + boundary + "\r\nContent-Disposition: form-data; name=\"" + section.name + "\"\r\nContent-Type: ";
		form += section.isText ? "text/plain; charset=utf-8" : "application/octet-stream";
		form += "\r\n\r\n" + section.content + "\r\n";
	}
	return form + "--" + boundary + "--\r\n";
}

QNetworkReply* Post(QNetworkAccessManager& manager, QNetworkRequest message, const Request& request)
{
	std::string body = request.body;
	if (!request.form.empty())
	{
		const std::string boundary = device::NewGuid();
		message.setRawHeader("Content-Type", Bytes("multipart/form-data; boundary=" + boundary));
		body = WriteForm(request.form, boundary);
	}
	auto* upload = new Upload(std::move(body));
	QNetworkReply* reply = manager.post(message, upload);
	upload->setParent(reply);
	return reply;
}

QNetworkReply* Start(QNetworkAccessManager& manager, const Request& request)
{
	QNetworkRequest message(QUrl(QString::fromStdString(request.url)));
	// Set by hand, so that Qt leaves the unpacking to us: it would accept a compressed answer that was cut off.
	message.setRawHeader("Accept-Encoding", "gzip");
	for (const auto& [name, value] : request.headers)
		message.setRawHeader(Bytes(name), Bytes(value));
	if (request.method == Method::post)
		return Post(manager, message, request);
	return request.method == Method::head ? manager.head(message) : manager.get(message);
}

bool HasServer(const std::string& address)
{
	const QUrl url(QString::fromStdString(address));
	return url.isValid() && !url.host().isEmpty() && (url.scheme() == "http" || url.scheme() == "https");
}
}

struct Transfer::State
{
	~State() { Close(); }

	static void Start(const std::shared_ptr<State>& transfer, const Request& request);
	// Ends the transfer when it has shown no sign of life for this many seconds of the game's clock.
	static Task<> EndInSilence(std::weak_ptr<State> transfer, double seconds);
	void Receive();
	void Finish();
	void End(Outcome how, std::string_view why);
	void Close();
	int Status() const;

	std::string url;
	std::shared_ptr<Network> network;
	// Null as soon as the transfer is done.
	std::unique_ptr<QNetworkReply> reply;
	Any_Task timeLimit;
	double lastSignOfLife = UnscaledTime();
	std::int64_t bytesUntilSign = life_sign;
	Completion<> done;

	double uploadProgress = 0;
	std::int64_t expectedBytes = 0;
	std::int64_t downloadedBytes = 0;
	bool isTooLong = false;
	Outcome outcome = Outcome::success;
	std::string error;
	int status = 0;
	std::string body;
};

void Transfer::State::Start(const std::shared_ptr<State>& transfer, const Request& request)
{
	transfer->network = FreeNetwork();
	++transfer->network->transfers;
	transfer->reply.reset(http::Start(transfer->network->manager, request));
	transfer->reply->setReadBufferSize(read_buffer);
	if (request.isShort)
		transfer->bytesUntilSign = longest_answer;
	if (request.timeout > 0)
		transfer->timeLimit = EndInSilence(transfer, request.timeout);

	QNetworkReply* const reply = transfer->reply.get();
	QObject::connect(reply, &QNetworkReply::uploadProgress, [state = transfer.get()](qint64 sent, qint64 total) {
		state->uploadProgress = total > 0 ? double(sent) / double(total) : 0;
		state->lastSignOfLife = UnscaledTime();
	});
	QObject::connect(reply, &QNetworkReply::readyRead, [state = transfer.get()] { state->Receive(); });
	// Queued, because the reply must not be deleted while it sends a signal.
	const auto finish = [weak = std::weak_ptr(transfer)] {
		if (const auto state = weak.lock(); state && state->reply)
			state->Finish();
	};
	QObject::connect(reply, &QNetworkReply::finished, &transfer->network->manager, finish, Qt::QueuedConnection);
}

Task<> Transfer::State::EndInSilence(std::weak_ptr<State> transfer, double seconds)
{
	for (double rest = seconds; rest > 0;)
	{
		co_await WaitUnscaled(rest);
		const auto state = transfer.lock();
		if (!state)
			co_return;
		rest = state->lastSignOfLife + seconds - UnscaledTime();
	}
	if (const auto state = transfer.lock())
		state->End(Outcome::connection_error, timed_out);
}

void Transfer::State::Receive()
{
	const std::size_t begin = body.size();
	const std::size_t end = begin + std::size_t(reply->bytesAvailable());
	if (begin == 0)
		expectedBytes = reply->header(QNetworkRequest::ContentLengthHeader).toLongLong();
	isTooLong = std::max(expectedBytes, std::int64_t(end)) > longest_answer;
	if (isTooLong)
		return reply->abort();

	if (begin == 0)
		body.reserve(std::size_t(std::max<std::int64_t>(expectedBytes, 0)));
	body.resize(end);
	reply->read(body.data() + begin, qint64(body.size() - begin));
	downloadedBytes = std::int64_t(body.size());
	if (downloadedBytes < bytesUntilSign)
		return;
	lastSignOfLife = UnscaledTime();
	bytesUntilSign = downloadedBytes + life_sign;
}

void Transfer::State::Finish()
{
	Outcome how = Outcome::success;
	std::string why;
	if (isTooLong)
	{
		how = Status() >= 400 ? Outcome::protocol_error : Outcome::unusable_data;
		why = "The answer is too long";
		body = {};
	}
	else if (reply->error() != QNetworkReply::NoError)
	{
		// The answer to a refused request may be cut off in the middle, too.
		const bool isWhole = downloadedBytes >= expectedBytes;
		how = Status() >= 400 && isWhole ? Outcome::protocol_error : Outcome::connection_error;
		// Qt has no error text for a request that it would have to send again.
		why = reply->error() == QNetworkReply::ContentReSendError ? "The connection was closed before the answer came"
																  : reply->errorString().toStdString();
	}
	try
	{
		// The answer to a HEAD request has no body, whatever its header says.
		if (!body.empty() && reply->rawHeader("Content-Encoding") == "gzip")
			body = Gunzip(body);
	}
	catch (const std::runtime_error& damage)
	{
		if (how == Outcome::success)
		{
			how = Outcome::unusable_data;
			why = damage.what();
		}
	}
	End(how, why);
}

void Transfer::State::End(Outcome how, std::string_view why)
{
	if (done.IsSet())
		return;
	outcome = how;
	error = why;
	status = Status();
	Close();
	done.Set();
}

int Transfer::State::Status() const
{
	return reply ? reply->attribute(QNetworkRequest::HttpStatusCodeAttribute).toInt() : status;
}

void Transfer::State::Close()
{
	timeLimit.Stop();
	if (!reply)
		return;
	network->isBroken |= outcome == Outcome::connection_error || !reply->isFinished();
	// Abort before disconnecting: Qt frees the connection for the next transfer only when it gets the finished signal.
	reply->abort();
	reply->disconnect();
	reply.reset();
	--network->transfers;
	network.reset();
}

bool Transfer::IsDone() const
{
	return state->done.IsSet();
}

Task<> Transfer::Finished() const
{
	return state->done.Result();
}

void Transfer::Abort() const
{
	state->End(Outcome::connection_error, aborted);
}

double Transfer::UploadProgress() const
{
	return IsDone() && IsSuccess() ? 1 : state->uploadProgress;
}

double Transfer::DownloadProgress() const
{
	if (IsDone() && IsSuccess())
		return 1;
	if (state->body.empty())
		return 0;
	// Halfway, when the server does not say how much will come.
	return state->expectedBytes > 0 ? std::min(1., double(DownloadedBytes()) / double(state->expectedBytes)) : 0.5;
}

Outcome Transfer::GetOutcome() const
{
	return state->outcome;
}

bool Transfer::IsAborted() const
{
	return state->error == aborted;
}

bool Transfer::IsTimedOut() const
{
	return state->error == timed_out;
}

const std::string& Transfer::Error() const
{
	return state->error;
}

const std::string& Transfer::Url() const
{
	return state->url;
}

int Transfer::Status() const
{
	return state->Status();
}

std::int64_t Transfer::DownloadedBytes() const
{
	return state->downloadedBytes;
}

const std::string& Transfer::Body() const
{
	return state->body;
}

std::string Transfer::TakeBody() const
{
	return std::exchange(state->body, {});
}

std::string Transfer::Text() const
{
	if (GetOutcome() == Outcome::unusable_data)
		return {};
	return QString::fromUtf8(state->body).toStdString();
}

Transfer Send(const Request& request)
{
	Transfer transfer;
	transfer.state = std::make_shared<Transfer::State>();
	transfer.state->url = request.url;
	if (HasServer(request.url))
		Transfer::State::Start(transfer.state, request);
	else
		transfer.state->End(Outcome::connection_error, "The address names no web server");
	return transfer;
}

int CountOpenTransfers()
{
	int count = 0;
	for (const auto& network : networks)
		count += network->transfers;
	return count;
}
}

void EndNetwork()
{
	http::networks.clear();
}
