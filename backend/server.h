#pragma once

#include "faults.h"
#include "http.h"

#include <boost/asio/awaitable.hpp>
#include <boost/asio/ip/tcp.hpp>
#include <boost/asio/steady_timer.hpp>
#include <boost/beast/core/flat_buffer.hpp>
#include <boost/beast/core/tcp_stream.hpp>

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Takes HTTP requests from the network and sends the answers, for many clients at a time. Strangers can't shut the
// others out: each network has so many connections, all together have so much memory, and whoever has kept the server
// waiting longest makes room for the next. The networks are answered in turn, one request of each.
class Server
{
public:
	using Handler = std::function<Answer(const Request&)>;

	// What has happened since it was asked last: whole lines.
	using News = std::function<std::string()>;
	// Gives news to those whose request asks for them, and nothing to all others.
	std::function<News(const Request&)> follow;

	// How long the body of a request may be, by its header.
	std::function<std::size_t(const Request_Header&)> longestBody;

	// Port 0 takes a free one. The faults are those of a test; without them the control addresses don't exist.
	Server(
		boost::asio::io_context& context, const std::string& host, unsigned short port, Handler answer, Faults* faults);

	// As in "http://127.0.0.1:7410/".
	std::string Address() const;

private:
	struct Client;
	boost::asio::awaitable<void> Accept();
	// Hangs up on those who have kept it waiting longest, until the rest takes no more than this.
	void MakeRoom(const std::string& kind, std::size_t most, const std::function<std::size_t(const Client&)>& takes);
	// The client has so many bytes of a request or an answer in memory.
	void Hold(Client& client, std::size_t bytes);
	boost::asio::awaitable<void> Serve(std::shared_ptr<Client> client);
	struct Received
	{
		Request request;
		// Its body isn't there then.
		bool isTooLong;
	};
	// None when the client has gone.
	boost::asio::awaitable<std::optional<Received>> Receive(Client& client, boost::beast::flat_buffer& buffer);
	boost::asio::awaitable<void> Send(Client& client, Answer reply, const Fault& fault, bool isHeaderOnly);
	boost::asio::awaitable<void> Tell(Client& client, News news);
	// Comes when the earlier requests of the network are answered. The next one waits until the result is let go.
	boost::asio::awaitable<std::shared_ptr<void>> TakeTurn(const std::string& network);
	Answer TryToAnswer(const Request& request) const;
	bool IsControl(std::string_view target) const { return faults && target.starts_with("/control/"); }

	boost::asio::ip::tcp::acceptor acceptor;
	Handler answer;
	Faults* faults;
	std::vector<std::weak_ptr<Client>> clients;
	// The last turn that each network has taken. Who waits for it goes on when the timer is gone.
	std::map<std::string, std::weak_ptr<boost::asio::steady_timer>> turns;
	const std::size_t mostClients;
};
