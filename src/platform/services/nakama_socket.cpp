/*
 * Holds one HTTP request open and reads notifications from its endless answer, a line of JSON
 * each. Lines are read as they arrive, then posted to the main thread, where onNotification gets
 * them if the Socket still exists.
 */
#include "platform/services/nakama_socket.h"

#include "platform/app/async.h"
#include "platform/app/errors.h"
#include "platform/data/json.h"
#include "platform/data/text.h"

#include <QNetworkAccessManager>
#include <QNetworkReply>

namespace nakama
{
namespace
{
// The server sends at least an empty line every 20 seconds.
constexpr int most_silence_ms = 60'000;
}

struct Socket::Connection
{
	~Connection()
	{
		if (!reply)
			return;
		// abort() emits finished, so without disconnecting first, destroying the Socket would call
		// onClosed.
		reply->disconnect();
		reply->abort();
	}

	QNetworkAccessManager manager;
	QNetworkReply* reply = nullptr;
};

// The server's answer doesn't end: each line is a notification, or empty.
Socket::Socket(const Server& server, const Session& session, std::function<void(const Notification&)> onNotification,
	std::function<void()> onClosed)
	: connection(std::make_shared<Connection>())
{
	const std::string address = Format("{0}://{1}:{2}/game/notices", server.scheme, server.host, server.port);
	QNetworkRequest request(QUrl(QString::fromStdString(address)));
	request.setRawHeader("Authorization", QByteArray::fromStdString("Session " + session.token));
	// Silence for this long, about three missed lines, ends the request, and onClosed runs.
	request.setTransferTimeout(most_silence_ms);
	QNetworkReply* reply = connection->reply = connection->manager.get(request);
	// The pointer is weak because a posted line may outlive the Socket, and because the reply,
	// which the connection owns, keeps this function: a strong one would be a cycle.
	const auto tell = [onNotification, connected = std::weak_ptr(connection)](const std::string& line) {
		if (!connected.expired())
			onNotification(json::Read<Notification>(line));
	};
	QObject::connect(reply, &QNetworkReply::readyRead, reply, [reply, tell] {
		// A line that has arrived in part stays in the buffer until its end comes.
		while (reply->canReadLine())
		{
			const std::string line = Trim(reply->readLine().toStdString());
			if (!line.empty())
				PostToMain([tell, line] { tell(line); });
		}
	});
	QObject::connect(reply, &QNetworkReply::finished, reply, [onClosed] { Guarded(onClosed); });
}
}
